namespace Larkmoor.Host;

/// <summary>
/// A picture in the memory of the graphics card. Its rows count from the top, its pixels are ARGB numbers as everywhere
/// in the game. Texture coordinates run from the lower left corner (0, 0) to the upper right one (1, 1).
/// </summary>
public interface ITexture : IDisposable
{
    int Width { get; }
    int Height { get; }

    /// <summary>It can be drawn into, and has a depth buffer and a stencil of its own.</summary>
    bool IsTarget { get; }

    /// <summary>
    /// Stretched pixels stay crisp, but meet in a blended edge one screen dot wide, so that a scrolled picture doesn't
    /// shimmer. Off: each dot shows the one pixel below it.
    /// </summary>
    bool IsSmooth { get; set; }

    /// <summary>Beyond its edges the picture starts again. Off: the pixels of the edge go on.</summary>
    bool IsRepeated { get; set; }

    void Write(int x, int y, int width, int height, ReadOnlySpan<int> argb);

    /// <summary>Waits for the card. Not for every frame.</summary>
    void Read(int x, int y, int width, int height, Span<int> argb);
}
