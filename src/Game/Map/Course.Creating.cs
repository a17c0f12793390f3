namespace game;

// The hole that the player is laying out. There is one at most.
partial class Course
{
    public void Set_creatingCourse()
    {
        On_gameFlag(GAMEFLAG_CREATING);
        Init_setStartPos();
    }

    /// <summary>Never null: whoever asks while there is none begins one. To only look, go through the holes.</summary>
    public static Course Get_createCourse()
    {
        foreach (var course in apdat_.courseList_)
        {
            if (course.Is_creatingCourse())
                return course;
        }
        var created = Generate_course();
        created.Set_creatingCourse();
        return created;
    }

    /// <summary>Remembers where the sign board stands.</summary>
    public void Set_course_signBoard(int addressX, int addressY) => SignBoardAddress = (addressX, addressY);

    /// <summary>A new sign board takes the place of the old one.</summary>
    public void Set_course_signBoard_create(int addressX, int addressY)
    {
        var old = apdat_.map_.Get_mapchip(SignBoardAddress.X, SignBoardAddress.Y);
        if (SignBoardAddress != (addressX, addressY) && old?.tenant_?.Get_tenantData().Is_data_singBoard() == true)
            TenantData.Destruct_tenant(old.address_, false);
        SignBoardAddress = (addressX, addressY);
    }

    /// <summary>What the plan of a hole shares with its neighbours. The map shows it to the player.</summary>
    public static readonly Vector<Mapchip> sharedTiles_ = new();

    /// <summary>Marks the holes that share a tile. A finished hole does not suffer from the one that is being laid out.</summary>
    public static void Check_courseOverlap()
    {
        var courses = apdat_.courseList_;
        sharedTiles_.RemoveAllElements();
        foreach (var course in courses)
            course.Off_gameFlag(GAMEFLAG_OVERLAP);
        for (var i = 0; i < courses.Size(); i++)
        {
            for (var j = i + 1; j < courses.Size(); j++)
            {
                var (first, second) = (courses.Get(i), courses.Get(j));
                if (!Check_courseOverlap(first, second))
                    continue;
                var isAnyCreating = first.Is_creatingCourse() || second.Is_creatingCourse();
                if (isAnyCreating)
                    CollectSharedTiles(first, second);
                if (!isAnyCreating || first.Is_creatingCourse())
                    first.On_gameFlag(GAMEFLAG_OVERLAP);
                if (!isAnyCreating || second.Is_creatingCourse())
                    second.On_gameFlag(GAMEFLAG_OVERLAP);
            }
        }
    }

    static void CollectSharedTiles(Course first, Course second)
    {
        foreach (var tile in second.mapchipList_)
        {
            if (first.mapchipList_.Contains(tile))
                sharedTiles_.Add(tile);
        }
    }

    /// <summary>Whether two holes share a tile. It uses the first work value of their tiles.</summary>
    public static bool Check_courseOverlap(Course course1, Course course2)
    {
        foreach (var tile in course2.mapchipList_)
            tile.work_value1_ = 0;
        foreach (var tile in course1.mapchipList_)
            tile.work_value1_ = 1;
        foreach (var tile in course2.mapchipList_)
        {
            if (tile.work_value1_ != 0)
                return true;
        }
        return false;
    }
}
