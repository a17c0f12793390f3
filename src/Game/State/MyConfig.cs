/*
 * Holds the game's settings as static fields, with a few methods that answer questions from them.
 * A field marked new hides the one of the same name in Config but is separate storage, so the two
 * can differ until the values are copied over. The initialisers run from top to bottom, and some
 * read fields set above them, so their order matters. After that, the only field that a method
 * here writes is str_vantoBaseUrlSp.
 */
namespace cfg;

/// <summary>
/// Settings of this game. Those that the framework knows too are copied over its own at the start, by name; the others
/// are read here. Nothing changes them later.
/// </summary>
public sealed class MyConfig : Config
{
    // What kind of program this is. One constant for both classes: saves, packages and keys depend on it.
    public new const int APPLI_TYPE = APPLITYPE_STEAM;
    /// <summary>
    /// Taken from AppData, so the version is changed there and not here.
    /// </summary>
    public new static int APPLI_VERSION = AppData.APPLI_VERSION;
    /// <summary>
    /// Also goes into the share address as its gid.
    /// </summary>
    public new static int PID = 1;
    /// <summary>
    /// Not the title that Get_appliName returns; changing one leaves the other as it is.
    /// </summary>
    public new static string APPLI_NAME = "larkmoor";
    public new static string OUTPUT_CSV_NAME = "Larkmoor Links";
    public new static string BUILD_TIMESTAMP = "";
    public new static bool NEXA_EDITOR = false;
    /// <summary>
    /// Get_shareURL treats only 0 as Japanese, so -1 gives "en" there.
    /// </summary>
    public new static int LANGUAGE = -1;
    public new static bool FORM_LANGUAGESELECT = true;
    public new static bool LOCALIZE_FONT_SCALE = false;
    public new static bool FULLSCREEN = true;
    public new static bool LOWDEPTH_TEST = false;
    public new static bool ICLOUD = true;
    public new static int TOUCH_EFFECT_FPS = 20;
    public new static bool HTTPS = false;
    public new static bool ADMOB_ENABLE = false;
    public new static string AD_UNIT_ID = "";
    public new static int AD_SIZE = 0;

    /// <summary>Pictures come ready packed on shared pages.</summary>
    public static bool LOAD_ATLAS = true;
    public static bool CREATE_ATLAS = false;
    /// <summary>
    /// Empty until Set_vantoBaseUrlSp is called.
    /// </summary>
    public static string str_vantoBaseUrlSp = "";

