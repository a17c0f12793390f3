using Larkmoor.Service.Scripts;
using Larkmoor.Tests.Framework.Platform;
using vanto.nexa.native;
using vanto.nexa.system;

namespace Larkmoor.Tests.Framework.Service;

public sealed class MigrationTest : IDisposable
{
    readonly ServiceStage stage = new();

    public MigrationTest() => stage.Service.Start();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_game_travels_once_and_its_sender_hears_of_it()
    {
        var service = stage.Service;
        var code = service.ConnectMigrationStart([1, 2, 3, 4]);
        Assert.Equal(VantoBase.MIGRATION_START, service.ConnectMigrationState(code));
        Assert.Equal(stage.Server.Get<MigrationScripts>().Parcels[code].Time, service.ConnectMigrationCheck(code, 5));
        // Reading does not end the transfer; it takes the explicit completion below, after which
        // the code can't be read again.
        Assert.Equal([1, 2, 3, 4], service.ConnectMigrationRead(code));
        Assert.Equal(VantoBase.MIGRATION_COMPLETE, service.ConnectMigrationComplete(code));
        // Cancelling comes too late here and reports the completed state.
        Assert.Equal(VantoBase.MIGRATION_COMPLETE, service.ConnectMigrationCancel(code));
        Assert.Equal(-1, service.ConnectMigrationCheck(code, 5));
        Assert.ThrowsAny<Exception>(() => service.ConnectMigrationRead(code));
        Assert.Equal(VantoBase.MIGRATION_NONE, service.ConnectMigrationState("???"));
    }

    [Fact]
    public void A_language_pack_is_sent_when_the_server_does_not_have_it()
    {
        var service = stage.Service;
        Assert.True(service.ConnectLangPackCheck("my pack.csv", 138, 77));
        service.ConnectLangPackSet("my pack.csv", 138, 77, "北;north");
        Assert.False(service.ConnectLangPackCheck("my pack.csv", 138, 77));
        Assert.Equal("北;north", stage.Server.Get<LanguagePackScripts>().Packs["my pack.csv"].Text);
        service.ConnectLangPackWeb("my pack&x.csv", null);
        // The space is dropped and the ampersand escaped, so the name stays one field.
        Assert.Contains("com/cgi/langpack.php?file=mypack%26x.csv&", stage.System.OpenedPages.Single());
    }

    [Fact]
    public void An_account_finds_its_data_on_every_device()
    {
        Assert.Null(VantoPlugin.GetCloudData());
        using var phone = new Phone();
        phone.Answers["isInstalledApplication"] = true;
        var user = VantoPlugin.PackRecords(new() { ["account"] = "rose & co" });
        // The answer is a length of four bytes, high byte first, and then the packed record. One
        // byte is filled in, so the record must stay below 256 bytes.
        phone.Answers["SelectSQL"] = (byte[])[0, 0, 0, (byte)user.Length, .. user];
        // The account is known now, but nothing has been stored under it yet.
        Assert.Null(VantoPlugin.GetCloudData());
        VantoPlugin.SetCloudData([5, 6]);
        Assert.Equal([5, 6], VantoPlugin.GetCloudData());
        Assert.Equal(["rose & co"], stage.Server.Get<UserScripts>().Cloud.Keys);
    }
}
