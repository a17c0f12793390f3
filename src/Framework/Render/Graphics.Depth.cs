namespace vanto.nexa.ui;

// Depth of what a batched section or an offscreen picture holds. Larger values lie in front. Without any of this, later
// shapes cover earlier ones.
partial class Graphics
{
    float depthOffset_;
    float depthScale_ = 100;
    float setDepthValue_;
    readonly StateStack<float> depthOffsetStack_ = new();

    public void SetDepth(float depth)
    {
        SetMeshDepth(depthOffset_ + depth);
        setDepthValue_ = depth;
    }

    void SetMeshDepth(float depth) => meshManager_.SetDepth((int)(depthScale_ * depth), false);

    public float GetDepth() => setDepthValue_;

    public void SetDepthOffset(float offset)
    {
        depthOffset_ = offset;
        SetMeshDepth(offset);
        setDepthValue_ = 0;
    }

    public float GetDepthOffset() => depthOffset_;
    public void PushDepthOffset() => depthOffsetStack_.Push() = depthOffset_;

    /// <summary>Adds to the offset.</summary>
    public void PushDepthOffset(float offset)
    {
        PushDepthOffset();
        depthOffset_ += offset;
        SetMeshDepth(depthOffset_);
    }

    /// <summary>What is drawn next stays where it was, up to the next <see cref="SetDepth"/>.</summary>
    public void PopDepthOffset()
    {
        if (depthOffsetStack_.Count > 0)
            depthOffset_ = depthOffsetStack_.Pop();
    }

    public void SetDepthScale(float scale) => depthScale_ = scale;
}
