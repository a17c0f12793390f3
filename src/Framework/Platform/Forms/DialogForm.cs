/*
 * Shows a message with one or more buttons and keeps the player's answer. The constructor takes
 * captions and answers from Dialog and works out the button width and window height, from which
 * ResizeWindow builds the text layout. Update moves select_ and, through Decide or Back, reaches
 * End, which stores the answer and sets end_; the next Update removes the form. The answer stays
 * in result_ and in the static dialogResult_, which the constructor of the next dialog resets.
 * Start, IsEnd and GetResult let a caller work without holding the form.
 */
namespace vanto.nexa.form;

/// <summary>
/// A message with buttons that the framework draws itself. Whoever pushed it finds the answer in its result once it has
/// closed.
/// </summary>
public partial class DialogForm : LibraryFormBase
{
    public const int FRAME_MAX = 24;
    public const int TITLE_H = 21;
    public const int BUTTON_H = 21;
    public const int DEFAULT_WINDOW_W = 200;
    public const int BUTTON_PADING = 6;

    /// <summary>Nobody has answered yet.</summary>
    const int NoResult = -99;
    const int Back_ = -1;
    const int ColumnWidth = 192;

    /// <summary>What the player chose in the last one.</summary>
    public static int dialogResult_;

    public int frame_;

    /// <summary>Answered: it closes with its next update.</summary>
    public bool end_;

    /// <summary>Darkens the screen behind it.</summary>
    public bool bgDraw_ = true;
    public bool cmdsVertical_;

    /// <summary>Free for whoever opens the dialog.</summary>
    public int number_;
    public int result_ = NoResult;
    public string title_, message_;

    /// <summary>The player is asked whether the game shall end.</summary>
    public readonly bool isExitDialog_;

    /// <summary>How often a developer has pressed 0, which in the end deletes the saves.</summary>
    int removeCount_;
    public TextLayout textLay_;
    public int buttonWidth_;
    public string[] buttonTexts_;

    /// <summary>What each button answers. The last one answers for those behind it.</summary>
    public int[] buttonResults_;
    public int[] windowSize_, messageSize_;

    public static void Start(int type, string title, string message, string cmds) =>
        FormManagerBase.GetInstance().Push(new DialogForm(type, title, message, cmds, false));

    /// <summary>
    /// Also true when no form is open. Only the id of the top form counts, so a different dialog on
    /// top gives false as well.
    /// </summary>
    public static bool IsEnd() => FormManagerBase.GetInstance().GetTopForm()?.id_ != FORMID_DIALOG;
    public static int GetResult() => dialogResult_;

    /// <param name="cmds">Texts of the buttons with commas between them; null: those of the type.</param>
    public DialogForm(int type, string title, string message, string cmds, bool cmdsVertical) : base(FORMID_DIALOG)
    {
        (title_, message_, cmdsVertical_, dialogResult_) = (title, message, cmdsVertical, NoResult);
        // Compared as a whole, so a caller that adds anything to the text gets false.
        isExitDialog_ = message == LT("ゲームを終了します");
        buttonTexts_ = Dialog.SplitCaptions(cmds ?? Dialog.GetCaptions(type));
        buttonResults_ = Dialog.GetResults(type, cmds);

        var count = buttonTexts_.Length;
        // A row shares 198: two buttons get (198 - 12) / 2 = 93, three get (198 - 18) / 3 = 60.
        buttonWidth_ = cmdsVertical ? ColumnWidth : count > 1 ? Math.Min(100, (198 - BUTTON_PADING * count) / count) : 100;
        var lines = CountLines();
        var lineSpace = GetLineSpace(lines);
        // Three lines above a row of buttons get spacing 6, so the height is 58 + 3 * (6 + 12) =
        // 112, unless the screen allows less.
        ResizeWindow(DEFAULT_WINDOW_W, Math.Min(ButtonRoom + lines * (lineSpace + 12), GetHighest()), lineSpace);
    }

    int ButtonRoom => cmdsVertical_ ? BUTTON_H * buttonTexts_.Length + 37 : 58;
    int CountLines() => message_.Replace("<br>", "\n").Split('\n').Length;
    /// <summary>
    /// Split yields at least one line, so there is no division by zero. Up to 4 lines get 6, 5
    /// lines get 4, 13 or more get 1.
    /// </summary>
    static int GetLineSpace(int lines) => Math.Clamp(24 / lines, 1, 6);

    static int GetHighest()
    {
        // Without an app there is no limit, and Math.Min keeps the height that the text asks for.
        if (IApplication.GetCurrentApp() is not { } app)
            return int.MaxValue;
        var (width, height) = ToLogical(app.GetWidth(), app.GetHeight());
        return height - (width > height ? 20 : 60);
    }

    /// <param name="lineSpace">-1: as the number of lines asks for.</param>
    public void ResizeWindow(int windowW, int windowH, int lineSpace)
    {
        windowSize_ = [windowW, windowH];
        // What the title and buttons leave over: a window of 200 by 112 with one row gives 184 by
        // 54.
        messageSize_ = [windowW - 16, windowH - ButtonRoom];
        textLay_ = new TextLayout(true, true);
        textLay_.SetSize(messageSize_[0], messageSize_[1]);
        textLay_.SetLineSpace(lineSpace == -1 ? GetLineSpace(CountLines()) : lineSpace);
        textLay_.SetColor(TextColor);
        textLay_.SetText(message_);
        textLay_.Flush();
    }

