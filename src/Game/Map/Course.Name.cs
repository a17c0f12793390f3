namespace game;

partial class Course
{
    /// <summary>An adjective for the strongest value of the hole, and its strongest feature. When another hole has that name, the next value counts.</summary>
    public string Create_attributeCourseName()
    {
        if (attributeList_.IsEmpty())
            return Language.LT("さびれたｺｰｽ", "");
        string first = null;
        foreach (var adjective in FindAdjectives())
        {
            var name = CreateName(MyFormBase.LT(adjective));
            if (!IsNameTaken(name))
                return name;
            first ??= name;
        }
        return first;
    }

    bool IsNameTaken(string name)
    {
        foreach (var hole in apdat_.courseList_)
        {
            if (hole != this && hole.Get_courseName() == name)
                return true;
        }
        return false;
    }

    string CreateName(string adjective)
    {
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

    IEnumerable<string> FindAdjectives()
    {
        const int ClearLead = 110;
        var values = new Vector<int[]>();
        foreach (var id in COURSEPARAM_ARY)
            values.Add([id, id == COURSEPARAM_INCOME ? Get_courseParam(id) * 150 / 100 : Get_courseParam(id)]);
        GameUtil.ExchangeSort(values, IsStronger);
        var (top, second) = (values.Get(0)[1], values.Get(1)[1]);
        if (second < 1 || top * 100 / second < ClearLead)
            yield return Pick(CourseNameData.data_same, (top + second) / 2);
        foreach (var value in values)
            yield return Pick(apdat_.courseNameData_[value[0]], value[1]);

        static string Pick(CourseNameData row, int value) => row.comment_[GameUtil.RateConvert(value, 0, 1000, 0, row.comment_.Length - 1, true)];
    }
}
