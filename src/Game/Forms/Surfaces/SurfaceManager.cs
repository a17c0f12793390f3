namespace surface;

/// <summary>Lays out the game view, the pad and the banner.</summary>
public partial class SurfaceManager : SurfaceManagerBase
{
    static GameView view_;
    static GamePad gpad_;

    public static void Setup()
    {
        (view_, gpad_) = (GameView.GetInstance(), GamePad.GetInstance());
    }

    public override void AdjustSurfaceLayout() { }
}
