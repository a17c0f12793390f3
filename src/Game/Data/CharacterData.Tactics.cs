namespace data;

// How well a guest knows each hole. Who knows a hole hits further there.
partial class CharacterData
{
    // An entry: the hole, what was learned, how often, and the part of it that lasts.
    public const int TACTICS_IDX_COURSE_OBJID = 0;
    public const int TACTICS_IDX_VALUE = 1;
    public const int TACTICS_IDX_ADDNUM = 2;
    public const int TACTICS_IDX_FIXVALUE = 3;
    public const int TACTICS_IDX_MAX = 4;

    const int TacticsMax = 100;

    /// <summary>By result, from the hole in one down.</summary>
    public static readonly int[] COURSERESULT_ADD_TACTICSVALUE = [20, 20, 15, 10, 5, -1, -5, -10, -15];

    /// <summary>What a weak and a strong guest learns from an easy hole and from a hard one.</summary>
    public static readonly int[][] ADDTACTICSVALUE_DATA = [[20, 2], [60, 15]];

    /// <summary>Null when the guest has never finished the hole.</summary>
    int[] FindTactics(Course course)
    {
        if (course == null)
            return null;
        foreach (var entry in tacticsList_)
        {
            if (entry[TACTICS_IDX_COURSE_OBJID] == course.Get_objId())
                return entry;
        }
        return null;
    }

    /// <returns>Up to 100.</returns>
    public int Get_courseTacticsValue(Course course) => FindTactics(course) is { } entry
        ? GameUtil.Clamp(entry[TACTICS_IDX_VALUE] + entry[TACTICS_IDX_FIXVALUE], 0, TacticsMax)
        : 0;

    public int Get_courseTacticsAddNum(Course course) => FindTactics(course)?[TACTICS_IDX_ADDNUM] ?? 0;

    public void Add_courseTacticsValue_courseResult(Course course, int courseResultId) =>
        Add_courseTacticsValue(course, COURSERESULT_ADD_TACTICSVALUE[courseResultId]);

    public void Add_courseTacticsValue(Course course, int add)
    {
        if (FindTactics(course) is not { } entry)
        {
            tacticsList_.Add([course.Get_objId(), GameUtil.Clamp(add, 0, TacticsMax), 1, 0]);
            return;
        }
        if (add > 0 && entry[TACTICS_IDX_FIXVALUE] < 70)
        {
            var lasting = Math.Max(add / 5, 1);
            entry[TACTICS_IDX_FIXVALUE] += lasting;
            add -= lasting;
        }
        else if (add <= 0 && entry[TACTICS_IDX_FIXVALUE] >= 50)
            entry[TACTICS_IDX_FIXVALUE] -= Math.Max(-add / 5, 1);
        entry[TACTICS_IDX_VALUE] = GameUtil.Clamp(entry[TACTICS_IDX_VALUE] + add, 0, TacticsMax);
        entry[TACTICS_IDX_ADDNUM]++;
    }

    /// <summary>The hole is gone.</summary>
    public void Delete_courseTacticsValue(Course course)
    {
        for (var i = tacticsList_.Size() - 1; i >= 0; i--)
        {
            if (tacticsList_.Get(i)[TACTICS_IDX_COURSE_OBJID] == course.Get_objId())
                tacticsList_.Remove(i);
        }
    }

    /// <summary>The hole became harder: at least half of what was learned is worth nothing now.</summary>
    public void Proc_updateCourseTacticsValue(Course course, int priValue, int nextValue)
    {
        if (nextValue < priValue)
            return;
        foreach (var entry in tacticsList_)
        {
            if (entry[TACTICS_IDX_COURSE_OBJID] != course.Get_objId())
                continue;
            if (priValue == 0)
            {
                entry[TACTICS_IDX_VALUE] = 0;
                continue;
            }
            var divisor = 2 * ((float)nextValue / priValue);
            entry[TACTICS_IDX_VALUE] = GameUtil.Clamp((int)(entry[TACTICS_IDX_VALUE] / divisor), 0, TacticsMax);
            entry[TACTICS_IDX_FIXVALUE] = GameUtil.Clamp((int)(entry[TACTICS_IDX_FIXVALUE] / divisor), 0, TacticsMax);
        }
    }

    /// <summary>Of all guests that the player knows.</summary>
    public static int Get_courseTacticsValueAverage(Course course) => GetAverageOfFound(static (row, course) => row.Get_courseTacticsValue(course), course);

    static int GetAverageOfFound(Func<CharacterData, Course, int> get, Course course)
    {
        var (sum, count) = (0, 0);
        foreach (var row in apdat_.characterData_)
        {
            if (row.state_ == STATE_UNFINDED)
                continue;
            sum += get(row, course);
            count++;
        }
        return count == 0 ? 0 : sum / count;
    }

    /// <summary>What the guest would learn by its skill.</summary>
    public int Get_addTacticsValue(Course course)
    {
        var skill = SkillSum / 2;
        var easy = GameUtil.RateConvert(skill, 0, 1000, ADDTACTICSVALUE_DATA[0][0], ADDTACTICSVALUE_DATA[1][0], true);
        var hard = GameUtil.RateConvert(skill, 0, 1000, ADDTACTICSVALUE_DATA[0][1], ADDTACTICSVALUE_DATA[1][1], true);
        var gain = GameUtil.RateConvert(course.Get_courseParam(Course.COURSEPARAM_DIFFICULT), 0, 1000, easy, hard, true);
        return Math.Max(gain + GameUtil.Random(3) - 1, 1);
    }
}
