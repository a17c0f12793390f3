using System.Text;

namespace vanto.nexa.util;

// Durations as the player reads them. Negative ones count as 0.
partial class TimeUtil
{
    static readonly string[] units = ["<0>日", "<0>時間", "<0>分", "<0>秒"];

    static (long Days, long Hours, long Minutes, long Seconds) Cut(long time)
    {
        var seconds = Math.Max(time, 0) / 1000;
        return (seconds / 86400, seconds / 3600 % 24, seconds / 60 % 60, seconds % 60);
    }

    static string TwoDigits(long value) => StringUtil.FormatString(value, 2, '0');

    public static string GetTimeText(long time) => GetTimeText(time, false);

    /// <summary>The largest unit and the one below it in words, or "1d 01:01:01".</summary>
    public static string GetTimeText(long time, bool digital)
    {
        var (days, hours, minutes, seconds) = Cut(time);
        if (digital)
            return (days > 0 ? days + "d " : "") + TwoDigits(hours) + ":" + TwoDigits(minutes) + ":" + TwoDigits(seconds);
        if (days > 0)
            return Language.LT("<0>日", days) + And("と<0>時間", hours);
        if (hours > 0)
            return Language.LT("<0>時間", hours) + And("と<0>分", minutes);
        if (minutes > 0)
            return Language.LT("<0>分", minutes) + And("と<0>秒", seconds);
        return Language.LT("<0>秒", seconds);
    }

    static string And(string pattern, long count) => count == 0 ? "" : Language.LT(pattern, count);

    /// <summary>As on a stopwatch: "05", "1:05", "1:01:05", "1d 01:01:05".</summary>
    /// <param name="hour">Shows the hours even when there are none.</param>
    /// <param name="minute">Shows the minutes even when there are none.</param>
    public static string GetTimeDigital(long time, bool hour, bool minute)
    {
        var (days, hours, minutes, seconds) = Cut(time);
        if (days > 0)
            return days + "d " + TwoDigits(hours) + ":" + TwoDigits(minutes) + ":" + TwoDigits(seconds);
        if (hours > 0 || hour)
            return hours + ":" + TwoDigits(minutes) + ":" + TwoDigits(seconds);
        if (minutes > 0 || minute)
            return minutes + ":" + TwoDigits(seconds);
        return TwoDigits(seconds);
    }

    /// <summary>At most so many units, the last one rounded up: 1 day 5 minutes in two units is 1 day 1 hour.</summary>
    /// <param name="fig">Behind the first unit every number is shown, 0 too, and filled up to two characters.</param>
    public static string GetTimeTextUnit(long time, bool useDay, int unitMax, bool fig, char fill)
    {
        ReadOnlySpan<int> lengths = [useDay ? 86400 : 0, 3600, 60, 1];
        Span<long> counts = stackalloc long[4];
        // Seconds that were left before the unit was taken out.
        Span<long> left = stackalloc long[4];
        var seconds = Math.Max(time, 0) / 1000;
        for (var i = 0; i < 4; i++)
        {
            if (lengths[i] == 0)
                continue;
            (counts[i], left[i]) = (seconds / lengths[i], seconds);
            seconds %= lengths[i];
        }
        while (RoundUp(lengths, counts, left, unitMax)) { }

        var text = new StringBuilder();
        var shown = 0;
        for (var i = 0; i < 4; i++)
        {
            var isSecondsOnly = i == 3 && shown == 0;
            if (counts[i] == 0 && !isSecondsOnly && !(fig && shown > 0))
                continue;
            if (text.Length > 0 && !Language.Japanese())
                text.Append(' ');
            var count = JLong.ToString(counts[i]);
            text.Append(Language.LT(units[i], fig && shown > 0 ? StringUtil.FormatString(count, 2, fill) : count));
            if (++shown >= unitMax)
                break;
        }
        return text.ToString();
    }

    /// <summary>Adds 1 to the last shown unit when something is left below it. True: look again, it may have run over.</summary>
    static bool RoundUp(ReadOnlySpan<int> lengths, Span<long> counts, Span<long> left, int unitMax)
    {
        var last = GetLastShown(counts, unitMax);
        if (last < 0 || counts[last] * lengths[last] >= left[last])
            return false;
        counts[last]++;
        if (last > 0 && lengths[last - 1] > 0 && counts[last] * lengths[last] >= lengths[last - 1])
        {
            counts[last - 1]++;
            counts[last] = left[last] = 0;
        }
        return true;
    }

    static int GetLastShown(Span<long> counts, int unitMax)
    {
        var first = counts.IndexOfAnyExcept(0);
        var last = first + unitMax - 1;
        return first >= 0 && unitMax > 0 && last < counts.Length ? last : -1;
    }

    /// <summary>A local time as records show it, such as "2026-03-07 08:05:59"; nothing for a time that never came.</summary>
    public static string GetTimeStamp(long time, bool isDayOnly = false)
    {
        if (time < 1)
            return "";
        var local = JCalendar.GetInstance();
        local.SetTimeInMillis(time);
        return local.GetString(isDayOnly ? "[YYYY]-[MM]-[DD]" : "[YYYY]-[MM]-[DD] [HH]:[mm]:[ss]");
    }
}
