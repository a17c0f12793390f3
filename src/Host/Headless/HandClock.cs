using System.Diagnostics;

namespace Larkmoor.Host.Headless;

/// <summary>
/// Time that only passes when its owner, the thread that made it, sleeps or calls <see cref="Advance"/>. A night of play
/// runs in a second, and every run is the same.
/// </summary>
public sealed class HandClock : IClock
{
    readonly object gate = new();
    readonly Thread owner = Thread.CurrentThread;
    long ticks;

    /// <summary>UTC milliseconds at the start: 2027-01-01.</summary>
    public long StartMillis { get; set; } = 1798761600000;

    public long Ticks => Volatile.Read(ref ticks);
    public long UtcMillis => StartMillis + Ticks * 1000 / Stopwatch.Frequency;

    public void Advance(double millis) => AdvanceTicks((long)(millis * Stopwatch.Frequency / 1000));

    void AdvanceTicks(long by)
    {
        lock (gate)
        {
            ticks += by;
            Monitor.PulseAll(gate);
        }
    }

    /// <summary>
    /// The owner's time passes at once. Other threads wait until it has passed, but never longer than a real clock would
    /// let them: the owner may be waiting for them.
    /// </summary>
    public void Sleep(int millis)
    {
        if (Thread.CurrentThread == owner)
        {
            Advance(millis);
            Thread.Yield();
            return;
        }
        var until = Ticks + millis * Stopwatch.Frequency / 1000;
        var realUntil = Environment.TickCount64 + millis;
        lock (gate)
        {
            while (ticks < until && realUntil - Environment.TickCount64 is > 0 and var rest)
                Monitor.Wait(gate, (int)rest);
        }
    }

    public void Wait(object monitor, long ticks) => AdvanceTicks(ticks);
}
