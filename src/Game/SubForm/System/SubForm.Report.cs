/*
 * Shows one of several report windows and closes it on a tap. Whoever opens it sets reportId_ and
 * the data that report reads; the same number then picks title, picture and text in separate
 * places, so a new report has to be added to each. Update_type_report plays the sound, holds back
 * early taps and pays the bonus for a new circle. Draw_type_report paints the background and calls
 * the title, picture and text methods in turn. Sound, waiting time and poses all run on frame_.
 */
namespace form;

// A small window that tells what has just become better: a strengthened hole, a circle, a rank, a privilege.
partial class SubForm
{
    public const int TYPE_REPORT = 49;

    // What it tells of. Tables hold these numbers.
    public const int REPORTID_MAGICPOT_WEAPON = 0;
    public const int REPORTID_COURSE_DEVEL = 1;
    public const int REPORTID_GROUPLVUP_CHARA = 2;
    public const int REPORTID_OPENTOURNAMENT_LVUP = 3;
    public const int REPORTID_TACTICVALUE1 = 4;
    /// <summary>
    /// In this window it differs from TACTICVALUE1 only by its title.
    /// </summary>
    public const int REPORTID_TACTICVALUE2 = 5;
    /// <summary>
    /// Covers two cases: groupData_.Is_associationData() decides whether the window speaks of the
    /// open tournament or of a circle with members.
    /// </summary>
    public const int REPORTID_GROUP_CREATE = 6;
    public const int REPORTID_CART_GET = 7;
    /// <summary>
    /// One more than the highest id, and the number of entries in reportTitles.
    /// </summary>
    public const int REPORTID_MAX = 8;

    /// <summary>
    /// Decides which fields must be set before the form runs: tenantData_ and course_ for
    /// COURSE_DEVEL, charaData_ for GROUPLVUP_CHARA and CART_GET, compeData_ for
    /// OPENTOURNAMENT_LVUP, charaData_ and course_ for both TACTICVALUE reports, groupData_ for
    /// GROUP_CREATE.
    /// </summary>
    public int reportId_;

    /// <summary>Hearts for a new circle.</summary>
    const int REPORT_GROUPCREATE_BONUS_SATISFY = 30;

    const int ReportFloor = 153;

    /// <summary>
    /// Indexed by reportId_, so the order must follow the REPORTID numbers.
    /// </summary>
    static readonly string[] reportTitles = ["", "コース強化", "ｸﾞﾙｰﾌﾟLvｱｯﾌﾟ", "ｸﾞﾙｰﾌﾟLvｱｯﾌﾟ", "攻略50%突破", "攻略100%達成", "新ｸﾞﾙｰﾌﾟ", "会員特典"];

    void Update_type_report()
    {
        // Taps in frames 1 to 9 are ignored, so one meant for the screen before doesn't close the
        // window unread.
        const int LeastTime = 10;
        if (frame_ == 1)
            apdat_.PlaySe(AppData.RESSOUND_SND_SE_LVUP);
        if (frame_ < LeastTime || !IsConfirmed())
            return;
        // Paid in the same update as Pop, so it is given once. An association circle gets no
        // bonus, and its text promises none.
        if (reportId_ == REPORTID_GROUP_CREATE && !groupData_.Is_associationData())
            udat_.Add_researchPoint(UserData.RESEARCHP_SATISFY, REPORT_GROUPCREATE_BONUS_SATISFY);
        Pop();
    }

    void Draw_type_report(Graphics g)
    {
        apdat_.Draw_window(g, 208, 106, 0, null, AppData.DRAWWINDOWFLAG_TITLEBAR_NOTDRAW);
        apdat_.Draw_box(g, 21, 93, 219, 167, 0);
        // The backdrop must come before the figures, or it would cover them.
        g.DrawImage(apdat_.resEvent_.img[AppData.RESEVENT_IMG_PRESENTBACK01], 25, 97);
        DrawReportTitle(g, LT(reportTitles[reportId_]));
        DrawReportPicture(g);
        DrawReportText(g);
        Draw_btmCursor(g, 204, 154, frame_);
        AddConfirmTouch();
    }

    static void DrawReportTitle(Graphics g, string title)
    {
        var mark = apdat_.resQuillonCom_.img[AppData.RESQUILLONCOM_IMG_TITLE_ORNAMENT];
        // The size that was really used comes back, and the title has to be measured with it to
        // place the ornaments.
        var size = DrawString_colorAndFontSizeLimit(g, title, 120, 76, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 133);
        var length = Get_strLen(g, title, size);
        // The 6 leaves a gap of 3 on each side. With a title 60 wide and a mark 10 wide the span
        // is 86: left mark from 77 to 87, title from 90 to 150, right mark from 153 to 163.
        g.DrawImage(mark, 120 - (length + 2 * mark.width_ + 6) / 2, 76);
        g.DrawImage(mark, 120 + (length + 2 * mark.width_ + 6) / 2 - mark.width_, 76);
    }

