/*
 * Holds four float margins beside a flag that marks the value as none. The constructors set the
 * flag, while Set and Deserialize write only the margins, so an empty value stays empty through
 * both. Callers test the flag through IsEmpty, through the true, false and ! operators, or by
 * comparing with a null object.
 */
using static vanto.nexa.util.StreamUtil;

namespace vanto.nexa.type;

/// <summary>The four margins of a box, or none. The empty state works as in <see cref="Point"/>.</summary>
public struct PaddingF : ISerializable
{
    public static readonly PaddingF Null = new(0, 0, 0, 0, true);

    public float Left, Top, Right, Bottom;
    bool empty_;

    public PaddingF(float all) : this(all, all, all, all, false) { }
    public PaddingF(float left, float top, float right, float bottom) : this(left, top, right, bottom, false) { }
    public PaddingF(float left, float top, float right, float bottom, bool empty) =>
        (Left, Top, Right, Bottom, empty_) = (left, top, right, bottom, empty);

    public bool IsEmpty => empty_;

    public void Set(float all) => Set(all, all, all, all);
    public void Set(float left, float top, float right, float bottom) => (Left, Top, Right, Bottom) = (left, top, right, bottom);

    /// <summary>What the margins take away from the box.</summary>
    public SizeF Size => new(Left + Right, Top + Bottom);

    /// <summary>
    /// Cuts each margin toward zero, 2.9 to 2 and -2.9 to -2, and passes the empty flag on.
    /// </summary>
    public static explicit operator Padding(PaddingF a) => new((int)a.Left, (int)a.Top, (int)a.Right, (int)a.Bottom, a.empty_);

    public static bool operator true(PaddingF a) => !a.empty_;
    public static bool operator false(PaddingF a) => a.empty_;
    public static bool operator !(PaddingF a) => a.empty_;

    /// <summary>
    /// Two empty values are equal whatever their margins hold, and an empty one never equals a real
    /// one. The margins count only when both are real.
    /// </summary>
    public static bool operator ==(PaddingF a, PaddingF b) =>
        a.empty_ || b.empty_ ? a.empty_ == b.empty_ : (a.Left, a.Top, a.Right, a.Bottom) == (b.Left, b.Top, b.Right, b.Bottom);
    public static bool operator !=(PaddingF a, PaddingF b) => !(a == b);
    public static bool operator ==(PaddingF a, object b) => b == null ? a.empty_ : b is PaddingF other && a == other;
    public static bool operator !=(PaddingF a, object b) => !(a == b);

    /// <summary>Fails on an empty value.</summary>
    public readonly void Serialize(OutputStream stream) => WriteFields(stream, empty_, Left, Top, Right, Bottom);

    /// <summary>
    /// Reads the margins in the order in which Serialize hands them over, so the two must change
    /// together.
    /// </summary>
    public void Deserialize(InputStream stream)
    {
        Left = ReadFloat(stream);
        Top = ReadFloat(stream);
        Right = ReadFloat(stream);
        Bottom = ReadFloat(stream);
    }

    /// <summary>
    /// Stricter than == for empty values: here the margins count even when both flags are set.
    /// </summary>
    public override bool Equals(object obj) =>
        obj is PaddingF b && (Left, Top, Right, Bottom, empty_).Equals((b.Left, b.Top, b.Right, b.Bottom, b.empty_));
    public override int GetHashCode() => HashCode.Combine(Left, Top, Right, Bottom, empty_);
    public override string ToString() => empty_ ? "null" : $"( Left:{Left} Top:{Top} Right:{Right} Bottom:{Bottom} )";
}
