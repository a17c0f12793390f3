namespace vanto.nexa.component;

// An element may draw into a picture of its own, which changes only when it asks for it.
partial class UIComponent
{
    /// <summary>While it is on, nobody gets a new picture.</summary>
    public static bool RefreshLock;

    bool refresh_;

    /// <summary>What the next picture needs: 1 the changing layer, 0 all, -1 nobody asked.</summary>
    int dynamicOnly_ = -1;

    /// <summary>The next picture is drawn in any case.</summary>
    bool forceRender_;

    public UIOffscreen Offscreen { get; }

    /// <summary>Off: the picture stays as it is.</summary>
    public bool RenderEnable { get; set; } = true;

    public bool Blur
    {
        get => Offscreen.Object?.Blur ?? false;
        set
        {
            if (Offscreen.Object is not { } picture)
                return;
            forceRender_ |= picture.Blur && !value;
            picture.Blur = value;
        }
    }

    public int BlurCount
    {
        get => Offscreen.Object?.BlurCount ?? 2;
        set
        {
            if (Offscreen.Object is { } picture)
                picture.BlurCount = value;
        }
    }

    public void Refresh() => Refresh(false);

    /// <param name="dynamicOnly">The layer that is kept needs no change. Whoever asked for more before gets it.</param>
    public void Refresh(bool dynamicOnly)
    {
        if (RefreshLock)
            return;
        refresh_ = true;
        if (dynamicOnly_ != 0)
            dynamicOnly_ = dynamicOnly ? 1 : 0;
    }

    public void OffscreenLayout(ref int width, ref int height, ref Image.Format format, ref Image.Filter filterMode)
    {
        (width, height) = ((int)size_.Width, (int)size_.Height);
        (format, filterMode) = (Image.Format.ARGB32, Image.Filter.Point);
        OnOffscreenLayout(ref width, ref height, ref format, ref filterMode);
    }

    public bool StaticRender(Graphics g, Offscreen offscreen)
    {
        OnStaticRender(g, offscreen);
        return true;
    }

    public bool DynamicRender(Graphics g, Offscreen offscreen)
    {
        OnPreDynamicRender(g, offscreen);
        if (!forceRender_)
        {
            if (Form == null || drawCall_ == 0 || !RenderEnable)
                return false;
            if (!refresh_ && !offscreen.IsEmpty && Form != FormManagerBase.GetInstance()?.GetTopForm())
                return false;
        }
        forceRender_ = false;
        Machine.Gpu.Clear(Graphics.ArgbToColor(BackColor), depth: true, stencil: true);
        if (refresh_ && dynamicOnly_ != 1)
            offscreen.RenderStatics();
        OnDynamicRender(g, offscreen);
        refresh_ = false;
        dynamicOnly_ = -1;
        return true;
    }

    public virtual void OnOffscreenLayout(ref int width, ref int height, ref Image.Format format, ref Image.Filter filterMode) { }
    public virtual void OnStaticRender(Graphics g, Offscreen offscreen) { }
    public virtual void OnPreDynamicRender(Graphics g, Offscreen offscreen) { }
    public virtual void OnDynamicRender(Graphics g, Offscreen offscreen) { }
}
