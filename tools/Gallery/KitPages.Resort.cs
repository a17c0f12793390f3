/*
 * Draws four pages of what the game lays over the map: the season's report, news with meters, the
 * bars on the lower edge, and the weather. They share one made-up resort, which the first page to
 * ask for it creates. The pages don't wait for the game to move on: they write states and counters
 * derived from update into the resort and then call its drawing methods. What a page writes stays
 * there for the others.
 */
using form;
using game;
using main;
using surface;
using vanto.nexa.ui;

namespace Larkmoor.Gallery;

// What the running resort shows over its map.
partial class KitPages
{
    /// <summary>
    /// Null until Resort is first read; the pages go through Resort and not through this field.
    /// </summary>
    UserData state;

    /// <summary>A resort with something to tell.</summary>
    UserData Resort => state ??= MakeResort();

    /// <summary>
    /// Starts a new game and then fills in what the reports show. The sizes of the view are set
    /// before that, in pixels at three to a unit.
    /// </summary>
    UserData MakeResort()
    {
        GameView.GetInstance().SetSize(Width * 3, Height * 3);
        GameView.GetInstance().SetScaleRatio(300);
        (GameForm.VIEW_W, GameForm.VIEW_H) = (Width, Height);
        hub.NewGame(0, "Larkmoor", true, 0);
        var resort = UserData.GetInstance();
        // The order counts: DrawEdges takes the second course, Lighthouse, for its score.
        foreach (var (name, good) in new[] { ("風のｺｰｽ", 1284), ("Lighthouse", 96), ("湖の名門ｺｰｽ", 7) })
        {
            var hole = Course.Generate_course();
            hole.Set_courseName(name);
            hole.Add_pointGood(good);
            // Both lists hold the same course, so a score set through one shows in the other too.
            resort.endMonthCourseList_.Add(hole);
            resort.compeCourseList_.Add(hole);
        }
        foreach (var (income, expense) in new[] { (5200, 4100), (9800, 4000), (14200, 9000), (12800, 11900), (21000, 12000), (26500, 15250) })
            resort.endMonthIncomeRecordList_.Add([income, expense]);
        // Above the largest sum in the records, 26500.
        resort.paramI_[UserData.PARAMI_ENDMONTH_SET_TOPVALUE] = 30000;
        (resort.paramI_[UserData.PARAMI_ENDMONTH_START_MONTH], resort.paramI_[UserData.PARAMI_ENDMONTH_SEASON]) = (4, 0);
        (resort.paramI_[UserData.PARAMI_WEATHER_NEXTID], resort.paramI_[UserData.PARAMI_WEATHER_NEXTID_AFTER]) = (UserData.WEATHERID_SUNNY, UserData.WEATHERID_RAIN);
        resort.paramI_[UserData.PARAMI_WEATHER_RAINRATE] = 25;
        return resort;
    }

    /// <summary>
    /// Shows two of the three reports side by side and moves on by one every 100 updates. At update
    /// 250 the state's counter is 50, the left report is number 2 and the right one number (2 + 1)
    /// % 3 = 0.
    /// </summary>
    void DrawSeasonReport(Graphics g, int update)
    {
        Resort.paramI_[UserData.PARAMI_ENDMONTH_STATE] = UserData.ENDMONTHSTATE_INCOME;
        Resort.paramI_[UserData.PARAMI_ENDMONTH_STATECNT] = update % 100;
        Action<Graphics, int, int>[] reports = [Resort.Draw_endMonth_income, Resort.Draw_endMonth_popular5, Resort.Draw_endMonth_season];
        var (x, y) = (6 + 208 * (update / 100 % 2), 30);
        for (var i = 0; i < 2; i++)
        {
            var report = reports[(update / 100 + i) % reports.Length];
            g.DrawImage(hub.resGolfCom_.img[AppData.RESGOLFCOM_IMG_ENDMONTH_BOARD], 6 + 210 * i, y);
            report(g, 6 + 210 * i, y);
        }
    }

