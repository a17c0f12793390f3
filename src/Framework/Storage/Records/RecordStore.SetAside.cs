namespace vanto.nexa.io;

partial class RecordStore
{
    /// <summary>
    /// Keeps a damaged record as a file that is no record, for whoever may still read it. It never throws: the game has
    /// to go on without.
    /// </summary>
    public void SetAside(int rcId)
    {
        var name = GetFileName(rsId_, rcId);
        try
        {
            if (storage_.Read(name) is { Length: > 0 } data)
                storage_.Write("damaged_" + name, data);
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Error(e);
        }
    }
}
