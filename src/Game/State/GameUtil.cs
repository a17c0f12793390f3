namespace game;

public static partial class GameUtil
{
    /// <summary>The four neighbours of a tile, by the facing that leads there.</summary>
    public static readonly int[][] DIRECT = [[0, 1], [1, 0], [0, -1], [-1, 0]];
}
