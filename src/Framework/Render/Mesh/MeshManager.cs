using System.Numerics;

namespace vanto.nexa.graphics;

/// <summary>
/// Batches what a drawing context draws: one <see cref="MeshBuilder"/> for each material, drawn in the order of their
/// render queues. The depth of the shapes keeps the order of the calls.
/// </summary>
public sealed partial class MeshManager
{
    public const int DEPTH_MAX = 1500000;

    /// <summary>Triangles that are drawn in one call.</summary>
    public readonly record struct LayerMesh(Material Material, int Layer, MeshBuilder.Group Group, int First, int Count)
    {
        /// <summary>Place in the order of drawing: by depth layer, then by the material's render queue.</summary>
        public readonly int Queue = Material.RenderQueue + Layer * 100000;
    }

    readonly Graphics graphics_;
    readonly Offscreen offscreen_;
    readonly bool dynamic_;

    public readonly Dictionary<Material, MeshBuilder> meshList_ = [];

    /// <summary>The same by render queue. Of equal ones the latest comes first.</summary>
    readonly List<(Material Material, MeshBuilder Builder)> sortedMeshList_ = [];

    /// <summary>What <see cref="EndMesh"/> found to draw, in this order.</summary>
    public readonly List<LayerMesh> layerMeshes_ = [];

    /// <summary>Something was drawn since <see cref="BeginMesh"/>.</summary>
    public bool HasShapes { get; internal set; }

    /// <summary>Triangles are to be taken out of the kept meshes.</summary>
    public bool AlterStaticMesh;
    public MeshRecord meshRecord_;
    public readonly List<MeshRecord> meshRecordList_ = [];

    /// <param name="offscreen">Null: the screen.</param>
    /// <param name="dynamic">Drawn anew each frame. Else kept, and placed by its offscreen picture.</param>
    public MeshManager(Graphics g, Offscreen offscreen, bool dynamic)
    {
        (graphics_, offscreen_, dynamic_) = (g, offscreen, dynamic);
        isLowDepth_ = (offscreen != null ? Offscreen.DepthBits : Graphics.DepthBits) < 17;
        BeginDepth();
    }

    public MeshManager(MeshManager meshMan) : this(meshMan.graphics_, meshMan.offscreen_, meshMan.dynamic_) { }

    public bool IsDynamic() => dynamic_;
    public Graphics GetGraphics() => graphics_;

    public MeshBuilder GetMeshBuilder(Material material) =>
        meshList_.TryGetValue(material, out var builder) ? builder : AddMeshBuilder(material);

    MeshBuilder AddMeshBuilder(Material material)
    {
        var builder = new MeshBuilder(this, !material.UntiColor, material);
        meshList_[material] = builder;
        var place = sortedMeshList_.FindIndex(m => m.Material.RenderQueue >= material.RenderQueue);
        sortedMeshList_.Insert(place < 0 ? sortedMeshList_.Count : place, (material, builder));
        return builder;
    }

    /// <summary>Starts a frame's meshes.</summary>
    public void BeginMesh()
    {
        RemoveInvalidMeshes();
        foreach (var (_, builder) in sortedMeshList_)
            builder.Reset();
        foreach (var record in meshRecordList_)
            record.Dispose();
        meshRecordList_.Clear();
        HasShapes = false;
        BeginRuns();
        BeginDepth();
    }

    /// <summary>Hands what was gathered to the graphics card.</summary>
    public void EndMesh()
    {
        AlterStaticMesh = false;
        RemoveEmptyMeshes();
        UpdateLayerMeshes(onlyChanged: false);
    }

    /// <summary>The same after triangles were taken out of kept meshes: only those that changed are handed over.</summary>
    public void EndAlterRender()
    {
        AlterStaticMesh = false;
        UpdateLayerMeshes(onlyChanged: true);
    }

    /// <summary>The paint is over: what changes from now on belongs to the next.</summary>
    public void EndChange()
    {
        foreach (var (_, builder) in sortedMeshList_)
            foreach (var layer in builder.layers.Values)
                foreach (var group in layer.groups)
                    group.change = false;
    }

