namespace vanto.nexa.ui;

/// <summary>
/// A sprite set: layers that lie over each other, each with a sprite for every frame of the animation. A sprite cuts a
/// rectangle out of one of the pack's pictures, or is a coloured shape, or a mark for the depth of what follows.
/// </summary>
/// <remarks>Frame numbers from 10000 on mean the same frame seen in a mirror.</remarks>
public partial class Seb : IDisposable
{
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

    /// <summary>0 none, 1 translucent, 2 added, 3 subtracted.</summary>
    public const int SP_BLEND = 10;

    /// <summary>ARGB. Its alpha is also the ratio of the blend.</summary>
    public const int SP_COLOR = 11;
    public const int SP_END = 12;

    // Texture numbers below 0.
    public const int TEXID_NONE = -1;
    public const int TEXID_FRECT = -2;
    public const int TEXID_RECT = -3;
    public const int TEXID_LINE = -4;

    /// <summary>Two lines on the ground: from (x, y) by (u, v) and by (w, h).</summary>
    public const int TEXID_HIDELINE = -8;

    /// <summary>A point on the ground.</summary>
    public const int TEXID_HIDERECT = -9;

    const int MIRRORED = 10000;

    string name_ = "";
    int currentFrame_, maxFrame_;
    sbyte flip_;

    /// <summary>The pack it belongs to; its pictures are those that the sprites are cut from.</summary>
    public ResourceManager Resource { get; set; }

    /// <summary>Shows every picture the other way round, in its place.</summary>
    public bool Flip { get; set; }

    public Seb(byte[] data)
    {
        using var stream = new ByteArrayInputStream(data);
        _load(stream);
    }

    public Seb(InputStream stream) => _load(stream);

    /// <summary>A set with the same sprites and an animation and mirror state of its own.</summary>
    public Seb(Seb other)
    {
        (name_, maxFrame_, Resource) = (other.name_, other.maxFrame_, other.Resource);
        (layerHeads_, spriteFrames_, spriteBuffer_, spritesBufferEx_) = (other.layerHeads_, other.spriteFrames_, other.spriteBuffer_, other.spritesBufferEx_);
        (boundingRects_, boundingRectsEx_, boundingRect_) = (other.boundingRects_, other.boundingRectsEx_, other.boundingRect_);
        (pixelBoundingRects_, pixelBoundingRect_) = (other.pixelBoundingRects_, other.pixelBoundingRect_);
        threadLocal_ = new WorkValue(GetLayersNum());
    }

    public void Dispose()
    {
        currentFrame_ = maxFrame_ = 0;
        cache_ = null;
        pixelBoundingRects_ = null;
        layerHeads_ = [];
        spriteFrames_ = null;
        spriteBuffer_ = null;
        spritesBufferEx_ = null;
        depthInfoList_ = null;
    }

    public string GetName() => name_;
    public void SetName(string name) => name_ = name;
    public override string ToString() => "[" + name_ + "] " + base.ToString();

    public int GetCurFrame() => currentFrame_;
    public void SetCurFrame(int frame) => currentFrame_ = frame;
    public int GetMaxFrame() => maxFrame_;
    public int Length => maxFrame_;
    public int GetLayersNum() => layerHeads_.Length;

    public ResourceManager GetManager() => Resource;
    public Image[] img => Resource?.img;
    public Image GetImage(int texId) => Resource?.GetImage(texId);

    public bool IsFlipHorizontal => (flip_ & 2) != 0;
    public bool IsFlipVertical => (flip_ & 1) != 0;

    /// <summary>Mirrors the whole set, left-right or top-bottom, around the point it is drawn at.</summary>
    public void Reverse(bool u, bool v)
    {
        flip_ = (sbyte)((u ? 2 : 0) + (v ? 1 : 0));
        ClearCache();
    }

    public static int GetRemoveFlipFrame(int frame) => frame % MIRRORED;
    public static bool IsFlipFrame(int frame) => frame >= MIRRORED;
    public static int GetFlipFrame(int frame, bool flip) => frame % MIRRORED + (flip ? MIRRORED : 0);

    /// <summary>Where the left edge lies in the mirror. An odd width turns around the middle of pixel 0.</summary>
    static short Mirror(int start, int size) => (short)(-2 * ((short)size / 2) - start);

    // Clipping is up to the drawing context.
    public void SetClip(int x, int y, int width, int height) { }
    public int[] GetClip() => null;
    public void ClearClip() { }
}
