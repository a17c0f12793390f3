using System.Numerics;

namespace vanto.nexa.graphics;

/// <summary>
/// Gathers the triangles of one material. Its arrays live from frame to frame, so a steady scene allocates nothing.
/// </summary>
public sealed partial class MeshBuilder
{
    static readonly int[] triangle = [0, 1, 2];
    static readonly int[] quad = [0, 1, 2, 0, 2, 3];

    /// <summary>Each shape lies in front of the one before.</summary>
    public static bool DepthStepEnable { get; set; } = true;

    readonly MeshManager meshMan;
    readonly bool vertexColor;

    /// <summary>What a corner's own z counts, and by how much each shape comes nearer.</summary>
    readonly float DEPTH_SCALE, DEPTH_STEP;

    /// <summary>By depth layer. Layer 0 is always there.</summary>
    public readonly Dictionary<int, Layer> layers = [];
    Layer currentLayer;

    public readonly Material material;

    /// <summary>Frames in a row without a triangle.</summary>
    internal int emptyFrames;

    /// <param name="vertexColor">Corners carry colours. Else all are white.</param>
    public MeshBuilder(MeshManager meshMan, bool vertexColor, Material material)
    {
        this.meshMan = meshMan;
        this.vertexColor = vertexColor;
        this.material = material;
        DEPTH_SCALE = meshMan.HasFineDepth ? 1.5f : 1024;
        DEPTH_STEP = DEPTH_SCALE * 0.105f;
        layers[0] = currentLayer = new Layer(this, 0);
    }

    public bool HasVertexColor() => vertexColor;

    public void Reset()
    {
        foreach (var layer in layers.Values)
            layer.Reset();
    }

    /// <summary>The layer that shapes go to now.</summary>
    public Layer GetLayer()
    {
        var number = meshMan.CurrentDepthLayer;
        if (currentLayer.layer == number)
            return currentLayer;
        if (!layers.TryGetValue(number, out var layer))
            layers[number] = layer = new Layer(this, number);
        return layer;
    }

    /// <summary>Starts a shape. Its corners and triangles follow.</summary>
    public void ReadyAddition() => StartShape();

    /// <summary>Begins a new group when the present one is full.</summary>
    public void CheckAndExpandGroup() => GetLayer().GetRoom();

    /// <summary>Makes room for more corners of the shape.</summary>
    public void CheckAndExpand(int add) => currentLayer.Current.ReserveVertices(add);

    Group StartShape()
    {
        meshMan.HasShapes = true;
        currentLayer = GetLayer();
        var group = currentLayer.GetRoom();
        if (material.IsOrdered)
            meshMan.ContinueRun(material, currentLayer.layer, group);
        if (DepthStepEnable)
            meshMan.StepDepth(DEPTH_STEP);
        group.head = group.vertexCount;
        return group;
    }

    public void AddVertex(Vector3 vertex, Rgba color) => AddVertex(vertex.X, vertex.Y, vertex.Z, 0, 0, color);
    public void AddVertex(Vector3 vertex, float u, float v) => AddVertex(vertex.X, vertex.Y, vertex.Z, u, v, Rgba.White);
    public void AddVertex(Vector3 vertex, float u, float v, Rgba color) => AddVertex(vertex.X, vertex.Y, vertex.Z, u, v, color);
    public void AddVertex(float x, float y, float z, Rgba color) => AddVertex(x, y, z, 0, 0, color);
    public void AddVertex(float x, float y, float z, float u, float v) => AddVertex(x, y, z, u, v, Rgba.White);

    public void AddVertex(float x, float y, float z, float u, float v, Rgba color)
    {
        var group = currentLayer.Current;
        group.ReserveVertices(1);
        var i = group.vertexCount++;
        group.verticies[i] = new Vector3(x, y, DEPTH_SCALE * z + meshMan.CurrentDepth);
        group.texcoords[i] = new Vector2(u, v);
        if (vertexColor)
            group.colors[i] = color;
    }

