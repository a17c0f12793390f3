namespace form;

// Whoever takes something in hand is shown ground where it can stand. From there he goes wherever he likes.
partial class GameForm
{
    /// <summary>Free tiles in both directions that are enough for any hole.</summary>
    const int RoomOfHole = 5;

    void ShowGroundFor(TenantData row)
    {
        // The mouse has pointed at something else: at the menu.
        Camera.ConvertScreenToAddress(GameCursor.Point.X, GameCursor.Point.Y, Camera.camera_address);
        var plan = Array.Find([.. apdat_.courseList_], hole => hole.Is_creatingCourse() && hole.Is_setStartPos());
        if (TenantData.tenantBuildMode == TenantData.TBMODE_B_PIN1)
            ShowTile(plan?.StartAddress ?? FindRoomForHole());
        else if (row == null)
            return;
        else if (row.Is_publicRoad() && plan != null && !Course.sharedTiles_.IsEmpty())
            ShowTile(FindPlaceForPath());
        else if (row.IsSpProc(TenantData.SPPROCTYPE_FAIRWAY) && plan != null)
            ShowTile(GetFirstStep(plan));
        else if (row.IsSpProc(TenantData.SPPROCTYPE_GREEN) && plan != null)
            ShowTile(plan.PinAddress);
        else if (row.Is_data_singBoard() && plan != null)
            ShowTile(FindPlaceForSign(plan));
        else if (row.category_ == 2 && !IsInClubHouse(Camera.camera_address))
            ShowTile(GetMiddleOfClubHouse());
        else if (row.category_ is 0 or 1 && !Map.Is_inGolfCourse(Camera.camera_address[0], Camera.camera_address[1]))
            ShowTile(plan?.PinAddress ?? FindNearestPin(Camera.camera_address));
        var cursor = Camera.camera_address;
        if (TenantData.tenantBuildMode == TenantData.TBMODE_B_TENANT && !(CanStand(row, cursor) && IsOutOfTheWay(row, cursor)))
            ShowTile(FindFreeTile(row, cursor));
    }

    /// <returns>Off the map when there is no finished hole.</returns>
    static (int, int) FindNearestPin(int[] hand) => apdat_.courseList_.Where(static hole => !hole.Is_creatingCourse()).Select(static hole => hole.PinAddress)
        .DefaultIfEmpty((-1, -1)).MinBy(pin => Character2.GetAddressDis(pin.Item1, pin.Item2, hand[0], hand[1]));

    bool CanStand(TenantData row, int[] address) => Ch_buildAll(address[0], address[1], TenantData.tenantBuildMode, row, false);

    /// <summary>A shop needs a way to its door, and leaves one to all others.</summary>
    static bool IsOutOfTheWay(TenantData row, int[] address) => row.category_ != 2 || RouteSearch.GetInstance().IsRoomFor(GetFootprint(row, address));

    static Mapchip[] GetFootprint(TenantData row, int[] address) => Array.ConvertAll(
        TenantData.SETMAPCHIP_ADDRESS[row.mapchipPattern_][TenantData.tenantBuildRotate],
        cell => apdat_.map_.Get_mapchip(address[0] + cell[0], address[1] + cell[1]));

    /// <summary>The nearest tile where the facility can stand, if possible out of the way; off the map when there is none.</summary>
    (int X, int Y) FindFreeTile(TenantData row, int[] hand)
    {
        var free = (from line in apdat_.mapchip_
                    from tile in line
                    let address = tile.address_
                    where CanStand(row, address)
                    let distance = (address[0] - hand[0]) * (address[0] - hand[0]) + (address[1] - hand[1]) * (address[1] - hand[1])
                    orderby distance
                    select address).ToArray();
        var best = Array.Find(free, address => IsOutOfTheWay(row, address)) ?? free.FirstOrDefault([-1, -1]);
        return (best[0], best[1]);
    }

    /// <summary>
    /// The end of a row beside all the ground that the hole shares with another one: a path there parts them. Off the map when there
    /// is no such row.
    /// </summary>
    (int X, int Y) FindPlaceForPath()
    {
        var shared = Course.sharedTiles_;
        for (var side = 0; side < GameUtil.DIRECT.Length; side++)
        {
            var row = shared.Select(tile => tile.around_[side]).ToArray();
            if (!Array.TrueForAll(row, tile => tile != null && !shared.Contains(tile) && Ch_build(tile.address_[0], tile.address_[1], TenantData.TBMODE_B_ROAD1, false)))
                continue;
            // What begins on a path stays outside the holes.
            if (row.Where(tile => !tile.Is_publicRoad()).MinBy(tile => tile.address_[0] + tile.address_[1]) is { } end)
                return (end.address_[0], end.address_[1]);
        }
        return (-1, -1);
    }

    /// <summary>Puts the view and the cursor there.</summary>
    public void ShowTile((int X, int Y) address)
    {
        if (!Map.Is_inMap(address.X, address.Y))
            return;
        apdat_.camera.ChangeState(Camera.STATE_NORMAL);
        var place = Map.MAPCHIP_SPOS[address.Y][address.X];
        Set_cameraPosition(place[0] + AppData.STEP_X, place[1] - AppData.STEP_Y);
        (Camera.camera_address[0], Camera.camera_address[1]) = address;
    }

