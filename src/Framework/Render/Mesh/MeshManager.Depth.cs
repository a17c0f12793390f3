namespace vanto.nexa.graphics;

// Depth that the next corners get. Smaller is nearer; every shape steps a little nearer than the one before.
partial class MeshManager
{
    const int FirstDepth = DEPTH_MAX - 1024;

    readonly bool isLowDepth_;

    /// <summary>The nearest depth that a jump left behind in this frame.</summary>
    float frontDepth_;

    public float CurrentDepth { get; private set; }
    public int CurrentDepthLayer { get; private set; }

    /// <summary>
    /// Pictures step finely, so that a whole map fits between the depths that its objects ask for. The screen steps as
    /// coarse depth buffers need it.
    /// </summary>
    internal bool HasFineDepth => offscreen_ != null && !isLowDepth_;

    void BeginDepth()
    {
        CurrentDepthLayer = 0;
        frontDepth_ = CurrentDepth = FirstDepth;
    }

    // The screen has room for 13,941 shapes. At equal depth the later one still covers the earlier one of its material.
    internal void StepDepth(float step) => CurrentDepth = Math.Max(CurrentDepth - step, 0);

    float LowDepthScaling => isLowDepth_ && offscreen_ is null or { useLowDepthScaling_: true } ? Offscreen.GetLowDepthScaling() : 1;

    /// <summary>Jumps to a depth of the caller's own: larger values lie in front.</summary>
    /// <param name="back">The depth counts from the farthest one.</param>
    public void SetDepth(int depth, bool back)
    {
        if (back)
            depth += GetDepthBack();
        var scaling = LowDepthScaling;
        if (scaling != 1)
            depth = (int)(scaling * depth);
        frontDepth_ = Math.Min(frontDepth_, CurrentDepth);
        CurrentDepth = DEPTH_MAX / 2 - depth;
    }

    public int GetDepthBack() => (int)(-DEPTH_MAX / 2 / LowDepthScaling);
    public static int GetDepthMin() => -DEPTH_MAX / 2 + 1;
    public static int GetDepthMax() => DEPTH_MAX / 2;

    /// <summary>Before everything drawn so far.</summary>
    public void SetDepthFront() => CurrentDepth = Math.Min(CurrentDepth, frontDepth_);

    /// <summary>A layer covers all layers below it, whatever the depths.</summary>
    public void SetDepthLayer(int layer) => CurrentDepthLayer = layer;
    public int GetDepthLayer() => CurrentDepthLayer;
}
