/*
 * Brings the application up in two steps. Awake creates services, settings, canvas and resource
 * packs around the game's hooks OnAwake and OnCreate; Begin then runs OnStart and makes the
 * application visible. An exception in either step ends up in BootError, which shows it in a
 * dialog or keeps it in bootError_. Once it is kept, Begin and the frame methods do no normal
 * work.
 */
using System.Text.RegularExpressions;
using R.Library;
using vanto.nexa.analytics;

namespace vanto.nexa.ui;

partial class IApplication
{
    /// <summary>Frames without being drawn after which a picture of the framework's own pack is let go.</summary>
    const int FrameworkImageFrames = 40;

    static SplashScreen splash_;

    DisplayMetrics metrics_;
    int defaultOrientation_ = -1;
    /// <summary>
    /// Set by Begin when the settings want the id, cleared by FrameUpdate once it has been fetched.
    /// </summary>
    bool updateAdvertisingId_;

    /// <summary>The class with this game's settings. Null: those of the framework hold.</summary>
    protected virtual Type ConfigType => null;

    /// <summary>Creates everything, up to the game's own objects. Once, before the first frame.</summary>
    internal void Awake()
    {
        try
        {
            uiThread_ = JThread.EnterUiThread();
            entryAssembly_ = GetType().Assembly;
            XboxManager.Create();
            ActionReplay.Create();
            // Must come before the data path, the pads and the splash below, which are all chosen
            // by these settings.
            Config.Create(ConfigType);

            dataPath_ = Config.Platform == Platforms.iOS
                ? PhoneDataPath.Choose(Machine.DataFolder, Path.GetTempPath(), Config.APPLI_NAME)
                : Machine.DataFolder;
            created_ = true;
            if (Config.JOYSTICK_ENABLE)
                Machine.Window.UsePads();
            OnAwake();

            VantoPlugin.Init(Language.Get(), Config.PRINT);
            VantoPlugin.CancelNotifications(true, false);
            VantoPlugin.SetNotificationBackground(false);
            AnalyticsTracker.Setup();
            if (!Config.FULLSCREEN)
                VantoPlugin.Fullscreen(false);

            metrics_ = new DisplayMetrics();
            Canvas.GetInstance().SetDisplayCurrent(this);
            platform_ = VantoPlugin.GetModel();
            defaultOrientation_ = Machine.Window.IsFullScreen ? 1 : -1;
            ActionReplay.Init();
            if (Config.MULTIPLE_PACKAGE)
                ApplicationManager.PrepareStaticFields();

            OnCreate();
            LoadFrameworkPacks();
            Language.TranslateEnable = Config.TRANSLATE && Config.LANG_EN_ENABLE;
            // While splash_ is set, the game's OnUpdate and OnDraw are not called, although
            // OnCreate has already run.
            if (Config.SPLASH is 1 or -1 && Config.IsDesktop)
                splash_ = SplashScreen.Start();
        }
        catch (Exception e)
        {
            BootError(e);
        }
    }

    /// <summary>Classes named R.Framework.X bring a pack x along, and keep it in their property "resource".</summary>
    void LoadFrameworkPacks()
    {
        foreach (var type in GetType().Assembly.GetTypes())
        {
            // R.Framework.Abc loads the pack "abc". A further dot, or the plus sign in a nested
            // type's full name, fails the pattern.
            if (Regex.Match(type.FullName ?? "", @"^R\.Framework\.([a-zA-Z0-9_]+)$") is not { Success: true } name)
                continue;
            var pack = new ResourceManager();
            pack.Load(type.Assembly, name.Groups[1].Value.ToLowerInvariant());
            // The null target means that the property has to be static. Without such a property
            // the pack is loaded but not kept.
            type.GetProperty("resource")?.SetValue(null, pack);
        }
        try
        {
            var own = new ResourceManager();
            own.Load(typeof(IApplication).Assembly, "dazorovu");
            foreach (var image in own.img ?? [])
                image?.SetExpiration(true, FrameworkImageFrames);
            // A pack without this part is not published, and GetResource goes on returning what
            // was there before.
            if (own.seb != null)
                Dazorovu.resource = own;
        }
        catch (Exception e)
        {
            // The game can be played without the framework's overlays.
            Log.Info("dazorovu", e);
        }
    }

    /// <summary>Once, right before the first frame.</summary>
    internal void Begin()
    {
        if (bootError_ != null)
            return;
        try
        {
            Language.Init();
            if (!Config.FULLSCREEN)
                VantoPlugin.Fullscreen(false);
            // NaN leaves the resolution scale as it is.
            if (!float.IsNaN(resolutionScaleMax_))
                SetResolutionScaleRatio(resolutionScaleMax_);
            OnStart();
            // The start counts as gaining focus, so the game gets OnRestart right after OnStart.
            FocusChanged(true);
            if (Config.USE_ADVERTISING_ID)
            {
                updateAdvertisingId_ = true;
                // Only starts the request; FrameUpdate asks for the result frame by frame.
                VantoPlugin.StartAdvertisingId();
            }
            visible_ = true;
        }
        catch (Exception e)
        {
            BootError(e);
        }
    }

    /// <summary>
    /// With GUI_DIALOG set, the exception is only stored: OnGUI then draws its text, and
    /// FrameUpdate ends the program when the time is up. Without it, Error reports at once.
    /// </summary>
    void BootError(Exception e)
    {
        if (!Config.GUI_DIALOG)
        {
            Error(e);
            return;
        }
        if (Config.DEBUG)
            Log.Info(null, e);
        bootError_ = e;
    }

    /// <summary>Shows what went wrong, then ends the program.</summary>
    public void Error(Exception e)
    {
        Log.Info(null, e);
        var dialog = new Dialog(Dialog.DIALOG_ERROR, "ｴﾗｰ");
        dialog.SetText(e.ToString());
        dialog.Show(_ => Terminate());
    }
}
