/*
 * Scales pictures and bare textures by computing new pixels in memory and writing them to a new
 * texture. The instance method Resize swaps the picture's own texture and keeps its size and the
 * pixel counts in step, while ThreadedScale returns the new texture to its caller. Both read on
 * the UI thread, let Scale compute outside it if the caller is on another thread, and return to it
 * for the swap. Scale fills each row with PointScale or BilinearScale.
 */
namespace vanto.nexa.ui;

partial class Image
{
    /// <param name="scaleRatio">Percent.</param>
    public void Resize(float scaleRatio) => Resize((int)(width_ * scaleRatio / 100), (int)(height_ * scaleRatio / 100));
    public void Resize(int width, int height) => Resize(width, height, 0, 0, width_, height_);

    /// <summary>The picture becomes a part of itself in another size.</summary>
    public void Resize(int width, int height, int srcX, int srcY, int srcWidth, int srcHeight)
    {
        if (atlasRegion_ != null)
            throw new Exception("アトラス化されています");
        if (GetNativePixels(srcX, srcY, srcWidth, srcHeight) is not { } pixels)
            return;
        pixels = Scale(pixels, srcWidth, srcHeight, width, height, false);
        UiThread.Run(() =>
        {
            // The old texture goes last, since its smoothing is still read and it stays in place
            // if creating the new one throws.
            var old = image_;
            image_ = Machine.Gpu.CreateTexture(width, height);
            image_.IsSmooth = old.IsSmooth;
            image_.Write(0, 0, width, height, pixels);
            old.Dispose();
        });
        // Needs the old width_ and height_, so it runs before they change: from 100 by 50 to 50 by
        // 25 adds 1250 - 5000 = -3750.
        if (Config.COUNT_ENABLE)
            Config.createImageArea_ += width * height - width_ * height_;
        (width_, height_) = (width, height);
        if (countedPixels > 0)
        {
            // The total moves by the difference, so that countedPixels remains this picture's
            // share of it.
            sourceImagePixels_ += width * height - countedPixels;
            countedPixels = width * height;
        }
    }

    /// <summary>A texture with the same picture in another size takes the place of this one, which is disposed.</summary>
    public static ITexture ThreadedScale(ITexture texture, int newWidth, int newHeight, bool useBilinear)
    {
        var pixels = Scale(ReadOnUiThread(texture, 0, 0, texture.Width, texture.Height), texture.Width, texture.Height, newWidth, newHeight, useBilinear);
        return (ITexture)UiThread.Run(() =>
        {
            var scaled = Machine.Gpu.CreateTexture(newWidth, newHeight);
            scaled.Write(0, 0, newWidth, newHeight, pixels);
            (scaled.IsSmooth, scaled.IsRepeated) = (texture.IsSmooth, texture.IsRepeated);
            texture.Dispose();
            return scaled;
        });
    }

    /// <inheritdoc cref="ThreadedScale"/>
    public static ITexture Resize(ITexture texture, int newWidth, int newHeight, Filter filterMode) =>
        ThreadedScale(texture, newWidth, newHeight, filterMode != Filter.Point);

    /// <summary>All processors share the rows.</summary>
    static int[] Scale(int[] pixels, int width, int height, int newWidth, int newHeight, bool isBilinear)
    {
        var scaled = new int[newWidth * newHeight];
        // Each pass writes just its own row and only reads pixels, so no lock is needed.
        Parallel.For(0, newHeight, y =>
        {
            var row = scaled.AsSpan(y * newWidth, newWidth);
            // Both ways stay inside the source. From 5 rows to 8, row 7 mixes around 4 / 8 * 7 =
            // 3.5, or takes row 5 * 7 / 8 = 4 whole.
            if (isBilinear)
                BilinearScale(pixels, width, height, (float)(height - 1) / newHeight * y, row);
            else
                PointScale(pixels.AsSpan((int)((long)height * y / newHeight) * width, width), row);
        });
        return scaled;
    }

    static void PointScale(ReadOnlySpan<int> source, Span<int> row)
    {
        // Whole-number division repeats or skips pixels: 3 stretched to 6 gives 0, 0, 1, 1, 2, 2.
        // The long keeps the product from overflowing.
        for (var x = 0; x < row.Length; x++)
            row[x] = source[(int)((long)source.Length * x / row.Length)];
    }

    static void BilinearScale(int[] pixels, int width, int height, float y, Span<int> row)
    {
        var upper = pixels.AsSpan((int)y * width, width);
        // Below the last row there is none, so it is mixed with itself; this also covers a source
        // one row high.
        var lower = pixels.AsSpan(Math.Min((int)y + 1, height - 1) * width, width);
        var ratio = (float)(width - 1) / row.Length;
        for (var i = 0; i < row.Length; i++)
        {
            var x = ratio * i;
            var (left, right) = ((int)x, Math.Min((int)x + 1, width - 1));
            row[i] = Graphics.ColorToArgb(ColorLerpUnclamped(
                ColorLerpUnclamped(Graphics.ArgbToColor(upper[left]), Graphics.ArgbToColor(upper[right]), x - left),
                ColorLerpUnclamped(Graphics.ArgbToColor(lower[left]), Graphics.ArgbToColor(lower[right]), x - left),
                y - (int)y));
        }
    }

    /// <summary>
    /// A t of 0 gives c1 and 1 gives c2; beyond that range the result runs past them. Opacity is
    /// mixed like the colours.
    /// </summary>
    public static Rgba ColorLerpUnclamped(Rgba c1, Rgba c2, float t) =>
        new(c1.R + (c2.R - c1.R) * t, c1.G + (c2.G - c1.G) * t, c1.B + (c2.B - c1.B) * t, c1.A + (c2.A - c1.A) * t);
}
