namespace surface;

/// <summary>
/// The keys around the game view: soft keys, and below a tall view a whole pad with clock and battery. What they do reaches
/// the screens as key presses. Beside this file: .Draw (the three layouts), .Buttons, .Status, .Touch, .Pictures.
/// </summary>
/// <remarks>It counts in pad units, of which the shorter side of the window has 320.</remarks>
public partial class GamePad : SurfaceBase
{
    /// <summary>A tall pad below the view, with arrows.</summary>
    public const int MODE_FULL = 0;

    /// <summary>A low band below the view: soft keys alone.</summary>
    public const int MODE_PLAIN = 1;

    /// <summary>No room below the view: the soft keys lie in its lower corners.</summary>
    public const int MODE_OVERLAP = 2;

    // Heights of the layouts, and the least one that the band needs.
    public const int SIZE_FULL = 160;
    public const int SIZE_PLAIN = 90;
    public const int SIZE_PLAIN_MIN = 40;

    /// <summary>Room for a soft key in a corner of the view.</summary>
    const int SOFT_W = 82, SOFT_H = 46;

    /// <summary>In a view narrower than this share of the design, the soft keys shrink.</summary>
    const float FullSizeRatio = 0.9f;

    /// <summary>Smaller ones nobody could read.</summary>
    const float SmallestRatio = 0.5f;

    static GamePad instance_;

    readonly Canvas canvas_ = Canvas.GetInstance();
    readonly TouchEffectManager effMan_ = TouchEffectManager.GetInstance();
    readonly Font font_ = new(), oldFont_ = new();

    public int mode_ = MODE_PLAIN;

    // For developers: hides the pad, and shows where a finger is.
    public bool hide_, visibleTouchRange_;
    int layoutMode_;

    readonly float[] getEvenlyDivisionArea_tmp_ = new float[3];

    GamePad()
    {
        font_.SetSize(14, true);
        if (VantoPlugin.GetReleaseNumber().StartsWith('3'))
            COMPONENTS[ID_LEFT][C_L] = COMPONENTS[ID_RIGHT][C_R] = 0;
    }

    public static GamePad GetInstance() => instance_ ??= new GamePad();

    /// <summary>Percent: pixels of the window for a pad unit.</summary>
    internal static float GetRatio() => IApplication.GetCurrentApp().GetScaleRatio(true) * 240 / 100 * 100 / 320;

    public int GetMode() => mode_;
    public void SetMode(int mode) => mode_ = mode;

    /// <summary>The back key first makes the pad small, for more of the picture.</summary>
    /// <returns>False: it was small already.</returns>
    public bool MakeRoom()
    {
        if (mode_ != MODE_FULL)
            return false;
        AppData.GetInstance().sysSave_.ints[AppData.SYSSAVEI_PADMODE] = mode_ = MODE_PLAIN;
        return true;
    }

    public int GetLayoutMode() => layoutMode_;

    /// <param name="mode">1: the view is only as high as the picture that the game draws for.</param>
    public void SetLayoutMode(int mode)
    {
        if (mode is not (0 or 1))
            return;
        ((SurfaceManager)canvas_.GetSurfaceManager()).SetLayoutMode(mode == 1);
        if (mode == 0)
            IApplication.GetCurrentApp().SetScaleRatio(float.NaN);
    }

    public override bool IsGameSurface() => false;
    public override void RotateClear() { }

    /// <summary>What is left beside the soft keys, as a share of the design's width.</summary>
    static float GetRestRatio() => (GameView.GetInstance().GetGameWidth() - 2 * SOFT_W) / 240f;

    /// <summary>How much smaller the soft keys are in the corners of a narrow view; 0 = as large as ever.</summary>
    public float GetSideViewRatio() =>
        mode_ == MODE_OVERLAP && GetRestRatio() is var ratio and < FullSizeRatio ? Math.Max(ratio, SmallestRatio) : 0;

    public bool IsSmallSideView() => GetSideViewRatio() > 0;
    public int GetSideSize() => GetSideSize(SOFT_W);
    public int GetSideHeightSize() => GetSideSize(SOFT_H);
    int GetSideSize(int size) => GetSideViewRatio() is var ratio and > 0 ? (int)(ratio * size) : size;

    /// <summary>Left, right and middle of one of several equal cells. The next call uses the array again.</summary>
    public float[] GetDivisionArea(int left, int right, int padding, int index, int max)
    {
        var cell = (right - left - (max - 1) * padding) / (float)max;
        var start = (cell + padding) * Math.Min(index, max - 1);
        var (l, r) = max == 1 ? (left, right) : ((int)(start + 0.1f) + left, (int)(cell + start + 0.1f) + left);
        var area = getEvenlyDivisionArea_tmp_;
        (area[0], area[1], area[2]) = (l, r, l + (r - l) * 0.5f);
        return area;
    }
}
