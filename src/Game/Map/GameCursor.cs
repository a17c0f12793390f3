namespace game;

/// <summary>
/// The mouse over the map. What it rests on is selected, and stays so for a moment after the mouse has left it: else the
/// selection would flicker while the pointer crosses a gap.
/// </summary>
public static class GameCursor
{
    /// <summary>Ticks that something stays selected after the mouse has left it.</summary>
    public const int KEEP_TIMES = 50;

    static int lastUpdateFrame_;
    static Point lastMousePoint_ = Point.Null;

    /// <summary>A guest, a vehicle or a facility.</summary>
    static object selectObject_;
    static int selectKeepWait_;

    /// <summary>Where the mouse was on it last, and how far from there a gap reaches.</summary>
    static Point selectPoint_ = Point.Null;
    const int Gap = 16;

    static AppData apdat_ => AppData.GetInstance();
    static bool HasHover => Config.Platform == Platforms.x86;

    /// <summary>Empty also while the mouse is on a key beside the view: the map lies below.</summary>
    static Point Mouse => GamePad.GetInstance().IsUnderMouse() ? Point.Null : GameView.GetInstance().GetMouseCursor();

    public static bool IsMouseCursor() => HasHover && apdat_.camera.state_ != Camera.STATE_CHASE
        && apdat_.frmGame_.state_ == GameForm.STATE_MAIN && !Mouse.IsEmpty;

    /// <summary>The mouse, or else the map's cursor, in map pixels.</summary>
    public static Point Point
    {
        get
        {
            if (!IsMouseCursor())
                return new Point((int)Camera.cursor_pos.x_, (int)Camera.cursor_pos.y_, 0);
            var (mouse, zoom) = (Mouse, apdat_.frmGame_.scale_);
            return new Point((int)Camera.pos.x_ - Camera.DRAW_CENTER_X + (mouse.X - Camera.DRAW_VIEW_X) * 100 / zoom,
                (int)Camera.pos.y_ + Camera.DRAW_CENTER_Y + -mouse.Y * 100 / zoom, 0);
        }
    }

    public static bool CheckValidateCharacter(Character2 chara) => apdat_.guestList_.Contains(chara) || apdat_.vehicleList_.Contains(chara);

    /// <summary>A tick of the world. The camera has just selected what lies under the pointer.</summary>
    /// <returns>The selection was set, cleared or renewed after the mouse had moved.</returns>
    public static bool Update()
    {
        if (!HasHover)
            return false;
        var (camera, mouse) = (apdat_.camera, Mouse);
        var hasMoved = lastUpdateFrame_ + 1 == IApplication.TotalFrames && !mouse.IsEmpty && mouse != lastMousePoint_;
        (lastMousePoint_, lastUpdateFrame_) = (mouse, IApplication.TotalFrames);
        if (selectKeepWait_ > 0)
            selectKeepWait_--;
        if (camera.state_ == Camera.STATE_CHASE)
        {
            selectObject_ = null;
            return false;
        }
        ForgetWhatIsGone();
        if (mouse.IsEmpty)
        {
            selectObject_ = null;
            return true;
        }
        if (SelectKept())
        {
            if (hasMoved)
                ShowSelection(camera);
            return hasMoved;
        }
        object found = camera.cursorChara_ != null ? camera.cursorChara_ : camera.cursorTenant_;
        if (hasMoved || found != null && found != selectObject_)
            ShowSelection(camera);
        if (found != null)
            (selectObject_, selectKeepWait_, selectPoint_) = (found, KEEP_TIMES, mouse);
        else if (!hasMoved && selectKeepWait_ < 1 && selectObject_ != null)
        {
            selectObject_ = null;
            return true;
        }
        return hasMoved;
    }

    static void ShowSelection(Camera camera) => (camera.cursorCnt_, camera.flg_disp) = (0, true);

    static void ForgetWhatIsGone()
    {
        if (selectObject_ is Character2 chara && !CheckValidateCharacter(chara) || selectObject_ is Tenant tenant && !UserData.GetInstance().tenantList_.Contains(tenant))
            selectObject_ = null;
    }

    /// <summary>Where the pointer rests on nothing, what it has just left is selected again.</summary>
    static bool SelectKept()
    {
        var camera = apdat_.camera;
        if (selectKeepWait_ < 1 || selectObject_ == null || camera.cursorChara_ != null || camera.cursorTenant_ != null)
            return false;
        (camera.cursorChara_, camera.cursorTenant_) = (selectObject_ as Character2, selectObject_ as Tenant);
        return true;
    }

    /// <summary>The player presses. A tap into a gap acts on what the mouse has just left, one farther off on what lies there.</summary>
    public static void Down()
    {
        ForgetWhatIsGone();
        var mouse = Mouse;
        if (Math.Max(Math.Abs(mouse.X - selectPoint_.X), Math.Abs(mouse.Y - selectPoint_.Y)) > Gap)
            selectObject_ = null;
        SelectKept();
    }

    /// <inheritdoc cref="Down"/>
    public static void Click() => Down();

    public static void Reset() => (selectObject_, lastMousePoint_) = (null, Point.Null);
}
