/*
 * Does decimal arithmetic on a long that counts hundredths. Whole numbers are multiplied by 100 on
 * the way in, floats are scaled and cut, and results already in hundredths are wrapped by a
 * private factory that scales nothing. The operators choose between whole part and hundredths by
 * the type on the left, and drop whatever falls below the last place. Streams carry the raw count,
 * while text goes through ToString and Parse, which agree on two digits behind the point.
 */
namespace vanto.nexa.type;

/// <summary>A number with two decimals, held as whole hundredths, so that sums are exact. Whole numbers fit up to 21,474,836.</summary>
public struct FixedFloat : ISerializable, IComparable, IComparable<FixedFloat>
{
    long value_;

    /// <summary>
    /// The product is formed as an int before it widens, which sets the limit: 21,474,836 gives
    /// 2,147,483,600, just under the largest int.
    /// </summary>
    public FixedFloat(int value) => value_ = value * 100;
    /// <summary>
    /// Cuts toward zero without the extra tenth that the conversion from float adds: 0.53f gives 52
    /// hundredths here and 53 there.
    /// </summary>
    public FixedFloat(float value) => value_ = (long)(value * 100);

    /// <summary>(1, 5) is 1.05. The number is negative when either part is.</summary>
    public FixedFloat(int intValue, int decimalValue)
    {
        // Works on the sizes and puts the sign on last, so (-1, 5) gives 105 and then -1.05, and
        // (0, -50) gives -0.50. Just the last two digits of the decimal part count.
        var size = Math.Abs(intValue) * 100 + Math.Abs(decimalValue) % 100;
        value_ = intValue < 0 || decimalValue < 0 ? -size : size;
    }

    /// <summary>
    /// Takes a number that is in hundredths already; the public constructors would multiply it by
    /// 100 again.
    /// </summary>
    static FixedFloat Hundredths(long value) => new() { value_ = value };

    // The extra tenth makes up for what single precision loses: 0.53f stays 0.53.
    static long ToHundredths(float w)
    {
        // Adding to the size and restoring the sign afterwards treats both signs alike: -0.53f
        // gives -53. A tenth is too little to round to the nearest, so 0.536f still gives 53.
        var size = (long)(Math.Abs(w) * 100 + 0.1f);
        return w < 0 ? -size : size;
    }

    /// <summary>The number in hundredths.</summary>
    public long Value { get => value_; set => value_ = value; }

    /// <summary>Setting it keeps the hundredths and takes the sign of the new part.</summary>
    public int Integer
    {
        // Division cuts toward zero, so -1.50 has the whole part -1.
        get => (int)(value_ / 100);
        set
        {
            // Setting 3 on -1.25 gives 300 + 25, thus 3.25: the old sign is dropped.
            var size = Math.Abs(value) * 100 + Math.Abs(value_) % 100;
            value_ = value < 0 ? -size : size;
        }
    }

    /// <summary>The hundredths, with the sign of the number. Setting them takes the sign of the new part.</summary>
    public int Decimal
    {
        get => (int)(value_ % 100);
        set
        {
            // Dividing and multiplying by 100 clears the old hundredths. The new part may exceed
            // 99 and then carries over: 150 set on 2.25 gives 3.50.
            var size = Math.Abs(value_) / 100 * 100 + Math.Abs(value);
            value_ = value < 0 ? -size : size;
        }
    }

    public static implicit operator FixedFloat(int v) => new(v);
    public static implicit operator FixedFloat(float v) => Hundredths(ToHundredths(v));
    public static explicit operator int(FixedFloat v) => v.Integer;
    /// <summary>
    /// Float holds about seven digits, so from 167,772.16 on the hundredths may be rounded.
    /// </summary>
    public static implicit operator float(FixedFloat v) => (float)v.value_ / 100;

    // A number on the left decides the type of the result. Nothing fails on a division by zero.

    public static int operator +(int z, FixedFloat w) => z + w.Integer;
    /// <summary>
    /// Sums with a whole number on the left use the whole part alone: 5 - 1.75 is 4. Products and
    /// quotients use the hundredths: 10 * 1.75 is 1750 / 100, cut to 17.
    /// </summary>
    public static int operator -(int z, FixedFloat w) => z - w.Integer;
    public static int operator *(int z, FixedFloat w) => (int)(z * w.value_ / 100);
    public static int operator /(int z, FixedFloat w) => w.value_ == 0 ? 0 : (int)(z * 100 / w.value_);

