/*
 * Tests how small screens take input and how they stack, on a game brought to its title. Open
 * pushes a screen and gives it four frames before the first key; IsOpen then asks the stack of
 * forms whether it is still there. Listener stands in where only the arriving input matters, while
 * dialog, pause and settings are the real screens.
 */
using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.SmallScreens;

public class SmallScreenTest
{
    /// <summary>Counts its updates and how often the player confirms.</summary>
    class Listener(int type) : SubForm(type)
    {
        public int Updates, Confirmed;

        /// <summary>
        /// Leaves out the base update, so the screen does none of its own work here and a
        /// confirmation is only counted.
        /// </summary>
        public override bool Update()
        {
            Updates++;
            Confirmed += canvas_.CheckKeyPulse(Canvas.KEY_SELECT) ? 1 : 0;
            return true;
        }
    }

    static T Open<T>(GameStage game, T screen) where T : SubForm
    {
        GameStage.Forms.Push(screen);
        game.Frames(4);
        return screen;
    }

    static bool IsOpen(SubForm screen) => GameStage.Forms.GetFormIndex(screen) != -1;

    /// <summary>
    /// With the second of two buttons chosen, Right wraps from 1 to 0 and Left steps there. A
    /// dialog without buttons answers 0 to Return, even when 5 was chosen, and Escape leaves -1.
    /// </summary>
    [Theory]
    [InlineData("Yes\tNo", 1, 1, Key.Return)]
    [InlineData("Yes\tNo", 1, 0, Key.Right, Key.Return)]
    [InlineData("Yes\tNo", 1, 0, Key.Left, Key.Return)]
    [InlineData("Yes\tNo", 0, -1, Key.Escape)]
    [InlineData("", 5, 0, Key.Return)]
    [InlineData("", 0, -1, Key.Escape)]
    public void A_question_is_answered_with_its_button_and_never_by_going_back(string buttons, int chosen, int answer, params int[] keys)
    {
        using var game = new GameStage().ToTitle().Frames(100);
        var dialog = Open(game, SubForm.Make_dialog("Well?", buttons, chosen));
        game.Press(keys);
        Assert.False(IsOpen(dialog));
        Assert.Equal(answer, dialog.result_);
    }

    [Fact]
    public void Escape_confirms_no_talk_no_prize_and_no_purchase()
    {
        using var game = new GameStage().ToTitle().Frames(100);
        foreach (var type in (int[])[SubForm.TYPE_TALK, SubForm.TYPE_GETOBJ_EVENT, SubForm.TYPE_SHOPPING_TENANT])
        {
            var screen = Open(game, new Listener(type));
            game.Press(Key.Escape);
            Assert.Equal((true, 0), (IsOpen(screen), screen.Confirmed));
            game.Press(Key.Return);
            // Shows that the listener does hear keys, without which the zero above would prove
            // nothing.
            Assert.Equal(1, screen.Confirmed);
        }
        Assert.Empty(game.System.Messages); // nor does it ask to end the game
    }

    [Fact]
    public void A_pause_holds_the_screen_below_for_as_long_as_it_says()
    {
        using var game = new GameStage().ToTitle();
        var below = Open(game, new Listener(SubForm.TYPE_TALK));
        var pause = SubForm.MakeWait(3);
        GameStage.Forms.Push(pause);
        var (before, frames) = (below.Updates, 0);
        // The first half of the condition holds from the first call on and is there to count the
        // checks until the screen below updates again.
        game.Until(() => ++frames > 0 && below.Updates > before);
        Assert.False(IsOpen(pause));
        Assert.InRange(frames, 4, 5);
    }

    [Fact]
    public void Settings_count_at_once_and_are_kept()
    {
        using var game = new GameStage().ToTitle();
        Hub.NewGame(0, "Larkmoor", true, 0);
        Hub.Set_openHighSpeed(false);
        var screen = Open(game, new SubForm(SubForm.TYPE_CONFIG));
        // A reference into the array: it shows what the screen writes, without being read anew.
        ref var music = ref Hub.sysSave_.ints[AppData.SYSSAVEI_BGM_LEVEL];
        music = 0;

        // The fast speed has to be earned; below silence is the loudest.
        game.Press(Key.Down, Key.Left, Key.Down, Key.Down, Key.Right, Key.Down, Key.Left);
        // Four times Down leads to the row of the music, where Left wraps from 0 to 5. Left on the
        // speed changed nothing, as the high speed is closed.
        Assert.Equal((0, 5), (Hub.save_.ints[AppData.SAVEI_GAME_SPEED], music));
        Assert.Equal(1, screen.GetTouchValue(GameView.VALUE_USERGENDER, 0));
        game.Tap(Device.Mouse, GameView.ID_MINUS, GameView.VALUE_SELECT + 4);
        Assert.Equal(4, music);

        // However long the key is held, the window changes once.
        game.Press(Key.Up, Key.Up);
        // Two steps up from the music is the row of the window. The key is held by hand, since
        // Press would let it go.
        Machine.Input.SetKey(Key.Right, true);
        game.Frames(15);
        var window = screen.GetTouchValue(GameView.VALUE_ORIENTATION, 0);
        // Two equal values of -1 would let the comparison after the next frame pass without a
        // window.
        Assert.NotEqual(-1, window);
        game.Frames(1);
        Assert.Equal(window, screen.GetTouchValue(GameView.VALUE_ORIENTATION, 0));
        Machine.Input.SetKey(Key.Right, false);

        game.Press(Key.Escape);
        Assert.False(IsOpen(screen));
        // Reads the settings back from storage; the values in memory would not show that they were
        // kept.
        Hub.LoadSystem();
        Assert.Equal(4, Hub.sysSave_.ints[AppData.SYSSAVEI_BGM_LEVEL]);
    }

    static AppData Hub => GameStage.Hub;
}
