namespace vanto.nexa.ui;

// The system records of a game as one block of bytes: their number, then the length and the bytes of each.
partial class ApplicationManager
{
    const int SystemStore = 0;

    public static byte[] ReadSystemRecord(string assemblyName) => (byte[])CallModule(assemblyName, _ =>
    {
        using var store = RecordStore.OpenRecordStore(SystemStore, assemblyName, GetEncryptionKey(assemblyName));
        var bundle = new ByteArrayOutputStream();
        var count = store.GetNumRecords();
        StreamUtil.WriteInt(bundle, count);
        byte[] foundKey = null;
        for (var i = 0; i < count; i++)
            StreamUtil.Write(bundle, ReadRecord(assemblyName, store, i, ref foundKey), true);
        return bundle.ToByteArray();
    });

    /// <summary>A record may have been written by another game. The key that opens it is tried first for those that follow.</summary>
    static byte[] ReadRecord(string assemblyName, RecordStore store, int id, ref byte[] foundKey)
    {
        if (!store.ExistRecord(id))
            throw new IllegalFileException();
        try
        {
            return foundKey == null ? store.ReadRecord(id) : ReadWith(foundKey);
        }
        catch (IllegalFileException)
        {
            foreach (var (name, key) in encryptionKeyTable_)
            {
                try
                {
                    var record = ReadWith(key);
                    foundKey = key;
                    Log.Info($"[ApplicationManager.ReadSystemRecord] {assemblyName}「{name}」の暗号化キーが適用されていました。", null);
                    return record;
                }
                catch (IllegalFileException)
                {
                    // Not this one's.
                }
            }
            throw;
        }

        byte[] ReadWith(byte[] key)
        {
            using var other = RecordStore.OpenRecordStore(SystemStore, assemblyName, key);
            return other.ReadRecord(id);
        }
    }

    /// <summary>Writes nothing unless the bundle is complete.</summary>
    public static void WriteSystemRecord(string assemblyName, byte[] data) => CallModule(assemblyName, _ =>
    {
        var bundle = new ByteArrayInputStream(data);
        var count = StreamUtil.ReadInt(bundle);
        if (count < 0 || count > data.Length / 4)
            throw new IllegalFileException();
        var records = new byte[count][];
        for (var i = 0; i < count; i++)
            records[i] = StreamUtil.Read(bundle, true) ?? throw new IllegalFileException();

        using var store = RecordStore.OpenRecordStore(SystemStore, assemblyName, GetEncryptionKey(assemblyName));
        for (var i = 0; i < count; i++)
            store.WriteRecord(i, records[i]);
        return null;
    });
}
