/*
 * Checks when saves run, what a failing one leaves behind, and that an automatic save beside the
 * running game is consistent. Recorder puts itself in place of the global save recorder and logs
 * each call, and LoopStage drives the frames in which queued saves get their turn. Dispose cancels
 * an open automatic save first, then gives back the previous recorder and ends the stage.
 */
using Larkmoor.Tests.Framework.App;

namespace Larkmoor.Tests.Framework.Storage;

public sealed class SaveRecorderTest : IDisposable
{
    sealed class Recorder : SaveRecorder, IDisposable
    {
        /// <summary>
        /// Field initializers run before the base constructor, so this holds the instance from
        /// before this object was made.
        /// </summary>
        readonly SaveRecorderBase previous = objectInstance_;

        public readonly List<string> Log = [];
        public Action Saving;

        public Recorder() : base(true) => objectInstance_ = this;
        public void Dispose() => objectInstance_ = previous;

        public override void OnSaveSystem() => Log.Add("system");

        public override void OnSaveGame(bool auto)
        {
            Log.Add(auto ? "auto" : "manual");
            Saving?.Invoke();
        }
    }

    readonly LoopStage stage = new();
    readonly Recorder recorder = new();

    public void Dispose()
    {
        recorder.CancelAutoSave();
        recorder.Dispose();
        stage.Dispose();
    }

    [Fact]
    public void Saves_asked_for_in_an_update_run_after_it_the_player_s_own_first()
    {
        // The handler removes itself, so the requests are made in one update only. The automatic
        // save is asked for first but logged second.
        stage.App.Updating = () =>
        {
            stage.App.Updating = null;
            recorder.Lock();
            recorder.SaveGame(true, false);
            recorder.SaveGame(false, false);
            recorder.Unlock();
            Assert.Empty(recorder.Log);
        };
        stage.Frame();
        Assert.Equal(["manual", "auto"], recorder.Log);
    }

    [Fact]
    public void Who_asks_for_a_save_hears_that_it_failed_and_the_next_one_works()
    {
        recorder.Saving = () => throw new IOException("full");
        Assert.Throws<IOException>(() => recorder.SaveGame(false, true));
        recorder.Saving = null;
        // A second thread takes the lock, as this one might get it again even if the failed save
        // still held it. The time limit turns a hang into a failure.
        var other = Task.Run(() =>
        {
            recorder.Lock();
            recorder.Unlock();
        });
        Assert.True(other.Wait(10_000));
        recorder.SaveGame(false, true);
        Assert.Equal(["manual", "manual"], recorder.Log);
    }

    /// <summary>The game changes all its blocks in every update. A save with blocks of different updates is broken.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void An_auto_save_beside_the_running_game_holds_one_moment_of_it(int packingTime)
    {
        const int Blocks = 6;
        stage.Frame();
        var state = new byte[Blocks];
        ((Probe)FormManagerBase.GetInstance().Top).Updating = () =>
        {
            // The blocks are equal only between updates. Yielding after each step gives a save on
            // another thread the chance to see them half changed, as in 4, 4, 3.
            for (var i = 0; i < Blocks; i++)
            {
                state[i]++;
                Thread.Yield();
            }
        };
        byte[] saved = null;
        recorder.SaveGame(true, new Property(null, [7], null, null, new byte[Blocks][]), id =>
        {
            // The pause stretches the packing, so that frames can go by between two blocks.
            Thread.Sleep(packingTime);
            return [state[id]];
        }, null, save => saved = save, null, null, false);

        for (var wait = 0; saved == null && wait < 10_000; wait++)
        {
            stage.Frame();
            Thread.Sleep(1);
        }
        var property = new Property();
        property.Load(saved);
        Assert.Equal([7], property.ints);
        Assert.Single(property.bins.Select(block => block[0]).Distinct());
    }
}
