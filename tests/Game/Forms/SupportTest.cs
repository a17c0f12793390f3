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

    static string[] ReadRecords() =>
        [.. Directory.GetFiles(Path.Combine(Machine.DataFolder, "rs")).Order().Select(file => Convert.ToHexString(File.ReadAllBytes(file)))];

    [Fact]
    public void After_a_crash_Yes_sends_the_report_with_all_records()
    {
        game.System.Answers.Enqueue(0);
        GameStage.Forms.Push(new BootTest.Broken());
        game.Until(() => MainLoop.IsQuitting);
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
        Assert.NotEqual(records, ReadRecords());

        var download = new SupportDownload("help", 100_000);
        server.MakeTrouble("save.php", Trouble.Slow, 3);
        server.MakeTrouble("save.php", Trouble.Half);
        Assert.ThrowsAny<IOException>(() => download.Run());
        server.Received.Clear();
        var received = AppData.ReadSupportPackage(download.Run());
        Assert.Equal("200000", server.Received.First()["pos"]);
        Hub.StoreReceived(received, true);
        Assert.Equal(records, ReadRecords());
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
            [0, 0, 0, 0]])
        {
            Support.Files["help"] = wrong;
            Assert.Throws<IllegalFileException>(() => AppData.ReadSupportPackage(new SupportDownload("help", 500_000).Run()));
            Assert.Equal(records, ReadRecords());
        }
    }
}
