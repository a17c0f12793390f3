namespace vanto.nexa.ui;

// A picture may be put together from pieces of others: cells of a grid, or sub-images that a table lists.
partial class Image
{
    public const int OPT_REF = 0;
    public const int OPT_X = 1;
    public const int OPT_Y = 2;
    public const int OPT_SRCX = 3;
    public const int OPT_SRCY = 4;
    public const int OPT_SRCW = 5;
    public const int OPT_SRCH = 6;

    /// <summary>Pieces that a cell or sub-image may have; 0 = the picture is whole.</summary>
    public int optimizePass_;
    public int optimizeWidthNum_, optimizeHeightNum_;
    public short optimizeBlockWidth_, optimizeBlockHeight_;

    /// <summary>Rectangles of the sub-images; null: the picture is a grid.</summary>
    public sbyte[] optimizeSeb_;
    public sbyte[] optimizeAccess_;
    public short[] optimizeAccessL_;

    /// <summary>The pictures that pieces come from.</summary>
    public Image[] images_;

    public int[] GetOptimize(int bx, int by, int passIndex) => null;
    public int[] GetOptimize(sbyte access) => null;
    public int[] GetOptimize(short access) => null;
    public int[] GetOptimizeSeb(int index) => [0, 0, 0, 0];
}
