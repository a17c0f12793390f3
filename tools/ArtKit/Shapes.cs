/*
 * Builds inside tests as closures: a factory captures its numbers, and the work happens when the
 * returned Shape is asked about a point. And, Or, Without and Shift wrap other shapes, so a
 * complex form is a tree of delegates walked for each point. Star computes its corners once and
 * leaves the test to Poly; Ring and Heart are likewise put together from simpler shapes.
 */
namespace Larkmoor.ArtKit;

/// <summary>Tells whether a point lies inside. Pixels ask for their centre.</summary>
public delegate bool Shape(double x, double y);

/// <summary>Flat shapes for icons, signs and landscapes.</summary>
public static class Shapes
{
    /// <summary>
    /// With ry left at 0 the x radius serves for both axes, which gives a circle. The rim counts as
    /// inside.
    /// </summary>
    public static Shape Disc(double cx, double cy, double rx, double ry = 0) => (x, y) =>
        (x - cx) * (x - cx) / (rx * rx) + (y - cy) * (y - cy) / (ry > 0 ? ry * ry : rx * rx) <= 1;

    public static Shape Ring(double cx, double cy, double outer, double inner) => Disc(cx, cy, outer).Without(Disc(cx, cy, inner));

    public static Shape Rect(double x0, double y0, double x1, double y1) => (x, y) => x >= x0 && x < x1 && y >= y0 && y < y1;

    public static Shape Poly(params double[] points) => (x, y) =>
    {
        bool inside = false;
        int n = points.Length / 2;
        for (int i = 0, j = n - 1; i < n; j = i++)
        {
            double xi = points[2 * i], yi = points[2 * i + 1], xj = points[2 * j], yj = points[2 * j + 1];
            // Counts edges crossed to the right of the point; an odd number means inside. The
            // first test takes one end as open, so a shared corner is not counted twice, and level
            // edges drop out before the division by yj - yi.
            if (yi > y != yj > y && x < (xj - xi) * (y - yi) / (yj - yi) + xi)
                inside = !inside;
        }
        return inside;
    };

    /// <summary>A line with round ends and joints through all points.</summary>
    public static Shape Stroke(double radius, params double[] points) => (x, y) =>
    {
        // The i == 0 case lets a single point through; both ends then coincide and it becomes a
        // dot. At least one pair is needed.
        for (int i = 0; i + 3 < points.Length || i == 0; i += 2)
        {
            double ax = points[i], ay = points[i + 1], bx = i + 3 < points.Length ? points[i + 2] : ax, by = i + 3 < points.Length ? points[i + 3] : ay;
            double dx = bx - ax, dy = by - ay, length = dx * dx + dy * dy;
            // Clamping to the segment's ends is what rounds them.
            double t = length == 0 ? 0 : Math.Clamp(((x - ax) * dx + (y - ay) * dy) / length, 0, 1);
            double ex = x - ax - dx * t, ey = y - ay - dy * t;
            if (ex * ex + ey * ey <= radius * radius)
                return true;
        }
        return false;
    };

    /// <summary>A star or flower; <paramref name="turn"/> in parts of a whole turn.</summary>
    public static Shape Star(double cx, double cy, double outer, double inner, int points = 5, double turn = 0)
    {
        var corners = new double[points * 4];
        for (int i = 0; i < points * 2; i++)
        {
            // Even corners lie on the outer radius, the first straight up. With 5 points a step is
            // a tenth of a turn, so turn = .1 points a tip down.
            double angle = ((double)i / (points * 2) + turn) * Math.Tau, radius = i % 2 == 0 ? outer : inner;
            corners[2 * i] = cx + Math.Sin(angle) * radius;
            corners[2 * i + 1] = cy - Math.Cos(angle) * radius;
        }
        return Poly(corners);
    }

    public static Shape Heart(double cx, double cy, double size) => (x, y) =>
    {
        double u = (x - cx) / size, v = (y - cy) / size;
        // The lobes would reach .06 past the middle (.53 - .47); the cut stops them at .02.
        return Disc(-.47, -.32, .53)(u, v) && u < .02 || Disc(.47, -.32, .53)(u, v) && u > -.02 || Poly(-.96, -.14, .96, -.14, 0, .95)(u, v);
    };

    public static Shape And(this Shape a, Shape b) => (x, y) => a(x, y) && b(x, y);

    public static Shape Or(this Shape a, Shape b) => (x, y) => a(x, y) || b(x, y);

    public static Shape Without(this Shape a, Shape b) => (x, y) => a(x, y) && !b(x, y);

    public static Shape Shift(this Shape a, double dx, double dy) => (x, y) => a(x - dx, y - dy);
}
