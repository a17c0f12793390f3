namespace game;

// The club house: its floor makes it, doors and walls follow.
partial class Map
{
    /// <summary>Where doors stand unless the map says otherwise: x, y and the half of the door.</summary>
    static readonly int[][] DefaultDoors = [[21, 8, 0], [22, 8, 1], [21, 15, 0], [22, 15, 1]];
    const int DefaultDoorsMax = 10;

    // Pictures of a wall along x: its ends, two plain pieces in turn, and the doorway over four tiles.
    const int WallLeftEnd = 0;
    const int WallDoorway = 3;
    public const int WALL_RIGHTEND = 7;
    const int DoorwayWidth = 4;

    /// <summary>Corners with the lowest x and highest y, and the other way round; null without a club house.</summary>
    public static int[][] CLUBHOUSE_ADDRESS;

    public static int check_buildAutoDoorCnt;

    /// <summary>A door was missing, so ways may have changed.</summary>
    public static bool refesh_tenantRoute;

    /// <summary>Finds doors, walls and extent of the club house anew.</summary>
    public void Set_clubHouseWallInfo()
    {
        var (entries, topDoorY) = FindDoors();
        while (entries.Count < 2 && check_buildAutoDoorCnt < DefaultDoorsMax && BuildDefaultDoors(entries.Count))
            (entries, topDoorY) = FindDoors();
        foreach (var (x, y) in entries)
        {
            // On the near side people pass the door in front of its tiles.
            var doorY = y == topDoorY ? y : y - 1;
            Regist_autoDoor(x, doorY);
            Get_mapchip(x + 1, doorY)?.On_gameFlag(Mapchip.GAMEFLAG_AUTODOOR);
            Get_mapchip(x + 2, doorY)?.On_gameFlag(Mapchip.GAMEFLAG_AUTODOOR);
        }
        if (refesh_tenantRoute)
        {
            refesh_tenantRoute = false;
            RouteSearch.GetInstance().Set_tenantRoute();
        }
        BuildWalls();
        Mapchip.Set_areaInfoAll();
    }

    /// <summary>The tile left of the first door tile in each row that has one.</summary>
    (List<(int X, int Y)> Entries, int TopY) FindDoors()
    {
        autoDoorList_.RemoveAllElements();
        var (entries, topY) = (new List<(int X, int Y)>(), 0);
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
            {
                tile.Off_gameFlag(Mapchip.GAMEFLAG_AUTODOOR);
                if (!tile.Is_autoDoor())
                    continue;
                var (x, y) = (tile.address_[0], tile.address_[1]);
                topY = Math.Max(topY, y);
                if (entries.Count == 0 || entries[^1].Y != y)
                    entries.Add((x - 1, y));
            }
        }
        return (entries, topY);
    }

    /// <returns>False when the map has no place for them.</returns>
    bool BuildDefaultDoors(int existing)
    {
        refesh_tenantRoute |= existing == 1;
        check_buildAutoDoorCnt++;
        var door = Array.Find(apdat_.mapchipData_, row => row.IsSpProc(MapchipData.SPPROCTYPE_BUILD_AUTODOOR));
        var tiles = DefaultDoors.Select(place => (Tile: Get_mapchip(place[0], place[1]), Half: place[2])).ToArray();
        if (door == null || Array.Exists(tiles, place => place.Tile == null))
            return false;
        foreach (var (tile, half) in tiles)
            tile.Set_mapchipDataId(door.id_, door.layerId_, half);
        return true;
    }

    void BuildWalls()
    {
        var (left, bottom, right, top) = (MAPCHIP_WNUM, MAPCHIP_HNUM, -1, -1);
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
            {
                tile.wallSebF_ = [-1, -1, -1, -1];
                if (!tile.Get_mapchipData(Mapchip.DATALAYER_GROUND1).IsSpProc(MapchipData.SPPROCTYPE_CLUBHOUSE_PLAIN))
                    continue;
                var (x, y) = (tile.address_[0], tile.address_[1]);
                (left, bottom, right, top) = (Math.Min(left, x), Math.Min(bottom, y), Math.Max(right, x), Math.Max(top, y));
            }
        }
        if (right < 0)
            throw new IllegalFileException("The map has no club house.");
        CLUBHOUSE_ADDRESS = [[left, top], [right, bottom]];

        if (autoDoorList_.IsEmpty())
            Log.Println("■Map: the club house has no door.");
        // Without a door the doorway lies far outside.
        var door = autoDoorList_.IsEmpty() ? left - DoorwayWidth : autoDoorList_.Get(0)[AUTODOOR_INDEX_ADDRESS_X];
        for (var x = left; x <= right; x++)
        {
            var picture = x == left ? WallLeftEnd
                : x == right ? WALL_RIGHTEND
                : x >= door && x < door + DoorwayWidth ? x - door + WallDoorway
                : (Math.Abs(x - door) + (x > door ? 1 : 0)) % 2 + 1;
            SetWall(x, top, 0, picture);
            SetWall(x, bottom - 1, 2, picture);
        }
        for (var y = bottom; y <= top; y++)
        {
            var picture = (y - bottom + 1) % 2;
            SetWall(right + 1, y, 1, y == top ? 2 : picture);
            SetWall(left, y, 3, picture);
        }
    }

    void SetWall(int x, int y, int side, int picture)
    {
        if (Get_mapchip(x, y) is { } tile)
            tile.wallSebF_[side] = picture;
    }

    public static bool Is_inClubHouse(int x, int y) => CLUBHOUSE_ADDRESS is [var leftTop, var rightBottom]
        && x >= leftTop[0] && x <= rightBottom[0] && y >= rightBottom[1] && y <= leftTop[1];

    /// <summary>On the side of the club house where the holes lie.</summary>
    public static bool Is_inGolfCourse(int x, int y)
    {
        foreach (var door in autoDoorList_)
        {
            if (y <= door[AUTODOOR_INDEX_ADDRESS_Y] + 1)
                return false;
        }
        return true;
    }

    /// <summary>
    /// Closes the tiles around the club house except in front of its doors. Some searches don't see walls, and would lead
    /// guests through them.
    /// </summary>
    public void Set_clubHouseAround_routeState()
    {
        if (CLUBHOUSE_ADDRESS is not [var leftTop, var rightBottom])
            return;
        var way = autoDoorList_.IsEmpty() ? int.MinValue : autoDoorList_.LastElement()[AUTODOOR_INDEX_ADDRESS_X] + 1;
        for (var y = rightBottom[1] - 1; y <= leftTop[1] + 1; y++)
        {
            for (var x = leftTop[0] - 1; x <= rightBottom[0] + 1; x++)
            {
                if (!Is_inClubHouse(x, y) && x != way && x != way + 1)
                    Get_mapchip(x, y)?.Change_routeState(Mapchip.ROUTESTATE_NOTIN);
            }
        }
    }
}
