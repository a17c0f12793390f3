using SkiaSharp;

namespace Larkmoor.Host;

/// <summary>A letter in white pixels, as opaque as it covers them. It begins at a place counted from the pen and the top of the line.</summary>
readonly record struct LetterPicture(int[]? Pixels, int Width, int Height, int Left, int Top)
{
    /// <summary>Where letters made of outlines stand, as a share of the line's height from the top.</summary>
    const float Baseline = 0.88f;

    const int White = 0xFFFFFF;

    /// <param name="dot">Pixels of a dot.</param>
    /// <param name="top">Pixels above the first row.</param>
    public static LetterPicture FromDots(ReadOnlySpan<ushort> rows, int dot, int top, LetterStyle style)
    {
        var (first, end, covered) = (rows.Length, 0, 0);
        for (var y = 0; y < rows.Length; y++)
            if (rows[y] != 0)
                (first, end, covered) = (Math.Min(first, y), y + 1, covered | Style(rows, y, style));
        if (covered == 0)
            return default;
        var (width, height) = ((32 - int.LeadingZeroCount(covered)) * dot, (end - first) * dot);
        var pixels = new int[width * height];
        for (var i = 0; i < pixels.Length; i++)
        {
            var row = Style(rows, first + i / width / dot, style);
            pixels[i] = (row >> i % width / dot & 1) != 0 ? unchecked((int)0xFFFFFFFF) : White;
        }
        return new LetterPicture(pixels, width, height, 0, top + first * dot);
    }

    /// <summary>A row of the letter as it is shown: bold is a dot wider, and italic leans over in whole dots.</summary>
    static int Style(ReadOnlySpan<ushort> rows, int y, LetterStyle style)
    {
        const int RowsPerStep = 4;
        var row = (style & LetterStyle.Bold) != 0 ? rows[y] | rows[y] << 1 : rows[y];
        return (style & LetterStyle.Italic) != 0 ? row << (rows.Length - 1 - y) / RowsPerStep : row;
    }

    public static LetterPicture FromOutlines(int letter, SKTypeface face, int size, LetterStyle style)
    {
        using var font = new SKFont(face, size)
        {
            Edging = SKFontEdging.Antialias,
            Hinting = SKFontHinting.None,
            Embolden = (style & LetterStyle.Bold) != 0,
            SkewX = (style & LetterStyle.Italic) != 0 ? -0.25f : 0,
        };
        var text = char.ConvertFromUtf32(letter);
        font.MeasureText(text, out var bounds);
        var box = SKRectI.Ceiling(bounds, outwards: true);
        if (letter == '\n' || box.IsEmpty)
            return default;
        using var bitmap = new SKBitmap(new SKImageInfo(box.Width, box.Height, SKColorType.Alpha8, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        using (var paint = new SKPaint { IsAntialias = true })
        {
            canvas.Clear(SKColors.Transparent);
            canvas.DrawText(text, -box.Left, -box.Top, SKTextAlign.Left, font, paint);
        }
        var cover = bitmap.GetPixelSpan();
        var pixels = new int[box.Width * box.Height];
        for (var y = 0; y < box.Height; y++)
            for (var x = 0; x < box.Width; x++)
                pixels[y * box.Width + x] = cover[y * bitmap.RowBytes + x] << 24 | White;
        return new LetterPicture(pixels, box.Width, box.Height, box.Left, box.Top + (int)MathF.Round(size * Baseline));
    }
}
