/*
 * Follows a player from the advert strip at the bottom of the screen through the shop to a game
 * without adverts, and on through the next start. A ScriptedStore answers in place of the
 * platform's store, and the clock is moved by hand, so banners change when ShowNext says so. The
 * store and the advert setting are static, so the order of the steps matters.
 */
using Larkmoor.Tests.Game.Forms;
using system.billing;
using system.billing.ui;
using system.form;

namespace Larkmoor.Tests.Game.Store;

public sealed class BannerTest : IDisposable
{
    const int Friend = 0, AdOff = 1, BannerTime = 20_000;

    readonly GameStage game = new();
    readonly IPlatformStore previous = StoreBase.platform_;

    public void Dispose()
    {
        StoreBase.platform_ = previous;
        game.Dispose();
    }

    /// <summary>The number of the banner that can be tapped now.</summary>
    static int Shown => GameBanner.GetInstance().GetComponentId(0).value;

    /// <summary>
    /// One more than the banner's time makes it run out, and the frames after it let the next one
    /// take its place.
    /// </summary>
    int ShowNext()
    {
        ((HandClock)Machine.Clock).Advance(BannerTime + 1);
        game.Frames(2);
        return Shown;
    }

    [Fact]
    public void A_tap_on_the_strip_leads_to_a_screen_without_adverts()
    {
        StoreBase.platform_ = new ScriptedStore();
        (game.Window.Width, game.Window.Height) = (720, 1280);
        game.ToTitle();
        Config.ADMOB_ENABLE = true;
        // An earlier test may have looked for a banner a moment ago, by the clock of this one.
        game.Until(() => GameBanner.GetInstance().GetComponentId(0) != null);
        var banners = new List<int> { Shown };
        for (var i = 0; i < 40; i++)
            banners.Add(ShowNext());
        Assert.Equal(Friend, banners[0]);
        // On the title screen the offer to remove adverts does not come up in 40 changes. It is
        // looked for only once the resort is open.
        Assert.DoesNotContain(AdOff, banners);
        // Pairs each banner with its successor, so no banner may follow itself.
        Assert.All(banners.Zip(banners.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));

        GameStage.Hub.NewGame(0, "Larkmoor", true, 0);
        GameStage.Forms.ChangeCurrentForm(GameStage.Hub.frmGame_, false);
        game.ToResort().Until(() => ShowNext() == AdOff);
        // Half the width of 720 and 40 above the lower edge of 1280, which is on the strip.
        game.Tap(Device.Mouse, 360f, 1240f);
        // The item screen can be on top before it has anything to choose, so its components are
        // awaited as well.
        game.Until(() => IsOnTop(BillingForm.TYPE_BILLING_ITEM) && GameView.GetInstance().GetComponentLength() > 0).Frames(20).Press(Key.Return);
        // Return is pressed only after the frames in which the item arrives have passed.
        game.Until(() => IsOnTop(BillingForm.TYPE_RECEIVED_MARKET)).Frames(BillingForm.MAKET_ITEM_GET_END_FRAME + 5).Press(Key.Return);

        Assert.Equal(SubForm.TYPE_EVENT_MESSAGE, Assert.IsType<SubForm>(GameStage.Forms.GetTopForm()).type_);
        Assert.True(MyBilling.GetInstance().GetItem(MyBilling.ITEM_AD_OFF).CheckProvision(false));
        // The purchase is used up and waits for nothing more, so it can not be granted a second
        // time.
        Assert.Empty(MyBilling.GetInstance().applyTaskList_);
        game.Frames(2);
        Assert.False(GameBanner.GetInstance().Visible());

        // The next start, with adverts in its settings.
        Config.ADMOB_ENABLE = true;
        // Going back to the boot screen starts the game anew. The owned item must switch the
        // adverts off although the setting has just allowed them.
        GameStage.Forms.ChangeCurrentForm(GameStage.Hub.frmBoot_, false);
        game.ToTitle();
        Assert.False(Config.ADMOB_ENABLE);
    }

    static bool IsOnTop(int type) => GameStage.Forms.GetTopForm() is BillingForm form && form.type_ == type;
}
