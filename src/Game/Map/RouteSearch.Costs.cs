namespace game;

// The search by costs: from the cheapest tile reached so far to its neighbours, until nothing is left. Of equally cheap tiles
// the one in the highest row goes first, and there the one with the highest x: guests' ways depend on it.
partial class RouteSearch
{
    const int NoArea = -1;

    /// <summary>What keeps walkers from a step.</summary>
    [Flags]
    enum Rules
    {
        None,

        /// <summary>From the start every road and plain can be reached: guests leave facilities that nobody crosses.</summary>
        FreeStart = 1,

        /// <summary>Only closed tiles stop anybody.</summary>
        CrossTenants = 2,

        /// <summary>Bridges can be left along their way only.</summary>
        Bridges = 4,
        Walls = 8,

        /// <summary>Steps are counted, whatever the ground.</summary>
        CountSteps = 16,
    }

    /// <summary>Places of reached tiles by cost, then by place.</summary>
    readonly PriorityQueue<int, long> nodeList = new();

    int goType_, excludedArea_;

    /// <summary>Begins a search. Nobody walks through the area that does not concern him.</summary>
    void ClearNodeData(int goType, Mapchip start)
    {
        nodeList.Clear();
        (goType_, excludedArea_) = (goType, GetExcludedArea(goType, start));
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
                (tile.cost_, tile.done_, tile.from_) = (COST_NONE, false, null);
        }
    }

    static int GetExcludedArea(int goType, Mapchip start)
    {
        if (start == null)
            return NoArea;
        var isGolf = start.Get_areaInfo() == Mapchip.AREAINFO_GOLF;
        return goType switch
        {
            Character2.GOTYPE_FREE => isGolf ? NoArea : Mapchip.AREAINFO_GOLF,
            Character2.GOTYPE_VEHICLEPLACE or Character2.GOTYPE_VEHICLE_GOAL => Mapchip.AREAINFO_GOLF,
            Character2.GOTYPE_GOLF_STARTPOS or Character2.GOTYPE_GOLF_BALLPOS => isGolf ? Mapchip.AREAINFO_CLUBHOUSE : NoArea,
            _ => NoArea,
        };
    }

    void Search_main(Mapchip start, int limitCost) => Search(start, Rules.FreeStart | Rules.Bridges | Rules.Walls, limitCost, []);
    void Search_main_ballPos(Mapchip start, Mapchip ball) => Search(start, Rules.FreeStart | Rules.Bridges | Rules.Walls, COST_NONE, [ball]);
    void Search_main_goHome(Mapchip start, int limitCost) => Search(start, Rules.CrossTenants | Rules.Bridges | Rules.Walls, limitCost, []);
    void Search_main_goalMapchipAry(Mapchip start, Mapchip[] goals) => Search(start, Rules.FreeStart | Rules.Bridges, COST_NONE, goals);
    void Search_main_startEnd(Mapchip start, Mapchip end) => Search(start, Rules.CountSteps, COST_NONE, [end]);

    /// <summary>A search that fails has found nothing: the guest thinks of something else.</summary>
    /// <param name="goals">The search ends at the first of them.</param>
    void Search(Mapchip start, Rules rules, int limitCost, Mapchip[] goals)
    {
        if (start == null)
            return;
        try
        {
            SearchFrom(start, rules, limitCost, goals);
        }
        catch (Exception e)
        {
            LogFailure(start, goals.FirstOrDefault(), e);
        }
    }

    static void LogFailure(Mapchip start, Mapchip goal, Exception e) =>
        Log.Error($"■RouteSearch {string.Join(", ", start.address_)} -> {string.Join(", ", goal?.address_ ?? [])}", e);

    void SearchFrom(Mapchip start, Rules rules, int limitCost, Mapchip[] goals)
    {
        var tiles = apdat_.mapchip_;
        var isFirst = true;
        start.cost_ = 0;
        AddNode(start);
        while (nodeList.TryDequeue(out var place, out _))
        {
            var tile = tiles[place >> 16][place & 0xffff];
            // It is in the queue once for each time that a cheaper way was found.
            if (tile.done_)
                continue;
            if (tile.cost_ > limitCost)
                return;
            tile.done_ = true;
            if (Array.IndexOf(goals, tile) >= 0)
                return;
            tile.addCost_ = (rules & Rules.CountSteps) != 0 ? 1 : GetStepCost(tile);
            var cost = tile.cost_ + tile.addCost_;
            for (var direct = 0; direct < tile.around_.Length; direct++)
            {
                if (tile.around_[direct] is not { done_: false } next || cost >= next.cost_ || !CanStep(tile, next, direct, rules, isFirst))
                    continue;
                (next.cost_, next.from_) = (cost, tile);
                AddNode(next);
            }
            isFirst = false;
        }
    }

    void AddNode(Mapchip tile)
    {
        var isOpen = tile.tenant_ != null || tile.routeState_ is not (Mapchip.ROUTESTATE_NOTPASS or Mapchip.ROUTESTATE_NOTIN);
        if (isOpen && tile.Get_areaInfo() != excludedArea_)
        {
            var place = tile.address_[1] << 16 | tile.address_[0];
            nodeList.Enqueue(place, ((long)tile.cost_ << 32) - place);
        }
    }

    int GetStepCost(Mapchip tile)
    {
        var piece = tile.Get_mapchipData(-1);
        if (piece != MapchipData.data_publicRoad)
            return piece.addCost_;
        // Golfers take the road to the tee, but not to their ball.
        return goType_ switch
        {
            Character2.GOTYPE_GOLF_STARTPOS => 1,
            Character2.GOTYPE_GOLF_BALLPOS => piece.addCost_ * 2,
            _ => piece.addCost_,
        };
    }

    static bool CanStep(Mapchip from, Mapchip to, int direct, Rules rules, bool isFirst)
    {
        var isPassable = (rules & Rules.CrossTenants) != 0
            ? from.routeState_ != Mapchip.ROUTESTATE_NOTIN && to.routeState_ != Mapchip.ROUTESTATE_NOTIN
            : Mapchip.CH_ROUTE[from.routeState_][to.routeState_] || isFirst && (rules & Rules.FreeStart) != 0 && CanLeaveStart(from, to);
        return isPassable
            && ((rules & Rules.Bridges) == 0 || Is_routeSpOk(from, to))
            && ((rules & Rules.Walls) == 0 || IsWithoutWall(from, to, direct));
    }

    static bool CanLeaveStart(Mapchip from, Mapchip to) =>
        to.state_ is Mapchip.STATE_ROAD or Mapchip.STATE_PLAIN || to.state_ == Mapchip.STATE_RIVER && Is_routeSpOk(from, to);

    /// <summary>The way that leads off a bridge.</summary>
    static bool Is_routeSpOk(Mapchip a, Mapchip b) => a.routeSp_[a.address_[0] != b.address_[0] ? 1 : 0];

    static bool IsWithoutWall(Mapchip from, Mapchip to, int direct)
    {
        if (from.Check_gameFlag(Mapchip.GAMEFLAG_AUTODOOR) || to.Check_gameFlag(Mapchip.GAMEFLAG_AUTODOOR))
            return true;
        var back = (direct + 2) % 4;
        return from.GetWall(direct) == -1 && to.GetWall(back) == -1 && (to.GetWall(0) != Map.WALL_RIGHTEND || from.GetWall(back) == -1);
    }
}
