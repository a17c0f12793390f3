namespace vanto.nexa.graphics;

/// <summary>A picture that drawing code renders into and that is then drawn like any image.</summary>
public partial class Offscreen
{
    public delegate void LayoutMethod(ref int width, ref int height);

    public static readonly List<Offscreen> offscreenList_ = [];

    /// <summary>Gives the picture its size.</summary>
    public LayoutMethod GetLayout;
}
