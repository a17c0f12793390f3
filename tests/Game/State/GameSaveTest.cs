/*
 * Checks what OnSaveGame writes and what LoadGame accepts. The first argument of LoadGame is the
 * slot, and a flag in both calls chooses between the manual record and the auto record of that
 * slot. Tests change the running game, save it, and compare either the raw record, its sections
 * unpacked by Read, or the state after loading.
 */
namespace Larkmoor.Tests.Game.State;

public sealed class GameSaveTest : IDisposable
{
    readonly HubStage stage = new();
    AppData Hub => stage.Hub;

    public void Dispose() => stage.Dispose();

    static Property Read(int record)
    {
        var save = new Property();
        save.Load(RecordStore.ReadRecord(0, record));
        return save;
    }

    [Fact]
    public void An_auto_save_has_a_record_of_its_own()
    {
        stage.StartGame(slot: 1, name: "Heather");
        Hub.OnSaveGame(false);
        var manual = RecordStore.ReadRecord(0, AppData.RSSYS_SAVE2);
        (Hub.save_.ints[AppData.SAVEI_YEAR], Hub.save_.ints[AppData.SAVEI_MONTH], Hub.save_.ints[AppData.SAVEI_WEEK]) = (2, 11, 3);
        Hub.Sub_money(15000, 0);
        Hub.OnSaveGame(true);

        Assert.Equal(manual, RecordStore.ReadRecord(0, AppData.RSSYS_SAVE2));
        Assert.Equal(-5000, Read(AppData.RSSYS_AUTO2).lngs[AppData.SAVEL_MONEY]);
        // The summary packs the date into one number: 2 * 10000 + 11 * 100 + 3 = 21103.
        Assert.Equal(21103, Hub.sysSave_.ints[12]);
        Assert.Equal(("Heather", "-5000"), (Hub.sysSave_.strs[7], Hub.sysSave_.strs[9]));
    }

    [Fact]
    public void A_loaded_game_saves_to_the_same_bytes()
    {
        stage.SetEvents(("0,0", ""), ("0,0", "6,5&8,256"));
        stage.StartGame();
        // Leaves a waiting script with a text and an argument, so the record holds more than a
        // fresh game would. The tab checks that the text is kept whole.
        Hub.ExecEvent(1, "a\tb", [7]);
        // Added to the 10000 at the start, this no longer fits an int.
        Hub.Add_money(int.MaxValue, 0);
        Hub.OnSaveGame(false);
        var record = RecordStore.ReadRecord(0, AppData.RSSYS_SAVE1);
        var save = Read(AppData.RSSYS_SAVE1);
        // A count in two bytes, high byte first. The four zero bytes below stand for a new game
        // without guests.
        Assert.Equal([0, (byte)Hub.advertiseData_.Length], save.bins[AppData.SAVEB_ADVERTISEDATA]);
        Assert.Equal(new byte[4], save.bins[AppData.SAVEB_CHARA_GUEST]);

        Hub.LoadGame(0, false);
        Assert.Equal([0, 1], Hub.eventNum_);
        Hub.OnSaveGame(false);
        Assert.Equal(record, RecordStore.ReadRecord(0, AppData.RSSYS_SAVE1));
    }

    [Fact]
    public void Points_that_still_rise_are_in_the_save()
    {
        stage.StartGame();
        var points = UserData.GetInstance().researchPoint_[UserData.RESEARCHP_NATURE];
        Hub.AddEffectVStop(AppData.EFF_GET_ICON, 0, 0, 20, [SubForm.ICON_RESEARCHP, UserData.RESEARCHP_NATURE]);
        // The save is made while the icon is still moving and the point is not yet counted. The
        // running game gets it during the 60 updates, and the saved one must have it as well.
        Hub.OnSaveGame(false);
        for (var i = 0; i < 60; i++)
            Hub.Update_effect();
        Assert.Equal(points + 1, UserData.GetInstance().researchPoint_[UserData.RESEARCHP_NATURE]);
        Hub.LoadGame(0, false);
        Assert.Equal(points + 1, UserData.GetInstance().researchPoint_[UserData.RESEARCHP_NATURE]);
    }

    [Fact]
    public void Events_that_came_with_an_update_have_not_run_in_old_games()
    {
        stage.SetEvents(("0,0", ""), ("0,0", ""));
        stage.StartGame();
        Hub.ExecEvent(1, null, null);
        Hub.OnSaveGame(false);
        // The table grows by one after the save, so the loaded counts must be stretched to three,
        // with 0 for the new event.
        stage.SetEvents(("0,0", ""), ("0,0", ""), ("0,0", ""));
        Hub.LoadGame(0, false);
        Assert.Equal([0, 1, 0], Hub.eventNum_);
    }

    [Fact]
    public void What_no_game_wrote_is_refused()
    {
        stage.StartGame();
        // Nothing was saved automatically in this slot, so there is no game to load.
        Assert.Throws<IllegalFileException>(() => Hub.LoadGame(1, true));
        stage.StartGame();
        // Without a waiting event the section would hold no script whose length could be spoilt.
        Hub.delayEvents_.Add(new DelayEvent([[8, 1]], 0, 1, -1, -1, "", null));
        Hub.OnSaveGame(false);
        var save = Read(AppData.RSSYS_SAVE1);
        // A script of two thousand million commands.
        save.bins[AppData.SAVEB_DELAY_EVENTS][4] = 0x7f;
        // The record is packed and written anew, so the refusal has to come from reading the
        // contents.
        RecordStore.WriteRecord(0, AppData.RSSYS_SAVE1, save.ToByteArray());
        Assert.Throws<IllegalFileException>(() => Hub.LoadGame(0, false));
    }
}
