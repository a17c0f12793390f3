namespace vanto.common.cfg;

// Addresses of the online services. Whoever publishes the game writes the first group into services.ini; Init derives the
// second from it. Everything is empty until then: the game connects to nobody and shows no button that would lead nowhere.
partial class Config
{
    // Scheme and host, as in "https://example.org". An address that is not safe counts as not set.
    public static string PORTAL_ROOT = "";
    public static string REVIEW_ROOT = "";
    /// <summary>Takes saves from players in need, and gives mended ones back.</summary>
    public static string SUPPORT_ROOT = "";
    /// <summary>The publisher's own site.</summary>
    public static string PUBLISHER_ROOT = "";
    public static string ACCOUNT_ROOT = "";
    public static string ACCOUNT_ROOT_DEBUG = "";
    public static string NOTIFICATION_ROOT = "";
    public static string NOTIFICATION_ROOT_DEBUG = "";
    public static string CARRIER_ROOT = "";
    public static string CARRIER_ROOT_DEBUG = "";

    // The game service: hosts that end in "/", each for players and for those who develop.
    public static string SERVICE_PUB = "";
    public static string SERVICE_DEV = "";
    /// <summary>What all games of the publisher share: list of games, their adverts, language packs.</summary>
    public static string COM_PUB = "";
    public static string COM_DEV = "";
    public static string PAYMENT_PUB = "";
    public static string PAYMENT_DEV = "";
    /// <summary>Keeps copies of saves.</summary>
    public static string SAVE_PUB = "";
    public static string SAVE_DEV = "";
    /// <summary>Sums up the coins of all players.</summary>
    public static string COIN_PUB = "";

    // Keys that the game shares with its service, as hexadecimal digits.
    /// <summary>3 bytes over every query.</summary>
    public static string QUERY_KEY = "";
    /// <summary>44 bytes over what games of the same maker hand to each other.</summary>
    public static string EXCHANGE_KEY = "";

    /// <summary>Service whose sheets hold translations in the making.</summary>
    public static string SHEET_ROOT = "";

    /// <summary>Folder of this program's data at the portal and at the support.</summary>
    public static string PORTAL_FOLDER = "savebox1";
    public static string CAMPAIGN_ID = "";
    public static string CAMPAIGN_ID_DEBUG = "";
    /// <summary>Our page on the desktop store.</summary>
    public static string STORE_SITE = "";

    /// <summary>Reversed domain name that the packages of the maker's other applications begin with.</summary>
    public static string MAKER_PACKAGE = "";
    /// <summary>Page about the maker's companion application.</summary>
    public static string COMPANION_SITE_JA = "";
    public static string COMPANION_SITE_EN = "";

    public static string URL_RANKING = "";
    public static string URL_REGIST_SCORE = "";
    public static string URL_GET_SCORE = "";
    public static string URL_DATA = "";
    public static string URL_SITE = "";
    public static string URL_SP = "";
    public static string URL_PACKAGE = "";
    public static string URL_REVIEW = "";
    public static string URL_PHP = "";
    public static string VANTO_ACOUNT_SERVER = "";
    public static string NUMB_SERVER = "";
    public static string VANTO_NOTIFICATION_SERVER = "";

    /// <summary>Page of the newest version, opened by the boot screen. Only a game sets it.</summary>
    public static string URL_VERSIONUP;
    public static string APP_ID;

    /// <summary>Derives all addresses, once <see cref="Create"/> has run.</summary>
    /// <param name="sourceUrl">Where the program came from; feature phones only.</param>
    public static void Init(string sourceUrl)
    {
        SetPackageAddresses(sourceUrl);
        URL_SITE = GetSite();
        URL_REVIEW = Below(REVIEW_ROOT, $"/?gid={PID}&action=write-review");

        var account = DEBUG || ActionReplay.Mode != ActionReplay.Modes.None ? ACCOUNT_ROOT_DEBUG : ACCOUNT_ROOT;
        VANTO_ACOUNT_SERVER = Below(account, "/web/");
        NUMB_SERVER = Below(account, "/script/");
        VANTO_NOTIFICATION_SERVER = Below(DEBUG ? NOTIFICATION_ROOT_DEBUG : NOTIFICATION_ROOT, "/android/notification/cgi/");

        if (BUILD_TYPE == BUILDTYPE_HATCH)
            GUI_INPUTPANEL = GUI_DIALOG = FORM_LANGUAGESELECT = true;
        if (IsConsole())
            SCREEN_ROTATION = false;
    }

