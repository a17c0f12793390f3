/*
 * Paints the bar at the top of the map screen afresh from the current values at each call, and
 * keeps nothing between calls. Draw_topBar lays out the calendar from the left edge and places
 * money and research points by their distance from the right edge, so they follow the width of the
 * view. Draw_rightTopInfo stands apart: it paints only while a competition is prepared, and leaves
 * the counter to Draw_questSlideWindow.
 */
namespace form;

// What the player always sees: date and weather on the left, money and research points on the right.
partial class GameForm
{
    const int MoneyY = 8;

    static readonly int PrepareColor = Graphics.GetColorOfRGB(255, 247, 67);

    public void Draw_topBar(Graphics g)
    {
        DrawCalendar(g);
        DrawMoney(g, view_.GetGameWidth());
        DrawResearchPoint(g, view_.GetGameWidth() - 106, AppData.RESGOLFCOM_IMG_TOPBAR_RP_HEART, UserData.COSTTYPE_RP_SATISFY);
        DrawResearchPoint(g, view_.GetGameWidth() - 52, AppData.RESGOLFCOM_IMG_TOPBAR_RP_NATURE, UserData.COSTTYPE_RP_NATURE);
    }

    void DrawCalendar(Graphics g)
    {
        var (golf, calendar) = (apdat_.resGolfCom_, apdat_.save_.ints);
        // The plate goes first, since season, date and gauge are painted on top of it.
        g.DrawImage(golf.img[AppData.RESGOLFCOM_IMG_TOPBAR_LEFT], 0, 0);
        apdat_.DrawSeb(g, 0, 0, apdat_.resCom_, AppData.RESCOM_SEB_ICON_SEASON, apdat_.Get_season());
        DrawDate(g, calendar[AppData.SAVEI_YEAR], 36, 2, AppData.NUMF_YEAR);
        DrawDate(g, calendar[AppData.SAVEI_MONTH], 68, 1, AppData.NUMF_MONTH);
        DrawDate(g, calendar[AppData.SAVEI_WEEK], 90, 1, AppData.NUMF_WEEK);

        // The first two rows of the picture are the marker that runs down the gauge.
        const int Marker = 2;
        var gauge = golf.img[AppData.RESGOLFCOM_IMG_TOPBAR_WEEKGAUGE];
        g.DrawImage(gauge, 106, 1, 0, Marker, gauge.width_, gauge.height_ - Marker);
        // The time of the week, from 0 to WEEK_VALUE, becomes a y from 1 to the height of the
        // picture less 2: with 30 rows the marker goes from 1 down to 28.
        var y = GameUtil.RateConvert(calendar[AppData.SAVEI_TIME], 0, AppData.WEEK_VALUE, 1, gauge.height_ - Marker, true);
        g.DrawImage(gauge, 106, y, 0, 0, gauge.width_, Marker);
        apdat_.DrawSeb(g, 111, 3, golf, AppData.RESGOLFCOM_SEB_ICON_WEATHER01, udat_.Get_weatherId());
    }

    /// <param name="value">From 0.</param>
    /// <param name="unit">Frame that says what is counted.</param>
    static void DrawDate(Graphics g, int value, int x, int gap, int unit)
    {
        const int Top = 5;
        // The save counts from 0, so a stored month of 0 is shown as 1. The number ends at x, and
        // its unit is placed gap pixels further right.
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER01, value + 1, x, Top, 0, Graphics.ANCHOR_RIGHT);
        apdat_.DrawDateUnit(g, x + gap, Top, unit);
    }

    static void DrawMoney(Graphics g, int right)
    {
        g.DrawImage(apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_TOPBAR_MONEY], right - 108, 3);
        var money = apdat_.save_.lngs[AppData.SAVEL_MONEY];
        var digits = money < 0 ? AppData.RESCOMNUMBER_SEB_NUMBER06 : AppData.RESCOMNUMBER_SEB_NUMBER02;
        apdat_.Draw_money(g, right - 8, MoneyY, Math.Abs(money), digits, Graphics.ANCHOR_RIGHT, 0);
        // The amount is drawn without its sign, so the minus is set left of the digits, reckoned
        // at 8 pixels a figure: with 4 figures it is placed at right - 8 - 32 - 19, which is right
        // - 59.
        if (money < 0)
            apdat_.DrawSeb(g, right - 8 - 8 * AppData.GetFig(money) - 19, MoneyY, apdat_.resComNumber_, AppData.RESCOMNUMBER_SEB_NUMBER06, AppData.NUMF_MINUS);
    }

    void DrawResearchPoint(Graphics g, int x, int plate, int kind)
    {
        g.DrawImage(apdat_.resGolfCom_.img[plate], x, 22);
        apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER02, udat_.Get_researchPoint(kind), x + 45, 25, 0, 0, Graphics.ANCHOR_RIGHT);
    }

    /// <summary>While a competition is prepared, how far it is.</summary>
    /// <param name="x">Right edge of the view.</param>
    /// <param name="isSubWindow">Not used.</param>
    /// <param name="updateCnt">Not used.</param>
    public void Draw_rightTopInfo(Graphics g, int x, int y, bool isSubWindow, int updateCnt)
    {
        if (udat_.Is_compeState(UserData.COMPESTATE_01_PRIPARE))
            Draw_questSlideWindow(g, x - view_.GetBezellessSafeArea().Right - 100, y + 45);
    }

    /// <summary>How many entrants of the coming competition wait at the first tee.</summary>
    public void Draw_questSlideWindow(Graphics g, int ox, int oy)
    {
        g.DrawImage(apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_COMPE_PREPARE], ox, oy);
        SubForm.DrawString_colorAndFontSizeLimit(g, LT("準備中"), ox + 17, oy + 8, PrepareColor, 12, Graphics.ANCHOR_LEFT, 40);
        const int Digits = AppData.RESCOMNUMBER_SEB_NUMBER03;
        var state = UserData.GetInstance();
        // Without competition data the comparison with true fails as well, and the dashes below
        // are drawn instead of the numbers.
        if (state.Get_compeData()?.Check_gameFlag(CompeData.GAMEFLAG_BUS_ARRIVE) == true)
        {
            apdat_.Draw_divValue_new(g, ox + 96, oy + 10, state.paramI_[UserData.PARAMI_COMPE_COURSEWAITNUM], state.compeCharaDataList_.Size(),
                Digits, Digits, 0, Graphics.ANCHOR_RIGHT, AppData.NUMF_DIV);
            return;
        }
        // Three dashes, at 71, 80 and 89 pixels from ox, hold the place of the numbers.
        for (var i = 0; i < 3; i++)
            apdat_.DrawSeb(g, ox + 71 + 9 * i, oy + 10, apdat_.resComNumber_, Digits, AppData.NUMF_MINUS);
    }
}
