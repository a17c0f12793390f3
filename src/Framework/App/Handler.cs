/*
 * Work for now goes straight to the application's RunOnUiThread. Timed work waits in a list that a
 * single background thread polls and hands on through Post once it is due. The list's lock also
 * guards the running flag.
 */
namespace vanto.nexa.ui;

/// <summary>Runs work on the UI thread, now or later.</summary>
public sealed class Handler
{
    /// <summary>
    /// Upper limit of one sleep. Adding an entry doesn't wake the thread, so this bounds how long a
    /// newer, earlier one goes unnoticed.
    /// </summary>
    const int LongestSleep = 1000;

    /// <summary>Due when the clock shows this, in milliseconds.</summary>
    readonly record struct PostData(ThreadStart Start, long DueAt);

    readonly List<PostData> postQueue_ = [];
    bool isRunning;

    public bool Post(ThreadStart start)
    {
        IApplication.GetCurrentApp().RunOnUiThread(start, false);
        return true;
    }

    public bool PostDelayed(ThreadStart start, long delayMillis) => PostAtTime(start, JSystem.CurrentTimeMillis() + delayMillis);

    public bool PostAtTime(ThreadStart start, long uptimeMillis)
    {
        lock (postQueue_)
        {
            postQueue_.Add(new PostData(start, uptimeMillis));
            if (isRunning)
                return true;
            isRunning = true;
        }
        new JThread(Work).Start();
        return true;
    }

    /// <summary>Lives as long as something waits.</summary>
    void Work()
    {
        while (true)
        {
            var wait = (long)LongestSleep;
            lock (postQueue_)
            {
                var now = JSystem.CurrentTimeMillis();
                for (var i = 0; i < postQueue_.Count; i++)
                {
                    var rest = postQueue_[i].DueAt - now;
                    if (rest > 0)
                    {
                        wait = Math.Min(wait, rest);
                        continue;
                    }
                    Post(postQueue_[i].Start);
                    // Removing shifts the rest down: the old index 3 now sits at 2, and i-- makes
                    // the loop look there next.
                    postQueue_.RemoveAt(i--);
                }
                if (postQueue_.Count == 0)
                {
                    // Cleared under the lock that saw the empty list, so an entry added afterwards
                    // starts a new thread.
                    isRunning = false;
                    return;
                }
            }
            JThread.Sleep(wait);
        }
    }
}