    void DrawReportPicture(Graphics g)
    {
        // frame_ % 12 / 6 is 0 for six frames and 1 for the next six: frame 8 gives 1, frame 14
        // gives 0. The applause below uses % 6 / 3 and so changes twice as fast.
        if (reportId_ is REPORTID_MAGICPOT_WEAPON or REPORTID_COURSE_DEVEL or REPORTID_OPENTOURNAMENT_LVUP)
            DrawQuillonSeb(g, 58, 120, AppData.RESQUILLONCOM_SEB_LEVELUP01, frame_ % 12 / 6);
        switch (reportId_)
        {
            case REPORTID_COURSE_DEVEL:
                DrawReporter(g, WINDOWCHARAID_SECRETARY, WINDOWCHARA_SEB_APPLAUSE, 48, frame_ % 6 / 3);
                DrawReporter(g, WINDOWCHARAID_PRESIDENT, WINDOWCHARA_SEB_APPLAUSE, 68, frame_ % 6 / 3);
                break;
            case REPORTID_OPENTOURNAMENT_LVUP:
                DrawReporter(g, WINDOWCHARAID_ASSOCIATION, WINDOWCHARA_SEB_CHEER, 58, frame_ % 12 / 6);
                break;
            case REPORTID_GROUPLVUP_CHARA or REPORTID_TACTICVALUE1 or REPORTID_TACTICVALUE2:
                DrawReportGuest(g, charaData_, 58);
                if (reportId_ == REPORTID_GROUPLVUP_CHARA)
                    Draw_newMark_big(g, 41, 103, frame_);
                else
                    apdat_.Draw_fukidashi(g, LT("やったね!"), 58, 102);
                break;
            case REPORTID_GROUP_CREATE:
                DrawNewCircle(g);
                break;
            case REPORTID_CART_GET:
                DrawRider(g);
                break;
        }
    }

    /// <summary>
    /// The shadow is drawn first so that the figure stands on top of it.
    /// </summary>
    static void DrawReporter(Graphics g, int id, int pose, int x, int step)
    {
        Character2.Draw_charaShadow_insert(g, x, ReportFloor, false, 0);
        Draw_windowCharaFrame(g, id, pose, 1, step, x, ReportFloor, 0);
    }

    void DrawReportGuest(Graphics g, CharacterData guest, int x)
    {
        Character2.Draw_charaShadow_insert(g, x, ReportFloor, false, 0);
        DrawGuestPose(g, x, ReportFloor, guest, Character2.SEB_H_CHEER, frame_ % 12 / 6, 1);
    }

    void DrawNewCircle(Graphics g)
    {
        if (groupData_.Is_associationData())
        {
            DrawReporter(g, WINDOWCHARAID_ASSOCIATION, WINDOWCHARA_SEB_CHEER, 57, frame_ % 12 / 6);
            apdat_.Draw_fukidashi(g, LT("よろしく!"), 57, 101);
            return;
        }
        var members = groupData_.Get_findCharaDataList(true);
        // No more than three members are shown; an empty list draws nobody and no speech bubble.
        var count = Math.Min(members.Size(), 3);
        var left = count < 3 ? 66 : 74;
        // Each further member stands 17 to the left: three are at 74, 57 and 40, two at 66 and 49.
        for (var i = 0; i < count; i++)
            DrawReportGuest(g, members.Get(i), left - 17 * i);
        // The bubble belongs to the second member, so a circle of one gets none.
        if (count > 1)
            apdat_.Draw_fukidashi(g, LT("よろしく!"), left - 17, 101);
    }

    void DrawRider(Graphics g)
    {
        Draw_strGet(g, 46, 106, frame_);
        // The cart is drawn twice, with the first flag false before the rider and true after,
        // which puts the rider between its two layers.
        Character2.Draw_cart_insert(g, 55, 148, 1, frame_, false, false, 0);
        // The offset is taken from the same frame_ as the cart, so the rider moves along with it.
        DrawGuestPose(g, 55, 148 + Character2.Get_cart_oy(frame_), charaData_, Character2.SEB_H_HAVEWALK1, 0, 1);
        Character2.Draw_cart_insert(g, 55, 148, 1, frame_, true, false, 0);
    }

