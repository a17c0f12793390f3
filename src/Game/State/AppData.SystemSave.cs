/*
 * Keeps the system record in memory as one Property, whose typed arrays are addressed by the
 * constants here, and moves it to and from its place in the record store. LoadSystem must run
 * before the settings are used: it lays down defaults, reads the record over them, then rebuilds
 * the summaries of the saves. Disk errors while reading end the start, whereas a damaged record is
 * replaced by defaults. Changes stay in memory until SaveSystem or WriteSystem is called.
 */
namespace main;

// What outlives a single game: settings, high scores, and what the title screen tells of each save.
partial class AppData
{
    /// <summary>
    /// Positions in sysSave_.ints, and so part of the stored format: renumbering would make old
    /// records read wrongly. Position 5 has no name, but the defaults still hold an entry for it.
    /// </summary>
    public const int SYSSAVEI_VER = 0;
    public const int SYSSAVEI_FLAG = 1;
    public const int SYSSAVEI_DLCNT = 2;
    public const int SYSSAVEI_BGM_LEVEL = 3;
    public const int SYSSAVEI_SE_LEVEL = 4;
    public const int SYSSAVEI_SAVE1_DATE = 6;
    public const int SYSSAVEI_SAVE2_DATE = 7;
    public const int SYSSAVEI_CURRENT_SAVE = 8;
    public const int SYSSAVEI_OPEN_HIGHSPEED = 9;
    public const int SYSSAVEI_TROPHY = 10;
    public const int SYSSAVEI_AUTO1_DATE = 11;
    public const int SYSSAVEI_AUTO2_DATE = 12;
    public const int SYSSAVEI_SCREEN_ORIENTATION = 13;
    public const int SYSSAVEI_CURRENCY = 14;
    public const int SYSSAVEI_PADMODE = 15;
    public const int SYSSAVEI_ENDING = 16;
    public const int SYSSAVEI_REVIEWED = 17;
    public const int SYSSAVEI_REVIEWED_GET_PREZENT = 18;

    public const int SYSSAVEL_HIGHSCORE = 0;
    public const int SYSSAVEL_NET_HIGHSCORE = 1;
    public const int SYSSAVEL_MONEY_HIGHSCORE = 2;
    public const int SYSSAVEL_MONEY_NET_HIGHSCORE = 3;

    public const int SYSSAVES_HIGHSCORE_NAME = 0;
    public const int SYSSAVES_MONEY_HIGHSCORE_NAME = 1;
    public const int SYSSAVES_SAVE1_NAME = 2;
    public const int SYSSAVES_SAVE2_NAME = 3;
    public const int SYSSAVES_SAVE1_MONEY = 4;
    public const int SYSSAVES_SAVE2_MONEY = 5;
    public const int SYSSAVES_AUTO1_NAME = 6;
    public const int SYSSAVES_AUTO2_NAME = 7;
    public const int SYSSAVES_AUTO1_MONEY = 8;
    public const int SYSSAVES_AUTO2_MONEY = 9;
    public const int SYSSAVES_ERROR = 10;
    public const int SYSSAVES_ERROR_MATCH = 11;

    public const int SYSSAVEB_WORK = 0;
    public const int SYSSAVEB_IMG_ATLAS = 1;
    public const int SYSSAVEB_CONTINU_GUEST_PARAM = 2;
    public const int SYSSAVEB_CONTINU_TENANT_HAVENUM = 3;
    public const int SYSSAVEB_CONTINU_PARAM = 4;
    public const int SYSSAVEB_CONTINU_COURSECOMBI = 5;

    /// <summary>Bit of <see cref="SYSSAVEI_FLAG"/>.</summary>
    public const int SYSSAVE_FLAG_RES_DOWNLOADED = 1;

    public static readonly Property[] defSysSaveP_ = [];
    /// <summary>
    /// One entry for each position, 0 to 18. A new setting needs its default here at the same
    /// position, as CheckSystem also falls back on this table.
    /// </summary>
    public static readonly int[] defSysSaveI_ = [APPLI_VERSION, 0, 0, 3, 3, 0, -1, -1, 0, 0, 0, -1, -1, -1, 0, 1, 0, 0, 0];
    public static readonly long[] defSysSaveL_ = [0, 0, 0, 0];
    public static readonly string[] defSysSaveS_ =
        ["記録がありません", "記録がありません", "", "", "5000", "5000", "", "", "5000", "5000", "", ""];
    public static readonly byte[][] defSysSaveB_ = [[], [], [], [], [], []];

    /// <summary>
    /// StoreReceived swaps in another object and puts the old one back on failure, so don't hold on
    /// to this reference.
    /// </summary>
    public Property sysSave_;

    internal static Property MakeDefaultSystem() => new(defSysSaveP_, defSysSaveI_, defSysSaveL_, defSysSaveS_, defSysSaveB_);

    public void InitSystemSaveData()
    {
        sysSave_ = MakeDefaultSystem();
        // These adjustments are missing from MakeDefaultSystem, which also serves to try received
        // records.
        if (!Language.Japanese())
            sysSave_.ints[SYSSAVEI_CURRENCY] = 1;
        if (Config.MUTE_SE && platform_.StartsWith("ap"))
            sysSave_.ints[SYSSAVEI_SE_LEVEL] = 0;
    }

