/*
 * Checks the drawing helpers of AppData and SubForm by the boxes they draw, along with the depth
 * sort, popups, effects and touch areas behind them. The constructor sets a view of 240 by 280, on
 * which the expected coordinates rest. A test draws through G and then calls TakeBoxes, which
 * hands over the boxes drawn since the last call, so leftovers have to be taken before a new
 * measurement. GameView, FormManager and the Hub lists outlive a single call, which is why Dispose
 * puts the view back and empties popups and effects.
 */
namespace Larkmoor.Tests.Game.State;

public sealed class DrawingKitTest : IDisposable
{
    readonly DrawingStage stage = new();
    readonly SurfaceManager surfaces = new() { surfaceList_ = { GameView.GetInstance() } };
    /// <summary>
    /// Field initializers run before the constructor body, so this keeps the size from before
    /// SetView changes it.
    /// </summary>
    readonly (int Width, int Height, float Scale) view = (GameView.GetInstance().width_, GameView.GetInstance().height_, GameView.GetInstance().scaleRatio_);
    AppData Hub => stage.Hub;
    Graphics G => stage.G;

    public DrawingKitTest() => SetView((240, 280, 100));

    static void SetView((int Width, int Height, float Scale) view)
    {
        GameView.GetInstance().SetSize(view.Width, view.Height);
        GameView.GetInstance().SetScaleRatio(view.Scale);
    }

    public void Dispose()
    {
        SetView(view);
        Hub.popupMessages_.Clear();
        Hub.effect_.Clear();
        stage.Dispose();
    }

    void Insert(int depth, int id) => Hub.InsertGameObject(AppData.GOBJTYPE_PLAYER_USERMODE, id, depth, 0, 0, 0, 0, 0, false, 0, 255, 100);

    /// <summary>
    /// Letters are given in order of insertion. In the first row a and c have depth 5, b has 3 and
    /// d has 1, so d and b come first, and of the equal pair c comes before a.
    /// </summary>
    [Theory]
    // Of equal depths the order is a habit of the sort, and decides what is seen on top.
    [InlineData("5 3 5 1", "dbca")]
    [InlineData("2 2 1 2 1", "ecbda")]
    [InlineData("7 7 7", "abc")]
    public void Things_on_the_map_are_drawn_from_back_to_front(string depths, string order)
    {
        Hub.ClearZSortObjects();
        // The count of objects already inserted picks the letter: 'a' for the first, 'b' for the
        // second.
        foreach (var depth in depths.Split(' '))
            Insert(int.Parse(depth), 'a' + Hub.gameObjectSize_[0]);
        Hub.zsort(0);
        Assert.Equal(order, string.Concat(Hub.gameObjects_[0].Take(order.Length).Select(record => (char)record[AppData.GOBJP_ID])));
    }

    [Fact]
    public void A_full_map_keeps_all_that_stands_on_it()
    {
        Hub.ClearZSortObjects();
        // Inserted from the deepest to the nearest, with the id equal to the depth, so one lost or
        // misplaced object breaks the run from 1 to 20000.
        for (var i = 20_000; i > 0; i--)
            Insert(i, i);
        Hub.zsort(0);
        Assert.Equal(Enumerable.Range(1, 20_000), Hub.gameObjects_[0].Take(20_000).Select(record => record[AppData.GOBJP_ID]));
    }

    /// <summary>Number and counter of each popup that shows.</summary>
    string Shown() => string.Join(' ', Hub.popupMessages_.Select(popup => (int[])popup[AppData.POPUPMESSAGE_INDEX_INTARY]).Where(ints => ints[1] > 0).Select(ints => $"{ints[0]}:{ints[1]}"));

    [Fact]
    public void Two_popups_show_at_once_and_the_third_waits_for_the_first()
    {
        // Gives lookups of a sound by number an array to read, with no sound behind any entry.
        Hub.resSound_ = new ResourceManager { sound = new SoundBase[31] };
        Hub.ClearPopupMessages();
        Hub.AddPopupMessage(1, "first", -10, 40);
        Hub.AddPopupMessage(2, "second", 0, 90);
        Hub.AddPopupMessage(3, "third", 0, 90);
        var seen = new List<string>();
        for (var i = 0; i < 67; i++)
        {
            Hub.Update_popupMessage();
            seen.Add(Shown());
        }
        // Index i holds what shows after i + 1 updates. The first popup starts below zero and
        // reaches 1 in the tenth update, while the second already stands at 10.
        Assert.Equal(["2:9", "1:1 2:10"], seen[8..10]);
        // The first popup shows for 56 updates, from the 10th to the 65th. The 66th removes it,
        // and the third popup gets the free place only in the 67th.
        Assert.Equal(["1:56 2:65", "2:66", "2:67 3:1"], seen[64..67]);
        Hub.resSound_ = null;
    }

