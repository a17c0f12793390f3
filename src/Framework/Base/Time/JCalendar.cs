using System.Text;

namespace java.util;

/// <summary>An instant as the clocks of a time zone show it.</summary>
public sealed class JCalendar
{
    public const int YEAR = 1;
    public const int MONTH = 2;
    public const int DATE = 5;
    public const int DAY_OF_MONTH = 5;
    public const int DAY_OF_YEAR = 6;
    public const int DAY_OF_WEEK = 7;
    public const int AM_PM = 9;
    public const int HOUR = 10;
    public const int HOUR_OF_DAY = 11;
    public const int MINUTE = 12;
    public const int SECOND = 13;
    public const int MILLISECOND = 14;

    public const int SUNDAY = 1;
    public const int MONDAY = 2;
    public const int TUESDAY = 3;
    public const int WEDNESDAY = 4;
    public const int THURSDAY = 5;
    public const int FRIDAY = 6;
    public const int SATURDAY = 7;

    public const int JANUARY = 0;
    public const int FEBRUARY = 1;
    public const int MARCH = 2;
    public const int APRIL = 3;
    public const int MAY = 4;
    public const int JUNE = 5;
    public const int JULY = 6;
    public const int AUGUST = 7;
    public const int SEPTEMBER = 8;
    public const int OCTOBER = 9;
    public const int NOVEMBER = 10;
    public const int DECEMBER = 11;

    public const int AM = 0;
    public const int PM = 1;

    static readonly string[] weekdays = ["Sun.", "Mon.", "Tue.", "Wed.", "Thu.", "Fri.", "Sat."];

    JDate date_ = new();
    JTimeZone timezone_;

    public JCalendar() : this(JTimeZone.GetDefault()) { }
    public JCalendar(JTimeZone zone) => timezone_ = zone;

    public static JCalendar GetInstance() => new();
    public static JCalendar GetInstance(JTimeZone zone) => new(zone);

    DateTime Local => date_.GetDateTime().AddMilliseconds(timezone_.UtcOffset);

    public int Get(int field)
    {
        var local = Local;
        return field switch
        {
            YEAR => local.Year,
            MONTH => local.Month - 1,
            DATE => local.Day,
            DAY_OF_YEAR => local.DayOfYear,
            DAY_OF_WEEK => (int)local.DayOfWeek + 1,
            AM_PM => local.Hour / 12,
            HOUR => local.Hour % 12,
            HOUR_OF_DAY => local.Hour,
            MINUTE => local.Minute,
            SECOND => local.Second,
            MILLISECOND => local.Millisecond,
            _ => throw new NotSupportedException($"A calendar has no field {field}."),
        };
    }

    /// <summary>Moves the instant by what is missing to the value, so that 32 January is 1 February.</summary>
    public void Set(int field, int value)
    {
        var difference = value - Get(field);
        var local = Local;
        local = field switch
        {
            YEAR => local.AddYears(difference),
            MONTH => local.AddMonths(difference),
            DATE or DAY_OF_YEAR or DAY_OF_WEEK => local.AddDays(difference),
            AM_PM => local.AddHours(12d * difference),
            HOUR or HOUR_OF_DAY => local.AddHours(difference),
            MINUTE => local.AddMinutes(difference),
            SECOND => local.AddSeconds(difference),
            _ => local.AddMilliseconds(difference),
        };
        SetTimeInMillis(new JDate(local).GetTime() - timezone_.UtcOffset);
    }

    public void Set(int year, int month, int date)
    {
        Set(YEAR, year);
        Set(MONTH, month);
        Set(DATE, date);
    }

    public void Set(int year, int month, int date, int hourOfDay, int minute)
    {
        Set(year, month, date);
        Set(HOUR_OF_DAY, hourOfDay);
        Set(MINUTE, minute);
    }

    public void Set(int year, int month, int date, int hourOfDay, int minute, int second)
    {
        Set(year, month, date, hourOfDay, minute);
        Set(SECOND, second);
    }

    public void Add(int field, int value) => Set(field, Get(field) + value);

    /// <summary>Back to 1970-01-01 00:00 UTC.</summary>
    public void Clear() => SetTimeInMillis(0);

    public JDate GetTime() => date_.Clone();
    /// <summary>Keeps the object: who changes it later changes this calendar.</summary>
    public void SetTime(JDate date) => date_ = date;
    public long GetTimeInMillis() => date_.GetTime();
    public void SetTimeInMillis(long millis) => date_.SetTime(millis);
    public JTimeZone GetTimeZone() => new(timezone_.GetID());
    public void SetTimeZone(JTimeZone value) => timezone_ = value;

    public bool Before(object when) => when is JCalendar other && GetTimeInMillis() < other.GetTimeInMillis();
    public bool After(object when) => when is JCalendar other && GetTimeInMillis() > other.GetTimeInMillis();
    public override bool Equals(object obj) => obj is JCalendar other && GetTimeInMillis() == other.GetTimeInMillis();
    public override int GetHashCode() => base.GetHashCode();

    /// <summary>Fills a pattern such as "[YYYY]/[MM]/[DD]". Unknown words in brackets stay as they are.</summary>
    public string GetString(string format)
    {
        var local = Local;
        var text = new StringBuilder();
        for (var i = 0; i < format.Length; i++)
        {
            var end = format[i] == '[' ? format.IndexOf(']', i) : -1;
            if (end > 0 && GetToken(format[(i + 1)..end], local) is { } value)
            {
                text.Append(value);
                i = end;
            }
            else
            {
                text.Append(format[i]);
            }
        }
        return text.ToString();
    }

    string GetToken(string token, DateTime local) => token switch
    {
        "YYYY" => Digits(local.Year, 4),
        "YY" => Digits(local.Year % 100, 2),
        "MM" => Digits(local.Month, 2),
        "M" => Digits(local.Month, 1),
        "DD" => Digits(local.Day, 2),
        "D" => Digits(local.Day, 1),
        "HH" => Digits(local.Hour, 2),
        "H" => Digits(local.Hour, 1),
        "hh" => Digits(local.Hour % 12, 2),
        "h" => Digits(local.Hour % 12, 1),
        "ap" => local.Hour < 12 ? "AM" : "PM",
        "mm" => Digits(local.Minute, 2),
        "m" => Digits(local.Minute, 1),
        "ss" => Digits(local.Second, 2),
        "s" => Digits(local.Second, 1),
        "ms" => Digits(local.Millisecond, 3),
        "w" or "we" => weekdays[(int)local.DayOfWeek],
        "wj" => "日月火水木金土".Substring((int)local.DayOfWeek, 1),
        "tz" => timezone_.GetID(),
        "tzs" => timezone_.GetTimeZoneInfo().StandardName,
        "tzd" => timezone_.GetTimeZoneInfo().DisplayName,
        "date" => JLong.ToString(GetTimeInMillis()),
        _ => null,
    };

    static string Digits(int value, int width) => StringUtil.FormatString(value, width, '0');
}
