/*
 * Compares real pixels after drawing in three ways: at once, batched, and into an offscreen
 * picture. In a usual run only the first test is active; it starts this same program again under
 * xvfb-run, and there the explicit tests run. They pass a drawing to Look, which takes it down the
 * chosen road and reads the pixels back. All of them share one window, opened on first use, and
 * open it before they make any picture.
 */
using System.Diagnostics;
using Larkmoor.Host.Sdl;
using vanto.nexa.graphics;

namespace Larkmoor.Tests.Framework.Render;

/// <summary>Looks at real pixels: the explicit tests run in a process of their own, on a virtual display.</summary>
[Collection("pictures in a process of their own")]
public class PictureTest
{
    const int Width = 320, Height = 240;

    [Fact]
    public void Pixels_are_right_on_a_real_graphics_card()
    {
        // The child runs only the explicit tests of this class. This test is not one of them, so
        // the child does not start another child.
        using var child = Process.Start(new ProcessStartInfo("xvfb-run",
            ["-a", "-s", "-screen 0 640x480x24", Environment.ProcessPath, "-explicit", "only", "-class", typeof(PictureTest).FullName, "-noColor"])
        {
            RedirectStandardOutput = true,
        });
        // The output is read to its end before waiting. The other way round, a child that fills
        // the pipe would stop and wait for a reader, and neither process would go on.
        var output = child.StandardOutput.ReadToEnd();
        child.WaitForExit();
        // The output of the child becomes the message, so its failures can be read in this run.
        Assert.True(child.ExitCode == 0, output);
    }

    enum Road { Now, Batched, Offscreen }

    /// <summary>
    /// Opened only when a test asks for it, so the process that merely starts the child needs no
    /// display.
    /// </summary>
    static readonly Lazy<SdlWindow> window = new(() => SdlWindow.Open("pixels", Width, Height));

    /// <summary>What a drawing looks like, row by row from the top.</summary>
    static int[] Look(Road road, Action<Graphics> draw)
    {
        window.Value.Pump();
        var pixels = new int[Width * Height];
        // An offscreen picture is read from its own texture and not from the screen. Its sides are
        // powers of two and so larger than the window, but only the part of Width by Height is
        // read.
        if (road == Road.Offscreen)
        {
            var offscreen = Offscreen.CreateOffscreen((g, _) => { draw(g); return true; }, null,
                (ref int w, ref int h, ref Image.Format f, ref Image.Filter filter) => (w, h) = (Width, Height), 0, 1);
            offscreen.Render();
            offscreen.Image.GetImage().Read(0, 0, Width, Height, pixels);
            offscreen.Dispose();
            return pixels;
        }

        var canvas = Canvas.GetInstance();
        var screen = canvas.BeginPaint();
        if (road == Road.Batched)
            screen.BeginGLRender(true);
        draw(screen);
        canvas.EndPaint();
        // Batched shapes are still waiting while draw runs, so the screen is read only after
        // EndPaint has sent them.
        Machine.Gpu.Read(0, 0, Width, Height, pixels);
        return pixels;
    }

    /// <summary>
    /// The function gets column and row counted from the top left; for a size of 32, entry 33 is
    /// column 1 of row 1.
    /// </summary>
    static Image MakeImage(int size, int alphaType, Func<int, int, int> pixel)
    {
        var image = Drawing.MakeImage(size, size, alphaType);
        var pixels = new int[size * size];
        for (var i = 0; i < pixels.Length; i++)
            pixels[i] = pixel(i % size, i / size);
        image.GetImage().Write(0, 0, size, size, pixels);
        return image;
    }

    /// <summary>
    /// Each kind gets a pattern that fits it: a full gradient, diagonal stripes of four empty and
    /// four solid pixels, a gradient at alpha 128, and a disc with a soft edge. The alpha of the
    /// disc reaches 255 about 8.6 pixels from the centre and falls to 0 at 15. Gradients make a
    /// wrong place or mirroring visible.
    /// </summary>
    static Image MakeImage(int kind, int tone) => kind switch
    {
        Image.ALPHATYPE_OPAQUE => MakeImage(32, kind, (x, y) => Graphics.GetColorOfRGB(x * 8, y * 8, tone)),
        Image.ALPHATYPE_ALPHATEST => MakeImage(32, kind, (x, y) => (x + y) % 8 < 4 ? 0 : Graphics.GetColorOfRGB(tone, x * 8, y * 8)),
        Image.ALPHATYPE_TRANSPARENT => MakeImage(32, kind, (x, y) => Graphics.GetColorOfRGB(y * 8, tone, x * 8, 128)),
        _ => MakeImage(32, kind, (x, y) => Graphics.GetColorOfRGB(x * 8, 255 - tone, y * 8,
            (int)((15 - Math.Sqrt((x - 15.5) * (x - 15.5) + (y - 15.5) * (y - 15.5))) * 40))),
    };

