/*
 * Walks through the screens on which an advertising campaign is begun: the action menu, the list
 * of places, the posters and the question that confirms. OpenPlaces prepares the state and opens
 * the list, and ReadTalks clears away the conversations that come up between the screens. The
 * tests then go on by keys or mouse and check the hearts, the running campaigns and which screen
 * is on top at the end.
 */
using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.SmallScreens;

public sealed class CampaignScreensTest : ResortTest
{
    /// <summary>From the menu. The club house comes first, then the only hole.</summary>
    void OpenPlaces(int hearts)
    {
        // Menu entry, posters and hearts are set before the menu is pushed, so that it opens with
        // them. Return then takes the entry under the cursor.
        State.On_menuOpenFlag(UserData.MENUOPENID_10_ADVERTISE, false);
        State.Init_advertiseOk();
        State.Set_researchPoint(UserData.RESEARCHP_SATISFY, hearts);
        GameStage.Forms.Push(new SubForm(SubForm.TYPE_ACTION_MENU));
        resort.Game.Frames(4).Press(Key.Return);
        ReadTalks();
    }

    void ReadTalks()
    {
        // At most 20 presses, so a conversation that does not close makes the test fail later
        // instead of running for ever.
        for (var i = 0; i < 20 && SubForm.Is_topSubForm(SubForm.TYPE_TALK); i++)
            resort.Game.Frames(10).Press(Key.Return);
    }

    /// <summary>The first tap chooses a row, the second confirms it.</summary>
    void TapTwice(Device device, int row) =>
        resort.Game.Tap(device, GameView.ID_SLIST, GameView.VALUE_SELECT + row).Tap(device, GameView.ID_SLIST, GameView.VALUE_SELECT + row);

    void TapPoster(Device device, int cell) => resort.Game.Tap(device, GameView.ID_SLIST_4LINE, GameView.VALUE_SELECT + cell);

    [Fact]
    public void Every_poster_takes_the_taps_on_its_picture()
    {
        // No hearts are needed to look at the posters, only to begin a campaign.
        OpenPlaces(0);
        resort.Game.Press(Key.Return);
        ReadTalks();
        for (var cell = 0; cell < 8; cell++)
        {
            var area = Hands.Find(GameView.ID_SLIST_4LINE, GameView.VALUE_SELECT + cell)!;
            // The area that takes taps begins on the screen and no further right than the picture,
            // and reaches at least 45 to the right and 54 down from the picture's corner.
            Assert.InRange(area.x, 0, area.paintX);
            Assert.InRange(area.x + area.width, area.paintX + 45, int.MaxValue);
            Assert.InRange(area.y + area.height, area.paintY + 54, int.MaxValue);
        }
    }

    [Theory]
    [InlineData(Device.Keys)]
    [InlineData(Device.Mouse)]
    public void A_campaign_costs_its_hearts_once_and_closes_all_its_screens(Device device)
    {
        var (hole, cost) = (Hub.courseList_.Get(0), Hub.advertiseData_[0].cost_);
        // Exactly the price of one campaign, so a balance of 0 at the end shows that it was paid
        // in full.
        OpenPlaces(cost);
        // Row 0 is the club house. One step down, or row 1 for the mouse, is the hole.
        if (device == Device.Keys)
            resort.Game.Press(Key.Down, Key.Return);
        else
            TapTwice(device, 1);
        ReadTalks();
        // With keys, one Return takes the poster and one confirms. With the mouse the poster needs
        // two taps, and the question a third on its first answer.
        if (device == Device.Keys)
            resort.Game.Press(Key.Return, Key.Return);
        else
        {
            TapPoster(device, 0);
            TapPoster(device, 0);
            resort.Game.Tap(device, GameView.ID_DLGSEL, GameView.VALUE_SELECT);
        }
        ReadTalks();
        resort.Game.Frames(4);

        // The resort's own screen on top means that the menu, the list and the posters have all
        // closed.
        Assert.Same(ResortStage.Screen, GameStage.Forms.GetTopForm());
        Assert.Equal(0, State.Get_researchPoint(UserData.RESEARCHP_SATISFY));
        Assert.Equal((1, true), (State.Get_actingAdvertiseNum(), State.IsExist_actingAdvertise(hole)));
        Assert.Equal(1, Hub.advertiseList_.Size());
        // A hole that already has a campaign running gets no second one.
        Assert.Null(Advertise.Generate_advertise(hole));
    }

    [Fact]
    public void Without_the_hearts_nothing_begins()
    {
        // One heart short, the closest case that must be refused.
        OpenPlaces(Hub.advertiseData_[0].cost_ - 1);
        resort.Game.Press(Key.Return);
        ReadTalks();
        resort.Game.Press(Key.Return);
        // The event shows that the player was told why, and that the press did not just go
        // unnoticed.
        Assert.True(Hub.CheckAlreadyEvent(AppData.EVENT_NONE_TOWNPOINT));
        ReadTalks();
        // After a refusal the screens stay open, so they are left by hand, and the hearts must be
        // untouched.
        resort.Game.Press(Key.Escape, Key.Escape);
        Assert.Same(ResortStage.Screen, GameStage.Forms.GetTopForm());
        Assert.Equal((Hub.advertiseData_[0].cost_ - 1, 0, 0), (State.Get_researchPoint(UserData.RESEARCHP_SATISFY), State.Get_actingAdvertiseNum(), Hub.advertiseList_.Size()));
    }
}
