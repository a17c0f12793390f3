/*
 * Plays the final count of the score twice and checks what the system save keeps of it. PlayToEnd
 * waits for the screen at the end of the game, confirms, holds the key or the finger while the
 * score counts, lets go and confirms again. The first run has more money than an int can hold, the
 * second has debts and another name. The record of the first has to survive the second.
 */
using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.SmallScreens;

public sealed class FinalScoreTest : ResortTest
{
    static int Trophy => Hub.sysSave_.ints[AppData.SYSSAVEI_TROPHY];

    void PlayToEnd(Device device)
    {
        var screen = resort.Await(SubForm.TYPE_CLEARPOINT2, year: 15, month: 2, week: 3, time: 99);
        resort.Game.Frames(20);
        Confirm();
        // Holding it hurries the count: less than half the time that it takes by itself.
        var (input, view) = (Machine.Input, GameView.GetInstance());
        if (device == Device.Keys)
            input.SetKey(Key.Return, true);
        else
            input.TouchDown(1, view.x_ + 200, 300);
        resort.Game.Frames(110);
        // Both are released whatever the device is, though just one of them was held.
        input.SetKey(Key.Return, false);
        input.TouchUp(1);
        // The release gets frames of its own, so that the next press is a new one and not part of
        // the hold.
        resort.Game.Frames(4);
        Confirm();
        // Had the count still been running after the hold, one press would not have been enough to
        // close the screen.
        Assert.Equal(-1, GameStage.Forms.GetFormIndex(screen));

        void Confirm()
        {
            if (device == Device.Keys)
                resort.Game.Press(Key.Return);
            else
                resort.Game.Tap(device, resort.Game.Window.Width / 2f, resort.Game.Window.Height / 2f);
        }
    }

    [Theory]
    [InlineData(Device.Keys)]
    [InlineData(Device.Finger)]
    public void A_better_score_is_remembered_with_its_trophy_and_a_worse_one_changes_nothing(Device device)
    {
        // More than a counter of 32 bits can hold is worth its most, not nothing.
        ResortStage.Money = 5_000_000_000;
        PlayToEnd(device);
        var best = Hub.GetHighScore();
        // The lower bound is a tenth of int.MaxValue: 2,147,483,647 / 10 = 214,748,364. The room
        // above it is for whatever else scores.
        Assert.InRange(best, 214_748_364, 215_000_000);
        Assert.Equal((4, "Larkmoor", true), (Trophy, Hub.sysSave_.strs[AppData.SYSSAVES_HIGHSCORE_NAME], Hub.Is_openHighSpeed()));
        Assert.Equal((1, true), (Hub.save_.ints[AppData.SAVEI_ENDING], Hub.Is_ending()));
        Assert.Equal((1, 0), (Hub.eventNum_[AppData.EVENT_ED_HIGHSCORE_1], Hub.eventNum_[AppData.EVENT_ED_HIGHSCORE_2]));

        (ResortStage.Money, Hub.save_.strs[AppData.SAVES_NAME]) = (-500, "Elsewhere");
        // The debts and the name are set before the resort opens again. "Elsewhere" in the system
        // save would show that the worse score had replaced the record.
        resort.Open();
        PlayToEnd(device);
        // Loads the save again, so that the comparison is with what was stored and not with what
        // is left in memory.
        Hub.LoadSystem();
        Assert.Equal((best, 4, "Larkmoor"), (Hub.GetHighScore(), Trophy, Hub.sysSave_.strs[AppData.SYSSAVES_HIGHSCORE_NAME]));
        // The second ending raises the second counter and leaves the first at 1.
        Assert.Equal((1, 1), (Hub.eventNum_[AppData.EVENT_ED_HIGHSCORE_1], Hub.eventNum_[AppData.EVENT_ED_HIGHSCORE_2]));
    }
}
