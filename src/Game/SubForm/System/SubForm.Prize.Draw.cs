/*
 * Draws the scene in which a prize is presented, from PrizeType, PrizeGiver, PrizeRest and the
 * state and count in anime_, which it reads and leaves unchanged. With a giver, owner and
 * secretary stand on the left and the giver on the right; without one, the two stand on either
 * side. States are compared by size for the balloon and the text, so their numbers have to rise in
 * the order of the scene. PrizeRest is negative until the text is done; from 0 on it drives
 * applause, cheering and cursor.
 */
namespace form;

// The stage on which a prize is handed over.
partial class SubForm
{
    static readonly int ANIME_GETOBJEVENT_CHARAJUMP_DIS = 3;

    void Draw_getObjEvent(Graphics g)
    {
        apdat_.Draw_window(g, 208, 182, 0, LT("イベント"), 0);
        apdat_.Draw_box(g, 21, 133, 219, 205, 0);
        g.DrawImage(apdat_.resEvent_.img[AppData.RESEVENT_IMG_EVENT_PRESENT], 30, 49);
        var plate = apdat_.resEvent_.img[AppData.RESEVENT_IMG_PRESENTBACK01];
        g.DrawImage(plate, 120 - plate.width_ / 2, 56);
        if (PrizeType is ANIME_GETOBJEVENT_PRIZETYPE_ITEM or ANIME_GETOBJEVENT_PRIZETYPE_ITEM_MULTI or ANIME_GETOBJEVENT_PRIZETYPE_MONEY
            or ANIME_GETOBJEVENT_PRIZETYPE_RP_SATISFYPOINT or ANIME_GETOBJEVENT_PRIZETYPE_RP_NATUREPOINT)
            g.DrawImage(apdat_.resEvent_.img[AppData.RESEVENT_IMG_PRIZE_STAND], 124 - plate.width_ / 2, 60);
        if (IsPrizeShown)
        {
            Draw_getObjEvent_obj(g, 120, 81, PrizeType, PrizeValue, PrizeCount, null);
            if (Is_getObjEvent_new(PrizeType, PrizeValue, PrizeCount))
                Draw_newMark_big(g, 120 - AppData.GetSebWidth(apdat_.resGolfCom_.seb[AppData.RESGOLFCOM_SEB_NEW02], 0) / 2, 48, frame_);
        }
        if (HasGiver)
        {
            DrawApplauding(g, WINDOWCHARAID_PRESIDENT, 69, PrizeFloor, 1);
            DrawApplauding(g, WINDOWCHARAID_SECRETARY, 51, PrizeFloor, 1);
            DrawGiver(g);
            DrawGiverText(g);
        }
        else
        {
            DrawApplauding(g, WINDOWCHARAID_SECRETARY, 60, PrizeFloor, 1);
            DrawApplauding(g, WINDOWCHARAID_PRESIDENT, 179, PrizeFloor, 2);
            DrawPrizeText(g);
        }
        if (PrizeRest >= 0)
            Draw_btmCursor(g, 204, 190, PrizeRest);
        AddConfirmTouch();
    }

    /// <summary>Somebody of the staff, who claps when all is said.</summary>
    void DrawApplauding(Graphics g, int id, int x, int y, int direct)
    {
        // The shadow stays at PrizeFloor while y may rise with a hop.
        Character2.Draw_charaShadow_insert(g, x, PrizeFloor, false, 0);
        // The frame changes after 3 counts: PrizeRest 0 to 2 gives 1, 3 to 5 gives 0, and then
        // again.
        if (PrizeRest >= 0)
            Draw_windowCharaFrame(g, id, WINDOWCHARA_SEB_APPLAUSE, direct, 1 - PrizeRest % 6 / 3, x, y, 0);
        else
            Draw_windowCharaFrame(g, id, WINDOWCHARA_SEB_TATI, direct, 0, x, y, 0);
    }

    void DrawCheering(Graphics g, CharacterData guest, int x, int y)
    {
        Character2.Draw_charaShadow_insert(g, x, PrizeFloor, false, 0);
        // The guest is named first, then the pose is set, then both are drawn; the last call takes
        // just a place, so the order matters. Guests cheer at half the pace of the clapping staff,
        // 6 counts a frame.
        udat_.Push_dispHuman_charaDataId(guest.id_);
        if (PrizeRest >= 0)
            UserData.Set_drawParam_subFormFrame(Character2.SEB_H_CHEER, guest.Get_imgInfo(), 1 - PrizeRest % 12 / 6, 2, 0,
                Character2.GAMEFLAG_FACE_SMILE | Character2.GAMEFLAG_NOTDRAW_CLUB);
        else
            UserData.Set_drawParam_subFormFrame(Character2.SEB_H_WALK, guest.Get_imgInfo(), 0, 2, 0, 0);
        UserData.Draw_player_subForm(g, x, y);
    }

