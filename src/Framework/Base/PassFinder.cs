namespace vanto.nexa.graph;

/// <summary>Finds the cheapest way over a grid of cells to one of several goals. Every turn costs one unit more.</summary>
public class PassFinder
{
    const int ONE_STEP_COST = 10;

    int[][] graph_;
    PassNode[][] route_ = [[]];

    /// <summary>The nodes still to look at. The next one stands last.</summary>
    readonly List<PassNode> routeQueue_ = [];

    /// <param name="map">Rows of step costs; a negative one is a wall.</param>
    public void Init(int[][] map) => graph_ = map;

    public Location[] Search(int xi1, int yi1, int xi2, int yi2, int priorityDir) => Search(xi1, yi1, xi2, yi2, out _, priorityDir);
    public Location[] Search(int xi1, int yi1, int xi2, int yi2, out int routeCost, int priorityDir) =>
        Search(xi1, yi1, new Rect(xi2, yi2, 1, 1), out routeCost, priorityDir);

    public Location[] Search(Location start, Location goal, int priorityDir) => Search(start, goal, out _, priorityDir);
    public Location[] Search(Location start, Location goal, out int routeCost, int priorityDir) =>
        Search(start, new Rect(goal.Xi, goal.Yi, 1, 1), out routeCost, priorityDir);

    public Location[] Search(int xi, int yi, Rect goal, int priorityDir) => Search(xi, yi, goal, out _, priorityDir);
    public Location[] Search(int xi, int yi, Rect goal, out int routeCost, int priorityDir) =>
        Search(new Location(xi, yi, 0), goal, out routeCost, priorityDir);

    public Location[] Search(Location start, Rect goal, int priorityDir) => Search(start, goal, out _, priorityDir);

    public Location[] Search(Location start, Rect goal, out int routeCost, int priorityDir)
    {
        var goals = new List<Location>();
        for (var yi = goal.Top; yi < goal.Bottom; yi++)
            for (var xi = goal.Left; xi < goal.Right; xi++)
                goals.Add(new Location(xi, yi, 0));
        return Search(start, goals, out routeCost, priorityDir);
    }

    public Location[] Search(Location start, List<Location> goals, int priorityDir) => Search(start, goals, out _, priorityDir);

    /// <param name="routeCost">Sum of the step and turn costs, -1 without a way.</param>
    /// <param name="priorityDir">Direction that the first step prefers, -1 for none.</param>
    /// <returns>The cells from start to goal, both included; null without a way.</returns>
    public Location[] Search(Location start, List<Location> goals, out int routeCost, int priorityDir)
    {
        routeCost = -1;
        if (graph_ == null)
            throw new Exception("グラフが設定されていません");
        ResetRoute();
        foreach (var cell in goals)
            route_[cell.Yi][cell.Xi].Flag |= PassNode.FLAG_GOAL;

        var first = route_[start.Yi][start.Xi];
        first.Cost = first.Hcost = 0;
        routeQueue_.Clear();
        routeQueue_.Add(first);
        PassNode best = null;
        while (routeQueue_.Count > 0)
        {
            var node = routeQueue_[^1];
            routeQueue_.RemoveAt(routeQueue_.Count - 1);
            node.Flag = (sbyte)(node.Flag & ~PassNode.FLAG_QUEUE | PassNode.FLAG_FIX);
            if (node.IsGoal && (best == null || node.Cost < best.Cost))
                best = node;
            else if (best == null || node.Hcost < best.Hcost)
                Expand(node, goals, priorityDir);
        }
        if (best == null)
            return null;
        routeCost = best.Cost / ONE_STEP_COST;
        return RouteTo(best);
    }

    void ResetRoute()
    {
        var (width, height) = (graph_[0].Length, graph_.Length);
        if (route_.Length < height || route_[0].Length < width)
        {
            route_ = new PassNode[height + 10][];
            for (var yi = 0; yi < route_.Length; yi++)
            {
                route_[yi] = new PassNode[width + 10];
                for (var xi = 0; xi < route_[yi].Length; xi++)
                    route_[yi][xi] = new PassNode(xi, yi);
            }
        }
        for (var yi = 0; yi < height; yi++)
            for (var xi = 0; xi < width; xi++)
                route_[yi][xi].Reset();
    }

    void Expand(PassNode node, List<Location> goals, int priorityDir)
    {
        for (var dir = 0; dir < Dir.END; dir++)
        {
            var (xi, yi) = (node.Xi + Dir.CELL_OFFSET[dir][0], node.Yi + Dir.CELL_OFFSET[dir][1]);
            if (yi < 0 || yi >= graph_.Length || xi < 0 || xi >= graph_[0].Length || graph_[yi][xi] < 0)
                continue;
            var cost = node.Cost + (graph_[yi][xi] + TurnCost(node, dir, priorityDir)) * ONE_STEP_COST;
            var estimate = cost + Distance(xi, yi, goals) * ONE_STEP_COST;
            var next = route_[yi][xi];
            if (next.Hcost < estimate)
                continue;
            (next.From, next.Cost, next.Hcost, next.Dist) = (node, cost, estimate, (short)(node.Dist + 1));
            Enqueue(next);
        }
    }

    static int TurnCost(PassNode node, int dir, int priorityDir)
    {
        if (node.From != null)
            return Dir.GetDirect(node.From.Xi, node.From.Yi, node.Xi, node.Yi, true) == dir ? 0 : 1;
        if (priorityDir == -1 || dir == priorityDir)
            return 0;
        return (dir - priorityDir) % 2 != 0 ? 1 : 2;
    }

    static int Distance(int xi, int yi, List<Location> goals)
    {
        var distance = int.MaxValue;
        foreach (var goal in goals)
            distance = Math.Min(distance, Math.Abs(xi - goal.Xi) + Math.Abs(yi - goal.Yi));
        return distance;
    }

    /// <summary>Among nodes of the same cost a new one comes last, and one that waits already comes first.</summary>
    void Enqueue(PassNode node)
    {
        var waiting = node.IsQueue;
        if (waiting)
            routeQueue_.Remove(node);
        var index = routeQueue_.Count;
        while (index > 0 && (waiting ? routeQueue_[index - 1].Hcost < node.Hcost : routeQueue_[index - 1].Hcost <= node.Hcost))
            index--;
        routeQueue_.Insert(index, node);
        node.Flag |= PassNode.FLAG_QUEUE;
    }

    static Location[] RouteTo(PassNode goal)
    {
        var route = new List<Location>();
        for (var node = goal; node != null; node = node.From)
            route.Add(new Location(node.Xi, node.Yi, 0));
        route.Reverse();
        return route.ToArray();
    }
}
