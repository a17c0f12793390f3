using game;

namespace Larkmoor.Tests.Game.Sim;

public sealed class WorldTickTest : IDisposable
{
    readonly HubStage stage = new();
    static UserData State => UserData.GetInstance();

    public WorldTickTest() => stage.StartGame();
    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_tile_of_two_holes_belongs_to_the_first_in_the_list()
    {
        var tile = stage.Hub.map_.Get_mapchip(5, 5);
        foreach (var number in new[] { 7, 3 })
        {
            var hole = new Course();
            hole.Set_objId(number);
            hole.mapchipList_.Add(tile);
            stage.Hub.courseList_.Add(hole);
        }
        State.Update();
        Assert.Equal(7, tile.belongCourseObjId_);
    }
}
