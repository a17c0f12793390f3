namespace data;

// The build tool: puts facilities, roads and ground on the map and takes them away.
partial class TenantData
{
    public static int tenantBuildId = -1, tenantBuildMode, tenantBuildRotate;

    /// <summary>Where a drag began, and the layer that it removes.</summary>
    public static readonly int[] firstSelectAddress = new int[2];
    public static int firstSelectLayer;

    /// <summary>Where the tile under the build cursor was drawn last, in logical pixels of the game view.</summary>
    public static readonly int[] effect_pos = new int[2];

    public static string tbmode_helpMsg = "";

    static readonly Vector<Mapchip> buildRoadMapchipList = new();
    static readonly Vector<Course> work_courseList11 = new();

    public static void BuildRoadFirstSelect(int[] address) => address.CopyTo(firstSelectAddress, 0);

    public static void DestructRoadFirstSelect(int[] address, int layer)
    {
        address.CopyTo(firstSelectAddress, 0);
        firstSelectLayer = layer;
    }

    public static void SetHelpMsg(string helpMsg) => tbmode_helpMsg = helpMsg;

    /// <summary>The row that the player is about to build, or null.</summary>
    public static TenantData Get_buildTenantData() =>
        tenantBuildId >= 0 && tenantBuildId < apdat_.tenantData_.Length ? apdat_.tenantData_[tenantBuildId] : null;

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
        var row = apdat_.tenantData_[tenantDataId];
        if (row.Is_backGroundObj())
        {
            Build_backGroundObj(address, tenantDataId, rotate, mapRefresh, processBuild);
            return null;
        }
        var tenant = new Tenant();
        tenant.Init_param(tenantDataId, address);
        tenant.Set_rotate(rotate);
        var cells = SETMAPCHIP_ADDRESS[row.mapchipPattern_][rotate];
        tenant.mapchips_ = new Mapchip[cells.Length];
        for (var i = 0; i < cells.Length; i++)
        {
            tenant.mapchips_[i] = apdat_.map_.Get_mapchip(address[0] + cells[i][0], address[1] + cells[i][1]);
            tenant.mapchips_[i].Build_tenant(tenant, tenantDataId, row.mapchipDataId_[i], rotate);
        }
        udat_.tenantList_.Add(tenant);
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
            udat_.Add_popular_regist(1, true, 1);
    }

    /// <summary>Lays a road or ground over the rectangle from the first selected tile.</summary>
    /// <param name="isOutOK">Not used.</param>
    /// <returns>Tiles that changed.</returns>
    public static int Build_road(int[] address_end, int tenantDataId, bool mapRefresh, bool isOutOK)
    {
        var courses = work_courseList11;
        courses.RemoveAllElements();
        Set_courseList_fromAddress(ref courses, firstSelectAddress[0], firstSelectAddress[1]);
        CollectDragged(address_end, tile => tile.Is_buildRoadAble(tenantDataId, tile.address_[0], tile.address_[1], courses));
        foreach (var tile in buildRoadMapchipList)
            tile.Build_road(tenantDataId);
        if (mapRefresh)
        {
            apdat_.map_.Proc_updateMapchip(true);
            udat_.Add_popular_regist(buildRoadMapchipList.Size(), true, 1);
        }
        return buildRoadMapchipList.Size();
    }

    static void CollectDragged(int[] end, Func<Mapchip, bool> isWanted)
    {
        buildRoadMapchipList.RemoveAllElements();
        var (x1, y1) = (firstSelectAddress[0], firstSelectAddress[1]);
        for (var y = Math.Min(y1, end[1]); y <= Math.Max(y1, end[1]); y++)
        {
            for (var x = Math.Min(x1, end[0]); x <= Math.Max(x1, end[0]); x++)
            {
                if (apdat_.map_.Get_mapchip(x, y) is { } tile && isWanted(tile))
                    buildRoadMapchipList.Add(tile);
            }
        }
    }

    public static void Destruct_tenant(int[] address, bool effect)
    {
        if (apdat_.map_.Get_mapchip(address[0], address[1])?.tenant_ is not { } tenant)
            return;
        foreach (var tile in tenant.mapchips_)
            tile.Destruct_tenant(effect);
        udat_.tenantList_.RemoveElement(tenant);
        apdat_.map_.Proc_updateMapchip(true);
        apdat_.frmGame_.Set_allDraw(2);
        Update_tenantAroundBonus(effect);
        apdat_.map_.Proc_fixBridgeRoute();
    }

    /// <summary>Removes from the rectangle whatever equals the first selected piece.</summary>
    /// <returns>Tiles that changed.</returns>
    public static int Destruct_road(int[] address_end, bool effect)
    {
        var piece = apdat_.map_.Get_mapchip(firstSelectAddress[0], firstSelectAddress[1]).Get_mapchipDataId(firstSelectLayer);
        CollectDragged(address_end, tile => tile.Get_mapchipDataId(firstSelectLayer) == piece
            && !apdat_.frmGame_.Proc_checkTournamentBuild(tile.address_[0], tile.address_[1], tenantBuildMode, false));
        foreach (var tile in buildRoadMapchipList)
        {
            tile.Destruct_road(effect);
            if (piece != -1)
                tile.Add_destructNaturePoint();
        }
        apdat_.map_.Proc_updateMapchip(true);
        if (effect)
            udat_.Add_popular_regist(-buildRoadMapchipList.Size(), true, 1);
        return buildRoadMapchipList.Size();
    }

    /// <summary>What facilities give their neighbours.</summary>
    /// <param name="effect">Shows what has risen.</param>
    public static void Update_tenantAroundBonus(bool effect) { }
}
