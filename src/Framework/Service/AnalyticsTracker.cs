namespace vanto.nexa.analytics;

/// <summary>Counts which pages players see. This build counts nothing.</summary>
public static partial class AnalyticsTracker
{
    public static void Setup() { }
    public static void DispatchPageView() { }
    public static void TrackPageView(bool packageName, string id, string path) { }
}
