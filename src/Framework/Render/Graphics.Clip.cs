namespace vanto.nexa.ui;

// What is cut off. The clip rectangle is kept in pixels of the target, so that later changes of origin and matrices don't
// move it. Image clip and culling are no clips of the target: they leave out parts of pictures, or whole ones.
partial class Graphics
{
    static int clipWarning_;

    /// <summary>Sub-area of the screen that labels are drawn in. Positions inside count from its corner.</summary>
    static readonly Rectangle guiGroupRect_ = new();
    static bool isGuiGroupRect_;

    static readonly RectangleF clipBuffer = new();

    RectF clipRect_;

    /// <summary>The clip in whole pixels, and as it was when shapes were last drawn.</summary>
    public readonly Rectangle clipRegion_ = new(), clipRegionGL_ = new();
    bool isClipRegionGL;
    public bool clipEnable_;

    // An axis without limits has NaN for its position or its size.
    readonly float[] imageClip_ = [float.NaN, float.NaN, float.NaN, float.NaN];
    bool hasImageClip_;
    RectF culling_ = RectF.Null;

    readonly StateStack<RectF> clipStack_ = new(), cullingStack_ = new();
    readonly StateStack<bool> clipEnableStack_ = new();
    readonly StateStack<(float X, float Y, float Width, float Height)> imageClipStack_ = new();
    readonly int[] getClip = new int[4];
    readonly float[] getRenderRect = new float[4];

    void ResetClips()
    {
        clipStack_.Clear();
        clipEnableStack_.Clear();
        imageClipStack_.Clear();
        cullingStack_.Clear();
        ClearImageClip();
        ClearCulling();
        clipEnable_ = true;
        setFigureClip_ = useFigureClip_ = isFigureClipMask_ = false;
        InitGUIGroup();
    }

    /// <summary>Replaces the clip.</summary>
    public void SetClip(float x, float y, float w, float h)
    {
        var rect = GetClipPixels(x, y, w, h);
        SetClipRect(new RectF(rect.left, rect.top, rect.Width(), rect.Height()));
    }

    /// <summary>Keeps only the part of the clip inside the rectangle.</summary>
    /// <param name="push">Saves the clip before.</param>
    public void ClipRect(float x, float y, float width, float height, bool push)
    {
        if (push)
            PushClip();
        var rect = GetClipPixels(x, y, width, height);
        var left = Math.Max(rect.left, clipRect_.X);
        var top = Math.Max(rect.top, clipRect_.Y);
        var right = Math.Min(rect.right, clipRect_.X + clipRect_.Width);
        var bottom = Math.Min(rect.bottom, clipRect_.Y + clipRect_.Height);
        SetClipRect(new RectF(left, top, Math.Max(right - left, 0), Math.Max(bottom - top, 0)));
    }

    public void ClipRect(float x, float y, float width, float height) => ClipRect(x, y, width, height, false);

    RectangleF GetClipPixels(float x, float y, float w, float h)
    {
        BeginRenderMatrix(ref x, ref y);
        try
        {
            return GetTransRect(x, y, w, h, clipBuffer);
        }
        finally
        {
            EndRenderMatrix();
        }
    }

    void SetClipRect(RectF rect)
    {
        CheckClip();
        clipRect_ = rect;
        clipRegion_.Set((int)(rect.X + 0.01f), (int)(rect.Y + 0.01f), (int)(rect.X + rect.Width + 0.01f), (int)(rect.Y + rect.Height + 0.01f));
        ForgetRenderCache();
    }

    public void PushClip() => clipStack_.Push() = clipRect_;

    public void PushClip(float x, float y, float w, float h)
    {
        PushClip();
        SetClip(x, y, w, h);
    }

    public void PopClip()
    {
        if (clipStack_.Count > 0)
            SetClipRect(clipStack_.Pop());
    }

    public void ClearClip() => SetClipRect(renderRect_);

    /// <summary>{x, y, width, height} in whole pixels of the screen. The next call reuses the array.</summary>
    public int[] GetClip()
    {
        (getClip[0], getClip[1], getClip[2], getClip[3]) = ((int)clipRect_.X, (int)clipRect_.Y, (int)clipRect_.Width, (int)clipRect_.Height);
        if (IApplication.screenLimit_)
            getClip[0] = (int)(clipRect_.X + (Machine.Window.Width - canvas_.GetWidth()) * -0.5f);
        if (Config.Platform == Platforms.x86 && VantoPlugin.GetSteamScreenSize().Height < Machine.Window.Height)
            getClip[1] = (int)(clipRect_.Y + (Machine.Window.Height - canvas_.GetHeight()) * -0.5f);
        return getClip;
    }