    /// <summary>
    /// A builder that stayed empty for 100 frames goes. Frames under a sub-screen don't count: the screen below comes back.
    /// </summary>
    void RemoveEmptyMeshes()
    {
        if (IApplication.GetCurrentApp()?.GetFormManager()?.GetTopForm() is not { } top || !top.CheckMainWindow())
            return;
        for (var i = sortedMeshList_.Count - 1; i >= 0; i--)
        {
            var builder = sortedMeshList_[i].Builder;
            if (builder.GetTriangleCount() != 0)
                builder.emptyFrames = 0;
            else if (++builder.emptyFrames == 100)
                Remove(i);
        }
    }

    void UpdateLayerMeshes(bool onlyChanged)
    {
        EndRun();
        layerMeshes_.Clear();
        foreach (var (material, builder) in sortedMeshList_)
        {
            foreach (var layer in builder.layers.Values)
            {
                foreach (var group in layer.groups)
                {
                    if (onlyChanged && group.change)
                        group.UpdateRemoveMesh(this);
                    if (group.indexCount == 0)
                        continue;
                    if (group.change || !onlyChanged)
                        builder.ConvertMesh(group);
                    if (!material.IsOrdered)
                        layerMeshes_.Add(new LayerMesh(material, layer.layer, group, 0, group.indexCount));
                }
            }
        }
        layerMeshes_.AddRange(runs);
        SortLayerMeshes();
    }

    /// <summary>Keeps the order of equal ones. Most lists are sorted already.</summary>
    void SortLayerMeshes()
    {
        for (var i = 1; i < layerMeshes_.Count; i++)
        {
            var mesh = layerMeshes_[i];
            var at = i;
            for (; at > 0 && layerMeshes_[at - 1].Queue > mesh.Queue; at--)
                layerMeshes_[at] = layerMeshes_[at - 1];
            layerMeshes_[at] = mesh;
        }
    }

    static bool IsBroken(Material material) => material.IsDisposed || material.GetImage() is { IsDisposed: true };

    /// <summary>A material or its picture is gone: what was drawn with it must be drawn anew.</summary>
    public bool CheckBrokenMesh()
    {
        foreach (var (material, _) in sortedMeshList_)
            if (IsBroken(material))
                return true;
        return false;
    }

    public void RemoveInvalidMeshes()
    {
        for (var i = sortedMeshList_.Count - 1; i >= 0; i--)
            if (IsBroken(sortedMeshList_[i].Material))
                Remove(i);
    }

    void Remove(int index)
    {
        var (material, builder) = sortedMeshList_[index];
        builder.Dispose();
        meshList_.Remove(material);
        sortedMeshList_.RemoveAt(index);
        for (var i = layerMeshes_.Count - 1; i >= 0; i--)
            if (layerMeshes_[i].Material == material)
                layerMeshes_.RemoveAt(i);
    }

    public void Clear()
    {
        foreach (var (_, builder) in sortedMeshList_)
            builder.Dispose();
        meshList_.Clear();
        sortedMeshList_.Clear();
        layerMeshes_.Clear();
    }

    /// <summary>Draws all of it onto the present target.</summary>
    public void RenderMesh(in Matrix4x4 matrix)
    {
        using var sample = Profiler.BeginSample("RenderMesh");
        for (var i = 0; i < layerMeshes_.Count; i++)
        {
            if (i > 0 && layerMeshes_[i].Layer != layerMeshes_[i - 1].Layer)
                graphics_.GLClear(true, false, false, -1);
            RenderMesh(layerMeshes_[i], matrix);
        }
    }

    internal void RenderMesh(in LayerMesh mesh, in Matrix4x4 matrix)
    {
        Machine.Gpu.Draw(mesh.Group.mesh, mesh.First, mesh.Count, mesh.Material.GetBrush(graphics_), matrix);
        if (Log.IsLoggingDrawCall)
            Log.AddLogDrawCall(mesh.Material, 1);
    }
}
