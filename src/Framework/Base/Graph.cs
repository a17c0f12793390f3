namespace vanto.nexa.graph;

/// <summary>Curves from one value to another.</summary>
public static partial class Graph
{
    public static int Easing(int v0, int v1, int length, int frame, int edging) => (int)Easing((float)v0, v1, length, frame, edging);

    public static float Easing(float v0, float v1, int length, int frame, int edging) =>
        frame < 0 ? v0 : frame >= length ? v1 : v0 + (v1 - v0) * frame / length;
}
