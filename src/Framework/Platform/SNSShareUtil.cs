using System.Collections;

namespace vanto.nexa.util;

/// <summary>Shares a text, an address and perhaps a picture of the game with another application.</summary>
public static class SNSShareUtil
{
    public delegate void OnCaptureCompleted();

    public static void ShareText(string text, string url) => Share(Prepare(text), url ?? "", null);

    static string Prepare(string text) => string.IsNullOrEmpty(text) ? text ?? "" : Language.LT(text, "").Replace("<br>", "\n");

    /// <param name="imagePath">May still be on its way to the disk.</param>
    public static void Share(string text, string url, string imagePath) =>
        IApplication.GetCurrentApp().StartCoroutine(ShareRoutine(text, url, imagePath));

    static IEnumerator ShareRoutine(string text, string url, string imagePath)
    {
        if (imagePath != null)
        {
            do
                yield return null;
            while (!File.Exists(imagePath));
            // The frame in which it appears may still be writing it.
            yield return null;
        }
        VantoPlugin.ShowShareChooser(text, url, imagePath);
    }

    /// <summary>Shares nothing any more; callers still hear that it is over.</summary>
    public static void ShareScreenshot(string text, string url, OnCaptureCompleted method)
    {
        Log.Info("ストレージにアクセス出来ないのでこの機能は廃止中", null);
        new JThread(() =>
        {
            JThread.Sleep(2000);
            UiThread.Run(() => method?.Invoke());
        }).Start();
    }

    public static void ShareScreenshot2(string text, string url, OnCaptureCompleted method)
    {
        text = Prepare(text);
        VantoPlugin.DeleteTmpCaptureDirectory();
        FormManagerBase.GetInstance().Capture(SurfaceManagerBase.CurrentSurface, GetCaptureTables(), files =>
        {
            method?.Invoke();
            if (files.Length == 0)
                return;
            Log.Print("[SNSShareUtil.ShareScreenshot] textureUrl = " + files[0]);
            Share(text, url ?? "", files[0]);
        }, false, true);
    }

    /// <summary>One picture, as large as the window.</summary>
    public static string[] GetCaptureTables()
    {
        var canvas = Canvas.GetInstance();
        return [$"{canvas.GetWidth()}:{canvas.GetHeight()},_share_screenshot"];
    }
}
