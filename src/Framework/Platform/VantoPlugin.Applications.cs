using java.native;
using vanto.nexa.native.util;
using vanto.nexa.system;

namespace vanto.nexa.native;

// Other applications of the device: the maker's companion, stores, and whatever takes a shared text. A desktop knows none.
partial class VantoPlugin
{
    public static bool IsInstalledApplication(string packageName) => Ask("isInstalledApplication", false, packageName);
    public static string InstalledApplicationList() => Ask<string>("installedApplicationList", null);

    public static bool IsInstalledVantoClub() => IsInstalledApplication(VantoClub.PACKAGE_NAME);
    public static bool CloseVantoClub() => Config.IsEditor || Ask("closeVantoClub", false);

    /// <param name="notInstalledMarket">Shows the store's page where the application is missing.</param>
    public static bool LaunchApplication(string pkg, string args, bool notInstalledMarket)
    {
        var isLaunched = Ask("launchApplication", false, pkg, args);
        if (!isLaunched && notInstalledMarket && Config.IsAndroidApp)
            Canvas.OpenBrowser("market://details?id=" + pkg);
        return isLaunched;
    }

    /// <summary>Lets the companion application grant a bonus, and waits for it.</summary>
    /// <returns>{code, message, what was granted or null}</returns>
    public static string[] LaunchBonusFlow(string data, int requestCode)
    {
        string[] refused = ["-2", "", null];
        if (!Config.IsAndroidApp)
            return refused;
        return (string[])UiThread.Run(() =>
        {
            var results = util.StringUtil.GetStrArray(AsyncThread.CallStatic(Utility, "launchBonusFlowAsync", data, requestCode)) ?? refused;
            if (results is [_, _, ""])
                results[2] = null;
            return results;
        });
    }

    /// <summary>Who sent the player here. Nobody tells.</summary>
    public static string GetInstallReferrer(string key) => null;

    // There is no store to jump to.
    public static void jumpStore(string ID) { }
    public static void JumpStore(long appID) { }
    public static void jumpStoreVantoware() { }

    // The number that advertisers know a device by.
    public static void StartAdvertisingId() => Tell("startAdvertisingId");
    /// <summary>0 or 1 once the id is known.</summary>
    public static int CheckAdvertisingId() => Ask("checkAdvertisingId", 0);
    public static string GetAdvertisingId() => Ask("getAdvertisingId", Config.IsEditor ? Environment.MachineName : "");

    public static void Share(string text, string url, string textureUrl) { }

    /// <summary>Lets the player pick an application that takes the text and the picture.</summary>
    public static void ShowShareChooser(string text, string url, string imagePath)
    {
        if (Config.IsAndroidApp)
            UiThread.Run(() => OpenShareSheet(text, url, imagePath));
    }

    static void OpenShareSheet(string text, string url, string imagePath)
    {
        var intents = JavaClassRef.Open("android.content.Intent");
        using var intent = intents.New();
        using var activity = GetActivity();
        using var context = (JavaObjectRef)activity.Call("getApplicationContext", []);
        var hasImage = !string.IsNullOrEmpty(imagePath);
        Do(intent, "setAction", "android.intent.action.SEND");
        Do(intent, "setType", hasImage ? "image/png" : "text/plain");
        if (!string.IsNullOrEmpty(url))
            text += "\t" + url;
        if (!string.IsNullOrEmpty(text))
            Do(intent, "putExtra", "android.intent.extra.TEXT", text);
        if (hasImage)
        {
            using var file = JavaClassRef.Open("java.io.File").New(imagePath);
            using var address = (JavaObjectRef)JavaClassRef.Open("android.support.v4.content.FileProvider")
                .CallStatic("getUriForFile", [context, context.Call("getPackageName", []) + ".fileprovider", file]);
            Do(intent, "addFlags", intents.GetStatic("FLAG_GRANT_READ_URI_PERMISSION"));
            Do(intent, "putExtra", "android.intent.extra.STREAM", address);
        }
        using var chooser = (JavaObjectRef)intents.CallStatic("createChooser", [intent, ""]);
        Do(chooser, "putExtra", "android.intent.extra.EXTRA_INITIAL_INTENTS", intent);
        Do(activity, "startActivity", chooser);
    }

    /// <summary>Opens a page of the companion application, or its site where that is not installed.</summary>
    /// <param name="type">0 chat, 1 ranking, else the first page.</param>
    public static void LaunchRaro(string data, int type, int number)
    {
        if (!Config.IsAndroidApp)
        {
            Canvas.OpenBrowser(VantoClub.SITE_URL);
            return;
        }
        UiThread.Run(() =>
        {
            using var intent = CreateRaroIntent(data, type, number);
            using var activity = GetActivity();
            using var packages = (JavaObjectRef)activity.Call("getPackageManager", []);
            using var found = (JavaObjectRef)packages.Call("queryIntentActivities", [intent, 0]);
            if ((int)found.Call("size", []) == 0)
                Canvas.OpenBrowser(VantoClub.SITE_URL);
            else
                Do(activity, "startActivity", intent);
        });
    }

    public static JavaObjectRef CreateRaroIntent(string data, int type, int number)
    {
        if (!Config.IsAndroidApp)
            return null;
        var prefix = Config.MAKER_PACKAGE + ".android.";
        var intents = JavaClassRef.Open("android.content.Intent");
        var intent = intents.New(type switch
        {
            0 => prefix + "RARO_CHAT",
            1 => prefix + "RARO_RANKING",
            _ => intents.GetStatic("ACTION_MAIN"),
        });
        Do(intent, "setClassName", VantoClub.PACKAGE_NAME, VantoClub.RARO_CLASS_NAME);
        Do(intent, "setFlags", (int)intents.GetStatic("FLAG_ACTIVITY_NEW_TASK")
            | (int)JavaClassRef.Open("android.support.v4.content.IntentCompat").GetStatic("FLAG_ACTIVITY_CLEAR_TASK"));
        Do(intent, "putExtra", prefix + "RaroDataVersion", 100);
        Do(intent, "putExtra", prefix + "RaroData", data);
        return intent;
    }

    static JavaObjectRef GetActivity() => (JavaObjectRef)JavaClassRef.Open(PLAYER_CLASS).GetStatic("currentActivity");

    /// <summary>A call whose result nobody needs. Many methods return the object itself, as one more reference to release.</summary>
    static void Do(JavaObjectRef javaObject, string method, params object[] args) =>
        (javaObject.Call(method, args) as JavaObjectRef)?.Dispose();
}
