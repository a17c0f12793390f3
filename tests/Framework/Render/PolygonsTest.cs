/*
 * Checks pies, repeated pictures and coloured triangles by the triangles that reach the recording
 * Drawing. A test draws, then takes the recorded calls, which leaves the record empty for the next
 * measure. Recorded positions count y upwards from the bottom of a screen 280 high, so y is turned
 * over before it is compared.
 */
using System.Numerics;

namespace Larkmoor.Tests.Framework.Render;

public sealed class PolygonsTest : IDisposable
{
    readonly Drawing drawing = new();
    Graphics G => drawing.G;

    public PolygonsTest() => G.PushImageExpand(0);
    public void Dispose() => drawing.Dispose();

    /// <summary>Area of all triangles, and the middle of what they show of a texture of this size, from its top.</summary>
    (double Area, Vector2 Shown) Measure(int width, int height)
    {
        // Weighting the mean texture point of a triangle by its area gives the same middle however
        // the shape is cut up. Texture v counts from the bottom, hence 1 - shown.Y below. If
        // nothing was drawn, the division by 0 makes the middle NaN.
        var (area, shown) = (0f, Vector2.Zero);
        foreach (var call in drawing.Take())
        {
            for (var i = 0; i < call.Indices.Length; i += 3)
            {
                var (a, b, c) = (call.Indices[i], call.Indices[i + 1], call.Indices[i + 2]);
                var cross = Vector3.Cross(call.Positions[b] - call.Positions[a], call.Positions[c] - call.Positions[a]).Length() / 2;
                area += cross;
                shown += cross * (call.Texcoords[a] + call.Texcoords[b] + call.Texcoords[c]) / 3;
            }
        }
        shown /= area;
        return (Math.Round(area, 1), new Vector2(MathF.Round(shown.X * width, 1), MathF.Round((1 - shown.Y) * height, 1)));
    }

    /// <summary>
    /// Degrees run anticlockwise from the right: 90 to 180 is the top left quarter of 20 x 40, so
    /// 200 units around (5, 10). A negative arc runs clockwise, and -720 still covers no more than
    /// the full 800.
    /// </summary>
    [Theory]
    [InlineData(90, 90, 200, 5, 10)]
    [InlineData(0, -90, 200, 15, 30)]
    [InlineData(-90, 90, 200, 15, 30)]
    [InlineData(30, 360, 800, 10, 20)]
    [InlineData(200, -720, 800, 10, 20)]
    [InlineData(0, 180, 400, 10, 10)]
    public void A_pie_shows_what_the_hand_sweeps_over(float start, float arc, double area, float x, float y)
    {
        var image = Drawing.MakeImage(20, 40);
        G.DrawImageArc(image, 100, 50, start, arc);
        Assert.Equal((area, new Vector2(x, y)), Measure(20, 40));
        G.DrawImageArc(image, 100, 50, start, 0.05f);
        Assert.Empty(drawing.Take());
    }

    [Fact]
    public void A_repeated_picture_starts_again_beyond_its_edge()
    {
        var background = Drawing.MakeImage(200, 280);
        G.DrawImageRepeat(background, 0, 0, 100, 0, 240, 280);
        var call = Assert.Single(drawing.Take());
        // From texel 100 on, x 0 to 100 shows texels 100 to 200 and x 100 to 240 shows 0 to 140.
        // The seam at 100 therefore appears twice, once for each part.
        var parts = Enumerable.Range(0, call.Positions.Length).Select(i =>
            (call.Positions[i].X, MathF.Round(call.Texcoords[i].X * 200))).Distinct().Order();
        Assert.Equal([(0, 100), (100, 0), (100, 200), (240, 140)], parts);
    }

    [Fact]
    public void Corners_keep_their_colours_and_turn_around_the_pivot()
    {
        G.PushMatrix(new Matrix().SetRotate(90, 0, 0));
        G.DrawPolygons(null, [10, 20, 0, 30, 20, 0, 30, 30, 0], null, [Graphics.RED, Graphics.LIME, Graphics.BLUE], [0, 1, 2], [10, 20]);
        G.PopMatrix();
        var call = Assert.Single(drawing.Take());
        Assert.Equal([Graphics.RED, Graphics.LIME, Graphics.BLUE], call.Colors.Select(Graphics.ColorToArgb));
        var corners = call.Positions.Select(p => (MathF.Round(p.X), MathF.Round(280 - p.Y))).ToArray();
        Assert.Equal((10, 20), corners[0]);
        // Corner 1 starts 20 to the right of the pivot, so a quarter turn puts it 20 straight
        // above or below; both directions pass.
        Assert.Equal(10, corners[1].Item1);
        Assert.Equal(20, Math.Abs(corners[1].Item2 - 20));
    }
}
