namespace analytics;

/// <summary>Counts which pages players see, under this game's id.</summary>
public static class AnalyticsTracker
{
    /// <summary>The game's id at the counting service. Empty: nothing is counted.</summary>
    public static string TrackingId { get; set; } = "";

    public static void TrackPageView(bool packageName, params string[] path) => TrackPageViewId(packageName, TrackingId, path);

    public static void TrackPageViewId(bool packageName, string id, params string[] path) =>
        vanto.nexa.analytics.AnalyticsTracker.TrackPageView(packageName, id, string.Join('/', path));

    public static void DispatchPageView() { }
}
