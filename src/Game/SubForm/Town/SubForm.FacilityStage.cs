namespace form;

// What happens to a facility happens on a stage: above it stands between the secretary and the owner, below its values count up.
// The play goes through steps on two pages, and the last step of each waits for the player.
partial class SubForm
{
    const int TENANTITEM_ANIMEINDEX_P1_01_THROUGH1 = 1;
    const int TENANTITEM_ANIMEINDEX_P1_02_THROUGH2 = 2;

    const int TENANTITEM_ANIMEINDEX_P2_001_COMBI = 1;
    const int TENANTITEM_ANIMEINDEX_P2_002_WAIT = 2;
    const int TENANTITEM_ANIMEINDEX_P2_01_EFF = 3;
    const int TENANTITEM_ANIMEINDEX_P2_02_WAIT = 4;
    const int TENANTITEM_ANIMEINDEX_P2_03_CNTANIME = 5;

    static readonly int stageEdgeColor = Graphics.GetColorOfRGB(174, 124, 17);

    /// <returns>The step that ran in this update, and whether its time is over.</returns>
    (int Step, bool IsOver) RunStageStep(int[] steps)
    {
        var step = Math.Min(anime_[ANIME_STATE], steps.Length - 1);
        var time = ++anime_[ANIME_STATECNT];
        // Whatever flies needs a few updates to take off.
        var isOver = steps[step] < 0 ? time > 10 && effect_.IsEmpty() : time >= steps[step];
        if (isOver && step < steps.Length - 1)
            BeginStageStep(step + 1);
        return (step, isOver);
    }

    void BeginStageStep(int step) => (anime_[ANIME_STATE], anime_[ANIME_STATECNT]) = (step, 0);

    void BeginStagePage(int page)
    {
        page_ = page;
        BeginStageStep(0);
    }

    /// <summary>Without a gain there is nothing to bounce for.</summary>
    void SkipStageBounce()
    {
        if (page_ == 1 && anime_[ANIME_STATE] == TENANTITEM_ANIMEINDEX_P2_01_EFF && TenantData.work_tenantItemParam[2].Sum() == 0)
            BeginStageStep(TENANTITEM_ANIMEINDEX_P2_02_WAIT);
    }

    bool IsStageOver(int[] steps) => anime_[ANIME_STATE] == steps.Length - 1 && anime_[ANIME_STATECNT] >= steps[^1];

    /// <summary>A facility in a frame, between the secretary and the owner.</summary>
    /// <param name="subFormType">The screen decides what the two do.</param>
    /// <param name="updateCnt">Updates.</param>
    /// <param name="itemData">An item that is used on the facility, or null.</param>
    /// <param name="itemNum">Not used.</param>
    /// <param name="objAry">Of the use of an item: page, step, and updates in the step.</param>
    public static void Draw_tenantItemTop(Graphics g, int ox, int oy, int subFormType, int updateCnt, ItemData itemData, TenantData tenantData, int itemNum, object[] objAry)
    {
        const int Shelf = 4, Floor = 72;
        var (stage, frame) = (apdat_.resEvent_.img[AppData.RESEVENT_IMG_EVENT_HAPPY], apdat_.resEvent_.img[AppData.RESEVENT_IMG_PRESENTBACK01]);
        g.FillRect(ox - 1, oy - 1, stage.width_ + 2, stage.height_ + 2, stageEdgeColor);
        g.DrawImage(stage, ox, oy);
        var (left, top) = (ox + 90 - frame.width_ / 2, oy + 7);
        g.DrawImage(frame, left, top);
        var offset = tenantData.eventWindow_offPos_;
        MapchipData.Draw_mapchip_window(g, left + Shelf, top + Shelf, frame.width_ - 2 * Shelf, frame.height_ - 2 * Shelf, left + Shelf + offset[0], oy + offset[1] + 40, tenantData.id_, 0);

        var hop = subFormType == TYPE_TENANT_LVUP_ANIME_NEW && (updateCnt & 30) < 20 ? (int)GameUtil.GetParabolaValue(6, 20, updateCnt & 30, true) : 0;
        var (page, step, count) = subFormType == TYPE_TENANT_ANIME_NEW ? ((int)objAry[0], (int)objAry[1], (int)objAry[2]) : (0, 0, 0);
        var isUsed = page == 1 && step == TENANTITEM_ANIME_P2.Length - 1 && count >= TENANTITEM_ANIME_P2[^1];
        var (pose, frameOfPose) = subFormType == TYPE_TENANT_LVUP_ANIME_NEW ? (WINDOWCHARA_SEB_GLAD_FRONT, (updateCnt & 30) < 20 ? 1 : 0)
            : isUsed ? (WINDOWCHARA_SEB_APPLAUSE, updateCnt % 6 / 3)
            : (WINDOWCHARA_SEB_TATI, 0);
        DrawOnStage(WINDOWCHARAID_SECRETARY, ox + 30, pose, frameOfPose, 1);
        // The owner lifts the item, then throws it to the facility.
        var (isLifted, isThrown) = (page == 0 && step == TENANTITEM_ANIMEINDEX_P1_01_THROUGH1, page == 0 && step == TENANTITEM_ANIMEINDEX_P1_02_THROUGH2);
        if (isLifted || isThrown)
            (pose, frameOfPose) = isLifted ? (WINDOWCHARA_SEB_CHEER2, 1) : (WINDOWCHARA_SEB_PASS, 0);
        DrawOnStage(WINDOWCHARAID_PRESIDENT, ox + 150, pose, frameOfPose, 2);
        if (itemData != null && (isLifted || isThrown && count < 1))
            Draw_icon(g, ox + 142, oy + Floor - 35 - 16, ICON_ITEM_AND_BACK, itemData.id_);

        void DrawOnStage(int who, int x, int pose, int step, int direct)
        {
            Character2.Draw_charaShadow_insert(g, x, oy + Floor, false, 0);
            Draw_windowCharaFrame(g, who, pose, direct, step, x, oy + Floor - hop, 0);
        }
    }

