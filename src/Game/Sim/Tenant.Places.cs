namespace game;

// Places around the facility, in map pixels.
partial class Tenant
{
    /// <summary>By pattern and rotation: from the base tile to the middle of all.</summary>
    static readonly int[][][] CenterOffset =
    [
        [[30, -15], [30, -15], [30, -15], [30, -15]],
        [[45, -7], [45, -22], [15, -22], [15, -7]],
        [[30, 0], [30, 0], [30, 0], [30, 0]],
        [[60, -7], [60, -7], [60, -7], [60, -7]],
    ];

    /// <summary>By pattern and rotation: the tiles before the entrance, from the base tile.</summary>
    static readonly int[][][][] GROUNDROAD_CH_ADDRESS =
    [
        [[[0, 1]], [[1, 0]], [[0, -1]], [[-1, 0]]],
        [[[1, 0], [1, 1]], [[0, -1], [-1, -1]], [[-1, 0], [-1, -1]], [[0, 1], [1, 1]]],
        [[[0, 2], [-1, 2]], [[1, 0], [1, 1]], [[0, -1], [-1, -1]], [[-2, 0], [-2, 1]]],
        [[[1, 0], [1, 1], [1, 2]], [[0, 2], [1, 2], [2, 2]], [[-2, 0], [-2, -1], [-2, -2]], [[0, -1], [-1, -1], [-2, -1]]],
    ];

    static readonly int[][][] GROUNDROAD_CH_ADDRESS_SIZE2_SP = [[[0, -1]], [[2, 0]], [[0, 1]], [[-2, 0]]];

    static readonly int[] center_spos = new int[2], average_spos = new int[2];
    static readonly Vector3D randomPos = new();

    /// <summary>Where balloons are tied to. The next call reuses the array.</summary>
    public int[] GetCenterSpos()
    {
        var (address, offset) = (baseAddress_, CenterOffset[Get_tenantData().mapchipPattern_][Get_rotate()]);
        var place = Map.MAPCHIP_SPOS[address[1]][address[0]];
        (center_spos[0], center_spos[1]) = (place[0] + offset[0], place[1] + offset[1]);
        return center_spos;
    }

    /// <summary>The mean place of its tiles. The next call reuses the array.</summary>
    public int[] Get_centerSpos()
    {
        if (mapchips_.Length == 0)
            return new int[2];
        var (x, y) = (0, 0);
        foreach (var tile in mapchips_)
        {
            var place = Map.MAPCHIP_SPOS[tile.address_[1]][tile.address_[0]];
            (x, y) = (x + place[0], y + place[1]);
        }
        (average_spos[0], average_spos[1]) = (x / mapchips_.Length, y / mapchips_.Length);
        return average_spos;
    }

    /// <summary>Anywhere in the triangle beside the facility. The next call reuses the vector. Nobody asks.</summary>
    public Vector3D Get_monsterFarmRandomPos()
    {
        var (a, b) = (0, 0);
        do
            (a, b) = (GameUtil.RateConvert(GameUtil.Random(100), 0, 99, 0, 100, true), GameUtil.RateConvert(GameUtil.Random(100), 0, 99, 0, 100, true));
        while (a + b >= 100);
        randomPos.Set(baseAddress_[0] * TileSize, 0, baseAddress_[1] * TileSize);
        if (Get_rotate() is 1 or 2)
            randomPos.Add(50 - a, 0, b + 50);
        else
            randomPos.Add(a - 50, 0, 150 - b);
        return randomPos;
    }

    /// <summary>A road leads along the whole entrance. Nobody asks.</summary>
    public bool Check_drawGroundRoad()
    {
        var (kind, rotate) = (Get_tenantData(), Get_rotate());
        var steps = kind.IsSpProc(TenantData.SPPROCTYPE_SIZE2_SPROUTE)
            ? GROUNDROAD_CH_ADDRESS_SIZE2_SP[rotate]
            : GROUNDROAD_CH_ADDRESS[kind.mapchipPattern_][rotate];
        return Array.TrueForAll(steps, step =>
            apdat_.map_.Get_mapchip(baseAddress_[0] + step[0], baseAddress_[1] + step[1])?.Is_state(Mapchip.STATE_ROAD) == true);
    }
}
