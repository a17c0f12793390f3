using System.Diagnostics;
using Larkmoor.Service;
using Larkmoor.Service.Scripts;
using vanto.nexa.system;

namespace Larkmoor.Tests.Framework.Service;

public sealed class BackupTest : IDisposable
{
    /// <summary>Time passes only when somebody sleeps, and then at once.</summary>
    sealed class SleepersClock : IClock
    {
        long millis;

        /// <summary>The longer sleeps, in minutes.</summary>
        public readonly List<double> Rests = [];

        /// <summary>
        /// Virtual milliseconds are scaled to Stopwatch units, so callers can go on dividing by
        /// Stopwatch.Frequency.
        /// </summary>
        public long Ticks => Interlocked.Read(ref millis) * Stopwatch.Frequency / 1000;
        public long UtcMillis => 1_800_000_000_000 + Interlocked.Read(ref millis);

        public void Sleep(int millis)
        {
            if (millis > 1000)
                Rests.Add(millis / 60_000.0);
            Interlocked.Add(ref this.millis, millis);
            // A real millisecond lets the other threads run between two steps of virtual time.
            Thread.Sleep(1);
        }

        public void Wait(object monitor, long ticks) => throw new NotSupportedException();
    }

    /// <summary>
    /// Field initializers run before the constructor's body, so this still catches the former clock
    /// for Dispose.
    /// </summary>
    readonly IClock clock = Machine.Clock;
    readonly SleepersClock sleepers = new();
    readonly ServiceStage stage = new();
    readonly byte[] save = [.. Enumerable.Range(0, 3000).Select(i => (byte)(i % 7))];

    public BackupTest()
    {
        Machine.Clock = sleepers;
        stage.Service.Start();
    }

    public void Dispose()
    {
        ClockTime.Destroy();
        Machine.Clock = clock;
        stage.Dispose();
    }

    /// <summary>Frames pass until so many workers have had their rest.</summary>
    void Play(int rests)
    {
        var begin = Environment.TickCount64;
        while (sleepers.Rests.Count < rests)
        {
            stage.Service.Update();
            sleepers.Sleep(50);
            // Measured in real time, so a worker that never rests fails the test instead of
            // hanging it.
            Assert.True(Environment.TickCount64 - begin < 60_000);
        }
    }

    [Fact]
    public void Failures_make_the_next_backup_wait_longer_until_one_succeeds()
    {
        stage.Server.MakeTrouble("savedata.php", Trouble.Refuse, 5);
        stage.Service.SetBackupMethod(() => save, 0);
        stage.Service.BackupUploadReserve();
        Play(6);
        // Five refusals give the five growing waits; the 3 follows the sixth try, which succeeds.
        Assert.Equal([5, 10, 30, 60, 60, 3], sleepers.Rests);
        var kept = stage.Server.Get<BackupScripts>().Saves.Values.Single();
        Assert.True(kept.Length < save.Length);
        Assert.Equal(save, VantoBase.Expand(kept));
        Assert.True(stage.Service.GetLastBackupTime() > 0);
    }

    [Fact]
    public void Backups_are_made_by_themselves_when_their_time_has_come()
    {
        var (made, begin) = (0L, sleepers.UtcMillis);
        stage.Service.SetBackupMethod(() =>
        {
            made = sleepers.UtcMillis;
            return null;
        }, 2 * 60 * 60_000);
        stage.Service.Update();
        sleepers.Sleep(60 * 60_000);
        stage.Service.Update();
        Assert.Equal(0, made);
        sleepers.Sleep(61 * 60_000);
        // The test's own sleeps of 60 and 61 minutes are in Rests already, so the third rest is
        // the worker's.
        Play(3);
        Assert.InRange(made - begin, 121 * 60_000, 122 * 60_000);
    }
}