    /// <summary>The free tile of the hole that is nearest to its tee. On the way to the pin it would make the hole longer.</summary>
    (int, int) FindPlaceForSign(Course plan)
    {
        const int OnTheWay = 1000;
        var (tee, pin) = (plan.StartAddress, plan.PinAddress);
        var (best, nearest) = (tee, int.MaxValue);
        foreach (var tile in plan.mapchipList_)
        {
            var (x, y) = (tile.address_[0], tile.address_[1]);
            var isOnTheWay = Character2.GetAddressDis(x, y, pin.X, pin.Y) < Character2.GetAddressDis(tee.X, tee.Y, pin.X, pin.Y);
            var distance = Character2.GetAddressDis(x, y, tee.X, tee.Y) + (isOnTheWay ? OnTheWay : 0);
            if (distance < nearest && Ch_build(x, y, TenantData.tenantBuildMode, false))
                (best, nearest) = ((x, y), distance);
        }
        return best;
    }

    /// <summary>A tee has been set, and the player has not seen yet where its pin could stand.</summary>
    bool isPinExpected_;

    /// <summary>The cursor hasn't moved on yet: a talk may have come up.</summary>
    bool IsOnNewTee => isPinExpected_ && Camera.camera_address.AsSpan().SequenceEqual(TenantData.firstSelectAddress);

    /// <summary>Not under a hand that drags on from the tee: it chooses by itself.</summary>
    void ShowPlaceForPin()
    {
        if (!isPinExpected_ || IsDraggingCursor())
            return;
        var (isOnTee, tee) = (IsOnNewTee, TenantData.firstSelectAddress);
        isPinExpected_ = false;
        if (TenantData.tenantBuildMode == TenantData.TBMODE_B_PIN2 && isOnTee)
            ShowTile(FindPlaceForPin(tee[0], tee[1]));
    }

    /// <summary>Dry ground straight ahead or a tile beside, as near as possible to the length of a par 3, and rather not by the water.</summary>
    (int, int) FindPlaceForPin(int teeX, int teeY)
    {
        const int TooFar = 8;
        var (best, bestRate) = ((teeX, teeY), 0f);
        foreach (var side in GameUtil.DIRECT)
        {
            var (dx, dy) = (side[0], side[1]);
            for (var ahead = 1; ahead < TooFar && IsOpen(teeX + dx * ahead, teeY + dy * ahead); ahead++)
            {
                for (var beside = -1; beside <= 1; beside++)
                {
                    var (x, y) = (teeX + dx * ahead + dy * beside, teeY + dy * ahead + dx * beside);
                    var steps = ahead + Math.Abs(beside);
                    var rate = (steps < RoomOfHole ? steps : RoomOfHole + TooFar - steps) - Math.Abs(beside) / 2f;
                    if (rate <= bestRate || !Ch_build(x, y, TenantData.TBMODE_B_PIN2, false))
                        continue;
                    rate -= apdat_.map_.Get_mapchip(x, y).around_.Count(next => next != null && IsWet(next.address_[0], next.address_[1])) / 8f;
                    if (rate > bestRate)
                        (best, bestRate) = ((x, y), rate);
                }
            }
        }
        return best;

        // Balls fly over water.
        bool IsOpen(int x, int y) => Ch_build(x, y, TenantData.TBMODE_B_PIN2, false) || IsWet(x, y);
        static bool IsWet(int x, int y) => apdat_.map_.Get_mapchip(x, y)?.state_ == Mapchip.STATE_RIVER;
    }

    /// <summary>The tile beside the tee on the way to the pin.</summary>
    static (int, int) GetFirstStep(Course plan)
    {
        var ((x, y), pin) = (plan.StartAddress, plan.PinAddress);
        return Math.Abs(pin.X - x) > Math.Abs(pin.Y - y) ? (x + Math.Sign(pin.X - x), y) : (x, y + Math.Sign(pin.Y - y));
    }

    static (int, int) GetMiddleOfClubHouse()
    {
        var (leftTop, rightBottom) = (Map.CLUBHOUSE_ADDRESS[0], Map.CLUBHOUSE_ADDRESS[1]);
        return ((leftTop[0] + rightBottom[0]) / 2, (leftTop[1] + rightBottom[1]) / 2);
    }

    /// <summary>A place for the tee on the largest free square; of several, that nearest to the club house.</summary>
    (int, int) FindRoomForHole()
    {
        var (width, height) = (apdat_.mapchip_[0].Length, apdat_.mapchip_.Length);
        var door = Map.autoDoorList_.IsEmpty() ? 0 : Map.autoDoorList_.Get(0)[Map.AUTODOOR_INDEX_ADDRESS_X];
        var (best, bestRate) = ((-1, -1), 0);
        // The side of the largest free square that ends at each tile of the last row and of this one.
        var (below, sides) = (new int[width], new int[width]);
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                sides[x] = !Ch_build(x, y, TenantData.TBMODE_B_PIN1, false) ? 0
                    : x == 0 ? 1 : Math.Min(RoomOfHole, 1 + Math.Min(sides[x - 1], Math.Min(below[x], below[x - 1])));
                // The pin will stand behind it.
                var (teeX, teeY) = (x - sides[x] / 2, y - sides[x] * 2 / 3);
                var rate = sides[x] * 1000 - teeY - Math.Abs(teeX - door);
                if (sides[x] > 0 && rate > bestRate)
                    (best, bestRate) = ((teeX, teeY), rate);
            }
            (below, sides) = (sides, below);
        }
        return best;
    }
}
