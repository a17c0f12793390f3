using static Larkmoor.ArtKit.Noise;
using static Larkmoor.ArtKit.Palette;

namespace Larkmoor.ArtKit;

/// <summary>
/// Tiles of 60 x 30, as functions of the place in the tile (0 to 30 both ways) and of the neighbours of the same kind:
/// bit 1 +x, 2 +y, 4 -x, 8 -y. Plain grass shows through where a tile is clear.
/// </summary>
public static class Ground
{
    /// <summary>Which neighbours are joined in each of the 16 frames of an edge sheet.</summary>
    public static readonly int[] EdgeFrames = [0, 5, 15, 3, 12, 9, 13, 11, 14, 6, 7, 10, 4, 2, 8, 1];

    /// <summary>No border anywhere, not even in the corners.</summary>
    const int Endless = 31;

    sealed record Outline(double Margin, double Corner, double Wobble)
    {
        /// <summary>Distance to the border, in units; negative outside.</summary>
        public double Field(double x, double y, int joined)
        {
            if (joined == Endless)
                return 99;
            double margin = Margin + Wobble * Wave(x, y);
            double right = 30 - x, up = 30 - y, distance = 99;
            bool east = (joined & 1) != 0, north = (joined & 2) != 0, west = (joined & 4) != 0, south = (joined & 8) != 0;
            distance = Side(east, right, Side(north, up, Side(west, x, Side(south, y, distance))));
            return Round(east, right, north, up, Round(east, right, south, y, Round(west, x, north, up, Round(west, x, south, y, distance))));

            double Side(bool open, double a, double d) => open ? d : Math.Min(d, a - margin);

            double Round(bool openA, double a, bool openB, double b, double d)
            {
                double limit = margin + Corner, notch = margin + Math.Max(0, Corner * .4);
                if (!openA && !openB && a < limit && b < limit)
                    return Math.Min(d, Corner - Math.Sqrt((limit - a) * (limit - a) + (limit - b) * (limit - b)));
                return openA && openB && a < notch && b < notch ? Math.Min(d, Math.Max(a, b) - margin) : d;
            }
        }

        /// <summary>Whether the nearest border looks towards the viewer.</summary>
        public bool Near(double x, double y, int joined)
        {
            const double e = .6;
            return Field(x + e, y, joined) - Field(x - e, y, joined) < Field(x, y + e, joined) - Field(x, y - e, joined);
        }
    }

    /// <summary>Repeats every tile, so that shores meet.</summary>
    static double Wave(double x, double y) =>
        Math.Sin(x * Math.PI * 4 / 30 + 1) + Math.Sin(y * Math.PI * 4 / 30 + 2.2) + .6 * Math.Sin((x + y) * Math.PI / 15 + .5);

    static Pixmap Tile(Func<double, double, int, int, uint> colour)
    {
        var p = new Pixmap(60, 30);
        for (int j = 0; j < 30; j++)
            for (int i = 0; i < 60; i++)
            {
                double sx = i + .5, sy = j - 15 + .5, x = sx / 2 + sy, y = sx / 2 - sy;
                if (x >= 0 && y >= 0 && x < 30 && y < 30)
                    p[i, j] = colour(x, y, i, j);
            }
        return p;
    }

    static readonly string[] tufts = ["2.2/.2.", "2..2/.22.", ".4./2.2", "4.2/.2."];

    static Pixmap Tufts(Pixmap p, Ramp ramp, int count, int seed)
    {
        for (int k = 0; k < count; k++)
        {
            string[] rows = tufts[Hash(k, seed, 1) % 4].Split('/');
            int x = (int)(Hash(k, seed, 2) % 52) + 4, y = (int)(Hash(k, seed, 3) % 26) + 2;
            bool fits = true;
            for (int j = 0; j < rows.Length; j++)
                fits &= p[x - 2, y + j] != 0 && p[x + rows[j].Length + 1, y + j] != 0;
            for (int j = 0; fits && j < rows.Length; j++)
                for (int i = 0; i < rows[j].Length; i++)
                    if (rows[j][i] != '.')
                        p[x + i, y + j] = ramp[rows[j][i] - '0'];
        }
        return p;
    }

    /// <summary>Every fourth variant has a patch that is a little lighter, two of 24 one of longer grass.</summary>
    public static Pixmap Grass(int variant, int tufts = 11) => Tufts(Tile((x, y, i, j) =>
    {
        bool isLong = variant % 12 == 7;
        if (!isLong && variant % 4 != 1 || !IsPatch(x, y, variant))
            return Palette.Grass[3];
        return !isLong ? Leaf[4] : Hash(i / 3, j / 2, 21) % 5 is var blade && blade < 3 && i % 3 == blade ? Palette.Grass[j % 2 == 0 ? 4 : 2] : Palette.Rough[4];
    }), Palette.Grass, tufts, variant + 11);

