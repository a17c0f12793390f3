/*
 * Pairs a whole-number width and height with a flag for none. The constructors set the flag, Set
 * and Deserialize change the numbers and leave it alone, and the conversion to SizeF passes it on.
 */
using static vanto.nexa.util.StreamUtil;

namespace vanto.nexa.type;

/// <summary>A width and a height in whole units, or none. The empty state works as in <see cref="Point"/>.</summary>
public struct Size : ISerializable
{
    public static readonly Size Null = new(0, 0, true);

    public int Width, Height;
    bool empty_;

    public Size(int width, int height) : this(width, height, false) { }
    public Size(int width, int height, bool empty) => (Width, Height, empty_) = (width, height, empty);

    public bool IsEmpty => empty_;

    public void Set(int width, int height) => (Width, Height) = (width, height);

    public static implicit operator SizeF(Size a) => new(a.Width, a.Height, a.empty_);

    public static bool operator true(Size a) => !a.empty_;
    public static bool operator false(Size a) => a.empty_;
    public static bool operator !(Size a) => a.empty_;

    /// <summary>
    /// The numbers count only when both sizes are real, so Null equals an empty size that was later
    /// Set to 5 by 3. Equals tells those two apart.
    /// </summary>
    public static bool operator ==(Size a, Size b) =>
        a.empty_ || b.empty_ ? a.empty_ == b.empty_ : a.Width == b.Width && a.Height == b.Height;
    public static bool operator !=(Size a, Size b) => !(a == b);
    public static bool operator ==(Size a, object b) => b == null ? a.empty_ : b is Size other && a == other;
    public static bool operator !=(Size a, object b) => !(a == b);

    /// <summary>Fails on an empty value: <c>StreamUtil.WriteSize</c> can store that too.</summary>
    public readonly void Serialize(OutputStream stream) => WriteFields(stream, empty_, Width, Height);

    /// <summary>
    /// Width comes first, as in Serialize, and the empty flag keeps the state it had before.
    /// </summary>
    public void Deserialize(InputStream stream)
    {
        Width = ReadInt(stream);
        Height = ReadInt(stream);
    }

    public override bool Equals(object obj) => obj is Size b && (Width, Height, empty_).Equals((b.Width, b.Height, b.empty_));
    /// <summary>
    /// Leaves the flag out, so Null and a real 0 by 0 share the hash 0 and only Equals separates
    /// them.
    /// </summary>
    public override int GetHashCode() => Width + Height;
    public override string ToString() => empty_ ? "null" : $"( Width:{Width} Height:{Height} )";
}
