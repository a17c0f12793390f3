/*
 * Draws the competition strip at the lower edge of the screen and the panel that shows the
 * leaders. Draw_tournamentRecordOrder checks the state, clips, lets Draw_tournamentRecordOrderMain
 * paint background, holes and faces in that order, and then registers the touch area.
 * Draw_openTournamentInfo stands apart and takes its leaders from the paramI_ slots that SetLeader
 * fills. Each ClipRect needs its PopClip, or later drawing stays cut off.
 */
namespace game;

partial class UserData
{
    /// <summary>Ticks that a hole's score drops in.</summary>
    const int ScoreDropTime = 16;

    /// <param name="btmY">Lower edge of the strip.</param>
    public void Draw_tournamentRecordOrder(Graphics g, int btmY)
    {
        // While the bus is on its way there is neither a strip nor a touch area; while closing
        // there are both.
        if (!Is_compeState(COMPESTATE_02_MAIN) && !Is_compeState(COMPESTATE_03_CLOSE))
            return;
        g.ClipRect(0, btmY - COMPE_DRAWBTM_HEIGHT, CoveredWidth, COMPE_DRAWBTM_HEIGHT, true);
        Draw_tournamentRecordOrderMain(g, btmY);
        g.PopClip();
        // A click on it is for the competition, not for the land behind.
        var (view, height) = (GameView.GetInstance(), GetCompeStripHeight());
        // The area leaves out the soft width on both sides: with a game width of 240 and 20 at
        // each side, it starts at 20 and is 200 wide.
        GameView.AddTouch(g, GameView.ID_KEYCLICK, view.GetSideSoftWidth(), btmY - height, view.GetGameWidth() - 2 * view.GetSideSoftWidth(), height, GameView.KEYID_3);
    }

    /// <summary>
    /// Needs a competition: Get_compeData gives null for the id -1, and the choice of the
    /// background would then fail. The id must therefore stay set until the strip has closed.
    /// </summary>
    public void Draw_tournamentRecordOrderMain(Graphics g, int btmY)
    {
        var (pack, width) = (apdat_.resGolfCom_, GameView.GetInstance().GetGameWidth());
        var (y, middle) = (btmY - GetCompeStripHeight(), width / 2);
        var back = pack.img[Get_compeData().Is_openTournament() ? AppData.RESGOLFCOM_IMG_COMPE_STRIP_OPEN : AppData.RESGOLFCOM_IMG_COMPE_STRIP];
        // The last tile may reach beyond the covered width. A tile width of 0 would never end the
        // loop.
        for (var x = 0; x < CoveredWidth; x += back.width_)
            g.DrawImage(back, x, y);
        // Offsets count from the left end of a line of COMPEBTMANIME_COURSELINE_LEN that is
        // centred on the screen.
        for (var i = 0; i < compeCourseList_.Size(); i++)
            DrawHoleOnStrip(g, middle - COMPEBTMANIME_COURSELINE_LEN / 2 + Get_compeBtmAnime_offPos(i), y, compeCourseList_.Get(i));
        // Drawn after the holes so that the faces lie over them; whoever left the bus later covers
        // those before him.
        foreach (var guest in compeCharaList_)
        {
            var p = guest.paramI_;
            if (p[Character2.PARAMI_COMPE_DRAWBTM_WAIT] > 0 || !guest.Check_gameFlag(Character2.GAMEFLAG_COMPE_ISDRAW))
                continue;
            // Same left end and same shift by 8 as for the hole icons, so a face at PX 0 lines up
            // with a hole at offset 0.
            var x = middle - COMPEBTMANIME_COURSELINE_LEN / 2 - 8 + p[Character2.PARAMI_COMPE_DRAWBTM_PX];
            g.DrawImage(pack.img[AppData.RESGOLFCOM_IMG_COMPE_FACE], x, y + 23);
            SubForm.Draw_charaIcon2(g, x + 1, y + 24, guest.Get_characterData(), AppData.DIRECT_RIGHT, 14, 14);
            g.DrawImage(pack.img[AppData.RESGOLFCOM_IMG_COMPE_POINTER], x + 5, y + 38);
        }
    }

    void DrawHoleOnStrip(Graphics g, int x, int y, Course hole)
    {
        hole.Draw_courseIcon(g, x - 8, y + 29, true, true);
        // Start_tournamentMain sets this state to 0, so no score shows until it becomes 1.
        if (hole.paramI_[Course.PARAMI_COMPESCORE_STATE] == 1)
            DrawHoleScore(g, x, y + 2, hole);
        var waiting = 0;
        foreach (var party in hole.groupList_)
        {
            if (!IsPlaying(party))
                continue;
            foreach (var member in party.memberList_)
                waiting += IsWaiting(member) ? 1 : 0;
        }
        // No empty box over a hole where nobody waits.
        if (waiting == 0)
            return;
        // The box grows by 5 for each unit of GetFig: 12 wide for 1, 17 for 2.
        g.FillRect(x + 8, y + 24, 5 * AppData.GetFig(waiting) + 7, 9, AppData.COLOR_PAPER);
        SubForm.Draw_scaleNumImageMulti(g, AppData.RESCOMNUMBER_SEB_NUMBER17, x + 9, y + 25, waiting, AppData.NUMF_SMALL_MULTI, Graphics.ANCHOR_LEFT);
    }

