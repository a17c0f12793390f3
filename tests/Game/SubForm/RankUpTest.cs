/*
 * Drives the rank-up screen with keys and taps and checks which events are told and when
 * State.townRank_ rises. Apply clears the event counts, pushes the screen and confirms it.
 * EarnStar wraps Apply and swaps the terms of the rank row meanwhile, so that a new resort fulfils
 * them. The tests then press Return, up to a limit, until the rank or the top screen is the
 * awaited one.
 */
using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.SmallScreens;

public sealed class RankUpTest : ResortTest
{
    static bool HasTold(int id) => Hub.CheckAlreadyEvent(id);

    void Apply()
    {
        // Events told earlier must not answer for this application in HasTold.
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

    /// <summary>One open hole is all that the next star takes.</summary>
    void EarnStar()
    {
        // The row gets new arrays and the old ones are not written to, so putting the two
        // references back undoes it, even when Apply throws.
        var row = RankUpTermData.Get_rankUpTerm();
        var (terms, values) = (row.terms_, row.termValues_);
        try
        {
            (row.terms_, row.termValues_) = ([.. Enumerable.Repeat(RankUpTermData.TERMTYPE_COURSENUM, 4)], [1, 1, 1, 1]);
            Apply();
        }
        finally
        {
            (row.terms_, row.termValues_) = (terms, values);
        }
    }

    [Fact]
    public void The_star_counts_when_the_ceremony_is_over()
    {
        EarnStar();
        Assert.True(HasTold(AppData.EVENT_RANKUP_NEXT) && HasTold(AppData.EVENT_NEWS_RANKUP1));
        Assert.Equal(0, State.townRank_);
        // The limit turns a ceremony that does not end into a failed assertion instead of an
        // endless loop.
        for (var i = 0; i < 400 && State.townRank_ == 0; i++)
            resort.Game.Press(Key.Return);
        Assert.Equal(1, State.townRank_);
    }

    [Theory]
    [InlineData("")]
    [InlineData("http://localhost/review")]
    public void After_the_last_star_Wren_asks_only_those_who_can_answer(string storePage)
    {
        Config.URL_REVIEW = storePage;
        // One below the highest rank, so the star earned next is the last.
        State.townRank_ = UserData.TOWNRANK_MAX - 1;
        EarnStar();
        for (var i = 0; i < 400 && Top != null && TopType != SubForm.TYPE_REVIEW; i++)
            resort.Game.Press(Key.Return);
        // Without an address the expected pair is (false, -1): no event told and no small screen
        // left open.
        Assert.Equal((storePage != "", storePage != "" ? SubForm.TYPE_REVIEW : -1), (HasTold(AppData.EVENT_REVIEW_PLEASE), TopType));
    }
}
