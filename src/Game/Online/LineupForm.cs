/*
 * Shows the first of the showable games and lets the player open its page or leave. Init loads the
 * layout pack and the list; Update counts frames, and Draw uncovers the text by that count and
 * sets push_ when it is complete. Only then does Update read the keys and Draw register touch
 * areas. select_ runs from 0 to linups_.Length, where the last value is the way back. Finish
 * releases the pack and the images.
 */
using vanto.nexa.system.lineup.ui;

namespace system.form;

/// <summary>Recommends another game: its banner, and a text that appears line by line.</summary>
public class LineupForm : SelectForm
{
    public const int FORMID_LINEUP = 903;
    public const int TYPE_MAIN = 0;

    const int RESLINEUPLAY_SEB_BG = 0;
    /// <summary>
    /// Counted in updates: the first part shows at frame 10, the next at 20. A text in three parts
    /// frees the choice at frame 40, one in two parts at 30.
    /// </summary>
    const int FirstStep = 10, StepTime = 10;

    /// <summary>Left and right label of each type.</summary>
    static readonly int[][] configData_ = [[AppData.SOFT_NONE, AppData.SOFT_NONE]];

    static readonly int textColor = Graphics.GetColorOfRGB(255, 255, 254), edgeColor = Graphics.GetColorOfRGB(22, 63, 72);
    static ResourceManager resLineupLayout_;

    /// <summary>
    /// Picks the row of configData_, which has one row, so it has to be TYPE_MAIN.
    /// </summary>
    public int type_;

    int frame_;
    LineupData[] linups_ = [];
    /// <summary>
    /// Null until the text is first drawn; clip_ is filled together with it.
    /// </summary>
    TextLayout lay_;

    /// <summary>How much of the text shows, step by step.</summary>
    int[] clip_;

    /// <summary>All of the text shows: now the player may choose.</summary>
    bool push_;

    public LineupForm() : this(TYPE_MAIN) { }
    public LineupForm(int type) : base(FORMID_LINEUP) => type_ = type;

    public override bool Init()
    {
        base.Init();
        resLineupLayout_ = LoadPack("lineup_layout.dat");
        linups_ = MyLineup.GetInstance().GetShowableLineups();
        // Starts on the way back, so that a hasty confirmation closes the screen instead of
        // opening the browser.
        select_ = linups_.Length;
        // The game counts as shown.
        apdat_.SaveSystem();
        SetSoftlabel();
        return true;
    }

    void SetSoftlabel() => SetSoftLabel(AppData.softLabels_[configData_[type_][0]], AppData.softLabels_[configData_[type_][1]], null, null);

    public override bool Update()
    {
        base.Update();
        // Falls back to 0 before it could overflow into negative numbers.
        frame_ = (frame_ + 1) % int.MaxValue;
        if (linups_.Length == 0)
            Pop();
        else if (push_)
            UpdateChoice();
        SetSoftlabel();
        return true;
    }

    void UpdateChoice()
    {
        var step = (canvas_.CheckKeyPulse(Canvas.KEY_DOWN) ? 1 : 0) - (canvas_.CheckKeyPulse(Canvas.KEY_UP) ? 1 : 0);
        // Wraps at both ends. With one game there are two places: up from 0 gives (0 - 1 + 2) % 2
        // = 1, down from 1 gives (1 + 1 + 2) % 2 = 0. The added length keeps the sum from being
        // negative, as % would keep the sign.
        select_ = (select_ + step + linups_.Length + 1) % (linups_.Length + 1);
        if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            return;
        // Opening a page leaves this screen where it is; only the way back closes it.
        if (select_ == linups_.Length)
            Pop();
        else
            Canvas.OpenBrowser(linups_[select_].url_);
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        if (linups_.Length == 0 || resLineupLayout_?.seb[RESLINEUPLAY_SEB_BG] is not { } band)
            return;
        Font.PushLocalizeSetting(false);
        try
        {
            Draw(g, band);
        }
        finally
        {
            Font.PopLocalizeSetting();
        }
    }

