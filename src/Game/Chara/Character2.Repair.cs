namespace game;

// The player builds where guests walk: they may find themselves on closed tiles, or outside of the map. Here they get back.
partial class Character2
{
    static readonly Vector3D work_repairGoal = new();

    /// <summary>Walks to the nearest good tile.</summary>
    /// <param name="checkNowArea">Only when the guest stands badly.</param>
    public void Proc_modifyPos(bool checkNowArea)
    {
        if (Tile is not { } tile)
        {
            Set_moveToInMap();
            return;
        }
        if (IsBeforeDoors())
        {
            var door = Map.autoDoorList_.LastElement();
            var y = int.MaxValue;
            foreach (var other in Map.autoDoorList_)
                y = Math.Min(y, other[Map.AUTODOOR_INDEX_ADDRESS_Y]);
            WalkToTile(door[Map.AUTODOOR_INDEX_ADDRESS_X] + 1, y);
            return;
        }
        var isInside = Map.Is_inClubHouse(address_[0], address_[1]);
        if (checkNowArea && !StandsBadly(tile, isInside))
            return;
        WalkToNearest(isInside || Map.CLUBHOUSE_ADDRESS == null ? int.MinValue : Map.CLUBHOUSE_ADDRESS[0][1]);
    }

    /// <summary>On the side where guests come in, before all doors.</summary>
    bool IsBeforeDoors()
    {
        foreach (var door in Map.autoDoorList_)
        {
            if (door[Map.AUTODOOR_INDEX_ADDRESS_Y] < address_[1])
                return false;
        }
        return !Map.autoDoorList_.IsEmpty();
    }

    bool StandsBadly(Mapchip tile, bool isInside) =>
        tile.routeState_ is Mapchip.ROUTESTATE_NOTIN or Mapchip.ROUTESTATE_NOTPASS && routeData_.IsEmpty()
        || !isInside && Map.CLUBHOUSE_ADDRESS is [var leftTop, _] && address_[1] <= leftTop[1];

    public void Proc_modifyPos_mapOut()
    {
        if (!apdat_.map_.InMap(address_))
            WalkToNearest(int.MinValue);
    }

    /// <param name="minY">Tiles up to this row are good only within the club house.</param>
    void WalkToNearest(int minY)
    {
        Mapchip first = null, nearest = null;
        var least = 0f;
        foreach (var step in GameUtil.DIRECT_RECT2)
        {
            var (x, y) = (address_[0] + step[0], address_[1] + step[1]);
            if (step is [0, 0] || apdat_.map_.Get_mapchip(x, y) is not { } tile || !IsWalkable(tile) || y <= minY && !Map.Is_inClubHouse(x, y))
                continue;
            Map.GetGlobalPosFromAddress(x, y, work_repairGoal);
            var distance = GameUtil.Get_posDis_xz(pos_, work_repairGoal);
            // Of equals the first of all wins, else the last.
            if (nearest == null || distance < least || distance == least && nearest != first)
                (nearest, least) = (tile, distance);
            first ??= tile;
        }
        if (nearest == null)
            chInMoveAreaFlag_ = true;
        else if (!IsWalkingTo(nearest))
            WalkToTile(nearest.address_[0], nearest.address_[1]);
    }

    static bool IsWalkable(Mapchip tile) => tile.routeState_ is Mapchip.ROUTESTATE_ROAD or Mapchip.ROUTESTATE_PLAIN && !IsSea(tile);
    static bool IsSea(Mapchip tile) => tile.Get_mapchipData(-1).IsSpProc(MapchipData.SPPROCTYPE_SEA);

    bool IsWalkingTo(Mapchip tile)
    {
        foreach (var command in script_)
        {
            if (command[0] == SCR_MOVE_GOALPOS && command[1] == Middle(tile.address_[0]) && command[2] == Middle(tile.address_[1]))
                return true;
        }
        return false;
    }

    static int Middle(int address) => address * TileSize + TileSize / 2;
    void WalkToTile(int x, int y) => Add_commandMoveGoalPos(Middle(x), Middle(y), SpeedWalk, false);

    /// <summary>Beside a corner of the club house no way leads on.</summary>
    public void Proc_modifyPos_clubHouseCorner()
    {
        if (Map.CLUBHOUSE_ADDRESS is not [var leftTop, var rightBottom] || Map.Is_inClubHouse(address_[0], address_[1]))
            return;
        if (!StepOntoCorner(leftTop[0], rightBottom[1]))
            StepOntoCorner(rightBottom[0], leftTop[1]);
    }

    bool StepOntoCorner(int x, int y)
    {
        if (GetAddressDis(address_[0], address_[1], x, y) != 1 || apdat_.map_.Get_mapchip(x, y) is not { } corner || IsWalkingTo(corner))
            return false;
        WalkToTile(x, y);
        return true;
    }

    /// <summary>One of the four neighbours can be walked on.</summary>
    public bool Is_moveable4Direct()
    {
        foreach (var step in GameUtil.DIRECT)
        {
            if (apdat_.map_.Get_mapchip(address_[0] + step[0], address_[1] + step[1]) is { routeState_: not (Mapchip.ROUTESTATE_NOTIN or Mapchip.ROUTESTATE_NOTPASS) } tile
                && !IsSea(tile))
                return true;
        }
        return false;
    }

    /// <summary>From outside of the map back onto its edge, before anything else.</summary>
    public void Set_moveToInMap()
    {
        var (x, y) = (address_[0], address_[1]);
        var (goalX, goalZ) = (x * TileSize - TileSize / 2, y * TileSize - TileSize / 2);
        if (x < 0 || x >= Map.MAPCHIP_WNUM)
            goalX = x < 0 ? Middle(0) : Middle(Map.MAPCHIP_WNUM - 1);
        else if (y < 0 || y >= Map.MAPCHIP_HNUM)
            goalZ = y < 0 ? Middle(0) : Middle(Map.MAPCHIP_HNUM - 1);
        else
            return;
        insertScriptIndex_ = 0;
        Add_commandMoveGoalPos(goalX, goalZ, SpeedWalk, false);
        insertScriptIndex_ = -1;
    }
}
