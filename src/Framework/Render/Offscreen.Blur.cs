using System.Numerics;

namespace vanto.nexa.graphics;

// A picture that stands behind something else can be blurred. Every pass blurs it a little more, until it was left
// unchanged for a while.
partial class Offscreen
{
    static readonly DrawState copying = new() { Shade = Shade.Texture };
    static readonly DrawState averaging = new() { Shade = Shade.Tinted, Blend = Blend.Over };
    static readonly Vector2[] taps = [new(-1, -1), new(1, -1), new(1, 1), new(-1, 1)];

    bool blur_, isBlurring;

    /// <summary>Passes without a new picture since the blur began.</summary>
    int blurFrame_;

    /// <summary>Texts and balloons of the next picture stay where they were put.</summary>
    bool guiSkip_;

    /// <summary>How often an unchanged picture is blurred again.</summary>
    public int BlurCount { get; set; } = 2;

    public bool Blur
    {
        get => blur_;
        set
        {
            if (value == blur_)
                return;
            blur_ = isBlurring = value;
            blurFrame_ = 0;
            if (!value)
                return;
            guiSkip_ = true;
            image_.textRenderTasksNum_ = image_.balloonRenderTasksNum_ = image_.touchTasksNum_ = 0;
        }
    }

    void UpdateBlur(bool isDrawn)
    {
        if (!blur_)
            return;
        if (isDrawn && !isBlurring)
        {
            isBlurring = true;
            blurFrame_ = 0;
        }
        else if (!isDrawn && isBlurring && ++blurFrame_ > BlurCount)
            isBlurring = false;
        if (isBlurring)
            BlurPicture();
    }

    /// <summary>Each pixel becomes the average of its four neighbours aslant.</summary>
    void BlurPicture()
    {
        var gpu = Machine.Gpu;
        var picture = image_.image_;
        using var copy = gpu.CreateTarget(picture.Width, picture.Height);
        gpu.Target = copy;
        for (var i = 0; i < taps.Length; i++)
            DrawWhole(picture, i == 0 ? copying : averaging, taps[i], 1f / (i + 1));
        gpu.Target = picture;
        DrawWhole(copy, copying, default, 1);
        gpu.Shapes.Flush();
    }

    static void DrawWhole(ITexture picture, DrawState state, Vector2 offset, float alpha)
    {
        var (x, y) = (offset.X, offset.Y);
        var (right, top) = (x + picture.Width, y + picture.Height);
        var shapes = Machine.Gpu.Shapes;
        shapes.Use(new Brush(state, picture, default, Area.Everything));
        shapes.AddQuad([new Vector3(x, top, 0), new Vector3(right, top, 0), new Vector3(right, y, 0), new Vector3(x, y, 0)],
            new Rgba(1, 1, 1, alpha), 0, 0, 1, 1);
    }
}