    /// <summary>Two small hops while the giver holds out the present.</summary>
    int GetGiverHop()
    {
        if (anime_[ANIME_STATE] != PrizeHop)
            return 0;
        // hops holds the end of the first hop, then start and end of the second. With 6, 8 and 14,
        // say, counts 6 and 7 stay on the floor and count 9 is 1 into the second hop. The curve
        // takes hops[0] as its length in both, so the second has to last as long as the first to
        // land smoothly.
        var (hops, count) = (ANIME_GETOBJEVENT_CHARAJUMP_ANIME, anime_[ANIME_STATECNT]);
        var start = count < hops[0] ? 0 : hops[1];
        return count < hops[0] || count >= hops[1] && count < hops[2]
            ? (int)GameUtil.GetParabolaValue(ANIME_GETOBJEVENT_CHARAJUMP_DIS, hops[0], count - start, true)
            : 0;
    }

    void DrawGiver(Graphics g)
    {
        const int X = 178;
        var y = PrizeFloor - GetGiverHop();
        var staff = PrizeGiver switch
        {
            ANIME_GETOBJEVENT_CHARATYPE_ASSOCIATION => WINDOWCHARAID_ASSOCIATION,
            ANIME_GETOBJEVENT_CHARATYPE_TOWNGUIDE => WINDOWCHARAID_ADVERTISER,
            ANIME_GETOBJEVENT_CHARATYPE_MARROW => WINDOWCHARAID_MARROW,
            _ => -1,
        };
        // Staff clap and guests cheer. A giver of a kind not listed leaves just a shadow.
        if (staff != -1)
            DrawApplauding(g, staff, X, y, 2);
        else if (PrizeGiver == ANIME_GETOBJEVENT_CHARATYPE_CHARA)
            DrawCheering(g, apdat_.characterData_[workI_[WORKI_GETOBJEVENT_CHARA_VALUE1]], X, y);
        else if (PrizeGiver == ANIME_GETOBJEVENT_CHARATYPE_CHARACTERS)
        {
            var guests = udat_.Get_randomCharacterDataList();
            // From the last to the first, so that the first guest, at 197, is drawn over the
            // others at 180 and 163.
            for (var i = Math.Min(guests.Size(), 3) - 1; i >= 0; i--)
                DrawCheering(g, guests.Get(i), 197 - 17 * i, y);
        }
        else
            Character2.Draw_charaShadow_insert(g, X, PrizeFloor, false, 0);
        if (anime_[ANIME_STATE] is >= PrizeBalloon and <= PrizeShown)
            apdat_.Draw_fukidashi(g, LT("どうぞ!"), X, 73);
    }

    /// <summary>How far the text has appeared.</summary>
    int GetPrizeReveal(int step, int height) => anime_[ANIME_STATE] switch
    {
        var state when state < step => 0,
        var state when state > step => height,
        _ => GameUtil.RateConvert(anime_[ANIME_STATECNT], 0, PrizeSteps[step], 0, height, true),
    };

    void DrawGiverText(Graphics g)
    {
        DrawPrizeLine(g, textAry_[0], 145, 12, 170);
        var (top, height) = Language.Japanese() ? (161, 33) : (145, 54);
        // The clip uncovers the two lines from the top: no height before the step PrizeText, a
        // share by the count during it, the full height after. Halfway, 54 gives about 27. The
        // first line is drawn before the clip and is there from the start.
        g.ClipRect(0, top, 240, GetPrizeReveal(PrizeText, height), true);
        DrawPrizeLine(g, textAry_[1], 163, 12, 170);
        DrawPrizeLine(g, textAry_[2], 181, 12, 170);
        // Ends the clip, which would otherwise cut what is drawn next, such as the cursor.
        g.PopClip();
    }

