namespace vanto.nexa.math;

// Whether points and areas meet. Vector3D stands for its place on the ground, x and z; points for X and Y.
/// <summary>Geometry on a plane, and a few number routines. Angles are in degrees.</summary>
public partial class VantoMath
{
    public const float PI = 3.1415927f;

    /// <summary>Whether the point lies inside; on an edge it does not.</summary>
    public static bool CheckHitPointRect(int x, int y, int rcx, int rcy, int rcw, int rch) =>
        x > rcx && x < rcx + rcw && y > rcy && y < rcy + rch;

    /// <inheritdoc cref="CheckHitPointRect(int, int, int, int, int, int)"/>
    public static bool CheckHitPointRect(float x, float y, float rcx, float rcy, float rcw, float rch) =>
        x > rcx && x < rcx + rcw && y > rcy && y < rcy + rch;

    public static bool CheckHitPointRect(Point p, Rect rc) => CheckHitPointRect(p.X, p.Y, rc.X, rc.Y, rc.Width, rc.Height);
    public static bool CheckHitPointRect(PointF p, RectF rc) => CheckHitPointRect(p.X, p.Y, rc.X, rc.Y, rc.Width, rc.Height);

    // From here on a border counts as hit.

    public static bool CheckHitPointCircle(Vector3D pos1, Vector3D pos2, float r) =>
        GetDistanceSq(pos1.x_, pos1.z_, pos2.x_, pos2.z_) <= r * r;

    public static bool CheckHitPointCircle(PointF p, CircleF circle) =>
        GetDistanceSq(p.X, p.Y, circle.X, circle.Y) <= circle.Radius * circle.Radius;

    public static bool CheckHitPointBox(Vector3D point, Vector3D min, Vector3D max) =>
        point.x_ >= min.x_ && point.x_ <= max.x_ &&
        point.y_ >= min.y_ && point.y_ <= max.y_ &&
        point.z_ >= min.z_ && point.z_ <= max.z_;

    public static bool CheckHitPointBox(PointF point, PointF min, PointF max) =>
        point.X >= min.X && point.X <= max.X &&
        point.Y >= min.Y && point.Y <= max.Y &&
        point.H >= min.H && point.H <= max.H;

    public static bool CheckHitPointTriangle(Vector3D p, Vector3D v1, Vector3D v2, Vector3D v3) =>
        CheckHitPointTriangle(new PointF(p), new PointF(v1), new PointF(v2), new PointF(v3));

    public static bool CheckHitPointTriangle(PointF p, PointF v1, PointF v2, PointF v3)
    {
        var (a, b, c) = (v1 - p, v2 - p, v3 - p);
        var (ab, bc, ca) = (a.Cross(b), b.Cross(c), c.Cross(a));
        return ab >= 0 && bc >= 0 && ca >= 0 || ab <= 0 && bc <= 0 && ca <= 0;
    }

    public static bool IsContainPoint(Vector3D[] v, float x, float z) =>
        IsContainPoint(Array.ConvertAll(v, corner => new PointF(corner)), x, z);

    /// <summary>
    /// Whether a polygon without dents holds the point. A point on the line of its first edge counts as outside,
    /// one on any other edge as inside.
    /// </summary>
    public static bool IsContainPoint(PointF[] v, float x, float z)
    {
        var first = 0f;
        for (var i = 0; i < v.Length; i++)
        {
            var (from, to) = (v[i], v[(i + 1) % v.Length]);
            var offset = new PointF(x - from.X, z - from.Y, 0);
            var edge = new PointF(x - to.X, z - to.Y, 0) - offset;
            var side = offset.Cross(edge);
            if (i == 0)
                first = side;
            else if (first >= 0 && side < 0 || first <= 0 && side > 0)
                return false;
        }
        return true;
    }

    public static bool CheckHitRect(int x1, int y1, int w1, int h1, int x2, int y2, int w2, int h2) =>
        x1 + w1 >= x2 && x2 + w2 >= x1 && y2 + h2 >= y1 && y1 + h1 >= y2;

    public static bool CheckHitRect(float x1, float y1, float w1, float h1, float x2, float y2, float w2, float h2) =>
        x1 + w1 >= x2 && x2 + w2 >= x1 && y2 + h2 >= y1 && y1 + h1 >= y2;

    /// <summary>Each array holds x, y, width and height.</summary>
    public static bool CheckHitRect(int[] rect1, int[] rect2) =>
        CheckHitRect(rect1[0], rect1[1], rect1[2], rect1[3], rect2[0], rect2[1], rect2[2], rect2[3]);

    public static bool CheckHitRect(RectF rect1, RectF rect2) =>
        CheckHitRect(rect1.X, rect1.Y, rect1.Width, rect1.Height, rect2.X, rect2.Y, rect2.Width, rect2.Height);

    public static bool CheckHitCircle(Vector3D pos1, float rad1, Vector3D pos2, float rad2) =>
        CheckHitPointCircle(pos1, pos2, rad1 + rad2);

    public static bool CheckHitCircle(CircleF c1, CircleF c2) =>
        GetDistanceSq(c1.X, c1.Y, c2.X, c2.Y) <= (c1.Radius + c2.Radius) * (c1.Radius + c2.Radius);

    public static float GetDistance(float x1, float y1, float x2, float y2) => FastMath.Sqrt(GetDistanceSq(x1, y1, x2, y2));
    public static float GetDistanceSq(float x1, float y1, float x2, float y2) => (x2 - x1) * (x2 - x1) + (y2 - y1) * (y2 - y1);
}
