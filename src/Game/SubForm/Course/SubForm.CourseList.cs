/*
 * Serves two form types over one list of holes, TYPE_COURSE_LIST and TYPE_COURSE_DEVEL_LIST, which
 * differ in what a confirmed row opens. Init loads ary1_ from ListHoles, Update moves select_ and
 * turns page_ through four sets of columns, and Draw builds head and rows for that page. A course_
 * set beforehand is the hole to be marked, not the one chosen. subForm_ remembers a pushed form
 * that may change hole numbers, so that the next Update loads the list again.
 */
namespace form;

// The finished holes with what they earn and how they are played. The same list chooses a hole to be strengthened.
partial class SubForm
{
    public const int TYPE_COURSE_LIST = 53;
    public const int TYPE_COURSE_DEVEL_LIST = 57;

    /// <summary>
    /// HolePages has to match the cases in DrawHoleListHead and DrawHoleRow and the 4 in the window
    /// title.
    /// </summary>
    const int HoleListTop = 66, HoleListRight = 208, HoleRowHeight = 18, HolePages = 4;

    static readonly int markedHoleColor = Graphics.GetColorOfRGB(255, 232, 2);

    Course ChosenHole => (Course)ary1_.Get(select_);

    void Init_type_courseList()
    {
        ary1_ = ListHoles();
        if (ary1_.IsEmpty())
        {
            Push(MakeDialog(LT("コースがありません"), "", 0));
            Pop();
        }
        else if (course_ != null)
            SetSoftLabel(AppData.softLabels_[AppData.SOFT_NONE], AppData.softLabels_[AppData.SOFT_MODORU], "", "");
    }