    // Development. A build for players has them all off.
    public new static bool DEBUG = false;
    /// <summary>
    /// Like DEBUG, a static field and not a constant, so code behind these switches is still
    /// compiled and checked while they are off.
    /// </summary>
    public new static bool PTW = false;
    public new static bool PRINT = false;
    public new static bool COUNT_ENABLE = false;
    public new static bool USE_UNUSE_CHECK = false;
    public new static bool TRACE_URL = false;
    public new static bool DEBUG_UID = false;
    public new static string UID = "VAZUVUVUZADE";
    /// <summary>
    /// Takes the value DEBUG has at this moment, and so do the other fields set from it. Setting
    /// DEBUG while the program runs doesn't reach them, and moved above DEBUG they would read false
    /// whatever it is set to.
    /// </summary>
    public new static bool DEBUG_CMD = DEBUG;
    /// <summary>
    /// PTW turns this off even in a debug build, while SHOW_FPS and DEBUG_CMD follow DEBUG alone.
    /// </summary>
    public new static bool SHOW_DEBUG = DEBUG && !PTW;
    public new static bool SHOW_FPS = DEBUG;
    public new static bool SHOW_MEM = false;
    public static bool GAME_MODEOPEN = false;
    public static bool GAME_MODEOPEN_MAX = false;
    public static bool GAME_START_MENUOPEN = DEBUG;
    public static bool TITLE_THROUGH = false;
    public static int DEBUG_SAVEDATA_LOADSLOT = -1;
    public static bool DEBUG_SYSTEM_NOTUSE_ATLAS = false;
    public static bool DEBUG_SERVERUP_VERSION = DEBUG;
    public static bool DEBUG_WORK = DEBUG;
    public static bool DEBUG_CHECK_NUMTENANT = false;
    public static bool DEBUG_CHECK_SHOP_TENANT = false;
    public static bool DEBUG_RANKUP_OK = false;
    public static bool DEBUG_CHECK_GROUP_METHOD = false;
    public static bool DEBUG_CHECK_ROUTESEACH_LOG = false;
    public static bool DEBUG_CHECK_AURA = false;
    public static bool DEBUG_CHECK_BUILD = false;
    public static bool DEBUG_CHECK_BUILD_POS = false;
    public static bool DEBUG_CHECK_TABLE = false;
    public static bool DEBUG_CHECK_GOLFCOURSE = false;
    public static bool DEBUG_CHECK_EXTEND = false;
    public static bool DEBUG_CHECK_HAVEITEM = false;
    public static int DEBUG_CHARANUM_MAX = -1;
    public static int DEBUG_GROUPNUM_MAX = -1;
    public static bool DEBUG_CHECK_GROUP = false;
    public static bool DEBUG_EVENT_ALLNG = false;
    public static int DEBUG_CHMODE_GUEST_COMMENT = -1;
    /// <summary>
    /// A map is named only when DEBUG is on; otherwise the name is empty.
    /// </summary>
    public static string DEBUG_MAPFILENAME = DEBUG ? "game15" : "";
    public static bool DEBUG_NOTUSE_EXTEND = false;
    public static bool DEBUG_CHECK_TALKAREA = false;
    public static bool DEBUG_CHECK_COURSECOMBI = false;
    public static bool DEBUG_CHECK_COMPE = false;
    public static bool DEBUG_CHECK_MISSSHOT = false;
    public static bool DEBUG_CHECK_CREATECOURSE = false;
    public static bool DEBUG_CHECK_LESSON = false;
    public static bool DEBUG_CHECK_ADVERTISE = false;
    public static bool DEBUG_CHECK_TENANT = false;
    public static bool DEBUG_START_TENANT_ALLOPEN = false;
    public static bool DEBUG_START_MONEY = false;
    public static bool DEBUG_CHECK_RIVALPOPULAR = false;
    public static bool DEBUG_CHECK_CHARA = false;
    public static bool DEBUG_CHECK_CHARA_SHOT = false;
    public static bool DEBUG_CHECK_WEATHER = false;
    public static bool DEBUG_TEST_REQUESTLIST = false;
    public static int DEBUG_CHECK_LANEWVER_STAGE = -1;
    public static bool DEBUG_CHECK_LANEWVER_SHOT = false;
    public static bool DEBUG_CHECK_APPEARNUM = false;

    /// <summary>Page that tells friends of the game. Empty: none.</summary>
    public static string URL_SHARE = "";

    /// <summary>
    /// Compares the constant APPLI_TYPE, so the answer depends on the build and not on the device
    /// it runs on.
    /// </summary>
    public static bool Is_androidAppli() => APPLI_TYPE == APPLITYPE_ANDROID;
    public static bool Is_iOSAppli() => APPLI_TYPE == APPLITYPE_IPHONE;
    /// <summary>
    /// A fixed answer that doesn't read NEXA_EDITOR, so setting that field has no effect here.
    /// </summary>
    public static bool IsNexaEditor() => false;
    /// <summary>
    /// Looked up at each call and not kept in a field.
    /// </summary>
    public static string Get_appliName() => Language.LT("ラークムーア・リンクス");

    /// <summary>
    /// With PID 1 and LANGUAGE -1 the query has gid=1 and lh=en. The query is added even when
    /// URL_SHARE is empty, so the result is never empty; test URL_SHARE itself to learn whether
    /// there is a page.
    /// </summary>
    public static string Get_shareURL() =>
        URL_SHARE + "?gid=" + PID + "&lh=" + (LANGUAGE == 0 ? "ja" : "en") + "&r=share";

    /// <summary>
    /// Stores the text as given, null included, and the getter returns whatever was set last.
    /// </summary>
    public static void Set_vantoBaseUrlSp(string url) => str_vantoBaseUrlSp = url;
    public static string Get_vantoBaseUrlSp() => str_vantoBaseUrlSp;
}
