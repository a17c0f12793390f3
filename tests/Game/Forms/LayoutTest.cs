/*
 * Checks how the screen is divided between game view, touch pad and advert strip. Describe turns
 * the state of the GameView and GamePad singletons into one line of text, which the tests compare
 * after they have resized the window. A new size counts only once a frame has run, so each change
 * is followed by Frame before anything is read.
 */
namespace Larkmoor.Tests.Game.Forms;

public class LayoutTest
{
    /// <summary>
    /// Gives pad mode, place and size of the view in window pixels, size of the game in its own
    /// dots, and pad scale. For 1280x720 the scale is 720 / 240 = 3, so 1280 / 3 gives 426 dots
    /// across.
    /// </summary>
    static string Describe()
    {
        var (view, pad) = (GameView.GetInstance(), GamePad.GetInstance());
        return $"{pad.GetMode()}: {view.x_},{view.y_} {view.width_}x{view.height_} {view.GetGameWidth()}x{view.GetGameHeight()}, pad {pad.GetScaleRatio()}%";
    }

    [Fact]
    public void A_window_looks_the_same_however_it_got_its_size()
    {
        // Wide, the same with room left by whole dots and with too much of it, phone, square, tablet, and a size that fits nothing.
        (int W, int H, string Layout)[] sizes =
        [
            (1280, 720, "2: 0,0 1280x720 426x240, pad 225%"),
            (1920, 1080, "2: 0,0 1920x1080 480x270, pad 300%"),
            (1600, 900, "2: 0,0 1600x900 426x240, pad 281.25%"),
            (720, 1280, "1: 0,0 720x1084 240x361, pad 225%"),
            (600, 600, "2: 0,0 600x600 240x240, pad 187.5%"),
            (1080, 1920, "1: 0,0 1080x1626 240x361, pad 337.5%"),
            (1536, 2048, "1: 0,0 1536x1736 240x271, pad 480%"),
            (333, 401, "1: 0,0 333x334 240x240, pad 104.0625%"),
        ];
        using var game = new GameStage().ToTitle();
        foreach (var from in sizes)
        {
            // Each size is reached from all eight, itself included, which makes 64 changes. A
            // layout that kept something of the size before would differ in one of them.
            foreach (var (w, h, layout) in sizes)
            {
                (game.Window.Width, game.Window.Height) = (from.W, from.H);
                game.Frame();
                (game.Window.Width, game.Window.Height) = (w, h);
                game.Frame();
                Assert.Equal($"{w}x{h} {layout}", $"{w}x{h} {Describe()}");
            }
        }
    }

    /// <summary>
    /// Mode 0 leaves the game 920 of 1280 pixels. Only the start of the text is compared, so the
    /// pad's scale is free to change.
    /// </summary>
    [Fact]
    public void The_full_pad_stays_until_the_player_folds_it()
    {
        using var game = new GameStage().ToTitle();
        (game.Window.Width, game.Window.Height) = (720, 1280);
        GamePad.GetInstance().SwitchPad(GamePad.MODE_FULL);
        game.Frame();
        Assert.StartsWith("0: 0,0 720x920", Describe());
        // A window without room for it forgets nothing.
        game.Window.Height = 720;
        game.Frame();
        game.Window.Height = 1280;
        game.Frame();
        Assert.StartsWith("0: 0,0 720x920", Describe());
    }

    [Fact]
    public void Adverts_take_a_strip_below_an_upright_game_and_give_it_back()
    {
        using var game = new GameStage().ToTitle();
        // The strip is read as top edge and height: 1200+80 ends at the lower edge of a window
        // 1280 high, and a height of 0 means that there is none.
        string Look(int width, int height, bool hasAdverts)
        {
            (game.Window.Width, game.Window.Height, Config.ADMOB_ENABLE) = (width, height, hasAdverts);
            game.Frame();
            var strip = GameBanner.GetInstance();
            return $"{Describe()}, strip {strip.y_}+{strip.height_}";
        }

        Assert.Equal("1: 0,0 720x1026 240x342, pad 225%, strip 1200+80", Look(720, 1280, true));
        // Nearly square: the game gets smaller, so that none of it is behind the strip.
        Assert.Equal("2: 0,0 600x560 257x240, pad 175%, strip 560+80", Look(600, 640, true));
        Assert.Equal("2: 0,0 1280x720 426x240, pad 225%, strip 720+0", Look(1280, 720, true));
        Assert.Equal("1: 0,0 720x1084 240x361, pad 225%, strip 1280+0", Look(720, 1280, false));
    }

    /// <summary>
    /// Four cells in 5 to 235 are 57.5 wide, so cell 1 runs from 62 to 120 with its middle at 91. A
    /// single cell fills the whole row in spite of its padding.
    /// </summary>
    [Theory]
    [InlineData(5, 235, 0, 1, 4, "62 120 91")]
    [InlineData(0, 100, 4, 0, 1, "0 100 50")]
    public void A_row_of_keys_has_equal_cells(int left, int right, int padding, int index, int count, string expected) =>
        Assert.Equal(expected, string.Join(' ', GamePad.GetInstance().GetDivisionArea(left, right, padding, index, count)));
}
