using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.SmallScreens;

public sealed class RankUpTest : ResortTest
{
    static bool HasTold(int id) => Hub.CheckAlreadyEvent(id);

    void Apply()
    {
        Array.Clear(Hub.eventNum_);
        GameStage.Forms.Push(new SubForm(SubForm.TYPE_AS_RANKUP_TOWN) { value1_ = 1 });
        resort.Game.Frames(4);
        resort.Game.Press(Key.Return);
    }

    [Fact]
    public void A_resort_that_lacks_something_keeps_its_rank()
    {
        Apply();
        Assert.True(HasTold(AppData.EVENT_RANKUP_YET));
        Assert.Equal(0, State.townRank_);
    }

    [Fact]
    public void Keys_leave_the_terms_of_the_story_after_a_tap_on_one_of_them()
    {
        var screen = new SubForm(SubForm.TYPE_AS_RANKUP_TOWN_AUTO);
        GameStage.Forms.Push(screen);
        resort.Game.Frames(4);
        resort.Game.Tap(Device.Mouse, GameView.ID_SLIST, GameView.VALUE_SELECT + 2);
        for (var i = 0; i < 40 && GameStage.Forms.GetFormIndex(screen) != -1; i++)
            resort.Game.Press(Key.Return);
        Assert.Equal(-1, GameStage.Forms.GetFormIndex(screen));
    }

    [Fact]
    public void The_star_counts_when_the_ceremony_is_over()
    {
        var row = Array.Find(Hub.rankUpTermData_, row => row.worldMapIndex_ == 0)!;
        var (terms, values) = (row.terms_, row.termValues_);
        try
        {
            (row.terms_, row.termValues_) = ([RankUpTermData.TERMTYPE_COURSENUM, RankUpTermData.TERMTYPE_COURSENUM, RankUpTermData.TERMTYPE_COURSENUM, RankUpTermData.TERMTYPE_COURSENUM], [1, 1, 1, 1]);
            Apply();
            Assert.True(HasTold(AppData.EVENT_RANKUP_NEXT) && HasTold(AppData.EVENT_NEWS_RANKUP1));
            Assert.Equal(0, State.townRank_);
            for (var i = 0; i < 400 && State.townRank_ == 0; i++)
                resort.Game.Press(Key.Return);
            Assert.Equal(1, State.townRank_);
        }
        finally
        {
            (row.terms_, row.termValues_) = (terms, values);
        }
    }
}