    void DrawHoleScore(Graphics g, int x, int y, Course hole)
    {
        var time = hole.paramI_[Course.PARAMI_COMPESCORE_STATECNT];
        var isDropping = time < ScoreDropTime;
        if (isDropping)
        {
            // Clipped at the final place, before y is moved, so the badge comes out from under the
            // upper edge. At time 0 it hangs 16 too high, at 15 only 1, and from 16 on it rests
            // without a clip.
            g.ClipRect(x - 30, y, 60, 20, true);
            y -= ScoreDropTime - time;
        }
        var badge = apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_COMPE_SCORE];
        g.DrawImage(badge, x - badge.width_ / 2, y);
        Draw_courseScore(g, x + 1, y + 3, hole.Get_compeScore(), hole.paramI_[Course.PARAMI_COMPE_EFFCNT], Graphics.ANCHOR_CENTER);
        if (isDropping)
            g.PopClip();
    }

    /// <summary>Who leads: the best guest and, in the open tournament, the best rival.</summary>
    /// <param name="imgId">The panel.</param>
    public void Draw_openTournamentInfo(Graphics g, int ox, int oy, int imgId)
    {
        // The panel image decides, not the running competition: any other image gives a single row
        // for the guests.
        var isOpen = imgId == AppData.RESGOLFCOM_IMG_COMPE_INFO_OPEN;
        ox -= GameView.GetInstance().GetBezellessSafeArea().Right;
        g.DrawImage(apdat_.resGolfCom_.img[imgId], ox, oy);
        SubForm.DrawString_colorAndFontSizeLimit(g, Language.LT(isOpen ? "ｵｰﾌﾟﾝ大会" : "ｺﾝﾍﾟ"), ox + 68, oy + 3, COLOR_TITLE, 10, Graphics.ANCHOR_CENTER, 70);
        for (var side = 0; side < (isOpen ? 2 : 1); side++)
            DrawLeader(g, ox, oy + 20 + 26 * side, side, isOpen);
    }

    static readonly int COLOR_TITLE = Graphics.GetColorOfRGB(252, 232, 35);
    static readonly int COLOR_FACE = Graphics.GetColorOfRGB(208, 241, 255), COLOR_FACE_LINE = Graphics.GetColorOfRGB(156, 156, 156);

    /// <summary>
    /// Side 0 is the guests, side 1 the rivals, as in SetLeader. The slots of both must lie next to
    /// each other, since the id is found by adding the side.
    /// </summary>
    void DrawLeader(Graphics g, int x, int y, int side, bool isOpen)
    {
        SubForm.Draw_charaBackRect(g, x + 6, y, 16, 16, COLOR_FACE, COLOR_FACE_LINE);
        SubForm.Draw_charaIcon2(g, x + 7, y + 1, apdat_.characterData_[paramI_[PARAMI_OPENTOURNAMENT_LT_DATAID1 + side]], AppData.DIRECT_RIGHT, 14, 14);
        var (guests, rivals) = (paramI_[PARAMI_OPENTOURNAMENT_LT_SCORE1], paramI_[PARAMI_OPENTOURNAMENT_LT_SCORE2]);
        // The lower score leads and a tie goes to the guests: -2 against 1 marks side 0, 3 against
        // 1 marks side 1. At 0 to 0 neither is marked.
        var isAhead = isOpen && (guests != 0 || rivals != 0) && side == (guests <= rivals ? 0 : 1);
        if (isOpen)
            g.FillRect(x + 22, y + 2, 8 * AppData.GetFig(side == 0 ? guests : rivals) + 11, 13, AppData.COLOR_PAPER);
        DrawSigned(g, x + 23, y + 4, side == 0 ? guests : rivals, isAhead ? AppData.RESCOMNUMBER_SEB_NUMBER02 : AppData.RESCOMNUMBER_SEB_NUMBER03);
        SubForm.DrawString_colorAndFontSizeLimit(g, Language.LT(side == 0 ? "お客ﾄｯﾌﾟ" : "ﾗｲﾊﾞﾙﾄｯﾌﾟ"), x + 73, y + 2,
            isOpen ? AppData.COLOR_WHITE : AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 62);
    }

    static void DrawSigned(Graphics g, int x, int y, int value, int sebId)
    {
        // The minus drawing gets the amount without its sign, so -3 is passed as 3. Zero goes the
        // plus way.
        if (value < 0)
            apdat_.Draw_minusValue(g, x, y, -value, sebId, Graphics.ANCHOR_LEFT, 0, AppData.NUMF_MINUS);
        else
            apdat_.Draw_plusValue(g, x, y, value, sebId, Graphics.ANCHOR_LEFT, 0, AppData.NUMF_PLUS);
    }
}
