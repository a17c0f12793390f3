namespace Larkmoor.Tests.Game.State;

public sealed class SystemSaveTest : IDisposable
{
    static readonly int[] dates = [AppData.SYSSAVEI_SAVE1_DATE, AppData.SYSSAVEI_SAVE2_DATE, AppData.SYSSAVEI_AUTO1_DATE, AppData.SYSSAVEI_AUTO2_DATE];
    static readonly int[] names = [AppData.SYSSAVES_SAVE1_NAME, AppData.SYSSAVES_SAVE2_NAME, AppData.SYSSAVES_AUTO1_NAME, AppData.SYSSAVES_AUTO2_NAME];

    readonly HubStage stage = new();
    AppData Hub => stage.Hub;
    string SystemRecord => Path.Combine(stage.Records, "0000");

    public void Dispose() => stage.Dispose();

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
        Hub.sysSave_.ints = [138, 0, 0, 1, 2, 0, -1, -1, 1, 1, 3, -1, -1, -1, 1, 0, 1];
        Hub.SaveSystem();
        Assert.True(Hub.LoadSystem());
        Assert.Equal([138, 0, 0, 1, 2, 0, -1, -1, 1, 1, 3, -1, -1, -1, 1, 0, 1, 0, 0, 0, 0, 0, 0], Hub.sysSave_.ints);
        Assert.Equal(77, Hub.GetHighScore());
    }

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
        record[20] ^= 1;
        switch (damage)
        {
            case "emptied": File.WriteAllBytes(SystemRecord, []); break;
            case "cut off": File.WriteAllBytes(SystemRecord, record[..5]); break;
            case "damaged": File.WriteAllBytes(SystemRecord, record); break;
            case "missing": File.Delete(SystemRecord); break;
        }

        Assert.True(Hub.LoadSystem());
        Assert.Equal(["manual0", "manual1", "auto0", "auto1"], names.Select(slot => Hub.sysSave_.strs[slot]));
        Assert.All(dates, slot => Assert.Equal(300, Hub.sysSave_.ints[slot]));
        Assert.Equal("10000", Hub.sysSave_.strs[AppData.SYSSAVES_SAVE1_MONEY]);
        Assert.Single(stage.System.Messages);
        Assert.Equal(damage is "cut off" or "damaged", File.Exists(Path.Combine(stage.Records, "damaged_0000")));

        // From here on all is well again.
        Assert.True(Hub.LoadSystem());
        Assert.Single(stage.System.Messages);
    }

    [Fact]
    public void A_store_of_empty_records_is_a_first_start()
    {
        using var store = RecordStore.OpenRecordStore(0);
        for (var i = 0; i < 4; i++)
            store.AddRecord(0);
        Assert.False(Hub.LoadSystem());
        Assert.Equal(0, store.GetNumRecords());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1 << AppData.RSSYS_SAVE2)]
    public void A_slot_that_the_player_emptied_stays_empty(int markOfOlderVersion)
    {
        SaveFourGames();
        Hub.sysSave_.ints[AppData.SYSSAVEI_SAVE2_DATE] = -1;
        Hub.sysSave_.ints[AppData.SYSSAVEI_REMOVED] = markOfOlderVersion;
        if (markOfOlderVersion != 0)
            Hub.sysSave_.ints = Hub.sysSave_.ints[..AppData.SYSSAVEI_SAVE1_CHECKSUM];
        Hub.SaveSystem();
        for (var start = 0; start < 2; start++)
        {
            Assert.True(Hub.LoadSystem());
            Assert.Equal([300, -1, 300, 300], dates.Select(slot => Hub.sysSave_.ints[slot]));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_game_that_ends_right_after_its_save_was_written_shows_the_new_one(bool wasDeleted)
    {
        SaveFourGames();
        if (wasDeleted)
            Hub.sysSave_.ints[AppData.SYSSAVEI_SAVE1_DATE] = -1;
        stage.StartGame(0, "Heather");
        var before = File.ReadAllBytes(SystemRecord);
        (Hub.save_.ints[AppData.SAVEI_YEAR], Hub.save_.lngs[AppData.SAVEL_MONEY]) = (4, 77);
        Hub.OnSaveGame(false);
        File.WriteAllBytes(SystemRecord, before);

        Assert.True(Hub.LoadSystem());
        Assert.Equal(("Heather", 40300, 77), (Hub.GetSaveName(0, false), Hub.GetSaveDate(0, false), Hub.GetSaveMoney(0, false)));
        Assert.Equal("auto0", Hub.GetSaveName(0, true));
    }

    [Fact]
    public void A_save_whose_file_is_gone_is_not_offered()
    {
        SaveFourGames();
        var record = Path.Combine(stage.Records, "0003");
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
        Assert.Throws<NotPermitException>(() => Hub.OnSaveGame(false));
        Assert.Equal(32, Hub.saveLine_);

        draft.Delete();
        Assert.True(Hub.LoadSystem());
        Assert.Equal("Heather", Hub.sysSave_.strs[AppData.SYSSAVES_SAVE1_NAME]);
        Assert.Empty(stage.System.Messages);
    }
}
