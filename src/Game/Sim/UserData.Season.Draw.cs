/*
 * Draws the season's report that appears when a month ends. Draw_endMonth reads the state and its
 * counter from paramI_, lets the board grow while it fades in, and then draws one of three pages
 * on it: income, popular holes or weather forecast. The pages get the board's upper left corner as
 * ox and oy and place everything relative to it. Drawing only reads the parameters and the
 * endMonth lists, so they must be filled before a page is shown.
 */
namespace game;

partial class UserData
{
    // The report's own colours.
    static readonly int COLOR_BAND = Graphics.GetColorOfRGB(193, 251, 255);
    static readonly int COLOR_GRAPH_LINE = Graphics.GetColorOfRGB(185, 187, 195), COLOR_GRAPH_STRIPE = Graphics.GetColorOfRGB(225, 227, 234);
    /// <summary>
    /// Both colour tables are indexed by the cell of a record: blue for Income, red for Expense.
    /// The paler pair is for past seasons.
    /// </summary>
    static readonly int[] COLOR_BARS_NOW = [Graphics.GetColorOfRGB(83, 91, 255), Graphics.GetColorOfRGB(238, 36, 36)];
    static readonly int[] COLOR_BARS_OLD = [Graphics.GetColorOfRGB(128, 183, 219), Graphics.GetColorOfRGB(244, 183, 207)];

    /// <summary>
    /// Height in pixels of a bar that reaches the top value; it equals the height of the frame in
    /// Draw_endMonth_income.
    /// </summary>
    const int GraphHeight = 45;
    const int RankedHoles = 5;

    static readonly object[] closeButton =
        [MyFormBase.SYSTEMBUTTON_HAMPERCOM_SEB_BUTTON, 2, AppData.RESGOLFCOM_SEB_BUTTON_CLOSE, AppData.RESGOLFCOM_IMG_BUTTON_CLOSE, 0];