    void Draw(Graphics g, Seb band)
    {
        var sprite = band.GetSpriteLocal(0, 0);
        var (width, height) = (view_.GetGameWidth(), sprite[Seb.SP_H]);
        // Centres a column 240 wide: a view of 320 gives left = 40. The band itself spans the
        // whole width.
        var (left, top) = ((width - 240) / 2, (view_.GetGameHeight() - height - 30) / 2);
        g.SetColor(textColor);
        g.DrawStringBold(VantoText.LT("オススメアプリ情報"), left + 120, top - 31, edgeColor, Graphics.ANCHOR_CENTER);
        // The window may end in the midst of a pixel.
        g.DrawScaledImage(band.GetImage(sprite[Seb.SP_TEX_ID]), 0, top, width + 1, height, sprite[Seb.SP_U], sprite[Seb.SP_V], sprite[Seb.SP_W], height);
        if (linups_[0].image_ is { } banner)
            g.DrawImage(banner, left + 5, top + 9);
        // Drawn before the text, which would otherwise be covered.
        if (push_ && select_ < linups_.Length)
            g.FillRect(left + 73, top + 8, 160, 61, Graphics.GetColorOfRGB(255, 187, 76));
        DrawText(g, width, left + 73, top + 10);
        if (!push_)
            return;
        // The number added to VALUE_SELECT is the place in select_: 0 for the banner,
        // linups_.Length for the way back.
        GameView.AddTouch(g, GameView.ID_DLGCMD, 0, top, width, 77, GameView.VALUE_SELECT);
        DrawWayBack(g, left, top + 109);
    }

    void DrawText(Graphics g, int width, int x, int y)
    {
        if (lay_ == null)
        {
            lay_ = new TextLayout();
            lay_.SetSize(160, 58);
            lay_.SetAnchor(Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
            lay_.SetColor(textColor);
            lay_.SetLineSpace(8);
            lay_.SetText(linups_[0].explain_);
            lay_.Flush();
            // A text 37 to 46 high is uncovered in halves of the 58 pixel box, any other height in
            // thirds.
            clip_ = lay_.GetHeight() is < 37 or > 46 ? [19, 38, 58] : [29, 58];
        }
        if (frame_ < FirstStep)
            return;
        var step = (frame_ - FirstStep) / StepTime;
        // Once set it stays set. Frame 25 gives step 1, which shows the second part; the step
        // after the last part sets it.
        push_ |= step >= clip_.Length;
        // The clip starts at the top of the text and only grows downwards; past the last step it
        // stays at the full 58.
        g.ClipRect(0, y, width, clip_[Math.Min(step, clip_.Length - 1)], true);
        lay_.Draw(g, x, y);
        g.PopClip();
    }

    void DrawWayBack(Graphics g, int left, int y)
    {
        g.FillRect(left + 49, y, 148, 37, Graphics.GetColorOfRGB(79, 79, 79));
        g.FillRect(left + 50, y + 1, 146, 1, Graphics.GetColorOfRGB(217, 237, 255));
        g.FillRect(left + 50, y + 2, 146, 34, Graphics.GetColorOfRGB(108, 167, 255));
        // White can't be read on the mark of a chosen command.
        g.SetColor(select_ == linups_.Length ? edgeColor : textColor);
        // The area that was drawn comes back and becomes the touch area, so the two agree for any
        // length of text.
        var area = apdat_.DrawCommand(g, VantoText.LT("タイトル画面へ"), left + 123, y + 14, Graphics.ANCHOR_CENTER, select_ == linups_.Length, 5);
        GameView.AddTouch(g, GameView.ID_DLGCMD, area[0], area[1], area[2], area[3], GameView.VALUE_SELECT + linups_.Length,
            TouchOption.Create(TouchOption.FLAG_TOUCH_F_RECT).Margin(50, 50, 10, 20));
    }

    public override bool Finish()
    {
        base.Finish();
        // The pack is static and outlives the form, so the field is cleared as well: Draw checks
        // it for null and then leaves the band out.
        resLineupLayout_?.Dispose();
        resLineupLayout_ = null;
        MyLineup.GetInstance().UnloadImage();
        return true;
    }

    public override bool CheckMainWindow() => false;
    public override string ToString() => "LineupForm:" + type_;
}
