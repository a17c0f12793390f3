/*
 * Checks how a hole is found on drawn ground and what follows from its tiles: yards and par,
 * shared tiles, a lost pin, the line around it and its number. Meadow turns rows of signs into
 * tiles, with the last row at y = 0, and AddHole takes the tee and then the pin. Where a test
 * changes the ground or a flag afterwards, Refresh brings the flags up to date before they are
 * read. Deleting a hole does so without it.
 */
namespace Larkmoor.Tests.Game;

public sealed class HoleLayoutTest : IDisposable
{
    readonly Meadow meadow = new();

    public void Dispose() => meadow.Dispose();

    /// <summary>A drawing, and the tiles that belong to a hole with its tee in the middle of the second row from below.</summary>
    public static readonly TheoryData<string, string[], string[]> Drawings = new()
    {
        {
            "a closed ring of trees belongs to the hole, what lies behind it does not",
            [".......", ".ooooo.", ".offfo.", ".offfo.", ".ooooo.", "......."],
            [".......", ".xxxxx.", ".xxxxx.", ".xxxxx.", ".xxxxx.", "......."]
        },
        {
            "where trees touch at a corner, the one behind the corner closes the gap",
            ["..ooo..", ".oofoo.", ".offfo.", ".offfo.", "..ooo..", "......."],
            ["..xxx..", ".xxxxx.", ".xxxxx.", ".xxxxx.", "..xxx..", "......."]
        },
        {
            "a cart path ends the hole and stays outside",
            [".......", ".=====.", ".=fff=.", ".=fff=.", ".=====.", "......."],
            [".......", ".......", "..xxx..", "..xxx..", ".......", "......."]
        },
        {
            "a hole goes on across a bridge",
            [".ooooo.", ".offfo.", ".ow#wo.", ".offfo.", ".ooooo.", "......."],
            [".xxxxx.", ".xxxxx.", ".xxxxx.", ".xxxxx.", ".xxxxx.", "......."]
        },
        {
            "a facility on the edge joins with all its tiles, and the hole ends there",
            ["......o", "ooo....", "offM..o", "offo...", "oooo..o", "......."],
            [".......", "xxxx...", "xxxx...", "xxxx...", "xxxx...", "......."]
        },
    };

    [Theory]
    [MemberData(nameof(Drawings))]
    public void The_walk_from_the_tee_finds_the_hole(string what, string[] drawing, string[] tiles)
    {
        meadow.Draw(drawing);
        // The title of the drawing picks the tee, so the word "facility" must stay in that one.
        // The pin is the same for all.
        var hole = meadow.AddHole(what.Contains("facility") ? (1, 2) : (3, 2), (3, 3));
        Assert.Equal(tiles, meadow.Show(hole, drawing[0].Length, drawing.Length));
    }

    /// <summary>Sign boards, pins and saves depend on the order: each way to its end, first away, then right, back and left.</summary>
    [Fact]
    public void Tiles_are_listed_way_by_way()
    {
        meadow.Draw("=====", "=fff=", "=fff=", "=====");
        var hole = meadow.AddHole((2, 1), (2, 1));
        // From the tee the walk goes up to (2, 2), right to (3, 2) and down to (3, 1), where it
        // ends. Back at (2, 2) it takes the left way, (1, 2) and (1, 1).
        Assert.Equal([(2, 1), (2, 2), (3, 2), (3, 1), (1, 2), (1, 1)],
            hole.mapchipList_.Select(tile => (tile.address_[0] - Meadow.Left, tile.address_[1] - Meadow.Bottom)));
    }

    [Fact]
    public void Ten_tiles_with_a_way_of_ten_steps_are_294_yards_and_par_4()
    {
        meadow.Draw("=============", "=tffffffffff=", "=============");
        var hole = meadow.AddHole((1, 1), (11, 1));
        Assert.Equal((294, 4), (hole.paramI_[Course.PARAMI_YARDVALUE], hole.paramI_[Course.PARAMI_PERVALUE]));
    }

    /// <summary>
    /// The yards fit 29.4 times the mean of the straight line and the steps, rounded down: for 9
    /// and 10 that is 9.5 * 29.4 = 279. The rows stand on both sides of the limits: 279 is par 3,
    /// 280 to 440 is par 4, 441 is par 5. The last row shows that a huge way stops at int.MaxValue
    /// and does not wrap around.
    /// </summary>
    [Theory]
    [InlineData(9, 0, 10, 279, 3)]
    [InlineData(9, 1, 10, 280, 4)]
    [InlineData(8, 4, 21, 440, 4)]
    [InlineData(15, 0, 15, 441, 5)]
    [InlineData(1, 0, int.MaxValue, int.MaxValue, int.MaxValue / 220 + 3)]
    public void Par_follows_from_the_yards(int dx, int dy, int steps, int yards, int par)
    {
        var (measuredPar, measuredYards) = (0, 0);
        // Par comes before the yards here, the other way round than in the comparison below.
        Course.Set_courseCreate_setLine(12, 20, 12 + dx, 20 + dy, ref measuredPar, ref measuredYards, steps);
        Assert.Equal((yards, par), (measuredYards, measuredPar));
    }

    [Theory]
    [InlineData(false, true, true)]
    [InlineData(true, false, true)]
    public void Holes_that_share_a_tile_are_marked_but_not_for_the_one_that_is_being_laid_out(bool isCreating, bool first, bool second)
    {
        // The trees in the column x = 3 belong to both holes.
        meadow.Draw("ooooooo", "offoffo", "offoffo", "ooooooo");
        var (left, right) = (meadow.AddHole((1, 1), (1, 1)), meadow.AddHole((4, 1), (4, 1)));
        // Must be set before Refresh, which marks the holes. The new hole then learns of the
        // overlap, and the finished one stays unmarked.
        if (isCreating)
            right.On_gameFlag(Course.GAMEFLAG_CREATING);
        meadow.Refresh();
        Assert.Equal((first, second), (left.Check_gameFlag(Course.GAMEFLAG_OVERLAP), right.Check_gameFlag(Course.GAMEFLAG_OVERLAP)));
    }

