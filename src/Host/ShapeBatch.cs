using System.Numerics;

namespace Larkmoor.Host;

/// <summary>Gathers shapes that are to be drawn at once. Neighbours with the same brush become one draw call.</summary>
public sealed class ShapeBatch(IGpu gpu)
{
    static readonly int[] quad = [0, 1, 2, 0, 2, 3];

    IMesh? mesh;
    Brush brush;
    Vector3[] positions = new Vector3[256];
    Vector2[] texcoords = new Vector2[256];
    Rgba[] colors = new Rgba[256];
    int[] indices = new int[512];
    int vertexCount, indexCount;

    /// <summary>What the next shapes are drawn with.</summary>
    public void Use(in Brush next)
    {
        if (brush.IsSame(next))
            return;
        Flush();
        brush = next;
    }

    /// <param name="corners">Pixels of the target, y up.</param>
    /// <param name="triangles">Three numbers of corners for each triangle.</param>
    public void Add(ReadOnlySpan<Vector3> corners, Rgba color, ReadOnlySpan<int> triangles)
    {
        Reserve(corners.Length, triangles.Length);
        for (var i = 0; i < triangles.Length; i++)
            indices[indexCount++] = vertexCount + triangles[i];
        for (var i = 0; i < corners.Length; i++)
        {
            positions[vertexCount] = corners[i];
            texcoords[vertexCount] = default;
            colors[vertexCount++] = color;
        }
    }

    /// <param name="parts">Texture coordinates of the corners, or none.</param>
    /// <param name="tints">One colour for each corner, or one for all.</param>
    public void Add(ReadOnlySpan<Vector3> corners, ReadOnlySpan<Vector2> parts, ReadOnlySpan<Rgba> tints, ReadOnlySpan<int> triangles)
    {
        var first = vertexCount;
        Add(corners, tints[0], triangles);
        parts.CopyTo(texcoords.AsSpan(first));
        if (tints.Length > 1)
            tints.CopyTo(colors.AsSpan(first));
    }

    /// <summary>A piece of the texture. The corners go around, beginning at the upper left one.</summary>
    /// <param name="v">Lower edge.</param>
    public void AddQuad(ReadOnlySpan<Vector3> corners, Rgba color, float u, float v, float width, float height)
    {
        var first = vertexCount;
        Add(corners[..4], color, quad);
        texcoords[first] = new Vector2(u, v + height);
        texcoords[first + 1] = new Vector2(u + width, v + height);
        texcoords[first + 2] = new Vector2(u + width, v);
        texcoords[first + 3] = new Vector2(u, v);
    }

    void Reserve(int vertices, int triangles)
    {
        if (vertexCount + vertices > positions.Length)
        {
            var length = Math.Max(positions.Length * 2, vertexCount + vertices);
            Array.Resize(ref positions, length);
            Array.Resize(ref texcoords, length);
            Array.Resize(ref colors, length);
        }
        if (indexCount + triangles > indices.Length)
            Array.Resize(ref indices, Math.Max(indices.Length * 2, indexCount + triangles));
    }

    /// <summary>Draws what was gathered. The card does this by itself before anything else that is asked of it.</summary>
    public void Flush()
    {
        if (indexCount == 0)
            return;
        mesh ??= gpu.CreateMesh();
        mesh.Set(positions.AsSpan(0, vertexCount), texcoords.AsSpan(0, vertexCount), colors.AsSpan(0, vertexCount), indices.AsSpan(0, indexCount));
        // Emptied first: the card flushes again when it is asked to draw.
        var count = indexCount;
        vertexCount = indexCount = 0;
        gpu.Draw(mesh, 0, count, brush, Matrix4x4.Identity);
    }
}
