using System.Diagnostics;

namespace Larkmoor.Host;

public interface IClock
{
    /// <summary>Whole milliseconds since 1970-01-01 00:00 UTC.</summary>
    long UtcMillis { get; }

    /// <summary>Stopwatch that never runs backwards, in units of <see cref="Stopwatch.Frequency"/>.</summary>
    long Ticks { get; }

    void Sleep(int millis);
}

public sealed class SystemClock : IClock
{
    public long UtcMillis => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();
    public long Ticks => Stopwatch.GetTimestamp();
    public void Sleep(int millis) => Thread.Sleep(millis);
}
