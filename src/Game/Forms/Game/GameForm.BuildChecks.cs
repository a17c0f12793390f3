namespace form;

// Whether something can be built, moved or removed at a place. With updateHelpMsg the player is told why not; without, the
// questions are silent, as previews ask them for many tiles in every picture.
partial class GameForm
{
    /// <summary>Whether all tiles allow it that a facility of this kind would cover.</summary>
    public bool Ch_buildAll(int x, int y, int tenantBuildMode, TenantData row, bool updateHelpMsg)
    {
        var mode = TenantData.tenantBuildMode;
        foreach (var cell in TenantData.SETMAPCHIP_ADDRESS[row?.mapchipPattern_ ?? TenantData.MAPCHIPPATTERN_1_1][TenantData.tenantBuildRotate])
        {
            // What is removed lies under the cursor, however large the selected facility is.
            var (tileX, tileY) = IsRemoval(mode) ? (x, y) : (x + cell[0], y + cell[1]);
            if (mode == TenantData.TBMODE_M_TENANT2 && IsOwnTileOfMoved(tileX, tileY))
                continue;
            if (!Ch_build(tileX, tileY, tenantBuildMode, updateHelpMsg))
                return false;
        }
        return mode != TenantData.TBMODE_B_ROAD2 || row?.Is_publicRoad() != true || !IsHoleBlocked(x, y)
            || Refuse(updateHelpMsg, TenantData.TBMODE_HELPMSG_NOTSELECT);
    }

    static bool IsRemoval(int mode) => mode is >= TenantData.TBMODE_D_TENANT and <= TenantData.TBMODE_D_ROAD2;

    /// <summary>A facility may be moved by less than its own size.</summary>
    static bool IsOwnTileOfMoved(int x, int y)
    {
        var (map, first) = (apdat_.map_, TenantData.firstSelectAddress);
        if (map.Get_mapchip(x, y) is not { } tile)
            return false;
        if (x == first[0] && y == first[1])
            return true;
        return tile.tenant_ is { } here && map.Get_mapchip(first[0], first[1]).tenant_ is { } moved && here.Get_objId() == moved.Get_objId();
    }

    /// <summary>A path over a tee or a pin would close the hole.</summary>
    static bool IsHoleBlocked(int endX, int endY)
    {
        foreach (var hole in apdat_.courseList_)
        {
            if (IsInDrag(hole.StartAddress, endX, endY) || IsInDrag(hole.PinAddress, endX, endY))
                return true;
        }
        return false;
    }

    static bool IsInDrag((int X, int Y) place, int endX, int endY) =>
        IsBetween(place.X, TenantData.firstSelectAddress[0], endX) && IsBetween(place.Y, TenantData.firstSelectAddress[1], endY);

    static bool IsBetween(int value, int a, int b) => value >= Math.Min(a, b) && value <= Math.Max(a, b);

    /// <summary>Whether a single tile allows it.</summary>
    public bool Ch_build(int x, int y, int tenantBuildMode, bool updateHelpMsg)
    {
        if (apdat_.map_.Get_mapchip(x, y) is not { } tile)
            return Refuse(updateHelpMsg, TenantData.TBMODE_HELPMSG_OUTMAP);
        if (Proc_checkTournamentBuild(x, y, tenantBuildMode, updateHelpMsg))
            return false;
        if (tile.Check_gameFlag(Mapchip.GAMEFLAG_EXTENDMAPCHIP))
            return Refuse(updateHelpMsg, TenantData.Get_buildTenantData()?.category_ == 2
                ? TenantData.TBMODE_HELPMSG_SELECT_CLUBHOUSE : TenantData.TBMODE_HELPMSG_SELECT_GOLFCOUSE);
        var row = TenantData.Get_buildTenantData();
        if (GetWrongArea(x, y, tenantBuildMode, row) is { } reason)
            return Refuse(updateHelpMsg, reason);

        var isOpen = Map.Is_inGolfCourse(x, y) || Map.Is_inClubHouse(x, y);
        switch (tenantBuildMode)
        {
            case TenantData.TBMODE_B_TENANT or TenantData.TBMODE_B_TENANT2 or TenantData.TBMODE_M_TENANT2:
            case TenantData.TBMODE_B_PIN1 or TenantData.TBMODE_B_PIN2:
                return GetObstacle(tile, x, y, tenantBuildMode, row) is not { } obstacle || Refuse(updateHelpMsg, obstacle);
            case TenantData.TBMODE_B_ROAD2:
                return IsInClubHouse(TenantData.firstSelectAddress) || !Map.Is_inClubHouse(x, y) || Refuse(updateHelpMsg, TenantData.TBMODE_HELPMSG_NOTSELECT);
            case TenantData.TBMODE_D_TENANT when isOpen:
                // The sign board of a hole goes with the hole; one that has lost it stays for good.
                return !tile.Is_autoDoor() && (tile.tenant_ == null || !tile.tenant_.Get_tenantData().Is_data_singBoard()
                    || !Course.Get_courseList_fromAddress(x, y).IsEmpty()) || Refuse(updateHelpMsg, TenantData.TBMODE_HELPMSG_NOTDESTRUCT);
            case TenantData.TBMODE_D_TENANT or TenantData.TBMODE_D_ROAD1 or TenantData.TBMODE_D_ROAD2:
                return isOpen || Refuse(updateHelpMsg, TenantData.TBMODE_HELPMSG_NOTSELECT_ELSEAREA);
            default:
                return true;
        }
    }

