namespace vanto.nexa.io;

// All records of store 0 in one block, to carry a game to another machine: a byte that tells whether the rest is
// compressed, then number, length and payload of each.
partial class RecordStore
{
    /// <param name="exclude">Numbers to leave out, or null.</param>
    public static byte[] ReadAllRecords(int[] exclude, bool compress)
    {
        var store = OpenRecordStore(0);
        var records = new ByteArrayOutputStream();
        var count = store.GetNumRecords();
        for (var rcId = 0; rcId < count; rcId++)
        {
            if (exclude?.Contains(rcId) == true)
                continue;
            StreamUtil.WriteInt(records, rcId);
            StreamUtil.Write(records, store.ReadRecord(rcId), true);
        }
        var body = records.ToByteArray();
        return [(byte)(compress ? 1 : 0), .. compress ? Compressor.Compress(body) : body];
    }

    /// <summary>Records that the bundle doesn't hold stay. A damaged bundle changes nothing.</summary>
    public static void WriteAllRecords(byte[] data)
    {
        var records = ParseBundle(data);
        var store = OpenRecordStore(0);
        foreach (var (rcId, payload) in records)
        {
            while (store.GetNumRecords() <= rcId)
                store.AddRecord(0);
            store.WriteRecord(rcId, payload);
        }
    }

    static List<(int Id, byte[] Payload)> ParseBundle(byte[] data)
    {
        var body = data[1..];
        if (data[0] == 1)
            body = Compressor.Expand(body) ?? throw new IllegalFileException("The bundle of records is damaged.");
        var records = new List<(int, byte[])>();
        using var stream = new ByteArrayInputStream(body);
        while (stream.Available() > 0)
        {
            var rcId = StreamUtil.ReadInt(stream);
            var length = StreamUtil.ReadInt(stream);
            if (rcId is < 0 or >= RECORDS_MAX || length < -1 || length > stream.Available())
                throw new IllegalFileException($"The bundle of records is damaged at record {rcId}.");
            records.Add((rcId, StreamUtil.Read(stream, length) ?? []));
        }
        return records;
    }
}
