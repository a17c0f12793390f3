/*
 * Shows the catalogue of hole combinations and, for a known one, the conditions and the gain. The
 * list form keeps CourseCombiData entries in ary1_; confirming a known row pushes the info form
 * with courseCombiData_ set. That form refills its own ary1_ with condition texts from
 * ListConditions and scrolls through them by scrollValue_. IsKnown decides throughout whether a
 * name may be seen.
 */
namespace form;

// Combinations that make a hole special: the catalogue, where unknown ones keep their secret, and what it takes to get one.
partial class SubForm
{
    public const int TYPE_COURSECOMBI_LIST = 101;
    public const int TYPE_COURSECOMBI_INFO = 102;

    /// <summary>Conditions in sight.</summary>
    const int COURSECOMBI_LISTNUM = 5;

    static bool IsKnown(CourseCombiData combination) => combination.state_ == CourseCombiData.STATE_FINDED;

    void Init_type_courseCombi_list()
    {
        // Unknown combinations are listed too, so the player sees how many there are to find;
        // those flagged as not in use are left out.
        ary1_ = new Vector();
        foreach (var combination in apdat_.courseCombiData_)
        {
            if (!combination.Check(CourseCombiData.FLAG_NOTUSE))
                ary1_.Add(combination);
        }
        if (!ary1_.IsEmpty())
            return;
        Push(MakeDialog(LT("コース組み合わせがありません"), "", 0));
        Pop();
    }

    void Update_type_courseCombi_list()
    {
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        if (IsConfirmed())
        {
            // An unknown row gives no reaction, so its conditions stay secret.
            if (ary1_.Get(select_) is CourseCombiData combination && IsKnown(combination))
                Push(new SubForm(TYPE_COURSECOMBI_INFO) { courseCombiData_ = combination });
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            // The new marks go when the player leaves the list, not when a row is opened, so they
            // are still there after a look at the info form. The whole list is cleared, including
            // rows that were not scrolled into sight.
            foreach (CourseCombiData combination in ary1_)
                combination.new_ = false;
            Pop();
        }
    }

    void Draw_type_courseCombi_list(Graphics g)
    {
        apdat_.Draw_window(g, 240, 189, 0, LT("コース組み合わせ一覧"), 0);
        apdat_.Draw_box(g, 5, 60, 235, 187, 0);
        DrawString_colorAndFontSizeLimit(g, LT("コースに存在"), 187, 45, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 80);
        // Measured with the names as shown, so a hidden long name neither shrinks the list nor
        // gives itself away by doing so.
        var size = GetListFontSize<CourseCombiData>(g, ary1_, static combination => (GetKnownName(combination), 117));
        foreach (var (i, combination, y) in Rows<CourseCombiData>(GuestListTop))
            DrawCombinationRow(g, i, y, size, combination);
        Draw_scrollBar(g, 224, 62, 123, ary1_.Size() - 1, BASE_LISTNUM);

        var known = 0;
        foreach (var combination in apdat_.courseCombiData_)
            known += IsKnown(combination) ? 1 : 0;
        // Text and font size are kept between draws and rebuilt when the number of known ones
        // changes. The start value -1 can't equal a count, so the first draw builds them even if
        // nothing is known.
        if (discoveries_.Known != known)
        {
            var text = $"{LT("発見数")} {AppData.COLOR_TAG_BLUE}{known}</co>/{ary1_.Size()}";
            discoveries_ = (known, text, Get_strFitLen_fontSize_pic(g, text, 12, 180, 7));
        }
        // Smaller text moves down by half the difference to stay on the middle of the line: size 8
        // is drawn 2 lower than size 12.
        DrawString2_colorAndFontSize(g, discoveries_.Text, 120, 192 + (12 - discoveries_.Size) / 2, AppData.COLOR_BLACK, discoveries_.Size, Graphics.ANCHOR_CENTER);
    }

    (int Known, string Text, int Size) discoveries_ = (-1, "", 12);

    static string GetKnownName(CourseCombiData combination) => IsKnown(combination) ? combination.name_ : "？？？？";

    void DrawCombinationRow(Graphics g, int index, int y, int size, CourseCombiData combination)
    {
        var isKnown = IsKnown(combination);
        DrawListRow(g, index, 7, y, 215, 18, 5);
        DrawGolfSeb(g, 11, y + 1, AppData.RESGOLFCOM_SEB_ICON_COMBI, isKnown ? 0 : 1);
        if (combination.new_)
            Draw_newMark(g, 7, y - 1, frame_);
        DrawListText(g, GetKnownName(combination), 32, y + 3, isKnown ? AppData.COLOR_BLACK : unknownColor, size);
        DrawGolfSeb(g, 184, y + 1, AppData.RESGOLFCOM_SEB_ICON_CHECK, IsOnAnyHole(combination) ? 0 : 1);
    }

    /// <summary>
    /// Searches the combinations found on each hole and stops at the first match. It runs for each
    /// visible row on each draw, so costly work does not belong here.
    /// </summary>
    static bool IsOnAnyHole(CourseCombiData combination)
    {
        foreach (var course in apdat_.courseList_)
        {
            foreach (var found in course.courseCombiInfoList_)
            {
                if (found[Course.COURSECOMBIINFO_DATAID] == combination.id_)
                    return true;
            }
        }
        return false;
    }

