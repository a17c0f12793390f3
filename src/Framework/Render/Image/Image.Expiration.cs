namespace vanto.nexa.ui;

// Which textures stay in memory. All pictures that have one and could do without it are in one list. A picture leaves when
// it wasn't drawn for as many frames as its owner allows, or when the list grows beyond a cap. The caps are off by default.
partial class Image
{
    /// <summary>Oldest first.</summary>
    static readonly FastVector<Image> sourceImageList_ = new();
    static int sourceImagePixels_;

    // 0: none.
    static int sourceImageMaxCount_, sourceImageMaxPixels_, sourceImageValidateFrames_;

    /// <summary>The drawn frame in which it was used last, as <see cref="Config.checkCount_"/> counts.</summary>
    public int checkCount_;

    public bool lockExpiration_;

    /// <summary>Frames that this picture may stay undrawn; -1: as many as all others.</summary>
    int localSourceImageValidateFrames_ = -1;

    /// <summary>A texture without a source that expires all the same, for good.</summary>
    bool isForceExpiration_;

    /// <summary>Is counted in <see cref="sourceImagePixels_"/>.</summary>
    int countedPixels;

    public static void SetSourceImageMaxCount(int max) => sourceImageMaxCount_ = max;
    public static void SetSourceImageMaxPixels(int max) => sourceImageMaxPixels_ = max;
    public static void SetSourceImageValidateFrames(int frames) => sourceImageValidateFrames_ = frames;

    public bool IsExpiration() => !lockExpiration_;

    /// <param name="validateFrames">Drawn frames after which the unused picture gives its texture back; -1: the common number.</param>
    public void SetExpiration(bool yes, int validateFrames)
    {
        if (!HasSource && !isCreateImage_)
        {
            isForceExpiration_ = true;
            if (!yes)
                sourceImageList_.RemoveElementFast(this);
            else if (image_ != null && !sourceImageList_.ContainsFast(this))
            {
                sourceImageList_.AddElement(this);
                checkCount_ = Config.checkCount_;
            }
        }
        lockExpiration_ = !yes;
        localSourceImageValidateFrames_ = validateFrames;
    }

    void AddToSourceImages()
    {
        sourceImageList_.AddElement(this);
        checkCount_ = Config.checkCount_;
        countedPixels = width_ * height_;
        sourceImagePixels_ += countedPixels;
    }

    void RemoveFromSourceImages()
    {
        sourceImageList_.RemoveElementFast(this);
        sourceImagePixels_ -= countedPixels;
        countedPixels = 0;
    }

    /// <summary>After each drawn frame.</summary>
    public static void UnuseExpirationImages()
    {
        // From the end: pictures leave the list on the way.
        for (var i = sourceImageList_.Size() - 1; i >= 0; i--)
        {
            var image = sourceImageList_.ElementAt(i);
            if (image.lockExpiration_)
                continue;
            var frames = image.localSourceImageValidateFrames_ == -1 ? sourceImageValidateFrames_ : image.localSourceImageValidateFrames_;
            if (frames >= 1 && Config.checkCount_ - image.checkCount_ > frames)
                image.Expire();
        }
    }

    void Expire()
    {
        if (isCreateImage_ || isForceExpiration_)
            Dispose();
        else
            Unuse();
    }

    static bool AreSourceImagesOverCaps =>
        sourceImageMaxCount_ > 0 && sourceImageList_.Size() > sourceImageMaxCount_
        || sourceImageMaxPixels_ > 0 && sourceImagePixels_ > sourceImageMaxPixels_;

    /// <summary>Makes room for the picture that was decoded last.</summary>
    static void UnuseImagesOverCaps()
    {
        while (AreSourceImagesOverCaps && FindOldestImage() is { } image)
        {
            if (Config.USE_UNUSE_CHECK && Config.checkCount_ - image.checkCount_ == 1)
                Log.Info("[" + image.name_ + "] use-unuse", null);
            image.Expire();
        }
    }

    /// <summary>The one that waits longest. 100,000 pixels count as much as a frame less, so small ones go first.</summary>
    static Image FindOldestImage()
    {
        Image oldest = null;
        var highest = long.MinValue;
        for (var i = 0; i < sourceImageList_.Size() - 1; i++)
        {
            var image = sourceImageList_.ElementAt(i);
            var score = (Config.checkCount_ - image.checkCount_) * 1000L - image.width_ * image.height_ / 100;
            // Those in an atlas page have no texture to give back.
            if (image.image_ == null || score <= highest)
                continue;
            (oldest, highest) = (image, score);
        }
        return oldest;
    }
}
