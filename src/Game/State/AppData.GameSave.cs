namespace main;

// The whole state of one running resort.
partial class AppData
{
    /// <summary>Version of the game save. Tables ask what a loaded one holds.</summary>
    public const int SAVEDATA_VERSION = 108;

    public const int SAVEP_EVENT_NUM = 0;

    public const int SAVEI_SAVEVER = 0;
    public const int SAVEI_YEAR = 1;
    public const int SAVEI_MONTH = 2;
    public const int SAVEI_WEEK = 3;
    public const int SAVEI_TIME = 4;
    public const int SAVEI_TIME_OLD = 5;
    public const int SAVEI_GAMESEC = 6;
    public const int SAVEI_CUSTOMER_INSTORE = 7;
    public const int SAVEI_FLAG = 8;
    public const int SAVEI_RIDE_TALK_CHARA = 9;
    public const int SAVEI_MAIN_BGM_GRADE = 10;
    public const int SAVEI_REPORT = 11;
    public const int SAVEI_QUALITY = 12;
    public const int SAVEI_GAME_SPEED = 13;
    public const int SAVEI_ENDING = 14;
    public const int SAVEI_SAVEDATA_VERSION = 15;

    public const int SAVEL_MONEY = 0;
    public const int SAVEL_PR = 1;
    public const int SAVEL_VTR = 2;

    public const int SAVES_NAME = 0;

    // Sections, each a stream of its own.
    public const int SAVEB_MAP = 0;
    public const int SAVEB_ADVERTISEDATA = 1;
    public const int SAVEB_ATTRIBUTEDATA = 2;
    public const int SAVEB_CHARADATA = 3;
    public const int SAVEB_COMPEDATA = 4;
    public const int SAVEB_COURSECOMBIDATA = 5;
    public const int SAVEB_EXTENDDATA = 6;
    public const int SAVEB_GENERATIONDATA = 7;
    public const int SAVEB_GROUPDATA = 8;
    public const int SAVEB_GUESTCOMMENTDATA = 9;
    public const int SAVEB_ITEMDATA = 10;
    public const int SAVEB_RANKUPTERMDATA = 11;
    public const int SAVEB_TENANTDATA = 12;
    public const int SAVEB_TUTORIALDATA = 13;
    public const int SAVEB_ADVERTISE = 14;
    public const int SAVEB_BALL = 15;
    public const int SAVEB_CAMERA = 16;
    public const int SAVEB_CHARA_GUEST = 17;
    public const int SAVEB_CHARA_VEHICLE = 18;
    public const int SAVEB_COURSE = 19;
    public const int SAVEB_DELAY_EVENTS = 20;
    public const int SAVEB_GROUP = 21;
    public const int SAVEB_TENANT = 22;
    public const int SAVEB_USERDATA = 23;
    public const int SAVEB_SAVELAST = 24;

    /// <summary>Bit of <see cref="SAVEI_FLAG"/>.</summary>
    public const int FLAG_REPORTER = 1;

    public static readonly Property[] defSaveP_ = [new([], [], [], [], [])];
    public static readonly int[] defSaveI_ = [SAVEDATA_VERSION, 0, 3, 0, 0, 0, 0, 0, 255, -1, 0, 0, 1, 0, 0, 0];
    public static readonly long[] defSaveL_ = [10000, 0, 20];
    public static readonly string[] defSaveS_ = [""];
    public static readonly byte[][] defSaveB_ = [.. Enumerable.Repeat(Array.Empty<byte>(), SAVEB_SAVELAST + 1)];

    /// <summary>The game being played; null before one was started or loaded.</summary>
    public Property save_;

    /// <summary>How far the last save got; shown to the player when it fails.</summary>
    public int saveLine_;

    public int Get_saveDataVersion() => save_.ints[SAVEI_SAVEDATA_VERSION];
    public void Set_saveDataVersion() => save_.ints[SAVEI_SAVEDATA_VERSION] = SAVEDATA_VERSION;

    /// <param name="isGameStart">Resets the player's state and the tables too.</param>
    /// <param name="worldMapDataId">Not used.</param>
    public void NewGame(int slot, string name, bool isGameStart, int worldMapDataId)
    {
        if (isGameStart)
        {
            currentSaveSlot_ = slot;
            save_ = new Property(defSaveP_, defSaveI_, defSaveL_, defSaveS_, defSaveB_);
            save_.strs[SAVES_NAME] = name;
            eventNum_ = new int[eventData_.Length];
            udat_.NewGame(isGameStart);
        }
        delayEvents_ = new Vector<DelayEvent>();
        Map.CreateMap();
    }

    /// <summary>Throws when the record is missing or damaged; <see cref="save_"/> is worthless then.</summary>
    public void LoadGame(int slot, bool auto) => throw new IllegalFileException();

    public override void OnSaveGame(bool auto) { }
}