    public void Draw_endMonth(Graphics g)
    {
        var state = paramI_[PARAMI_ENDMONTH_STATE];
        if (state == ENDMONTHSTATE_NONE)
            return;
        var (view, board) = (GameView.GetInstance(), apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_ENDMONTH_BOARD]);
        var (w, h) = (board.width_, board.height_);
        var (x, y) = (view.GetGameWidth() / 2 - w / 2, view.GetGameHeight() / 2 - h / 2);
        // Stands before the fade-in's return, so the touch command is registered in that state
        // too.
        GameView.AddTouch(GameView.ID_DLGCMD);
        if (state == ENDMONTHSTATE_FADEIN)
        {
            // The last number of the state's row, less one, is the counter at which the board has
            // its full size. With a last number of 10, the board starts at 10 pixels for counter 0
            // and is complete at 9. Page, button and title wait until the next state.
            var (time, end) = (paramI_[PARAMI_ENDMONTH_STATECNT], ENMONTH_ANIME[state][^1] - 1);
            g.DrawScaledImage(board, x, y, GameUtil.RateConvert(time, 0, end, 10, w, true), GameUtil.RateConvert(time, 0, end, 10, h, true), 0, 0, w, h);
            return;
        }
        g.DrawImage(board, x, y);
        // A state without a page of its own shows just the board, with the button and title.
        switch (state)
        {
            case ENDMONTHSTATE_INCOME: Draw_endMonth_income(g, x, y); break;
            case ENDMONTHSTATE_POPULAR5: Draw_endMonth_popular5(g, x, y); break;
            case ENDMONTHSTATE_SEASON: Draw_endMonth_season(g, x, y); break;
        }
        apdat_.frmGame_.systemButton_.Draw(g, x + w - 27, y - 5, MyFormBase.GetTouchCommand_click(Canvas.KEYID_2, 0, 0, 1, 0, -1), closeButton);
        SubForm.DrawString_colorAndFontSizeLimit(g, Language.LT("季節報告"), x + w / 2, y + 12, COLOR_DARK, 12, Graphics.ANCHOR_CENTER, 102);
    }

    void DrawReportHeader(Graphics g, int ox, int oy)
    {
        g.FillRect(ox + 16, oy + 39, 168, 18, COLOR_BAND);
        // The year is stored from 0 and shown from 1. The number ends at a fixed right edge, so
        // more digits grow to the left and never run into the unit.
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_QUILLON1_NUMBER03_2, paramI_[PARAMI_ENDMONTH_START_YEAR] + 1, ox + 42, oy + 42, 0, Graphics.ANCHOR_RIGHT);
        apdat_.DrawDateUnit(g, ox + 45, oy + 42, AppData.NUMF_YEAR);
        SubForm.Draw_icon(g, ox + 61, oy + 39, SubForm.ICON_SEASON, paramI_[PARAMI_ENDMONTH_SEASON]);
    }

    static void DrawReporter(Graphics g, int ox, int oy) =>
        SubForm.Draw_windowCharaFrame(g, SubForm.WINDOWCHARAID_SECRETARY, SubForm.WINDOWCHARA_SEB_TATI, 1, 0, ox + 15, oy + 165, 0);

    public void Draw_endMonth_income(Graphics g, int ox, int oy)
    {
        var pack = apdat_.resGolfCom_;
        DrawReportHeader(g, ox, oy);
        apdat_.DrawSeb(g, ox + 112, oy + 42, pack, AppData.RESGOLFCOM_SEB_ICON_INCOME, 0);
        SubForm.DrawString_colorAndFontSizeLimit(g, Language.LT("収支"), ox + 128, oy + 44, AppData.COLOR_BLACK, 10, Graphics.ANCHOR_LEFT, 50);
        g.DrawRect(ox + 44, oy + 66, 113, 45, COLOR_GRAPH_LINE);
        g.FillRect(ox + 45, oy + 67, 112, 9, COLOR_GRAPH_STRIPE);
        g.FillRect(ox + 45, oy + 84, 112, 10, COLOR_GRAPH_STRIPE);
        g.FillRect(ox + 45, oy + 102, 112, 9, COLOR_GRAPH_STRIPE);
        g.DrawImage(pack.img[AppData.RESGOLFCOM_IMG_ENDMONTH_SCALE], ox + 36, oy + 58);
        // The label at the top and the height of the bars use the same parameter, so scale and
        // bars agree.
        DrawScale(g, ox + 42, oy + 67, paramI_[PARAMI_ENDMONTH_SET_TOPVALUE]);
        DrawScale(g, ox + 42, oy + 105, 0);
        // The oldest season stands on the left and the newest is last, with ago 0. Of four
        // seasons, the first gets ago 3 and x 48, the last ago 0 and x 102. The frame has room for
        // six.
        var seasons = endMonthIncomeRecordList_.Size();
        for (var i = 0; i < seasons; i++)
            DrawBars(g, ox + 48 + 18 * i, oy, endMonthIncomeRecordList_.Get(i), seasons - 1 - i);
        g.FillRect(ox + 16, oy + 123, 168, 34, COLOR_BAND);
        // LastElement needs at least one record; without any, the band stays empty.
        if (seasons > 0)
        {
            var now = endMonthIncomeRecordList_.LastElement();
            DrawTotal(g, ox, oy + 131, Income, now, "売り上げ", AppData.RESCOMNUMBER_SEB_NUMBER03);
            DrawTotal(g, ox, oy + 144, Expense, now, "維持費", AppData.RESCOMNUMBER_SEB_NUMBER06);
        }
        DrawReporter(g, ox, oy);
    }

    static void DrawScale(Graphics g, int x, int y, int value) =>
        SubForm.Draw_scaleNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER17, value, x, y, Graphics.ANCHOR_RIGHT);

    /// <param name="ago">Seasons since then.</param>
    void DrawBars(Graphics g, int x, int oy, int[] record, int ago)
    {
        // Counts back from the current season around the year. In season 1 with ago 3 this gives
        // (1 - 3 + 4) % 4 = 2. The added 4 is needed because % keeps the sign of a negative
        // number.
        var (pack, season) = (apdat_.resCom_, (apdat_.GetSeason(paramI_[PARAMI_ENDMONTH_START_MONTH]) - ago % 4 + 4) % 4);
        apdat_.DrawSeb_halfSize(g, x, oy + 113, pack.seb[AppData.RESCOM_SEB_ICON_SEASON_02], pack.img[AppData.RESCOM_IMG_ICON_SEASON_02], season);
        for (var cell = 0; cell < record.Length; cell++)
        {
            var height = (int)GameUtil.RateConvert((long)record[cell], 0, paramI_[PARAMI_ENDMONTH_SET_TOPVALUE], 0, GraphHeight, true);
            // Only the newest season's bars rise, between the first two times of the income row;
            // the older ones stand at full height from the start.
            if (ago == 0 && paramI_[PARAMI_ENDMONTH_STATE] == ENDMONTHSTATE_INCOME)
                height = GameUtil.RateConvert(paramI_[PARAMI_ENDMONTH_STATECNT], ENMONTH_ANIME[ENDMONTHSTATE_INCOME][0], ENMONTH_ANIME[ENDMONTHSTATE_INCOME][1], 0, height, true);
            // The foot stays at oy + 111 and the bar grows upwards. The cell also picks the
            // colour, so a record may hold no more than two numbers.
            g.FillRect(x + 5 * cell, oy + 111 - height, 5, height, (ago == 0 ? COLOR_BARS_NOW : COLOR_BARS_OLD)[cell]);
        }
    }

    /// <summary>
    /// The cell picks both the amount and the colour of the square, which thereby serves as the
    /// legend for the newest bars.
    /// </summary>
    static void DrawTotal(Graphics g, int ox, int y, int cell, int[] record, string label, int numberSet)
    {
        g.FillRect(ox + 36, y, 6, 6, COLOR_BARS_NOW[cell]);
        SubForm.DrawString_colorAndFontSize(g, Language.LT(label), ox + 46, y - 2, COLOR_BROWN, 10, Graphics.ANCHOR_LEFT);
        apdat_.Draw_money(g, ox + 166, y - 2, record[cell], numberSet, Graphics.ANCHOR_RIGHT, 0);
    }

    public void Draw_endMonth_popular5(Graphics g, int ox, int oy)
    {
        DrawReportHeader(g, ox, oy);
        SubForm.DrawString_colorAndFontSizeLimit(g, Language.LT("人気ｺｰｽﾗﾝｷﾝｸﾞ"), ox + 129, oy + 42, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 98);
        // One size for all names: each name starts with the size the one before has left, so the
        // longest decides.
        var size = 11;
        for (var i = 0; i < RankedHoles && i < endMonthCourseList_.Size(); i++)
        {
            // The more points, the further left the heart.
            var hole = endMonthCourseList_.Get(i);
            // The name begins at 38 and the heart at 158 - 8 for each digit, which leaves 120 - 8
            // for each digit. Four digits give 88 pixels, so the name ends at 126, just where the
            // heart begins. Up to three digits, the limit of 95 applies.
            size = SubForm.Get_strFitLen_fontSize(g, hole.Get_courseNumberName(), size, Math.Min(95, 120 - 8 * AppData.GetFig(hole.Get_pointGood())), 7);
        }
        // Always five rows: places without a hole get null, and DrawRankedHole then shows dashes
        // and no points.
        for (var i = 0; i < RankedHoles; i++)
            DrawRankedHole(g, ox, oy + 63 + 18 * i, i, i < endMonthCourseList_.Size() ? endMonthCourseList_.Get(i) : null, size);
        DrawReporter(g, ox, oy);
    }

    static void DrawRankedHole(Graphics g, int ox, int y, int place, Course hole, int size)
    {
        apdat_.DrawNumImage(g, place == 0 ? AppData.RESCOMNUMBER_SEB_NUMBER05_2 : AppData.RESCOMNUMBER_SEB_NUMBER05, place + 1, ox + 33, y, 0, Graphics.ANCHOR_RIGHT);
        // Smaller text is moved down by half the difference to 11, so that it stays in the middle
        // of the row: 2 pixels for size 7.
        SubForm.DrawString_colorAndFontSize(g, hole?.Get_courseNumberName() ?? "－－－", ox + 38, y + 2 + (11 - size) / 2, AppData.COLOR_BLACK, size, Graphics.ANCHOR_LEFT);
        if (hole != null)
        {
            var points = hole.Get_pointGood();
            apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER03, points, ox + 176, y + 2, 0, 0, Graphics.ANCHOR_RIGHT);
            SubForm.Draw_icon(g, ox + 158 - 8 * AppData.GetFig(points), y - 2, SubForm.ICON_GOLF_GOODBAD, 0);
        }
        g.FillRect(ox + 20, y + 16, 158, 1, COLOR_GRAPH_STRIPE);
    }

    public void Draw_endMonth_season(Graphics g, int ox, int oy)
    {
        g.DrawImage(apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_FORECAST_BACK], ox + 18, oy + 37);
        // The forecast is for the season after the reported one; after season 3 comes 0.
        DrawForecastTitle(g, ox + 100, oy + 43, (paramI_[PARAMI_ENDMONTH_SEASON] + 1) % 4);
        // Numbers below WEATHERID_SUNNY are shown as sunny; CheckLoaded lets them through down to
        // 0.
        var first = Math.Max(paramI_[PARAMI_WEATHER_NEXTID], WEATHERID_SUNNY);
        var second = Math.Max(paramI_[PARAMI_WEATHER_NEXTID_AFTER], WEATHERID_SUNNY);
        // The same weather twice is drawn once in the middle, otherwise both stand side by side
        // with a word between them.
        if (first == second)
        {
            DrawWeather(g, ox + 100, oy, first);
        }
        else
        {
            DrawWeather(g, ox + 67, oy, first);
            DrawWeather(g, ox + 133, oy, second);
            SubForm.DrawString_colorAndFontSizeLimit(g, Language.LT("のち"), ox + 101, oy + 103, AppData.COLOR_BLACK, 10, Graphics.ANCHOR_CENTER, 32);
        }
        DrawRainRate(g, ox + 100, oy + 135, paramI_[PARAMI_WEATHER_RAINRATE]);
    }

    static void DrawForecastTitle(Graphics g, int x, int y, int season)
    {
        var text = Language.LT("<0>の天気予報", Language.LT(AppData.SEASON_NAME[season]));
        var size = SubForm.Get_strFitLen_fontSize(g, text, 12, 135, 7);
        // Half the width of icon and text together, with 20 pixels for the icon. A text of 80
        // gives 50: the icon starts at x - 50, the text at x - 30, and it ends at x + 50.
        var half = (SubForm.Get_strLen(g, text, size) + 20) / 2;
        SubForm.Draw_icon(g, x - half, y, SubForm.ICON_SEASON, season);
        SubForm.DrawString_colorAndFontSize(g, text, x + half, y + 1 + (12 - size) / 2, AppData.COLOR_WHITE, size, Graphics.ANCHOR_RIGHT);
    }

    static void DrawWeather(Graphics g, int x, int oy, int weather)
    {
        apdat_.DrawSeb(g, x - 17, oy + 92, apdat_.resGolfCom_, AppData.RESGOLFCOM_SEB_ICON_WEATHER02, weather);
        SubForm.DrawString_colorAndFontSizeLimit(g, Language.LT(WEATHER_NAME[weather]), x, oy + 78, AppData.COLOR_BLUE, 10, Graphics.ANCHOR_CENTER, 48);
    }

    /// <summary>Word, number and percent sign in one line around x.</summary>
    static void DrawRainRate(Graphics g, int x, int y, int percent)
    {
        var (text, digits) = (Language.LT("降水確率"), 8 * AppData.GetFig(percent));
        var size = SubForm.Get_strFitLen_fontSize(g, text + "%", 10, 96 - digits, 7);
        var (textWidth, signWidth) = (SubForm.Get_strLen(g, text, size), SubForm.Get_strLen(g, "%", size));
        // The 4 are two gaps of 2 pixels, before and after the number. With a word of 40, two
        // digits of 8 and a sign of 8, half of 68 is 34: the word starts at x - 34, the number at
        // x + 8 and the sign at x + 26.
        x -= (textWidth + digits + signWidth + 4) / 2;
        SubForm.DrawString_colorAndFontSize(g, text, x, y + (10 - size) / 2, AppData.COLOR_WHITE, size, Graphics.ANCHOR_LEFT);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER03, percent, x + textWidth + 2, y);
        SubForm.DrawString_colorAndFontSize(g, "%", x + textWidth + digits + 4, y + (10 - size) / 2, AppData.COLOR_WHITE, size, Graphics.ANCHOR_LEFT);
    }
}
