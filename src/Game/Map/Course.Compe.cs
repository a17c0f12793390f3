namespace game;

// Which holes can be played, how many there may be, and the running competition.
partial class Course
{
    public const int COMPESCORE_MAX = 100;
    public const int COMPESCOREEFF_TIME = 6;
    public const int COMPESCOREEFF_HEIGHT = 4;
    public const int COMPESCORESTATE_NONE = 0;
    public const int COMPESCORESTATE_DRAW = 1;

    /// <summary>Holes that the resort may have at each rank.</summary>
    public static readonly int[] COURSECREATE_ABLE_DATA = [3, 6, 9, 12, 15, 18];

    /// <summary>Finished, whole, and guests get there. A neighbour that grows over it stops no competition.</summary>
    public bool Is_compeAvailable() => !Check_gameFlag(GAMEFLAG_CREATING | (Is_compeCourse() ? GAMEFLAG_BROKEN & ~GAMEFLAG_OVERLAP : GAMEFLAG_BROKEN));

    /// <summary>Finished, but guests only get to its tee.</summary>
    public bool IsPinCutOff => !Check_gameFlag(GAMEFLAG_CREATING | GAMEFLAG_ROUTENG_OUT_START) && Check_gameFlag(GAMEFLAG_NONE_PIN | GAMEFLAG_ROUTENG_START_PIN);

    public static int Get_availableCourseNum()
    {
        var count = 0;
        foreach (var course in apdat_.courseList_)
            count += course.Is_compeAvailable() ? 1 : 0;
        return count;
    }

    /// <param name="usable">Holes that count.</param>
    /// <param name="limit">How many the resort may have at its rank.</param>
    public static void Set_courseCreateInfo(out int usable, out int limit) =>
        (usable, limit) = (Get_availableCourseNum(), COURSECREATE_ABLE_DATA[udat_.townRank_]);

    public static bool Is_courseCreate()
    {
        Set_courseCreateInfo(out var usable, out var limit);
        return usable < limit;
    }

    /// <summary>Months until the same place can be advertised again.</summary>
    public static int Get_advertiseReUseMonthNum()
    {
        var count = 0;
        foreach (var course in apdat_.courseList_)
            count += course.Is_creatingCourse() ? 0 : 1;
        return count < 5 ? 12 : Math.Min(4 * count - 4, 36);
    }

    public bool Is_compeCourse() => udat_.Is_compeNow() && FindInCompe() >= 0;
    public bool Is_CompeFirstCourse() => udat_.Is_compeNow() && FindInCompe() == 0;
    public bool Is_CompeLastCourse() => udat_.Is_compeNow() && udat_.compeCourseList_.LastElement()?.Get_objId() == Get_objId();

    /// <summary>Place in the order of play; 0 for other holes too.</summary>
    public int Get_compeCourseIndex() => udat_.Is_compeNow() ? Math.Max(FindInCompe(), 0) : 0;

    int FindInCompe()
    {
        for (var i = 0; i < udat_.compeCourseList_.Size(); i++)
        {
            if (udat_.compeCourseList_.Get(i).Get_objId() == Get_objId())
                return i;
        }
        return -1;
    }

    public int Get_compeScore() => paramI_[PARAMI_COMPE_COURSESCORE];
    public void Set_compeScore(int score) => paramI_[PARAMI_COMPE_COURSESCORE] = score;

    public void Add_compeScore(int add)
    {
        Set_compeScore(GameUtil.Clamp(Get_compeScore() + add, 0, COMPESCORE_MAX));
        if (add != 0)
            paramI_[PARAMI_COMPE_EFFCNT] = COMPESCOREEFF_TIME;
    }

    public void Change_compeScoreState(int compeState) =>
        (paramI_[PARAMI_COMPESCORE_STATE], paramI_[PARAMI_COMPESCORE_STATECNT]) = (compeState, 0);

    public void Update_compeScore()
    {
        paramI_[PARAMI_COMPESCORE_STATECNT]++;
        CountDown(PARAMI_COMPE_EFFCNT);
    }
}
