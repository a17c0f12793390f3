/*
 * Holds a competition whose guests cannot reach the hole and checks that it still ends, with
 * nobody listed as having holed out.
 */
namespace Larkmoor.Tests.Game;

public sealed class EntrantsTest : IDisposable
{
    readonly HubStage stage = new();

    static UserData State => UserData.GetInstance();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_competition_ends_by_itself_when_nobody_gets_to_its_hole()
    {
        stage.StartGame();
        State.Set_appearCnt_chara(int.MaxValue);
        State.Start_compePripare(stage.Hub.compeData_[0]);
        // The screen that greets the bus chooses them.
        State.Create_compeMember();
        while (stage.Hub.guestList_.IsEmpty())
            State.Update();

        var hole = State.compeCourseList_.FirstElement();
        // The tiles around the start are closed only after a guest has appeared, so the guests are
        // already under way when their goal gets out of reach.
        foreach (var next in stage.Hub.map_.Get_mapchip(hole.StartAddress.X, hole.StartAddress.Y).around_)
            next.Change_routeState(Mapchip.ROUTESTATE_NOTIN);
        for (var ticks = 0; State.Is_compeNow(); ticks++)
        {
            // A competition that goes on for ever fails here instead of hanging.
            Assert.InRange(ticks, 0, 5000);
            State.Update();
        }
        Assert.Empty(State.compeHoleOutInfoList_);
    }
}
