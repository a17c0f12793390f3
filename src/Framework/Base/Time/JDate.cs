namespace java.util;

/// <summary>One instant.</summary>
public sealed class JDate
{
    public static readonly DateTime UNIX_TIME = DateTime.UnixEpoch;

    DateTime date_;

    public JDate() : this(JSystem.CurrentTimeMillis()) { }
    public JDate(long date) => SetTime(date);
    public JDate(DateTime date) => date_ = date.ToUniversalTime();

    /// <summary>Milliseconds since 1970, UTC.</summary>
    public long GetTime() => (date_ - UNIX_TIME).Ticks / TimeSpan.TicksPerMillisecond;
    public void SetTime(long time) => date_ = UNIX_TIME + TimeSpan.FromMilliseconds(time, 0);

    public DateTime GetDateTime() => date_;
    public JDate Clone() => new(date_);

    public override bool Equals(object obj) => obj is JDate other && other.GetTime() == GetTime();
    // By identity: the instant may change while the date lies in a table.
    public override int GetHashCode() => base.GetHashCode();
}
