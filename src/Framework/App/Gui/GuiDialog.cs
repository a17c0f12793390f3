/*
 * Breaks a message into lines once, on construction, and shows as many as the window has room for.
 * The base panel calls ReadKeys, which moves the chosen button or the scroll position and sets the
 * answer, and DrawBody, which paints from firstLine on. Both take the visible count from the
 * current window height, so a resize changes it without breaking the text again.
 */
namespace vanto.nexa.ui;

/// <summary>A message with one to three buttons. A long one can be scrolled.</summary>
sealed class GuiDialog : GuiPanel
{
    const int TextWidth = 206;
    const int TextSize = 12;
    const int LineHeight = 15;
    const int LeastLines = 3;
    const int Margin = 10;

    readonly List<string> lines = [];
    int firstLine;

    public GuiDialog(string title, string text, string[] buttons, int selected) : base(title, buttons, selected)
    {
        var font = new Font();
        font.SetSize(TextSize, true);
        // Must be the scale the base panel draws with, or the breaks would not match the drawn
        // widths.
        using var measured = new Font.MeasuredScale(Scale * 100);
        foreach (var line in text.Replace("\r", "").Split('\n'))
            LineBreak.Split(line, TextWidth, font.StringWidthF, lines);
    }

    protected override int CancelButton => ButtonCount - 1;

    /// <summary>
    /// At a window height of 720 and a Scale of 3, (240 - 120) / 15 gives room for 8 lines.
    /// </summary>
    int VisibleLines => Math.Clamp(lines.Count, LeastLines, Math.Max(LeastLines, (Machine.Window.Height / Scale - 120) / LineHeight));

    protected override float BodyHeight => VisibleLines * LineHeight + 2 * Margin;

    protected override void ReadKeys(Input input)
    {
        if (input.WentDown(Key.Left))
            Selected = Math.Max(0, Selected - 1);
        if (input.WentDown(Key.Right) || input.WentDown(Key.Tab))
            Selected = Math.Min(ButtonCount - 1, Selected + 1);

        var scroll = (input.WentDown(Key.Down) ? 1 : 0) - (input.WentDown(Key.Up) ? 1 : 0) - (int)(input.Wheel * 3);
        firstLine = Math.Clamp(firstLine + scroll, 0, lines.Count <= VisibleLines ? 0 : lines.Count - VisibleLines);

        if (IsSelect(input) || input.WentDown(Key.Space))
            Answer = Selected;
        else if (IsCancel(input) || input.WentDown(Key.Backspace))
            Cancel();
    }

    protected override void DrawBody(Graphics g, float y)
    {
        g.PushFont(TextSize);
        // Below VisibleLines only for one or two lines: a single one moves down (3 - 1) * 15 / 2 =
        // 15 units.
        var shown = Math.Min(VisibleLines, lines.Count);
        // A short text stands in the middle.
        y += Margin + (VisibleLines - shown) * LineHeight / 2f;
        for (var i = 0; i < shown; i++)
        {
            if (lines.Count <= VisibleLines)
                g.DrawString(lines[i], X + Width / 2f, y + i * LineHeight, Graphics.ANCHOR_CENTER, GuiLook.Ink);
            else
                g.DrawString(lines[firstLine + i], X + (Width - TextWidth) / 2f, y + i * LineHeight, 17, GuiLook.Ink);
        }
        g.PopFont();
        if (lines.Count > VisibleLines)
            DrawScrollBar(g, y, shown * LineHeight);
    }

    void DrawScrollBar(Graphics g, float y, float height)
    {
        // With 8 of 20 lines visible, height is 120 and part 6: the thumb is 48 long and, at
        // firstLine 12, ends at 120.
        var part = height / lines.Count;
        g.FillRect(X + Width - 8, y, 3, height, GuiLook.Ink & 0x40FFFFFF);
        g.FillRect(X + Width - 8, y + firstLine * part, 3, VisibleLines * part, GuiLook.Ink);
    }
}
