namespace vanto.nexa.ui;

// A clip of any shape: whatever is drawn between SetFigureClipBegin and SetFigureClipEnd is where later drawing shows.
partial class Graphics
{
    /// <summary>Shapes write the clip instead of colour.</summary>
    public bool setFigureClip_;

    /// <summary>A finished figure limits what is drawn.</summary>
    public bool useFigureClip_;

    /// <summary>Shapes cut holes instead of adding to the visible area.</summary>
    public bool isFigureClipMask_;

    /// <summary>Shapes gathered so far belong to the figure, also after <see cref="ClearFigureClip"/>.</summary>
    internal bool isFigureInStencil_;

    /// <param name="clear">Nothing is visible yet. False: the clip rectangle is, and shapes add to it or cut into it.</param>
    public void SetFigureClipBegin(bool clear)
    {
        if (!CheckClip())
            return;
        FlushMeshes();
        setFigureClip_ = true;
        isFigureClipMask_ = false;
        GLClear(true, false, true, -1);
        if (!clear)
            FillClipRect(clipRegion_.left, clipRegion_.top, clipRegion_.Width(), clipRegion_.Height());
        ForgetRenderCache();
    }

    /// <param name="clip">False: the figures cut holes.</param>
    public void SetFigureClipMode(bool clip)
    {
        isFigureClipMask_ = !clip;
        ForgetRenderCache();
    }

    public void SetFigureClipEnd()
    {
        if (!CheckClip())
            return;
        FlushMeshes();
        setFigureClip_ = isFigureClipMask_ = false;
        useFigureClip_ = isFigureInStencil_ = true;
        ForgetRenderCache();
    }

    public void ClearFigureClip()
    {
        if (!CheckClip())
            return;
        useFigureClip_ = false;
        isClipRegionGL = false;
        ForgetRenderCache();
    }
}
