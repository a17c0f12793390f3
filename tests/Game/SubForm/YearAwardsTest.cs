using form;
using game;
using Larkmoor.Host;
using Larkmoor.Tests.Game.Forms;
using main;

namespace Larkmoor.Tests.Game.SmallScreens;

public sealed class YearAwardsTest : IDisposable
{
    readonly ResortStage resort = new();

    static AppData Hub => ResortStage.Hub;
    static ref int Record => ref UserData.GetInstance().paramI_[UserData.PARAMI_YEARAWARS_RECORD_ORDER];

    public void Dispose() => resort.Dispose();

    /// <summary>Taps until the map is back.</summary>
    /// <returns>Kinds of the small screens, in the order in which the player saw them.</returns>
    List<int> PlayAwards()
    {
        var seen = new List<int>();
        GameStage.Forms.Push(new SubForm(SubForm.TYPE_YEAR_AWARS));
        resort.Game.Frames(2);
        for (var i = 0; i < 200 && GameStage.Forms.GetTopForm() is SubForm top; i++)
        {
            if (seen.Count == 0 || seen[^1] != top.type_)
                seen.Add(top.type_);
            resort.Game.Press(Key.Return);
        }
        return seen;
    }

    [Fact]
    public void The_best_hole_wins_a_place_and_its_prize_once()
    {
        var hole = Hub.courseList_.Get(0);
        hole.Add_pointGood(120);
        var (unranked, money) = (Record, ResortStage.Money);
        Assert.Equal([SubForm.TYPE_YEAR_AWARS, SubForm.TYPE_YEAR_AWARS_RESULT, SubForm.TYPE_GETOBJ_EVENT, SubForm.TYPE_TALK], PlayAwards().Take(4));
        var (place, prize) = (Record, ResortStage.Money - money);
        Assert.InRange(place, 1, 1000);
        Assert.True(place < unranked && prize > 0 && prize % 1000 == 0);
        Assert.Equal(hole.Get_objId(), UserData.GetInstance().paramI_[UserData.PARAMI_YEARAWARS_COURSEOBJID]);
        Assert.True(Hub.CheckAlreadyEvent(AppData.EVENT_INIT_YEAR_RANKING_1000_LESS));

        // A worse year brings money too, but no record and none of the first comments.
        hole.Add_pointGood(-100);
        PlayAwards();
        Assert.Equal(place, Record);
        Assert.InRange(ResortStage.Money - money - prize, 0, prize - 1000);
        Assert.Equal((1, 2), (Hub.eventNum_[AppData.EVENT_INIT_YEAR_RIVALRANKING_RESULT2], Hub.eventNum_[AppData.EVENT_YEAR_RIVALRANKING_RESULT2]));
    }

    [Fact]
    public void Without_a_hole_nothing_is_announced()
    {
        Hub.courseList_.RemoveAllElements();
        Assert.DoesNotContain(SubForm.TYPE_YEAR_AWARS_RESULT, PlayAwards());
        Assert.Same(ResortStage.Screen, GameStage.Forms.GetTopForm());
    }
}