    /// <param name="reason">May have a place for the name of what is built.</param>
    /// <returns>False.</returns>
    bool Refuse(bool updateHelpMsg, string reason)
    {
        if (updateHelpMsg)
            TellReason(LT(reason, TenantData.Get_buildTenantData()?.Get_name(false) ?? ""));
        return false;
    }

    /// <summary>The cursor asks in every picture. It may not hide what the player has just done, and the new tee is no mistake.</summary>
    void TellReason(string text)
    {
        if (resultCnt_ > 0 || IsOnNewTee)
            return;
        TenantData.SetHelpMsg(text);
        Camera.camera_address.CopyTo(refusedAddress_, 0);
    }

    static bool IsInClubHouse(int[] address) => Map.Is_inClubHouse(address[0], address[1]);

    /// <returns>Null: the facility belongs here.</returns>
    static string GetWrongArea(int x, int y, int mode, TenantData row)
    {
        if (mode == TenantData.TBMODE_M_TENANT1)
            return null;
        var (isGolf, isClub) = (Map.Is_inGolfCourse(x, y), Map.Is_inClubHouse(x, y));
        if (row == null)
            return !isGolf && mode is TenantData.TBMODE_B_PIN1 or TenantData.TBMODE_B_PIN2 ? TenantData.TBMODE_HELPMSG_SELECT_GOLFCOUSE : null;
        if (row.category_ is 0 or 1 && !isGolf)
            return TenantData.TBMODE_HELPMSG_SELECT_GOLFCOUSE;
        if (row.category_ == 2 && !isClub)
            return TenantData.TBMODE_HELPMSG_SELECT_CLUBHOUSE;
        return isClub && row.Is_publicRoad() ? TenantData.TBMODE_HELPMSG_NOTSELECT_CLUBHOUSE : null;
    }

    /// <returns>Null: the tile is free.</returns>
    static string GetObstacle(Mapchip tile, int x, int y, int mode, TenantData row)
    {
        if (tile.Is_obstacleObj())
            return TenantData.TBMODE_HELPMSG_EXISTTENANT;
        if (mode != TenantData.TBMODE_B_PIN1 && tile.Is_startMapchip() || tile.Is_pinMapchip() || tile.Is_publicRoad()
            || tile.Is_autoDoor() || mode is TenantData.TBMODE_B_PIN1 or TenantData.TBMODE_B_PIN2 && tile.Is_state(Mapchip.STATE_RIVER)
            || mode == TenantData.TBMODE_B_TENANT2 && Map.Is_inClubHouse(x, y) && !IsInClubHouse(TenantData.firstSelectAddress))
            return TenantData.TBMODE_HELPMSG_NOTSELECT;
        if (row?.Is_data_singBoard() == true)
        {
            // Tee and pin carry the row of the sign board while they are moved.
            if (mode == TenantData.TBMODE_M_TENANT2)
                return IsMovedWithinHole(tile, out var reason) ? null : reason;
            if (IsOnFinishedHole(tile))
                return TenantData.TBMODE_HELPMSG_ANOTHERCOURSE;
        }
        return mode is TenantData.TBMODE_B_PIN1 or TenantData.TBMODE_B_PIN2 && IsOnFinishedHole(tile) ? TenantData.TBMODE_HELPMSG_ANOTHERCOURSE : null;
    }

