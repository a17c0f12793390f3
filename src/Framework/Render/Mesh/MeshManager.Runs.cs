using System.Runtime.InteropServices;

namespace vanto.nexa.graphics;

// Solid shapes may be drawn in any order: the depth buffer sorts them. Translucent ones mix with what is there already, so
// they keep the order of the calls. A run is a row of shapes of one material.
partial class MeshManager
{
    readonly List<LayerMesh> runs = [];
    MeshBuilder.Group runGroup;
    Material runMaterial;
    int runLayer, runFirst;

    void BeginRuns()
    {
        runs.Clear();
        runGroup = null;
    }

    /// <summary>The next shape goes to this group.</summary>
    internal void ContinueRun(Material material, int layer, MeshBuilder.Group group)
    {
        if (group == runGroup)
            return;
        EndRun();
        (runMaterial, runLayer, runGroup, runFirst) = (material, layer, group, group.indexCount);
    }

    void EndRun()
    {
        if (runGroup != null && runGroup.indexCount > runFirst)
            runs.Add(new LayerMesh(runMaterial, runLayer, runGroup, runFirst, runGroup.indexCount - runFirst));
        runGroup = null;
    }

    /// <summary>Triangles were taken out of a group.</summary>
    /// <param name="kept">How many indices are left before each old one, and at the end.</param>
    internal void MoveTriangles(MeshBuilder.Group group, int[] kept)
    {
        foreach (ref var run in CollectionsMarshal.AsSpan(runs))
            if (run.Group == group)
                run = run with { First = kept[run.First], Count = kept[run.First + run.Count] - kept[run.First] };

        var moved = new HashSet<object>();
        foreach (var record in meshRecordList_)
            record.Move(group, kept, moved);
    }
}
