/*
 * Plays competition days by calling the player state directly. The full path is
 * Start_compePripare, the arrival of the bus, Create_compeMember, the arrival flag, and then
 * updates until Is_compeNow turns false; tests that need only a part set the competition or its
 * state by hand. RunUntil supplies the ticks and clears screens on the way. The competition chosen
 * in the constructor is a row of the hub's tables, so a test that changes such rows puts them
 * back.
 */
namespace Larkmoor.Tests.Game.Sim;

public sealed class CompetitionDayTest : IDisposable
{
    readonly HubStage stage = new();
    AppData Hub => stage.Hub;
    static UserData State => UserData.GetInstance();
    readonly CompeData compe;

    public CompetitionDayTest()
    {
        stage.StartGame();
        compe = Hub.compeData_.First(row => !row.Is_openTournament());
        State.Set_appearCnt_chara(int.MaxValue);
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void It_ends_by_itself_when_the_bus_never_comes()
    {
        State.Start_compePripare(compe);
        // The one vehicle is the bus; with it gone, nobody can arrive.
        Assert.Single(Hub.vehicleList_);
        Hub.vehicleList_.RemoveAllElements();
        for (var tick = 0; tick < 11; tick++)
        {
            // Asked before each update, so the competition must outlast ten updates and be over
            // after the eleventh.
            Assert.True(State.Is_compeNow());
            State.Update();
        }
        Assert.False(State.Is_compeNow());
        Assert.Equal(1, Hub.eventNum_[AppData.EVENT_COMPE_HOLEOUT0]);
    }

    [Fact]
    public void It_is_played_to_the_end_though_the_game_is_loaded_and_a_neighbour_grows_over_its_hole()
    {
        // A fixed seed makes the run the same each time.
        GameUtil.random = new JRandom(7);
        State.Start_compePripare(compe);
        RunUntil(() => IsBusHere());
        // The test does by hand what has to follow the bus screen: first the players are made,
        // then the arrival is flagged.
        State.Create_compeMember();
        compe.On_gameFlag(CompeData.GAMEFLAG_BUS_ARRIVE);
        // Stops in the middle, with two results in, so that saving and loading meet a competition
        // under way.
        RunUntil(() => State.compeHoleOutInfoList_.Size() == 2);

        Hub.OnSaveGame(false);
        var record = RecordStore.ReadRecord(0, AppData.RSSYS_SAVE1);
        Hub.LoadGame(0, false);
        Hub.OnSaveGame(false);
        // Saving what was just loaded must give the same bytes, or something was lost or changed
        // on the way.
        Assert.Equal(record, RecordStore.ReadRecord(0, AppData.RSSYS_SAVE1));

        Hub.courseList_.Get(0).On_gameFlag(Course.GAMEFLAG_OVERLAP);
        RunUntil(() => !State.Is_compeNow());
        // Two results were in before the overlap, so at least one more must follow. Not every
        // player has to finish.
        Assert.InRange(State.compeHoleOutInfoList_.Size(), 3, State.compeCharaDataList_.Size());
        Assert.All(Hub.guestList_, guest => Assert.False(guest.Check_gameFlag(Character2.GAMEFLAG_COMPE_JOIN)));
        Assert.All(Hub.guestList_, guest => Assert.Contains(guest, guest.Get_group().memberList_));
    }

    /// <summary>The screen that shows who has come.</summary>
    static bool IsBusHere() => FormManager.GetInstance().GetTopForm() is SubForm { type_: SubForm.TYPE_COMPE_BUSCOME };

    void RunUntil(Func<bool> isReached)
    {
        for (var tick = 0; !isReached(); tick++)
        {
            // Ends a run that never reaches its goal with a failed assertion instead of an endless
            // loop.
            Assert.InRange(tick, 0, 5000);
            // Comes after the condition was asked, so a screen opened by the last update is still
            // on top when IsBusHere looks.
            stage.TakeScreens();
            State.Update();
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_circle_with_too_few_players_leaves_its_places_to_the_guests_of_the_resort(bool isKnown)
    {
        var circle = compe.Get_groupData();
        var (members, stranger) = (circle.memberDataIds_, Hub.characterData_.First(row => isKnown ? row.state_ == CharacterData.STATE_FINDED : row.Is_rivalData()));
        var rate = stranger.compe_unFindAppearRate_;
        // The circle and the character are rows of the game's tables, so their values go back even
        // when an assertion fails.
        try
        {
            (circle.memberDataIds_, stranger.compe_unFindAppearRate_) = ([stranger.id_], 0);
            State.Set_compeData(compe.id_);
            State.Create_compeMember();
            Assert.All(State.compeCharaDataList_, guest => Assert.Equal(CharacterData.STATE_FINDED, guest.state_));
            // All who are known, but nobody against himself.
            var known = Hub.characterData_.Count(row => row.state_ == CharacterData.STATE_FINDED && !row.Is_rivalData());
            // The first count shows that nobody is missing, the second that nobody is there twice.
            // That could happen when the circle's only member is also one of the known guests.
            Assert.Equal((known, known), (State.compeCharaDataList_.Size(), State.compeCharaDataList_.Distinct().Count()));
        }
        finally
        {
            (circle.memberDataIds_, stranger.compe_unFindAppearRate_) = (members, rate);
        }
    }

    [Fact]
    public void The_best_score_leads_and_its_loss_brings_the_next()
    {
        State.Set_compeData(compe.id_);
        State.Change_compeState(UserData.COMPESTATE_02_MAIN);
        Character2[] guests = [State.Appear_guestFromBus(0, 0, true), State.Appear_guestFromBus(1, 0, true)];
        int Leader() => State.paramI_[UserData.PARAMI_OPENTOURNAMENT_LT_OBJID1];

        Play(guests[1], -2);
        Assert.Equal(guests[1].Get_objId(), Leader());
        Play(guests[1], 3);
        // The lowest score leads. Guest 1 goes from -2 to 1, so guest 0 takes over with his 0,
        // although no score was ever registered for him.
        Assert.Equal(guests[0].Get_objId(), Leader());
    }

    static void Play(Character2 guest, int score)
    {
        // The score is a running sum and must be raised first, since the registration is handed
        // only the guest.
        guest.paramI_[Character2.PARAMI_COMPE_SCORE] += score;
        State.Regist_openTournamentScore(guest);
    }
}
