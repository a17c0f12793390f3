using data;
using game;
using main;

namespace Larkmoor.Tests.Game.Sim;

public sealed class CampaignTest : IDisposable
{
    readonly HubStage stage = new();
    AppData Hub => stage.Hub;
    static UserData State => UserData.GetInstance();

    public CampaignTest() => stage.StartGame();
    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_campaign_prepares_brings_somebody_new_and_ends()
    {
        var guest = Hub.characterData_.First(row => row.state_ != CharacterData.STATE_FINDED && row.advertiseAttributeDataId_ >= 0);
        var campaign = new Advertise();
        campaign.On_gameFlag(Advertise.GAMEFLAG_BUSBONUS);
        campaign.attributeList_.Add([guest.advertiseAttributeDataId_, 0, 0, 1, 30]);
        Hub.advertiseList_.Add(campaign);
        State.Regist_timeBar(UserData.TIMEBAR_TYPE_ADVERTISE, campaign.Get_objId());

        State.Update_timeBar(899);
        Assert.Equal(0, State.paramI_[UserData.PARAMI_ADVERTISENUM]);
        State.Update_timeBar(1);
        Assert.Equal((1, 1), (State.paramI_[UserData.PARAMI_ADVERTISENUM], Hub.eventNum_[AppData.EVENT_ADVERTISEPRIPARE_FINISH]));
        State.Update_timeBar(1799);
        Assert.Equal(0, Hub.eventNum_[AppData.EVENT_ADVERTISE_APPEARCHARA_CLUBHOUSE]);
        State.Update_timeBar(1);
        State.Update_timeBar(1799);
        Assert.Equal((1, 1), (Hub.eventNum_[AppData.EVENT_ADVERTISE_APPEARCHARA_CLUBHOUSE], State.Get_actingAdvertiseNum()));
        State.Update_timeBar(1);
        Assert.True(State.timeBarList_.IsEmpty() && Hub.advertiseList_.IsEmpty());
    }

    [Theory]
    [InlineData(3, 3, 12)]
    [InlineData(3, 4, 1)]
    public void A_hole_can_be_advertised_again_after_a_year_or_when_it_is_known_for_something_new(int known, int knownNow, int months)
    {
        Hub.courseList_.RemoveAllElements();
        var hole = Course.Generate_course();
        State.Set_advertiseOkFlag(hole, false, false);
        hole.Set_attributeId_month(known);
        hole.paramI_[Course.PARAMI_ATTRIBUTE_DATAID] = knownNow;
        var waited = 0;
        while (!hole.Check_gameFlag(Course.GAMEFLAG_ADVERTISE_OK))
        {
            State.Update_month_advertiseOk();
            waited++;
        }
        Assert.Equal(months, waited);
    }
}
