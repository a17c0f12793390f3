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

    void SetSummary(int slot, bool auto, Property save)
    {
        GetSaveDate(slot, auto) = save.ints[SAVEI_YEAR] * 10000 + save.ints[SAVEI_MONTH] * 100 + save.ints[SAVEI_WEEK];
        sysSave_.strs[(auto ? SYSSAVES_AUTO1_MONEY : SYSSAVES_SAVE1_MONEY) + slot] = JLong.ToString(save.lngs[SAVEL_MONEY]);
        sysSave_.strs[(auto ? SYSSAVES_AUTO1_NAME : SYSSAVES_SAVE1_NAME) + slot] = save.strs[SAVES_NAME];
    }

    /// <summary>
    /// Finds saves that the system save knows nothing of: it was lost, or could not be written after them. The player
    /// would otherwise take their slots for empty.
    /// </summary>
    /// <returns>There were some.</returns>
    bool RestoreSummaries(RecordStore store)
    {
        var isChanged = false;
        for (var record = RSSYS_SAVE1; record <= RSSYS_AUTO2; record++)
        {
            var (auto, slot) = (record >= RSSYS_AUTO1, (record - RSSYS_SAVE1) % SlotsMax);
            if (GetSaveDate(slot, auto) != -1 || BitUtil.Check(sysSave_.ints[SYSSAVEI_REMOVED], 1 << record)
                || store.GetRecordSize(record) <= 0)
                continue;
            try
            {
                var save = MakeDefaultSave();
                save.Load(store.ReadRecord(record));
                SetSummary(slot, auto, save);
                isChanged = true;
            }
            catch (Exception e) when (e is not NotPermitException)
            {
                Log.Error(e);
            }
        }
        return isChanged;
    }

    /// <summary>Tells slots that the player emptied from saves whose summary never got written.</summary>
    void NoteRemovedSaves(RecordStore store)
    {
        ref var removed = ref sysSave_.ints[SYSSAVEI_REMOVED];
        for (var record = RSSYS_SAVE1; record <= RSSYS_AUTO2; record++)
        {
            var isRemoved = GetSaveDate((record - RSSYS_SAVE1) % SlotsMax, record >= RSSYS_AUTO1) == -1 && store.GetRecordSize(record) > 0;
            removed = isRemoved ? BitUtil.On(removed, 1 << record) : BitUtil.Off(removed, 1 << record);
        }
    }
}
