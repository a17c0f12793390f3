namespace game;

// Food that guests have brought to a table.
partial class Tenant
{
    /// <summary>By pattern, rotation and tile: where the food lies on the tile's picture.</summary>
    static readonly int[][][][] TABLE_FOOD_OFFSET =
    [
        [[], [], [], []],
        [[[31, -14], [13, -5]], [[31, -5], [13, -14]], [[13, -5], [31, -14]], [[13, -14], [31, -5]]],
        [
            [[19, -4], [37, -13], [9, -9], [27, -18]], [[19, -4], [37, -13], [9, -9], [27, -18]],
            [[25, -4], [35, -9], [7, -13], [17, -18]], [[25, -4], [35, -9], [7, -13], [17, -18]],
        ],
    ];

    public static int[] Get_tableFoodOffPos(int mapchipPattern, int direct, int mapIndex) => TABLE_FOOD_OFFSET[mapchipPattern][direct][mapIndex];

    /// <param name="itemDataId">-1 clears the table.</param>
    public void Set_tableItemData(int itemDataId, int charaNum) =>
        (paramI_[PARAMI_TABLE_ITEMDATAID], paramI_[PARAMI_TABLE_CHARANUM]) = (itemDataId, charaNum);

    /// <summary>Null for an empty table.</summary>
    public ItemData Get_tableItemData() => paramI_[PARAMI_TABLE_ITEMDATAID] == -1 ? null : apdat_.itemData_[paramI_[PARAMI_TABLE_ITEMDATAID]];

    /// <summary>Whether food lies on a tile of the table.</summary>
    public bool Is_tableItemDrawAble(int mapchipIndex)
    {
        if (paramI_[PARAMI_TABLE_ITEMDATAID] == -1)
            return false;
        return Get_tenantData().mapchipPattern_ switch
        {
            TenantData.MAPCHIPPATTERN_1_2 => HasFood(mapchipIndex),
            TenantData.MAPCHIPPATTERN_2_2 => HasFood(GetSeat(mapchipIndex)),
            _ => false,
        };

        bool HasFood(int seat) => Check_gameFlag(GAMEFLAG_TABLE_DRAW_ITEM0 << seat);
    }

    /// <summary>At a table of four tiles the seats follow each other in another order than the tiles.</summary>
    int GetSeat(int mapchipIndex) => (Get_rotate() < 2, mapchipIndex) switch
    {
        (true, 0) => 1,
        (true, 1) => 0,
        (false, 1) => 2,
        (false, 2) => 1,
        _ => mapchipIndex,
    };
}
