/*
 * Loads a full-screen advert and shows it, holding the calling worker by polling the plugin's
 * state. Load comes first, then Show, which waits again if loading still goes on, counts down,
 * shows the advert and drops it at the end. Static flags tell DrawLoading, which runs with the
 * picture, whether to paint the countdown or the loading text. They are shared by all instances.
 */
using vanto.nexa.native;

namespace vanto.nexa.ad;

/// <summary>An advert that fills the screen. Loading and showing it block, so they run on a worker; the player sees why he waits.</summary>
public class InterstitialAd
{
    /// <summary>
    /// The plugin's numbers are cast straight to these, so the values must agree with it. GetState
    /// gives None when there is no object.
    /// </summary>
    public enum State { None = -1, Load = 0, Loaded = 1, Show = 2, Close = 3, Error = 10 }

    public const int COUNTDOWN_MILISECOND = 3000;

    const int PollTime = 10, LoadLimit = 20_000, DotTime = 200;

    // Written by the worker, read while drawing.
    static volatile bool showLoading_, showCountDown_, isEnabledCountDown_;
    /// <summary>
    /// A long can't be volatile in C#, so it goes through Interlocked, which also keeps it from
    /// being read half written.
    /// </summary>
    static long showCountBegin_;

    string adUnitId_;
    object object_;

    /// <summary>
    /// The switch is static: a new instance turns the countdown on again for the others too.
    /// </summary>
    public InterstitialAd() => isEnabledCountDown_ = true;

    /// <param name="adUnitId">One id, or one for each language.</param>
    public void SetAdUnitId(string adUnitId) => adUnitId_ = Canvas.GetAdUnitId(adUnitId, Language.Japanese());

    public State GetState() => object_ == null ? State.None : (State)AdMobPlugin.GetInterstitialAdState(object_);
    public bool IsLoaded() => GetState() is State.Loaded or State.Show;
    public static void DisableShowLoading() => showLoading_ = false;
    public static void SetEnabledCountDown(bool enabled) => isEnabledCountDown_ = enabled;

    public bool Load()
    {
        if (string.IsNullOrEmpty(adUnitId_))
            throw new ArgumentException("広告IDが未設定");
        showLoading_ = true;
        object_ = AdMobPlugin.LoadInterstitialAd(adUnitId_);
        AwaitLoading();
        // True means only that the plugin gave an object. Loading may have failed or run past the
        // limit; IsLoaded tells.
        return object_ != null;
    }

    void AwaitLoading()
    {
        // Gives up after 20 seconds and leaves the object in place, perhaps still loading. Without
        // an object the state is None and the wait ends at once.
        for (var begin = JSystem.CurrentTimeMillis(); GetState() == State.Load && JSystem.CurrentTimeMillis() - begin <= LoadLimit;)
            JThread.Sleep(PollTime);
        showLoading_ = false;
    }

    public void Show()
    {
        showLoading_ = GetState() == State.Load;
        AwaitLoading();
        if (object_ == null)
            return;
        if (isEnabledCountDown_)
        {
            // Set before the flag, so that the drawing side never counts from an earlier start.
            Interlocked.Exchange(ref showCountBegin_, JSystem.CurrentTimeMillis());
            showCountDown_ = true;
            JThread.Sleep(COUNTDOWN_MILISECOND);
            showCountDown_ = false;
        }
        AdMobPlugin.ShowInterstitialAd(object_);
        // No time limit here: the worker stays until the plugin leaves the state Show.
        while (GetState() == State.Show)
            JThread.Sleep(PollTime);
        Dispose();
    }

    public void Dispose()
    {
        showLoading_ = showCountDown_ = false;
        // From here on GetState gives None, so another Show needs a new Load.
        object_ = null;
    }

    /// <summary>Runs with every picture, after the surfaces.</summary>
    public static void DrawLoading(Graphics g)
    {
        var isCounting = isEnabledCountDown_ && showCountDown_;
        if (!isCounting && !showLoading_)
            return;
        var app = IApplication.GetCurrentApp();
        var scale = app.GetScaleRatio(false);
        g.Scale(scale);
        g.PushFont(isCounting ? 9 : 10);
        if (isCounting)
            DrawCountDown(g, app, scale);
        else
            DrawText(g, app, scale);
        g.PopFont();
        g.Scale(scale);
    }

    static void DrawCountDown(Graphics g, IApplication app, float scale)
    {
        // Rounds up to whole seconds: after 500 ms 3500 / 1000 gives 3, after 2500 ms 1500 / 1000
        // gives 1. Max holds it at 0 should drawing run late.
        var seconds = Math.Max((Interlocked.Read(ref showCountBegin_) - JSystem.CurrentTimeMillis() + 4000) / 1000, 0);
        var text = Language.LT("広告まで <0>秒", seconds);
        var width = g.StringWidth(text) + 20;
        var bottom = Canvas.GetInstance().GetSurfaceManager()?.surfaceList_ is [var first, ..] ? first.y_ + first.height_ : app.GetHeight();
        // Scale is in percent: 1080 pixels at 300 make 360 units. The plate runs 10 units over the
        // right edge, which leaves the text 5 units inside it.
        var (x, y) = ((int)(app.GetWidth() * 100 / scale) - width + 10, (int)(bottom * 100 / scale) - 22);
        DrawPlate(g, x, y, width, 17, 0);
        g.DrawString(text, x + 5, y + 4, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP);
    }

    static void DrawText(Graphics g, IApplication app, float scale)
    {
        var text = Language.LT("広告読み込み中", "");
        // Measured with all three dots, so the text stands still while their number goes from 0 to
        // 3, a step every 200 ms.
        var (width, height) = (g.StringWidth(text + "..."), g.font_.usedSize_);
        var (x, y) = ((int)(app.GetWidth() * 50 / scale) - width / 2, (int)(app.GetHeight() * 50 / scale) - height / 2);
        DrawPlate(g, x - 12, y - 2, width + 24, height + 4, 1);
        g.DrawString(text + new string('.', (int)(JSystem.CurrentTimeMillis() / DotTime % 4)), x, y, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP);
    }

    /// <summary>Leaves the colour at white, for the text.</summary>
    static void DrawPlate(Graphics g, int x, int y, int width, int height, int margin)
    {
        g.FillRect(x, y, width, height, Graphics.GetColorOfRGB(0, 0, 0, 128));
        g.SetColor(Graphics.GetColorOfRGB(255, 255, 255));
        g.DrawRect(x - margin, y - margin, width + 2 * margin, height + 2 * margin);
    }
}
