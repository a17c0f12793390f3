/*
 * Tests the main loop: its pace, repainting, resizing, closing, shutdown, work handed to the UI
 * thread, waits and delayed posts. Durations are read from the hand-driven clock of LoopStage, so
 * the speed of the test machine does not enter into them. The thread of the test is the UI thread;
 * the tests with workers start real threads beside it and must keep the loop or a Wait running for
 * them.
 */
using java.lang;

namespace Larkmoor.Tests.Framework.App;

public class MainLoopTest
{
    [Fact]
    public void Twenty_updates_a_second_however_long_each_of_them_takes()
    {
        using var stage = new LoopStage();
        // 3 to 47 ms of work, and now and then a frame that takes too long.
        stage.App.Updating = () => stage.Clock.Advance(stage.App.Updates % 40 == 0 ? 60 : 3 + stage.App.Updates * 7 % 45);
        var begin = stage.Clock.UtcMillis;
        while (stage.Clock.UtcMillis - begin < 10_000)
            stage.Frame();
        // Ten seconds at 50 ms a frame make 200 updates; the margin of 2 covers the long frames
        // and the one in which the time runs out.
        Assert.InRange(stage.App.Updates, 198, 202);
    }

    [Fact]
    public void A_new_pace_holds_from_the_next_frame_on()
    {
        using var stage = new LoopStage();
        stage.Frame();
        MainLoop.TargetFrameRate = 100;
        var begin = stage.Clock.UtcMillis;
        stage.Frame();
        // 1000 ms / 100 = 10 ms, with nothing left of the 50 ms that held for the frame before.
        Assert.Equal(10, stage.Clock.UtcMillis - begin);
    }

    [Fact]
    public void A_minimised_game_still_repaints_after_every_update()
    {
        using var stage = new LoopStage();
        stage.Window.IsMinimised = true;
        for (var i = 0; i < 5; i++)
            stage.Frame();
        // Five frames give five updates, draws and presented pictures, but one suspend for the
        // whole time, not one per frame.
        Assert.Equal((5, 5, 5, 1), (stage.App.Updates, stage.App.Draws, stage.Window.Presented, stage.App.Suspends));
    }

