/*
 * Keeps track of land on sale through a flag on its tiles. Set_mapchipExtendArea sets the flag for
 * the areas in extendData_, and Release_mapchipExtendArea clears it for one area.
 * Proc_destructNgFence does not use that flag but asks each area whether it is finished.
 */
namespace game;

// Land that the player can buy.
partial class Map
{
    /// <summary>Corners from which the land on offer is measured: of the golf land, and of the club house.</summary>
    public static Vector<int[]> extendBaseAddressList_ = new();

    /// <summary>
    /// Needs EXTENDSTART_ADDRESS from the map file, so the map has to be read first. The corners
    /// are copied into new arrays, and the list is emptied so that a second call does not add them
    /// twice.
    /// </summary>
    public void Create_extendBaseAddressList()
    {
        if (EXTENDSTART_ADDRESS.Length == 0)
            throw new IllegalFileException("The map file names no land that is open for building.");
        extendBaseAddressList_.RemoveAllElements();
        extendBaseAddressList_.Add([.. EXTENDSTART_ADDRESS[0][0]]);
        extendBaseAddressList_.Add([.. CLUBHOUSE_ADDRESS[1]]);
    }

    /// <summary>
    /// Old flags are cleared everywhere first, so tiles of areas no longer listed do not keep
    /// theirs.
    /// </summary>
    public void Set_mapchipExtendArea()
    {
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
                tile.Off_gameFlag(Mapchip.GAMEFLAG_EXTENDMAPCHIP);
        }
        foreach (var land in apdat_.extendData_)
        {
            foreach (var address in land.Get_extendAddressList())
                Get_mapchip(address[0], address[1]).On_gameFlag(Mapchip.GAMEFLAG_EXTENDMAPCHIP);
        }
    }

    /// <summary>The land is bought.</summary>
    public void Release_mapchipExtendArea(ExtendData e)
    {
        foreach (var address in e.Get_extendAddressList())
            Get_mapchip(address[0], address[1]).Off_gameFlag(Mapchip.GAMEFLAG_EXTENDMAPCHIP);
    }

    /// <summary>Takes away the fences around land that is bought.</summary>
    public void Proc_destructNgFence()
    {
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
                tile.work_isCheck_ = false;
        }
        // work_isCheck_ is scratch: after this pass it marks tiles of unfinished areas, whose
        // fences stay.
        foreach (var land in apdat_.extendData_)
        {
            if (land.Is_finsh())
                continue;
            foreach (var address in land.Get_extendAddressList())
                Get_mapchip(address[0], address[1]).work_isCheck_ = true;
        }
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
            {
                // Id -1 empties the top layer.
                if (!tile.work_isCheck_ && tile.Get_mapchipData(Mapchip.DATALAYER_TOP)?.IsSpProc(MapchipData.SPPROCTYPE_FENCE) == true)
                    tile.Set_mapchipDataId(-1, Mapchip.DATALAYER_TOP, 0);
            }
        }
    }
}
