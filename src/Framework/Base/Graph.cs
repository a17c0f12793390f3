namespace vanto.nexa.graph;

/// <summary>Curves of movements, counters and levels.</summary>
public class Graph
{
    /// <summary>A point of the curve from (x1, y1) to (x3, y3) that (x2, y2) pulls to itself.</summary>
    /// <param name="t">How far along, 0 to 4096.</param>
    /// <param name="result">Receives x and y; null makes a new array.</param>
    public static int[] Bezier(int x1, int y1, int x2, int y2, int x3, int y3, int t, int[] result)
    {
        result ??= new int[2];
        result[0] = Bezier(x1, x2, x3, t);
        result[1] = Bezier(y1, y2, y3, t);
        return result;
    }

    /// <summary>x or y of the same curve.</summary>
    public static int Bezier(long v1, long v2, long v3, long t)
    {
        var d = 4096 - t;
        return (int)((d * d * v1 + 2 * t * d * v2 + t * t * v3) / (4096 * 4096));
    }

    /// <inheritdoc cref="Bezier(int, int, int, int, int, int, int, int[])"/>
    public static float[] BezierF(float x1, float y1, float x2, float y2, float x3, float y3, int t, float[] result)
    {
        result ??= new float[2];
        result[0] = BezierF(x1, x2, x3, t);
        result[1] = BezierF(y1, y2, y3, t);
        return result;
    }

    static float BezierF(float v1, float v2, float v3, float t)
    {
        var d = 4096 - t;
        return (v3 * t * t + ((v2 + v2) * t * d + d * v1 * d)) * (1f / (4096 * 4096));
    }

    /// <summary>Starts fast and slows down evenly. The last frame stays one step short of <paramref name="v2"/>.</summary>
    public static int Lerp(int v1, int v2, int length, int frame)
    {
        const long One = 100000000;
        long f = Math.Min(frame, length - 1);
        var value = v1 * One;
        if (f >= 1)
        {
            var steps = length * (length + 1) / 2;
            var step = steps == 0 ? 0 : ((long)v2 - v1) * One / steps;
            value += step * (f * length - f * (f - 1) / 2);
        }
        return (int)(value / One);
    }

    /// <summary>The value at a frame on the way from v0 to v1, which never leaves the two.</summary>
    /// <param name="edging">0 moves evenly; above 0 it runs ahead in the middle, below 0 it lags behind, by edging / 314 of the way.</param>
    public static int Easing(int v0, int v1, int length, int frame, int edging)
    {
        if (frame < 0)
            return v0;
        if (frame >= length)
            return v1;
        var value = (int)(Progress(length, frame, edging) * (v1 - v0) + v0);
        return Math.Clamp(value, Math.Min(v0, v1), Math.Max(v0, v1));
    }

    /// <inheritdoc cref="Easing(int, int, int, int, int)"/>
    public static long Easing(long v0, long v1, long length, long frame, int edging)
    {
        if (frame < 0)
            return v0;
        if (frame >= length)
            return v1;
        var value = (long)(Progress(length, frame, edging) * (v1 - v0) + v0);
        return Math.Clamp(value, Math.Min(v0, v1), Math.Max(v0, v1));
    }

    /// <inheritdoc cref="Easing(int, int, int, int, int)"/>
    public static float Easing(float v0, float v1, float length, float frame, float edging)
    {
        if (frame < 0)
            return v0;
        if (frame >= length)
            return v1;
        var value = Progress(length, frame, edging) * (v1 - v0) + v0;
        return Math.Clamp(value, Math.Min(v0, v1), Math.Max(v0, v1));
    }

    // Single precision in this order: level tables and saved games were made with it.
    static float Progress(float length, float frame, float edging)
    {
        const float Pi = 3.1415927f;
        var t = frame / length;
        return t + edging / 314.15927f * FastMath.Sin(t * Pi * 180 / Pi);
    }
}
