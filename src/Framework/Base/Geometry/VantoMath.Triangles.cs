namespace vanto.nexa.math;

// Circles of a triangle, as arrays of centre x, centre y and radius. Three points on one line give no usable circle.
public partial class VantoMath
{
    public static float GetTriangleArea(float ax, float ay, float bx, float by, float cx, float cy) =>
        Math.Abs((bx - ax) * (cy - ay) - (by - ay) * (cx - ax)) * 0.5f;

    public static float[] GetInscribedCircle(float ax, float ay, float bx, float by, float cx, float cy) =>
        GetInscribedCircle(ax, ay, bx, by, cx, cy, null);

    /// <summary>The circle that touches all sides from inside.</summary>
    /// <param name="vout">Receives the result; null makes a new array.</param>
    public static float[] GetInscribedCircle(float ax, float ay, float bx, float by, float cx, float cy, float[] vout) =>
        GetEscribedCircle(ax, ay, bx, by, cx, cy, -1, vout);

    public static float[] GetEscribedCircle(float ax, float ay, float bx, float by, float cx, float cy) =>
        GetEscribedCircle(ax, ay, bx, by, cx, cy, 0, null);

    public static float[] GetEscribedCircle(float ax, float ay, float bx, float by, float cx, float cy, float[] vout) =>
        GetEscribedCircle(ax, ay, bx, by, cx, cy, 0, vout);

    public static float[] GetEscribedCircle(float ax, float ay, float bx, float by, float cx, float cy, int side) =>
        GetEscribedCircle(ax, ay, bx, by, cx, cy, side, null);

    /// <summary>The circle that touches one side from outside, and the other two where they run on.</summary>
    /// <param name="side">0 ab, 1 bc, 2 ca; anything else gives the circle inside.</param>
    /// <param name="vout">Receives the result; null makes a new array.</param>
    public static float[] GetEscribedCircle(float ax, float ay, float bx, float by, float cx, float cy, int side, float[] vout)
    {
        var (a, b, c) = (GetDistance(bx, by, cx, cy), GetDistance(cx, cy, ax, ay), GetDistance(ax, ay, bx, by));
        (a, b, c) = (side == 1 ? -a : a, side == 2 ? -b : b, side == 0 ? -c : c);
        var sum = a + b + c;
        return Circle(
            (a * ax + b * bx + c * cx) / sum,
            (a * ay + b * by + c * cy) / sum,
            GetTriangleArea(ax, ay, bx, by, cx, cy) * 2 / sum,
            vout);
    }

    public static float[] GetCircumscribedCircle(float ax, float ay, float bx, float by, float cx, float cy) =>
        GetCircumscribedCircle(ax, ay, bx, by, cx, cy, null);

    /// <summary>The circle through all corners.</summary>
    /// <param name="vout">Receives the result; null makes a new array.</param>
    public static float[] GetCircumscribedCircle(float ax, float ay, float bx, float by, float cx, float cy, float[] vout)
    {
        var (a, b, c) = (GetDistance(bx, by, cx, cy), GetDistance(cx, cy, ax, ay), GetDistance(ax, ay, bx, by));
        var (a2, b2, c2) = (a * a, b * b, c * c);
        var (weightA, weightB, weightC) = (a2 * (b2 + c2 - a2), b2 * (a2 + c2 - b2), c2 * (a2 + b2 - c2));
        var area = GetTriangleArea(ax, ay, bx, by, cx, cy);
        var scale = 16 * area * area;
        return Circle(
            (weightA * ax + weightB * bx + weightC * cx) / scale,
            (weightA * ay + weightB * by + weightC * cy) / scale,
            a * b * c / (4 * area),
            vout);
    }

    static float[] Circle(float x, float y, float radius, float[] vout)
    {
        vout ??= new float[3];
        (vout[0], vout[1], vout[2]) = (x, y, radius);
        return vout;
    }
}
