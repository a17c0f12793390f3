namespace vanto.nexa.surface;

/// <summary>
/// Owns the surfaces. Their order counts: they draw from the first to the last, and of two areas of equal rank the one
/// on the later surface gets the touch.
/// </summary>
public abstract partial class SurfaceManagerBase
{
    /// <summary>The surface that is drawing now, or null.</summary>
    public static SurfaceBase currentSurface_;
    public static SurfaceBase CurrentSurface => currentSurface_;

    static bool autoGLRender_, autoGLRenderClipEnable_;

    /// <summary>What corners and sensors of the screen cover: left, top, right, bottom. Null = not asked, or nothing.</summary>
    static int[] safeArea_;

    public readonly List<SurfaceBase> surfaceList_ = [];

    /// <summary>The areas of all surfaces for one hit test. Only grows.</summary>
    TouchComponent[] components_ = [];
    readonly int[] getBoundingRect_tmp = new int[4];

    public List<SurfaceBase> GetSurfaceList() => surfaceList_;

    /// <summary>Gives each surface its place, size and scale.</summary>
    public abstract void AdjustSurfaceLayout();

    public void DoAdjustSurfaceLayout()
    {
        AdjustSurfaceLayout();
        if (!Config.IsDesktop)
            return;
        var app = IApplication.GetCurrentApp();
        var x = VantoPlugin.GetWidth() / 2 - app.GetWidth() / 2;
        var y = VantoPlugin.GetHeight() / 2 - app.GetHeight() / 2;
        foreach (var surface in surfaceList_)
            surface.SetLocation(surface.x_ + x, surface.y_ + y);
    }

    public void ClearTouchComponent()
    {
        for (var i = surfaceList_.Count - 1; i >= 0; i--)
            surfaceList_[i].ClearTouchComponent();
    }

    public void BeginTouchRegist(Graphics g)
    {
        TouchOption.FreeUnused();
        for (var i = surfaceList_.Count - 1; i >= 0; i--)
            surfaceList_[i].BeginTouchRegist(g);
    }

    public void EndTouchRegist(Graphics g)
    {
        for (var i = surfaceList_.Count - 1; i >= 0; i--)
            surfaceList_[i].EndTouchRegist(g);
    }

    public void OnKeyDown(int key)
    {
        for (var i = surfaceList_.Count - 1; i >= 0; i--)
            surfaceList_[i].OnKeyDown(key);
    }

    public void OnKeyDown(int keyCode, KeyEvent evt)
    {
        for (var i = surfaceList_.Count - 1; i >= 0; i--)
            surfaceList_[i].OnKeyDown(keyCode, evt);
    }

    public void OnKeyUp(int key)
    {
        for (var i = surfaceList_.Count - 1; i >= 0; i--)
            surfaceList_[i].OnKeyUp(key);
    }

    public void OnKeyUp(int keyCode, KeyEvent evt)
    {
        for (var i = surfaceList_.Count - 1; i >= 0; i--)
            surfaceList_[i].OnKeyUp(keyCode, evt);
    }

    /// <summary>The touch of this frame, for all surfaces.</summary>
    public void DoEvents()
    {
        foreach (var surface in surfaceList_)
            surface.DoBegin();
        var count = GatherComponents();
        foreach (var surface in surfaceList_)
            surface.ProcessTouchDown();
        for (var i = count - 1; i >= 0; i--)
        {
            var component = components_[i];
            if (component.surface_.DoEvent(component) || PressButton(component))
                break;
        }
        for (var i = surfaceList_.Count - 1; i >= 0; i--)
            surfaceList_[i].DoEnd();
        UpdatePaintTool();
    }

    /// <summary>Puts the areas of all surfaces into <see cref="components_"/>, the highest priority last.</summary>
    int GatherComponents()
    {
        var count = 0;
        foreach (var surface in surfaceList_)
            count += surface.GetComponentLength();
        if (components_.Length < count)
            components_ = new TouchComponent[count];

        count = 0;
        foreach (var surface in surfaceList_)
        {
            for (var i = 0; i < surface.GetComponentLength(); i++)
            {
                // Sorted in as it comes: behind those of equal priority.
                var component = surface.GetComponent(i);
                var priority = component.GetPriority();
                var at = count++;
                for (; at > 0 && components_[at - 1].GetPriority() > priority; at--)
                    components_[at] = components_[at - 1];
                components_[at] = component;
            }
        }
        return count;
    }

    /// <summary>The game-pad button that is bound to an area taps it, once for each registration.</summary>
    static bool PressButton(TouchComponent component)
    {
        if (component.option is not { button: { } button, onTouchEvent: { } onTouchEvent } option
            || !Joystick.CheckKeyPulse((Joystick.Buttons)button[0]))
            return false;
        option.onTouchEvent = null;
        onTouchEvent(new TouchEvent(TouchEvent.TYPE_CLICK, component));
        return true;
    }

