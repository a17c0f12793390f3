namespace form;

// The player's hand on the map: one finger pans, two zoom, a tap selects. While building, a touch that begins at the build
// cursor drags it. Touches are in logical pixels of the view, the camera in map pixels.
partial class GameForm
{
    /// <summary>Logical pixels that a finger may slip before the map follows.</summary>
    const int Slip = 3;

    /// <summary>Steps of a drag that are remembered.</summary>
    const int DragSteps = 5;

    /// <summary>How fast the view still glides after a flick, in map pixels: x, and z down.</summary>
    public readonly Vector3D touchCameraSpeed_ = new();

    /// <summary>What the glide has not moved yet, because it was less than a pixel.</summary>
    public readonly Vector3D touchCameraDecimal_ = new();

    /// <summary>The last steps of the drag, the newest first.</summary>
    readonly Vector<int[]> touchCameraPoint_ = new();

    /// <summary>What the touch moves: the map, or the build cursor.</summary>
    public bool touchDragCamera_, touchBuildDrag_;

    /// <summary>Nothing sets it. With it, a drag while building would not scroll at the edges.</summary>
    public bool isBuildTrack_;

    /// <summary>Where the touch went down.</summary>
    int buildDownX_, buildDownY_;

    /// <summary>The finger has hardly moved yet.</summary>
    bool buildLock_;

    /// <summary>Pictures since the touch went down.</summary>
    int touchBuildDragFrame_;

    // Where the touch went down in zoomed units, and where the view was then.
    static readonly int[] touch_startDragPos = new int[2], touch_startDragSPosCenter = new int[2];

    // Where the build cursor was touched or tapped: a place in map pixels, and its tile.
    static readonly int[] touch_pos = new int[2], touch_posAddress = new int[2];

    int page_;

    public override int GetTouchValue(int type, int index) => IsPage(type) ? page_ : base.GetTouchValue(type & ValueTypes, index);

    public override void SetTouchValue(int type, int value)
    {
        if (IsPage(type))
            page_ = value;
        else
            base.SetTouchValue(type & ValueTypes, value);
    }

    static bool IsPage(int type) => (type & ValueTypes) == GameView.VALUE_PAGE;

    public override bool OnTouchEvent(TouchEvent e)
    {
        if (e.component.id != GameView.ID_CAMERA)
            return true;
        OnTouchCamera(e.type, 0, e);
        return false;
    }

    /// <param name="v">Not used.</param>
    public void OnTouchCamera(int type, int v, TouchEvent e)
    {
        var camera = apdat_.camera;
        var sx = (int)(Camera.pos.x_ + ToMapPixels(e.x - view_.GetGameWidth() / 2));
        var sy = (int)(Camera.pos.y_ - ToMapPixels(e.y - view_.GetGameHeight() / 2));
        (camera.old_cursorPlayer_, camera.old_cursorTenant_) = (camera.cursorChara_, camera.cursorTenant_);
        switch (type)
        {
            case TouchEvent.TYPE_DOWN:
                TouchMap(camera, e, sx, sy);
                break;
            case TouchEvent.TYPE_UP:
                ReleaseMap(camera, e);
                break;
            case TouchEvent.TYPE_CLICK:
                camera.flg_disp = true;
                // The build cursor comes back from the sky.
                var isAnswered = state_ == STATE_BUILD || Map.Is_inMap(Camera.camera_address[0], Camera.camera_address[1]);
                if (touchCameraPoint_.IsEmpty() && isAnswered && TapMap(camera, sx, sy))
                    canvas_.KeyClick(Canvas.KEY_SELECT);
                break;
            case TouchEvent.TYPE_GRID_DRAG:
                DragMap(camera, e, sx, sy);
                break;
            case TouchEvent.TYPE_PINCH:
                Pinch(e.pinch);
                break;
        }
    }

