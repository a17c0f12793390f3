namespace game;

// What the tile is, and how walkers may use it. Both follow from its layers.
partial class Mapchip
{
    /// <summary>A facility.</summary>
    public const int STATE_TENANT = 1;

    /// <summary>A tree or another object.</summary>
    public const int STATE_MAPCHIPOBJ = 2;
    public const int STATE_ROAD = 3;
    public const int STATE_PLAIN = 4;
    public const int STATE_SEA = 11;
    public const int STATE_RIVER = 13;

    /// <summary>Can be entered, but not crossed.</summary>
    public const int ROUTESTATE_NOTPASS = 0;
    public const int ROUTESTATE_ROAD = 1;
    public const int ROUTESTATE_PLAIN = 2;

    /// <summary>Can't even be entered.</summary>
    public const int ROUTESTATE_NOTIN = 3;

    /// <summary>A bridge.</summary>
    public const int ROUTESTATE_PASS = 4;

    /// <summary>Whether a step leads from a tile of the first route state to one of the second.</summary>
    public static readonly bool[][] CH_ROUTE =
    [
        [false, false, false, false, false],
        [true, true, true, false, true],
        [true, true, true, false, true],
        [false, false, false, false, false],
        [true, true, true, false, true],
    ];

    public int state_, routeState_;

    /// <summary>Whether one can leave along y, and along x. Only bridges say no. The save has a place for two more, which repeat them.</summary>
    public bool[] routeSp_ = new bool[4];

    public void Change_state(int nextState)
    {
        state_ = nextState;
        var top = Get_mapchipData(DATALAYER_TOP);
        routeState_ = nextState switch
        {
            STATE_TENANT or STATE_MAPCHIPOBJ => top?.Check(MapchipData.FLAG_NOTROUTE_TENANT) == true ? ROUTESTATE_NOTIN : ROUTESTATE_NOTPASS,
            STATE_RIVER => ROUTESTATE_NOTPASS,
            STATE_ROAD => ROUTESTATE_ROAD,
            STATE_PLAIN => ROUTESTATE_PLAIN,
            _ => ROUTESTATE_NOTIN,
        };
        if (top?.IsSpProc(MapchipData.SPPROCTYPE_BRIDGE) == true)
            routeState_ = ROUTESTATE_PASS;
    }

    public bool Is_state(int state) => state_ == state;
    public bool Is_routeState(int routeState) => routeState_ == routeState;
    public void Change_routeState(int routeState) => routeState_ = routeState;

    /// <summary>The state that the layers ask for.</summary>
    public int Get_groundState()
    {
        for (var layer = 0; layer < DATALAYER_MAX; layer++)
        {
            if (Get_mapchipData(layer) is not { } piece)
                continue;
            var tenant = piece.Get_tenantData();
            if (tenant?.type_ == TenantData.TYPE_RIVER)
                return STATE_RIVER;
            // A bridge leaves the ground what it is.
            if (tenant?.type_ == TenantData.TYPE_BRIDGE)
                continue;
            if (layer != DATALAYER_TOP)
                return layer == DATALAYER_ROAD ? STATE_ROAD : STATE_PLAIN;
            if (tenant != null)
                return tenant.IsSpProc(TenantData.SPPROCTYPE_DATA_TENANT_KUNUGITREE) ? STATE_MAPCHIPOBJ : STATE_TENANT;
            // One walks through the gate between its posts.
            if (!piece.IsSpProc(MapchipData.SPPROCTYPE_ENTRANCEOBJ) || mapchipFrame_[DATALAYER_TOP] is not (1 or 2))
                return STATE_MAPCHIPOBJ;
        }
        return STATE_PLAIN;
    }

    void UpdateState() => Change_state(Get_groundState());

    public void Reset_routeSp() => Array.Fill(routeSp_, true);

    /// <summary>Opens the way along a bridge.</summary>
    public void Set_routeSp(int rotate)
    {
        for (var i = 0; i < routeSp_.Length; i++)
            routeSp_[i] = i % 2 == rotate % 2;
    }
}
