using vanto.nexa.ad;

namespace surface;

/// <summary>
/// Lays out the game view, the pad and the banner, and draws the touch effects over them. The layout depends on nothing but
/// the size of the window and the player's choice of a pad, so that a window looks the same however it got its size.
/// </summary>
public partial class SurfaceManager : SurfaceManagerBase
{
    /// <summary>Height of the band of soft keys where the window is wide.</summary>
    const int WidePlainHeight = 65;

    // Widths of a window, in percent of its height, between which the band gets lower.
    const int TallWidth = 55, WideWidth = 65;

    static SurfaceManager instance_;
    static GameView view_;
    static GamePad gpad_;
    static GameBanner gban_;

    /// <summary>The view is only as high as the picture that the game draws for.</summary>
    bool layoutMode_;

    /// <summary>Makes the surfaces, once, and hands them to the canvas.</summary>
    public static void Setup()
    {
        if (instance_ == null)
        {
            LoadPictures();
            (view_, gpad_, gban_) = (GameView.GetInstance(), GamePad.GetInstance(), GameBanner.GetInstance());
            instance_ = new SurfaceManager { surfaceList_ = { view_, gpad_, gban_ } };
        }
        Canvas.GetInstance().SetSurfaceManager(instance_);
    }

    static void LoadPictures()
    {
        try
        {
            using var archive = new JarInflater(Storage.Read(Storage.MEDIA_RESOURCE, false, "system.dat"));
            GameView.Load(archive);
            GamePad.Load(archive);
        }
        catch (Exception e)
        {
            // The keys still work, nobody sees them.
            Log.Error("system.dat", e);
        }
    }

    public void SetLayoutMode(bool enable) => layoutMode_ = enable;
    public bool IsLayoutMode() => layoutMode_;

    public override void AdjustSurfaceLayout()
    {
        if (FormManagerBase.GetInstance() is not { Count: > 0 })
            return;
        var (app, canvas) = (IApplication.GetCurrentApp(), Canvas.GetInstance());
        var strip = AdMobView.GetStripHeight(app.GetWidth(), app.GetHeight());
        var (width, height) = (canvas.GetWidth2(), canvas.GetHeight2() - strip);
        var (oldView, oldPad) = ((view_.width_, view_.height_), (gpad_.width_, gpad_.height_));
        gpad_.SetScaleRatio(GamePad.GetRatio());
        app.SetScaleRatio(FindWholeRatio(app.GetScaleRatio(true), app.GetHeight() - strip));
        view_.SetScaleRatio(app.GetScaleRatio(false));

        // What is left below a square view decides which pad there is.
        var square = (int)(view_.GetScaleRatio() * 240 / 100 + 0.01f);
        var rest = app.GetHeight() - strip - square;
        gpad_.SetMode(ChooseMode(rest));
        var padHeight = gpad_.GetMode() switch
        {
            GamePad.MODE_FULL => ToPixels(GamePad.SIZE_FULL),
            GamePad.MODE_PLAIN => Math.Min(rest - canvas.GetStatusBarHeight(), GetBandHeight(width, height)),
            _ => 0,
        };

        if (gpad_.GetMode() == GamePad.MODE_OVERLAP)
        {
            // The soft keys lie on the view, so their dots are as large as its own.
            gpad_.SetScaleRatio(view_.GetScaleRatio() * 240 / 320);
            view_.SetSize(width, height);
            view_.SetLocation(0, 0);
        }
        else
        {
            var room = height - padHeight;
            var wanted = layoutMode_ ? (int)(view_.GetScaleRatio() * app.GetViewport()[1] / 100 + 0.01f) : 0;
            view_.SetSize(square, wanted > 0 && wanted < room ? wanted : room);
            view_.SetLocation((width - square) / 2, Math.Max(room - view_.height_, 0));
        }
        gpad_.SetSize(width, height);
        gpad_.SetLocation(0, 0);
        gban_.SetSize(width, strip);
        gban_.SetLocation(0, height);
        DropOutdated(view_, oldView);
        DropOutdated(gpad_, oldPad);
    }

    /// <summary>What belongs to the old size.</summary>
    static void DropOutdated(SurfaceBase surface, (int, int) old)
    {
        if (old == (surface.width_, surface.height_))
            return;
        TouchEffectManager.GetInstance().RemoveSurface(surface);
        AppData.GetInstance().frmGame_?.Set_allDraw(2);
    }

    /// <summary>
    /// In a wide window the view covers everything, however large it draws: then in whole pixels, or the dots of its panels
    /// would be 4 and 5 wide in turn. A little more of the resort is seen around them.
    /// </summary>
    /// <param name="fitting">A square view just fits.</param>
    /// <returns>NaN: the window has no room to spare, or so much that the pad would take it.</returns>
    static float FindWholeRatio(float fitting, int height)
    {
        var whole = (int)fitting / 100 * 100;
        return ChooseMode(height - whole * 240 / 100) == GamePad.MODE_OVERLAP ? whole : float.NaN;
    }

    /// <param name="rest">Pixels below a square view.</param>
    static int ChooseMode(int rest) =>
        rest < ToPixels(GamePad.SIZE_PLAIN_MIN) ? GamePad.MODE_OVERLAP
        : rest < ToPixels(GamePad.SIZE_FULL) ? GamePad.MODE_PLAIN
        : AppData.GetInstance().sysSave_?.ints[AppData.SYSSAVEI_PADMODE] ?? GamePad.MODE_PLAIN;

    static int ToPixels(int padUnits) => (int)(gpad_.GetScaleRatio() * padUnits / 100 + 0.01f);

    static int GetBandHeight(int width, int height) => Graph.Easing(
        ToPixels(GamePad.SIZE_PLAIN), ToPixels(WidePlainHeight), WideWidth - TallWidth, width * 100 / height - TallWidth, 0);

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        var effects = TouchEffectManager.GetInstance();
        effects.Draw(g);
        effects.Frame();
    }

    public override void DrawComponents(Graphics g)
    {
        if (gpad_.visibleTouchRange_ && (gpad_.IsTouch() || view_.IsTouch()))
            base.DrawComponents(g);
    }
}
