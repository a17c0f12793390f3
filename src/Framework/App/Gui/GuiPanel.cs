namespace vanto.nexa.ui;

/// <summary>
/// A window of its own over the game's picture, with buttons in its last row. Measures are units of 1/240 of the
/// window's shorter side.
/// </summary>
abstract class GuiPanel(string title, string[] buttons, int selected)
{
    const int TitleSize = 12;
    const int TitleLine = 14;
    const int ButtonHeight = 24;
    const int ButtonWidth = 72;
    const int Gap = 8;

    /// <summary>The frame, which stands out on all sides.</summary>
    const int Frame = 8;

    const int Shade = unchecked((int)0x80000000);

    readonly string[] title = title.Replace("<br>", "\n").Split('\n');

    /// <summary>The button under the pointer when it went down. It acts when the pointer is let go on it.</summary>
    int pressed = -1;

    // The key that opened the panel is not one for it.
    int readFrame = Machine.Input.Frame;
    protected float X, Y, Height;

    protected int ButtonCount => buttons.Length;

    /// <summary>The title bar lies half over the upper edge of the paper.</summary>
    protected int TitleHeight => title.Length * TitleLine + 4;

    /// <summary>The chosen button.</summary>
    public int Selected { get; protected set; } = Math.Clamp(selected, 0, buttons.Length - 1);

    /// <summary>The button that ended the panel, -1 while it is open.</summary>
    public int Answer { get; protected set; } = -1;

    /// <summary>The button that leaving presses.</summary>
    protected abstract int CancelButton { get; }

    protected abstract float BodyHeight { get; }
    protected abstract void DrawBody(Graphics g, float y);
    protected abstract void ReadKeys(Input input);

    public void Cancel() => Answer = CancelButton;

    /// <summary>Reads the input of this frame; a second call in the same frame finds nothing new.</summary>
    public void Read()
    {
        var input = Machine.Input;
        if (readFrame == input.Frame || Answer >= 0)
            return;
        readFrame = input.Frame;
        using var measured = new Font.MeasuredScale(Scale * 100);
        Place();
        ReadKeys(input);
        if (Pointer(input) is not { } p)
            return;
        var button = FindButton(p.X, p.Y);
        if (p.IsDown)
            pressed = button;
        if (button >= 0 && button == pressed)
            Selected = button;
        if (p.IsUp && button >= 0 && button == pressed)
            Answer = button;
        ReadPointer(p.X, p.Y, p.IsDown);
    }

    protected virtual void ReadPointer(float x, float y, bool isDown) { }

    protected static bool IsSelect(Input input) =>
        input.WentDown(Key.Return) || input.WentDown(Key.KeypadEnter) || input.WentDown(Key.PadA);

    protected static bool IsCancel(Input input) => input.WentDown(Key.Escape) || input.WentDown(Key.PadB);

    /// <summary>The left mouse button or the first finger while it is down, and when it lets go.</summary>
    static (float X, float Y, bool IsDown, bool IsUp)? Pointer(Input input)
    {
        var height = Machine.Window.Height;
        if (input.Touches is [var finger, ..])
            return (finger.X / Scale, (height - finger.Y) / Scale, finger.Phase == TouchPhase.Began, finger.Phase == TouchPhase.Ended);
        if (input.IsButtonHeld(0) || input.ButtonWentUp(0))
            return (input.MouseX / Scale, (height - input.MouseY) / Scale, input.ButtonWentDown(0), input.ButtonWentUp(0));
        return null;
    }

    /// <summary>A narrow window leaves a little of the picture on both sides.</summary>
    protected static int Width => Math.Min(230, Machine.Window.Width / Scale - 2 * Frame);

    /// <summary>Pixels of one unit.</summary>
    public static int Scale => Math.Max(1, Math.Min(Machine.Window.Width, Machine.Window.Height) / 240);

    protected void Place()
    {
        Height = TitleHeight + BodyHeight + ButtonHeight + 2 * Gap;
        X = (int)(((float)Machine.Window.Width / Scale - Width) / 2);
        Y = Math.Max(0, (int)(((float)Machine.Window.Height / Scale - Height) / 2));
    }

    (float X, float Y, float Width) ButtonPlace(int button)
    {
        var width = Math.Min(ButtonWidth, (Width - Gap) / buttons.Length - Gap);
        var left = X + (Width - buttons.Length * (width + Gap) + Gap) / 2f;
        return (left + button * (width + Gap), Y + Height - ButtonHeight - Gap, width);
    }

    int FindButton(float x, float y)
    {
        for (var i = 0; i < buttons.Length; i++)
        {
            var (left, top, width) = ButtonPlace(i);
            if (x >= left && x < left + width && y >= top && y < top + ButtonHeight)
                return i;
        }
        return -1;
    }

    /// <summary>Draws over whatever is there.</summary>
    public void Draw()
    {
        using var measured = new Font.MeasuredScale(Scale * 100);
        Place();
        var canvas = Canvas.GetInstance();
        var g = canvas.BeginPaint();
        try
        {
            g.FillRect(0, 0, Machine.Window.Width, Machine.Window.Height, Shade);
            g.Scale(Scale * 100);
            GuiLook.DrawPaper(g, X, Y, Width, Height);
            DrawTitle(g);
            DrawBody(g, Y + TitleHeight);
            for (var i = 0; i < buttons.Length; i++)
                DrawButton(g, i);
        }
        finally
        {
            canvas.EndPaint();
        }
    }

    void DrawTitle(Graphics g)
    {
        GuiLook.DrawTitleBar(g, X + Frame, Y - Frame, Width - 2 * Frame, title.Length * TitleLine + 10);
        var size = TitleSize;
        g.PushFont(size);
        while (size > 8 && title.Max(g.StringWidthF) > Width - 4 * Frame)
        {
            g.PopFont();
            g.PushFont(--size);
        }
        for (var i = 0; i < title.Length; i++)
            GuiLook.DrawTitle(g, title[i], X + Width / 2f, Y - 2 + i * TitleLine + (TitleSize - size) / 2);
        g.PopFont();
    }

    void DrawButton(Graphics g, int button)
    {
        var (x, y, width) = ButtonPlace(button);
        GuiLook.DrawButton(g, buttons[button], x, y, width, ButtonHeight, button == Selected);
    }
}
