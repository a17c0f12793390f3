using java.native;
using vanto.nexa.ad;

namespace vanto.nexa.native;

// What kind of machine and window this is. Sizes are framebuffer pixels, asked anew each time: a window may change its
// size at any moment, also while the player types.
partial class VantoPlugin
{
    public const int SAFEAREA_LEFT = 0;
    public const int SAFEAREA_TOP = 1;
    public const int SAFEAREA_RIGHT = 2;
    public const int SAFEAREA_BOTTOM = 3;
    public const int SAFEAREA_MAX = 4;

    /// <summary>The class through which a phone hosts the game.</summary>
    const string PLAYER_CLASS = "larkmoor.Player";

    static readonly string[] REGION_NAMES = ["jp", "us", "eu", "asia", "hk", "ko", "tw"];
    static readonly string[] soundlessAfterPause = ["SC-56B", "SM-A226B", "SM-A225F", "SM-A225M", "SCV48", "SC-41A", "SM-A415x"];

    // Answers that don't change while the program runs.
    static int? sdk_, systemBarHeight_, statusBarPosition_, nexaVarsion_;
    static string release_, packageName_;
    static bool? isTablet_;

    // The ratio of this frame, and for what it was asked.
    static (int Width, int Height, int AppWidth, int AppHeight, int Strip, int Frame) scaleRatioKey_;
    static float scaleRatio_;

    static readonly int[] batteryInfo_ = [2, 100];
    static long batteryAskedAt_;

    /// <summary>Window state that the game wishes for. The real full screen belongs to the player (Alt+Enter).</summary>
    static bool isFullscreen_;

    static int Scaled(int pixels) => (int)(Resolution * pixels / 100 + 0.01f);
    static float Resolution => IApplication.GetCurrentApp()?.GetResolutionScaleRatio() ?? 100;

    /// <param name="pattern">Milliseconds of rest and of vibration in turn. Only phones do it.</param>
    public static void Vibrator(long[] pattern) => Tell("vibrator", pattern);

    public static int GetSDK() => sdk_ ??= Config.IsAndroidApp ? (int)UiThread.Run(() => VERSION.GetStatic("SDK_INT")) : 21;
    public static string GetRelease() =>
        release_ ??= Config.IsAndroidApp ? (string)UiThread.Run(() => VERSION.GetStatic("RELEASE")) : "5.0";

    /// <summary>The digits and points of the release text, "7.0" when it has none.</summary>
    public static string GetReleaseNumber() => ToReleaseNumber(GetRelease());

    internal static string ToReleaseNumber(string release)
    {
        var number = string.Concat(release.Where(c => c is '.' or >= '0' and <= '9'));
        return number == "" ? "7.0" : number;
    }

    public static bool IsTablet() => isTablet_ ??= Ask("isTablet", false);

    public static int GetWidth() => Machine.Window.Width;
    public static int GetHeight() => Machine.Window.Height;

    public static int GetAppWidth() => Config.IsAndroidApp ? Scaled(Ask("getAppWidth", 0)) : GetWidth();

    public static int GetAppHeight() =>
        Config.IsAndroidApp && !(GetSDK() >= 26 && Config.BUILD_TYPE == Config.BUILDTYPE_SUGO)
            ? Scaled(Ask("getAppHeight", 0))
            : GetHeight();

    /// <summary>Nothing is kept that a change of size could make wrong.</summary>
    public static void UpdateAppSize() { }
    public static void ResetAppSize() { }
    public static void ResetResolution() { }

    /// <summary>By how many percent a picture of this size grows to fit the window, above the strip for adverts.</summary>
    public static float GetScaleRatio(int width, int height)
    {
        var (appWidth, appHeight) = (GetAppWidth(), GetAppHeight());
        var strip = AdMobView.GetStripHeight(appWidth, appHeight);
        var key = (width, height, appWidth, appHeight, strip, IApplication.TotalFrames);
        if (key == scaleRatioKey_)
            return scaleRatio_;
        var ratio = Config.IsAndroidApp
            ? Ask("getScaleRatio", 0f, width, height, 0, -strip) * Resolution / 100
            : Math.Min(appWidth * 100f / width, (appHeight - strip) * 100f / height);
        scaleRatioKey_ = key;
        return scaleRatio_ = ratio;
    }

    /// <summary>The part of a desktop window that pictures may cover.</summary>
    public static Size GetSteamScreenSize()
    {
        var (width, height) = (GetWidth(), GetHeight());
        var limit = height * 250 / 100;
        if (IApplication.screenLimit_ && limit < width)
            return new Size(limit, height);
        return new Size(width, width < height * 100 / 75 ? width * 75 / 100 : height);
    }

    static bool HasStatusBar => Config.APPLI_TYPE != Config.APPLITYPE_STEAM && !(Config.APPLI_TYPE == Config.APPLITYPE_ANDROID && GetSDK() > 25);

    public static int GetSystemBarHeight() => systemBarHeight_ ??= Scaled(Ask("getSystemBarHeight", 0));

    public static int GetStatusBarHeight() =>
        HasStatusBar && GetNexaVarsion() > 529 ? Math.Max(0, Scaled(Ask("getStatusBarHeight", 0))) : 0;

    public static int GetStatusBarPosition() => HasStatusBar ? statusBarPosition_ ??= Ask("getStatusBarPosition", 0) : 0;

    public static void Fullscreen(bool enable)
    {
        if (Config.FULLSCREEN)
            return;
        isFullscreen_ = enable;
        Tell("fullscreen", enable);
    }

