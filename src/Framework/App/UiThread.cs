namespace vanto.nexa.ui;

/// <summary>
/// Runs work on the thread that draws and waits for it. Before an application exists there is only one thread, and the
/// work runs at once.
/// </summary>
public static class UiThread
{
    /// <summary>The caller runs on it. Frequent calls ask this first, as work to hand over costs memory.</summary>
    public static bool IsCurrent => IApplication.GetCurrentApp() is not { } app || app.CheckUiThread();

    public static object Run(UIMethod work) =>
        IApplication.GetCurrentApp() is { } app ? app.RunOnUiThread(work, true) : work();

    public static void Run(ThreadStart work)
    {
        if (IApplication.GetCurrentApp() is { } app)
            app.RunOnUiThread(work, true);
        else
            work();
    }
}
