namespace vanto.nexa.math;

// Directions, projection, normals and throws.
public partial class VantoMath
{
    // Their results are shared: the next call overwrites them.
    static readonly float[] transPoint_tmp1 = new float[3];
    static readonly float[] getNormalVector2D_tmp = new float[2];

    static readonly Vector3D transPoint_tmp2 = new();
    static readonly Vector3D transPoint_tmp3 = new();

    /// <summary>Direction of a vector: 0 along +z, 90 along +x, up to 360.</summary>
    public static float VecToAngle(float x, float z)
    {
        if (x == 0)
            return z < 0 ? 180 : 0;
        var line = FastMath.Atan2(z, x);
        return x < 0 ? line + 180 : line;
    }

    /// <summary>The angle from the first vector to the second, 0 to 360; NaN when one has no length.</summary>
    public static float VecToAngle(float v1x, float v1y, float v2x, float v2y)
    {
        ToUnit(ref v1x, ref v1y);
        ToUnit(ref v2x, ref v2y);
        var angle = FastMath.Acos(Math.Clamp(DotProduct(v1x, v1y, v2x, v2y), -1, 1));
        return v1y * v2x - v1x * v2y > 0 ? 360 - angle : angle;
    }

    static void ToUnit(ref float x, ref float y)
    {
        var square = x * x + y * y;
        if (square > 0.9999f && square < 1.0001f)
            return;
        var length = FastMath.Sqrt(square);
        (x, y) = (x / length, y / length);
    }

    /// <summary>The smaller angle between two directions of 0 to 360.</summary>
    public static float GetDifferenceAngle(float angle1, float angle2)
    {
        var difference = Math.Abs(angle2 - angle1);
        if (difference > 180)
            return Math.Abs(angle2 - (angle2 < angle1 ? angle1 - 360 : angle1 + 360));
        return difference;
    }

    /// <summary>Where a place of the world shows on a screen whose middle is (120, 120), with its distance.</summary>
    /// <param name="viewMatrix">Is moved to the place, and stays there.</param>
    /// <returns>The next call reuses this array. Copy what you keep.</returns>
    public static float[] TransPoint(float x, float y, float z, Transform viewMatrix, int viewAngle)
    {
        var slope = FastMath.Tan(viewAngle / 2);
        viewMatrix.Translate(x, y, z);
        var place = transPoint_tmp3;
        viewMatrix.TransVector(transPoint_tmp2, place);
        var scale = 1 / slope * 120;
        place.Set(place.x_ * scale / place.z_, place.y_ * scale / place.z_, place.z_);
        (transPoint_tmp1[0], transPoint_tmp1[1], transPoint_tmp1[2]) = (place.x_ + 120, place.y_ + 120, place.z_);
        return transPoint_tmp1;
    }

    /// <summary>Of the ways from a to b and from c to d.</summary>
    public static int DotProduct(int ax, int ay, int bx, int by, int cx, int cy, int dx, int dy) =>
        (dx - cx) * (bx - ax) + (dy - cy) * (by - ay);

    /// <inheritdoc cref="DotProduct(int, int, int, int, int, int, int, int)"/>
    public static float DotProduct(float ax, float ay, float bx, float by, float cx, float cy, float dx, float dy) =>
        (dx - cx) * (bx - ax) + (dy - cy) * (by - ay);

    /// <summary>Of the ways from a to b and from a to c.</summary>
    public static int DotProduct(int ax, int ay, int bx, int by, int cx, int cy) => DotProduct(ax, ay, bx, by, ax, ay, cx, cy);

    /// <inheritdoc cref="DotProduct(int, int, int, int, int, int)"/>
    public static float DotProduct(float ax, float ay, float bx, float by, float cx, float cy) =>
        DotProduct(ax, ay, bx, by, ax, ay, cx, cy);

    public static float DotProduct(float v1x, float v1y, float v2x, float v2y) => v1x * v2x + v1y * v2y;

    /// <summary>The direction, of length 1, that stands upright on a plane through three points.</summary>
    public static Vector3D GetNormalVector(Vector3D p1, Vector3D p2, Vector3D p3)
    {
        var normal = p2 - p1;
        normal.Cross(p3 - p1);
        normal.Normalize();
        return normal;
    }

    /// <summary>The direction, of length 1, square to a line.</summary>
    /// <returns>The next call reuses this array. Copy what you keep.</returns>
    public static float[] GetNormalVector2D(float x1, float y1, float x2, float y2)
    {
        var normal = GetNormalVector2D(new PointF(x1, y1, 0), new PointF(x2, y2, 0));
        (getNormalVector2D_tmp[0], getNormalVector2D_tmp[1]) = (normal.X, normal.Y);
        return getNormalVector2D_tmp;
    }

    public static PointF GetNormalVector2D(PointF v1, PointF v2)
    {
        var way = (v2 - v1).Normalize();
        return new PointF(way.Y, -way.X, 0);
    }

    /// <summary>The flatter of the two angles at which a throw lands at a distance; NaN when it is too far.</summary>
    public static float GetArrivalAngle(float speed, float gravity, float distance)
    {
        var sine = gravity * distance / (speed * speed);
        return sine > 1 ? float.NaN : FastMath.Asin(sine) * 0.5f;
    }

    /// <summary>How far a throw flies over flat ground.</summary>
    public static float GetArrivalDistance(float speed, float gravity, float angle) =>
        FastMath.Cos(angle) * speed * (FastMath.Sin(angle) * speed) * 2 / gravity;

    /// <summary>The speed with which a throw lands at a distance.</summary>
    public static float GetArrivalSpeed(float gravity, float angle, float distance) =>
        FastMath.Sqrt(distance / (FastMath.Sin(angle + angle) / gravity));
}
