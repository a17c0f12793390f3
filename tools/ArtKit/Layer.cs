namespace Larkmoor.ArtKit;

/// <summary>A picture while it still consists of ramps and tones, so that light and outlines can be worked out.</summary>
public sealed class Layer(int width, int height)
{
    public int Width { get; } = width;
    public int Height { get; } = height;

    readonly Ramp?[] ramps = new Ramp?[width * height];
    readonly int[] tones = new int[width * height];

    bool Inside(int x, int y) => (uint)x < (uint)Width && (uint)y < (uint)Height;

    public (Ramp Ramp, int Tone)? this[int x, int y] => Inside(x, y) && ramps[y * Width + x] is { } ramp ? (ramp, tones[y * Width + x]) : null;

    /// <summary>How often a dot occurs.</summary>
    internal int Count((Ramp Ramp, int Tone) dot)
    {
        int count = 0;
        for (int i = 0; i < ramps.Length; i++)
            count += ramps[i] == dot.Ramp && tones[i] == dot.Tone ? 1 : 0;
        return count;
    }

    public Layer Dot(int x, int y, Ramp? ramp, int tone)
    {
        if (Inside(x, y))
        {
            ramps[y * Width + x] = ramp;
            tones[y * Width + x] = tone;
        }
        return this;
    }

    public Layer Box(int x, int y, int w, int h, Ramp? ramp, int tone)
    {
        for (int j = y; j < y + h; j++)
            for (int i = x; i < x + w; i++)
                Dot(i, j, ramp, tone);
        return this;
    }

    public Layer Line(double x0, double y0, double x1, double y1, int thickness, Ramp ramp, int tone)
    {
        int steps = (int)Math.Max(Math.Abs(x1 - x0), Math.Abs(y1 - y0));
        for (int k = 0; k <= steps; k++)
        {
            double part = steps == 0 ? 0 : k / (double)steps;
            Box((int)Math.Round(x0 + (x1 - x0) * part), (int)Math.Round(y0 + (y1 - y0) * part), thickness, thickness, ramp, tone);
        }
        return this;
    }

    /// <summary>Fills a shape: lighter where its upper or left edge is, darker at its lower or right edge.</summary>
    public Layer Add(Ramp ramp, Shape shape, int tone = 3)
    {
        bool Covers(int x, int y) => shape(x + .5, y + .5);
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++)
                if (Covers(x, y))
                {
                    bool light = !Covers(x - 1, y) || !Covers(x, y - 1), shade = !Covers(x + 1, y) || !Covers(x, y + 1);
                    Dot(x, y, ramp, Math.Clamp(light == shade ? tone : light ? tone + 1 : tone - 1, 1, 5));
                }
        return this;
    }

    /// <summary>Fills a shape with one tone.</summary>
    public Layer Flat(Ramp ramp, Shape shape, int tone = 3)
    {
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++)
                if (shape(x + .5, y + .5))
                    Dot(x, y, ramp, tone);
        return this;
    }

    /// <summary>Cuts a hole.</summary>
    public Layer Cut(Shape shape)
    {
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++)
                if (shape(x + .5, y + .5))
                    ramps[y * Width + x] = null;
        return this;
    }

    /// <summary>Lays a stencil over the picture.</summary>
    public Layer Art(int x, int y, string stencil)
    {
        string[] rows = Stencil.Rows(stencil);
        for (int j = 0; j < rows.Length; j++)
            for (int i = 0; i < rows[j].Length; i++)
                if (rows[j][i] != '.')
                {
                    var (ramp, tone) = Stencil.Colour(rows[j][i]);
                    Dot(x + i, y + j, ramp, tone);
                }
        return this;
    }

    public Layer Put(Layer over, int dx = 0, int dy = 0, bool mirror = false)
    {
        for (int y = 0; y < over.Height; y++)
            for (int x = 0; x < over.Width; x++)
                if (over.ramps[y * over.Width + x] is { } ramp)
                    Dot((mirror ? over.Width - 1 - x : x) + dx, y + dy, ramp, over.tones[y * over.Width + x]);
        return this;
    }

    /// <summary>One line around everything, in the dark tone of what it touches; or in one colour, as on signs.</summary>
    public Layer Outline(Ramp? only = null, int tone = 0)
    {
        var filled = new bool[ramps.Length];
        for (int i = 0; i < filled.Length; i++)
            filled[i] = ramps[i] != null;
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++)
            {
                if (filled[y * Width + x])
                    continue;
                // The neighbour above wins, then left, right, below: the shade side takes the colour it belongs to.
                int from = y > 0 && filled[(y - 1) * Width + x] ? (y - 1) * Width + x
                    : x > 0 && filled[y * Width + x - 1] ? y * Width + x - 1
                    : x < Width - 1 && filled[y * Width + x + 1] ? y * Width + x + 1
                    : y < Height - 1 && filled[(y + 1) * Width + x] ? (y + 1) * Width + x : -1;
                if (from >= 0)
                    Dot(x, y, only ?? ramps[from], only == null ? 0 : tone);
            }
        return this;
    }

    public Pixmap ToPixmap()
    {
        var picture = new Pixmap(Width, Height);
        for (int i = 0; i < ramps.Length; i++)
            if (ramps[i] is { } ramp)
                picture.Pixels[i] = ramp[tones[i]];
        return picture;
    }

    /// <summary>Outline, then picture: how nearly every icon ends.</summary>
    public Pixmap Done() => Outline().ToPixmap();
}
