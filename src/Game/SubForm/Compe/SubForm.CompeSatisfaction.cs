/*
 * Animates the satisfaction that a host gains and books it on the host at the end. Init copies
 * experience, level and gain into the static gauge array, and the animation changes that copy
 * only. frame_ selects the step; counting moves points from the remaining gain into the gauge, and
 * FillSatisfaction turns a full gauge into a level. A confirm before the last frame skips ahead
 * one step, and one after it calls ApplySatisfaction and closes. compeData_ and value1_ must be
 * set before Init, since every stage reads them.
 */
namespace form;

// The host of a competition is happier: its gauge fills, and each new level sends a bus with more guests. The circle itself changes
// when the screen closes.
partial class SubForm
{
    public const int TYPE_COMPE_TARGET_EXP = 90;

    /// <summary>
    /// Entry i is the frame at which step i ends: counting runs from frame 24 to 78, and the last
    /// step begins at 79. From 85 on a confirm closes the screen.
    /// </summary>
    static readonly int[] COMPETARGETEXP_ANIME_DATA = [2, 14, 24, 79, 85];
    /// <summary>
    /// One row, indexed by the constants below and rebuilt by Init. It is static, so two screens of
    /// this type would overwrite each other's values.
    /// </summary>
    static int[][] COMPETARGETEXP_ANIMEVALUE;

    const int COMPETARGETEXP_ANIMEINDEX_00_VALUE = 0;
    const int COMPETARGETEXP_ANIMEINDEX_01_LV = 1;
    /// <summary>
    /// Keeps the whole gain, which the counting speed and the final booking need, while ADD_WORK
    /// runs down to 0.
    /// </summary>
    const int COMPETARGETEXP_ANIMEINDEX_02_ADD = 2;
    const int COMPETARGETEXP_ANIMEINDEX_03_ADD_WORK = 3;
    /// <summary>
    /// Stays 1 from the first level gained. Update adds it to LVUPCNT, which therefore counts
    /// updates since the latest level and stays 0 before the first.
    /// </summary>
    const int COMPETARGETEXP_ANIMEINDEX_04_IS_LVUP = 4;
    const int COMPETARGETEXP_ANIMEINDEX_05_LVUPCNT = 5;

    // Steps of the animation.
    const int COMPETARGETEXP_ANIME_00_WAIT = 0;
    const int COMPETARGETEXP_ANIME_01_JUMPEFF = 1;
    const int COMPETARGETEXP_ANIME_02_WAIT = 2;
    const int COMPETARGETEXP_ANIME_03_CNTANIME = 3;
    const int COMPETARGETEXP_ANIME_04_WAIT = 4;

    /// <summary>
    /// value1_ is a number of points here, while IsCompetitionShown reads the same field as a flag.
    /// </summary>
    int GainedSatisfaction => value1_;

    void Init_type_compe_target_exp()
    {
        var host = compeData_.Get_groupData();
        COMPETARGETEXP_ANIMEVALUE = [[host.Get_exp(), host.Get_lv(), GainedSatisfaction, GainedSatisfaction, 0, 0]];
        // DrawHostPicture takes the members from ary2_, so they must be there before the first
        // draw.
        ary2_ = FindMembers(host);
        textAry_ = [host.name_, LT("の満足度がアップ！")];
    }

    int GetSatisfactionStep()
    {
        // At frame 24 the entries 2, 14 and 24 are reached, which gives step 3. The bound holds
        // the step at 4 however long the screen stays open.
        var step = 0;
        while (step < COMPETARGETEXP_ANIME_04_WAIT && frame_ >= COMPETARGETEXP_ANIME_DATA[step])
            step++;
        return step;
    }

