namespace vanto.nexa.math;

// Where lines and segments meet circles, rectangles and each other, and the cells of a line on a grid.
public partial class VantoMath
{
    /// <param name="vec1">From the start of the segment to its end.</param>
    /// <param name="cross">Receives the place where the segment enters, on the ground; may be null.</param>
    public static bool CheckHitLineCircle(Vector3D pos1, Vector3D vec1, Vector3D pos2, float r, Vector3D cross)
    {
        var time = EnterCircle(pos1.x_ - pos2.x_, pos1.z_ - pos2.z_, vec1.x_, vec1.z_, r);
        if (float.IsNaN(time))
            return false;
        cross?.Set(pos1.x_ + time * vec1.x_, 0, pos1.z_ + time * vec1.z_);
        return true;
    }

    /// <summary>Where the segment enters the circle. One that starts inside only leaves it: no hit.</summary>
    public static Hit CheckHitLineCircle(PointF p1, PointF p2, CircleF circle)
    {
        var way = p2 - p1;
        var time = EnterCircle(p1.X - circle.X, p1.Y - circle.Y, way.X, way.Y, circle.Radius);
        return float.IsNaN(time) ? false : new Hit(p1 + way * time, time);
    }

    /// <summary>How far along the segment enters a circle around the origin, 0 to 1; NaN when it does not.</summary>
    static float EnterCircle(float x, float y, float dx, float dy, float radius)
    {
        if (dx == 0 && dy == 0)
            return float.NaN;
        var a = dx * dx + dy * dy;
        var b = 2 * (dx * x + dy * y);
        var discriminant = b * b - 4 * a * (x * x + y * y - radius * radius);
        if (discriminant < 0)
            return float.NaN;
        var time = (-b - FastMath.Sqrt(discriminant)) / (2 * a);
        return time < 0 || time > 1 ? float.NaN : time;
    }

    /// <summary>Whether the segments ab and cd cross. Those that lie on one line never do.</summary>
    /// <param name="cross">Receives the place, cut to whole numbers: x, or x and y. May be null.</param>
    public static bool CheckHitLine(int ax, int ay, int bx, int by, int cx, int cy, int dx, int dy, int[] cross)
    {
        var scale = (bx - ax) * (dy - cy) - (by - ay) * (dx - cx);
        var onCd = (cx - ax) * (by - ay) - (cy - ay) * (bx - ax);
        var onAb = (cx - ax) * (dy - cy) - (cy - ay) * (dx - cx);
        var time = (float)onAb / scale;
        if (!Crosses(scale, (float)onCd / scale, time))
            return false;
        if (cross != null)
        {
            ReadOnlySpan<int> place = [Along(ax, bx, cx, dx, time), Along(ay, by, cy, dy, time)];
            place[..cross.Length].CopyTo(cross);
        }
        return true;
    }

    /// <summary>Whether the segments ab and cd cross. Those that lie on one line never do.</summary>
    /// <param name="cross">Receives the place: x, or x and y. May be null.</param>
    public static bool CheckHitLine(float ax, float ay, float bx, float by, float cx, float cy, float dx, float dy, float[] cross)
    {
        var hit = CheckHitLine(new PointF(ax, ay, 0), new PointF(bx, by, 0), new PointF(cx, cy, 0), new PointF(dx, dy, 0));
        if (hit.IsHit && cross != null)
        {
            ReadOnlySpan<float> place = [hit.CrossPoint.X, hit.CrossPoint.Y];
            place[..cross.Length].CopyTo(cross);
        }
        return hit.IsHit;
    }

    /// <summary>Where the segments ab and cd cross. Those that lie on one line never do.</summary>
    public static Hit CheckHitLine(PointF a, PointF b, PointF c, PointF d)
    {
        var (ab, cd, ac) = (b - a, d - c, c - a);
        var scale = ab.Cross(cd);
        var time = ac.Cross(cd) / scale;
        return Crosses(scale, ac.Cross(ab) / scale, time)
            ? new Hit(Along(a.X, b.X, c.X, d.X, time), Along(a.Y, b.Y, c.Y, d.Y, time), a.H, 1)
            : false;
    }

    static bool Crosses(float scale, float timeOnCd, float timeOnAb) =>
        !(scale == 0 || timeOnCd > 1 || timeOnCd < 0 || timeOnAb < 0 || timeOnAb > 1);

