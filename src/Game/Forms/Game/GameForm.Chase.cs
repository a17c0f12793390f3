namespace form;

// The view moves by itself until it has reached somebody or something.
partial class GameForm
{
    // Map pixels in a step, near the goal and far from it, and how near and how far that is.
    const float SlowGlide = 5, FastGlide = 26, NearGoal = 10, FarFromGoal = 150;

    /// <summary>Places in map pixels: the facility that the view moves to, and where a story wants it.</summary>
    public readonly int[] chasePos_ = new int[2], cameraMoveGoalSpos = new int[2];

    /// <summary>The tile that the view moves to.</summary>
    public readonly int[] chaseAddress_ = new int[2];

    void Update_state_chaseChara()
    {
        var camera = apdat_.camera;
        if (camera.cursorChara_ is not { } guest)
        {
            ChangeState(STATE_MAIN);
            return;
        }
        var (x, y) = (guest.screen_pos_[0], guest.screen_pos_[1]);
        (Camera.cursor_pos.x_, Camera.cursor_pos.y_) = (x, y);
        if (Glide(camera, x, y - Camera.LiftInCompetition))
            ChangeState(STATE_MAIN);
        if (IsConfirmed())
        {
            ChangeState(STATE_MAIN);
            Open_charaWindow(guest);
        }
        UserData.drawAbleBtmBarCnt++;
    }

    void Update_state_chaseTenant()
    {
        var camera = apdat_.camera;
        if (state_ == STATE_CHASE_TENANT)
        {
            if (camera.cursorTenant_ is not { } tenant)
            {
                ChangeState(STATE_MAIN);
                return;
            }
            tenant.Get_centerSpos().CopyTo(chasePos_, 0);
        }
        else
        {
            var tile = Map.MAPCHIP_SPOS[chaseAddress_[1]][chaseAddress_[0]];
            (chasePos_[0], chasePos_[1]) = (tile[0] + AppData.STEP_X, tile[1] - AppData.STEP_Y);
        }
        if (Glide(camera, chasePos_[0], chasePos_[1]))
            ChangeState(STATE_MAIN);
    }

    /// <summary>A talk stands in the middle of the view. So many map pixels higher, whoever it is about looks over its edge.</summary>
    internal int AboveTalk => 72 * 100 / scale_;

    /// <summary>The view glides to a guest who is going to speak.</summary>
    internal void ShowSpeaker(Character2 guest)
    {
        (cameraMoveGoalSpos[0], cameraMoveGoalSpos[1]) = (guest.screen_pos_[0], guest.screen_pos_[1] - AboveTalk);
        apdat_.Push(new SubForm(SubForm.TYPE_CAMERAMOVE) { value1_ = SubForm.CameraToPlace });
    }

    /// <summary>Moves the view and the cursor one step to a place in map pixels, more slowly as they come near.</summary>
    /// <returns>True: they are there.</returns>
    internal static bool Glide(Camera camera, float x, float y)
    {
        var (pos, cursor, step) = (Camera.pos, Camera.cursor_pos, camera.v);
        var (dx, dy) = (x - pos.x_, y - pos.y_);
        var distance = MathF.Sqrt(dx * dx + dy * dy);
        var speed = GameUtil.RateConvert(distance, NearGoal, FarFromGoal, SlowGlide, FastGlide, true);
        if (distance < speed)
        {
            (pos.x_, pos.y_, cursor.x_, cursor.y_) = (x, y, x, y);
            return true;
        }
        (step.x_, step.y_) = (dx * speed / distance, dy * speed / distance);
        (pos.x_, pos.y_) = (pos.x_ + step.x_, pos.y_ + step.y_);
        (cursor.x_, cursor.y_) = (cursor.x_ + step.x_, cursor.y_ + step.y_);
        return false;
    }
}
