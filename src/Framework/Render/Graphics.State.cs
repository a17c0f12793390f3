/*
 * Brackets a stretch of drawing so that pushes left open on the state stacks are undone together.
 * BeginState stores the current depths, and EndState pops each stack back to its stored depth.
 * Sections can be nested, since the depths are kept on a stack of their own.
 */
namespace vanto.nexa.ui;

partial class Graphics
{
    /// <summary>How deep each stack was at <see cref="BeginState"/>.</summary>
    struct StackState
    {
        public int Clip, Font, RenderMode, Matrix, BlendMode, ClipEnable, Origin, RenderQueue, ImageClip, Culling, ImageExpand;
    }

    readonly StateStack<StackState> stackState_ = new();

    /// <summary>Remembers the depth of all state stacks; <see cref="EndState"/> undoes every push made since.</summary>
    public void BeginState() => stackState_.Push() = new StackState
    {
        Clip = clipStack_.Count,
        Font = fontStack_.Count,
        RenderMode = renderModeStack_.Count,
        Matrix = localMatrixIndex_,
        BlendMode = blendModeStack_.Count,
        ClipEnable = clipEnableStack_.Count,
        Origin = originStack_.Count,
        RenderQueue = renderQueueStack_.Count,
        ImageClip = imageClipStack_.Count,
        Culling = cullingStack_.Count,
        ImageExpand = imageExpandStack_.Count,
    };

    public void EndState()
    {
        // Without an open section there is no depth to return to, so nothing is popped.
        if (stackState_.Count == 0)
            return;
        var state = stackState_.Pop();
        // Goes through the Pop methods instead of cutting the stacks, so that each does its own
        // work of restoring. A clip depth of 2 then and 5 now means three pops; a stack that is
        // already lower is left as it is.
        while (clipStack_.Count > state.Clip)
            PopClip();
        while (fontStack_.Count > state.Font)
            PopFont();
        while (renderModeStack_.Count > state.RenderMode)
            PopRenderMode();
        while (localMatrixIndex_ > state.Matrix)
            PopMatrix();
        while (blendModeStack_.Count > state.BlendMode)
            PopBlendMode();
        while (clipEnableStack_.Count > state.ClipEnable)
            PopClipEnable();
        while (originStack_.Count > state.Origin)
            PopOrigin();
        while (renderQueueStack_.Count > state.RenderQueue)
            PopRenderQueue();
        while (imageClipStack_.Count > state.ImageClip)
            PopImageClip();
        while (cullingStack_.Count > state.Culling)
            PopCulling();
        while (imageExpandStack_.Count > state.ImageExpand)
            PopImageExpand();
    }
}
