/*
 * Checks the state that Graphics keeps between drawing calls: origin, scale, clip, matrices,
 * render modes and the stacks that save them. Each test gets its own Drawing, an open paint pass
 * whose draw calls can be measured. Some tests read the state back directly, while others draw a
 * rectangle and compare its bounds on the screen. ResetRender and EndState both clear up what was
 * pushed, the first for a new picture and the second back to the matching BeginState.
 */
using System.Reflection;

namespace Larkmoor.Tests.Framework.Render;

public sealed class DrawingStateTest : IDisposable
{
    readonly Drawing drawing = new();
    Graphics G => drawing.G;

    public void Dispose() => drawing.Dispose();

    [Fact]
    public void A_point_goes_by_origin_scale_and_render_rectangle()
    {
        G.SetRenderRect(3, 4, 100, 100);
        G.Scale(200);
        G.SetOrigin(10, 5);
        // Origin first, then scale, then the corner of the render rectangle: (10 + 1) × 2 + 3 = 25
        // and (5 + 1) × 2 + 4 = 16.
        Assert.Equal([25f, 16f], G.GetTransPoint(1, 1, null));
    }

    [Fact]
    public void What_a_failed_drawing_leaves_on_the_stacks_is_gone_with_the_next_picture()
    {
        G.SetOrigin(7, 0);
        G.PushOrigin();
        G.ResetRender();
        G.SetOrigin(3, 0);
        // The stack is empty by now, so this must not bring back the 7 pushed before the reset.
        G.PopOrigin();
        Assert.NotEqual(7, G.GetOriginX());
    }

    [Fact]
    public void The_next_picture_begins_with_empty_stacks()
    {
        // Every stack of Graphics needs an entry here, because the first check below fails for one
        // left empty. A new stack therefore needs its push added to this list.
        G.BeginState();
        G.PushClip();
        G.PushClipEnable(true);
        G.PushImageClip();
        G.PushCulling();
        G.PushFont();
        G.PushOrigin();
        G.PushImageExpand();
        G.PushDepthOffset();
        G.PushBlendMode();
        G.PushRenderMode();
        G.PushRenderQueue();
        G.PushMatrix(Matrix.RotateTemporary(90, 0, 0));
        float x = 5, y = 5;
        G.BeginRenderMatrix(ref x, ref y);
        G.BeginLocalCoordination(ref x, ref y);

        // Whoever draws a text onto a texture closes it again.
        var stacks = typeof(Graphics).GetFields(BindingFlags.NonPublic | BindingFlags.Instance)
            .Where(field => field.FieldType.Name.StartsWith("StateStack") && field.Name != "useFontTextureStack_").ToArray();
        // Names the stacks that are empty, or those that are not. Count has to be an int, as
        // 0.Equals is false for a boxed number of another type.
        string[] Find(bool isEmpty) => [.. stacks.Where(field => isEmpty == 0.Equals(field.FieldType.GetProperty("Count")!.GetValue(field.GetValue(G)))).Select(field => field.Name)];
        Assert.Empty(Find(isEmpty: true));
        G.ResetRender();
        Assert.Empty(Find(isEmpty: false));
    }

    [Fact]
    public void A_clip_is_kept_in_pixels()
    {
        G.Scale(200);
        G.SetOrigin(5, 0);
        G.SetClip(10, 10, 50, 20);
        G.SetOrigin(0, 0);
        // (10 + 5) × 2 = 30, and the sizes double as well. Moving the origin afterwards changes
        // nothing, since the clip is already in pixels.
        Assert.Equal([30, 20, 100, 40], G.GetClip());

        // This area begins at pixel 200, right of the clip's end at 130, so the overlap is empty
        // and its size is 0, not negative. The last argument saves the old clip for PopClip.
        G.ClipRect(100, 0, 10, 10, true);
        Assert.Equal([0, 0], G.GetClip()[2..]);
        G.PopClip();
        Assert.Equal([30, 20, 100, 40], G.GetClip());
    }

    [Fact]
    public void Matrices_act_around_the_place_of_each_element()
    {
        G.PushMatrix(Matrix.RotateTemporary(90, 0, 0));
        G.FillRect(50, 50, 10, 20);
        // A quarter turn around the rectangle's own corner (50, 50) moves its height of 20 to the
        // left and its width of 10 downwards.
        Assert.Equal((30, 50, 50, 60), drawing.TakeBounds());

        // In a local coordinate system they act around that of the whole group.
        float x = 100, y = 100;
        // Both coordinates are passed by reference and may change, so what follows must draw
        // relative to them.
        G.BeginLocalCoordination(ref x, ref y);
        G.FillRect(x + 10, y, 10, 20);
        G.EndLocalCoordination();
        Assert.Equal((80, 110, 100, 120), drawing.TakeBounds());

        G.PopMatrix();
        G.FillRect(50, 50, 10, 20);
        Assert.Equal((50, 50, 60, 70), drawing.TakeBounds());
    }

