namespace vanto.nexa.util;

/// <summary>The time as the server knows it, the machine's own until it has told.</summary>
public static partial class ClockTime
{
    public static void UpdateServerTime() { }
    public static void Destroy() { }
}
