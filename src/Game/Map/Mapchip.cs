namespace game;

/// <summary>
/// One tile of the map: what lies on its five layers, the facility on it, and how walkers may use it.
/// </summary>
public partial class Mapchip
{
    public const int PARAMI_NATUREP_BONUS = 0;
    public const int PARAMI_AREAINFO = 1;
    public const int PARAMI_SIDELINE_COMPE = 2;
    public const int PARAMI_MAX = 3;

    /// <summary>On the side of the club house where the holes lie.</summary>
    public const int AREAINFO_GOLF = 0;
    public const int AREAINFO_CLUBHOUSE = 1;
    public const int AREAINFO_ELSE = 2;

    const int WallSides = 4;

    static AppData apdat_ => AppData.GetInstance();
    static UserData udat_ => UserData.GetInstance();

    /// <summary>The facility on the tile, or null.</summary>
    public Tenant tenant_;

    /// <summary>For each layer: the kind of facility that its piece belongs to, or -1.</summary>
    public int[] tenantDataId_ = new int[DATALAYER_MAX];

    /// <summary>x and y. Routes hold this very array: never write to it.</summary>
    public int[] address_;

    /// <summary>Neighbours in the order of <see cref="GameUtil.DIRECT"/>; null beyond the map.</summary>
    public readonly Mapchip[] around_ = new Mapchip[4];

    /// <summary>For each side of the tile the picture of the club-house wall there, -1 for none. Empty before the first wall scan.</summary>
    public int[] wallSebF_;

    /// <summary>Numbers that the save keeps.</summary>
    public int[] paramI_;

    /// <summary>The tile begins a block of four with the same road or ground, drawn as one.</summary>
    public bool is4Ground_;

    // Notes of whoever works on the map just now. Nobody relies on them later.
    public int work_value1_, work_value2_;
    public bool work_isFairWay_, work_isCheck_;

    /// <summary>The hole on which the tile counts, or -1. Renewed with every tick of the world.</summary>
    public int belongCourseObjId_;

    public Mapchip(int xi, int yi)
    {
        cache_addressStart_ = new int[2];
        cache_addressEnd_ = new int[2];
        Init();
        address_ = [xi, yi];
        workI_ = new int[WORKI_MAX];
    }

    public void Init()
    {
        tenant_ = null;
        Array.Fill(tenantDataId_, -1);
        Array.Fill(mapchipDataId_, -1);
        Array.Clear(mapchipFrame_);
        Change_state(0);
        Change_routeState(ROUTESTATE_NOTPASS);
        Reset_routeSp();
        gameFlag_ = sideLineFlag_ = bridgeFlag_ = 0;
        wallSebF_ = [];
        paramI_ = new int[PARAMI_MAX];
        is4Ground_ = false;
    }

    /// <param name="side">By direction.</param>
    /// <returns>Picture of the wall on that side, or -1.</returns>
    public int GetWall(int side) => wallSebF_.Length == 0 ? -1 : wallSebF_[side];

    public void SetTenant(Tenant tenant) => tenant_ = tenant;
    public Tenant Get_tenant() => tenant_;
    public int Get_areaInfo() => paramI_[PARAMI_AREAINFO];

    public static void Set_areaInfoAll()
    {
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
            {
                var (x, y) = (tile.address_[0], tile.address_[1]);
                tile.paramI_[PARAMI_AREAINFO] = Map.Is_inGolfCourse(x, y) ? AREAINFO_GOLF : Map.Is_inClubHouse(x, y) ? AREAINFO_CLUBHOUSE : AREAINFO_ELSE;
            }
        }
    }
}
