namespace vanto.nexa.io;

/// <summary>
/// Numbered records, which are whole saves and settings. Each is one file: 8 bytes of checksum, then the payload, all
/// under the record key. Store 1 answers with the packs that ship with the game, and cannot be written.
/// </summary>
public partial class RecordStore : IDisposable
{
    public const int ADDR_EXIST_FLAG = -4;
    public const int ADDR_NUM_RECORDS = -8;
    public const int RSTORE_MAX = 5;
    public const int RINFO_SIZE = 25;
    public const int RSINFO_SIZE = 8;
    public const int CRC_SIZE = CRC64.SIZE;

    internal const int RESOURCE_STORE = 1;

    /// <summary>A file name has the store's digit and three digits for the record.</summary>
    const int RECORDS_MAX = 1000;

    readonly int rsId_;
    readonly Storage storage_;

    /// <summary>Null for the record key.</summary>
    readonly byte[] encryptionKey_;

    public RecordStore(int rsId) => (rsId_, storage_) = (rsId, rootStorage_);

    /// <param name="assemblyName">A hosted game, whose records lie in a folder of their own; null for the running one.</param>
    /// <param name="encryptionKey">Null for the record key.</param>
    public RecordStore(int rsId, string assemblyName, byte[] encryptionKey)
    {
        rsId_ = rsId;
        storage_ = string.IsNullOrEmpty(assemblyName) ? rootStorage_ : OpenStorage(assemblyName);
        encryptionKey_ = encryptionKey;
        OfferTestData();
    }

    public static RecordStore OpenRecordStore(int rsId) => OpenRecordStore(rsId, null, null);
    public static RecordStore OpenRecordStore(int rsId, string assemblyName, byte[] encryptionKey) => new(rsId, assemblyName, encryptionKey);

    public static void WriteRecord(int rsId, int rcId, byte[] data) => OpenRecordStore(rsId).WriteRecord(rcId, data);
    public static byte[] ReadRecord(int rsId, int rcId) => OpenRecordStore(rsId).ReadRecord(rcId);

    // No record stays open between calls.
    public void CloseRecordStore() { }
    public void Dispose() { }

    bool IsResourceStore => rsId_ == RESOURCE_STORE && resourceFiles_ != null;

    /// <summary>
    /// Replaces a record as a whole. When it throws, the old one is still there. One that can't be read is kept aside.
    /// </summary>
    public void WriteRecord(int rcId, byte[] data)
    {
        if (IsResourceStore)
            return;
        if (CanRead(rcId))
            storage_.Write(GetFileName(rsId_, rcId), Wrap(data));
        else
            WriteRecords([KeyValuePair.Create(rcId, data)]);
    }

    /// <summary>The same for several, of which all are replaced or none.</summary>
    public void WriteRecords(IReadOnlyCollection<KeyValuePair<int, byte[]>> records)
    {
        try
        {
            // The disk may have no room for them. Nothing makes way before all are there.
            foreach (var (rcId, data) in records)
                storage_.Write(GetDraftName(rcId), Wrap(data));
            foreach (var (rcId, _) in records)
            {
                if (!CanRead(rcId))
                    SetAside(rcId);
            }
        }
        catch
        {
            foreach (var (rcId, _) in records)
                storage_.Delete(GetDraftName(rcId));
            throw;
        }
        foreach (var (rcId, _) in records)
            storage_.Move(GetDraftName(rcId), GetFileName(rsId_, rcId));
    }

    string GetDraftName(int rcId) => "~new_" + GetFileName(rsId_, rcId);

    byte[] Wrap(byte[] data)
    {
        var envelope = new byte[CRC_SIZE + data.Length];
        EncodeUtil.LongToByteAry(CRC64.GetValue(data), envelope, true);
        data.CopyTo(envelope, CRC_SIZE);
        Scramble(envelope);
        return envelope;
    }

    /// <summary>Takes the payload out of its array first, so that a large one is held only once.</summary>
    public void WriteRecord(int rcId, byte[][] data)
    {
        if (IsResourceStore)
            return;
        var payload = data[0];
        data[0] = null;
        WriteRecord(rcId, payload);
    }

