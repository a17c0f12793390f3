/*
 * Ties the application's callbacks to the form manager and the system save. Creation puts the boot
 * form in place. After that each update runs one frame of the manager and then the jingle, and
 * each draw is handed to the same manager. The frame rate is settled anew in each update, and a
 * switch between window and full screen is written to the system save.
 */
namespace main;

/// <summary>The game's application: sets everything up and drives the screens, 20 frames a second.</summary>
/// <remarks>.Errors: what happens when a frame fails. .Jingle: short music that the other makes room for.</remarks>
public partial class Main : IApplication
{
    const int FramesPerSecond = 20, FastFrames = 400, SlowFrames = 2;

    public Main() => Init(this);

    protected override Type ConfigType => typeof(MyConfig);

    public static Main GetInstance() => (Main)GetCurrentApp();
    public override FormManagerBase GetFormManager() => FormManager.GetInstance();

    public override void OnCreate()
    {
        native.AppPlugin.Init(Language.Get(), Config.PRINT);
        SetViewport(240, 280);
        var hub = AppData.GetInstance();
        Canvas.GetInstance().SetBackColor(Graphics.BLACK);
        Canvas.GetInstance().SetDisplayCurrent(this);
        FormManager.GetInstance().ChangeCurrentForm(hub.frmBoot_, false);
        Language.LoadTranslateTable();
    }

    public override void OnUpdate()
    {
        // ThreadEnd passes through to the caller. Any other exception ends up in EndAfterError,
        // and the rest of that frame, jingle and frame rate included, is skipped.
        try
        {
            UpdateFrame();
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            EndAfterError(e);
        }
    }

    void UpdateFrame()
    {
        var forms = FormManager.GetInstance();
        // Set first, so that a rate chosen during Execute or by a debug key replaces it. Such a
        // rate lasts one frame unless it is set again.
        forms.SetTargetFps(FramesPerSecond);
        forms.Execute();
        // The wait counts down only while the jingle is paused or has no data. With a wait of 20,
        // the music returns in the 21st such frame.
        UpdateJingle();
        if (Config.DEBUG && Config.DEBUG_FAST && Canvas.GetInstance().CheckKeyState(Canvas.KEY_4))
            forms.SetTargetFps(FastFrames);
        if (Config.DEBUG && Config.DEBUG_SLOW && Canvas.GetInstance().CheckKeyState(Canvas.KEY_ASTERISK))
            forms.SetTargetFps(SlowFrames);
        MainLoop.TargetFrameRate = forms.GetTargetFps();
    }

    public override void OnDraw()
    {
        try
        {
            FormManager.GetInstance().OnDraw();
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            // The next picture tries again.
            Log.Info("OnDraw", e);
        }
    }

    public override void OnFullScreen(bool isFullScreen)
    {
        var hub = AppData.GetInstance();
        ref var orientation = ref hub.sysSave_.ints[AppData.SYSSAVEI_SCREEN_ORIENTATION];
        // Only the sign counts: 0 and above mean full screen. A stored 0 stays 0 in full screen
        // and becomes -1 in a window. The save is written only when the sign changes.
        if (orientation >= 0 == isFullScreen)
            return;
        orientation = isFullScreen ? 1 : -1;
        hub.SaveSystem();
    }

    public override void OnSuspend() => analytics.AnalyticsTracker.DispatchPageView();
    public override void OnDestroy() => native.AppPlugin.Finish();
}
