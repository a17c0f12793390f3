namespace Larkmoor.Host;

/// <summary>Where the colour of a pixel comes from.</summary>
public enum Shade
{
    /// <summary>The colour of the corners.</summary>
    Color,

    Texture,

    /// <summary>The texture times the colour of the corners.</summary>
    Tinted,

    /// <summary>The texture, mixed with <see cref="Brush.Mix"/> as far as its opacity says, times the colour of the corners.</summary>
    Mixed,
}

/// <summary>How a pixel joins what the target holds. The target's own opacity never falls.</summary>
public enum Blend
{
    /// <summary>It replaces the old one.</summary>
    Off,

    /// <summary>It covers the old one as far as it is opaque.</summary>
    Over,

    /// <summary>Its light is added.</summary>
    Add,

    /// <summary>Its light is taken away.</summary>
    Subtract,

    /// <summary>It only darkens the old one, as far as it is opaque.</summary>
    Dim,
}

/// <summary>Which pixels are left out, by their opacity.</summary>
public enum Cut
{
    None,

    /// <summary>Those below 0.01.</summary>
    Invisible,

    /// <summary>Up to 0.99: only the solid part of a picture with soft edges is drawn ...</summary>
    Soft,

    /// <summary>... and here only the rest of it.</summary>
    Solid,
}

public enum Stencil
{
    Off,

    /// <summary>Draws where the stencil was set.</summary>
    Test,
    Set,
    Reset,
}

/// <summary>How triangles become pixels. Made once for each kind of drawing and compared by reference.</summary>
public sealed class DrawState
{
    static int count;

    /// <summary>Tells it apart from all others.</summary>
    internal readonly int Number = Interlocked.Increment(ref count);

    public Shade Shade { get; init; }
    public Blend Blend { get; init; }
    public Cut Cut { get; init; }
    public Stencil Stencil { get; init; }

    /// <summary>Hidden behind what is nearer. Off: drawn over everything.</summary>
    public bool TestsDepth { get; init; }
    public bool WritesDepth { get; init; }

    /// <summary>Off: only depth and stencil change.</summary>
    public bool WritesColor { get; init; } = true;

    public bool WritesStencil => Stencil is Stencil.Set or Stencil.Reset;

    /// <summary>Depth and stencil mean nothing to it.</summary>
    public bool IsFlat => !TestsDepth && Stencil == Stencil.Off;

    /// <summary>Nothing below it shows through anywhere.</summary>
    public bool IsOpaque => WritesColor && Blend == Blend.Off && Cut == Cut.None && IsFlat;
}

/// <summary>A part of the target in its pixels, from its lower left corner, y up.</summary>
public readonly record struct Area(int X, int Y, int Width, int Height)
{
    public static readonly Area Everything = new(0, 0, 1 << 20, 1 << 20);

    public bool IsEmpty => Width <= 0 || Height <= 0;
    public long Size => (long)Width * Height;
    int Right => X + Width;
    int Top => Y + Height;

    static Area FromEdges(int left, int bottom, int right, int top) => new(left, bottom, Math.Max(right - left, 0), Math.Max(top - bottom, 0));

    /// <summary>What both have in common.</summary>
    public Area Cut(in Area other) =>
        FromEdges(Math.Max(X, other.X), Math.Max(Y, other.Y), Math.Min(Right, other.Right), Math.Min(Top, other.Top));

    /// <summary>The smallest area that holds both.</summary>
    public Area Join(in Area other) => IsEmpty ? other : other.IsEmpty ? this
        : FromEdges(Math.Min(X, other.X), Math.Min(Y, other.Y), Math.Max(Right, other.Right), Math.Max(Top, other.Top));

    /// <summary>The smallest area that holds what the other one leaves of this.</summary>
    public Area Without(in Area other)
    {
        var (isWide, isHigh) = (other.X <= X && other.Right >= Right, other.Y <= Y && other.Top >= Top);
        if (isWide && isHigh)
            return default;
        if (isWide)
            return other.Y <= Y ? FromEdges(X, Math.Max(Y, other.Top), Right, Top) : other.Top >= Top ? FromEdges(X, Y, Right, Math.Min(Top, other.Y)) : this;
        if (isHigh)
            return other.X <= X ? FromEdges(Math.Max(X, other.Right), Y, Right, Top) : other.Right >= Right ? FromEdges(X, Y, Math.Min(Right, other.X), Top) : this;
        return this;
    }
}

/// <summary>All that triangles of one draw call have in common.</summary>
public readonly struct Brush(DrawState state, ITexture? texture, Rgba mix, Area clip)
{
    public readonly DrawState State = state;
    public readonly ITexture? Texture = texture;
    public readonly Rgba Mix = mix;
    public readonly Area Clip = clip;

    public bool IsSame(in Brush other) =>
        State == other.State && Texture == other.Texture && Clip == other.Clip && Mix == other.Mix;
}
