namespace Larkmoor.Pictures;

/// <summary>
/// Weather lies over the whole map, so these are the softest pictures of the game. Even here light fades in steps, and
/// what repeats sideways or downwards is built to repeat.
/// </summary>
public sealed class WeatherPictures : IDrawings
{
    public void Register(Catalog catalog)
    {
        void Picture(string name, Func<Pixmap> draw) => catalog.Picture($"RESWEATHER_IMG_{name}", draw);

        Picture("SUN_GLARE", () => Brush.Paint(120, 120, Glare));
        Picture("SUN_RAY", () => Brush.Sheet(96, 96, 10, [.. Enumerable.Range(0, 16).Select(Rays)]));

        // Behind the map: it shows where the land ends.
        void Sky(string name, uint top, uint bottom) => Picture($"SKY_{name}", () => Brush.Paint(16, 240, (_, y) => Mix(top, bottom, y / 16 / 14.0)));
        Sky("CLEAR", Glass[2], Glass[4]);
        Sky("SUNNY", Glass[3], Glass[5]);
        Sky("CLOUD", Metal[3], Metal[5]);
        Sky("RAIN", Metal[2], Metal[4]);
        Sky("HEAVYRAIN", Metal[1], Metal[3]);
        Sky("SNOW", Metal[4], White[5]);

        Picture("CLOUD_SUNNY_TOP", () => Clouds(240, 40, 17, White, 150, 5));
        Picture("CLOUD_SUNNY_BOTTOM", () => Brush.Paint(240, 30, (x, y) =>
            WithAlpha(White[5], Math.Clamp((y + 4 * Math.Sin(x * Math.Tau / 80) + 2 * Math.Sin(x * Math.Tau / 48) - 8) / 5, 0, 4) * 20)));
        Picture("CLOUD_CLOUD", () => Clouds(240, 60, 26, Metal, 190, 8, 1));
        Picture("CLOUD_RAIN", () => Clouds(240, 60, 28, Metal, 215, 11, 2));
        Picture("CLOUD_HEAVYRAIN", () => Clouds(240, 70, 34, HairBlack, 225, 14, 1));
        Picture("RAIN_EDGE", () => Clouds(120, 24, 9, Metal, 160, 17, 2));

        Picture("RAIN", () => Drops(60, 60, 16, 9, 0));
        Picture("HEAVYRAIN", () => Drops(60, 90, 34, 14, -.5));
        Picture("SNOW", Snow);
    }

    /// <summary>Added onto the picture: a quarter of a sun in the upper left corner.</summary>
    static uint Glare(int x, int y)
    {
        double distance = Math.Sqrt(x * x + y * y) / 118;
        int step = (int)(distance * 12);
        return step >= 12 ? 0 : WithAlpha(Mix(Yellow[5], Orange[4], distance), 84 - step * 7);
    }

    /// <summary>One sixteenth of the way from one beam to the next in each step.</summary>
    static Pixmap Rays(int step) => Brush.Paint(96, 96, (x, y) =>
    {
        double angle = Math.Atan2(y + .5, x + .5), distance = Math.Sqrt(x * x + y * y), beam = Math.Cos((angle - step * Math.Tau / 12 / 16) * 12);
        return distance > 94 || beam < .1 ? 0 : WithAlpha(Yellow[5], (beam > .7 ? 70 : 36) * (1 - Math.Floor(distance / 12) / 8));
    });

    /// <summary>Billows hang from the upper edge. Their shapes wrap around the width.</summary>
    static Pixmap Clouds(int width, int height, double depth, Ramp ramp, double alpha, int seed, int darker = 0)
    {
        var puffs = new List<(double X, double Y, double R)>();
        for (double x = 0; x < width; x += depth * .62)
        {
            double r = depth * (.55 + .4 * Noise.Unit((int)x, seed));
            puffs.Add((x, (height - depth * 1.3) * .5 * Noise.Unit((int)x, seed, 2), r));
        }
        double Inside(double px, double py)
        {
            double best = py < height * .12 ? 1 : -1;
            foreach (var (x, y, r) in puffs)
            {
                double dx = Math.Abs(px - x);
                dx = Math.Min(dx, width - dx);
                best = Math.Max(best, 1 - (dx * dx + (py - y) * (py - y)) / (r * r));
            }
            return best;
        }

        return Brush.Paint(width, height, (x, y) =>
        {
            double inside = Inside(x, y);
            if (inside <= 0)
                return 0;
            int tone = Inside(x, y + depth * .16) <= 0 ? 3 : Inside(x, y + depth * .4) <= 0 ? 4 : 5;
            return WithAlpha(ramp[Math.Max(0, tone - darker)], inside < .12 ? alpha * .6 : alpha);
        });
    }

    /// <summary>Falls and repeats both ways.</summary>
    static Pixmap Drops(int width, int height, int count, int length, double slant)
    {
        var p = new Pixmap(width, height);
        for (int i = 0; i < count; i++)
        {
            int x = (int)(Noise.Hash(i, 1, height) % (uint)width), y = (int)(Noise.Hash(i, 2, height) % (uint)height);
            for (int j = 0; j < length; j++)
                p[Noise.Wrap(x + (int)(j * slant), width), (y + j) % height] = WithAlpha(j > length - 3 ? Glass[5] : Water[4], j < length / 3 ? 90 : 170);
        }
        return p;
    }

    /// <summary>Eight steps under each other; after the last one every flake is back at its start.</summary>
    static Pixmap Snow()
    {
        const int width = 120, height = 90, steps = 8;
        var p = new Pixmap(width, height * steps);
        for (int step = 0; step < steps; step++)
            for (int i = 0; i < 36; i++)
            {
                bool large = i % 3 == 0;
                int column = i * 47 % width + (int)(Noise.Hash(i, 4) % 9), start = i * 31 % height + (int)(Noise.Hash(i, 5) % 9), fall = height * step / steps;
                int x = column + (int)Math.Round(2.5 * Math.Sin((step / (double)steps + i * .13) * Math.Tau)), y = (start + fall) % height;
                for (int dy = 0; dy < (large ? 3 : 2); dy++)
                    for (int dx = 0; dx < (large ? 3 : 2); dx++)
                        if (!large || dx == 1 || dy == 1)
                            p[Noise.Wrap(x + dx, width), step * height + (y + dy) % height] = White[5];
            }
        return p;
    }
}
