using System.Diagnostics;

namespace vanto.nexa.ui;

// Pictures that are made bit by bit, so that no frame waits for them.
partial class Image
{
    public delegate Image CreateAsyncMethod();

    /// <summary>Milliseconds of a frame that may go into making pictures.</summary>
    const int AsyncMillisPerFrame = 9;

    static readonly object asyncImageLock_ = new();

    /// <summary>Milliseconds spent in the frame.</summary>
    static double asyncImageTime_;
    static int asyncImageFrame;

    /// <summary>An empty picture that becomes the one that the method makes, in one of the next frames.</summary>
    public static Image CreateAsyncImage(CreateAsyncMethod method)
    {
        var image = new Image();
        new JThread(() =>
        {
            JThread.Sleep(50);
            while (asyncImageFrame == IApplication.TotalFrames && asyncImageTime_ > AsyncMillisPerFrame)
                JThread.Sleep(10);
            lock (asyncImageLock_)
                UiThread.Run(() =>
                {
                    if (asyncImageFrame != IApplication.TotalFrames)
                        (asyncImageFrame, asyncImageTime_) = (IApplication.TotalFrames, 0);
                    var start = Stopwatch.GetTimestamp();
                    if (method() is { } made && !image.IsDisposed)
                        image.Become(made);
                    asyncImageTime_ += Stopwatch.GetElapsedTime(start).TotalMilliseconds;
                });
        }).Start();
        return image;
    }

    /// <summary>Takes over all that the other has, its texture too. The other one is empty afterwards.</summary>
    void Become(Image made)
    {
        if (made.atlasRegion_ != null)
            AtlasManager.AtlasToImage(made);
        (name_, Resource) = (made.name_, made.Resource);
        (width_, height_) = (made.width_, made.height_);
        (requestFormat_, requestFilter_, textureFormat_) = (made.requestFormat_, made.requestFilter_, made.textureFormat_);
        (src_, optSrc_, file_, paletteFile_) = (made.src_, made.optSrc_, made.file_, made.paletteFile_);
        (rsId_, rcId_, useBin_) = (made.rsId_, made.rcId_, made.useBin_);
        (lockExpiration_, localSourceImageValidateFrames_) = (made.lockExpiration_, made.localSourceImageValidateFrames_);
        (standardWidth_, standardHeight_) = (made.standardWidth_, made.standardHeight_);
        (optimize_, optimizeEx_, optimizeAccess_, optimizeAccessL_) = (made.optimize_, made.optimizeEx_, made.optimizeAccess_, made.optimizeAccessL_);
        (optimizeWidthNum_, optimizeHeightNum_, optimizePass_) = (made.optimizeWidthNum_, made.optimizeHeightNum_, made.optimizePass_);
        (optimizeSeb_, optimizeSebEx_, images_) = (made.optimizeSeb_, made.optimizeSebEx_, made.images_);
        (optimizeBlockWidth_, optimizeBlockHeight_) = (made.optimizeBlockWidth_, made.optimizeBlockHeight_);
        (isCreateImage_, isForceExpiration_, isBroken_) = (made.isCreateImage_, made.isForceExpiration_, made.isBroken_);
        (transparentColor_, alpha_, alphaType_, renderQueue_) = (made.transparentColor_, made.alpha_, made.alphaType_, made.renderQueue_);

        image_ = made.image_;
        made.image_ = null;
        if (sourceImageList_.ContainsFast(made))
        {
            made.RemoveFromSourceImages();
            AddToSourceImages();
        }
        made.Dispose();
    }
}
