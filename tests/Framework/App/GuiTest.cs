/*
 * Tests dialogs and the text panel inside a running main loop. ShowDialog does not return before
 * there is an answer, so a test cannot press keys after calling it; Ask instead hangs a script on
 * the headless window that presses them while the dialog waits. The text panel does not block, so
 * its tests set keys directly and step the frames themselves.
 */
using vanto.nexa.native;

namespace Larkmoor.Tests.Framework.App;

public class GuiTest
{
    /// <summary>Asks while a player presses the given keys, one in each frame.</summary>
    static int Ask(LoopStage stage, int type, params int[] keys) => Ask(stage, type, null, keys);

    static int Ask(LoopStage stage, int type, string captions, int[] keys)
    {
        var frame = 0;
        stage.Window.HasPlayer = true;
        stage.Window.Script = () =>
        {
            // For Right and Return, call 0 presses Right, call 1 releases it and presses Return,
            // and call 2 releases Return. Releasing first keeps just one key of the list down at a
            // time.
            if (frame > 0 && frame <= keys.Length)
                Machine.Input.SetKey(keys[frame - 1], false);
            if (frame < keys.Length)
                Machine.Input.SetKey(keys[frame], true);
            frame++;
        };
        var answer = VantoPlugin.ShowDialog(type, "確認", "?", captions);
        // Without this the script would go on running in the frames after the answer.
        stage.Window.Script = null;
        return answer;
    }

    [Fact]
    public void Five_buttons_of_its_own_answer_with_their_numbers()
    {
        using var stage = new LoopStage();
        // Button 2, for example, gets Right, q, Right, q, Return: two steps from button 0, then
        // the answer.
        for (var button = 0; button < 5; button++)
            // Another key in between: one that stays down counts once.
            Assert.Equal(button, Ask(stage, 5, "a,b,c,d,e", [.. Enumerable.Range(0, 2 * button).Select(i => i % 2 == 0 ? Key.Right : 'q'), Key.Return]));
    }

    /// <summary>
    /// Return alone takes the first button. With three buttons, Right, Right, Left goes 0, 1, 2, 1
    /// and so ends on No. Escape means No where there are two buttons and Cancel where there are
    /// three.
    /// </summary>
    [Theory]
    [InlineData(Dialog.DIALOG_INFO, Dialog.BUTTON_OK, Key.Return)]
    [InlineData(Dialog.DIALOG_YESNO, Dialog.BUTTON_YES, Key.Return)]
    [InlineData(Dialog.DIALOG_YESNO, Dialog.BUTTON_NO, Key.Right, Key.Return)]
    [InlineData(Dialog.DIALOG_YESNO, Dialog.BUTTON_NO, Key.Escape)]
    [InlineData(Dialog.DIALOG_YESNOCANCEL, Dialog.BUTTON_NO, Key.Right, Key.Right, Key.Left, Key.KeypadEnter)]
    [InlineData(Dialog.DIALOG_YESNOCANCEL, Dialog.BUTTON_CANCEL, Key.Escape)]
    public void A_dialog_holds_the_game_until_it_is_answered(int type, int expected, params int[] keys)
    {
        using var stage = new LoopStage();
        stage.Frame();
        Assert.Equal(expected, Ask(stage, type, keys));
        // The one update is that of the frame before; the dialog's own waiting added none.
        Assert.Equal(1, stage.App.Updates);
        // The key that answered is not one for the game.
        stage.App.Updating = () => Assert.False(Machine.Input.AnyHeld);
        stage.Frame();
        Assert.Equal(2, stage.App.Updates);
    }

    [Fact]
    public void Closing_the_window_over_a_question_says_no_and_then_asks()
    {
        using var stage = new LoopStage();
        stage.Frame();
        stage.Window.HasPlayer = true;
        stage.Window.CloseRequested = true;
        // No key is scripted, so the close request alone has to end the wait.
        Assert.Equal(Dialog.BUTTON_NO, VantoPlugin.ShowDialog(Dialog.DIALOG_YESNO, "確認", "Buy it?", null));
        // Without a player the closing question ends up in System.Messages; the question above,
        // shown with one, is not in that list.
        stage.Window.HasPlayer = false;
        stage.Frame();
        Assert.Equal(["ゲームを終了します"], stage.System.Messages.Select(m => m.Text));
    }

    [Fact]
    public void The_Return_that_opens_the_text_panel_does_not_close_it()
    {
        using var stage = new LoopStage();
        stage.App.Updating = () =>
        {
            stage.App.Updating = null;
            stage.App.StartGUI_Input("名前", "", 0, "OK", "Cancel");
        };
        // Return goes down before the frame that opens the panel and is still down in the next,
        // where it must not count as a press.
        Machine.Input.SetKey(Key.Return, true);
        stage.Frame();
        stage.Frame();
        Assert.False(stage.App.IsEndGUI());
    }

    [Fact]
    public void The_Return_that_ends_a_composition_leaves_the_text_panel_open()
    {
        using var stage = new LoopStage();
        stage.App.StartGUI_Input("名前", "", 0, "OK", "Cancel");
        var input = Machine.Input;

        input.Compose("ごるふ", 3);
        stage.Frame();
        // The composition ends, its text arrives and Return goes down before one and the same
        // frame, so this Return belongs to the composition and not to the panel.
        input.Compose("", 0);
        input.Type("ゴルフ");
        input.SetKey(Key.Return, true);
        stage.Frame();
        Assert.False(stage.App.IsEndGUI());

        // The held Return has to be released for a frame before a second press can close the
        // panel.
        input.SetKey(Key.Return, false);
        stage.Frame();
        input.SetKey(Key.Return, true);
        stage.Frame();
        Assert.True(stage.App.IsEndGUI());
        Assert.Equal((1, "ゴルフ"), (stage.App.GetGUI_Result(), stage.App.GetGUI_InputText()));
        Assert.False(stage.Window.IsTextInputOn);
    }
}
