/*
 * Keeps a queue of complete request addresses in the preferences and sends them in the background.
 * Setup must run first: it restores the queue, or saves an empty one at the first start, then
 * calls DispatchPageView, which starts one thread for Send. The queue is shared between threads
 * and guarded by lock_, while thread_ tells whether a sender is running.
 */
namespace vanto.nexa.analytics;

public enum HitType { PageView, ScreenView, Event, Transaction, Item, Social, Exception, Timing }

/// <summary>
/// Counts which pages players see. This build counts nothing, but still delivers what an older one has left in the
/// preferences.
/// </summary>
public static partial class AnalyticsTracker
{
    public const string ANALYTICS_KEY = "_AnalyticsTracker";

    /// <summary>
    /// In the order of HitType, so that its number is the index here: Event is 2, "event".
    /// </summary>
    public static readonly string[] HIT_TYPES =
        ["pageview", "screenview", "event", "transaction", "item", "social", "exception", "timing"];

    sealed class AnalyticsData
    {
        /// <summary>The complete request.</summary>
        public string Url;
        /// <summary>Times that it failed.</summary>
        public int Retry;
        public long Date = ClockTime.GetTime();
    }

    static readonly object lock_ = new();
    /// <summary>The oldest first.</summary>
    static readonly List<AnalyticsData> analyticsBuffer_ = [];
    static volatile JThread thread_;
    internal static bool isSetup_;

    internal static bool IsSending => thread_ is not null;

    /// <summary>Once, when the application starts.</summary>
    public static void Setup()
    {
        if (isSetup_)
            return;
        // Set before the work, because Save does nothing without it.
        isSetup_ = true;
        try
        {
            if (PreferenceStore.GetString(ANALYTICS_KEY) is not "" and var stored)
                Restore(stored);
            else
            {
                TrackFirstStart();
                // Writes "1" even for an empty queue, so the next start finds a value and isn't
                // taken for the first.
                Save();
            }
        }
        catch (Exception e)
        {
            // Hits in front of a damaged one are kept.
            Log.Info(ANALYTICS_KEY, e);
        }
        DispatchPageView();
    }

    static void TrackFirstStart()
    {
        if (VantoPlugin.GetInstallReferrer("referrer") is { Length: > 0 } referrer)
            TrackPageView(true, "", "referrer", referrer);
        else if (Config.IsAndroidApp && !Config.DEBUG)
            TrackPageView(true, "", "noreferrer", JLocale.GetDefault().ToString());
    }

    public static void TrackPageView(bool packageName, string id, params string[] parameters) { }

    /// <summary>Sends what waits, on a thread of its own.</summary>
    public static void DispatchPageView()
    {
        if (!isSetup_ || thread_ is not null || Config.IsEditor || PeekFirst() == null)
            return;
        // Assigned before the start; otherwise a quick Send could clear the field first and leave
        // it set for good.
        thread_ = new JThread(Send);
        thread_.Start();
    }

    static AnalyticsData PeekFirst()
    {
        lock (lock_)
            return analyticsBuffer_.FirstOrDefault();
    }

    /// <summary>One after the other. What fails stays first, until the next time.</summary>
    static void Send()
    {
        try
        {
            while (PeekFirst() is { } hit)
            {
                try
                {
                    // Without a retry dialog and without checking the answer's first line: this
                    // runs unseen by the player.
                    new HttpObject(false).Connect(hit.Url, null, false);
                }
                catch (Exception e) when (e is not ThreadEnd)
                {
                    hit.Retry++;
                    Save();
                    Log.Info(ANALYTICS_KEY, e);
                    return;
                }
                // Removed only once sent, and saved after each hit, so that the next start doesn't
                // send it again.
                lock (lock_)
                    analyticsBuffer_.Remove(hit);
                // Outside the lock, since the saving action takes lock_ itself, on the UI thread.
                Save();
            }
        }
        finally
        {
            // Also after a failure or the thread's end, so that a later dispatch can start a new
            // sender.
            thread_ = null;
        }
    }

    // Stored as "1", then for each hit a line: address, failures, time.

    static void Restore(string stored)
    {
        lock (lock_)
        {
            analyticsBuffer_.Clear();
            // The first hit follows the "1" directly: "1" alone holds none. A damaged line throws,
            // but the hits added before it stay in the queue.
            foreach (var line in stored[1..].Split('\n', StringSplitOptions.RemoveEmptyEntries))
            {
                var cells = line.Split('\t');
                analyticsBuffer_.Add(new AnalyticsData { Url = cells[0], Retry = int.Parse(cells[1]), Date = long.Parse(cells[2]) });
            }
        }
    }

    public static void Save()
    {
        // Before Setup the queue isn't restored yet, and saving it would wipe the stored hits.
        if (isSetup_)
            UiThread.Run(() =>
            {
                lock (lock_)
                    PreferenceStore.SetString(ANALYTICS_KEY, "1" + string.Join('\n', analyticsBuffer_.Select(hit => $"{hit.Url}\t{hit.Retry}\t{hit.Date}")));
                PreferenceStore.Save();
            });
    }

    public static string Encode(string url) => Uri.EscapeDataString(url);
    public static string MakeClientId() => Guid.NewGuid().ToString();
    public static string GetApplicationName() => VantoPlugin.GetPackageName().Split('.')[^1];
}
