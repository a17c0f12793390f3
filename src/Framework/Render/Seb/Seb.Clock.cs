namespace vanto.nexa.ui;

// The animation clock: a set that is drawn shows its next frame in the next picture of the screen. One that was not drawn
// for a while starts again.
partial class Seb
{
    static readonly List<Seb> thisFrameRenderSebs_ = [];
    static int thisFrameRenderSebCount_;

    bool isThisFrameRedner_;

    /// <summary>As <see cref="Config.checkCount_"/> counts.</summary>
    int lastRenderFrame_;

    /// <summary>Off: sets move on by <see cref="Frame"/> only.</summary>
    public static bool AutoAnimation { get; set; } = true;

    /// <summary>Every drawing of the current frame calls this. False: it is known already, or nothing runs by itself.</summary>
    public bool PushThisFrameRender()
    {
        if (!AutoAnimation || isThisFrameRedner_)
            return false;
        if (Config.checkCount_ - lastRenderFrame_ > 1)
            currentFrame_ = 0;
        if (thisFrameRenderSebCount_ == thisFrameRenderSebs_.Count)
            thisFrameRenderSebs_.Add(this);
        else
            thisFrameRenderSebs_[thisFrameRenderSebCount_] = this;
        thisFrameRenderSebCount_++;
        isThisFrameRedner_ = true;
        lastRenderFrame_ = Config.checkCount_;
        return true;
    }

    public static void ThisFrameRenderAnimation()
    {
        if (!AutoAnimation)
            return;
        for (var i = 0; i < thisFrameRenderSebCount_; i++)
            if (thisFrameRenderSebs_[i] is { maxFrame_: > 0 } seb)
                seb.currentFrame_ = (seb.currentFrame_ + 1) % seb.maxFrame_;
    }

    public static void ResetThisFrameRender()
    {
        if (!AutoAnimation)
            return;
        for (var i = 0; i < thisFrameRenderSebCount_; i++)
            thisFrameRenderSebs_[i].isThisFrameRedner_ = false;
        thisFrameRenderSebCount_ = 0;
    }

    /// <summary>Moves on by hand.</summary>
    public void Frame()
    {
        if (!AutoAnimation && IApplication.commonFramesUpdate_)
            currentFrame_ = maxFrame_ switch { 0 => currentFrame_ + 1, -1 => 0, _ => (currentFrame_ + 1) % maxFrame_ };
    }
}
