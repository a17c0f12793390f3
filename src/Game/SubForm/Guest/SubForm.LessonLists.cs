/*
 * Leads to a lesson in two steps, with the choices handed on from form to form: the list of holes
 * pushes the list of guests with course_, and that one pushes the price screen with charaData_ and
 * course_. Each init fills ary1_ and closes the screen if nothing is in it, so update and drawing
 * can count on a row for select_. The two drawing methods share the window, and the practice
 * borrows the difficulty label.
 */
namespace form;

// Before a lesson the player chooses the hole and then the guest. Both lists stay open below, so that the next lesson is near.
partial class SubForm
{
    public const int TYPE_GUEST_LESSON_COURSELIST = 73;
    public const int TYPE_GUEST_LESSON_GUESTLIST = 74;

    /// <summary>
    /// Height at which the first row starts, the same in both lists because they share the window.
    /// </summary>
    const int LessonListTop = 63;

    void Init_type_guest_lessonCourseList()
    {
        ary1_ = ListHoles();
        // Goes through all holes before the player can pick one. With no holes it does nothing,
        // and the check below closes the screen.
        foreach (Course hole in ary1_)
            CharacterData.Set_lesson_commentAll(hole);
        if (!ary1_.IsEmpty())
            return;
        // The message is pushed first; the pop then closes this list and not the dialog, so the
        // player is left with the reason.
        Push(MakeDialog(LT("コースがありません"), "", 0));
        Pop();
    }

    void Update_type_guest_lessonCourseList()
    {
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        if (IsConfirmed())
            Push(new SubForm(TYPE_GUEST_LESSON_GUESTLIST) { course_ = (Course)ary1_.Get(select_) });
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_type_guest_lessonCourseList(Graphics g)
    {
        DrawLessonListWindow(g, LT("レッスンで使用するコースを選択"));
        DrawDifficultyName(g, 151, 42, Graphics.ANCHOR_CENTER, 48);
        DrawString_colorAndFontSizeLimit(g, LT("費用"), 207, 44, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 40);
        // Names start at 32 and may take 104 pixels, so they end by 136 and leave the space up to
        // 168 to the difficulty, which grows leftwards from there.
        var size = GetListFontSize<Course>(g, ary1_, static hole => (hole.Get_courseName(), 104));
        foreach (var (i, hole, y) in Rows<Course>(LessonListTop))
        {
            DrawListRow(g, i, 9, y, 213, 18, 5);
            hole.Draw_courseIcon(g, 11, y + 1, true, false);
            DrawListText(g, hole.Get_courseName(), 32, y + 3, AppData.COLOR_BLACK, size);
            apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, hole.Get_courseParam(Course.COURSEPARAM_DIFFICULT), 168, y + 5, 0, Graphics.ANCHOR_RIGHT);
            DrawLessonCost(g, 221, y + 5, hole);
        }
    }

    void Init_type_guest_lessonGuestList()
    {
        ary1_ = ListKnownGuests();
        // Closes without a message, and the list of holes, which is still open below, comes back.
        if (ary1_.IsEmpty())
            Pop();
    }

    void Update_type_guest_lessonGuestList()
    {
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        // course_ came from the list of holes and is only passed through; the price screen needs
        // both values.
        if (IsConfirmed())
            Push(new SubForm(TYPE_GUEST_LESSON_INFO) { charaData_ = (CharacterData)ary1_.Get(select_), course_ = course_ });
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            // Runs only on the way back, while ary1_ is still at hand. After choosing a guest the
            // marks stay, since this list remains open.
            ForgetNewGuests();
            Pop();
        }
    }

    void Draw_type_guest_lessonGuestList(Graphics g)
    {
        DrawLessonListWindow(g, LT("レッスンするお客を選択"));
        DrawString_colorAndFontSizeLimit(g, LT("満足"), 147, 44, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 44);
        DrawString_colorAndFontSizeLimit(g, LT("うでまえ"), 201, 44, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 50);
        // The limit of 98 lets a name that starts at 32 end at 130, just where the mood begins.
        var size = GetListFontSize<CharacterData>(g, ary1_, static guest => (guest.Get_name(), 98));
        foreach (var (i, guest, y) in Rows<CharacterData>(LessonListTop))
        {
            DrawListRow(g, i, 9, y, 213, 18, 5);
            DrawListFace(g, 11, y + 1, guest, guest.new_);
            DrawListText(g, guest.Get_name(), 32, y + 3, AppData.COLOR_BLACK, size);
            DrawMood(g, 130, y + 1, guest);
            Character2.Draw_golfRankValue2(g, 188, y + 1, GetSkillSum(guest), Graphics.ANCHOR_LEFT, Character2.MENTALICON_DRAWTYPE_ONLYICON);
        }
    }

    /// <summary>
    /// Has to be called before the rows, which are drawn on top of the window and its box. It reads
    /// the size of ary1_ for the scroll bar, so the list must be set.
    /// </summary>
    void DrawLessonListWindow(Graphics g, string foot)
    {
        apdat_.Draw_window(g, 240, 185, 0, LT("ゴルフレッスン"), 0);
        apdat_.Draw_box(g, 5, 59, 235, 185, 0);
        Draw_scrollBar(g, 224, 61, 122, ary1_.Size() - 1, BASE_LISTNUM);
        DrawString_colorAndFontSizeLimit(g, foot, 120, 190, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 200);
    }

    /// <summary>Icon and name of what makes a lesson dear.</summary>
    static void DrawDifficultyName(Graphics g, int x, int y, int anchor, int limit)
    {
        const int Icon = 17;
        var name = LT(Course.COURSEPARAM_NAME[Course.COURSEPARAM_DIFFICULT]);
        // The limit holds for the name alone; the icon's 17 pixels come on top.
        var size = Get_strFitLen_fontSize(g, name, 12, limit, 7);
        var w = Icon + Get_strLen(g, name, size);
        // Turns the anchor into a left edge. With a name 48 wide, w is 65: centred on 151 it
        // starts at 119, right-aligned to 174 at 109. Any other anchor takes x as the left edge.
        x -= anchor == Graphics.ANCHOR_CENTER ? w / 2 : anchor == Graphics.ANCHOR_RIGHT ? w : 0;
        DrawGolfSeb(g, x, y, AppData.RESGOLFCOM_SEB_ICON_COURSEPARAM, Course.COURSEPARAM_DIFFICULT);
        // Half of what the font lost in size moves it down, so that it stays level with the icon:
        // size 8 adds (12 - 8) / 2 = 2.
        DrawString_colorAndFontSize(g, name, x + Icon, y + 2 + (12 - size) / 2, AppData.COLOR_BLUE, size, Graphics.ANCHOR_LEFT);
    }

    static void DrawLessonCost(Graphics g, int right, int y, Course hole)
    {
        var cost = hole.Get_lessonCost();
        apdat_.Draw_researchPoint(g, right, y, UserData.RESEARCHP_SATISFY, cost, GetPriceDigits(UserData.COSTTYPE_RP_SATISFY, cost), Graphics.ANCHOR_RIGHT, 0);
    }
}
