using vanto.nexa.native;

namespace vanto.nexa.ui;

/// <summary>Shows a web page for the running screen. Pages travel encrypted, also where an address says otherwise; only those of this machine need not.</summary>
public class WebBox : IDisposable
{
    public enum LoadingStates { None, Loading, Success, Failure }

    public delegate void OnWebViewClosed();
    public delegate void OnLoadSuccessDelegate(string url);
    public delegate void OnLoadFailureDelegate(string url);
    public delegate void OnMessageDelegate(string msg);

    /// <summary>Null where there is no view inside the window.</summary>
    public static Func<IEngineView> MakeEngineView { get; set; }

    /// <summary>Open boxes, for the back key.</summary>
    public static readonly List<KeyValuePair<int, WebBox>> WebList = [];

    readonly WebBoxFlags flag_;
    readonly OnWebViewClosed callback_;
    IEngineView engineView_;
    bool disposed_;

    /// <summary>In pixels of the window.</summary>
    public Rect DisplayRect { get; private set; }
    public SurfaceBase DisplaySurface { get; private set; }
    public string Url { get; private set; }
    public bool Visibility { get; private set; }
    public bool Fullscreen { get; set; }

    // The view stays hidden while its page loads.
    public bool InvisibleLoading { get; set; }
    public bool ShowProgress { get; set; }
    public LoadingStates LoadingState { get; private set; }

    public OnLoadSuccessDelegate OnLoadSuccess { get; set; }
    public OnLoadFailureDelegate OnLoadFailure { get; set; }
    public OnMessageDelegate OnMessage { get; set; }

    /// <param name="callback">The player has closed the page.</param>
    public WebBox(OnWebViewClosed callback, WebBoxFlags flag)
    {
        (callback_, flag_, Fullscreen) = (callback, flag, flag == WebBoxFlags.Default);
        var surface = SurfaceManagerBase.CurrentSurface ?? Canvas.GetInstance().GetSurfaceManager()?.surfaceList_.FirstOrDefault();
        if (surface != null)
            DisplayRect = new Rect(surface.x_, surface.y_, surface.width_, surface.height_);
        if (!IsEngineView())
            return;
        engineView_ = MakeEngineView?.Invoke();
        if (surface != null)
            SetViewRect(surface, 0, 0, surface.GetGameWidth(), surface.GetGameHeight());
    }

    public static WebBox Create(OnWebViewClosed callback, WebBoxFlags flag) => new(callback, flag);
    public static bool IsOld(WebBoxFlags flag) => flag.HasFlag(WebBoxFlags.Old);
    public static bool IsEngineView(WebBoxFlags flag) => flag.HasFlag(WebBoxFlags.EngineView);
    public bool IsEngineView() => IsEngineView(flag_);
    public bool IsDispose() => disposed_;

    public void SetViewRect(SurfaceBase surface, int x, int y, int width, int height) => SetViewRect(null, surface, x, y, width, height);

    /// <summary>In units of <paramref name="surface"/>, in pixels without one.</summary>
    /// <param name="g">Its origin counts; may be null.</param>
    public void SetViewRect(Graphics g, SurfaceBase surface, int x, int y, int width, int height)
    {
        if (g != null)
            (x, y) = (x + g.GetOriginX(), y + g.GetOriginY());
        if (surface != null)
        {
            int ToPixels(int value) => (int)(surface.GetScaleRatio() * value / 100 + 0.01f);
            (x, y, width, height) = (ToPixels(x) + surface.x_, ToPixels(y) + surface.y_, ToPixels(width), ToPixels(height));
        }
        (DisplaySurface, DisplayRect) = (surface, new Rect(x, y, width, height));
        UpdateEngineViewMargin();
    }

    void UpdateEngineViewMargin()
    {
        var (app, rect) = (IApplication.GetCurrentApp(), DisplayRect);
        engineView_?.SetMargins(rect.X, rect.Y, app.GetWidth() - rect.X - rect.Width, app.GetHeight() - rect.Y - rect.Height);
    }

    public void LoadUrl(string url)
    {
        Url = Config.IsSafe(url) ? url : url.Replace("http://", "https://");
        if (engineView_ == null)
        {
            WebBoxPlugin.LoadUrl(Url);
            LoadingState = LoadingStates.Success;
            return;
        }
        LoadingState = LoadingStates.Loading;
        engineView_.Listen(OnJS, OnError, OnLoaded);
        engineView_.LoadUrl(Url);
        UpdateEngineViewMargin();
        SetVisible(!InvisibleLoading && !ShowProgress);
        if (!WebList.Exists(entry => entry.Value == this))
            WebList.Add(new(0, this));
    }

    internal void OnLoaded(string url)
    {
        if (LoadingState != LoadingStates.Loading)
            return;
        LoadingState = LoadingStates.Success;
        OnLoadSuccess?.Invoke(url);
        SetVisible(true);
    }

    internal void OnError(string url)
    {
        if (LoadingState != LoadingStates.Loading)
            return;
        LoadingState = LoadingStates.Failure;
        OnLoadFailure?.Invoke(url);
    }

    /// <summary>A page may send the player on with "jump@" and an address; all else is for whoever opened it.</summary>
    internal void OnJS(string message)
    {
        if (message.Split('@', 2) is [var word, var address] && word.Equals("jump", StringComparison.OrdinalIgnoreCase))
            Canvas.OpenBrowser(address);
        else
            OnMessage?.Invoke(message);
    }

    public void SetVisible(bool visible)
    {
        if (engineView_ != null)
            engineView_.IsVisible = visible;
        Visibility = visible;
    }

    /// <summary>The player's browser is out of sight for us: it counts as open.</summary>
    public bool Visible() => IsEngineView() ? engineView_?.IsVisible == true : !IsOld(flag_);

    public void SetJavaScriptEnabled(bool enabled) { }
    public static void OpenAuthWebView(string url, WebBoxFlags flag) { }

    /// <summary>One page back; from the first page out of the box.</summary>
    public void Back()
    {
        if (disposed_)
            return;
        if (engineView_?.CanGoBack == true)
            engineView_.GoBack();
        else
            Dispose();
    }

    /// <summary>The page was closed from its own side.</summary>
    internal void OnWebViewClose()
    {
        callback_?.Invoke();
        Dispose();
    }

    public virtual void Dispose()
    {
        if (disposed_)
            return;
        disposed_ = true;
        SetVisible(false);
        engineView_?.Dispose();
        engineView_ = null;
        WebList.RemoveAll(entry => entry.Value == this);
    }
}
