/*
 * Checks pictures that are drawn by callbacks instead of being loaded. An Offscreen has a dynamic
 * layer and may have a fixed one, each with a callback that draws and returns whether there was
 * anything new. Frame runs one round for all of them, first the update and then the rendering. The
 * callbacks read size and hasNews when they are called, so a test steers them by changing these
 * fields between frames.
 */
using Larkmoor.Tests.Framework.App;
using vanto.nexa.graphics;
using vanto.nexa.surface;

namespace Larkmoor.Tests.Framework.Render;

public sealed class OffscreenTest : IDisposable
{
    readonly Drawing drawing = new();
    (int Width, int Height) size = (100, 60);
    bool hasNews = true;

    public void Dispose()
    {
        // Offscreens are kept in a global list, so those left over would be drawn in the next test
        // too.
        Offscreen.DisposeAll();
        drawing.Dispose();
    }

    /// <summary>
    /// The size is asked for through a callback that reads the field, so a later change of size
    /// reaches an offscreen that already exists.
    /// </summary>
    Offscreen Create(Offscreen.RenderMethod dynamic, Offscreen.RenderMethod fixedLayer = null, int density = 1) =>
        Offscreen.CreateOffscreen(dynamic, fixedLayer,
            (ref int w, ref int h, ref Image.Format f, ref Image.Filter filter) => (w, h) = size, 0, density);

    static void Frame()
    {
        Offscreen.UpdateAll();
        Offscreen.RenderAll();
    }

    /// <summary>
    /// Sides are rounded up to a power of two, with 32 as the smallest: 100 by 60 becomes 128 by
    /// 64. Density 2 turns 1000 by 600 into 2000 by 1200 and so 2048 by 2048, drawn at half that
    /// width. When the card allows only 1024, the picture stays within it and is drawn at its full
    /// width.
    /// </summary>
    [Theory]
    [InlineData(100, 60, 1, 8192, 128, 64, 128)]
    [InlineData(10, 10, 1, 8192, 32, 32, 32)]
    [InlineData(1000, 600, 2, 8192, 2048, 2048, 1024)]
    [InlineData(1000, 600, 2, 1024, 1024, 1024, 1024)]
    public void Pictures_have_sides_that_are_powers_of_two(int w, int h, int density, int max, int width, int height, int drawnWidth)
    {
        drawing.Gpu.MaxTextureSize = max;
        size = (w, h);
        var image = Create((_, _) => true, null, density).Image;
        Assert.Equal((width, height), (image.GetWidth(), image.GetHeight()));
        drawing.Take();
        drawing.G.PushImageExpand(0);
        drawing.G.DrawImage(image, 0, 0);
        Assert.Equal(drawnWidth, drawing.TakeBounds().Item3);
    }

    [Fact]
    public void Without_news_nothing_is_drawn_and_texts_stay()
    {
        var offscreen = Create((g, o) =>
        {
            // Leaves before touching the picture, so the rectangle and the text of the last round
            // remain.
            if (!hasNews)
                return false;
            g.FillRect(0, 0, 10, 10);
            o.Image.AddTextRenderTask("fairway", 1, 2, 17, -1, new Font());
            return true;
        });
        Frame();
        Assert.Single(drawing.Take());

        hasNews = false;
        Frame();
        Assert.Empty(drawing.Take());
        Assert.Equal(1, offscreen.Image.textRenderTasksNum_);

        hasNews = true;
        // The update is left out on purpose: the callback is asked for news only there, so
        // rendering alone draws nothing.
        Offscreen.RenderAll();
        Assert.Empty(drawing.Take());
    }

    [Fact]
    public void A_touch_area_is_held_as_long_as_its_picture_is_shown()
    {
        var areas = new List<TouchComponent>();
        Create((_, o) =>
        {
            if (!hasNews)
                return false;
            // Each round with news brings a new area that starts with one holder, so the list
            // shows which ones are still held.
            areas.Add(new() { width = 10, height = 10, hasCount = 1 });
            o.Image.AddTouchTask(new Stage.View(), areas[^1]);
            return true;
        });
        Frame();
        hasNews = false;
        Frame();
        Assert.Equal([1], areas.Select(area => area.hasCount));

        hasNews = true;
        Frame();
        // Drawing anew replaces the picture, which lets go of the area of the old one and holds
        // only the new one.
        Assert.Equal([0, 1], areas.Select(area => area.hasCount));
    }

    [Fact]
    public void The_kept_layer_moves_without_being_drawn_again()
    {
        // Counts how often the callback of the fixed layer runs; the dynamic one always has news
        // but draws nothing.
        var painted = 0;
        var offscreen = Create(
            (g, o) => true,
            (g, o) =>
            {
                painted++;
                g.FillRect(10, 20, 10, 10);
                return true;
            });
        Frame();
        // Rows of the picture, from below.
        Assert.Equal((10f, 64f - 20), Corner());
        // The layer moves 5 to the left and 7 down. Rows count from below in a picture 64 high, so
        // 64 - 20 becomes 64 - 27.
        offscreen.SetStaticsTransform(-5, 7, 0, 1, 1);
        Frame();
        Assert.Equal((5f, 64f - 27), Corner());

        // A height of 200 needs a picture 256 high. The corner keeps its distance from the top,
        // and the layer is still not painted again.
        size = (100, 200);
        Frame();
        Assert.Equal((5f, 256f - 27), Corner());
        Assert.Equal(1, painted);

        (float, float) Corner()
        {
            var call = Assert.Single(drawing.Take());
            return (call.Positions[0].X, call.Positions[0].Y);
        }
    }

    [Fact]
    public void A_steady_frame_leaves_no_garbage()
    {
        // Calls are not recorded here, since lists kept by the test would count as garbage
        // themselves.
        drawing.Gpu.Drawn = null;
        var images = Enumerable.Range(0, 4).Select(alphaType => Drawing.MakeImage(16, 16, alphaType)).ToArray();
        var offscreen = Create(Draw, Draw);

        // Serves both layers and also draws straight to the screen, where there is no offscreen
        // and o is null. Each push has its pop, so the state is the same after every round.
        bool Draw(Graphics g, Offscreen o)
        {
            o?.Clear(255, 0, 255, 0);
            o?.SetStaticsTransform(1, 2, 0, 1, 1);
            foreach (var image in images)
                g.DrawImage(image, 5, 5);
            g.PushClip(1, 1, 10, 10);
            g.PushRenderMode(Graphics.OP_SUB, 100, 100);
            g.FillRoundRect(1, 1, 50, 50, 5);
            g.PopRenderMode();
            g.PopClip();
            g.DrawImage(images[0], 5, 5);
            return true;
        }

        void WholeFrame()
        {
            Frame();
            var g = drawing.G;
            g.DrawImage(offscreen.Image, 0, 0);
            Draw(g, null);
            g.BeginGLRender(true);
            Draw(g, null);
            g.EndGLRender(false);
        }

        // The first frames may still fill caches and enlarge buffers; only a frame after them is
        // measured.
        for (var i = 0; i < 5; i++)
            WholeFrame();
        Assert.Equal(0, Garbage.Of(WholeFrame));
    }
}
