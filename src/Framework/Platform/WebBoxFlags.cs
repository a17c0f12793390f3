namespace vanto.nexa.ui;

/// <summary>What shows a page: the player's browser, a view of the plug-in, or one inside the game's window.</summary>
[Flags]
public enum WebBoxFlags { Default = 0, Old = 1, EngineView = 2 }

public static class WebBoxFlagsExtension
{
    public static bool HasFlag(this WebBoxFlags source, WebBoxFlags flag) => (source & flag) == flag;
}

/// <summary>A page inside the game's window. No desktop has one: whoever brings one gives a maker to <see cref="WebBox.MakeEngineView"/>.</summary>
public interface IEngineView : IDisposable
{
    bool CanGoBack { get; }
    bool IsVisible { get; set; }
    void Listen(Action<string> message, Action<string> error, Action<string> loaded);
    void LoadUrl(string url);

    /// <summary>In pixels from the edges of the window.</summary>
    void SetMargins(int left, int top, int right, int bottom);
    void GoBack();
}
