namespace game;

// What follows from the tiles and is renewed with every change of them.
partial class Map
{
    /// <summary>Frame of a piece of road by the neighbours that join it: a bit for each direction.</summary>
    public static readonly int[] CONVERT_MRC = [0, 13, 15, 3, 14, 11, 5, 7, 12, 9, 1, 10, 4, 8, 6, 2];

    /// <param name="eff">Tells the player what the holes have gained.</param>
    public void Proc_updateMapchip(bool eff)
    {
        Update_roadCompretion();
        Mapchip.Clear_cacheBuildOk();
        if (apdat_.courseList_ != null)
        {
            Course.Clear_cacheBuildEff();
            Init_guestRouteCache();
            Course.Proc_updateCourseInfo(eff);
            Course.Check_courseOverlap();
            foreach (var course in apdat_.courseList_)
            {
                if (!course.Is_creatingCourse())
                    MarkSignBoard(course);
                CheckPin(course);
            }
        }
        udat_.paramI_[UserData.PARAMI_SIDELINE_COURSEOBJID] = -1;
        Course.Check_selectSideLine(Camera.camera_address[0], Camera.camera_address[1]);
        Set_bridgeAddInfo();
        apdat_.frmGame_.Set_allDraw(2);
    }

    /// <summary>The sign board shows when its hole lies partly on another one, also where a path has cut off its corner.</summary>
    void MarkSignBoard(Course course)
    {
        if (Get_mapchip(course.SignBoardAddress.X, course.SignBoardAddress.Y)?.tenant_ is not { } board || !board.Get_tenantData().Is_data_singBoard())
            return;
        if (course.Check_gameFlag(Course.GAMEFLAG_OVERLAP))
            board.On_gameFlag(Tenant.GAMEFLAG_OVERLAP);
        else
            board.Off_gameFlag(Tenant.GAMEFLAG_OVERLAP);
    }

    static void CheckPin(Course course)
    {
        if (course.Is_inCourseAdress(course.paramI_[Course.PARAMI_PIN_ADDRESS_X], course.paramI_[Course.PARAMI_PIN_ADDRESS_Y]))
            course.Off_gameFlag(Course.GAMEFLAG_NONE_PIN);
        else
            course.On_gameFlag(Course.GAMEFLAG_NONE_PIN);
    }

    /// <summary>Joins pieces of road and ground to their neighbours.</summary>
    public void Update_roadCompretion()
    {
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
            {
                for (var layer = Mapchip.DATALAYER_ROAD; layer <= Mapchip.DATALAYER_GROUND2; layer++)
                {
                    // A tee keeps its direction, also where it took the place of a path.
                    if (tile.Get_tenantData(layer) is { } tenant && tenant.IsSpProc(TenantData.SPPROCTYPE_EDGE_ROAD)
                        && tile.Get_mapchipData(layer) != MapchipData.data_golf_startPos)
                        tile.Set_mapchipFrame(layer, CONVERT_MRC[GetJoinedNeighbours(tile, tenant, layer)]);
                }
            }
        }
        for (var y = MAPCHIP_HNUM - 1; y >= 1; y--)
        {
            for (var x = 0; x < MAPCHIP_WNUM - 1; x++)
                apdat_.mapchip_[y][x].is4Ground_ = IsBlockOfFour(apdat_.mapchip_[y][x]);
        }
        apdat_.frmGame_.Set_allDraw(2);
    }

    int GetJoinedNeighbours(Mapchip tile, TenantData tenant, int layer)
    {
        var isFairway = tenant.IsSpProc(TenantData.SPPROCTYPE_FAIRWAY);
        var mask = 0;
        for (var i = 0; i < GameUtil.DIRECT.Length; i++)
        {
            var (x, y) = (tile.address_[0] + GameUtil.DIRECT[i][0], tile.address_[1] + GameUtil.DIRECT[i][1]);
            if (isFairway ? Check_equalFairwayData(x, y, tenant.id_, layer) : Check_equalTenantData(x, y, tenant.id_, layer))
                mask |= 1 << i;
        }
        return mask;
    }

    bool IsBlockOfFour(Mapchip tile)
    {
        for (var layer = 0; layer < Mapchip.DATALAYER_MAX; layer++)
        {
            if (tile.Get_tenantData(layer) is not { } tenant || !tenant.IsSpProc(TenantData.SPPROCTYPE_EDGE_ROAD))
                continue;
            var (x, y) = (tile.address_[0], tile.address_[1]);
            return Check_equalTenantData(x + 1, y, tenant.id_, layer) && Check_equalTenantData(x + 1, y - 1, tenant.id_, layer)
                && Check_equalTenantData(x, y - 1, tenant.id_, layer);
        }
        return false;
    }

    /// <summary>All fairways join, and they run on beyond the map.</summary>
    /// <param name="tenantDataId">Not used.</param>
    public bool Check_equalFairwayData(int x, int y, int tenantDataId, int layer) =>
        Get_mapchip(x, y) is not { } tile || tile.Get_tenantData(layer)?.IsSpProc(TenantData.SPPROCTYPE_FAIRWAY) == true;

    public bool Check_equalTenantData(int x, int y, int tenantDataId, int layer) => Get_mapchip(x, y)?.tenantDataId_[layer] == tenantDataId;

    /// <summary>Tells the tiles beside a bridge that it begins there.</summary>
    public void Set_bridgeAddInfo()
    {
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
                tile.bridgeFlag_ = 0;
        }
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
            {
                if (tile.Get_mapchipData(-1) is var bridge && bridge.IsSpProc(MapchipData.SPPROCTYPE_BRIDGE))
                    MarkBridgeEnds(tile, bridge);
            }
        }
    }

    void MarkBridgeEnds(Mapchip tile, MapchipData bridge)
    {
        for (var direct = tile.Get_mapchipFrame() % 2; direct < tile.around_.Length; direct += 2)
        {
            if (tile.around_[direct] is { } end && end.Get_mapchipData(-1) != bridge)
                end.bridgeFlag_ |= 1 << (direct + 2) % 4;
        }
    }

    /// <summary>Where a bridge was, all ways are open again.</summary>
    public void Proc_fixBridgeRoute()
    {
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
            {
                if (tile.Get_mapchipData(Mapchip.DATALAYER_TOP)?.IsSpProc(MapchipData.SPPROCTYPE_BRIDGE) != true)
                    tile.Reset_routeSp();
            }
        }
    }

    /// <summary>Tells every sign board which hole it stands for.</summary>
    public void Set_courseGuide_courseObjId()
    {
        foreach (var course in apdat_.courseList_)
        {
            var board = Get_mapchip(course.paramI_[Course.PARAMI_SIGNBOARD_ADDRESS_X], course.paramI_[Course.PARAMI_SIGNBOARD_ADDRESS_Y])?.tenant_;
            if (board?.Get_tenantData().Is_data_singBoard() == true)
                board.paramI_[Tenant.PARAMI_COURSEGUIDE_OBJID] = course.Get_objId();
        }
    }
}
