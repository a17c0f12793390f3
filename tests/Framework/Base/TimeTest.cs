/*
 * Checks duration texts, clock-style durations and two calendar types. Durations are plain
 * milliseconds built from the constants below. Calendar tests use a fixed zone, Asia/Tokyo, so
 * their results do not depend on the machine's zone.
 */
namespace Larkmoor.Tests.Framework.Base;

public class TimeTest
{
    const long Minute = 60_000;
    const long Hour = 60 * Minute;
    const long Day = 24 * Hour;

    /// <summary>
    /// The remainder is rounded up at the last unit shown and may carry: 59.5 minutes in one unit
    /// becomes 60 minutes, hence one hour. Units that are zero are left out. A unit count of 0
    /// shows the day without rounding it up.
    /// </summary>
    [Theory]
    [InlineData(Day + 5 * Minute, 2, "1日1時間")]
    [InlineData(59 * Minute + 30_000, 1, "1時間")]
    [InlineData(Day + Hour, 4, "1日1時間")]
    [InlineData(0, 2, "0秒")]
    [InlineData(Day + 5 * Minute, 0, "1日")]
    public void A_duration_is_rounded_up_to_the_units_shown(long time, int units, string text) =>
        // Most languages put a blank between the units.
        Assert.Equal(text, TimeUtil.GetTimeTextUnit(time, true, units, false, ' ').Replace(" ", ""));

    [Fact]
    public void Durations_on_a_clock()
    {
        Assert.Equal("1:05", TimeUtil.GetTimeDigital(65_000, false, false));
        Assert.Equal("0:01:05", TimeUtil.GetTimeDigital(65_000, true, false));
        Assert.Equal("05", TimeUtil.GetTimeDigital(5000, false, false));
        Assert.Equal("1d 01:01:01", TimeUtil.GetTimeText(Day + Hour + Minute + 1000, true));
        // This form cuts after two units instead of rounding up, and a negative time reads as zero
        // seconds.
        Assert.Equal("1日と1時間", TimeUtil.GetTimeText(Day + Hour + Minute + 1000));
        Assert.Equal("0秒", TimeUtil.GetTimeText(-1));
    }

    static JCalendar Tokyo(int year, int month, int date, int hour)
    {
        var calendar = new JCalendar(new JTimeZone("Asia/Tokyo"));
        // Set is given no seconds or milliseconds, so starting from instant 0 makes them zero.
        calendar.SetTimeInMillis(0);
        calendar.Set(year, month, date, hour, 0);
        return calendar;
    }

    [Fact]
    public void A_calendar_shows_the_clocks_of_its_zone()
    {
        var calendar = Tokyo(1970, JCalendar.JANUARY, 2, 0);
        // Midnight in Tokyo is nine hours ahead of UTC, so 24 - 9 = 15 hours have passed since the
        // epoch.
        Assert.Equal(15 * Hour, calendar.GetTimeInMillis());
        Assert.Equal(JCalendar.FRIDAY, calendar.Get(JCalendar.DAY_OF_WEEK));
        calendar.SetTimeInMillis(new DateTimeOffset(2024, 7, 5, 4, 4, 9, 7, TimeSpan.Zero).ToUnixTimeMilliseconds());
        Assert.Equal("2024/07/5 13:04:09.007 PM 1 金 [x] Asia/Tokyo", calendar.GetString("[YYYY]/[MM]/[D] [HH]:[mm]:[ss].[ms] [ap] [h] [wj] [x] [tz]"));
    }

    /// <summary>
    /// Months count from 0, so 1 is February, and day 31 is pulled back to 29 in the leap year. Too
    /// large a date or hour flows into the next day: hour 35 is 11 o'clock tomorrow. Sunday opens
    /// the week, so it lies before Wednesday the 31st.
    /// </summary>
    [Theory]
    [InlineData(JCalendar.MONTH, 1, "2024-02-29 10")]
    [InlineData(JCalendar.DATE, 32, "2024-02-01 10")]
    [InlineData(JCalendar.DAY_OF_WEEK, JCalendar.SUNDAY, "2024-01-28 10")]
    [InlineData(JCalendar.DAY_OF_YEAR, 1, "2024-01-01 10")]
    [InlineData(JCalendar.HOUR_OF_DAY, 35, "2024-02-01 11")]
    [InlineData(JCalendar.AM_PM, JCalendar.PM, "2024-01-31 22")]
    public void Setting_a_field_moves_the_date(int field, int value, string result)
    {
        var calendar = Tokyo(2024, JCalendar.JANUARY, 31, 10);
        calendar.Set(field, value);
        Assert.Equal(result, calendar.GetString("[YYYY]-[MM]-[DD] [HH]"));
    }

    [Fact]
    public void Units_flow_over()
    {
        var elements = new TimeElements(Day + Hour + Minute + 1001);
        // 25 hours become one more day and hour 1.
        elements.Hour = 25;
        Assert.Equal((2, 1, 1, 1, 1), (elements.Days, elements.Hour, elements.Minute, elements.Second, elements.Milisecond));

        var date = new Calendar(2024, 2, 30, 0, 0, 0, 0);
        Assert.Equal((3, 1, 5), (date.Month, date.Day, date.DeyOfWeek));
        // February 30 became Friday, March 1. Here Sunday closes the week, so the date moves
        // forward to March 3, unlike in JCalendar.
        date.DeyOfWeek = 0;
        Assert.Equal((3, 3), (date.Month, date.Day));
    }
}
