namespace surface;

/// <summary>The keys around the game view. What they do reaches the screens as key presses.</summary>
public partial class GamePad : SurfaceBase
{
    public const int MODE_FULL = 0;
    public const int MODE_PLAIN = 1;
    public const int MODE_OVERLAP = 2;

    static GamePad instance_;

    public int mode_ = MODE_PLAIN;
    public bool hide_, visibleTouchRange_;

    public static GamePad GetInstance() => instance_ ??= new GamePad();

    public int GetMode() => mode_;
    public void SetMode(int mode) => mode_ = mode;

    public override bool IsGameSurface() => false;
    public override void RotateClear() { }
    public override void OnTouchEvent(TouchEvent evt) { }
    public override void Draw(Graphics g) { }
}
