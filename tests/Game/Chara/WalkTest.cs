/*
 * Moves guests by calling their Update directly, without the rest of the game, and checks walking,
 * command scripts, routes, prices for parties and the size of a save. MakeParty refills the list
 * of guests, and Tick updates only those in it, so a party must be made before any ticks run.
 * Commands are added to a guest's script beforehand and run in order as he is updated.
 */
using java.io;
using vanto.nexa.m3d4.util3d;

namespace Larkmoor.Tests.Game;

public sealed class WalkTest : IDisposable
{
    readonly Meadow meadow = new();
    readonly Vector<Character2> guests = new();

    public void Dispose() => meadow.Dispose();

    Group MakeParty(int size, int x = 12, int y = 8)
    {
        // A new party replaces the old one in the list, whose guests Tick then no longer moves.
        guests.RemoveAllElements();
        for (; size > 0; size--)
        {
            var guest = Character2.Generate_guest(0);
            meadow.Player.SetInitPosData(meadow[x, y].address_, guest);
            guests.Add(guest);
        }
        return Group.Generate_group(guests);
    }

    void Tick(int ticks)
    {
        for (; ticks > 0; ticks--)
        {
            // The last guest goes first, so a follower acts on where his leader stood at the end
            // of the tick before.
            for (var i = guests.Size() - 1; i >= 0; i--)
                guests.Get(i).Update();
        }
    }

    [Fact]
    public void A_tile_takes_fifteen_ticks_and_others_follow_an_arms_length_behind()
    {
        MakeParty(2);
        var (leader, follower) = (guests.Get(0), guests.Get(1));
        var start = new Vector3D(leader.pos_);
        leader.Add_commandMoveGoalPos((int)start.x_ + 700, (int)start.z_, 500, true);
        // The long wait keeps the leader standing at his goal for the rest of the test.
        leader.Add_commandWait(1000, 1);
        follower.Add_commandFollow(false);
        Tick(14);
        // Fourteen steps of 6.7 make 93.8 units, just short of a tile of 100; the fifteenth makes
        // 100.5.
        Assert.Equal(14 * 6.7f, leader.pos_.x_ - start.x_, 0.01f);
        Tick(1);
        Assert.Equal(1, leader.address_[0] - (int)start.x_ / 100);
        // The leader needs about 105 ticks for 700 units, so after 300 in all both guests have
        // come to rest.
        Tick(285);
        Assert.Equal(start.x_ + 700, leader.pos_.x_, 4f);
        Assert.Equal(36.4f, leader.pos_.x_ - follower.pos_.x_, 0.1f);
    }

    [Fact]
    public void A_command_runs_in_the_tick_in_which_the_wait_before_it_ends()
    {
        MakeParty(1);
        var guest = guests.Get(0);
        guest.Add_commandWait(3, 1);
        guest.Add_commandChangeSeb(Character2.SEB_H_CHEER);
        // Another wait follows the change, so that the script is not empty when it is checked.
        guest.Add_commandWait(9, 1);
        Tick(2);
        Assert.Equal(Character2.SEB_H_WALK, guest.Get_seb());
        // The third tick ends the wait and changes the animation as well. If the next command
        // began a tick later, the guest would still be walking here.
        Tick(1);
        Assert.Equal(Character2.SEB_H_CHEER, guest.Get_seb());
    }

    /// <summary>Neither the goal nor the way exists any more when they are outside.</summary>
    [Fact]
    public void Guests_beyond_the_edge_come_back_before_they_do_anything_else()
    {
        MakeParty(1);
        var guest = guests.Get(0);
        (guest.address_[0], guest.address_[1]) = (-3, 7);
        guest.Add_commandWait(5, 1);
        guest.Set_moveToInMap();
        // The way back comes first, although the wait was added before it. Its x of 50 is the
        // middle of the first column, the closest to -3 that lies inside.
        Assert.Equal([Character2.SCR_MOVE_GOALPOS, 50, 650, 500, 0], guest.GetFirstScript());
    }

    [Fact]
    public void The_whole_party_goes_home_with_one_of_its_members()
    {
        var party = MakeParty(3);
        party.Start_playGolf(meadow.AddHole((1, 1), (5, 1)));
        // The second member goes home, not the leader, and still the whole party stops playing.
        guests.Get(1).GoHome();
        Assert.Empty(meadow.Hub.ballList_);
        Assert.Equal((Group.STATE_TENANT, 0), (party.Get_state(), party.course_.groupList_.Size()));
        Assert.All(guests, guest => Assert.Equal(Character2.STATE_GOHOME, guest.Get_state()));
        // The leader heads for the exit and the others follow him, whoever left first.
        Assert.Equal([Character2.SCR_GOTENANT, Character2.SCR_FOLLOW, Character2.SCR_FOLLOW], guests.Select(guest => guest.GetFirstScript()[0]));
    }

    [Fact]
    public void A_way_shrinks_to_its_corners()
    {
        MakeParty(1);
        var way = guests.Get(0).routeData_;
        foreach (var (x, y) in new[] { (1, 1), (2, 1), (3, 1), (4, 1), (4, 2), (4, 3), (5, 3) })
            way.Add([x, y]);
        guests.Get(0).SetRouteEndCompact(0);
        // Tiles within a straight stretch go, here (2, 1), (3, 1) and (4, 2). Both ends and the
        // turns at (4, 1) and (4, 3) stay.
        Assert.Equal(["1,1", "4,1", "4,3", "5,3"], way.Select(tile => string.Join(',', tile)));
    }

    /// <summary>
    /// From a base of 100, two pay 110 each and three pay 160 each.
    /// </summary>
    [Theory]
    [InlineData(1, 100)]
    [InlineData(2, 220)]
    [InlineData(3, 480)]
    public void A_party_pays_more_than_each_for_itself(int size, int price) => Assert.Equal(price, MakeParty(size).Get_leader().Proc_useTenantPriceBonus(100));

    /// <summary>
    /// A field added to Serialize or dropped from it changes this length.
    /// </summary>
    [Fact]
    public void A_new_guest_takes_602_bytes_of_a_save()
    {
        using var stream = new ByteArrayOutputStream();
        new Character2().Serialize(stream);
        Assert.Equal(602, stream.ToByteArray().Length);
    }
}
