namespace game;

// The words of the player's state: numbers in paramI_, texts in paramS_, bits of the game flag. All are saved: never renumber.
partial class UserData
{
    public const int PARAMI_GAMEFLAG = 0;
    public const int PARAMI_EVENTACTFLAG = 1;
    public const int PARAMI_MENUOPENFLAG = 2;

    /// <summary>Facilities that were finished.</summary>
    public const int PARAMI_ACTBUILD_NUM = 3;

    // Frames of the main screen in all, and those run in the developers' fast forward.
    public const int PARAMI_MONTHUPDATE_CNT = 4;
    public const int PARAMI_MONTHUPDATE_SKIPCNT = 5;
    public const int PARAMI_PRESIDENT_GENDER = 6;
    public const int PARAMI_TOWNEXTEND_NUM = 7;

    /// <summary>Ticks until guests try to come again.</summary>
    public const int PARAMI_APPEARCNT_CHARA = 8;
    public const int PARAMI_APPEARCNT_GUEST = 9;
    public const int PARAMI_APPEARCNT_VEHICLE = 10;

    /// <summary>How much the resort draws guests, 0 to 2000.</summary>
    public const int PARAMI_APPEAR_EVA = 11;

    /// <summary>Months since the first warning of debt.</summary>
    public const int PARAMI_FIRSTMINUSEVENT_MONTHNUM = 12;
    public const int PARAMI_SORT_ID = 13;
    public const int PARAMI_SORT_ORDER = 14;

    // A hole being laid out; -1 = not yet. The last two bring back the tile under the tee.
    public const int PARAMI_CREATECOURSE_STARTX = 15;
    public const int PARAMI_CREATECOURSE_STARTY = 16;
    public const int PARAMI_CREATECOURSE_PINX = 17;
    public const int PARAMI_CREATECOURSE_PINY = 18;
    public const int PARAMI_CREATECOURSE_BACKUP_STARTDATAID = 19;
    public const int PARAMI_CREATECOURSE_BACKUP_STARTSEBF = 20;

    /// <summary>Tile for which the hole with the line around it was chosen.</summary>
    public const int PARAMI_SIDELINE_ADDRESSX = 21;
    public const int PARAMI_SIDELINE_ADDRESSY = 22;

    /// <summary>The hole with a line around it, or -1.</summary>
    public const int PARAMI_SIDELINE_COURSEOBJID = 23;

    /// <summary>Land being bought.</summary>
    public const int PARAMI_EXTENDDATAID = 24;

    public const int PARAMI_COMPE_DATAID = 25;

    /// <summary>See the COMPESTATE_ constants.</summary>
    public const int PARAMI_COMPE_STATE = 26;
    public const int PARAMI_COMPE_STATECNT = 27;

    // Entrants who left the bus, who wait at the first tee, and who are done.
    public const int PARAMI_COMPE_APPEARNUM = 28;
    public const int PARAMI_COMPE_COURSEWAITNUM = 29;
    public const int PARAMI_COMPE_HOLEOUTNUM = 30;
    public const int PARAMI_COMPE_PRIZE_DATAID = 31;
    public const int PARAMI_COMPE_PRIZE_NUM = 32;

    /// <summary>A bit for each page of the preparation that the player has opened.</summary>
    public const int PARAMI_COMPE_PRIPARE_CHECKFLAG = 33;

    /// <summary>Place in the bus of the guest whom the competition is about.</summary>
    public const int PARAMI_COMPE_MAINTARGET_INDEX = 34;

    // The season report.
    public const int PARAMI_ENDMONTH_STATE = 35;
    public const int PARAMI_ENDMONTH_STATECNT = 36;

    /// <summary>Money at the top of the report's scale.</summary>
    public const int PARAMI_ENDMONTH_SET_TOPVALUE = 37;
    public const int PARAMI_ENDMONTH_SET_TOPVALUE_CUSTOMERNUM = 38;
    public const int PARAMI_ENDMONTH_START_YEAR = 39;
    public const int PARAMI_ENDMONTH_START_MONTH = 40;
    public const int PARAMI_ENDMONTH_START_MONTHCNT = 41;
    public const int PARAMI_ENDMONTH_SEASON = 42;
    public const int PARAMI_ENDMONTH_DISP_CHEER = 43;
    public const int PARAMI_ENDMONTH_ADD_CHEER = 44;
    public const int PARAMI_ENDMONTH_ADD_HAMPEREXP = 45;
    public const int PARAMI_1DAYSALE_LAST = 46;
    public const int PARAMI_1DAYSALE_TOP = 47;
    public const int PARAMI_1DAYCUSTOMERNUM_TOP = 48;