    /// <summary>One coordinate of the crossing, exact where one of the segments runs along an axis.</summary>
    static float Along(float a, float b, float c, float d, float time) => c == d ? c : a == b ? a : a + time * (b - a);

    /// <inheritdoc cref="Along(float, float, float, float, float)"/>
    static int Along(int a, int b, int c, int d, float time) => c == d ? c : a == b ? a : (int)(a + time * (b - a));

    public static bool CheckHitLineRect(Vector3D p1, Vector3D p2, float rcx, float rcy, float rcw, float rch) =>
        CheckHitLineRect(new PointF(p1), new PointF(p2), rcx, rcy, rcw, rch);

    /// <summary>Whether any of the segment lies in the rectangle or on its border.</summary>
    public static bool CheckHitLineRect(PointF p1, PointF p2, float rcx, float rcy, float rcw, float rch)
    {
        var (right, bottom) = (rcx + rcw, rcy + rch);
        return CheckHitPointRect(p1.X, p1.Y, rcx, rcy, rcw, rch)
            || CheckHitPointRect(p2.X, p2.Y, rcx, rcy, rcw, rch)
            || CheckHitLinePlane(p1.X, p1.Y, p2.X, p2.Y, rcx, rcy, right, rcy)
            || CheckHitLinePlane(p1.X, p1.Y, p2.X, p2.Y, rcx, bottom, right, bottom)
            || CheckHitLinePlane(p1.X, p1.Y, p2.X, p2.Y, rcx, rcy, rcx, bottom)
            || CheckHitLinePlane(p1.X, p1.Y, p2.X, p2.Y, right, rcy, right, bottom);
    }

    public static bool CheckHitLinePlane(Vector3D a1, Vector3D a2, Vector3D b1, Vector3D b2) =>
        CheckHitLinePlane(new PointF(a1), new PointF(a2), new PointF(b1), new PointF(b2));

    public static bool CheckHitLinePlane(PointF a1, PointF a2, PointF b1, PointF b2) =>
        CheckHitLinePlane(a1.X, a1.Y, a2.X, a2.Y, b1.X, b1.Y, b2.X, b2.Y);

    /// <summary>Whether the segments touch, also where they lie on one line.</summary>
    public static bool CheckHitLinePlane(float a1x, float a1y, float a2x, float a2y, float b1x, float b1y, float b2x, float b2y) =>
        CheckLineCrossRough(a1x, a1y, a2x, a2y, b1x, b1y, b2x, b2y) && CheckLineCrossLeftRight(a1x, a1y, a2x, a2y, b1x, b1y, b2x, b2y);

    public static bool CheckLineCrossRough(PointF a1, PointF a2, PointF b1, PointF b2) =>
        CheckLineCrossRough(a1.X, a1.Y, a2.X, a2.Y, b1.X, b1.Y, b2.X, b2.Y);

    /// <summary>Whether the boxes around both segments touch.</summary>
    public static bool CheckLineCrossRough(float a1x, float a1y, float a2x, float a2y, float b1x, float b1y, float b2x, float b2y) =>
        Math.Min(a1x, a2x) <= Math.Max(b1x, b2x) && Math.Min(b1x, b2x) <= Math.Max(a1x, a2x) &&
        Math.Min(a1y, a2y) <= Math.Max(b1y, b2y) && Math.Min(b1y, b2y) <= Math.Max(a1y, a2y);

    public static bool CheckLineCrossLeftRight(PointF a1, PointF a2, PointF b1, PointF b2) =>
        CheckLineCrossLeftRight(a1.X, a1.Y, a2.X, a2.Y, b1.X, b1.Y, b2.X, b2.Y);

    /// <summary>Whether each segment has its ends on different sides of the other's line, or on it.</summary>
    public static bool CheckLineCrossLeftRight(float a1x, float a1y, float a2x, float a2y, float b1x, float b1y, float b2x, float b2y) =>
        !(Side(a1x, a1y, a2x, a2y, b1x, b1y) * Side(a1x, a1y, a2x, a2y, b2x, b2y) > 0) &&
        !(Side(b1x, b1y, b2x, b2y, a1x, a1y) * Side(b1x, b1y, b2x, b2y, a2x, a2y) > 0);

