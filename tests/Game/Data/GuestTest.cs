/*
 * Follows one guest, made by hand with id 7, through skills, satisfaction, member cards, requests
 * and what he learns about a hole. The constructor starts a game, gives the guest his starting
 * values and empties the report list of the shared UserData. Results are read from the guest's own
 * getters and from Reports, the list that tells the player what has happened. The test for saving
 * takes a guest from the hub's table instead.
 */
namespace Larkmoor.Tests.Game.Data;

public sealed class GuestTest : IDisposable
{
    readonly HubStage stage = new();

    /// <summary>Wants a hole with 40 points of feature 12, then to use facility 20.</summary>
    readonly CharacterData guest = new()
    {
        id_ = 7, flag_ = CharacterData.FLAG_INIT, init_baseParam_ = [9, 10, 10],
        termsScript_request_ = [[[0, EventData.TERM_GUESTREQUEST_ATTRIBUTE, 12, 40]], [[0, EventData.TERM_GUESTREQUEST_TENANT, 20]], []],
    };

    public GuestTest()
    {
        stage.StartGame();
        guest.NewGame();
        // This comes last, so that nothing reported by the two calls above can show up in a test.
        UserData.GetInstance().bonusReportList_.RemoveAllElements();
    }

    public void Dispose() => stage.Dispose();

    static int[][] Reports => [.. UserData.GetInstance().bonusReportList_];

    /// <summary>
    /// The argument is the sum of the three skills. A skill ends at 9999, so 29997 is the highest
    /// sum.
    /// </summary>
    [Theory]
    [InlineData(29, 0)]
    [InlineData(30, 1)]
    [InlineData(539, 5)]
    [InlineData(540, 6)]
    [InlineData(29997, 6)]
    public void Ranks_of_players(int skills, int rank) => Assert.Equal(rank, CharacterData.Get_golfParamRank(skills));

    [Fact]
    public void A_rank_is_told_once_and_never_falls()
    {
        // The guest begins with 9 + 10 + 10 = 29, one short of the first rank at 30. The first
        // call reaches it, the second falls below, and the third crosses 30 again without a second
        // report.
        guest.Add_golfParam(CharacterData.GOLFPARAM_PAT, 1);
        guest.Add_golfParam(CharacterData.GOLFPARAM_PAT, -20);
        guest.Add_golfParam(CharacterData.GOLFPARAM_PAT, 20);
        Assert.Equal([[1, 0, 7, 7, 1, 100, 0, 0, 0]], Reports);
        guest.Add_golfParam(CharacterData.GOLFPARAM_POWER, 20000);
        Assert.Equal(9999, guest.Get_golfParam(CharacterData.GOLFPARAM_POWER));
    }

    /// <summary>
    /// The first 300 points bring 700, the next 150 only 100, and the 350 after them 150. The mark
    /// ends at 1000 however high the power is.
    /// </summary>
    [Theory]
    [InlineData(150, 350)]
    [InlineData(300, 700)]
    [InlineData(450, 800)]
    [InlineData(800, 950)]
    [InlineData(5000, 1000)]
    public void Power_counts_most_at_the_beginning(int power, int mark) =>
        Assert.Equal(mark, CharacterData.Get_golfParamEva(CharacterData.GOLFPARAM_POWER, power));

    [Fact]
    public void Without_a_card_satisfaction_ends_at_40_and_leaves_a_floor_of_24()
    {
        guest.paramI_[CharacterData.PARAMI_SATISFY] = 38;
        // 38 + 5 would be 43, but a guest without a card stops at 40. Taking 100 away then leaves
        // 24, not 0.
        guest.Add_satisfy(5, false);
        Assert.Equal(40, guest.Get_satisfy());
        guest.Add_satisfy(-100, false);
        Assert.Equal(24, guest.Get_satisfy());
    }

    [Fact]
    public void The_bronze_card_is_offered_once_at_30()
    {
        guest.Add_satisfy(29, false);
        Assert.Empty(Reports);
        // This point makes 30 and files the report. The next one makes 31 and must not file it
        // again.
        guest.Add_satisfy(1, false);
        guest.Add_satisfy(1, false);
        Assert.Equal([[2, 0, 7, 7, 1, 0, 0, 0, 0]], Reports);
    }

