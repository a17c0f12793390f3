/*
 * Checks what one UserData.Update does to the guests, parties and map of a started game, and how
 * parties are formed, merged and cleaned up after loading. Most tests build parties with
 * MakeParty, change flags or counters by hand, run Update and then read the lists of the Hub.
 * Update brings new guests when the arrival counter allows it, so tests that count guests or
 * memory set that counter high first.
 */
namespace Larkmoor.Tests.Game.Sim;

public sealed class WorldTickTest : IDisposable
{
    readonly HubStage stage = new();
    AppData Hub => stage.Hub;
    static UserData State => UserData.GetInstance();

    public WorldTickTest() => stage.StartGame();
    public void Dispose() => stage.Dispose();

    /// <summary>
    /// From these numbers a month has 1600 steps, or four weeks.
    /// </summary>
    [Fact]
    public void A_week_takes_400_steps_and_a_year_19200() =>
        Assert.Equal((400, 19200), (AppData.WEEK_VALUE / AppData.FRAME_TIME, 12 * AppData.MONTH_FRAME));

    [Fact]
    public void A_tile_of_two_holes_belongs_to_the_first_in_the_list()
    {
        var tile = Hub.map_.Get_mapchip(5, 5);
        // The lower number comes second on purpose: a rule that took the lowest number or the last
        // hole in the list would give 3.
        foreach (var number in new[] { 7, 3 })
        {
            var hole = new Course();
            hole.Set_objId(number);
            hole.mapchipList_.Add(tile);
            Hub.courseList_.Add(hole);
        }
        State.Update();
        Assert.Equal(7, tile.belongCourseObjId_);
    }

    [Fact]
    public void Nobody_follows_a_guest_who_has_left()
    {
        var party = MakeParty(3);
        party.Get_leader().On_gameFlag(Character2.GAMEFLAG_OBJ_DELETE);
        // Read before Update, which takes the leader out and moves this member up to index 0.
        var next = party.memberList_.Get(1);
        State.Set_appearCnt_chara(1000);
        State.Update();
        Assert.Equal((2, next), (party.Get_memberNum(), party.Get_leader()));
        Assert.Equal(2, Hub.guestList_.Size());

        // The flag only marks a guest. Update does the removal, so the list does not change under
        // this loop, and the emptied party goes along with its guests.
        foreach (var member in party.memberList_)
            member.On_gameFlag(Character2.GAMEFLAG_OBJ_DELETE);
        State.Update();
        Assert.True(Hub.guestList_.IsEmpty() && Hub.groupList_.IsEmpty());
    }

    [Fact]
    public void Nobody_gets_lost_when_parties_merge_and_part()
    {
        // With this switch on, merging and parting write a log of their own check into paramS_,
        // which is read below. The switch is static, so it must be turned off even when an
        // assertion fails.
        cfg.MyConfig.DEBUG_CHECK_GROUP_METHOD = true;
        try
        {
            var party = MakeParty(2);
            Group.Merge_group(party, MakeParty(3));
            Assert.Equal(5, party.Get_memberNum());
            Assert.Equal(5, Group.TakeApart_group_human(party).Size());
        }
        finally
        {
            cfg.MyConfig.DEBUG_CHECK_GROUP_METHOD = false;
        }
        foreach (var log in (int[])[UserData.PARAMS_TEST_MERGE_GROUP_LOG, UserData.PARAMS_TEST_TAKEAPART_GROUP_HUMAN_LOG])
            Assert.EndsWith("結果=○\n\n", State.paramS_[log]);
    }

    [Fact]
    public void A_party_that_was_leaving_is_gone_when_the_game_is_loaded()
    {
        var (leaving, staying) = (MakeParty(2), MakeParty(2));
        var leader = leaving.Get_leader();
        // Only the leader is placed at the entrance and flagged as going home, yet the whole party
        // must vanish from both lists.
        State.SetInitPosData(Hub.map_.appearPoint_[0], leader);
        leader.flag_ |= Character2.FLG_GOHOME;
        State.Deserialize_final();
        Assert.Equal(staying, Assert.Single(Hub.groupList_));
        Assert.Equal(staying.memberList_, Hub.guestList_);
    }

    [Fact]
    public void A_new_game_does_not_show_guests_of_the_last_one()
    {
        var late = Hub.characterData_.First(guest => guest.state_ == CharacterData.STATE_UNFINDED);
        late.state_ = CharacterData.STATE_FINDED;
        // Shows that the changed state does put the guest on the list; without this the last
        // assertion would prove nothing.
        Assert.Contains(late, State.Get_randomCharacterDataList());
        stage.StartGame();
        Assert.DoesNotContain(late, State.Get_randomCharacterDataList());
    }

    /// <summary>
    /// Generating guests and a group also enters them in the lists of the Hub. The first guest made
    /// leads the party.
    /// </summary>
    Group MakeParty(int size)
    {
        var guests = new java.util.Vector<Character2>();
        for (; size > 0; size--)
            guests.Add(Character2.Generate_guest(0));
        return Group.Generate_group(guests);
    }

    [Fact]
    public void Without_a_playable_hole_few_guests_come()
    {
        Hub.courseList_.RemoveAllElements();
        State.Update();
        Assert.Single(Hub.groupList_);
        var most = 0;
        for (var tick = 0; tick < 2000; tick++)
        {
            State.Update();
            most = Math.Max(most, Hub.guestList_.Size());
        }
        Assert.InRange(most, 1, 5);
        Assert.InRange(State.Get_appearCnt_chara(), 1, 249);
    }

    [Fact]
    public void A_quiet_tick_leaves_no_garbage()
    {
        // Keeps arrivals out of the measured tick, since a new party would allocate. The first
        // Update does the work that is left over from the start.
        State.Set_appearCnt_chara(int.MaxValue);
        State.Update();
        Assert.Equal(0, Garbage.Of(State.Update));
    }
}
