using System.Diagnostics;
using vanto.nexa.system;

namespace vanto.nexa.util;

/// <summary>The time as the server knows it, the machine's own until the server has told.</summary>
public static class ClockTime
{
    /// <summary>Seconds between tries to ask the server; the last one goes on for ever.</summary>
    static readonly int[] waits = [5, 15, 30, 60];

    /// <summary>The year 9000. Calendars end with the year 9999, and everything asks them for the time.</summary>
    public const long LastTime = 221_845_392_000_000;

    static bool isSetTime_;
    /// <summary>The server can tell the time.</summary>
#pragma warning disable CS0414 // Nothing reads it yet.
    static bool isServerConnection_ = true;
#pragma warning restore CS0414
    static volatile ClockTimeCounter counter_;
    static volatile JThread thServer_;

    /// <summary>Runs on from the server's time. It follows the machine's stopwatch: setting the machine's clock changes nothing.</summary>
    sealed class ClockTimeCounter(long time)
    {
        readonly long begin_ = Machine.Clock.Ticks;

        public long Now => time + (long)((Machine.Clock.Ticks - begin_) * 1000.0 / Stopwatch.Frequency);
    }

    /// <param name="time">UTC, in milliseconds since 1970.</param>
    /// <param name="precision">Milliseconds; for a platform that keeps the time itself.</param>
    public static void SetTime(long time, int precision)
    {
        if (time is < 0 or > LastTime)
            throw new IOException("The server's time makes no sense.");
        if (!VantoPlugin.SetClockTime(time, precision))
            counter_ = new(time);
        isSetTime_ = true;
    }

    /// <summary>UTC, in milliseconds since 1970.</summary>
    public static long GetTime() => !isSetTime_ ? JSystem.CurrentTimeMillis() : counter_?.Now ?? VantoPlugin.GetClockTime();

    /// <summary>Asks the server again. A machine that slept may have lost the time.</summary>
    public static void UpdateServerTime()
    {
        if (thServer_ is not null || !isSetTime_ || counter_ == null)
            return;
        thServer_ = new JThread(Resync);
        thServer_.Start();
    }

    static void Resync()
    {
        try
        {
            var service = VantoBase.GetInstance();
            for (var i = 0; !TryConnect(service); i++)
                JThread.Sleep(waits[Math.Min(i, waits.Length - 1)] * 1000);
        }
        finally
        {
            thServer_ = null;
        }
    }

    /// <returns>True: no need to ask again.</returns>
    static bool TryConnect(VantoBase service)
    {
        using (service.ReadyConnection())
        {
            try
            {
                service.ConnectTime();
                return true;
            }
            catch (Exception e) when (e is not ThreadEnd)
            {
                if (!e.Message.Contains("404"))
                    return false;
                if (Config.PRINT)
                    Log.Info("time.php : " + e.Message, null);
                isServerConnection_ = false;
                return true;
            }
        }
    }

    public static void Destroy() => counter_ = null;
}