    public override bool Init()
    {
        base.Init();
        (select_, frame_) = (0, 0);
        SetSoftLabel("", "戻る", null, null);
        return true;
    }

    public override bool Update()
    {
        base.Update();
        // Stands first, so that an answered dialog takes no more keys and its answer cannot
        // change.
        if (end_)
        {
            Pop();
            return true;
        }
        frame_ = (frame_ + 1) % FRAME_MAX;
        var count = buttonTexts_.Length;
        if (count > 1)
        {
            // Wraps at both ends: with three buttons 0 goes back to 2, and 2 goes on to 0. Adding
            // count - 1 keeps the value from turning negative.
            if (canvas_.CheckKeyRepeat(cmdsVertical_ ? Canvas.KEY_UP : Canvas.KEY_LEFT))
                select_ = (select_ + count - 1) % count;
            if (canvas_.CheckKeyRepeat(cmdsVertical_ ? Canvas.KEY_DOWN : Canvas.KEY_RIGHT))
                select_ = (select_ + 1) % count;
        }
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            Decide();
        else if (IsPushSoftLabel("戻る", 0))
            Back();
        if (Config.DEBUG && canvas_.CheckKeyPulse(Canvas.KEY_0))
            CountDownToRemoval();
        return true;
    }

    void CountDownToRemoval()
    {
        const int Presses = 10, Silent = 4;
        // Presses 1 to 4 show nothing, 5 to 9 show 5 down to 1 left, 10 clears store 0, and later
        // ones are ignored.
        if (++removeCount_ is <= Silent or > Presses)
            return;
        message_ = removeCount_ < Presses ? $"セーブデータ削除まで\nあと {Presses - removeCount_}回" : "セーブデータを削除しました";
        if (removeCount_ == Presses)
        {
            using var store = RecordStore.OpenRecordStore(0);
            store.RemoveAllRecord();
        }
        // The window keeps its size; -1 has the spacing worked out again for the new message.
        ResizeWindow(windowSize_[0], windowSize_[1], -1);
    }

    public void Decide() => End(buttonResults_[Math.Min(select_, buttonResults_.Length - 1)]);

    /// <param name="select">Not used.</param>
    public void Decide(int select) => Decide();
    public void Back() => End(Back_);
    void End(int result) => (result_, dialogResult_, end_) = (result, result, true);
    public void SetDrawBG(bool draw) => bgDraw_ = draw;

    public override void Draw(Graphics g)
    {
        if (end_)
            return;
        g.PushOrigin(0, 0, false);
        var (width, height) = GetScreenSize(g);
        if (bgDraw_)
            g.FillRect(0, 0, width, height, Graphics.GetColorOfRGB(0, 0, 0, 192));
        var (x, y) = (width / 2 - windowSize_[0] / 2, height / 2 - windowSize_[1] / 2);
        DrawWindow(g, x, y, windowSize_[0], windowSize_[1]);
        g.SetColor(TitleColor);
        g.DrawString(title_, width / 2, y + 5, Graphics.ANCHOR_CENTER);
        textLay_.Draw(g, x + 8, y + 31);
        for (var i = 0; i < buttonTexts_.Length; i++)
            DrawButton(g, i, x + (windowSize_[0] - buttonWidth_) / 2, y + windowSize_[1]);
        // DrawButton registers no area for a single button, so it is done here, without a
        // rectangle.
        if (buttonTexts_.Length == 1)
            AddTouch(ID_DLGCMD, null);
        g.PopOrigin();
    }

    /// <param name="x">Where a single button begins.</param>
    /// <param name="bottom">Lower edge of the window.</param>
    void DrawButton(Graphics g, int button, int x, int bottom)
    {
        var (count, isSelected) = (buttonTexts_.Length, button == select_);
        int y, reachAbove, reach;
        if (cmdsVertical_)
        {
            // Three buttons stand at bottom - 62, - 41 and - 20. Their touch areas join without a
            // gap: one ends at y + 19, and the next, 21 lower, begins at its own y - 2.
            y = bottom + 1 - BUTTON_H * (count - button);
            // The outer buttons can be touched further out.
            (reachAbove, reach) = (button == 0 ? 14 : 2, button == 0 || button == count - 1 ? 33 : 21);
        }
        else
        {
            // Moves away from the place of a single button so that the row is centred: two of
            // width 93 stand 49 to the left and 50 to the right of it.
            x += (buttonWidth_ + BUTTON_PADING) * button - (count - 1) * (buttonWidth_ + BUTTON_PADING) / 2;
            (y, reachAbove, reach) = (bottom - 20, 12, 40);
        }
        DrawBar(g, x, y, buttonWidth_, isSelected ? 2 : 1);
        DrawLabel(g, buttonTexts_[button], x, y, buttonWidth_, isSelected);
        if (count > 1)
            AddTouch(ID_DLGCMD, x, y - reachAbove, buttonWidth_, reach, button | VALUE_SELECT, null);
    }

    public override bool Finish()
    {
        base.Finish();
        textLay_ = null;
        Dialog.Current?.Finish();
        return true;
    }
}
