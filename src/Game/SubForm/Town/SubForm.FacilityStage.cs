namespace form;

partial class SubForm
{
    static readonly int stageEdgeColor = Graphics.GetColorOfRGB(174, 124, 17);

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
        g.ClipRect(left + Shelf, top + Shelf, frame.width_ - 2 * Shelf, frame.height_ - 2 * Shelf, true);
        var offset = tenantData.eventWindow_offPos_;
        MapchipData.Draw_mapchip(g, left + Shelf + offset[0], oy + offset[1] + 40, tenantData.id_, tenantData.Get_defaultDispDirect(), 0, false);
        g.PopClip();

        var hop = subFormType == TYPE_TENANT_LVUP_ANIME_NEW && (updateCnt & 30) < 20 ? (int)GameUtil.GetParabolaValue(6, 20, updateCnt & 30, true) : 0;
        var (page, step, count) = subFormType == TYPE_TENANT_ANIME_NEW ? ((int)objAry[0], (int)objAry[1], (int)objAry[2]) : (0, 0, 0);
        var isUsed = page == 1 && step == TENANTITEM_ANIME_P2.Length - 1 && count >= TENANTITEM_ANIME_P2[^1];
        var (pose, frameOfPose) = subFormType == TYPE_TENANT_LVUP_ANIME_NEW ? (WINDOWCHARA_SEB_GLAD_FRONT, (updateCnt & 30) < 20 ? 1 : 0)
            : isUsed ? (WINDOWCHARA_SEB_APPLAUSE, updateCnt % 6 / 3)
            : (WINDOWCHARA_SEB_TATI, 0);
        DrawOnStage(WINDOWCHARAID_SECRETARY, ox + 30, pose, frameOfPose, 1);
        // The owner lifts the item, then throws it to the facility.
        if (page == 0 && step is 1 or 2)
            (pose, frameOfPose) = step == 1 ? (WINDOWCHARA_SEB_CHEER2, 1) : (WINDOWCHARA_SEB_PASS, 0);
        DrawOnStage(WINDOWCHARAID_PRESIDENT, ox + 150, pose, frameOfPose, 2);
        if (itemData != null && page == 0 && (step == 1 || step == 2 && count < 1))
            Draw_icon(g, ox + 142, oy + Floor - 35 - 16, ICON_ITEM_AND_BACK, itemData.id_);

        void DrawOnStage(int who, int x, int pose, int step, int direct)
        {
            Character2.Draw_charaShadow_insert(g, x, oy + Floor, false, 0);
            Draw_windowCharaFrame(g, who, pose, direct, step, x, oy + Floor - hop, 0);
        }
    }
}
