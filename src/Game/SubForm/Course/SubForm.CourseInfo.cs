/*
 * Shows one hole, course_, on pages numbered by scrollValue_, with page_ as its place among the
 * holes in ary3_. Set_courseInfo has to run before Init, which reads the flags and the first page
 * from workI_. Init then fills ary1_ with features, ary2_ with combinations and ary3_ with holes
 * to turn to, and Update and Draw work from those lists. Turning to another hole runs Init again
 * in the same form, while the select key pushes further forms or closes this one.
 */
namespace form;

// One hole on pages: its map and values, its features, and what its combinations earn. Left and right turn to the other holes.
partial class SubForm
{
    public const int TYPE_COURSE_INFO = 54;

    /// <summary>
    /// Places in workI_, the first two holding 0 or 1 and the third a page number;
    /// WORKI_COURSEINFO_MAX is the length of the array.
    /// </summary>
    const int WORKI_COURSEINFO_CHANGABLE = 0;
    const int WORKI_COURSEINFO_CONFIRM = 1;
    const int WORKI_COURSEINFO_INITSCROLL = 2;
    const int WORKI_COURSEINFO_MAX = 3;

    public const int COURSEINFO_SCROLLVALUE_0_TOP = 0;
    public const int COURSEINFO_SCROLLVALUE_1_ATTRIBUTE = 1;
    /// <summary>
    /// The value is 2 although the name has a 3. It is both the first combination page and the
    /// number of pages before it.
    /// </summary>
    public const int COURSEINFO_SCROLLVALUE_3_ARROUNDBONUS = 2;

    /// <summary>Combinations on a page.</summary>
    const int COURSEINFO_LISTNUM = 7;

    static readonly int bonusBarColor = Graphics.GetColorOfRGB(255, 240, 59);

    bool IsHoleToConfirm => workI_[WORKI_COURSEINFO_CONFIRM] == 1;

    /// <param name="isChangeAble">The player may turn to other holes.</param>
    /// <param name="isConfim">Asks whether the new hole is good.</param>
    /// <param name="initScroll">The page to begin with.</param>
    public void Set_courseInfo(Course course, bool isChangeAble, bool isConfim, int initScroll)
    {
        course_ = course;
        workI_ = new int[WORKI_COURSEINFO_MAX];
        workI_[WORKI_COURSEINFO_CHANGABLE] = isChangeAble ? 1 : 0;
        workI_[WORKI_COURSEINFO_CONFIRM] = isConfim ? 1 : 0;
        workI_[WORKI_COURSEINFO_INITSCROLL] = initScroll;
    }

    /// <summary>
    /// A hole to confirm has just pages 0 and 1. Otherwise combinations are rounded up to pages of
    /// 7, with at least one page to say that there are none: 0 or 7 combinations give 3 pages in
    /// all, 8 give 4.
    /// </summary>
    int Get_courseInfo_scrollNum() => IsHoleToConfirm ? COURSEINFO_SCROLLVALUE_3_ARROUNDBONUS
        : COURSEINFO_SCROLLVALUE_3_ARROUNDBONUS + Math.Max((ary2_.Size() + COURSEINFO_LISTNUM - 1) / COURSEINFO_LISTNUM, 1);

    void Init_type_courseInfo()
    {
        var features = new Vector<AttributeData>();
        UserData.Create_courseAttributeList(course_, ref features);
        course_.Set_attributeInfo();
        (ary1_, ary2_, ary3_) = (new Vector(), new Vector(), new Vector());
        foreach (var feature in features)
            ary1_.Add(feature);
        if (!IsHoleToConfirm)
        {
            foreach (var combination in course_.courseCombiInfoList_)
                ary2_.Add(combination);
        }
        if (workI_[WORKI_COURSEINFO_CHANGABLE] == 1)
        {
            foreach (var course in apdat_.courseList_)
            {
                if (course.Is_compeAvailable())
                    ary3_.Add(course);
            }
        }
        // With an empty ary3_ this index means nothing; Update and Draw use page_ only when ary3_
        // has more than one hole.
        page_ = ary3_.IndexOf(course_);
        (select_, scrollValue_) = (0, workI_[WORKI_COURSEINFO_INITSCROLL]);
        // DrawHole shows -- for par and length as long as IsMeasured is false.
        if (!course_.IsMeasured)
            MeasureHole(course_);
    }

