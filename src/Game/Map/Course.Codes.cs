namespace game;

// Numbers of the save.
partial class Course
{
    public const int PARAMI_OBJID = 0;
    public const int PARAMI_GAMEFLAG = 1;
    public const int PARAMI_UPDATECNT = 2;
    public const int PARAMI_START_ADDRESS_X = 3;
    public const int PARAMI_START_ADDRESS_Y = 4;
    public const int PARAMI_PIN_ADDRESS_X = 5;
    public const int PARAMI_PIN_ADDRESS_Y = 6;

    /// <summary>Where on its tile the pin stands: nine places, row by row from the far one.</summary>
    public const int PARAMI_PIN_ADDRESS2_INDEX = 7;
    public const int PARAMI_YARDVALUE = 8;

    /// <summary>Par.</summary>
    public const int PARAMI_PERVALUE = 9;
    public const int PARAMI_COURSENUMBER = 10;
    public const int PARAMI_SIGNBOARD_ADDRESS_X = 11;
    public const int PARAMI_SIGNBOARD_ADDRESS_Y = 12;
    public const int PARAMI_EFF_AURACNT = 13;

    // For price, scenery, difficulty and upkeep: all that building has ever added, what the panel still has to count in, and
    // what it shows.
    public const int PARAMI_BUILDEFF_ADD1 = 14;
    public const int PARAMI_BUILDEFF_ADD2 = 15;
    public const int PARAMI_BUILDEFF_ADD3 = 16;
    public const int PARAMI_BUILDEFF_ADD4 = 17;
    public const int PARAMI_BUILDEFF_REST_ADD1 = 18;
    public const int PARAMI_BUILDEFF_REST_ADD2 = 19;
    public const int PARAMI_BUILDEFF_REST_ADD3 = 20;
    public const int PARAMI_BUILDEFF_REST_ADD4 = 21;
    public const int PARAMI_BUILDEFF_EFF_PARAM1 = 22;
    public const int PARAMI_BUILDEFF_EFF_PARAM2 = 23;
    public const int PARAMI_BUILDEFF_EFF_PARAM3 = 24;
    public const int PARAMI_BUILDEFF_EFF_PARAM4 = 25;

    public const int PARAMI_POINT_GOOD = 26;
    public const int PARAMI_POINT_BAD = 27;
    public const int PARAMI_MAPCHIPNUM_OLD = 28;

    /// <summary>Points of the feature that the hole is known for.</summary>
    public const int PARAMI_ATTRIBUTE_SCORE = 29;
    public const int PARAMI_GUEST_SHOTNUM = 30;
    public const int PARAMI_COMPE_COURSESCORE = 31;
    public const int PARAMI_COMPESCORE_STATE = 32;
    public const int PARAMI_COMPESCORE_STATECNT = 33;
    public const int PARAMI_COMPE_EFFCNT = 34;

    /// <summary>The name has just changed.</summary>
    public const int PARAMI_BUILD_EFFCNT = 35;
    public const int PARAMI_ATTRIBUTE_MONTHCNT = 36;
    public const int PARAMI_HOLEOUTNUM = 37;

    /// <summary>Earned in this year.</summary>
    public const int PARAMI_RECORD = 38;
    public const int PARAMI_ATTRIBUTE_DATAID = 39;
    public const int PARAMI_ATTRIBUTE_DATAID_MONTH = 40;
    public const int PARAMI_ATTRIBUTE_NOTADD_MONTHNUM = 41;
    public const int PARAMI_GUESTREQUEST_ADD_MONTH = 42;
    public const int PARAMI_AVE_PLAYNUM1 = 43;
    public const int PARAMI_AVE_SHOTNUM1 = 44;
    public const int PARAMI_AVE_PLAYNUM2 = 45;
    public const int PARAMI_AVE_SHOTNUM2 = 46;
    public const int PARAMI_MAX = 47;

    public const int PARAMS_NAME = 0;

    /// <summary>Always empty. The save has a place for it.</summary>
    public const int PARAMS_COURSENAME_MONTH = 1;
    public const int PARAMS_MAX = 2;

    /// <summary>Shares a tile with another hole.</summary>
    public const int GAMEFLAG_OVERLAP = 1;

    /// <summary>The one hole that the player is still laying out.</summary>
    public const int GAMEFLAG_CREATING = 2;

    /// <summary>Nobody gets to the tee, or to the pin.</summary>
    public const int GAMEFLAG_ROUTENG_OUT_START = 4;
    public const int GAMEFLAG_ROUTENG_START_PIN = 8;

    /// <summary>The pin stands outside of the hole.</summary>
    public const int GAMEFLAG_NONE_PIN = 16;
    public const int GAMEFLAG_ADVERTISE_OK = 32;
    public const int GAMEFLAG_CREATE_OK = 64;

    const int GAMEFLAG_BROKEN = GAMEFLAG_OVERLAP | GAMEFLAG_ROUTENG_OUT_START | GAMEFLAG_ROUTENG_START_PIN | GAMEFLAG_NONE_PIN;

    // Values of a hole.
    public const int COURSEPARAM_INCOME = 0;
    public const int COURSEPARAM_VIEW = 1;
    public const int COURSEPARAM_DIFFICULT = 2;
    public const int COURSEPARAM_UPKEEP = 3;
    public const int COURSEPARAM_MAX = 4;

    public static readonly string[] COURSEPARAM_NAME = ["価格", "景観", "難しさ", "維持費"];

    /// <summary>Those that names and previews consider.</summary>
    public static readonly int[] COURSEPARAM_ARY = [COURSEPARAM_INCOME, COURSEPARAM_VIEW, COURSEPARAM_DIFFICULT];
    const int ShownParams = 3;
}
