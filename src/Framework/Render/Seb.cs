namespace vanto.nexa.ui;

/// <summary>A set of sprites with its animation.</summary>
public partial class Seb
{
    public enum WrapModes
    {
        Repeat,
        Magnify,
        Scale,
        Ratio,
        Clamp,
    }

    sbyte flip_;
    public bool IsFlipHorizontal => (flip_ & 2) != 0;
    public bool IsFlipVertical => (flip_ & 1) != 0;

    public string GetName() => null;
    public short[] GetBoundingRect(int frame) => [0, 0, 0, 0];

    public static void ThisFrameRenderAnimation() { }
    public static void ResetThisFrameRender() { }
    /// <summary>Frame, texture, u, v, width, height, x, y, mirror flags, blend, colour; null where the layer is empty.</summary>
    public int[] GetSprite(int frameNo, int lineNo) => null;

    public void Draw(Graphics g, float x, float y, int frame, int layer) { }
    public void DrawRect(Graphics g, float x, float y, float width, float height, int frame, WrapModes horizontalWrap, WrapModes verticalWrap) { }
}
