/*
 * Holds RouteSearch against simple searches that are easier to believe. Scramble fills the hub's
 * map with random tiles, both searches run over it, and the results are compared tile by tile.
 * RouteSearch leaves its result in the tiles themselves, as cost_ and from_, so a comparison has
 * to follow its search before the next one overwrites it. The last test uses the map of a new game
 * and checks that a way kept in the map's cache gives the same steps as a fresh search.
 */
namespace Larkmoor.Tests.Game;

public sealed class WaySearchTest : IDisposable
{
    readonly HubStage stage = new();
    /// <summary>
    /// The fixed seed repeats the same maps on each run. Another draw anywhere in Scramble or Pick
    /// changes everything drawn after it.
    /// </summary>
    readonly Random random = new(7);
    readonly RouteSearch search = RouteSearch.GetInstance();
    readonly Character2 guest = new();

    Mapchip[][] Tiles => stage.Hub.mapchip_;
    IEnumerable<Mapchip> All => Tiles.SelectMany(row => row);

    public WaySearchTest() => stage.StartGame();
    public void Dispose() => stage.Dispose();

    /// <summary>A map that no player could build: roads, meadows, closed tiles, facilities, bridges, walls and doors without a plan.</summary>
    void Scramble()
    {
        int[] states = [Mapchip.STATE_TENANT, Mapchip.STATE_MAPCHIPOBJ, Mapchip.STATE_ROAD, Mapchip.STATE_PLAIN, Mapchip.STATE_RIVER];
        var grounds = stage.Hub.mapchipData_.Where(row => row.layerId_ != 0).ToArray();
        foreach (var tile in All)
        {
            var (x, y) = (tile.address_[0], tile.address_[1]);
            tile.state_ = states[random.Next(states.Length)];
            // Out of ten draws, one each gives 0, 3 and 4, three give 2 and four give 1.
            tile.routeState_ = random.Next(10) switch { 0 => 0, 1 => 3, 2 => 4, < 6 => 2, _ => 1 };
            tile.tenant_ = random.Next(8) == 0 ? new Tenant() : null;
            // The tiles are scrambled again and again, so a limit from the round before has to go
            // first.
            tile.Reset_routeSp();
            if (random.Next(12) == 0)
                tile.Set_routeSp(random.Next(4));
            // Each side has a wall once in 14 times, with the value 0 or 7; -1 means none.
            tile.wallSebF_ = [.. Enumerable.Range(0, 4).Select(_ => random.Next(14) == 0 ? random.Next(2) * 7 : -1)];
            tile.gameFlag_ = random.Next(20) == 0 ? Mapchip.GAMEFLAG_AUTODOOR : 0;
            tile.paramI_[Mapchip.PARAMI_AREAINFO] = x < 22 ? 0 : y < 32 ? 1 : 2;
            var ground = random.Next(4) == 0 ? MapchipData.data_publicRoad : grounds[random.Next(grounds.Length)];
            tile.mapchipDataId_ = [-1, -1, -1, -1, ground.id_];
        }
    }

    Mapchip Pick() => Tiles[random.Next(Tiles.Length)][random.Next(Tiles[0].Length)];

    /// <summary>
    /// Compares unreached tiles too, so a way that only one of the searches finds also fails.
    /// </summary>
    void AssertSame(LinearSearch expected)
    {
        foreach (var tile in All)
        {
            if (expected.CostOf(tile) != tile.cost_ || expected.Before(tile) != tile.from_)
                Assert.Fail($"{Name(tile)} costs {tile.cost_} from {Name(tile.from_)}, not {expected.CostOf(tile)} from {Name(expected.Before(tile))}");
        }
    }

    static string Name(Mapchip? tile) => tile == null ? "nowhere" : $"({tile.address_[0]}, {tile.address_[1]})";

    /// <summary>
    /// The area that the walk must keep out of, or -1 for none. The start matters: goType 10 closes
    /// area 1 when it sets out from area 0, and nothing when it sets out elsewhere.
    /// </summary>
    static int GetClosedArea(int goType, Mapchip start) => (goType, start.Get_areaInfo()) switch
    {
        (0, 1 or 2) or (7 or 8, _) => 0,
        (10 or 11, 0) => 1,
        _ => -1,
    };

