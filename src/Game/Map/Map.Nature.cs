/*
 * Gives trees their first nature points and lets them grow by the month, both in
 * PARAMI_NATUREP_BONUS of the tile, which Add_destructNaturePoint pays out and zeroes. LoadMap
 * draws the first points last, when the tiles are filled. Trees without tenant data start with
 * points but gain none later.
 */
namespace game;

// Trees hold nature points. Clearing them pays the points out.
partial class Map
{
    /// <summary>What trees hold in a new game.</summary>
    public void Set_mapchipNaturePoint()
    {
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
            {
                if (tile.Get_mapchipData(Mapchip.DATALAYER_TOP) is not { } top || !HoldsNaturePoints(top))
                    continue;
                var points = DrawNaturePoints(tile, top);
                // Whole numbers round down: 3 becomes 1, and 1 becomes 0.
                if (GameUtil.Random(100) < 50)
                    points = points * 50 / 100;
                tile.paramI_[Mapchip.PARAMI_NATUREP_BONUS] = points;
            }
        }
    }

    static bool HoldsNaturePoints(MapchipData top) => top.Get_tenantData() is { } tenant
        ? tenant.IsSpProc(TenantData.SPPROCTYPE_EQUIP_TREE)
        : top.IsSpProc(MapchipData.SPPROCTYPE_EXTENDAREA_TREE);

    static int DrawNaturePoints(Mapchip tile, MapchipData top)
    {
        if (top.Get_tenantData() != null)
            return GameUtil.Random(3) + (GameUtil.Random(100) >= 50 ? 1 : 0);
        if (!Is_inGolfCourse(tile.address_[0], tile.address_[1]))
            return GameUtil.Random(3) + 1;
        // The first match wins: a draw of 5 gives 2, 6 to 29 give 1, the rest nothing.
        return GameUtil.Random(100) switch { < 6 => 2, < 30 => 1, _ => 0 };
    }

    /// <summary>With every month planted trees gain points, the slower the more they hold.</summary>
    public void AddMonth_mapchipNaturePoint()
    {
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
            {
                if (tile.Get_mapchipData(Mapchip.DATALAYER_TOP)?.Get_tenantData() is not { } tenant)
                    continue;
                // By reference, so that the increment below lands in the tile.
                ref var points = ref tile.paramI_[Mapchip.PARAMI_NATUREP_BONUS];
                var rate = tenant.growNaturePointRate_;
                // Each point held leaves 60 percent, rounded down: a rate of 50 with 2 points
                // falls to 30, then 18.
                for (var i = 0; i < points; i++)
                    rate = rate * 60 / 100;
                if (rate != 0 && GameUtil.Random(100) < rate)
                    points++;
            }
        }
    }
}
