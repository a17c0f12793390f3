namespace vanto.nexa.ui;

partial class Graphics
{
    /// <summary>A layout that is squeezed into less width than it needs.</summary>
    public sealed class StretchArea(int x, int width, int widthMax)
    {
        public readonly int x = x, width = width, widthMax = widthMax;
        public readonly float scale = (float)width / widthMax;
    }

    static StretchArea stretchArea_;

    public static StretchArea GetStretchArea() => stretchArea_;
    public static bool IsStretchArea() => stretchArea_ != null;

    /// <summary>
    /// Where the width is below the least one, the caller lays out for the least one from 0 on, and it is drawn squeezed.
    /// </summary>
    public void BeginStretchArea(ref int x, ref int width, int widthMin)
    {
        if (width >= widthMin)
            return;
        stretchArea_ = new StretchArea(x, width, widthMin);
        PushMatrix(Matrix.ScaleTemporary(stretchArea_.scale, 1, 0, 0));
        BeginLocalCoordination(ref x);
        width = widthMin;
    }

    public void EndStretchArea()
    {
        if (stretchArea_ == null)
            return;
        EndLocalCoordination();
        PopMatrix();
        stretchArea_ = null;
    }
}
