namespace form;

// Buying land. After the purchase the view glides there, and trees and fences vanish in smoke.
partial class GameForm
{
    const int STEP_EXTEND_00_WAIT = 0;
    const int STEP_EXTEND_01_CAMERAMOVE = 1;
    const int STEP_EXTEND_02_WAIT = 2;
    const int STEP_EXTEND_03_SMOKE = 3;
    const int STEP_EXTEND_04_WAIT = 4;

    /// <summary>Length of each step. The glide ends when the view is there.</summary>
    static readonly int[] EXTENDEFF_ANIME = [10, -1, 20, 12, 20];

    static readonly Vector3D extend_goalPos = new();
    static readonly int[] extend_goalSPos = new int[2];

    /// <summary>The land's corner with the highest x and the lowest y, and its size.</summary>
    static readonly int[] extend_address = new int[2];
    static int extend_w, extend_h;

    /// <summary>The player has tapped land that is for sale.</summary>
    public void Select_extend()
    {
        var land = ExtendData.Get_extendData(Camera.camera_address);
        // Smoke and new ground would disturb the players, but not inside the club house.
        if (udat_.Is_compeNow() && land.type_ == ExtendData.TYPE_EXTEND_GOLFCOURSE)
            apdat_.Push(SubForm.MakeDialog(LT("コンペ開催中は<br>敷地拡張はできません。"), "", 0));
        else
            Push(new SubForm(SubForm.TYPE_EXTEND_CONFIRM) { extendData_ = land });
    }

    ExtendData BoughtLand => apdat_.extendData_[udat_.paramI_[UserData.PARAMI_EXTENDDATAID]];

    public void Update_extend()
    {
        if (step_ == STEP_EXTEND_01_CAMERAMOVE)
        {
            Camera.ConvertGlobalToScreen(extend_goalPos, extend_goalSPos);
            (Camera.cursor_pos.x_, Camera.cursor_pos.y_) = (extend_goalSPos[0], extend_goalSPos[1]);
            if (Glide(apdat_.camera, extend_goalSPos[0], extend_goalSPos[1]))
                ChangeStep(STEP_EXTEND_02_WAIT);
            return;
        }
        if (stepCnt_ < EXTENDEFF_ANIME[step_])
            return;
        switch (step_)
        {
            case STEP_EXTEND_00_WAIT:
                ChangeStep(STEP_EXTEND_01_CAMERAMOVE);
                Set_extendParam();
                break;
            case STEP_EXTEND_02_WAIT:
                ChangeStep(STEP_EXTEND_03_SMOKE);
                Proc_extend(BoughtLand, true);
                break;
            case STEP_EXTEND_03_SMOKE:
                ChangeStep(STEP_EXTEND_04_WAIT);
                break;
            default:
                udat_.End_extend();
                break;
        }
    }

    static void SelectLand(ExtendData land)
    {
        var corner = Map.extendBaseAddressList_.Get(land.addressOffset_);
        (extend_address[0], extend_address[1]) = (corner[0] + land.addressOffset2_[0], corner[1] + land.addressOffset2_[1]);
        (extend_w, extend_h) = (land.extendW_, land.extendH_);
    }

    public void Set_extendParam() => FindMiddle(BoughtLand);

    /// <summary>Of the land, where the view glides to.</summary>
    void FindMiddle(ExtendData land)
    {
        const int HalfTile = 50;
        SelectLand(land);
        Camera.ConvertAddressToGlobal(extend_address[0] - extend_w / 2, extend_address[1] + extend_h / 2, extend_goalPos);
        extend_goalPos.Add(extend_w % 2 * HalfTile - HalfTile, 0, extend_h % 2 * HalfTile + HalfTile);
    }

    /// <summary>The next look of a story goes to the golf land that is for sale.</summary>
    public void AimAtLand()
    {
        if (LandOnOffer is not { } land)
            return;
        FindMiddle(land);
        Camera.ConvertGlobalToScreen(extend_goalPos, cameraMoveGoalSpos);
    }