    static bool IsOnFinishedHole(Mapchip tile)
    {
        foreach (var hole in apdat_.courseList_)
        {
            if (!hole.Is_creatingCourse() && hole.mapchipList_.Contains(tile))
                return true;
        }
        return false;
    }

    /// <summary>Tee, pin and sign board stay on their hole, tee and pin on dry land.</summary>
    static bool IsMovedWithinHole(Mapchip tile, out string reason)
    {
        var first = TenantData.firstSelectAddress;
        var moved = apdat_.map_.Get_mapchip(first[0], first[1]);
        var isTee = moved.Is_startMapchip();
        if (isTee || moved.Is_pinMapchip())
        {
            reason = TenantData.TBMODE_HELPMSG_NOTSELECT_MOVE;
            return !tile.Is_state(Mapchip.STATE_RIVER) && Course.FindByEnd((first[0], first[1]), isTee)?.mapchipList_.Contains(tile) == true;
        }
        var holes = Course.Get_courseList_fromAddress(tile.address_[0], tile.address_[1]);
        var (own, here) = (moved.tenant_?.paramI_[Tenant.PARAMI_COURSEGUIDE_OBJID] ?? -1, holes.IsEmpty() ? -1 : holes.FirstElement().Get_objId());
        reason = here == -1 ? TenantData.TBMODE_HELPMSG_OUTCOURSE : TenantData.TBMODE_HELPMSG_ANOTHERCOURSE;
        return own == here;
    }

    /// <summary>A running competition forbids it: on its holes, and to remove something right beside them.</summary>
    public bool Proc_checkTournamentBuild(int x, int y, int tenantBuildMode, bool updateHelpMsg)
    {
        var state = UserData.GetInstance();
        if (!state.Is_compeNow() || !Map.Is_inGolfCourse(x, y))
            return false;
        var distance = GetDistanceToCompetition(state, x, y, IsRemoval(tenantBuildMode) ? 1 : 0);
        if (distance == -1)
            return false;
        if (updateHelpMsg)
            TellOfCompetition(tenantBuildMode, distance == 1);
        return true;
    }

    void TellOfCompetition(int mode, bool isBeside)
    {
        var deed = IsRemoval(mode) ? "撤去" : mode is TenantData.TBMODE_M_TENANT1 or TenantData.TBMODE_M_TENANT2 ? "移動" : "建設";
        TellReason(LT(isBeside ? "コンペコースの周囲は<0>できません" : "コンペ中のコースは<0>できません", LT(deed)));
    }

    /// <summary>Where nobody can walk when the tool has done its work: below new things, and where a bridge was.</summary>
    static Mapchip[] FindClosedTiles(int[] address)
    {
        var row = TenantData.Get_buildTenantData();
        switch (TenantData.tenantBuildMode)
        {
            case TenantData.TBMODE_B_TENANT:
                return GetFootprint(row, address);
            case TenantData.TBMODE_M_TENANT2:
                return [.. GetFootprint(row, address), MovedTile];
            case TenantData.TBMODE_B_TENANT2:
            case TenantData.TBMODE_B_ROAD2 when row.IsSpProc(TenantData.SPPROCTYPE_TENANT_RIVER):
            case TenantData.TBMODE_D_ROAD2 when TenantData.firstSelectLayer == Mapchip.DATALAYER_TOP:
                return [.. TenantData.Get_dragMapchipList(address)];
            default:
                return [];
        }
    }

    /// <returns>Steps to the first tile of a competition's hole that is so near; -1 = none is.</returns>
    static int GetDistanceToCompetition(UserData state, int x, int y, int limit)
    {
        foreach (var hole in state.compeCourseList_)
        {
            foreach (var tile in hole.mapchipList_)
            {
                var distance = Math.Abs(tile.address_[0] - x) + Math.Abs(tile.address_[1] - y);
                if (distance <= limit)
                    return distance;
            }
        }
        return -1;
    }

    /// <summary>The player moves a tee.</summary>
    public bool Is_tenantMove_startPos() => MovedTile?.Is_startMapchip() == true;

    /// <summary>The player moves a pin.</summary>
    public bool Is_tenantMove_pin() => MovedTile?.Is_pinMapchip() == true;

    static Mapchip MovedTile => TenantData.tenantBuildMode == TenantData.TBMODE_M_TENANT2
        ? apdat_.map_.Get_mapchip(TenantData.firstSelectAddress[0], TenantData.firstSelectAddress[1])
        : null;
}