    void DrawNews(Graphics g, int update)
    {
        var guest = hub.characterData_[1].id_;
        // The place in this array is the type of the report, and each type has its own numbers.
        int[][] news = [[0, 0, 64], [guest, 3], [guest, 1], [guest, 2]];
        for (var type = 0; type < news.Length; type++)
        {
            // Emptied for each type, so that Get(0) below is the report just registered.
            Resort.bonusReportList_.RemoveAllElements();
            Resort.Regist_bonusReport(type, guest, news[type]);
            // Runs from 15 to 64 and starts again, which keeps the report from ever reaching the
            // end of its time.
            Resort.bonusReportList_.Get(0)[UserData.BONUSREPORT_IDX_CNT] = 15 + update % 50;
            // Two columns and two rows: type 3 lies at 4 + 116 = 120 and 78 - 32 = 46.
            g.PushOrigin(4 + type % 2 * 116, type / 2 * 78 - 32, true);
            Resort.Draw_bonusReport(g);
            g.PopOrigin();
        }
        // The first value runs from 0 to 100; meters 1, 3 and 4 get a second one, fixed at 90.
        for (var i = 0; i < 5; i++)
            UserData.Draw_meter(g, 4, 166 + 14 * i, i, i is 1 or 3 or 4 ? [update % 101, 90] : [update % 101]);
        g.PushOrigin(240, -16, true);
        Resort.Draw_buildEff(g);
        g.PopOrigin();
        Resort.Draw_openTournamentInfo(g, 246, 84, AppData.RESGOLFCOM_IMG_COMPE_INFO_OPEN);
        Resort.Draw_openTournamentInfo(g, 246, 156, AppData.RESGOLFCOM_IMG_COMPE_INFO);
        Resort.Draw_courseScore(g, 130, 170, 64, update % 6, Graphics.ANCHOR_LEFT);
    }

    /// <summary>All that can rest on the lower edge of the map at once.</summary>
    void DrawEdges(Graphics g, int update)
    {
        var (resort, guest) = (Resort, hub.characterData_[2]);
        // The page is drawn again and again, but guests, advert and time bars must be added once.
        // Guests on the list show that this has been done. Resort is read before this test, so the
        // new game has already begun.
        if (hub.guestList_.IsEmpty())
        {
            for (var i = 0; i < 4; i++)
            {
                var entrant = resort.Appear_guestFromBus(i, 0, true);
                // Spreads the four guests along the bar, at 12, 37, 62 and 87.
                entrant.paramI_[Character2.PARAMI_COMPE_DRAWBTM_PX] = 12 + 25 * i;
                entrant.On_gameFlag(Character2.GAMEFLAG_COMPE_ISDRAW);
            }
            hub.advertiseList_.Add(new Advertise());
            resort.Regist_timeBar(UserData.TIMEBAR_TYPE_ADVERTISE, 0);
            resort.Regist_timeBar(UserData.TIMEBAR_TYPE_STOREPOPULARUP, 0);
            resort.Set_btmBarDrawInfo(true);
            resort.compeCourseList_.Get(1).Change_compeScoreState(1);
            resort.compeCourseList_.Get(1).Set_compeScore(64);
        }
        // The state is set on each drawing and the counters after it, so that update alone decides
        // which moment of the 200 is shown.
        resort.Change_compeState(UserData.COMPESTATE_02_MAIN);
        (resort.paramI_[UserData.PARAMI_COMPE_STATECNT], UserData.drawAbleBtmBarCnt) = (update % 200, update % 200);
        resort.compeCourseList_.Get(1).paramI_[Course.PARAMI_COMPESCORE_STATECNT] = update % 200;
        resort.timeBarList_.Get(0)[UserData.TIMEBAR_IDX_TIME_SEC] = update % 200 * 4;
        // Tops the messages up to two, one for each drawing, so the page goes on showing some when
        // old ones leave the list.
        if (resort.slideMsgList_.Size() < 2)
            resort.Regist_slideMsg(UserData.SLIDEMSG_ID_COURSEBOMBI, [0, 2, resort.slideMsgList_.Size()], 0);
        resort.Update_slideMsg();
        // Changes every 100 updates between a guest and a facility under the cursor. The other one
        // is set to null, so that just one is chosen.
        var isGuest = update / 100 % 2 == 0;
        hub.camera.cursorChara_ = isGuest ? hub.guestList_.Get(0) : null;
        hub.camera.cursorTenant_ = isGuest ? null : resort.tenantList_.FirstElement();
        resort.Draw_tournamentRecordOrder(g, resort.Get_btmBarAy(UserData.BTMBAR_TYPE_TOURNAMENT));
        resort.Draw_btmBarMsg(g);
        resort.Draw_timeBarMeter(g, 0, resort.Get_btmBarAy(UserData.BTMBAR_TYPE_BUSINESSACT));
        resort.Draw_slideMsg(g);
    }

    void DrawWeather(Graphics g, int update)
    {
        // Each weather lasts 60 updates: update 130 gives 130 / 60 = 2, and after the last id it
        // begins again at 0. The counter below runs on through the changes.
        Resort.Change_weather(update / 60 % UserData.WEATHERID_MAX);
        Resort.paramI_[UserData.PARAMI_WEATHER_CNT] = update;
        Resort.Draw_weather_back(g);
        Resort.Draw_weather_front(g);
        Resort.Draw_weather_name(g, 5, 25);
    }
}
