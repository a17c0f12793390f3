using System.Text;

namespace main;

/// <summary>
/// The game's central object: its screens, packs, tables, saves, and everything that lives on the map. There is one, and
/// it lasts as long as the process. Main thread only.
/// </summary>
public partial class AppData : SaveRecorder
{
    public const int APPLI_VERSION = 138;

    /// <summary>Product number at the score service.</summary>
    public const int PID = 2;

    public const int FORMID_BOOT = 0;
    public const int FORMID_TITLE = 1;
    public const int FORMID_RANK = 3;
    public const int FORMID_SUB = 4;
    public const int FORMID_PRINT = 8;
    public const int FORMID_GAME = 9;

    // Record stores, and the records of the first one. Saves lie under these numbers.
    public const int RS_SYSTEM = 0;
    public const int RS_RESOURCE = 1;
    public const int RSSYS_SYSSAVE = 0;
    public const int RSSYS_SAVE1 = 1;
    public const int RSSYS_SAVE2 = 2;
    public const int RSSYS_AUTO1 = 3;
    public const int RSSYS_AUTO2 = 4;
    public const int RSSYS_SIZE_SAVE1 = 56320;

    // What lies beside the saves, whose form never changes.
    public const int RS_BESIDE = 2;

    /// <summary>What the service keeps of the player. Behind it, under the numbers of the saves, what it keeps of each.</summary>
    public const int RSBESIDE_SERVICE = 0;

    /// <summary>Which saves the player has deleted.</summary>
    public const int RSBESIDE_REMOVED = 5;

    // Packs, by their number in the resource store.
    public const int RSRES_TEST = 0;
    public const int RSRES_GOLFCOM = 1;
    public const int RSRES_COM = 2;
    public const int RSRES_COMNUMBER = 3;
    public const int RSRES_MAPCHIP = 4;
    public const int RSRES_EFFECT = 5;
    public const int RSRES_COM2 = 6;
    public const int RSRES_MAP = 7;
    public const int RSRES_EVENT = 8;
    public const int RSRES_XLS = 9;
    public const int RSRES_TITLE = 10;
    public const int RSRES_SOUND = 11;
    public const int RSRES_CHARA_BODY = 12;
    public const int RSRES_CHARA_HAND = 13;
    public const int RSRES_CHARA_HEAD = 14;
    public const int RSRES_WEAPON = 15;
    public const int RSRES_WEAPON_EFFECT = 16;
    public const int RSRES_QUILLON_COM = 17;
    public const int RSRES_GATE = 18;
    public const int RSRES_RANKUP = 19;
    public const int RSRES_IMAGEELSE = 20;
    public const int RSRES_WEATHER = 21;
    public const int RSRES_END = 22;

    /// <summary>Game time units in a week.</summary>
    public const int WEEK_VALUE = 10800;

    /// <summary>Weeks in a month.</summary>
    public const int ONE_DAY_WEEK = 4;

    /// <summary>Seconds that a month lasts at normal speed.</summary>
    public const int MONTH_SECOND = 80;

    public const int DATA_NONE = -1;
    public const int DATA_NG = -9999;
    public const int YES = 1;
    public const int NO = 0;
    public const int ON = 1;
    public const int OFF = 0;
    public const int SELECT_OK = 9999;

    public const int DIRECT_UP = 0;
    public const int DIRECT_RIGHT = 1;
    public const int DIRECT_DOWN = 2;
    public const int DIRECT_LEFT = 3;

    public const int RANKID_F = 0;
    public const int RANKID_E = 1;
    public const int RANKID_D = 2;
    public const int RANKID_C = 3;
    public const int RANKID_B = 4;
    public const int RANKID_A = 5;
    public const int RANKID_S = 6;

    public const int SENDSTATE_WAIT = 0;
    public const int SENDSTATE_CONNECTING = 1;

