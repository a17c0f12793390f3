/*
 * Checks the queue of requests that are sent later. Tests add gift requests with ConnectAsync, run
 * the queue directly or through a login, and compare the number left with the codes the server was
 * asked for. The queue is part of the service's saved state, so one test takes it through a
 * restart.
 */
using Larkmoor.Service;
using vanto.nexa.system;

namespace Larkmoor.Tests.Framework.Service;

public sealed class QueueTest : IDisposable
{
    readonly ServiceStage stage = new();

    public QueueTest()
    {
        stage.Service.Start();
        stage.Server.Received.Clear();
    }

    public void Dispose() => stage.Dispose();

    /// <summary>The gift codes that were asked for since the last call.</summary>
    string TakeAsked()
    {
        var asked = string.Join(' ', stage.Server.Received.Where(request => request.Script == "gift.php").Select(request => request["pw"]));
        stage.Server.Received.Clear();
        return asked;
    }

    [Fact]
    public void A_request_that_fails_goes_behind_the_others_and_all_survive_a_restart()
    {
        // No gift has the code A, so that request fails. The extra field makes the two LARK
        // addresses differ, while both ask for the same code.
        foreach (var code in (string[])["A", "LARK&n=1", "LARK&n=2"])
            VantoBase.ConnectAsync("gift.php?pw=" + code, [7]);
        var service = stage.Service;
        service.ExecuteConnectTask();
        Assert.Equal("A", TakeAsked());
        // The failure ends this pass and A moves to the back, which the order after the restart
        // shows.
        Assert.Equal(3, service.GetAsyncConnectNum());
        service.Save();

        service = stage.Restart(service.Saved);
        Assert.Equal(3, service.GetAsyncConnectNum());
        // The login delivers them. The first one has no tries left.
        service.Start();
        Assert.Equal("LARK LARK A", TakeAsked());
        Assert.Equal(0, service.GetAsyncConnectNum());
    }

    [Fact]
    public void Maintenance_costs_no_try()
    {
        VantoBase.ConnectAsync("gift.php?pw=LARK", null, 1, 1);
        stage.Server.MakeTrouble("gift.php", Trouble.Maintenance, 3);
        for (var i = 0; i < 4; i++)
        {
            // The count is taken before each pass: three refusals leave the request in place, and
            // the fourth pass delivers it.
            Assert.Equal(1, stage.Service.GetAsyncConnectNum());
            using (stage.Service.ReadyConnection())
                VantoBase.ExecuteAsyncConnects();
        }
        Assert.Equal(0, stage.Service.GetAsyncConnectNum());
    }

    [Theory]
    [InlineData(-1, 1, 23, true)]
    [InlineData(-1, 1, 25, false)]
    [InlineData(2, -1, 2500, true)]
    [InlineData(1, -1, 0, false)]
    public void A_failed_request_stays_while_it_has_tries_and_days_left(int tries, int days, int hours, bool stays) => Assert.Equal(stays,
        new ConnectTask { countMax_ = tries, dayMax_ = days, count_ = 1, time_ = vanto.nexa.util.ClockTime.GetTime() - hours * 3_600_000L }.MayTryAgain());
}
