/*
 * Checks how wide texts are measured, where their letters are drawn and how they shrink. Drawing
 * records the letters as quads of four corners, from which the tests read bounds, colours and
 * texture parts. Bounds come in pixels, so tests with a scale convert their units first. The
 * language and the current application are static state, which a test has to put back for those
 * after it.
 */
using System.Reflection;

namespace Larkmoor.Tests.Framework.Render;

public sealed class TextTest : IDisposable
{
    readonly Drawing drawing = new();
    Graphics G => drawing.G;

    public void Dispose() => drawing.Dispose();

    static Font MakeFont(int size)
    {
        var font = new Font();
        font.SetSize(size, true);
        return font;
    }

    /// <summary>The player's way to another language needs all files of the game.</summary>
    static void InEnglish(Action test)
    {
        // The field is private and found by its name, so renaming it breaks this test at run time
        // and not in the compiler.
        var language = typeof(Language).GetField("priorityLanguage_", BindingFlags.Static | BindingFlags.NonPublic);
        var old = language.GetValue(null);
        language.SetValue(null, 1);
        try
        {
            test();
        }
        finally
        {
            // The language is shared by the whole process, so it goes back even if the test
            // throws.
            language.SetValue(null, old);
        }
    }

    /// <summary>
    /// Other languages get 5/6 of the size, rounded: 12 becomes 10 and 8 becomes 7. Size 5 is not
    /// reduced any more.
    /// </summary>
    [Theory]
    [InlineData(Font.SIZE_SMALL, 12, 10)]
    [InlineData(Font.SIZE_MEDIUM, 24, 20)]
    [InlineData(Font.SIZE_LARGE, 30, 25)]
    [InlineData(8, 8, 7)]
    [InlineData(6, 6, 5)]
    [InlineData(5, 5, 5)]
    public void Texts_are_smaller_in_other_languages(int size, int height, int otherHeight)
    {
        var font = MakeFont(size);
        Assert.Equal(height, font.GetHeight());
        Assert.False(font.IsNeedLocalizeScale());
        // This is measured before the language changes; inside InEnglish the smaller font would be
        // reduced as well. GetHeight keeps giving the full size there, so only the widths shrink.
        var width = MakeFont(otherHeight).StringWidthF("123");
        InEnglish(() =>
        {
            Assert.Equal(height > 5, font.IsNeedLocalizeScale());
            Assert.Equal(width, font.StringWidthF("123"));
            Assert.Equal(height, font.GetHeight());
        });
    }

    sealed class App : IApplication
    {
        public override void OnUpdate() { }
        public override void OnDraw() { }
    }

    [Theory]
    [InlineData(100)]
    [InlineData(137)]
    [InlineData(450)]
    public void A_text_is_drawn_as_wide_as_it_is_measured(float scale)
    {
        var app = new App();
        app.SetScaleRatio(scale);
        IApplication.Init(app);
        G.Scale(scale);
        var pixels = scale / 100;
        foreach (var text in (string[])["Par 3, 152 yd", "グリーン", "ｱﾌﾟﾛｰﾁ 田", " . "])
        {
            // The next text begins where this one ended, but for the halves that whole pixels cost.
            G.DrawString("田", 100, 5);
            var (_, _, right, _) = drawing.TakeBounds();
            // The closing 田 makes spaces at the end of a text count, which leave no mark in the
            // bounds themselves. If the width is right, it falls on the same place as the one
            // drawn alone.
            G.DrawString(text + "田", 100 - G.StringWidthF(text), 5);
            Assert.InRange(drawing.TakeBounds().Item3 - right, -1, 1);

            G.DrawString("田" + text + "田", 100, 50, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM);
            var (left, _, end, bottom) = drawing.TakeBounds();
            Assert.InRange((left + end) / 2, 99 * pixels, 101 * pixels);
            Assert.InRange(bottom, 48 * pixels, 50 * pixels + 1);
        }
        IApplication.Init(null);
    }

    [Theory]
    [InlineData(100)]
    [InlineData(263)]
    [InlineData(450)]
    public void Letters_are_drawn_pixel_by_pixel_at_every_window_size(float scale)
    {
        G.Scale(scale);
        G.DrawString("芝 Fairway", 3.3f, 7.7f);
        var letters = 0;
        foreach (var call in drawing.Take())
        {
            for (var i = 0; i < call.Positions.Length; i += 4, letters++)
            {
                // Two opposite corners of a letter. The first must lie on whole pixels although
                // the text starts at 3.3 and 7.7, and the drawn size must equal the size of the
                // part in texels, so nothing is stretched.
                var (corner, opposite) = (call.Positions[i], call.Positions[i + 2]);
                Assert.Equal((MathF.Round(corner.X), MathF.Round(corner.Y)), (corner.X, corner.Y));
                var part = (call.Texcoords[i + 2] - call.Texcoords[i]) * new System.Numerics.Vector2(call.Brush.Texture.Width, call.Brush.Texture.Height);
                Assert.Equal((opposite.X - corner.X, opposite.Y - corner.Y), (part.X, part.Y));
            }
        }
        // One 芝 and the seven letters of Fairway; the space makes no quad.
        Assert.Equal(8, letters);
    }

    [Fact]
    public void A_text_that_is_too_wide_gets_smaller_down_to_four_units()
    {
        var width = G.StringWidthF("ロングホール");
        Assert.Equal(72, width);
        Assert.Equal(72, G.TextWidth("ロングホール", 80));
        // Six letters of 12 make 72. For 50 units they shrink to 8 each, so 48, and for 10 units
        // they stop at 4 each, so 24, which is wider than asked.
        Assert.Equal(48, G.TextWidth("ロングホール", 50));
        Assert.Equal(24, G.TextWidth("ロングホール", 10));
        Assert.InRange(G.DrawText("ロングホール", 10, 10, 50, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE), 30, 50);
        var (left, _, right, _) = drawing.TakeBounds();
        Assert.InRange(left, 9, 12);
        Assert.InRange(right, 40, 61);
    }

    [Fact]
    public void An_outline_is_eight_copies_under_the_text()
    {
        G.SetColor(Graphics.WHITE);
        G.DrawStringBold("田", 10, 10, Graphics.BLUE);
        // The first of every four corners stands for its letter. The order matters: the white text
        // must come last to lie on top of the blue copies.
        var colors = drawing.Take().SelectMany(call => call.Colors.Where((_, i) => i % 4 == 0)).ToArray();
        Assert.Equal([.. Enumerable.Repeat(Graphics.ArgbToColor(Graphics.BLUE), 8), Rgba.White], colors);
    }

    [Fact]
    public void Texts_that_are_drawn_again_leave_no_garbage()
    {
        void Draw()
        {
            G.DrawString("スコア 72", 10, 10);
            G.DrawStringBold("ホールインワン", 120, 40, Graphics.BLUE, Graphics.ANCHOR_CENTER);
            G.StringWidth("カップ");
            drawing.Gpu.Shapes.Flush();
        }
        drawing.Gpu.Drawn = null;
        // The first drawing may still fill caches and buffers; the one that is measured must get
        // by with these.
        Draw();
        Assert.Equal(0, Garbage.Of(Draw));
    }
}