    void Update_type_compe_target_exp()
    {
        var (gauge, step) = (COMPETARGETEXP_ANIMEVALUE[0], GetSatisfactionStep());
        gauge[COMPETARGETEXP_ANIMEINDEX_05_LVUPCNT] += gauge[COMPETARGETEXP_ANIMEINDEX_04_IS_LVUP];
        if (step == COMPETARGETEXP_ANIME_03_CNTANIME)
        {
            var time = COMPETARGETEXP_ANIME_DATA[step] - COMPETARGETEXP_ANIME_DATA[step - 1];
            // The gain is spread over the 55 frames of the step. The added 1 lets small gains move
            // too, and the minimum stops at what is left: a gain of 120 gives 3 per update and is
            // used up after 40.
            var add = Math.Min(gauge[COMPETARGETEXP_ANIMEINDEX_02_ADD] / time + 1, gauge[COMPETARGETEXP_ANIMEINDEX_03_ADD_WORK]);
            // With nothing left, frame_ jumps to 79 and ends the counting early; a gain of 0 does
            // so at once.
            if (add > 0)
                FillSatisfaction(gauge, add);
            else
                frame_ = COMPETARGETEXP_ANIME_DATA[step];
        }
        else if (step == COMPETARGETEXP_ANIME_04_WAIT)
        {
            // The first pass adds the whole rest, which matters when counting was skipped. Further
            // passes add 0 and only carry the surplus into more levels.
            for (var isUp = true; isUp;)
                isUp = FillSatisfaction(gauge, gauge[COMPETARGETEXP_ANIMEINDEX_03_ADD_WORK]);
        }
        if (!IsConfirmed())
            return;
        if (frame_ < COMPETARGETEXP_ANIME_DATA[^1])
        {
            // Jumps to the end of the current step, from frame 30 to 79 for example, so an
            // impatient player needs several confirms and the last step still fills the gauge.
            frame_ = COMPETARGETEXP_ANIME_DATA[GetSatisfactionStep()];
            return;
        }
        ApplySatisfaction(gauge[COMPETARGETEXP_ANIMEINDEX_02_ADD]);
        Pop();
    }

    /// <returns>The gauge was full and shows the next level.</returns>
    bool FillSatisfaction(int[] gauge, int add)
    {
        gauge[COMPETARGETEXP_ANIMEINDEX_00_VALUE] += add;
        gauge[COMPETARGETEXP_ANIMEINDEX_03_ADD_WORK] -= add;
        // The need is that of the level on the gauge, which runs ahead of the host's own level
        // until the booking.
        var need = compeData_.Get_groupData().Get_nextLvUpExp(gauge[COMPETARGETEXP_ANIMEINDEX_01_LV]);
        if (gauge[COMPETARGETEXP_ANIMEINDEX_00_VALUE] < need)
            return false;
        // One call gains at most one level and keeps the surplus: 130 points against a need of 100
        // leave 30.
        gauge[COMPETARGETEXP_ANIMEINDEX_00_VALUE] -= need;
        gauge[COMPETARGETEXP_ANIMEINDEX_01_LV]++;
        (gauge[COMPETARGETEXP_ANIMEINDEX_04_IS_LVUP], gauge[COMPETARGETEXP_ANIMEINDEX_05_LVUPCNT]) = (1, 0);
        AddEffectAnime(EFID_WIN_KIRAN_EFF_SE, 121, 88, 0, 0);
        return true;
    }

    void ApplySatisfaction(int add)
    {
        var (host, isOpen) = (compeData_.Get_groupData(), compeData_.Is_openTournament());
        if (isOpen && udat_.Is_openTournamentWin())
            compeData_.Proc_openTournamentRankUp(true);
        // Read before Add_exp, because the loop below needs the old level: from 3 to 5 it runs for
        // 3 and 4 and creates two buses.
        var level = host.Get_lv();
        // Add_exp stands first so that the host of an open tournament gains as well, although no
        // characters are looked for and no bus comes for it.
        if (!host.Add_exp(add) || isOpen)
            return;
        compeData_.Proc_lvUp_findChara();
        for (var i = level; i < host.Get_lv(); i++)
        {
            const int BusWait = 100;
            var bus = udat_.Create_vehicleObj(Character2.VEHICLEID_BUS, AppData.RESGOLFCOM_IMG_VEHICLE_BUS, BusWait);
            bus.Set_busParam(Character2.BUS_EVENTTYPE_GROUP_LVUP, 0, host.id_);
            // Only the first bus gets the event flag, however many levels were gained.
            if (i == level)
                bus.On_gameFlag(Character2.GAMEFLAG_BUS_EVENTFLAG);
        }
    }

