namespace vanto.nexa.system;

/// <summary>A request that was made earlier and is sent when there is a connection.</summary>
public class ConnectTask
{
    /// <summary>Complete, with the player and version of the moment when it was queued.</summary>
    public string url_;
    /// <summary>Null for a request without a body.</summary>
    public byte[] send_;
    /// <summary>When it was queued, in milliseconds.</summary>
    public long time_;
    public int count_;
    // Limits of at most 100, -1 for none: tries, and whole days of 24 hours.
    public int countMax_, dayMax_;
}
