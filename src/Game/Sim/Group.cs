namespace game;

/// <summary>A party of guests: they came together, and walk, eat and play together.</summary>
public partial class Group
{
    static AppData apdat_ => AppData.GetInstance();
    static UserData udat_ => UserData.GetInstance();

    public int[] paramI_;

    /// <summary>The leader first.</summary>
    public Vector<Character2> memberList_ = new();

    /// <summary>The hole that it plays or has just played, or null.</summary>
    public Course course_;

    /// <summary>Holes begun since the last visit to the club house, by their numbers.</summary>
    public Vector<int> useCourseIdList_ = new();

    /// <summary>Where the members stood before they sat down at a table.</summary>
    public Vector3D tableEatPriPos_ = new();

    public Group() => Init();

    public void Init()
    {
        paramI_ = new int[PARAMI_MAX];
        memberList_.RemoveAllElements();
        useCourseIdList_.RemoveAllElements();
        course_ = null;
        tableEatPriPos_ = new Vector3D();
    }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }

    // Off the hole the members look after themselves.
    public void Update_state_tenant() { }
    public void Ask_state_tenant() { }

    /// <summary>Null for an empty party.</summary>
    public Character2 Get_leader() => memberList_.IsEmpty() ? null : memberList_.FirstElement();
    public int Get_memberNum() => memberList_.Size();

    /// <summary>Null when no party has the number.</summary>
    public static Group Get_group_fromObjId(int objId)
    {
        foreach (var group in apdat_.groupList_)
        {
            if (group.Get_objId() == objId)
                return group;
        }
        return null;
    }

    public void Set_course(Course course) => (course_, paramI_[PARAMI_COURSE_OBJID]) = (course, course?.Get_objId() ?? -1);
    public Course Get_course() => course_;
    public int Get_courseObjId() => paramI_[PARAMI_COURSE_OBJID];

    public void Set_tableEatPriPos(Vector3D pos) => tableEatPriPos_.Set(pos);
    public Vector3D Get_tableEatPriPos() => tableEatPriPos_;
}
