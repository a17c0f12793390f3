namespace game;

// A frame of the camera: keys, touches and mouse move it, or it moves by itself.
partial class Camera
{
    /// <summary>Map pixels a frame for a key that is held, at first, soon and later.</summary>
    public static readonly int[] KEY_MOVE_TW = [3, 6, 12];

    /// <summary>The same for two keys: along x; y has half of it.</summary>
    public static readonly int[] KEY_MOVE_NW = [4, 8, 10];

    /// <summary>A touch that drags the build cursor so near to the edge of the view scrolls the map.</summary>
    const int EdgeSize = 24;

    /// <summary>At the bottom lies a bar.</summary>
    const int BottomEdgeSize = 46;

    const int UsualFrameMillis = 50;

    /// <summary>The step of this frame.</summary>
    public Vector3D v = new();

    public long lastKeyTime_, diffKeyTime_;

    /// <summary>1, up to 2 while frames take longer than usual.</summary>
    public float cursorAccel_ = 1;

    /// <summary>Frames that the view has been moving.</summary>
    public int cursorPressCnt_;

    public void Update_pos()
    {
        var now = JSystem.CurrentTimeMillis();
        diffKeyTime_ = Math.Clamp(now - lastKeyTime_, 0, 1000);
        lastKeyTime_ = now;
        old_pos.Set(pos);
        cursorAccel_ = Math.Clamp(diffKeyTime_ / (float)UsualFrameMillis, 1, 2);
        if (cursorCnt_ < CURSOR_MAX)
            cursorCnt_++;
        if (GetKeys() != default)
        {
            cursorCnt_ = 0;
            (cursorChara_, cursorTenant_) = (null, null);
        }
        switch (state_)
        {
            case STATE_MOVE:
                Glide();
                SetCameraRect();
                break;
            case STATE_CHASE:
                Chase();
                break;
            default:
                Update_normal();
                SetCameraRect();
                ForgetGuest();
                break;
        }
        var point = GameCursor.Point;
        ConvertScreenToAddress(point.X, point.Y, camera_address);
        (camera_spos[0], camera_spos[1]) = ((int)cursor_pos.x_, (int)cursor_pos.y_);
        ConvertScreenToGlobal(camera_spos, camera_gpos);
        udat_.Set_btmBarDrawInfo((cursorChara_ != null || cursorTenant_ != null) && flg_disp);
    }

    static (bool Up, bool Down, bool Left, bool Right) GetKeys()
    {
        var canvas = Canvas.GetInstance();
        return (canvas.CheckKeyState(Canvas.KEY_UP), canvas.CheckKeyState(Canvas.KEY_DOWN),
            canvas.CheckKeyState(Canvas.KEY_LEFT), canvas.CheckKeyState(Canvas.KEY_RIGHT));
    }

    void Glide()
    {
        var (dx, dy) = (camera_gopos[0] - cursor_pos.x_, camera_gopos[1] - cursor_pos.y_);
        var distance = MathF.Sqrt(dx * dx + dy * dy);
        var step = GameUtil.RateConvert(distance, 10f, 150f, 10f, 50f, true);
        if (distance < step)
        {
            cursor_pos.Set(camera_gopos[0], camera_gopos[1], cursor_pos.z_);
            ChangeState(STATE_NORMAL);
        }
        else
        {
            v.Set(step * dx / distance, step * dy / distance, 0);
            cursor_pos.Add(v);
        }
        pos.Set(cursor_pos);
    }

    /// <summary>
    /// In a competition bars hide the lower part of the view. Whom it follows stands so many map pixels higher, with some room left
    /// for what he says.
    /// </summary>
    internal static int LiftInCompetition => !udat_.Is_compeState(UserData.COMPESTATE_02_MAIN) ? 0
        : (GameForm.VIEW_Y + GameForm.VIEW_H - udat_.Get_btmBarAy(UserData.BTMBAR_TYPE_POPUP)) / 3 * 100 / apdat_.frmGame_.scale_;

