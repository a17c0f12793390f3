/*
 * Finds the cheapest ways from one tile with Dijkstra's algorithm. Run resets the tables, lists
 * the tiles that can be walked on from, and then lets TakeCheapest choose a tile and Visit offer
 * its cost to the four neighbours, until a goal is taken, the limit is passed or nothing reachable
 * is left. The tables are indexed by y, then x, and belong to the latest Run, so CostOf and Before
 * must be read before the next one.
 */
using data;
using game;

namespace Larkmoor.Helpers;

/// <summary>
/// Ways over the map as one would first write them: the next tile is looked for in a list of all. Slow, and plain enough to be
/// trusted. Results lie here, so that they can be compared with those in the tiles.
/// </summary>
public sealed class LinearSearch(Mapchip[][] tiles)
{
    public enum Kind { Main, GoHome, GoalList, Steps }

    /// <summary>
    /// The order matters: side % 2 gives the axis, 0 for y and 1 for x, and (side + 2) % 4 the
    /// opposite side. Side 1 goes to x + 1, its opposite 3 to x - 1.
    /// </summary>
    static readonly (int X, int Y)[] directions = [(0, 1), (1, 0), (0, -1), (-1, 0)];

    readonly int[][] cost = [.. tiles.Select(row => new int[row.Length])];
    readonly Mapchip?[][] from = [.. tiles.Select(row => new Mapchip?[row.Length])];
    readonly bool[][] done = [.. tiles.Select(row => new bool[row.Length])];
    readonly List<Mapchip> nodes = new(tiles.Length * tiles[0].Length);

    public int CostOf(Mapchip tile) => cost[tile.address_[1]][tile.address_[0]];
    public Mapchip? Before(Mapchip tile) => from[tile.address_[1]][tile.address_[0]];

    /// <param name="closedArea">Nobody walks there; -1 for none.</param>
    public void Run(Kind kind, Mapchip start, int closedArea, int goType, int limit = int.MaxValue, Mapchip[]? goals = null)
    {
        nodes.Clear();
        foreach (var row in tiles)
        {
            foreach (var tile in row)
            {
                var (x, y) = (tile.address_[0], tile.address_[1]);
                (cost[y][x], from[y][x], done[y][x]) = (int.MaxValue, null, false);
                // A tile left out can still get a cost from Visit, but no way leads on from it. If
                // the start is left out, nothing else is reached.
                if (tile.Get_areaInfo() != closedArea && (tile.tenant_ != null || tile.routeState_ is not (0 or 3)))
                    nodes.Add(tile);
            }
        }
        cost[start.address_[1]][start.address_[0]] = 0;
        // The limit is inclusive: at a limit of 10 a tile of cost 10 still passes its cost on, so
        // neighbours may hold more than 10.
        for (var isFirst = true; TakeCheapest() is { } tile && CostOf(tile) <= limit; isFirst = false)
        {
            done[tile.address_[1]][tile.address_[0]] = true;
            // Checked when a goal is taken and not when it is first reached, because only then is
            // its cost final.
            if (goals?.Contains(tile) == true)
                return;
            for (var side = 0; side < 4; side++)
                Visit(kind, tile, side, isFirst, goType);
        }
    }

    Mapchip? TakeCheapest()
    {
        var (best, lowest) = ((Mapchip?)null, int.MaxValue);
        // Backwards, so that removing a tile does not skip another. As only a lower cost replaces
        // the best, the later tile in the list wins among equals. Tiles still at int.MaxValue are
        // not chosen, which ends the search.
        for (var i = nodes.Count - 1; i >= 0; i--)
        {
            if (done[nodes[i].address_[1]][nodes[i].address_[0]])
                nodes.RemoveAt(i);
            else if (CostOf(nodes[i]) < lowest)
                (best, lowest) = (nodes[i], CostOf(nodes[i]));
        }
        return best;
    }

    void Visit(Kind kind, Mapchip tile, int side, bool isFirst, int goType)
    {
        var (x, y) = (tile.address_[0] + directions[side].X, tile.address_[1] + directions[side].Y);
        if (x < 0 || y < 0 || y >= tiles.Length || x >= tiles[0].Length || done[y][x])
            return;
        var next = tiles[y][x];
        // Whether the tile's route runs along the axis of this step. Only Steps does without it.
        var isAlong = tile.routeSp_[side % 2];
        var isOpen = next.routeState_ != 3 && tile.routeState_ is 1 or 2 or 4 && next.routeState_ != 3;
        // Going home needs no route under the tile, only that neither state is 3. Main and
        // GoalList may also leave the start for road or plain, or for a river along the route.
        if (kind == Kind.GoHome)
            isOpen = tile.routeState_ != 3 && next.routeState_ != 3;
        else if (kind != Kind.Steps && isFirst)
            isOpen |= next.state_ is Mapchip.STATE_ROAD or Mapchip.STATE_PLAIN || next.state_ == Mapchip.STATE_RIVER && isAlong;
        if (!isOpen || kind != Kind.Steps && !isAlong || kind is Kind.Main or Kind.GoHome && HasWall(tile, next, side))
            return;
        // The tile that is left is paid for, not the one entered, so the first step costs what the
        // start costs.
        var reached = CostOf(tile) + (kind == Kind.Steps ? 1 : StepCost(tile, goType));
        if (reached < cost[y][x])
            (cost[y][x], from[y][x]) = (reached, tile);
    }

    static bool HasWall(Mapchip tile, Mapchip next, int side)
    {
        // The flag on either tile opens the border between them, whatever walls are noted.
        if (((tile.gameFlag_ | next.gameFlag_) & Mapchip.GAMEFLAG_AUTODOOR) != 0)
            return false;
        var back = (side + 2) % 4;
        // -1 means no wall. The border is closed by a wall on the near tile or on the facing side
        // of the next one; a 7 on side 0 of the next tile also closes it if the near tile has a
        // wall behind.
        return tile.wallSebF_[side] != -1 || next.wallSebF_[back] != -1 || next.wallSebF_[0] == 7 && tile.wallSebF_[back] != -1;
    }

    public static int StepCost(Mapchip tile, int goType)
    {
        var piece = tile.Get_mapchipData(-1);
        // Only the public road depends on goType: with an addCost_ of 3 it costs 1 for type 10, 6
        // for type 11 and 3 otherwise.
        return piece != MapchipData.data_publicRoad ? piece.addCost_ : goType switch { 10 => 1, 11 => piece.addCost_ * 2, _ => piece.addCost_ };
    }
}
