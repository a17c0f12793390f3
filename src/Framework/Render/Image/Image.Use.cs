namespace vanto.nexa.ui;

partial class Image
{
    /// <summary>Tries to decode a picture that doesn't fit into memory.</summary>
    const int MaxTries = 3;

    /// <summary>Made empty. What was drawn into it can't be made again.</summary>
    bool isCreateImage_;

    /// <summary>The picture file is damaged. It was told once and isn't tried again.</summary>
    bool isBroken_;

    internal bool HasSource => src_ != null || file_ != null;

    /// <summary>Before each drawing.</summary>
    public void CheckUse()
    {
        if (image_ != null || atlasRegion_ is { Valid: true })
            return;
        try
        {
            Use();
        }
        catch (Exception e)
        {
            // A missing picture must not cost the frame.
            if (Config.PRINT)
                Log.Info("imageCheckUse", e);
        }
    }

    /// <summary>Decodes the picture, unless it is there or was made from nothing.</summary>
    public void Use()
    {
        if (image_ != null || !HasSource || isBroken_)
            return;
        // Packs in records are open on the UI thread only. All else is decoded where the caller is.
        if (rsId_ != -1 && !UiThread.IsCurrent)
            UiThread.Run(Use);
        else if (FindSource(out var optSrc) is { } src)
            Take(DecodeWithTries(src), GetAlphaType(src), optSrc);
        else if (Config.PRINT)
            Log.Info("Image.use() 失敗 [" + name_ + "]" + (file_ != null ? " file=" + file_ : ""), null);
    }

    /// <summary>The picture file and its table of pieces, if it has one.</summary>
    byte[] FindSource(out byte[] optSrc)
    {
        var src = src_;
        optSrc = optSrc_;
        if (file_ == null)
            return src;

        var optFile = optSrc == null && !HasOptimize ? GetOptionFile(file_) : null;
        byte[] palette = null;
        if (rsId_ == -1)
        {
            src ??= Storage.Read(Storage.MEDIA_RESOURCE, false, file_);
            if (paletteFile_ != null)
                palette = Storage.Read(Storage.MEDIA_RESOURCE, false, paletteFile_);
            if (optFile != null && Storage.Exists(Storage.MEDIA_RESOURCE, optFile))
                optSrc = Storage.Read(Storage.MEDIA_RESOURCE, false, optFile);
        }
        else
        {
            var jar = ResourceManager.OpenJarCache(rsId_, rcId_);
            src ??= jar.GetData(file_);
            if (paletteFile_ != null)
                palette = jar.GetData(paletteFile_);
            if (optFile != null && jar.Exist(optFile))
                optSrc = jar.GetData(optFile);
        }
        return palette == null ? src : OverwritePaletteData(src, palette);
    }

    static Picture DecodeWithTries(byte[] src)
    {
        for (var tries = 1; ; tries++)
        {
            try
            {
                return Picture.Decode(src);
            }
            catch (OutOfMemoryException e) when (tries < MaxTries)
            {
                CopeOutOfMemory(tries, e);
            }
        }
    }

    public static void CopeOutOfMemory(int tryCount, Exception e) => GC.Collect();

    // Collecting garbage harms nobody, and no picture is kept in other brightnesses.
    public static void SetCopeOutOfMemoryEnable(bool enable) { }
    public static void DisposeBrightnessImages() { }

    /// <param name="alphaType">What the kind of file tells about the pixels, -1: nothing.</param>
    void Take(Picture picture, int alphaType, byte[] optSrc)
    {
        if (!UiThread.IsCurrent)
        {
            TakeOnUiThread(picture, alphaType, optSrc);
            return;
        }
        // Another thread may have been faster.
        if (image_ != null || isBroken_)
            return;
        if (picture == null)
        {
            isBroken_ = true;
            Log.Error("The picture " + GetFullName() + " is damaged", null);
            return;
        }

        if (alpha_ != 255)
            SetAlpha(picture.Pixels, alpha_);
        if (alphaType_ == -1)
            alphaType_ = alphaType != -1 ? alphaType : FindAlphaType(picture.Pixels);
        textureFormat_ = DEFAULT_FORMAT;
        image_ = MakeTexture(picture, DEFAULT_FORMAT, DEFAULT_FILTER);
        (width_, height_) = (picture.Width, picture.Height);
        if (optSrc != null)
            LoadOptimize(optSrc, null);

        AddToSourceImages();
        if (Config.COUNT_ENABLE)
            Config.createImageArea_ += width_ * height_;
        UnuseImagesOverCaps();
        if (imageAtlasId_ != -1 && AtlasManager.enable_)
            AtlasManager.ImageToAtlas(imageAtlasId_, this);
    }

    void TakeOnUiThread(Picture picture, int alphaType, byte[] optSrc) => UiThread.Run(() => Take(picture, alphaType, optSrc));

    /// <summary>Gives the texture back. The next drawing decodes the picture again.</summary>
    public void Unuse()
    {
        if (image_ == null || !isCreateImage_ && !HasSource)
            return;
        if (!UiThread.IsCurrent)
        {
            UiThread.Run(Unuse);
            return;
        }
        Release();
        RemoveFromSourceImages();
        if (Config.COUNT_ENABLE)
            Config.createImageArea_ -= width_ * height_;
        LeaveAtlas();
    }

    /// <summary>Drops the texture and nothing else.</summary>
    public void Release()
    {
        if (image_ == null)
            return;
        if (!UiThread.IsCurrent)
        {
            UiThread.Run(Release);
            return;
        }
        image_.Dispose();
        image_ = null;
    }

    public void Dispose()
    {
        if (IsDisposed)
            return;
        if (!UiThread.IsCurrent)
        {
            UiThread.Run(Dispose);
            return;
        }
        Unuse();
        if (Config.COUNT_ENABLE && image_ != null)
            Config.createImageArea_ -= width_ * height_;
        Release();
        LeaveAtlas();
        RemoveFromSourceImages();
        MaterialManager.GetInstance().Remove(this);

        images_ = null;
        optimize_ = null;
        optimizePass_ = 0;
        src_ = optSrc_ = null;
        file_ = paletteFile_ = null;
        ReleaseTouchTasks();
        width_ = height_ = 0;
        IsDisposed = true;
        lock (all_)
            all_.Remove(this);
    }
}
