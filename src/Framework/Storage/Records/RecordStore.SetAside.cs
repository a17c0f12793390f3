namespace vanto.nexa.io;

// What can't be read now may be read another day, or by somebody else: it is never written over.
partial class RecordStore
{
    /// <summary>Keeps a copy of the record as a file that is no record. When it throws, nothing has changed.</summary>
    public void SetAside(int rcId)
    {
        var name = GetFileName(rsId_, rcId);
        if (TryRead(name) is not { } data)
            storage_.Move(name, GetNamesAside(name).First(IsFree));
        // The same record may fail again and again: one copy is enough.
        else if (data.Length > 0 && GetNamesAside(name).First(copy => IsFree(copy) || data.AsSpan().SequenceEqual(TryRead(copy))) is var copy && IsFree(copy))
            storage_.Write(copy, data);

        bool IsFree(string copy) => !storage_.Exists(copy);
    }

    static IEnumerable<string> GetNamesAside(string name) =>
        Enumerable.Range(1, RECORDS_MAX).Select(number => "damaged_" + name + (number == 1 ? "" : "_" + number));

    /// <summary>Null when the disk doesn't give it.</summary>
    byte[] TryRead(string name)
    {
        try
        {
            return storage_.Read(name) ?? [];
        }
        catch (Exception e) when (e is IOException or NotPermitException)
        {
            Log.Info(name, e);
            return null;
        }
    }

    /// <summary>Sets all damaged records aside, and takes them out of the store.</summary>
    public void RemoveDamaged()
    {
        foreach (var (name, id) in GetRecordNames().ToArray())
        {
            if (CanRead(id))
                continue;
            SetAside(id);
            storage_.Delete(name);
        }
    }

    bool CanRead(int rcId)
    {
        try
        {
            ReadRecord(rcId);
            return true;
        }
        catch (Exception e) when (e is IOException or NotPermitException)
        {
            return false;
        }
    }
}
