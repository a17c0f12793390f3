namespace vanto.nexa.ui;

// How what is drawn joins what is there. The render mode says how much of each counts, the blend mode tints; together
// they give the passes in which a shape is drawn.
partial class Graphics
{
    public const int OP_REPL = 0;
    public const int OP_ADD = 1;
    public const int OP_SUB = 2;

    public const int BLEND_NONE = 0;
    public const int BLEND_COLOR = 1;
    public const int BLEND_LIGHT = 2;
    public const int BLEND_GRAYSCALE = 3;

    /// <summary>Array k holds k passes. All contexts use them: finish one draw before you ask for the passes of the next.</summary>
    static readonly RenderPass[][] GetRenderPass_Buffer =
        [[], [new()], [new(), new()], [new(), new(), new()], [new(), new(), new(), new()]];

    static readonly Rgba[] opaqueWhite = [Rgba.White];
    static readonly Rgba[] singleColor = new Rgba[1];

    /// <summary>Target = drawn × source ratio / 255, added to or taken from target × destination ratio / 255.</summary>
    public int renderOperator_, renderSrcRatio_, renderDstRatio_;

    /// <summary>The mode is plain drawing.</summary>
    public bool renderIsReplace_;

    public int blendMode_, blendRgba_;

    /// <summary>The blend colour as the graphics card takes it.</summary>
    public Rgba blendColor_;

    static readonly MaterialManager mateMan_ = MaterialManager.GetInstance();

    Material renderForceMaterial_;

    /// <summary>Moves what is drawn before (below 0) or behind all else of its kind in a batched section.</summary>
    public int renderQueue_;

    readonly StateStack<(int Op, int Src, int Dst)> renderModeStack_ = new();
    readonly StateStack<(int Mode, int Color)> blendModeStack_ = new();
    readonly StateStack<int> renderQueueStack_ = new();

    public void SetRenderMode() => SetRenderMode(OP_REPL, 255, 0);
    public void SetRenderMode(int op, int srcRatio) => SetRenderMode(op, srcRatio, op == OP_ADD ? 255 - srcRatio : 255);

    public void SetRenderMode(int op, int srcRatio, int dstRatio)
    {
        // Two halves of 256 are meant as one whole.
        if (op == OP_ADD && srcRatio + dstRatio == 256)
            dstRatio--;
        (renderOperator_, renderSrcRatio_, renderDstRatio_) = (op, srcRatio, dstRatio);
        renderIsReplace_ = srcRatio > 254 && (op == OP_REPL || (op == OP_ADD && dstRatio == 0));
        ForgetRenderCache();
    }

    public int GetRenderModeOperator() => renderOperator_;
    public int GetRenderModeSrcRatio() => renderSrcRatio_;
    public int GetRenderModeDstRatio() => renderDstRatio_;

    public void PushRenderMode() => renderModeStack_.Push() = (renderOperator_, renderSrcRatio_, renderDstRatio_);

    public void PushRenderMode(int op, int srcRatio, int dstRatio)
    {
        PushRenderMode();
        SetRenderMode(op, srcRatio, dstRatio);
    }

    public void PopRenderMode()
    {
        if (renderModeStack_.Count == 0)
            return;
        var (op, src, dst) = renderModeStack_.Pop();
        SetRenderMode(op, src, dst);
    }

    public void SetBlendMode(int mode, int color)
    {
        if (mode is < BLEND_NONE or > BLEND_GRAYSCALE)
            throw new ArgumentException("There is no blend mode " + mode + ".", nameof(mode));
        blendMode_ = mode;
        blendRgba_ = color;
        blendColor_ = ArgbToColor(color);
        ForgetRenderCache();
    }

    public void SetBlendMode(int mode, int r, int g, int b, int a) => SetBlendMode(mode, GetColorOfRGB(r, g, b, a));
    public int GetBlendMode() => blendMode_;
    public int GetBlendColor() => blendRgba_;
    public void PushBlendMode() => blendModeStack_.Push() = (blendMode_, blendRgba_);