    /// <summary>Wild moor, which isn't on offer yet while other golf land is.</summary>
    bool IsMoorForLater(int[] address) =>
        udat_.Check_eventFlg(UserData.EVENTFLG_EXTEND) && apdat_.map_.Get_mapchip(address[0], address[1])?.Check_gameFlag(Mapchip.GAMEFLAG_EXTENDMAPCHIP) == true
        && ExtendData.Get_extendData(address) == null && LandOnOffer != null;

    static ExtendData LandOnOffer => Array.Find(apdat_.extendData_, row => row.type_ == ExtendData.TYPE_EXTEND_GOLFCOURSE && row.Is_extendAble());

    /// <summary>Whoever taps moor that he can't have yet wants land, and finds out where it is.</summary>
    void ShowLandOnOffer()
    {
        AimAtLand();
        Push(new SubForm(SubForm.TYPE_CAMERAMOVE) { value1_ = SubForm.CameraToPlace });
    }

    /// <summary>Opens the land.</summary>
    public void Proc_extend(ExtendData row, bool isEffect)
    {
        SelectLand(row);
        foreach (var address in row.Get_extendAddressList())
            ClearLand(row, apdat_.map_.Get_mapchip(address[0], address[1]), isEffect);
        update_staticRender(RedrawGround);
        apdat_.map_.Proc_updateMapchip(true);
        apdat_.map_.Set_clubHouseWallInfo();
        apdat_.map_.Release_mapchipExtendArea(row);
        apdat_.PlaySe(SoundRemoved);
    }

    static void ClearLand(ExtendData land, Mapchip tile, bool isEffect)
    {
        var (x, y) = (tile.address_[0], tile.address_[1]);
        var isBorder = x == extend_address[0] || x == extend_address[0] - extend_w + 1 || y == extend_address[1] || y == extend_address[1] + extend_h - 1;
        var isTree = IsTree(tile.Get_mapchipData(-1));
        if (isEffect && (isTree || isBorder))
        {
            var place = Map.MAPCHIP_SPOS[y][x];
            apdat_.AddEffectSatSmokeDestruct(0, place[0] + AppData.STEP_X, place[1] - AppData.STEP_Y);
            tile.Add_destructNaturePoint();
        }
        // Lakes stay. Inside, so does all that is no soil.
        var lake = FindLake(tile);
        for (var layer = isBorder ? Mapchip.DATALAYER_TOP : Mapchip.DATALAYER_GROUND1; layer < Mapchip.DATALAYER_MAX; layer++)
        {
            if (layer != lake)
                LayGround(land, tile, layer);
        }
        if (isTree)
            Clear(tile, Mapchip.DATALAYER_TOP);
        tile.Change_state(tile.Get_groundState());
    }

    static bool IsTree(MapchipData piece) => piece != null
        && (piece.IsSpProc(MapchipData.SPPROCTYPE_EXTENDAREA_TREE) || piece.Get_tenantData()?.IsSpProc(TenantData.SPPROCTYPE_EQUIP_TREE) == true);

    static int FindLake(Mapchip tile)
    {
        for (var layer = 0; layer < Mapchip.DATALAYER_MAX; layer++)
        {
            if (tile.Get_mapchipData(layer)?.IsSpProc(MapchipData.SPPROCTYPE_GOLF_LAKE) == true)
                return layer;
        }
        return -1;
    }

    /// <summary>Soil for golf, a chequered floor for the club house.</summary>
    static void LayGround(ExtendData land, Mapchip tile, int layer)
    {
        Clear(tile, layer);
        var floor = MapchipData.data_clubHousePlain;
        if (land.type_ == ExtendData.TYPE_EXTEND_CLUBHOUSE && layer == floor.layerId_)
            tile.Set_mapchipDataId(floor.id_, layer, 1 - (tile.address_[0] + tile.address_[1]) % 2);
        else if (layer == Mapchip.DATALAYER_GROUND1)
            tile.Set_mapchipDataId(MapchipData.data_basePlainData.id_, layer, 0);
    }

    static void Clear(Mapchip tile, int layer)
    {
        tile.Set_tenantDataId(-1, layer);
        tile.Set_mapchipDataId(-1, layer, 0);
    }
}
