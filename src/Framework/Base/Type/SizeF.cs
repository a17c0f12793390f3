/*
 * Pairs a float width and height with a flag for none, and is what PaddingF.Size and the
 * conversion from Size give. A real 0 by 0 differs from Null, because comparisons look at the flag
 * before the numbers.
 */
using static vanto.nexa.util.StreamUtil;

namespace vanto.nexa.type;

/// <summary>A width and a height, or none. The empty state works as in <see cref="Point"/>.</summary>
public struct SizeF : ISerializable
{
    public static readonly SizeF Null = new(0, 0, true);

    public float Width, Height;
    bool empty_;

    public SizeF(float width, float height) : this(width, height, false) { }
    public SizeF(float width, float height, bool empty) => (Width, Height, empty_) = (width, height, empty);

    public bool IsEmpty => empty_;

    /// <summary>
    /// Filling an empty size does not make it real: only assigning a new value does.
    /// </summary>
    public void Set(float width, float height) => (Width, Height) = (width, height);

    public static bool operator true(SizeF a) => !a.empty_;
    public static bool operator false(SizeF a) => a.empty_;
    public static bool operator !(SizeF a) => a.empty_;

    public static bool operator ==(SizeF a, SizeF b) =>
        a.empty_ || b.empty_ ? a.empty_ == b.empty_ : a.Width == b.Width && a.Height == b.Height;
    public static bool operator !=(SizeF a, SizeF b) => !(a == b);
    /// <summary>
    /// A null object equals an empty size, and a boxed Size is unequal because its type differs.
    /// </summary>
    public static bool operator ==(SizeF a, object b) => b == null ? a.empty_ : b is SizeF other && a == other;
    public static bool operator !=(SizeF a, object b) => !(a == b);

    /// <summary>Fails on an empty value: <c>StreamUtil.WriteSizeF</c> can store that too.</summary>
    public readonly void Serialize(OutputStream stream) => WriteFields(stream, empty_, Width, Height);

    public void Deserialize(InputStream stream)
    {
        Width = ReadFloat(stream);
        Height = ReadFloat(stream);
    }

    public override bool Equals(object obj) => obj is SizeF b && (Width, Height, empty_).Equals((b.Width, b.Height, b.empty_));
    /// <summary>
    /// Keeps tenths through the cut to int: 1.5 by 2 gives 15 + 20 = 35. Sizes that differ by less
    /// may share a hash.
    /// </summary>
    public override int GetHashCode() => (int)(Width * 10 + Height * 10);
    public override string ToString() => empty_ ? "null" : $"( Width:{Width} Height:{Height} )";
}