    /// <summary>
    /// Loads the system save. One that is empty or damaged is made anew; what it tells of the saves always comes from themselves.
    /// </summary>
    /// <returns>False when nothing was ever stored.</returns>
    public bool LoadSystem()
    {
        using var store = RecordStore.OpenRecordStore(RS_SYSTEM);
        if (!HoldsData(store))
        {
            // Empty records are left of a first start that was cut off.
            store.RemoveAllRecord();
            // sysSave_ has not been set here; the caller still has to provide one.
            return false;
        }

        InitSystemSaveData();
        var isWhole = ReadSystem(store);
        RestoreSummaries(store);
        if (!isWhole)
        {
            // A failed write is only logged, so the game goes on with the defaults in memory.
            SaveSystem();
            TellOfLostSettings();
        }
        return true;
    }

    static bool HoldsData(RecordStore store)
    {
        try
        {
            // Any record with content counts, not just the system one. With an empty system record
            // and one save, this gives true, and only the settings are made anew.
            for (var i = store.GetNumRecords() - 1; i >= 0; i--)
            {
                if (store.GetRecordSize(i) > 0)
                    return true;
            }
            return false;
        }
        catch (IOException e)
        {
            // Answering false instead would let LoadSystem remove all records.
            throw RefuseToStart(e);
        }
    }

    /// <summary>Ends the start when the disk doesn't give the record now: it may be whole, and must not be written over.</summary>
    /// <returns>False when it is empty or damaged.</returns>
    bool ReadSystem(RecordStore store)
    {
        byte[] data;
        try
        {
            data = store.ReadRecord(RSSYS_SYSSAVE);
        }
        catch (IllegalFileException e)
        {
            Log.Error(e);
            return false;
        }
        catch (IOException e)
        {
            throw RefuseToStart(e);
        }
        if (data.Length == 0)
            return false;
        // Loaded alone first, to see only what the record itself holds. Nested properties give a
        // saved game away, as the system defaults have none.
        var stored = new Property();
        try
        {
            stored.Load(data);
            if (stored.Size(PropertyBase.TYPE_PRO) > 0)
                throw new IllegalFileException("A saved game lies in the place of the system save.");
            sysSave_.Load(data);
            CheckSystem();
        }
        catch (Exception e) when (e is not NotPermitException)
        {
            Log.Error(e);
            store.SetAside(RSSYS_SYSSAVE);
            // Load may have changed part of sysSave_ before it failed, so the defaults are laid
            // down again.
            InitSystemSaveData();
            return false;
        }
        TakeOver(store, stored);
        return true;
    }

    /// <summary>
    /// Only builds the exception; the callers throw it. The player reads that nothing was changed
    /// and that a later start may work.
    /// </summary>
    static NotPermitException RefuseToStart(IOException e) => new(NotPermitException.PermissionType.Storage, e.Message,
        Language.LT("設定の記録が今は読めません。<br>何も変えずに終了します。<br>あとでもう一度起動してください。"), e);

    /// <summary>What can't be true is set back.</summary>
    void CheckSystem()
    {
        // Each pair allows 0 up to and including its second number. A current save of -1 or
        // SlotsMax becomes 0, a pad mode out of range becomes 1.
        foreach (var (setting, most) in (ReadOnlySpan<(int, int)>)
            [(SYSSAVEI_CURRENT_SAVE, SlotsMax - 1), (SYSSAVEI_BGM_LEVEL, 255 / VOLUME_OF_LEVEL), (SYSSAVEI_SE_LEVEL, 255 / VOLUME_OF_LEVEL),
             (SYSSAVEI_TROPHY, SubForm.TROPHY_NAME.Length - 1), (SYSSAVEI_PADMODE, GamePad.MODE_PLAIN)])
        {
            if (sysSave_.ints[setting] < 0 || sysSave_.ints[setting] > most)
                sysSave_.ints[setting] = defSysSaveI_[setting];
        }
    }

    static void TellOfLostSettings()
    {
        var dialog = new Dialog(Dialog.DIALOG_INFO, "確認");
        dialog.SetText("設定の記録が壊れていたため<br>新しく作り直しました。<br>セーブデータは残っています。");
        dialog.Show();
    }

    /// <summary>Writes the system save. It never throws: without it, the old record is still there.</summary>
    public new void SaveSystem()
    {
        try
        {
            // ThreadEnd still passes through the filter below, so that a thread can be ended
            // during a save.
            WriteSystem();
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Error(e);
        }
    }

    /// <summary>Throws where it can't be written; the old record is still there then.</summary>
    public void WriteSystem()
    {
        RecordStore.WriteRecord(RS_SYSTEM, RSSYS_SYSSAVE, sysSave_.ToByteArray());
        // Reached only once the record has been written.
        WriteService();
    }

    public override void OnSaveSystem() => SaveSystem();

    public long GetHighScore() => sysSave_.lngs[SYSSAVEL_HIGHSCORE];
    /// <summary>
    /// Overwrites without comparing: the caller decides whether the score is a new best, and saves
    /// it.
    /// </summary>
    public void SetHighScore(long score) => sysSave_.lngs[SYSSAVEL_HIGHSCORE] = score;
    public long GetMoneyHighScore() => sysSave_.lngs[SYSSAVEL_MONEY_HIGHSCORE];
    public void SetMoneyHighScore(long score) => sysSave_.lngs[SYSSAVEL_MONEY_HIGHSCORE] = score;
}
