using System.Diagnostics;

namespace vanto.nexa.util;

/// <summary>The framework's clock. Times and durations are in milliseconds.</summary>
public static partial class TimeUtil
{
    static long? stopwatchStart;

    /// <summary>Zone of the calendar conversions: the machine's, as it was at the first use.</summary>
    public static JTimeZone TimeZone { get => field ??= JTimeZone.GetDefault(); set; }

    /// <summary>Moves the framework's clock against the real one.</summary>
    public static long TimeOffset { get; set; }

    /// <summary>UTC, since 1970; corrected by the server where one has told the time.</summary>
    public static long GetTimeMillis() => ClockTime.GetTime() + TimeOffset;

    /// <summary>Since the first call. Fine enough to measure a part of a frame.</summary>
    public static float GetTimeMillisF()
    {
        var now = Machine.Clock.Ticks;
        stopwatchStart ??= now;
        return (float)(now - stopwatchStart.Value) * 1000 / Stopwatch.Frequency;
    }

    public static TimeElements GetTimeElements(long time) => new(Math.Max(time, 0));

    public static Calendar GetCalendar() => GetCalendar(GetTimeMillis());

    public static Calendar GetCalendar(long time)
    {
        var cal = JCalendar.GetInstance(TimeZone);
        cal.SetTimeInMillis(Math.Max(time, 0));
        return new Calendar(cal);
    }

    /// <summary>UTC milliseconds of a local time.</summary>
    public static long GetCalendarTime(int year, int month, int day, int hour, int minute, int second, int ms)
    {
        var cal = JCalendar.GetInstance(TimeZone);
        Calendar.Write(cal, year, month, day, hour, minute, second, ms);
        return cal.GetTimeInMillis();
    }
}
