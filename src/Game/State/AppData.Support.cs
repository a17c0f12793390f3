using System.Text;

namespace main;

// All records on their way to the support, and mended ones on their way back: a short head, then one block for each record.
partial class AppData
{
    const int SupportHead = 7;
    static ReadOnlySpan<byte> SupportMark => "save"u8;

    /// <summary>Follows the head of a package with the system record and all saves; else the number of the one save in it.</summary>
    const sbyte AllRecords = -1;

    /// <summary>Instead of that: the storage of old phones, where this game keeps nothing.</summary>
    const sbyte ScratchPads = -2;

    /// <summary>Records from the support. All could be read.</summary>
    public sealed class ReceivedRecords
    {
        /// <summary>By record.</summary>
        public readonly SortedDictionary<int, (byte[] Data, Property Save)> Saves = [];

        /// <summary>Null: the support sent single saves.</summary>
        public byte[] System;
    }

    public static byte[] MakeSupportPackage()
    {
        using var os = new ByteArrayOutputStream();
        os.Write([.. SupportMark, (byte)'0', (byte)MyConfig.APPLI_TYPE, unchecked((byte)AllRecords)]);
        using var store = RecordStore.OpenRecordStore(RS_SYSTEM);
        for (var record = 0; record < store.GetNumRecords(); record++)
            StreamUtil.Write(os, ReadForTravel(store, record), true);
        return os.ToByteArray();
    }

    /// <summary>Reads and tries everything. What is damaged, or made for another machine, is an <see cref="IllegalFileException"/>.</summary>
    public static ReceivedRecords ReadSupportPackage(byte[] data)
    {
        var received = new ReceivedRecords();
        try
        {
            if (data.Length < SupportHead || !data.AsSpan().StartsWith(SupportMark))
                AddSave(received, RSSYS_SAVE1, data);
            else
                ReadBlocks(received, data[5], (sbyte)data[6], new ByteArrayInputStream(data[SupportHead..]));
        }
        catch (Exception e) when (e is not (ThreadEnd or IllegalFileException))
        {
            throw new IllegalFileException(e.Message);
        }
        return received;
    }

    static void ReadBlocks(ReceivedRecords received, int sender, sbyte kind, InputStream stream)
    {
        if (kind >= 0)
        {
            AddSave(received, RSSYS_SAVE1, StreamUtil.Read(stream, true));
            return;
        }
        if (kind == ScratchPads)
            return;
        if (kind != AllRecords || sender != MyConfig.APPLI_TYPE && sender is not (Config.APPLITYPE_ANDROID or Config.APPLITYPE_IPHONE))
            throw new IllegalFileException("The package is for another machine.");
        received.System = StreamUtil.Read(stream, true);
        MakeDefaultSystem().Load(received.System);
        for (var record = RSSYS_SAVE1; record <= RSSYS_AUTO2 && stream.Available() > 0; record++)
        {
            // A slot without a save: this machine keeps its own.
            if (StreamUtil.Read(stream, true) is { Length: > 0 } save)
                AddSave(received, record, save);
        }
        // A gap moves all that follows: lengths read from there may pass for empty slots.
        if (stream.Available() > 0)
            throw new IllegalFileException("The package is damaged.");
    }

    static void AddSave(ReceivedRecords received, int record, byte[] data)
    {
        received.Saves.Add(record, (data, ParseSave(data)));
    }

    /// <summary>Builds each resort for a moment: a save may be damaged inside. Before that, everything must have been loaded.</summary>
    public void TryReceived(ReceivedRecords received)
    {
        try
        {
            foreach (var (data, _) in received.Saves.Values)
                TryGame(data);
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            throw new IllegalFileException(e.ToString());
        }
    }

    /// <summary>Puts the records in the place of those that are here. When it throws, the old ones are still there.</summary>
    /// <param name="withSystem">Settings and high scores too; the game has to start anew then.</param>
    public void StoreReceived(ReceivedRecords received, bool withSystem)
    {
        using var store = RecordStore.OpenRecordStore(RS_SYSTEM);
        var (old, records) = (sysSave_, received.Saves.ToDictionary(save => save.Key, save => save.Value.Data));
        try
        {
            sysSave_ = withSystem ? MakeDefaultSystem() : new Property(sysSave_);
            if (withSystem)
                sysSave_.Load(received.System);
            else
            {
                foreach (var (record, (_, save)) in received.Saves)
                    SetSummary((record - RSSYS_SAVE1) % SlotsMax, record >= RSSYS_AUTO1, save);
            }
            records[RSSYS_SYSSAVE] = withSystem ? received.System : sysSave_.ToByteArray();
            store.WriteRecords(records);
        }
        catch
        {
            sysSave_ = old;
            throw;
        }
        foreach (var record in records.Keys)
            NoteRemoved(store, record, false);
    }
}
