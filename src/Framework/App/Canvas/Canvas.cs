namespace vanto.nexa.ui;

/// <summary>
/// The one display: opens and closes every paint pass, keeps the texts of the soft keys, and gathers what the player
/// does with keys, mouse, fingers and game pad.
/// </summary>
public partial class Canvas
{
    public const int SOFT_KEY_1 = 0;
    public const int SOFT_KEY_2 = 1;
    public const int SOFT_KEY_3 = 2;
    public const int SOFT_KEY_4 = 3;

    static Canvas instance_;

    /// <summary>The screen's drawing context, made by the first paint and used again by every later one.</summary>
    static Graphics graphicsBuffer_;

    /// <summary>The screen's context while its paint pass is open, else null.</summary>
    Graphics graphics_;

    /// <summary>ARGB.</summary>
    public int background_;
    public Font defaultFont_;
    public SurfaceManagerBase surfaceManager_;

    /// <summary>Texts that the forms ask for, and texts that the soft keys show.</summary>
    readonly string[] softLabel_ = ["", "", null, null], showSoftLabel_ = ["", "", null, null];

    /// <summary>Texts, in lower case, that make a soft key the one for going back, or for the menu.</summary>
    readonly List<string> backSoftLabels_ = [], menuSoftLabels_ = [];

    /// <summary>Height in percent of the width; NaN = as the window is.</summary>
    float aspectRatio_ = float.NaN;

    Canvas() => Init();

    public static Canvas GetInstance() => instance_ ?? GetInstance(true);

    public static Canvas GetInstance(bool make)
    {
        if (instance_ == null && make)
            instance_ = new Canvas();
        return instance_;
    }

    void Init()
    {
        InitPhysicalKeys();
        defaultFont_ = new Font();
        foreach (var label in (string[])["戻る", "Back", "中止", "Cancel", "ｷｬﾝｾﾙ"])
            RegistBackSoftLabel(label);
        foreach (var label in (string[])["メニュー", "ﾒﾆｭｰ", "Menu"])
            RegistMenuSoftLabel(label);
        InitJoystick();
        InitScreenCursor();
        resetJoystickState();
        InitTouchEffect();
        keyStateSelectToAButton_ = Config.USE_FORMEDITOR || Config.FRAMEWORK;
        if (Config.NEXA_EDITOR)
            editorPad_.LoadFile();
        UpdateAdMobView();
        Graphics.DepthBits = Offscreen.DepthBits = Config.LOWDEPTH_TEST || !VantoPlugin.SupportsDepth24() ? 16 : 24;
        if (Config.IsAndroidApp && Offscreen.DepthBits == 24)
            IApplication.GetCurrentApp()?.RunOnUpdate(TestDepth);
    }

    /// <summary>
    /// Some phones promise more depth than they keep. Each of these pictures leaves one row of the one before it to be seen, unless both
    /// got the same depth.
    /// </summary>
    static void TestDepth()
    {
        const int Size = 32;
        Image Make(int color)
        {
            var image = Image.CreateImage(Size, Size, Image.Format.RGB24, Image.Filter.Default);
            image.Clear(color);
            return image;
        }

        Image[] sources = [Make(Graphics.RED), Make(Graphics.GREEN)];
        var test = Make(Graphics.BLACK);
        Offscreen.Render(test, (g, offscreen) =>
        {
            offscreen.Clear(Graphics.BLACK);
            for (var row = 0; row < Size; row++)
                g.DrawImage(sources[row % 2], 0, row);
            return true;
        });
        var column = test.GetARGBPixels(Size / 2, 0, 1, Size, null, 0);
        // All black: there is no window, and nothing was drawn.
        for (var row = 1; row < Size; row++)
            if (column[row] == column[row - 1] && column[row] != Graphics.BLACK)
                Graphics.DepthBits = Offscreen.DepthBits = 16;
        foreach (var image in (Image[])[.. sources, test])
            image.Dispose();
    }

    public void SetSurfaceManager(SurfaceManagerBase manager) => surfaceManager_ = manager;
    public SurfaceManagerBase GetSurfaceManager() => surfaceManager_;
    public Graphics GetGraphicsInstance() => graphics_;

    public Graphics BeginPaint() => BeginPaint(graphics_, -1);

    /// <summary>Opens a paint pass.</summary>
    /// <param name="g">Null: the screen.</param>
    /// <param name="meshId">-1: all meshes of the context.</param>
    /// <returns>Null when the screen is asked for and its pass is open already.</returns>
    public Graphics BeginPaint(Graphics g, int meshId) => BeginPaint(g, meshId, true);

    /// <summary>The same for painting the fixed layer of an offscreen picture anew: its meshes stay.</summary>
    public Graphics BeginAlterStaticRender(Graphics g, int meshId) => BeginPaint(g, meshId, false);