    // Indices count from the first corner of the shape.
    public void AddIndex(int tris) => AddIndicies([tris], 1);
    public void AddTriangleIndicies() => AddIndicies(triangle);
    public void AddQuadIndicies() => AddIndicies(quad);
    public void AddIndicies(int[] tris) => AddIndicies(tris, tris.Length);

    public void AddIndicies(ReadOnlySpan<int> tris, int count)
    {
        var group = currentLayer.Current;
        group.ReserveIndices(count);
        meshMan.meshRecord_?.Add(group, group.indexCount, count);
        for (var i = 0; i < count; i++)
            group.indicies[group.indexCount++] = group.head + tris[i];
    }

    /// <summary>A whole shape: a piece of the texture. The corners go around, beginning at the upper left one.</summary>
    /// <param name="tv">Lower edge of the piece.</param>
    public void AddQuad(Vector3[] vertices, float tu, float tv, float tw, float th, Rgba color)
    {
        var group = StartShape();
        group.ReserveVertices(4);
        group.ReserveIndices(6);
        var head = group.head;
        var depth = meshMan.CurrentDepth;

        var positions = group.verticies.AsSpan(head, 4);
        for (var i = 0; i < positions.Length; i++)
        {
            var corner = vertices[i];
            positions[i] = new Vector3(corner.X, corner.Y, DEPTH_SCALE * corner.Z + depth);
        }
        var texcoords = group.texcoords.AsSpan(head, 4);
        texcoords[0] = new Vector2(tu, tv + th);
        texcoords[1] = new Vector2(tu + tw, tv + th);
        texcoords[2] = new Vector2(tu + tw, tv);
        texcoords[3] = new Vector2(tu, tv);
        if (vertexColor)
            group.colors.AsSpan(head, 4).Fill(color);
        group.vertexCount = head + 4;

        meshMan.meshRecord_?.Add(group, group.indexCount, 6);
        var indices = group.indicies.AsSpan(group.indexCount, 6);
        indices[0] = indices[3] = head;
        indices[1] = head + 1;
        indices[2] = indices[4] = head + 2;
        indices[5] = head + 3;
        group.indexCount += 6;
    }

    public void AddQuad(Vector3[] vertices, float tu, float tv, float tw, float th) => AddQuad(vertices, tu, tv, tw, th, Rgba.White);

    /// <summary>The same with a rectangle for the card, y up.</summary>
    public void AddQuad(RectangleF dst, float tu, float tv, float tw, float th, Rgba color) => AddQuad(
        [new(dst.left, dst.top, 0), new(dst.right, dst.top, 0), new(dst.right, dst.bottom, 0), new(dst.left, dst.bottom, 0)], tu, tv, tw, th, color);

    public void AddQuad(RectangleF dst, float tu, float tv, float tw, float th) => AddQuad(dst, tu, tv, tw, th, Rgba.White);

    /// <summary>Hands the triangles of a group to the graphics card.</summary>
    public IMesh ConvertMesh(Group group)
    {
        group?.mesh.Set(
            group.verticies.AsSpan(0, group.vertexCount),
            group.texcoords.AsSpan(0, group.vertexCount),
            vertexColor ? group.colors.AsSpan(0, group.vertexCount) : [],
            group.indicies.AsSpan(0, group.indexCount));
        return group?.mesh;
    }

    public IMesh ConvertMesh(Layer layer) => ConvertMesh(layer?.Current);
    public IMesh ConvertMesh(int layer) => ConvertMesh(layers.GetValueOrDefault(layer));

    /// <summary>As it was handed over last; null where there is no such layer.</summary>
    public IMesh GetMesh(int layer) => layers.GetValueOrDefault(layer)?.Current.mesh;

    public int GetTriangleCount()
    {
        var indices = 0;
        foreach (var layer in layers.Values)
            indices += layer.GetIndexCount();
        return indices / 3;
    }

    public int GetVertexCount() => layers.Values.Sum(layer => layer.groups.Sum(group => group.vertexCount));

    public bool IsDisposed => layers.Count == 0;

    public void Dispose()
    {
        foreach (var layer in layers.Values)
            foreach (var group in layer.groups)
                group.mesh.Dispose();
        layers.Clear();
    }
}