    [Fact]
    public void Money_rises_more_and_more_slowly_and_is_gone_after_a_second()
    {
        Hub.AddEffectMoneyUp(100, -100, 1234, 0);
        var tops = new List<int>();
        // Draws before each update, so the first entry is the starting height. Min fails on an
        // empty list, so each tick must draw something.
        while (Hub.effect_.Size() > 0)
        {
            Hub.DrawEffect(G);
            tops.Add(stage.TakeBoxes().Min(box => box.Top));
            Hub.Update_effect();
        }
        // A smaller top is higher on the screen, hence the subtraction. The rise per tick is 3, 3,
        // 2, 1, 1 and 0.
        Assert.Equal([0, 3, 6, 8, 9, 10, 10], tops[..7].Select(top => tops[0] - top));
        Assert.Equal(20, tops.Count);
    }

    [Fact]
    public void Effects_that_end_together_leave_one_after_the_other()
    {
        Hub.AddEffectSatSmokeDestruct(0, 0, 0);
        Hub.AddEffectSatSmokeDestruct(0, 0, 0);
        var left = new List<int>();
        for (var i = 0; i < 11; i++)
        {
            Hub.Update_effect();
            left.Add(Hub.effect_.Size());
        }
        // These are the sizes after updates 9, 10 and 11. Both effects are due together, but an
        // update takes out only one of them.
        Assert.Equal([2, 1, 0], left[8..]);
    }

    [Fact]
    public void A_window_stands_in_the_middle_and_its_bar_grows_with_the_title()
    {
        Assert.Equal(0, Hub.Draw_window(G, 223, 127, 0, "t", 1));
        // The box is 223 wide and 127 high, as asked. Its middle lies at 120.5 across and 119.5
        // down, so it is centred on the width of the view but not on its height.
        Assert.Equal((9, 56, 232, 183), Around(stage.TakeBoxes()));

        // The result is the width of the title bar; the call above, with flag 1, gives 0.
        Assert.Equal(170, Hub.Draw_window(G, 190, 100, 0, "t", AppData.DRAWWINDOWFLAG_WINDOW_NOTDRAW));
        Assert.Equal(173, Hub.Draw_window(G, 190, 100, 0, "t", AppData.DRAWWINDOWFLAG_TITLEBAR_ADD_W));
        // A title that is far too long stays on its bar.
        stage.TakeBoxes();
        Assert.Equal(194, Hub.Draw_window(G, 190, 100, 0, "ゴルフコンペの結果発表と順位について", AppData.DRAWWINDOWFLAG_WINDOW_NOTDRAW));
        // The bar runs from 23 to 217, which is the 194 returned, and so reaches 2 beyond a
        // centred window of 190 on either side. Since the title's boxes are counted as well, none
        // of them sticks out.
        Assert.Equal((23, 217), Around(stage.TakeBoxes()) switch { var (left, _, right, _) => (left, right) });
    }

    /// <summary>
    /// The smallest box around all the given ones. It throws if nothing was drawn.
    /// </summary>
    static (int, int, int, int) Around(List<(int Left, int Top, int Right, int Bottom)> boxes) =>
        (boxes.Min(box => box.Left), boxes.Min(box => box.Top), boxes.Max(box => box.Right), boxes.Max(box => box.Bottom));

    [Fact]
    public void Numbers_keep_to_their_cells()
    {
        const int set = AppData.RESCOMNUMBER_SEB_NUMBER03;
        Hub.DrawNumImage(G, set, 1005, 100, 0, 0, 4);
        // Cells are 8 wide. With 4 as the last argument the number ends at x, so four digits start
        // at 100 - 32 = 68.
        Assert.Equal([68, 76, 84, 92], stage.TakeBoxes().Select(box => box.Left));
        Hub.DrawNumImage(G, set, 0, 100, 0);
        Assert.Equal([100], stage.TakeBoxes().Select(box => box.Left));
        // The comma lies over the gap before the 3, which has moved on for it.
        Hub.DrawNumImageComma(G, set, 12345, 100, 0, 0, 2, 1);
        Assert.Equal([100, 108, 118, 116, 126, 134], stage.TakeBoxes().Select(box => box.Left));
        Hub.DrawNumImageComma(G, set, -12345, 100, 0, 0, 2, 4);
        // The sign takes a cell too: 6 cells of 8 and a gap of 2 make 50, so the sign starts at
        // 100 - 50.
        Assert.Equal(50, stage.TakeBoxes()[0].Left);
    }

    /// <summary>
    /// Width 66 is made up of an end of 8, middles of 24 and 24, a last middle cut to 2, and an end
    /// of 8. Width 10 has no room for a middle, and the right end is laid over the left one so that
    /// the plate still ends at 110.
    /// </summary>
    [Theory]
    [InlineData(66, "100-108 108-132 132-156 156-158 158-166")]
    [InlineData(10, "100-108 102-110")]
    public void The_middle_of_a_plate_repeats_and_its_ends_always_show(int width, string expected)
    {
        Hub.Draw_extendImg_yoko(G, Hub.resCom_.img[AppData.RESCOM_IMG_FUKIDASHI_BACK], 100, 0, width, 23, 0, 0, 8, 23, 8, 0, 24, 23, 64, 0, 8, 23);
        Assert.Equal(expected, string.Join(' ', stage.TakeBoxes().Select(box => $"{box.Left}-{box.Right}")));
    }

