namespace main;

// What the title screen tells of the four saves. Each slot (0, 1) has a manual save and an auto-save.
partial class AppData
{
    const int SlotsMax = 2;

    /// <summary>Record of a save.</summary>
    static int GetSaveRecord(int slot, bool auto) => (auto ? RSSYS_AUTO1 : RSSYS_SAVE1) + slot;

    /// <summary>Year, month and week in a number; -1 = the title shows the slot as empty.</summary>
    public ref int GetSaveDate(int slot, bool auto) => ref sysSave_.ints[(auto ? SYSSAVEI_AUTO1_DATE : SYSSAVEI_SAVE1_DATE) + slot];

    public string GetSaveName(int slot, bool auto) => sysSave_.strs[(auto ? SYSSAVES_AUTO1_NAME : SYSSAVES_SAVE1_NAME) + slot];

    /// <summary>0 when the system save holds no number.</summary>
    public long GetSaveMoney(int slot, bool auto) =>
        long.TryParse(sysSave_.strs[(auto ? SYSSAVES_AUTO1_MONEY : SYSSAVES_SAVE1_MONEY) + slot], out var money) ? money : 0;

    /// <summary>
    /// Checksum of the record that the summary tells of, 0 for none. The summary holds as long as this very record is there; so
    /// does the player's wish to delete it, which leaves the record in its place until the next save.
    /// </summary>
    ref int GetSummaryChecksum(int slot, bool auto) => ref sysSave_.ints[(auto ? SYSSAVEI_AUTO1_CHECKSUM : SYSSAVEI_SAVE1_CHECKSUM) + slot];

    void SetSummary(int slot, bool auto, Property save, byte[] record)
    {
        GetSaveDate(slot, auto) = save.ints[SAVEI_YEAR] * 10000 + save.ints[SAVEI_MONTH] * 100 + save.ints[SAVEI_WEEK];
        sysSave_.strs[(auto ? SYSSAVES_AUTO1_MONEY : SYSSAVES_SAVE1_MONEY) + slot] = JLong.ToString(save.lngs[SAVEL_MONEY]);
        sysSave_.strs[(auto ? SYSSAVES_AUTO1_NAME : SYSSAVES_SAVE1_NAME) + slot] = save.strs[SAVES_NAME];
        GetSummaryChecksum(slot, auto) = (int)CRC64.GetValue(record);
    }

    /// <summary>
    /// Makes the summaries tell of what is really there. They may be older than the saves: the game ended between the two
    /// writings, the system save was lost, or the player has put back files of his own.
    /// </summary>
    /// <returns>Something has changed.</returns>
    bool RestoreSummaries(RecordStore store)
    {
        var isChanged = false;
        for (var slot = 0; slot < SlotsMax; slot++)
        {
            isChanged |= RestoreSummary(store, slot, false);
            isChanged |= RestoreSummary(store, slot, true);
        }
        // The checksums tell it from now on. A mark came with a record that had none, so the system save is written anyway.
        sysSave_.ints[SYSSAVEI_REMOVED] = 0;
        return isChanged;
    }

    bool RestoreSummary(RecordStore store, int slot, bool auto)
    {
        ref var date = ref GetSaveDate(slot, auto);
        ref var checksum = ref GetSummaryChecksum(slot, auto);
        try
        {
            var number = GetSaveRecord(slot, auto);
            var record = store.ReadRecord(number);
            if (record.Length == 0)
            {
                var isKnown = date == -1 && checksum == 0;
                (date, checksum) = (-1, 0);
                return !isKnown;
            }
            if (checksum == (int)CRC64.GetValue(record))
                return false;
            if (checksum == 0 && date == -1 && BitUtil.Check(sysSave_.ints[SYSSAVEI_REMOVED], 1 << number))
                checksum = (int)CRC64.GetValue(record);
            else
            {
                var save = MakeDefaultSave();
                save.Load(record);
                SetSummary(slot, auto, save, record);
            }
            return true;
        }
        catch (Exception e) when (e is not NotPermitException)
        {
            // A damaged save stays in the list. Whoever opens it is told.
            Log.Error(e);
            return false;
        }
    }
}