    /// <summary>
    /// Batched drawing sorts by material and leaves the rest to depths and queues. It must not be seen: whatever lies over
    /// whatever, in any mode, looks as if it was drawn at once, one by one.
    /// </summary>
    [Fact(Explicit = true)]
    public void All_roads_give_the_same_picture()
    {
        // The window comes first, because the pictures made next are written to real textures.
        _ = window.Value;
        // Four kinds in three tones, 0, 100 and 200, so that one kind comes with several textures.
        var images = Enumerable.Range(0, 12).Select(i => MakeImage(i % 4, i / 4 * 100)).ToArray();
        for (var seed = 0; seed < 6; seed++)
        {
            var expected = Look(Road.Now, Scene);
            // Guards the comparison: two blank pictures would be the same as well.
            Assert.True(expected.Distinct().Count() > 1000);
            AssertSame(expected, Look(Road.Batched, Scene), $"batched, seed {seed}");
            AssertSame(expected, Look(Road.Offscreen, Scene), $"offscreen, seed {seed}");

            void Scene(Graphics g)
            {
                // The generator is made anew inside the scene, so each road gets the same 150
                // shapes. The number and order of random calls must not depend on the road.
                var random = new Random(seed);
                g.SetColor(Graphics.GRAY);
                g.FillRect(0, 0, Width, Height);
                // Everything is doubled, so places up to half the width and height cover the whole
                // screen.
                g.Scale(200);
                for (var i = 0; i < 150; i++)
                {
                    var (x, y, color) = (random.Next(Width / 2), random.Next(Height / 2), random.Next());
                    // Four of eight numbers choose a special mode and the others the normal one,
                    // so special and plain shapes often overlap.
                    switch (random.Next(8))
                    {
                        case 0: g.SetRenderMode(Graphics.OP_ADD, 128); break;
                        case 1: g.SetRenderMode(Graphics.OP_ADD, 200, 255); break;
                        case 2: g.SetRenderMode(Graphics.OP_SUB, 100, 100); break;
                        case 3: g.SetRenderMode(Graphics.OP_SUB, 100, 255); break;
                        default: g.SetRenderMode(); break;
                    }
                    // The numbers 0 to 2 serve as the blend mode themselves; the other five mean
                    // no blending.
                    g.SetBlendMode(random.Next(8) is var blend and < 3 ? blend : Graphics.BLEND_NONE, color);
                    g.SetFlipMode(random.Next(4));
                    // A random number is never negative, so the alpha of the bare colour is at
                    // most 127 and the shape is translucent. The other half are made solid.
                    g.SetColor(random.Next(2) == 0 ? color : color | Graphics.BLACK);
                    if (random.Next(4) == 0)
                        g.FillRect(x, y, 20, 10);
                    else
                        g.DrawImage(images[random.Next(images.Length)], x, y);
                }
            }
        }
    }

    /// <summary>Blending rounds, by one step in either direction.</summary>
    static void AssertSame(int[] expected, int[] actual, string what)
    {
        // Compares blue, green and red and leaves alpha out. If each side may round by one step,
        // the two can be 2 apart: 0x80 against 0x82 passes, 0x83 does not.
        for (var i = 0; i < expected.Length; i++)
            for (var shift = 0; shift < 24; shift += 8)
                Assert.True(Math.Abs((expected[i] >> shift & 255) - (actual[i] >> shift & 255)) <= 2,
                    $"{what}: {expected[i]:x8} became {actual[i]:x8} at {i % Width}, {i / Width}");
    }

    /// <summary>
    /// The gray 0x81 is 129. Five bits keep it as 16, which widens to 132 or 0x84; four bits keep
    /// it as 8, which widens to 0x88. A picture drawn with more or fewer bits than its format has
    /// would show another value.
    /// </summary>
    [Theory(Explicit = true)]
    [InlineData(Image.Format.ARGB32, 0x81)]
    [InlineData(Image.Format.RGB565, 0x84)]
    [InlineData(Image.Format.ARGB4444, 0x88)]
    public void A_picture_is_drawn_as_finely_as_it_keeps_its_colours(Image.Format format, int gray)
    {
        _ = window.Value;
        var image = Image.CreateImage(40, 40, format, Image.Filter.Point);
        Offscreen.Render(image, (g, _) =>
        {
            g.FillRect(0, 0, 40, 40, Graphics.GetColorOfRGB(0x81, 0x81, 0x81));
            return true;
        });
        // The last pixel is read, which also shows that the fill reaches the far corner. The mask
        // leaves blue.
        Assert.Equal(gray, image.GetARGBPixel(39, 39) & 255);
    }

