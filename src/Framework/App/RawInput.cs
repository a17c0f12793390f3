namespace vanto.nexa.ui;

/// <summary>The frame's raw input in a few words: is anything held, how far did the wheel turn.</summary>
public static partial class RawInput
{
    public const int STATE_NONE = 0;
    public const int STATE_DOWN = 1;
    public const int STATE_PRESS = 2;
    public const int STATE_UP = -1;

    /// <summary>What one notch of the wheel counts.</summary>
    public const float WheelNotch = 0.1f;

    /// <summary>Frames for which a turn of the wheel counts as movement: the map zooms on smoothly between two notches.</summary>
    const int WheelMoveFrames = 5;

    static readonly int[] padButtons = [13, 14, 15, 12, 0, 1, 2, 3, 6, 7, 8, 9, 10, 11];
    static readonly int[] padAxes = [16, 17, 20, 21];

    static float wheel_;
    static bool mouseWheelMove_;
    static bool wasComposing;
    static int mouseWheelMoveWait_;

    /// <summary>Any key or mouse button is held.</summary>
    public static bool anyKey { get; set; }
    public static bool anyJoystick { get; set; }
    /// <summary>Set by the key latch when a key counted.</summary>
    public static bool anyKeyboard { get; set; }

    public static bool GetKey(int key) => Machine.Input.IsHeld(key);
    public static bool GetKeyDown(int key) => Machine.Input.WentDown(key);
    public static bool GetKeyUp(int key) => Machine.Input.WentUp(key);

    /// <summary>0.1 for each notch, away from the player positive.</summary>
    public static float GetMouseWheel() => wheel_;
    public static bool IsMouseWheelMove() => mouseWheelMove_;

    /// <summary>Once per frame, before everything else.</summary>
    public static void Update()
    {
        anyKey = Machine.Input.AnyHeld;
        anyKeyboard = false;
        var isComposing = Machine.Input.Composition != "";
        IApplication.ImeComposition = isComposing || wasComposing;
        wasComposing = isComposing;
        wheel_ = Machine.Input.Wheel * WheelNotch;

        if (mouseWheelMoveWait_ > 0 && --mouseWheelMoveWait_ == 0)
            mouseWheelMove_ = false;
        if (wheel_ != 0)
        {
            mouseWheelMove_ = true;
            mouseWheelMoveWait_ = WheelMoveFrames;
        }
        FindDevice(Canvas.GetInstance());
    }

    /// <summary>Notes what the player uses now. The key latch makes it the current device.</summary>
    static void FindDevice(Canvas canvas)
    {
        anyJoystick = Config.JOYSTICK_ENABLE && IsPadUsed(canvas);
        if (anyJoystick)
            canvas.lastInputDeviceWork_ = Canvas.InputDevices.Joystick;

        if (Machine.Input.Touches is not [var finger, ..])
            return;
        if (canvas.CheckInGameView(finger.X, VantoPlugin.GetHeight() - finger.Y))
            canvas.lastInputDeviceWork_ = Canvas.InputDevices.Touch;
        else if (canvas.lastInputDeviceWork_ == Canvas.InputDevices.Unknown)
            canvas.lastInputDeviceWork_ = Canvas.InputDevices.Keyboard;
    }

    static bool IsPadUsed(Canvas canvas)
    {
        foreach (var button in padButtons)
        {
            if (canvas.GetJoystickButton(button, true))
                return true;
        }
        foreach (var axis in padAxes)
        {
            if (canvas.GetJoystickAxis(axis) != 0)
                return true;
        }
        return false;
    }
}
