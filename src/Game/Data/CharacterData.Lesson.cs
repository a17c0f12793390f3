namespace data;

// What guests say about a hole when the player thinks of lessons.
partial class CharacterData
{
    /// <summary>Icon of a hole that nobody has played.</summary>
    const int LESSON_ICON_NONE = 2;

    // Weights of the icons, from delighted to angry, for holes that guests dislike and for those that they love.
    public static readonly int[][] LESSON_ICONDATA_PLUS = [[0, 300, 700, 0, 0], [600, 400, 0, 0, 0]];
    public static readonly int[][] LESSON_ICONDATA_MINUS = [[0, 0, 0, 300, 700], [0, 0, 300, 300, 400]];

    static readonly int[] lesson_rateAry = new int[3];
    static readonly int[] lesson_iconDataAry = new int[5];

    /// <summary>The opinion of all guests that the player knows.</summary>
    public static void Set_lesson_commentAll(Course course) => SetLessonComment(course,
        course.paramI_[Course.PARAMI_HOLEOUTNUM] != 0,
        Graph.Easing(0, 1000, TacticsMax, Get_courseTacticsValueAverage(course), 80),
        GetAverageOfFound(static (row, _) => row.Get_viewSatisfy(), course));

    /// <summary>The opinion of this guest.</summary>
    public void Set_lesson_comment(Course course) => SetLessonComment(course,
        Get_courseTacticsAddNum(course) != 0,
        GameUtil.RateConvert(Get_courseTacticsValue(course), 0, TacticsMax, 0, 1000, true),
        Get_viewSatisfy());

    /// <param name="knowledge">How well the hole is known, up to 1000.</param>
    static void SetLessonComment(Course course, bool isPlayed, int knowledge, int viewSatisfy)
    {
        if (!isPlayed)
        {
            (course.lesson_iconId_, course.lesson_comment_) = (LESSON_ICON_NONE, PickText(CourseNameData.data_lesson_notPlay));
            return;
        }
        var score = (int)(knowledge * 0.3f + (course.Is_guestGetSatisfy(viewSatisfy) ? 700 : 0));
        var isGood = GameUtil.Random(100) < GameUtil.RateConvert(score, 0, 1000, 30, 95, true);
        var reason = isGood ? PickPraise(course) : PickComplaint(course);
        course.lesson_iconId_ = PickIcon(isGood ? LESSON_ICONDATA_PLUS : LESSON_ICONDATA_MINUS, score);
        course.lesson_comment_ = PickText(reason);
        if (reason == CourseNameData.data_lesson_plus_attribute)
            course.lesson_comment_ = StringUtil.Replace(course.lesson_comment_, course.Get_mainAttributeData().name_);
    }

    /// <summary>The stronger a side of the hole, the likelier it is praised.</summary>
    static CourseNameData PickPraise(Course course)
    {
        lesson_rateAry[0] = course.Get_attributeScoreTop() * 150 / 100;
        lesson_rateAry[1] = course.Get_courseParam(Course.COURSEPARAM_VIEW);
        lesson_rateAry[2] = course.Get_courseParam(Course.COURSEPARAM_DIFFICULT);
        return GameUtil.GetAryRateIndex2(lesson_rateAry) switch
        {
            0 when course.Get_mainAttributeData() != null => CourseNameData.data_lesson_plus_attribute,
            2 => CourseNameData.data_lesson_plus_p_difficult,
            _ => CourseNameData.data_lesson_plus_p_view,
        };
    }

    /// <summary>Dull to look at, too easy, or too hard.</summary>
    static CourseNameData PickComplaint(Course course)
    {
        var (view, difficulty) = (course.Get_courseParam(Course.COURSEPARAM_VIEW), course.Get_courseParam(Course.COURSEPARAM_DIFFICULT));
        var most = Math.Max(view, difficulty) + 1;
        (lesson_rateAry[0], lesson_rateAry[1], lesson_rateAry[2]) = (most - view, most - difficulty, difficulty);
        return GameUtil.GetAryRateIndex2(lesson_rateAry) switch
        {
            0 => CourseNameData.data_lesson_minus_p_view,
            1 => CourseNameData.data_lesson_minus_p_difficult1,
            _ => CourseNameData.data_lesson_minus_p_difficult2,
        };
    }

    static int PickIcon(int[][] weights, int score)
    {
        for (var i = 0; i < lesson_iconDataAry.Length; i++)
            lesson_iconDataAry[i] = GameUtil.RateConvert(score, 0, 1000, weights[0][i], weights[1][i], true);
        return GameUtil.GetAryRateIndex2(lesson_iconDataAry);
    }

    static string PickText(CourseNameData row) => row.comment_[GameUtil.Random(row.comment_.Length)];
}
