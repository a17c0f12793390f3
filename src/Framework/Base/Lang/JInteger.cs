using System.Globalization;

namespace java.lang;

/// <summary>A boxed int, and the rules by which the whole system reads and writes integers as text.</summary>
public sealed class JInteger(int value)
{
    public const int MIN_VALUE = int.MinValue;
    public const int MAX_VALUE = int.MaxValue;

    readonly int value_ = value;

    public int IntValue() => value_;
    public static implicit operator int(JInteger box) => box.value_;
    public static implicit operator JInteger(int value) => new(value);

    public override bool Equals(object obj) => obj is JInteger other && other.value_ == value_;
    public override int GetHashCode() => value_;

    public override string ToString() => ToString(value_);
    public static string ToString(int i) => i.ToString(CultureInfo.InvariantCulture);
    public static string ToString(int i, int radix) => JLong.ToString(i, radix);
    public static string ToHexString(int i) => i.ToString("x", CultureInfo.InvariantCulture);
    public static string ToOctalString(int i) => Convert.ToString(i, 8);
    public static string ToBinaryString(int i) => Convert.ToString(i, 2);

    /// <summary>Decimal digits, with an optional sign before and blanks around them. Nothing else: no "1,000", no "0x10".</summary>
    public static int ParseInt(string s) => int.Parse(s, NumberStyles.Integer, CultureInfo.InvariantCulture);

    /// <summary>Radix 16 reads the bit pattern ("ffffffff" is -1). Every other radix reads decimal digits.</summary>
    public static int ParseInt(string s, int radix) =>
        radix == 16 ? int.Parse(s, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture) : ParseInt(s);

    public static JInteger ValueOf(string s) => new(ParseInt(s));
    public static JInteger ValueOf(string s, int radix) => new(ParseInt(s, radix));
}