    void Chase()
    {
        if (cursorChara_ != null)
        {
            ConvertGlobalToScreen(cursorChara_.shadowPos_, temp_s);
            Set_initPos(temp_s);
            touchCursorRevision = false;
            pos.y_ -= LiftInCompetition;
            if (!GameCursor.CheckValidateCharacter(cursorChara_))
                cursorChara_ = null;
        }
        if (cursorChara_ == null)
            ChangeState(STATE_NORMAL);
    }

    /// <summary>Without a mouse over it, a guest does not stay selected for ever.</summary>
    void ForgetGuest()
    {
        if (GameCursor.IsMouseCursor() || cursorChara_ == null || ++subCursorCnt_ < SUBCURSOR_MAX)
            return;
        subCursorCnt_ = 0;
        cursorChara_ = null;
    }

    public void Update_normal()
    {
        var keys = GetKeys();
        var isEdge = AddEdges(ref keys);
        var (dx, dy) = GetKeyStep(keys);
        v.Set(dx, dy, 0);
        if (dx == 0 && dy == 0)
        {
            cursorPressCnt_ = 0;
            Coast();
            return;
        }
        cursorPressCnt_++;
        cursor_pos.Add(v);
        if (isEdge)
            pos.Add(v);
        else
        {
            if (touchCursorRevision)
                cursor_pos.Set(pos);
            touchCursorRevision = false;
            pos.Set(cursor_pos);
        }
        flg_disp = true;
    }

    /// <summary>The build cursor is dragged to the edge of the view.</summary>
    /// <returns>The view scrolls with the cursor.</returns>
    static bool AddEdges(ref (bool Up, bool Down, bool Left, bool Right) keys)
    {
        var (screen, view) = (apdat_.frmGame_, GameView.GetInstance());
        if (screen.state_ != GameForm.STATE_BUILD || screen.isBuildTrack_ || !screen.touchBuildDrag_ || !view.CheckFirstTouch(GameView.ID_CAMERA))
            return false;
        var (x, y) = (view.lastTouchX - GameForm.VIEW_X, view.lastTouchY - GameForm.VIEW_Y);
        keys.Up |= y < EdgeSize;
        keys.Right |= x > GameForm.VIEW_W - EdgeSize;
        keys.Down |= y > GameForm.VIEW_H - BottomEdgeSize;
        keys.Left |= x < EdgeSize;
        return keys != default;
    }

    (int X, int Y) GetKeyStep((bool Up, bool Down, bool Left, bool Right) keys)
    {
        var speed = cursorPressCnt_ <= (int)(3 / cursorAccel_) ? 0 : cursorPressCnt_ <= (int)(20 / cursorAccel_) ? 1 : 2;
        var (straight, slanted) = ((int)(cursorAccel_ * KEY_MOVE_TW[speed]), (int)(cursorAccel_ * KEY_MOVE_NW[speed]));
        return keys switch
        {
            { Up: true, Right: true } => (slanted, slanted / 2),
            { Down: true, Right: true } => (slanted, -(slanted / 2)),
            { Up: true, Left: true } => (-slanted, slanted / 2),
            { Down: true, Left: true } => (-slanted, -(slanted / 2)),
            { Up: true } => (0, straight),
            { Down: true } => (0, -straight),
            { Right: true } => (straight, 0),
            { Left: true } => (-straight, 0),
            _ => (0, 0),
        };
    }

    /// <summary>After a flick the map glides on and slows down.</summary>
    void Coast()
    {
        var (speed, rest) = (apdat_.frmGame_.touchCameraSpeed_, apdat_.frmGame_.touchCameraDecimal_);
        if (speed.x_ == 0 && speed.z_ == 0)
            return;
        rest.Add(speed);
        speed.Set(Slow(speed.x_), speed.y_ / 1.75f, Slow(speed.z_));
        var (x, z) = ((int)rest.x_, (int)rest.z_);
        rest.Add(-x, 0, -z);
        cursor_pos.Add(x, -z, 0);
        cursorPressCnt_++;
        pos.Set(cursor_pos);

        static float Slow(float speed) => Math.Abs(speed / 1.75f) < 0.5f ? 0 : speed / 1.75f;
    }
}
