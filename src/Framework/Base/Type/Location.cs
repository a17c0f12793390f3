/*
 * Addresses a grid cell with three ints and a flag for no cell. The arithmetic works axis by axis,
 * on the numbers alone, and its results are not empty, except that ++ and -- hand the flag on.
 * Conversions to and from Point carry both numbers and flag, so the two types can replace each
 * other in calls. Set and Deserialize write the numbers and leave the flag as it is.
 */
using static vanto.nexa.util.StreamUtil;

namespace vanto.nexa.type;

/// <summary>A cell of a grid: column, row and height level, or none. The empty state works as in <see cref="Point"/>.</summary>
public struct Location : ISerializable
{
    public static readonly Location Null = new(0, 0, 0, true);

    public int Xi, Yi, Hi;
    bool empty_;

    public Location(int xi, int yi, int hi) : this(xi, yi, hi, false) { }
    public Location(int xi, int yi, int hi, bool empty) => (Xi, Yi, Hi, empty_) = (xi, yi, hi, empty);

    public bool IsEmpty => empty_;

    public void Set(int xi, int yi, int hi) => (Xi, Yi, Hi) = (xi, yi, hi);

    /// <summary>
    /// The flags are not looked at: Null + (1, 2, 3) is the cell (1, 2, 3).
    /// </summary>
    public static Location operator +(Location a, Location b) => new(a.Xi + b.Xi, a.Yi + b.Yi, a.Hi + b.Hi);
    public static Location operator -(Location a, Location b) => new(a.Xi - b.Xi, a.Yi - b.Yi, a.Hi - b.Hi);
    public static Location operator *(Location a, Location b) => new(a.Xi * b.Xi, a.Yi * b.Yi, a.Hi * b.Hi);
    /// <summary>
    /// Whole.Divide handles each axis, so its rule for a zero divisor holds here.
    /// </summary>
    public static Location operator /(Location a, Location b) =>
        new(Whole.Divide(a.Xi, b.Xi), Whole.Divide(a.Yi, b.Yi), Whole.Divide(a.Hi, b.Hi));
    public static Location operator +(Location a, int w) => new(a.Xi + w, a.Yi + w, a.Hi + w);
    public static Location operator -(Location a, int w) => new(a.Xi - w, a.Yi - w, a.Hi - w);
    public static Location operator *(Location a, int w) => new(a.Xi * w, a.Yi * w, a.Hi * w);
    /// <summary>
    /// Goes through the division above, so that a single divisor follows the same rule.
    /// </summary>
    public static Location operator /(Location a, int w) => a / new Location(w, w, w);
    /// <summary>
    /// Keeps the flag, unlike a + 1.
    /// </summary>
    public static Location operator ++(Location a) => new(a.Xi + 1, a.Yi + 1, a.Hi + 1, a.empty_);
    public static Location operator --(Location a) => new(a.Xi - 1, a.Yi - 1, a.Hi - 1, a.empty_);
    public static Location operator +(Location a) => new(a.Xi, a.Yi, a.Hi);
    public static Location operator -(Location a) => new(-a.Xi, -a.Yi, -a.Hi);

    /// <summary>
    /// The numbers pass over unscaled: cell 3 becomes coordinate 3, not the place of that cell in
    /// finer units.
    /// </summary>
    public static implicit operator Point(Location a) => new(a.Xi, a.Yi, a.Hi, a.empty_);
    public static implicit operator Location(Point a) => new(a.X, a.Y, a.H, a.IsEmpty);

    public static bool operator true(Location a) => !a.empty_;
    public static bool operator false(Location a) => a.empty_;
    public static bool operator !(Location a) => a.empty_;

    public static bool operator ==(Location a, Location b) =>
        a.empty_ || b.empty_ ? a.empty_ == b.empty_ : a.Xi == b.Xi && a.Yi == b.Yi && a.Hi == b.Hi;
    public static bool operator !=(Location a, Location b) => !(a == b);
    public static bool operator ==(Location a, object b) => b == null ? a.empty_ : b is Location other && a == other;
    public static bool operator !=(Location a, object b) => !(a == b);

    /// <summary>Fails on an empty value: <c>StreamUtil.WriteLocation</c> can store that too.</summary>
    public readonly void Serialize(OutputStream stream) => WriteFields(stream, empty_, Xi, Yi, Hi);

    public void Deserialize(InputStream stream)
    {
        Xi = ReadInt(stream);
        Yi = ReadInt(stream);
        Hi = ReadInt(stream);
    }

    public override bool Equals(object obj) => obj is Location b && (Xi, Yi, Hi, empty_).Equals((b.Xi, b.Yi, b.Hi, b.empty_));
    /// <summary>
    /// (1, 2, 3) gives 1002003. Cells with Yi or Hi outside 0 to 999 can collide, as (0, 1, 0) and
    /// (0, 0, 1000) do, and Null shares 0 with the origin; Equals tells them apart.
    /// </summary>
    public override int GetHashCode() => Xi * 1000000 + Yi * 1000 + Hi;
    public override string ToString() => empty_ ? "null" : $"( Xi:{Xi} Yi:{Yi} Hi:{Hi} )";
}
