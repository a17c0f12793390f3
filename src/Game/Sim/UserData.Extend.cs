/*
 * Handles land for sale, from its look on the map to the end of the purchase.
 * Proc_updateExtendMapchip lays wild ground and fences on golf land, and Draw_extendArea marks one
 * piece of land with a sign and its price. Proc_extend notes the land's id in paramI_ and sends
 * the main form into STATE_EXTEND; End_extend must come after it, as it reads that id back before
 * it brings map and form up to date.
 */
namespace game;

// Land that can be bought.
partial class UserData
{
    // Frames of a fence: its corners, then its sides.
    const int FenceLeftTop = 0;
    const int FenceRightBottom = 1;
    const int FenceRightTop = 2;
    const int FenceLeftBottom = 3;
    const int FenceAlongY = 4;
    const int FenceAlongX = 5;

    static readonly int[] extendArea_cpos = new int[2];

    /// <summary>The land is paid; the main screen shows what happens.</summary>
    public void Proc_extend(ExtendData extendData)
    {
        paramI_[PARAMI_EXTENDDATAID] = extendData.id_;
        apdat_.frmGame_.ChangeState(GameForm.STATE_EXTEND);
    }

    public void End_extend()
    {
        // The stored id serves as an index here, so the id_ of a land must equal its place in
        // extendData_.
        apdat_.extendData_[paramI_[PARAMI_EXTENDDATAID]].Set_actInfo();
        apdat_.frmGame_.ChangeState(GameForm.STATE_MAIN);
        apdat_.map_.Set_clubHouseWallInfo();
        apdat_.map_.Proc_destructNgFence();
        apdat_.map_.Set_clubHouseAround_routeState();
        apdat_.ExecEvent(AppData.EVENT_FINISH_EXTEND, null, null);
    }

    /// <summary>Marks the land for sale around a tile, if there is any.</summary>
    public void Draw_extendArea(Graphics g, int[] address)
    {
        if (ExtendData.Get_extendData(address) is not { } land)
            return;
        var marker = apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_EXTEND_TILE];
        // Sums of the tiles' places on the screen; divided by the count they give the middle of
        // the land. Two tiles at x 100 and 140 give 240 / 2 = 120, before STEP_X is added.
        var (count, x, y) = (0, 0, 0);
        foreach (var tile in land.Get_extendAddressList())
        {
            var place = Map.MAPCHIP_SPOS[tile[1]][tile[0]];
            Camera.ConvertScreenToCamera(place[0], place[1], extendArea_cpos);
            g.DrawImage(marker, extendArea_cpos[0], extendArea_cpos[1]);
            (count, x, y) = (count + 1, x + extendArea_cpos[0], y + extendArea_cpos[1]);
        }
        // Without tiles there is no middle, and the division would fail on zero.
        if (count > 0)
            DrawLandSign(g, land, x / count + AppData.STEP_X, y / count + AppData.STEP_Y);
    }

    /// <summary>Whoever sees the marked land reads what it is, and what it costs.</summary>
    void DrawLandSign(Graphics g, ExtendData land, int x, int y)
    {
        var pictures = apdat_.resGolfCom_.img;
        var (sign, plate) = (pictures[AppData.RESGOLFCOM_IMG_EXTEND_SIGN], pictures[AppData.RESGOLFCOM_IMG_BUILD_PRICE]);
        // The sign stands on the point and the plate hangs below it, both centred on x.
        g.DrawImage(sign, x - sign.width_ / 2, y - sign.height_);
        g.DrawImage(plate, x - plate.width_ / 2, y);
        var digits = CheckPay_costType_value(COSTTYPE_MONEY, land.cost_, false, false, 0) == 1 ? AppData.RESCOMNUMBER_SEB_NUMBER03 : AppData.RESCOMNUMBER_SEB_NUMBER06;
        apdat_.Draw_money(g, x, y + 3, land.cost_, digits, Graphics.ANCHOR_CENTER, 0);
    }

    /// <summary>Shows the golf land that is not bought yet: wild ground with a fence around.</summary>
    public void Proc_updateExtendMapchip()
    {
        if (MyConfig.DEBUG_NOTUSE_EXTEND)
            return;
        var hub = AppData.GetInstance();
        foreach (var land in hub.extendData_)
        {
            if (land.type_ != ExtendData.TYPE_EXTEND_GOLFCOURSE || land.extendH_ <= 0)
                continue;
            var corner = Map.extendBaseAddressList_.Get(land.addressOffset_);
            var (right, bottom) = (corner[0] + land.addressOffset2_[0], corner[1] + land.addressOffset2_[1]);
            // The sizes count the tiles at both ends, hence the 1. With right 20, bottom 10, width
            // 4 and height 3, left is 17 and top is 12, so top is the larger Y.
            var (left, top) = (right - land.extendW_ + 1, bottom + land.extendH_ - 1);
            foreach (var address in land.Get_extendAddressList())
            {
                var tile = hub.map_.Get_mapchip(address[0], address[1]);
                tile.Set_tenantDataId(-1, Mapchip.DATALAYER_GROUND1);
                tile.Set_mapchipDataId(MapchipData.data_extend_plain.id_, Mapchip.DATALAYER_GROUND1, 0);
                // 0 is a real frame, the left top corner; only -1 means that the tile lies inside
                // and gets no fence.
                if (GetFence(address[0], address[1], left, bottom, right, top) is >= 0 and var fence)
                {
                    tile.Set_tenantDataId(-1, Mapchip.DATALAYER_TOP);
                    tile.Set_mapchipDataId(MapchipData.data_fence.id_, Mapchip.DATALAYER_TOP, fence);
                }
                tile.Change_state(tile.Get_groundState());
            }
        }
    }

    /// <summary>
    /// With x from 17 to 20 and y from 10 to 12, tile 17, 12 gives a corner, 18, 12 gives
    /// FenceAlongX and 18, 11 gives -1. Left is tested before right, so land one tile wide gets
    /// only frames of the left side.
    /// </summary>
    static int GetFence(int x, int y, int left, int bottom, int right, int top)
    {
        if (x == left)
            return y == bottom ? FenceLeftBottom : y == top ? FenceLeftTop : FenceAlongY;
        if (x == right)
            return y == bottom ? FenceRightBottom : y == top ? FenceRightTop : FenceAlongY;
        return y == bottom || y == top ? FenceAlongX : -1;
    }
}
