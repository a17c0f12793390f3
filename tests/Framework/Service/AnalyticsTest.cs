/*
 * Checks that AnalyticsTracker sends stored hits in order and keeps them while sending fails,
 * using a local server and the preference store.
 */
using Larkmoor.Service;
using vanto.nexa.analytics;

namespace Larkmoor.Tests.Framework.Service;

public sealed class AnalyticsTest : IDisposable
{
    readonly ServiceStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>What is stored, once nothing is sent any more.</summary>
    static string GetStored()
    {
        while (AnalyticsTracker.IsSending)
            Thread.Sleep(5);
        return PreferenceStore.GetString(AnalyticsTracker.ANALYTICS_KEY);
    }

    [Fact]
    public void Hits_are_sent_one_after_the_other_and_wait_while_one_fails()
    {
        var (a, b) = (stage.Server.Address + "time.php?a", stage.Server.Address + "time.php?b");
        PreferenceStore.SetString(AnalyticsTracker.ANALYTICS_KEY, $"1{a}\t0\t5\n{b}\t0\t6");
        stage.Server.MakeTrouble("time.php", Trouble.NotFound);
        // Setup may have run before in this process, and the flag is static.
        AnalyticsTracker.isSetup_ = false;
        AnalyticsTracker.Setup();
        // The failed try raises the first number behind a from 0 to 1; b stays untouched, as it
        // waits for a.
        Assert.Equal($"1{a}\t1\t5\n{b}\t0\t6", GetStored());
        AnalyticsTracker.DispatchPageView();
        Assert.Equal("1", GetStored());
        // The three requests are a failing, a again and then b.
        Assert.Equal(3, stage.Server.Received.Count);
    }
}