    void TouchMap(Camera camera, TouchEvent e, int sx, int sy)
    {
        touchCameraPoint_.RemoveAllElements();
        touchCameraSpeed_.Set(0, 0, 0);
        (touchDragCamera_, touchBuildDrag_, isBuildTrack_, buildLock_) = (true, false, false, true);
        (buildDownX_, buildDownY_, touchBuildDragFrame_) = (e.x, e.y, 0);
        (touch_startDragPos[0], touch_startDragPos[1]) = (ToMapPixels(e.x), ToMapPixels(e.y - VIEW_Y));
        (touch_startDragSPosCenter[0], touch_startDragSPosCenter[1]) = ((int)Camera.pos.x_, (int)Camera.pos.y_);
        if (state_ == STATE_BUILD)
            TouchBuildCursor(sx, sy);
        else if (state_ == STATE_MAIN)
            TouchObject(camera, sx, sy);
        camera.flg_disp = false;
    }

    void TouchBuildCursor(int sx, int sy)
    {
        if (!IsAtBuildCursor(sx, sy))
            return;
        (touchDragCamera_, touchBuildDrag_) = (false, true);
        if (TenantData.tenantBuildMode is not (TenantData.TBMODE_B_ROAD1 or TenantData.TBMODE_M_TENANT1 or TenantData.TBMODE_B_PIN1))
            return;
        // The press chooses the first place, the drag the second. A step in the list keeps the release from counting as a tap.
        canvas_.KeyClick(Canvas.KEY_SELECT);
        RememberStep(0, 0);
    }

    static bool IsAtBuildCursor(int sx, int sy)
    {
        (touch_pos[0], touch_pos[1]) = (sx, sy);
        Camera.ConvertScreenToAddress(touch_pos, touch_posAddress);
        var cursor = Camera.camera_address;
        if (TenantData.tenantBuildMode is TenantData.TBMODE_D_TENANT or TenantData.TBMODE_M_TENANT1
            && Camera.FindTileInSight(sx, sy, static tile => tile.Is_obstacleObj()) is { } seen)
        {
            // Whoever taps a roof means that house, and not what it hides.
            var place = Map.MAPCHIP_SPOS[seen.address_[1]][seen.address_[0]];
            (touch_pos[0], touch_pos[1]) = (place[0] + AppData.STEP_X, place[1] - AppData.STEP_Y);
            seen.address_.CopyTo(touch_posAddress, 0);
            if (seen.tenant_ != null && seen.tenant_ == apdat_.map_.Get_mapchip(cursor[0], cursor[1])?.tenant_)
                return true;
        }
        return touch_posAddress.AsSpan().SequenceEqual(cursor);
    }

    void TouchObject(Camera camera, int sx, int sy)
    {
        Set_cursorPosition(sx, sy);
        Camera.touchCursorRevision = true;
        camera.subTenant_touchOk_ = false;
        Select(camera, sx, sy);
        GameCursor.Down();
        StopChasingAnother(camera);
        if (camera.cursorChara_ != null)
            view_.AddEffect(TouchEffect.ID_HUMAN, 0, 0, -1, null).arg_ = camera.cursorChara_;
        camera.subTenant_touchOk_ = camera.old_cursorTenant_ != null && camera.cursorTenant_ != null
            && camera.old_cursorTenant_.Get_objId() == camera.cursorTenant_.Get_objId();
    }

    /// <summary>Selects what lies under the finger.</summary>
    static void Select(Camera camera, int sx, int sy)
    {
        (camera.cursorChara_, camera.cursorTenant_) = (null, null);
        // A finger selects even while the key cursor is hidden.
        var hidden = camera.cursorCnt_;
        camera.cursorCnt_ = 0;
        camera.Collision(sx, sy);
        camera.cursorCnt_ = hidden;
    }

    static void StopChasingAnother(Camera camera)
    {
        if (camera.old_cursorPlayer_ != null && camera.cursorChara_ != null && camera.old_cursorPlayer_ != camera.cursorChara_)
            camera.ChangeState(Camera.STATE_NORMAL);
    }

