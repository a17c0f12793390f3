namespace vanto.nexa.graphics;

partial class Offscreen
{
    const int LeastSide = 32;

    /// <summary>Largest side that is asked of the graphics card.</summary>
    const int LargestSide = 8192;

    static bool WARNING;

    /// <summary>Pixels for each drawing unit: wished for, and what the graphics card allows.</summary>
    int density_ = 1, useDensity_ = 1;

    /// <summary>Of the present picture.</summary>
    TargetFormat targetFormat_;

    public int Density => density_;

    /// <summary>Asks the owner for the size, as it may change at any time.</summary>
    void Layout(bool force)
    {
        var (width, height) = (0, 0);
        var format = Image.Format.Default;
        var filter = Image.Filter.Default;
        GetLayout?.Invoke(ref width, ref height, ref format, ref filter);
        useDensity_ = AdjustDensity(width, height, density_);
        _resize(useDensity_ * width, useDensity_ * height, format, filter, force);
        if (useDensity_ > 1)
            image_.SetStandardResolution(image_.GetWidth() / useDensity_, image_.GetHeight() / useDensity_);
        else
            image_.SetStandardResolution(0, 0);
    }

    /// <summary>The largest density up to the one asked for that fits the graphics card.</summary>
    public static int AdjustDensity(int width, int height, int density)
    {
        var max = Math.Min(LargestSide, Machine.Gpu.MaxTextureSize);
        var fitting = density;
        while (fitting > 1 && Math.Max(width, height) * fitting > max)
            fitting--;
        if (fitting != density && Config.DEBUG && !WARNING)
        {
            Log.Info("オフスクリーンの解像度が最大サイズを超えたため、density が " + density + " から " + fitting + " へ低下しました。", null);
            WARNING = true;
        }
        return fitting;
    }

    /// <summary>Gives the picture at least this size in pixels; both sides become powers of two.</summary>
    /// <returns>The old picture is gone.</returns>
    public bool Resize(int width, int height, Image.Format format, Image.Filter filterMode, bool force) =>
        !dispose_ && (bool)UiThread.Run(() => _resize(width, height, format, filterMode, force));

    bool _resize(int width, int height, Image.Format format, Image.Filter filterMode, bool force)
    {
        width = Math.Max(Image.GetPowerOf2Value(width), LeastSide);
        height = Math.Max(Image.GetPowerOf2Value(height), LeastSide);
        var alphaType = Image.IsAlphaFormat(format) ? Image.ALPHATYPE_ALPHATEST : Image.ALPHATYPE_OPAQUE;
        var isSmooth = filterMode > Image.Filter.Point;
        var targetFormat = Image.GetRenderTextureFormat(format);
        if (!force && (width, height, targetFormat) == (image_.GetWidth(), image_.GetHeight(), targetFormat_))
        {
            image_.image_.IsSmooth = isSmooth;
            image_.SetAlphaType(alphaType);
            return false;
        }

        image_?.Dispose();
        image_ = new Image(Machine.Gpu.CreateTarget(width, height, targetFormat_ = targetFormat));
        image_.image_.IsSmooth = isSmooth;
        image_.SetName("Offscreen");
        image_.SetAlphaType(alphaType);
        graDynamics_?.Dispose(false);
        graDynamics_ = new Graphics(this, true);
        // The kept layer stays as it was drawn and only learns its new target.
        graStatics_?.Init(null, image_, null);
        isEmpty_ = clear_ = true;
        return true;
    }
}
