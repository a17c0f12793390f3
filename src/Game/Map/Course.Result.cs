namespace game;

// How guests do on the hole, and what it earns.
partial class Course
{
    public const int COURSERESULT_00_HOLEINONE = 0;
    public const int COURSERESULT_01_ALBATROSS = 1;
    public const int COURSERESULT_02_EAGLE = 2;
    public const int COURSERESULT_03_BIRDIE = 3;
    public const int COURSERESULT_04_PAR = 4;
    public const int COURSERESULT_05_BOGEY = 5;
    public const int COURSERESULT_06_DOUBLE_BOGEY = 6;
    public const int COURSERESULT_07_TRIPLE_BOGEY = 7;
    public const int COURSERESULT_08_OTHER = 8;

    public const int COURSERESULT_INDEX_ADD_HEARTRATE = 0;
    public const int COURSERESULT_INDEX_DECRE_BASEEVA = 1;

    public const int AVEDATA_TERMNUM = 100;

    // By result.

    public static readonly string[] COURSERESULT_NAME =
        ["ﾎｰﾙｲﾝﾜﾝ", "ｱﾙﾊﾞﾄﾛｽ", "ｲｰｸﾞﾙ", "ﾊﾞｰﾃﾞｨｰ", "ﾊﾟｰ", "ﾎﾞｷﾞｰ", "ﾀﾞﾌﾞﾙﾎﾞｷﾞｰ", "ﾄﾘﾌﾟﾙﾎﾞｷﾞｰ", ""];

    public static readonly int[][] COURSERESULT_PARAM =
        [[100, 20], [100, 20], [50, 20], [10, 20], [0, 10], [-30, 10], [-100, 5], [-100, 5], [-100, 0]];

    /// <summary>What a guest's satisfaction gains.</summary>
    public static readonly int[] COURSERESULT_ADD_SATISFYVALUE = [5, 5, 3, 2, 1, 0, -1, -2, -3];

    /// <summary>Chances in percent to be delighted, and to be annoyed.</summary>
    public static readonly int[][] COURSERESULT_SATISFYRATE =
        [[100, 0], [100, 0], [50, 0], [20, 0], [10, 0], [0, 3], [0, 10], [0, 15], [0, 30]];

    /// <summary>Chances in percent when a hole falls 100 points short of what a guest wants, meets it, or exceeds it by 100.</summary>
    static readonly int[] GUESTGETSATISFY_DATA = [10, 50, 90], GUESTGETPARAMUP_DATA = [10, 50, 90];

    public static void Set_golfResult(out string text, out int colour, int shotNum, int perValue)
    {
        var over = shotNum - perValue;
        (text, colour) = (shotNum, over) switch
        {
            (1, _) => (Language.LT("ﾎｰﾙｲﾝﾜﾝ ★", ""), AppData.COLOR_BLUE),
            (_, -3) => (Language.LT("ｱﾙﾊﾞﾄﾛｽ ★", ""), AppData.COLOR_BLUE),
            (_, -2) => (Language.LT("ｲｰｸﾞﾙ ◎", ""), AppData.COLOR_BLUE),
            (_, -1) => (Language.LT("ﾊﾞｰﾃﾞｨｰ ○", ""), AppData.COLOR_BLUE),
            (_, 0) => (Language.LT("ﾊﾟｰ △", ""), AppData.COLOR_BLACK),
            (_, 1) => (Language.LT("ﾎﾞｷﾞｰ ×", ""), AppData.COLOR_RED),
            (_, 2) => (Language.LT("ﾀﾞﾌﾞﾙﾎﾞｷﾞｰ ××", ""), AppData.COLOR_RED),
            (_, 3) => (Language.LT("ﾄﾘﾌﾟﾙﾎﾞｷﾞｰ ×××", ""), AppData.COLOR_RED),
            (_, < 0) => (JInteger.ToString(over), AppData.COLOR_BLUE),
            _ => ("+" + JInteger.ToString(over), AppData.COLOR_RED),
        };
    }

    public int Get_golfResultExp(int shotNum, int perValue) => 0;

    public int Get_courseResultId(int shotNum) => shotNum == 1
        ? COURSERESULT_00_HOLEINONE
        : GameUtil.Clamp(shotNum - paramI_[PARAMI_PERVALUE] + COURSERESULT_04_PAR, COURSERESULT_01_ALBATROSS, COURSERESULT_08_OTHER);

    /// <summary>Strokes under par.</summary>
    public int Get_courseScore(int shotNum) => Math.Min(paramI_[PARAMI_PERVALUE] - shotNum, paramI_[PARAMI_PERVALUE] - 1);

    /// <summary>Row of what the guest says.</summary>
    public static int Get_guestFukidashiId_fromCourseResult(int courseResultId) => courseResultId switch
    {
        COURSERESULT_00_HOLEINONE => 8,
        COURSERESULT_01_ALBATROSS or COURSERESULT_02_EAGLE or COURSERESULT_03_BIRDIE => 9,
        COURSERESULT_04_PAR => 10,
        _ => 11,
    };

