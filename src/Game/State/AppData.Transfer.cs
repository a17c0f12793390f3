namespace main;

// What a game takes along to another machine: the system record and the first save, each behind its length.
partial class AppData
{
    /// <summary>Throws where there is no save yet: it could not go on anywhere.</summary>
    public static byte[] MakeTransferPackage()
    {
        using var os = new ByteArrayOutputStream();
        using var store = RecordStore.OpenRecordStore(RS_SYSTEM);
        foreach (var record in (int[])[RSSYS_SYSSAVE, RSSYS_SAVE1])
            StreamUtil.Write(os, ReadForTravel(store, record), true);
        var package = os.ToByteArray();
        ReadTransferPackage(package);
        return package;
    }

    /// <summary>Tries both records. What is missing or damaged is an <see cref="IllegalFileException"/>.</summary>
    public static ReceivedRecords ReadTransferPackage(byte[] data)
    {
        var received = new ReceivedRecords();
        try
        {
            var stream = new ByteArrayInputStream(data);
            received.System = StreamUtil.Read(stream, true);
            MakeDefaultSystem().Load(received.System);
            AddSave(received, RSSYS_SAVE1, StreamUtil.Read(stream, true));
        }
        catch (Exception e) when (e is not (ThreadEnd or IllegalFileException))
        {
            throw new IllegalFileException(e.Message);
        }
        return received;
    }
}
