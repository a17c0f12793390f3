/*
 * Draws the running effects of a guest in the order of effect_. Draw_effect passes over records
 * whose age is still negative and hands the others to DrawEffect, which picks the picture by kind
 * and finds its place from the age or from a position kept in the record. Drawing only reads the
 * records: Update_effect ages them, books their gains and removes them. The plate balloons share
 * DrawPlate, which has to come before their text and icons.
 */
namespace game;

// Effects over a guest, from its feet (ox, oy) up.
partial class Character2
{
    const int CellOfDigit = 8, CoinSign = 20;

    // Ticks of the sign of a new level: its hop, and the sparkle after it.
    const int LvUpHop = 10, LvUpSparkle = 14;

    void Draw_effect(Graphics g, int ox, int oy)
    {
        // A result says more than words, and has their place.
        var hasResult = IsShown(EFF_GOLF_RECORD);
        foreach (var effect in effect_)
        {
            if (effect[1] >= 0 && !(hasResult && effect[0] == EFF_CHARAFUKIDASHI))
                DrawEffect(g, ox, oy, effect, effect[1]);
        }
    }

    bool IsShown(int kind)
    {
        foreach (var effect in effect_)
        {
            if (effect[0] == kind && effect[1] >= 0)
                return true;
        }
        return false;
    }

    void DrawEffect(Graphics g, int ox, int oy, int[] effect, int age)
    {
        var hub = apdat_;
        // From entry 2 on, a record's layout depends on its kind, so each case must match the Add
        // method that wrote it.
        switch (effect[0])
        {
            case EFF_GETMONEY:
                // The speeds come from a negative distance, so subtracting GetRise lifts the sign.
                // It starts at 16 and from tick 6 holds at 16 + 10 = 26.
                var rise = age < MoneyRiseTime ? 16 - GetRise(effect[5], effect[6], age) : 16 + MoneyRise;
                DrawMoney(g, ox + effect[2], oy + effect[3] - rise - 10, effect[4]);
                break;
            case EFF_CHARAFUKIDASHI:
                Draw_charaFukidasi_cpos(g, ox, oy - 49, effect[3], effect[4]);
                break;
            case EFF_CHARA_EFTUSE:
                Draw_charaEfTUse(g, ox, oy - 40, effect[2], effect[3]);
                break;
            case EFF_GOLFRESULT:
                Draw_golfResult(g, ox, oy - 40, effect[2], effect[3]);
                break;
            case EFF_LVUP:
                DrawLvUp(g, ox, oy, age);
                break;
            case EFF_GOLF_RESEARCHP_GET:
                // GetRise sums the speeds of the ticks, each after its change. With speed 3000 and
                // change -500, tick 2 gives 6000 - 1500 = 4500 thousandths, so 4 pixels and y =
                // 39. The formula runs on past PointRiseTime; from tick 9 the icon holds at 41.
                var y = age < 9 ? 35 + GetRise(effect[3], effect[4], age) : 41;
                SubForm.Draw_icon(g, ox - 8, oy - y, SubForm.ICON_RESEARCHP, effect[2]);
                break;
            case EFF_GOLF_RECORD:
                Draw_finishCourseResult2_newVer(g, ox - 1, oy - 29);
                break;
            case EFF_GOLF_NICESHOT:
                var sign = effect[4] switch
                {
                    NICESHOT_TYPE_SHOT => AppData.RESEFFECT_SEB_NICE_SHOT,
                    NICESHOT_TYPE_APPROACH => AppData.RESEFFECT_SEB_NICE_ON,
                    _ => AppData.RESEFFECT_SEB_NICE_PUTT,
                };
                hub.DrawSeb(g, ox, oy - 28, hub.resEffect_, sign, age < 2 ? 0 : 1);
                break;
            case EFF_GOLF_ICON_VSTOP:
                // UpdateEffect moves entry 3, which counts hundredths of a pixel; entry 8 is the
                // icon's size. At -4000 and size 18 the icon is placed 40 + 9 = 49 above the feet.
                SubForm.Draw_icon(g, ox - effect[8] / 2, oy + effect[3] / 100 - effect[8] / 2, effect[6], effect[7]);
                break;
            case EFF_GOLF_PARAM_UP:
                DrawParamUp(g, ox, oy + effect[3] / 100 - effect[8] / 2, effect);
                break;
            case EFF_GOLF_EXCLAMATION:
                hub.DrawSeb(g, ox, oy - 23, hub.resGolfCom_, AppData.RESGOLFCOM_SEB_ICON_EXCLAMATION, 0);
                break;
        }
    }

    /// <summary>Whole pixels that something has risen whose speed counts in thousandths.</summary>
    static int GetRise(int speed, int change, int age) => (age * speed + age * (age + 1) * change / 2) / 1000;