    /// <summary>Price, quality and stock of a facility: on the first page as they were, on the second with what they gain.</summary>
    /// <param name="updateCnt">Not used, as item and number.</param>
    /// <param name="ary">Page, step, and updates in the step. Screens without steps show the first page.</param>
    public static void Draw_tenantItemBtm(Graphics g, int ox, int oy, int subFormType, int updateCnt, ItemData itemData, TenantData tenantData, int itemNum, int[] ary)
    {
        var (page, step, count) = subFormType is TYPE_TENANT_ANIME_NEW or TYPE_TENANT_LVUP_ANIME_NEW ? (ary[0], ary[1], ary[2]) : (0, 0, 0);
        var (before, after, gain) = (TenantData.work_tenantItemParam[0], TenantData.work_tenantItemParam[1], TenantData.work_tenantItemParam[2]);
        for (var id = 0; id < before.Length; id++)
        {
            var hop = page == 1 && step == TENANTITEM_ANIMEINDEX_P2_01_EFF ? (int)GameUtil.GetParabolaValue(6, 10, count - 7 * id, true) : 0;
            var value = page == 0 || step < TENANTITEM_ANIMEINDEX_P2_03_CNTANIME ? before[id]
                : step == TENANTITEM_ANIMEINDEX_P2_03_CNTANIME ? GameUtil.RateConvert(count, 0, TENANTITEM_ANIME_P2[step], before[id], after[id], true)
                : after[id];
            DrawStageValue(g, ox, oy + 19 * id - hop, tenantData, id, value, page == 1 && step >= TENANTITEM_ANIMEINDEX_P2_01_EFF ? gain[id] : 0);
        }
    }

    /// <param name="gain">Only shown when there is one.</param>
    static void DrawStageValue(Graphics g, int x, int y, TenantData kind, int id, int value, int gain)
    {
        var (right, gainX) = (x + 108, x + 118);
        Draw_icon(g, x, y, ICON_TENANTPARAM, id);
        DrawString_colorAndFontSizeLimit(g, LT(Tenant.TENANTPARAM_NAME[id]), x + 18, y + 1, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 44);
        if (!kind.Is_paramAble(id))
            DrawString_colorAndFontSize(g, "---", right, y + 1, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_RIGHT);
        else if (id == TenantData.TENANTPARAM_PRICE)
        {
            apdat_.Draw_money(g, right, y + 2, value, AppData.RESCOMNUMBER_SEB_NUMBER03, Graphics.ANCHOR_RIGHT, 0);
            if (gain != 0)
                apdat_.Draw_plusMoney(g, gainX, y + 2, gain, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_LEFT, 0);
        }
        else
        {
            apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER03, value, right, y + 2, 0, 0, Graphics.ANCHOR_RIGHT);
            if (gain != 0)
                apdat_.Draw_plusValue(g, gainX, y + 2, gain, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_LEFT, 0, AppData.NUMF_PLUS);
        }
    }
}
