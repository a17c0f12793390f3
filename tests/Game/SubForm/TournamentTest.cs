/*
 * Plays the planning of a tournament from the menu to its start, with keys only. It first tries to
 * start with nothing settled, then chooses prize, holes and advertising, and checks State after
 * each part. The key sequences build on where the selection was left before, so a new row in one
 * of the menus shifts what follows.
 */
using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.SmallScreens;

public sealed class TournamentTest : ResortTest
{
    [Fact]
    public void A_tournament_starts_when_all_is_settled_and_takes_its_prize_once()
    {
        var first = Hub.courseList_.Get(0);
        // Three more holes on the ground of the first, as the plan takes three and a new resort
        // has one.
        for (var i = 0; i < 3; i++)
            Course.Generate_course().Set_courseMain_test(first.StartAddress.X, first.StartAddress.Y, first.PinAddress.X, first.PinAddress.Y, true);
        var prize = Hub.itemData_[5];
        prize.Set_haveNum(4);
        GameStage.Forms.Push(new SubForm(SubForm.TYPE_TOURNAMENT_TOP));
        resort.Game.Frames(4);

        // Nothing is settled: the button at the bottom does nothing.
        resort.Game.Press(Key.Up, Key.Return);
        Assert.True(SubForm.Is_topSubForm(SubForm.TYPE_TOURNAMENT_TOP) && State.Is_compeState(UserData.COMPESTATE_00_NONE));

        // Plan; three of the item as prize; three holes and "yes"; advertising.
        resort.Game.Press(Key.Down, Key.Return);
        resort.Game.Press(Key.Down, Key.Return, Key.Return, Key.Right, Key.Right, Key.Return, Key.Return);
        // Of four items three are set aside at once: 4 - 3 = 1.
        Assert.Equal((1, 5, 3), (prize.Get_haveNum(), State.paramI_[UserData.PARAMI_COMPE_PRIZE_DATAID], State.paramI_[UserData.PARAMI_COMPE_PRIZE_NUM]));
        resort.Game.Press(Key.Down, Key.Return, Key.Return, Key.Down, Key.Return, Key.Return, Key.Down, Key.Return, Key.Down, Key.Return, Key.Return);
        // The three holes added above; the first one is not among them.
        Assert.Equal([2, 3, 4], State.compeCourseList_.Select(hole => hole.Get_courseNumber()));
        resort.Game.Press(Key.Down, Key.Return, Key.Down, Key.Return);

        Assert.Same(ResortStage.Screen, GameStage.Forms.GetTopForm());
        Assert.True(State.Is_compeState(UserData.COMPESTATE_01_PRIPARE));
        // Still 1: the start must not take the prize again.
        Assert.Equal(1, prize.Get_haveNum());
    }
}
