/*
 * Checks how a coin log is summed before it is sent. Entries are grouped by Tokyo day, gains and
 * losses apart, and lastCoinTime_ keeps entries from being sent twice.
 */
using Larkmoor.Service.Scripts;
using vanto.nexa.system;

namespace Larkmoor.Tests.Framework.Service;

public sealed class CoinLogTest : IDisposable
{
    const long Hour = 3_600_000;
    /// <summary>Ten in the evening in Tokyo.</summary>
    const long Evening = 20_000 * 24 * Hour + 13 * Hour;

    readonly ServiceStage stage = new();

    /// <summary>
    /// The time is static and would otherwise carry over from an earlier test.
    /// </summary>
    public CoinLogTest() => VantoBase.lastCoinTime_ = 0;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Coins_are_summed_up_by_days_and_sent_once()
    {
        long[][] log = [[Evening, 10], [Evening + Hour, -5], [Evening + 2 * Hour, 1_500_000_000], [Evening + 3 * Hour, 0]];
        stage.Service.SendCoinLog(log, false);
        Assert.Equal(0, VantoBase.lastCoinTime_);

        stage.Service.Start();
        stage.Service.SendCoinLog(log, false);
        stage.Service.SendCoinLog(log, false);
        var evening = (int)(Evening / 1000);
        // The third entry falls on Tokyo's midnight and opens a new day; its 1.5 billion is split
        // at one billion.
        Assert.Equal([(evening, 10, 5), (evening + 7200, 1_000_000_000, 0), (evening + 7200, 500_000_000, 0)],
            stage.Server.Get<UserScripts>().Coins);
        Assert.Equal(Evening + 3 * Hour, VantoBase.lastCoinTime_);
    }
}
