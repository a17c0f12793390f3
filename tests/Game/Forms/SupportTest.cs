/*
 * Runs the paths by which records leave for the support and come back: the report after a crash,
 * the image sent from the title, and the download of a package. The constructor points the
 * services at the test's own server and saves one game, so there is a record to send, damage and
 * compare. Packages pass through ReadSupportPackage, then TryReceived, then StoreReceived, which
 * writes the records. ReadRecords takes the files as hex text before and after, and that
 * comparison decides most of the tests.
 */
using System.Text;
using Larkmoor.Service;
using Larkmoor.Service.Scripts;
using vanto.nexa.system;

namespace Larkmoor.Tests.Game.Forms;

/// <summary>The support screen against a server on this machine.</summary>
public sealed class SupportTest : IDisposable
{
    readonly StandInServer server = new();
    readonly GameStage game = new();

    static AppData Hub => GameStage.Hub;
    SupportScripts Support => server.Get<SupportScripts>();

    public SupportTest()
    {
        // The server field is set by now, so its settings can be read. This has to come before the
        // title starts.
        Config.ReadServices(server.Settings.Split('\n'));
        game.ToTitle().Frames(100);
        Hub.NewGame(0, "Larkmoor", true, 0);
        Hub.SaveGame(false, true);
    }

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    /// <summary>Without the copies of damaged ones.</summary>
    static string[] ReadRecords() =>
        [.. Directory.GetFiles(Path.Combine(Machine.DataFolder, "rs"), "0*").Order().Select(file => Convert.ToHexString(File.ReadAllBytes(file)))];

    [Fact]
    public void After_a_crash_the_report_goes_with_all_records_once_the_player_has_agreed()
    {
        game.System.Answers.Enqueue(0);
        GameStage.Forms.Push(new BootTest.Broken());
        game.Until(() => GameStage.Forms.GetTopForm() is SpForm).Frames(20).Press(Key.Return);
        Assert.IsType<SubForm>(GameStage.Forms.GetTopForm());
        // The question is on the screen, but nothing may leave before the player confirms it.
        Assert.Empty(server.Received);
        game.Press(Key.Return).Until(() => MainLoop.IsQuitting);
        Assert.Contains("the pond is dry", Assert.Single(Support.Information));
        var sent = AppData.ReadSupportPackage(Assert.Single(Support.Files).Value);
        Assert.Equal(RecordStore.ReadRecord(AppData.RS_SYSTEM, AppData.RSSYS_SAVE1), Assert.Single(sent.Saves).Value.Data);
    }

    [Fact]
    public void A_transfer_goes_on_where_it_broke_off_and_brings_the_same_records()
    {
        Support.Files["help"] = AppData.MakeSupportPackage();
        var records = ReadRecords();
        Hub.save_.strs[AppData.SAVES_NAME] = "Later";
        Hub.SaveGame(false, true);
        // Shows that the second save changed the files. Otherwise the last comparison would hold
        // even if nothing had been stored.
        Assert.NotEqual(records, ReadRecords());

        var download = new SupportDownload("help", 100_000);
        server.MakeTrouble("save.php", Trouble.Slow, 3);
        server.MakeTrouble("save.php", Trouble.Half);
        Assert.ThrowsAny<IOException>(() => download.Run());
        // Forgets the requests of the broken run, so that First() below is the opening request of
        // the second one. It asks from 200000, twice the 100000 the download was made with: the
        // same object keeps what has arrived.
        server.Received.Clear();
        var received = AppData.ReadSupportPackage(download.Run());
        Assert.Equal("200000", server.Received.First()["pos"]);
        Hub.StoreReceived(received, true);
        Assert.Equal(records, ReadRecords());
    }

    [Fact]
    public void A_mended_save_takes_the_place_of_the_damaged_one()
    {
        var (package, records) = (AppData.MakeSupportPackage(), ReadRecords());
        var file = Path.Combine(Machine.DataFolder, "rs/0001");
        // Reversed bytes spoil the content but keep the length, so the package made from the
        // damaged file can be compared by length with the good one.
        File.WriteAllBytes(file, [.. File.ReadAllBytes(file).Reverse()]);
        Assert.Equal(package.Length, AppData.MakeSupportPackage().Length);
        var received = AppData.ReadSupportPackage(package);
        Hub.TryReceived(received);
        Hub.StoreReceived(received, true);
        Assert.Equal(records, ReadRecords());
    }

    [Fact]
    public void The_title_can_send_settings_and_save_as_one_image()
    {
        var (settings, save) = (RecordStore.ReadRecord(AppData.RS_SYSTEM, AppData.RSSYS_SYSSAVE), RecordStore.ReadRecord(AppData.RS_SYSTEM, AppData.RSSYS_SAVE1));
        Hub.SendSaveData("pond: dry", true);
        // Set before any frame runs, so the sending meets it. The text and the image have to
        // arrive all the same.
        server.MakeTrouble("save.php", Trouble.NotFound);
        game.System.Answers.Enqueue(0);
        game.Frames(10).Press(Key.Return).Until(() => GameStage.Forms.GetTopForm() == Hub.frmTitle_);
        Assert.Contains("pond: dry", Support.Information.Single(text => text != ""));
        var image = Support.Files.Values.Last();
        Assert.Equal(settings, image[..settings.Length]);
        // The settings lie at the start and the save runs from 8192 to the very end. What fills
        // the space between them is not compared.
        Assert.Equal(save, image[8192..]);
    }

    /// <summary>A resort whose buildings end in the middle.</summary>
    static byte[] DamageInside()
    {
        // The record is unpacked, shortened by 100 bytes in one array and packed again. The outer
        // form is thus written properly, and just the content is wrong.
        var save = new Property(AppData.defSaveP_, AppData.defSaveI_, AppData.defSaveL_, AppData.defSaveS_, AppData.defSaveB_);
        save.Load(RecordStore.ReadRecord(AppData.RS_SYSTEM, AppData.RSSYS_SAVE1));
        save.bins[AppData.SAVEB_TENANT] = save.bins[AppData.SAVEB_TENANT][..^100];
        return save.ToByteArray();
    }

    [Fact]
    public void What_is_no_good_leaves_the_saves_as_they_are()
    {
        var (package, records) = (AppData.MakeSupportPackage(), ReadRecords());
        foreach (var wrong in (byte[][])[
            package[..^1000],
            [.. package[..400], .. package[500..]],
            [.. package[..5], 0, .. package[6..]], // from another kind of machine
            Encoding.UTF8.GetBytes("<html>The support has moved.</html>"),
            DamageInside(),
            [0, 0, 0, 0]])
        {
            Support.Files["help"] = wrong;
            // Either the reading or the trial may throw, and StoreReceived is not reached. The
            // records are compared after each bad package, so a failure shows at the one that
            // caused it.
            Assert.Throws<IllegalFileException>(() => Hub.TryReceived(AppData.ReadSupportPackage(new SupportDownload("help", 500_000).Run())));
            Assert.Equal(records, ReadRecords());
        }
    }
}
