/*
 * Checks what the open tournament asks for at each rank, how strong its rivals are, how a hole
 * scores against the terms of a competition and when an unused competition closes. The tests set a
 * rank or build a row and a hole, then call CompeData and compare the numbers.
 */
namespace Larkmoor.Tests.Game.Data;

public sealed class CompetitionTest : IDisposable
{
    readonly HubStage stage = new();
    /// <summary>
    /// Taken before the constructor starts the game, so the tests rely on the new game keeping this
    /// object.
    /// </summary>
    readonly CompeData open = CompeData.data_openTournament;

    public CompetitionTest() => stage.StartGame();
    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(0, 100, 200)]
    [InlineData(3, 250, 500)]
    [InlineData(6, 400, 800)]
    public void The_open_tournament_wants_more_with_each_rank(int rank, int theme, int value)
    {
        open.paramI_[CompeData.PARAMI_OPENTOURNAMENT_RANK] = rank;
        // The theme starts at 100 and grows by 50 with each rank, and the other two are double
        // that: 250 and 500 at rank 3.
        Assert.Equal([theme, value, value], open.Get_termScripts().Select(term => term[3]));
    }

    [Fact]
    public void The_open_tournament_ends_at_its_highest_rank()
    {
        // Eight rises are tried but only six succeed, and the two beyond the top open no screen.
        for (var i = 0; i < 8; i++)
            open.Proc_openTournamentRankUp(true);
        Assert.Equal(6, open.Get_openTournamentRank());
        Assert.Equal(6, Enumerable.Range(0, FormManager.GetInstance().GetFormsNum()).Count(i => FormManager.GetInstance().GetForm(i) is SubForm));
    }

    [Fact]
    public void Rivals_are_as_strong_as_the_rank_wants()
    {
        open.paramI_[CompeData.PARAMI_OPENTOURNAMENT_RANK] = 2;
        CompeData.Set_rivalParam();
        // The rivals are spread evenly from 100 to 200 in steps of a third, with fractions cut
        // off.
        Assert.Equal([100, 133, 166, 200], open.Get_rivalDataList().Select(rival => rival.Get_golfParam(CharacterData.GOLFPARAM_PAT)));
    }

    [Fact]
    public void A_hole_scores_by_how_much_of_each_term_it_meets()
    {
        var row = new CompeData { id_ = 3, termsScript_ = [[0, 17, Course.COURSEPARAM_VIEW, 200], [0, 18, 12, 400]] };
        var hole = new Course { courseParam_ = [0, 150, 0, 0] };
        hole.attributeList_.Add([12, 0, 0, 1, 500]);
        // The view reaches 150 of 200, or 75 percent. The feature has 500 of 400 and counts as 100
        // at most. The mean of 87.5 is cut to 87.
        Assert.Equal(87, row.Get_compeScore(hole));
        Assert.Equal([2, 0], new[] { 0, 1 }.Select(term => row.Get_compe_iconIndex(term, hole)));
        // A hole without any features gets the icon at the far end from 0, which stands for a term
        // fully met.
        Assert.Equal(4, row.Get_compe_iconIndex(0, new Course()));
    }

    [Fact]
    public void A_competition_that_nobody_holds_closes_after_twenty_weeks()
    {
        var row = stage.Hub.compeData_[2];
        row.Find_compe();
        Assert.Equal(GroupData.STATE_FINDED, row.Get_groupData().state_);
        // These are only 19 weeks, so the competition is still open after them and closes with the
        // next.
        for (var week = 1; week < 20; week++)
            CompeData.Update_publishWeekAll();
        Assert.True(row.Is_compeAble());
        CompeData.Update_publishWeekAll();
        Assert.False(row.Is_compeAble());
    }
}
