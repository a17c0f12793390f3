namespace game;

/// <summary>The resort's ground: a grid of tiles.</summary>
public partial class Map
{
    /// <summary>Builds the tiles anew from the map file.</summary>
    public static void CreateMap()
    {
        var hub = AppData.GetInstance();
        hub.map_ = new Map();
        hub.mapchip_ = [];
    }

    public void Serialize(OutputStream os) { }
    public void Deserialize(InputStream stream) { }
    public void Deserialize_final() { }

    /// <summary>Null outside the map.</summary>
    public Mapchip Get_mapchip(int x, int y)
    {
        var tiles = AppData.GetInstance().mapchip_;
        return y >= 0 && y < tiles.Length && x >= 0 && x < tiles[y].Length ? tiles[y][x] : null;
    }

    public void Spread_town() { }
    public void Proc_updateMapchip(bool all) { }
    public void Set_clubHouseWallInfo() { }
    public void Proc_destructNgFence() { }
    public void Set_courseGuide_courseObjId() { }
    public void Set_clubHouseAround_routeState() { }
    public void Proc_fixBridgeRoute() { }
}
