/*
 * Wraps a long as an immutable object and turns longs into text and back. JInteger also uses the
 * radix form of ToString.
 */
using System.Globalization;

namespace java.lang;

public sealed class JLong(long value)
{
    public const long MIN_VALUE = long.MinValue;
    public const long MAX_VALUE = long.MaxValue;

    readonly long value_ = value;

    public long LongValue() => value_;
    public static implicit operator long(JLong box) => box.value_;
    public static implicit operator JLong(long value) => new(value);

    public override bool Equals(object obj) => obj is JLong other && other.value_ == value_;
    public override int GetHashCode() => value_.GetHashCode();

    public override string ToString() => ToString(value_);
    public static string ToString(long i) => i.ToString(CultureInfo.InvariantCulture);

    /// <summary>Digits of the magnitude behind a "-" for negative values: -255 is "-ff", not a bit pattern.</summary>
    public static string ToString(long i, int radix)
    {
        // One character for each digit value, so the radix must lie between 2 and 36.
        const string digits = "0123456789abcdefghijklmnopqrstuvwxyz";
        // The longest result is MIN_VALUE in radix 2, which takes 64 digits and a sign.
        Span<char> text = stackalloc char[65];
        var start = text.Length;
        // Negating MIN_VALUE wraps to itself in unchecked arithmetic, and the cast then reads it
        // as 2^63, the right magnitude.
        var rest = i < 0 ? (ulong)-i : (ulong)i;
        // Fills the buffer from its end, lowest digit first: 10 in radix 2 gives 0, 1, 0, 1 and
        // reads "1010". Testing after the step lets zero produce "0".
        do
        {
            text[--start] = digits[(int)(rest % (uint)radix)];
            rest /= (uint)radix;
        }
        while (rest != 0);
        if (i < 0)
            text[--start] = '-';
        return new string(text[start..]);
    }

    public static long ParseLong(string s) => long.Parse(s, NumberStyles.Integer, CultureInfo.InvariantCulture);

    public static long ParseLong(string s, int radix) =>
        radix == 16 ? long.Parse(s, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture) : ParseLong(s);
}
