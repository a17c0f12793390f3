/*
 * Draws a small window over the game that sends the player to the store, in up to three phases:
 * fade, question, thanks. Whoever opens it sets fadeFrame_ to 0 beforehand if it should fade in;
 * Update counts that up to FRAME_MAX and puts it back to -1, and until then no key is read and
 * only the dark veil is drawn. From then on result_ picks the phase, and with it the texts and the
 * touch area. Draw registers that area, so what can be tapped follows from what was last drawn.
 */
namespace vanto.nexa.form;

/// <summary>Asks the player for a review and thanks him once he has been to the store. Either answer is final.</summary>
public class ReviewForm : LibraryFormBase
{
    /// <summary>
    /// Length of the fade in updates, and also the cycle of frame_. The pictures alternate every 10
    /// and every 5 frames, so the cycle must stay a multiple of 20 or they jump at the wrap.
    /// </summary>
    public const int FRAME_MAX = 20;

    public const int RESLUT_NONE = -1;
    public const int RESLUT_CANCEL = 0;
    public const int RESLUT_REVIEW = 1;

    /// <summary>Milliseconds after the fade for which a hasty tap counts for nothing.</summary>
    const int GuardTime = 100;

    /// <summary>Number of the window's picture. It consists of cells.</summary>
    const int WindowPicture = 34;
    const int Cell = 16;

    /// <summary>Updates since it began to appear; -1 = it is there.</summary>
    public int fadeFrame_ = -1;
    public int result_ = RESLUT_NONE;

    readonly int viewW_, viewH_, touchDlgCmd_ = ID_DLGCMD;
    int frame_;
    string titleMessage_ = "おねがい", fukidashiMessage_ = "よかったらストアでレビューしてね", thanksMessage_ = "レビューありがとう!!";
    string writeMessage_ = "レビューする", endMessage_ = "戻る";
    int titleColor_ = Graphics.WHITE, fukidashiColor_ = Graphics.GetColorOfRGB(30, 30, 30);
    int selectColor_ = Graphics.GetColorOfRGB(87, 248, 251), writeColor_ = Graphics.GetColorOfRGB(30, 30, 30);
    int fukidashiOffsetX_, fukidashiOffsetY_;
    bool fukidashiVisible_ = true;

    public ReviewForm() : base(FORMID_REVIEW) { }
    /// <summary>
    /// Half the view size is the window's centre. The shorter constructor leaves both sizes at 0,
    /// which puts the centre on the origin.
    /// </summary>
    public ReviewForm(int viewW, int viewH, int touchDlgCmd) : this() => (viewW_, viewH_, touchDlgCmd_) = (viewW, viewH, touchDlgCmd);

    public void SetTitleText(string text) => titleMessage_ = text;
    public void SetFukidashiText(string text) => fukidashiMessage_ = text;
    public void SetThankyouText(string text) => thanksMessage_ = text;
    public void SetWriteText(string text) => writeMessage_ = text;
    public void SetEndText(string text) => endMessage_ = text;
    public void SetTitleColor(int argb) => titleColor_ = argb;
    public void SetTitleColor(int red, int green, int blue, int alpha) => titleColor_ = Graphics.GetColorOfRGB(red, green, blue, alpha);
    public void SetFukidashiColor(int argb) => fukidashiColor_ = argb;
    public void SetFukidashiColor(int red, int green, int blue, int alpha) => fukidashiColor_ = Graphics.GetColorOfRGB(red, green, blue, alpha);
    public void SetSelectColor(int argb) => selectColor_ = argb;
    public void SetSelectColor(int red, int green, int blue, int alpha) => selectColor_ = Graphics.GetColorOfRGB(red, green, blue, alpha);
    public void SetWriteColor(int argb) => writeColor_ = argb;
    public void SetWriteColor(int red, int green, int blue, int alpha) => writeColor_ = Graphics.GetColorOfRGB(red, green, blue, alpha);
    public void SetFukidashiOffset(int offsetX, int offsetY) => (fukidashiOffsetX_, fukidashiOffsetY_) = (offsetX, offsetY);
    public void SetFukidashiVisible(bool visible) => fukidashiVisible_ = visible;

    bool IsFading => fadeFrame_ >= 0;
    bool IsThanking => result_ == RESLUT_REVIEW;

    /// <summary>
    /// Leaves fadeFrame_ alone, since it carries the wish to fade; resetting it to -1 here would
    /// show the window at once.
    /// </summary>
    public override bool Init()
    {
        base.Init();
        (frame_, result_) = (0, RESLUT_NONE);
        // The back key stays without a label during the fade, as Update does not read it yet.
        SetSoftLabel("", IsFading ? "" : "戻る", null, null);
        return true;
    }

