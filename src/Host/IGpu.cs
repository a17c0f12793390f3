using System.Numerics;

namespace Larkmoor.Host;

/// <summary>The graphics card. All members belong to the thread of the window.</summary>
public interface IGpu : IDisposable
{
    /// <summary>
    /// Depths run from 0 (nearest) to this. Two steps of 0.126 apart are still kept apart; at equal depth the later
    /// triangle wins.
    /// </summary>
    const float FarDepth = 1500000;

    /// <summary>There is no real card: the processor draws every pixel.</summary>
    bool IsProcessor { get; }

    /// <summary>Longest side of a texture.</summary>
    int MaxTextureSize { get; }

    /// <summary>A transparent picture.</summary>
    ITexture CreateTexture(int width, int height);

    /// <summary>A transparent picture to draw into. It keeps what it holds from frame to frame.</summary>
    ITexture CreateTarget(int width, int height, TargetFormat format = TargetFormat.Argb32);

    IMesh CreateMesh();

    /// <summary>Where everything is drawn. Null: the window.</summary>
    ITexture? Target { get; set; }

    /// <summary>
    /// Shapes that are drawn at once, in the order of the calls. Whatever else is asked of the card comes after them.
    /// </summary>
    ShapeBatch Shapes { get; }

    /// <param name="first">First index to draw, and how many.</param>
    /// <param name="placement">Moves the mesh on the target.</param>
    void Draw(IMesh mesh, int first, int count, in Brush brush, in Matrix4x4 placement);

    /// <summary>Clears the whole target.</summary>
    /// <param name="color">Null: the picture stays.</param>
    void Clear(Rgba? color, bool depth, bool stencil);

    /// <summary>Puts the picture onto the window. It stays the target's picture until others are drawn over it.</summary>
    /// <param name="isLost">The window has lost the last one.</param>
    /// <returns>False: the window shows this picture already.</returns>
    bool Present(bool isLost);

    /// <summary>Pixels of the target, rows from the top.</summary>
    void Read(int x, int y, int width, int height, Span<int> argb);
}

/// <summary>How finely a target keeps its colours.</summary>
public enum TargetFormat { Argb32, Argb4444, Rgb565 }

/// <summary>A card that can leave the rest of a picture as it is.</summary>
public interface ICard : IGpu
{
    void Clear(Rgba? color, bool depth, bool stencil, in Area part);
}