    [Fact(Explicit = true)]
    public void The_last_of_ten_thousand_squares_is_on_top()
    {
        _ = window.Value;
        // Three nearly black textures, so the 9999 squares are spread over several materials and
        // sorting could bring any of them to the front.
        var images = Enumerable.Range(0, 3).Select(i => MakeImage(8, Image.ALPHATYPE_OPAQUE, (_, _) => Graphics.GetColorOfRGB(i, i, i))).ToArray();
        var last = MakeImage(8, Image.ALPHATYPE_OPAQUE, (_, _) => Graphics.LIME);
        foreach (var road in (Road[])[Road.Batched, Road.Offscreen])
        {
            // The lime square comes last and has a texture of its own. Only depth can keep it on
            // top, so 10000 layers must remain distinguishable.
            var pixels = Look(road, g =>
            {
                for (var i = 1; i < 10000; i++)
                    g.DrawImage(images[i % 3], 0, 0);
                g.DrawImage(last, 0, 0);
            });
            for (var y = 0; y < 8; y++)
                Assert.Equal([Graphics.LIME], pixels.AsSpan(y * Width, 8).ToArray().Distinct());
        }
    }

    [Fact(Explicit = true)]
    public void A_steady_scene_costs_a_draw_call_for_each_texture_and_no_memory()
    {
        _ = window.Value;
        var images = Enumerable.Range(0, 12).Select(i => MakeImage(8, i % 2, (_, _) => Graphics.RED)).ToArray();
        void Frame()
        {
            var g = Canvas.GetInstance().BeginPaint();
            g.BeginGLRender(true);
            // 7919 leaves 11 when divided by 12, so the textures go round as 0, 11, 10 and so on.
            // Neighbouring squares never share one, and only sorting can bring 3000 drawings down
            // to 12 calls.
            for (var i = 0; i < 3000; i++)
                g.DrawImage(images[i * 7919 % 12], i % 300, i / 15);
            Canvas.GetInstance().EndPaint();
        }
        // A first frame lets buffers and materials come into being before calls and memory are
        // counted.
        Frame();
        Log.StartLogDrawCall();
        Frame();
        Assert.Equal(12, Log.EndLogDrawCall().Values.Sum());
        Assert.Equal(0, Garbage.Of(Frame));
    }

    [Fact(Explicit = true)]
    public void Texts_stand_upright_in_pure_colours()
    {
        _ = window.Value;
        var font = new Font();
        // The font is drawn on a grid of 16 dots: here one is two pixels.
        font.SetSize(16, false);
        foreach (var road in (Road[])[Road.Now, Road.Batched])
        {
            // Scaled to double size, the letter at 10, 10 covers the pixels from 20 to 51 both
            // ways. That makes four blocks of 16 by 16, one for each quarter.
            var pixels = Look(road, g =>
            {
                g.SetColor(Graphics.BLACK);
                g.FillRect(0, 0, Width, Height);
                g.Scale(200);
                g.PushFont(font);
                g.SetColor(Graphics.YELLOW);
                g.DrawString("Ｌ", 10, 10);
                g.PopFont();
            });
            // Counts the pixels of pure yellow in one block, with i / 16 as the row and i % 16 as
            // the column. Mixed edge pixels do not count.
            int Count(int x, int y) => Enumerable.Range(0, 256).Count(i => pixels[(y + i / 16) * Width + x + i % 16] == Graphics.YELLOW);
            // An upright L leaves the upper right quarter empty and fills the other three. Turned
            // over or mirrored, it would leave a different one empty. The ranges leave room for
            // the shapes of different fonts.
            Assert.Equal(0, Count(36, 20));
            Assert.InRange(Count(20, 20), 8, 60);
            Assert.InRange(Count(20, 36), 20, 90);
            Assert.InRange(Count(36, 36), 8, 60);
        }
    }

