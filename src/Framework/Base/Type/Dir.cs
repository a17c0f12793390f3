namespace vanto.nexa.type;

/// <summary>The four directions on a grid whose rows grow downward.</summary>
public static class Dir
{
    public static readonly int UP = 0, RIGHT = 1, DOWN = 2, LEFT = 3;

    /// <summary>The number of directions.</summary>
    public static readonly int END = 4;

    /// <summary>Step to the next cell: column, row.</summary>
    public static readonly int[][] VECTOR = [[0, -1], [1, 0], [0, 1], [-1, 0]];
    public static readonly int[][] CELL_OFFSET = [[0, -1], [1, 0], [0, 1], [-1, 0]];

    /// <summary>Where the next cell lies on the screen when the grid is seen from a corner.</summary>
    public static readonly int[][] ISOMETRIC_OFFSET = [[2, -1], [2, 1], [-2, 1], [-2, -1]];

    public static Location GetCellOffset(int dir) => new(CELL_OFFSET[dir][0], CELL_OFFSET[dir][1], 0);
    public static Point GetIsometricOffset(int dir) => new(ISOMETRIC_OFFSET[dir][0], ISOMETRIC_OFFSET[dir][1], 0);

    /// <summary>The direction that leads straight from one cell to the other, -1 when none does.</summary>
    /// <param name="adjacentOnly">Whether the other cell must be a neighbour.</param>
    public static int GetDirect(int xi1, int yi1, int xi2, int yi2, bool adjacentOnly)
    {
        if (!adjacentOnly)
            (xi2, yi2) = (xi1 + xi2.CompareTo(xi1), yi1 + yi2.CompareTo(yi1));
        for (var dir = 0; dir < END; dir++)
            if (xi1 + CELL_OFFSET[dir][0] == xi2 && yi1 + CELL_OFFSET[dir][1] == yi2)
                return dir;
        return -1;
    }

    public static int GetDirect(Location loc1, Location loc2, bool adjacentOnly) =>
        GetDirect(loc1.Xi, loc1.Yi, loc2.Xi, loc2.Yi, adjacentOnly);
}
