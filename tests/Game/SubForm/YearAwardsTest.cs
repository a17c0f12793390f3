using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.SmallScreens;

public sealed class YearAwardsTest : ResortTest
{
    static ref int Record => ref State.paramI_[UserData.PARAMI_YEARAWARS_RECORD_ORDER];

    /// <summary>Taps from the announcement until the map is back.</summary>
    /// <returns>Kinds of the small screens, in the order in which the player saw them, and the prize money.</returns>
    (List<int> Screens, long Prize) PlayAwards()
    {
        var seen = new List<int>();
        resort.Await(SubForm.TYPE_YEAR_AWARS, year: 0, month: 11, week: 3, time: 69);
        var (money, prize) = (ResortStage.Money, 0L);
        for (var i = 0; i < 200 && GameStage.Forms.GetTopForm() is SubForm top; i++)
        {
            if (seen.Count == 0 || seen[^1] != top.type_)
                seen.Add(top.type_);
            // The first comment follows the prize. Later the story may give presents too.
            if (top.type_ == SubForm.TYPE_TALK && prize == 0)
                prize = ResortStage.Money - money;
            resort.Game.Press(Key.Return);
        }
        return (seen, prize);
    }

    [Fact]
    public void The_best_hole_wins_a_place_and_its_prize_once()
    {
        var (hole, unranked) = (Hub.courseList_.Get(0), Record);
        hole.Add_pointGood(120);
        var (screens, prize) = PlayAwards();
        Assert.Equal([SubForm.TYPE_YEAR_AWARS, SubForm.TYPE_YEAR_AWARS_RESULT, SubForm.TYPE_GETOBJ_EVENT, SubForm.TYPE_TALK], screens.Take(4));
        var place = Record;
        Assert.InRange(place, 1, Math.Min(unranked - 1, 1000));
        Assert.True(prize > 0 && prize % 1000 == 0, $"{prize} G");
        Assert.Equal(hole.Get_objId(), State.paramI_[UserData.PARAMI_YEARAWARS_COURSEOBJID]);
        Assert.True(Hub.CheckAlreadyEvent(AppData.EVENT_INIT_YEAR_RANKING_1000_LESS));

        // A worse year brings money too, but no record and none of the first comments.
        hole.Add_pointGood(-100);
        Assert.InRange(PlayAwards().Prize, 0, prize - 1000);
        Assert.Equal(place, Record);
        Assert.Equal((1, 2), (Hub.eventNum_[AppData.EVENT_INIT_YEAR_RIVALRANKING_RESULT2], Hub.eventNum_[AppData.EVENT_YEAR_RIVALRANKING_RESULT2]));
    }

    [Fact]
    public void Without_a_hole_nothing_is_announced()
    {
        Hub.courseList_.RemoveAllElements();
        GameStage.Forms.Push(new SubForm(SubForm.TYPE_YEAR_AWARS));
        resort.Game.Frames(4);
        Assert.Same(ResortStage.Screen, GameStage.Forms.GetTopForm());
    }
}
