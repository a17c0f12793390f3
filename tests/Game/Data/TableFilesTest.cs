/*
 * Tests the tables as text in a pack, as rows in a save and as data that is read on each tick. A
 * broken row must be reported with file and line, rows that a save doesn't know must start fresh,
 * and the regular updates must not allocate memory. Tests that shorten or replace a table of the
 * hub put the whole one back in a finally block.
 */
using Larkmoor.PackBuilder;

namespace Larkmoor.Tests.Game.Data;

public sealed class TableFilesTest : IDisposable
{
    readonly HubStage stage = new();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData("0\t32\t0", "3 cells")]
    [InlineData("0\t32\t0\t0\tdeep\t-1\t4\t0\t\t\t\t-1\t-1\t-1\t0&0&0&0\t4\t1\t2\t10\t90\t0\t-1\t1", "cell 5 \"deep\"")]
    [InlineData("", "0 cells")]
    public void A_broken_row_stops_the_game_and_names_its_place(string row, string fault)
    {
        const string Grass = "0\t32\t0\t0\t0\t-1\t4\t0\t\t\t\t-1\t-1\t-1\t0&0&0&0\t4\t1\t2\t10\t90\t0\t-1\t1";
        using var pack = new JarInflater(PackWriter.Write([("mapchip_main.txt", System.Text.Encoding.UTF8.GetBytes($"{Grass}\r\n{row}"))]));
        var error = Assert.Throws<InvalidDataException>(() => stage.Hub.frmBoot_.LoadTables(pack));
        Assert.Contains("mapchip_main.txt, line 2:", error.Message);
        Assert.Contains(fault, error.Message);
    }

    [Fact]
    public void Rows_that_came_with_an_update_start_as_in_a_new_game()
    {
        var all = stage.Hub.compeData_;
        try
        {
            stage.StartGame();
            // The save is written with five rows and read with seven. All rows are set to found
            // before, so the last two pass only if loading really resets them.
            stage.Hub.compeData_ = all[..5];
            foreach (var row in all)
                row.ChangeState(CompeData.STATE_FINDED);
            stage.Hub.OnSaveGame(false);
            stage.Hub.compeData_ = all[..7];
            stage.Hub.LoadGame(0, false);
            Assert.Equal([1, 1, 1, 1, 1, 0, 0], stage.Hub.compeData_.Select(row => row.state_));
            Assert.Equal([true, true, true, true, true, false, false], stage.Hub.compeData_.Select(row => row.new_));
        }
        finally
        {
            stage.Hub.compeData_ = all;
        }
    }

    [Fact]
    public void Campaign_kinds_save_nothing_but_their_number()
    {
        var all = stage.Hub.advertiseData_;
        try
        {
            stage.StartGame();
            stage.Hub.advertiseData_ = [.. Enumerable.Range(0, 12).Select(_ => new AdvertiseData())];
            stage.Hub.OnSaveGame(false);
            var save = new Property();
            save.Load(RecordStore.ReadRecord(AppData.RS_SYSTEM, AppData.RSSYS_SAVE1));
            // The twelve rows leave just their number behind, in two bytes with the high one
            // first: 0x000C is 12.
            Assert.Equal([0x00, 0x0C], save.bins[AppData.SAVEB_ADVERTISEDATA]);
        }
        finally
        {
            stage.Hub.advertiseData_ = all;
        }
    }

    [Fact]
    public void The_tables_make_no_garbage_while_the_world_runs()
    {
        stage.StartGame();
        // Without a facility the updates would have no list entry to walk over, and the
        // measurement would say little.
        UserData.GetInstance().tenantList_.Add(new Tenant { state_ = Tenant.STATE_NORMAL });
        // One round goes ahead of the measurement, because first calls can allocate for static
        // fields and the like.
        Tick();
        // The counter belongs to this thread, so what other threads allocate doesn't disturb the
        // comparison.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 50; i++)
            Tick();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
        UserData.GetInstance().tenantList_.RemoveAllElements();

        void Tick()
        {
            TenantData.Proc_updateExistInfo();
            TutorialData.Update_tutorial();
            _ = TutorialData.Get_tutorialHeight() + (TenantData.Is_existNew() ? 1 : 0);
            foreach (var row in stage.Hub.groupData_)
                row.Update_delayEvent();
        }
    }
}