    /// <summary>A key from its digits.</summary>
    public static byte[] GetKey(string digits, int length) => digits.Length == length * 2
        ? Convert.FromHexString(digits)
        : throw new InvalidOperationException($"A key of the services must be set: {length} bytes.");

    static void SetPackageAddresses(string sourceUrl)
    {
        URL_PACKAGE = IsSmartphoneData
            ? Below(PORTAL_ROOT, $"/{PORTAL_FOLDER}/gm{PID}/{APPLI_NAME}.jar")
            : Below(sourceUrl, "");
        var folder = URL_PACKAGE[..(URL_PACKAGE.LastIndexOf('/') + 1)];
        var scripts = APPLI_TYPE == APPLITYPE_ANDROID ? folder : Below(folder, "../../cgi/");
        var query = $"?{CGI_COMMON_QUERY}&pid={PID}";

        URL_RANKING = Below(scripts, "ranking.php" + query);
        URL_REGIST_SCORE = Below(scripts, "regist_score.php" + query);
        URL_GET_SCORE = Below(scripts, "get_score.php" + query);
        URL_DATA = Below(folder, "data/");
        URL_SP = Below(folder, "save.php" + query);
        URL_PHP = Below(folder, "php/");
    }

    static string GetSite()
    {
        var isJapanese = Language.JapanesePackage();
        switch (APPLI_TYPE)
        {
            case APPLITYPE_ANDROID when BUILD_TYPE == BUILDTYPE_SUGO:
                return Below(DEBUG ? CARRIER_ROOT_DEBUG : CARRIER_ROOT, "/cs/cpsite.html?id=" + (DEBUG ? CAMPAIGN_ID_DEBUG : CAMPAIGN_ID));
            case APPLITYPE_ANDROID:
                var store = BUILD_TYPE switch { BUILDTYPE_AMAZON => "amazon/", BUILDTYPE_AU => "au/", _ => "" };
                return Below(PORTAL_ROOT, $"/android/{store}{(isJapanese ? "" : "en/")}?pid={PID}&from=app");
            case APPLITYPE_IPHONE:
                return Below(PORTAL_ROOT, $"/iphone/{(isJapanese ? "" : "en/")}?pid={PID}&from=app");
            case APPLITYPE_STEAM:
                return Below(STORE_SITE, "");
            default:
                var rootEnd = URL_PACKAGE.Length > 7 ? URL_PACKAGE.IndexOf('/', 8) : -1;
                return rootEnd < 0 ? "" : $"{URL_PACKAGE[..rootEnd]}/?{CGI_COMMON_QUERY}&from=gm{PID}";
        }
    }

    /// <summary>The address followed by the path; "" while the address is not set.</summary>
    internal static string Below(string address, string path)
    {
        if (string.IsNullOrEmpty(address))
            return "";
        if (IsSafe(address))
            return address + path;
        Log.Info($"\"{address}\" is no https address and is left out.", null);
        return "";
    }

    /// <summary>Saves, codes and keys travel by https only. A server on this machine may do without, for tests and for trying out.</summary>
    public static bool IsSafe(string address) => Uri.TryCreate(address, UriKind.Absolute, out var uri)
        && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp && uri.Host == "127.0.0.1");

    /// <summary>Pictures and music are stored under the names that smartphones use.</summary>
    static bool IsSmartphoneData => APPLI_TYPE is APPLITYPE_ANDROID or APPLITYPE_IPHONE or APPLITYPE_STEAM;

    /// <summary>Lists still name pictures and music as feature phones had them; the files are stored under newer names.</summary>
    public static string ConvertExtension(string file) =>
        IsSmartphoneData ? StringUtil.Replace(StringUtil.Replace(file, ".gif", ".png"), ".mld", ".ogg") : file;
}