    [Fact]
    public void Every_search_finds_the_ways_of_a_plain_one()
    {
        var plain = new LinearSearch(Tiles);
        var longest = 0;
        for (var round = 0; round < 20; round++)
        {
            // Five maps serve 20 rounds. The goType changes with a period of 5, the limit with 3
            // and going home with 2, so they meet in changing mixtures.
            if (round % 4 == 0)
                Scramble();
            var (start, goals) = (Pick(), new[] { Pick(), Pick() });
            var goType = new[] { 0, 1, 7, 10, 11 }[round % 5];
            guest.paramI_[Character2.PARAMI_GOTYPE] = goType;
            guest.flag_ = round % 2 == 0 ? Character2.FLG_GOHOME : 0;
            var limit = round % 3 == 0 ? 25 : int.MaxValue;

            search.RouteSearchMain(guest, start, goType, limit);
            // The way home has rules of its own only for goType 11 in even rounds, which here
            // means rounds 4 and 14.
            plain.Run(goType == 11 && round % 2 == 0 ? LinearSearch.Kind.GoHome : LinearSearch.Kind.Main, start, GetClosedArea(goType, start), goType, limit);
            AssertSame(plain);
            longest = Math.Max(longest, All.Count(tile => tile.cost_ != int.MaxValue));

            search.RouteSearchMain_goalAry(guest, start, goals);
            plain.Run(LinearSearch.Kind.GoalList, start, GetClosedArea(0, start), 0, goals: goals);
            AssertSame(plain);

            // Without a goal the cost is 0, but the search still spreads over the map and leaves
            // its costs in the tiles.
            Assert.Equal(0, search.Get_routeCost(start, null));
            plain.Run(LinearSearch.Kind.Steps, start, GetClosedArea(0, start), 0);
            AssertSame(plain);
        }
        // Guards against maps so closed that the searches agree only because they get nowhere.
        Assert.True(longest > 1000, "The maps were too broken to test anything.");
    }

    /// <summary>Golfers look towards their ball first and never take back a step, so their way need not be the cheapest.</summary>
    [Fact]
    public void The_way_to_a_ball_is_that_of_a_plain_list()
    {
        for (var round = 0; round < 20; round++)
        {
            Scramble();
            var (start, goal) = (Pick(), Pick());
            search.RouteSearchMain_ballPos(guest, start, goal, Character2.GOTYPE_GOLF_BALLPOS);
            var open = new List<(Mapchip Tile, int Cost, int Sum)> { (start, 0, 0) };
            var before = new Dictionary<Mapchip, Mapchip?> { [start] = null };
            while (open.Count > 0)
            {
                // MinBy takes the first of equal sums, so ties go to the tile that was found
                // earlier. RouteSearch has to break them in the same way.
                var next = open.MinBy(entry => entry.Sum);
                open.Remove(next);
                if (next.Tile == goal)
                    break;
                for (var side = 0; side < 4; side++)
                {
                    var (x, y) = (next.Tile.address_[0] + GameUtil.DIRECT[side][0], next.Tile.address_[1] + GameUtil.DIRECT[side][1]);
                    // A tile is entered in before as soon as it is seen, so its first way stands
                    // even if a cheaper one turns up later. routeSp_ of the tile being left can
                    // bar one of the two axes.
                    if (stage.Hub.map_.Get_mapchip(x, y) is not { } tile || before.ContainsKey(tile) || !next.Tile.routeSp_[side % 2])
                        continue;
                    // From the start, tiles of state 3, 4 or 13 may be entered even where CH_ROUTE
                    // forbids it.
                    if (!Mapchip.CH_ROUTE[next.Tile.routeState_][tile.routeState_] && !(next.Tile == start && tile.state_ is 3 or 4 or 13))
                        continue;
                    var cost = next.Cost + LinearSearch.StepCost(next.Tile, 11);
                    before[tile] = next.Tile;
                    // The sum adds 4 for each column and row still to go: a goal 3 columns and 2
                    // rows away adds 20.
                    open.Add((tile, cost, cost + 4 * (Math.Abs(goal.address_[0] - x) + Math.Abs(goal.address_[1] - y))));
                }
            }
            foreach (var tile in All)
                Assert.Equal(before.GetValueOrDefault(tile), tile.from_);
        }
    }

    [Fact]
    public void A_remembered_way_is_walked_like_a_new_one()
    {
        var (map, start) = (stage.Hub.map_, Tiles[1][21]);
        var goal = Tiles[14][18];
        search.RouteSearchMain_goalAry(guest, start, [goal]);
        map.Create_guestRouteCache(21, 1, 18, 14);
        Assert.True(search.Set_routeData(guest, start, goal));
        var way = guest.routeData_.ToArray();
        // The way begins with the first step, (21, 2), not with the start at (21, 1), and ends on
        // the goal itself.
        Assert.Equal((start.address_[0], 2, goal.address_), (way[0][0], way[0][1], way[^1]));

        // Another search overwrites the tiles, so the old way can no longer be read from them
        // until the cache is written back below.
        search.RouteSearchMain_goalAry(guest, Tiles[30][12], [Tiles[20][12]]);
        Assert.False(search.Set_routeData(guest, start, goal));
        guest.routeData_.RemoveAllElements();
        Assert.True(map.Is_guestRouteCache(21, 1, 18, 14));
        map.Reflect_guestRouteCache(21, 1, 18, 14);
        Assert.True(search.Set_routeData(guest, start, goal));
        Assert.Equal(way, guest.routeData_.ToArray());
        // An update of the map drops remembered ways.
        map.Proc_updateMapchip(false);
        Assert.False(map.Is_guestRouteCache(21, 1, 18, 14));
    }
}
