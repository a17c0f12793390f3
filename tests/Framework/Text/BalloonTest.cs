/*
 * Draws a speech balloon from white test parts and checks the area it covers, with and without
 * masks. Drawing records the draw calls, from which the tests take either the common bounds or the
 * single calls.
 */
using Larkmoor.ArtKit;
using Larkmoor.Tests.Framework.Render;

namespace Larkmoor.Tests.Framework.Text;

public sealed class BalloonTest : IDisposable
{
    /// <summary>40 units wide at size 9.</summary>
    const string Text = "fore four";

    readonly Drawing drawing = new();

    /// <summary>Corners of 5 x 9 above and 5 x 8 below, edges, centre, and a tail of 10 x 6.</summary>
    static readonly Seb parts = new(new SpriteSource(10).Layer(
        new[] { (5, 9), (10, 9), (5, 9), (5, 10), (10, 10), (5, 10), (5, 8), (10, 8), (5, 8), (10, 6) }
            .Select((size, frame) => SpriteSource.Fill(0xffffffff, size.Item1, size.Item2).From(frame))).Compile());

    static Balloon Make() => new(Text, Balloon.COLOR_BLACK) { Seb = parts };

    public void Dispose() => drawing.Dispose();

    [Fact]
    public void The_body_surrounds_the_text_and_the_tail_points_down()
    {
        // The bounds are left, top, right and bottom: 46 wide around a text of 40, with the bottom
        // at the y given to Draw.
        Make().Draw(drawing.G, 120, 140);
        Assert.Equal((96, 121, 96 + 5 + 36 + 5, 140), drawing.TakeBounds());
    }

    [Fact]
    public void A_mask_over_its_lower_half_cuts_it()
    {
        var balloon = Make();
        // The mask reaches from 130 down past the balloon's end at 140, so only the part above 130
        // is left.
        balloon.AddMask(0, 130, 240, 50);
        balloon.Draw(drawing.G, 120, 140);
        // The target's pixels count from below.
        Assert.All(drawing.Take(), call => Assert.Equal(280 - 130, call.Brush.Clip.Y));
    }

    [Fact]
    public void A_mask_in_its_midst_hides_it()
    {
        var balloon = Make();
        // This mask touches no edge of the balloon, so no cut could spare it and nothing is drawn.
        balloon.AddMask(115, 128, 4, 4);
        balloon.Draw(drawing.G, 120, 140);
        Assert.Empty(drawing.Take());
    }
}
