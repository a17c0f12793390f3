namespace vanto.nexa.graphics;

/// <summary>What makes two materials of one picture different.</summary>
/// <param name="Variant">Bits of the shader.</param>
/// <param name="Mix">Colour that the picture is tinted with.</param>
/// <param name="Queue">Offset of the render queue.</param>
/// <param name="Origin">The forced material that this one stands for with another picture, or the shader that was asked for.</param>
public readonly record struct MaterialKey(int Variant, Rgba Mix, int Queue, object Origin);

/// <summary>
/// A shader with its picture. Equal drawing states get the very same material, by which triangles are batched.
/// </summary>
public sealed class Material
{
    readonly Shader shader_;
    readonly Image image_;
    readonly Rgba mix_;
    int renderQueueOffset_;

    public MaterialKey key_;

    /// <summary>Sweeps since it was last asked for or drawn.</summary>
    public int NotAccessFrame;

    /// <summary>Draws the picture as it is: corners need no colours.</summary>
    public bool UntiColor;

    public Material(Shader shader, Image image) : this(shader, image, default) { }

    internal Material(Shader shader, Image image, Rgba mix)
    {
        (shader_, image_, mix_) = (shader, image, mix);
        RenderQueue = shader.renderQueue;
    }

    /// <summary>The same way of drawing with another picture.</summary>
    internal Material(Material material, Image image) : this(material.shader_, image, material.mix_) =>
        RenderQueueOffset = material.renderQueueOffset_;

    public int RenderQueueOffset
    {
        get => renderQueueOffset_;
        set
        {
            renderQueueOffset_ = value;
            RenderQueue = shader_.renderQueue + value;
        }
    }

    public int RenderQueue { get; private set; }
    /// <summary>Shapes leave nothing in the depth buffer, so they are drawn in the order of the calls.</summary>
    public bool IsOrdered => !shader_.State.WritesDepth;

    public bool IsDisposed { get; private set; }
    public Shader GetShader() => shader_;
    public Image GetImage() => image_;

    /// <summary>What to draw with now. The picture may have been decoded anew since the last time.</summary>
    /// <param name="g">Its clip limits the drawing.</param>
    public Brush GetBrush(Graphics g)
    {
        NotAccessFrame = 0;
        IsDisposed = false;
        var isClipped = shader_.FigureState != null;
        if (isClipped && g.isFigureInStencil_)
            return new Brush(shader_.FigureState, image_?.image_, mix_, Area.Everything);
        return new Brush(shader_.State, image_?.image_, mix_, isClipped ? g.GetClipArea() : g.Limit);
    }

    public void Dispose() => IsDisposed = true;

    public override string ToString() => shader_.name + (renderQueueOffset_ != 0 ? $",q{renderQueueOffset_:+0;-0}" : "") + " " + image_;
}
