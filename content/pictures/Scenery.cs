/*
 * Paints landscapes pixel by pixel onto a Pixmap, with extension methods that change the picture
 * they are given and return it, so that calls chain. Later calls paint over earlier ones, so a
 * scene is built from back to front: sky, clouds, trees, then the hill that hides their feet.
 * Treeline and HedgeRow only lay out balls and leave the painting to Billows. Variation comes from
 * hashing positions with a seed, so equal arguments repeat the same picture.
 */
namespace Larkmoor.Pictures;

/// <summary>Painted landscapes behind titles, ceremonies and portraits: sky, clouds, hills and far trees.</summary>
public static class Scenery
{
    /// <summary>Flat bands from top to bottom.</summary>
    public static Pixmap Sky(this Pixmap p, int height, params uint[] bands)
    {
        // The bands divide the given height, even if the picture is shorter and cuts the last ones
        // off. Five bands over height 30 take six rows each.
        for (int y = 0; y < Math.Min(height, p.Height); y++)
            p.Fill(0, y, p.Width, 1, bands[y * bands.Length / height]);
        return p;
    }

    /// <summary>Blue above, nearly white at the horizon.</summary>
    public static Pixmap BrightSky(this Pixmap p, int height) => p.Sky(height, Water[4], Blue[5], Glass[4], Water[5], Glass[5]);

    public static Pixmap Cloud(this Pixmap p, double x, double y, double size, int seed = 0, Ramp? ramp = null)
    {
        ramp ??= White;
        double foot = size * .13;
        var cloud = Shapes.Stroke(foot, x - size * .9, y - foot, x + size * .9, y - foot);
        int puffs = 4 + seed % 2;
        for (int i = 0; i < puffs; i++)
        {
            // Puffs stand at the middles of equal parts, and the sine makes the inner ones larger.
            // With four, part is .125, .375, .625 and .875, and the radius before its varied share
            // is .27 of size outside and .40 inside.
            double part = (i + .5) / puffs, r = size * (.18 + .24 * Math.Sin(part * Math.PI) + .07 * Unit(i, seed));
            cloud = cloud.Or(Shapes.Disc(x + (part - .5) * size * 1.5, y - r * .7 - foot * .4, r));
        }
        cloud = cloud.And((_, py) => py < y);
        for (int py = (int)(y - size); py <= y; py++)
            for (int px = (int)(x - size * 1.5); px <= x + size * 1.5; px++)
                if (cloud(px + .5, py + .5))
                {
                    // Probing further down tells how near the flat underside is. With size 12 and
                    // y 12, the probe 1.9 lower puts rows 10 and 11 on tone 3, and the one 3.6
                    // lower puts rows 8 and 9 on tone 4.
                    bool under = !cloud(px + .5, py + .5 + size * .16), low = !cloud(px + .5 + size * .1, py + .5 + size * .3);
                    p.Blend(px, py, ramp[under ? 3 : low ? 4 : 5]);
                }
        return p;
    }

    /// <summary>Ground from a skyline down to the lower edge, its rim lit. <paramref name="stripe"/> mows it in bands.</summary>
    public static Pixmap Hill(this Pixmap p, Func<double, double> skyline, Ramp ramp, int tone = 3, double stripe = 0, int bottom = int.MaxValue)
    {
        for (int x = 0; x < p.Width; x++)
        {
            int top = (int)Math.Round(skyline(x));
            for (int y = Math.Max(top, 0); y < Math.Min(p.Height, bottom); y++)
            {
                // Depth counts from the skyline, not from the clipped start, so a hill that begins
                // above the picture shows no rim. Stripes start at depth 2 and never add to the
                // rim's step, so tone + 1 is the highest tone used.
                int depth = y - top, t = depth == 0 ? tone + 1 : tone;
                if (stripe > 0 && depth > 1 && (int)Math.Floor((x + depth * 1.5) / stripe) % 2 == 0)
                    t++;
                p.Blend(x, y, ramp[t]);
            }
        }
        return p;
    }

    /// <summary>Short blades, so that large lawns don't look empty.</summary>
    public static Pixmap Tufts(this Pixmap p, int y0, int y1, int count, Ramp ramp, int seed = 0)
    {
        for (int i = 0; i < count; i++)
        {
            int x = (int)(Hash(i, seed, 1) % (uint)p.Width), y = y0 + (int)(Hash(i, seed, 2) % (uint)Math.Max(1, y1 - y0));
            p.Blend(x, y, ramp[2]);
            p.Blend(x + 2, y, ramp[2]);
            p.Blend(x + 1, y + 1, ramp[2]);
        }
        return p;
    }

