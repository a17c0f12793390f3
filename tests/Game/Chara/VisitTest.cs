/*
 * Follows guests through a shop, a table, a bench and a queue, and checks how long it takes, where
 * they stand and what is booked. Build places a tenant, SendParty puts a new party on a tile, and
 * a command sends its guests off. UserData.Update then runs tick by tick, mostly through
 * TickUntil, until the state that a test waits for appears.
 */
namespace Larkmoor.Tests.Game;

/// <summary>Guests in the club house of a new game, which is empty but for what a test builds.</summary>
public sealed class VisitTest : IDisposable
{
    readonly HubStage stage = new();

    AppData Hub => stage.Hub;
    static UserData State => UserData.GetInstance();

    public VisitTest()
    {
        stage.StartGame();
        State.Set_appearCnt_chara(int.MaxValue);
    }

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// A tenant is asked for by its properties: the index of the first row that matches is built.
    /// FindIndex gives -1 when no row does.
    /// </summary>
    Tenant Build(Predicate<TenantData> match, int x, int y, int rotate = 0) =>
        TenantData.Build([x, y], Array.FindIndex(Hub.tenantData_, match), rotate, true, false);

    Group SendParty(int size, int x, int y)
    {
        var guests = new Vector<Character2>();
        for (; size > 0; size--)
        {
            var guest = Character2.Generate_guest(0);
            State.SetInitPosData([x, y], guest);
            guests.Add(guest);
        }
        return Group.Generate_group(guests);
    }

    /// <summary>
    /// Returns how many updates it took, 0 if the condition holds from the start, so that tests can
    /// check durations as well.
    /// </summary>
    static int TickUntil(Func<bool> isReached)
    {
        var ticks = 0;
        for (; !isReached(); ticks++)
        {
            Assert.True(ticks < 3000, "It never happens.");
            State.Update();
        }
        return ticks;
    }

    [Fact]
    public void Buying_one_thing_takes_116_ticks_and_every_book_knows_of_it()
    {
        var shop = Build(row => row.Check(TenantData.FLAG_TENANT_GOODS), 24, 11);
        shop.Set_stock(1);
        // Price and money are read before the guest sets out, as the purchase changes the money.
        var (price, money) = (shop.Get_param(Tenant.TENANTPARAM_USEINCOME, true), Hub.save_.lngs[AppData.SAVEL_MONEY]);
        SendParty(1, 22, 12).Get_leader().Add_commandGoTenant(Character2.GOTYPE_FREE);
        TickUntil(() => shop.paramI_[Tenant.PARAMI_TENANTUSE_STATE] != 0);
        // The tick in which the shop came into use was the last of the wait above. It belongs to
        // the purchase, hence the 1 added to the 115 that follow.
        Assert.Equal(116, 1 + TickUntil(() => shop.tenantUserList_.IsEmpty()));
        Assert.Equal((0, price, money + price), (shop.Get_stock(), shop.Get_record(), Hub.save_.lngs[AppData.SAVEL_MONEY]));
    }

    [Fact]
    public void Four_friends_share_a_table_face_to_face()
    {
        Build(row => row.IsSpProc(TenantData.SPPROCTYPE_DATA_TENANT_TABLE4), 25, 11);
        var party = SendParty(4, 22, 12);
        State.Update_existTable();
        // The leader brings an item along, and the last check expects that he no longer has it.
        party.Get_leader().Set_haveItemDataId(0);
        party.Get_leader().Add_commandGoTenant(Character2.GOTYPE_FREE);
        // Only the leader is sent to the table; the others get there by following him.
        for (var i = 1; i < 4; i++)
            party.memberList_.Get(i).Add_commandFollow(false);
        TickUntil(() => party.memberList_.All(guest => guest.Is_seb(Character2.SEB_H_SITEAT)));
        // Guests who have been in the resort for so long are looked after in every tick.
        foreach (var guest in party.memberList_)
            guest.paramI_[Character2.PARAMI_STEPCNT] = 10_000;
        Assert.Equal(4, party.memberList_.Select(guest => (guest.pos_.x_, guest.pos_.z_)).Distinct().Count());
        // Who sits on which side does not matter, so the directions are sorted. 0 and 2 are
        // opposite, with two guests each.
        Assert.Equal([0, 0, 2, 2], party.memberList_.Select(guest => guest.Get_direct()).Order());
        // The visit is over when the leader is off to another tenant and the rest follow him
        // again.
        TickUntil(() => party.memberList_.All(guest => guest.Get_state() == Character2.STATE_GOTENANT || guest.Is_nowScript(Character2.SCR_FOLLOW)));
        Assert.False(party.Get_leader().Is_haveItem());
    }

    [Fact]
    public void Two_who_came_alone_meet_talk_and_part()
    {
        // The bench comes with the new game, so nothing is built here.
        var bench = State.tenantList_.First(tenant => tenant.Get_tenantData().Is_data_waitingPlace());
        // Two parties of one make them strangers to each other.
        var guests = new[] { SendParty(1, 22, 4).Get_leader(), SendParty(1, 22, 5).Get_leader() };
        foreach (var guest in guests)
            guest.Add_commandGoTenant(Character2.GOTYPE_FREE);
        TickUntil(() => bench.paramI_[Tenant.PARAMI_WAITPLACE_STATE] == Tenant.WAITPLACESTATE_TALK);
        // Directions that differ by 2 are opposite, so the two face each other.
        Assert.Equal(2, Math.Abs(guests[0].Get_direct() - guests[1].Get_direct()));
        // Counted from the tick in which the talk was first seen to the one that leaves the bench
        // without a state.
        Assert.Equal(100, TickUntil(() => bench.paramI_[Tenant.PARAMI_WAITPLACE_STATE] == Tenant.WAITPLACESTATE_NONE));
        TickUntil(() => guests.All(guest => guest.Get_state() != Character2.STATE_TENANT_USE));
    }

    [Fact]
    public void A_long_queue_loses_guests()
    {
        var shop = Build(row => row.Check(TenantData.FLAG_TENANT_GOODS), 24, 11);
        // Eight parties of one want the same shop at once, more than ever stand in its queue.
        for (var i = 0; i < 8; i++)
            SendParty(1, 24, 12).Get_leader().Add_commandGoTenant(Character2.GOTYPE_FREE);
        var longest = 0;
        for (var tick = 0; tick < 100; tick++)
        {
            State.Update();
            // The length is taken after each update, since the queue is already shorter at the
            // end: its peak is 5, and between 1 and 4 guests are left after 100 ticks.
            longest = Math.Max(longest, shop.orderPlayerList_.Size());
        }
        Assert.Equal(5, longest);
        Assert.InRange(shop.orderPlayerList_.Size(), 1, 4);
    }
}
