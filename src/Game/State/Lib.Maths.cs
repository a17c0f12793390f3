/*
 * Does small static arithmetic: comparisons and sums picked by a number, ratios, page counts, a
 * curve, distances and angles. Comp and Col turn an operator number from data into a calculation.
 * The divisions on whole numbers cut toward zero, so products are taken first, and Col, GetPageMax
 * and GetRatio answer with a fixed value before a zero divisor is reached. The sine table is
 * filled with the type's static fields, so Sin and Cos need no setup call.
 */
namespace ext.util;

partial class Lib
{
    // Comparisons and sums by number, as tables write them.
    public const int COMPARA_OVER_UP = 0;
    /// <summary>
    /// The words describe the second number as seen from the first: "over" holds when num2 is at
    /// least num1.
    /// </summary>
    public const int COMPARA_OVER = 1;
    public const int COMPARA_UNDER = 2;
    public const int COMPARA_LESS = 3;
    public const int COMPARA_EQUAL = 4;
    public const int COMPARA_NOT_EQUAL = 5;
    public const int COL_RND = 0;
    public const int COL_ADD = 1;
    public const int COL_SUB = 2;
    public const int COL_MUL = 3;
    public const int COL_DIV = 4;
    public const int COL_MOD = 5;

    /// <summary>
    /// Indexed by the COMPARA_ numbers, so its order must match them and the cases in Comp.
    /// </summary>
    public static readonly string[] COMPARA_LIST = ["<", "<=", ">=", ">", "==", "!="];

    /// <summary>Ten thousand times the sine of 0 to 90 degrees.</summary>
    static readonly int[] sin_angle = [.. Enumerable.Range(0, 91).Select(angle => (int)(Math.Sin(angle * Math.PI / 180) * 10000 + 0.5))];

    public static bool Comp(long num1, int sign, long num2) => sign switch
    {
        COMPARA_OVER_UP => num1 < num2,
        COMPARA_OVER => num1 <= num2,
        COMPARA_UNDER => num1 >= num2,
        COMPARA_LESS => num1 > num2,
        COMPARA_EQUAL => num1 == num2,
        COMPARA_NOT_EQUAL => num1 != num2,
        _ => false,
    };

    public static int Col(int ope, int original, int value)
    {
        // "or" belongs to the pattern, so the zero test covers both division and remainder.
        if (value == 0 && ope is COL_DIV or COL_MOD)
        {
            Log(ope == COL_DIV ? "----- Warning : Lib.col() COL_DIV -----" : "----- Warning Lib.col() COL_MOD -----");
            return 0;
        }
        // COL_RND ignores the original value; an unknown operation returns it unchanged.
        return ope switch
        {
            COL_RND => Random(value),
            COL_ADD => original + value,
            COL_SUB => original - value,
            COL_MUL => original * value,
            COL_DIV => original / value,
            COL_MOD => original % value,
            _ => original,
        };
    }

    /// <summary>
    /// The exponent comes first: Pow(3, 2) is 8. A negative exponent returns the value itself.
    /// </summary>
    public static int Pow(int loop, int value) => loop < 0 ? value : GameUtil.Pow(value, loop);

    /// <param name="t">4096 at the end.</param>
    public static int Bezier(long x1, long x2, long x3, int t)
    {
        long done = Math.Clamp(t, 0, 4096), rest = 4096 - done;
        // The three weights add up to 4096 * 4096 = 1 << 24, which the division removes. With 0,
        // 100, 0 and t = 2048 the result is 50.
        return (int)((x3 * done * done + rest * (x1 * rest + 2 * x2 * done)) / (1 << 24));
    }

    public static int GetLvParam(int lv, int lvMax, int def, int max) => lv < 2 ? def : def + (max - def) * (lv - 1) / lvMax;
    /// <summary>
    /// Rounds up, and an empty list still has one page: 21 entries at 10 a page give 3.
    /// </summary>
    public static int GetPageMax(int size, int onePageMax) => size < 1 || onePageMax < 1 ? 1 : (size + onePageMax - 1) / onePageMax;

    // Percent, or so many parts.
    public static int GetRatio(long now, long max) => now < 1 || max < 1 ? 0 : (int)Math.Clamp(now * 100 / max, 0, 100);
    /// <summary>
    /// Fractions are dropped before the division, so a value of 0.9 counts as 0.
    /// </summary>
    public static int GetRatio(double now, double max) => GetRatio((long)now, (long)max);

    public static int GetRatio(long now, long max, int range)
    {
        if (now < 1 || max < 1 || range < 1)
            return 0;
        var ratio = now * range / max;
        return ratio > range / 100 * 100 ? range : (int)Math.Max(ratio, 0);
    }

    public static int GetRatio(double now, double max, int range) => GetRatio((long)now, (long)max, range);

    public static int GetNumWidth(long num) => AppData.GetFig(num);

    /// <summary>The square of the distance.</summary>
    public static long Length(long x1, long y1, long x2, long y2) => (x1 - x2) * (x1 - x2) + (y1 - y2) * (y1 - y2);

    /// <inheritdoc cref="Length(long, long, long, long)"/>
    public static float Length(float x1, float y1, float x2, float y2) => (x1 - x2) * (x1 - x2) + (y1 - y2) * (y1 - y2);

    /// <summary>
    /// All four edges count as inside, so a width of 10 accepts 11 whole x values.
    /// </summary>
    public static bool CheckHitPointRect2(int x, int y, int rcx, int rcy, int rcw, int rch) =>
        rcx <= x && x <= rcx + rcw && rcy <= y && y <= rcy + rch;

    public static bool BitCheck(long value, long bit) => BitUtil.Check(value, bit);
    public static int BitON(int value, int bit) => BitUtil.On(value, bit);
    public static int BitOFF(int value, int bit) => BitUtil.Off(value, bit);

    public static float Sin(int angle)
    {
        // Brings a negative angle into 1 to 360: -30 becomes 330.
        if (angle < 0)
            angle = 360 - -angle % 360;
        var k = angle % 180;
        // The second quarter mirrors the first: 330 leaves k = 150, which reads entry 30, and the
        // odd half turn makes it -0.5.
        var value = sin_angle[k > 90 ? 180 - k : k] / 10000f;
        return angle / 180 % 2 == 1 ? -value : value;
    }

    public static float Cos(int angle) => Sin(angle + 90);

    /// <summary>0 points to +y.</summary>
    public static double GetDegree(double x, double y, double x2, double y2) => Math.Atan2(x2 - x, y2 - y) * 180 / Math.PI;
}
