namespace game;

// What golfers, holes and builders ask of a tile. The first answers look at what is seen on top.
partial class Mapchip
{
    public bool Is_fairWay() => Get_mapchipData(-1).IsSpProc(MapchipData.SPPROCTYPE_GOLF_FAIRWAY);
    public bool Is_publicRoad() => Get_mapchipData(-1).IsSpProc(MapchipData.SPPROCTYPE_GOLF_PUBLICROAD);

    /// <summary>A tee.</summary>
    public bool Is_startMapchip() => Get_mapchipData(-1).IsSpProc(MapchipData.SPPROCTYPE_GOLF_START);
    public int Get_mapchipEva() => Get_mapchipData(-1).posEva_;

    public bool Is_green() => Get_mapchipData(DATALAYER_GROUND3)?.IsSpProc(MapchipData.SPPROCTYPE_GOLF_GREEN) == true;

    public bool Is_existBunker()
    {
        for (var layer = 0; layer < DATALAYER_MAX; layer++)
        {
            if (Get_mapchipData(layer)?.IsSpProc(MapchipData.SPPROCTYPE_GOLF_BUNKER) == true)
                return true;
        }
        return false;
    }

    /// <summary>A door of the club house.</summary>
    public bool Is_autoDoor() => Get_mapchipData(-1).IsSpProc(MapchipData.SPPROCTYPE_BUILD_AUTODOOR);

    public bool Is_pinMapchip()
    {
        foreach (var course in apdat_.courseList_)
        {
            if (course.Is_pinAddress(address_[0], address_[1]))
                return true;
        }
        return false;
    }

    public bool Is_obstacleObj() => mapchipDataId_[DATALAYER_TOP] != -1;

    /// <summary>A hole goes on across it.</summary>
    public bool Is_inCourseObj() => !Is_obstacleObj()
        || Get_mapchipData(DATALAYER_TOP).Get_tenantData()?.IsSpProc(TenantData.SPPROCTYPE_TENANT_BRIDGE) == true;

    /// <summary>Whether a road or ground of this kind can be laid here.</summary>
    /// <param name="work_courseList">The holes where the player began to draw it.</param>
    public bool Is_buildRoadAble(int tenantDataId, int addressX, int addressY, Vector<Course> work_courseList)
    {
        if (tenantDataId == -1)
            return false;
        var tenant = apdat_.tenantData_[tenantDataId];
        var piece = tenant.Get_buildBaseMapchipData();
        var isThere = mapchipDataId_[piece.layerId_] == piece.id_ && tenantDataId_[piece.layerId_] >= 0;
        if (isThere || state_ is STATE_RIVER or STATE_ROAD && Get_mapchipData(DATALAYER_ROAD)?.tenantDataId_ == tenantDataId)
            return false;
        // A tee lies on the layer of the paths, and would be gone.
        if (piece.layerId_ == MapchipData.data_golf_startPos.layerId_ && Is_startMapchip())
            return false;
        // Nobody would see it under a path.
        if (piece.layerId_ > DATALAYER_ROAD && !tenant.IsSpProc(TenantData.SPPROCTYPE_TENANT_RIVER)
            && Get_mapchipData(DATALAYER_ROAD)?.IsSpProc(MapchipData.SPPROCTYPE_GOLF_START) == false)
            return false;
        if (apdat_.frmGame_.Proc_checkTournamentBuild(addressX, addressY, TenantData.tenantBuildMode, false))
            return false;
        if (!TenantData.Is_equalCourseFromAddress(work_courseList, addressX, addressY))
            return false;
        return !tenant.IsSpProc(TenantData.SPPROCTYPE_TENANT_RIVER) || !Is_keptDry();
    }

    bool Is_keptDry() => state_ is STATE_TENANT or STATE_MAPCHIPOBJ || Is_startMapchip() || Is_pinMapchip()
        || Get_mapchipData(-1).IsSpProc(MapchipData.SPPROCTYPE_GOLF_COURSE_SIGNBOARD);

    /// <summary>Whether a facility of one tile can stand here.</summary>
    /// <param name="work_courseList">The holes where the player began to draw a row of them; null for a single one.</param>
    public bool Is_buildTenantAble(int tenantDataId, int addressX, int addressY, Vector<Course> work_courseList)
    {
        if (apdat_.frmGame_.Proc_checkTournamentBuild(addressX, addressY, TenantData.tenantBuildMode, false))
            return false;
        if (work_courseList != null && !TenantData.Is_equalCourseFromAddress(work_courseList, addressX, addressY))
            return false;
        return apdat_.frmGame_.Ch_build(addressX, addressY, TenantData.tenantBuildMode, false);
    }
}