    void ReleaseMap(Camera camera, TouchEvent e)
    {
        camera.flg_disp = true;
        if (touchCameraPoint_.IsEmpty())
            camera.cursorCnt_ = 0;
        else if (touchDragCamera_)
        {
            var last = touchCameraPoint_.Get(0);
            touchCameraSpeed_.Set(ToMapPixels(e.dx) - last[0], 0, ToMapPixels(e.dy) - last[1]);
            touchCameraDecimal_.Set(0, 0, 0);
        }
    }

    /// <returns>True: the tap confirms what it hit.</returns>
    bool TapMap(Camera camera, int sx, int sy)
    {
        if (state_ == STATE_BUILD)
            return TapBuildCursor(camera, sx, sy);
        Select(camera, sx, sy);
        GameCursor.Click();
        var (guest, tenant) = (camera.cursorChara_, camera.cursorTenant_);
        StopChasingAnother(camera);
        switch (state_)
        {
            case STATE_MAIN when tenant == null:
                return guest != null || ExtendData.Get_extendData(Camera.camera_address) != null || IsMoorForLater(Camera.camera_address);
            case STATE_MAIN:
                // The first tap only selects, but for what has something to say at once.
                return tenant.Is_lvUpOk() || tenant.Get_tenantData().Is_data_singBoard() || camera.subTenant_touchOk_;
            case STATE_CHASE_CHARA when camera.old_cursorPlayer_ != null && guest != null:
                return camera.old_cursorPlayer_ == guest;
            default:
                return guest != null || tenant != null;
        }
    }

    /// <summary>A tap beside the build cursor only brings it there, whatever the mouse has selected before.</summary>
    static bool TapBuildCursor(Camera camera, int sx, int sy)
    {
        (camera.cursorChara_, camera.cursorTenant_) = (null, null);
        if (IsAtBuildCursor(sx, sy))
            return true;
        camera.ChangeState(Camera.STATE_MOVE);
        touch_pos.CopyTo(Camera.camera_gopos, 0);
        return false;
    }

    void DragMap(Camera camera, TouchEvent e, int sx, int sy)
    {
        GameCursor.Reset();
        if (buildLock_ && Math.Abs(e.x - buildDownX_) <= Slip && Math.Abs(e.y - buildDownY_) <= Slip)
            return;
        buildLock_ = false;
        if (touchDragCamera_)
        {
            var (x, y) = (ToMapPixels(e.x), ToMapPixels(e.y - VIEW_Y));
            Set_cameraPosition(touch_startDragSPosCenter[0] + touch_startDragPos[0] - x, touch_startDragSPosCenter[1] + y - touch_startDragPos[1]);
        }
        else if (touchBuildDrag_)
        {
            Set_cursorPosition(sx, sy);
            Camera.touchCursorRevision = true;
        }
        RememberStep(ToMapPixels(e.dx), ToMapPixels(e.dy));
        camera.flg_disp = false;
    }

    void RememberStep(int dx, int dy)
    {
        var steps = touchCameraPoint_;
        var step = steps.Size() < DragSteps ? new int[2] : steps.LastElement();
        if (steps.Size() == DragSteps)
            steps.RemoveElementAt(DragSteps - 1);
        (step[0], step[1]) = (dx, dy);
        steps.InsertElementAt(step, 0);
    }

    /// <summary>Moves the cursor, in map pixels. The view stays.</summary>
    public void Set_cursorPosition(int x, int y)
    {
        (Camera.cursor_pos.x_, Camera.cursor_pos.y_) = (x, y);
        apdat_.camera.SetCameraRect();
    }

    /// <summary>Moves the view and the cursor, in map pixels.</summary>
    public void Set_cameraPosition(int x, int y)
    {
        (Camera.cursor_pos.x_, Camera.cursor_pos.y_) = (x, y);
        Camera.pos.Set(Camera.cursor_pos);
        apdat_.camera.SetCameraRect();
    }
}
