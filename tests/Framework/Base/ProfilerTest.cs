/*
 * Checks the states of the profiler's overlay and the rows that it builds from timed samples.
 * BeginSample returns an object whose disposal ends the sample, so using blocks nest them. Rows
 * are read after FrameUpdate and then SecondUpdate. All of this is static, and Dispose switches it
 * off for the next test.
 */
namespace Larkmoor.Tests.Framework.Base;

public sealed class ProfilerTest : IDisposable
{
    public void Dispose()
    {
        Profiler.Mode = Profiler.Modes.Normal;
        Profiler.Enabled = Profiler.Visible = false;
    }

    [Fact]
    public void The_overlay_steps_through_seven_states()
    {
        var states = new List<(bool, bool, Profiler.Modes)>();
        for (var i = 0; i < 7; i++)
        {
            // Each mode comes twice, first measuring and then halted but still visible. The
            // seventh call hides the overlay and returns to the first mode.
            Profiler.ChangePattern();
            states.Add((Profiler.Visible, Profiler.Enabled, Profiler.Mode));
        }
        Assert.Equal(
        [
            (true, true, Profiler.Modes.Normal), (true, false, Profiler.Modes.Normal),
            (true, true, Profiler.Modes.Unit), (true, false, Profiler.Modes.Unit),
            (true, true, Profiler.Modes.Flat), (true, false, Profiler.Modes.Flat),
            (false, false, Profiler.Modes.Normal),
        ], states);
    }

    /// <summary>
    /// Normal keeps the b inside a, indented by one wide blank, apart from the b outside. Flat adds
    /// them up to 3.
    /// </summary>
    [Theory]
    [InlineData(Profiler.Modes.Normal, "a (1)|\u3000b (2)|b (1)")]
    [InlineData(Profiler.Modes.Flat, "a (1)|b (3)")]
    public void Samples_nest_and_are_counted(Profiler.Modes mode, string rows)
    {
        Profiler.Enabled = true;
        Profiler.Mode = mode;
        using (Profiler.BeginSample("a"))
        {
            Work("b");
            Work("b");
            Thread.Sleep(1);
        }
        Work("b");
        Profiler.FrameUpdate();
        Profiler.SecondUpdate();
        Assert.Equal(rows, string.Join('|', Profiler.Logs.Select(row => row[1])));
        // Truncated to hundredths in each row.
        Assert.True(Profiler.GetSampleTime("b") > 2.9);
    }

    static void Work(string name)
    {
        using (Profiler.BeginSample(name))
            Thread.Sleep(1);
    }
}
