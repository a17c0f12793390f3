namespace vanto.nexa.ui;

// Questions and requests of code that also ran on weaker machines. This context can always do what they ask for, and has
// nothing to prepare.
partial class Graphics
{
    static readonly int[] sharpnessInfo = new int[4];

    public void Lock() { }
    public void Unlock(bool forced) { }
    public void CopyArea(int x, int y, int width, int height, int dx, int dy) { }
    public void SetPictoColorEnabled(bool enable) { }
    public void SetSharpnessEnable(bool enable) { }
    public void SetSharpnessEnable(bool enable, int quality, int limitedWidth, int limitedHeight) { }
    public void disposeSharpnessBuffer() { }
    public int[] GetSharpnessInfo() => sharpnessInfo;
    public object GetGraphics() => null;
    public bool IsRenderModeEnable() => true;
    public static bool CheckAlphaRectEnable() => true;
    public static bool CheckTransparentImageEnable() => true;

    /// <summary>Pictures find their materials again whatever this says.</summary>
    public static bool renderCacheEnable_ = true;
    public static void SetRenderCache(bool enable) => renderCacheEnable_ = enable;
    public static bool IsRenderCache() => renderCacheEnable_;
}