    public override bool Update()
    {
        base.Update();
        if (IsFading)
        {
            // Tests for equality, so a start value must lie below FRAME_MAX: 0 gives 20 updates of
            // fade, 19 gives one.
            if (++fadeFrame_ == FRAME_MAX)
            {
                fadeFrame_ = -1;
                canvas_.SetInputGuard(GuardTime);
                SetSoftLabel("", "戻る", null, null);
            }
            return true;
        }
        frame_ = (frame_ + 1) % FRAME_MAX;
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            // Second press: the store has been opened already, so the same key now closes the
            // window and result_ stays RESLUT_REVIEW.
            if (IsThanking)
            {
                Pop();
                return true;
            }
            Canvas.OpenBrowser(Config.URL_REVIEW);
            // No Pop here, because the form stays to show the thanks. The finish is reported at
            // once and does not wait for the window to close.
            result_ = RESLUT_REVIEW;
            ReviewManager.ChangeState(ReviewManager.STATE_FINISH, 0);
        }
        if (IsPushSoftLabel("戻る", 0))
        {
            result_ = RESLUT_CANCEL;
            ReviewManager.ChangeState(ReviewManager.STATE_FINISH, 0);
            Pop();
        }
        return true;
    }

    public override void Draw(Graphics g)
    {
        g.PushOrigin(0, 0, false);
        var (width, height) = ToLogical(app_.GetWidth(), app_.GetHeight());
        // The veil is sized by the app, not by the view in which the window is centred.
        g.FillRect(0, 0, width, height, Graphics.GetColorOfRGB(0, 0, 0, IsFading ? Graph.Easing(0, 128, 10, fadeFrame_, 0) : 128));
        if (!IsFading)
            DrawWindow(g, viewW_ / 2, viewH_ / 2);
        g.PopOrigin();
    }

    void DrawWindow(Graphics g, int cx, int cy)
    {
        // Without the picture only the frame is missing; texts, button and touch area are still
        // set up.
        if (R.Library.Dazorovu.img?[WindowPicture] is { } sheet)
        {
            // Top, middle and bottom make 16 + 98 + 16 = 130, from cy - 65 to cy + 65. The title
            // strip lies over the top row and so must be drawn after it.
            DrawRow(g, sheet, cx, cy - 65, Cell, 0, Cell);
            DrawRow(g, sheet, cx, cy - 49, 98, Cell, Cell);
            DrawRow(g, sheet, cx, cy + 49, Cell, 2 * Cell, Cell);
            DrawRow(g, sheet, cx, cy - 65, 20, 3 * Cell, 20);
        }
        g.SetColor(titleColor_);
        g.DrawString(LT(titleMessage_), cx, cy - 61, Graphics.ANCHOR_CENTER);

        var pictures = R.Library.Dazorovu.Review;
        // The last argument is 12 for frame_ 0 to 9 and 13 for 10 to 19.
        pictures?.Draw(g, cx - 90, cy - 43, 0, 12 + frame_ / 10 % 2);
        if (fukidashiVisible_)
        {
            var (x, y) = (cx + fukidashiOffsetX_, cy + fukidashiOffsetY_);
            pictures?.Draw(g, x - 90, y - 34, 0, 14);
            DrawText(g, LT(IsThanking ? thanksMessage_ : fukidashiMessage_), x - 84, y - 30, 168, 14, fukidashiColor_, 6);
        }
        DrawButton(g, cx - 60, cy + 43, 120, 16);
        DrawText(g, LT(IsThanking ? endMessage_ : writeMessage_), cx - 60, cy + 43, 120, 16, writeColor_, 6);
        // Sways by one pixel: cx - 74 for frames 0 to 4, cx - 73 for 5 to 9.
        pictures?.Draw(g, cx + frame_ / 5 % 2 - 74, cy + 46, 0, 15);

        // The thanks can be tapped away anywhere in the view. The question needs a tap on the
        // window or up to 16 below it: 146 from cy - 65 ends at cy + 81.
        if (IsThanking)
            AddTouch(touchDlgCmd_, 0, 0, viewW_, viewH_, VALUE_SELECT, null);
        else
            AddTouch(touchDlgCmd_, cx - 100, cy - 65, 200, 146, VALUE_SELECT, null);
    }

    /// <summary>In the colour that the game has chosen, within a rim, and thicker below.</summary>
    void DrawButton(Graphics g, int x, int y, int width, int height)
    {
        // Two crossed rectangles make the rim, one taller and one wider by a pixel on both sides.
        // The four corner pixels stay free, which rounds the button.
        g.FillRect(x, y - 1, width, height + 2, TextColor);
        g.FillRect(x - 1, y, width + 2, height, TextColor);
        g.FillRect(x, y, width, height, selectColor_);
        g.FillRect(x, y, width, 1, Graphics.GetColorOfRGB(255, 255, 255, 128));
        g.FillRect(x, y + height - 2, width, 2, Graphics.GetColorOfRGB(0, 0, 0, 64));
    }

    /// <summary>Two ends and a middle that stretches.</summary>
    static void DrawRow(Graphics g, Image sheet, int cx, int y, int height, int v, int sourceHeight)
    {
        // Source columns are 16 wide. Only the middle is stretched, to 168, which gives 200 in
        // all, centred on cx.
        g.DrawScaledImage(sheet, cx - 100, y, Cell, height, 0, v, Cell, sourceHeight);
        g.DrawScaledImage(sheet, cx - 84, y, 168, height, Cell, v, Cell, sourceHeight);
        g.DrawScaledImage(sheet, cx + 84, y, Cell, height, 2 * Cell, v, Cell, sourceHeight);
    }
}
