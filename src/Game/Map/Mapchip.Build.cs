namespace game;

// The build tool changes the map through these. It refreshes the map afterwards.
partial class Mapchip
{
    /// <summary>A piece of a facility, on top of the tile.</summary>
    public void Build_tenant(Tenant tenant, int tenantDataId, int mapchipDataId, int mapchipFrame)
    {
        tenant_ = tenant;
        Set_tenantDataId(tenantDataId, DATALAYER_TOP);
        Set_mapchipDataId(mapchipDataId, DATALAYER_TOP, mapchipFrame);
        ClearTenantLayer(DATALAYER_ROAD);
        RemoveLake();
        UpdateState();
    }

    /// <summary>A road, a fairway or other ground, on the layer of its own.</summary>
    public void Build_road(int tenantDataId)
    {
        var tenant = apdat_.tenantData_[tenantDataId];
        var piece = apdat_.mapchipData_[tenant.mapchipDataId_[0]];
        var own = piece.layerId_;
        Set_tenantDataId(tenantDataId, own);
        Set_mapchipDataId(piece.id_, own, tenant.IsSpProc(TenantData.SPPROCTYPE_EDGE_ROAD) ? mapchipFrame_[own] : 0);
        if (tenant.IsSpProc(TenantData.SPPROCTYPE_TENANT_RIVER))
        {
            for (var layer = DATALAYER_ROAD; layer <= DATALAYER_GROUND2; layer++)
            {
                if (layer != own)
                    ClearTenantLayer(layer);
            }
        }
        else
            RemoveLake();
        UpdateState();
    }

    /// <summary>A tree, a bridge or another object that is no facility.</summary>
    public void Build_backObj(int tenantDataId, int rotate)
    {
        var tenant = apdat_.tenantData_[tenantDataId];
        Set_tenantDataId(tenantDataId, DATALAYER_TOP);
        Set_mapchipDataId(tenant.mapchipDataId_[0], DATALAYER_TOP, rotate);
        if (!tenant.IsSpProc(TenantData.SPPROCTYPE_TENANT_BRIDGE))
            RemoveLake();
        if (tenant.type_ != TenantData.TYPE_BRIDGE)
        {
            Change_state(STATE_MAPCHIPOBJ);
            return;
        }
        Change_routeState(ROUTESTATE_ROAD);
        Set_routeSp(rotate);
    }

    void ClearTenantLayer(int layer)
    {
        Set_tenantDataId(-1, layer);
        ClearLayer(layer);
    }

    void RemoveLake()
    {
        var layer = MapchipData.data_golf_lake_base.layerId_;
        if (Get_mapchipData(layer)?.Get_tenantData()?.IsSpProc(TenantData.SPPROCTYPE_TENANT_RIVER) == true)
            ClearTenantLayer(layer);
    }

    public void Destruct_tenant(bool effect)
    {
        tenant_ = null;
        ClearTenantLayer(DATALAYER_TOP);
        UpdateState();
        if (effect)
            ShowSmoke();
    }

    /// <summary>Removes what lies on the layer that the build tool has picked.</summary>
    /// <param name="effect">The player clears it away. Else it only moves: a numbered piece does not become his again.</param>
    public void Destruct_road(bool effect)
    {
        if (tenant_ != null)
            return;
        var picked = TenantData.firstSelectLayer;
        if (picked == DATALAYER_TOP && Get_mapchipData(DATALAYER_TOP) is { } top)
        {
            if (top.IsSpProc(MapchipData.SPPROCTYPE_BRIDGE))
                Reset_routeSp();
            if (effect && top.Get_tenantData() is { } tenant && tenant.IsSpProc(TenantData.SPPROCTYPE_NUMTENANT))
                tenant.Add_haveNum(1);
        }
        Set_tenantDataId(-1, picked);
        var removed = mapchipDataId_[picked];
        if (removed != -1)
        {
            for (var layer = 0; layer < DATALAYER_MAX; layer++)
            {
                if (mapchipDataId_[layer] == removed)
                    ClearLayer(layer);
            }
        }
        UpdateState();
        if (removed != -1 && effect)
            ShowSmoke();
    }

    void ShowSmoke()
    {
        var place = Map.MAPCHIP_SPOS[address_[1]][address_[0]];
        apdat_.AddEffectSatSmokeDestruct(0, place[0] + AppData.STEP_X, place[1] - AppData.STEP_Y);
    }

    /// <summary>Pays out the nature points of what was cleared away.</summary>
    public void Add_destructNaturePoint()
    {
        const int TicksBetween = 5;
        Camera.ConvertAddressToScreen(address_, work_naturePoint_spos);
        for (var i = 0; i < paramI_[PARAMI_NATUREP_BONUS]; i++)
        {
            apdat_.AddEffectVStop(AppData.EFF_GET_ICON, work_naturePoint_spos[0] + AppData.STEP_X, work_naturePoint_spos[1] + AppData.STEP_Y,
                i * TicksBetween, [SubForm.ICON_RESEARCHP, UserData.RESEARCHP_NATURE]);
        }
        paramI_[PARAMI_NATUREP_BONUS] = 0;
    }

    static readonly int[] work_naturePoint_spos = new int[2];
}
