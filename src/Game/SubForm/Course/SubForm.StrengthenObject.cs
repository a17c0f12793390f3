/*
 * Shows one object of a hole with its gain at the next level, takes the payment, raises the level
 * and then shows what the hole has become. The detail form pages through the same objects as the
 * list and starts at the row handed over in tenantData_. It shares the static table
 * COURSEDEVEL_RESULTARY with the result form: Init fills the row before, Strengthen fills the rows
 * after and gain, and closing the result moves after into before. The hole's values must therefore
 * be stored before the level rises and again once they are worked out anew.
 */
namespace form;

// One kind of thing on a hole becomes stronger. The player sees first what the hole gains, then the report, and is back here for
// the next step.
partial class SubForm
{
    public const int TYPE_COURSE_DEVEL_INFO2 = 59;
    public const int TYPE_COURSE_DEVEL_RESULT_COURSE = 60;

    /// <summary>
    /// Indexed by row and then by course parameter id, so ids must stay within 0 to 2. Being
    /// static, it carries the numbers from the detail form to the result form.
    /// </summary>
    static int[][] COURSEDEVEL_RESULTARY;

    // Rows of the table that the result shows, each with price, scenery and difficulty.
    const int HoleBefore = 0, HoleAfter = 1, HoleGain = 2;

    TenantData ShownObject => (TenantData)ary1_.Get(page_);

    void Init_type_courseDevelInfo2()
    {
        COURSEDEVEL_RESULTARY ??= [new int[3], new int[3], new int[3]];
        // This is the starting point for the gain, so it has to be taken before any level is
        // raised.
        StoreHoleValues(HoleBefore);
        ary1_ = ListObjects(course_);
        // IndexOf gives -1 for a row that is not in the list; the first page is shown then.
        page_ = Math.Max(ary1_.IndexOf(tenantData_), 0);
        // Update takes the page modulo the size of the list, which needs at least one object.
        if (ary1_.IsEmpty())
            Pop();
    }

    void StoreHoleValues(int row)
    {
        foreach (var id in Course.COURSEPARAM_ARY)
            COURSEDEVEL_RESULTARY[row][id] = course_.Get_courseParam(id);
    }

    void Update_type_courseDevelInfo2()
    {
        // Adding the size keeps the sum from going below zero when stepping back: with 5 objects,
        // page 0 and step -1 give 4, and page 4 and step 1 give 0.
        page_ = (page_ + ary1_.Size() + GetPageStep()) % ary1_.Size();
        if (IsConfirmed())
        {
            // With isPaid true the payment is part of this check, so the level rises just when it
            // has succeeded.
            if (CanStrengthen(ShownObject, isPaid: true))
                Strengthen(ShownObject);
        }
        else
            LeaveStrengthening(ShownObject);
    }

    void Strengthen(TenantData row)
    {
        // The level comes first, as the calls below work the hole out anew from it. It counts for
        // the object's kind on this hole, so all its tiles gain together.
        course_.tenantDataLv_[row.id_]++;
        course_.Update_courseParam();
        course_.Cal_attributeList();
        course_.Set_attributeInfo();
        // Read any earlier, the values would still be the old ones and the gain would be lost.
        // Before 120 and after 135 leave 15 in the gain row.
        StoreHoleValues(HoleAfter);
        foreach (var id in Course.COURSEPARAM_ARY)
            COURSEDEVEL_RESULTARY[HoleGain][id] = COURSEDEVEL_RESULTARY[HoleAfter][id] - COURSEDEVEL_RESULTARY[HoleBefore][id];
        // The result goes below the report, so the player reads the report first and finds the
        // result when it closes.
        Push(new SubForm(TYPE_COURSE_DEVEL_RESULT_COURSE) { course_ = course_ });
        Push(new SubForm(TYPE_REPORT) { reportId_ = REPORTID_COURSE_DEVEL, tenantData_ = row, course_ = course_ });
        udat_.Count_testLogParam(UserData.TESTLOG_57_COURSE_STREN_NUM, 1);
        result_ = 0;
    }

