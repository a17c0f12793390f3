/*
 * Writes two overlays for developers: the state of the input down the right side, and the open
 * forms down the left. Both need Config.DEBUG, which ActionReplay.Init switches off for recording
 * and playing. Each passes its drawing to DrawOverlay, which sets the font and catches errors, and
 * each line goes through DrawStringBG.
 */
namespace vanto.nexa.ui;

// What a developer may write over the picture.
partial class Canvas
{
    /// <summary>
    /// The value is larger than an int can hold, so the constant needs the unchecked cast.
    /// </summary>
    const int Shade = unchecked((int)0x80000000);

    static readonly (string Label, int Index)[] DebugAxes =
    [
        ("L-Stick-LR", JOYSTICK_INDEX_StickLLeft), ("L-Stick-UD", JOYSTICK_INDEX_StickLUp),
        ("R-Stick-LR", JOYSTICK_INDEX_StickRLeft), ("R-Stick-UD", JOYSTICK_INDEX_StickRUp),
    ];

    static readonly (string Label, int Index)[] DebugButtons =
    [
        ("Button A", JOYSTICK_INDEX_A), ("Button B", JOYSTICK_INDEX_B), ("Button X", JOYSTICK_INDEX_X),
        ("Button Y", JOYSTICK_INDEX_Y), ("Button L", JOYSTICK_INDEX_L), ("Button R", JOYSTICK_INDEX_R),
        ("Button ZL", JOYSTICK_INDEX_ZL), ("Button ZR", JOYSTICK_INDEX_ZR), ("Button +", JOYSTICK_INDEX_Plus),
        ("Button -", JOYSTICK_INDEX_Minus), ("D-Pad Left", JOYSTICK_INDEX_Left), ("D-Pad Up", JOYSTICK_INDEX_Up),
        ("D-Pad Right", JOYSTICK_INDEX_Right), ("D-Pad Down", JOYSTICK_INDEX_Down),
    ];

    readonly Font measureFont = new();

    /// <summary>A line of text on a filled band.</summary>
    public void DrawStringBG(Graphics g, string text, int x, int y, int fontSize, int textColor, int bgColor, int anchor)
    {
        // The width comes from the font set in g, while fontSize only gives the height of the
        // band. Callers must pass the size that is in force, as DrawOverlay has pushed it.
        var width = g.GetFont(measureFont).StringWidth(text);
        g.SetColor(bgColor);
        // With a right anchor x is the right end: at x 1272 and width 200 the band starts at 1072.
        // Any other anchor is treated as left.
        g.FillRect((anchor & Graphics.ANCHOR_RIGHT) != 0 ? x - width : x, y + 1, width, fontSize);
        g.SetColor(textColor);
        g.DrawString(text, x, y, anchor);
    }

    /// <summary>Screen, typed text and game pad, from the right edge.</summary>
    /// <param name="dx">-1: beside the edge.</param>
    /// <param name="dy">-1: below the status line.</param>
    public void DrawDebugInfo(Graphics g, int dx, int dy)
    {
        if (!Config.DEBUG)
            return;
        const int size = 36;
        var x = dx == -1 ? GetWidth() - 8 : dx;
        var y = dy == -1 ? 112 : dy;
        // Moves the shared y down after each line, so the order of calls is the order on the
        // screen: 112, 150, 188.
        void Write(string text)
        {
            DrawStringBG(g, text, x, y, size, Graphics.WHITE, Shade, Graphics.ANCHOR_RIGHT);
            y += size + 2;
        }

        DrawOverlay(g, size, () =>
        {
            Write($"Screen({VantoPlugin.GetWidth()},{VantoPlugin.GetHeight()})");
            Write($"Keyboard[{Machine.Input.Text}]");
            Write($"hasJoystick_[{hasJoystick_}]");
            // Leaves only this lambda; DrawOverlay still restores the font.
            if (!Config.JOYSTICK_ENABLE)
                return;
            foreach (var (label, index) in DebugAxes)
                Write($"{label}[{GetJoystickAxis(index):0.00}]");
            foreach (var (label, index) in DebugButtons)
                Write($"{label}[{(GetJoystickButton(index, false) ? "o" : "x")}]");
        });
    }

    /// <summary>The open forms with their soft labels, the lowest one first.</summary>
    public void DrawDebugForm(Graphics g)
    {
        if (!Config.DEBUG || IApplication.GetCurrentApp()?.GetFormManager() is not { } manager)
            return;
        // A ratio of 250 gives size 30, and the rows below then lie at 112, 144 and 176. Fractions
        // are cut off.
        var size = (int)(IApplication.GetCurrentApp().GetScaleRatio(false) * 12 / 100);
        DrawOverlay(g, size, () =>
        {
            for (var i = 0; i < manager.GetFormsNum(); i++)
            {
                var form = manager.GetForm(i);
                DrawStringBG(g, $"{form}    SoftKey({form.GetLeftSoftLabel()},{form.GetRightSoftLabel()})", 8, 112 + i * (size + 2), size,
                    Graphics.WHITE, Shade, Graphics.ANCHOR_LEFT);
            }
        });
    }

    /// <summary>What goes wrong here must not end the game that is being looked at.</summary>
    static void DrawOverlay(Graphics g, int fontSize, Action draw)
    {
        g.PushFont(fontSize);
        try
        {
            draw();
        }
        catch (Exception e)
        {
            Log.Info("A debug overlay could not be drawn", e);
        }
        // Reached after a failure too, because the catch doesn't rethrow; otherwise the pushed
        // font would stay in force for whatever is drawn next. Lines drawn before the failure
        // remain.
        g.PopFont();
    }
}
