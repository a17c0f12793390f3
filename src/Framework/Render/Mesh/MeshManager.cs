using System.Numerics;

namespace vanto.nexa.graphics;

/// <summary>
/// Batches what a drawing context draws: one <see cref="MeshBuilder"/> for each material, drawn in the order of their
/// render queues. The depth of the shapes keeps the order of the calls.
/// </summary>
public sealed partial class MeshManager
{
    public const int DEPTH_MAX = 1500000;

    /// <summary>A material's triangles of one depth layer.</summary>
    public sealed class LayerMesh
    {
        public Material Material;
        public MeshBuilder.Layer Layer;

        /// <summary>Place in the order of drawing: by depth layer, then by the material's render queue.</summary>
        public int Queue;

        public void Init(Material material, MeshBuilder.Layer layer)
        {
            (Material, Layer) = (material, layer);
            Queue = material.RenderQueue + layer.layer * 100000;
        }
    }

    readonly Graphics graphics_;
    readonly Offscreen offscreen_;
    readonly bool dynamic_;

    public readonly Dictionary<Material, MeshBuilder> meshList_ = [];

    /// <summary>The same by render queue. Of equal ones the latest comes first.</summary>
    readonly List<(Material Material, MeshBuilder Builder)> sortedMeshList_ = [];

    /// <summary>What <see cref="EndMesh"/> found to draw. The list is used again: only the first entries count.</summary>
    public readonly List<LayerMesh> layerMeshes_ = [];
    public int layerMeshesNum_;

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

    public MeshBuilder GetMeshBuilder(Material material)
    {
        if (meshList_.TryGetValue(material, out var builder))
            return builder;
        builder = new MeshBuilder(this, !material.UntiColor, material);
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
        layerMeshesNum_ = 0;
        var hasLayers = false;
        foreach (var (material, builder) in sortedMeshList_)
        {
            foreach (var layer in builder.layers.Values)
            {
                if (onlyChanged)
                    foreach (var group in layer.groups)
                        if (group.change)
                            group.UpdateRemoveMesh(meshRecordList_);
                if (layer.GetIndexCount() == 0)
                    continue;
                foreach (var group in layer.groups)
                    if (group.indexCount > 0 && (group.change || !onlyChanged))
                        builder.ConvertMesh(group);

                if (layerMeshesNum_ == layerMeshes_.Count)
                    layerMeshes_.Add(new LayerMesh());
                layerMeshes_[layerMeshesNum_++].Init(material, layer);
                hasLayers |= layer.layer != layerMeshes_[0].Layer.layer;
            }
        }
        if (hasLayers)
            SortLayerMeshes();
    }

    void SortLayerMeshes()
    {
        for (var i = 1; i < layerMeshesNum_; i++)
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
        for (var i = layerMeshesNum_ - 1; i >= 0; i--)
        {
            if (layerMeshes_[i].Material != material)
                continue;
            layerMeshes_.RemoveAt(i);
            layerMeshesNum_--;
        }
    }

    public void Clear()
    {
        foreach (var (_, builder) in sortedMeshList_)
            builder.Dispose();
        meshList_.Clear();
        sortedMeshList_.Clear();
        layerMeshesNum_ = 0;
    }

    /// <summary>Draws all of it onto the present target.</summary>
    public void RenderMesh(in Matrix4x4 matrix)
    {
        using var sample = Profiler.BeginSample("RenderMesh");
        for (var i = 0; i < layerMeshesNum_; i++)
        {
            if (i > 0 && layerMeshes_[i].Layer.layer != layerMeshes_[i - 1].Layer.layer)
                graphics_.GLClear(true, false, false, -1);
            RenderMesh(layerMeshes_[i], matrix);
        }
    }

    internal void RenderMesh(LayerMesh mesh, in Matrix4x4 matrix)
    {
        var material = mesh.Material;
        var brush = material.GetBrush(graphics_);
        foreach (var group in mesh.Layer.groups)
        {
            if (group.indexCount == 0)
                continue;
            Machine.Gpu.Draw(group.mesh, brush, matrix);
            if (Log.IsLoggingDrawCall)
                Log.AddLogDrawCall(material, 1);
        }
    }
}
