/*
 * Holds a centre, a radius and a flag that says there is no circle, and offers them to conditions,
 * comparisons, streams and the conversion to CircleF. X, Y and H read and write straight through
 * to the centre. The constructors decide the flag: Set, the setters and Deserialize change the
 * numbers and leave it alone, so a copy of Null stays empty whatever is written into it.
 */
using static vanto.nexa.util.StreamUtil;

namespace vanto.nexa.type;

/// <summary>A circle in whole units, or none.</summary>
/// <remarks>The empty state works as in <see cref="Point"/>; the centre's own one counts for nothing here.</remarks>
public struct Circle : ISerializable
{
    public static readonly Circle Null = new(0, 0, 0, 0, true);

    public Point Position;
    public int Radius;
    bool empty_;

    public Circle(int x, int y, int h, int radius) : this(x, y, h, radius, false) { }
    public Circle(int x, int y, int h, int radius, bool empty) => (Position, Radius, empty_) = (new(x, y, h), radius, empty);
    public Circle(Point position, int radius) => (Position, Radius, empty_) = (position, radius, false);

    public int X { readonly get => Position.X; set => Position.X = value; }
    public int Y { readonly get => Position.Y; set => Position.Y = value; }
    public int H { readonly get => Position.H; set => Position.H = value; }

    public bool IsEmpty => empty_;

    public void Set(int x, int y, int h, int radius) => Set(new(x, y, h), radius);
    public void Set(Point position, int radius) => (Position, Radius) = (position, radius);

    /// <summary>
    /// The flag goes along with the numbers. Float holds whole numbers exactly up to 16,777,216;
    /// beyond that a coordinate may be rounded.
    /// </summary>
    public static implicit operator CircleF(Circle a) => new(a.X, a.Y, a.H, a.Radius, a.empty_);

    public static bool operator true(Circle a) => !a.empty_;
    public static bool operator false(Circle a) => a.empty_;
    public static bool operator !(Circle a) => a.empty_;

    /// <summary>
    /// Two empty circles are equal whatever numbers they hold; an empty one never equals one that
    /// is not.
    /// </summary>
    public static bool operator ==(Circle a, Circle b) =>
        a.empty_ || b.empty_ ? a.empty_ == b.empty_ : (a.X, a.Y, a.H, a.Radius) == (b.X, b.Y, b.H, b.Radius);
    public static bool operator !=(Circle a, Circle b) => !(a == b);
    public static bool operator ==(Circle a, object b) => b == null ? a.empty_ : b is Circle other && a == other;
    public static bool operator !=(Circle a, object b) => !(a == b);

    /// <summary>Fails on an empty value: <c>StreamUtil.WriteCircle</c> can store that too.</summary>
    public readonly void Serialize(OutputStream stream) => WriteFields(stream, empty_, X, Y, H, Radius);

    public void Deserialize(InputStream stream)
    {
        X = ReadInt(stream);
        Y = ReadInt(stream);
        H = ReadInt(stream);
        Radius = ReadInt(stream);
    }

    /// <summary>
    /// Stricter than ==: the numbers count on empty circles too, and a null object is never equal.
    /// </summary>
    public override bool Equals(object obj) => obj is Circle b && (Position, Radius, empty_).Equals((b.Position, b.Radius, b.empty_));
    public override int GetHashCode() => HashCode.Combine(Position, Radius, empty_);
    public override string ToString() => empty_ ? "null" : $"( X:{X} Y:{Y} H:{H} Radius:{Radius} )";
}