    void Draw_type_compe_target_exp(Graphics g)
    {
        var (host, isDone) = (compeData_.Get_groupData(), frame_ >= COMPETARGETEXP_ANIME_DATA[^1]);
        apdat_.Draw_window(g, 240, 189, 0, LT("グループの満足度"), 0);
        apdat_.Draw_box(g, 5, 100, 235, 171, 0);
        DrawHostPicture(g, 11, 41, host, isDone, false);
        var size = GetListFontSize<string>(g, textAry_, static text => (text, 120));
        DrawString_colorAndFontSize(g, textAry_[0], 162, 44, AppData.COLOR_BLUE, size, Graphics.ANCHOR_CENTER);
        DrawString_colorAndFontSize(g, textAry_[1], 162, 58, AppData.COLOR_BLACK, size, Graphics.ANCHOR_CENTER);
        DrawHostGauge(g, host);
        DrawRatedHoles(g);
        Draw_systemButton1_select(g, 120, 175, LT("了解"), 87, 0, isDone);
        AddConfirmTouch();
    }

    void DrawHostGauge(Graphics g, GroupData host)
    {
        var (gauge, step) = (COMPETARGETEXP_ANIMEVALUE[0], GetSatisfactionStep());
        var (level, isUp, time) = (gauge[COMPETARGETEXP_ANIMEINDEX_01_LV], gauge[COMPETARGETEXP_ANIMEINDEX_04_IS_LVUP] == 1, gauge[COMPETARGETEXP_ANIMEINDEX_05_LVUPCNT]);
        Draw_strLv(g, 100, 81, false);
        apdat_.DrawNumImage(g, isUp ? AppData.RESCOMNUMBER_SEB_NUMBER02 : AppData.RESCOMNUMBER_SEB_NUMBER03, level, 118, 82);
        DrawGauge(g, 152, 82, UserData.METERID_GAGE_REVIEW02, GameUtil.RateConvert(gauge[COMPETARGETEXP_ANIMEINDEX_00_VALUE], 0, host.Get_nextLvUpExp(level), 0, 100, true));
        if (GainedSatisfaction >= 1)
        {
            // The frame passed on runs from 0 to 11, the length of the jump step. Outside that
            // step the number rests at its base line.
            var jump = step == COMPETARGETEXP_ANIME_01_JUMPEFF ? (int)GameUtil.GetParabolaValue(6, 12, frame_ - COMPETARGETEXP_ANIME_DATA[0], true) : 0;
            apdat_.Draw_plusValue(g, 207, 83 - jump, gauge[COMPETARGETEXP_ANIMEINDEX_03_ADD_WORK], AppData.RESCOMNUMBER_SEB_NUMBER15, Graphics.ANCHOR_LEFT, 0, AppData.NUMF_SMALL_PLUS);
        }
        // The members say it themselves: over the level it would hide the heading.
        if (isUp && time < 50)
            apdat_.Draw_fukidashi(g, LT("集客UP！"), 49, 44 - time % 6 / 3, AppData.COLOR_BLUE, 10);
    }

    /// <summary>The holes as they were received.</summary>
    void DrawRatedHoles(Graphics g)
    {
        var (holes, sum) = (udat_.compeCourseList_, 0);
        DrawStrip(g, 7, 102, 226, "");
        DrawString_colorAndFontSizeLimit(g, LT("コースの評価"), 14, 104, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_LEFT, 120);
        var track = apdat_.resGolfCom_.img[compeData_.Is_openTournament() ? AppData.RESGOLFCOM_IMG_COMPE_STRIP_OPEN : AppData.RESGOLFCOM_IMG_COMPE_STRIP];
        // The strip is tiled by its own width and the last tile may reach past the edge, so it is
        // clipped. The clip ends before icons and scores are drawn.
        g.ClipRect(7, 118, 226, 50, true);
        for (var x = 7; x < 233; x += track.width_)
            g.DrawImage(track, x, 118);
        g.PopClip();
        for (var i = 0; i < holes.Size(); i++)
        {
            var (hole, x) = (holes.Get(i), 22 + 45 * i);
            // The total is summed while the holes are drawn, so it can be drawn only after the
            // loop.
            sum += hole.Get_compeScore();
            hole.Draw_courseIcon(g, x, 146, true, true);
            udat_.Draw_courseScore(g, x + 8, 126, hole.Get_compeScore(), 0, Graphics.ANCHOR_CENTER);
        }
        apdat_.Draw_score(g, 229, 105, sum, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_RIGHT, 1);
        DrawString_colorAndFontSizeLimit(g, LT("合計"), 186, 104, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_RIGHT, 40);
    }
}
