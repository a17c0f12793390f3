/*
 * Tests the screens around the holes: the list with its change of numbers, and the catalogue of
 * combinations. AddHole puts more holes on the ground of the first and numbers them, and Open
 * pushes a screen and lets it run for a few frames. That is also long enough for a screen to
 * refuse and close itself, so a test may find it gone when Open returns.
 */
using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.SmallScreens;

public sealed class HoleScreensTest : ResortTest
{
    readonly Course first;

    public HoleScreensTest() => first = Hub.courseList_.Get(0);

    /// <summary>On the ground of the first hole.</summary>
    Course AddHole()
    {
        var hole = Course.Generate_course();
        hole.Set_courseMain_test(first.StartAddress.X, first.StartAddress.Y, first.PinAddress.X, first.PinAddress.Y, true);
        // The number is asked for after the hole exists, so three holes get 1, 2 and 3.
        hole.Set_courseNumber(Course.Get_availableCourseNum());
        return hole;
    }

    SubForm Open(SubForm screen)
    {
        GameStage.Forms.Push(screen);
        resort.Game.Frames(4);
        return screen;
    }

    [Theory]
    [InlineData(Device.Keys)]
    [InlineData(Device.Mouse)]
    public void Two_holes_swap_their_numbers(Device device)
    {
        var (second, third) = (AddHole(), AddHole());
        var list = Open(new SubForm(SubForm.TYPE_COURSE_LIST));
        // Up goes from the first row round to the last, the third hole. The button for its number
        // has no key here, so the run with keys taps it with the mouse.
        resort.Game.Press(Key.Up).Tap(device == Device.Keys ? Device.Mouse : device, 90, resort.Game.Window.Height - 45f);
        // Both ways lead from 3 to 1. The arrows go left twice; the keys take a step to the right
        // first and then need three to the left.
        if (device == Device.Keys)
            resort.Game.Press(Key.Right, Key.Left, Key.Left, Key.Left, Key.Down, Key.Return);
        else
        {
            for (var i = 0; i < 2; i++)
                resort.Game.Tap(device, GameView.ID_ARROW, GameView.KEYID_LEFT);
            resort.Game.Tap(device, GameView.ID_DLGSEL, GameView.VALUE_SELECT + 1);
        }
        // The hole that had the chosen number gets the old one in exchange: 1 and 3 change places
        // and 2 stays.
        Assert.Equal((3, 2, 1), (first.Get_courseNumber(), second.Get_courseNumber(), third.Get_courseNumber()));
        Assert.True(Hub.CheckAlreadyEvent(AppData.EVENT_CHANGE_COURSENUMBER));

        resort.Game.Frames(10).Press(Key.Return, Key.Return);
        // The list that was open all the time has to sort itself again by the new numbers.
        Assert.Equal([third, second, first], list.ary1_.Cast<Course>());
    }

    [Fact]
    public void Numbers_stay_during_a_competition()
    {
        State.Set_compeData(0);
        State.Change_compeState(UserData.COMPESTATE_02_MAIN);
        var screen = Open(new SubForm(SubForm.TYPE_COURSE_CHANGE_COURSENO) { course_ = first });
        // The screen has closed itself without a key, and the event shows that the player was told
        // why.
        Assert.Equal(-1, GameStage.Forms.GetFormIndex(screen));
        Assert.True(Hub.CheckAlreadyEvent(AppData.EVENT_COMPE_NOTCHANGE_COURSENO));
    }

    [Fact]
    public void Only_known_combinations_tell_how_to_get_them()
    {
        var known = Hub.courseCombiData_[1];
        known.ChangeState(CourseCombiData.STATE_FINDED);
        var catalogue = Open(new SubForm(SubForm.TYPE_COURSECOMBI_LIST));
        // The cursor starts on row 0, which is not known, so Return must leave the catalogue on
        // top.
        resort.Game.Press(Key.Return);
        Assert.Same(catalogue, Top);
        resort.Game.Press(Key.Down, Key.Return);
        Assert.Same(known, Top!.courseCombiData_);
        resort.Game.Press(Key.Return, Key.Escape);
        // Having been looked at, the combination is no longer new, and Escape has closed the
        // catalogue.
        Assert.False(known.new_ || GameStage.Forms.GetFormIndex(catalogue) >= 0);
    }
}