    static void DrawMoney(Graphics g, int x, int y, int value)
    {
        var digits = AppData.GetFig(value) * CellOfDigit;
        // Centres number and coin together, with 9 pixels for the coin. Three digits take 24, so
        // the number starts 33 / 2 = 16 to the left.
        x -= (digits + 9) / 2;
        apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER02, value, x, y, 0, 0, Graphics.ANCHOR_LEFT);
        apdat_.DrawSeb(g, x + digits, y, apdat_.resComNumber_, AppData.RESCOMNUMBER_SEB_NUMBER02, CoinSign);
    }

    static void DrawLvUp(Graphics g, int ox, int oy, int age)
    {
        var hop = age < LvUpHop ? (int)GameUtil.GetParabolaValue(6, LvUpHop, age, true) : 0;
        apdat_.DrawSeb(g, ox, oy - 23 - hop, apdat_.resCom_, AppData.RESCOM_SEB_LVUP_SIGN, 0);
        var times = AppData.EFF_DROPITEM_TIME;
        // Spreads the frames evenly over the time in the last entry. With 4 entries and a last one
        // of 16, sparkle 5 gives 20 / 16 = frame 1. The test before it keeps the frame below the
        // number of entries and the divisor above zero.
        if (age - LvUpSparkle is >= 0 and var sparkle && sparkle < times[^1])
            apdat_.DrawSeb(g, ox, oy - 30, apdat_.resEffect_, AppData.RESEFFECT_SEB_DROPITEM, sparkle * times.Length / times[^1]);
    }

    /// <summary>An icon and an arrow, side by side around the guest.</summary>
    static void DrawParamUp(Graphics g, int ox, int y, int[] effect)
    {
        var arrow = AppData.GetSebWidth(apdat_.resQuillonCom_.seb[AppData.RESQUILLONCOM_SEB_PARAMETER_UP01], 2);
        // An icon of 18 and an arrow of 9 give half = 13: the icon goes to ox - 11 and the arrow
        // to ox + 6.
        var half = (effect[8] + arrow - 1) / 2;
        SubForm.Draw_icon(g, ox - half + 2, y, effect[6], effect[7]);
        apdat_.DrawSeb(g, ox + half - arrow + 2, y + 1, apdat_.resQuillonCom_, AppData.RESQUILLONCOM_SEB_PARAMETER_UP01, 2);
    }

    public static void Draw_charaFukidasi_cpos(Graphics g, int dx, int dy, int fukidashiId, int fukidashiIndex)
    {
        var row = apdat_.charaFukidashiData_[fukidashiId];
        Course.Draw_fukidasi_cpos(g, dx - 2, dy, Language.LT(row.comment_[fukidashiIndex]).Trim(), row.Check(CharaFukidashiData.FLAG_STRCOLOR_RED));
    }

    // Balloons that nothing shows: a better facility, a hole's result, and a value that rises.

    /// <summary>By phase: its updates, then cell and height of the back.</summary>
    static readonly int[][] PARAMUP_EFFDATA = [[2, 0, 0], [2, 1, 0], [2, 1, -1], [2, 1, -2], [2, 1, -2], [8, 1, -2]];

    static readonly Balloon balloon_eff_ = new("", AppData.COLOR_FUKIDASHI1) { FontSize = 10, Seb = null };
    static readonly int[] PlateLeft = [0, 0, 8, 18], PlateMiddle = [8, 0, 36, 18], PlateRight = [44, 0, 8, 18];

    public static void Draw_charaEfTUse(Graphics g, int dx, int dy, int efType, int efValue)
    {
        var name = Language.LT(CharacterData.GOLFPARAM_NAME[efType]);
        // Of the 51 beyond the name, 25 lie to its left for the icon; the rest is for the value on
        // its right.
        var width = SubForm.Get_strLen(g, name, 10) + 51;
        var (x, y) = (dx - 1 - width / 2, dy - 12);
        DrawPlate(g, x, y, width);
        SubForm.Draw_icon(g, x + 7, y + 1, SubForm.ICON_CHARA_BASEPARAM, efType);
        SubForm.DrawString2_colorAndFontSize(g, name, x + 25, y + 4, AppData.COLOR_FUKIDASHI1, 10, Graphics.ANCHOR_LEFT);
        apdat_.Draw_plusValue(g, x + width - 7, y + 5, efValue, AppData.RESCOMNUMBER_SEB_NUMBER03, Graphics.ANCHOR_RIGHT, 0, 14);
    }

    public static void Draw_golfResult(Graphics g, int dx, int dy, int shotNum, int perValue)
    {
        Course.Set_golfResult(out var text, out var colour, shotNum, perValue);
        var width = SubForm.Get_strLen(g, text, 10) + 12;
        DrawPlate(g, dx - 1 - width / 2, dy - 12, width);
        SubForm.DrawString_colorAndFontSize(g, text, dx - 1, dy - 8, colour, 10, Graphics.ANCHOR_CENTER);
    }

    // Not used: kind and value.
    public void Draw_paramUpEffect(Graphics g, int ox, int oy, int effId, int paramId, int updateCnt)
    {
        var phase = 0;
        // Here end adds up the lengths of the phases so far. Count 5 passes 2 and 4 but not 6, so
        // it is in phase 2. From count 10 on the last phase holds, however high the count.
        for (var end = PARAMUP_EFFDATA[0][0]; updateCnt >= end && phase + 1 < PARAMUP_EFFDATA.Length; end += PARAMUP_EFFDATA[phase][0])
            phase++;
        var row = PARAMUP_EFFDATA[phase];
        // The balloon is shared, so its painter is set anew before Draw, bound to the row of this
        // phase.
        balloon_eff_.SetSpace(0, 0, 0, 0, (g, _, left, _) =>
            apdat_.DrawSeb(g, (int)left.left, (int)left.top + 10 + row[2], apdat_.resQuillonCom_, AppData.RESQUILLONCOM_SEB_PARAMETERBACK_UP, row[1]));
        balloon_eff_.Draw(g, ox, oy);
    }

    static void DrawPlate(Graphics g, int x, int y, int width)
    {
        var pictures = apdat_.resQuillonCom_.img;
        apdat_.Draw_extendImg_yoko(g, pictures[AppData.RESQUILLONCOM_IMG_ATTENTION], x, y, width, 18, PlateLeft, PlateMiddle, PlateRight);
        // Starts 3 pixels above the plate's lower edge, so it is drawn second to lie over it.
        g.DrawImage(pictures[AppData.RESQUILLONCOM_IMG_GET2], x + width / 2 - 3, y + 15);
    }
}
