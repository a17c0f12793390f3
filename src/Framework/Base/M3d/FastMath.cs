namespace vanto.nexa.m3d4.util3d;

/// <summary>Single-precision maths. All angles are in degrees.</summary>
public static class FastMath
{
    /// <summary>Steps of the fixed-point form in 1.0.</summary>
    const int InnerUnit = 4096;

    public static float Abs(float a) => a < 0 ? -a : a;
    public static float Add(float x, float y) => x + y;
    public static float Sub(float x, float y) => x - y;
    public static float Mul(float x, float y) => x * y;
    public static float Div(float x, float y) => x / y;
    public static float Sqrt(float x) => MathF.Sqrt(x);

    // In double precision and only then rounded: shots and paths of old saves must land on the same spot.
    public static float Sin(float a) => (float)Math.Sin(ToRadians(a));
    public static float Cos(float a) => (float)Math.Cos(ToRadians(a));
    public static float Tan(float a) => float.IsFinite(a) ? (float)Math.Tan(ToRadians(a)) : 0;

    public static float Asin(float a)
    {
        if (float.IsNaN(a))
            throw new ArgumentException("Not a number.", nameof(a));
        if (a < -1 || a > 1)
            throw new ArithmeticException($"asin OutOfRange:{a} / [-1, 1]");
        return (float)ToDegrees(Math.Asin(a));
    }

    public static float Acos(float a) => (float)ToDegrees(Math.Acos(a));
    public static float Atan(float a) => (float)ToDegrees(Math.Atan(a));

    /// <summary>Direction, 0 to 180, of the line through (a, b), whichever way the vector points along it.</summary>
    public static float Atan2(float a, float b)
    {
        var angle = (float)ToDegrees(Math.Atan2(b, a));
        return b < 0 ? angle + 180 : angle;
    }

    public static int FloatToInnerInt(float v)
    {
        var inner = v * InnerUnit;
        if (float.IsInfinity(v) || Math.Abs(inner) > 2147483648f)
            throw new ArgumentException($"{v} does not fit the fixed-point form.", nameof(v));
        return (int)inner;
    }

    public static float InnerIntToFloat(int v) => (float)v / InnerUnit;

    static double ToRadians(double degrees) => degrees * Math.PI / 180;
    static double ToDegrees(double radians) => radians * 180 / Math.PI;
}
