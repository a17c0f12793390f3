namespace main;

// Older versions kept more in the system save and in each game: behind the end of the arrays, where it has no place any more.
partial class AppData
{
    // In the system save.
    const int OldRemovedBits = 5;
    const int OldChecksums = 19;
    const int OldServiceBlock = 6;

    /// <summary>In a game.</summary>
    const int OldServiceOfGameBlock = 25;

    /// <param name="stored">The system save with all that it holds.</param>
    void TakeOver(RecordStore store, Property stored)
    {
        if (stored.Size(PropertyBase.TYPE_BIN) > OldServiceBlock && stored.bins[OldServiceBlock] is { Length: > 0 } service)
            RecordStore.WriteRecord(RS_BESIDE, RSBESIDE_SERVICE, service);
        for (var number = RSSYS_SAVE1; number <= RSSYS_AUTO2; number++)
        {
            if (GetSaveDate((number - RSSYS_SAVE1) % SlotsMax, number >= RSSYS_AUTO1) == -1 && WasRemoved(store, stored.ints, number))
                NoteRemoved(store, number, true);
        }
        sysSave_.ints[OldRemovedBits] = 0;
    }

    /// <summary>The checksum of a save that the player had deleted, or a bit for it.</summary>
    static bool WasRemoved(RecordStore store, int[] stored, int number) => stored.Length > OldChecksums
        ? TryRead(RS_SYSTEM, number) is { Length: > 0 } save && stored[OldChecksums + number - RSSYS_SAVE1] == (int)CRC64.GetValue(save)
        : stored.Length > OldRemovedBits && BitUtil.Check(stored[OldRemovedBits], 1 << number) && store.GetRecordSize(number) > 0;

    static byte[] ReadOldServiceOfGame(byte[] save)
    {
        var stored = new Property();
        if (save.Length > 0)
            stored.Load(save);
        return stored.Size(PropertyBase.TYPE_BIN) > OldServiceOfGameBlock ? stored.bins[OldServiceOfGameBlock] ?? [] : [];
    }

    /// <summary>
    /// A record as it travels to other machines: what lies beside it is inside, where all versions look for it. Damage travels
    /// too, for whoever may be able to mend it.
    /// </summary>
    static byte[] ReadForTravel(RecordStore store, int number)
    {
        var record = store.ReadRecord(number, evenDamaged: true);
        try
        {
            var (service, place) = number == RSSYS_SYSSAVE ? (ReadService(), OldServiceBlock) : (ReadServiceOfGame(number, record), OldServiceOfGameBlock);
            if (record.Length == 0 || service.Length == 0)
                return record;
            var stored = new Property();
            stored.Load(record);
            stored.bins = [.. stored.bins[..place], service];
            return stored.ToByteArray();
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info("Damaged record", e);
            return record;
        }
    }
}
