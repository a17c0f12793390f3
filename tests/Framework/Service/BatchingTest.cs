/*
 * Checks that requests seen in one run of the program are fetched together in the next. Run
 * restarts the service from its saved state, opens batching, makes the usual requests and closes
 * batching, which leaves a record for the run after it. The server's list of received scripts
 * shows whether batch.php was used.
 */
using System.Text;
using Larkmoor.Service;
using vanto.nexa.system;

namespace Larkmoor.Tests.Framework.Service;

public sealed class BatchingTest : IDisposable
{
    readonly ServiceStage stage = new();

    public void Dispose()
    {
        // A run that throws leaves its batching open, so it is closed here before the stage goes.
        stage.Service.EndConnectBatching();
        stage.Dispose();
    }

    /// <summary>One run of the program: starts, asks for its rows and for a gift, and ends.</summary>
    /// <returns>The scripts that the server was asked for.</returns>
    string Run()
    {
        stage.Server.Received.Clear();
        var service = stage.Restart(stage.Service.Saved);
        service.StartConnectBatching(null);
        service.Start();
        service.ConnectGameData(new GameDataRecord(2, 0, "v0", false));
        service.ConnectGift("LARK");
        service.EndConnectBatching();
        return string.Join(' ', stage.Server.Received.Select(request => request.Script));
    }

    [Fact]
    public void The_second_start_asks_for_everything_at_once()
    {
        stage.Service.Start();
        Assert.Equal("login.php counter.php appli.php gamedata.php gift.php", Run());
        // What came inside the batch is no request of its own.
        Assert.Equal("batch.php login.php counter.php appli.php gamedata.php gift.php", Run());
        Assert.True(stage.Service.IsLogin());

        // A record that can't be read leads back to single requests. That run also writes a new
        // record, without which the next one would not ask for batch.php and meet the trouble.
        PreferenceStore.SetString("BATCH_CONNECTION", "no Base64!");
        Assert.Equal("login.php counter.php appli.php gamedata.php gift.php", Run());
        stage.Server.MakeTrouble("batch.php", Trouble.Half);
        Assert.ThrowsAny<Exception>(Run);
    }

    [Fact]
    public void An_answer_is_handed_out_once_and_for_the_same_body_only()
    {
        Run();
        stage.Restart(stage.Service.Saved).StartConnectBatching(["gift\\.php"]);
        var url = stage.Service.MakeUrl("gift.php?pw=LARK");
        Assert.EndsWith("/cgi/gift.php?pw=LARK", VantoBase.DecodeUrl(url).Split('&')[0]);
        stage.Service.HttpConnect(url, null, true);
        stage.Service.EndConnectBatching();

        stage.Restart(stage.Service.Saved).StartConnectBatching(null);
        // The answer was recorded for a request without a body. Asking with one gives null and
        // leaves the answer in place for the next line.
        Assert.Null(stage.Service.RegistConnectBatching(url, [1], true));
        Assert.Equal("ticket\nmedal", Encoding.UTF8.GetString(stage.Service.RegistConnectBatching(url, null, true)));
        Assert.Null(stage.Service.RegistConnectBatching(url, null, true));
    }
}