    [Fact]
    public void Buttons_stand_in_a_row_and_only_those_of_the_top_screen_work()
    {
        var forms = FormManager.GetInstance();
        var screen = new SubForm(SubForm.TYPE_DIALOG) { select_ = -1 };
        screen.Init_systemButton();
        forms.Push(screen);
        forms.currentForm_ = screen;
        // Three buttons of 60 with gaps of 12 take 204, so around 120 they start at 18, 90 and
        // 162. The touch areas begin 5 earlier, and their values count up from 0x20000.
        Assert.Equal([(13, 0x20000), (85, 0x20001), (157, 0x20002)], Draw());
        Assert.Equal([18, 90, 162], stage.TakeBoxes().Where(box => box.Right - box.Left == 10 && box.Bottom - box.Top == 29).Select(box => box.Left).Where((_, i) => i % 2 == 0));

        // The first screen is still drawn and still the current form, but it is no longer on top,
        // so it registers no touch areas.
        forms.Push(new SubForm(SubForm.TYPE_TALK));
        Assert.Empty(Draw());

        IEnumerable<(int, int)> Draw()
        {
            // This local hides the field of the same name. Areas have to be cleared, registered
            // and closed in this order before they are read, and they are copied out because the
            // next call clears them.
            var view = GameView.GetInstance();
            surfaces.ClearTouchComponent();
            surfaces.BeginTouchRegist(G);
            screen.Draw_systemButton(G, 120, 100, "a\tb\tc", 60);
            surfaces.EndTouchRegist(G);
            return [.. Enumerable.Range(0, view.GetComponentLength()).Select(i => view.GetComponent(i)).Select(area => (area.x, area.value))];
        }
    }

    [Fact]
    public void A_steady_picture_takes_no_memory()
    {
        var screen = new SubForm(SubForm.TYPE_DIALOG);
        screen.Init_systemButton();
        FormManager.GetInstance().Push(screen);
        FormManager.GetInstance().currentForm_ = screen;
        Hub.AddPopupMessage(3, "upkeep", 5, 40);
        Hub.AddPopupMessage(14, "campaign", 5, 40);
        Hub.AddEffectMoneyUp(100, -100, 1234, 0);
        Hub.AddEffectSatSmokeDestruct(0, 100, -100);
        // Whatever Drawn refers to would otherwise be able to add allocations of its own to the
        // measurement.
        stage.Drawing.Gpu.Drawn = null;

        // The first pictures may fill caches and let lists grow; only the 20 after them must
        // allocate nothing.
        Draw();
        Draw();
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 20; i++)
                Draw();
        }));

        void Draw()
        {
            surfaces.ClearTouchComponent();
            surfaces.BeginTouchRegist(G);
            Hub.ClearZSortObjects();
            // 7919 and 300 have no common factor, so each depth from 0 to 299 comes up once in a
            // scrambled order (0, 119, 238, 57), which gives the sort real work.
            for (var i = 0; i < 300; i++)
                Hub.InsertGameObject(AppData.GOBJTYPE_EFFECT_SEB_SCALE, 0, i * 7919 % 300, 6, 6, 0, 50, 50, false, 0, 255, 100);
            Hub.zsort(0);
            Hub.DrawZSortObjects(G, 0);
            Hub.DrawEffect(G);
            Hub.Draw_popupMessage(G, 220);
            Hub.Draw_window(G, 200, 100, 0, "Shop", 0);
            Hub.Draw_box(G, 30, 80, 210, 140, 0);
            Hub.Draw_money(G, 200, 90, 1234567, 2, 4, 0);
            Hub.Draw_minusValue(G, 100, 90, 12, 16, 2, 0, 11);
            Hub.Draw_star(G, 100, 100, 2, 5, 1, false);
            Hub.Draw_fukidashi(G, "Nice putt!", 120, 20);
            SubForm.Draw_windowChara(G, 0, SubForm.WINDOWCHARA_SEB_CHEER, 1, 3, 40, 120);
            SubForm.Draw_icon(G, 60, 100, SubForm.ICON_RESEARCHP, 1);
            screen.Draw_systemButton(G, 120, 150, "Yes\tNo", 60);
            screen.Draw_titleBarArrow(G, 200, 100, "Shop");
            screen.Draw_scrollBar(G, 200, 80, 60, 20, 5);
            surfaces.EndTouchRegist(G);
            stage.Drawing.Gpu.Shapes.Flush();
        }
    }
}
