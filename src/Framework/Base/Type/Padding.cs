/*
 * Stores four margins and a flag for no padding. Size adds the opposite margins from the numbers
 * alone, without asking the flag, so a padding of 4 all round takes 8 from each dimension.
 * Conditions, == and Serialize do go by the flag. It is set on construction, carried into
 * PaddingF, and left unchanged by Set and Deserialize.
 */
using static vanto.nexa.util.StreamUtil;

namespace vanto.nexa.type;

/// <summary>The four margins of a box in whole units, or none. The empty state works as in <see cref="Point"/>.</summary>
public struct Padding : ISerializable
{
    public static readonly Padding Null = new(0, 0, 0, 0, true);

    public int Left, Top, Right, Bottom;
    bool empty_;

    public Padding(int all) : this(all, all, all, all, false) { }
    public Padding(int left, int top, int right, int bottom) : this(left, top, right, bottom, false) { }
    public Padding(int left, int top, int right, int bottom, bool empty) =>
        (Left, Top, Right, Bottom, empty_) = (left, top, right, bottom, empty);

    public bool IsEmpty => empty_;

    public void Set(int all) => Set(all, all, all, all);
    /// <summary>
    /// An empty padding stays empty after this; to get one that isn't, assign a newly constructed
    /// value.
    /// </summary>
    public void Set(int left, int top, int right, int bottom) => (Left, Top, Right, Bottom) = (left, top, right, bottom);

    /// <summary>What the margins take away from the box.</summary>
    public Size Size => new(Left + Right, Top + Bottom);

    public static implicit operator PaddingF(Padding a) => new(a.Left, a.Top, a.Right, a.Bottom, a.empty_);

    public static bool operator true(Padding a) => !a.empty_;
    public static bool operator false(Padding a) => a.empty_;
    public static bool operator !(Padding a) => a.empty_;

    /// <summary>
    /// The margins are compared just when neither side is empty; otherwise the flags alone decide.
    /// </summary>
    public static bool operator ==(Padding a, Padding b) =>
        a.empty_ || b.empty_ ? a.empty_ == b.empty_ : (a.Left, a.Top, a.Right, a.Bottom) == (b.Left, b.Top, b.Right, b.Bottom);
    public static bool operator !=(Padding a, Padding b) => !(a == b);
    public static bool operator ==(Padding a, object b) => b == null ? a.empty_ : b is Padding other && a == other;
    public static bool operator !=(Padding a, object b) => !(a == b);

    /// <summary>Fails on an empty value.</summary>
    public readonly void Serialize(OutputStream stream) => WriteFields(stream, empty_, Left, Top, Right, Bottom);

    /// <summary>
    /// Reads left, top, right, bottom, the order in which Serialize passes them; change both
    /// together.
    /// </summary>
    public void Deserialize(InputStream stream)
    {
        Left = ReadInt(stream);
        Top = ReadInt(stream);
        Right = ReadInt(stream);
        Bottom = ReadInt(stream);
    }

    /// <summary>
    /// Unlike ==, it tells apart two empty paddings whose margins differ, and GetHashCode uses the
    /// same five parts.
    /// </summary>
    public override bool Equals(object obj) =>
        obj is Padding b && (Left, Top, Right, Bottom, empty_).Equals((b.Left, b.Top, b.Right, b.Bottom, b.empty_));
    public override int GetHashCode() => HashCode.Combine(Left, Top, Right, Bottom, empty_);
    public override string ToString() => empty_ ? "null" : $"( Left:{Left} Top:{Top} Right:{Right} Bottom:{Bottom} )";
}
