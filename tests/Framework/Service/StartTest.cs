/*
 * Runs Start against the scripts of the stage's server and checks what the player, the progress
 * and the server's counters look like afterwards. Restart with the saved bytes plays the next run
 * of the same player, and Restart(null) plays a first run. Trouble is set on the server by script
 * name before the call that is to meet it.
 */
using Larkmoor.Service;
using Larkmoor.Service.Scripts;
using vanto.nexa.system;

namespace Larkmoor.Tests.Framework.Service;

public sealed class StartTest : IDisposable
{
    readonly ServiceStage stage = new();

    public void Dispose()
    {
        // Steps is static, so steps left by one test would also run in the services of later
        // tests.
        TestService.Steps = [];
        stage.Dispose();
    }

    [Fact]
    public void A_start_logs_in_counts_itself_and_fetches_the_list_of_games()
    {
        var scripts = stage.Server.Get<PlayerScripts>();
        // Covers three forms of an argument: a decimal number, a hexadecimal one (0x1F is 31) and
        // text that is no number, which reads as 0.
        scripts.Arguments = "5,0x1F,abc";
        Assert.Equal(0, stage.Service.GetStartProgress());
        stage.Service.Start();

        Assert.Equal((100, true, 1001, 5_000_001), (stage.Service.GetStartProgress(), stage.Service.IsLogin(), stage.Service.GetUserIdInt(), stage.Service.GetFriendIdInt()));
        Assert.Equal([5, 31, 0], Enumerable.Range(0, 3).Select(stage.Service.GetArgumentInt));
        Assert.Equal((1, 1), (scripts.Counters["boot"], scripts.Counters["first_boot"]));
        Assert.Equal(["Larkmoor Links", "Larkmoor Tennis"], stage.Service.GetAppList(false, false).Select(game => game.Name));

        // The next run keeps the player, and has the list before it asks for a newer one.
        stage.Restart(stage.Service.Saved);
        // These values are there before Start is called: the start count is already 2, and the
        // list comes from the saved bytes.
        Assert.Equal((1001, 2, 2), (stage.Service.GetUserIdInt(), stage.Service.GetStartCount(), stage.Service.GetAppList(false, false).Length));
        stage.Service.Start();
        Assert.Equal((2, 1), (scripts.Counters["boot"], scripts.Counters["first_boot"]));
    }

    [Fact]
    public void Steps_of_the_game_count_in_the_progress()
    {
        TestService.Steps = ["store"];
        var service = stage.Restart(null);
        service.Start();
        Assert.Equal([50, 66], service.Progress);
        Assert.Equal(100, service.GetStartProgress());
    }

    [Fact]
    public void Without_a_network_the_player_may_try_again_or_give_up()
    {
        var service = stage.Restart(null, VantoBase.NETLEVEL_MIDDLE);
        stage.System.HasNetwork = false;
        // The answer 0 to the first message leads to another try and a second message. No answer
        // is queued for that one, and the start ends without a request to the server.
        stage.System.Answers.Enqueue(0);
        service.Start();
        Assert.Equal(2, stage.System.Messages.Count);
        Assert.Empty(stage.Server.Received);
        Assert.False(service.IsStart());

        stage.System.HasNetwork = true;
        service.Start();
        Assert.True(service.IsStart() && service.IsLogin());
    }

    [Theory]
    [InlineData(Trouble.Half)]
    [InlineData(Trouble.Refuse)]
    [InlineData(Trouble.NotFound)]
    public void A_failed_login_leaves_the_player_as_it_was(Trouble trouble)
    {
        stage.Service.Start();
        var service = stage.Restart(stage.Service.Saved);
        stage.Server.MakeTrouble("login.php", trouble, 9);
        // Start may throw or return here, depending on the trouble. The checks below hold for both
        // ways out, so the catch accepts an exception without demanding one.
        try
        {
            service.Start();
        }
        catch (IOException)
        {
            // Half an answer is one that nobody may pass over.
        }
        Assert.Equal((false, 1001, 138), (service.IsLogin(), service.GetUserIdInt(), service.GetLatestVersion()));
        Assert.Equal(1, stage.Server.Get<PlayerScripts>().Counters["boot"]);
    }

    [Theory]
    [InlineData(long.MaxValue)]
    [InlineData(-1_000_000_000_000_000)]
    public void A_server_with_a_wrong_clock_is_not_believed(long time)
    {
        var scripts = stage.Server.Get<PlayerScripts>();
        // Keeps the working clock, so that the same service can show that a refused time doesn't
        // block a later login.
        var now = scripts.Now;
        scripts.Now = () => time;
        Assert.ThrowsAny<IOException>(stage.Service.Start);
        scripts.Now = now;
        stage.Service.Start();
        Assert.True(stage.Service.IsLogin());
    }

    [Fact]
    public void Each_count_arrives_once_whoever_sends_it()
    {
        var (service, counters) = (stage.Service, stage.Server.Get<PlayerScripts>().Counters);
        service.Start();
        for (var i = 0; i < 20; i++)
            service.AccessCounter(VantoBase.ACCESSCOUNT_COMMON, "pond");
        // The slow answer makes the three callers overlap. If two of them sent the same pending
        // counts, the total would be above 20.
        stage.Server.MakeTrouble("counter.php", Trouble.Slow);
        Parallel.For(0, 3, _ => service.ConnectAccessCounter());
        Assert.Equal(20, counters["pond"]);

        service.AccessCounter(VantoBase.ACCESSCOUNT_COMMON, "pond");
        stage.Server.MakeTrouble("counter.php", Trouble.NotFound);
        // A count whose request failed stays pending and goes out with the next call: 20, one from
        // the refused request and one from the repeat make 22.
        Assert.ThrowsAny<IOException>(service.ConnectAccessCounter);
        // The stand-in had counted it before it refused.
        service.ConnectAccessCounter();
        Assert.Equal(22, counters["pond"]);
    }
}
