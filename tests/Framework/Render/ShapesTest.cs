/*
 * Checks where lines, rectangles, arcs and pictures land on the screen, which part of a picture
 * they show and how they are grouped into draw calls. The tests draw through G and then take from
 * the recording Drawing either the bounds, with y from the top, or the calls themselves, with y
 * from the bottom of a screen 280 high. Taking empties the record, so one test can draw and
 * measure several times.
 */
namespace Larkmoor.Tests.Framework.Render;

public sealed class ShapesTest : IDisposable
{
    readonly Drawing drawing = new();
    Graphics G => drawing.G;

    public void Dispose() => drawing.Dispose();

    [Fact]
    public void Outlines_and_lines_cover_whole_units()
    {
        void Covers(double left, double top, double right, double bottom, Action draw)
        {
            draw();
            Assert.Equal((left, top, right, bottom), drawing.TakeBounds());
        }

        // DrawRect puts its right and bottom lines beyond the given size, at x 30 and y 15, and so
        // ends at 31 and 16. DrawRect2 stays within the size, and DrawRectPoint takes the opposite
        // corner instead of a size.
        Covers(10, 10, 31, 16, () => G.DrawRect(10, 10, 20, 5));
        Covers(10, 10, 30, 15, () => G.DrawRect2(10, 10, 20, 5));
        Covers(10, 10, 30, 15, () => G.DrawRectPoint(10, 10, 30, 15));
        // A line of width 1 covers the units at both of its ends, 0 to 9, in either direction. The
        // line of width 3 below stops at its end point 30 and covers y 18 to 21.
        Covers(0, 5, 10, 6, () => G.DrawLine(0, 5, 9, 5, 1));
        Covers(0, 5, 10, 6, () => G.DrawLine(9, 5, 0, 5, 1));
        Covers(20, 18, 30, 21, () => G.DrawLine(20, 20, 30, 20, 3));
        Covers(25, 0, 50, 25, () => G.DrawArc(0, 0, 50, 50, 0, 90, 4));
        Covers(25, 0, 50, 25, () => G.DrawArc(0, 0, 50, 50, 0, 90, 0));
        Covers(20, 0, 40, 10, () => G.FillArc(0, 0, 40, 20, 0, 90));
    }

    [Fact]
    public void A_picture_fills_its_standard_size_with_all_its_pixels()
    {
        G.PushImageExpand(0);
        var image = Drawing.MakeImage(96, 96);
        image.SetStandardResolution(48, 48);
        G.DrawImage(image, 10, 10);
        var call = Assert.Single(drawing.Take());
        // Corner 3 is the bottom left and corner 1 the top right. The 96 pixels are drawn over 48
        // units, so the edges are at 10 and 58.
        Assert.Equal((10, 280 - 58), (call.Positions[3].X, call.Positions[3].Y));
        Assert.Equal((58, 280 - 10), (call.Positions[1].X, call.Positions[1].Y));
        Assert.Equal((0, 0, 1, 1), (Round(call.Texcoords[3].X), Round(call.Texcoords[3].Y), Round(call.Texcoords[1].X), Round(call.Texcoords[1].Y)));

        static double Round(float value) => Math.Round(value, 2);
    }

    [Fact]
    public void Two_parts_of_a_picture_without_its_colours_show_each_their_own()
    {
        var image = Drawing.MakeImage(2, 1);
        image.SetARGBPixels(0, 0, 2, 1, [Graphics.RED, Graphics.YELLOW], 0);
        G.SetBlendMode(Graphics.BLEND_GRAYSCALE, 0);
        G.DrawImage(image, 0, 0, 0, 0, 1, 1);
        G.DrawImage(image, 1, 0, 1, 0, 1, 1);

        var pixel = new int[1];
        int[] Shown() => [.. drawing.Take().Select(call =>
        {
            // Grey is the mean of the three channels: 255 / 3 = 85 for red and 510 / 3 = 170 for
            // yellow. The two calls must have different textures, since the same pixel is read
            // from both.
            call.Brush.Texture!.Read(0, 0, 1, 1, pixel);
            return pixel[0] & 255;
        })];
        Assert.Equal([85, 170], Shown());
    }

    [Fact]
    public void A_mirrored_picture_stays_in_its_place_unless_it_is_stretched()
    {
        G.PushImageExpand(0);
        var image = Drawing.MakeImage(16, 16);
        G.SetFlipMode(Graphics.FLIP_HORIZONTAL);
        G.DrawImage(image, 100, 50);
        Assert.Equal((100, 50, 116, 66), drawing.TakeBounds());
        G.DrawScaledImage(image, 100, 50, 32, 32, 0, 0, 16, 16);
        // Stretched, the picture keeps its right edge at 100 + 16, the width of the source, and
        // grows to the left: 116 - 32 = 84.
        Assert.Equal((84, 50, 116, 82), drawing.TakeBounds());
    }

    [Fact]
    public void An_image_clip_cuts_the_source_also_of_a_mirrored_picture()
    {
        G.PushImageExpand(0);
        var image = Drawing.MakeImage(40, 40);
        // NaN leaves the vertical direction without a clip.
        G.SetImageClip(20, float.NaN, 10, float.NaN);

        (double, double) Source()
        {
            G.DrawImage(image, 0, 0);
            var call = Assert.Single(drawing.Take());
            Assert.Equal((20f, 30f), (call.Positions[0].X, call.Positions[1].X));
            return (Math.Round(call.Texcoords[0].X * 40, 1), Math.Round(call.Texcoords[1].X * 40, 1));
        }

        Assert.Equal((20, 30), Source());
        G.SetFlipMode(Graphics.FLIP_HORIZONTAL);
        // In the mirror, x 20 shows texel 40 - 20 = 20 and x 30 shows 40 - 30 = 10.
        Assert.Equal((20, 10), Source());
        G.SetFlipMode(Graphics.FLIP_NONE);
    }

    [Fact]
    public void Neighbours_with_the_same_texture_and_state_share_a_draw_call()
    {
        Image a = Drawing.MakeImage(8, 8), b = Drawing.MakeImage(8, 8);
        for (var i = 0; i < 10; i++)
            G.DrawImage(a, i, 0);
        G.DrawImage(b, 0, 0);
        G.SetClip(0, 0, 5, 5);
        G.DrawImage(b, 0, 0);
        G.ClearClip();
        G.DrawImage(a, 0, 0);
        var calls = drawing.Take();
        // Ten pictures of 6 indices each make the 60. The new clip splits the two draws of b, and
        // the last a can't join the first ones because that would change the order of drawing.
        Assert.Equal([60, 6, 6, 6], calls.Select(c => c.Indices.Length));
        Assert.Equal(new Area(0, 275, 5, 5), calls[2].Brush.Clip);
    }
}
