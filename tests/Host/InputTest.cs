/*
 * Checks that input shorter than a frame is not lost but spread over the frames that follow. Each
 * test reports events, calls NextFrame and only then asks for the state. xUnit makes a new
 * instance for each test, so each begins with a fresh Input.
 */
namespace Larkmoor.Tests.Host;

public class InputTest
{
    readonly Input input = new();

    [Fact]
    public void A_click_shorter_than_a_frame_is_down_in_one_frame_and_up_in_the_next()
    {
        input.SetButton(0, true);
        input.SetButton(0, false);
        input.NextFrame();
        Assert.Equal((true, true, false), (input.IsButtonHeld(0), input.ButtonWentDown(0), input.ButtonWentUp(0)));
        input.NextFrame();
        Assert.Equal((false, false, true), (input.IsButtonHeld(0), input.ButtonWentDown(0), input.ButtonWentUp(0)));
        input.NextFrame();
        Assert.False(input.ButtonWentUp(0));
    }

    [Fact]
    public void A_key_let_go_and_pressed_again_within_a_frame_counts_twice()
    {
        input.SetKey('a', true);
        input.NextFrame();
        input.SetKey('a', false);
        // Up and down both fall between two frames: the next frame shows the release, the one
        // after it the new press.
        input.SetKey('a', true);
        input.NextFrame();
        Assert.True(input.WentUp('a'));
        input.NextFrame();
        Assert.True(input.WentDown('a'));
        input.NextFrame();
        Assert.Equal((true, false), (input.IsHeld('a'), input.WentDown('a')));
    }

    [Fact]
    public void A_tap_shorter_than_a_frame_begins_in_one_frame_and_ends_in_the_next()
    {
        input.TouchDown(77, 10, 20);
        input.TouchMove(77, 14, 20);
        input.TouchUp(77);
        input.NextFrame();
        // The finger reported as 77 gets number 0, and the move has already been taken in: X is
        // 14, not 10.
        Assert.Equal((0, TouchPhase.Began, 14f), (input.Touches[0].Finger, input.Touches[0].Phase, input.Touches[0].X));
        input.NextFrame();
        Assert.Equal(TouchPhase.Ended, input.Touches[0].Phase);
        input.NextFrame();
        Assert.Equal(0, input.Touches.Length);
    }
}
