/*
 * Lets the player choose holes for a competition, and shows how well they suit it. The overview
 * copies the saved list into work_courseAry_, the form for one place changes that copy, and
 * StartCompetition writes it back once the cost is paid, so leaving earlier changes nothing that
 * is saved. The form that adds a hole at the end works on the saved list directly, and the score
 * list changes nothing. The lists share DrawHoleWindow and keep their holes in ary1_.
 */
namespace form;

// The holes of a competition, in playing order. They count from the moment that the competition is paid.
partial class SubForm
{
    public const int TYPE_COMPE_COURSE_TOP2 = 82;
    public const int TYPE_COMPE_COURSE_ADD = 83;
    public const int TYPE_COMPE_COURSE_ADD2 = 84;
    public const int TYPE_COMPE_COURSE_SCORE = 85;

    /// <summary>
    /// Static because the overview and the form for one place are separate SubForm objects that
    /// work on the same places. An empty place is null. Init of the overview has to make the array
    /// before anything here reads it.
    /// </summary>
    static Course[] work_courseAry_;

    const int CompeSlots = 5, HoleChoiceTop = 67;

    /// <summary>The place that the player fills.</summary>
    int Slot => value1_;

    public static int Get_compeCourse_setNum()
    {
        var count = 0;
        foreach (var hole in work_courseAry_)
            count += hole != null ? 1 : 0;
        return count;
    }

    /// <summary>There are enough.</summary>
    public bool Is_compeCourse_setOk() => Get_compeCourse_setNum() >= (compeData_.Is_openTournament() ? CompeSlots : UsualHoles);

    void Init_type_compe_course_top2()
    {
        work_courseAry_ = new Course[CompeSlots];
        // A shorter saved list leaves the last places null; holes beyond the fifth are not taken
        // over.
        for (var i = 0; i < Math.Min(CompeSlots, udat_.compeCourseList_.Size()); i++)
            work_courseAry_[i] = udat_.compeCourseList_.Get(i);
    }

