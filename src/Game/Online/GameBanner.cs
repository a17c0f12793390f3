namespace surface;

/// <summary>The strip of banners below the game. It has no height where there are no adverts.</summary>
public partial class GameBanner : SurfaceBase
{
    static GameBanner instance_;

    public static GameBanner GetInstance() => instance_ ??= new GameBanner();

    public override bool IsGameSurface() => false;
    public override void RotateClear() { }
    public override void OnTouchEvent(TouchEvent evt) { }
    public override void Draw(Graphics g) { }
}
