/*
 * Shows the entries of timeBarList_ as a stack of bars over the map. Draw_timeBarMeter climbs from
 * oy in list order, chooses the drawing by the type of each bar, and sets the vehicle count above
 * the last one. A second pass then lays the guest marks over the finished bars. The drawing only
 * reads time, goal and state; Update_timeBar is what moves them.
 */
namespace game;

partial class UserData
{
    const int TimeBarStep = 20;
    /// <summary>
    /// Width of a full filling in pixels. It starts 17 pixels into a frame of 82, so one pixel of
    /// frame is left at its right end.
    /// </summary>
    const int TimeBarFill = 64;

    static readonly int COLOR_TIMEBAR_LINE = Graphics.GetColorOfRGB(0, 0, 76);

    /// <summary>The meters, the oldest lowest, and how many vehicles bring guests.</summary>
    /// <param name="oy">Where free room ends.</param>
    public void Draw_timeBarMeter(Graphics g, int ox, int oy)
    {
        if (!GameForm.IsTopFormMain() || apdat_.frmGame_.state_ != GameForm.STATE_MAIN)
            return;
        // A bar is 18 high and the step is 20, which leaves a gap of 2. With oy = 300 the bars
        // stand at 282, 262, 242 and so on.
        var y = oy - 18;
        foreach (var bar in timeBarList_)
        {
            if (bar[TIMEBAR_IDX_DATATYPE] == TIMEBAR_TYPE_STOREPOPULARUP)
                DrawPopularBar(g, ox, y, bar);
            else if (GetCampaign(bar) is { } campaign)
                DrawCampaignBar(g, ox, y, bar, campaign);
            // A bar whose campaign is gone draws nothing but still takes its place. DrawGuestMarks
            // counts in the same way, so both must step for every entry or the marks slip onto the
            // wrong bars.
            y -= TimeBarStep;
        }
        DrawVehicleNum(g, ox, y - 1);
        DrawGuestMarks(g, ox + 68, oy - 13);
    }

    /// <summary>A campaign that may bring somebody new says so. The mark stands on its bar and reaches over the next one.</summary>
    void DrawGuestMarks(Graphics g, int x, int y)
    {
        var mark = apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_ADVERTISE_GUEST];
        foreach (var bar in timeBarList_)
        {
            // FindGuest takes the flag away half-way through the run, and the mark goes with it. A
            // missing campaign gives null, which is not true, so it gets no mark.
            if (bar[TIMEBAR_IDX_DATATYPE] == TIMEBAR_TYPE_ADVERTISE && bar[TIMEBAR_IDX_STATE] == Running
                && GetCampaign(bar)?.Check_gameFlag(Advertise.GAMEFLAG_BUSBONUS_GUEST) == true)
                g.DrawImage(mark, x - mark.width_ / 2, y - mark.height_);
            y -= TimeBarStep;
        }
    }

    static void DrawPopularBar(Graphics g, int x, int y, int[] bar)
    {
        var (pack, sheet) = (apdat_.resGolfCom_, apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_TIMEBAR]);
        g.DrawImage(sheet, x, y, 0, 0, 82, 18);
        apdat_.DrawSeb(g, x + 1, y + 1, pack, AppData.RESGOLFCOM_SEB_ICON_PLACE02, 1);
        g.DrawImage(sheet, x + 17, y + 1, 17, 19, GetBarFill(bar, TimeBarFill, 0), 16);
        DrawBarText(g, "来客数ｱｯﾌﾟ!", x + 49, y + 4);
    }

    /// <summary>
    /// Turns the time spent into a width. Running bars go from 64 to 0 and preparing ones from 0 to
    /// 64, so at time 0 the first is full and the second empty.
    /// </summary>
    static int GetBarFill(int[] bar, int from, int to) => GameUtil.RateConvert(bar[TIMEBAR_IDX_TIME_SEC], 0, bar[TIMEBAR_IDX_TIME_GOAL], from, to, true);

    static void DrawBarText(Graphics g, string text, int x, int y) =>
        SubForm.DrawString_colorAndFontSizeLimit(g, Language.LT(text), x, y, AppData.COLOR_WHITE, 10, Graphics.ANCHOR_CENTER, 56);

    /// <summary>
    /// The same frame as in DrawPopularBar, moved 18 to the right to make room for the icon of the
    /// advertised place: the filling moves from 17 to 35, the text from 49 to 67.
    /// </summary>
    static void DrawCampaignBar(Graphics g, int x, int y, int[] bar, Advertise campaign)
    {
        var (pack, sheet) = (apdat_.resGolfCom_, apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_TIMEBAR]);
        g.DrawImage(sheet, x, y, 0, 0, 17, 18);
        g.FillRect(x + 17, y, 1, 17, COLOR_TIMEBAR_LINE);
        g.DrawImage(sheet, x + 18, y, 0, 0, 82, 18);
        if (campaign.course_ is { } hole)
            hole.Draw_courseIcon(g, x + 1, y + 1, true, true);
        else
            apdat_.DrawSeb(g, x + 1, y + 1, pack, AppData.RESGOLFCOM_SEB_ICON_PLACE02, 5);
        apdat_.DrawSeb(g, x + 18, y + 1, pack, AppData.RESGOLFCOM_SEB_ICON_ADVERTISE, 0);
        apdat_.DrawSeb(g, x + 27, y + 10, apdat_.resQuillonCom_, AppData.RESQUILLONCOM_SEB_ICON_RANK, campaign.Get_advertiseData().advertiseRank_);
        var isRunning = bar[TIMEBAR_IDX_STATE] == Running;
        if (isRunning)
            g.DrawImage(sheet, x + 35, y + 1, 17, 37, GetBarFill(bar, TimeBarFill, 0), 16);
        else
            g.DrawImage(sheet, x + 35, y + 1, 17, 19, GetBarFill(bar, 0, TimeBarFill), 16);
        DrawBarText(g, isRunning ? "宣伝実行中" : "宣伝準備中", x + 67, y + 5);
    }

    /// <summary>
    /// Counts vehicles whose step is still below BusLeaves; those that have reached it no longer
    /// matter here. With none left, the sign isn't drawn at all.
    /// </summary>
    static void DrawVehicleNum(Graphics g, int x, int y)
    {
        var count = 0;
        foreach (var vehicle in apdat_.vehicleList_)
            count += vehicle.paramI_[Character2.PARAMI_STEP] < BusLeaves ? 1 : 0;
        if (count == 0)
            return;
        g.DrawImage(apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_VEHICLE_NUM], x, y);
        apdat_.Draw_multiValue(g, x + 29, y + 6, count, AppData.RESCOMNUMBER_SEB_NUMBER03, AppData.NUMF_MULTI, 0, Graphics.ANCHOR_LEFT);
    }
}
