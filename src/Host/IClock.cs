using System.Diagnostics;

namespace Larkmoor.Host;

public interface IClock
{
    /// <summary>Whole milliseconds since 1970-01-01 00:00 UTC.</summary>
    long UtcMillis { get; }

    /// <summary>Stopwatch that never runs backwards, in units of <see cref="Stopwatch.Frequency"/>.</summary>
    long Ticks { get; }

    void Sleep(int millis);

    /// <summary>Waits for this many <see cref="Ticks"/>, or until someone pulses the monitor, which the caller holds.</summary>
    void Wait(object monitor, long ticks);
}

public sealed class SystemClock : IClock
{
    public long UtcMillis => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();
    public long Ticks => Stopwatch.GetTimestamp();
    public void Sleep(int millis) => Thread.Sleep(millis);
    public void Wait(object monitor, long ticks) => Monitor.Wait(monitor, (int)Math.Max(1, ticks * 1000 / Stopwatch.Frequency));
}
