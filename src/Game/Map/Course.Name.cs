/*
 * Builds the shown name of a hole from its summed values and its main attribute. FindAdjective
 * ranks the values and picks a word, which Create_attributeCourseName joins to the feature's name,
 * with spaces where the language wants them. It reads courseParam_ and attributeList_, so both
 * must be up to date.
 */
namespace game;

partial class Course
{
    /// <summary>An adjective for the strongest value of the hole, and its strongest feature. Two holes may have the same name.</summary>
    public string Create_attributeCourseName()
    {
        if (attributeList_.IsEmpty())
            return Language.LT("さびれたｺｰｽ", "");
        var adjective = MyFormBase.LT(FindAdjective());
        var feature = Get_mainAttributeData().Get_coursePartsName(0);
        var course = Language.LT("ｺｰｽ", "");
        var language = Language.GetLanguageCode();
        var hasWords = !Language.Japanese() && !language.StartsWith("zh", StringComparison.Ordinal);
        return adjective
            + (hasWords ? " " : "")
            + feature
            + (language == "ko" ? " " : "")
            + (feature.Contains(course, StringComparison.Ordinal) ? "" : Attach(feature, course));
    }

    /// <summary>German makes one word of both: only its first letter is large.</summary>
    static string Attach(string feature, string course) =>
        feature.Length > 0 && course.Length > 0 && char.IsLetter(feature[^1]) ? char.ToLowerInvariant(course[0]) + course[1..] : course;

    string FindAdjective()
    {
        const int ClearLead = 110;
        var values = new Vector<int[]>();
        // Income competes at one and a half times its value, so 400 counts as 600, and the raised
        // value also picks the word if it wins.
        foreach (var id in COURSEPARAM_ARY)
            values.Add([id, id == COURSEPARAM_INCOME ? Get_courseParam(id) * 150 / 100 : Get_courseParam(id)]);
        GameUtil.ExchangeSort(values, IsStronger);
        var (top, second) = (values.Get(0)[1], values.Get(1)[1]);
        // 549 against 500 gives 109, too small a lead, and the shared row is read at their mean,
        // 524; 550 gives 110 and takes the top value's own row. Testing for less than 1 first
        // keeps the division from zero.
        if (second < 1 || top * 100 / second < ClearLead)
            return Pick(CourseNameData.data_same, (top + second) / 2);
        return Pick(apdat_.courseNameData_[values.Get(0)[0]], top);

        static string Pick(CourseNameData row, int value) => row.comment_[GameUtil.RateConvert(value, 0, 1000, 0, row.comment_.Length - 1, true)];
    }
}
