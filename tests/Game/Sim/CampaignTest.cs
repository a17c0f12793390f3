/*
 * Follows advertising campaigns from their making to their end. Generate_advertise makes one for a
 * hole, or for the club house when given null, and a time bar in the player's state then carries
 * it through its phases. Tests move time by hand with Update_timeBar or the monthly update and
 * read the outcome from counters, events and lists. That state hangs on the UserData singleton and
 * the hub, which the constructor brings into a started game for each test.
 */
using java.io;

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
        // Somebody not yet found whose row names an attribute; the campaign below gets that same
        // attribute.
        var guest = Hub.characterData_.First(row => row.state_ != CharacterData.STATE_FINDED && row.advertiseAttributeDataId_ >= 0);
        var campaign = new Advertise();
        campaign.On_gameFlag(Advertise.GAMEFLAG_BUSBONUS);
        campaign.attributeList_.Add([guest.advertiseAttributeDataId_, 0, 0, 1, 30]);
        Hub.advertiseList_.Add(campaign);
        // The bar is given the campaign's id and not the object, so the campaign has to be in the
        // hub's list to be found.
        State.Regist_timeBar(UserData.TIMEBAR_TYPE_ADVERTISE, campaign.Get_objId());

        // Each phase is tested one tick before its end and at its end. Preparation takes 900
        // ticks, the guest comes 1800 later at 2700, and the campaign ends after another 1800 at
        // 4500.
        State.Update_timeBar(899);
        Assert.Equal(0, State.paramI_[UserData.PARAMI_ADVERTISENUM]);
        State.Update_timeBar(1);
        Assert.Equal((1, 1), (State.paramI_[UserData.PARAMI_ADVERTISENUM], Hub.eventNum_[AppData.EVENT_ADVERTISEPRIPARE_FINISH]));
        State.Update_timeBar(1799);
        Assert.Equal(0, Hub.eventNum_[AppData.EVENT_ADVERTISE_APPEARCHARA_CLUBHOUSE]);
        State.Update_timeBar(1);
        State.Update_timeBar(1799);
        // One tick before the end the campaign still runs, and the guest has been announced just
        // once.
        Assert.Equal((1, 1), (Hub.eventNum_[AppData.EVENT_ADVERTISE_APPEARCHARA_CLUBHOUSE], State.Get_actingAdvertiseNum()));
        State.Update_timeBar(1);
        Assert.True(State.timeBarList_.IsEmpty() && Hub.advertiseList_.IsEmpty());
    }

    [Fact]
    public void The_next_campaign_for_the_club_house_knows_no_more_than_the_first()
    {
        State.On_gameFlag(UserData.GAMEFLAG_ADVERTISE_OK);
        var (shop, known) = (new Tenant(), Array.FindIndex(Hub.tenantData_, row => row.attributeParam_.Length > 0));
        shop.Init_param(known, [Map.CLUBHOUSE_ADDRESS[0][0], Map.CLUBHOUSE_ADDRESS[0][1]]);
        State.tenantList_.Add(shop);
        var features = Advertise.Generate_advertise(null).attributeList_.Size();
        // Generating twice must give the same number of features, so nothing may pile up between
        // calls. The check for more than zero keeps two empty campaigns from passing.
        Assert.Equal((true, features), (features > 0, Advertise.Generate_advertise(null).attributeList_.Size()));
    }

    [Fact]
    public void A_campaign_keeps_what_its_place_was_known_for()
    {
        Hub.courseList_.RemoveAllElements();
        var hole = Course.Generate_course();
        // Without the flag set on the next line, a hole yields no campaign.
        Assert.Null(Advertise.Generate_advertise(hole));
        hole.On_gameFlag(Course.GAMEFLAG_ADVERTISE_OK);
        hole.paramI_[Course.PARAMI_ATTRIBUTE_SCORE] = 450;
        hole.Set_courseName("Larks' Rest");
        // A campaign with id 6 is already listed, so the next one must get 7.
        Hub.advertiseList_.Add(new Advertise { paramI_ = [6, 0, 0, 0] });
        var campaign = Advertise.Generate_advertise(hole);
        Assert.Equal((7, 450, 3, "Larks' Rest"),
            (campaign.Get_objId(), campaign.Get_nickNameDataScore(), campaign.Get_nickNameDataLv(), campaign.paramS_[0]));
        State.Regist_timeBar(UserData.TIMEBAR_TYPE_ADVERTISE, campaign.Get_objId());
        // The hole has a campaign with a running time bar by now, and a further request gives
        // null.
        Assert.Null(Advertise.Generate_advertise(hole));

        using var record = new ByteArrayOutputStream();
        campaign.Serialize(record);
        var loaded = new Advertise();
        loaded.Deserialize(new ByteArrayInputStream(record.ToByteArray()));
        loaded.Deserialize_final();
        using var again = new ByteArrayOutputStream();
        loaded.Serialize(again);
        // Comparing the bytes of a second save covers whatever Serialize writes, without naming
        // the fields.
        Assert.Equal(record.ToByteArray(), again.ToByteArray());
        // Only bytes went through the stream, so the link to the hole had to be found again from
        // them.
        Assert.Equal(hole, loaded.course_);
    }

    [Fact]
    public void Fame_grows_with_the_points_of_a_feature()
    {
        // Halfway from 1000 to 2000 points lies 72.5 between 50 and 95; 72 is expected, so the
        // fraction is dropped.
        Assert.Equal([0, 5, 50, 72, 95], new[] { 0, 10, 1000, 1500, 2000 }.Select(Advertise.Convert_attributeValueToGenerationPopular));
        // Rank 1 starts at exactly 150, and 20000 points bring no more than the 6 already reached
        // at 1500.
        Assert.Equal([0, 1, 6, 6], new[] { 149, 150, 1500, 20000 }.Select(Advertise.Get_advertiseValueRank));
    }

    [Theory]
    [InlineData(3, 3, 12)]
    [InlineData(3, 4, 1)]
    public void A_hole_can_be_advertised_again_after_a_year_or_when_it_is_known_for_something_new(int known, int knownNow, int months)
    {
        Hub.courseList_.RemoveAllElements();
        var hole = Course.Generate_course();
        // Takes the flag away first. If it were still on, the loop would not run and the count
        // would stay 0.
        State.Set_advertiseOkFlag(hole, false, false);
        hole.Set_attributeId_month(known);
        // Sets what the hole is known for now against what was noted above: 3 and 3 wait twelve
        // months, 3 and 4 just one.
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