    void Update_type_courseInfo()
    {
        var count = ary3_.Size();
        if (count > 1 && GetPageStep() is not 0 and var step)
        {
            // Init puts scrollValue_ back to the page asked for at the start, so the page in view
            // is kept here and then cut to what the new hole has. Going from page 4 of a hole with
            // 15 combinations (5 pages) to a hole with 3 (3 pages) ends on page 2.
            var shown = scrollValue_;
            course_ = (Course)ary3_.Get((page_ + count + step) % count);
            Init_type_courseInfo();
            scrollValue_ = Math.Min(shown, Get_courseInfo_scrollNum() - 1);
            return;
        }
        TurnInfoPage(Get_courseInfo_scrollNum());
        // What the key does has to agree with the button text in Draw_type_courseInfo. On
        // combination pages it does nothing.
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            if (scrollValue_ == COURSEINFO_SCROLLVALUE_1_ATTRIBUTE)
                Push(new SubForm(TYPE_COURSE_ATTRIBUTELIST) { course_ = course_ });
            else if (scrollValue_ == COURSEINFO_SCROLLVALUE_0_TOP && IsHoleToConfirm)
                Pop();
            else if (scrollValue_ == COURSEINFO_SCROLLVALUE_0_TOP)
            {
                apdat_.ExecOnce(AppData.EVENT_INIT_COURSEDEVEL);
                Push(new SubForm(TYPE_COURSE_DEVEL_OBJLIST) { course_ = course_ });
            }
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_COURSENUMBER))
            Push(new SubForm(TYPE_COURSE_CHANGE_COURSENO) { course_ = course_ });
    }

    /// <summary>Up and down turn pages that lie under each other.</summary>
    void TurnInfoPage(int count)
    {
        // Both ways wrap round: with 3 pages, up from 0 gives (0 + 3 - 1) % 3 = 2. The count must
        // be above zero.
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            scrollValue_ = (scrollValue_ + count - 1) % count;
        else if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            scrollValue_ = (scrollValue_ + 1) % count;
    }

    void Draw_type_courseInfo(Graphics g)
    {
        var hasOthers = ary3_.Size() > 1;
        // For a lone hole the text put in is empty, and Replace takes out a <0> that is still
        // there.
        var title = LT("コース情報<0>", hasOthers ? $" {page_ + 1}/{ary3_.Size()}" : "").Replace("<0>", "");
        apdat_.Draw_window(g, 208, 189, 0, title, 0);
        if (hasOthers)
            Draw_titleBarArrow(g, 208, 189, title);
        apdat_.Draw_box(g, 21, 44, 219, 209, 0);
        Draw_scrollBar(g, 208, 46, 161, Get_courseInfo_scrollNum() - 1, 1);
        if (scrollValue_ >= COURSEINFO_SCROLLVALUE_3_ARROUNDBONUS)
        {
            DrawCombinations(g);
            return;
        }
        DrawString_colorAndFontSizeLimit(g, course_.Get_courseNumberName(), 115, 45, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 176);
        if (scrollValue_ == COURSEINFO_SCROLLVALUE_0_TOP)
            DrawHole(g);
        else
            DrawFeatures(g);
        var button = scrollValue_ == COURSEINFO_SCROLLVALUE_1_ATTRIBUTE ? "特徴を確認" : IsHoleToConfirm ? "了解" : "コースを強化する";
        Draw_systemButton_one(g, 120, 173, LT(button), 110, AppData.RESGOLFCOM_IMG_BUTTON01, true);
    }

    void DrawHole(Graphics g)
    {
        // The second rectangle is one pixel smaller on each side, which leaves the first as a
        // frame. The clip keeps the map inside it and has to be popped before the texts are drawn.
        g.FillRect(25, 58, 91, 104, captionColor);
        g.FillRect(26, 59, 89, 102, planBackColor);
        g.ClipRect(26, 59, 89, 102, true);
        Course.Draw_courseMiniMap(g, 70, 110, 0, course_, 2);
        g.PopClip();
        Draw_strPer(g, 25, 164, Graphics.ANCHOR_LEFT);
        if (course_.IsMeasured)
        {
            apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, course_.paramI_[Course.PARAMI_PERVALUE], 52, 163);
            Ball.Draw_yardNum(g, 116, 163, course_.paramI_[Course.PARAMI_YARDVALUE], Graphics.ANCHOR_RIGHT, AppData.RESCOMNUMBER_SEB_NUMBER02, 0);
        }
        else
            DrawString_colorAndFontSize(g, "--", 52, 162, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT);

        const int Right = 203, Room = 33;
        var size = GetListFontSize(g, Room, holeValueNames);
        DrawListText(g, LT("維持費"), 122, 62, AppData.COLOR_BLACK, size);
        apdat_.Draw_money(g, Right, 63, course_.Get_courseParam(Course.COURSEPARAM_UPKEEP), AppData.RESCOMNUMBER_SEB_NUMBER06, Graphics.ANCHOR_RIGHT, 0);
        foreach (var id in Course.COURSEPARAM_ARY)
            DrawCourseParam(g, course_, id, 121, 78 + 19 * id, Right, Room);
        DrawListText(g, LT("評価"), 122, 136, nameColor, size);
        Draw_icon(g, 121, 149, ICON_GOLF_GOODBAD, 0);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, course_.Get_pointGood(), 138, 153);
        Draw_icon(g, 164, 149, ICON_GOLF_GOODBAD, 1);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, course_.Get_pointBad(), 181, 153);
    }

    void DrawFeatures(Graphics g)
    {
        // Five rows fit the panel: the last starts at 67 + 19 * 4 = 143, and the panel ends at
        // 166. Further features are seen in the list that the select key opens.
        const int Most = 5;
        g.FillRect(24, 63, 181, 103, cellColor);
        var size = GetListFontSize<AttributeData>(g, ary1_, static feature => (feature.name_, 110));
        for (var i = 0; i < Math.Min(ary1_.Size(), Most); i++)
        {
            var (feature, y) = ((AttributeData)ary1_.Get(i), 67 + 19 * i);
            feature.Draw_icon(g, 29, y);
            DrawListText(g, feature.name_, 48, y + 2, AppData.COLOR_BLUE, size);
            apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, feature.Get_elementPointSum(), 200, y + 3, 0, Graphics.ANCHOR_RIGHT);
        }
    }

    void DrawCombinations(Graphics g)
    {
        g.FillRect(24, 47, 181, 16, bonusBarColor);
        DrawString_colorAndFontSizeLimit(g, LT("組み合わせボーナス"), 115, 49, labelColor, 12, Graphics.ANCHOR_CENTER, 170);
        if (ary2_.IsEmpty())
            DrawString_colorAndFontSizeLimit(g, LT("ボーナスはありません"), 115, 70, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 170);
        // The first number of a combination is its index in courseCombiData_, where its name and
        // bonus come from.
        var size = GetListFontSize<int[]>(g, ary2_, static bonus => (apdat_.courseCombiData_[bonus[0]].name_, 94));
        // Page 3 is the second combination page, so first is (3 - 2) * 7 = 7 and entries 7 to 13
        // are drawn, or fewer at the end of ary2_.
        var first = (scrollValue_ - COURSEINFO_SCROLLVALUE_3_ARROUNDBONUS) * COURSEINFO_LISTNUM;
        for (var i = first; i < Math.Min(first + COURSEINFO_LISTNUM, ary2_.Size()); i++)
        {
            var (row, y) = (apdat_.courseCombiData_[((int[])ary2_.Get(i))[0]], 68 + 19 * (i - first));
            DrawGolfSeb(g, 27, y, AppData.RESGOLFCOM_SEB_ICON_COMBI, 0);
            DrawListText(g, row.name_, 45, y + 2, AppData.COLOR_BLACK, size);
            Draw_arroundBonus(g, 204, y + 1, AppData.RESCOMNUMBER_SEB_NUMBER02, Course.COURSEPARAM_INCOME, (int)row.upCourseParam_[0], Graphics.ANCHOR_RIGHT, false, true);
        }
    }
}
