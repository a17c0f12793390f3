/*
 * Wraps a short as an immutable object that compares by value, converts implicitly both ways, and
 * reads and writes its text in the invariant culture.
 */
using System.Globalization;

namespace java.lang;

public sealed class JShort(short value)
{
    public const short MIN_VALUE = short.MinValue;
    public const short MAX_VALUE = short.MaxValue;

    readonly short value_ = value;

    public short ShortValue() => value_;
    public static implicit operator short(JShort box) => box.value_;
    public static implicit operator JShort(short value) => new(value);

    public override bool Equals(object obj) => obj is JShort other && other.value_ == value_;
    public override int GetHashCode() => value_;
    public override string ToString() => JInteger.ToString(value_);

    public static short ParseShort(string s) => short.Parse(s, NumberStyles.Integer, CultureInfo.InvariantCulture);

    /// <summary>
    /// Radix 16 reads a bit pattern without sign or blanks, so "ffff" is -1 and "7fff" is 32767;
    /// other radixes are read as decimal.
    /// </summary>
    public static short ParseShort(string s, int radix) =>
        radix == 16 ? short.Parse(s, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture) : ParseShort(s);
}
