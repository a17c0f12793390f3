namespace game;

// The search for one goal. It looks towards the goal first, and never goes back to a tile for a cheaper way.
partial class RouteSearch
{
    /// <summary>A step of open ground and a bit.</summary>
    const int EstimatePerTile = 4;

    /// <summary>Tiles by what the whole way would cost, then by when they were reached.</summary>
    readonly PriorityQueue<Mapchip, long> openStateNodeList = new();

    void ClearNodeData_apointer(int goType)
    {
        goType_ = goType;
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
                (tile.cost_, tile.cost_h_, tile.cost_s_, tile.nodeState_, tile.done_, tile.from_) = (0, 0, 0, Mapchip.NODESTATE_NONE, false, null);
        }
    }

    void Search_main_ballPos_apointer(Mapchip start, Mapchip goal)
    {
        if (start == null || goal == null)
            return;
        try
        {
            SearchFrom(start, goal);
        }
        catch (Exception e)
        {
            LogFailure(start, goal, e);
        }
    }

    void SearchFrom(Mapchip start, Mapchip goal)
    {
        var (isFirst, reached) = (true, 0);
        openStateNodeList.Clear();
        start.nodeState_ = Mapchip.NODESTATE_OPEN;
        openStateNodeList.Enqueue(start, 0);
        while (openStateNodeList.TryDequeue(out var tile, out _))
        {
            tile.nodeState_ = Mapchip.NODESTATE_CLOSE;
            if (tile == goal)
                return;
            tile.addCost_ = GetStepCost(tile);
            for (var direct = 0; direct < tile.around_.Length; direct++)
            {
                if (tile.around_[direct] is not { nodeState_: Mapchip.NODESTATE_NONE } next
                    || !CanStep(tile, next, direct, Rules.FreeStart | Rules.Bridges, isFirst))
                    continue;
                next.cost_ = tile.cost_ + tile.addCost_;
                next.from_ = tile;
                next.cost_h_ = EstimatePerTile * (Math.Abs(goal.address_[0] - next.address_[0]) + Math.Abs(goal.address_[1] - next.address_[1]));
                next.cost_s_ = next.cost_ + next.cost_h_;
                next.nodeState_ = Mapchip.NODESTATE_OPEN;
                openStateNodeList.Enqueue(next, (long)next.cost_s_ << 32 | (uint)++reached);
            }
            isFirst = false;
        }
    }
}
