/*
 * Draws the first report of bonusReportList_ as a small window and leaves the report unchanged.
 * Draw_bonusReport gets the slide from the report's tick count, which Update_bonusReport raises,
 * and hands over to DrawHoleNews or DrawGuestNews by type. All parts are placed from the window's
 * corner, so they slide along with it. The only thing kept from one picture to the next is
 * lastNeed_, a cut text.
 */
namespace game;

partial class UserData
{
    /// <summary>
    /// The width is also the distance of the slide, and half of it centres the texts.
    /// </summary>
    public const int BONUSREPORT_WINDOW_W = 112;
    public const int BONUSREPORT_WINDOW_H = 74;

    // Rows of the window.
    const int NewsTitleY = 6;
    const int NewsRow1 = 33;
    /// <summary>
    /// A face is 16 high, so rows 18 apart leave a gap of 2.
    /// </summary>
    const int NewsRow2 = NewsRow1 + 18;

    static readonly int COLOR_BROWN = Graphics.GetColorOfRGB(143, 122, 81), COLOR_DARK = Graphics.GetColorOfRGB(80, 62, 62);
    static readonly int COLOR_YELLOW = Graphics.GetColorOfRGB(255, 255, 0);

    /// <summary>By member's card, also as the text about it takes them.</summary>
    static readonly (string Number, string Argument)[] neededSatisfaction = Array.ConvertAll(CharacterData.MEMBERCARD_NEEDSATISFY, need => ($"{need}", $"\t{need}"));

    public void Draw_bonusReport(Graphics g)
    {
        // Without news there is no first element to ask for.
        if (bonusReportList_.IsEmpty())
            return;
        var report = bonusReportList_.FirstElement();
        var time = report[BONUSREPORT_IDX_CNT];
        // At tick 0 the window is 112 to the left, from 10 to 70 it is in place, and at 80 it is
        // 112 to the left again, when Update_bonusReport removes it.
        var slide = time < BONUSREPORT_ANIMETIME_EFFECT
            ? GameUtil.RateConvert(time, 0, BONUSREPORT_ANIMETIME_FADEIN, -BONUSREPORT_WINDOW_W, 0, true)
            : GameUtil.RateConvert(time, BONUSREPORT_ANIMETIME_EFFECT, BONUSREPORT_ANIMETIME_FADEOUT, 0, -BONUSREPORT_WINDOW_W, true);
        var (x, y) = (GameView.GetInstance().GetBezellessSafeArea().Left + slide, GameForm.VIEW_Y + 39);
        // The guest is looked up only for news about guests; the news about a hole reads
        // BONUSREPORT_IDX_DATAID itself, and only if it needs a face.
        if (report[BONUSREPORT_IDX_TYPE] == BONUSREPORTTYPE_COMPEEVENT_COURSESCORE)
            DrawHoleNews(g, x, y, report);
        else
            DrawGuestNews(g, x, y, report, apdat_.characterData_[report[BONUSREPORT_IDX_DATAID]]);
        // Begins at the tick at which Update_bonusReport plays the sound. Each picture stays 3
        // ticks; the tenth tick would give 9 / 3 = 3, so Math.Min holds it at 2, the last one.
        if (time is >= BONUSREPORT_ANIMETIME_WAIT and < BONUSREPORT_ANIMETIME_WAIT + 10)
            apdat_.DrawSeb(g, x + BONUSREPORT_WINDOW_W / 2, y + NewsRow2, apdat_.resEffect_, AppData.RESEFFECT_SEB_DROPITEM,
                Math.Min((time - BONUSREPORT_ANIMETIME_WAIT) / 3, 2));
    }

