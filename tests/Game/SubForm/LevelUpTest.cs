/*
 * Raises a shop's level from the map and follows its guests, stock and bonus points through it.
 * The constructor builds the shop, gives it enough guests and brings its tile into view, so the
 * first test can start with a tap on it. The other two push the level-up screen themselves, to see
 * what holding the key does and what many waiting guests lead to.
 */
using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.SmallScreens;

/// <summary>A shop has served three guests more than its next level needs.</summary>
public sealed class LevelUpTest : ResortTest
{
    /// <summary>
    /// Saved is a number of bonus points left from before, so that it shows whether old points are
    /// added to the new ones.
    /// </summary>
    const int X = 24, Y = 11, Saved = 2, Stock = 5;

    readonly Tenant shop;

    public LevelUpTest()
    {
        Array.Fill(ResortStage.Hub.eventNum_, 1);
        ResortStage.Player.Set_appearCnt_chara(int.MaxValue);
        shop = TenantData.Build([X, Y], Array.FindIndex(ResortStage.Hub.tenantData_, row => row.Check(TenantData.FLAG_TENANT_GOODS)), 0, true, false);
        // The level uses up what it needs and the 3 remain, too few for another one.
        shop.AddTenantUserNum(shop.GetNextLvUpNum() + 3);
        shop.Set_stock(Stock);
        shop.paramI_[Tenant.PARAMI_LVUP_BONUS] = Saved;
        ResortStage.Screen.ShowTile((X, Y));
        resort.Game.Frames(5);
    }

    [Theory]
    [InlineData(Device.Keys)]
    [InlineData(Device.Mouse)]
    public void A_tap_raises_the_level_once_and_points_that_nobody_spends_are_kept(Device device)
    {
        var stockMax = shop.Get_stockMax();
        // The first key shows the cursor.
        if (device == Device.Keys)
            resort.Game.Press(Key.Left, Key.Return);
        else
        {
            var (x, y) = ResortStage.GetTilePlace(X, Y);
            resort.Game.Tap(device, x, y);
        }
        Assert.Equal(SubForm.TYPE_TENANT_LVUP_ANIME_NEW, TopType);
        // The animation takes several confirmations; the loop stops as soon as the points can be
        // shared out.
        for (var i = 0; i < 40 && TopType == SubForm.TYPE_TENANT_LVUP_ANIME_NEW; i++)
            Do(Key.Return, GameView.ID_DLGCMD, 0);
        var grown = shop.Get_stockMax() - stockMax;
        // The three guests too many are carried over to the new level.
        Assert.Equal((SubForm.TYPE_TENANT_LVUP_BONUS, 2, 3, false), (TopType, shop.Get_lv(), shop.paramI_[Tenant.PARAMI_TENANTUSERNUM], shop.Is_lvUpOk()));
        // The stock grows by as much as its maximum does: the 5 are kept and the new room comes
        // filled.
        Assert.Equal(Stock + grown, shop.Get_stock());

        // OK means the button alone, which the finger doesn't point at yet.
        Do(Key.Return, GameView.ID_DLGCMD, 0);
        // One step right gives quality a point. On the next row two right and one left leave stock
        // with one, so two points are spent.
        Do(Key.Right, GameView.ID_KEYCLICK, GameView.KEYID_RIGHT);
        Do(Key.Down, GameView.ID_SLIST, GameView.VALUE_SELECT + 1);
        Do(Key.Right, GameView.ID_KEYCLICK, GameView.KEYID_RIGHT);
        Do(Key.Right, GameView.ID_KEYCLICK, GameView.KEYID_RIGHT);
        Do(Key.Left, GameView.ID_KEYCLICK, GameView.KEYID_LEFT);
        // The keys have to move down to the button first, while mouse and finger hit it directly.
        if (device == Device.Keys)
            resort.Game.Press(Key.Down);
        Do(Key.Return, GameView.ID_DLGSEL, GameView.VALUE_SELECT + 2);
        // Not all points are spent, so the game asks before it closes the screen.
        Assert.Equal(SubForm.TYPE_DIALOG, TopType);
        Do(Key.Return, GameView.ID_DLGSEL, GameView.VALUE_SELECT);

        var bonus = shop.bonusI_[Tenant.BONUSI_INDEX_LVUP];
        // Old and new points are added up, less the two that were spent, and the rest stays with
        // the shop.
        Assert.Equal((-1, 1, 1, Saved + shop.Get_lvUpBonusValue() - 2), (TopType, bonus[Tenant.TENANTPARAM_QUALITY], bonus[Tenant.TENANTPARAM_STOCK], shop.paramI_[Tenant.PARAMI_LVUP_BONUS]));
        // The point for stock also brings one more piece into the shop.
        Assert.Equal(Stock + grown + 1, shop.Get_stock());

        void Do(int key, int area, int value)
        {
            if (device == Device.Keys)
                resort.Game.Press(key);
            else
                resort.Game.Tap(device, area, value);
        }
    }

    [Fact]
    public void Whoever_holds_OK_comes_to_the_new_values_and_no_further()
    {
        var screen = new SubForm(SubForm.TYPE_TENANT_LVUP_ANIME_NEW) { tenant_ = shop, tenantData_ = shop.Get_tenantData() };
        GameStage.Forms.Push(screen);
        resort.Game.Frames(4);
        Machine.Input.SetKey(Key.Return, true);
        // The hold is far longer than the animation, yet it must stop at the page with the new
        // values and wait for a new press.
        resort.Game.Frames(100);
        Machine.Input.SetKey(Key.Return, false);
        Assert.Equal((SubForm.TYPE_TENANT_LVUP_ANIME_NEW, 1, 6), (TopType, screen.page_, screen.anime_[0]));
    }

    [Fact]
    public void Who_has_waited_for_long_is_offered_the_next_level_at_once()
    {
        shop.AddTenantUserNum(1000);
        GameStage.Forms.Push(new SubForm(SubForm.TYPE_TENANT_LVUP_ANIME_NEW) { tenant_ = shop, tenantData_ = shop.Get_tenantData() });
        resort.Game.Frames(4);
        // No key was pressed: the level rises as the screen opens. The 1000 guests cover the next
        // one too, but it is only offered, so the level is 2 and not 3.
        Assert.Equal((2, true), (shop.Get_lv(), shop.Is_lvUpOk()));
    }
}
