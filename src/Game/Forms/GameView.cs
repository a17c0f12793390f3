namespace surface;

/// <summary>The part of the window where the game's screens draw and take touches.</summary>
public partial class GameView : SurfaceBase
{
    static GameView instance_;

    public static GameView GetInstance() => instance_ ??= new GameView();

    public static TouchComponent AddTouch(Graphics g, int id, int x, int y, int w, int h, int value) => AddTouch(g, id, x, y, w, h, value, null);

    /// <summary>Registers a touch area where the current form draws. It holds until the next picture.</summary>
    public static TouchComponent AddTouch(Graphics g, int id, int x, int y, int w, int h, int value, TouchOption opt) =>
        GetInstance().AddTouchComponent(id, g.GetOriginX() + x, g.GetOriginY() + y, w, h, value, opt);

    public int GetSideSoftWidth() => 0;

    public override void OnTouchEvent(TouchEvent evt) { }
    public override void Draw(Graphics g) { }
    public override bool IsGameSurface() => true;
    public override void RotateClear() { }
}
