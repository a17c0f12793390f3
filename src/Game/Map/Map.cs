namespace game;

/// <summary>
/// The resort's ground: a grid of tiles, which the hub holds, and what is known about the whole of it. Every new game builds
/// it from the map file; a loaded game then overwrites the tiles.
/// </summary>
public partial class Map
{
    /// <summary>Size of a tile in map pixels.</summary>
    public const int STEP_W = 60;
    public const int STEP_H = 30;

    /// <summary>Side of a tile in the world.</summary>
    const int TileSize = 100;

    /// <summary>Tiles in a row, and rows. The save relies on them.</summary>
    public static int MAPCHIP_WNUM, MAPCHIP_HNUM;

    /// <summary>Place of every tile in map pixels: row y, then x.</summary>
    public static int[][][] MAPCHIP_SPOS = [];

    static AppData apdat_ => AppData.GetInstance();
    static UserData udat_ => UserData.GetInstance();

    static readonly Vector3D cstg_gpos = new();

    public void Init() { }

    /// <summary>Null outside the map.</summary>
    public Mapchip Get_mapchip(int x, int y)
    {
        var tiles = apdat_.mapchip_;
        return (uint)y < (uint)tiles.Length && (uint)x < (uint)tiles[y].Length ? tiles[y][x] : null;
    }

    public static bool Is_inMap(int x, int y) => x >= 0 && x < MAPCHIP_WNUM && y >= 0 && y < MAPCHIP_HNUM;
    public bool InMap(int[] address) => InMap(address[0], address[1]);
    public bool InMap(int x, int y) => Get_mapchip(x, y) != null;

    /// <summary>The middle of a tile in the world.</summary>
    public static Vector3D GetGlobalPosFromAddress(int[] address, Vector3D pos)
    {
        Camera.ConvertAddressToGlobal(address, pos);
        pos.Add(TileSize / 2, 0, TileSize / 2);
        return pos;
    }

    /// <inheritdoc cref="GetGlobalPosFromAddress(int[], Vector3D)"/>
    /// <remarks>The height stays.</remarks>
    public static Vector3D GetGlobalPosFromAddress(int x, int y, Vector3D pos)
    {
        pos.Set(TileSize * x + TileSize / 2, pos.y_, TileSize * y + TileSize / 2);
        return pos;
    }

    /// <summary>The next call reuses the vector.</summary>
    public static Vector3D ChangeScreenToGlobal(int sx, int sy)
    {
        Camera.ConvertScreenToGlobal(sx, sy, cstg_gpos);
        return cstg_gpos;
    }
}
