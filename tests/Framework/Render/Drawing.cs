using System.Numerics;

namespace Larkmoor.Tests.Framework.Render;

/// <summary>An open paint pass on a screen of 240 × 280 that nobody sees, with a note of all that is drawn.</summary>
sealed class Drawing : IDisposable
{
    readonly MachineBefore before = new();

    public readonly HeadlessGpu Gpu = new() { Drawn = [] };
    public readonly Graphics G;

    public Drawing()
    {
        Machine.Gpu = Gpu;
        Machine.Window = new HeadlessWindow { Width = 240, Height = 280 };
        // Not the canvas's own context: that one keeps meshes of other tests.
        G = Canvas.GetInstance().BeginPaint(new Graphics(), -1);
    }

    /// <summary>The draw calls since the last time.</summary>
    public List<HeadlessGpu.Call> Take()
    {
        Gpu.Shapes.Flush();
        var drawn = Gpu.Drawn;
        Gpu.Drawn = [];
        return drawn;
    }

    /// <summary>Left, top, right and bottom of all that was drawn since the last time, y down, to a hundredth.</summary>
    public (double, double, double, double) TakeBounds()
    {
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var call in Take())
        {
            foreach (var i in call.Indices)
            {
                min = Vector3.Min(min, call.Positions[i]);
                max = Vector3.Max(max, call.Positions[i]);
            }
        }
        double Round(float value) => Math.Round(value, 2);
        return (Round(min.X), Round(280 - max.Y), Round(max.X), Round(280 - min.Y));
    }

    /// <param name="alphaType">What its pixels are like.</param>
    public static Image MakeImage(int width, int height, int alphaType = Image.ALPHATYPE_OPAQUE)
    {
        var image = Image.CreateImage(width, height, Image.Format.ARGB32, Image.Filter.Point);
        image.SetAlphaType(alphaType);
        return image;
    }

    public void Dispose()
    {
        Canvas.GetInstance().EndPaint(G, -1);
        before.Dispose();
    }
}
