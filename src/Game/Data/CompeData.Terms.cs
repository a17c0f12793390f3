/*
 * Measures holes against the terms of a competition, and shows those terms to the player as text
 * and icons. Callers name a term by its index, and the public methods fetch it through
 * Get_termScripts. GetValue then reads the matching value from the hole, and the scoring methods
 * scale it against the term's target into an icon, a score or a rank.
 */
namespace data;

// How good a hole is for a competition.
partial class CompeData
{
    public const int DRAW_TERMSTR_TYPE_EXPLAIN = 0;
    public const int DRAW_TERMSTR_TYPE_TOP = 1;
    public const string COMPE_STR_HIGHSCORETERM = "高評価へのヒント";

    // Elements of a term.
    const int Kind = 1, Data = 2, Target = 3;

    /// <summary>A value up to this share of the target is worth nothing, in percent.</summary>
    const int WorthlessShare = 15;

    /// <summary>
    /// Outside the open tournament this hands out the table's own arrays, so writing to them would
    /// change the competition itself.
    /// </summary>
    public int[][] Get_termScripts() => Is_openTournament() ? Get_openTournamentTerms() : termsScript_;

    public int Get_compe_score(int termScriptIndex, Course compeCourse) => GetValue(Get_termScripts()[termScriptIndex], compeCourse);

    /// <summary>
    /// The kind decides whether Data picks a course parameter or an attribute. An unknown kind
    /// counts as 0.
    /// </summary>
    static int GetValue(int[] term, Course course) => term[Kind] switch
    {
        EventData.TERM_COMPE_COURSEPARAM => course.Get_courseParam(term[Data]),
        EventData.TERM_COMPE_ATTRIBUTE => course.Get_attributeScore(term[Data]),
        _ => 0,
    };

    /// <summary>From 0 (best) to 4.</summary>
    public int Get_compe_iconIndex(int termScriptIndex, Course compeCourse)
    {
        var term = Get_termScripts()[termScriptIndex];
        // The output runs backwards. With a target of 200, a value of 30 or less gives 4, and 200
        // or more gives 0.
        return GameUtil.RateConvert(GetValue(term, compeCourse), term[Target] * WorthlessShare / 100, term[Target], 4, 0, true);
    }

    /// <returns>Up to 100.</returns>
    public int Get_compeScore(Course course)
    {
        var terms = Get_termScripts();
        if (terms.Length == 0)
            return 0;
        var sum = 0;
        foreach (var term in terms)
            sum += GameUtil.RateConvert(GetValue(term, course), 0, term[Target], 0, 1000, true);
        // Each term adds up to 1000, so two terms at 1000 and 500 give 1500 / 10 / 2 = 75.
        return sum / 10 / terms.Length;
    }

    public int Get_compe_scoreSum(int termScriptIndex, Vector<Course> compeCourseList)
    {
        var sum = 0;
        foreach (var course in compeCourseList)
            sum += Get_compe_score(termScriptIndex, course);
        return sum;
    }

    /// <returns>From 0 to 6 (best).</returns>
    public int Get_compeEvaRank(int termScriptIndex, Vector<Course> compeCourseList)
    {
        var target = Get_termScripts()[termScriptIndex][Target];
        // The sum over the holes meets the same target as a single hole does, so further holes can
        // raise the rank.
        return GameUtil.RateConvert(Get_compe_scoreSum(termScriptIndex, compeCourseList), target * WorthlessShare / 100, target, 0, 6, true);
    }

    public string Get_termScriptStr(int termScriptIndex, int drawTermStrType)
    {
        var term = Get_termScripts()[termScriptIndex];
        var isExplained = drawTermStrType == DRAW_TERMSTR_TYPE_EXPLAIN;
        // The attribute case for TOP must stand before the general one, which would otherwise take
        // it too. A course parameter shows its bare name for TOP.
        return term[Kind] switch
        {
            EventData.TERM_COMPE_COURSEPARAM => Language.LT(Course.COURSEPARAM_NAME[term[Data]]) + (isExplained ? GetSuffix("を重視") : ""),
            EventData.TERM_COMPE_ATTRIBUTE when drawTermStrType == DRAW_TERMSTR_TYPE_TOP => apdat_.attributeData_[term[Data]].name_ + Language.LT("の特徴"),
            EventData.TERM_COMPE_ATTRIBUTE => apdat_.attributeData_[term[Data]].name_ + (isExplained ? GetSuffix("の特徴を重視") : ""),
            _ => "",
        };
    }

    static string GetSuffix(string text) => (MyFormBase.Korea() ? " " : "") + Language.LT(text);

    public void Draw_termScriptIcon(Graphics g, int ox, int oy, int termScriptIndex)
    {
        var term = Get_termScripts()[termScriptIndex];
        if (term[Kind] == EventData.TERM_COMPE_ATTRIBUTE)
            apdat_.attributeData_[term[Data]].Draw_icon(g, ox, oy);
        else if (term[Kind] == EventData.TERM_COMPE_COURSEPARAM)
            apdat_.resGolfCom_.DrawSeb(g, ox + 2, oy + 2, AppData.RESGOLFCOM_SEB_ICON_COURSEPARAM, term[Data]);
    }
}