    void Draw_type_courseDevelInfo2(Graphics g)
    {
        if (ary1_.IsEmpty())
            return;
        // Centres a square of 240 and moves it 7 down: a view of 320 by 240 gives the origin 40,
        // 7. The return for an empty list stands before this, so each push meets its PopOrigin.
        g.PushOrigin((view_.GetGameWidth() - 240) / 2, (view_.GetGameHeight() - 240) / 2 + 7, false);
        var row = ShownObject;
        var title = LT("<0>を強化", row.Get_name(true));
        apdat_.Draw_window(g, 208, 218, 0, title, 0);
        // A single object has no other page to turn to.
        if (ary1_.Size() > 1)
            Draw_titleBarArrow(g, 208, 218, title);
        Draw_tenantItemTop(g, 30, 27, type_, frame2_, null, row, 0, null);
        DrawLevelStep(g, row, 96);
        apdat_.Draw_box(g, 36, 111, 204, 184, 0);

        var level = GetObjectLevel(row);
        foreach (var id in Course.COURSEPARAM_ARY)
        {
            var value = Course.Get_xlsCourseParam(id, row.id_, level, true);
            // There is no level above the top one to look up, so the gain is 0 there and
            // DrawStrengthenedValue leaves it out.
            var gain = IsAtTopLevel(row) ? 0 : Course.Get_xlsCourseParam(id, row.id_, level + 1, true) - value;
            // Rows lie 15 apart, so id 2 is drawn at 146. For the 2_2 pattern the gain is
            // multiplied by 4: 10 now and 12 at the next level show a gain of 8.
            DrawStrengthenedValue(g, 116 + 15 * id, id, value, gain * (row.mapchipPattern_ == TenantData.MAPCHIPPATTERN_2_2 ? 4 : 1));
        }
        g.FillRect(38, 163, 164, 1, cellMarkColor);
        DrawString_colorAndFontSizeLimit(g, LT("強化費用"), 42, 167, AppData.COLOR_RED, 12, Graphics.ANCHOR_LEFT, 90);
        if (IsAtTopLevel(row))
            Draw_strMax(g, 178, 170);
        else
            DrawStrengtheningCost(g, 200, 169, row);
        Draw_systemButton_one(g, 120, 188, LT("強化する"), 87, AppData.RESGOLFCOM_IMG_BUTTON01, true);
        g.PopOrigin();
    }

