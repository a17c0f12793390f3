/*
 * Finds the tiles that gain from a facility and shows them to the player.
 * Draw_buildAroundBonusRect asks Get_buildAroundBonusRect for the tiles around the facility
 * without its own, lights them up with a pulse, and hangs a plate with the icon of the gain at
 * their upper corner. The tile list is one static object for the whole class, so a caller has to
 * be done with one result before it asks for another.
 */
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
            // Each cell brings a square of 5 by 5 tiles, so a facility of one cell gets 25 with
            // its own tile and 24 without, less at the edge of the map.
            for (var dy = -BonusDistance; dy <= BonusDistance; dy++)
            {
                for (var dx = -BonusDistance; dx <= BonusDistance; dx++)
                {
                    var (x, y) = (cell[0] + dx, cell[1] + dy);
                    // Squares of neighbouring cells overlap, hence the check for tiles that are
                    // already in the list. Places without a tile are skipped.
                    if (map.Get_mapchip(address[0] + x, address[1] + y) is { } tile
                        && (include_myTenantMapchip || !HasCell(cells, x, y)) && !area.Contains(tile.address_))
                        area.Add(tile.address_);
                }
            }
        }
        return area;
    }

    public void Draw_buildAroundBonusRect(Graphics g, int[] address, TenantData row, int rotate)
    {
        if (!row.Is_distribute_aroundBonus() || !IsInClubHouse(address) || row.category_ == 0)
            return;
        var (area, icon) = (Get_buildAroundBonusRect(address, row, false, rotate), row.effectAroundTenantType_[0]);
        var frame = icon is 1 or 2 ? icon : 0;
        // These start at the far ends so that the first tile replaces both. The corner may lie on
        // no tile of the area: (3,7) and (5,9) give (3,9).
        var (left, top) = (int.MaxValue, int.MinValue);
        var ratio = (int)GameUtil.Get_sinRateValue(127, 255, 40, stateCnt_);
        g.PushRenderMode(Graphics.OP_ADD, ratio, 255 - ratio);
        foreach (var tile in area)
        {
            var (x, y) = GetTilePlace(tile[0], tile[1]);
            apdat_.DrawSeb(g, x, y, apdat_.resGolfCom_, AppData.RESGOLFCOM_SEB_AROUND_BONUS, frame);
            (left, top) = (Math.Min(left, tile[0]), Math.Max(top, tile[1]));
        }
        g.PopRenderMode();
        // Without tiles the corner would still hold its start values, so no plate is drawn.
        if (!area.IsEmpty())
            DrawBonusPlate(g, GetTilePlace(left, top), icon);
    }

    /// <summary>Says at the area's upper corner what the neighbours gain.</summary>
    void DrawBonusPlate(Graphics g, (int X, int Y) place, int icon)
    {
        var pictures = apdat_.resGolfCom_.img;
        var plate = pictures[AppData.RESGOLFCOM_IMG_AROUND_BONUS_PLATE];
        g.DrawImage(plate, place.X + AppData.STEP_X - plate.width_ / 2, place.Y - 3);
        SubForm.Draw_icon(g, place.X + 16, place.Y - 1, SubForm.ICON_TENANTPARAM, icon);
        // The arrow sits one pixel higher for four steps out of eight.
        g.DrawImage(pictures[AppData.RESGOLFCOM_IMG_AROUND_BONUS_ARROW], place.X + 35, place.Y + 1 - stateCnt_ % 8 / 4);
    }

    /// <summary>
    /// Compares offsets from the facility's address, not places on the map.
    /// </summary>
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
