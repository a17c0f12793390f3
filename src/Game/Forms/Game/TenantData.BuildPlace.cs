namespace data;

// The build tool: puts facilities, roads and ground on the map. Beside this file: .BuildRemove, .BuildMove, .BuildBonus (what
// neighbours gain), .BuildPopular and .Mode (what the next tap does). The main screen decides whether something may be built,
// and takes the money.
partial class TenantData
{
    /// <summary>Row that the player places; -1 = none.</summary>
    public static int tenantBuildId = -1;
    public static int tenantBuildMode, tenantBuildRotate;

    /// <summary>Where a drag or a move began, and the layer that a drag removes.</summary>
    public static readonly int[] firstSelectAddress = new int[2];
    public static int firstSelectLayer;

    /// <summary>Where the tile under the build cursor was drawn last, in logical pixels of the game view.</summary>
    public static readonly int[] effect_pos = new int[2];

    static readonly Vector<Mapchip> buildRoadMapchipList = new();

    /// <summary>The holes where the drag began.</summary>
    static Vector<Course> work_courseList10 = new();

    public static void Set_buildTenantDataId(int tenantDataId) => tenantBuildId = tenantDataId;
    public static int Get_buildTenantDataId() => tenantBuildId;

    /// <summary>Null when the player places nothing.</summary>
    public static TenantData Get_buildTenantData() =>
        tenantBuildId >= 0 && tenantBuildId < apdat_.tenantData_.Length ? apdat_.tenantData_[tenantBuildId] : null;

    /// <summary>Ground and scenery of one tile cover an area from one tile to another.</summary>
    public bool IsLaidInRows => category_ is 0 or 1 && mapchipPattern_ == MAPCHIPPATTERN_1_1 && !IsSpProc(SPPROCTYPE_NUMTENANT) && !Is_data_singBoard();

    public static void BuildRoadFirstSelect(int[] address) => address.CopyTo(firstSelectAddress, 0);

    /// <summary>Adds the holes at a tile to the list.</summary>
    public static void Set_courseList_fromAddress(ref Vector<Course> courseList, int addressX, int addressY)
    {
        foreach (var course in Course.Get_courseList_fromAddress(addressX, addressY))
            courseList.Add(course);
    }

    /// <summary>An object on its tile, without a life of its own.</summary>
    bool Is_backGroundObj() => type_ == TYPE_BRIDGE
        || type_ == TYPE_MAPOBJ && category_ != 2 && !Is_data_singBoard() && mapchipPattern_ != MAPCHIPPATTERN_2_2;

    /// <param name="processBuild">The player builds it; else it has always stood there.</param>
    /// <returns>Null for a background object.</returns>
    public static Tenant Build(int[] address, int tenantDataId, int rotate, bool mapRefresh, bool processBuild)
    {
        var kind = apdat_.tenantData_[tenantDataId];
        if (kind.Is_backGroundObj())
        {
            Build_backGroundObj(address, tenantDataId, rotate, mapRefresh, processBuild);
            return null;
        }
        var tenant = new Tenant();
        tenant.Init_param(tenantDataId, address);
        tenant.Set_rotate(rotate);
        if (processBuild && kind.Check(FLAG_BUILDANIME))
            tenant.ChangeState(Tenant.STATE_BUILD);
        else if (processBuild)
            Set_buildTownPopular(tenant, kind);
        var cells = SETMAPCHIP_ADDRESS[kind.mapchipPattern_][rotate];
        tenant.mapchips_ = new Mapchip[cells.Length];
        for (var i = 0; i < cells.Length; i++)
        {
            tenant.mapchips_[i] = apdat_.map_.Get_mapchip(address[0] + cells[i][0], address[1] + cells[i][1]);
            tenant.mapchips_[i].Build_tenant(tenant, tenantDataId, kind.mapchipDataId_[i], rotate);
        }
        udat_.tenantList_.Add(tenant);
        tenant.Set_usePosList();
        tenant.Set_stock(tenant.Get_stockMax());
        if (mapRefresh)
            apdat_.map_.Proc_updateMapchip(true);
        if (processBuild)
            Update_tenantAroundBonus(true);
        return tenant;
    }

    public static void Build_backGroundObj(int[] address, int tenantDataId, int rotate, bool mapRefresh, bool processBuild)
    {
        apdat_.map_.Get_mapchip(address[0], address[1]).Build_backObj(tenantDataId, rotate);
        if (mapRefresh)
            apdat_.map_.Proc_updateMapchip(true);
        if (processBuild)
            udat_.Add_popular_regist(1, true, PopularFromBuild);
    }