    void DrawPrizeText(Graphics g)
    {
        // These cases also show textAry_[0]. For others it is left out, and the two remaining
        // lines move from 163 and 181 to 151 and 173.
        var hasThree = PrizeGiver == ANIME_GETOBJEVENT_CHARATYPE_CONTEST || PrizeType is ANIME_GETOBJEVENT_PRIZETYPE_TENANTBUY
            or ANIME_GETOBJEVENT_PRIZETYPE_ASEVENT_MAGICKNOWLEDGE or ANIME_GETOBJEVENT_PRIZETYPE_MYHOMETAX;
        g.ClipRect(0, 143, 240, GetPrizeReveal(PrizeTextAlone, 54), true);
        if (hasThree)
            DrawPrizeLine(g, textAry_[0], 145, 11, 172);
        DrawPrizeLine(g, textAry_[1], hasThree ? 163 : 151, 11, 172);
        DrawPrizeLine(g, textAry_[2], hasThree ? 181 : 173, 11, 172);
        g.PopClip();
    }

    static void DrawPrizeLine(Graphics g, string text, int y, int size, int limit)
    {
        // A line too long for limit gets a smaller size and moves down by half the difference to
        // keep its middle: 12 made 8 adds 2.
        var fitting = Get_strFitLen_fontSize_pic(g, text, size, limit, 7);
        DrawString2_colorAndFontSize(g, text, 120, y + (size - fitting) / 2, AppData.COLOR_BLACK, fitting, Graphics.ANCHOR_CENTER);
    }

    /// <param name="paramAry">Not used.</param>
    public void Draw_getObjEvent_obj(Graphics g, int ox, int oy, int prizeType, int prizeValue1, int prizeValue2, int[] paramAry)
    {
        // What prizeValue1 means depends on the type: a place in tenantData_, an amount, or a kind
        // of special prize. A type without a case draws nothing.
        switch (prizeType)
        {
            case ANIME_GETOBJEVENT_PRIZETYPE_ITEM or ANIME_GETOBJEVENT_PRIZETYPE_ITEM_MULTI:
                Draw_icon(g, ox - 8, oy, ICON_ITEM_AND_BACK, prizeValue1);
                if (prizeType == ANIME_GETOBJEVENT_PRIZETYPE_ITEM_MULTI && prizeValue2 >= 2)
                    apdat_.Draw_signValue(g, ox + 4, oy + 13, prizeValue2, AppData.RESCOMNUMBER_SEB_NUMBER02, AppData.NUMF_MULTI, 0, Graphics.ANCHOR_LEFT, true);
                break;
            case ANIME_GETOBJEVENT_PRIZETYPE_TENANT or ANIME_GETOBJEVENT_PRIZETYPE_TENANTBUY:
                var (row, plate) = (apdat_.tenantData_[prizeValue1], apdat_.resEvent_.img[AppData.RESEVENT_IMG_PRESENTBACK01]);
                MapchipData.Draw_mapchip_window(g, ox - 29, oy - 21, plate.width_ - 8, plate.height_ - 8, ox - 29 + row.eventWindow_offPos_[0], oy + 8 + row.eventWindow_offPos_[1], row.id_, frame2_);
                break;
            case ANIME_GETOBJEVENT_PRIZETYPE_EXTEND:
                var digger = apdat_.resQuillonCom_.img[AppData.RESQUILLONCOM_IMG_DESTRUCT00];
                g.DrawImage(digger, ox - digger.width_ / 2, oy + 8 - digger.height_ / 2);
                break;
            case ANIME_GETOBJEVENT_PRIZETYPE_TENANTMOVE:
                DrawQuillonSeb(g, ox - 31, oy - 6, AppData.RESQUILLONCOM_SEB_MOVE, 0);
                break;
            case ANIME_GETOBJEVENT_PRIZETYPE_MONEY:
                apdat_.Draw_money(g, ox, oy + 5, prizeValue1, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_CENTER, 0);
                break;
            case ANIME_GETOBJEVENT_PRIZETYPE_RP_SATISFYPOINT or ANIME_GETOBJEVENT_PRIZETYPE_RP_NATUREPOINT:
                // The distance between the two types chooses the icon, 0 for satisfaction, so
                // renumbering them would change the picture.
                Draw_icon(g, ox - 8, oy - 1, ICON_RESEARCHP, prizeType - ANIME_GETOBJEVENT_PRIZETYPE_RP_SATISFYPOINT);
                Draw_scaleNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER17, prizeValue1, ox + 4, oy + 10, Graphics.ANCHOR_LEFT);
                break;
            case ANIME_GETOBJEVENT_PRIZETYPE_SPECIAL when prizeValue1 == PRIZETYPE_SPECIAL_TYPE_COURSECREATE:
                apdat_.resMapChip_.DrawSeb(g, ox - 30, oy, MapchipData.Get_baseGreenData().seb_, 0);
                Course.Draw_pin_insert(g, ox, oy + 15, frame_, false, 0);
                break;
        }
    }
}