    [Fact]
    public void A_guest_wants_something_for_each_card()
    {
        guest.Add_satisfy(30, false);
        guest.Proc_checkRequestAdd();
        var hole = new Course();
        // The first number is the feature, the last its points. 25 points of feature 12 are too
        // few for the 40 wanted, and the 90 below belong to feature 11. The entry added later
        // brings 15 more, just enough.
        hole.attributeList_.Add([12, 0, 3, 1, 25]);
        hole.attributeList_.Add([11, 0, 4, 1, 90]);
        guest.Proc_checkGuestRequest(hole, null);
        Assert.False(guest.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_CLEAR));
        hole.attributeList_.Add([12, 4, 1, 1, 15]);
        guest.Proc_checkGuestRequest(hole, null);
        Assert.True(guest.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_CLEAR));

        // The test stands in for the player here: it closes the first request and hands over the
        // card, which opens the way to the second wish.
        guest.On_gameFlag(CharacterData.GAMEFLAG_REQUEST_FINISH);
        guest.Set_memberCardId(CharacterData.MEMBERCARDID_BRONZE);
        guest.Add_satisfy(30, false);
        // Satisfaction alone doesn't bring a request; it is added when Proc_checkRequestAdd looks
        // at the guest.
        Assert.False(guest.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_ADD));
        guest.Proc_checkRequestAdd();
        Assert.Equal(20, guest.Get_guestRequestTenantData().id_);
        guest.Proc_checkGuestRequest(null, new Tenant { tenantDataId_ = 20 });
        Assert.Null(guest.Get_guestRequestTenantData());
        // The first number of a report is its kind: 2 when a card is offered, 3 when a wish is
        // fulfilled. They take turns.
        Assert.Equal([2, 3, 2, 3], Reports.Select(report => report[0]));
    }

    [Fact]
    public void A_request_waits_for_the_event_that_brings_it()
    {
        guest.Add_satisfy(30, false);
        // A queued event that will ask about this guest's request holds the request back, although
        // 30 points are reached.
        stage.Hub.delayEvents_.Add(new DelayEvent([[6, 40], [EventData.SCR_CONFIRM_GUESTREQUEST, guest.id_]], 1, 40, -1, -1, "", null));
        guest.Proc_checkRequestAdd();
        Assert.False(guest.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_ADD));
    }

    [Fact]
    public void Guests_learn_a_hole_and_forget_half_of_it_when_it_gets_harder()
    {
        const int Birdie = 3, Bogey = 5;
        var hole = new Course();
        guest.Add_courseTacticsValue_courseResult(hole, Birdie);
        Assert.Equal(10, guest.Get_courseTacticsValue(hole));
        guest.Add_courseTacticsValue_courseResult(hole, Birdie);
        // The entry holds the hole's id, the part that can fade, the number of results and the
        // part that lasts. Two birdies at 10 each make 20, split into 18 and 2.
        Assert.Equal([0, 18, 2, 2], guest.tacticsList_.Get(0));
        Assert.Equal(20, guest.Get_courseTacticsValue(hole));

        guest.tacticsList_.Get(0)[CharacterData.TACTICS_IDX_FIXVALUE] = 60;
        guest.Add_courseTacticsValue_courseResult(hole, Bogey);
        Assert.Equal([0, 17, 3, 59], guest.tacticsList_.Get(0));
        // Both parts fit a scaling by 100 / 110 and then a halving, rounded down: 17 becomes 15
        // and then 7, 59 becomes 53 and then 26. The number of results stays.
        guest.Proc_updateCourseTacticsValue(hole, 100, 110);
        Assert.Equal([0, 7, 3, 26], guest.tacticsList_.Get(0));
        guest.Delete_courseTacticsValue(hole);
        Assert.Equal(0, guest.Get_courseTacticsValue(hole));
    }

    [Fact]
    public void Guests_speak_about_every_hole()
    {
        var hole = new Course();
        CharacterData.Set_lesson_commentAll(hole);
        Assert.Equal(2, hole.lesson_iconId_);
        Assert.Contains(hole.lesson_comment_, CourseNameData.data_lesson_notPlay.comment_);

        // One finished round makes the hole count as played, so the guests now talk about its
        // features and values.
        hole.paramI_[Course.PARAMI_HOLEOUTNUM] = 1;
        hole.attributeList_.Add([12, 0, 3, 1, 25]);
        hole.courseParam_ = [0, 300, 200, 0];
        // The comment can differ from call to call, so many are looked at. None may keep the
        // unfilled placeholder <0>.
        for (var i = 0; i < 50; i++)
        {
            CharacterData.Set_lesson_commentAll(hole);
            Assert.InRange(hole.lesson_iconId_, 0, 4);
            Assert.False(string.IsNullOrEmpty(hole.lesson_comment_));
            Assert.DoesNotContain("<0>", hole.lesson_comment_);
        }
    }

    [Fact]
    public void A_loaded_guest_is_the_same_but_for_what_the_table_says()
    {
        // This local guest hides the field of the same name. It has to be a row of the hub's
        // table, because the hub saves and loads those.
        var guest = stage.Hub.characterData_.First(row => row.state_ == CharacterData.STATE_FINDED && !row.Is_rivalData());
        guest.Add_golfParam(CharacterData.GOLFPARAM_POWER, 55);
        guest.Add_satisfy(31, false);
        guest.Add_courseTacticsValue(new Course(), 12);
        stage.Hub.OnSaveGame(false);
        var flags = guest.flag_;
        // The flag changes after saving. Loading must keep the new value, since flag_ comes from
        // the table and not from the save; the last line of the test takes the bit off again.
        guest.flag_ |= 64;
        var power = guest.Get_golfParam(0);
        stage.Hub.LoadGame(0, false);
        Assert.Equal((power, 31), (guest.Get_golfParam(0), guest.Get_satisfy()));
        Assert.Equal([0, 12, 1, 0], guest.tacticsList_.Get(0));
        Assert.Equal(flags | 64, guest.flag_);
        guest.flag_ = flags;
    }
}
