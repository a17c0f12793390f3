namespace main;

// Points, areas and grids of nodes. Returned pairs are overwritten by the next call.
partial class AppData
{
    // Cells of a node.
    public const int NODE_COST = 0;
    public const int NODE_HCOST = 1;
    public const int NODE_X = 2;
    public const int NODE_Y = 3;
    public const int NODE_FROM_X = 4;
    public const int NODE_FROM_Y = 5;
    public const int NODE_FIX = 6;
    public const int NODE_QUEUE = 7;
    public const int NODE_END = 8;

    /// <summary>Cost of a node that no search has reached.</summary>
    const int Unreached = int.MaxValue;

    readonly int[] rotatePoint_tmp = new int[2];
    readonly int[] getEvenlyDivisionArea_tmp_ = new int[2];

    /// <param name="dir">Quarter turns.</param>
    public int[] RotatePoint(int x, int y, int dir)
    {
        (rotatePoint_tmp[0], rotatePoint_tmp[1]) = dir switch
        {
            0 => (x, y),
            1 => (-y, x),
            2 => (-x, -y),
            _ => (y, -x),
        };
        return rotatePoint_tmp;
    }

    public int GetIsometricX(int xi, int yi) => (xi - yi) * STEP_X;
    public int GetIsometricY(int xi, int yi) => (xi + yi) * STEP_Y;

    /// <summary>From where to where one of several equal columns reaches.</summary>
    public int[] GetEvenlyDivisionArea(int left, int right, int padding, int index, int max)
    {
        var width = max == 0 ? 0 : (right - left - (max - 1) * padding) / max;
        getEvenlyDivisionArea_tmp_[0] = left + index * (padding + width);
        getEvenlyDivisionArea_tmp_[1] = getEvenlyDivisionArea_tmp_[0] + width;
        return getEvenlyDivisionArea_tmp_;
    }

    /// <summary>Counts how often the outline winds round the point.</summary>
    public bool CheckPointInPolygon(int x, int y, int[][] points)
    {
        var winding = 0;
        for (var i = 0; i < points.Length; i++)
        {
            var (a, b) = (points[i], points[(i + 1) % points.Length]);
            if (a[1] < y == b[1] < y)
                continue;
            if (a[0] + (b[0] - a[0]) * (y - a[1]) / (b[1] - a[1]) >= x)
                winding += a[1] >= y ? -1 : 1;
        }
        return winding != 0;
    }

    public int[] GetNearNeighborNode(int[][][] nodeMap, int x, int y) => GetNearNeighborNode(nodeMap, x, y, null);

    /// <summary>The cheapest of the four neighbours; of equal ones the first.</summary>
    /// <param name="priority">Taken whatever it costs, when it is one of them.</param>
    public int[] GetNearNeighborNode(int[][][] nodeMap, int x, int y, int[] priority)
    {
        int[] best = null;
        foreach (var step in DIRECT1)
        {
            if (GetNode(nodeMap, x + step[0], y + step[1]) is not { } node)
                continue;
            if (node == priority)
                return priority;
            if (best == null || node[NODE_COST] < best[NODE_COST])
                best = node;
        }
        return best;
    }

    /// <summary>The neighbours that a search has reached, the cheapest first.</summary>
    public Vector<int[]> GetNeighborNodeList(int[][][] nodeMap, int x, int y)
    {
        var nodes = new Vector<int[]>();
        foreach (var step in DIRECT1)
        {
            if (GetNode(nodeMap, x + step[0], y + step[1]) is not { } node || node[NODE_COST] == Unreached)
                continue;
            var at = nodes.Size();
            while (at > 0 && nodes.Get(at - 1)[NODE_COST] > node[NODE_COST])
                at--;
            nodes.InsertElementAt(node, at);
        }
        return nodes;
    }

    static int[] GetNode(int[][][] nodeMap, int x, int y) =>
        y >= 0 && y < nodeMap.Length && x >= 0 && x < nodeMap[y].Length ? nodeMap[y][x] : null;
}