    [Fact]
    public void A_layout_for_more_width_is_squeezed_into_less()
    {
        int x = 20, width = 80;
        G.BeginStretchArea(ref x, ref width, 100);
        // The layout may now act as if it had 100 from 0 on. Drawing shrinks by 80 / 100, so 50
        // lands at 20 + 40 = 60 and 100 at 20 + 80 = 100; heights stay as they are.
        Assert.Equal((0, 100), (x, width));
        G.FillRect(x + 50, 10, 50, 10);
        G.EndStretchArea();
        Assert.Equal((60, 10, 100, 20), drawing.TakeBounds());
    }

    /// <summary>
    /// Ratios of 255 and 0 for operator 0, or 255 and 1 for operator 1, end as the same plain pass.
    /// With 128 and 128 the second drops to 127, so that both add up to 255. Operator 2 needs two
    /// passes, the first with an opacity of 255 - 100 = 155.
    /// </summary>
    [Theory]
    // Operator, ratios; then operator, ratios, factors of colour and opacity for each pass.
    [InlineData("0 255 0", "-1 255 255 255 255")]
    [InlineData("0 128 0", "-1 255 255 128 255")]
    [InlineData("1 128 128", "1 128 127 255 128")]
    [InlineData("1 255 1", "-1 255 255 255 255")]
    [InlineData("1 200 255", "1 200 255 255 200")]
    [InlineData("1 0 255", "1 0 255 255 0")]
    [InlineData("2 100 100", "2 0 100 255 155, 2 100 255 255 100")]
    public void Ratios_become_passes(string mode, string expected)
    {
        var m = Array.ConvertAll(mode.Split(' '), int.Parse);
        G.SetRenderMode(m[0], m[1], m[2]);
        Assert.Equal(expected, string.Join(", ", G.GetRenderPass().Select(Describe)));
    }

    static string Describe(Graphics.RenderPass p) =>
        $"{p.RenderOperator} {p.RenderSrcRatio} {p.RenderDstRatio} {p.colorRatio_} {p.alphaRatio_}";

    [Fact]
    public void Batched_pictures_with_soft_edges_are_drawn_solid_part_first()
    {
        var image = Drawing.MakeImage(8, 8, Image.ALPHATYPE_OPATRANS);
        G.SetRenderMode(Graphics.OP_SUB, 100, 100);
        // Subtracting takes two passes. In a batch each splits into a solid part (1) and a soft
        // one (2), and both solid parts must come before the soft ones.
        Assert.Equal([-1, -1], G.GetRenderPass(image).Select(p => p.opaqueTransOrder_));
        G.BeginGLRender(true);
        Assert.Equal([1, 1, 2, 2], G.GetRenderPass(image).Select(p => p.opaqueTransOrder_));
        G.EndGLRender(false);
    }

    [Fact]
    public void One_call_undoes_all_that_was_pushed_since()
    {
        G.SetClip(1, 2, 30, 40);
        G.BeginState();
        G.PushClip(5, 5, 5, 5);
        G.PushClip(6, 6, 6, 6);
        G.PushFont(30);
        G.PushRenderMode(Graphics.OP_ADD, 10, 20);
        G.PushMatrix(Matrix.ScaleTemporary(2, 2, 0, 0));
        G.PushOrigin(7, 7, true);
        // None of the pushes is popped singly; EndState finds out for itself how many there were,
        // the clip's two included.
        G.EndState();
        Assert.Equal([1, 2, 30, 40], G.GetClip());
        Assert.Equal(12, G.font_.usedSize_);
        Assert.Equal(255, G.GetRenderModeSrcRatio());
        Assert.Equal([3f, 4f], G.GetTransPoint(3, 4, null));
    }

    [Fact]
    public void Numbers_outside_the_range_of_a_colour_are_cut()
    {
        Assert.Equal(unchecked((int)0xFFFF0080), Graphics.GetColorOfRGB(300, -5, 128));
        // Half of 255 is 127.5, which is cut to 127 (7F), not rounded up.
        Assert.Equal(0x7FFF7F00, Graphics.ColorToArgb(new(1, 0.5f, 0, 0.5f)));
        Assert.Equal(0x12345678, Graphics.ColorToArgb(Graphics.ArgbToColor(0x12345678)));
        // Centring a size of 5 on 10 gives a whole 8, not 7.5.
        Assert.Equal([8f, 8f], Graphics.GetAnchorPositionF(10, 10, 5, 5, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE));
    }
}