    /// <summary>What a hole is worth in the running competition.</summary>
    void DrawHoleNews(Graphics g, int x, int y, int[] report)
    {
        var pack = apdat_.resGolfCom_;
        g.DrawImage(pack.img[AppData.RESGOLFCOM_IMG_BONUSREPORT_COMPE], x, y);
        g.DrawImage(pack.img[AppData.RESGOLFCOM_IMG_BONUSREPORT_STRIP], x + 2, y + 1);
        SubForm.DrawString_colorAndFontSizeLimit(g, Language.LT("ｺｰｽ評価"), x + BONUSREPORT_WINDOW_W / 2, y + 3, COLOR_YELLOW, 10, Graphics.ANCHOR_CENTER, 100);
        DrawHost(g, x + 5, y + 18, report);
        // The report keeps the id of the hole and not the hole itself. If none is found, icon and
        // name stay out and the score is still drawn.
        if (Course.Get_course_fromObjId(report[BONUSREPORT_IDX_VALUE2]) is { } hole)
        {
            hole.Draw_courseIcon(g, x + 5, y + 37, true, true);
            DrawName(g, hole.Get_courseName(), x + 24, y + 39, COLOR_DARK, 84);
        }
        Draw_courseScore(g, x + BONUSREPORT_WINDOW_W / 2, y + 55, report[BONUSREPORT_IDX_VALUE3], 0, Graphics.ANCHOR_CENTER);
    }

    /// <summary>
    /// BONUSREPORT_IDX_VALUE1 is a row of groupData_. An association has a face of its own; for
    /// others the guest in BONUSREPORT_IDX_DATAID lends his. The name is the group's in both cases.
    /// </summary>
    void DrawHost(Graphics g, int x, int y, int[] report)
    {
        var circle = apdat_.groupData_[report[BONUSREPORT_IDX_VALUE1]];
        if (circle.Is_associationData())
            SubForm.DrawCircleFace(g, x, y, circle, true);
        else
            DrawFace(g, x, y, apdat_.characterData_[report[BONUSREPORT_IDX_DATAID]]);
        DrawName(g, circle.name_, x + 19, y + 2, COLOR_BROWN, 84);
    }

    /// <summary>
    /// The picture is 14 wide on a ground of 16, which leaves a rim of 1 all around.
    /// </summary>
    static void DrawFace(Graphics g, int x, int y, CharacterData guest)
    {
        SubForm.Draw_charaBackRect(g, x, y, 16, 16);
        SubForm.Draw_charaIcon2(g, x + 1, y + 1, guest, AppData.DIRECT_RIGHT, 14, 14);
    }

    static void DrawName(Graphics g, string name, int x, int y, int color, int width) =>
        SubForm.DrawString_colorAndFontSizeLimit(g, name, x, y, color, 12, Graphics.ANCHOR_LEFT, width);

