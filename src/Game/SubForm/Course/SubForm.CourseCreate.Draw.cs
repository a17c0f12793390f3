/*
 * Draws the screen on which a hole is planned: map, values and, on the edit page, a row for each
 * step. State comes from Course.Get_createCourse and from page_ and select_, which the update code
 * sets. DrawPlanStep asks Check_courseCreateTerm about its step and returns the answer, and the
 * combined answers choose the image of the button at the bottom. Drawing leaves the plan as it is.
 */
namespace form;

// The plan of a hole: a small map, its values, and the steps with what is missing.
partial class SubForm
{
    const int PlanRowTop = 85, PlanRowHeight = 34;

    static readonly int planBackColor = Graphics.GetColorOfRGB(124, 186, 74);

    void Draw_type_courseCreate(Graphics g)
    {
        // Centres a 240 by 240 area in the view, 7 lower than the middle. The matching PopOrigin
        // at the end must be reached, or later drawing would be shifted.
        g.PushOrigin((view_.GetGameWidth() - 240) / 2, (view_.GetGameHeight() - 240) / 2 + 7, false);
        var course = Course.Get_createCourse();
        apdat_.Draw_window(g, 240, 226, 0, LT("No.<0> のｺｰｽを作成", course.Get_courseNumber()), 0);
        apdat_.Draw_box(g, 5, 83, 235, 189, 0);
        DrawPlan(g, course);
        for (var i = 0; i < Course.COURSEPARAM_ARY.Length; i++)
            DrawCourseParam(g, course, Course.COURSEPARAM_ARY[i], 115, 25 + 19 * i, 223, 48);

        var steps = Get_courseCreateElementList(page_);
        var isReady = true;
        if (page_ == COURSECREATE_PAGE_0_EDIT)
        {
            // The last step is the button, so the loop ends before it: [1, 3, 2, 4] gives three
            // rows, with a line below the first two. The &= evaluates its right side even when
            // isReady is already false; && would stop drawing rows after the first unfinished
            // step.
            for (var i = 0; i < steps.Length - 1; i++)
                isReady &= DrawPlanStep(g, i, steps[i], PlanRowTop + PlanRowHeight * i, i < steps.Length - 2);
        }
        else
            Draw_generationUpInfo(g, 7, 85, TYPE_COURSE_CREATE);
        // On the other pages nothing sets isReady to false, so the button looks ready there.
        DrawSelectButton(g, SYSTEMBUTTON_BASE_BUTTON, 77, 193, LT(COURSECREATE_NAME[steps[^1]]), 86,
            isReady ? AppData.RESGOLFCOM_IMG_BUTTON01 : AppData.RESGOLFCOM_IMG_BUTTON02, steps.Length - 1, select_ == steps.Length - 1);
        g.PopOrigin();
    }

    static void DrawPlan(Graphics g, Course course)
    {
        g.FillRect(17, 23, 92, 56, captionColor);
        g.FillRect(18, 24, 90, 43, planBackColor);
        g.ClipRect(18, 24, 90, 43, true);
        // Of a plan that is larger than its place, the part with the pin shows.
        var (x, y) = course.Get_miniMapPin();
        // A pin within the limits leaves the plan centred on 63, 45. Beyond them the plan shifts
        // by the excess: for x = 50 it is drawn at 63 - 50 + 35 = 48, which puts the pin at 98,
        // still inside the clip.
        Course.Draw_courseMiniMap(g, 63 - x + Math.Clamp(x, -35, 35), 45 - y + Math.Clamp(y, -10, 15), 0, course, 1);
        g.PopClip();
        DrawPlanValue(g, LT("ﾊﾟｰ："), course, Course.PARAMI_PERVALUE, 21);
        DrawPlanValue(g, LT("ﾔｰﾄﾞ："), course, Course.PARAMI_YARDVALUE, 60);
    }

    static void DrawPlanValue(Graphics g, string name, Course course, int slot, int x)
    {
        var size = DrawString_colorAndFontSizeLimit(g, name, x, 68, AppData.COLOR_WHITE, 8, Graphics.ANCHOR_LEFT, 25);
        x += Get_strLen(g, name, size) + 2;
        // Par and yards hold no usable figures until the hole is measured, so dashes take their
        // place, in the size that the label got.
        if (course.IsMeasured)
            Draw_scaleNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER17, course.paramI_[slot], x, 70, Graphics.ANCHOR_LEFT);
        else
            DrawString_colorAndFontSize(g, "--", x, 68, AppData.COLOR_WHITE, size, Graphics.ANCHOR_LEFT);
    }

    /// <summary>
    /// The font size is fitted to the whole set of names, so the values of a hole share one size
    /// though they are drawn one by one.
    /// </summary>
    static readonly string[] holeValueNames = Array.ConvertAll(Course.COURSEPARAM_ARY, id => Course.COURSEPARAM_NAME[id]);

    /// <summary>Icon, name and value of what guests get from a hole.</summary>
    /// <param name="right">Where the value ends.</param>
    static void DrawCourseParam(Graphics g, Course course, int id, int x, int y, int right, int nameLimit)
    {
        DrawGolfSeb(g, x, y, AppData.RESGOLFCOM_SEB_ICON_COURSEPARAM, id);
        DrawListText(g, LT(Course.COURSEPARAM_NAME[id]), x + 18, y + 2, AppData.COLOR_BLACK, GetListFontSize(g, nameLimit, holeValueNames));
        var value = course.Get_courseParam(id);
        if (id == Course.COURSEPARAM_INCOME)
            apdat_.Draw_money(g, right, y + 3, value, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_RIGHT, 0);
        else
            apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, value, right, y + 3, 0, Graphics.ANCHOR_RIGHT);
    }

    /// <returns>The step is done.</returns>
    bool DrawPlanStep(Graphics g, int index, int step, int y, bool hasLine)
    {
        // Passing false keeps the check silent; with true, an unfinished step would raise its
        // event on each draw.
        var isDone = Check_courseCreateTerm(false, step, out var explanation, out var mark);
        if (index == select_)
            g.FillRect(7, y, 226, PlanRowHeight - 1, AppData.COLOR_SELECTRECT);
        if (hasLine)
            g.FillRect(7, y + PlanRowHeight - 1, 226, 1, valueColor);
        DrawGolfSeb(g, 12, y + 1, AppData.RESGOLFCOM_SEB_ICON_COURSE01, step);
        DrawString_colorAndFontSizeLimit(g, LT(COURSECREATE_NAME[step]), 31, y + 4, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_LEFT, 64);
        DrawGolfSeb(g, 97, y + 1, AppData.RESGOLFCOM_SEB_ICON_CHECK, mark);
        DrawString_colorAndFontSizeLimit(g, LT(mark == 0 ? "達成済" : "未達成"), 114, y + 5, mark == 0 ? AppData.COLOR_RED : nameColor, 11, Graphics.ANCHOR_LEFT, 48);
        // A done step can have an explanation too: a missing fairway is remarked on but does not
        // hold the hole up.
        if (explanation != null)
        {
            g.FillRect(12, y + 18, 148, 13, captionColor);
            DrawString_colorAndFontSizeLimit(g, explanation, 16, y + 19, AppData.COLOR_WHITE, 10, Graphics.ANCHOR_LEFT, 142);
        }
        GameView.AddTouch(g, GameView.ID_RECT_NOTSELECT, 7, y, 156, PlanRowHeight, GameView.VALUE_SELECT + index);
        Draw_systemButton1Mini_select(g, 198, y + 8, LT(step == COURSECREATE_ID_START_PIN ? "変更する" : "設置する"), 60, index, index == select_);
        return isDone;
    }
}
