/*
 * Wraps a double as an immutable object and holds the parsing rules for floating-point text.
 * ParseDouble and JFloat.ParseFloat both go through ParseDigits, so a change there affects both
 * types. Text is read and written in the invariant culture, with a point before the decimals.
 */
using System.Globalization;
using System.Numerics;

namespace java.lang;

public sealed class JDouble(double value)
{
    /// <summary>The most negative finite number, not the smallest positive one.</summary>
    public const double MIN_VALUE = double.MinValue;
    public const double MAX_VALUE = double.MaxValue;
    public const double NaN = double.NaN;
    public const double POSITIVE_INFINITY = double.PositiveInfinity;
    public const double NEGATIVE_INFINITY = double.NegativeInfinity;

    readonly double value_ = value;

    public double DoubleValue() => value_;
    public static implicit operator double(JDouble box) => box.value_;
    public static implicit operator JDouble(double value) => new(value);

    public bool IsNaN() => IsNaN(value_);
    public bool IsInfinite() => IsInfinite(value_);
    public static bool IsNaN(double v) => double.IsNaN(v);
    public static bool IsInfinite(double v) => double.IsInfinity(v);

    public override bool Equals(object obj) => obj is JDouble other && other.value_ == value_;
    public override int GetHashCode() => value_.GetHashCode();
    public override string ToString() => ToString(value_);
    public static string ToString(double d) => d.ToString(CultureInfo.InvariantCulture);

    /// <summary>Takes "1,234.5" and a sign on either side, but no exponent.</summary>
    public static double ParseDouble(string s) => ParseDigits<double>(s);

    /// <summary>
    /// Generic so that a float is parsed directly as a float and its own range decides what is too
    /// large. A bad format or null already throws inside Parse.
    /// </summary>
    internal static T ParseDigits<T>(string s) where T : IFloatingPointIeee754<T>
    {
        // Too many digits give infinity here instead of an exception, hence the test for a finite
        // result. A "1" with 400 zeros contains digits and ends as an overflow, while "NaN" has
        // none and ends as a format error.
        var value = T.Parse(s, NumberStyles.Number, CultureInfo.InvariantCulture);
        if (T.IsFinite(value))
            return value;
        // The platform also knows "NaN" and "Infinity".
        throw s.AsSpan().ContainsAnyInRange('0', '9') ? new OverflowException($"\"{s}\" is too large.") : new FormatException($"\"{s}\" is no number.");
    }

    public static JDouble ValueOf(string s) => new(ParseDouble(s));
}
