/*
 * Drives the migration form with key presses, from sending a game to receiving it elsewhere. Both
 * machines are played by one process: GoTo changes the data folder and boots again, and Begin
 * gives the current folder a saved game. Send returns the code under which the server keeps the
 * parcel, and Receive types it in at the other folder. Account, service, folder and record store
 * are static state, so Dispose has to put them back.
 */
using Larkmoor.Host;
using Larkmoor.Service;
using Larkmoor.Service.Scripts;
using Larkmoor.Tests.Framework.Service;
using Larkmoor.Tests.Game.Forms;
using main;
using system.form;
using system.service;
using vanto.common.cfg;
using vanto.nexa.io;
using vanto.nexa.system;

namespace Larkmoor.Tests.Game.Online;

/// <summary>Two players' folders on one machine, and a server between them.</summary>
public sealed class MigrationFormTest : IDisposable
{
    readonly StandInServer server = new();
    readonly GameStage game = new();
    /// <summary>
    /// Field initialisers run from top to bottom, so this is the folder in force once the stage
    /// exists. Dispose returns to it.
    /// </summary>
    readonly string mine = Machine.DataFolder, other = Directory.CreateTempSubdirectory("larkmoor-other-").FullName;

    static AppData Hub => GameStage.Hub;
    static MyMigration Move => MyMigration.GetInstance();
    Dictionary<string, MigrationScripts.Parcel> Parcels => server.Get<MigrationScripts>().Parcels;

    public MigrationFormTest()
    {
        Config.ReadServices(server.Settings.Split('\n'));
        game.ToTitle();
        Begin("Rose Hill");
    }

    public void Dispose()
    {
        VantoAccount.Unlink();
        TestService.Remove();
        // The folder changes first and the store is set up after it, so that the store works on
        // the old folder again before the other one is deleted.
        Machine.DataFolder = mine;
        RecordStore.Setup();
        game.Dispose();
        server.Dispose();
        Directory.Delete(other, recursive: true);
    }

    void Begin(string name)
    {
        game.Frames(100);
        Hub.NewGame(0, name, true, 0);
        Hub.SaveGame(false, true);
    }

    /// <summary>Starts the program on the other machine.</summary>
    void GoTo(string folder)
    {
        // Nothing of the first machine may stay in memory: the service goes, the store is set up
        // for the new folder, and the system save is dropped before the boot form runs.
        TestService.Remove();
        Machine.DataFolder = folder;
        RecordStore.Setup();
        Hub.sysSave_ = null;
        GameStage.Forms.ChangeCurrentForm(Hub.frmBoot_, false);
        WaitForRestart();
    }

    /// <summary>
    /// Waits for the boot form before going on to the title. Without that first wait, a title
    /// screen still open from before the restart could pass for the new one.
    /// </summary>
    void WaitForRestart() => game.Until(() => GameStage.Forms.GetTopForm() == Hub.frmBoot_).ToTitle();

    string Send()
    {
        GameStage.Forms.Push(MigrationForm.CreateMigration());
        game.Frames(4).Press(Key.Return).Frames(10).Press(Key.Return).ToTitle();
        Assert.Equal(VantoBase.MIGRATION_START, Move.State);
        return Move.Code;
    }

    void Receive(string code)
    {
        GameStage.Forms.Push(MigrationForm.CreateMigration());
        game.Frames(4).Press(Key.Down, Key.Return);
        Machine.Input.Type(code);
        // Returns right after the last key, because the callers expect different ends: a restart
        // for a good parcel, a dialog for a broken one.
        game.Frames(2).Press(Key.Return);
    }

    [Fact]
    public void A_game_goes_on_at_the_other_machine_and_this_one_hears_of_it()
    {
        var code = Send();
        GoTo(other);
        // The receiving machine has a game of its own, so finding "Rose Hill" there later proves
        // that it was replaced.
        Begin("Lily Pond");

        Receive(code);
        WaitForRestart();

        Assert.Equal("Rose Hill", Hub.GetSaveName(0, false));
        VantoService.Open();
        Assert.False(Migration.IsMigrationStarted());

        GoTo(mine);
        VantoService.Open();
        // State and code are still known after the program was started afresh in this folder, so
        // they outlived the restart.
        Assert.Equal((VantoBase.MIGRATION_START, code), (Move.State, Move.Code));
        // The condition itself drives the update, once for each check, until nothing is pending
        // and the state is complete.
        game.Until(() => !Move.Update(Hub.frmTitle_) && Move.State == VantoBase.MIGRATION_COMPLETE);
    }

    [Fact]
    public void An_account_brings_the_game_without_its_code()
    {
        (Config.NUMB_SERVER, Config.VANTO_ACOUNT_SERVER) = (server.Address + "script/", server.Address + "web/");
        server.Get<AccountScripts>().Accounts[VantoAccount.Key] = "player1";
        VantoAccount.Resume();
        // The game's clock runs ahead: the server has 200 frames for its answer.
        game.Until(() =>
        {
            Thread.Sleep(10);
            return VantoAccount.IsLogined;
        });
        Send();
        GoTo(other);
        Begin("Lily Pond");
        VantoService.Open().ConnectLogin(false, false);

        GameStage.Forms.Push(MigrationForm.CreateMigration());
        // There is a way back again once the account has answered. Then the last button of the question is pressed for us: yes.
        game.Until(() => server.Received.Any(request => request["mode"] == "check") && GameStage.Forms.GetTopForm().GetRightSoftLabel() != "");
        // Only the choice is made here; no code is typed, since the account stands in for it.
        game.Press(Key.Down, Key.Return);
        WaitForRestart();

        Assert.Equal("Rose Hill", Hub.GetSaveName(0, false));
        Assert.False(VantoAccount.IsLogined);
    }

    [Theory]
    [InlineData("one block")]
    [InlineData("a damaged save")]
    public void What_arrives_broken_changes_neither_machine(string fault)
    {
        var code = Send();
        var data = Parcels[code].Data;
        // The data begins with a block led by its length as a big-endian number of four bytes.
        // With a length of 10, this slice keeps the first 14 bytes.
        var system = data[..(4 + System.Buffers.Binary.BinaryPrimitives.ReadInt32BigEndian(data))];
        // One case ends after the first block. The other adds a second block whose length of 4 is
        // right but whose content is no save.
        Parcels[code] = new(fault == "one block" ? system : [.. system, 0, 0, 0, 4, 1, 2, 3, 4], 1);
        GoTo(other);
        Begin("Lily Pond");
        var save = RecordStore.ReadRecord(AppData.RS_SYSTEM, AppData.RSSYS_SAVE1);

        Receive(code);
        game.Until(() => GameStage.Forms.GetTopForm() is form.SubForm { type_: form.SubForm.TYPE_DIALOG });

        Assert.Equal(save, RecordStore.ReadRecord(AppData.RS_SYSTEM, AppData.RSSYS_SAVE1));
        // Reads the system data from the store again, so the name checked next isn't just what was
        // left in memory.
        Assert.True(Hub.LoadSystem());
        Assert.Equal("Lily Pond", Hub.GetSaveName(0, false));
        // The sender must not hear of a success, so the parcel still counts as started.
        Assert.Equal(VantoBase.MIGRATION_START, Parcels[code].State);
    }
}
