/*
 * Keeps a centre, a radius and a flag for the absence of a circle, all in single precision. The
 * coordinate properties pass through to the centre, and the operators let the value stand as a
 * condition or be compared with null. The flag comes from the constructor and travels through the
 * conversion to Circle; Set and Deserialize replace the numbers without touching it. The default
 * value has the flag down, so it is a circle of radius 0 and not an empty one.
 */
using static vanto.nexa.util.StreamUtil;

namespace vanto.nexa.type;

/// <summary>A circle, or none.</summary>
/// <remarks>The empty state works as in <see cref="Point"/>; the centre's own one counts for nothing here.</remarks>
public struct CircleF : ISerializable
{
    public static readonly CircleF Null = new(0, 0, 0, 0, true);

    public PointF Position;
    public float Radius;
    bool empty_;

    public CircleF(float x, float y, float h, float radius) : this(x, y, h, radius, false) { }
    public CircleF(float x, float y, float h, float radius, bool empty) => (Position, Radius, empty_) = (new(x, y, h), radius, empty);
    public CircleF(PointF position, float radius) => (Position, Radius, empty_) = (position, radius, false);

    public float X { readonly get => Position.X; set => Position.X = value; }
    public float Y { readonly get => Position.Y; set => Position.Y = value; }
    public float H { readonly get => Position.H; set => Position.H = value; }

    public bool IsEmpty => empty_;

    public void Set(float x, float y, float h, float radius) => Set(new(x, y, h), radius);
    public void Set(PointF position, float radius) => (Position, Radius) = (position, radius);

    /// <summary>
    /// Explicit because it loses the fractions: each number is cut toward zero, so 2.9 becomes 2
    /// and -2.9 becomes -2.
    /// </summary>
    public static explicit operator Circle(CircleF a) => new((int)a.X, (int)a.Y, (int)a.H, (int)a.Radius, a.empty_);

    public static bool operator true(CircleF a) => !a.empty_;
    public static bool operator false(CircleF a) => a.empty_;
    public static bool operator !(CircleF a) => a.empty_;

    public static bool operator ==(CircleF a, CircleF b) =>
        a.empty_ || b.empty_ ? a.empty_ == b.empty_ : (a.X, a.Y, a.H, a.Radius) == (b.X, b.Y, b.H, b.Radius);
    public static bool operator !=(CircleF a, CircleF b) => !(a == b);
    /// <summary>
    /// A null object stands for no circle and equals an empty one; an object of another type is
    /// unequal.
    /// </summary>
    public static bool operator ==(CircleF a, object b) => b == null ? a.empty_ : b is CircleF other && a == other;
    public static bool operator !=(CircleF a, object b) => !(a == b);

    /// <summary>Fails on an empty value: <c>StreamUtil.WriteCircleF</c> can store that too.</summary>
    public readonly void Serialize(OutputStream stream) => WriteFields(stream, empty_, X, Y, H, Radius);

    public void Deserialize(InputStream stream)
    {
        X = ReadFloat(stream);
        Y = ReadFloat(stream);
        H = ReadFloat(stream);
        Radius = ReadFloat(stream);
    }

    /// <summary>
    /// A NaN radius equals itself here, as float.Equals has it, but not under ==.
    /// </summary>
    public override bool Equals(object obj) => obj is CircleF b && (Position, Radius, empty_).Equals((b.Position, b.Radius, b.empty_));
    public override int GetHashCode() => HashCode.Combine(Position, Radius, empty_);
    public override string ToString() => empty_ ? "null" : $"( X:{X} Y:{Y} H:{H} Radius:{Radius} )";
}