    [Fact]
    public void A_sign_board_tells_of_a_shared_tile_also_when_a_path_cuts_it_off()
    {
        meadow.Draw(".......", "=======", "ooooooo", "offoffo", "offoffo", "ooooooo");
        var (hole, other) = (meadow.AddHole((1, 1), (1, 1)), meadow.AddHole((4, 1), (4, 1)));
        var board = TenantData.Build(meadow[1, 5].address_, TenantData.data_signBoard.id_, 0, false, false);
        // Ties the board to the hole by its address. It stands at y = 5, behind the path at y = 4,
        // so the walk from the tee does not reach it.
        hole.SignBoardAddress = (board.baseAddress_[0], board.baseAddress_[1]);
        meadow.Refresh();
        Assert.True(board.Check_gameFlag(Tenant.GAMEFLAG_OVERLAP));
        other.Delete_course();
        Assert.False(board.Check_gameFlag(Tenant.GAMEFLAG_OVERLAP));
    }

    [Fact]
    public void A_removed_hole_makes_room_for_the_next_one()
    {
        meadow.Draw("ooooooo", "offoffo", "offoffo", "ooooooo");
        var (old, plan) = (meadow.AddHole((1, 1), (1, 1)), meadow.AddHole((4, 1), (4, 1)));
        plan.On_gameFlag(Course.GAMEFLAG_CREATING);
        meadow.Refresh();
        old.Delete_course();
        Assert.Equal([plan], meadow.Hub.courseList_);
        // No Refresh in between: deleting the old hole has to clear the mark on the one that
        // remains.
        Assert.False(plan.Check_gameFlag(Course.GAMEFLAG_OVERLAP));
    }

    [Fact]
    public void A_pin_outside_of_its_hole_is_noticed_until_it_is_back()
    {
        // Two tiles behind the tree still join the hole, as gaps between it and the path.
        meadow.Draw("=========", "=fffffff=", "=========");
        // The tree will stand at x = 2 and the hole still reaches 3 and 4 behind it, so the pin at
        // 6 is well outside.
        var hole = meadow.AddHole((1, 1), (6, 1));
        meadow.Lay(meadow[2, 1], 'o');
        meadow.Refresh();
        Assert.True(hole.Check_gameFlag(Course.GAMEFLAG_NONE_PIN));
        meadow[2, 1].Destruct_tenant(false);
        meadow.Refresh();
        Assert.False(hole.Check_gameFlag(Course.GAMEFLAG_NONE_PIN));
    }

    /// <summary>Two holes have grown together, unless a path lies between them.</summary>
    [Theory]
    [InlineData('f', false)]
    [InlineData('=', true)]
    public void A_pin_among_trees_belongs_to_its_own_hole_as_long_as_that_reaches_it(char border, bool isLost)
    {
        meadow.Draw("ooooooooo", "offfffffo", "offfofffo", "offofoffo", "offfofffo", "offfffffo", "ooooooooo");
        // Column 2 is replaced from top to bottom. As fairway it lets the first hole grow to the
        // pin at (4, 3), which has trees on its four sides; as a path it shuts the hole in at the
        // left.
        for (var y = 0; y < 7; y++)
            meadow.Lay(meadow[2, y], border);
        var hole = meadow.AddHole((1, 1), (4, 3));
        meadow.AddHole((7, 1), (7, 5));
        meadow.Refresh();
        Assert.Equal(isLost, hole.Check_gameFlag(Course.GAMEFLAG_NONE_PIN));
    }

    /// <summary>A line around an L has one corner that turns inward.</summary>
    [Fact]
    public void The_selected_hole_has_a_line_around()
    {
        // The hole is (1, 1), (2, 1) and (1, 2). The inward corner belongs to (1, 1): its
        // neighbours above and to the right are in the hole, but (2, 2) between them is not.
        meadow.Draw("=====", "=f===", "=ff==", "=====");
        var hole = meadow.AddHole((1, 1), (1, 1));
        meadow.Refresh();
        hole.Set_selectSideLine();
        const int Up = 1, Right = 2, Down = 4, Left = 8, UpRightCorner = 1 << Mapchip.SIDELINEFLAG_UP_RIGHT;
        Assert.Equal([Down | Left | UpRightCorner, Up | Right | Down, Up | Right | Left],
            new[] { meadow[1, 1], meadow[2, 1], meadow[1, 2] }.Select(tile => tile.sideLineFlag_));
    }

    [Fact]
    public void A_hole_keeps_its_number_until_another_one_takes_it()
    {
        // ToArray makes the three holes once. Without it, each later pass over the query would
        // generate new ones.
        var holes = Enumerable.Range(0, 3).Select(_ => Course.Generate_course()).ToArray();
        holes[2].Set_courseNumber(1);
        // The third hole took number 1, and the first one got 3 in exchange.
        Assert.Equal([3, 2, 1], holes.Select(hole => hole.Get_courseNumber()));
        meadow.Hub.courseList_.RemoveElement(holes[1]);
        // Number 2 is free again with the hole that had it, but the next object id is 3, although
        // just two holes are left.
        Assert.Equal((2, 3), (Course.Get_freeCourseNumber(), Course.Get_courseObjId()));
    }
}
