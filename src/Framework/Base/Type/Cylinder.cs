/*
 * Stands a height on a circle and adds a flag of its own for no cylinder. The position and radius
 * properties write through the circle, down to its centre. Conditions, == and Serialize ask the
 * cylinder's flag, which the constructors set and which Set, the setters and Deserialize leave as
 * it was. A copy of Null therefore stays empty after new numbers are written into it.
 */
using static vanto.nexa.util.StreamUtil;

namespace vanto.nexa.type;

/// <summary>An upright cylinder in whole units, or none.</summary>
/// <remarks>The empty state works as in <see cref="Point"/>; that of the base counts for nothing here.</remarks>
public struct Cylinder : ISerializable
{
    public static readonly Cylinder Null = new(0, 0, 0, 0, 0, true);

    public Circle Circle;
    public int Height;
    bool empty_;

    public Cylinder(int x, int y, int h, int radius, int height) : this(x, y, h, radius, height, false) { }
    public Cylinder(int x, int y, int h, int radius, int height, bool empty) =>
        (Circle, Height, empty_) = (new(x, y, h, radius), height, empty);
    /// <summary>
    /// The result is not empty even when the circle given is.
    /// </summary>
    public Cylinder(Circle circle, int height) => (Circle, Height, empty_) = (circle, height, false);

    public int X { readonly get => Circle.X; set => Circle.X = value; }
    public int Y { readonly get => Circle.Y; set => Circle.Y = value; }
    public int H { readonly get => Circle.H; set => Circle.H = value; }
    public int Radius { readonly get => Circle.Radius; set => Circle.Radius = value; }

    public bool IsEmpty => empty_;

    public void Set(int x, int y, int h, int radius, int height) => Set(new(x, y, h, radius), height);
    public void Set(Circle circle, int height) => (Circle, Height) = (circle, height);

    /// <summary>
    /// Built from the single numbers, so the base of the result is not empty, even if this one's
    /// base was; the cylinder's own flag is kept.
    /// </summary>
    public static implicit operator CylinderF(Cylinder a) => new(a.X, a.Y, a.H, a.Radius, a.Height, a.empty_);

    public static bool operator true(Cylinder a) => !a.empty_;
    public static bool operator false(Cylinder a) => a.empty_;
    public static bool operator !(Cylinder a) => a.empty_;

    public static bool operator ==(Cylinder a, Cylinder b) =>
        a.empty_ || b.empty_ ? a.empty_ == b.empty_ : (a.X, a.Y, a.H, a.Radius, a.Height) == (b.X, b.Y, b.H, b.Radius, b.Height);
    public static bool operator !=(Cylinder a, Cylinder b) => !(a == b);
    public static bool operator ==(Cylinder a, object b) => b == null ? a.empty_ : b is Cylinder other && a == other;
    public static bool operator !=(Cylinder a, object b) => !(a == b);

    /// <summary>Fails on an empty value: <c>StreamUtil.WriteCylinder</c> can store that too.</summary>
    public readonly void Serialize(OutputStream stream) => WriteFields(stream, empty_, X, Y, H, Radius, Height);

    /// <summary>
    /// The order must stay that of Serialize, with the height last, since the stream is read number
    /// by number.
    /// </summary>
    public void Deserialize(InputStream stream)
    {
        X = ReadInt(stream);
        Y = ReadInt(stream);
        H = ReadInt(stream);
        Radius = ReadInt(stream);
        Height = ReadInt(stream);
    }

    /// <summary>
    /// Compares the bases with Circle.Equals, which looks at their flag: a cylinder on Circle.Null
    /// and one on a plain circle of zeros, both of height 5, are equal under == but not here.
    /// </summary>
    public override bool Equals(object obj) => obj is Cylinder b && (Circle, Height, empty_).Equals((b.Circle, b.Height, b.empty_));
    public override int GetHashCode() => HashCode.Combine(Circle, Height, empty_);
    public override string ToString() => empty_ ? "null" : $"( X:{X} Y:{Y} H:{H} Height:{Height} Radius:{Radius} )";
}
