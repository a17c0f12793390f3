using System.Diagnostics;

namespace Larkmoor.Host.Headless;

/// <summary>
/// Time that only passes when someone sleeps or calls <see cref="Advance"/>: a night of play runs in a second, and every
/// run is the same.
/// </summary>
public sealed class HandClock : IClock
{
    readonly object gate = new();
    long ticks;

    /// <summary>UTC milliseconds at the start: 2027-01-01.</summary>
    public long StartMillis { get; init; } = 1798761600000;

    public long Ticks
    {
        get
        {
            lock (gate)
                return ticks;
        }
    }

    public long UtcMillis => StartMillis + Ticks * 1000 / Stopwatch.Frequency;

    public void Advance(double millis)
    {
        lock (gate)
            ticks += (long)(millis * Stopwatch.Frequency / 1000);
    }

    /// <summary>Time passes at once. Other threads get their turn.</summary>
    public void Sleep(int millis)
    {
        Advance(millis);
        Thread.Yield();
    }
}
