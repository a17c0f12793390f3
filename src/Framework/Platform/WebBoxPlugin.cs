namespace vanto.nexa.native;

/// <summary>Pages that are not shown in the game's window open in the player's own browser.</summary>
public static class WebBoxPlugin
{
    public static void LoadUrl(string url) => Canvas.OpenBrowser(url);
}
