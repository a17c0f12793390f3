/*
 * Checks the order in which a Course keeps the parties that join it, and the waiting places that
 * follow from it, with bare groups from MakeParty that carry just an id, a step and numbered
 * guests.
 */
namespace Larkmoor.Tests.Game;

public sealed class HoleQueueTest : IDisposable
{
    readonly HubStage stage = new();

    public void Dispose() => stage.Dispose();

    static Group MakeParty(int id, int step, int members = 2)
    {
        var party = new Group();
        (party.paramI_[Group.PARAMI_OBJID], party.paramI_[Group.PARAMI_STEP]) = (id, step);
        for (var i = 0; i < members; i++)
        {
            var guest = new Character2();
            guest.paramI_[Character2.PARAMI_OBJID] = id * 10 + i;
            party.memberList_.Add(guest);
        }
        return party;
    }

    /// <summary>Equal ones may change places: the order of play has always been this one.</summary>
    [Fact]
    public void Parties_that_are_further_play_first()
    {
        var hole = new Course();
        Group[] parties = [MakeParty(1, 1), MakeParty(2, 1), MakeParty(3, 3)];
        Array.ForEach(parties, hole.Join_course);
        // Party 1 joins a second time, yet the list below still has three entries.
        hole.Join_course(parties[0]);
        Assert.Equal([2, 1, 0], parties.Select(hole.Get_groupIndex));
        Assert.Equal([3, 2, 1], hole.groupList_.Select(party => party.Get_objId()));
    }

    [Fact]
    public void Guests_queue_in_the_order_of_their_parties()
    {
        var hole = new Course();
        Group[] parties = [MakeParty(1, 3), MakeParty(2, Group.STEP_GOLF_005_ORDER, 3), MakeParty(4, Group.STEP_GOLF_005_ORDER)];
        Array.ForEach(parties, hole.Join_course);
        Assert.Equal([0, 0, 1], parties.Select(hole.Get_orderIndex));
        // The three guests of party 2 stand before party 4, so its guest at index 1 gets 3 + 1 =
        // 4. Party 1, at step 3, is not counted: the total is 3 + 2.
        Assert.Equal(4, hole.Get_orderIndexAll(parties[2].memberList_.Get(1), Character2.WAITPOS_START));
        Assert.Equal(5, hole.Get_orderMemberNum());
    }
}
