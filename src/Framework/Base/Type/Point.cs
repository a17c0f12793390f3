/*
 * Holds whole-number coordinates and a height, with vector arithmetic on top. Length, Cross and
 * Dot work in the plane of X and Y alone, while the arithmetic operators treat H like the other
 * two. Normalize leaves as a PointF because its result needs fractions, and division goes through
 * Whole, so a zero divisor gives 0 instead of an exception.
 */
using static vanto.nexa.util.StreamUtil;

namespace vanto.nexa.type;

/// <summary>A place in whole units with its height, or none.</summary>
/// <remarks>
/// As in all these value types, <see cref="Null"/> stands for "no place" and tests false, while the default value
/// is a real place, the origin. <c>Set</c> keeps that state, arithmetic always gives a real place.
/// </remarks>
public struct Point : ISerializable
{
    /// <summary>
    /// Calling Set on this readonly field works on a copy, so the shared value stays as it is.
    /// </summary>
    public static readonly Point Null = new(0, 0, 0, true);

    public int X, Y, H;
    bool empty_;

    public Point(int x, int y, int h) : this(x, y, h, false) { }
    public Point(int x, int y, int h, bool empty) => (X, Y, H, empty_) = (x, y, h, empty);

    public bool IsEmpty => empty_;

    public void Set(int x, int y, int h) => (X, Y, H) = (x, y, h);

    public float Length => FastMath.Sqrt(Length2);
    /// <summary>
    /// H takes no part: (3, 4, 9) gives 9 + 16 = 25.
    /// </summary>
    public float Length2 => X * X + Y * Y;

    /// <summary>
    /// Parallel directions give 0, and swapping the two flips the sign: (1, 0) with (0, 1) gives 1,
    /// the other way round -1.
    /// </summary>
    public int Cross(Point v) => X * v.Y - Y * v.X;
    public int Dot(Point v) => X * v.X + Y * v.Y;

    public PointF Normalize()
    {
        var length = Length;
        // A zero length cannot be divided by, so the point itself is returned, converted with its
        // empty flag. Otherwise (3, 4, 7) becomes about (0.6, 0.8, 7).
        return length > 0 ? new PointF(X / length, Y / length, H) : this;
    }

    public static Point operator +(Point a, Point b) => new(a.X + b.X, a.Y + b.Y, a.H + b.H);
    public static Point operator -(Point a, Point b) => new(a.X - b.X, a.Y - b.Y, a.H - b.H);
    public static Point operator *(Point a, Point b) => new(a.X * b.X, a.Y * b.Y, a.H * b.H);
    /// <summary>
    /// Each coordinate is divided by itself: (7, -7, 5) / (2, 2, 0) gives (3, -3, 0).
    /// </summary>
    public static Point operator /(Point a, Point b) => new(Whole.Divide(a.X, b.X), Whole.Divide(a.Y, b.Y), Whole.Divide(a.H, b.H));
    public static Point operator +(Point a, int w) => new(a.X + w, a.Y + w, a.H + w);
    public static Point operator -(Point a, int w) => new(a.X - w, a.Y - w, a.H - w);
    public static Point operator *(Point a, int w) => new(a.X * w, a.Y * w, a.H * w);
    public static Point operator /(Point a, int w) => a / new Point(w, w, w);
    /// <summary>
    /// Carries the flag along, unlike the binary operators: an incremented Null is still empty.
    /// </summary>
    public static Point operator ++(Point a) => new(a.X + 1, a.Y + 1, a.H + 1, a.empty_);
    public static Point operator --(Point a) => new(a.X - 1, a.Y - 1, a.H - 1, a.empty_);
    public static Point operator +(Point a) => new(a.X, a.Y, a.H);
    public static Point operator -(Point a) => new(-a.X, -a.Y, -a.H);

    public static implicit operator PointF(Point a) => new(a.X, a.Y, a.H, a.empty_);

    public static bool operator true(Point a) => !a.empty_;
    public static bool operator false(Point a) => a.empty_;
    public static bool operator !(Point a) => a.empty_;

    public static bool operator ==(Point a, Point b) =>
        a.empty_ || b.empty_ ? a.empty_ == b.empty_ : a.X == b.X && a.Y == b.Y && a.H == b.H;
    public static bool operator !=(Point a, Point b) => !(a == b);
    /// <summary>
    /// A null object equals an empty point, and a boxed value of another type, PointF included, is
    /// unequal.
    /// </summary>
    public static bool operator ==(Point a, object b) => b == null ? a.empty_ : b is Point other && a == other;
    public static bool operator !=(Point a, object b) => !(a == b);

    /// <summary>Fails on an empty value: <c>StreamUtil.WritePoint</c> can store that too.</summary>
    public readonly void Serialize(OutputStream stream) => WriteFields(stream, empty_, X, Y, H);

    public void Deserialize(InputStream stream)
    {
        X = ReadInt(stream);
        Y = ReadInt(stream);
        H = ReadInt(stream);
    }

    public override bool Equals(object obj) => obj is Point b && (X, Y, H, empty_).Equals((b.X, b.Y, b.H, b.empty_));
    /// <summary>
    /// Equal points give equal sums, but (1, 2, 3) and (3, 2, 1) also share 6. Changing a
    /// coordinate changes the hash, so a point must stay unchanged while it is a key.
    /// </summary>
    public override int GetHashCode() => X + Y + H;
    public override string ToString() => empty_ ? "null" : $"( X:{X} Y:{Y} H:{H} )";
}