    /// <summary>Two soft spots that run into each other, away from the border, so that nobody sees where tiles begin.</summary>
    static bool IsPatch(double x, double y, int variant)
    {
        double Spot(int k)
        {
            double dx = x - 9 - 12 * Unit(k, variant, 51), dy = y - 9 - 12 * Unit(k, variant, 52), r = 3 + 4 * Unit(k, variant, 53);
            return r * r / (dx * dx + dy * dy + .1);
        }
        return Spot(0) + Spot(1) + .16 * Math.Sin(x * 1.9 + variant) + .16 * Math.Sin(y * 2.3) > 1.1 && x is > 2 and < 28 && y is > 2 and < 28;
    }

    static readonly Outline fairway = new(1.5, 7, .35), rough = new(2, 8, .8), green = new(2, 9, .3), bunker = new(3, 10, .9), pond = new(2.5, 11, .8), path = new(3, 7, 0), cart = new(2, 8, 0);

    public const int BunkerDepth = 3, PondDepth = 4;

    public static Pixmap Fairway(int joined) => Tile((x, y, _, _) =>
    {
        double d = fairway.Field(x, y, joined);
        return d < 0 ? 0 : Palette.Fairway[d < 1.6 ? fairway.Near(x, y, joined) ? 1 : 2 : d < 3.4 ? 3 : ((int)(x / 15) & 1) == 0 ? 4 : 3];
    });

    public static Pixmap Green(int joined, Ramp? ramp = null) => Tile((x, y, _, _) =>
    {
        double d = green.Field(x, y, joined);
        if (d < 0)
            return 0;
        bool near = green.Near(x, y, joined), check = (((int)(x / 7.5) ^ (int)(y / 7.5)) & 1) != 0;
        return (ramp ?? Palette.Green)[d < 1.5 ? near ? 1 : 2 : d < 4.5 ? near ? 2 : 3 : check ? 4 : 3];
    });

    public static Pixmap Rough(int joined, Ramp? flowers = null) => Tile((x, y, i, j) =>
    {
        double d = rough.Field(x, y, joined) + (Unit(i / 2, j, 5) - .5) * 2.4;
        if (d < 0)
            return 0;
        if (d < 1.4)
            return Palette.Rough[2];
        // One short blade in a cell of 3 x 2 pixels; a third of the cells stay empty, or the grass looks like a carpet.
        uint blade = Hash(i / 3, j / 2, 21) % 12;
        int column = i % 3;
        if (flowers != null && blade >= 9 && column == 1)
            return flowers[j % 2 == 0 ? 4 : 3];
        if (blade < 7)
            return Palette.Rough[column == blade % 3 ? j % 2 == 0 ? 4 : 2 : 3];
        return Palette.Rough[blade == 11 && column == 1 ? 5 : 3];
    });

    public static Pixmap Bunker(int joined, Ramp? ramp = null) => Tile((x, y, _, _) =>
    {
        const double depth = BunkerDepth;
        ramp ??= Sand;
        double edge = bunker.Field(x, y, joined), floor = bunker.Field(x - depth, y + depth, joined);
        if (edge < 0)
            return edge > -1.4 && !bunker.Near(x, y, joined) ? Palette.Fairway[5] : 0;
        if (floor < 0 || (joined & 4) == 0 && x < depth)
            return ramp[floor < -2.5 ? 0 : 1];
        if (floor < 2)
            return ramp[2];
        if (edge < 2)
            return ramp[5];
        int rake = joined >= 15 ? Whole(x + 2 * Math.Sin(y * Math.PI * 2 / 15)) : Whole(Math.Sqrt((x - 15) * (x - 15) + (y - 15) * (y - 15)));
        return ramp[Wrap(rake, 5) == 0 ? 3 : 4];
    });

    public static Pixmap Pond(int joined, int phase = 0, bool shining = false) => Tile((x, y, i, j) =>
    {
        const double depth = PondDepth;
        var water = shining ? Teal : Water;
        double edge = pond.Field(x, y, joined), floor = pond.Field(x - depth, y + depth, joined);
        if (edge < 0)
            return edge > -1.6 ? Sand[pond.Near(x, y, joined) ? 3 : 4] : 0;
        if (floor < 0)
            return Sand[floor < -3 ? 2 : 1];
        if (floor < 1.8 || floor >= 4 && edge < 1.5)
            return water[5];
        if (floor < 4)
            return water[2];
        // Wave dashes repeat with the tile and move with the phase.
        int k = Wrap(i + (int)(Hash(j, phase, 3) % 30 * 7), 30);
        if (shining && Hash(i / 2, j / 2, phase + 40) % 23 == 0)
            return Yellow[5];
        if (j % 4 == 1 && k < 7)
            return water[k is 0 or 6 ? 4 : 5];
        return water[j % 4 == 2 && k is > 1 and < 6 ? 2 : 3];
    });