    /// <summary>A wood seen from afar.</summary>
    public static Pixmap Treeline(this Pixmap p, Func<double, double> line, double from, double to, double size, Ramp ramp, int seed = 0)
    {
        // Size must be positive, or the loop below never ends. Billows needs at least one ball, so
        // from must not exceed to.
        var crowns = new List<(double X, double Y, double R)>();
        for (double x = from; x <= to; x += size * (.8 + .6 * Unit((int)x, seed, 2)))
        {
            double r = size * (.7 + .55 * Unit((int)x, seed));
            crowns.Add((x, line(x) - r * .45, r));
        }
        return p.Billows(crowns, ramp, size, seed, x => (int)Math.Round(line(x)));
    }

    /// <summary>A hedge that repeats: its bushes go on beyond the given period on both sides.</summary>
    public static Pixmap HedgeRow(this Pixmap p, int period, int foot, double size, Ramp ramp, int seed = 0)
    {
        int count = (int)(period / (size * 1.1));
        var crowns = new List<(double X, double Y, double R)>();
        // Bushes i and i + count share radius and shift and stand exactly one period apart, so the
        // edges match. Period 60 and size 10 give 5 bushes, 12 apart, laid out from -5 to 9. A
        // period under 1.1 * size would leave Billows without balls.
        for (int i = -count; i < 2 * count; i++)
        {
            int bush = Wrap(i, count);
            double r = size * (.8 + .4 * Unit(bush, seed));
            crowns.Add((i * (double)period / count + size * .3 * Unit(bush, seed, 3), foot - r * .5, r));
        }
        return p.Billows(crowns, ramp, size, 0, _ => foot);
    }

    /// <summary>Many balls that melt into one mass with its upper edge lit: woods, hedges, dust.</summary>
    public static Pixmap Billows(this Pixmap p, IReadOnlyList<(double X, double Y, double R)> balls, Ramp ramp, double size, int seed, Func<int, int>? foot = null)
    {
        bool Inside(double x, double y)
        {
            foreach (var (cx, cy, r) in balls)
                if ((x - cx) * (x - cx) + (y - cy) * (y - cy) < r * r)
                    return true;
            return false;
        }

        int left = (int)Math.Max(0, balls.Min(b => b.X - b.R)), right = (int)Math.Min(p.Width - 1, balls.Max(b => b.X + b.R));
        int top = (int)Math.Max(0, balls.Min(b => b.Y - b.R)), bottom = (int)Math.Min(p.Height - 1, balls.Max(b => b.Y + b.R));
        for (int x = left; x <= right; x++)
        {
            int end = foot == null ? bottom : Math.Min(bottom, foot(x));
            for (int y = top; y <= end; y++)
                if (Inside(x + .5, y + .5))
                {
                    // Probes upwards find how deep a pixel lies under the lit edge: tone 4 at the
                    // edge, then 3, then 2. Clumps of 3 x 2 pixels darken the lit part and lighten
                    // the shaded one, so that neither looks flat.
                    bool high = !Inside(x, y - size * .22), light = !Inside(x - size * .1, y - size * .6), clump = Hash(x / 3, y / 2, seed) % 7 == 0;
                    bool low = foot == null ? !Inside(x + .5, y + 2.5) : y > end - 2;
                    p.Blend(x, y, ramp[high ? 4 : light ? clump ? 2 : 3 : low ? 1 : clump ? 3 : 2]);
                }
        }
        return p;
    }

    /// <summary>Water from a horizon down, with glints that grow longer towards the viewer.</summary>
    public static Pixmap Sea(this Pixmap p, int y0, int y1, int x0 = 0, int x1 = int.MaxValue, int seed = 3)
    {
        for (int y = y0; y < y1; y++)
            for (int x = x0; x < Math.Min(x1, p.Width); x++)
            {
                int depth = y - y0, length = 3 + depth / 4;
                // Each row is shifted by its own 0 to 39 pixels, so that glints don't line up in
                // columns. They are 3 pixels long at the horizon and 8 at depth 20.
                uint glint = Hash((x + (int)(Hash(y, seed) % 40)) / length, y, seed) % 9;
                p.Blend(x, y, Water[depth == 0 ? 5 : glint == 0 ? 5 : glint == 1 && y % 2 == 0 ? 3 : depth < (y1 - y0) / 3 ? 4 : 3 + (glint == 2 ? 1 : 0)]);
            }
        return p;
    }

    public static Pixmap Bird(this Pixmap p, int x, int y, uint colour)
    {
        foreach (var (dx, dy) in new[] { (-3, 0), (-2, -1), (-1, -1), (0, 0), (1, -1), (2, -1), (3, 0) })
            p.Blend(x + dx, y + dy, colour);
        return p;
    }
}
