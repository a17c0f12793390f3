/*
 * Checks how a row of the facility table behaves: what is owned from the start, how counts and
 * values are bounded, which tiles a footprint covers, and which combined items are remembered.
 * xUnit creates the class anew for each case, so a HubStage is set up before a case and disposed
 * after it. Make fills a row and starts it as in a new game; the tests then call the row's methods
 * and compare what they return.
 */
namespace Larkmoor.Tests.Game.Data;

public sealed class FacilityKindTest : IDisposable
{
    readonly HubStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// NewGame works out state and count from flag_, so the flags must be in the row before it is
    /// called.
    /// </summary>
    static TenantData Make(int flag = 0, int special = 0)
    {
        var row = new TenantData { flag_ = flag, spProcType_ = special };
        row.NewGame();
        return row;
    }

    [Theory]
    [InlineData(0, 0, 0, false)]
    [InlineData(TenantData.FLAG_INIT, TenantData.STATE_HAVE, 1, false)]
    [InlineData(TenantData.FLAG_INIT | TenantData.FLAG_INIT_NEW, TenantData.STATE_HAVE, 1, true)]
    public void What_the_resort_owns_from_the_start(int flag, int state, int count, bool isNew)
    {
        var row = Make(flag);
        Assert.Equal((state, count, isNew), (row.state_, row.Get_haveNum(), row.Is_new()));
    }

    [Fact]
    public void The_first_piece_makes_a_kind_known_and_the_last_one_hides_its_mark()
    {
        var row = Make(special: TenantData.SPPROCTYPE_NUMTENANT);
        row.Add_haveNum(1);
        Assert.Equal((TenantData.STATE_HAVE, 1, true), (row.state_, row.Get_haveNum(), row.Is_new()));
        // One piece less five stops at 0, not at -4, and the mark for something new goes with the
        // last piece.
        row.Add_haveNum(-5);
        Assert.Equal((0, false), (row.Get_haveNum(), row.Is_new()));
        row.Add_haveNum(150);
        Assert.Equal(99, row.Get_haveNum());
    }

    [Fact]
    public void Values_rise_with_the_level()
    {
        // The first pair holds the price at level 1 and at level 5, the highest. Level 2 is a
        // quarter of the way: 30 + 50 / 4 = 42, rounded down. Level 9 stays at 80.
        var row = new TenantData { xlsMaxLv_ = 5, xls_tenantParam_ = [[30, 80], [10, 60], [20, 60], [40, 90]] };
        Assert.Equal([30, 42, 80, 80], new[] { 1, 2, 5, 9 }.Select(level => row.Get_param(TenantData.TENANTPARAM_PRICE, level)));
        Assert.Equal([200, 1000], new[] { 1, 5 }.Select(level => row.Get_evaParam(TenantData.TENANTPARAM_QUALITY, level)));
        // There are four pairs, so index 4 lies past the end and yields 0 instead of an exception.
        Assert.Equal(0, row.Get_param(4, 1));
    }

    /// <summary>Each cell of a facility has its own tile; a turned one must cover as many, and its base.</summary>
    [Fact]
    public void Every_footprint_covers_its_tiles_once_in_all_rotations()
    {
        foreach (var (pattern, size) in TenantData.SETMAPCHIP_SIZE.Index())
        {
            foreach (var cells in TenantData.SETMAPCHIP_ADDRESS[pattern])
            {
                Assert.Equal(size, cells.Select(cell => (cell[0], cell[1])).Distinct().Count());
                Assert.Contains(cells, cell => cell is [0, 0]);
            }
        }
    }

    [Fact]
    public void A_combined_item_is_remembered()
    {
        var row = Make();
        row.On_combiInfo(new ItemData { id_ = 63 });
        // Id 31 is 32 below 63, and 64 is its neighbour; neither may share the mark of 63.
        Assert.Equal([false, true, false], new[] { 31, 63, 64 }.Select(id => row.Check_combiInfo(new ItemData { id_ = id })));
    }
}