    void Update_type_compe_course_top2()
    {
        // Row 0 is the start button and rows 1 to 5 are the places, so row 3 edits place 2. Adding
        // Rows - 1 goes up without a negative value: from row 0 to (0 + 5) % 6 = 5.
        const int Rows = CompeSlots + 1;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            select_ = (select_ + Rows - 1) % Rows;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = (select_ + 1) % Rows;
        select_ = Math.Clamp(select_, 0, CompeSlots);
        if (IsConfirmed())
        {
            if (select_ > 0)
                Push(new SubForm(TYPE_COMPE_COURSE_ADD) { compeData_ = compeData_, value1_ = select_ - 1 });
            else if (Is_compeCourse_setOk() || MyConfig.DEBUG_CHECK_COMPE)
                StartCompetition();
            else
                apdat_.ExecEvent(compeData_.Is_openTournament() ? AppData.EVENT_COMPECOURSE_NEED5 : AppData.EVENT_COMPECOURSE_NEED, null, null);
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void StartCompetition()
    {
        const int CompetitionExpense = 4;
        // Payment comes first. When it returns 0 the form closes, and the saved holes are still
        // the old ones.
        if (udat_.CheckPay_costType_value(UserData.COSTTYPE_MONEY, compeData_.Get_cost(), true, true, CompetitionExpense) == 0)
        {
            Pop();
            return;
        }
        // Empty places are dropped and the order stays: A, none, B, C, none is saved as A, B, C.
        // The list has to be complete before Start_compePripare is called below.
        udat_.compeCourseList_.RemoveAllElements();
        foreach (var hole in work_courseAry_)
        {
            if (hole != null)
                udat_.compeCourseList_.Add(hole);
        }
        apdat_.ExecEvent(AppData.EVENT_COMPE_START, compeData_.Get_name(), null);
        udat_.Start_compePripare(compeData_);
        udat_.Count_testLogParam(UserData.TESTLOG_52_COMPE_NUM, 1);
        Pop(0);
    }

    void Draw_type_compe_course_top2(Graphics g)
    {
        apdat_.Draw_window(g, 240, 210, 0, LT("コンペ情報"), 0);
        DrawCircleFace(g, 9, 30, compeData_.Get_groupData(), true);
        DrawCompePlate(g, 28, 28, 204, compeData_);
        apdat_.Draw_box(g, 5, 50, 235, 181, 0);
        DrawStrip(g, 7, 52, 226, "");
        DrawString_colorAndFontSizeLimit(g, LT("使用するコース"), 12, 54, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_LEFT, 140);
        var count = Get_compeCourse_setNum();
        DrawString_colorAndFontSizeLimit(g, count == 0 ? LT("未設定") : LT("<0>コース", count), 229, 54, AppData.COLOR_BLACK, 10, Graphics.ANCHOR_RIGHT, 46);
        if (Is_compeCourse_setOk())
            DrawGolfSeb(g, 165, 51, AppData.RESGOLFCOM_SEB_ICON_CHECK, 0);
        // One font size for all five places, measured with the same text that DrawSlot paints,
        // dashes included.
        var size = GetListFontSize<Course>(g, work_courseAry_, static hole => (GetSlotText(hole), 123));
        for (var i = 0; i < CompeSlots; i++)
            DrawSlot(g, 69 + 22 * i, size, i);
        // With too few holes the button changes its picture but can still be pressed; Update then
        // explains what is needed.
        Draw_systemButton_one(g, 120, 186, LT("コンペを開催する"), 116, Is_compeCourse_setOk() ? AppData.RESGOLFCOM_IMG_BUTTON01 : AppData.RESGOLFCOM_IMG_BUTTON02, select_ == 0);
    }

    static string GetSlotText(Course hole) => hole?.Get_courseNumberName() ?? "-----------------";

    void DrawSlot(Graphics g, int y, int size, int slot)
    {
        var hole = work_courseAry_[slot];
        DrawSlotNumber(g, 12, y + 6, slot);
        DrawListText(g, GetSlotText(hole), 25, y + 4, hole == null ? unknownColor : AppData.COLOR_BLACK, size);
        if (hole != null)
            Draw_icon(g, 151, y + 2, ICON_FEELING, udat_.Get_compeScoreIconIndex(compeData_.Get_compeScore(hole), false));
        // The button number is slot + 1 to match the rows of Update, where 0 is the start button.
        Draw_systemButton1Mini_select(g, 193, y + 1, LT("変更"), 44, slot + 1, select_ == slot + 1);
    }

    static void DrawSlotNumber(Graphics g, int x, int y, int slot) =>
        apdat_.DrawSeb(g, x, y, apdat_.resComNumber_, AppData.RESCOMNUMBER_SEB_NUMBER19, slot);

    // One hole for a place.

    void Init_type_compe_course_add()
    {
        // With a closed one among them everybody would go home, and nobody would win.
        ary1_ = ListHoles(static hole => hole.Is_compeAvailable());
        // The cursor starts on the hole that fills the place now. If that hole is no longer
        // offered, IndexOf gives -1 and the first row is taken.
        if (ary1_.IsEmpty())
            Pop();
        else if (work_courseAry_[Slot] is { } hole)
            select_ = Math.Max(ary1_.IndexOf(hole), 0);
    }

    /// <returns>-1 when the hole has no place.</returns>
    static int FindSlot(Course hole)
    {
        for (var i = 0; i < CompeSlots; i++)
        {
            // Holes are compared by id, not by object. An empty place yields null here, which does
            // not match.
            if (work_courseAry_[i]?.Get_objId() == hole.Get_objId())
                return i;
        }
        return -1;
    }

    void Update_type_compe_course_add()
    {
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        var hole = (Course)ary1_.Get(select_);
        if (IsConfirmed())
        {
            // A hole is played once: it leaves its old place.
            for (var slot = FindSlot(hole); slot != -1; slot = FindSlot(hole))
                work_courseAry_[slot] = null;
            // Set after the clearing, or the loop would take the new entry out again. With A and B
            // in the first two places, choosing A for the second leaves the first empty and drops
            // B.
            work_courseAry_[Slot] = hole;
            Pop();
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_REMOVE))
        {
            // Takes out the hole under the cursor, wherever it stands, and not the one in Slot. A
            // hole without a place just closes the form.
            if (FindSlot(hole) is var slot and not -1)
                work_courseAry_[slot] = null;
            Pop();
        }
    }

    void Draw_type_compe_course_add(Graphics g)
    {
        DrawHoleWindow(g, LT("コンペ<pic=num19_<0>>コース編集", Slot), LT("コースを選択してください"));
        DrawString_colorAndFontSizeLimit(g, LT("評価"), 181, 45, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 50);
        var size = GetListFontSize<Course>(g, ary1_, static hole => (hole.Get_courseNumberName(), 130));
        foreach (var (i, hole, y) in Rows<Course>(HoleChoiceTop))
        {
            DrawListRow(g, i, 23, y, 183, 18, 21);
            // A hole that already has a place is shown in another colour with the number of that
            // place, since choosing it moves it.
            var slot = FindSlot(hole);
            DrawListText(g, hole.Get_courseNumberName(), 38, y + 3, slot == -1 ? AppData.COLOR_BLACK : nameColor, size);
            Draw_icon(g, 173, y + 1, ICON_FEELING, udat_.Get_compeScoreIconIndex(compeData_.Get_compeScore(hole), false));
            if (slot != -1)
                DrawSlotNumber(g, 26, y + 5, slot);
        }
    }

    /// <summary>A window with a list of holes.</summary>
    void DrawHoleWindow(Graphics g, string title, string foot)
    {
        apdat_.Draw_window(g, 208, 189, 0, title, 0);
        apdat_.Draw_box(g, 21, 60, 219, 187, 0);
        Draw_scrollBar(g, 208, 62, 123, ary1_.Size() - 1, BASE_LISTNUM);
        DrawString_colorAndFontSizeLimit(g, foot, 120, 192, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 194);
    }

    // One more hole at the end. The game fills places instead.

    void Init_type_compe_course_add2()
    {
        // Holes already in the saved list are not offered, so this form cannot add one twice.
        ary1_ = ListHoles(static hole => hole.Is_compeAvailable() && !udat_.compeCourseList_.Contains(hole));
        if (ary1_.IsEmpty())
            Pop();
    }

    void Update_type_compe_course_add2()
    {
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        if (IsConfirmed())
        {
            // Takes effect at once, with no payment and no use of work_courseAry_.
            udat_.compeCourseList_.Add((Course)ary1_.Get(select_));
            Pop(0);
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_type_compe_course_add2(Graphics g)
    {
        DrawHoleWindow(g, LT("コンペコース編集"), LT("コースを選択してください"));
        var size = GetListFontSize<Course>(g, ary1_, static hole => (hole.Get_courseName(), 112));
        foreach (var (i, hole, y) in Rows<Course>(HoleChoiceTop))
        {
            DrawListRow(g, i, 23, y, 183, 18, 21);
            DrawHoleName(g, y, hole, size);
        }
    }

    /// <summary>
    /// The caller measures size for the room it has. In the score list that is 101 pixels: the name
    /// starts at 48 and ends by 149, just before the icon at 150.
    /// </summary>
    static void DrawHoleName(Graphics g, int y, Course hole, int size)
    {
        hole.Draw_courseIcon(g, 27, y + 1, true, true);
        DrawListText(g, hole.Get_courseName(), 48, y + 3, AppData.COLOR_BLACK, size);
    }

    // How well each hole does in one of the hints.

    /// <summary>The hint.</summary>
    int Term => value1_;

    void Init_type_compe_course_score()
    {
        // Holes under construction are left out, but Is_compeAvailable is not asked, as nothing is
        // chosen from this list.
        ary1_ = FindHoles(hole => !hole.Is_creatingCourse());
        text_ = compeData_.Get_termScriptStr(Term, CompeData.DRAW_TERMSTR_TYPE_TOP);
        if (ary1_.IsEmpty())
            Pop();
    }

    void Update_type_compe_course_score()
    {
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        if (IsConfirmed() || apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_type_compe_course_score(Graphics g)
    {
        DrawHoleWindow(g, LT(CompeData.COMPE_STR_HIGHSCORETERM), LT("評価の高いコースを選択しましょう"));
        var headSize = Get_strFitLen_fontSize(g, text_, 12, 80, 7);
        // The icon stands 18 pixels before the right-aligned text: a text 60 wide starts at 150,
        // and its icon is at 132.
        compeData_.Draw_termScriptIcon(g, 192 - Get_strLen(g, text_, headSize), 43, Term);
        DrawListText(g, text_, 210, 45, AppData.COLOR_BLUE, headSize, Graphics.ANCHOR_RIGHT);
        var size = GetListFontSize<Course>(g, ary1_, static hole => (hole.Get_courseName(), 101));
        foreach (var (i, hole, y) in Rows<Course>(HoleChoiceTop))
        {
            DrawListRow(g, i, 23, y, 183, 18, 21);
            DrawHoleName(g, y, hole, size);
            // Icon and number rate the hole for this one hint, whereas the list for a place shows
            // the rating for the whole competition.
            Draw_icon(g, 150, y + 1, ICON_FEELING, compeData_.Get_compe_iconIndex(Term, hole));
            apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER02, compeData_.Get_compe_score(Term, hole), 203, y + 5, 0, 0, Graphics.ANCHOR_RIGHT);
        }
    }
}