    static float Side(float x1, float y1, float x2, float y2, float px, float py) =>
        (y1 - y2) * (x1 - px) + (x1 - x2) * (py - y1);

    /// <summary>On which side of the line through the two points p lies: 1, -1, or 0 on the line.</summary>
    public static int GetLineSide(float px, float py, float x1, float y1, float x2, float y2)
    {
        var side = (py - y1) * x2 + (y1 - y2) * px + (y2 - py) * x1;
        return side > 0 ? 1 : side < 0 ? -1 : 0;
    }

    /// <summary>Where the endless lines v1v2 and v3v4 cross. Nowhere gives numbers that are not finite.</summary>
    public static void GetCrossLine(
        float v1x, float v1y, float v2x, float v2y, float v3x, float v3y, float v4x, float v4y, out float cx, out float cy)
    {
        var (a1, b1) = (v2y - v1y, v1x - v2x);
        var c1 = -a1 * v1x - b1 * v1y;
        var (a2, b2) = (v4y - v3y, v3x - v4x);
        var c2 = -a2 * v3x - b2 * v3y;
        var scale = b1 * a2 - a1 * b2;
        cx = (c1 * b2 - b1 * c2) / scale;
        cy = (a1 * c2 - c1 * a2) / scale;
    }

    public static Vector3D GetCrossLine(float v1x, float v1y, float v2x, float v2y, float v3x, float v3y, float v4x, float v4y)
    {
        GetCrossLine(v1x, v1y, v2x, v2y, v3x, v3y, v4x, v4y, out var cx, out var cy);
        return new Vector3D(cx, 0, cy);
    }

    public static Vector3D GetCrossLine(Vector3D v1, Vector3D v2, Vector3D v3, Vector3D v4) =>
        GetCrossLine(v1.x_, v1.z_, v2.x_, v2.z_, v3.x_, v3.z_, v4.x_, v4.z_);

    public static PointF GetCrossLine(PointF v1, PointF v2, PointF v3, PointF v4)
    {
        GetCrossLine(v1.X, v1.Y, v2.X, v2.Y, v3.X, v3.Y, v4.X, v4.Y, out var cx, out var cy);
        return new PointF(cx, cy, 0);
    }

    /// <summary>The place on the endless line a1a2 that is nearest to p; null when a1 and a2 are one place.</summary>
    public static Vector3D GetCrossPlane(Vector3D a1, Vector3D a2, Vector3D p)
    {
        var hit = GetCrossPlane(new PointF(a1), new PointF(a2), new PointF(p));
        return hit ? new Vector3D(hit.CrossPoint.X, 0, hit.CrossPoint.Y) : null;
    }

    /// <summary>The place on the endless line a1a2 that is nearest to p, with its height on that line.</summary>
    public static Hit GetCrossPlane(PointF a1, PointF a2, PointF p)
    {
        var way = a2 - a1;
        return way.Length2 == 0 ? false : new Hit(a1 + way * (way.Dot(p - a1) / way.Length2), 1);
    }

    public static List<Point> GetLine(int x1, int y1, int x2, int y2) => GetLine(x1, y1, x2, y2, out _);

    /// <summary>The cells that a line passes on a grid, both ends included.</summary>
    /// <param name="isXInc">Whether it takes one cell in each column, not in each row.</param>
    public static List<Point> GetLine(int x1, int y1, int x2, int y2, out bool isXInc)
    {
        var (dx, dy) = (Math.Abs(x2 - x1), Math.Abs(y2 - y1));
        var (stepX, stepY) = (x2 < x1 ? -1 : 1, y2 < y1 ? -1 : 1);
        isXInc = dx >= dy;
        var (longer, shorter) = isXInc ? (dx, dy) : (dy, dx);
        var cells = new List<Point>(longer + 1) { new(x1, y1, 0) };
        var error = 2 * shorter - longer;
        for (var i = 0; i < longer; i++)
        {
            var both = error >= 0;
            if (isXInc || both)
                x1 += stepX;
            if (!isXInc || both)
                y1 += stepY;
            cells.Add(new Point(x1, y1, 0));
            error += 2 * (both ? shorter - longer : shorter);
        }
        return cells;
    }
}
