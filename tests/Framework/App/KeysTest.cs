/*
 * Sets keys on the Input of a Stage and reads from its Canvas, after the frame that takes them in,
 * whether they count as held, as a pulse or as a repeat. SetKey changes nothing in Canvas until
 * Frame has run.
 */
namespace Larkmoor.Tests.Framework.App;

public class KeysTest
{
    [Fact]
    public void A_held_arrow_repeats_in_frame_1_and_from_frame_11_on()
    {
        using var stage = new Stage(new Probe());
        stage.Input.SetKey(Key.Down, true);
        var repeats = new List<int>();
        // Frame 1 is the first after the press. Frames 2 to 10 stay silent, then each frame up to
        // 13 repeats.
        for (var frame = 1; frame <= 13; frame++)
        {
            stage.Frame();
            if (stage.Canvas.CheckKeyRepeat(Canvas.KEY_DOWN))
                repeats.Add(frame);
        }
        Assert.Equal([1, 11, 12, 13], repeats);
        // Down is still held, but a second arrow beside it stops its repeat.
        stage.Input.SetKey(Key.Left, true);
        stage.Frames(3);
        Assert.False(stage.Canvas.CheckKeyRepeat(Canvas.KEY_DOWN));
    }

    [Fact]
    public void A_key_pressed_and_released_between_two_frames_gives_one_pulse()
    {
        using var stage = new Stage(new Probe());
        stage.Input.SetKey(Key.Return, true);
        // Up again before any frame has run: the frame finds the key released and must still
        // report the press.
        stage.Input.SetKey(Key.Return, false);
        stage.Frame();
        Assert.True(stage.Canvas.CheckKeyPulse(Canvas.KEY_SELECT));
        // Asking uses the pulse up, so a second call in the same frame gets false.
        Assert.False(stage.Canvas.CheckKeyPulse(Canvas.KEY_SELECT));
        stage.Frame();
        Assert.False(stage.Canvas.CheckKeyState(Canvas.KEY_SELECT));
    }

    [Fact]
    public void Backspace_presses_the_soft_key_that_goes_back_and_no_form_is_asked()
    {
        var form = new Probe { IsMain = true };
        using var stage = new Stage(form);
        // The second label, "back", makes KEY_SOFT2 the key that goes back.
        form.SetSoftLabel("決定", "戻る", null, null);
        stage.Frame();
        stage.Input.SetKey(Key.Backspace, true);
        stage.Frame();
        // The mask keeps both soft keys, so this also proves that KEY_SOFT1 is not down.
        Assert.Equal(Canvas.KEY_SOFT2, stage.Canvas.GetKeyState() & (Canvas.KEY_SOFT1 | Canvas.KEY_SOFT2));
        Assert.True(stage.Canvas.CheckKeyPulse(Canvas.KEY_BACK));
        // Backspace is still held here, but the soft key it pressed is up again after one frame.
        stage.Frame();
        Assert.False(stage.Canvas.CheckKeyState(Canvas.KEY_SOFT2));
        Assert.Empty(stage.Forms.Log);
    }

    [Fact]
    public void The_digits_6_and_7_do_not_press_the_triggers()
    {
        using var stage = new Stage(new Probe());
        stage.Input.SetKey('6', true);
        stage.Input.SetKey('7', true);
        stage.Frame();
        Assert.False(stage.Canvas.CheckKeyState(Canvas.KEY_ZL) || stage.Canvas.CheckKeyPulse(Canvas.KEY_ZR));
        Assert.True(stage.Canvas.CheckKeyState(Canvas.KEY_6));
    }
}
