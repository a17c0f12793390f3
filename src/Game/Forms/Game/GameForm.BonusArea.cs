namespace form;

// Where a facility of the club house helps its neighbours.
partial class GameForm
{
    /// <summary>Tiles at most this far from the facility gain.</summary>
    const int BonusDistance = 2;

    static readonly Vector<int[]> buildAroundBonusAddressList = new();

    /// <summary>The tiles around a facility that stands at an address.</summary>
    /// <param name="include_myTenantMapchip">Its own tiles too.</param>
    /// <returns>Addresses. The next call reuses the list.</returns>
    public Vector<int[]> Get_buildAroundBonusRect(int[] address, TenantData row, bool include_myTenantMapchip, int rotate)
    {
        var (area, map) = (buildAroundBonusAddressList, AppData.GetInstance().map_);
        var cells = TenantData.SETMAPCHIP_ADDRESS[row.mapchipPattern_][rotate];
        area.RemoveAllElements();
        foreach (var cell in cells)
        {
            for (var dy = -BonusDistance; dy <= BonusDistance; dy++)
            {
                for (var dx = -BonusDistance; dx <= BonusDistance; dx++)
                {
                    var (x, y) = (cell[0] + dx, cell[1] + dy);
                    if (map.Get_mapchip(address[0] + x, address[1] + y) is { } tile
                        && (include_myTenantMapchip || !HasCell(cells, x, y)) && !area.Contains(tile.address_))
                        area.Add(tile.address_);
                }
            }
        }
        return area;
    }

    static bool HasCell(int[][] cells, int x, int y)
    {
        foreach (var cell in cells)
        {
            if (cell[0] == x && cell[1] == y)
                return true;
        }
        return false;
    }
}
