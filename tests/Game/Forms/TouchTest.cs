/*
 * Checks how touch areas that a screen adds while drawing turn a press, a drag or a release into
 * values. Each test hands Show a drawing, which the Screen repeats in each picture, and then plays
 * touches frame by frame. The game reports back through SetTouchValue and the select key, and the
 * test reads both from the Screen. Areas are laid out from the current values, so a scroll changes
 * what the next picture offers.
 */
using vanto.nexa.surface;

namespace Larkmoor.Tests.Game.Forms;

/// <summary>Fingers on the game view. The mouse plays them: 3 pixels of the window are one of the view.</summary>
public sealed class TouchTest : IDisposable
{
    /// <summary>A screen that draws what the test tells it, and notes what touches do to it.</summary>
    sealed class Screen() : MyFormBase(50)
    {
        /// <summary>
        /// Does nothing at first, because the constructor shows the screen before a test has given
        /// it a drawing.
        /// </summary>
        public Action<Graphics> Drawing = _ => { };
        public readonly Dictionary<int, int> Values = [];
        public int Confirmed;

        public override bool Update()
        {
            // A confirming tap arrives here as a pulse of the select key, not as a touch value.
            if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
                Confirmed++;
            return base.Update();
        }

        public override void Draw(Graphics g) => Drawing(g);
        public override int GetTouchValue(int type, int index) => Values.GetValueOrDefault(type);
        public override void SetTouchValue(int type, int value) => Values[type] = value;
        public int this[int type] => Values.GetValueOrDefault(type);
    }

    readonly GameStage game = new GameStage().ToTitle();
    readonly Screen screen = new();

    public TouchTest() => GameStage.Forms.ChangeCurrentForm(screen, false);
    public void Dispose() => game.Dispose();

    TouchTest Show(Action<Graphics> draw)
    {
        screen.Drawing = draw;
        // Input counts again some frames after a screen has changed.
        for (var i = 0; i < 6; i++)
            game.Frame();
        return this;
    }

    void Touch(int x, int y, bool isDown = true)
    {
        // The window counts y from the bottom: the point (130, 100) of the view becomes (390,
        // 420).
        Machine.Input.MoveMouse(3 * x, 720 - 3 * y);
        Machine.Input.SetButton(0, isDown);
        game.Frame();
    }

    void Tap(int x, int y)
    {
        Touch(x, y);
        Touch(x, y, false);
        // One more frame after the release lets its effect reach the screen's Update.
        game.Frame();
    }

    [Fact]
    public void An_item_that_wants_a_confirmation_is_chosen_by_its_second_tap()
    {
        Show(g =>
        {
            // The items begin at 50, 90 and 130 and are 20 high, so y = 100 hits item 1 and y =
            // 140 hits item 2.
            for (var i = 0; i < 3; i++)
                GameView.AddTouch(g, GameView.ID_DLGSEL, 100, 50 + 40 * i, 60, 20, GameView.VALUE_SELECT | i, TouchOption.Create(TouchOption.FLAG_MARKER));
        });
        Tap(130, 100);
        Assert.Equal((1, 0), (screen[GameView.VALUE_SELECT], screen.Confirmed));
        // The mark moves along, and a tap on nothing takes it away.
        Tap(130, 140);
        Tap(300, 200);
        Tap(130, 140);
        // Item 2 was tapped twice, but the tap on nothing came between, so the second one chose it
        // anew instead of confirming it.
        Assert.Equal((2, 0), (screen[GameView.VALUE_SELECT], screen.Confirmed));
        Tap(130, 140);
        Assert.Equal(1, screen.Confirmed);
    }

    [Fact]
    public void A_finger_that_slides_off_a_list_walks_through_it()
    {
        // 40 entries, 8 of them visible, and the value that has to stay in view.
        var args = new[] { 40, 8, GameView.VALUE_SELECT };
        Show(g =>
        {
            // The sum is formed before the "or", so row i stands for entry scroll + i.
            for (var i = 0; i < 8; i++)
                GameView.AddTouch(g, GameView.ID_SLIST, 100, 40 + 15 * i, 100, 15, GameView.VALUE_SELECT | screen[GameView.VALUE_SCROLL] + i);
            GameView.AddTouch(g, GameView.ID_VSCROLLBAR, 210, 40, 5, 120, GameView.VALUE_SCROLL, TouchOption.Create(args));
        });
        Touch(150, 150);
        Touch(150, 150);
        // The list begins at 40 with rows of 15, so y = 150 lies in row 7, the last one shown.
        Assert.Equal(7, screen[GameView.VALUE_SELECT]);
        for (var i = 0; i < 60; i++)
        {
            // The list ends at 160. A finger held below it moves on by itself, until the last
            // entry 39 is chosen and the list stands at 40 - 8 = 32.
            Touch(150, 190);
            Assert.InRange(screen[GameView.VALUE_SELECT] - screen[GameView.VALUE_SCROLL], 0, 7);
        }
        Assert.Equal((39, 32), (screen[GameView.VALUE_SELECT], screen[GameView.VALUE_SCROLL]));
        Touch(150, 190, false);
    }