    [Fact(Explicit = true)]
    public void Pixels_come_back_as_they_were_written()
    {
        _ = window.Value;
        // Colour and alpha depend on the place, so a swapped row or column shows: at 31, 1 the
        // alpha is 31 * 8 = 248.
        var image = MakeImage(32, Image.ALPHATYPE_OPATRANS, (x, y) => Graphics.GetColorOfRGB(x, y, 200, x * 8));
        Assert.Equal(Graphics.GetColorOfRGB(31, 1, 200, 248), image.GetARGBPixel(31, 1));
        // The new values have an alpha of 0 and must still come back unchanged, without their
        // colour being lost. The pixel at 29, 0 lies just outside the area and must keep its old
        // value.
        image.SetARGBPixels(30, 0, 2, 2, [1, 2, 3, 4], 0);
        Assert.Equal([1, 2, 3, 4], image.GetARGBPixels(30, 0, 2, 2, null, 0));
        Assert.Equal(Graphics.GetColorOfRGB(29, 0, 200, 232), image.GetARGBPixel(29, 0));

        // The card holds the same as the copy in memory.
        GC.Collect();
        Assert.Equal([1, 2, 3, 4], image.GetARGBPixels(30, 0, 2, 2, null, 0));
        image.Dispose();
    }

    [Fact(Explicit = true)]
    public void Clips_ratios_and_mirrors_hit_the_right_pixels()
    {
        _ = window.Value;
        // Only the upper left quarter is red, so each flip or turn moves the red to a place that
        // can be told.
        var corner = MakeImage(16, Image.ALPHATYPE_OPAQUE, (x, y) => x < 8 && y < 8 ? Graphics.RED : Graphics.BLUE);
        foreach (var road in Enum.GetValues<Road>())
        {
            var pixels = Look(road, g =>
            {
                g.PushImageExpand(0);
                g.SetColor(Graphics.WHITE);
                g.FillRect(0, 0, Width, Height);

                g.DrawImage(corner, 0, 0);
                g.SetFlipMode(Graphics.FLIP_HORIZONTAL);
                g.DrawImage(corner, 20, 0);
                // A turn to the right brings the red to the upper right, columns 48 to 55.
                g.SetFlipMode(Graphics.FLIP_ROTATE_RIGHT);
                g.DrawImage(corner, 40, 0);
                g.SetFlipMode(Graphics.FLIP_NONE);

                // White × 100 / 255 is left, and 100 of the red is taken from it.
                g.SetColor(Graphics.RED);
                g.PushRenderMode(Graphics.OP_SUB, 100, 100);
                g.FillRect(60, 0, 16, 16);
                g.PopRenderMode();

                g.SetClipEnable(true);
                g.PushClip(80, 0, 8, 8);
                // The whole screen is filled, but only columns 80 to 87 and rows 0 to 7 may
                // change.
                g.FillRect(0, 0, Width, Height);
                g.PopClip();

                // The shapes drawn until the end mark form the clip and are not seen themselves.
                // The first adds a square; after the mode is set to false, the second cuts a hole
                // into it.
                g.SetFigureClipBegin(true);
                g.FillRect(100, 0, 16, 16);
                g.SetFigureClipMode(false);
                g.FillRect(104, 4, 8, 8);
                g.SetFigureClipEnd();
                g.FillRect(0, 0, Width, Height);
                g.ClearFigureClip();
                // Lies outside the figure, so it appears only if the clip is really gone.
                g.FillRect(120, 0, 4, 4);
            });

            // Colours must match exactly, because these shapes lie on whole pixels and need no
            // rounding.
            void At(int x, int y, int color) =>
                Assert.True(pixels[y * Width + x] == color, $"{road}: {pixels[y * Width + x]:x8} at {x}, {y} instead of {color:x8}");

            // The points lie on both sides of each edge, so a shift by one pixel is noticed.
            // Column 16 is still white, which shows that the picture is drawn at its own size.
            At(0, 0, Graphics.RED);
            At(8, 0, Graphics.BLUE);
            At(0, 8, Graphics.BLUE);
            At(16, 0, Graphics.WHITE);
            // Mirrored at 20, the picture has its red in columns 28 to 35, so 27 is still blue.
            At(27, 0, Graphics.BLUE);
            At(35, 0, Graphics.RED);
            At(47, 0, Graphics.BLUE);
            At(55, 7, Graphics.RED);
            At(60, 15, Graphics.GetColorOfRGB(0, 100, 100));
            At(87, 7, Graphics.RED);
            At(88, 7, Graphics.WHITE);
            At(87, 8, Graphics.WHITE);
            At(100, 0, Graphics.RED);
            // Inside the hole, which reaches from 104 to 111.
            At(105, 5, Graphics.WHITE);
            At(116, 0, Graphics.WHITE);
            At(123, 3, Graphics.RED);
        }
    }
}
