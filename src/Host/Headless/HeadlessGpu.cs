/*
 * Counts draw calls and triangles without drawing a pixel, and records the calls while Drawn holds
 * a list. A mesh copies its corners only during that time; Draw then moves them by the placement
 * and adds a Call. Shapes is flushed before a change of target, a draw, a clear or a presentation,
 * so that waiting shapes keep their place in the order.
 */
using System.Numerics;

namespace Larkmoor.Host.Headless;

/// <summary>A graphics card that counts what it is asked to draw, and remembers it while <see cref="Drawn"/> is a list.</summary>
public sealed class HeadlessGpu : IGpu
{
    /// <summary>One draw call, its corners already placed on the target.</summary>
    public sealed record Call(ITexture? Target, Brush Brush, Vector3[] Positions, Vector2[] Texcoords, Rgba[] Colors, int[] Indices);

    sealed class Mesh(HeadlessGpu gpu) : IMesh
    {
        public Vector3[] Positions = [];
        public Vector2[] Texcoords = [];
        public Rgba[] Colors = [];
        public int[] Indices = [];

        public void Set(ReadOnlySpan<Vector3> positions, ReadOnlySpan<Vector2> texcoords, ReadOnlySpan<Rgba> colors, ReadOnlySpan<int> indices)
        {
            // Returns before copying, so the mesh keeps what an earlier recorded Set left in it,
            // or stays empty.
            if (gpu.Drawn == null)
                return;
            Positions = positions.ToArray();
            Texcoords = texcoords.ToArray();
            Colors = colors.ToArray();
            Indices = indices.ToArray();
        }

        public void Dispose() { }
    }

    sealed class Texture(int width, int height, bool isTarget) : ITexture
    {
        readonly int[] pixels = new int[width * height];

        public int Width => width;
        public int Height => height;
        public bool IsTarget => isTarget;
        public bool IsSmooth { get; set; }
        public bool IsRepeated { get; set; }

        public void Write(int x, int y, int w, int h, ReadOnlySpan<int> argb)
        {
            // The source rows are w long, those of the picture width long, so each is copied on
            // its own. In a picture 8 wide, a part at x 2, y 1 starts at pixel 10.
            for (var row = 0; row < h; row++)
                argb.Slice(row * w, w).CopyTo(pixels.AsSpan((y + row) * width + x));
        }

        public void Read(int x, int y, int w, int h, Span<int> argb)
        {
            for (var row = 0; row < h; row++)
                pixels.AsSpan((y + row) * width + x, w).CopyTo(argb[(row * w)..]);
        }

        public void Dispose() { }
    }

    public HeadlessGpu() => Shapes = new ShapeBatch(this);

    public int DrawCalls { get; private set; }
    public int Triangles { get; private set; }

    /// <summary>Set a list to see the draw calls that follow. Meshes filled before it was set have no corners in it.</summary>
    public List<Call>? Drawn { get; set; }

    public bool IsProcessor { get; set; }
    public int MaxTextureSize { get; set; } = 8192;
    public ShapeBatch Shapes { get; }

    public ITexture? Target
    {
        get;
        set
        {
            // Flushed while the old target is still set, so that waiting shapes don't end up on
            // the new one.
            Shapes.Flush();
            field = value;
        }
    }

    public ITexture CreateTexture(int width, int height) => new Texture(width, height, false);
    public ITexture CreateTarget(int width, int height, TargetFormat format) => new Texture(width, height, true);
    public IMesh CreateMesh() => new Mesh(this);

    public void Draw(IMesh mesh, int first, int count, in Brush brush, in Matrix4x4 placement)
    {
        Shapes.Flush();
        var m = (Mesh)mesh;
        DrawCalls++;
        Triangles += count / 3;
        if (Drawn == null)
            return;
        // A new array, so the mesh stays unmoved and can be drawn again with another placement.
        var positions = new Vector3[m.Positions.Length];
        for (var i = 0; i < positions.Length; i++)
            positions[i] = Vector3.Transform(m.Positions[i], placement);
        // A mesh filled without a list may have fewer indices than the range asks for; the call is
        // then kept without indices, where AsSpan would throw. Texcoords and colours are shared
        // with the mesh, but Set swaps in new arrays, so a recorded call keeps its values.
        Drawn.Add(new Call(Target, brush, positions, m.Texcoords, m.Colors, m.Indices.Length < first + count ? [] : m.Indices.AsSpan(first, count).ToArray()));
    }

    public bool Present(bool isLost)
    {
        Shapes.Flush();
        return true;
    }

    public void Clear(Rgba? color, bool depth, bool stencil) => Shapes.Flush();
    public void Read(int x, int y, int width, int height, Span<int> argb) => argb[..(width * height)].Clear();
    public void Dispose() { }
}
