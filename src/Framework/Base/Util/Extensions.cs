namespace vanto.nexa.util;

public static class Extensions
{
    /// <summary>What stands behind the point, with the sign of the whole number.</summary>
    public static float GetDecimals(this float v) => v - MathF.Truncate(v);
    public static double GetDecimals(this double v) => v - Math.Truncate(v);

    /// <summary>Digits in columns for the overlays: cut off, not rounded.</summary>
    /// <param name="figures">Width of the part before the point.</param>
    public static string ToString(this double v, int figures, int decimals)
    {
        var whole = (v is < 0 and > -1 ? "-" : "") + JLong.ToString((long)v);
        var text = StringUtil.FormatString(whole, figures);
        if (decimals < 1)
            return text;
        var fraction = (long)(Math.Abs(v.GetDecimals()) * Math.Pow(10, decimals));
        return text + "." + StringUtil.FormatString(fraction, decimals, '0');
    }

    public static string ToString(this float v, int figures, int decimals) => ((double)v).ToString(figures, decimals);
}
