namespace Larkmoor.Pictures;

/// <summary>Marks that lie flat on map tiles.</summary>
static class Marks
{
    /// <summary>
    /// Paints a footprint of w x d tiles. The function gets the place in units (30 to a tile, x down-right, y up-right) and
    /// the distance to the border.
    /// </summary>
    public static Pixmap OnTiles(int w, int d, Func<double, double, double, uint> colour) => Brush.Paint((w + d) * 30, (w + d) * 15, (i, j) =>
    {
        double sx = i + .5, sy = j - d * 15 + .5, x = sx / 2 + sy, y = sx / 2 - sy;
        if (x < 0 || y < 0 || x >= w * 30 || y >= d * 30)
            return 0;
        return colour(x, y, Math.Min(Math.Min(x, w * 30 - x), Math.Min(y, d * 30 - y)));
    });

    /// <summary>A frame with strong corners; the middle of each side is left open.</summary>
    public static Pixmap Frame(int w, int d, Ramp ramp) => OnTiles(w, d, (x, y, border) =>
    {
        double alongX = Math.Min(x, w * 30 - x), alongY = Math.Min(y, d * 30 - y);
        bool corner = Math.Max(alongX, alongY) < 11;
        if (border > (corner ? 4 : 2))
            return 0;
        return corner ? ramp[border < 1 || border > 3 ? 0 : 4] : ramp[border < 1 ? 1 : 5];
    });

    /// <summary>A line along one side of a tile: 0 upper right (y + 1), 1 lower right (x + 1), 2 lower left (y - 1), 3 upper left (x - 1).</summary>
    public static Pixmap Edge(int side, Ramp ramp) => OnTiles(1, 1, (x, y, _) =>
    {
        double distance = side switch { 0 => 30 - y, 1 => 30 - x, 2 => y, _ => x };
        return distance < 3 ? ramp[distance < 1 ? 1 : 4] : 0;
    });

    /// <summary>The joint of two such lines in an inner corner: 0 top, 1 right, 2 bottom, 3 left.</summary>
    public static Pixmap Corner(int corner, Ramp ramp) => OnTiles(1, 1, (x, y, _) =>
    {
        double distance = Math.Max(corner is 0 or 3 ? x : 30 - x, corner is 0 or 1 ? 30 - y : y);
        return distance < 3 ? ramp[distance < 1 ? 1 : 4] : 0;
    });

    /// <summary>A fat arrow on the ground. 0 points right-up, 1 right-down, 2 left-down, 3 left-up.</summary>
    public static Pixmap Arrow(int direction, Ramp ramp)
    {
        // Along the way from 0 to 30, and across it from -15 to 15.
        static bool Inside(double along, double across) => along is > 4 and < 16 && Math.Abs(across) < 4.5 || along is >= 16 and < 27 && Math.Abs(across) < 27 - along;
        static (double, double) Turn(double x, double y, int direction) => direction switch
        {
            0 => (y, x - 15), 1 => (x, y - 15), 2 => (30 - y, x - 15), _ => (30 - x, y - 15),
        };
        return OnTiles(1, 1, (x, y, _) =>
        {
            bool At(double dx, double dy)
            {
                var (along, across) = Turn(x + dx, y + dy, direction);
                return Inside(along, across);
            }

            if (At(0, 0))
                return ramp[At(-1.5, 1.5) ? At(1.5, -1.5) ? 4 : 3 : 5];
            return At(1, 0) || At(-1, 0) || At(0, 1) || At(0, -1) || At(-1.5, 1.5) ? ramp[0] : 0;
        });
    }

    public static Pixmap Cross(Ramp ramp, bool strong) => OnTiles(1, 1, (x, y, _) =>
    {
        double u = x - 15, v = y - 15, across = Math.Min(Math.Abs(u), Math.Abs(v));
        if (Math.Max(Math.Abs(u), Math.Abs(v)) > 11 || across > 3.2)
            return 0;
        return across > 2.1 || Math.Max(Math.Abs(u), Math.Abs(v)) > 10 ? ramp[0] : ramp[strong ? 3 : 5];
    });

    /// <summary>The same arrow in a box of 32 x 16.</summary>
    public static Pixmap SmallArrow(int direction, Ramp ramp)
    {
        // On the map one unit forward is one pixel across and half a pixel down.
        double ax = direction < 2 ? 1 : -1, ay = direction is 0 or 3 ? -.5 : .5;
        var points = new[] { (-11.0, -2.4), (0, -2.4), (0, -6.5), (10.5, 0), (0, 6.5), (0, 2.4), (-11, 2.4) };
        return new Layer(32, 16).Add(ramp, Shapes.Poly([.. points.SelectMany(p => new[] { 16 + ax * p.Item1 - ax * p.Item2, 8 + ay * p.Item1 + ay * p.Item2 })]), 4).Done();
    }
}
