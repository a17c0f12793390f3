namespace vanto.nexa.util;

partial class ClockTime
{
    /// <summary>UTC, since 1970.</summary>
    public static long GetTime() => JSystem.CurrentTimeMillis();
}
