namespace game;

// A hole is not drawn tile by tile: a walk from its tee finds it, over open ground, until objects, roads or the club house stop it.
partial class Course
{
    /// <summary>Middle of the pin's tile.</summary>
    const int PinInMiddle = 4;

    /// <summary>Corners where two objects touch: both of them, and the tile that closes the gap.</summary>
    static readonly int[][][] CHECK_ADDMAPCHIP =
    [
        [[0, 0], [1, -1], [1, 0]], [[0, 0], [-1, -1], [0, -1]], [[0, 0], [-1, 1], [-1, 0]], [[0, 0], [1, 1], [0, 1]],
    ];

    /// <summary>Row of the door that leads to the holes.</summary>
    public static int AUTODOOR_CHECK_Y;

    /// <summary>Tiles that the walk still has to visit, the next one last.</summary>
    static readonly Stack<(int X, int Y, bool CheckAround)> walk_ = new();

    static readonly Vector<Mapchip> work_greenMapchipList = new();

    /// <param name="isTest">A hole of the map file: it chooses its pin by itself.</param>
    public void Set_courseMain_test(int startAddressX, int startAddressY, int pinAddressX, int pinAddressY, bool isTest)
    {
        if (apdat_.map_.Get_mapchip(startAddressX, startAddressY) == null)
            return;
        StartAddress = (startAddressX, startAddressY);
        Set_mapchipList(startAddressX, startAddressY);
        SetPin(pinAddressX, pinAddressY);
        if (!isTest)
            return;
        if (!mapchipList_.IsEmpty())
        {
            var pin = FindPinPlace();
            SetPin(pin.address_[0], pin.address_[1]);
        }
        SignBoardAddress = FindSignBoard();
        Cal_attributeList();
        Proc_setAttributeInfo();
    }

    void SetPin(int x, int y)
    {
        PinAddress = (x, y);
        paramI_[PARAMI_PIN_ADDRESS2_INDEX] = PinInMiddle;
        MeasureLine();
    }

    void MeasureLine()
    {
        var (start, pin) = (StartAddress, PinAddress);
        Set_courseCreate_setLine(start.X, start.Y, pin.X, pin.Y, ref paramI_[PARAMI_PERVALUE], ref paramI_[PARAMI_YARDVALUE], -1);
    }

    /// <summary>The green nearest to the middle of all greens; without any, of the whole hole.</summary>
    Mapchip FindPinPlace()
    {
        var greens = work_greenMapchipList;
        greens.RemoveAllElements();
        foreach (var tile in mapchipList_)
        {
            if (tile.Is_green())
                greens.Add(tile);
        }
        if (greens.IsEmpty())
            greens = mapchipList_;
        var (sumX, sumY) = (0, 0);
        foreach (var tile in greens)
            (sumX, sumY) = (sumX + tile.address_[0], sumY + tile.address_[1]);
        var (middleX, middleY) = (Round(sumX), Round(sumY));
        var (best, nearest) = (greens.Get(0), int.MaxValue);
        foreach (var tile in greens)
        {
            var distance = Math.Abs(tile.address_[0] - middleX) + Math.Abs(tile.address_[1] - middleY);
            if (distance < nearest)
                (best, nearest) = (tile, distance);
        }
        return best;

        // By the first decimal alone.
        int Round(int sum) => (sum * 10 / greens.Size() + 5) / 10;
    }

    (int X, int Y) FindSignBoard()
    {
        foreach (var tile in mapchipList_)
        {
            if (tile.Get_mapchipData(-1).IsSpProc(MapchipData.SPPROCTYPE_GOLF_COURSE_SIGNBOARD))
                return (tile.address_[0], tile.address_[1]);
        }
        return (-1, -1);
    }

