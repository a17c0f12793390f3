namespace vanto.nexa.ui;

partial class Graphics
{
    // One of each row; left and top is the usual choice.
    public const int ANCHOR_LEFT = 1;
    public const int ANCHOR_CENTER = 2;
    public const int ANCHOR_RIGHT = 4;
    public const int ANCHOR_TOP = 16;
    public const int ANCHOR_MIDDLE = 32;
    public const int ANCHOR_BOTTOM = 64;

    static readonly int[] anchorPosition = new int[2];
    static readonly float[] anchorPositionF = new float[2];

    /// <summary>Upper left corner {x, y} of a box that is placed at a point by its anchor. The next call reuses the array.</summary>
    public static int[] GetAnchorPosition(int x, int y, int width, int height, int anchor)
    {
        anchorPosition[0] = x - ((anchor & ANCHOR_CENTER) != 0 ? width / 2 : (anchor & ANCHOR_RIGHT) != 0 ? width : 0);
        anchorPosition[1] = y - ((anchor & ANCHOR_MIDDLE) != 0 ? height / 2 : (anchor & ANCHOR_BOTTOM) != 0 ? height : 0);
        return anchorPosition;
    }

    /// <summary>The same for parts of a unit. Halves are still cut to whole units, so that centred pictures stay on the pixel grid.</summary>
    public static float[] GetAnchorPositionF(float x, float y, float width, float height, int anchor)
    {
        anchorPositionF[0] = x - ((anchor & ANCHOR_CENTER) != 0 ? (int)(width * 0.5f) : (anchor & ANCHOR_RIGHT) != 0 ? width : 0);
        anchorPositionF[1] = y - ((anchor & ANCHOR_MIDDLE) != 0 ? (int)(height * 0.5f) : (anchor & ANCHOR_BOTTOM) != 0 ? height : 0);
        return anchorPositionF;
    }
}
