namespace vanto.nexa.graphics;

/// <summary>Remembers which triangles a stretch of drawing made, so that they can be taken out of a kept layer again.</summary>
public sealed class MeshRecord
{
    /// <summary>A run of indices in a group. Records that were combined share it, so that all of them see it move.</summary>
    sealed class Run
    {
        public MeshBuilder.Group Group;
        public int First, Length;
    }

    List<Run> runs = [];

    public void Add(MeshBuilder.Group group, int index, int length) =>
        runs?.Add(new Run { Group = group, First = index, Length = length });

    /// <summary>Takes the triangles out at the end of the next change of the kept layer. False: the record is gone.</summary>
    public bool Delete()
    {
        if (runs == null)
            return false;
        foreach (var run in runs)
            for (var i = 0; i < run.Length; i++)
                run.Group.RemoveIndex(run.First + i);
        return true;
    }

    public void Combine(MeshRecord record)
    {
        runs ??= [];
        runs.AddRange(record.runs ?? []);
    }

    public static MeshRecord Combine(MeshRecord record1, MeshRecord record2)
    {
        if (record1 == null)
            return record2;
        if (record2 != null)
            record1.Combine(record2);
        return record1;
    }

    /// <param name="kept">How many indices of the group are left before each old one, and at the end.</param>
    /// <param name="moved">Runs that another record moved already.</param>
    internal void Move(MeshBuilder.Group group, int[] kept, HashSet<object> moved)
    {
        foreach (var run in runs ?? [])
            if (run.Group == group && moved.Add(run))
                (run.First, run.Length) = (kept[run.First], kept[run.First + run.Length] - kept[run.First]);
    }

    public void Dispose() => runs = null;
}