    public void PushBlendMode(int mode, int color)
    {
        PushBlendMode();
        SetBlendMode(mode, color);
    }

    public void PushBlendMode(int mode, int r, int g, int b, int a) => PushBlendMode(mode, GetColorOfRGB(r, g, b, a));

    public void PopBlendMode()
    {
        if (blendModeStack_.Count == 0)
            return;
        var (mode, color) = blendModeStack_.Pop();
        SetBlendMode(mode, color);
    }

    /// <summary>Draws everything with this material, whatever the modes say. Null ends it.</summary>
    public void SetMaterial(Material material)
    {
        renderForceMaterial_ = material;
        ForgetRenderCache();
    }

    public int GetRenderQueue() => renderQueue_;

    public void SetRenderQueue(int queue)
    {
        if (queue == renderQueue_)
            return;
        renderQueue_ = queue;
        ForgetRenderCache();
    }

    public void PushRenderQueue() => renderQueueStack_.Push() = renderQueue_;

    public void PushRenderQueue(int queue)
    {
        PushRenderQueue();
        SetRenderQueue(queue);
    }

    public void PopRenderQueue()
    {
        if (renderQueueStack_.Count > 0)
            SetRenderQueue(renderQueueStack_.Pop());
    }

    public RenderPass[] GetRenderPass() => GetRenderPass(null, opaqueWhite);
    public RenderPass[] GetRenderPass(Image image) => GetRenderPass(image, opaqueWhite);
    public RenderPass[] GetRenderPass(Rgba[] colors) => GetRenderPass(null, colors);
    public RenderPass[] GetRenderPass(Rgba color) => GetRenderPass(null, color);

    public RenderPass[] GetRenderPass(Image image, Rgba color)
    {
        singleColor[0] = color;
        return GetRenderPass(image, singleColor);
    }

    /// <summary>The passes in which a shape in these colours, or the image, is drawn under the present state.</summary>
    public RenderPass[] GetRenderPass(Image image, Rgba[] colors)
    {
        if (renderForceMaterial_ != null)
        {
            var forced = GetRenderPass_Buffer[1];
            forced[0].Init(this, renderForceMaterial_, colors);
            return forced;
        }

        // Batched pictures with soft edges are cut in two: the solid pixels hide what lies behind them, the others are
        // mixed with it once everything solid is drawn.
        var isSplit = image != null && !IsRenderGUIMode() && image.GetAlphaType() == Image.ALPHATYPE_OPATRANS;
        var parts = isSplit ? 2 : 1;
        var (op, src, dst) = (renderOperator_, renderSrcRatio_, renderDstRatio_);
        RenderPass[] passes;
        if (renderIsReplace_ || setFigureClip_ || op is not (OP_ADD or OP_SUB))
        {
            passes = GetRenderPass_Buffer[parts];
            passes[0].Init(this, -1, 255, 255, src, 255, colors);
        }
        else if (src + dst == 255)
        {
            passes = GetRenderPass_Buffer[parts];
            passes[0].Init(this, op, src, dst, 255, src, colors);
        }
        else
        {
            // First what is there becomes darker, then the drawn colour joins it.
            var count = 0;
            passes = GetRenderPass_Buffer[((src >= 1 ? 1 : 0) + (dst < 255 ? 1 : 0)) * parts];
            if (dst < 255)
                passes[count++].Init(this, op, 0, dst, 255, 255 - dst, colors);
            if (src >= 1)
                passes[count].Init(this, op, src, 255, 255, src, colors);
        }

        if (isSplit)
        {
            var count = passes.Length / 2;
            for (var i = 0; i < count; i++)
            {
                passes[i].opaqueTransOrder_ = 1;
                passes[count + i].Copy(passes[i]);
                passes[count + i].opaqueTransOrder_ = 2;
            }
        }
        return passes;
    }
}
