namespace vanto.nexa.ui;

// What the platform does for the forms: web pages, vibration, light, typed text.
partial class Canvas
{
    /// <summary>Frame in which the last page was opened. Who opens one on leaving gets a moment for it.</summary>
    public static int lastOpenBrowserFrame_ = -1;

    /// <summary>
    /// Opens a web page in the player's browser. Texts from servers and language packs end up here, so anything but http
    /// and https is refused.
    /// </summary>
    public static bool OpenBrowser(string url)
    {
        try
        {
            if (WebAddress.CheckLink(url) is { } address && (bool)UiThread.Run(() => OpenPage(address)))
                return true;
            Log.Info("ブラウザの起動に失敗しました。" + WebAddress.WithoutQuery(url), null);
        }
        catch (Exception e)
        {
            Log.Info("ブラウザの起動に失敗しました。" + WebAddress.WithoutQuery(url), e);
        }
        return false;
    }

    static object OpenPage(string address)
    {
        FormManagerBase.ProcessEvent(AppEventType.Browser, [address]);
        lastOpenBrowserFrame_ = IApplication.TotalFrames;
        address = AddLanguage(address);
        Log.Info("[OpenURL] " + WebAddress.WithoutQuery(address), null);
        return Machine.System.OpenWebPage(address);
    }

    /// <summary>Tells the page which language to show.</summary>
    internal static string AddLanguage(string address)
    {
        var query = (address.Contains('?') ? "&_lh=" : "?_lh=") + Language.GetLanguageCode();
        var fragment = address.LastIndexOf('#');
        return fragment == -1 ? address + query : address.Insert(fragment, query);
    }

    /// <summary>Opens the page where players review the game.</summary>
    public static bool JumpReview() =>
        Config.HasStorePage && OpenBrowser($"{Config.REVIEW_ROOT}/?gid={Config.PID}&lh={(Language.Japanese() ? "ja" : "en")}&action=write-review");

    // There is no store to jump to.
    public static bool JumpStore(long id) => false;
    public static bool JumpStore(string id) => false;
    public static bool JumpStoreVantoware() => false;
    public static void VersionUp(string url) { }

    public static void Vibrator(bool on)
    {
        if (on)
            Vibrator(100);
    }

    public static void Vibrator(long ms) => Vibrator([0, ms]);

    /// <param name="pattern">Milliseconds of rest and of vibration in turn.</param>
    public static void Vibrator(long[] pattern) => VantoPlugin.Vibrator(pattern);
    public static void BackLight(bool on) { }

    /// <summary>The frames can't stand still while the player types: screens open the text panel and get the text later.</summary>
    /// <returns>The text as it was.</returns>
    public string ImeOnBlock(string text, int displayMode, int inputMode) => text;
}