    /// <summary>
    /// The ratio is the shorter side of the window in percent of 240: 1080 gives 450 and 720 gives
    /// 300, upright or lying. The 600 of the first frame gives 250.
    /// </summary>
    [Theory]
    [InlineData(1080, 1920, 450)]
    [InlineData(720, 1280, 300)]
    [InlineData(1280, 720, 300)]
    public void The_picture_grows_with_the_window_from_the_next_frame_on(int width, int height, float ratio)
    {
        using var stage = new LoopStage();
        stage.Window.Width = stage.Window.Height = 600;
        stage.Frame();
        Assert.Equal(250, stage.App.GetScaleRatio(false));
        (stage.Window.Width, stage.Window.Height) = (width, height);
        // Checked inside the update, so the new ratio must be there before the game runs, not just
        // after the frame.
        stage.App.Updating = () => Assert.Equal(ratio, stage.App.GetScaleRatio(false));
        stage.Frame();
        Assert.Empty(stage.System.Messages);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Closing_the_window_asks_and_only_yes_ends_the_game(bool isFocused)
    {
        using var stage = new LoopStage();
        stage.Window.IsFocused = isFocused;
        // 1 refuses and 0 agrees: the first round has to leave the game running and the second has
        // to end it.
        stage.System.Answers.Enqueue(1);
        stage.System.Answers.Enqueue(0);
        for (var asked = 1; asked <= 2; asked++)
        {
            stage.Window.CloseRequested = true;
            // The question may come a frame or more after the request, so there are up to three;
            // no frame is run once the loop is quitting.
            for (var i = 0; i < 3 && !MainLoop.IsQuitting; i++)
                stage.Frame();
            Assert.Equal(asked, stage.System.Messages.Count);
            Assert.Equal("ゲームを終了します", stage.System.Messages[^1].Text);
            Assert.Equal(asked == 2, MainLoop.IsQuitting);
        }
    }

    [Fact]
    public void A_shutdown_ends_the_workers_but_lets_a_running_save_finish()
    {
        using var stage = new LoopStage();
        var (idler, saver) = ("runs", "runs");
        using var isSaving = new ManualResetEventSlim();
        new JThread(() =>
        {
            try
            {
                // Nothing in the loop ends it, so the finally block is reached only when Sleep
                // throws at the shutdown.
                while (true)
                    JThread.Sleep(1);
            }
            finally
            {
                idler = "ended";
            }
        }).Start();
        new JThread(() =>
        {
            // As long as this scope is open the sleeps below must go on as usual, even if the
            // shutdown has begun.
            using (JThread.BeginSaving())
            {
                isSaving.Set();
                for (var i = 0; i < 20; i++)
                    JThread.Sleep(1);
                // This waits for the UI thread, which may be in Finish by then, so Finish has to
                // go on serving such work or neither would end.
                stage.App.RunOnUiThread(() => saver = "saved", true);
            }
            // The scope is closed, so this sleep has to end the thread and the next line must not
            // be reached.
            JThread.Sleep(1);
            saver = "lives on";
        }).Start();
        // Without this the shutdown could begin before the save does, and the test would show
        // nothing.
        isSaving.Wait();

        stage.Window.QuitRequested = true;
        stage.Frame();
        Assert.True(MainLoop.IsQuitting);
        MainLoop.Finish();
        Assert.Equal("saved", saver);
        // The idler ends on its own thread, perhaps after Finish has returned, hence up to 5
        // seconds of real time.
        Assert.True(SpinWait.SpinUntil(() => Volatile.Read(ref idler) == "ended", 5000));
        // Asked again, since the saver too may run on for a moment after Finish.
        Assert.Equal("saved", saver);
    }

    [Fact]
    public void A_worker_gets_the_value_or_the_exception_of_its_work_on_the_UI_thread()
    {
        using var stage = new LoopStage();
        object value = null;
        Exception error = null;
        var worker = new Thread(() =>
        {
            value = stage.App.RunOnUiThread(() => (object)Environment.CurrentManagedThreadId, true);
            // The exception is thrown on the UI thread but must come out here, in the worker, with
            // its type and message.
            error = Record.Exception(() => stage.App.RunOnUiThread(() => throw new InvalidDataException("torn"), true));
        });
        worker.Start();
        // Wait serves the worker's calls on this thread. A plain Join would block it, and both
        // threads would wait for each other.
        Assert.True(stage.App.Wait(() => !worker.IsAlive, 1, 0));
        Assert.Equal(Environment.CurrentManagedThreadId, value);
        Assert.Equal("torn", Assert.IsType<InvalidDataException>(error).Message);
    }

    [Fact]
    public void A_wait_gives_up_when_its_time_is_over()
    {
        using var stage = new LoopStage();
        var begin = stage.Clock.UtcMillis;
        Assert.False(stage.App.Wait(() => false, 1, 100));
        Assert.InRange(stage.Clock.UtcMillis - begin, 100, 102);
    }

    [Fact]
    public void A_quoted_argument_stays_together_and_an_empty_one_stands()
    {
        using var stage = new LoopStage();
        Assert.Equal(["a", "b c", ""], IApplication.SplitArguments("a \"b c\" \"\""));
        Machine.Arguments = ["--data", "my saves", ""];
        // Ready-made arguments are not split again: "my saves" keeps its space and the empty one
        // its place.
        Assert.Equal(Machine.Arguments, stage.App.GetLaunchArguments());
    }

    [Fact]
    public void A_delayed_post_runs_when_it_is_due()
    {
        using var stage = new LoopStage();
        // 0 means not run yet.
        var ranAt = 0L;
        var begin = stage.Clock.UtcMillis;
        stage.App.GetHandler().PostDelayed(() => ranAt = stage.Clock.UtcMillis, 300);
        Assert.True(stage.App.Wait(() => ranAt != 0, 1, 60_000));
        // The post may not run early; how late it may be is bounded only by the wait.
        Assert.InRange(ranAt - begin, 300, 60_000);
    }
}
