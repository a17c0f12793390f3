namespace game;

// Golfers who have nothing to do stand beside the tee or beside the hole, out of the line of play, four to a tile.
partial class Character2
{
    const int GuestsOnTile = 4;

    /// <summary>A tile to wait on: the higher its value, the further it lies from the other end of the hole.</summary>
    record struct WaitTile(int X, int Y, int Value, int Direct);

    static readonly Vector<WaitTile> waitPosAryList = new(5);

    /// <summary>A tick of a party that waits for its turn.</summary>
    public void Proc_goGroupWaitPos()
    {
        if (Get_course() is not { } course)
            return;
        var place = course.Get_orderIndexAll(this, WAITPOS_START_GROUP);
        var direct = Get_direct();
        Set_waitPosAndDirect(goalPos_, ref direct, place % GuestsOnTile, GuestsOnTile, WAITPOS_START_GROUP, place / GuestsOnTile);
        if (Proc_move(goalPos_, SpeedWalk, false))
            Change_direct(direct);
        TalkWhileWaiting();
        Reset_compeNotActionCnt();
    }

    /// <summary>Walks to where the guest waits for the others of its party, or for all who play.</summary>
    public void Proc_goWaitPos(int waitPosId)
    {
        if (Get_course() is not { } course)
            return;
        var (place, direct) = (course.Get_orderIndexAll(this, waitPosId), Get_direct());
        if (waitPosId == WAITPOS_START)
            Set_waitPosAndDirect(goalPos_, ref direct, Get_groupMemberIndex(), Get_groupMemberNum(), waitPosId, course.Get_orderIndex(group_) + 1);
        else
            Set_waitPosAndDirect(goalPos_, ref direct, place % GuestsOnTile, GuestsOnTile, waitPosId, place / GuestsOnTile);
        Add_commandMoveGoalPos((int)goalPos_.x_, (int)goalPos_.z_, SpeedWalk, false);
        Add_commandChangeDirect(direct);
    }

    /// <param name="memberIndex">Place on the tile, and for how many there must be room.</param>
    /// <param name="groupIndex">So many tiles aside.</param>
    public void Set_waitPosAndDirect(Vector3D pos, ref int direct, int memberIndex, int memberNum, int waitPosId, int groupIndex)
    {
        if (Get_course() is not { } course)
            return;
        var isAtPin = waitPosId == WAITPOS_END;
        var (here, far) = isAtPin ? (course.PinAddress, course.StartAddress) : (course.StartAddress, course.PinAddress);
        waitPosAryList.Clear();
        for (var pass = 0; pass < 3 && waitPosAryList.IsEmpty(); pass++)
            CollectWaitTiles(course, pass, here, far);
        if (waitPosAryList.IsEmpty())
            return;
        var tile = ChooseWaitTile();
        direct = tile.Direct;
        var (x, y) = waitPosId == WAITPOS_START ? (tile.X, tile.Y) : MoveAside(course, tile, groupIndex);
        var aside = GameUtil.RateConvert(memberIndex + 1, 0f, memberNum + 2, 0, TileSize, true);
        var isAlongY = direct is 0 or 2;
        pos.Set(x * TileSize + (isAlongY ? aside : TileSize / 2), pos.y_, y * TileSize + (isAlongY ? TileSize / 2 : aside));
    }

    /// <param name="pass">Each takes more than the one before: first free ground of the hole, in the end anything dry.</param>
    static void CollectWaitTiles(Course course, int pass, (int X, int Y) here, (int X, int Y) far)
    {
        for (var side = 0; side < (pass == 0 ? 4 : 5); side++)
        {
            var (x, y) = side == 4 ? here : (here.X + GameUtil.DIRECT[side][0], here.Y + GameUtil.DIRECT[side][1]);
            if (apdat_.map_.Get_mapchip(x, y) is not { } tile)
                continue;
            var isGood = pass == 0 ? IsOpen(tile) && IsOfHole(course, tile) && !tile.Is_obstacleObj()
                : !tile.Get_mapchipData(-1).IsSpProc(MapchipData.SPPROCTYPE_GOLF_LAKE) && (pass == 2 || IsOfHole(course, tile));
            if (isGood)
                waitPosAryList.Add(RateWaitTile(x, y, side, far));
        }
    }

    /// <summary>As the world has shared out the tiles: every golfer asks in every tick.</summary>
    static bool IsOfHole(Course course, Mapchip tile) => tile.belongCourseObjId_ == course.Get_objId();

    static bool IsOpen(Mapchip tile) => tile.routeState_ is not (Mapchip.ROUTESTATE_NOTIN or Mapchip.ROUTESTATE_NOTPASS);

    /// <summary>The side away from the other end is best, then the one that leaves more room.</summary>
    static WaitTile RateWaitTile(int x, int y, int side, (int X, int Y) far)
    {
        var (dx, dy) = (Math.Abs(x - far.X), Math.Abs(y - far.Y));
        var (isAlongX, isRight, isAbove) = (dy < dx, x > far.X, y > far.Y);
        var (direct, behind, beside) = isAlongX
            ? (x < far.X ? 1 : 3, isRight ? 1 : 3, isAbove ? 2 : 0)
            : (y < far.Y ? 0 : 2, isAbove ? 0 : 2, isRight ? 3 : 1);
        return new WaitTile(x, y, dx + dy + (side == behind ? 1 : 0) + (side == beside ? 1 : 0), direct);
    }

    static WaitTile ChooseWaitTile()
    {
        GameUtil.ExchangeSort(waitPosAryList, static (a, b) => a.Value > b.Value);
        foreach (var tile in waitPosAryList)
        {
            if (IsOpen(apdat_.map_.Get_mapchip(tile.X, tile.Y)))
                return tile;
        }
        return waitPosAryList.FirstElement();
    }

    /// <summary>The next four stand beside the first, as far off as there is ground.</summary>
    static (int X, int Y) MoveAside(Course course, WaitTile tile, int groupIndex)
    {
        var (tee, pin) = (course.StartAddress, course.PinAddress);
        for (var steps = groupIndex; steps > 0; steps--)
        {
            var (x, y) = tile.Direct is 1 or 3
                ? (tile.X, tile.Y + (tee.Y < pin.Y ? -steps : steps))
                : (tile.X + (tee.X < pin.X ? -steps : steps), tile.Y);
            if (apdat_.map_.Get_mapchip(x, y) is { } other && IsOpen(other) && IsOfHole(course, other) && tee != (x, y))
                return (x, y);
        }
        return (tile.X, tile.Y);
    }
}
