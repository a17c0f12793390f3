/*
 * Holds the values of a hole and answers questions about them. Numbers and flags sit in slots of
 * paramI_, ratings in courseParam_, and features as entries in attributeList_, whose first entry
 * decides the main feature. Get_courseList_fromAddress works the other way round and finds holes
 * by tile, through Covers.
 */
namespace game;

// What competitions, awards, guests and lessons ask of a hole.
partial class Course
{
    public const int PARAMI_OBJID = 0;
    public const int PARAMI_GAMEFLAG = 1;
    public const int PARAMI_POINT_GOOD = 26;
    public const int PARAMI_COMPE_COURSESCORE = 31;
    public const int PARAMI_HOLEOUTNUM = 37;

    /// <summary>
    /// Each flag is a bit of its own in the PARAMI_GAMEFLAG slot, so a new one must be the next
    /// power of two.
    /// </summary>
    public const int GAMEFLAG_OVERLAP = 1;
    public const int GAMEFLAG_CREATING = 2;
    public const int GAMEFLAG_ROUTENG_OUT_START = 4;
    public const int GAMEFLAG_ROUTENG_START_PIN = 8;
    public const int GAMEFLAG_NONE_PIN = 16;

    /// <summary>
    /// Indexes into courseParam_ and COURSEPARAM_NAME, so both must keep this order and have
    /// COURSEPARAM_MAX entries.
    /// </summary>
    public const int COURSEPARAM_INCOME = 0;
    public const int COURSEPARAM_VIEW = 1;
    public const int COURSEPARAM_DIFFICULT = 2;
    public const int COURSEPARAM_UPKEEP = 3;
    public const int COURSEPARAM_MAX = 4;

    public static readonly string[] COURSEPARAM_NAME = ["価格", "景観", "難しさ", "維持費"];

    static readonly Vector<Course> work_courseList = new();

    public float[] courseParam_ = new float[COURSEPARAM_MAX];
    public Vector<Mapchip> mapchipList_ = new();

    /// <summary>Entries as <see cref="AttributeData.elementList_"/> holds them.</summary>
    public Vector<int[]> attributeList_ = new();

    /// <summary>What guests think of the hole, from 0 (best) to 4. Not saved.</summary>
    public int lesson_iconId_;
    public string lesson_comment_;

    public int Get_objId() => paramI_[PARAMI_OBJID];
    public bool Check_gameFlag(int flag) => BitUtil.Check(paramI_[PARAMI_GAMEFLAG], flag);
    public bool Is_creatingCourse() => Check_gameFlag(GAMEFLAG_CREATING);
    public bool Is_compeAvailable() => !Check_gameFlag(
        GAMEFLAG_CREATING | GAMEFLAG_OVERLAP | GAMEFLAG_ROUTENG_OUT_START | GAMEFLAG_ROUTENG_START_PIN | GAMEFLAG_NONE_PIN);

    /// <summary>
    /// The cast drops the fraction: 60.9 is returned as 60.
    /// </summary>
    public int Get_courseParam(int courseParamId) => (int)courseParam_[courseParamId];
    public int Get_pointGood() => paramI_[PARAMI_POINT_GOOD];
    public int Get_compeScore() => paramI_[PARAMI_COMPE_COURSESCORE];

    /// <summary>Points of one feature.</summary>
    public int Get_attributeScore(int checkAttributeDataId)
    {
        // A feature may have several entries, and their points add up: with 10 and 6 points for
        // feature 3, the result is 16. Without an entry it is 0.
        var sum = 0;
        foreach (var entry in attributeList_)
            sum += entry[AttributeData.ELEMENTINDEX_00_DATAID] == checkAttributeDataId ? entry[AttributeData.ELEMENTINDEX_04_POINT] : 0;
        return sum;
    }

    /// <summary>
    /// The main feature is the first entry, not the one with the most points, so the order of
    /// attributeList_ matters. The entry's id serves as index into attributeData_, and id_ of that
    /// row is then compared with the entries: both must agree.
    /// </summary>
    public int Get_attributeScoreTop() => Get_mainAttributeData() is { } top ? Get_attributeScore(top.id_) : 0;

    /// <summary>The feature that the hole is known for, or null.</summary>
    public AttributeData Get_mainAttributeData() =>
        attributeList_.IsEmpty() ? null : AppData.GetInstance().attributeData_[attributeList_.Get(0)[AttributeData.ELEMENTINDEX_00_DATAID]];

    public bool Is_guestGetSatisfy(int guestViewSatisfy) => Get_courseParam(COURSEPARAM_VIEW) >= guestViewSatisfy;

    /// <summary>The holes that a tile belongs to. The next call reuses the list.</summary>
    public static Vector<Course> Get_courseList_fromAddress(int addressX, int addressY)
    {
        // Holes come in the order of courseList_, those still being laid out included. Callers
        // that take the first one depend on that order.
        work_courseList.RemoveAllElements();
        foreach (var course in AppData.GetInstance().courseList_)
        {
            if (course.Covers(addressX, addressY))
                work_courseList.Add(course);
        }
        return work_courseList;
    }

    bool Covers(int x, int y)
    {
        foreach (var tile in mapchipList_)
        {
            if (tile.address_[0] == x && tile.address_[1] == y)
                return true;
        }
        return false;
    }
}
