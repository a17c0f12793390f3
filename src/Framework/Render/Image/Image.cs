namespace vanto.nexa.ui;

/// <summary>
/// A picture. Most know only where their pixels come from and are decoded when they are first drawn; those that expire give
/// their texture back when nobody draws them for a while, and are decoded again at the next time. Any number of owners may
/// share one: only <see cref="Dispose"/> ends it.
/// </summary>
/// <remarks>
/// .Use decodes and releases, .Expiration decides when, .Load reads picture files, .Palette recolours them, .Pieces puts
/// pictures together from others, .Pixels and .Resize work on pixels, .Async makes pictures bit by bit, .Atlas moves them
/// into shared pages, .Tasks holds what is laid over a picture that was drawn offscreen. Textures belong to the UI thread;
/// calls from other threads wait for it.
/// </remarks>
public partial class Image
{
    public enum Format { Default = -1, ARGB4444 = 2, RGB24 = 3, ARGB32 = 5, RGB565 = 7 }
    public enum Filter { Default = -1, Point, Bilinear, Trilinear }

    /// <summary>What became of a picture's way into an atlas page.</summary>
    public enum Result
    {
        Success,
        Failure,

        /// <summary>The page has no room.</summary>
        Over,
    }

    public const Format DEFAULT_FORMAT = Format.ARGB32;
    public const Filter DEFAULT_FILTER = Filter.Point;

    /// <summary>Sides of a picture in a file, until it is decoded.</summary>
    const int UnknownSize = 240;

    static readonly List<Image> all_ = [];

    /// <summary>Null while the picture isn't decoded, and while its pixels are in an atlas page.</summary>
    public ITexture image_;
    public string name_ = "";
    public int width_, height_;

    /// <summary>As the owner asked. Pictures that are decoded late have 32 bits and sharp pixels all the same.</summary>
    public Format requestFormat_ = Format.Default;
    public Filter requestFilter_;

    /// <summary>The picture file in memory, and its table of pieces.</summary>
    public byte[] src_, optSrc_;

    /// <summary>Or where it is: packaged with the game, or in the pack that this record holds.</summary>
    public string file_, paletteFile_;
    public int rsId_ = -1, rcId_ = -1;

    /// <summary>Its pack keeps the picture file in memory.</summary>
    public bool useBin_;

    /// <summary>Size in drawing units, 0 = that in pixels.</summary>
    public int standardWidth_, standardHeight_;

    /// <summary>Added to the context's render queue while this is drawn.</summary>
    public int renderQueue_;

    internal readonly Graphics.RenderCache renderCache_ = new();

    /// <summary>What the texture can hold.</summary>
    internal Format textureFormat_ = DEFAULT_FORMAT;

    public Image()
    {
        lock (all_)
            all_.Add(this);
    }

    public Image(ITexture texture) : this()
    {
        image_ = texture;
        (width_, height_) = (texture.Width, texture.Height);
        if (Config.COUNT_ENABLE)
            Config.createImageArea_ += width_ * height_;
    }

    /// <param name="rgb">Colours row by row; their opacity has no say.</param>
    public Image(int[] rgb, int width, int height, Format format, Filter filterMode) : this()
    {
        (requestFormat_, requestFilter_) = (format, filterMode);
        (width_, height_) = (width, height);
        UiThread.Run(() => { image_ = MakeTexture(width, height, textureFormat_ = ToFormat(format, Format.RGB24), filterMode); });
        SetRGBPixels(0, 0, width, height, rgb, 0);
    }

    public Image(byte[] src, Format format, Filter filterMode) : this()
    {
        (requestFormat_, requestFilter_) = (format, filterMode);
        src_ = src;
        var size = GetAreaSize(src);
        (width_, height_) = (size[0], size[1]);
    }

    public Image(string file, Format format, Filter filterMode) : this(file, null, format, filterMode) { }
    public Image(string file, string paletteFile, Format format, Filter filterMode) : this(-1, -1, file, paletteFile, format, filterMode) { }

    public Image(int rsId, int rcId, string file, string paletteFile, Format format, Filter filterMode) : this()
    {
        (requestFormat_, requestFilter_) = (format, filterMode);
        (rsId_, rcId_, file_, paletteFile_) = (rsId, rcId, file, paletteFile);
        width_ = height_ = UnknownSize;
    }

    /// <summary>An empty picture to draw or write into. It lives until it is disposed.</summary>
    public static Image CreateImage(int width, int height, Format format, Filter filterMode) => (Image)UiThread.Run(() =>
    {
        format = ToFormat(format, Format.RGB24);
        var image = new Image(MakeTexture(width, height, format, filterMode))
        {
            textureFormat_ = format,
            isCreateImage_ = true,
            lockExpiration_ = true,
        };
        image.AddToSourceImages();
        return image;
    });

    /// <summary>Every picture that isn't disposed, oldest first.</summary>
    public static Image[] All
    {
        get
        {
            lock (all_)
                return [.. all_];
        }
    }

    /// <summary>The pack that made it.</summary>
    public ResourceManager Resource { get; set; }

    public bool IsDisposed { get; private set; }
    public int Width => width_;
    public int Height => height_;
    public int GetWidth() => width_;
    public int GetHeight() => height_;
    public ITexture GetImage() => image_;
    public string GetName() => name_;
    public void SetName(string name) => name_ = name;
    public void SetStandardResolution(int width, int height) => (standardWidth_, standardHeight_) = (width, height);

    /// <summary>The name with that of the pack's folder, by which atlas pages know it.</summary>
    public string GetFullName() => Resource?.GetFolderName() is { Length: > 0 } folder ? folder + "/" + name_ : name_;

    /// <summary>Null while there is none.</summary>
    public ITexture GetTexture2D() => image_ is not { IsTarget: true } ? image_
        : throw new Exception("Texture2D以外で GetTexture2D が呼び出されました。");

    public Graphics GetGraphics() => (Graphics)UiThread.Run(() => image_ == null ? null : new Graphics(this, null));

    /// <summary>How a picture of this format is drawn into.</summary>
    public static TargetFormat GetRenderTextureFormat(Format format) => format switch
    {
        Format.ARGB4444 => TargetFormat.Argb4444,
        Format.RGB565 => TargetFormat.Rgb565,
        _ => TargetFormat.Argb32,
    };

    public static bool IsAlphaFormat(Format format) => format is not (Format.RGB24 or Format.RGB565);

    /// <summary>The smallest power of two that is not below the value.</summary>
    public static int GetPowerOf2Value(int value) => value <= 1 ? value : (int)System.Numerics.BitOperations.RoundUpToPowerOf2((uint)value);

    static Format ToFormat(Format format, Format otherwise) => format == Format.Default ? otherwise : format;

    /// <summary>A texture of one colour: black where the format knows no opacity, else none.</summary>
    static ITexture MakeTexture(int width, int height, Format format, Filter filter)
    {
        var texture = Machine.Gpu.CreateTexture(width, height);
        if (!IsAlphaFormat(format))
        {
            var pixels = new int[width * height];
            Array.Fill(pixels, Graphics.BLACK);
            texture.Write(0, 0, width, height, pixels);
        }
        texture.IsSmooth = IsSmooth(filter);
        return texture;
    }

    static bool IsSmooth(Filter filter) => filter is Filter.Bilinear or Filter.Trilinear;

    public override string ToString() => "[" + name_ + "] " + base.ToString();
}
