namespace data;

/// <summary>
/// A point of the curve from a hole's mark to its place among all holes of the country, and to the prize. Higher marks
/// come later in the table.
/// </summary>
public partial class YearRankingData : BaseData
{
    public const int FLAG_NOTUSE = 1;

    static readonly Vector<YearRankingData> work_yearRankingDataList = new();

    public string tag_, name_;
    public int order_, termValue_, bonusValue_;

    /// <summary>Counts from this town rank on.</summary>
    public int termRank_;

    public YearRankingData() { }
    public YearRankingData(string src) => Load(src);

    public void Load(string src)
    {
        var cells = new TableLine(src, 8);
        id_ = cells.Int();
        tag_ = cells.Text();
        name_ = cells.Text();
        order_ = cells.Int();
        termValue_ = cells.Int();
        bonusValue_ = cells.Int();
        termRank_ = cells.Int();
        flag_ = cells.Int();
    }

    public static void Setting() { }
    public void Init() => new_ = false;
    public void NewGame() => Init();

    /// <summary>The hole that takes part, or null.</summary>
    public static Course Get_yearAwarsCourse()
    {
        var (winner, best) = ((Course)null, 0);
        foreach (var course in apdat_.courseList_)
        {
            if (!course.Is_creatingCourse() && course.Get_pointGood() >= best)
                (winner, best) = (course, course.Get_pointGood());
        }
        return winner;
    }

    public static int Get_courseEva(Course course)
    {
        var good = GetMark(course.Get_pointGood(), 200);
        var view = GetMark(course.Get_courseParam(Course.COURSEPARAM_VIEW), 1300);
        var difficulty = GetMark(course.Get_courseParam(Course.COURSEPARAM_DIFFICULT), 1300);
        return (int)(0.5f * good + 0.3f * view + 0.2f * difficulty);
    }

    /// <summary>1000 for a good value, and on from there without an end.</summary>
    static int GetMark(int value, int good) => value < good
        ? GameUtil.RateConvert(value, 0, good, 0, 1000, true)
        : GameUtil.RateConvert(value, good, 2 * good, 1000, 2000, false);

    /// <param name="bonusValue">In full thousands. Stays as it is while the resort's rank opens no prizes.</param>
    public static void Set_yearRankingData(Course course, out int order, ref int bonusValue)
    {
        order = apdat_.yearRankingData_[0].order_;
        var mark = Get_courseEva(course);
        var points = work_yearRankingDataList;
        points.RemoveAllElements();
        foreach (var row in apdat_.yearRankingData_)
        {
            if (row.termRank_ <= udat_.townRank_)
                points.Add(row);
        }
        for (var i = 1; i < points.Size(); i++)
        {
            var (below, above) = (points.Get(i - 1), points.Get(i));
            if (mark >= above.termValue_ && i < points.Size() - 1)
                continue;
            order = GameUtil.RateConvert(mark, below.termValue_, above.termValue_, below.order_, above.order_, true);
            bonusValue = GameUtil.RateConvert(mark, below.termValue_, above.termValue_, below.bonusValue_, above.bonusValue_, true) / 1000 * 1000;
            break;
        }
    }
}