    static void DrawGuestNews(Graphics g, int x, int y, int[] report, CharacterData guest)
    {
        // The meaning of the value depends on the type: the rank reached, the member's card whose
        // need was met, or the card that is now given.
        var (type, value) = (report[BONUSREPORT_IDX_TYPE], report[BONUSREPORT_IDX_VALUE2]);
        g.DrawImage(apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_BONUSREPORT_GUEST], x, y);
        if (type == BONUSREPORTTYPE_GUEST_RANKUP)
        {
            DrawFace(g, x + 5, y + NewsTitleY, guest);
            DrawName(g, guest.Get_name(), x + 24, y + NewsTitleY + 2, AppData.COLOR_WHITE, 84);
            DrawRank(g, x + 5, y + NewsRow1, value);
            // The event shown is the one that belongs to this very rank; without one the points
            // are shown.
            DrawGain(g, x + 5, y + NewsRow2, guest.Get_charaGolParamRankUpEvent(value) != null);
            return;
        }
        DrawFace(g, x + 5, y + NewsRow1, guest);
        DrawName(g, guest.Get_name(), x + 24, y + NewsRow1 + 2, COLOR_DARK, 84);
        if (type == BONUSREPORTTYPE_GUEST_MEMBERCARD)
        {
            // The pictures begin with card 1, so card 2 has picture 1, while neededSatisfaction is
            // read with the card's number itself. The value must therefore be at least 1.
            apdat_.DrawSeb(g, x + 5, y + NewsTitleY, apdat_.resGolfCom_, AppData.RESGOLFCOM_SEB_ICON_MEMBERCARD01, value - 1);
            DrawNeed(g, neededSatisfaction[value], x + 24, y + NewsTitleY + 2);
            DrawGain(g, x + 5, y + NewsRow2, false);
            return;
        }
        // Reached by a cleared request, since the other two types of guest news have returned
        // above.
        SubForm.DrawString_colorAndFontSizeLimit(g, Language.LT("要望クリア!"), x + BONUSREPORT_WINDOW_W / 2, y + NewsTitleY + 2, AppData.COLOR_WHITE, 12,
            Graphics.ANCHOR_CENTER, 100);
        var card = Language.LT("<0>GET!", CharacterData.MEMBERCARD_NAME[value]);
        SubForm.DrawString_colorAndFontSizeLimit(g, card, x + BONUSREPORT_WINDOW_W / 2, y + NewsRow2 + 2, COLOR_DARK, 12, Graphics.ANCHOR_CENTER, 100);
    }

    /// <summary>What stands before the number in the last text about it, which is drawn in many pictures.</summary>
    static (string Text, string Start) lastNeed_;

    /// <summary>The number is blue, which needs a white rim on green.</summary>
    static void DrawNeed(Graphics g, (string Number, string Argument) need, int x, int y)
    {
        // The argument begins with a tab, so the first placeholder stays empty and the second gets
        // the number. With 30 the text becomes 満足度30突破! once the colour tag is gone.
        var text = AppData.Get_removeColorTagStr(Language.LT("満足度<0><1></co>突破!", need.Argument));
        // The start is cut again only when the text changes, not for each picture. A translation
        // has to keep the second placeholder, as IndexOf must find the number.
        if (lastNeed_.Text != text)
            lastNeed_ = (text, text[..text.IndexOf(need.Number)]);
        // The whole text is drawn in white first, and the number then goes over its own place. For
        // that the start is measured in the size that was really used, and a smaller size moves
        // the number down: size 10 by (12 - 10) / 2 = 1.
        var size = SubForm.DrawString_colorAndFontSizeLimit(g, text, x, y, AppData.COLOR_WHITE, 12, Graphics.ANCHOR_LEFT, 84);
        SubForm.DrawStringBold_colorAndFontSize(g, need.Number, x + SubForm.Get_strLen(g, lastNeed_.Start, size), y + (12 - size) / 2,
            AppData.COLOR_BLUE, AppData.COLOR_WHITE, size, Graphics.ANCHOR_LEFT);
    }

    static void DrawRank(Graphics g, int x, int y, int rank)
    {
        // The limit of 54 keeps the word clear of the picture at 56, however long a translation
        // is.
        DrawName(g, Language.LT("うでまえ"), x, y + 2, COLOR_DARK, 54);
        apdat_.DrawSeb(g, x + 56, y + 4, apdat_.resQuillonCom_, AppData.RESQUILLONCOM_SEB_ICON_RANK, rank);
        SubForm.Draw_icon(g, x + 66, y + 1, SubForm.ICON_RANK, rank);
    }

    /// <param name="isEvent">The guest has something to tell; else the resort gains heart points.</param>
    static void DrawGain(Graphics g, int x, int y, bool isEvent)
    {
        if (isEvent)
        {
            apdat_.DrawSeb(g, x + 40, y, apdat_.resCom_, AppData.RESCOM_SEB_ICON_EVENT, 0);
        }
        else
        {
            // The amount is the constant that FollowUpRank and FollowUpCard add, so window and
            // gain change together.
            SubForm.Draw_icon(g, x + 24, y, SubForm.ICON_RESEARCHP, RESEARCHP_SATISFY);
            apdat_.Draw_plusValue(g, x + 42, y + 4, GoodNewsPoints, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_LEFT, 0, AppData.NUMF_PLUS);
        }
        g.DrawImage(apdat_.resQuillonCom_.img[AppData.RESQUILLONCOM_IMG_BONUSREPORT_END], x + 75, y + 1);
    }
}
