namespace game;

/// <summary>Ways that guests have found, so that others who take them need not search.</summary>
/// <param name="max">Ways that are kept. What comes later is not.</param>
class GuestRoutes(int max)
{
    /// <summary>From the goal back to the start.</summary>
    readonly List<Mapchip[]> ways_ = [];

    public int Count => ways_.Count;
    public void Clear() => ways_.Clear();

    public Mapchip[] Find(int sx, int sy, int ex, int ey)
    {
        foreach (var way in ways_)
        {
            if (IsAt(way[^1], sx, sy) && IsAt(way[0], ex, ey))
                return way;
        }
        return null;
    }

    static bool IsAt(Mapchip tile, int x, int y) => tile.address_[0] == x && tile.address_[1] == y;

    /// <summary>Leaves the way in the tiles, as if it had just been searched.</summary>
    public void Restore(int sx, int sy, int ex, int ey)
    {
        if (Find(sx, sy, ex, ey) is not { } way)
            return;
        for (var i = 0; i < way.Length - 1; i++)
            way[i].from_ = way[i + 1];
    }

    /// <summary>Keeps the way that the last search has left in the tiles.</summary>
    public void Store(Mapchip start, Mapchip goal)
    {
        if (ways_.Count >= max || start == null)
            return;
        var length = 1;
        for (var tile = goal; tile != start; tile = tile.from_)
        {
            if (tile == null || length++ > Map.MAPCHIP_WNUM * Map.MAPCHIP_HNUM)
                return;
        }
        var way = new Mapchip[length];
        for (var (i, tile) = (0, goal); i < length; i++, tile = tile.from_)
            way[i] = tile;
        ways_.Add(way);
    }
}
