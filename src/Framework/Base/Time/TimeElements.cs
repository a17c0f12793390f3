namespace vanto.nexa.util;

/// <summary>A duration cut into its units. A unit that is set too large flows over into the next one.</summary>
public struct TimeElements
{
    const long DayMillis = 86_400_000;

    short days_;
    sbyte hour_;
    sbyte minute_;
    sbyte second_;
    short milisecond_;

    public TimeElements(long milis) => Set(milis);

    public int Days { readonly get => days_; set => Set(value, hour_, minute_, second_, milisecond_); }
    public int Hour { readonly get => hour_; set => Set(days_, value, minute_, second_, milisecond_); }
    public int Minute { readonly get => minute_; set => Set(days_, hour_, value, second_, milisecond_); }
    public int Second { readonly get => second_; set => Set(days_, hour_, minute_, value, milisecond_); }
    public int Milisecond { readonly get => milisecond_; set => Set(days_, hour_, minute_, second_, value); }

    public void Set(long milis)
    {
        days_ = (short)(milis / DayMillis);
        hour_ = (sbyte)(milis / 3_600_000 % 24);
        minute_ = (sbyte)(milis / 60_000 % 60);
        second_ = (sbyte)(milis / 1000 % 60);
        milisecond_ = (short)(milis % 1000);
    }

    public void Set(int days, int hour, int minute, int second, int milisecond) =>
        Set(days * DayMillis + hour * 3_600_000L + minute * 60_000L + second * 1000L + milisecond);

    public readonly long GetTime() =>
        days_ * DayMillis + hour_ * 3_600_000L + minute_ * 60_000L + second_ * 1000L + milisecond_;
}
