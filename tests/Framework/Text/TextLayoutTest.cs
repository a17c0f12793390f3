/*
 * Checks how TextLayout breaks, colours, reveals and shrinks text, and that repeated drawing
 * allocates nothing. LayOut prepares a layout and Lines shows its line breaks as slashes. Tests of
 * appearing letters need a Stage, whose frames move the time on, and tests of English need a
 * Translator, as both line breaking and speed depend on the language.
 */
using Larkmoor.Tests.Framework.App;

namespace Larkmoor.Tests.Framework.Text;

public class TextLayoutTest
{
    static TextLayout LayOut(string text, float width, float height = -1, bool hangs = false, bool shrinks = false)
    {
        var layout = new TextLayout(shrinks, true);
        layout.SetSize(width, height);
        layout.SetTextFormat(hangs);
        layout.SetText(text);
        return layout;
    }

    /// <summary>
    /// Blocks with the same y form one line, however many pieces a change of colour cuts it into.
    /// </summary>
    static string Lines(TextLayout layout) =>
        string.Join('/', layout.textBlocks_.GroupBy(block => block.y_).Select(line => string.Concat(line.Select(block => block.text_))));

    /// <summary>
    /// A letter is 12 wide, so five fit into 60. The comma comes sixth: it starts the next line, or
    /// stays past the edge when it may hang. Tags take no room, and an unknown one is shown as
    /// text.
    /// </summary>
    [Theory]
    [InlineData("あいうえお、かきく", false, "あいうえお/、かきく")]
    [InlineData("あいうえお、かきく", true, "あいうえお、/かきく")]
    [InlineData("あい<co=0070FF>うえおか</co>き", false, "あいうえお/かき")]
    [InlineData("あい<br>う\nえ", false, "あい/う/え")]
    [InlineData("あ<い>う<", false, "あ<い>う</")]
    public void Japanese_breaks_anywhere(string text, bool hangs, string lines) => Assert.Equal(lines.TrimEnd('/'), Lines(LayOut(text, 60, hangs: hangs)));

    /// <summary>
    /// The third text is translated before it is broken. A word wider than the whole line is cut.
    /// </summary>
    [Theory]
    [InlineData("One two three", "One two /three")]
    [InlineData("One <co=0070FF>two</co> three", "One two /three")]
    [InlineData("お金が足りません", "You don't /have enough /money")]
    [InlineData("Incomprehensibilities are long", "Incomprehensi/bilities are lo/ng")]
    public void English_moves_whole_words(string text, string lines)
    {
        using var _ = new Translator("en");
        Assert.Equal(lines, Lines(LayOut(text, 60)));
    }

    /// <summary>
    /// The Korean particle follows the sound before it: 강 ends in a consonant and takes 을, 나 ends
    /// in a vowel and takes 를. The digit 3 counts as it is spoken, with a consonant at its end.
    /// </summary>
    [Theory]
    [InlineData("<co=0070FF>青", "<co=0,112,255>青")]
    [InlineData("<co=what>黒", "<co=0,0,0>黒")]
    [InlineData("<ff>一<ff><ff>二<ff>", "一<br><ff><br>二")]
    [InlineData("강<kr=2>", "강을")]
    [InlineData("나<kr=2>", "나를")]
    [InlineData("3<kr=1>", "3이")]
    [InlineData("<kr=0>", "은")]
    public void Two_ways_to_write_the_same(string one, string other)
    {
        // Compares letter by letter with line and colour, so it does not matter how the letters
        // are split into blocks.
        static object[] Look(string text) => [.. LayOut(text, 60, 30).textBlocks_.SelectMany(block => block.text_, (block, letter) => (letter, block.y_, block.color_))];
        Assert.Equal(Look(other), Look(one));
    }

    [Fact]
    public void Letters_appear_one_by_one()
    {
        using var stage = new Stage();
        var layout = LayOut(new string('あ', 30), -1);
        layout.SetSpeed(1000);
        int Shown() => layout.StringWidth() / 12;

        layout.Frame();
        Assert.Equal(1, Shown());
        // At this speed one letter comes per frame: one after the first, ten after nine more.
        stage.Frames(9);
        layout.Frame();
        Assert.Equal(10, Shown());
        layout.Flush();
        stage.Frame();
        layout.Frame();
        Assert.True(layout.IsEnd());
    }

    [Fact]
    public void English_letters_appear_faster()
    {
        using var stage = new Stage();
        using var _ = new Translator("en");
        var layout = LayOut(new string('x', 30), -1);
        layout.SetSpeed(1000);
        layout.Frame();
        stage.Frames(9);
        layout.Frame();
        // The share of the full width gives the count, as all letters are alike: 15 of 30, where
        // Japanese shows 10 in the same time.
        Assert.Equal(15, layout.StringWidth() * 30 / layout.GetTextWidth());
    }

    /// <summary>
    /// Ten letters of 12 fill 120 exactly. One unit less gives letters of 10, though 11 would fit
    /// as well.
    /// </summary>
    [Theory]
    [InlineData(120, 120)]
    [InlineData(119, 100)]
    [InlineData(95, 90)]
    public void A_text_gets_smaller_until_it_fits(int room, int width) =>
        Assert.Equal(width, new Graphics().DrawText("あいうえおかきくけこ", 0, 0, room, 0));

    [Fact]
    public void A_screen_of_known_texts_costs_no_memory()
    {
        using var stage = new Stage();
        var g = new Graphics();
        // The texts are made beforehand, as building them inside Draw would count as garbage.
        var texts = Enumerable.Range(0, 50).Select(i => $"<co=0070FF>{i}</co>人のお客<ruby=きゃく>").ToArray();
        TextLayout.SetCacheSize(20);
        void Draw()
        {
            foreach (var text in texts)
            {
                TextLayout.Draw(g, text, 0, 0, 100, 30, 0, 2, 17, false);
                g.DrawString("はい", 0, 0);
                g.DrawStringBold2(text, 0, 0, 0);
            }
            Machine.Gpu.Present(false);
        }
        // Two passes with a frame between them fill the caches and buffers, so only the third is
        // measured.
        Draw();
        stage.Frame();
        Draw();
        Assert.Equal(0, Garbage.Of(Draw));
    }
}