    /// <summary>Time steps of the running month.</summary>
    public const int PARAMI_MONTHFRAME = 49;
    public const int PARAMI_MONTH_CHEERNUM = 50;
    public const int PARAMI_MONTH_GET_HAMPEREXP = 51;

    /// <summary>Weeks since the last hole was made.</summary>
    public const int PARAMI_CREATECOURSE_WEEKNUM = 52;

    /// <summary>Holes that guests have finished.</summary>
    public const int PARAMI_COURSE_HOLEOUTNUM = 53;

    /// <summary>Campaigns that were run.</summary>
    public const int PARAMI_ADVERTISENUM = 54;
    public const int PARAMI_NICKNAMEDATAID_MONTH = 55;

    // What the club house is known for, and for how many months.
    public const int PARAMI_ATTRIBUTEDATAID_MONTHCNT = 56;
    public const int PARAMI_ATTRIBUTEDATAID = 57;

    /// <summary>Place in the yearly ranking.</summary>
    public const int PARAMI_YEARAWARS_RECORD_ORDER = 58;
    public const int PARAMI_YEARAWARS_COURSEOBJID = 59;

    /// <summary>Competitions that were held.</summary>
    public const int PARAMI_COMPENUM = 60;
    public const int PARAMI_COURSECREATE_BONUSNUM = 61;

    // What a building changes at the club house: price, quality, stock.
    public const int PARAMI_BUILDEFF_ADD1 = 62;
    public const int PARAMI_BUILDEFF_ADD2 = 63;
    public const int PARAMI_BUILDEFF_ADD3 = 64;
    public const int PARAMI_BUILDEFF_REST_ADD1 = 65;
    public const int PARAMI_BUILDEFF_REST_ADD2 = 66;
    public const int PARAMI_BUILDEFF_REST_ADD3 = 67;
    public const int PARAMI_BUILDEFF_EFF_PARAM1 = 68;
    public const int PARAMI_BUILDEFF_EFF_PARAM2 = 69;
    public const int PARAMI_BUILDEFF_EFF_PARAM3 = 70;
    public const int PARAMI_BUILD_EFFCNT = 71;

    public const int PARAMI_OPENTOURNAMENT_VICTORYNUM = 72;

    /// <summary>1: the resort's guests won the last open tournament.</summary>
    public const int PARAMI_OPENTOURNAMENT_WININFO = 73;

    // The weather: now, for how many ticks, how likely each kind is, and the forecast.
    public const int PARAMI_WEATHER_ID = 74;
    public const int PARAMI_WEATHER_CNT = 75;
    public const int PARAMI_WEATHER_RATE_SUNNY = 76;
    public const int PARAMI_WEATHER_RATE_CLOUD = 77;
    public const int PARAMI_WEATHER_RATE_RAIN = 78;
    public const int PARAMI_WEATHER_NEXTID = 79;
    public const int PARAMI_WEATHER_NEXTID2 = 80;
    public const int PARAMI_WEATHER_NEXTID3 = 81;
    public const int PARAMI_WEATHER_NEXTID_AFTER = 82;
    public const int PARAMI_WEATHER_RAINRATE = 83;

    public const int PARAMI_COMPE_BUSNUM_MAX = 84;

    // Who leads the running competition: guests first, rivals second.
    public const int PARAMI_OPENTOURNAMENT_LT_DATAID1 = 85;
    public const int PARAMI_OPENTOURNAMENT_LT_DATAID2 = 86;
    public const int PARAMI_OPENTOURNAMENT_LT_SCORE1 = 87;
    public const int PARAMI_OPENTOURNAMENT_LT_SCORE2 = 88;
    public const int PARAMI_OPENTOURNAMENT_LT_OBJID1 = 89;
    public const int PARAMI_OPENTOURNAMENT_LT_OBJID2 = 90;

