namespace game;

// How the pieces of the map lie over each other, and where further pictures stand.
partial class Map
{
    public const int DEPTH_GROUND1 = -400;
    public const int DEPTH_GROUND2 = -300;
    public const int DEPTH_GROUND3 = -200;
    public const int DEPTH_ROAD = -100;
    public const int DEPTH_NORMAL = 0;

    /// <summary>Ticks between the two phases of moving water.</summary>
    public const int LAKE_ANIME_TIME = 30;

    /// <summary>By layer of the tile.</summary>
    public static readonly int[] DEPTH_LAYER_DATA = [DEPTH_NORMAL, DEPTH_ROAD, DEPTH_GROUND3, DEPTH_GROUND2, DEPTH_GROUND1];

    /// <summary>By side of the tile.</summary>
    public static readonly int[] WALL_SEB_DATA = [8, 12, 11, 9], WALL_DEPTH_DATA = [6, 7, 7, 1];

    /// <summary>Offset and frame of the splashes at a river's edge, by the neighbours that join it; frame -1 for none.</summary>
    public static readonly int[][] RIVER_EFF_DATA =
    [
        [0, 0, -1], [26, 14, 1], [0, 0, -1], [0, 0, -1], [0, 0, -1], [0, 0, -1], [0, 0, -1], [0, 0, -1],
        [0, 0, -1], [0, 0, -1], [0, 0, -1], [18, 14, 0], [16, 9, 1], [28, 9, 0], [18, 14, 0], [26, 14, 1],
    ];

    /// <summary>Where the builder stands, by stage of the building.</summary>
    public static readonly int[][] BACHARA_OFF = [[13, 12], [42, 6], [15, -2]];

    public static readonly int[][] temp_off = [[30, 0], [45, 7], [30, 15], [15, 7]];
}
