/*
 * Draws a guest's results and values as small pictures and texts. After a hole,
 * Draw_finishCourseResult2_newVer passes a stored callback to Course.DrawOnMap, and the callback
 * draws the panel, then DrawResult and DrawStars on it, both from recordEffAry_. The static
 * methods draw happiness, stars and skill from the numbers they are given. They move ox left by
 * GetShift where the anchor counts, so that what follows can be laid out from the left edge.
 */
namespace game;

// How well guests play and how happy they are, for the map, bars and lists.
partial class Character2
{
    // Compact for the bar at the bottom, with a word, or only icon and number.
    public const int MENTALICON_DRAWTYPE_BTMBAR = 0;
    public const int MENTALICON_DRAWTYPE_NORMAL = 1;
    public const int MENTALICON_DRAWTYPE_ONLYICON = 2;

    const int StarsInRow = 5;

    static readonly int resultColor = Graphics.GetColorOfRGB(0, 36, 255), scoreColor = Graphics.GetColorOfRGB(80, 62, 62);
    static readonly int barColor = Graphics.GetColorOfRGB(255, 253, 65), skillColor = Graphics.GetColorOfRGB(143, 122, 81);

    /// <summary>Scores against par as texts; made once.</summary>
    static readonly Dictionary<int, string> scoreTexts_ = [];

    /// <summary>The panel after a hole: its result, and the stars that the guest has.</summary>
    /// <param name="ox">Middle of its lower edge.</param>
    public void Draw_finishCourseResult2_newVer(Graphics g, int ox, int oy) =>
        Course.DrawOnMap(g, ox - 2, oy, resultPanel_ ??= (target, y, left, right) => DrawResultPanel(target, (int)(left.left + right.right) / 2, (int)y - 20));

    /// <summary>
    /// Made at the first drawing and kept, so that later frames need no new delegate. It belongs to
    /// one guest, whose recordEffAry_ it reads, and must not capture ox or oy, or the panel would
    /// stay with the values of the first frame.
    /// </summary>
    BalloonRender resultPanel_;

