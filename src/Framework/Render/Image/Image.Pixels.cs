/*
 * Reads and writes a picture's pixels as ARGB numbers or Rgba colours, singly or in blocks. Reads
 * end in GetNativePixels, which fetches a block through ReadOnUiThread, and colour writes end in
 * Write; both go to the UI thread for the texture itself. The variants around them convert colours
 * and opacity. Whether opacity survives a write depends on textureFormat_, so
 * SetTransparentEnabled sets that before it writes. Written pixels live in the texture alone:
 * after Unuse, a picture with a source is decoded from it again.
 */
namespace vanto.nexa.ui;

// Pixels in and out. Rows count from the top. What is read from a picture in an atlas page comes from the page; what is
// written goes to a texture of its own, or nowhere. Whole blocks cost little more than single pixels.
partial class Image
{
    /// <summary>This colour becomes transparent, whatever its opacity.</summary>
    int transparentColor_;

    public int TransparentColor => transparentColor_;
    public int GetTransparentColor() => transparentColor_;
    /// <summary>
    /// No pixel changes here; SetTransparentEnabled(true) applies the colour.
    /// </summary>
    public void SetTransparentColor(int color) => transparentColor_ = color;

    /// <summary>The block as ARGB numbers; null without a texture.</summary>
    public int[] GetNativePixels(int x, int y, int width, int height)
    {
        var texture = GetTexture2D();
        if (atlasRegion_ is { Valid: true } region)
        {
            // The caller counts from the picture's own corner, the page from its own. With a
            // region at (64, 32), pixel (3, 5) is read at (67, 37).
            texture = region.Atlas.imgAtlas_.GetTexture2D();
            (x, y) = (x + region.X, y + region.Y);
        }
        return texture == null ? null : ReadOnUiThread(texture, x, y, width, height);
    }

    /// <summary>
    /// The caller waits for the result and gets a new array, which it may change without touching
    /// the texture.
    /// </summary>
    static int[] ReadOnUiThread(ITexture texture, int x, int y, int width, int height) => (int[])UiThread.Run(() =>
    {
        var pixels = new int[width * height];
        texture.Read(x, y, width, height, pixels);
        return pixels;
    });

    public void SetNativePixels(int x, int y, int width, int height, int[] pixels) => Write(x, y, width, height, pixels, 0);

    void Write(int x, int y, int width, int height, int[] pixels, int off)
    {
        if (GetTexture2D() is not { } texture)
            return;
        if (!IsAlphaFormat(textureFormat_))
        {
            // The copy keeps the caller's array unchanged while opacity is forced to 255. It
            // starts with the block, so the offset must go back to 0.
            pixels = pixels.AsSpan(off, width * height).ToArray();
            off = 0;
            SetAlpha(pixels, 255);
        }
        UiThread.Run(() => texture.Write(x, y, width, height, pixels.AsSpan(off)));
    }

    /// <summary>For whoever has written pixels: the card has them already.</summary>
    public void Apply() { }

    /// <param name="pixels">Takes the block from the offset on; null makes a new array.</param>
    public int[] GetARGBPixels(int x, int y, int width, int height, int[] pixels, int off)
    {
        // Without a texture the caller's array comes back as it was, so the result is null if none
        // was given.
        if (GetNativePixels(x, y, width, height) is not { } block)
            return pixels;
        // A new array has room for the offset too: off = 10 and a block of 4 by 4 give 26 values,
        // the first 10 of them 0.
        pixels ??= new int[off + block.Length];
        block.CopyTo(pixels, off);
        return pixels;
    }

    /// <summary>The same without opacity.</summary>
    public int[] GetRGBPixels(int x, int y, int width, int height, int[] pixels, int off)
    {
        if (GetNativePixels(x, y, width, height) is not { } block)
            return pixels;
        SetAlpha(block, 255);
        pixels ??= new int[off + block.Length];
        block.CopyTo(pixels, off);
        return pixels;
    }

    public Rgba[] GetPixels(int x, int y, int width, int height, Rgba[] pixels, int off)
    {
        if (GetNativePixels(x, y, width, height) is not { } block)
            return pixels;
        pixels ??= new Rgba[off + block.Length];
        for (var i = 0; i < block.Length; i++)
            pixels[off + i] = Graphics.ArgbToColor(block[i]);
        return pixels;
    }

    public void SetARGBPixels(int x, int y, int width, int height, int[] pixels, int off) => Write(x, y, width, height, pixels, off);

    public void SetRGBPixels(int x, int y, int width, int height, int[] pixels, int off)
    {
        // SetAlpha works in place, so it gets a copy. The block arrives solid even where the
        // format has opacity.
        var block = pixels.AsSpan(off, width * height).ToArray();
        SetAlpha(block, 255);
        Write(x, y, width, height, block, 0);
    }

    /// <summary>
    /// The range copies just the block, so the converted array starts at 0. It throws when pixels
    /// ends before off + width * height.
    /// </summary>
    public void SetPixels(int x, int y, int width, int height, Rgba[] pixels, int off) =>
        Write(x, y, width, height, Array.ConvertAll(pixels[off..(off + width * height)], Graphics.ColorToArgb), 0);

