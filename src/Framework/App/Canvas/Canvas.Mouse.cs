namespace vanto.nexa.ui;

// The mouse becomes motion events of one pointer. Wheel and zoom keys move two pointers apart: the game knows pinches only.
partial class Canvas
{
    /// <summary>Milliseconds after the last notch at which the two fingers lift.</summary>
    const int PinchEnd = 500;

    /// <summary>0 while a mouse button holds a pointer down, else -1.</summary>
    int onMouseButton_ = -1;

    /// <summary>Last and first position of this press, from the lower left corner.</summary>
    readonly float[] onMousePosition_ = new float[2], onMouseBeginPosition_ = new float[2];
    bool onMouseRight_;
    bool onMousePinch_;

    /// <summary>The next latch takes a picture of the screen.</summary>
    bool cpatureStart_;
    float[] onMousePinchPointer_;
    long onMousePinchTime_;

    /// <summary>Where the mouse was last seen, to tell a moved mouse from one that lies on the desk.</summary>
    float hoverX = float.NaN, hoverY = float.NaN;

    // Used for every event: receivers copy it.
    readonly MotionEvent mouseEvent = new(0, [0], new float[2], null, true);
    readonly MotionEvent pinchEvent = new(0, [0, 1], new float[4], null, true);

    /// <summary>1: the wheel acts as arrow keys, 2: it zooms.</summary>
    public int GetMouseWheelMode()
    {
        if (surfaceManager_ is { surfaceList_: [var view, ..] } && view.GetMouseWheelMode() is var mode and (1 or 2))
            return mode;
        return IsWorldView() ? 2 : 1;
    }

    /// <summary>The only open form shows a map of its own.</summary>
    static bool IsWorldView()
    {
        if (FormManagerBase.GetInstance() is not { } manager || manager.GetFormsNum() != 1)
            return false;
        var form = manager.GetForm(0);
        foreach (var offscreen in Offscreen.offscreenList_)
        {
            if (offscreen.GetLayout?.Target == form)
                return true;
        }
        foreach (var component in form.Components)
        {
            if (component.GetType().Name == "WorldComponent")
                return true;
        }
        return false;
    }

    void ZoomByKeys(int wheelMode)
    {
        var zoom = Config.JOYSTICK_ENABLE ? GetJoystickAxis(JOYSTICK_INDEX_StickRUp) : 0;
        if (zoom == 0 && !Config.HasMouse)
            zoom = RawInput.GetMouseWheel() * -10;
        if (!IsGuiOpen)
        {
            // Keys report what they type without Shift, and the key of the plus sign types one of these.
            if (RawInput.GetKey('+') || RawInput.GetKey(Key.KeypadPlus) || zoom == 0 && (RawInput.GetKey('=') || RawInput.GetKey('^')))
                zoom = -1;
            if (RawInput.GetKey('-') || RawInput.GetKey(Key.KeypadMinus))
                zoom = 1;
        }
        if (wheelMode != 2 || Math.Abs(zoom) < 0.5f)
        {
            EndOldPinch();
            return;
        }
        var (width, height) = (VantoPlugin.GetWidth(), VantoPlugin.GetHeight());
        var way = zoom * -20 * width / 1920;
        if (!onMousePinch_)
        {
            var distance = width * 500 / 1920;
            BeginPinch(way < 0 ? width / 2 - distance : width / 2, width / 2 + distance, height / 2);
        }
        MovePinch(way);
    }

    void BeginPinch(float x0, float x1, float y)
    {
        onMousePinch_ = true;
        onMousePinchPointer_ = [x0, y, x1, y];
        SendMouse(MotionEvent.ACTION_DOWN, x0, y, false);
        SendPinch(MotionEvent.ACTION_POINTER_2_DOWN);
    }

    void MovePinch(float way)
    {
        onMousePinchPointer_[2] = Math.Max(onMousePinchPointer_[2] + way, onMousePinchPointer_[0]);
        SendPinch(MotionEvent.ACTION_MOVE);
        onMousePinchTime_ = JSystem.CurrentTimeMillis();
    }

    void EndOldPinch()
    {
        if (!onMousePinch_ || JSystem.CurrentTimeMillis() - onMousePinchTime_ < PinchEnd)
            return;
        SendPinch(MotionEvent.ACTION_POINTER_2_UP);
        onMousePinch_ = false;
    }

    void SendPinch(int action)
    {
        pinchEvent.action = action;
        onMousePinchPointer_.CopyTo(pinchEvent.pointerPos, 0);
        OnTouchEvent(pinchEvent);
    }

    void SendMouse(int action, float x, float y, bool isRight)
    {
        mouseEvent.action = action;
        mouseEvent.isRightClick = isRight;
        (mouseEvent.pointerPos[0], mouseEvent.pointerPos[1]) = (x, y);
        OnTouchEvent(mouseEvent);
    }