    public static long operator +(long z, FixedFloat w) => z + w.Integer;
    public static long operator -(long z, FixedFloat w) => z - w.Integer;
    public static long operator *(long z, FixedFloat w) => z * w.value_ / 100;
    public static long operator /(long z, FixedFloat w) => w.value_ == 0 ? 0 : z * 100 / w.value_;

    public static float operator +(float z, FixedFloat w) => z + (float)w.value_ / 100;
    public static float operator -(float z, FixedFloat w) => z - (float)w.value_ / 100;
    public static float operator *(float z, FixedFloat w) => w.value_ * z / 100;
    /// <summary>
    /// A zero divisor gives infinity, or NaN when z is zero too, as float division does.
    /// </summary>
    public static float operator /(float z, FixedFloat w) => z * 100 / w.value_;

    public static FixedFloat operator +(FixedFloat z, int w) => Hundredths(z.value_ + w * 100);
    public static FixedFloat operator -(FixedFloat z, int w) => Hundredths(z.value_ - w * 100);
    /// <summary>
    /// Hundredths times a whole number are still hundredths, so nothing is scaled back: 1.05 * 3 is
    /// 315, or 3.15.
    /// </summary>
    public static FixedFloat operator *(FixedFloat z, int w) => Hundredths(z.value_ * w);
    /// <summary>
    /// The remainder is lost: 1.00 / 3 is 0.33, and three times that is 0.99.
    /// </summary>
    public static FixedFloat operator /(FixedFloat z, int w) => Hundredths(w == 0 ? 0 : z.value_ / w);

    public static FixedFloat operator +(FixedFloat z, long w) => Hundredths(z.value_ + w * 100);
    public static FixedFloat operator -(FixedFloat z, long w) => Hundredths(z.value_ - w * 100);
    public static FixedFloat operator *(FixedFloat z, long w) => Hundredths(z.value_ * w);
    public static FixedFloat operator /(FixedFloat z, long w) => Hundredths(w == 0 ? 0 : z.value_ / w);

    public static FixedFloat operator +(FixedFloat z, float w) => Hundredths(z.value_ + ToHundredths(w));
    public static FixedFloat operator -(FixedFloat z, float w) => Hundredths(z.value_ - ToHundredths(w));
    public static FixedFloat operator *(FixedFloat z, float w) => Hundredths((long)(z.value_ * w));
    public static FixedFloat operator /(FixedFloat z, float w) => Hundredths((long)(z.value_ / w));

    public static FixedFloat operator +(FixedFloat z, FixedFloat w) => Hundredths(z.value_ + w.value_);
    public static FixedFloat operator -(FixedFloat z, FixedFloat w) => Hundredths(z.value_ - w.value_);
    /// <summary>
    /// Two counts of hundredths multiply to ten-thousandths, hence the division: 1.50 * 2.25 is
    /// 33750 / 100, cut to 337, or 3.37.
    /// </summary>
    public static FixedFloat operator *(FixedFloat z, FixedFloat w) => Hundredths(z.value_ * w.value_ / 100);
    /// <summary>
    /// Multiplying first keeps two decimals: 1.00 / 3.00 is 10000 / 300, or 0.33. Dividing first
    /// would leave 0.
    /// </summary>
    public static FixedFloat operator /(FixedFloat z, FixedFloat w) => Hundredths(w.value_ == 0 ? 0 : z.value_ * 100 / w.value_);

    /// <summary>
    /// One step is a whole unit, not a hundredth: 1.05 becomes 2.05.
    /// </summary>
    public static FixedFloat operator ++(FixedFloat z) => Hundredths(z.value_ + 100);
    public static FixedFloat operator --(FixedFloat z) => Hundredths(z.value_ - 100);

    public static bool operator ==(FixedFloat a, int b) => a.value_ == b * 100;
    public static bool operator !=(FixedFloat a, int b) => a.value_ != b * 100;
    public static bool operator <(FixedFloat a, int b) => a.value_ < b * 100;
    public static bool operator >(FixedFloat a, int b) => a.value_ > b * 100;
    public static bool operator <=(FixedFloat a, int b) => a.value_ <= b * 100;
    public static bool operator >=(FixedFloat a, int b) => a.value_ >= b * 100;

