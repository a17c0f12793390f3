using System.Numerics;

namespace game;

// From one range to another. Either range may run downward. Products come first and divisions cut toward zero: prices,
// animations and saved values rely on it.
partial class GameUtil
{
    static readonly int[][] PARAMEVA_DATA = [[500, 600], [1000, 700], [3000, 800], [9999, 900], [99999, 1000]];

    /// <param name="ch_limit">Outside the first range the ends of the second hold; else the line goes on.</param>
    public static int RateConvert(int x, int c1min, int c1max, int c2min, int c2max, bool ch_limit) =>
        Convert(x, c1min, c1max, c2min, c2max, ch_limit);

    /// <inheritdoc cref="RateConvert(int, int, int, int, int, bool)"/>
    public static long RateConvert(long x, long c1min, long c1max, long c2min, long c2max, bool ch_limit) =>
        Convert(x, c1min, c1max, c2min, c2max, ch_limit);

    /// <inheritdoc cref="RateConvert(int, int, int, int, int, bool)"/>
    public static float RateConvert(float x, float c1min, float c1max, float c2min, float c2max, bool ch_limit) =>
        Convert(x, c1min, c1max, c2min, c2max, ch_limit);

    static T Convert<T>(T x, T c1min, T c1max, T c2min, T c2max, bool limit) where T : struct, INumber<T>
    {
        if (c1min == c1max || limit && IsBefore(x, c1min, c1max))
            return c2min;
        if (limit && IsBefore(x, c1max, c1min))
            return c2max;
        return c2min + (x - c1min) * (c2max - c2min) / (c1max - c1min);
    }

    /// <summary>Beyond <paramref name="end"/>, seen from the other end.</summary>
    static bool IsBefore<T>(T x, T end, T other) where T : struct, INumber<T> => end < other ? x < end : x > end;

    /// <summary>Gives each whole number of the second range an equal share of the first.</summary>
    public static int RateConvertArea(int x, int c1min, int c1max, int c2min, int c2max, bool ch_limit)
    {
        if (c1min == c1max || ch_limit && IsBefore(x, c1min, c1max))
            return c2min;
        if (ch_limit && IsBefore(x, c1max, c1min))
            return c2max;
        return Math.Min(c2min + (x - c1min) * (c2max - c2min + 1) / (c1max - c1min), c2max);
    }

    /// <summary>A number that counts up to its new value, small steps sooner than the time allows.</summary>
    public static int RateConvert_countAnime(int x, int c1min, int c1max, int c2min, int c2max, bool ch_limit)
    {
        if (c1min == c1max || ch_limit && IsBefore(x, c1min, c1max))
            return c2min;
        if (ch_limit && IsBefore(x, c1max, c1min))
            return c2max;
        var start = c2min + Math.Sign(c2max - c2min);
        if (start == c2max)
            return c2min;
        var end = c1min < c1max ? AppData.Clamp(c1min + 3 * (c2max - start), c1min, c1max) : c1max;
        if (end == c1min)
            return c2min;
        return Convert(x, c1min, end, start, c2max, true);
    }

    /// <summary>A parameter of any size as a mark up to 1000 and a little more.</summary>
    public static int Get_paramConvertEva(int value)
    {
        var upper = Array.FindIndex(PARAMEVA_DATA, point => point[0] > value);
        if (upper < 0)
            upper = PARAMEVA_DATA.Length - 1;
        var (x, y) = upper == 0 ? (0, 0) : (PARAMEVA_DATA[upper - 1][0], PARAMEVA_DATA[upper - 1][1]);
        return (int)(y + (value - x) * (float)(PARAMEVA_DATA[upper][1] - y) / (PARAMEVA_DATA[upper][0] - x));
    }

    public static int ConvertGameEva(int param) => param switch
    {
        < 0 => 0,
        < 256 => param * 80 / 256,
        <= 1000 => (param * 20 - 5120) / 744 + 80,
        _ => 100,
    };

    // The two parts of X when it is split in the ratio a2 : b2.
    public static float RateChA(float a2, float b2, float X) => a2 + b2 == 0 ? 0 : a2 * X / (a2 + b2);
    public static float RateChB(float a2, float b2, float X) => a2 + b2 == 0 ? 0 : b2 * X / (a2 + b2);
}