    /// <summary>Empty when there is no such record. Damage shows as <see cref="IllegalFileException"/>.</summary>
    public byte[] ReadRecord(int rcId) => ReadRecord(rcId, false);

    /// <param name="evenDamaged">For whoever may be able to mend it.</param>
    public byte[] ReadRecord(int rcId, bool evenDamaged)
    {
        var name = GetFileName(rsId_, rcId);
        if (IsResourceStore)
            return Storage.Read(Storage.MEDIA_RESOURCE, false, name);
        var envelope = ReadPatiently(name);
        if (envelope == null || envelope.Length == 0)
            return [];
        if (envelope.Length < CRC_SIZE)
            return evenDamaged ? [] : throw new IllegalFileException();
        Scramble(envelope);
        var payload = envelope[CRC_SIZE..];
        return evenDamaged || EncodeUtil.ByteAryToLong(envelope, true) == CRC64.GetValue(payload) ? payload : throw new IllegalFileException();
    }

    /// <summary>A drive may have to wake up, or another program hold the file for a moment.</summary>
    byte[] ReadPatiently(string name)
    {
        const int Tries = 4, Pause = 100;
        for (var i = 1; ; i++)
        {
            try
            {
                return storage_.Read(name);
            }
            catch (IOException e) when (i < Tries)
            {
                Log.Info(name, e);
                Thread.Sleep(Pause);
            }
        }
    }

    void Scramble(byte[] envelope)
    {
        if (encryptionKey_ != null)
            Encrypter.Encode(envelope, encryptionKey_);
        else
            Encrypter.Encode(envelope);
    }

    /// <summary>Makes an empty record behind the last one and returns its number, -1 in the store of packs.</summary>
    /// <param name="size">Not used.</param>
    public int AddRecord(int size)
    {
        if (IsResourceStore)
            return -1;
        var rcId = GetNumRecords();
        storage_.Write(GetFileName(rsId_, rcId), []);
        return rcId;
    }

    public int AddRecord(byte[] data)
    {
        var rcId = AddRecord(data.Length);
        WriteRecord(rcId, data);
        return rcId;
    }

    public bool ExistRecord(int rcId) => IsResourceStore || storage_.Exists(GetFileName(rsId_, rcId));

    /// <summary>Stored bytes, the checksum among them; -1 when there is no such record.</summary>
    public int GetRecordSize(int rcId) => IsResourceStore ? 0 : storage_.GetSize(GetFileName(rsId_, rcId));

    /// <summary>When it was written; the files of a phone's preferences don't tell.</summary>
    public DateTime GetRecordTime(int rcId) => storage_.GetTime(GetFileName(rsId_, rcId));

    /// <summary>Gives it the time of now, and leaves it as it is.</summary>
    public void Touch(int rcId)
    {
        var name = GetFileName(rsId_, rcId);
        storage_.Write(name, storage_.Read(name));
    }

    /// <summary>One more than the highest number. Records in between may be missing.</summary>
    public int GetNumRecords() => IsResourceStore ? 0 : GetRecordNames().Select(record => record.Id + 1).DefaultIfEmpty().Max();

    public void RemoveLastRecord()
    {
        if (GetNumRecords() is > 0 and var count)
            storage_.Delete(GetFileName(rsId_, count - 1));
    }

    public void RemoveAllRecord()
    {
        if (IsResourceStore)
            return;
        foreach (var (name, _) in GetRecordNames())
            storage_.Delete(name);
    }

    /// <summary>The stored records of this store. Whatever else lies there is the player's, also a "0001.bak".</summary>
    IEnumerable<(string Name, int Id)> GetRecordNames()
    {
        foreach (var name in storage_.GetFiles())
            if (IsRecordName(name) && name[0] == '0' + rsId_)
                yield return (name, int.Parse(name.AsSpan(1)));
    }

    /// <summary>Store and record in four digits, and nothing else.</summary>
    public static bool IsRecordName(string name) => name.Length == 4 && name.All(char.IsAsciiDigit);

    // Phones once gave out space by the byte.
    public int GetSizeAvailable() => 0x100000;
    public int GetCapacity() => 0x100000;
    public int GetSize() => 0;
    public int GetRecordInfoSize() => RINFO_SIZE + CRC_SIZE;
    public int GetDataWriteSize(int size) => size + 9;
}