    /// <summary>Finds the tiles of the hole anew.</summary>
    public void Set_mapchipList(int startAddressX, int startAddressY)
    {
        paramI_[PARAMI_MAPCHIPNUM_OLD] = mapchipList_.Size();
        mapchipList_.RemoveAllElements();
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
                tile.Off_gameFlag(Mapchip.GAMEFLAG_GOLF_WORKCHECK);
        }
        foreach (var door in Map.autoDoorList_)
            AUTODOOR_CHECK_Y = Math.Max(AUTODOOR_CHECK_Y, door[Map.AUTODOOR_INDEX_ADDRESS_Y]);
        Set_course(startAddressX, startAddressY, true);
        CloseCorners();
        plainMapchipList_.RemoveAllElements();
        foreach (var tile in mapchipList_)
        {
            if (!tile.Is_obstacleObj())
                plainMapchipList_.Add(tile);
        }
    }

    /// <summary>
    /// Walks on from a tile. The tiles are visited in the order of a walk that follows each way to its end before the next,
    /// without using up the stack on large holes.
    /// </summary>
    /// <param name="checkAround">False: only this tile.</param>
    public void Set_course(int addressX, int addressY, bool checkAround)
    {
        walk_.Push((addressX, addressY, checkAround));
        while (walk_.TryPop(out var next))
        {
            if (!EnterTile(next.X, next.Y, out var tile) || !next.CheckAround)
                continue;
            if (tile.Is_inCourseObj())
            {
                tile.On_gameFlag(Mapchip.GAMEFLAG_GOLF_COURSE);
                for (var i = GameUtil.DIRECT.Length - 1; i >= 0; i--)
                    walk_.Push((next.X + GameUtil.DIRECT[i][0], next.Y + GameUtil.DIRECT[i][1], true));
                continue;
            }
            // An object ends the hole, but belongs to it with all its tiles.
            tile.On_gameFlag(Mapchip.GAMEFLAG_GOLF_OBSTACLE);
            for (var i = (tile.tenant_?.mapchips_.Length ?? 0) - 1; i >= 0; i--)
                walk_.Push((tile.tenant_.mapchips_[i].address_[0], tile.tenant_.mapchips_[i].address_[1], false));
        }
    }

    /// <returns>True when the tile has just become part of the hole.</returns>
    bool EnterTile(int x, int y, out Mapchip tile)
    {
        tile = apdat_.map_.Get_mapchip(x, y);
        if (tile == null || Map.Is_inClubHouse(x, y) || y <= AUTODOOR_CHECK_Y + 1 || tile.Check_gameFlag(Mapchip.GAMEFLAG_GOLF_WORKCHECK))
            return false;
        tile.Off_gameFlag(Mapchip.GAMEFLAG_GOLF_COURSE | Mapchip.GAMEFLAG_GOLF_OBSTACLE);
        tile.On_gameFlag(Mapchip.GAMEFLAG_GOLF_WORKCHECK);
        if (tile.Is_publicRoad() || IsAtDoor(x, y))
            return false;
        mapchipList_.Add(tile);
        return true;
    }

    static bool IsAtDoor(int x, int y)
    {
        foreach (var door in Map.autoDoorList_)
        {
            var away = Math.Abs(door[Map.AUTODOOR_INDEX_ADDRESS_Y] - y);
            var dx = x - door[Map.AUTODOOR_INDEX_ADDRESS_X];
            if (away + Math.Min(Math.Abs(dx - 1), Math.Abs(dx - 2)) <= 1)
                return true;
        }
        return false;
    }

    /// <summary>Where two trees of the ring touch at a corner, the one behind that corner belongs to it.</summary>
    void CloseCorners()
    {
        var found = mapchipList_.Size();
        for (var i = 0; i < found; i++)
        {
            var address = mapchipList_.Get(i).address_;
            foreach (var corner in CHECK_ADDMAPCHIP)
            {
                if (IsObject(address, corner[0], true) && IsObject(address, corner[1], true) && IsObject(address, corner[2], false))
                    Set_course(address[0] + corner[2][0], address[1] + corner[2][1], false);
            }
        }
    }

    static bool IsObject(int[] address, int[] offset, bool isVisited) =>
        apdat_.map_.Get_mapchip(address[0] + offset[0], address[1] + offset[1]) is { } tile
        && tile.Is_obstacleObj() && tile.Check_gameFlag(Mapchip.GAMEFLAG_GOLF_WORKCHECK) == isVisited;
}
