/*
 * Tries the rules of growth on small tables made by hand. The constructor starts a game on a new
 * HubStage; a test that needs a table swaps it into the hub, calls the static methods that read
 * it, and puts the old one back in a finally block. The player is the shared UserData instance, so
 * values changed there are set back too. Hints have no clock of their own: they move on by one
 * tick with each call of Update_tutorial.
 */
namespace Larkmoor.Tests.Game.Data;

/// <summary>Land, ranks, awards and hints.</summary>
public sealed class GrowthTest : IDisposable
{
    readonly HubStage stage = new();
    /// <summary>
    /// Field initializers run before the constructor's body, so this is fetched before StartGame.
    /// The tests rely on the game going on with the same instance.
    /// </summary>
    readonly UserData player = UserData.GetInstance();

    public GrowthTest() => stage.StartGame();
    public void Dispose() => stage.Dispose();

    static bool IsOffered(int x, int y) => ExtendData.Get_extendData([x, y]) != null;

    [Fact]
    public void Land_lies_to_the_upper_left_of_its_anchor()
    {
        var (rows, corners, flags) = (stage.Hub.extendData_, Map.extendBaseAddressList_, player.paramI_[UserData.PARAMI_EVENTACTFLAG]);
        // The corner [6, 7] plus the offset [4, -2] gives the anchor [10, 5]. The width of 3 runs
        // towards smaller x, 10 to 8, and the height of 2 towards larger y, 5 to 6.
        var land = new ExtendData { addressOffset2_ = [4, -2], extendW_ = 3, extendH_ = 2, termsScript_ = [[0, 0]], termsScript2_ = [] };
        try
        {
            stage.Hub.extendData_ = [land];
            Map.extendBaseAddressList_ = new();
            Map.extendBaseAddressList_.Add([6, 7]);
            player.paramI_[UserData.PARAMI_EVENTACTFLAG] = 0;
            // The terms of the land are met already, but without the player's flag for extending
            // nothing is offered.
            Assert.False(IsOffered(10, 5));
            player.On_eventFlg(UserData.EVENTFLG_EXTEND);
            // The loops go two tiles beyond the land on all sides, so a block that is shifted or
            // too large is noticed.
            for (var y = 3; y < 9; y++)
            {
                for (var x = 6; x < 13; x++)
                    Assert.Equal(x is >= 8 and <= 10 && y is 5 or 6, IsOffered(x, y));
            }
            // Marks the land as taken in hand, which ends the offer although its terms still hold.
            land.Set_actInfo();
            Assert.False(IsOffered(10, 5));
        }
        finally
        {
            (stage.Hub.extendData_, Map.extendBaseAddressList_, player.paramI_[UserData.PARAMI_EVENTACTFLAG]) = (rows, corners, flags);
        }
    }

    [Fact]
    public void Three_of_four_terms_are_not_enough_for_a_new_rank()
    {
        var rows = stage.Hub.rankUpTermData_;
        try
        {
            // The terms ask for two holes, three campaigns, one competition and a rank in the open
            // tournament. The last has the value 0, yet a count of 0 doesn't meet it.
            stage.Hub.rankUpTermData_ = [new RankUpTermData { terms_ = [1, 4, 5, 6], termValues_ = [2, 3, 1, 0] }];
            stage.Hub.courseList_.RemoveAllElements();
            // Three holes are added, but the middle one is still being created and doesn't count.
            // That leaves the 2 expected in rankUpTerm_value.
            foreach (var flag in new[] { 0, Course.GAMEFLAG_CREATING, 0 })
                stage.Hub.courseList_.Add(new Course { paramI_ = [0, flag, .. new int[45]] });
            (player.paramI_[UserData.PARAMI_ADVERTISENUM], player.paramI_[UserData.PARAMI_COMPENUM]) = (3, 4);
            Assert.False(RankUpTermData.ChRankUpTerm(0, true));
            Assert.Equal([true, true, true, false], RankUpTermData.rankUpTerm_ch);
            Assert.Equal([2, 3, 4, 0], RankUpTermData.rankUpTerm_value);
            CompeData.data_openTournament.Add_openTournamentRank();
            Assert.True(RankUpTermData.ChRankUpTerm(0, true));
            // The table has one row, so there is no rank 5 to rise to. The answer is false, not an
            // exception.
            Assert.False(RankUpTermData.ChRankUpTerm(5, true));
        }
        finally
        {
            stage.Hub.rankUpTermData_ = rows;
            stage.Hub.courseList_.RemoveAllElements();
            (player.paramI_[UserData.PARAMI_ADVERTISENUM], player.paramI_[UserData.PARAMI_COMPENUM]) = (0, 0);
        }
    }

    [Theory]
    [InlineData(300, 650, 2600, 1300)]
    [InlineData(600, 0, 0, 1500)]
    [InlineData(-50, 0, 0, 0)]
    public void Marks_of_holes(int good, int view, int difficulty, int mark)
    {
        var hole = new Course { courseParam_ = [0, view, difficulty, 0] };
        hole.paramI_[Course.PARAMI_POINT_GOOD] = good;
        // Points below zero are worth nothing, so -50 gives a mark of 0 and not a negative one.
        Assert.Equal(mark, YearRankingData.Get_courseEva(hole));
    }

