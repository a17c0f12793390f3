namespace vanto.nexa.component;

partial class UIComponent
{
    /// <summary>The font of the drawing context before, and the one that the element begins with.</summary>
    readonly Font fontBuf_ = new(), fontBuf2_ = new();

    /// <summary>So many times it was seen. Without one it isn't updated.</summary>
    int drawCall_;

    /// <summary>Before each drawing.</summary>
    public Action<UIComponent, Graphics, SurfaceBase> PreDraw;

    /// <summary>Off: its place counts from the corner of the surface, wherever its owner draws.</summary>
    public bool Origin { get; set; } = true;

    /// <summary>Draws at the place that was set.</summary>
    public void Draw(Graphics g)
    {
        var (current, enable) = (Current, Enable);
        Current = this;
        g.GetFont(fontBuf_);
        if (!Origin)
            g.PushOrigin(0, 0, false);
        try
        {
            fontBuf2_.Init();
            g.SetFont(fontBuf2_);
            var surface = SurfaceManagerBase.CurrentSurface;
            OnPreDraw(g, surface);
            PreDraw?.Invoke(this, g, surface);
            if (DisplayMode != DisplayModes.Float)
                Enable = Parent?.Enable ?? (enable && Form == FormManagerBase.GetInstance()?.GetTopForm());
            DrawWithAlpha(g);
        }
        finally
        {
            if (!Origin)
                g.PopOrigin();
            g.SetFont(fontBuf_);
            (Current, Enable) = (current, enable);
        }
    }

    void DrawWithAlpha(Graphics g)
    {
        if (Alpha != 255)
            g.PushRenderMode(Graphics.OP_ADD, Alpha, 255 - Alpha);
        try
        {
            Draw(g, position_.X, position_.Y, size_.Width, size_.Height);
        }
        finally
        {
            if (Alpha != 255)
                g.PopRenderMode();
        }
    }

    public void Draw(Graphics g, float x, float y, float width, float height)
    {
        if (!visible_)
            return;
        SetPosition(x, y, width, height);
        if (drawCall_++ == 0)
        {
            Update(false);
            Offscreen.Object?.Render();
        }
        if (Alpha < 1)
            return;

        // Without input it has no touch areas.
        var surface = Enable ? null : SurfaceManagerBase.CurrentSurface;
        var isRegistering = surface?.registTouch_ ?? false;
        surface?.SetTouchRegistEnable(false);
        try
        {
            OnDraw(g, x, y, width, height);
        }
        finally
        {
            surface?.SetTouchRegistEnable(isRegistering);
        }
        for (var i = 0; i < Components.Count; i++)
            if (Components[i].DisplayMode == DisplayModes.Form)
                Components[i].Draw(g);
    }

    public virtual void OnPreDraw(Graphics g, SurfaceBase surface) { }
    public virtual void OnDraw(Graphics g, float x, float y, float width, float height) { }
}
