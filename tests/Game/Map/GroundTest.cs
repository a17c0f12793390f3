/*
 * Lays signs on a small meadow and checks what the tiles make of their neighbours and of their own
 * layers. Frames, bridge flags and routes are read after Refresh; laying a sign changes the layers
 * at once.
 */
namespace Larkmoor.Tests.Game;

public sealed class GroundTest : IDisposable
{
    readonly Meadow meadow = new();

    public void Dispose() => meadow.Dispose();

    int FrameAt(int x, int y, int layer) => meadow[x, y].Get_mapchipFrame(layer);

    [Fact]
    public void Paths_join_those_of_their_kind_and_fairways_run_on_beyond_the_map()
    {
        meadow.Draw("+..", "++.", "=..");
        for (var x = 0; x < 2; x++)
            meadow.Lay(meadow.Hub.mapchip_[20][x], 'f');
        meadow.Refresh();
        // The lowest row is y = 0. Tile (0, 1) has another kind of path below and does not join
        // it.
        Assert.Equal([14, 3, 12], new[] { FrameAt(0, 2, 1), FrameAt(0, 1, 1), FrameAt(1, 1, 1) });
        Assert.Equal([1, 12], new[] { 0, 1 }.Select(x => meadow.Hub.mapchip_[20][x].Get_mapchipFrame(Mapchip.DATALAYER_GROUND2)));
    }

    [Fact]
    public void The_tiles_beside_a_bridge_know_where_it_begins()
    {
        meadow.Draw("...", ".#.", "...");
        meadow.Refresh();
        // Bits count up, right, down, left: the tile above the bridge has it below, bit 2, and the
        // one below has it above, bit 0.
        Assert.Equal([1 << 2, 1 << 0, 0, 0], new[] { meadow[1, 2], meadow[1, 0], meadow[0, 1], meadow[1, 1] }.Select(tile => tile.bridgeFlag_));
        Assert.Equal([true, false, true, false], meadow[1, 1].routeSp_);
    }

    /// <summary>Water takes the ground away, and whatever is built on water takes the water.</summary>
    [Fact]
    public void Water_and_other_ground_replace_each_other()
    {
        var tile = meadow[0, 0];
        foreach (var sign in "fsw")
            meadow.Lay(tile, sign);
        Assert.Equal((Mapchip.STATE_RIVER, -1), (tile.state_, tile.mapchipDataId_[Mapchip.DATALAYER_GROUND3]));
        meadow.Lay(tile, '+');
        Assert.Equal((Mapchip.STATE_ROAD, -1), (tile.state_, tile.mapchipDataId_[MapchipData.data_golf_lake_base.layerId_]));
    }
}