    /// <returns>0: delighted, 1: annoyed, -1: neither.</returns>
    public int Get_courseResultSatisfySebF(int courseResultId)
    {
        var value = GameUtil.Random(100);
        return Array.FindIndex(COURSERESULT_SATISFYRATE[courseResultId], rate => value < rate);
    }

    /// <summary>The hole is as beautiful as the guest wants it, by chance.</summary>
    public bool Is_guestGetSatisfy(int guestViewSatisfy) => IsEnough(Get_courseParam(COURSEPARAM_VIEW), guestViewSatisfy, GUESTGETSATISFY_DATA);

    /// <summary>The hole is hard enough to learn from, by chance.</summary>
    public bool Is_guestGetParamUp(int guestParam) => IsEnough(Get_courseParam(COURSEPARAM_DIFFICULT), guestParam, GUESTGETPARAMUP_DATA);

    static bool IsEnough(int value, int wanted, int[] chances) => GameUtil.Random(100) < (value < wanted
        ? GameUtil.RateConvert(wanted - value, 100, 0, chances[0], chances[1], true)
        : GameUtil.RateConvert(value - wanted, 100, 0, chances[2], chances[1], true));

    /// <summary>Popularity that a guest brings who has finished the hole.</summary>
    public int Get_guestHoleOutAddPopular()
    {
        var mark = (int)(Mark(Get_courseParam(COURSEPARAM_VIEW)) * 0.6f + Mark(Get_courseParam(COURSEPARAM_DIFFICULT)) * 0.4f);
        var hundredths = GameUtil.RateConvert(mark, 0, 1000, 10, 250, true);
        return hundredths / 100 + (GameUtil.Random(100) < hundredths % 100 ? 1 : 0);

        static int Mark(int value) => value < 1000
            ? GameUtil.RateConvert(value, 0, 1000, 0, 700, true)
            : GameUtil.RateConvert(value, 1000, 3000, 700, 1000, true);
    }

    public void Add_record(int value) => paramI_[PARAMI_RECORD] += value;
    public void Reset_record() => paramI_[PARAMI_RECORD] = 0;
    public int Get_record() => paramI_[PARAMI_RECORD];

    // Good and bad points: the hole's reputation. Most of it is forgotten with each year.

    public int Get_pointGood() => paramI_[PARAMI_POINT_GOOD];
    public int Get_pointBad() => paramI_[PARAMI_POINT_BAD];
    public void Add_pointGood(int add) => paramI_[PARAMI_POINT_GOOD] += add;
    public void Add_pointBad(int add) => paramI_[PARAMI_POINT_BAD] += add;

    public void Adjust_goodBadPoint()
    {
        paramI_[PARAMI_POINT_GOOD] = (int)(paramI_[PARAMI_POINT_GOOD] * 0.3f);
        paramI_[PARAMI_POINT_BAD] = (int)(paramI_[PARAMI_POINT_BAD] * 0.3f);
    }

    /// <summary>Counts a round in one of two windows. When one is full the other begins anew, so the average covers the last rounds.</summary>
    public void Regist_aveData(int shotNum)
    {
        ref var plays1 = ref paramI_[PARAMI_AVE_PLAYNUM1];
        ref var shots1 = ref paramI_[PARAMI_AVE_SHOTNUM1];
        ref var plays2 = ref paramI_[PARAMI_AVE_PLAYNUM2];
        ref var shots2 = ref paramI_[PARAMI_AVE_SHOTNUM2];
        if (plays1 < AVEDATA_TERMNUM)
        {
            (plays1, shots1) = (plays1 + 1, shots1 + shotNum);
            if (plays1 == AVEDATA_TERMNUM && plays2 >= AVEDATA_TERMNUM)
                plays2 = shots2 = 0;
        }
        else if (plays2 < AVEDATA_TERMNUM)
        {
            (plays2, shots2) = (plays2 + 1, shots2 + shotNum);
            if (plays2 == AVEDATA_TERMNUM)
                plays1 = shots1 = 0;
        }
        else
            plays1 = shots1 = plays2 = shots2 = 0;
    }

    /// <summary>Somebody has finished the hole lately.</summary>
    public bool HasAverage => paramI_[PARAMI_AVE_PLAYNUM1] + paramI_[PARAMI_AVE_PLAYNUM2] > 0;

    /// <summary>Strokes under par on average.</summary>
    public float Get_aveData()
    {
        var plays = paramI_[PARAMI_AVE_PLAYNUM1] + paramI_[PARAMI_AVE_PLAYNUM2];
        var shots = paramI_[PARAMI_AVE_SHOTNUM1] + paramI_[PARAMI_AVE_SHOTNUM2];
        return paramI_[PARAMI_PERVALUE] - (plays == 0 ? 0 : (float)shots / plays);
    }

    /// <summary>The last places where balls were lost.</summary>
    public Vector<int[]> obAddressList_;

    public void Add_obAddressList(int x, int y)
    {
        const int Remembered = 5;
        obAddressList_.Add([x, y]);
        if (obAddressList_.Size() > Remembered)
            obAddressList_.Remove(0);
    }

    public void Init_obAddressList() => obAddressList_.RemoveAllElements();
}