    [Fact]
    public void The_thumb_of_a_scroll_bar_stays_in_the_finger_that_wanders_off()
    {
        var args = new[] { 40, 10, GameView.VALUE_SELECT };
        Show(g => GameView.AddTouch(g, GameView.ID_VSCROLLBAR, 210, 40, 5, 120, GameView.VALUE_SCROLL, TouchOption.Create(args)));
        Touch(212, 50);
        Touch(212, 50);
        // The bar is just 5 wide, from 210, so x = 230 lies beside it. The thumb follows because
        // it was grabbed at y = 50.
        Touch(230, 110);
        Touch(230, 110);
        // 60 of the 90 pixels that the thumb can travel.
        Assert.Equal((20, 20), (screen[GameView.VALUE_SCROLL], screen[GameView.VALUE_SELECT]));
        // Far below the bar the value stops at 40 - 10 = 30. The selection goes along, as it would
        // otherwise be out of view.
        Touch(230, 239);
        Touch(230, 239);
        Assert.Equal((30, 30), (screen[GameView.VALUE_SCROLL], screen[GameView.VALUE_SELECT]));
        Touch(230, 239, false);
    }

    [Fact]
    public void Buttons_that_reach_into_each_other_meet_halfway()
    {
        Show(g =>
        {
            GameView.AddTouch(g, GameView.ID_RECT, 20, 20, 50, 20, 1);
            GameView.AddTouch(g, GameView.ID_RECT, 61, 20, 50, 20, 2);
        });
        var view = GameView.GetInstance();
        var (left, right) = (view.GetComponent(GameView.ID_RECT, 1), view.GetComponent(GameView.ID_RECT, 2));
        // The areas reach from 20 to 70 and from 61 to 111. The middle of the overlap is 65.5, and
        // both now meet at 66, while the outer edges stay.
        Assert.Equal((20, 46, 66, 45), (left.x, left.width, right.x, right.width));
    }

    [Fact]
    public void A_screen_under_another_one_takes_no_touches()
    {
        Show(g => GameView.AddTouch(g, GameView.ID_DLGSEL, 100, 50, 60, 20, GameView.VALUE_SELECT | 3));
        GameStage.Forms.Push(new Screen());
        Show(screen.Drawing);
        // This would choose 3 if the lower screen still took touches.
        Tap(130, 60);
        Assert.Equal(0, screen[GameView.VALUE_SELECT]);
    }

    [Fact]
    public void A_drawn_picture_with_all_kinds_of_areas_takes_no_memory()
    {
        // Made outside the drawing, so the array does not count as memory of a picture.
        var args = new[] { 40, 8, GameView.VALUE_SELECT };
        Show(g =>
        {
            for (var i = 0; i < 8; i++)
                GameView.AddTouch(g, GameView.ID_SLIST, 100, 40 + 15 * i, 100, 15, GameView.VALUE_SELECT | i, TouchOption.Create(TouchOption.FLAG_MARKER));
            GameView.AddTouch(g, GameView.ID_VSCROLLBAR, 210, 40, 5, 120, GameView.VALUE_SCROLL, TouchOption.Create(args));
            GameView.AddTouch(g, GameView.ID_TRACKBAR, 20, 200, 80, 20, GameView.VALUE_BGM_VOLUME, TouchOption.Drag(20, 200, 80, 20, 6, 1));
            GameView.AddTouch(g, GameView.ID_PLUS, 20, 170, 30, 20, GameView.KEYID_RIGHT);
            GameView.AddTouch(GameView.ID_DLGCMD, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
        });
        // The least of ten pictures counts, so memory taken once, in the first of them for
        // instance, does no harm. The counter covers this thread alone.
        var least = Enumerable.Range(0, 10).Min(_ =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            GameStage.Forms.OnDraw();
            return GC.GetAllocatedBytesForCurrentThread() - before;
        });
        Assert.Equal(0, least);
    }
}
