/*
 * Checks the search for the cheapest way through a grid of cell costs. Over turns rows of digits
 * into such a grid, with # as a wall of -1, and Init must take it in before any search. A way
 * costs the sum of the cells entered, without the start, plus 1 for each turn.
 */
using vanto.nexa.graph;

namespace Larkmoor.Tests.Framework.Base;

public class PathFinderTest
{
    static PassFinder Over(params string[] rows)
    {
        var finder = new PassFinder();
        finder.Init(rows.Select(row => row.Select(cell => cell == '#' ? -1 : cell - '0').ToArray()).ToArray());
        return finder;
    }

    [Fact]
    public void A_way_is_found_where_hundreds_of_cells_wait()
    {
        // The search hopes for steps that cost 1. Dearer cells keep it looking on a wide front.
        const int Size = 300;
        var random = new Random(5);
        var map = Enumerable.Range(0, Size).Select(_ => Enumerable.Range(0, Size).Select(_ => random.Next(1, 9)).ToArray()).ToArray();
        var finder = new PassFinder();
        finder.Init(map);
        var route = finder.Search(0, 0, Size - 1, Size - 1, out var cost, -1);
        Assert.Equal((new Location(0, 0, 0), new Location(Size - 1, Size - 1, 0)), (route[0], route[^1]));
        for (var i = 1; i < route.Length; i++)
            Assert.NotEqual(-1, Dir.GetDirect(route[i - 1], route[i], true));
        // A turn is a step that differs from the one before it, so counting starts at the third
        // cell. With the cells entered this must add up to the reported cost.
        var turns = Enumerable.Range(2, route.Length - 2).Count(i => route[i] - route[i - 1] != route[i - 1] - route[i - 2]);
        Assert.Equal(route.Skip(1).Sum(cell => map[cell.Yi][cell.Xi]) + turns, cost);
    }

    [Fact]
    public void A_wall_across_the_grid_leaves_no_way()
    {
        // No way means null and a cost of -1, not an exception. Only a search without Init throws.
        Assert.Null(Over("111", "###", "111").Search(0, 0, 2, 2, out var cost, -1));
        Assert.Equal(-1, cost);
        Assert.Throws<Exception>(() => new PassFinder().Search(0, 0, 0, 0, -1));
    }

    [Fact]
    public void A_turn_costs_one_more()
    {
        var finder = Over("111", "111", "111");
        finder.Search(0, 0, 2, 0, out var straight, -1);
        finder.Search(0, 0, 1, 1, out var corner, -1);
        // Both ways enter two cells; the second bends once and costs 3.
        Assert.Equal((2, 3), (straight, corner));
        Assert.Single(finder.Search(1, 1, 1, 1, out var none, -1));
        Assert.Equal(0, none);
    }

    [Fact]
    public void The_first_step_prefers_a_direction()
    {
        var finder = Over("111", "111", "111");
        Assert.Equal(new Location(1, 0, 0), finder.Search(0, 0, 2, 2, Dir.RIGHT)[1]);
        Assert.Equal(new Location(0, 1, 0), finder.Search(0, 0, 2, 2, Dir.DOWN)[1]);
        // Two cells cost 2, and setting out against the given direction adds another 2.
        finder.Search(2, 0, 0, 0, out var back, Dir.RIGHT);
        Assert.Equal(4, back);
    }

    [Fact]
    public void The_cheaper_of_two_goals_wins_even_when_it_lies_farther()
    {
        // The left goal costs 9 + 1 = 10, the right one 1 + 1 + 1 = 3, though it takes three steps
        // instead of two.
        var route = Over("191111").Search(new Location(2, 0, 0), [new Location(0, 0, 0), new Location(5, 0, 0)], out var cost, -1);
        Assert.Equal(new Location(5, 0, 0), route[^1]);
        Assert.Equal(3, cost);
    }
}
