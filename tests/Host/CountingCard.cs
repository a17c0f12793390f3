/*
 * Passes the calls of an ICard on to another one, and on the way counts draws and clears in Calls
 * and uploaded mesh data in Bytes. Meshes are wrapped as well, because data is uploaded through
 * the mesh and not through the card. Forget sets both counts to zero before a stretch that is to
 * be measured.
 */
using System.Numerics;
using Larkmoor.Host;

namespace Larkmoor.Tests.Host;

/// <summary>Counts what a card is asked to do.</summary>
sealed class CountingCard(ICard card) : ICard
{
    sealed class Mesh(CountingCard gpu, IMesh mesh) : IMesh
    {
        public readonly IMesh Card = mesh;

        public void Set(ReadOnlySpan<Vector3> positions, ReadOnlySpan<Vector2> texcoords, ReadOnlySpan<Rgba> colors, ReadOnlySpan<int> indices)
        {
            // A rectangle of 4 corners and 6 indices counts 48 + 32 + 64 + 24 = 168 bytes.
            gpu.Bytes += positions.Length * 12 + texcoords.Length * 8 + colors.Length * 16 + indices.Length * 4;
            Card.Set(positions, texcoords, colors, indices);
        }

        public void Dispose() => Card.Dispose();
    }

    public int Calls { get; private set; }

    /// <summary>Of triangles.</summary>
    public long Bytes { get; private set; }

    public void Forget() => (Calls, Bytes) = (0, 0);

    public int MaxTextureSize => card.MaxTextureSize;
    public ShapeBatch Shapes => card.Shapes;
    public ITexture? Target { get => card.Target; set => card.Target = value; }
    public ITexture CreateTexture(int width, int height) => card.CreateTexture(width, height);
    public ITexture CreateTarget(int width, int height) => card.CreateTarget(width, height);
    public IMesh CreateMesh() => new Mesh(this, card.CreateMesh());

    public void Draw(IMesh mesh, int first, int count, in Brush brush, in Matrix4x4 placement)
    {
        Calls++;
        // The inner card must get its own mesh back, so the wrapping comes off here. A mesh that
        // was not made by this CreateMesh fails in the cast.
        card.Draw(((Mesh)mesh).Card, first, count, brush, placement);
    }

    /// <summary>
    /// Goes through the other overload, which does the counting, so one clear counts once.
    /// </summary>
    public void Clear(Rgba? color, bool depth, bool stencil) => Clear(color, depth, stencil, Area.Everything);

    public void Clear(Rgba? color, bool depth, bool stencil, in Area part)
    {
        Calls++;
        card.Clear(color, depth, stencil, part);
    }

    public bool Present(bool isLost) => card.Present(isLost);
    public void Read(int x, int y, int width, int height, Span<int> argb) => card.Read(x, y, width, height, argb);
    public void Dispose() => card.Dispose();
}
