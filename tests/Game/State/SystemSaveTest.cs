/*
 * Checks how LoadSystem brings the system record, 0000, into line with the game records 0001 to
 * 0004 beside it. Many tests write four games with SaveFourGames, change files in stage.Records as
 * a crash, a bad disk or a player might, call LoadSystem again and read the entries in
 * Hub.sysSave_. LoadSystem returns false for a first start and true when there is something to go
 * on with. In the entries a date of -1 means an empty slot, and UnreadableDate a record that is
 * there but can not be read.
 */
namespace Larkmoor.Tests.Game.State;

public sealed class SystemSaveTest : IDisposable
{
    /// <summary>
    /// Both arrays run in the order of the files 0001 to 0004: two manual saves, then two automatic
    /// ones. The expected lists below depend on it.
    /// </summary>
    static readonly int[] dates = [AppData.SYSSAVEI_SAVE1_DATE, AppData.SYSSAVEI_SAVE2_DATE, AppData.SYSSAVEI_AUTO1_DATE, AppData.SYSSAVEI_AUTO2_DATE];
    static readonly int[] names = [AppData.SYSSAVES_SAVE1_NAME, AppData.SYSSAVES_SAVE2_NAME, AppData.SYSSAVES_AUTO1_NAME, AppData.SYSSAVES_AUTO2_NAME];

    readonly HubStage stage = new();
    AppData Hub => stage.Hub;
    string SystemRecord => Path.Combine(stage.Records, "0000");

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// The language is static and the texts are derived from it, so they are set up anew after each
    /// change. Callers put -1 back in a finally, or later tests would run in the wrong language.
    /// </summary>
    static void SetLanguage(int language)
    {
        Config.LANGUAGE = language;
        Language.InitStaticFields();
    }

    [Fact]
    public void A_first_start_in_English_has_four_empty_slots_and_shows_dollars()
    {
        SetLanguage(1);
        try
        {
            Assert.False(Hub.LoadSystem());
            Hub.InitSystemSaveData();
        }
        finally
        {
            SetLanguage(-1);
        }
        Assert.All(dates, slot => Assert.Equal(-1, Hub.sysSave_.ints[slot]));
        Assert.Equal(1, Hub.sysSave_.ints[AppData.SYSSAVEI_CURRENCY]);
        Assert.All([4, 5, 8, 9], slot => Assert.Equal("5000", Hub.sysSave_.strs[slot]));
    }

    [Fact]
    public void A_record_of_an_older_version_gets_the_new_settings()
    {
        Hub.sysSave_.lngs[AppData.SYSSAVEL_HIGHSCORE] = 77;
        // Seventeen numbers, two fewer than now. Loading has to append two zeros and leave the
        // rest, and the high score, as they were.
        Hub.sysSave_.ints = [138, 0, 0, 1, 2, 0, -1, -1, 1, 1, 3, -1, -1, -1, 1, 0, 1];
        Hub.SaveSystem();
        Assert.True(Hub.LoadSystem());
        Assert.Equal([138, 0, 0, 1, 2, 0, -1, -1, 1, 1, 3, -1, -1, -1, 1, 0, 1, 0, 0], Hub.sysSave_.ints);
        Assert.Equal(77, Hub.GetHighScore());
    }

    /// <summary>
    /// Each slot gets a manual save and, after a change of name, an automatic one, so a name tells
    /// which file it came from. The game of slot 1 is the current one afterwards, which is why
    /// tests that write slot 0 start a game there first.
    /// </summary>
    void SaveFourGames()
    {
        for (var slot = 0; slot < 2; slot++)
        {
            stage.StartGame(slot, "manual" + slot);
            Hub.OnSaveGame(false);
            Hub.save_.strs[AppData.SAVES_NAME] = "auto" + slot;
            Hub.OnSaveGame(true);
        }
    }

    [Theory]
    [InlineData("emptied")]
    [InlineData("cut off")]
    [InlineData("damaged")]
    [InlineData("missing")]
    public void Without_its_own_record_the_game_finds_the_saves_again(string damage)
    {
        SaveFourGames();
        var record = File.ReadAllBytes(SystemRecord);
        // One flipped bit is enough to make the record count as damaged.
        record[20] ^= 1;
        switch (damage)
        {
            case "emptied": File.WriteAllBytes(SystemRecord, []); break;
            case "cut off": File.WriteAllBytes(SystemRecord, record[..5]); break;
            case "damaged": File.WriteAllBytes(SystemRecord, record); break;
            case "missing": File.Delete(SystemRecord); break;
        }

        Assert.True(Hub.LoadSystem());
        // Names, dates and money now come from the game records themselves, as the system record
        // has nothing to offer.
        Assert.Equal(["manual0", "manual1", "auto0", "auto1"], names.Select(slot => Hub.sysSave_.strs[slot]));
        Assert.All(dates, slot => Assert.Equal(300, Hub.sysSave_.ints[slot]));
        Assert.Equal("10000", Hub.sysSave_.strs[AppData.SYSSAVES_SAVE1_MONEY]);
        Assert.Single(stage.System.Messages);
        // Only a record with content is worth laying aside. An emptied or missing one leaves
        // nothing to keep.
        Assert.Equal(damage is "cut off" or "damaged", File.Exists(Path.Combine(stage.Records, "damaged_0000")));

        // From here on all is well again.
        Assert.True(Hub.LoadSystem());
        // Still one message: the first load also wrote the repaired record, so the second finds
        // nothing to report.
        Assert.Single(stage.System.Messages);
    }

