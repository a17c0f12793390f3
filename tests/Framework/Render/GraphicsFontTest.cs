/*
 * Checks titles that come as pictures, both drawing them from the content folder and making them
 * from a screen image.
 */
namespace Larkmoor.Tests.Framework.Render;

public class GraphicsFontTest
{
    [Fact]
    public void A_drawn_title_is_shown_at_half_size_or_smaller()
    {
        using var drawing = new Drawing();
        var content = Machine.ContentFolder;
        // The content folder is static, so the test points it at a temporary one that holds a
        // single title.
        Machine.ContentFolder = Directory.CreateTempSubdirectory("larkmoor-test-").FullName;
        try
        {
            var folder = Directory.CreateDirectory(Path.Combine(Machine.ContentFolder, GraphicsFont.GetFolder())).FullName;
            File.WriteAllBytes(Path.Combine(folder, "open.png"), new Picture(300, 60, new int[300 * 60]).ToPng());
            drawing.G.PushImageExpand(0);
            Assert.True(GraphicsFont.Draw(drawing.G, "open", 10, 20, -1, 17));
            // 300 × 60 at half size is 150 × 30.
            Assert.Equal((10, 20, 160, 50), drawing.TakeBounds());
            // Unless it hangs from its top, it stays in the middle of its line.
            Assert.True(GraphicsFont.Draw(drawing.G, "open", 10, 20, 100, Graphics.ANCHOR_LEFT));
            // A width of 100 shrinks the picture to a third, 20 high. In a line of 30 that leaves
            // 5 above it, hence 25.
            Assert.Equal((10, 25, 110, 45), drawing.TakeBounds());
            Assert.False(GraphicsFont.Draw(drawing.G, "closed", 10, 20, -1, 17));
        }
        finally
        {
            // Has to come before the folder is set back, or the real content would be deleted.
            Directory.Delete(Machine.ContentFolder, recursive: true);
            Machine.ContentFolder = content;
        }
    }

    [Fact]
    public void A_title_from_the_screen_gets_the_colours_that_were_ordered()
    {
        const int Ground = Graphics.BLUE, Inner = Graphics.YELLOW, Outer = Graphics.GRAY;
        int[] row = [Ground, Graphics.BLACK, Graphics.WHITE, Graphics.RED, Graphics.WHITE, Graphics.BLACK, Ground];
        var screen = Image.CreateImage(7, 3, Image.Format.ARGB32, Image.Filter.Default);
        screen.SetARGBPixels(0, 0, 7, 3, [.. Enumerable.Repeat(Ground, 7), .. row, .. row], 0);
        var title = GraphicsFontForm.Convert(new("", "", 12, 0, [Graphics.LIME, Graphics.NAVY], null, 0, [Inner, Outer]), screen);
        // The plain border is cropped, so 7 × 3 becomes 5 × 2. Black turns into the outer colour
        // and white into the inner one, while red takes the fill, which runs from lime in the top
        // row to navy in the bottom one.
        Assert.Equal([Outer, Inner, Graphics.LIME, Inner, Outer, Outer, Inner, Graphics.NAVY, Inner, Outer], title.GetARGBPixels(0, 0, 5, 2, null, 0));
    }
}
