namespace game;

// From the map file to a map that one can play on.
partial class Map
{
    const string MapFile = "resort.gamemap";

    /// <summary>A new game is being set up: nobody could read what an event says.</summary>
    public static bool IsLoading { get; private set; }

    /// <summary>Left end, middle and right end of the road that the bus takes.</summary>
    public int[][] busAddress_ = [];

    /// <summary>Throws when the map file is damaged.</summary>
    public static void CreateMap()
    {
        using var pack = new JarInflater(RecordStore.ReadRecord(AppData.RS_RESOURCE, AppData.RSRES_MAP));
        apdat_.map_ = new Map();
        apdat_.map_.Init();
        apdat_.map_.LoadMap(pack.GetData(MapFile));
    }

    public void LoadMap(byte[] source)
    {
        ForgetLastMap();
        IsLoading = true;
        try
        {
            ReadMapFile(source);
            PlaceTenants();
            Set_mapPlainObj();
            Proc_updateMapchip(true);
            Set_clubHouseWallInfo();
            RouteSearch.GetInstance().Set_tenantRoute();
            Create_extendBaseAddressList();
            udat_.Proc_updateExtendMapchip();
            apdat_.camera.Set_initPos();
            Set_busAddress();
            apdat_.frmGame_.Set_allDraw(2);
            TenantData.Update_tenantAroundBonus(false);
            Set_mapchipExtendArea();
            Set_mapchipNaturePoint();
        }
        finally
        {
            IsLoading = false;
        }
    }

    /// <summary>What the class knows belongs to the map before.</summary>
    static void ForgetLastMap()
    {
        apdat_.mapchip_ = [];
        CLUBHOUSE_ADDRESS = null;
        autoDoorList_.RemoveAllElements();
        extendBaseAddressList_.RemoveAllElements();
        (check_buildAutoDoorCnt, refesh_tenantRoute) = (0, false);
        Course.AUTODOOR_CHECK_Y = 0;
    }

    /// <summary>The file only names the pieces. The build tool makes facilities of them.</summary>
    void PlaceTenants()
    {
        for (var y = MAPCHIP_HNUM - 1; y >= 0; y--)
        {
            foreach (var tile in apdat_.mapchip_[y])
            {
                for (var layer = 0; layer < Mapchip.DATALAYER_MAX; layer++)
                {
                    if (tile.Get_mapchipData(layer) is not { } piece || piece.Get_tenantData() is not { } tenant)
                        continue;
                    if (tenant.Get_buildBaseMapchipData() == piece)
                        PlaceTenant(tile, tenant);
                    else if (tenant.IsSpProc(TenantData.SPPROCTYPE_EDGE_ROAD))
                        // A special piece of road: others join it.
                        tile.Set_tenantDataId(tenant.id_, layer);
                }
                tile.Change_state(tile.Get_groundState());
            }
        }
    }

    static void PlaceTenant(Mapchip tile, TenantData tenant)
    {
        if (tenant.state_ == TenantData.STATE_UNFINDED && !tenant.IsSpProc(TenantData.SPPROCTYPE_TENANT_RIVER))
        {
            tenant.Add_haveNum(1);
            tenant.new_ = tenant.Check(TenantData.FLAG_INIT_NEW);
        }
        switch (tenant.type_)
        {
            case TenantData.TYPE_ROAD or TenantData.TYPE_PLAIN or TenantData.TYPE_SEA or TenantData.TYPE_RIVER:
                TenantData.BuildRoadFirstSelect(tile.address_);
                TenantData.Build_road(tile.address_, tenant.id_, false, true);
                break;
            case TenantData.TYPE_MAPOBJ or TenantData.TYPE_TENANT:
                TenantData.Build(tile.address_, tenant.id_, tile.Get_mapchipFrame(), false, false);
                break;
            case TenantData.TYPE_BRIDGE:
                TenantData.Build_backGroundObj(tile.address_, tenant.id_, tile.Get_mapchipFrame(), false, false);
                break;
        }
    }

    /// <summary>The bus drives on the row below the tiles where guests appear.</summary>
    public void Set_busAddress()
    {
        var y = appearPoint_.Min(point => point[1]) - 1;
        busAddress_ = [[0, y], [MAPCHIP_WNUM / 2, y], [MAPCHIP_WNUM - 1, y]];
    }

    /// <summary>Small things on the plain: none on this map.</summary>
    public byte[][] mapPlainSmallObj;
    public const byte MAPPLAINOBJ_NONE = 0;
    public void Set_mapPlainObj() => mapPlainSmallObj = [.. Enumerable.Range(0, MAPCHIP_HNUM).Select(_ => new byte[MAPCHIP_WNUM])];

    public void Load2() { }
    public void Spread_town() { }
}