    [Fact]
    public void Places_and_prizes_lie_between_the_points_that_the_rank_opens()
    {
        var rows = stage.Hub.yearRankingData_;
        try
        {
            // Neighbouring rows are the two ends of a stretch of points, with places and prizes in
            // between. The last row counts from town rank 3 on.
            stage.Hub.yearRankingData_ =
            [
                new() { order_ = 9999, termValue_ = 0, bonusValue_ = 0 },
                new() { order_ = 999, termValue_ = 1000, bonusValue_ = 12999 },
                new() { order_ = 1, termValue_ = 2000, bonusValue_ = 90000, termRank_ = 3 },
            ];
            var hole = new Course { courseParam_ = [0, 1300, 1300, 0] };
            hole.paramI_[Course.PARAMI_POINT_GOOD] = 300;
            var prize = 0;
            YearRankingData.Set_yearRankingData(hole, out var place, ref prize);
            // The third row is still closed, so the hole gets the end of the second: place 999,
            // and 12999 cut to whole thousands.
            Assert.Equal((999, 12000), (place, prize));
            player.townRank_ = 3;
            YearRankingData.Set_yearRankingData(hole, out place, ref prize);
            // Both results fit a mark of 1250, a quarter of the way from 1000 to 2000: 999 - 998 /
            // 4 is about 750, and 12999 + 77001 / 4 is about 32249, cut to 32000.
            Assert.Equal((750, 32000), (place, prize));
        }
        finally
        {
            (stage.Hub.yearRankingData_, player.townRank_) = (rows, 0);
        }
    }

    [Fact]
    public void Hints_come_one_after_the_other()
    {
        // These are event ids and also indexes into eventNum_. Setting a count to 1 makes a
        // TERM_EVENT term for that id true.
        const int Found = 1, Done = 2, Next = 4;
        var rows = stage.Hub.tutorialData_;
        stage.SetEvents([.. Enumerable.Repeat(("0,0", ""), 5)]);
        stage.Hub.eventNum_ = new int[5];
        int[][] After(int id) => [[0, EventData.TERM_EVENT, id]];
        try
        {
            TutorialData first = new() { termsScript_discover_ = After(Found), termsScript_finish_ = After(Done), delayTime_ = 20 };
            TutorialData second = new() { termsScript_discover_ = After(Found), termsScript_finish_ = After(Next) };
            stage.Hub.tutorialData_ = [first, second];
            // Nothing is discovered yet, so these ticks must not use up any of the first hint's
            // delay of 20.
            Run(5);
            stage.Hub.eventNum_[Found] = 1;
            Run(20);
            Assert.False(TutorialData.IsExist_tutorial());
            // The delay takes 20 ticks after the discovery, so the hint exists from tick 21. It
            // then rises to 24 within 10 ticks.
            Run(1);
            Assert.True(TutorialData.IsExist_tutorial());
            Assert.Equal(0, TutorialData.Get_tutorialHeight());
            Run(5);
            Assert.Equal(12, TutorialData.Get_tutorialHeight());
            Run(5);
            Assert.Equal(24, TutorialData.Get_tutorialHeight());
            // While the player builds, the height is reported as 0, but the hint itself stays.
            stage.Hub.frmGame_.state_ = GameForm.STATE_BUILD;
            Assert.Equal(0, TutorialData.Get_tutorialHeight());
            stage.Hub.frmGame_.state_ = GameForm.STATE_MAIN;

            stage.Hub.eventNum_[Done] = 1;
            // One tick notices that the hint is done and 40 more take leave of it. After 35 of
            // them it has sunk to half its height, and the second hint still waits.
            Run(1 + 35);
            Assert.Equal(12, TutorialData.Get_tutorialHeight());
            Assert.Equal(TutorialData.STATE_NONE, second.paramI_[TutorialData.PARAMI_STATE]);
            Run(5);
            Assert.Equal(TutorialData.STATE_DISP, second.paramI_[TutorialData.PARAMI_STATE]);

            // An earlier one covers it. Afterwards it goes on where it was.
            Run(20);
            // The second hint has run 20 ticks. The 30 and 41 that follow belong to the first one,
            // so the second ends at a count of 21 and doesn't start again.
            first.NewGame();
            stage.Hub.eventNum_[Done] = 0;
            Run(30);
            stage.Hub.eventNum_[Done] = 1;
            Run(1 + 40);
            Assert.Equal((24, 21), (TutorialData.Get_tutorialHeight(), second.paramI_[TutorialData.PARAMI_STATECNT]));

            // What was done behind another one, or while the player builds, doesn't come back to say so.
            first.NewGame();
            stage.Hub.eventNum_[Done] = 0;
            Run(30);
            // The second hint is done while the first one stands before it. When the first has
            // gone, the second must not show up to take its leave.
            stage.Hub.eventNum_[Next] = 1;
            Run(1);
            stage.Hub.eventNum_[Done] = 1;
            Run(1 + 40);
            Assert.Equal(0, TutorialData.Get_tutorialHeight());
            first.NewGame();
            stage.Hub.eventNum_[Done] = 0;
            Run(30);
            Assert.NotEqual(0, TutorialData.Get_tutorialHeight());
            stage.Hub.frmGame_.state_ = GameForm.STATE_BUILD;
            stage.Hub.eventNum_[Done] = 1;
            // A single tick in the build state is enough to end the hint. Back on the map its
            // height is 0 at once, without the 40 ticks of leave.
            Run(1);
            stage.Hub.frmGame_.state_ = GameForm.STATE_MAIN;
            Assert.Equal(0, TutorialData.Get_tutorialHeight());
        }
        finally
        {
            stage.Hub.tutorialData_ = rows;
        }

        static void Run(int ticks)
        {
            for (; ticks > 0; ticks--)
                TutorialData.Update_tutorial();
        }
    }
}