    /// <summary>
    /// courseCombiData_ has to be set before this runs; the list form does so in the initialiser of
    /// the new form.
    /// </summary>
    void Init_type_courseCombi_info()
    {
        ary1_ = new Vector();
        foreach (var condition in ListConditions(courseCombiData_))
            ary1_.Add(condition);
    }

    static string[] ListConditions(CourseCombiData combination)
    {
        const int Fairway = 1, Bunker = 2, Rough = 3, Water = 4;
        // Object and attribute combinations give one line for each id in their arrays, the other
        // types a single line. An unlisted type gives one empty line, so the window still has a
        // row.
        return combination.type_ switch
        {
            CourseCombiData.TYPE_INCOURSE_OBJECT => Array.ConvertAll(combination.tenantDataIds_, id => LT("<0>を建設", apdat_.tenantData_[id].Get_name(true))),
            CourseCombiData.TYPE_ATTRIBUTE => Array.ConvertAll(combination.attributeDataIds_, id =>
            {
                var feature = apdat_.attributeData_[id];
                // Tabs separate the values for the placeholders: icon, name and needed value fill
                // <0>, <1> and <2> in that order.
                return LT("<0><1>の特徴値<2>", $"{feature.Get_drawIconPic()}\t{feature.name_}\t{combination.value1_}");
            }),
            CourseCombiData.TYPE_STRAIGHT_FAIRWAY => [LT("<pic=typ<0>>ﾌｪｱｳｪｲを直線で建設する", Fairway)],
            CourseCombiData.TYPE_CENTER_FAIRWAY => [LT("<pic=typ<0>>ﾌｪｱｳｪｲを中央に建設する", Fairway)],
            CourseCombiData.TYPE_BIG_BUNKER => [LT("<0>をつなげて建設する", GroundName(Bunker))],
            CourseCombiData.TYPE_BIG_ROUGH => [LT("<0>をつなげて建設する", GroundName(Rough))],
            CourseCombiData.TYPE_BIG_SEA => [LT("<0>をつなげて建設する", GroundName(Water))],
            CourseCombiData.TYPE_ISLAND_GREEN => [LT("ｸﾞﾘｰﾝを<0>で囲う", GroundName(Water))],
            _ => [""],
        };

        static string GroundName(int icon) => TenantData.Get_iconFirstData(icon).Get_name(true);
    }

    void Update_type_courseCombi_info()
    {
        // Number of scroll positions. Seven conditions give 7 - 5 + 1 = 3, so scrollValue_ runs
        // from 0 to 2 and the last row read is 2 + 4 = 6. Five or fewer leave nothing to scroll.
        var positions = ary1_.Size() - COURSECOMBI_LISTNUM + 1;
        if (positions > 1)
            TurnInfoPage(positions);
        if (IsConfirmed() || apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_type_courseCombi_info(Graphics g)
    {
        var rows = Math.Min(ary1_.Size(), COURSECOMBI_LISTNUM);
        // The window grows with the rows in sight and stays centred on y 119; the box, the gains
        // and the button all follow from top, so a change of one height shifts what lies below it.
        var height = ListRowHeight * rows + 110;
        var top = 119 - height / 2;
        apdat_.Draw_window(g, 208, height, 0, LT("コース組み合わせ情報"), 0);
        DrawString_colorAndFontSizeLimit(g, courseCombiData_.name_, 120, top + 17, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 180);
        var boxBottom = top + 32 + ListRowHeight * rows + 33;
        apdat_.Draw_box(g, 21, top + 32, 219, boxBottom, 0);
        for (var i = 0; i < rows; i++)
            DrawCondition(g, (string)ary1_.Get(scrollValue_ + i), top + 37 + ListRowHeight * i);
        if (ary1_.Size() > COURSECOMBI_LISTNUM)
            Draw_scrollBar(g, 208, top + 34, ListRowHeight * rows + 3, ary1_.Size() - 1, COURSECOMBI_LISTNUM);
        DrawCombinationGain(g, 23, boxBottom - 25, courseCombiData_.upCourseParam_);
        Draw_systemButton_one(g, 120, boxBottom + 3, LT("了解"), 82, AppData.RESGOLFCOM_IMG_BUTTON01, true);
    }

    static void DrawCondition(Graphics g, string text, int y)
    {
        // The size is fitted with the icon tags in mind, and smaller text is again lowered to the
        // middle of its line.
        var size = Get_strFitLen_fontSize_pic(g, text, 12, 178, 7);
        DrawString2_colorAndFontSize(g, text, 27, y + (12 - size) / 2, AppData.COLOR_BLACK, size, Graphics.ANCHOR_LEFT);
    }

    /// <summary>What price, scenery and difficulty of the hole gain.</summary>
    static void DrawCombinationGain(Graphics g, int x, int y, float[] gains)
    {
        g.FillRect(x, y, 194, 23, cellColor);
        // The id serves both as index into gains and as column: with x 23, id 1 is drawn at 23 + 6
        // + 66 = 95. The cast drops fractions of a gain.
        foreach (var id in Course.COURSEPARAM_ARY)
            Draw_arroundBonus(g, x + 6 + 66 * id, y + 4, AppData.RESCOMNUMBER_SEB_NUMBER02, id, (int)gains[id], Graphics.ANCHOR_LEFT, false, true);
    }
}