    void UpdateMouse(int wheelMode)
    {
        // While the text panel is open, a click is for the panel and must not reach the list below it.
        if (!Config.HasMouse || IsGuiOpen)
            return;
        var input = Machine.Input;
        var (left, right) = (input.IsButtonHeld(0), input.IsButtonHeld(1));
        var (x, y, wheel) = (input.MouseX, input.MouseY, RawInput.GetMouseWheel());
        if (GetReplayedMouse() is { } record)
        {
            (left, right) = (record.button_[0], record.button_[1]);
            (x, y, wheel) = (record.position_[0], record.position_[1], record.wheel_);
            isReplayInput_ = left || right;
        }
        if (wheelMode != 2)
            wheel = 0;
        var screenY = VantoPlugin.GetHeight() - y;

        UpdateHover(x, screenY);
        if (left || right)
        {
            if (CheckInGameView(x, screenY))
                lastInputDeviceWork_ = InputDevices.Mouse;
            else if (lastInputDeviceWork_ == InputDevices.Unknown)
                lastInputDeviceWork_ = InputDevices.Keyboard;
        }
        var isRight = right && surfaceManager_ != null && surfaceManager_.CheckTouchRightComponent((int)x, (int)screenY);
        if (onMousePinch_ && (left || right))
        {
            onMousePinch_ = false;
            if (surfaceManager_ != null)
            {
                foreach (var surface in surfaceManager_.surfaceList_)
                    surface.ResetTouchPoints();
            }
        }

        if (left || isRight)
            HoldMouse(x, y, screenY, isRight);
        else if (onMouseButton_ != -1)
        {
            (onMousePosition_[0], onMousePosition_[1]) = (x, y);
            onMouseButton_ = -1;
            SendMouse(MotionEvent.ACTION_UP, x, screenY, false);
        }

        if (Config.JOYSTICK_ENABLE && right != onMouseRight_)
        {
            if (right)
                OnKeyDown(Key.Keypad0 + 4, new KeyEvent(KeyEvent.ACTION_DOWN, Key.Keypad0 + 4), null);
            else
                OnKeyUp(Key.Keypad0 + 4, new KeyEvent(KeyEvent.ACTION_UP, Key.Keypad0 + 4), null);
        }
        onMouseRight_ = right;
        if (!right && onMouseButton_ == -1)
            ZoomByWheel(wheel);
    }

    /// <summary>Takes the picture that was asked for, and plays or records the mouse where a developer wants it.</summary>
    /// <returns>Null: the mouse of this frame is the real one.</returns>
    ActionReplay.Record GetReplayedMouse()
    {
        if (!cpatureStart_ && !Config.NEXA_EDITOR)
            return null;
        var manager = FormManagerBase.GetInstance();
        var capture = cpatureStart_ && !manager.IsCapturing();
        if (cpatureStart_)
            manager.SetPause(false);
        cpatureStart_ = false;

        ActionReplay.Record record = null;
        if (Config.NEXA_EDITOR && !manager.IsCapturing())
        {
            if (ActionReplay.IsRecording() && !manager.IsPause())
                ActionReplay.Push(capture);
            if (ActionReplay.IsFinished())
                IApplication.GetCurrentApp().Terminate();
            record = ActionReplay.Pop();
            if (record != null && ActionReplay.IsCaptureEnable())
                capture = record.capture_;
        }
        if (capture)
            manager.Capture(surfaceManager_.surfaceList_[0], null, null, false, true);
        return record;
    }

    /// <summary>Only a mouse that moves becomes the device: one that lies still must not hide the key cursor.</summary>
    void UpdateHover(float x, float screenY)
    {
        if (Math.Abs(x - hoverX) < 1 && Math.Abs(screenY - hoverY) < 1)
            return;
        var isFirst = float.IsNaN(hoverX);
        (hoverX, hoverY) = (x, screenY);
        if (isFirst)
            return;
        var isInView = CheckInGameView(x, screenY);
        if (isInView)
            lastInputDeviceWork_ = InputDevices.Mouse;
        IApplication.SetMouseCursor(isInView ? new Point((int)x, (int)screenY, 0) : Point.Null);
    }

    void HoldMouse(float x, float y, float screenY, bool isRight)
    {
        onMousePinch_ = false;
        if (onMouseButton_ == -1)
        {
            onMouseButton_ = 0;
            (onMouseBeginPosition_[0], onMouseBeginPosition_[1]) = (x, y);
            AddTouchEffect(x, screenY);
            SendMouse(MotionEvent.ACTION_DOWN, x, screenY, isRight);
        }
        else
        {
            var (dx, dy) = (x - onMousePosition_[0], y - onMousePosition_[1]);
            if (dx * dx + dy * dy < 1)
                return;
            SendMouse(MotionEvent.ACTION_MOVE, x, screenY, isRight);
        }
        (onMousePosition_[0], onMousePosition_[1]) = (x, y);
    }

    void ZoomByWheel(float wheel)
    {
        if (wheel == 0)
        {
            EndOldPinch();
            return;
        }
        if (!onMousePinch_)
        {
            var width = VantoPlugin.GetWidth();
            var x0 = (width - IApplication.GetCurrentApp().GetWidth()) / 2;
            BeginPinch(x0, x0 + 500 >= width - 200 ? width - 201 : x0 + 500, VantoPlugin.GetHeight() / 2);
        }
        MovePinch(wheel * 200);
    }

    public void CaptureStart() => cpatureStart_ = true;

    /// <summary>A dialog took the mouse while a button was held: the press ends without a click.</summary>
    public void CancelMouse()
    {
        if (onMouseButton_ == -1)
            return;
        onMouseButton_ = -1;
        SendMouse(MotionEvent.ACTION_CANCEL, onMousePosition_[0], VantoPlugin.GetHeight() - onMousePosition_[1], false);
    }
}
