using System.Diagnostics;

namespace Larkmoor.Bench;

static class Measure
{
    /// <summary>Microseconds of one run: the best of many, which is what the machine can do undisturbed.</summary>
    public static double Time(Action run, int rounds = 300)
    {
        for (var i = 0; i < 30; i++)
            run();
        var best = long.MaxValue;
        for (var i = 0; i < rounds; i++)
        {
            var begin = Stopwatch.GetTimestamp();
            run();
            best = Math.Min(best, Stopwatch.GetTimestamp() - begin);
        }
        return best * 1e6 / Stopwatch.Frequency;
    }

    /// <summary>Bytes that one run leaves for the garbage collector, once it has found its stride.</summary>
    public static long Garbage(Action run)
    {
        run();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++)
            run();
        return (GC.GetAllocatedBytesForCurrentThread() - before) / 10;
    }
}
