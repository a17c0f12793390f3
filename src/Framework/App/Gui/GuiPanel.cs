namespace vanto.nexa.ui;

/// <summary>
/// A window of its own over the game's picture, with buttons in its last row. Measures are units of 1/240 of the
/// window's shorter side.
/// </summary>
abstract class GuiPanel(string title, string[] buttons, int selected)
{
    protected const int TitleHeight = 45;
    const int ButtonHeight = 26;
    const int ButtonWidth = 72;
    const int Gap = 8;

    protected const int Ground = unchecked((int)0xFF1A1A1F);
    protected const int Edge = unchecked((int)0xFFF4F1E6);
    const int Shade = unchecked((int)0x80000000);
    const int ButtonColor = unchecked((int)0xFF3A3B45);
    const int SelectedColor = unchecked((int)0xFF2F7D5B);

    readonly string[] title = title.Replace("<br>", "\n").Split('\n');

    /// <summary>The button under the pointer when it went down. It acts when the pointer is let go on it.</summary>
    int pressed = -1;

    // The key that opened the panel is not one for it.
    int readFrame = Machine.Input.Frame;
    protected float X, Y, Height;

    protected int ButtonCount => buttons.Length;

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
    protected static int Width => Math.Min(244, Machine.Window.Width / Scale - 4);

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
        Place();
        var canvas = Canvas.GetInstance();
        var g = canvas.BeginPaint();
        try
        {
            g.FillRect(0, 0, Machine.Window.Width, Machine.Window.Height, Shade);
            g.Scale(Scale * 100);
            g.FillRect(X - 1, Y - 1, Width + 2, Height + 2, Edge);
            g.FillRect(X, Y, Width, Height, Ground);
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
        var size = title.Length > 1 ? 15 : 18;
        g.PushFont(size);
        var widest = title.Max(g.StringWidthF);
        if (widest > Width - 8)
        {
            g.PopFont();
            size = (int)(size * (Width - 8) / widest);
            g.PushFont(size);
        }
        for (var i = 0; i < title.Length; i++)
            DrawCentred(g, title[i], X + Width / 2f, Y + TitleHeight / 2f + (i - title.Length / 2f) * size, Edge);
        g.PopFont();
        g.FillRect(X, Y + TitleHeight, Width, 1, Edge);
    }

    void DrawButton(Graphics g, int button)
    {
        var (x, y, width) = ButtonPlace(button);
        if (button == Selected)
            g.FillRect(x - 1, y - 1, width + 2, ButtonHeight + 2, Edge);
        g.FillRect(x, y, width, ButtonHeight, button == Selected ? SelectedColor : ButtonColor);
        g.PushFont(12);
        DrawCentred(g, buttons[button], x + width / 2, y + (ButtonHeight - 12) / 2f, Edge);
        g.PopFont();
    }

    protected static void DrawCentred(Graphics g, string text, float x, float y, int color) =>
        g.DrawString(text, x, y, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_TOP, color);
}
