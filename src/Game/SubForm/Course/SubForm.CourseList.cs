namespace form;

// All holes, and one hole by itself. Left and right turn to its neighbours.
partial class SubForm
{
    static readonly string[] holeValues = ["プレー代", "景色", "むずかしさ", "手入れ代"];

    /// <summary>Holes that guests can play. The plan of a new one has neither length nor name.</summary>
    readonly List<Course> finishedHoles = [];

    void Init_type_courseList()
    {
        finishedHoles.Clear();
        foreach (var hole in apdat_.courseList_)
        {
            if (!hole.Is_creatingCourse())
                finishedHoles.Add(hole);
        }
    }

    void Update_type_courseList()
    {
        if (BrowseLines(finishedHoles.Count))
        {
            var info = new SubForm(TYPE_COURSE_INFO);
            info.Set_courseInfo(finishedHoles[select_], true, false, 0);
            Push(info);
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_type_courseList(Graphics g)
    {
        DrawPage(g, LT("ホール"));
        for (var i = 0; i < finishedHoles.Count; i++)
            DrawLine(g, i, finishedHoles[i].Get_courseName(), LT("<0>ヤード", finishedHoles[i].paramI_[Course.PARAMI_YARDVALUE]));
        DrawMoreLines(g, finishedHoles.Count);
        DrawNote(g, LT(finishedHoles.Count == 0 ? "まだ草だけです。" : "選ぶと、くわしく見られます。"));
    }

    void Update_type_courseInfo()
    {
        var step = (canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0);
        if (step != 0 && workI_[WORKI_COURSEINFO_CHANGABLE] == 1 && finishedHoles.IndexOf(course_) is >= 0 and var index)
            course_ = finishedHoles[(index + step + finishedHoles.Count) % finishedHoles.Count];
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            Pop(0);
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_type_courseInfo(Graphics g)
    {
        DrawPage(g, course_.Get_courseName());
        DrawFact(g, 0, LT("長さ"), LT("<0>ヤード", course_.paramI_[Course.PARAMI_YARDVALUE]));
        DrawFact(g, 1, LT("パー"), JInteger.ToString(course_.paramI_[Course.PARAMI_PERVALUE]));
        for (var i = 0; i < holeValues.Length; i++)
            DrawFact(g, 2 + i, LT(holeValues[i]), JInteger.ToString(course_.Get_courseParam(i)));
        var feature = course_.Get_mainAttributeData();
        DrawNote(g, feature == null ? LT("まだ、これという特徴はありません。") : LT("みんなが話すのは「<0>」のこと。", feature.name_));
        AddConfirmTouch();
    }
}
