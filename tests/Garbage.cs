namespace Larkmoor.Tests;

static class Garbage
{
    /// <summary>
    /// Bytes that the work allocates. A collection in its midst counts the rest of a memory block as used, so the best of
    /// some runs is the true one.
    /// </summary>
    public static long Of(Action work)
    {
        long least = long.MaxValue;
        for (int run = 0; run < 5 && least > 0; run++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            work();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
