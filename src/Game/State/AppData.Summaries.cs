namespace main;

// What the title screen tells of the four saves. Each slot (0, 1) has a manual save and an auto-save.
partial class AppData
{
    const int SlotsMax = 2;

    /// <summary>Record of a save.</summary>
    static int GetSaveRecord(int slot, bool auto) => (auto ? RSSYS_AUTO1 : RSSYS_SAVE1) + slot;

    /// <summary>Date of a save that can't be read, and of which nothing else is known.</summary>
    public const int UnreadableDate = -2;

    /// <summary>Year, month and week in a number; -1 = the title shows the slot as empty.</summary>
    public ref int GetSaveDate(int slot, bool auto) => ref sysSave_.ints[(auto ? SYSSAVEI_AUTO1_DATE : SYSSAVEI_SAVE1_DATE) + slot];

    public string GetSaveName(int slot, bool auto) => sysSave_.strs[(auto ? SYSSAVES_AUTO1_NAME : SYSSAVES_SAVE1_NAME) + slot];

    /// <summary>0 when the system save holds no number.</summary>
    public long GetSaveMoney(int slot, bool auto) =>
        long.TryParse(sysSave_.strs[(auto ? SYSSAVES_AUTO1_MONEY : SYSSAVES_SAVE1_MONEY) + slot], out var money) ? money : 0;

    /// <summary>The auto-save of the slot is the last thing that was played there.</summary>
    public bool IsAutoSaveNewer(int slot)
    {
        var (auto, own) = (GetSaveDate(slot, true), GetSaveDate(slot, false));
        if (auto < 0 || own < 0)
            return auto >= 0;
        using var store = RecordStore.OpenRecordStore(RS_SYSTEM);
        // Some disks give all files one time.
        return (store.GetRecordTime(GetSaveRecord(slot, true)), auto).CompareTo((store.GetRecordTime(GetSaveRecord(slot, false)), own)) >= 0;
    }

    void SetSummary(int slot, bool auto, Property save)
    {
        GetSaveDate(slot, auto) = save.ints[SAVEI_YEAR] * 10000 + save.ints[SAVEI_MONTH] * 100 + save.ints[SAVEI_WEEK];
        sysSave_.strs[(auto ? SYSSAVES_AUTO1_MONEY : SYSSAVES_SAVE1_MONEY) + slot] = JLong.ToString(save.lngs[SAVEL_MONEY]);
        sysSave_.strs[(auto ? SYSSAVES_AUTO1_NAME : SYSSAVES_SAVE1_NAME) + slot] = save.strs[SAVES_NAME];
    }

    /// <summary>
    /// Makes the summaries tell of what is really there. They may be older than the saves: the game ended between the two
    /// writings, the system save was lost, or the player has put back files of his own.
    /// </summary>
    void RestoreSummaries(RecordStore store)
    {
        var removed = ReadRemoved();
        for (var slot = 0; slot < SlotsMax; slot++)
        {
            RestoreSummary(store, removed, slot, false);
            RestoreSummary(store, removed, slot, true);
        }
    }

    void RestoreSummary(RecordStore store, long[] removed, int slot, bool auto)
    {
        var number = GetSaveRecord(slot, auto);
        ref var date = ref GetSaveDate(slot, auto);
        try
        {
            if (!store.ExistRecord(number) || removed[number] != 0 && removed[number] == store.GetRecordTime(number).Ticks)
                date = -1;
            // The first start makes empty records. Where a save has been, an empty one is damage.
            else if (date != -1 || store.GetRecordSize(number) > 0)
                SetSummary(slot, auto, ParseSave(store.ReadRecord(number)));
        }
        catch (Exception e) when (e is not NotPermitException)
        {
            // It stays in the list. Whoever opens it is told.
            Log.Error(e);
            date = date == -1 ? UnreadableDate : date;
        }
    }

    /// <summary>Shows a slot as empty. The record stays until the next save into it.</summary>
    public void RemoveSave(int slot, bool auto)
    {
        GetSaveDate(slot, auto) = -1;
        using var store = RecordStore.OpenRecordStore(RS_SYSTEM);
        NoteRemoved(store, GetSaveRecord(slot, auto), true);
        SaveSystem();
    }

    /// <summary>
    /// Its time tells the record from any other one that comes into its place, also from a copy that the player has kept and
    /// puts back. Some disks give all files one time: a new save takes the note away.
    /// </summary>
    static void NoteRemoved(RecordStore store, int number, bool isRemoved)
    {
        try
        {
            var removed = ReadRemoved();
            if (isRemoved)
                store.Touch(number);
            else if (removed[number] == 0)
                return;
            removed[number] = isRemoved ? store.GetRecordTime(number).Ticks : 0;
            RecordStore.WriteRecord(RS_BESIDE, RSBESIDE_REMOVED, new Property([], [], removed, [], []).ToByteArray());
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            // The next start offers it again.
            Log.Error(e);
        }
    }

    /// <summary>By record: when the one that the player has deleted was written.</summary>
    static long[] ReadRemoved()
    {
        var removed = ReadBeside(RSBESIDE_REMOVED).lngs ?? [];
        Array.Resize(ref removed, RSSYS_AUTO2 + 1);
        return removed;
    }
}
