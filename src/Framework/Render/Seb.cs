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

    // What a sprite consists of.
    public const int SP_FRAME_NO = 0;
    public const int SP_TEX_ID = 1;
    public const int SP_U = 2;
    public const int SP_V = 3;
    public const int SP_W = 4;
    public const int SP_H = 5;
    public const int SP_TRANS_X = 6;
    public const int SP_TRANS_Y = 7;
    public const int SP_REVERS_U = 8;
    public const int SP_REVERS_V = 9;
    public const int SP_BLEND = 10;
    public const int SP_COLOR = 11;
    public const int SP_END = 12;

    sbyte flip_;
    public bool IsFlipHorizontal => (flip_ & 2) != 0;
    public bool IsFlipVertical => (flip_ & 1) != 0;

    public string GetName() => null;
    public short[] GetBoundingRect(int frame) => [0, 0, 0, 0];
    public Rect GetBRect() => default;
    public Rect GetBRect(int frame) => default;
    public int GetMaxFrame() => 0;
    public int GetLayersNum() => 0;

    /// <summary>Null where the layer has nothing. The next call for the layer reuses the array.</summary>
    public int[] GetSpriteLocal(int frameNo, int lineNo) => null;
    public Image GetImage(int texId) => null;

    public static void ThisFrameRenderAnimation() { }
    public static void ResetThisFrameRender() { }
    /// <summary>Frame, texture, u, v, width, height, x, y, mirror flags, blend, colour; null where the layer is empty.</summary>
    public int[] GetSprite(int frameNo, int lineNo) => null;

    public void Draw(Graphics g, float x, float y, int frame, int layer) { }
    public void DrawRect(Graphics g, float x, float y, float width, float height, int frame, WrapModes horizontalWrap, WrapModes verticalWrap) { }
}
