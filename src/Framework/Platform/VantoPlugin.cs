using java.native;

namespace vanto.nexa.native;

/// <summary>
/// The road to everything that belongs to the machine and not to the game. On a phone each operation is one call of a
/// Java method; here our own host answers, or the value that stands beside the call.
/// </summary>
public static partial class VantoPlugin
{
    static IApplication app_;
    static JavaClassRef Config_, Utility, VERSION;

    public static void Init(int language, bool log)
    {
        app_ = IApplication.GetCurrentApp();
        if (Config.IsAndroidApp)
        {
            Config_ = JavaClassRef.Open("vanto.android.plugin.Config");
            Utility = JavaClassRef.Open("vanto.android.plugin.Utility");
            VERSION = JavaClassRef.Open("android.os.Build$VERSION");
        }
        JavaPlugin.Init();
        AdMobPlugin.Init();
        UiThread.Run(() =>
        {
            if (Config.IsAndroidApp)
            {
                Config_.CallStatic("init", Config.BUILD_TYPE == Config.BUILDTYPE_SUGO ? [language, log, Config.APP_ID] : [language, log]);
                try
                {
                    Config_.SetStatic("CLOCK_RECEIVER_ENABLE", Config.CLOCK_RECEIVER_ENABLE);
                }
                catch (Exception e)
                {
                    Log.Info(null, e);
                }
            }
            SetParam("NEXA_VERSION", NexaUtil.Version);
        });
    }

    public static void Finish()
    {
        if (Config.IsAndroidApp)
            UiThread.Run(() => { Config_.CallStatic("finish", []); });
    }

    /// <summary>A channel for values that both sides know by name.</summary>
    public static void SetParam(string key, string value) => Tell("setParam", key, value);
    public static string GetParam(string key) => Ask("getParam", "", key);

    public static void LogAndroidOnly(string text)
    {
        if (Config.IsAndroidApp)
            Log.Info(text, null);
    }

    /// <summary>The answer of the phone's plug-in, or <paramref name="otherwise"/> where there is none.</summary>
    static T Ask<T>(string method, T otherwise, params object[] args) =>
        Config.IsAndroidApp && Utility != null ? (T)UiThread.Run(() => Utility.CallStatic(method, args)) : otherwise;

    /// <summary>Hands something to the phone's plug-in. Nobody listens elsewhere.</summary>
    static void Tell(string method, params object[] args)
    {
        if (Config.IsAndroidApp)
            UiThread.Run(() => { Utility.CallStatic(method, args); });
    }
}
