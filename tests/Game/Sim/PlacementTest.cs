/*
 * Builds, moves and removes facilities on a small test meadow and looks at tiles, shops and
 * messages afterwards. The building tools are static methods of TenantData, and the kind,
 * rotation, mode and help message of the player's current tool are static fields there. A test
 * therefore sets the kind before it changes the mode, and the tool has to be put back at the end.
 * A kind is an index into the hub's tenant table, found by its properties and not by a fixed
 * number. Rows of tiles take two calls: one for the first tile, one for the last.
 */
namespace Larkmoor.Tests.Game;

public sealed class PlacementTest : IDisposable
{
    readonly Meadow meadow = new();

    AppData Hub => meadow.Hub;
    UserData Player => meadow.Player;

    public void Dispose()
    {
        // These fields are static and would carry the chosen tool into the next test.
        TenantData.tenantBuildId = -1;
        TenantData.ChangeTBMode(TenantData.TBMODE_B_TENANT);
        meadow.Dispose();
    }

    /// <summary>
    /// Gives the row's index, which the building calls take as the kind, or -1 when no row matches.
    /// </summary>
    int Find(Predicate<TenantData> match) => Array.FindIndex(Hub.tenantData_, match);

    int FindShop(int pattern) => Find(row => row.type_ == TenantData.TYPE_TENANT && row.role_ == TenantData.ROLE_TENANT
        && row.mapchipPattern_ == pattern && row.Check(TenantData.FLAG_TENANT_GOODS));

    [Fact]
    public void A_drag_covers_the_same_tiles_from_both_ends()
    {
        var fairway = Find(row => row.IsSpProc(TenantData.SPPROCTYPE_FAIRWAY));
        // From 3 to 5 and from 7 to 9 are three tiles each way, hence the nine below. The tiles
        // are gathered in the order of the map, so the direction of the drag can't alter the text.
        Assert.Equal(Drag((5, 9), (3, 7)), Drag((3, 7), (5, 9)));

        string Drag((int X, int Y) from, (int X, int Y) to)
        {
            TenantData.BuildRoadFirstSelect(meadow[from.X, from.Y].address_);
            Assert.Equal(9, TenantData.Build_road(meadow[to.X, to.Y].address_, fairway, true, false));
            var tiles = Hub.mapchip_.SelectMany(row => row).Where(tile => tile.Is_fairWay()).Select(tile => $"{tile.address_[0]},{tile.address_[1]}").ToArray();
            // Removal works on a layer, so it is told the one on which the fairway's tiles lie.
            TenantData.DestructRoadFirstSelect(meadow[from.X, from.Y].address_, Hub.mapchipData_[Hub.tenantData_[fairway].mapchipDataId_[0]].layerId_);
            TenantData.ChangeTBMode(TenantData.TBMODE_D_ROAD2);
            Assert.Equal(9, TenantData.Get_dragMapchipList(meadow[to.X, to.Y].address_).Size());
            // Clears the nine tiles again; otherwise the second drag would meet the fairway of the
            // first.
            Assert.Equal(9, TenantData.Destruct_road(meadow[to.X, to.Y].address_, true));
            return string.Join(' ', tiles);
        }
    }

    [Fact]
    public void Each_further_facility_of_a_kind_brings_half_the_popularity_until_the_month_is_over()
    {
        // The kind needs a building phase, because its popularity is counted only when that phase
        // is over.
        var shop = Find(row => row.type_ == TenantData.TYPE_TENANT && row.mapchipPattern_ == TenantData.MAPCHIPPATTERN_1_1 && row.Check(TenantData.FLAG_BUILDANIME));
        var gains = new List<int>();
        for (var i = 0; i < 4; i++)
        {
            // The month ends before the fourth is built, so that one brings the full 20 again
            // after 20, 10 and 5.
            if (i == 3)
                TenantData.UpdateTownPopular();
            var tenant = TenantData.Build(meadow[2 * i, 2].address_, shop, 0, true, true);
            Assert.Equal((Tenant.STATE_BUILD, 0), (tenant.state_, tenant.build_townPopular));
            // One update for each unit of building time; the last one must turn the site into a
            // working shop.
            for (var ticks = Hub.tenantData_[shop].buildTime_; ticks > 0; ticks--)
                tenant.Update();
            Assert.Equal(Tenant.STATE_NORMAL, tenant.state_);
            gains.Add(tenant.build_townPopular);
        }
        Assert.Equal([20, 10, 5, 20], gains);
    }

    [Fact]
    public void A_neighbour_helps_a_shop_once_however_large_it_is()
    {
        var (shopKind, giverKind) = (FindShop(TenantData.MAPCHIPPATTERN_2_2), Find(row => row.Is_distribute_aroundBonus() && row.mapchipPattern_ == TenantData.MAPCHIPPATTERN_1_1));
        var (param, gain) = (Hub.tenantData_[giverKind].effectAroundTenantType_[0], Hub.tenantData_[giverKind].effectAroundTenantValue_[0]);
        var shop = TenantData.Build(meadow[5, 5].address_, shopKind, 0, true, true);
        // Empties the list of what building the shop itself may have put there, so that the single
        // entry below comes from the neighbour.
        shop.tenantFukidashi.RemoveAllElements();
        var giver = TenantData.Build(meadow[6, 5].address_, giverKind, 0, true, true);
        // The gain must arrive once, though a shop of two by two tiles could meet its neighbour on
        // more than one.
        Assert.Equal(gain, shop.bonusValue_[param]);
        Assert.Equal([giverKind, giver.tenantUId_], Assert.Single(shop.tenantBonusList_));
        Assert.Equal(Tenant.TF_TYPE_UP_PRICE + param, Assert.Single(shop.tenantFukidashi)[0]);
        TenantData.Destruct_tenant(giver.baseAddress_, true);
        // Removing the neighbour takes its bonus back to 0 and adds no further entry to the list.
        Assert.Equal((0, 1), (shop.bonusValue_[param], shop.tenantFukidashi.Size()));
    }

