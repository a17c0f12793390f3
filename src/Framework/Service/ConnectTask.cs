namespace vanto.nexa.system;

/// <summary>A request that was made earlier and is sent when there is a connection.</summary>
public class ConnectTask
{
    const long Day = 86_400_000;

    /// <summary>Complete, with the player and version of the moment when it was queued.</summary>
    public string url_;
    /// <summary>Null for a request without a body.</summary>
    public byte[] send_;
    /// <summary>When it was queued, in milliseconds.</summary>
    public long time_;
    public int count_;
    // Limits of at most 100, -1 for none: tries, and whole days of 24 hours.
    public int countMax_, dayMax_;

    public bool MayTryAgain() => (dayMax_ == -1 || (ClockTime.GetTime() - time_) / Day < dayMax_) && (countMax_ == -1 || count_ < countMax_);

    public void Write(OutputStream os)
    {
        StreamUtil.WriteString(os, url_);
        StreamUtil.WriteBoolean(os, send_ != null);
        if (send_ != null)
            StreamUtil.Write(os, send_, true);
        StreamUtil.WriteLong(os, time_);
        StreamUtil.WriteByte(os, (sbyte)Math.Min(count_, sbyte.MaxValue));
        StreamUtil.WriteByte(os, (sbyte)dayMax_);
        StreamUtil.WriteByte(os, (sbyte)countMax_);
    }

    public static ConnectTask Read(InputStream stream) => new()
    {
        url_ = StreamUtil.ReadString(stream),
        send_ = StreamUtil.ReadBoolean(stream) ? StreamUtil.Read(stream, true) : null,
        time_ = StreamUtil.ReadLong(stream),
        count_ = StreamUtil.ReadByte(stream),
        dayMax_ = StreamUtil.ReadByte(stream),
        countMax_ = StreamUtil.ReadByte(stream),
    };
}
