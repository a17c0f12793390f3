namespace native;

/// <summary>The game's own wishes to the machine.</summary>
public static class AppPlugin
{
    // Nothing has to be prepared here.
    public static void Init(int language, bool log) { }
    public static void Finish() { }

    /// <summary>Shows what was bought in a store.</summary>
    /// <returns>1: the list may be forgotten.</returns>
    public static int ShowPurchaseLog(string title, int num, string text, bool log) => 0;

    public static void LaunchMailer(string subject, string text) => UiThread.Run(() => { Machine.System.WriteMail(subject, text); });
}