    /// <summary>From this level to the next, on so many tiles.</summary>
    void DrawLevelStep(Graphics g, TenantData row, int y)
    {
        g.FillRect(30, y, 180, 13, headingColor);
        var level = GetObjectLevel(row);
        DrawLevel(36, level);
        // At the top level the sign stands in for both the arrow and the next level.
        if (IsAtTopLevel(row))
            Draw_strMax(g, 72, y + 4);
        else
        {
            Draw_arrowAnime(g, 72, y + 3, frame_, Graphics.ANCHOR_LEFT);
            DrawLevel(100, level + 1);
        }
        // Counts tiles that hold the base piece in its own layer. Other pieces of an object differ
        // from it and add nothing, so an object spread over several tiles is not counted once for
        // each of them.
        var (piece, tiles) = (row.Get_buildBaseMapchipData(), 0);
        foreach (var tile in course_.mapchipList_)
            tiles += tile.Get_mapchipData(piece.layerId_) == piece ? 1 : 0;
        Draw_icon(g, 166, y - 2, ICON_TENANTINFO, row.icon_);
        apdat_.Draw_multiValue(g, 204, y + 3, tiles, AppData.RESCOMNUMBER_SEB_NUMBER03, AppData.NUMF_MULTI, 0, Graphics.ANCHOR_RIGHT);

        void DrawLevel(int x, int value)
        {
            Draw_strLv(g, x, y + 3, false);
            apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, value, x + 15, y + 3);
        }
    }

    /// <param name="gain">Only shown when there is one.</param>
    static void DrawStrengthenedValue(Graphics g, int y, int id, int value, int gain)
    {
        // Right edges of the two columns; numbers grow to the left from them.
        const int Right = 152, GainRight = 200;
        DrawGolfSeb(g, 40, y, AppData.RESGOLFCOM_SEB_ICON_COURSEPARAM, id);
        DrawString_colorAndFontSizeLimit(g, LT(Course.COURSEPARAM_NAME[id]), 58, y + 2, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 60);
        // Income is drawn as money, the other parameters as plain numbers; the gain below makes
        // the same choice.
        if (id == Course.COURSEPARAM_INCOME)
            apdat_.Draw_money(g, Right, y + 3, value, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_RIGHT, 0);
        else
            apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER02, value, Right, y + 3, 0, 0, Graphics.ANCHOR_RIGHT);
        if (gain == 0)
            return;
        if (id == Course.COURSEPARAM_INCOME)
            apdat_.Draw_plusMoney(g, GainRight, y + 3, gain, AppData.RESCOMNUMBER_SEB_NUMBER03, Graphics.ANCHOR_RIGHT, 0);
        else
            apdat_.Draw_plusValue(g, GainRight, y + 3, gain, AppData.RESCOMNUMBER_SEB_NUMBER03, Graphics.ANCHOR_RIGHT, 0, AppData.NUMF_PLUS);
    }

    /// <summary>
    /// The table is made only if there is none yet. A new one here would wipe the numbers that
    /// Strengthen has just stored.
    /// </summary>
    void Init_type_courseDevelResultCourse() => COURSEDEVEL_RESULTARY ??= [new int[3], new int[3], new int[3]];

    void Update_type_courseDevelResultCourse()
    {
        // Both ways out pass through the copy. After a rise from 120 to 135, a further one to 150
        // then shows 15 and not 30.
        if (IsConfirmed() || apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            // The next step compares with what is reached now.
            COURSEDEVEL_RESULTARY[HoleAfter].CopyTo(COURSEDEVEL_RESULTARY[HoleBefore], 0);
            Pop(0);
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_ATTRIBUTE))
            Push(new SubForm(TYPE_COURSE_ATTRIBUTELIST) { course_ = course_ });
    }

    void Draw_type_courseDevelResultCourse(Graphics g)
    {
        g.PushOrigin((view_.GetGameWidth() - 240) / 2, (view_.GetGameHeight() - 240) / 2 + 7, false);
        apdat_.Draw_window(g, 208, 218, 0, course_.Get_courseNumberName(), 0);
        var stage = apdat_.resEvent_.img[AppData.RESEVENT_IMG_EVENT_HAPPY];
        g.FillRect(29, 26, stage.width_ + 2, stage.height_ + 2, stageEdgeColor);
        g.DrawImage(stage, 30, 27);
        DrawHoleMap(g, course_, 74, 34);
        // Three frames for each pose: frames 0 to 2 give 0, frames 3 to 5 give 1. Both figures
        // share it and clap in time.
        var step = frame2_ % 6 / 3;
        DrawHostFigure(g, 54, 101, WINDOWCHARAID_SECRETARY, WINDOWCHARA_SEB_APPLAUSE, 1, step);
        DrawHostFigure(g, 186, 101, WINDOWCHARAID_PRESIDENT, WINDOWCHARA_SEB_APPLAUSE, 2, step);
        apdat_.Draw_box(g, 36, 111, 204, 184, 0);
        // Values of the whole hole come from the table, whereas the detail form shows those of one
        // object. An unchanged parameter has gain 0 and shows its value alone.
        foreach (var id in Course.COURSEPARAM_ARY)
            DrawStrengthenedValue(g, 116 + 15 * id, id, COURSEDEVEL_RESULTARY[HoleAfter][id], COURSEDEVEL_RESULTARY[HoleGain][id]);
        g.FillRect(38, 163, 164, 1, cellMarkColor);
        DrawString_colorAndFontSizeLimit(g, LT("コースの能力がアップ！"), 120, 167, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 160);
        Draw_systemButton_one(g, 120, 188, LT("了解"), 87, AppData.RESGOLFCOM_IMG_BUTTON01, true);
        g.PopOrigin();
        AddConfirmTouch();
    }
}
