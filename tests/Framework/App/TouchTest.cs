/*
 * Plays mouse, wheel and frames on a Stage and checks which touch events come out. Open hangs the
 * registration of touch areas on the form's Drawing callback, where the surface to register on is
 * the current one. Input waits until Frame handles it, and the events then pile up in
 * Surface.Events. Tests that look at one step only therefore clear that list before the next
 * frame.
 */
using vanto.nexa.surface;

namespace Larkmoor.Tests.Framework.App;

public class TouchTest
{
    const int Button = 1, Other = 2, ListRows = 0x20000;

    static Stage Open(Action<Stage.View> register, out Probe form)
    {
        var probe = form = new Probe();
        Stage stage = null;
        form.Drawing = () => register((Stage.View)SurfaceManagerBase.CurrentSurface);
        return stage = new Stage(form);
    }

    /// <summary>
    /// A slip of 14 units still counts as a click and 15 is the first that counts as a drag. Move
    /// and release are both given before the second frame, so the whole ending arrives in one
    /// batch.
    /// </summary>
    [Theory]
    [InlineData(14, TouchEvent.TYPE_CLICK)]
    [InlineData(15, TouchEvent.TYPE_DRAG)]
    public void A_touch_clicks_unless_it_slips_15_units(int way, int expected)
    {
        using var stage = Open(s => s.AddTouchComponent(Button, 0, 0, 200, 200, 0, null), out _);
        stage.Mouse(50, 50, true);
        stage.Frame();
        Assert.Equal([TouchEvent.TYPE_ENTER, TouchEvent.TYPE_ON, TouchEvent.TYPE_DOWN], stage.Surface.Events.Select(e => e.Type));
        stage.Mouse(50 + way, 50, true);
        stage.Mouse(50 + way, 50, false);
        stage.Surface.Events.Clear();
        stage.Frame();
        Assert.Equal([expected, TouchEvent.TYPE_UP, TouchEvent.TYPE_LEAVE, TouchEvent.TYPE_LOST], stage.Surface.Events.Select(e => e.Type));
    }

    [Theory]
    [InlineData(0, Other)]
    [InlineData(TouchOption.FLAG_MAX_PRIORITY, Button)]
    public void Of_two_areas_the_later_one_answers_unless_the_earlier_one_ranks_higher(int flag, int expected)
    {
        using var stage = Open(s =>
        {
            s.AddTouchComponent(Button, 0, 0, 100, 100, 0, TouchOption.Create(flag));
            s.AddTouchComponent(Other, 0, 0, 100, 100, 0, null);
        }, out _);
        stage.Mouse(50, 50, true);
        stage.Mouse(50, 50, false);
        stage.Frame();
        // Assert.All passes on an empty list, so this line makes sure that there was an answer.
        Assert.NotEmpty(stage.Surface.Events);
        Assert.All(stage.Surface.Events, e => Assert.Equal(expected, e.Id));
    }

    /// <summary>
    /// 200 units would make ten steps of 20, but the sum stops at 7, which is 12 - 5. The other way
    /// there is nothing to gain and the sum stays 0.
    /// </summary>
    [Theory]
    [InlineData(200, 7)]
    [InlineData(-200, 0)]
    public void A_list_is_dragged_no_further_than_its_last_row(int way, int rows)
    {
        int[] list = [12, 5];
        using var stage = Open(s => s.AddTouchComponent(Button, 0, 0, 240, 280, ListRows, TouchOption.Drag(0, 20).Arg(list)), out _);
        // The starting point depends on the way, so that both ends of the drag lie within the
        // height of 280.
        stage.Mouse(50, way > 0 ? 40 : 240, true);
        stage.Frame();
        stage.Mouse(50, way > 0 ? 240 : 40, true);
        stage.Frame();
        Assert.Equal(rows, stage.Surface.Events.Where(e => e.Type == TouchEvent.TYPE_GRID_DRAG).Sum(e => e.Dy));
    }

    [Fact]
    public void The_wheel_zooms_a_map_and_its_gesture_ends_half_a_second_later()
    {
        using var stage = Open(s => s.AddTouchComponent(Button, 0, 0, 240, 280, 0, null), out _);
        stage.Surface.WheelMode = 2;
        stage.Input.TurnWheel(1);
        stage.Frames(2);
        Assert.Equal(20, stage.Surface.Events.Single(e => e.Type == TouchEvent.TYPE_PINCH).Pinch);
        Assert.True(stage.Surface.IsTouch());
        // One notch is worth 20, so two notches back give -40. The earlier pinch is still in the
        // list, which is why the last one is taken below.
        stage.Input.TurnWheel(-2);
        stage.Frames(2);
        Assert.Equal(-40, stage.Surface.Events.Last(e => e.Type == TouchEvent.TYPE_PINCH).Pinch);
        // The time runs from the latest turn: 2 + 9 = 11 frames after it the touch still holds,
        // after 13 it is over.
        stage.Frames(9);
        Assert.True(stage.Surface.IsTouch());
        stage.Frames(2);
        Assert.False(stage.Surface.IsTouch());
    }

    [Fact]
    public void The_wheel_scrolls_a_list_in_every_frame_in_which_it_turns()
    {
        using var stage = Open(_ => { }, out var form);
        var row = 0;
        // A turn of the wheel reaches the program as a repeated arrow key, and a negative turn as
        // KEY_DOWN. Each of the three notches must count in its own frame, and the idle frames
        // afterwards must add nothing.
        form.Updating = () =>
        {
            if (stage.Canvas.CheckKeyRepeat(Canvas.KEY_UP))
                row--;
            if (stage.Canvas.CheckKeyRepeat(Canvas.KEY_DOWN))
                row++;
        };
        stage.Frame();
        for (var notch = 0; notch < 3; notch++)
        {
            stage.Input.TurnWheel(-1);
            stage.Frame();
        }
        stage.Frames(3);
        Assert.Equal(3, row);
    }

    [Fact]
    public void A_handler_that_fails_is_not_called_again_for_the_same_touch()
    {
        var calls = 0;
        using var stage = Open(s => s.AddTouchComponent(Button, 0, 0, 100, 100, 0, TouchOption.Create().OnTouchEvent(_ =>
        {
            calls++;
            throw new InvalidOperationException();
        })), out _);
        stage.Mouse(50, 50, true);
        // The exception of the handler passes through Frame to the caller. Letting go of the
        // button afterwards must not call the handler a second time.
        Assert.Throws<InvalidOperationException>(stage.Frame);
        stage.Input.SetButton(0, false);
        Assert.Equal(1, calls);
    }

    [Fact]
    public void A_steady_frame_allocates_nothing()
    {
        int[] list = [12, 5];
        using var stage = Open(s =>
        {
            for (var i = 0; i < 20; i++)
                s.AddTouchComponent(Button, 0, i * 14, 240, 14, ListRows + i, TouchOption.Drag(0, 20).Arg(list).Margin(1, 2, 3, 4).ExtendValues(i).Keys(Canvas.KEY_SELECT));
        }, out var form);
        // One full touch from press to release, so that each round starts with the button up.
        // Emptying both lists keeps them from growing, which would itself allocate.
        void Play()
        {
            stage.Mouse(50, 40, true);
            stage.Mouse(50, 60, true);
            stage.Mouse(50, 80, false);
            stage.Frame();
            stage.Surface.Events.Clear();
            form.Log.Clear();
        }
        // The first rounds may still allocate while buffers grow and code is compiled. Only a
        // round after these fifty is measured.
        for (var i = 0; i < 50; i++)
            Play();
        Assert.Equal(0, Garbage.Of(Play));
    }
}
