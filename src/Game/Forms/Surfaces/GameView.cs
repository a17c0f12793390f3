namespace surface;

/// <summary>The part of the window where the game's screens draw and take touches.</summary>
public partial class GameView : SurfaceBase
{
    static GameView instance_;

    public static GameView GetInstance() => instance_ ??= new GameView();

    public int GetSideSoftWidth() => 0;
    public int GetSideSoftHeight() => 0;

    public override void OnTouchEvent(TouchEvent evt) { }
    public override void Draw(Graphics g) => FormManagerBase.GetInstance().Draw(g);
    public override bool IsGameSurface() => true;
    public override void RotateClear() => ClearMarker();
    public override void OnKeyDown(int key) => ClearMarker();

    public static void ClearMarker() { }
}
