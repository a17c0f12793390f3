using System.Numerics;

namespace vanto.nexa.graphics;

/// <summary>
/// A picture that drawing code renders into and that is then drawn like any image. It has two layers: one is drawn once,
/// kept as meshes and only placed anew each frame; the other is drawn over it whenever its owner has something new.
/// </summary>
/// <remarks>
/// Each frame the host calls <see cref="UpdateAll"/> and then <see cref="RenderAll"/>, before the screen is painted.
/// </remarks>
public sealed partial class Offscreen
{
    /// <summary>Draws a layer. False: nothing changed, the last picture stays.</summary>
    public delegate bool RenderMethod(Graphics g, Offscreen offscreen);

    /// <summary>Draws one part of the kept layer.</summary>
    public delegate bool MultiRenderMethod(Graphics g, Offscreen offscreen, int id);

    /// <summary>Gives the picture its size in drawing units, its pixels and its filter.</summary>
    public delegate void GetLayoutMethod(ref int width, ref int height, ref Image.Format format, ref Image.Filter filterMode);

    /// <summary>All that are alive, in the order in which they render.</summary>
    public static readonly List<Offscreen> offscreenList_ = [];

    /// <summary>Bits of the depth buffers.</summary>
    public static int DepthBits = 24;
    static float lowDepthScaling_ = 1;

    readonly int order;
    public RenderMethod DynamicRender, StaticRedner;
    public GetLayoutMethod GetLayout;

    public Image image_;
    public Graphics graDynamics_, graStatics_;
    bool dispose_;

    /// <summary>The picture holds nothing of the changing layer yet, so its owner must draw.</summary>
    public bool isEmpty_ = true;
    bool clear_ = true;
    bool staticRenderd_;

    /// <summary>Heeds <see cref="SetLowDepthScaling"/> on coarse depth buffers.</summary>
    public bool useLowDepthScaling_ = true;

    /// <summary>Where the kept layer lies: all of it, or single parts by their number.</summary>
    Matrix4x4 staticTransformGen_ = Matrix4x4.Identity;
    Matrix4x4[] staticTransform_ = [Matrix4x4.Identity];

    /// <summary>Where the changing layer lies.</summary>
    public Matrix4x4 dynamicTransform_ = Matrix4x4.Identity;

    Offscreen(int order) => this.order = order;

    /// <param name="order">Of several, the one with the lowest number renders first.</param>
    /// <param name="density">Pixels for each drawing unit, in both directions.</param>
    public static Offscreen CreateOffscreen(RenderMethod dynamicRender, RenderMethod staticRender, GetLayoutMethod layout, int order, int density) =>
        (Offscreen)UiThread.Run(() =>
        {
            density = Math.Max(density, 1);
            var offscreen = new Offscreen(order)
            {
                DynamicRender = dynamicRender,
                StaticRedner = staticRender,
                GetLayout = layout,
                density_ = density,
                useDensity_ = density,
            };
            offscreen.Layout(force: true);
            offscreen.graStatics_ = new Graphics(offscreen, false);
            var place = offscreenList_.FindIndex(o => o.order > order);
            offscreenList_.Insert(place < 0 ? offscreenList_.Count : place, offscreen);
            return offscreen;
        });

    public Image Image => image_;
    public bool IsEmpty => isEmpty_;
    public int Width => GetWidth();
    public int Height => GetHeight();
    public int GetWidth() => image_.GetWidth();
    public int GetHeight() => image_.GetHeight();
    public static int GetDepthBits() => DepthBits;
    public static void SetLowDepthScaling(float scale) => lowDepthScaling_ = scale;
    public static float GetLowDepthScaling() => lowDepthScaling_;

    /// <summary>Moves the kept layer without drawing it anew. In drawing units, y down.</summary>
    /// <param name="depth">Larger values lie in front.</param>
    public void SetStaticsTransform(float x, float y, float depth, float scaleX, float scaleY) =>
        SetStaticsTransform(GetPlacement(x, y, depth, scaleX, scaleY));

    public void SetStaticsTransform(Matrix4x4 matrix)
    {
        staticTransformGen_ = matrix;
        staticTransform_.AsSpan().Fill(matrix);
    }

    public void SetMultiStaticsTransform(int id, int x, int y, int depth, float scaleX, float scaleY) =>
        SetMultiStaticsTransform(id, GetPlacement(x, y, depth, scaleX, scaleY));

    public void SetMultiStaticsTransform(int id, Matrix4x4 matrix)
    {
        if (id >= staticTransform_.Length)
        {
            var known = staticTransform_.Length;
            Array.Resize(ref staticTransform_, id + 1);
            staticTransform_.AsSpan(known).Fill(staticTransformGen_);
        }
        staticTransform_[id] = matrix;
    }

    public void SetDynamicsTransform(float x, float y, float depth, float scaleX, float scaleY) =>
        SetDynamicsTransform(GetPlacement(x, y, depth, scaleX, scaleY));

    public void SetDynamicsTransform(Matrix4x4 matrix) => dynamicTransform_ = matrix;

    Matrix4x4 GetPlacement(float x, float y, float depth, float scaleX, float scaleY) =>
        Matrix4x4.CreateScale(scaleX, scaleY, 1) * Matrix4x4.CreateTranslation(x * useDensity_, -y * useDensity_, -depth);

    /// <summary>
    /// Only this much of the picture is shown, from its upper left corner, in drawing units: the rest is not drawn. After a change
    /// the picture counts as empty.
    /// </summary>
    public void SetShown(int width, int height)
    {
        (width, height) = (Math.Min(width * useDensity_, GetWidth()), Math.Min(height * useDensity_, GetHeight()));
        var shown = new Area(0, GetHeight() - height, width, height);
        if (shown == graDynamics_.Limit)
            return;
        graDynamics_.Limit = graStatics_.Limit = shown;
        isEmpty_ = true;
    }

    /// <summary>Fills the target that is being drawn into, which in a render callback is this picture.</summary>
    public void Clear(int color)
    {
        if (dispose_)
            return;
        isEmpty_ = true;
        Machine.Gpu.Clear(Graphics.ArgbToColor(color), depth: false, stencil: false);
    }

    public void Clear(int r, int g, int b, int a) => Clear(Graphics.GetColorOfRGB(r, g, b, a));

    public void Dispose() => UiThread.Run(() =>
    {
        if (dispose_)
            return;
        dispose_ = true;
        offscreenList_.Remove(this);
        image_.Dispose();
        graDynamics_.Dispose(false);
        graStatics_?.Dispose(false);
        (DynamicRender, StaticRedner) = (null, null);
        isEmpty_ = true;
    });

    public static void DisposeAll()
    {
        for (var i = offscreenList_.Count - 1; i >= 0; i--)
            offscreenList_[i].Dispose();
    }
}