    public static bool operator ==(FixedFloat a, long b) => a.value_ == b * 100;
    public static bool operator !=(FixedFloat a, long b) => a.value_ != b * 100;
    public static bool operator <(FixedFloat a, long b) => a.value_ < b * 100;
    public static bool operator >(FixedFloat a, long b) => a.value_ > b * 100;
    public static bool operator <=(FixedFloat a, long b) => a.value_ <= b * 100;
    public static bool operator >=(FixedFloat a, long b) => a.value_ >= b * 100;

    // Equality cuts the float to hundredths without the extra tenth: a number made from 0.53f does not equal 0.53f.
    public static bool operator ==(FixedFloat a, float b) => a.value_ == (long)(b * 100);
    public static bool operator !=(FixedFloat a, float b) => a.value_ != (long)(b * 100);
    /// <summary>
    /// The ordering scales the float but doesn't cut it, so what lies below a hundredth counts.
    /// </summary>
    public static bool operator <(FixedFloat a, float b) => a.value_ < b * 100;
    public static bool operator >(FixedFloat a, float b) => a.value_ > b * 100;
    public static bool operator <=(FixedFloat a, float b) => a.value_ <= b * 100;
    public static bool operator >=(FixedFloat a, float b) => a.value_ >= b * 100;

    public static bool operator ==(FixedFloat a, FixedFloat b) => a.value_ == b.value_;
    public static bool operator !=(FixedFloat a, FixedFloat b) => a.value_ != b.value_;
    public static bool operator <(FixedFloat a, FixedFloat b) => a.value_ < b.value_;
    public static bool operator >(FixedFloat a, FixedFloat b) => a.value_ > b.value_;
    public static bool operator <=(FixedFloat a, FixedFloat b) => a.value_ <= b.value_;
    public static bool operator >=(FixedFloat a, FixedFloat b) => a.value_ >= b.value_;

    public readonly void Serialize(OutputStream stream) => StreamUtil.WriteLong(stream, value_);
    public void Deserialize(InputStream stream) => value_ = StreamUtil.ReadLong(stream);

    public override bool Equals(object obj) => obj switch
    {
        int b => this == b,
        long b => this == b,
        float b => this == b,
        FixedFloat b => this == b,
        _ => false,
    };

    public override int GetHashCode() => value_.GetHashCode();

    public int CompareTo(FixedFloat obj) => value_.CompareTo(obj.value_);

    /// <summary>Whatever is no number counts as equal.</summary>
    public int CompareTo(object obj) => obj switch
    {
        int b => value_.CompareTo(b * 100),
        long b => value_.CompareTo(b * 100),
        float b => this > b ? 1 : this < b ? -1 : 0,
        FixedFloat b => CompareTo(b),
        _ => 0,
    };

    /// <summary>
    /// The sign is written apart because the whole part of -0.50 is 0 and would show none.
    /// </summary>
    public override string ToString() => $"{(value_ < 0 ? "-" : "")}{Math.Abs(value_ / 100)}.{Math.Abs(value_ % 100):00}";

    /// <summary>Behind the point stand whole hundredths: "1.5" is 1.05.</summary>
    public static FixedFloat Parse(string s)
    {
        var parts = s.Split('.');
        // Without a point the hundredths are 0. An empty part, as in "1." or ".5", makes int.Parse
        // throw.
        var number = new FixedFloat(int.Parse(parts[0]), parts.Length > 1 ? int.Parse(parts[1]) : 0);
        // "-1.05" is negative by now and is passed over. TrimStart is there because int.Parse
        // accepts leading blanks too.
        if (number.value_ > 0 && parts[0].TrimStart().StartsWith('-'))
            number.value_ = -number.value_; // "-0.50": a zero has no sign of its own
        return number;
    }

    public static bool TryParse(string s, out FixedFloat result)
    {
        // A failed parse leaves 0.00 in the result. The catch below covers text that is no number,
        // parts too large for an int, and a null string.
        result = default;
        try
        {
            result = Parse(s);
            return true;
        }
        catch (Exception e) when (e is FormatException or OverflowException or NullReferenceException)
        {
            return false;
        }
    }
}
