namespace game;

/// <summary>
/// Finds ways over the map. A search leaves its results in the tiles, where they stay until the next one: what each tile costs
/// to reach, and the tile before it.
/// </summary>
public partial class RouteSearch
{
    public const int COST_NONE = int.MaxValue;

    static RouteSearch instance;

    /// <summary>Steps of the last route. Callers log them when a route cannot be built.</summary>
    public static int error_line, loop_cnt;

    static AppData apdat_ => AppData.GetInstance();
    static UserData udat_ => UserData.GetInstance();

    /// <summary>Result of every search; the next one reuses it.</summary>
    readonly Vector<Mapchip> vec_moveMapchip = new();
    Mapchip[] sorted_ = new Mapchip[256];

    public static RouteSearch GetInstance() => instance ??= new RouteSearch();

    /// <returns>Tiles with a facility that the guest can reach and may choose, the nearest first.</returns>
    public Vector<Mapchip> RouteSearchMain(Character2 human, Mapchip start, int goType, int limitCost)
    {
        BeginRoute(human);
        ClearNodeData(goType, start);
        if (BitUtil.Check(human.flag_, Character2.FLG_GOHOME) && human.paramI_[Character2.PARAMI_GOTYPE] == Character2.GOTYPE_GOLF_BALLPOS)
            Search_main_goHome(start, limitCost);
        else
            Search_main(start, limitCost);
        CollectTenants(human);
        vec_moveMapchip.RemoveElement(start);
        SortByCost();
        return vec_moveMapchip;
    }

    /// <summary>The way to a ball. It lies in the tiles; the result is empty.</summary>
    public Vector<Mapchip> RouteSearchMain_ballPos(Character2 human, Mapchip start, Mapchip goal, int goType)
    {
        BeginRoute(human);
        ClearNodeData_apointer(goType);
        Search_main_ballPos_apointer(start, goal);
        return vec_moveMapchip;
    }

    /// <summary>Searches until one of the goals is reached. Their costs tell which; the result is empty.</summary>
    public Vector<Mapchip> RouteSearchMain_goalAry(Character2 human, Mapchip start, Mapchip[] goals)
    {
        BeginRoute(human);
        ClearNodeData(Character2.GOTYPE_FREE, start);
        Search_main_goalMapchipAry(start, goals);
        return vec_moveMapchip;
    }

    void BeginRoute(Character2 human)
    {
        human.routeData_.RemoveAllElements();
        human.routeIndex_ = 0;
        vec_moveMapchip.RemoveAllElements();
    }

    /// <summary>Steps between two tiles, through walls where there is no other way.</summary>
    /// <param name="end">Null: 0 is returned, and every tile knows its steps.</param>
    /// <returns><see cref="COST_NONE"/> without a way.</returns>
    public int Get_routeCost(Mapchip start, Mapchip end)
    {
        vec_moveMapchip.RemoveAllElements();
        if (start == null)
            return COST_NONE;
        ClearNodeData(Character2.GOTYPE_FREE, start);
        Search_main_startEnd(start, end);
        return end?.cost_ ?? 0;
    }

    void CollectTenants(Character2 human)
    {
        var here = human.Tile;
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
            {
                if (tile.cost_ != COST_NONE && tile != here && tile.state_ == Mapchip.STATE_TENANT && IsChoice(human, here, tile.tenant_))
                    vec_moveMapchip.Add(tile);
            }
        }
    }

    /// <summary>Nobody goes to a building site, or from a facility to the one that he used last.</summary>
    static bool IsChoice(Character2 human, Mapchip here, Tenant tenant) => tenant == null
        || tenant.state_ != Tenant.STATE_BUILD && (here?.tenant_ == null || tenant.Get_objId() != human.lastUseTenantUID_);

    /// <summary><see cref="GameUtil.ExchangeSort"/> for hundreds of tiles, many times a second.</summary>
    void SortByCost()
    {
        var count = vec_moveMapchip.Size();
        if (sorted_.Length < count)
            sorted_ = new Mapchip[count * 2];
        var tiles = sorted_;
        vec_moveMapchip.CopyInto(tiles);
        for (var i = 0; i < count - 1; i++)
        {
            for (var j = count - 1; j > i; j--)
            {
                if (tiles[j].cost_ < tiles[i].cost_)
                    (tiles[i], tiles[j]) = (tiles[j], tiles[i]);
            }
        }
        for (var i = 0; i < count; i++)
            vec_moveMapchip.Set(tiles[i], i);
    }

    /// <summary>Puts the way that the last search has found in front of the guest's route.</summary>
    /// <returns>False when it found none.</returns>
    public bool Set_routeData(Character2 human, Mapchip start, Mapchip goal)
    {
        error_line = loop_cnt = 0;
        for (var tile = goal; tile != null && loop_cnt <= Map.MAPCHIP_WNUM * Map.MAPCHIP_HNUM; tile = tile.from_)
        {
            if (tile == start)
                return true;
            human.routeData_.Add(0, tile.address_);
            loop_cnt++;
        }
        return false;
    }

    public void Debug_dispOut_movingData() { }
}