    [Fact]
    public void A_facility_that_moves_stays_what_it_was()
    {
        var kind = FindShop(TenantData.MAPCHIPPATTERN_1_2);
        // An earlier shop of the same kind gives the moved one the number 1. If moving handed out
        // new numbers or lost the old, the check below could tell.
        TenantData.Build(meadow[1, 1].address_, kind, 0, true, true);
        var shop = TenantData.Build(meadow[5, 5].address_, kind, 0, true, true);
        shop.Set_lv(3);
        shop.Set_stock(2);
        var guest = Character2.Generate_guest(1);
        shop.tenantUserList_.Add(guest);
        // Hides the guest, as one who is inside the shop. After the move he must be visible again.
        guest.On_gameFlag(Character2.GAMEFLAG_NOTDISP);
        var id = shop.Get_objId();

        shop.Set_rotate(1);
        // The order matters: the first part gets the shop while it still stands, then it is
        // removed and built anew, and the second part gets the new object. In this way id, level
        // and stock pass from one to the other.
        TenantData.ProcMoveTenant1(shop);
        TenantData.Destruct_tenant(meadow[5, 5].address_, false);
        var moved = TenantData.Build(meadow[8, 3].address_, kind, 1, true, true);
        TenantData.ProcMoveTenant2(moved);

        Assert.Equal((id, 1, 3, 2, 1), (moved.Get_objId(), moved.tenantUId_, moved.Get_lv(), moved.Get_stock(), moved.Get_rotate()));
        // The old tile is free. Turned by 1, the shop covers two tiles side by side, and both must
        // point to the new object.
        Assert.Equal((null, moved, moved), (meadow[5, 5].tenant_, meadow[8, 3].tenant_, meadow[9, 3].tenant_));
        Assert.False(guest.Check_gameFlag(Character2.GAMEFLAG_NOTDISP));
        // Still two of the kind: the move neither left the old one in the list nor added a third.
        Assert.Equal(2, Player.tenantList_.Count(tenant => tenant.tenantDataId_ == kind));
    }

    [Fact]
    public void Every_tile_of_a_facility_must_be_free()
    {
        TenantData.tenantBuildId = Find(row => row.IsSpProc(TenantData.SPPROCTYPE_DATA_TENANT_MOUNTAIN));
        TenantData.ChangeTBMode(TenantData.TBMODE_B_TENANT);
        Assert.True(CanBuild());
        // Not the tile that is asked about but the one beside it, which the mountain covers too.
        var neighbour = meadow[4, 5];
        meadow.Lay(neighbour, 'o');
        Assert.False(CanBuild());
        Assert.Equal("建設物があります", TenantData.tbmode_helpMsg);
        neighbour.Destruct_tenant(false);
        Assert.True(CanBuild());
        TenantData.tenantBuildId = -1;

        // This check takes positions on the whole map, so the meadow's corner is added to its own
        // 5, 5.
        bool CanBuild() => Hub.frmGame_.Ch_buildAll(Meadow.Left + 5, Meadow.Bottom + 5, TenantData.tenantBuildMode, TenantData.Get_buildTenantData(), true);
    }

    [Fact]
    public void A_bridge_goes_straight_on()
    {
        meadow.Draw("wwwwww", "wwwwww", "wwwwww");
        meadow.Refresh();
        (TenantData.tenantBuildId, TenantData.tenantBuildRotate) = (Find(row => row.type_ == TenantData.TYPE_BRIDGE), 1);
        TenantData.ChangeTBMode(TenantData.TBMODE_B_TENANT2);
        TenantData.BuildRoadFirstSelect(meadow[1, 1].address_);
        var tiles = TenantData.Get_dragMapchipList(meadow[4, 2].address_);
        // The drag slants from 1, 1 to 4, 2, but a bridge can't bend. It keeps to the row where it
        // began and covers the columns 1 to 4.
        Assert.Equal((4, true), (tiles.Size(), tiles.All(tile => tile.address_[1] == meadow[0, 1].address_[1])));
        (TenantData.tenantBuildId, TenantData.tenantBuildRotate) = (-1, 0);
    }

    [Fact]
    public void A_message_gives_way_to_the_question_of_the_mode()
    {
        TenantData.ChangeTBMode(TenantData.TBMODE_M_TENANT1);
        TenantData.SetHelpMsg(TenantData.TBMODE_HELPMSG_EXISTTENANT);
        // A message stays for 19 updates, and the twentieth brings back the question of the mode.
        for (var i = 0; i < 19; i++)
            TenantData.UpdateHelpMsg();
        Assert.Equal("建設物があります", TenantData.tbmode_helpMsg);
        TenantData.UpdateHelpMsg();
        Assert.Equal("どれを移動しますか", TenantData.tbmode_helpMsg);
    }

    [Fact]
    public void Trees_are_planted_from_one_tile_to_another_and_shops_stand_on_one()
    {
        Assert.Equal("どこから設置しますか", GetQuestion(Find(row => row.IsLaidInRows)));
        Assert.Equal("どこに建てますか", GetQuestion(FindShop(TenantData.MAPCHIPPATTERN_1_1)));

        static string GetQuestion(int row)
        {
            // The kind is set first because the question is chosen when the mode changes: rows ask
            // where to begin, a single shop asks where to stand.
            TenantData.tenantBuildId = row;
            TenantData.ChangeTBMode(TenantData.TBMODE_B_TENANT);
            return TenantData.tbmode_helpMsg;
        }
    }
}
