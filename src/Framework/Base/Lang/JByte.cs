/*
 * Wraps a signed byte as an immutable object that compares by value, converts implicitly both
 * ways, and reads and writes its text in the invariant culture.
 */
using System.Globalization;

namespace java.lang;

public sealed class JByte(sbyte value)
{
    public const sbyte MIN_VALUE = sbyte.MinValue;
    public const sbyte MAX_VALUE = sbyte.MaxValue;

    readonly sbyte value_ = value;

    public sbyte ByteValue() => value_;
    public static implicit operator sbyte(JByte box) => box.value_;
    public static implicit operator JByte(sbyte value) => new(value);

    public override bool Equals(object obj) => obj is JByte other && other.value_ == value_;
    public override int GetHashCode() => value_;
    public override string ToString() => JInteger.ToString(value_);

    public static sbyte ParseByte(string s) => sbyte.Parse(s, NumberStyles.Integer, CultureInfo.InvariantCulture);

    /// <summary>
    /// Radix 16 reads a bit pattern without sign or blanks, so "ff" is -1 and "80" is -128; other
    /// radixes are read as decimal.
    /// </summary>
    public static sbyte ParseByte(string s, int radix) =>
        radix == 16 ? sbyte.Parse(s, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture) : ParseByte(s);
}