    void Update_type_courseList()
    {
        // The code below takes a hole at select_, which an empty list does not have.
        if (ary1_.IsEmpty())
            return;
        // Set when the info form or the number form was pushed, as the number can be changed from
        // both. The feature and strengthening lists do not set it, so after them ary1_ is kept.
        if (subForm_ != null)
            SortHolesAgain();
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        // Adding 4 first lets a step of -1 from page 0 come out as 3.
        page_ = (page_ + HolePages + GetPageStep()) % HolePages;
        if (IsConfirmed())
        {
            if (type_ == TYPE_COURSE_DEVEL_LIST)
                Push(new SubForm(TYPE_COURSE_DEVEL_OBJLIST) { course_ = ChosenHole });
            else
                Push(subForm_ = MakeCourseInfo(ChosenHole));
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_COURSENUMBER))
            Push(subForm_ = new SubForm(TYPE_COURSE_CHANGE_COURSENO) { course_ = ChosenHole });
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_ATTRIBUTE))
            Push(new SubForm(TYPE_COURSE_ATTRIBUTELIST) { course_ = ChosenHole });
    }

    /// <summary>The chosen hole may have another number now. It stays the chosen one.</summary>
    void SortHolesAgain()
    {
        // The hole is read before ary1_ is replaced, for ChosenHole looks up select_ in the list
        // of the moment. If the hole moves from index 0 to 2, select_ becomes 2.
        var hole = ChosenHole;
        (subForm_, ary1_) = (null, ListHoles());
        select_ = ary1_.IndexOf(hole);
    }

    static SubForm MakeCourseInfo(Course course)
    {
        var info = new SubForm(TYPE_COURSE_INFO);
        info.Set_courseInfo(course, true, false, COURSEINFO_SCROLLVALUE_0_TOP);
        return info;
    }

    void Draw_type_courseList(Graphics g)
    {
        DrawTurningWindow(g, 224, 185, LT("コース一覧 <0>/4", page_ + 1));
        apdat_.Draw_box(g, 13, 58, 227, 185, 0);
        DrawHoleListHead(g);
        // Names must stop short of the numbers. On page 0 the width depends on each hole's record:
        // when GetFig gives 5 it is 208 - 46 - 8 * 7 = 106, so a name starting at 42 ends by 148.
        // Other pages use 104.
        var size = GetListFontSize<Course>(g, ary1_, page_ == 0 ? static hole => (hole.Get_courseName(), HoleListRight - 46 - 8 * (AppData.GetFig(hole.Get_record()) + 2))
            : static hole => (hole.Get_courseName(), 104));
        foreach (var (i, hole, y) in Rows<Course>(HoleListTop, HoleRowHeight))
            DrawHoleRow(g, i, hole, y, size);
        Draw_scrollBar(g, 216, 60, 122, ary1_.Size() - 1, BASE_LISTNUM);
        DrawString_colorAndFontSizeLimit(g, LT("コースを選択してください"), 120, 189, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 190);
    }

    void DrawHoleListHead(Graphics g)
    {
        const int Y = 42;
        switch (page_)
        {
            case 0:
                DrawString_colorAndFontSizeLimit(g, LT("年間収益"), 208, Y + 1, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_RIGHT, 90);
                break;
            case 1:
                Draw_strPer(g, 164, Y + 3, Graphics.ANCHOR_RIGHT);
                Draw_strYard(g, 208, Y + 3, Graphics.ANCHOR_RIGHT);
                break;
            case 2:
                // Each id has a column 60 wide, and DrawHoleRow ends its value at 88 + 60 * id: id
                // 1 has its icon at 100 and its value up to 148.
                foreach (var id in Course.COURSEPARAM_ARY)
                {
                    DrawGolfSeb(g, 40 + 60 * id, Y - 1, AppData.RESGOLFCOM_SEB_ICON_COURSEPARAM, id);
                    DrawString_colorAndFontSizeLimit(g, LT(Course.COURSEPARAM_NAME[id]), 57 + 60 * id, Y + 1, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_LEFT, 42);
                }
                break;
            default:
                Draw_icon(g, 56, Y - 1, ICON_GOLF_GOODBAD, 0);
                Draw_icon(g, 104, Y - 1, ICON_GOLF_GOODBAD, 1);
                DrawString_colorAndFontSizeLimit(g, LT("平均スコア"), 208, Y + 1, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_RIGHT, 90);
                break;
        }
    }

    void DrawHoleRow(Graphics g, int index, Course course, int y, int size)
    {
        const int Right = HoleListRight;
        // The row under the cursor keeps the usual selection look, so the mark shows only while
        // the cursor is on another hole.
        var isMarked = course == course_ && index != select_;
        if (isMarked)
            g.FillRect(15, y, 200, HoleRowHeight, markedHoleColor);
        DrawListRow(g, index, 15, y, 200, HoleRowHeight, 13);
        course.Draw_courseIcon(g, 19, y + 1, true, false);
        if (isMarked)
            DrawGolfSeb(g, 29, y, AppData.RESGOLFCOM_SEB_LIST_MARK, 0);
        // Pages 2 and 3 need the width for numbers, so a hole is known there by its icon alone.
        if (page_ < 2)
            DrawListText(g, course.Get_courseName(), 42, y + 3, isMarked ? AppData.COLOR_BLUE : AppData.COLOR_BLACK, size);
        switch (page_)
        {
            case 0:
                var income = course.Get_record();
                if (income < 0)
                    apdat_.Draw_minusMoney(g, Right, y + 4, -income, AppData.RESCOMNUMBER_SEB_NUMBER06, Graphics.ANCHOR_RIGHT);
                else
                    apdat_.Draw_money(g, Right, y + 4, income, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_RIGHT, 0);
                break;
            // Has to stand before the plain case 1, which would take unmeasured holes too.
            case 1 when !course.IsMeasured:
                DrawString_colorAndFontSize(g, "--", Right, y + 3, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_RIGHT);
                break;
            case 1:
                apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, course.paramI_[Course.PARAMI_PERVALUE], 158, y + 4, 0, Graphics.ANCHOR_RIGHT);
                apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER02, course.paramI_[Course.PARAMI_YARDVALUE], Right, y + 4, 0, 0, Graphics.ANCHOR_RIGHT);
                break;
            case 2:
                foreach (var id in Course.COURSEPARAM_ARY)
                {
                    var (x, value) = (88 + 60 * id, course.Get_courseParam(id));
                    if (id == Course.COURSEPARAM_INCOME)
                        apdat_.Draw_money(g, x, y + 4, value, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_RIGHT, 0);
                    else
                        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, value, x, y + 4, 0, Graphics.ANCHOR_RIGHT);
                }
                break;
            default:
                apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, course.Get_pointGood(), 80, y + 4, 0, Graphics.ANCHOR_RIGHT);
                apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, course.Get_pointBad(), 128, y + 4, 0, Graphics.ANCHOR_RIGHT);
                DrawAverage(g, Right, y + 4, course);
                break;
        }
    }

    /// <summary>Strokes over par; fewer have a minus sign, more are red.</summary>
    static void DrawAverage(Graphics g, int x, int y, Course course)
    {
        if (!course.HasAverage)
        {
            DrawString_colorAndFontSize(g, "--", x, y - 1, nameColor, 12, Graphics.ANCHOR_RIGHT);
            return;
        }
        // Get_aveData is positive for play under par, so it is turned round here and made into
        // tenths. An average of -2.3 gives 23, red without a sign; 0.5 gives -5, shown as 0.5 with
        // a minus.
        var tenths = (int)MathF.Round(course.Get_aveData() * -10);
        apdat_.DrawNumImage_decimal_sign(g, tenths > 0 ? AppData.RESCOMNUMBER_SEB_NUMBER06 : AppData.RESCOMNUMBER_SEB_NUMBER02,
            Math.Abs(tenths), x, y, 0, Graphics.ANCHOR_RIGHT, tenths < 0);
    }
}