    [Fact]
    public void A_store_of_empty_records_is_a_first_start()
    {
        using var store = RecordStore.OpenRecordStore(0);
        for (var i = 0; i < 4; i++)
            store.AddRecord(0);
        Assert.False(Hub.LoadSystem());
        // The empty records are removed as well, so that new ones are numbered from the beginning.
        Assert.Equal(0, store.GetNumRecords());
    }

    /// <summary>
    /// Three ways in which a system record can say that slot 1 was emptied by the player: by
    /// RemoveSave, by a bit in number 5, or by a checksum in numbers added at the end. In the last
    /// two the game's record itself still lies there, and must not be taken for a lost save.
    /// </summary>
    [Theory]
    [InlineData("today")]
    [InlineData("a bit")]
    [InlineData("a checksum")]
    public void A_slot_that_the_player_emptied_stays_empty_until_he_puts_his_copy_back(string mark)
    {
        SaveFourGames();
        var record = Path.Combine(stage.Records, "0002");
        var copy = stage.Records + "copy";
        File.Copy(record, copy);
        // How older versions noted it.
        var system = Hub.sysSave_.ints;
        if (mark == "today")
            Hub.RemoveSave(1, false);
        else
            system[AppData.SYSSAVEI_SAVE2_DATE] = -1;
        if (mark == "a bit")
            system[5] = 1 << AppData.RSSYS_SAVE2;
        else if (mark == "a checksum")
            Hub.sysSave_.ints = [.. system, 0, (int)CRC64.GetValue(RecordStore.ReadRecord(0, AppData.RSSYS_SAVE2)), 0, 0];
        Hub.SaveSystem();
        // The first round reads the old mark and the second what SaveSystem made of it, so the
        // slot must stay empty in both forms. The length shows that the added checksums are
        // dropped.
        for (var start = 0; start < 2; start++)
        {
            Assert.True(Hub.LoadSystem());
            Assert.Equal([300, -1, 300, 300], dates.Select(slot => Hub.sysSave_.ints[slot]));
            Assert.Equal(19, Hub.sysSave_.ints.Length);
            Hub.SaveSystem();
        }

        // With the time of its first writing, as file managers do it.
        File.Move(copy, record, overwrite: true);
        // Copying and moving keep the time of writing, so a newer time can not be what announces
        // the return of the save.
        Assert.True(Hub.LoadSystem());
        Assert.Equal((300, "manual1"), (Hub.GetSaveDate(1, false), Hub.GetSaveName(1, false)));
    }

    [Fact]
    public void A_new_save_in_an_emptied_slot_is_there_on_a_disk_that_gives_all_files_one_time()
    {
        SaveFourGames();
        var record = Path.Combine(stage.Records, "0001");
        Hub.RemoveSave(0, false);
        // Put back on the file after the new save, so the time shows no change and LoadSystem has
        // to recognise the save by other means.
        var time = File.GetLastWriteTimeUtc(record);
        stage.StartGame(0, "Heather");
        Hub.OnSaveGame(false);
        File.SetLastWriteTimeUtc(record, time);
        Assert.True(Hub.LoadSystem());
        Assert.Equal((300, "Heather"), (Hub.GetSaveDate(0, false), Hub.GetSaveName(0, false)));
    }

    [Fact]
    public void A_disk_that_fails_is_no_first_start()
    {
        SaveFourGames();
        var folder = Machine.DataFolder;
        // A link that points to itself. Opening a path through it is an error of the disk, not a
        // missing file.
        var loop = File.CreateSymbolicLink(Path.Combine(folder, "loop"), "loop");
        try
        {
            Machine.DataFolder = Path.Combine(loop.FullName, "larkmoor");
            RecordStore.Setup();
            // It has to throw: false would mean a first start, although the player's saves are
            // merely out of reach.
            Assert.Throws<NotPermitException>(() => Hub.LoadSystem());
        }
        finally
        {
            // RecordStore takes up a new folder in Setup, so both lines belong together whenever
            // the folder changes.
            Machine.DataFolder = folder;
            RecordStore.Setup();
        }
    }

