namespace game;

/// <summary>
/// A golf hole: the open ground around its tee, as far as trees, roads and the edge of the map let it go, and the things on it.
/// </summary>
public partial class Course
{
    /// <summary>Lowest level of a kind of facility on a hole.</summary>
    public const int COURSE_TENANTLV_MIN = 1;

    static AppData apdat_ => AppData.GetInstance();
    static UserData udat_ => UserData.GetInstance();

    public int[] paramI_;

    /// <summary>Null before the hole has a name.</summary>
    public string[] paramS_;

    /// <summary>Its tiles, in the order in which the walk from the tee has found them. Sign board and pin depend on it.</summary>
    public Vector<Mapchip> mapchipList_;

    /// <summary>Those of them without anything on top.</summary>
    public Vector<Mapchip> plainMapchipList_;

    /// <summary>Level of each kind of facility on this hole.</summary>
    public short[] tenantDataLv_;

    public Course() => Init();

    public void Init()
    {
        (paramI_, paramS_) = (new int[PARAMI_MAX], new string[PARAMS_MAX]);
        (mapchipList_, plainMapchipList_) = (new(), new());
        (groupList_, courseCombiInfoList_, buildEffList_) = (new(), new(), new());
        (attributeList_, obAddressList_, guestRequestLessonList_) = (new(), new(), new());
        (courseParam_, courseParam_old_) = (new float[COURSEPARAM_MAX], new float[COURSEPARAM_MAX]);
        tenantDataLv_ = new short[apdat_.tenantData_.Length];
        Array.Fill(tenantDataLv_, (short)COURSE_TENANTLV_MIN);
        (PinAddress, SignBoardAddress) = ((-1, -1), (-1, -1));
        paramS_[PARAMS_COURSENAME_MONTH] = "";
    }

    /// <summary>-1, -1 before there is one, as for pin and sign board.</summary>
    public (int X, int Y) StartAddress
    {
        get => (paramI_[PARAMI_START_ADDRESS_X], paramI_[PARAMI_START_ADDRESS_Y]);
        set => (paramI_[PARAMI_START_ADDRESS_X], paramI_[PARAMI_START_ADDRESS_Y]) = value;
    }

    public (int X, int Y) PinAddress
    {
        get => (paramI_[PARAMI_PIN_ADDRESS_X], paramI_[PARAMI_PIN_ADDRESS_Y]);
        set => (paramI_[PARAMI_PIN_ADDRESS_X], paramI_[PARAMI_PIN_ADDRESS_Y]) = value;
    }

    public (int X, int Y) SignBoardAddress
    {
        get => (paramI_[PARAMI_SIGNBOARD_ADDRESS_X], paramI_[PARAMI_SIGNBOARD_ADDRESS_Y]);
        set => (paramI_[PARAMI_SIGNBOARD_ADDRESS_X], paramI_[PARAMI_SIGNBOARD_ADDRESS_Y]) = value;
    }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }

    public void Set_objId(int objId) => paramI_[PARAMI_OBJID] = objId;
    public int Get_objId() => paramI_[PARAMI_OBJID];

    /// <summary>One above the highest in use.</summary>
    public static int Get_courseObjId()
    {
        var highest = -1;
        foreach (var course in apdat_.courseList_)
            highest = Math.Max(highest, course.Get_objId());
        return highest + 1;
    }

    /// <summary>A new hole, numbered and in the list.</summary>
    public static Course Generate_course()
    {
        var course = new Course();
        course.Set_objId(Get_courseObjId());
        apdat_.courseList_.Add(course);
        course.Set_courseNumber(Get_freeCourseNumber());
        return course;
    }

    /// <summary>Null when no hole has the number.</summary>
    public static Course Get_course_fromObjId(int objId)
    {
        foreach (var course in apdat_.courseList_)
        {
            if (course.Get_objId() == objId)
                return course;
        }
        return null;
    }

    /// <summary>The lowest number that no finished hole has.</summary>
    public static int Get_freeCourseNumber()
    {
        for (var number = 1; ; number++)
        {
            if (!IsNumberUsed(number))
                return number;
        }
    }

    static bool IsNumberUsed(int number)
    {
        foreach (var course in apdat_.courseList_)
        {
            if (!course.Is_creatingCourse() && course.Get_courseNumber() == number)
                return true;
        }
        return false;
    }

    /// <summary>Another hole with this number gets a free one.</summary>
    public void Set_courseNumber(int value)
    {
        paramI_[PARAMI_COURSENUMBER] = value;
        foreach (var course in apdat_.courseList_)
        {
            if (course.Get_objId() != Get_objId() && course.Get_courseNumber() == value)
                course.paramI_[PARAMI_COURSENUMBER] = Get_freeCourseNumber();
        }
    }

    public int Get_courseNumber() => paramI_[PARAMI_COURSENUMBER];
    public string Get_courseName() => paramS_[PARAMS_NAME];
    public void Set_courseName(string str) => paramS_[PARAMS_NAME] = str;

    /// <summary>Panels ask in every picture, so the text is made once.</summary>
    public string Get_courseNumberName()
    {
        if (numberName_.Number != Get_courseNumber() || numberName_.Name != Get_courseName())
            numberName_ = (Get_courseNumber(), Get_courseName(), Language.LT("No.<0> <1>", $"{Get_courseNumber()}\t{Get_courseName()}"));
        return numberName_.Text;
    }

    (int Number, string Name, string Text) numberName_;

    public void On_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] |= flag;
    public void Off_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] &= ~flag;
    public bool Check_gameFlag(int flag) => BitUtil.Check(paramI_[PARAMI_GAMEFLAG], flag);
    public bool Is_creatingCourse() => Check_gameFlag(GAMEFLAG_CREATING);

    /// <summary>Once in every tick of the world.</summary>
    public void Update_mainState() => Update_compeScore();

    /// <summary>In every update of the main screen, also while the world stands still.</summary>
    public void Update_allState()
    {
        paramI_[PARAMI_UPDATECNT]++;
        CountDown(PARAMI_EFF_AURACNT);
    }

    void CountDown(int slot) => paramI_[slot] = Math.Max(paramI_[slot] - 1, 0);
}
