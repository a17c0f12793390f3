using data;
using game;
using main;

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
        Assert.Single(Hub.vehicleList_);
        Hub.vehicleList_.RemoveAllElements();
        for (var tick = 0; tick < 11; tick++)
        {
            Assert.True(State.Is_compeNow());
            State.Update();
        }
        Assert.False(State.Is_compeNow());
        Assert.Equal(1, Hub.eventNum_[AppData.EVENT_COMPE_HOLEOUT0]);
    }

    [Fact]
    public void A_circle_of_strangers_leaves_its_places_to_the_guests_of_the_resort()
    {
        var circle = compe.Get_groupData();
        var (members, stranger) = (circle.memberDataIds_, Hub.characterData_.First(row => row.Is_rivalData()));
        var rate = stranger.compe_unFindAppearRate_;
        try
        {
            (circle.memberDataIds_, stranger.compe_unFindAppearRate_) = ([stranger.id_], 0);
            State.Set_compeData(compe.id_);
            State.Create_compeMember();
            Assert.InRange(State.compeCharaDataList_.Size(), 8, 12);
            Assert.All(State.compeCharaDataList_, guest => Assert.Equal(CharacterData.STATE_FINDED, guest.state_));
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
        Assert.Equal(guests[0].Get_objId(), Leader());
    }

    static void Play(Character2 guest, int score)
    {
        guest.paramI_[Character2.PARAMI_COMPE_SCORE] += score;
        State.Regist_openTournamentScore(guest);
    }
}