    /// <summary>
    /// The tiles that the drag of the present mode changes, from the first selected one to an end. Preview, price and the
    /// work itself all go by this list.
    /// </summary>
    /// <returns>The next drag reuses the list.</returns>
    public static Vector<Mapchip> Get_dragMapchipList(int[] address_end) => Get_dragMapchipList(address_end, tenantBuildMode, tenantBuildId);

    static Vector<Mapchip> Get_dragMapchipList(int[] end, int mode, int tenantDataId)
    {
        var (start, tiles, map) = (firstSelectAddress, buildRoadMapchipList, apdat_.map_);
        tiles.RemoveAllElements();
        work_courseList10.RemoveAllElements();
        Set_courseList_fromAddress(ref work_courseList10, start[0], start[1]);
        for (var y = Math.Min(start[1], end[1]); y <= Math.Max(start[1], end[1]); y++)
        {
            for (var x = Math.Min(start[0], end[0]); x <= Math.Max(start[0], end[0]); x++)
            {
                // Between two corners of the player's land there may be some that is not his.
                if (map.Get_mapchip(x, y) is { } tile && tile.Get_areaInfo() != Mapchip.AREAINFO_ELSE
                    && !tile.Check_gameFlag(Mapchip.GAMEFLAG_EXTENDMAPCHIP) && IsDragged(tile, end, mode, tenantDataId))
                    tiles.Add(tile);
            }
        }
        return tiles;
    }

    static bool IsDragged(Mapchip tile, int[] end, int mode, int tenantDataId)
    {
        switch (mode)
        {
            case TBMODE_B_ROAD2:
                return tile.Is_buildRoadAble(tenantDataId, tile.address_[0], tile.address_[1], work_courseList10);
            case TBMODE_B_TENANT2:
                // A bridge goes straight on.
                var axis = tenantBuildRotate % 2;
                return (tile.address_[axis] == firstSelectAddress[axis] || !apdat_.tenantData_[tenantDataId].IsSpProc(SPPROCTYPE_TENANT_BRIDGE))
                    && tile.Is_buildTenantAble(tenantDataId, tenantBuildRotate, firstSelectAddress, end, work_courseList10);
            default:
                // Ground under a facility stays.
                return tile.tenant_ == null && tile.Get_mapchipDataId(firstSelectLayer) == GetPieceToRemove()
                    && !apdat_.frmGame_.Proc_checkTournamentBuild(tile.address_[0], tile.address_[1], tenantBuildMode, false);
        }
    }

    /// <summary>Lays a road or ground over the rectangle from the first selected tile.</summary>
    /// <param name="isOutOK">Not used.</param>
    /// <returns>Tiles that changed.</returns>
    public static int Build_road(int[] address_end, int tenantDataId, bool mapRefresh, bool isOutOK)
    {
        var tiles = Get_dragMapchipList(address_end, TBMODE_B_ROAD2, tenantDataId);
        foreach (var tile in tiles)
            tile.Build_road(tenantDataId);
        if (mapRefresh)
        {
            apdat_.map_.Proc_updateMapchip(true);
            udat_.Add_popular_regist(tiles.Size(), true, PopularFromBuild);
        }
        return tiles.Size();
    }

    /// <summary>Builds facilities of one tile side by side.</summary>
    /// <param name="isOutOK">Not used.</param>
    /// <returns>How many were built.</returns>
    public static int Build_multiTenant(int[] address_end, int tenantDataId, bool mapRefresh, bool isOutOK)
    {
        var (tiles, count) = (Get_dragMapchipList(address_end, TBMODE_B_TENANT2, tenantDataId), 0);
        foreach (var tile in tiles)
        {
            // What was built before may be in the way.
            if (!apdat_.frmGame_.Ch_build(tile.address_[0], tile.address_[1], tenantBuildMode, false))
                continue;
            Build(tile.address_, tenantBuildId, tenantBuildRotate, false, true);
            count++;
        }
        if (mapRefresh)
            apdat_.map_.Proc_updateMapchip(true);
        Log.Print($"Build_multiTenant: {count}");
        return count;
    }

    /// <summary>Marks a tile that a drag will change.</summary>
    public static void Draw_buildRoad(Graphics g, int ox, int oy) =>
        apdat_.DrawSeb(g, ox, oy, apdat_.resQuillonCom_, AppData.RESQUILLONCOM_SEB_BUILD_ROAD, 0);
}
