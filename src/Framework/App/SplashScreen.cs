namespace vanto.nexa.ui;

/// <summary>A picture before the game begins.</summary>
public partial class SplashScreen
{
    public bool IsDisposed { get; private set; }

    public static SplashScreen Start() => new();
    public void Draw() => IsDisposed = true;
}
