/*
 * Opens the screen types of SubForm.Types one after another in a single played resort, to see that
 * they can be left with a device and that their texts fit. OpenResort starts the game and waits
 * for the main form, and PlayedResort.MakeScreen gives a screen the data that it needs. Between
 * two types the main form has to be on top again, or the next screen would open over the last.
 * What a screen changes in the resort stays for the types after it. Failures are gathered and
 * reported together at the end.
 */
using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.SmallScreens;

public class EveryScreenTest
{
    [Theory]
    [InlineData("en", Device.Keys)]
    [InlineData("en", Device.Mouse)]
    [InlineData("ja", Device.Keys)]
    [InlineData("ja", Device.Finger)]
    public void Every_screen_opens_and_can_be_left(string language, Device device)
    {
        using var game = OpenResort(language);
        // Collects the types, so that one run names all that are stuck and not just the first.
        var stuck = new List<int>();
        foreach (var type in SubForm.Types)
        {
            // The first is only shown on the title, the second counts for a while. Both have their own tests.
            if (type is SubForm.TYPE_NEWGAME or SubForm.TYPE_CLEARPOINT2)
                continue;
            var screen = PlayedResort.MakeScreen(type);
            // Bonus points would have to be shared out first.
            if (type == SubForm.TYPE_TENANT_LVUP_BONUS)
                screen.tenant_ = UserData.GetInstance().tenantList_.First(tenant => tenant.Get_lvUpBonusValue() == 0);
            GameStage.Forms.Push(screen);
            game.Frames(14);
            // IsOpen looks through the whole stack, so screens that open on top of this one are
            // left too before it counts as closed. A hundred steps are the limit for both.
            for (var tries = 0; tries < 100 && IsOpen(screen); tries++)
                Leave(game, device);
            if (IsOpen(screen))
            {
                stuck.Add(type);
                // Throws out the screen that can't be left, so that the remaining types still
                // start from the main form.
                GameStage.Forms.ChangeCurrentForm(GameStage.Hub.frmGame_, false);
                game.Frames(10);
            }
        }
        Assert.Empty(stuck);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("ja")]
    [InlineData("de")]
    public void All_texts_fit(string language)
    {
        using var game = OpenResort(language);
        var faults = new List<string>();
        // Nothing is skipped here, as the screens needn't be left by their own way.
        foreach (var type in SubForm.Types)
        {
            var screen = PlayedResort.MakeScreen(type);
            GameStage.Forms.Push(screen);
            game.Frames(50);
            // A fault carries the type and the page, since one screen may have several pages with
            // different texts.
            foreach (var page in PlayedResort.TurnPages(screen, key => game.Press(key)))
                faults.AddRange(TextCheck.Find(game.Frame).Select(fault => $"screen {type}, page {page}: {fault}"));
            GameStage.Forms.ChangeCurrentForm(GameStage.Hub.frmGame_, false);
            game.Frames(3);
        }
        // The joined faults are the message of the failed test, one to a line.
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>
    /// The order matters: the resort is filled only after NewGame has begun one, and the main form
    /// comes last. The caller owns the game and disposes it.
    /// </summary>
    static GameStage OpenResort(string language)
    {
        var game = new GameStage(language: language).ToTitle();
        GameStage.Hub.NewGame(0, "Larkmoor", true, 0);
        PlayedResort.Make();
        GameStage.Forms.ChangeCurrentForm(GameStage.Hub.frmGame_, false);
        return game.Until(() => GameStage.Forms.GetTopForm() == GameStage.Hub.frmGame_ && GameStage.Hub.frmGame_.IsAlive());
    }

    /// <summary>
    /// True also when another form covers the screen; the index is -1 once it has left the stack.
    /// </summary>
    static bool IsOpen(SubForm screen) => GameStage.Forms.GetFormIndex(screen) != -1;

    /// <summary>Takes the way back that the screen shows; one without it goes on with a tap or with Return.</summary>
    static void Leave(GameStage game, Device device)
    {
        // The screens with a choice of their own come first in the chain, because there a tap on
        // the corner or the middle is not what leads on. With keys only the bonus screen needs
        // such a case.
        var hasBack = Canvas.GetInstance().GetSoftLabelR() == AppData.softLabels_[AppData.SOFT_MODORU];
        if (device != Device.Keys && SubForm.Is_topSubForm(SubForm.TYPE_REVIEW))
            game.Tap(device, GameView.ID_DLGSEL, GameView.VALUE_SELECT + 1);
        else if (device != Device.Keys && GameStage.Forms.GetTopForm() is SubForm { type_: SubForm.TYPE_COMPE_CLOSE, page_: 1 })
            game.Tap(device, GameView.ID_DLGSEL, GameView.VALUE_SELECT);
        else if (device != Device.Keys && SubForm.Is_topSubForm(SubForm.TYPE_AS_RANKUP_TOWN_AUTO))
            game.Tap(device, GameView.ID_DLGSEL, GameView.VALUE_SELECT + 4);
        else if (device != Device.Keys && SubForm.Is_topSubForm(SubForm.TYPE_TENANT_LVUP_BONUS))
            game.Tap(device, GameView.ID_DLGSEL, GameView.VALUE_SELECT + 2);
        else if (SubForm.Is_topSubForm(SubForm.TYPE_TENANT_LVUP_BONUS))
            game.Press(Key.Up, Key.Return);
        else if (device == Device.Keys)
            game.Press(hasBack ? Key.Escape : Key.Return);
        else if (hasBack)
            game.Tap(device, game.Window.Width - 90f, game.Window.Height - 45f);
        else
            game.Tap(device, game.Window.Width / 2f, game.Window.Height / 2f);
    }
}
