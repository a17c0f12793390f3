namespace vanto.nexa.system;

/// <summary>How often something happened since the service was told last.</summary>
public class AccessCount
{
    public string name_;
    public long value_;

    /// <summary>As the service reads it: "boot+1", "tickets-3".</summary>
    public override string ToString() => name_ + (value_ >= 0 ? "+" : "") + value_;
}