    /// <summary>The area under this screen point answers the right mouse button.</summary>
    public bool CheckTouchRightComponent(int x, int y)
    {
        for (var i = GatherComponents() - 1; i >= 0; i--)
        {
            var component = components_[i];
            if (component.option != null && (component.option.flag & TouchOption.FLAG_RIGHT_CLICK) != 0
                && component.surface_.CheckTouchComponent(component, x, y))
                return true;
        }
        return false;
    }

    public virtual void Draw(Graphics g)
    {
        foreach (var surface in surfaceList_)
            DrawSurface(g, surface);
        DrawSafeArea(g);
        DrawPaintTool(g);
    }

    static void DrawSurface(Graphics g, SurfaceBase surface)
    {
        Profiler.ReadySample();
        using var sample = Profiler.BeginSample(surface.GetType().Name);
        g.ResetRender();
        var isBlock = autoGLRender_;
        if (isBlock)
            g.BeginGLRender(autoGLRenderClipEnable_);
        currentSurface_ = surface;
        try
        {
            surface.OnDraw(g);
        }
        finally
        {
            currentSurface_ = null;
            if (isBlock)
                g.EndGLRender(false);
        }
    }

    static void DrawSafeArea(Graphics g)
    {
        var height = GetAutoSafeArea(3);
        if (height <= 0 || !IsDrawAutoSafeArea() || R.Library.Dazorovu.img is not { Length: > 8 } images)
            return;
        var bar = images[8];
        g.DrawScaledImage(bar, 0, VantoPlugin.GetHeight() - height, VantoPlugin.GetWidth(), height, 0, 0, bar.GetWidth(), bar.GetHeight());
    }

    /// <summary>Shows every touch area: translucent cyan with a red outline.</summary>
    public virtual void DrawComponents(Graphics g)
    {
        foreach (var surface in surfaceList_)
        {
            var scale = surface.scaleRatio_ / 100;
            for (var i = surface.GetComponentLength() - 1; i >= 0; i--)
            {
                var component = surface.GetComponent(i);
                var (x, y) = (surface.x_ + (int)(scale * component.x), surface.y_ + (int)(scale * component.y));
                var (width, height) = ((int)(scale * component.width), (int)(scale * component.height));
                g.PushRenderMode(Graphics.OP_ADD, 32, 223);
                g.SetColor(0, 255, 255);
                g.FillRect(x, y, width, height);
                g.PopRenderMode();
                g.SetColor(255, 0, 0);
                g.DrawRect(x, y, width - 1, height - 1);
            }
        }
    }

    /// <returns>x, y, width and height around all surfaces, in an array that the next call uses again.</returns>
    public int[] GetBoundingRect()
    {
        var result = getBoundingRect_tmp;
        Array.Clear(result);
        if (surfaceList_.Count == 0)
            return result;
        var (left, top, right, bottom) = (int.MaxValue, int.MaxValue, int.MinValue, int.MinValue);
        foreach (var surface in surfaceList_)
        {
            left = Math.Min(left, surface.x_);
            top = Math.Min(top, surface.y_);
            right = Math.Max(right, surface.x_ + surface.width_);
            bottom = Math.Max(bottom, surface.y_ + surface.height_);
        }
        (result[0], result[1], result[2], result[3]) = (left, top, right - left, bottom - top);
        return result;
    }

    /// <summary>Draws every surface in one batch of its own.</summary>
    public static void SetAutoGLRender(bool use, bool clipEnable) => (autoGLRender_, autoGLRenderClipEnable_) = (use, clipEnable);
    public static bool IsAutoGLRender() => autoGLRender_;

    public static bool IsDrawAutoSafeArea() => Config.SAFEAREA_TYPE_BOTTOM switch
    {
        0 => false,
        1 => VantoPlugin.GetHeight() >= VantoPlugin.GetWidth(),
        2 => VantoPlugin.GetWidth() > VantoPlugin.GetHeight(),
        _ => true,
    };

    public static void UpdateAutoSafeArea() => safeArea_ = IsDrawAutoSafeArea() ? VantoPlugin.GetSafeArea(false) : null;

    /// <summary>Screen pixels to leave free: 0 left, 1 top, 2 right, 3 bottom.</summary>
    public static int GetAutoSafeArea(int safeIndex) => safeArea_ == null ? 0 : 3 * safeArea_[safeIndex % 4];

    // The platform turns the picture by itself.
    public void CheckScreenRotation() { }
    public void CheckScreenRotation(bool skip) { }
    public void DisposeRotatingBuffer() { }
    public bool CheckRotatingBuffer() => false;
    public bool CheckNativeRotation() => true;
    public bool IsRotating() => false;
}
