/*
 * Composes pictures from 32-bit colours whose top byte is alpha. Both Fill methods and Draw send
 * their pixels through Blend, change the pixmap they are called on and return it for chaining.
 * Part, Scale, Paint and Sheet build a new pixmap instead.
 */
namespace Larkmoor.ArtKit;

/// <summary>A picture and the pixel that lands on the place it is drawn at.</summary>
public readonly record struct Sprite(Pixmap Picture, int X, int Y);

/// <summary>Drawing straight in colours, for panels, backdrops and glows.</summary>
public static class Brush
{
    /// <summary>Lays a colour over a pixel by its alpha.</summary>
    public static void Blend(this Pixmap p, int x, int y, uint colour)
    {
        uint alpha = colour >> 24, below = p[x, y];
        if (alpha == 0)
            return;
        // On an empty pixel the mixing below would darken the colour, as the ground's channels
        // would count as black.
        if (alpha == 255 || below >> 24 == 0)
        {
            p[x, y] = colour;
            return;
        }
        // A shadow darkens an opaque pixel through the palette; over a translucent one it is mixed
        // like other colours.
        if (colour == Palette.Shadow && below >> 24 == 255)
        {
            p[x, y] = Palette.Shaded(below);
            return;
        }
        // The weights add up to 255, so a channel can't spill into its neighbour: 200 at alpha 128
        // over 100 gives 38300 / 255 = 150.
        uint Part(int shift) => ((colour >> shift & 255) * alpha + (below >> shift & 255) * (255 - alpha)) / 255;
        uint total = alpha + (below >> 24) * (255 - alpha) / 255;
        p[x, y] = total << 24 | Part(16) << 16 | Part(8) << 8 | Part(0);
    }

    public static Pixmap Fill(this Pixmap p, int x, int y, int w, int h, uint colour)
    {
        // Clipped to the picture, so a rectangle may hang over its edges.
        for (int j = Math.Max(y, 0); j < Math.Min(y + h, p.Height); j++)
            for (int i = Math.Max(x, 0); i < Math.Min(x + w, p.Width); i++)
                p.Blend(i, j, colour);
        return p;
    }

    public static Pixmap Fill(this Pixmap p, Shape shape, uint colour)
    {
        for (int y = 0; y < p.Height; y++)
            for (int x = 0; x < p.Width; x++)
                if (shape(x + .5, y + .5))
                    p.Blend(x, y, colour);
        return p;
    }

    public static Pixmap Draw(this Pixmap p, Pixmap picture, int x, int y, bool mirror = false)
    {
        for (int j = 0; j < picture.Height; j++)
            for (int i = 0; i < picture.Width; i++)
                p.Blend(x + (mirror ? picture.Width - 1 - i : i), y + j, picture.Pixels[j * picture.Width + i]);
        return p;
    }

    /// <summary>
    /// Mirroring moves the anchor too: in a picture 10 wide, anchor column 3 becomes 6, and the
    /// same pixel still lands on x.
    /// </summary>
    public static Pixmap Draw(this Pixmap p, Sprite sprite, int x, int y, bool mirror = false) =>
        p.Draw(sprite.Picture, x - (mirror ? sprite.Picture.Width - 1 - sprite.X : sprite.X), y - sprite.Y, mirror);

    public static Pixmap Part(this Pixmap p, int x, int y, int w, int h)
    {
        var part = new Pixmap(w, h);
        for (int j = 0; j < h; j++)
            for (int i = 0; i < w; i++)
                part.Pixels[j * w + i] = p[x + i, y + j];
        return part;
    }

    public static Pixmap Scale(this Pixmap p, int factor)
    {
        var large = new Pixmap(p.Width * factor, p.Height * factor);
        for (int y = 0; y < large.Height; y++)
            for (int x = 0; x < large.Width; x++)
                large.Pixels[y * large.Width + x] = p.Pixels[y / factor * p.Width + x / factor];
        return large;
    }

    /// <summary>A picture whose pixels follow from their place: glows, gradients, patterns.</summary>
    public static Pixmap Paint(int width, int height, Func<int, int, uint> colour)
    {
        var picture = new Pixmap(width, height);
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
                picture.Pixels[y * width + x] = colour(x, y);
        return picture;
    }

    /// <summary>Lays cells of one size out as a sheet: left to right, then down.</summary>
    public static Pixmap Sheet(int cellWidth, int cellHeight, int columns, IReadOnlyList<Pixmap> cells)
    {
        // Rounded up, so that 7 cells in 3 columns get 3 rows.
        int rows = (cells.Count + columns - 1) / columns;
        var sheet = new Pixmap(cellWidth * Math.Min(columns, cells.Count), cellHeight * rows);
        // Part cuts a larger cell to size, or it would run into its neighbours.
        for (int i = 0; i < cells.Count; i++)
            sheet.Put(cells[i].Part(0, 0, cellWidth, cellHeight), i % columns * cellWidth, i / columns * cellHeight);
        return sheet;
    }

    public static Pixmap Row(params Pixmap[] cells) => Sheet(cells[0].Width, cells[0].Height, cells.Length, cells);
}
