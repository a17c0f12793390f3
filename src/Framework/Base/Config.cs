/*
 * Holds the framework's settings as public static fields, one set for the whole process. Create
 * overwrites them by name through reflection, and ReadServices fills in text settings the same
 * way; both must run before Init, which builds the service addresses from them, so a later change
 * to such a setting leaves the addresses as they were. Copying reaches only public static fields
 * that are neither const nor readonly: renaming one here silently ends a game's override of it.
 * The properties and methods at the end answer questions about the machine and lie outside that
 * copying.
 */
namespace vanto.common.cfg;

public enum Platforms { Android, iOS, NSwitch, PS4, x86 }

/// <summary>
/// Settings of the framework. A game's own class (derived from this one) declares fields of the same names;
/// <see cref="Create"/> copies them over these at the start.
/// </summary>
public partial class Config
{
    /// <summary>
    /// These stay const because GetSite uses them as case labels. Types 2 to 4 count as smartphone
    /// data: their package address comes from PORTAL_ROOT, and ConvertExtension turns "a.gif" into
    /// "a.png".
    /// </summary>
    public const int APPLITYPE_DOCOMO = 0;
    public const int APPLITYPE_SOFTBANK = 1;
    public const int APPLITYPE_ANDROID = 2;
    public const int APPLITYPE_IPHONE = 3;
    public const int APPLITYPE_STEAM = 4;

    /// <summary>
    /// GetSite looks at these for Android only: BUILDTYPE_AMAZON puts "amazon/" into the path,
    /// BUILDTYPE_SUGO takes the carrier's address instead of the portal's. Init tests
    /// BUILDTYPE_HATCH whatever the application type.
    /// </summary>
    public const int BUILDTYPE_NORMAL = 0;
    public const int BUILDTYPE_AMAZON = 1;
    public const int BUILDTYPE_AU = 2;
    public const int BUILDTYPE_SUGO = 3;
    public const int BUILDTYPE_HATCH = 4;
    public const int BUILDTYPE_ARCADE = 5;

    public const int SAFEAREA_B_NONE = 0;
    public const int SAFEAREA_B_PORTRAIT = 1;
    public const int SAFEAREA_B_LANDSCAPE = 2;
    /// <summary>
    /// Equals the two single cases joined as bits: 1 | 2 = 3.
    /// </summary>
    public const int SAFEAREA_B_ALL = 3;

    public const int RATINGCERT_CERO = 0;
    public const int RATINGCERT_IARC = 1;
    public const int RATINGCERT_PS4_UNION = 2;

    // What kind of program this is.
    public static int APPLI_TYPE = APPLITYPE_STEAM;
    public static int BUILD_TYPE = BUILDTYPE_NORMAL;
    public static int APPLI_VERSION = 100;
    public static string APPLI_NAME = "app_android_ja";
    public static string APPLI_TITLE = "";
    public static string BUILD_TIMESTAMP = "";
    /// <summary>
    /// Becomes part of the addresses in Init: 25 gives the folder "gm25" and the query "pid=25".
    /// </summary>
    public static int PID = 25;
    public static string PID_NAME = "cGlk";
    public static string MAINPRODUCT_ID = "";
    public static string OLD_SAVENAME = "";
    public static string ROOT_FOLDER = "";
    /// <summary>
    /// Create tests this after its copy loop, so a root game that declares it true gets its
    /// APPLI_TYPE copied and EmulateBuild run in the same call.
    /// </summary>
    public static bool NEXA_EDITOR;
    public static bool FRAMEWORK;
    public static bool MULTIPLE_PACKAGE;
    public static bool MULTI_USER_ENABLE;
    /// <summary>
    /// Create first sets this by looking for a form editor type in the game's assembly; a field of
    /// this name in the game's class is copied afterwards and wins.
    /// </summary>
    public static bool USE_FORMEDITOR;
    public static bool TRIAL_VERSION;
    public static int RATING_CERTIFICATION = RATINGCERT_CERO;

    // Development. A build for players has them all off.
    public static bool DEBUG;
    public static bool PRINT;
    public static bool PTW;
    public static bool DEBUG_CMD;
    public static bool DEBUG_CMD_DEV;
    public static bool DEBUG_SLOW;
    public static bool DEBUG_FAST;
    public static bool DEBUG_MONEYUP;
    public static bool DEBUG_SEND_SC;
    /// <summary>
    /// Not among SKIP_OVERRIDE_STATIC_FIELD_NAMES, unlike the other switches of this group, so a
    /// game inside another one can still set it.
    /// </summary>
    public static bool DEBUG_UID;
    public static bool SHOW_DEBUG;
    public static bool SHOW_FPS;
    public static bool SHOW_MEM;
    public static bool SHOW_GUIDEPOINT;
    public static bool COUNT_ENABLE;
    public static bool USE_UNUSE_CHECK;
    public static string UID = "";

    // What PRINT shows beside messages.
    public static bool LOG_COMPRESS = true;
    public static bool LOG_TAPJOY = true;
    public static bool LOG_STORE = true;
    public static bool TRACE_URL = true;