    void DrawResultPanel(Graphics g, int ox, int oy)
    {
        var panel = apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_RESULT_PANEL];
        var top = oy - panel.height_;
        g.DrawImage(panel, ox - panel.width_ / 2, top);
        DrawResult(g, ox, top + 5);
        DrawStars(g, ox, top);
    }

    void DrawResult(Graphics g, int ox, int y)
    {
        const int textWidth = 74, medal = 14;
        // The score is kept with the opposite sign: a stored 1 reads -1 and a stored -2 reads +2,
        // while 0 becomes +0.
        var (result, score) = (recordEffAry_[RECORDEFF_RECORD_ID], -recordEffAry_[RECORDEFF_COURSE_SCORE]);
        var (name, text) = (Language.LT(Course.COURSERESULT_NAME[result]), GetScoreText(score));
        var gap = score == 2 && MyFormBase.En() ? 2 : 7;
        var size = 12;
        // Shrinks name and score together until they are narrower than 74 less the gap, 67 as a
        // rule. Size 7 is the end, even if they are still too wide.
        while (size > 7 && SubForm.Get_strLen(g, name, size) + SubForm.Get_strLen(g, text, size) >= textWidth - gap)
            size--;
        var width = gap + SubForm.Get_strLen(g, name, size) + SubForm.Get_strLen(g, text, size) + medal;
        var (left, line) = (ox - width / 2, y + (12 - size) / 2);
        // Results 0 and 1 share the first icon, and from 6 on the last is used.
        apdat_.DrawSeb(g, left, y, apdat_.resGolfCom_, AppData.RESGOLFCOM_SEB_ICON_RESULT, Math.Clamp(result - 1, 0, 5));
        SubForm.DrawString_colorAndFontSize(g, name, left + medal, line, resultColor, size, Graphics.ANCHOR_LEFT);
        SubForm.DrawString_colorAndFontSize(g, text, left + width, line, scoreColor, size, Graphics.ANCHOR_RIGHT);
    }

    static string GetScoreText(int score)
    {
        if (!scoreTexts_.TryGetValue(score, out var text))
            scoreTexts_[score] = text = score < 0 ? $"{score}" : $"+{score}";
        return text;
    }

    void DrawStars(Graphics g, int ox, int top)
    {
        const int star = 11;
        var (gauge, most) = (recordEffAry_, Get_recordEffValueMax());
        var (inRow, gap) = (Math.Min(most, StarsInRow), most < StarsInRow ? 4 : 3);
        // Three stars take 3 * 11 + 2 * 4 = 41, so the row starts 20 left of the middle. Seven
        // take two rows, the first 67 wide, and start 4 higher to make room for the second.
        var (left, y) = (ox - (star * inRow + gap * (inRow - 1)) / 2, top + (most > StarsInRow ? 19 : 23));
        for (var i = 0; i < most; i++)
        {
            // The star being added is drawn lit even if RECORDEFF_VALUE_NOW does not include it
            // yet, and it alone hops.
            var isNew = gauge[RECORDEFF_STATE] == RECORDEFF_IDX_3_ADDEFF_UPDATE && gauge[RECORDEFF_ADDEFF_ADD] > 0 && gauge[RECORDEFF_ADDEFF_INDEX] == i;
            var hop = isNew ? (int)GameUtil.GetParabolaValue(6, 8, gauge[RECORDEFF_STATECNT], true) : 0;
            // The second row stands between the stars of the first.
            apdat_.DrawSeb(g, left + i % StarsInRow * (star + gap) + i / StarsInRow * 7, y + i / StarsInRow * 8 - hop, apdat_.resQuillonCom_,
                AppData.RESQUILLONCOM_SEB_ICON_STAR, isNew || i < gauge[RECORDEFF_VALUE_NOW] ? 1 : 0);
        }
    }

    /// <summary>How happy a guest is, on its card.</summary>
    /// <param name="isAura">Not used.</param>
    /// <param name="padding">Room after the word. Without the word there is room for it all the same.</param>
    public static void Draw_mentalIconValue(Graphics g, int ox, int oy, int mentalValue, int memberId, bool isAura, int padding, int anchor, int mentalIconDrawType)
    {
        var isBar = mentalIconDrawType == MENTALICON_DRAWTYPE_BTMBAR;
        var isIcon = mentalIconDrawType == MENTALICON_DRAWTYPE_ONLYICON;
        var (label, height) = (Language.LT("満足"), isBar ? 10 : 12);
        var size = Math.Max(SubForm.Get_strFitLen_fontSize(g, label, height, isBar ? 35 : 50, 7), 7);
        // From here on padding is the distance from the left edge to the icon: room 4 and a word
        // 20 wide make 24, and 42 in all for the anchor.
        padding += SubForm.Get_strLen(g, label, size);
        ox -= GetShift(anchor, isIcon ? 17 : padding + 18);
        if (!isIcon)
            SubForm.DrawString_colorAndFontSize(g, label, ox, oy + (height - size) / 2 + (isBar ? 1 : 0), isBar ? barColor : AppData.COLOR_BLACK, size, Graphics.ANCHOR_LEFT);
        apdat_.DrawSeb(g, ox + padding + 1, oy - 3, apdat_.resGolfCom_, AppData.RESGOLFCOM_SEB_ICON_MEMBERCARD02, memberId);
        SubForm.Draw_scaleNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER17, mentalValue, ox + padding + (isIcon ? 23 : 18), oy + (isIcon ? 4 : 7), Graphics.ANCHOR_CENTER);
    }

    /// <summary>
    /// The centre flag is looked at first. A width of 41 moves 20 left for the centre, 41 for the
    /// right, 0 otherwise.
    /// </summary>
    static int GetShift(int anchor, int width) => BitUtil.Check(anchor, Graphics.ANCHOR_CENTER) ? width / 2 : BitUtil.Check(anchor, Graphics.ANCHOR_RIGHT) ? width : 0;

    /// <summary>Stars of all stars.</summary>
    /// <param name="isAura">Not used, like the padding.</param>
    public static void Draw_scoreIconValue(Graphics g, int ox, int oy, int value1, int value2, bool isAura, int padding, int anchor)
    {
        // 8 for each digit and 21 for the star and the stroke: 3 of 10 is 45 wide.
        ox -= GetShift(anchor, 8 * (AppData.GetFig(value1) + AppData.GetFig(value2)) + 21);
        apdat_.DrawSeb(g, ox, oy - 1, apdat_.resQuillonCom_, AppData.RESQUILLONCOM_SEB_ICON_STAR, 1);
        // The first number changes its look once it reaches the second, that is, when no star is
        // missing.
        apdat_.Draw_divValue_new(g, ox + 13, oy + 1, value1, value2, value1 < value2 ? AppData.RESCOMNUMBER_SEB_NUMBER03 : AppData.RESCOMNUMBER_SEB_NUMBER02,
            AppData.RESCOMNUMBER_SEB_NUMBER03, 0, Graphics.ANCHOR_LEFT, AppData.NUMF_DIV);
    }

    public static void Draw_golfRankValue2(Graphics g, int ox, int oy, CharacterData charaData, int anchor, int mentalIconDrawType) =>
        Draw_golfRankValue2(g, ox, oy, charaData.golfParam_[0] + charaData.golfParam_[1] + charaData.golfParam_[2], anchor, mentalIconDrawType);

    /// <summary>How well a guest plays.</summary>
    public static void Draw_golfRankValue2(Graphics g, int ox, int oy, int sumValue, int anchor, int mentalIconDrawType)
    {
        const int size = 9, icon = 16;
        var (label, digits) = (Language.LT("うでまえ"), 5 * AppData.GetFig(sumValue));
        // Each case leaves ox where the icon starts, so that the drawing below is the same for
        // all.
        switch (mentalIconDrawType)
        {
            case MENTALICON_DRAWTYPE_ONLYICON:
                ox -= GetShift(anchor, digits + icon);
                break;
            case MENTALICON_DRAWTYPE_NORMAL:
                var width = SubForm.Get_strLen(g, label, size) + 6;
                ox -= GetShift(anchor, width + digits + icon);
                SubForm.DrawString_colorAndFontSize(g, label, ox, oy + 3, skillColor, size, Graphics.ANCHOR_LEFT);
                ox += width;
                break;
            // The bar has fixed places and ignores the anchor. Icon and number are centred 59 from
            // ox: for 120 they are 31 wide and start at 44.
            default:
                SubForm.DrawString_colorAndFontSizeLimit(g, label, ox, oy + 3, AppData.COLOR_WHITE, size, Graphics.ANCHOR_LEFT, 38); // on the dark bar
                ox += 59 - (digits + icon) / 2;
                break;
        }
        SubForm.Draw_icon(g, ox, oy, SubForm.ICON_RANK, CharacterData.Get_golfParamRank(sumValue));
        SubForm.Draw_scaleNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER17, sumValue, ox + icon, oy + 6, Graphics.ANCHOR_LEFT);
    }
}