    Graphics BeginPaint(Graphics g, int meshId, bool beginMesh)
    {
        if (g == null)
        {
            if (graphics_ != null)
                return null;
            g = graphics_ = graphicsBuffer_ ??= new Graphics();
            g.Init(null, null, null);
        }
        var hasMesh = !g.IsRenderGUIMode();
        if (hasMesh && beginMesh)
            g.BeginMeshes(meshId);
        g.ResetRender();
        g.SetFont(defaultFont_);
        if (hasMesh && meshId != -1)
            g.SetCurrentMeshManager(meshId);
        Graphics.current_ = g;
        return g;
    }

    public void EndPaint() => EndPaint(graphics_, -1);
    public void EndPaint(Graphics g, int meshId) => EndPaint(g, meshId, false);
    public void EndAlterStaticRender(Graphics g, int meshId) => EndPaint(g, meshId, true);

    void EndPaint(Graphics g, int meshId, bool alterStatic)
    {
        if (!g.IsGUI())
            g.EndMeshes(meshId, alterStatic);
        g.EndGLRender(true);
        if (g != graphics_)
            return;
        g.Dispose(true);
        graphics_ = null;
    }

    /// <summary>Asks for the texts of the four soft keys. They show at the end of the frame's update.</summary>
    public void SetSoftLabel(string sk1, string sk2, string sk3, string sk4) =>
        (softLabel_[0], softLabel_[1], softLabel_[2], softLabel_[3]) = (sk1, sk2, sk3, sk4);

    /// <summary>Changes one text at once.</summary>
    public void SetSoftLabel(int type, string label)
    {
        softLabel_[type] = label;
        UpdateSoftLabel();
    }

    public void UpdateSoftLabel() => softLabel_.CopyTo(showSoftLabel_, 0);

    public string GetSoftLabelL() => showSoftLabel_[0];
    public string GetSoftLabelR() => showSoftLabel_[1];
    public string GetSoftLabel(int id) => showSoftLabel_[id];

    public void RegistBackSoftLabel(string label) => Regist(backSoftLabels_, label);
    public void RegistMenuSoftLabel(string label) => Regist(menuSoftLabels_, label);
    public void UnregistBackSoftLabel(string label) => backSoftLabels_.Remove(label.ToLowerInvariant());
    public void UnregistMenuSoftLabel(string label) => menuSoftLabels_.Remove(label.ToLowerInvariant());

    static void Regist(List<string> labels, string label)
    {
        label = label.ToLowerInvariant();
        if (!labels.Contains(label))
            labels.Add(label);
    }

    /// <summary>Soft key 1 or 2, whichever goes back now; -1 = neither.</summary>
    public int GetShowBackSoftKey() => FindSoftKey(backSoftLabels_, 2);
    public int GetShowMenuSoftKey() => FindSoftKey(menuSoftLabels_, 2);

    int FindSoftKey(List<string> labels, int softKeys)
    {
        foreach (var label in labels)
        {
            for (var i = 0; i < softKeys; i++)
            {
                if (string.Equals(label, showSoftLabel_[i], StringComparison.OrdinalIgnoreCase))
                    return KEY_SOFT1 << i;
            }
        }
        return -1;
    }

    /// <summary>In screen pixels.</summary>
    public int GetWidth() => VantoPlugin.GetWidth();
    public int GetHeight() => float.IsNaN(aspectRatio_) ? VantoPlugin.GetHeight() : (int)(aspectRatio_ * GetWidth() / 100 + 0.01f);
    public int GetWidth2() => GetWidth();
    public int GetHeight2() => GetHeight();

    /// <summary>Fixes the height to that of a picture of this shape.</summary>
    public void SetAspectRatio(int width, int height) => aspectRatio_ = height * 100f / width;
    public void SetAspectRatio() => aspectRatio_ = float.NaN;

    public int GetStatusBarHeight() => VantoPlugin.GetStatusBarHeight();
    public bool IsGetStatusBarHeight() => true;
    public int GetStatusBarPosition() => VantoPlugin.GetStatusBarPosition();
    public bool IsGetStatusBarPosition() => false;

    public bool IsFullscreen() => VantoPlugin.IsFullscreen();

    public void Fullscreen(bool enable)
    {
        if (FormManagerBase.GetInstance() is not { capturing_: true })
            VantoPlugin.Fullscreen(enable);
    }

    /// <summary>Pictures are always point sampled.</summary>
    public bool IsLinearFilterEnable() => false;
    public void SetLinearFilterEnable(bool enable) { }

    public void SetBackground(int argb) => background_ = argb;
    public void SetBackColor(int argb) => background_ = argb;
    public int GetBackColor() => background_;

    // Steps that other platforms need.
    public void SetDisplayCurrent(IApplication app) { }
    public void Paint(object g) { }
    public void LockAndUnlock() { }
    public void RemoveView() { }
    public void Update() { }
    public int GetSyncMillSecound(int framerate) => 0;
}
