/*
 * Limits numbers to a range, counts their digits and writes them as text, as static helpers that
 * need no instance of the hub and keep no state between calls. Clamp goes through ClampMax first
 * and ClampMin second, and the overloads for int, long and float repeat that order, so they must
 * be changed together. CommaSeparate takes its separator and minus sign from the current culture,
 * and zero still gives one digit.
 */
namespace main;

partial class AppData
{
    // When the limits cross, the lower one wins.
    public static int Clamp(int val, int min, int max) => ClampMin(ClampMax(val, max), min);
    /// <summary>
    /// The limit named min is applied last, so it wins even when it is the greater number: Clamp(5,
    /// 10, 3) is first cut to 3, then raised to 10. Nothing is thrown for crossed limits, unlike
    /// Math.Clamp.
    /// </summary>
    public static long Clamp(long val, long min, long max) => ClampMin(ClampMax(val, max), min);
    /// <summary>
    /// NaN passes through, as Math.Min and Math.Max both return it. One float argument is enough to
    /// choose this overload, and whole numbers beyond 2^24 may then be rounded.
    /// </summary>
    public static float Clamp(float val, float min, float max) => ClampMin(ClampMax(val, max), min);
    /// <summary>
    /// The limit is the least result allowed, hence Max: ClampMin(-3, 0) gives 0.
    /// </summary>
    public static int ClampMin(int val, int min) => Math.Max(val, min);
    public static long ClampMin(long val, long min) => Math.Max(val, min);
    public static float ClampMin(float val, float min) => Math.Max(val, min);
    /// <summary>
    /// The limit is the greatest result allowed, hence Min: ClampMax(12, 9) gives 9.
    /// </summary>
    public static int ClampMax(int val, int max) => Math.Min(val, max);
    public static long ClampMax(long val, long max) => Math.Min(val, max);
    public static float ClampMax(float val, float max) => Math.Min(val, max);
    public static int Max(int a, int b) => Math.Max(a, b);
    public static int Min(int a, int b) => Math.Min(a, b);

    /// <summary>Digits in groups of three.</summary>
    public static string CommaSeparate(long value) => value.ToString("#,0");

    /// <summary>How many digits the number has, without its sign.</summary>
    public static int GetFig(long value)
    {
        // Starts at 1 because zero, too, has one digit.
        var digits = 1;
        // Divides before it tests, so the last digit is already counted above. Division truncates
        // towards zero, so negative numbers end as well: -250 becomes -25, -2, 0 and gives 3.
        // Without a call to Math.Abs, even long.MinValue can't overflow.
        while ((value /= 10) != 0)
            digits++;
        return digits;
    }

    // Numbers from digit pictures. Anchor: 1 left, 2 centre, 4 right. seb: the set of digits.
    public void DrawNumImage(Graphics g, int seb, string header, long value, string footer, int x, int y, int padding, int anchor) { }
    public void DrawNumImage(Graphics g, int seb, string header, long value, string footer, int x, int y, int padding) { }
    public void DrawNumImage(Graphics g, int seb, string header, long value, string footer, int x, int y) { }
    public void DrawNumImage(Graphics g, int seb, long value, int x, int y, int padding, int anchor) { }
    public void DrawNumImage(Graphics g, int seb, long value, int x, int y) { }
    public void DrawNumImageComma(Graphics g, int seb, long in_value, int x, int y, int padding, int comma_padding, int anchor) { }
    public void Draw_money(Graphics g, int x, int y, long value, int seb, int anchor, int padding) { }
    public void Draw_plusMoney(Graphics g, int x, int y, long value, int seb, int anchor, int padding) { }
    public void Draw_minusMoney(Graphics g, int x, int y, long value, int seb, int anchor) { }
    public void Draw_minusValue(Graphics g, int x, int y, long value, int sebId, int anchor, int padding, int signSebF) { }
    public void Draw_plusValue(Graphics g, int x, int y, long value, int sebId, int anchor, int padding, int signSebF) { }
    public void Draw_multiValue(Graphics g, int ox, int oy, long value, int sebId, int signSebF, int padding, int anchor) { }
    public void Draw_signValue(Graphics g, int ox, int oy, long value, int sebId, int signSebF, int padding, int anchor, bool isSignFront) { }
    public void Draw_multiValue_old(Graphics g, int x, int y, long value, int seb) { }
    public void Draw_divValue_new(Graphics g, int ox, int oy, int value1, int value2, int seb1, int seb2, int ma, int anchor, int signSebF) { }
    public void Draw_researchPoint(Graphics g, int x, int y, int researchPointId, long value, int seb, int anchor, int padding) { }
    public void Draw_count(Graphics g, int x, int y, long value, int seb) { }
    public void Draw_point(Graphics g, int x, int y, long value, int seb, int anchor) { }
    public void Draw_score(Graphics g, int x, int y, long value, int sebId, int anchor, int padding) { }
    public void Draw_plus(Graphics g, int x, int y, int num, int sebId, int padding, int anchor, int sebF) { }
    public void Draw_star(Graphics g, int ox, int oy, int starNum, int starMax, int anchor, bool isMini) { }

    /// <param name="value_multi10">In tenths.</param>
    public void DrawNumImage_decimal_sign(Graphics g, int sebId, int value_multi10, int ox, int oy, long padding, int anchor, bool isMinus) { }
    public void DrawNumImage_decimalMoney(Graphics g, int sebId, int value_multi10, int ox, int oy, int padding, int anchor) { }
}