    /// <summary>Lessons that guests have asked for since the player was last told.</summary>
    public const int PARAMI_LESSON_ANOUNCENUM = 91;

    /// <summary>1: some hole can be reached on foot.</summary>
    public const int PARAMI_EXIST_COURSEROUTE = 92;

    /// <summary>1: some hole can be played.</summary>
    public const int PARAMI_EXIST_COURSEABLE = 93;
    public const int PARAMI_ATTRIBUTE_DATAID_MONTH = 94;
    public const int PARAMI_DEBUG_APPEAR_EVAMAX = 95;

    /// <summary>Months since a guest has last asked for a lesson.</summary>
    public const int PARAMI_GUESTREQUEST_ADD_MONTH_ALL = 96;
    public const int PARAMI_MAX = 97;

    // Logs of developers' checks.
    public const int PARAMS_TEST_MERGE_GROUP_LOG = 0;
    public const int PARAMS_TEST_TAKEAPART_GROUP_HUMAN_LOG = 1;
    public const int PARAMS_TEST_ROUTESEARCH_LOG = 2;
    public const int PARAMS_TEST_MONTHSELL_LOG = 3;

    /// <summary>What the club house is called, now and before.</summary>
    public const int PARAMS_ATTRIBUTE_NAME = 4;
    public const int PARAMS_ATTRIBUTE_NAME_OLD = 5;
    public const int PARAMS_MAX = 6;

    // Bits of PARAMI_GAMEFLAG.
    public const int GAMEFLAG_NOT_GATEROUTE = 1;
    public const int GAMEFLAG_GUEST_COME = 2;
    public const int GAMEFLAG_MAP_ALLBLACK = 4;
    public const int GAMEFLAG_WEAPON_FINDOK_BOW = 8;
    public const int GAMEFLAG_WEAPON_FINDOK_GUN = 16;
    public const int GAMEFLAG_TAMER_JOINQUEST = 32;
    public const int GAMEFLAG_APPEAR_AREACHARA_OK = 64;
    public const int GAMEFLAG_MAGICPOTDONE_POPUP = 128;

    /// <summary>The screen that makes holes has sent the player to the map, and waits for him.</summary>
    public const int GAMEFLAG_FROM_CREATECOURSE = 256;

    /// <summary>Somewhere guests can eat at a table.</summary>
    public const int GAMEFLAG_EXIST_TABLE = 512;

    /// <summary>The first party has come.</summary>
    public const int GAMEFLAG_APPEAR_GROUP = 1024;

    /// <summary>The club house can be advertised.</summary>
    public const int GAMEFLAG_ADVERTISE_OK = 2048;

    /// <summary>The facilities of the finished game before this one are back in the shop.</summary>
    public const int GAMEFLAG_COMEBACK_NUMTENANT = 4096;

    /// <summary>This game carries on from a finished one.</summary>
    public const int GAMEFLAG_USE_CONTINUEDATA = 8192;
    public const int GAMEFLAG_CACHE_BUILDPIN = 16384;

    /// <summary>True when at least one of the bits is set.</summary>
    public bool Check_gameFlag(int bits) => BitUtil.Check(paramI_[PARAMI_GAMEFLAG], bits);
    public void On_gameFlag(int bits) => paramI_[PARAMI_GAMEFLAG] = BitUtil.On(paramI_[PARAMI_GAMEFLAG], bits);
    public void Off_gameFlag(int bits) => paramI_[PARAMI_GAMEFLAG] = BitUtil.Off(paramI_[PARAMI_GAMEFLAG], bits);

    void SetGameFlag(int bits, bool on)
    {
        if (on)
            On_gameFlag(bits);
        else
            Off_gameFlag(bits);
    }

    public int Get_weatherId() => paramI_[PARAMI_WEATHER_ID];
    public bool Is_existCourseRoute() => paramI_[PARAMI_EXIST_COURSEROUTE] == 1;
    public bool Is_existCourseAble() => paramI_[PARAMI_EXIST_COURSEABLE] == 1;
    public bool Is_debug_apeearEvaMax() => paramI_[PARAMI_DEBUG_APPEAR_EVAMAX] == 1;
    public void Set_appearCnt_chara(int value) => paramI_[PARAMI_APPEARCNT_CHARA] = value;
}
