/*
 * Combines a CircleF as the base with a height, in single precision, and a flag for no cylinder.
 * The position and radius live in the base, and the properties reach through to them, so there is
 * no second copy to keep in step. The flag is set on construction and survives Set, the setters,
 * Deserialize and the conversion to Cylinder. Two empty values count as the same under == whatever
 * numbers lie beneath.
 */
using static vanto.nexa.util.StreamUtil;

namespace vanto.nexa.type;

/// <summary>An upright cylinder, or none.</summary>
/// <remarks>The empty state works as in <see cref="Point"/>; that of the base counts for nothing here.</remarks>
public struct CylinderF : ISerializable
{
    public static readonly CylinderF Null = new(0, 0, 0, 0, 0, true);

    public CircleF Circle;
    public float Height;
    bool empty_;

    public CylinderF(float x, float y, float h, float radius, float height) : this(x, y, h, radius, height, false) { }
    public CylinderF(float x, float y, float h, float radius, float height, bool empty) =>
        (Circle, Height, empty_) = (new(x, y, h, radius), height, empty);
    public CylinderF(CircleF circle, float height) => (Circle, Height, empty_) = (circle, height, false);

    public float X { readonly get => Circle.X; set => Circle.X = value; }
    public float Y { readonly get => Circle.Y; set => Circle.Y = value; }
    public float H { readonly get => Circle.H; set => Circle.H = value; }
    public float Radius { readonly get => Circle.Radius; set => Circle.Radius = value; }

    public bool IsEmpty => empty_;

    /// <summary>
    /// Replaces the whole base, and with it the base's own flag; the cylinder's flag stays.
    /// </summary>
    public void Set(float x, float y, float h, float radius, float height) => Set(new(x, y, h, radius), height);
    public void Set(CircleF circle, float height) => (Circle, Height) = (circle, height);

    /// <summary>
    /// Cuts every number toward zero, not to the nearest: a radius of 0.9 becomes 0 and an H of
    /// -1.9 becomes -1.
    /// </summary>
    public static explicit operator Cylinder(CylinderF a) => new((int)a.X, (int)a.Y, (int)a.H, (int)a.Radius, (int)a.Height, a.empty_);

    public static bool operator true(CylinderF a) => !a.empty_;
    public static bool operator false(CylinderF a) => a.empty_;
    public static bool operator !(CylinderF a) => a.empty_;

    public static bool operator ==(CylinderF a, CylinderF b) =>
        a.empty_ || b.empty_ ? a.empty_ == b.empty_ : (a.X, a.Y, a.H, a.Radius, a.Height) == (b.X, b.Y, b.H, b.Radius, b.Height);
    public static bool operator !=(CylinderF a, CylinderF b) => !(a == b);
    /// <summary>
    /// A null object equals an empty cylinder; a boxed CylinderF is compared as above, and another
    /// type, Cylinder included, is unequal.
    /// </summary>
    public static bool operator ==(CylinderF a, object b) => b == null ? a.empty_ : b is CylinderF other && a == other;
    public static bool operator !=(CylinderF a, object b) => !(a == b);

    /// <summary>Fails on an empty value: <c>StreamUtil.WriteCylinderF</c> can store that too.</summary>
    public readonly void Serialize(OutputStream stream) => WriteFields(stream, empty_, X, Y, H, Radius, Height);

    public void Deserialize(InputStream stream)
    {
        X = ReadFloat(stream);
        Y = ReadFloat(stream);
        H = ReadFloat(stream);
        Radius = ReadFloat(stream);
        Height = ReadFloat(stream);
    }

    public override bool Equals(object obj) => obj is CylinderF b && (Circle, Height, empty_).Equals((b.Circle, b.Height, b.empty_));
    /// <summary>
    /// Takes the same three parts as Equals, so the two must change together. HashCode is seeded
    /// anew in each process: don't store the result.
    /// </summary>
    public override int GetHashCode() => HashCode.Combine(Circle, Height, empty_);
    public override string ToString() => empty_ ? "null" : $"( X:{X} Y:{Y} H:{H} Height:{Height} Radius:{Radius} )";
}