    public static bool IsFullscreen() => Config.IsDesktop ? Machine.Window.IsFullScreen : isFullscreen_;

    /// <summary>The digits of the version text before its first letter, as one number.</summary>
    public static int GetNexaVarsion() => nexaVarsion_ ??= ToNumber(NexaUtil.Version);

    internal static int ToNumber(string version)
    {
        var number = 0;
        foreach (var c in version)
        {
            if (c is >= '0' and <= '9')
                number = number * 10 + c - '0';
            else if (c != '.')
                break;
        }
        return number;
    }

    public static string GetPackageName() => packageName_ ??= Ask("getPackageName", "");
    public static string GetModel() => Config.IsAndroidApp
        ? (string)UiThread.Run(() => JavaClassRef.Open("android.os.Build").GetStatic("MODEL"))
        : "Desktop";

    public static bool IsBezelless() => GetModel() == "CPH1851";

    /// <summary>Margins that a screen with round corners needs, indexed by SAFEAREA_. Null: none.</summary>
    public static int[] GetSafeArea(bool asymmetrical) =>
        !IsBezelless() ? null : GetWidth() < GetHeight() ? [0, 44, 0, 34] : [44, 0, 44, 21];

    /// <summary>Where the camera cuts into the screen.</summary>
    public static Alignment GetSensorHousing() =>
        !IsBezelless() ? Alignment.None
        : GetWidth() < GetHeight() ? Alignment.Top
        : IApplication.GetCurrentApp()?.GetOrientation() == 3 ? Alignment.Left
        : Alignment.Right;

    public static bool SupportsDepth24() => !Config.IsAndroidApp
        || ((string)UiThread.Run(() => JavaClassRef.Open("android.opengl.GLES20").CallStatic("glGetString", [0x1F03])))
            .Contains("GL_OES_depth24", StringComparison.OrdinalIgnoreCase);

    public static bool IsWeakDrawDevice() => false;
    public static bool IsWeakDrawDevice(string[] devNG) => false;

    public static bool IsDeviceSoundStopOnResume() =>
        JSystem.GetProperty("Platform") is { } platform && soundlessAfterPause.Any(platform.Contains);

    public static bool IsOwner() => GetSerialNumberForUser() == 0;

    /// <summary>The account among several on one phone. 0 is its owner, and the player of every desktop.</summary>
    public static long GetSerialNumberForUser()
    {
        if (!Config.IsAndroidApp || GetSDK() < 17)
            return 0;
        return (long)UiThread.Run(() =>
        {
            using var activity = GetActivity();
            using var context = (JavaObjectRef)activity.Call("getApplicationContext", []);
            var service = JavaClassRef.Open("android.content.Context").GetStatic("USER_SERVICE");
            using var manager = (JavaObjectRef)context.Call("getSystemService", [service]);
            using var user = (JavaObjectRef)JavaClassRef.Open("android.os.Process").CallStatic("myUserHandle", []);
            return manager.Call("getSerialNumberForUser", [user]);
        });
    }

    /// <summary>
    /// {state, percent}; state 2 is charging. The next call reuses the array. Screens ask in every frame, and the
    /// system reads files for its answer, so it is asked every few seconds.
    /// </summary>
    public static int[] GetBatteryInfo()
    {
        if (Config.IsAndroidApp)
            return Ask<int[]>("getBatteryInfo", null);
        if (Machine.Clock.UtcMillis - batteryAskedAt_ is >= 0 and < 5000)
            return batteryInfo_;
        batteryAskedAt_ = Machine.Clock.UtcMillis;
        UiThread.Run(() =>
        {
            var (isCharging, percent) = Machine.System.Battery;
            (batteryInfo_[0], batteryInfo_[1]) = (isCharging ? 2 : 0, percent);
        });
        return batteryInfo_;
    }

    public static long GetClockTime() => Config.IsAndroidApp ? Ask("getClockTime", 0L) : JSystem.CurrentTimeMillis();

    public static bool SetClockTime(long time, int precision)
    {
        LogAndroidOnly("[VantoPlugin.SetClockTime] 1");
        UiThread.Run(() =>
        {
            LogAndroidOnly("[VantoPlugin.SetClockTime] [RunOnUiThread] 1-1");
            LogAndroidOnly("[VantoPlugin.SetClockTime] [RunOnUiThread] 1-2");
            Tell("setClockTime", time, precision);
            LogAndroidOnly("[VantoPlugin.SetClockTime] [RunOnUiThread] 1-3");
        });
        LogAndroidOnly("[VantoPlugin.SetClockTime] 2");
        return Config.IsAndroidApp;
    }

    public static string GetErrMsg() => Ask("getErrMsg", "");

    public static string[] GetLanguageCode(bool reCheck) => JavaPlugin.GetDefaultLocale();
    public static int GetRegionIndex() => 0;
    public static string GetRegionName() => REGION_NAMES[GetRegionIndex()];

    /// <summary>Date and time of the machine.</summary>
    public static string GetDT(string dateFormat)
    {
        var text = JCalendar.GetInstance().GetString(dateFormat);
        Log.Info("GetDT[" + text + "]", null);
        return text;
    }

    public static string GetPF()
    {
        Log.Info("GetPF[android]", null);
        return "android";
    }

    public static string GetPFUID()
    {
        Log.Info("GetPFUID[ (null) ]", null);
        return null;
    }

    public static float Get_iOSVersionF() => 0;
    public static string Get_iOSVersionS() => "Unknown";
}