    // Half a tile's width and height, and the whole tile, in pixels.
    public const int STEP_X = 30;
    public const int STEP_Y = 15;
    public const int SIZE_W = 60;
    public const int SIZE_H = 29;

    /// <summary>Name of the newsletter.</summary>
    public const string NEWS_START_NAME = "リンクス通信";
    public const string COLOR_TAG_BLUE = "<co=2a34f8>";

    /// <summary>World ticks in a month, and game time units in a tick.</summary>
    public static int MONTH_FRAME = 1600;
    public static int FRAME_TIME = 27;
    public static int DRAWQUALITY_HIGH = 1;

    public static readonly int[][] DIRECT1 = [[0, -1], [1, 0], [0, 1], [-1, 0]];
    public static readonly string[] SEASON_NAME = ["春", "夏", "秋", "冬"];

    public static readonly int COLOR_BLACK = Graphics.GetColorOfRGB(82, 46, 18);
    public static readonly int COLOR_BLUE = Graphics.GetColorOfRGB(42, 52, 248);

    /// <summary>Under digits on a dark ground.</summary>
    public static readonly int COLOR_PAPER = Graphics.GetColorOfRGB(255, 250, 234);
    public static readonly int COLOR_GREEN = Graphics.GetColorOfRGB(0, 255, 0);
    public static readonly int COLOR_AQUA = Graphics.GetColorOfRGB(0, 128, 255);
    public static readonly int COLOR_RED = Graphics.GetColorOfRGB(255, 81, 81);
    public static readonly int COLOR_WHITE = Graphics.GetColorOfRGB(255, 255, 255);
    public static readonly int COLOR_FUKIDASHI1 = Graphics.GetColorOfRGB(42, 52, 248);
    public static readonly int COLOR_SELECTRECT = Graphics.GetColorOfRGB(171, 237, 107);

    /// <summary>Names of the records in each store. The packs are files of these names.</summary>
    public static readonly string[][] RSFILENAMESS =
    [
        ["system", "save1", "save2"],
        [
            "test", "golf_com", "common", "common_number", "image", "effect", "common2", "map", "event", "xls", "title",
            "sound", "chara_body", "chara_hand", "chara_head", "weapon", "weaponEffect", "quillon_com", "gate", "rankUp",
            "imageElse", "weather",
        ],
    ];

    static AppData instance_;

    public static Canvas canvas_;
    public static UserData udat_;

    /// <summary>0 or 1: where this game is saved.</summary>
    public static int currentSaveSlot_;

    /// <summary>Records of talk.txt.</summary>
    public static string[] talks_;

    // Screens that last as long as the game.
    public BootForm frmBoot_;
    public TitleForm frmTitle_;
    public GameForm frmGame_;

    // Packs. The boot screen fills them.
    public ResourceManager resCom_, resGolfCom_, resComNumber_, resMapChip_, resEffect_, resCom2_, resEvent_;
    public ResourceManager resCharaBody_, resCharaHand_, resCharaHead_, resWeapon_, resWeaponEffect_;
    public ResourceManager resQuillonCom_, resGate_, resRankUp_, resImageElse_, resWeather_, resSound_;

    // The newsletter: one entry each for a record of news.txt.
    public int[] newsTypes_;
    public string[] newsTitles_, newsTexts_;

    /// <summary>What the machine calls itself.</summary>
    public string platform_;

    // What lives on the map.
    public Camera camera;
    public Map map_;

    /// <summary>The tiles: row y, then x.</summary>
    public Mapchip[][] mapchip_;
    public Vector<Character2> guestList_ = new();
    public Vector<Ball> ballList_ = new();
    public Vector<Course> courseList_ = new();

    /// <summary>Buses, ships and the like that bring guests.</summary>
    public Vector<Character2> vehicleList_ = new();
    public Vector<Group> groupList_ = new();
    public Vector<Advertise> advertiseList_ = new();