    [Fact]
    public void What_can_not_be_read_is_no_empty_slot_and_lies_aside_once_another_save_takes_its_place()
    {
        SaveFourGames();
        var (record, aside) = (Path.Combine(stage.Records, "0001"), Path.Combine(stage.Records, "damaged_0001"));
        var damaged = File.ReadAllBytes(record);
        damaged[50] ^= 1;
        File.WriteAllBytes(record, damaged);
        File.WriteAllBytes(Path.Combine(stage.Records, "0003"), []);
        // The system record is still whole, so its entries stand although 0001 is damaged and 0003
        // empty.
        Assert.True(Hub.LoadSystem());
        // What was known of them still is.
        Assert.Equal([300, 300, 300, 300], dates.Select(slot => Hub.sysSave_.ints[slot]));

        // Now the entries are lost too and are rebuilt from the files. The damaged 0001 becomes
        // unreadable, the emptied 0003 becomes an empty slot.
        File.WriteAllBytes(SystemRecord, damaged);
        Assert.True(Hub.LoadSystem());
        Assert.Equal([AppData.UnreadableDate, 300, -1, 300], dates.Select(slot => Hub.sysSave_.ints[slot]));
        Assert.Throws<IllegalFileException>(() => Hub.LoadGame(0, false));

        // Loading alone moves nothing. The damaged record is laid aside, byte for byte, only when
        // a new save needs its place.
        Assert.False(File.Exists(aside));
        stage.StartGame(0, "Heather");
        Hub.OnSaveGame(false);
        Assert.Equal(damaged, File.ReadAllBytes(aside));
        Assert.Equal("Heather", Hub.GetSaveName(0, false));
    }

    /// <summary>
    /// A game's record in place of the system record, the system record in place of a game's, and a
    /// game's record under a number that no slot has.
    /// </summary>
    [Theory]
    [InlineData("0001", "0000")]
    [InlineData("0000", "0001")]
    [InlineData("0001", "2005")]
    public void A_record_under_the_name_of_another_one_locks_nobody_out(string from, string to)
    {
        SaveFourGames();
        File.Copy(Path.Combine(stage.Records, from), Path.Combine(stage.Records, to), overwrite: true);
        Assert.True(Hub.LoadSystem());
        // Clearing the lowest bit leaves 0 only for 0 and 1, so the current slot is one that
        // exists, whatever the misplaced record held there.
        Assert.Equal(0, Hub.sysSave_.ints[AppData.SYSSAVEI_CURRENT_SAVE] & ~1);
        Assert.Equal("manual1", Hub.GetSaveName(1, false));
        if (to == "0001")
            Assert.Throws<IllegalFileException>(() => Hub.LoadGame(0, false));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_game_that_ends_right_after_its_save_was_written_shows_the_new_one(bool wasDeleted)
    {
        SaveFourGames();
        if (wasDeleted)
            Hub.RemoveSave(0, false);
        stage.StartGame(0, "Heather");
        var before = File.ReadAllBytes(SystemRecord);
        (Hub.save_.ints[AppData.SAVEI_YEAR], Hub.save_.lngs[AppData.SAVEL_MONEY]) = (4, 77);
        Hub.OnSaveGame(false);
        // The old system record beside the new game record is what remains when the game dies
        // between the two writes.
        File.WriteAllBytes(SystemRecord, before);

        Assert.True(Hub.LoadSystem());
        // A year counts 10000 in a date: 4 * 10000 + 300 = 40300. All three values must come from
        // the game record, as the restored entry knows none of them.
        Assert.Equal(("Heather", 40300, 77), (Hub.GetSaveName(0, false), Hub.GetSaveDate(0, false), Hub.GetSaveMoney(0, false)));
        Assert.Equal("auto0", Hub.GetSaveName(0, true));
    }

    [Fact]
    public void A_save_whose_file_is_gone_is_not_offered()
    {
        SaveFourGames();
        var record = Path.Combine(stage.Records, "0003");
        // Only the entry of the missing file turns to -1, and it comes back with the file.
        File.Move(record, record + ".bak");
        Assert.True(Hub.LoadSystem());
        Assert.Equal([300, 300, -1, 300], dates.Select(slot => Hub.sysSave_.ints[slot]));
        File.Move(record + ".bak", record);
        Assert.True(Hub.LoadSystem());
        Assert.Equal("auto0", Hub.GetSaveName(0, true));
    }

    [Fact]
    public void A_save_without_its_entry_counts_as_failed_and_is_found_at_the_next_start()
    {
        stage.StartGame(name: "Heather");
        // Records are written beside the old one first. Here nothing can be.
        var draft = Directory.CreateDirectory(Path.Combine(stage.Records, "~0000"));
        // The game's own record is written by then and only the system record fails. The caller
        // still hears of it, as the slot has no entry yet.
        Assert.Throws<NotPermitException>(() => Hub.OnSaveGame(false));
        Assert.Equal(32, Hub.saveLine_);

        draft.Delete();
        // With the way free again, the save is found from its own record. Nothing was damaged, so
        // there is no message.
        Assert.True(Hub.LoadSystem());
        Assert.Equal("Heather", Hub.sysSave_.strs[AppData.SYSSAVES_SAVE1_NAME]);
        Assert.Empty(stage.System.Messages);
    }
}
