/*
 * Draws the account deletion dialog and lays out its text. Draw paints the window, then chooses by
 * page_: the support password with the yes and no buttons, the four locks around the delete
 * button, the connecting wheel, or the buttons alone. Drawing also registers the touch areas, so
 * what can be touched follows from the page shown; the page with the wheel registers none. The
 * text lives in textLay_, which ResizeWindow builds and SetText refills when the page changes.
 */
using vanto.nexa.system;

namespace vanto.nexa.form;

partial class AccountDeleteForm
{
    const int WindowWidth = 212, WindowHeight = 200, TextHeight = 138, Gap = 6;

    /// <summary>Between the locks.</summary>
    const int LockStepX = 181, LockStepY = 80;

    /// <summary>Games whose support also asks for the account's number.</summary>
    static readonly int[] gamesWithRequestId = [];

    /// <summary>
    /// Two buttons and the gap take 2 * 99 + 6 = 204, which leaves 4 on either side of the 212 wide
    /// window.
    /// </summary>
    int ButtonWidth => buttonTexts_.Length > 1 ? 99 : 100;

    /// <summary>
    /// Must run before SetText, since it creates the layout. It puts in the text of the first page
    /// whatever page_ is, so a call on a later page needs another SetText. The spacing stays 4;
    /// lineSpace is not read.
    /// </summary>
    public void ResizeWindow(int windowW, int windowH, int lineSpace)
    {
        textLay_ = new TextLayout(true, true);
        textLay_.SetSize(windowW - 8, windowH - 62);
        textLay_.SetLineSpace(4);
        textLay_.SetColor(TextColor);
        SetText(messages[PAGE_0_SELECT]);
    }

    public void SetText(string message)
    {
        textLay_.SetText(LT(message));
        textLay_.Flush();
    }

    public override void Draw(Graphics g)
    {
        g.PushOrigin(0, 0, false);
        var (width, height) = GetScreenSize(g);
        var (left, top) = (width / 2 - WindowWidth / 2, height / 2 - WindowHeight / 2);
        g.FillRect(0, 0, width, height, Graphics.GetColorOfRGB(0, 0, 0));
        DrawWindow(g, left, top, WindowWidth, WindowHeight);
        g.SetColor(TitleColor);
        g.DrawString(LT("アカウント削除"), width / 2, top + 5, Graphics.ANCHOR_CENTER);
        textLay_?.Draw(g, left + 4, top + 28);
        switch (page_)
        {
            case PAGE_0_SELECT:
                DrawPassword(g, left + 4, top + 4 + TextHeight);
                DrawButtons(g, left, top);
                break;
            case PAGE_1_FOURCORNERS:
                DrawLocks(g, left, top);
                break;
            case PAGE_3_DELETE:
                R.Library.Dazorovu.DrawConnectingAnim(g, false);
                break;
            default:
                DrawButtons(g, left, top);
                break;
        }
        g.PopOrigin();
    }

    void DrawPassword(Graphics g, int x, int y)
    {
        var text = $"{LT("Password:")}<co=0000ff>{MakePassword()}</co>";
        if (gamesWithRequestId.Contains(Config.PID))
            text += $"<br>{LT("RequestID:")}<co=0000ff>{VantoBase.GetInstance().GetUserId()}</co>";
        TextLayout.Draw(g, text, x, y, WindowWidth - 8, 28, TextColor, 2, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, false);
    }

    void DrawLocks(Graphics g, int left, int top)
    {
        for (var i = 0; i < lock_.Length; i++)
        {
            // The column is i % 2 and the row is i / 2: 0 is upper left, 1 upper right, 2 lower
            // left, 3 lower right.
            var (x, y) = (left + 16 + LockStepX * (i % 2), top + 100 + LockStepY * (i / 2));
            g.PushMatrix(Matrix.ScaleTemporary(0.5f, 0.5f, 0, 0));
            (lock_[i] ? R.Library.Dazorovu.Linked : R.Library.Dazorovu.Unlinked)?.Draw(g, x, y);
            g.PopMatrix();
            AddTouch(TOUCH_ID_SWITCH, x - 32, y - 32, 64, 64, VALUE_BOOL + i, null);
        }
        var button = left + (WindowWidth - ButtonWidth) / 2;
        DrawBar(g, button, top + 128, ButtonWidth, IsUnlocked ? 2 : 1);
        DrawLabel(g, LT("アカウント削除"), button, top + 128, ButtonWidth, IsUnlocked);
        // While a lock is closed the button has no touch area; ReadKeys keeps the same rule for
        // keys.
        if (IsUnlocked)
            AddTouch(TOUCH_ID_DLGCMD, button, top + 116, ButtonWidth, 40, VALUE_SELECT + SELECT_YES, null);
    }

    void DrawButtons(Graphics g, int left, int top)
    {
        var (step, y) = (ButtonWidth + Gap, top + WindowHeight + Gap - 28);
        // Centres the row: two buttons start at left + 56 - 52 = left + 4, and the second stands
        // at left + 109. For a single button the shift is 0.
        var x = left + (WindowWidth - ButtonWidth) / 2 - (buttonTexts_.Length - 1) * step / 2;
        for (var i = 0; i < buttonTexts_.Length; i++, x += step)
        {
            var isSelected = i == select_ || buttonTexts_.Length == 1;
            DrawBar(g, x, y, ButtonWidth, isSelected ? 2 : 1);
            DrawLabel(g, buttonTexts_[i], x, y, ButtonWidth, isSelected);
            if (buttonTexts_.Length > 1)
                AddTouch(TOUCH_ID_DLGCMD, x, y - 12, ButtonWidth, 40, VALUE_SELECT + i, null);
        }
        if (buttonTexts_.Length == 1)
            AddTouch(TOUCH_ID_DLGCMD, null);
    }
}
