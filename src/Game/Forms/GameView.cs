namespace surface;

/// <summary>The part of the window where the game's screens draw and take touches.</summary>
public partial class GameView : SurfaceBase
{
    public const int ID_VSCROLLBAR = 12;
    public const int ID_VSCROLLBAR_2LINE = 27;
    public const int ID_VSCROLLBAR_3LINE = 30;
    public const int ID_VSCROLLBAR_4LINE = 33;
    public const int ID_SCROLLBG = 35;
    public const int VALUE_SELECT = 0x20000;
    public const int VALUE_SCROLL = 0x40000;
    public const int VALUE_SELECT2 = 0xF0000;

    static GameView instance_;

    public static GameView GetInstance() => instance_ ??= new GameView();

    public static TouchComponent AddTouch(Graphics g, int id, int x, int y, int w, int h, int value) => AddTouch(g, id, x, y, w, h, value, null);
    public static TouchComponent AddTouch(Graphics g, int id, int x, int y, int w, int h, int value, TouchOption opt) => null;

    public int GetSideSoftWidth() => 0;

    public override void OnTouchEvent(TouchEvent evt) { }
    public override void Draw(Graphics g) { }
    public override bool IsGameSurface() => true;
    public override void RotateClear() { }
}