    /// <summary>{x, y, width, height} of the clip in pixels of the target. The next call reuses the array.</summary>
    public float[] GetRenderRect()
    {
        (getRenderRect[0], getRenderRect[1], getRenderRect[2], getRenderRect[3]) = (clipRect_.X, clipRect_.Y, clipRect_.Width, clipRect_.Height);
        return getRenderRect;
    }

    /// <summary>Whether clips have an effect. A clip that is set while they have none waits until they do.</summary>
    public bool CheckClip()
    {
        if (!clipEnable_ && clipWarning_++ == 0)
            Log.Info("クリップが無効です", null);
        return clipEnable_;
    }

    /// <summary>The target has a stencil, without which nothing is clipped.</summary>
    public bool IsStencil() => true;

    public bool SetClipEnable(bool enable)
    {
        isClipRegionGL = false;
        clipEnable_ = enable;
        ForgetRenderCache();
        return true;
    }

    public bool IsClipEnable() => clipEnable_;
    public void PushClipEnable() => clipEnableStack_.Push() = clipEnable_;

    public void PushClipEnable(bool enable)
    {
        PushClipEnable();
        SetClipEnable(enable);
    }

    public void PopClipEnable()
    {
        if (clipEnableStack_.Count > 0)
            SetClipEnable(clipEnableStack_.Pop());
    }

    /// <summary>Before shapes are drawn: those that were gathered under another clip go first.</summary>
    public void UpdateGLClip()
    {
        if (setFigureClip_ || useFigureClip_ || (isClipRegionGL && clipRegionGL_.Equals(clipRegion_)))
            return;
        if (clipEnable_ && !IsRenderGUIMode())
            FlushMeshes();
        clipRegionGL_.Set(clipRegion_);
        isClipRegionGL = true;
        isFigureInStencil_ = false;
    }

    /// <summary>The clip for shapes that heed it, as the graphics card counts: from the lower left corner.</summary>
    internal Area GetClipArea() => new(clipRegionGL_.left, height_ - clipRegionGL_.bottom,
        Math.Max(clipRegionGL_.Width(), 0), Math.Max(clipRegionGL_.Height(), 0));

    /// <summary>Nobody sees what lies outside, also where clips have no effect. Counts like <see cref="GetClipArea"/>.</summary>
    internal Area Limit { get; set; } = Area.Everything;

    /// <summary>No sub-area is open. At the start of every repaint.</summary>
    public static void InitGUIGroup() => isGuiGroupRect_ = false;
    public static void EndGUIGroup() => isGuiGroupRect_ = false;

    /// <summary>Labels drawn from now on lie in the clip.</summary>
    public void UpdateGUIGroup()
    {
        if (setFigureClip_ || useFigureClip_ || (isGuiGroupRect_ && guiGroupRect_.Equals(clipRegion_)))
            return;
        guiGroupRect_.Set(clipRegion_);
        isGuiGroupRect_ = true;
    }

    public void SetImageClip(float x, float y, float width, float height)
    {
        (imageClip_[0], imageClip_[1], imageClip_[2], imageClip_[3]) = (x, y, width, height);
        hasImageClip_ = !(float.IsNaN(x) || float.IsNaN(width)) || !(float.IsNaN(y) || float.IsNaN(height));
    }

    /// <summary>{x, y, width, height} or null. Not a copy.</summary>
    public float[] GetImageClip() => float.IsNaN(imageClip_[0]) ? null : imageClip_;
    public void ClearImageClip() => SetImageClip(float.NaN, float.NaN, float.NaN, float.NaN);
    public void PushImageClip() => imageClipStack_.Push() = (imageClip_[0], imageClip_[1], imageClip_[2], imageClip_[3]);

    public void PushImageClip(float x, float y, float width, float height)
    {
        PushImageClip();
        SetImageClip(x, y, width, height);
    }

    public void PopImageClip()
    {
        if (imageClipStack_.Count == 0)
            return;
        var (x, y, width, height) = imageClipStack_.Pop();
        SetImageClip(x, y, width, height);
    }

    /// <summary>Pictures that lie wholly outside are not drawn.</summary>
    public void SetCulling(float x, float y, float width, float height) => culling_ = new RectF(x, y, width, height);
    public RectF GetCulling() => culling_;
    public void ClearCulling() => culling_ = RectF.Null;
    public void PushCulling() => cullingStack_.Push() = culling_;

    public void PushCulling(float x, float y, float width, float height)
    {
        PushCulling();
        SetCulling(x, y, width, height);
    }

    public void PopCulling()
    {
        if (cullingStack_.Count > 0)
            culling_ = cullingStack_.Pop();
    }

    /// <summary>Cuts a hole into the balloons that wait to be drawn over this picture.</summary>
    public void MaskBalloon(int x, int y, int width, int height)
    {
        for (var i = 0; i < render_?.balloonRenderTasksNum_; i++)
            render_.balloonRenderTasks_[i].Balloon.AddMask(x, y, width, height);
    }
}
