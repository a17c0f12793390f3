/*
 * Wraps a float as an immutable object with value equality and culture-independent text. Parsing
 * is delegated to JDouble.ParseDigits, which throws for text whose value is not finite.
 */
using System.Globalization;

namespace java.lang;

public sealed class JFloat(float value)
{
    /// <summary>The most negative finite number, not the smallest positive one.</summary>
    public const float MIN_VALUE = float.MinValue;
    public const float MAX_VALUE = float.MaxValue;
    public const float NaN = float.NaN;
    public const float POSITIVE_INFINITY = float.PositiveInfinity;
    public const float NEGATIVE_INFINITY = float.NegativeInfinity;

    readonly float value_ = value;

    /// <summary>
    /// Rounds to the nearest float, so 0.1 loses digits, and a magnitude beyond the float range
    /// becomes an infinity without an exception.
    /// </summary>
    public JFloat(double value) : this((float)value) { }

    public float FloatValue() => value_;
    /// <summary>
    /// Unboxing a null reference throws, since the field is read without a test; the opposite
    /// conversion makes a new object each time, so compare boxes with Equals, not by reference.
    /// </summary>
    public static implicit operator float(JFloat box) => box.value_;
    public static implicit operator JFloat(float value) => new(value);

    public bool IsNaN() => IsNaN(value_);
    public bool IsInfinite() => IsInfinite(value_);
    public static bool IsNaN(float v) => float.IsNaN(v);
    public static bool IsInfinite(float v) => float.IsInfinity(v);

    public override bool Equals(object obj) => obj is JFloat other && other.value_ == value_;
    public override int GetHashCode() => value_.GetHashCode();
    public override string ToString() => ToString(value_);
    public static string ToString(float f) => f.ToString(CultureInfo.InvariantCulture);

    /// <summary>Takes "1,234.5" and a sign on either side, but no exponent.</summary>
    public static float ParseFloat(string s) => JDouble.ParseDigits<float>(s);

    public static JFloat ValueOf(string s) => new(ParseFloat(s));
}
