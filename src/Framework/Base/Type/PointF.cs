using static vanto.nexa.util.StreamUtil;

namespace vanto.nexa.type;

/// <summary>A place with its height, or none. The empty state works as in <see cref="Point"/>.</summary>
public struct PointF : ISerializable
{
    public static readonly PointF Null = new(0, 0, 0, true);

    public float X, Y, H;
    bool empty_;

    public PointF(float x, float y, float h) : this(x, y, h, false) { }
    public PointF(float x, float y, float h, bool empty) => (X, Y, H, empty_) = (x, y, h, empty);

    /// <summary>The ground of the 3D world, x and z, becomes the plane of the point; its height y becomes H.</summary>
    public PointF(Vector3D vec) => (X, Y, H, empty_) = vec == null ? (0, 0, 0, true) : (vec.x_, vec.z_, vec.y_, false);

    public bool IsEmpty => empty_;

    public void Set(float x, float y, float h) => (X, Y, H) = (x, y, h);

    /// <summary>Setting it stretches the place along its own direction, and its height by the same number.</summary>
    public float Length
    {
        get => FastMath.Sqrt(Length2);
        set => this = Normalize() * value;
    }

    public float Length2 => X * X + Y * Y;

    public float Cross(PointF v) => X * v.Y - Y * v.X;
    public float Dot(PointF v) => X * v.X + Y * v.Y;

    public PointF Normalize()
    {
        var length = Length;
        return length > 0 ? new PointF(X / length, Y / length, H) : this;
    }

    public static PointF operator +(PointF a, PointF b) => new(a.X + b.X, a.Y + b.Y, a.H + b.H);
    public static PointF operator -(PointF a, PointF b) => new(a.X - b.X, a.Y - b.Y, a.H - b.H);
    public static PointF operator *(PointF a, PointF b) => new(a.X * b.X, a.Y * b.Y, a.H * b.H);
    public static PointF operator /(PointF a, PointF b) => new(a.X / b.X, a.Y / b.Y, a.H / b.H);
    public static PointF operator +(PointF a, float w) => new(a.X + w, a.Y + w, a.H + w);
    public static PointF operator -(PointF a, float w) => new(a.X - w, a.Y - w, a.H - w);
    public static PointF operator *(PointF a, float w) => new(a.X * w, a.Y * w, a.H * w);
    public static PointF operator /(PointF a, float w) => new(a.X / w, a.Y / w, a.H / w);
    public static PointF operator ++(PointF a) => new(a.X + 1, a.Y + 1, a.H + 1, a.empty_);
    public static PointF operator --(PointF a) => new(a.X - 1, a.Y - 1, a.H - 1, a.empty_);
    public static PointF operator +(PointF a) => new(a.X, a.Y, a.H);
    public static PointF operator -(PointF a) => new(-a.X, -a.Y, -a.H);

    /// <summary>Cuts toward zero, and always gives a real place: the one conversion that drops the empty state.</summary>
    public static explicit operator Point(PointF a) => new((int)a.X, (int)a.Y, (int)a.H);

    public static bool operator true(PointF a) => !a.empty_;
    public static bool operator false(PointF a) => a.empty_;
    public static bool operator !(PointF a) => a.empty_;

    public static bool operator ==(PointF a, PointF b) =>
        a.empty_ || b.empty_ ? a.empty_ == b.empty_ : a.X == b.X && a.Y == b.Y && a.H == b.H;
    public static bool operator !=(PointF a, PointF b) => !(a == b);
    public static bool operator ==(PointF a, object b) => b == null ? a.empty_ : b is PointF other && a == other;
    public static bool operator !=(PointF a, object b) => !(a == b);

    /// <summary>Fails on an empty value: <c>StreamUtil.WritePointF</c> can store that too.</summary>
    public readonly void Serialize(OutputStream stream) => WriteFields(stream, empty_, X, Y, H);

    public void Deserialize(InputStream stream)
    {
        X = ReadFloat(stream);
        Y = ReadFloat(stream);
        H = ReadFloat(stream);
    }

    public override bool Equals(object obj) => obj is PointF b && (X, Y, H, empty_).Equals((b.X, b.Y, b.H, b.empty_));
    public override int GetHashCode() => (int)(X * 10 + Y * 10 + H * 10);
    public override string ToString() => empty_ ? "null" : $"( X:{X} Y:{Y} H:{H} )";
}
