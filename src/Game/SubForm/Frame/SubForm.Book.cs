namespace form;

// The yardage book. Small screens are its pages: a cloth spine at the left, a ribbon with the title, pencil lines for lists,
// and a note at the foot about the chosen line. Coordinates count from the square in the middle of the view.
partial class SubForm
{
    const int PageTop = 16, PageHeight = 200, SpineWidth = 12, RibbonHeight = 20, NoteHeight = 32;
    const int FirstLine = PageTop + 30, BookLineHeight = 18;

    static readonly int paperColor = Graphics.GetColorOfRGB(255, 250, 234), paperShadeColor = Graphics.GetColorOfRGB(240, 217, 174);
    static readonly int pencilColor = Graphics.GetColorOfRGB(214, 183, 142), inkColor = Graphics.GetColorOfRGB(36, 26, 46);
    static readonly int clothColor = Graphics.GetColorOfRGB(34, 96, 95), clothLineColor = Graphics.GetColorOfRGB(22, 63, 72);
    static readonly int stitchColor = Graphics.GetColorOfRGB(178, 226, 196), heatherColor = Graphics.GetColorOfRGB(122, 85, 168);
    static readonly int heatherDarkColor = Graphics.GetColorOfRGB(53, 34, 79), markerColor = Graphics.GetColorOfRGB(255, 226, 116);

    /// <summary>Narrow windows get a narrow book.</summary>
    int PageWidth => Math.Min(324, view_.GetGameWidth() - 8);
    int PageLeft => 120 - PageWidth / 2;
    int TextLeft => PageLeft + SpineWidth + 10;
    int TextWidth => PageWidth - SpineWidth - 20;

    void DrawPage(Graphics g, string title)
    {
        var (x, w) = (PageLeft, PageWidth);
        g.FillRect(x, PageTop, w, PageHeight, clothLineColor);
        g.FillRect(x + 1, PageTop + 1, w - 2, PageHeight - 2, clothColor);
        g.FillRect(x + SpineWidth, PageTop + 3, w - SpineWidth - 3, PageHeight - 6, paperShadeColor);
        g.FillRect(x + SpineWidth + 2, PageTop + 3, w - SpineWidth - 7, PageHeight - 8, paperColor);
        for (var y = PageTop + 8; y < PageTop + PageHeight - 8; y += 10)
            g.FillRect(x + SpineWidth / 2, y, 1, 5, stitchColor);

        // The ribbon is as long as its title and hangs over the edge of the page.
        var limit = TextWidth - 40;
        var length = Math.Min(Get_strLen(g, title, 12), limit) + 24;
        var left = TextLeft - 4;
        g.FillRect(left, PageTop - 4, length, RibbonHeight + 2, heatherDarkColor);
        g.FillRect(left + 1, PageTop - 3, length - 2, RibbonHeight, heatherColor);
        DrawString_colorAndFontSizeLimit(g, title, left + length / 2, PageTop + 1, AppData.COLOR_WHITE, 12, Graphics.ANCHOR_CENTER, limit);
    }

    /// <summary>What the player should know about the chosen line.</summary>
    void DrawNote(Graphics g, string note)
    {
        var y = PageTop + PageHeight - NoteHeight - 8;
        g.FillRect(TextLeft, y, TextWidth, 1, pencilColor);
        if (string.IsNullOrEmpty(note))
            return;
        PushFontSize(g, 11);
        TextLayout.Draw(g, note, TextLeft, y + 4, TextWidth, NoteHeight - 4, inkColor, 3, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, false);
        BackFontSize(g);
    }

    /// <summary>A name at the left and its value at the right of one line.</summary>
    void DrawFact(Graphics g, int line, string name, string value)
    {
        var y = FirstLine + line * BookLineHeight;
        DrawString_colorAndFontSizeLimit(g, name, TextLeft + 4, y + 3, inkColor, 12, Graphics.ANCHOR_LEFT, TextWidth / 2);
        DrawString_colorAndFontSizeLimit(g, value, TextLeft + TextWidth - 4, y + 3, heatherDarkColor, 12, Graphics.ANCHOR_RIGHT, TextWidth / 2 - 12);
        g.FillRect(TextLeft, y + BookLineHeight - 1, TextWidth, 1, pencilColor);
    }
}
