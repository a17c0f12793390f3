namespace vanto.nexa.ui;

// What the pixels are like decides how a batched section draws them.
partial class Image
{
    public const int ALPHATYPE_OPAQUE = 0;

    /// <summary>Each pixel is either solid or invisible.</summary>
    public const int ALPHATYPE_ALPHATEST = 1;

    /// <summary>No pixel is solid.</summary>
    public const int ALPHATYPE_TRANSPARENT = 2;

    /// <summary>Solid, with soft edges.</summary>
    public const int ALPHATYPE_OPATRANS = 3;

    /// <summary>-1: not known yet.</summary>
    public int alphaType_ = -1;

    /// <summary>Opacity of the whole picture, up to 255.</summary>
    int alpha_ = 255;

    public int Alpha => alpha_;
    public int GetAlpha() => alpha_;
    public void SetAlphaType(int type) => alphaType_ = type;

    public int GetAlphaType()
    {
        if (alpha_ != 255)
            return alpha_ == 0 ? ALPHATYPE_ALPHATEST : ALPHATYPE_TRANSPARENT;
        if (alphaType_ != -1)
            return alphaType_;
        if (image_ is not { IsTarget: false })
            return ALPHATYPE_OPAQUE;
        return alphaType_ = FindAlphaType(GetNativePixels(0, 0, width_, height_));
    }

    static int FindAlphaType(int[] pixels)
    {
        // Less than a hundredth of opacity can't be seen.
        const int Invisible = 2, Solid = 255;
        var (hasInvisible, hasSoft, hasSolid) = (false, false, false);
        foreach (var pixel in pixels)
        {
            switch (pixel >>> 24)
            {
                case <= Invisible: hasInvisible = true; break;
                case Solid: hasSolid = true; break;
                default: hasSoft = true; break;
            }
            if (hasSoft && hasSolid)
                return ALPHATYPE_OPATRANS;
        }
        return hasSoft ? ALPHATYPE_TRANSPARENT
            : hasInvisible ? ALPHATYPE_ALPHATEST
            : ALPHATYPE_OPAQUE;
    }

    /// <summary>Makes all pixels equally opaque.</summary>
    public void SetAlpha(int alpha)
    {
        alpha_ = alpha;
        if (GetNativePixels(0, 0, width_, height_) is { } pixels && atlasRegion_ is not { Valid: true })
        {
            SetAlpha(pixels, alpha);
            SetNativePixels(0, 0, width_, height_, pixels);
        }
        if (alpha == 255)
            alphaType_ = -1;
        else if (alphaType_ is ALPHATYPE_OPAQUE or ALPHATYPE_ALPHATEST)
            alphaType_ = ALPHATYPE_TRANSPARENT;
    }

    static void SetAlpha(int[] pixels, int alpha)
    {
        foreach (ref var pixel in pixels.AsSpan())
            pixel = pixel & 0xFFFFFF | alpha << 24;
    }
}