    /// <summary>White without a texture.</summary>
    public int GetARGBPixel(int x, int y) => GetNativePixels(x, y, 1, 1)?[0] ?? Graphics.WHITE;
    public int GetRGBPixel(int x, int y) => GetARGBPixel(x, y) | Graphics.BLACK;
    public Rgba GetPixel(int x, int y) => Graphics.ArgbToColor(GetARGBPixel(x, y));

    /// <summary>Between whole positions the neighbours are mixed.</summary>
    public Rgba GetPixelBilinear(float x, float y)
    {
        var (left, top) = (Math.Clamp((int)x, 0, Math.Max(width_ - 1, 0)), Math.Clamp((int)y, 0, Math.Max(height_ - 1, 0)));
        // At the last column or row both neighbours are the same pixel, so the block read is 1
        // wide or high instead of 2. With a width of 10, x = 9 gives left = right = 9.
        var (right, bottom) = (Math.Min(left + 1, width_ - 1), Math.Min(top + 1, height_ - 1));
        if (GetNativePixels(left, top, right - left + 1, bottom - top + 1) is not { } block)
            return Rgba.White;
        // Takes positions in the picture and turns them into an index of the small block: in one
        // of 2 by 2, (right, bottom) is number 3.
        Rgba At(int column, int row) => Graphics.ArgbToColor(block[(row - top) * (right - left + 1) + column - left]);
        // The fraction is the weight of the right neighbour: x = 3.25 takes a quarter of column 4
        // and the rest of column 3.
        var (upper, lower) = (ColorLerpUnclamped(At(left, top), At(right, top), x - left), ColorLerpUnclamped(At(left, bottom), At(right, bottom), x - left));
        return ColorLerpUnclamped(upper, lower, y - top);
    }

    public int GetARGBPixelBilinear(float x, float y) => Graphics.ColorToArgb(GetPixelBilinear(x, y));
    public int GetRGBPixelBilinear(float x, float y) => Graphics.ColorToRgb(GetPixelBilinear(x, y));

    public void SetARGBPixel(int x, int y, int argb) => Write(x, y, 1, 1, [argb], 0);
    public void SetRGBPixel(int x, int y, int rgb) => SetARGBPixel(x, y, rgb | Graphics.BLACK);
    public void SetPixel(int x, int y, Rgba color) => SetARGBPixel(x, y, Graphics.ColorToArgb(color));

    public void Clear(int color) => Clear(0, 0, width_, height_, color);

    public void Clear(int x, int y, int width, int height, int color)
    {
        if (image_ == null)
            return;
        var pixels = new int[width * height];
        Array.Fill(pixels, color);
        Write(x, y, width, height, pixels, 0);
    }

    public void EraseColor(int color) => Clear(color);
    public void EraseColor(int r, int g, int b, int a) => EraseColor(Graphics.GetColorOfRGB(r, g, b, a));

    /// <summary>
    /// Acts on the texture that is there now. One that Use decodes later starts with
    /// DEFAULT_FILTER.
    /// </summary>
    public void SetFilterMode(Filter filterMode)
    {
        if (image_ is { } texture)
            UiThread.Run(() => { texture.IsSmooth = IsSmooth(filterMode); });
    }

    /// <param name="repeat">Beyond its edges the picture starts again.</param>
    public void SetWrapMode(bool repeat)
    {
        if (image_ is { } texture)
            UiThread.Run(() => { texture.IsRepeated = repeat; });
    }

    /// <summary>Makes all pixels of the transparent colour transparent, or the whole picture solid.</summary>
    public void SetTransparentEnabled(bool enabled)
    {
        if (image_ == null || GetARGBPixels(0, 0, width_, height_, null, 0) is not { } pixels)
            return;
        if (enabled)
        {
            // The XOR is 0 in the lower 24 bits when red, green and blue agree. For the colour
            // 0xFFFF00FF, a pixel 0x80FF00FF matches and becomes 0x00FF00FF.
            foreach (ref var pixel in pixels.AsSpan())
                if (((pixel ^ transparentColor_) & 0xFFFFFF) == 0)
                    pixel &= 0xFFFFFF;
            // A picture marked opaque now has holes. Another alpha type stays, as it allows for
            // them already.
            if (alphaType_ == ALPHATYPE_OPAQUE)
                alphaType_ = ALPHATYPE_ALPHATEST;
        }
        else
            alphaType_ = ALPHATYPE_OPAQUE;
        // Must come before Write, which would make the cleared pixels solid again under a format
        // without alpha. When disabling, that same step of Write makes the picture solid. A format
        // that already fits is kept.
        if (enabled != IsAlphaFormat(textureFormat_))
            textureFormat_ = enabled ? Format.ARGB32 : Format.RGB24;
        Write(0, 0, width_, height_, pixels, 0);
    }
}
