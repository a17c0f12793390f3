namespace main;

/// <summary>The game's application: sets everything up and drives the forms, 20 frames a second.</summary>
public partial class Main : IApplication
{
    /// <summary>An empty view that leaves the back key to the application.</summary>
    sealed class Meadow() : FormBase(0)
    {
        public override bool CheckMainWindow() => true;
    }

    const int FramesPerSecond = 20;

    public Main() => Init(this);

    protected override Type ConfigType => typeof(MyConfig);

    public static Main GetInstance() => (Main)GetCurrentApp();

    public override void OnCreate()
    {
        SetViewport(240, 280);
        Canvas.GetInstance().SetBackColor(Graphics.BLACK);
        var forms = FormManager.GetInstance();
        forms.ChangeCurrentForm(new Meadow(), false);
    }

    public override void OnUpdate()
    {
        var forms = GetFormManager();
        forms.SetTargetFps(FramesPerSecond);
        forms.Execute();
        UpdateJingle();
        MainLoop.TargetFrameRate = forms.GetTargetFps();
    }

    public override void OnDraw() => GetFormManager().OnDraw();

    public override void OnDestroy() => analytics.AnalyticsTracker.DispatchPageView();
}
