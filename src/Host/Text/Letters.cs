using System.Numerics;

namespace Larkmoor.Host;

/// <summary>
/// Draws lines of text. Each letter is made once for every size in which it is shown, in the very pixels of the screen,
/// and waits in a texture for its next use.
/// </summary>
public sealed class Letters(IGpu gpu)
{
    /// <summary>Side of a page, and how many there may be before all are emptied.</summary>
    const int PageSize = 1024, MaxPages = 8;

    readonly record struct Look(Typeface Face, int Size, LetterStyle Style);

    /// <summary>Where a letter is in its page, from where in its line it is drawn, and how far the next one is.</summary>
    readonly record struct Glyph(ITexture? Page, int X, int Y, int Width, int Height, int Left, int Top, float Advance);

    static readonly DrawState state = new() { Shade = Shade.Tinted, Blend = Blend.Over };
    static Letters? current;

    readonly Dictionary<Look, Dictionary<int, Glyph>> looks = [];
    readonly List<ITexture> pages = [];
    readonly Vector3[] corners = new Vector3[4];

    (int, int) windowSize;

    // The page is filled in rows; a row is as high as its highest letter.
    int rowX, rowY, rowHeight;

    /// <summary>Those of the present graphics card.</summary>
    public static Letters Current => current?.Gpu == Machine.Gpu ? current : current = new Letters(Machine.Gpu);

    IGpu Gpu => gpu;

    /// <param name="x">Left edge in pixels of the target.</param>
    /// <param name="y">Top of the line, counted from the target's top.</param>
    /// <param name="targetHeight">Height of the target in pixels.</param>
    /// <param name="size">Height of the line in pixels.</param>
    public void Draw(string text, float x, float y, int targetHeight, Typeface face, int size, LetterStyle style, Rgba color, Area clip)
    {
        if (size <= 0)
            return;
        FollowWindow();
        var look = new Look(face, size, style);
        if (!looks.TryGetValue(look, out var glyphs))
            looks[look] = glyphs = [];
        // New letters first: the card draws all that was gathered whenever a page changes.
        foreach (var letter in text.EnumerateRunes())
            if (!glyphs.ContainsKey(letter.Value))
                glyphs = Add(look, letter.Value);

        // Whole pixels, or the letters would be blurred. Halves go up, also those that lost a little in the sums: a text and
        // its outline must be rounded alike.
        var left = MathF.Floor(x + 0.51f);
        var top = MathF.Floor(y + 0.51f);
        var pen = 0f;
        foreach (var letter in text.EnumerateRunes())
        {
            if (letter.Value == '\n')
            {
                pen = 0;
                top += size;
                continue;
            }
            if (!glyphs.TryGetValue(letter.Value, out var glyph))
                glyph = (glyphs = Add(look, letter.Value))[letter.Value];
            if (glyph.Page != null)
                Draw(glyph, left + MathF.Floor(pen + 0.5f) + glyph.Left, targetHeight - top - glyph.Top, color, clip);
            pen += glyph.Advance;
        }
    }

    void Draw(in Glyph glyph, float left, float top, Rgba color, Area clip)
    {
        corners[0] = new Vector3(left, top, 0);
        corners[1] = new Vector3(left + glyph.Width, top, 0);
        corners[2] = new Vector3(left + glyph.Width, top - glyph.Height, 0);
        corners[3] = new Vector3(left, top - glyph.Height, 0);
        gpu.Shapes.Use(new Brush(state, glyph.Page, default, clip));
        gpu.Shapes.AddQuad(corners, color, (float)glyph.X / PageSize, 1 - (float)(glyph.Y + glyph.Height) / PageSize,
            (float)glyph.Width / PageSize, (float)glyph.Height / PageSize);
    }

    Dictionary<int, Glyph> Add(Look look, int letter)
    {
        var picture = look.Face.Paint(letter, look.Size, look.Style);
        var glyph = new Glyph { Advance = look.Face.GetAdvance(letter, look.Size) };
        if (picture.Pixels != null && picture.Width <= PageSize && picture.Height <= PageSize)
        {
            var (page, x, y) = Reserve(picture.Width, picture.Height);
            page.Write(x, y, picture.Width, picture.Height, picture.Pixels);
            glyph = new Glyph(page, x, y, picture.Width, picture.Height, picture.Left, picture.Top, glyph.Advance);
        }
        if (!looks.TryGetValue(look, out var glyphs))
            looks[look] = glyphs = [];
        glyphs[letter] = glyph;
        return glyphs;
    }

    (ITexture Page, int X, int Y) Reserve(int width, int height)
    {
        if (rowX + width > PageSize)
            (rowX, rowY, rowHeight) = (0, rowY + rowHeight, 0);
        if (pages.Count == MaxPages && rowY + height > PageSize)
            Clear();
        if (pages.Count == 0 || rowY + height > PageSize)
        {
            pages.Add(gpu.CreateTexture(PageSize, PageSize));
            (rowX, rowY, rowHeight) = (0, 0, 0);
        }
        var x = rowX;
        rowX += width;
        rowHeight = Math.Max(rowHeight, height);
        return (pages[^1], x, rowY);
    }

    /// <summary>Each size of the window has letters of its own, and those of the others would only take memory.</summary>
    void FollowWindow()
    {
        var size = (Machine.Window.Width, Machine.Window.Height);
        if (size == windowSize)
            return;
        windowSize = size;
        if (pages.Count > 1)
            Clear();
    }

    /// <summary>Forgets all letters: most of them belong to texts of long ago. The first page is filled anew.</summary>
    void Clear()
    {
        for (var i = pages.Count - 1; i > 0; i--)
        {
            pages[i].Dispose();
            pages.RemoveAt(i);
        }
        (rowX, rowY, rowHeight) = (0, 0, 0);
        looks.Clear();
    }
}
