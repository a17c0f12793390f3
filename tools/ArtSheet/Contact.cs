/*
 * Lays labelled pictures out on one sheet and saves it as a PNG. Save goes through the list twice:
 * the first pass fixes the places, because the sheet's height is known only afterwards, and the
 * second draws in the same order. Write gets the enlarged result.
 */
using Larkmoor.ArtKit;
using SkiaSharp;

namespace Larkmoor.ArtSheet;

static class Contact
{
    const int Width = 760, Gap = 6;

    /// <summary>Pictures in rows, each under its label, on a ground that shows both light and dark edges.</summary>
    public static void Save(List<(string Label, Pixmap Picture)> pictures, int scale, string file)
    {
        // A picture wider than the usual sheet widens it, so that it still fits between the gaps.
        int widest = Math.Max(Width, pictures.Select(p => p.Picture.Width + 2 * Gap).DefaultIfEmpty(0).Max());
        var places = new List<(int X, int Y)>();
        int x = Gap, y = Gap, height = 0;
        foreach (var (label, picture) in pictures)
        {
            int w = Math.Max(picture.Width, 14);
            // The picture starts 7 below its label, so 14 leaves 7 free under the tallest one of
            // the row.
            if (x + w > widest - Gap)
                (x, y, height) = (Gap, y + height + 14, 0);
            places.Add((x, y));
            x += w + Gap;
            height = Math.Max(height, picture.Height);
        }
        var sheet = new Pixmap(widest, y + height + 12);
        sheet.Fill(0, 0, sheet.Width, sheet.Height, 0xff8890a4);
        foreach (var ((label, picture), (px, py)) in pictures.Zip(places))
        {
            Lettering.Small.Write(sheet, px, py, label, 0xffffffff);
            sheet.Fill(px, py + 7, picture.Width, picture.Height, 0xff7c8498);
            sheet.Draw(picture, px, py + 7);
        }
        Write(sheet.Scale(scale), file);
    }

    static unsafe void Write(Pixmap p, string file)
    {
        using var bitmap = new SKBitmap(p.Width, p.Height, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        fixed (uint* pixels = p.Pixels)
            Buffer.MemoryCopy(pixels, (void*)bitmap.GetPixels(), p.Pixels.Length * 4L, p.Pixels.Length * 4L);
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }
}
