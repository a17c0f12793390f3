namespace vanto.nexa.ui;

/// <summary>A picture that is decoded when it is first drawn.</summary>
public partial class Image
{
    public enum Format { Default = -1, ARGB4444 = 2, RGB24 = 3, ARGB32 = 5, RGB565 = 7 }
    public enum Filter { Default = -1, Point, Bilinear, Trilinear }

    // What the pixels are like decides how a batched section draws them.
    public const int ALPHATYPE_OPAQUE = 0;

    /// <summary>Each pixel is either solid or invisible.</summary>
    public const int ALPHATYPE_ALPHATEST = 1;

    /// <summary>No pixel is solid.</summary>
    public const int ALPHATYPE_TRANSPARENT = 2;

    /// <summary>Solid, with soft edges.</summary>
    public const int ALPHATYPE_OPATRANS = 3;

    /// <summary>Null while the picture isn't decoded.</summary>
    public ITexture image_;
    public string name_ = "";
    public int width_, height_;

    /// <summary>Size in drawing units, 0 = that in pixels.</summary>
    public int standardWidth_, standardHeight_;

    /// <summary>The drawn frame in which it was used last, as <see cref="Config.checkCount_"/> counts.</summary>
    public int checkCount_;
    public int alphaType_ = -1;

    /// <summary>Added to the context's render queue while this is drawn.</summary>
    public int renderQueue_;
    public ImageAtlas.AtlasRegion atlasRegion_;

    internal readonly Graphics.RenderCache renderCache_ = new();

    public Image() { }

    public Image(ITexture texture)
    {
        image_ = texture;
        (width_, height_) = (texture.Width, texture.Height);
    }

    public bool IsDisposed { get; private set; }
    public int GetWidth() => width_;
    public int GetHeight() => height_;
    public ITexture GetImage() => image_;
    public string GetName() => name_;
    public void SetName(string name) => name_ = name;
    public void SetStandardResolution(int width, int height) => (standardWidth_, standardHeight_) = (width, height);

    public int GetARGBPixel(int x, int y)
    {
        var pixel = Graphics.WHITE;
        image_?.Read(x, y, 1, 1, new Span<int>(ref pixel));
        return pixel;
    }

    public void CheckUse() { }
    public void SetExpiration(bool yes, int validateFrames) { }
    public int GetAlphaType() => alphaType_;
    public void SetAlphaType(int type) => alphaType_ = type;

    public static Image CreateImage(int width, int height, Format format, Filter filterMode) =>
        new(Machine.Gpu.CreateTexture(width, height)) { alphaType_ = IsAlphaFormat(format) ? ALPHATYPE_ALPHATEST : ALPHATYPE_OPAQUE };

    public static bool IsAlphaFormat(Format format) => format is not (Format.RGB24 or Format.RGB565);

    /// <summary>The smallest power of two that is not below the value.</summary>
    public static int GetPowerOf2Value(int value) => value <= 1 ? value : (int)System.Numerics.BitOperations.RoundUpToPowerOf2((uint)value);

    public static void UnuseExpirationImages() { }

    public void Dispose()
    {
        image_?.Dispose();
        image_ = null;
        (width_, height_) = (0, 0);
        IsDisposed = true;
        MaterialManager.GetInstance().Remove(this);
    }
}