    // Language. -1 follows the machine, 0 is Japanese, 1 English.
    public static int LANGUAGE = -1;
    public static bool TRANSLATE = true;
    public static bool LANG_EN_ENABLE = true;
    public static bool LANG_CN_ENABLE = true;
    public static bool LANG_TW_ENABLE = true;
    /// <summary>
    /// The one language that starts switched off. With DEBUG on, Create enables it with the rest
    /// after copying, whatever the game declared.
    /// </summary>
    public static bool LANG_HK_ENABLE;
    public static bool LANG_KR_ENABLE = true;
    public static bool LANG_TH_ENABLE = true;
    public static bool LANG_FR_ENABLE = true;
    public static bool LANG_DE_ENABLE = true;
    public static bool LANG_IT_ENABLE = true;
    public static bool LANG_ES_ENABLE = true;
    public static bool LANG_PT_ENABLE = true;
    public static bool LANG_RU_ENABLE = true;
    public static bool LANG_AR_ENABLE = true;
    public static bool LANG_HI_ENABLE = true;
    public static bool LANG_TR_ENABLE = true;
    public static bool LANG_ID_ENABLE = true;
    public static bool FORM_LANGUAGESELECT = true;
    public static bool SAVEDATA_LOCALIZE;
    public static bool LOCALIZE_FONT_SCALE = true;
    public static bool ASIA_FONT_SCALE;
    public static string OUTPUT_CSV_NAME = "output";
    public static string CSV_ID = "";
    public static string CSV_NAMES = "";

    // Window, dialogs, input.
    public static bool FULLSCREEN = true;
    public static bool LANDSCAPE_GAME;
    /// <summary>
    /// Init clears this wherever IsConsole holds, after Create has copied the game's wish.
    /// </summary>
    public static bool SCREEN_ROTATION;
    public static bool FREE_ASPECT_ENABLE;
    public static int SPLASH;
    public static int SAFEAREA_TYPE_BOTTOM = SAFEAREA_B_NONE;
    /// <summary>
    /// Init forces this on for BUILDTYPE_HATCH, together with GUI_INPUTPANEL and
    /// FORM_LANGUAGESELECT.
    /// </summary>
    public static bool GUI_DIALOG;
    public static bool GUI_INPUTPANEL = true;
    public static bool CHECK_NGWORD_PANEL;
    public static int TOUCH_EFFECT_FPS = 20;
    public static bool JOYSTICK_ENABLE;
    public static bool USE_STEAM;
    public static bool NUMPADCONTROL;
    public static bool FPS_UNLIMITED;
    public static bool FAST_LOADER;
    public static bool LOWDEPTH_TEST;
    public static bool FAST_BRIGHTNESS = true;
    public static bool SPOUT_SWITCH;

    // Sound and storage.
    public static bool MUTE_SE;
    public static bool MU_VC_APPEND_JA;
    public static bool USE_HEAP_STORAGE = true;
    public static bool USE_MEMORY = true;
    public static bool ICLOUD;
    public static int ICLOUD_V2;

    // Services. Their addresses are in Config.Services.cs.
    public static bool INTERNET = true;
    public static bool HTTPS;
    /// <summary>
    /// Goes between "?" and "&amp;pid=", so it carries neither sign at its ends: "a=1" gives
    /// "ranking.php?a=1&amp;pid=25". Null adds nothing.
    /// </summary>
    public static string CGI_COMMON_QUERY;
    public static bool POST_MARK = true;
    public static bool USE_NEXA_UNIT1 = true;
    public static bool CLOCK_RECEIVER_ENABLE = true;
    public static bool GOOGLE_PLAY_SERVICES = true;
    public static bool PURCHASE_CONSUMABLE;
    public static bool JUMP_TO_PLAY_STORE;
    public static bool USE_ADVERTISING_ID;
    public static bool ADMOB_ENABLE;
    /// <summary>
    /// A game inside another one keeps the root's value here, while its own ADMOB_ENABLE, AD_SIZE
    /// and AD_LOCATION are copied.
    /// </summary>
    public static string AD_UNIT_ID = "";
    public static int AD_SIZE;
    public static int AD_LOCATION = 1;

    // Draw statistics of the current frame, counted while COUNT_ENABLE is on.
    public static int drawImageCount_;
    public static int drawStringCount_;
    public static int drawShapeCount_;
    public static int drawImageArea_;
    public static int drawSourceImageArea_;
    /// <summary>Pixel area of all decoded images.</summary>
    public static int createImageArea_;
    /// <summary>Frames drawn so far. Images remember the one in which they were drawn last.</summary>
    public static int checkCount_;

    /// <summary>
    /// A property, so Create, which looks up fields only, can't replace it. HasMouse and IsConsole
    /// follow from it and are both true.
    /// </summary>
    public static Platforms Platform => Platforms.x86;

    /// <summary>
    /// Counts x86 as a console, and doesn't ask APPLI_TYPE: with APPLITYPE_STEAM, this and
    /// IsDesktop are true together.
    /// </summary>
    public static bool IsConsole() => Platform is Platforms.NSwitch or Platforms.PS4 or Platforms.x86;
    public static bool IsPS4() => Platform == Platforms.PS4;
    public static bool IsXbox() => false;
    public static bool IsXboxConsole() => false;
    public static bool IsXboxDesktop() => false;

    /// <summary>The kind of machine, as text.</summary>
    public static string GetPlatform() => IApplication.GetProperty("microedition.platform");

    /// <summary>Pictures never have to be made smaller for the graphics memory.</summary>
    public static bool CheckVRAM() => false;
}
