/*
 * Drives a form stack frame by frame and compares what the Probe forms noted with the expected
 * order of calls. Stage runs the frames and its Manager logs finished waits and the question about
 * ending the game. Take empties a form's log, so the tests call it, or clear the log, before the
 * frame they are interested in.
 */
namespace Larkmoor.Tests.Framework.App;

public class FormStackTest
{
    [Fact]
    public void A_form_pushed_in_an_update_starts_and_updates_in_the_same_frame()
    {
        var (game, sub) = (new Probe { IsMain = true }, new Probe());
        using var stage = new Stage(game);
        game.Updating = () =>
        {
            // The action removes itself first, or the form would be pushed again in later updates.
            game.Updating = null;
            game.Push(sub);
        };
        game.Take();
        stage.Frame();
        // The game no longer is the top form after the push, but as main window it is still drawn.
        Assert.Equal("update draw", game.Take());
        Assert.Equal("init update draw", sub.Take());

        // And the form below goes on in the frame in which the upper one closes itself.
        sub.Updating = () => sub.Pop();
        stage.Frame();
        // Popped within its own update, the form notes no draw, while the game below gets its
        // update in this same frame.
        Assert.Equal("update finish", sub.Take());
        Assert.Equal("update draw", game.Take());
    }

    [Fact]
    public void A_wait_of_three_frames_skips_the_next_update_only()
    {
        var game = new Probe { IsMain = true };
        using var stage = new Stage(game);
        game.Updating = () =>
        {
            game.Updating = null;
            // The frame that sets the wait counts too: with 3, frame 1 sets it, frame 2 only
            // draws, and frame 3 reports the end and updates again.
            stage.Forms.SetWait(3);
        };
        stage.Frame();
        game.Take();
        stage.Frame();
        Assert.Equal("draw", game.Take());
        Assert.Empty(stage.Forms.Log);
        stage.Frame();
        Assert.Equal("update draw", game.Take());
        Assert.Equal(["wait finished"], stage.Forms.Log);
    }

    [Fact]
    public void Only_the_game_and_the_top_screen_are_drawn_until_all_are_asked_for()
    {
        Probe game = new() { IsMain = true }, middle = new(), top = new();
        using var stage = new Stage(game, middle, top);
        var all = new[] { game, middle, top };
        // The last round asks for nothing and expects the middle form to be left out again, so one
        // request holds for one frame.
        foreach (var expected in (bool[])[false, true, false])
        {
            foreach (var form in all)
                form.Log.Clear();
            if (expected)
                stage.Forms.DrawAllForms();
            stage.Frame();
            Assert.Equal([true, expected, true], all.Select(f => f.Log.Contains("draw")));
        }
    }

    [Fact]
    public void Escape_that_no_form_takes_asks_in_the_next_frame_and_yes_ends_the_game_once()
    {
        var game = new Probe { IsMain = true };
        using var stage = new Stage(game);
        stage.Input.SetKey(27, true);
        stage.Frame();
        Assert.Empty(stage.Forms.Log);
        stage.Frame();
        Assert.Equal(["asked"], stage.Forms.Log);
        // EndsGame is still false here, which answers no, so the form stays.
        Assert.Equal(1, stage.Forms.GetFormsNum());

        stage.Forms.EndsGame = true;
        // The key has to come up for a frame, so that the next SetKey is a new press.
        stage.Input.SetKey(27, false);
        stage.Frame();
        stage.Input.SetKey(27, true);
        stage.Frames(2);
        // An Exit on top of the answered question: the form must still note Exit exactly once, and
        // finish last.
        FormManagerBase.ProcessEvent(vanto.nexa.ui.AppEventType.Exit, []);
        stage.Frame();
        Assert.Single(game.Log, "Exit");
        Assert.Equal("finish", game.Log[^1]);
        Assert.Equal(0, stage.Forms.GetFormsNum());
    }

    [Fact]
    public void A_form_that_the_back_key_closes_is_not_updated_again()
    {
        var game = new Probe { IsMain = true };
        var sub = new ClosedByBackKey();
        using var stage = new Stage(game, sub);
        stage.Input.SetKey(27, true);
        sub.Take();
        stage.Frames(2);
        Assert.Equal("finish", sub.Take());
        Assert.Equal(game, stage.Forms.GetTopForm());
    }

    sealed class ClosedByBackKey : Probe
    {
        /// <summary>
        /// Pop runs inside the key handling, and its result is passed on as the answer to the key.
        /// </summary>
        public override bool ProcessBackKey() => Pop();
    }
}
