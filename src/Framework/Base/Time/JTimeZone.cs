using java.native;

namespace java.util;

/// <summary>A time zone with the offset that it had when it was asked for. It knows no change to summer time.</summary>
public sealed class JTimeZone
{
    readonly string id_;
    readonly long utcOffset_;
    readonly TimeZoneInfo timezone_;

    public JTimeZone(string id)
    {
        id_ = id;
        utcOffset_ = JavaPlugin.GetUtcOffset(id);
        timezone_ = TimeZoneInfo.CreateCustomTimeZone(id, TimeSpan.FromMilliseconds(utcOffset_, 0), id, id);
    }

    /// <summary>Milliseconds to add to UTC.</summary>
    public long UtcOffset => utcOffset_;

    public static JTimeZone GetDefault() => new(JavaPlugin.GetDefaultTimeZone());

    /// <summary>Null for a name or an offset that makes no zone. An unknown name is UTC.</summary>
    public static JTimeZone GetTimeZone(string ID)
    {
        try
        {
            return new JTimeZone(ID);
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info(ID, e);
            return null;
        }
    }

    public string GetID() => id_;
    public override string ToString() => id_;
    public TimeZoneInfo GetTimeZoneInfo() => timezone_;
    public JTimeZone Clone() => new(id_);
}