    // Tables, by row id.
    public TenantData[] tenantData_;
    public MapchipData[] mapchipData_;
    public CharacterData[] characterData_;
    public ItemData[] itemData_;
    public RankUpTermData[] rankUpTermData_;
    public CharaSebData[] charaSebData_;
    public CharaSebSetData[] charaSebSetData_;
    public AttributeData[] attributeData_;
    public CharaFukidashiData[] charaFukidashiData_;
    public TutorialData[] tutorialData_;
    public PopupData[] popupData_;
    public ManualData[] manualData_;
    public CourseCombiData[] courseCombiData_;
    public ExtendData[] extendData_;
    public GuestCommentData[] guestCommentData_;
    public GenerationData[] generationData_;
    public CompeData[] compeData_;
    public AdvertiseData[] advertiseData_;
    public GroupData[] groupData_;
    public YearRankingData[] yearRankingData_;
    public CourseNameData[] courseNameData_;

    /// <summary>Whether a save is on its way to the support.</summary>
    public int sendState_;

    // Results that the next call of the same kind overwrites.
    public readonly int[] tmpInt4_ = new int[4];
    public readonly int[] screen_pos = new int[2];
    public readonly int[] camera_pos = new int[2];
    public readonly StringBuilder sb_ = new(256);

    public void Sb_clear() => sb_.Clear();

    public static void Print(string str)
    {
        if (Config.PRINT)
            Log.Info("■" + str, null);
    }

    AppData() : base(false) { }

    /// <summary>The first call sets the game up. The screens that it makes may ask for the hub already.</summary>
    public static new AppData GetInstance()
    {
        if (instance_ == null)
        {
            instance_ = new AppData();
            instance_.Init();
        }
        return instance_;
    }

    void Init()
    {
        udat_ = UserData.GetInstance();
        canvas_ = Canvas.GetInstance();
        platform_ = IApplication.GetProperty("microedition.platform");
        Config.Init(IApplication.GetProperty("MIDlet-Jar-URL"));
        OpenStores();
        SurfaceManager.Setup();
        frmBoot_ = new BootForm();
        frmTitle_ = new TitleForm();
        frmGame_ = new GameForm();
        camera = Camera.GetInstance();
    }

    /// <summary>From here on, records and packs can be read.</summary>
    internal static void OpenStores()
    {
        try
        {
            RecordStore.SetPreferenceMode(true);
            if (!RecordStore.Setup())
                RecordStore.CreateRecordStore();
        }
        catch (Exception e)
        {
            Log.Error(e);
        }
        RecordStore.SetResourceFiles(RSFILENAMESS[1]);
        Storage.Setup(Storage.ACCESS_PLATFORM, Storage.SHARE_APPLICATION, Config.APPLI_NAME);
        Encrypter.SetEncryptionKey(RecordKey.Make());
        RecordStore.PreferencesToFile();
        AssetReader.SetSecurity(null, true);
    }

    /// <summary>The player has earned the fast speed.</summary>
    public bool Is_openHighSpeed() => sysSave_.ints[SYSSAVEI_OPEN_HIGHSPEED] == 1;
    public void Set_openHighSpeed(bool open) => sysSave_.ints[SYSSAVEI_OPEN_HIGHSPEED] = open ? 1 : 0;

    /// <summary>The player has seen the ending in some game.</summary>
    public bool Is_ending() => sysSave_.ints[SYSSAVEI_ENDING] == 1;
    public void Set_ending(bool seen) => sysSave_.ints[SYSSAVEI_ENDING] = seen ? 1 : 0;

    public int Get_qualityDraw() => save_.ints[SAVEI_QUALITY];

    public void Set_qualityDraw(int quality)
    {
        if (save_ != null)
            save_.ints[SAVEI_QUALITY] = quality;
    }

    public bool Is_qualityDraw() => save_ == null || Get_qualityDraw() == DRAWQUALITY_HIGH;
}
