namespace vanto.nexa.util;

/// <summary>Local date and time, months from 1. Setting a field to more than it holds moves the whole date.</summary>
public struct Calendar
{
    short year_;
    sbyte month_;
    sbyte day_;
    sbyte hour_;
    sbyte minute_;
    sbyte second_;
    short milisecond_;
    sbyte deyOfWeek_;

    public Calendar(JCalendar cal) => Read(cal);

    public Calendar(int year, int month, int day, int hour, int minute, int second, int milisecond) =>
        Set(year, month, day, hour, minute, second, milisecond);

    public int Year { readonly get => year_; set => Set(value, month_, day_, hour_, minute_, second_, milisecond_); }
    public int Month { readonly get => month_; set => Set(year_, value, day_, hour_, minute_, second_, milisecond_); }
    public int Day { readonly get => day_; set => Set(year_, month_, value, hour_, minute_, second_, milisecond_); }
    public int Hour { readonly get => hour_; set => Set(year_, month_, day_, value, minute_, second_, milisecond_); }
    public int Minute { readonly get => minute_; set => Set(year_, month_, day_, hour_, value, second_, milisecond_); }
    public int Second { readonly get => second_; set => Set(year_, month_, day_, hour_, minute_, value, milisecond_); }
    public int Milisecond { readonly get => milisecond_; set => Set(year_, month_, day_, hour_, minute_, second_, value); }

    /// <summary>0 is Sunday. Setting it moves on to the next such day.</summary>
    public int DeyOfWeek { readonly get => deyOfWeek_; set => Day = day_ + (value - deyOfWeek_ + 7) % 7; }

    public void Set(int year, int month, int day, int hour, int minute, int second, int milisecond)
    {
        var cal = JCalendar.GetInstance();
        Write(cal, year, month, day, hour, minute, second, milisecond);
        Read(cal);
    }

    /// <summary>UTC milliseconds since 1970.</summary>
    public readonly long GetTime() => TimeUtil.GetCalendarTime(year_, month_, day_, hour_, minute_, second_, milisecond_);

    internal static void Write(JCalendar cal, int year, int month, int day, int hour, int minute, int second, int milisecond)
    {
        cal.Set(year, month - 1, day, hour, minute, second);
        cal.Set(JCalendar.MILLISECOND, milisecond);
    }

    void Read(JCalendar cal)
    {
        year_ = (short)cal.Get(JCalendar.YEAR);
        month_ = (sbyte)(cal.Get(JCalendar.MONTH) + 1);
        day_ = (sbyte)cal.Get(JCalendar.DATE);
        hour_ = (sbyte)cal.Get(JCalendar.HOUR_OF_DAY);
        minute_ = (sbyte)cal.Get(JCalendar.MINUTE);
        second_ = (sbyte)cal.Get(JCalendar.SECOND);
        milisecond_ = (short)cal.Get(JCalendar.MILLISECOND);
        deyOfWeek_ = (sbyte)(cal.Get(JCalendar.DAY_OF_WEEK) - 1);
    }
}