    void DrawReportText(Graphics g)
    {
        var blue = AppData.COLOR_TAG_BLUE;
        switch (reportId_)
        {
            case REPORTID_COURSE_DEVEL:
                DrawReportLine(g, LT("<0>が", tenantData_.Get_name(true)), 157, 111, 12, 114);
                DrawReportLevel(g, course_.tenantDataLv_[tenantData_.id_]);
                break;
            case REPORTID_GROUPLVUP_CHARA:
                DrawReportLine(g, LT("<0>が", charaData_.xls_name_), 157, 111, 11, 104);
                DrawReportLine(g, LT("訪れるようになりました!!"), 155, 136, 11, 120);
                break;
            case REPORTID_OPENTOURNAMENT_LVUP:
                DrawReportLine(g, LT("<0>オープン大会</co>のランクが", blue), 157, 111, 11, 104);
                DrawReportLine(g, LT("<pic=ran<0>>になりました!!", compeData_.Get_openTournamentRank()), 155, 136, 11, 120);
                break;
            case REPORTID_TACTICVALUE1 or REPORTID_TACTICVALUE2:
                DrawReportLine(g, LT("<0>の", charaData_.xls_name_), 157, 104, 11, 104);
                DrawReportLine(g, LT("「<0><1></co>」の", $"{blue}\t{course_.Get_courseName()}"), 155, 122, 11, 120);
                DrawReportFee(g);
                break;
            // Has to stay above the plain GROUP_CREATE case, which would take the association too.
            case REPORTID_GROUP_CREATE when groupData_.Is_associationData():
                DrawReportLine(g, LT("<0>オープン大会に</co>", blue), 157, 111, 11, 104);
                DrawReportLine(g, LT("参加可能になりました!!"), 155, 136, 11, 120);
                break;
            case REPORTID_GROUP_CREATE:
                DrawReportLine(g, LT("<0><1></co>が", $"{blue}\t{groupData_.name_}"), 157, 104, 11, 104);
                DrawReportLine(g, LT("誕生しました!!"), 158, 121, 11, 120);
                // Uses the constant that Update_type_report pays out, so text and bonus stay
                // equal.
                DrawReportLine(g, LT("<pic=goo0><0> <1><2></co>GET!",
                    $"{UserData.RESEARCHP_NAME[UserData.RESEARCHP_SATISFY]}\t{blue}\t{REPORT_GROUPCREATE_BONUS_SATISFY}"), 155, 141, 11, 120);
                break;
            case REPORTID_CART_GET:
                DrawReportLine(g, LT("<0>カート</co>に", blue), 157, 111, 11, 104);
                DrawReportLine(g, LT("乗車可能になりました!!"), 155, 136, 11, 120);
                break;
        }
    }

    /// <summary>
    /// Picks a font size that fits limit, starting from size, and centres the text on x. A row
    /// counts as 12 high, so size 8 moves down by (12 - 8) / 2 = 2, while 11 stays put because the
    /// division drops the half.
    /// </summary>
    static void DrawReportLine(Graphics g, string text, int x, int y, int size, int limit)
    {
        var fitting = Get_strFitLen_fontSize_pic(g, text, size, limit, 7);
        DrawString2_colorAndFontSize(g, text, x, y + (12 - fitting) / 2, AppData.COLOR_BLACK, fitting, Graphics.ANCHOR_CENTER);
    }

    static void DrawReportLevel(Graphics g, int level)
    {
        var (text, digits) = (LT("になりました!"), 8 * AppData.GetFig(level));
        // Each digit takes 8 and the text gets the rest of 96: level 12 leaves 96 - 16 = 80.
        var size = Get_strFitLen_fontSize(g, text, 12, 96 - digits, 7);
        // The 20 covers the level mark and a gap of 2 before the text. For level 12 and a text 60
        // wide, half is 48: mark at 109, digits from 127 to 143, text from 145 to 205.
        var half = (digits + Get_strLen(g, text, size) + 20) / 2;
        Draw_strLv(g, 157 - half, 136, false);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER03, level, 175 - half, 137);
        DrawString_colorAndFontSize(g, text, 157 + half, 136 + (12 - size) / 2, AppData.COLOR_BLACK, size, Graphics.ANCHOR_RIGHT);
    }

    static void DrawReportFee(Graphics g)
    {
        const int Fee = 50;
        var (name, up) = (LT("利用料金"), LT("ｱｯﾌﾟ!"));
        // Both words are measured together so that they share one size, which is held to 11 even
        // where 12 would fit.
        var size = Math.Min(Get_strFitLen_fontSize(g, name + up, 12, 98, 7), 11);
        var length = Get_strLen(g, name, size);
        // 16 + 12 keeps 28 free between the words for the amount. With words 44 and 30 wide, half
        // is 51: the first runs from 106 to 150, the amount starts at 152 and the second runs from
        // 178 to 208.
        var half = (16 + length + Get_strLen(g, up, size) + 12) / 2;
        // Subtracting the size keeps the lower edge at 151 when the words shrink.
        DrawString_colorAndFontSize(g, name, 157 - half, 151 - size, AppData.COLOR_BLACK, size, Graphics.ANCHOR_LEFT);
        DrawString_colorAndFontSize(g, up, 157 + half, 151 - size, AppData.COLOR_BLACK, size, Graphics.ANCHOR_RIGHT);
        apdat_.Draw_money(g, 157 + length - half + 2, 140, Fee, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_LEFT, 0);
    }
}