    /// <summary>Sea with a beach wherever land begins.</summary>
    /// <param name="around">Neighbours with sea: the sides as everywhere, then the corners, 16 for +x+y and on against the clock.</param>
    public static Pixmap Sea(int around) => Tile((x, y, i, j) =>
    {
        double right = 30 - x, up = 30 - y, shore = 99;
        void Side(int bit, double away) => shore = (around & bit) != 0 ? shore : Math.Min(shore, away);
        void Corner(int bit, double a, double b) => Side(bit, Math.Sqrt(a * a + b * b));
        // Where two sides have land, the beach takes the corner in a bow, or a coast looks like a saw. Seen from the side a bow has a tip: it is cut off.
        void Bay(int sides, double a, double b)
        {
            const double bow = 26, tip = 21;
            if ((around & sides) == 0 && a < bow && b < bow)
                shore = Math.Min(shore, Math.Min(bow - Math.Sqrt((bow - a) * (bow - a) + (bow - b) * (bow - b)), (a + b - tip) * .7));
        }

        Side(1, right);
        Side(2, up);
        Side(4, x);
        Side(8, y);
        Corner(16, right, up);
        Corner(32, x, up);
        Corner(64, x, y);
        Corner(128, right, y);
        Bay(1 | 2, right, up);
        Bay(2 | 4, x, up);
        Bay(4 | 8, x, y);
        Bay(8 | 1, right, y);
        shore -= 2.5 + 1.1 * Wave(x, y);
        if (shore < 0)
            return 0;
        if (shore < 6)
            return Sand[shore < .8 ? 3 : Hash(i / 2, j, 12) % 19 == 0 ? 3 : 4];
        if (shore < 8)
            return Sand[3];
        if (shore < 9.3)
            return White[5];
        int wave = (int)((x - y + 30) / 2), k = Wrap((int)(x + y) + (int)(Hash(wave, 77) % 30 * 7), 30);
        if (shore < 13)
            return Water[wave % 5 == 1 && k < 6 ? 5 : 4];
        return Water[wave % 5 == 1 && k < 8 ? k is 0 or 7 ? 4 : 5 : wave % 5 == 2 && k is > 1 and < 7 ? 2 : 3];
    });

    static uint Kerbed(Outline outline, Ramp line, double x, double y, int joined, Func<uint> surface)
    {
        double d = outline.Field(x, y, joined);
        bool near = outline.Near(x, y, joined);
        if (d < 0)
            return d < -1.7 || !near ? 0 : line[0];
        return d < 2.1 ? Stone[near ? 3 : 5] : surface();
    }

    public static Pixmap Path(int joined) => Tile((x, y, _, _) =>
        Kerbed(path, Stone, x, y, joined, () => Stone[x % 7.5 < 1 || y % 7.5 < 1 ? 3 : 4]));

    public static Pixmap CartPath(int joined) => Tile((x, y, i, j) =>
        Kerbed(cart, Road, x, y, joined, () => Road[Hash(i / 2, j, 8) % 37 == 0 ? 5 : Hash(i / 2, j, 9) % 41 == 0 ? 3 : 4]));

    public static Pixmap Tee() => Tile((x, y, _, _) =>
    {
        double d = Math.Min(Math.Min(x - 4, 26 - x), Math.Min(y - 6, 24 - y));
        return d < 0 ? 0 : Palette.Green[d < 2 ? x > 24 || y < 8 ? 1 : 5 : ((int)(x / 5.5) & 1) == 0 ? 3 : 4];
    });

    /// <summary>The piece that covers the notch where four tiles of one kind meet.</summary>
    /// <param name="depth">Height of the bank that shows below the notch.</param>
    public static Pixmap Joint(Func<int, Pixmap> kind, int depth = 0)
    {
        var clean = kind(Endless);
        return Brush.Paint(32, 18 + depth, (i, j) =>
        {
            double sx = i - 16 + .5, sy = j - 9 + .5, x = sx / 2 + sy, y = sx / 2 - sy, drop = Math.Clamp(sy, 0, depth);
            if (Math.Abs(x - drop) > 7 || Math.Abs(y + drop) > 7)
                return 0;
            double tx = x < 0 ? x + 30 : x, ty = y < 0 ? y + 30 : y;
            return clean[(int)Math.Floor(tx + ty), (int)Math.Floor((tx - ty) / 2 + 15)];
        });
    }
}
