/*
 * Turns the raw state of the pad into hold counts and one-frame down and up flags, and translates
 * these into keyboard rows, physical key events and a stick vector. updateJoystickStateBegin
 * samples the buttons, and updateJoystickStateEnded clears the flags once they have been used, so
 * the readers belong between the two. ReadJoystick has to run before IsRowPressedByJoystick and
 * UpdateJoystickPointer, which work on the stick and button values it stores. Forms ask through
 * the GetJoystick queries, most of which also respect the input guards, while the translating
 * methods read the arrays directly.
 */
namespace vanto.nexa.ui;

// Game pad: what each button does in this frame, and which keys it presses. All of it rests while JOYSTICK_ENABLE is off.
partial class Canvas
{
    public const int JOYSTICK_INDEX_A = 0;
    public const int JOYSTICK_INDEX_B = 1;
    public const int JOYSTICK_INDEX_X = 2;
    public const int JOYSTICK_INDEX_Y = 3;
    public const int JOYSTICK_INDEX_StickL = 4;
    public const int JOYSTICK_INDEX_StickR = 5;
    public const int JOYSTICK_INDEX_L = 6;
    public const int JOYSTICK_INDEX_R = 7;
    public const int JOYSTICK_INDEX_ZL = 8;
    public const int JOYSTICK_INDEX_ZR = 9;
    public const int JOYSTICK_INDEX_Plus = 10;
    public const int JOYSTICK_INDEX_Minus = 11;
    public const int JOYSTICK_INDEX_Left = 12;
    public const int JOYSTICK_INDEX_Up = 13;
    public const int JOYSTICK_INDEX_Right = 14;
    public const int JOYSTICK_INDEX_Down = 15;
    /// <summary>
    /// This number and the next also serve as axis numbers: ReadJoystick takes the stick's x from
    /// 16 and its y from 17. Renumbering them would break that reading.
    /// </summary>
    public const int JOYSTICK_INDEX_StickLLeft = 16;
    public const int JOYSTICK_INDEX_StickLUp = 17;
    public const int JOYSTICK_INDEX_StickLRight = 18;
    public const int JOYSTICK_INDEX_StickLDown = 19;
    public const int JOYSTICK_INDEX_StickRLeft = 20;
    public const int JOYSTICK_INDEX_StickRUp = 21;
    public const int JOYSTICK_INDEX_StickRRight = 22;
    public const int JOYSTICK_INDEX_StickRDown = 23;

    /// <summary>Buttons that have a state. The numbers above it only name pictures.</summary>
    public const int JOYSTICK_INDEX_MAX = 24;
    /// <summary>
    /// These have no entry in the state arrays. The queries take the index modulo 24, so 28 would
    /// read the state of button 4.
    /// </summary>
    public const int JOYSTICK_INDEX_LeftSL = 24;
    public const int JOYSTICK_INDEX_LeftSR = 25;
    public const int JOYSTICK_INDEX_RightSL = 26;
    public const int JOYSTICK_INDEX_RightSR = 27;
    public const int JOYSTICK_INDEX_Dpad = 28;
    public const int JOYSTICK_INDEX_Lanalog = 29;
    public const int JOYSTICK_INDEX_Ranalog = 30;
    public const int JOYSTICK_INDEX_Home = 31;

    /// <summary>A trigger or a direction counts as pressed beyond this.</summary>
    const float AxisPressed = 0.5f;

    /// <summary>
    /// Each row starts with the logical key and the button index. GetJoystickIndex takes the first
    /// row that fits, so the order decides when a key contains several buttons.
    /// </summary>
    static readonly int[][] KEY_TO_JOYSTICK =
    [
        [KEY_A, JOYSTICK_INDEX_A, 0],
        [KEY_B, JOYSTICK_INDEX_B, 0],
        [KEY_X, JOYSTICK_INDEX_X, 0],
        [KEY_Y, JOYSTICK_INDEX_Y, 0],
        [KEY_L, JOYSTICK_INDEX_L, 0],
        [KEY_R, JOYSTICK_INDEX_R, 0],
        [KEY_ZL, JOYSTICK_INDEX_ZL, 0],
        [KEY_ZR, JOYSTICK_INDEX_ZR, 0],
        [KEY_PLUS, JOYSTICK_INDEX_Plus, 0],
        [KEY_MINUS, JOYSTICK_INDEX_Minus, 0],
        [KEY_LEFT, JOYSTICK_INDEX_Left, 0],
        [KEY_UP, JOYSTICK_INDEX_Up, 0],
        [KEY_RIGHT, JOYSTICK_INDEX_Right, 0],
        [KEY_DOWN, JOYSTICK_INDEX_Down, 0],
        [KEY_LSTICK_LEFT, JOYSTICK_INDEX_StickLLeft, 0],
        [KEY_LSTICK_UP, JOYSTICK_INDEX_StickLUp, 0],
        [KEY_LSTICK_RIGHT, JOYSTICK_INDEX_StickLRight, 0],
        [KEY_LSTICK_DOWN, JOYSTICK_INDEX_StickLDown, 0],
        [KEY_RSTICK_LEFT, JOYSTICK_INDEX_StickRLeft, 0],
        [KEY_RSTICK_UP, JOYSTICK_INDEX_StickRUp, 0],
        [KEY_RSTICK_RIGHT, JOYSTICK_INDEX_StickRRight, 0],
        [KEY_RSTICK_DOWN, JOYSTICK_INDEX_StickRDown, 0],
    ];

    /// <summary>Frames for which each button has been held.</summary>
    public readonly int[] joystickPress = new int[JOYSTICK_INDEX_MAX];

    /// <summary>The button went down, or repeats.</summary>
    public readonly bool[] joystickDown = new bool[JOYSTICK_INDEX_MAX];
    public readonly bool[] joystickUp = new bool[JOYSTICK_INDEX_MAX];
    /// <summary>
    /// Set as soon as a button is found held; InitJoystick clears it.
    /// </summary>
    bool hasJoystick_;

    /// <summary>The queries that forms use answer no.</summary>
    public bool InvalidJoystick { get; set; }

    /// <summary>B confirms and A cancels.</summary>
    bool joystickKeyReverse_;

    /// <summary>Left stick: x, y and length.</summary>
    float[] joystickPointer_ = new float[3];
    /// <summary>
    /// Compared with the length of the stick vector, so the rest zone is a circle and not a limit
    /// for each axis.
    /// </summary>
    float joystickPointerAsobi_ = 0.1f;

    /// <summary>Physical keys that the triggers press; 0 = none.</summary>
    public int assignedKeyCodeZL_ = Key.Keypad0, assignedKeyCodeZR_ = Key.Keypad0 + 4;

    /// <summary>The form on which X and Y went down: only that one gets their release.</summary>
    FormBase pressedXButtonForm_, pressedYButtonForm_;

    // Of this latch: left stick, and the buttons that confirm and cancel on the top form (-1 = none).
    float stickX, stickY;
    int okButton, cancelButton;

    /// <summary>
    /// The hint list exists only on a console or with joystick emulation. Elsewhere it is null, and
    /// that switches off every method that works on hints.
    /// </summary>
    void InitJoystick()
    {
        joystickPointerAsobi_ = 0.1f;
        joystickPointer_ = new float[3];
        joystickButtonDraw_ = Config.IsConsole() || Language.IsJoystickEmulation() ? [] : null;
        joystickKeyReverse_ = false;
        joystickButtonType_ = JOYSTICK_BUTTON_SWITCH;
        hasJoystick_ = false;
    }

    /// <summary>
    /// Drops the hold counts without reporting a release. A button that is still held counts as
    /// newly pressed at the next sampling.
    /// </summary>
    void resetJoystickState()
    {
        Array.Clear(joystickPress);
        updateJoystickStateEnded();
    }

    /// <summary>
    /// Has to run between two samplings: joystickDown is only ever switched on while sampling, so
    /// without this a press would stay visible after its frame.
    /// </summary>
    public void updateJoystickStateEnded()
    {
        Array.Clear(joystickDown);
        Array.Clear(joystickUp);
    }

    public void updateJoystickStateBegin()
    {
        for (var i = 0; i < JOYSTICK_INDEX_MAX; i++)
        {
            if (GetJoystickButton(i, false) || Config.USE_FORMEDITOR && IsTriggerKeyHeld(i))
                HoldJoystickButton(i);
            else
            {
                // The old count must be read before it is cleared, as it alone tells a release
                // from a button that was already up. The flag therefore lasts for one sampling.
                joystickUp[i] = joystickPress[i] > 0;
                joystickPress[i] = 0;
            }
        }
    }

    /// <summary>
    /// With the form editor enabled, the keyboard keys c and z stand in for the right and left
    /// trigger.
    /// </summary>
    static bool IsTriggerKeyHeld(int index) =>
        index == JOYSTICK_INDEX_ZR && RawInput.GetKey('c') || index == JOYSTICK_INDEX_ZL && RawInput.GetKey('z');

    void HoldJoystickButton(int index)
    {
        // The count before this frame: 0 marks a new press. With the default interval of 10, the
        // down flag is set in the first frame and then in every frame from the eleventh on.
        var held = joystickPress[index]++;
        joystickDown[index] |= held == 0 || held >= defaultKeyRepeatInterval_;
        hasJoystick_ = true;
        // The form is noted only at the start of a press. Later frames must not replace it, or a
        // form that opened meanwhile would receive the release.
        if (held > 0)
            return;
        if (index == JOYSTICK_INDEX_Y)
            pressedYButtonForm_ = FormManagerBase.GetInstance()?.GetTopForm();
        else if (index == JOYSTICK_INDEX_X)
            pressedXButtonForm_ = FormManagerBase.GetInstance()?.GetTopForm();
    }

    /// <summary>The button as it is now, whatever guards there are.</summary>
    public bool GetJoystickButton(int index, bool ignoreKeyCode)
    {
        var code = index switch
        {
            JOYSTICK_INDEX_A => Key.PadA,
            JOYSTICK_INDEX_B => Key.PadB,
            JOYSTICK_INDEX_X => Key.PadX,
            JOYSTICK_INDEX_Y => Key.PadY,
            JOYSTICK_INDEX_L => Key.PadL,
            JOYSTICK_INDEX_R => Key.PadR,
            _ => 0,
        };
        if (code != 0)
            return RawInput.GetKey(code);
        // Triggers and the four cross directions are read as axes, and exactly 0.5 does not yet
        // count as pressed. An index outside these and the six buttons above gives false.
        return index is JOYSTICK_INDEX_ZL or JOYSTICK_INDEX_ZR or >= JOYSTICK_INDEX_Left and <= JOYSTICK_INDEX_Down
            && GetJoystickAxis(index) > AxisPressed;
    }

    /// <summary>
    /// Triggers and cross by their button, the left stick as 16 (right is positive) and 17 (down is positive), the right
    /// one as 20 and 21.
    /// </summary>
    public float GetJoystickAxis(int index) => Machine.Input.GetPadAxis(index);

    /// <summary>
    /// Gives the button for a logical key, or -1 if the key has no game pad flag or fits no row.
    /// </summary>
    public int GetJoystickIndex(int key)
    {
        if ((key & KEY_GAMEPAD) == 0)
            return -1;
        foreach (var row in KEY_TO_JOYSTICK)
        {
            // Every bit of the row must be present in the key. For KEY_B (4096 + 2) the row of
            // KEY_A (4096 + 1) leaves bit 1 over and is passed by, and the next row fits.
            if ((row[0] & ~key) == 0)
                return row[1];
        }
        return -1;
    }

    public bool IsJoystickEnable() => Config.JOYSTICK_ENABLE;
    /// <summary>
    /// Asking has a side effect, since both guard checks also drop guards that have run out.
    /// </summary>
    bool CanAskJoystick => Config.JOYSTICK_ENABLE && !InvalidJoystick && !CheckInputGuard() && !CheckJoystickGuard();

    /// <summary>
    /// The index must not be negative, because -1 % 24 is still -1 and lies outside the array.
    /// Callers that start from a logical key have to sort out -1 first.
    /// </summary>
    public bool GetJoystickPress(int index) => CanAskJoystick && joystickPress[index % JOYSTICK_INDEX_MAX] > 0;
    /// <summary>
    /// Leaves the guards and InvalidJoystick aside, so the count stays readable while the other
    /// queries answer no.
    /// </summary>
    public int GetJoystickPressCount(int index) => Config.JOYSTICK_ENABLE ? joystickPress[index % JOYSTICK_INDEX_MAX] : 0;
    public bool GetJoystickDown(int index) => CanAskJoystick && joystickDown[index % JOYSTICK_INDEX_MAX];
    public bool GetJoystickUp(int index) => CanAskJoystick && joystickUp[index % JOYSTICK_INDEX_MAX];

    /// <summary>
    /// Stays true in every frame from the given count on, and does not fire just once. With frames
    /// at 0 it is true even for a button that is up.
    /// </summary>
    public bool GetJoystickHoldDown(int index, int frames)
    {
        if (!CanAskJoystick)
            return false;
        var count = joystickPress[index % JOYSTICK_INDEX_MAX];
        if (Config.PRINT && count >= 1)
            Log.Info($"GetJoystickHoldDown({index})    {count}/{frames}", null);
        return count >= frames;
    }

    /// <param name="asobi">Takes half of the way as rest position.</param>
    public float GetJoystickAnalog(int index, bool asobi)
    {
        var value = Config.JOYSTICK_ENABLE ? GetJoystickAxis(index) : 0;
        // With asobi a deflection of 0.3 becomes 0, while 0.5 and more passes unchanged and is not
        // rescaled.
        return asobi && Math.Abs(value) < AxisPressed ? 0 : value;
    }

    public bool GetJoystickAnalogPress(int index, bool asobi) => CanAskJoystick && GetJoystickAnalog(index, asobi) != 0;

    /// <returns>x, y and length of the left stick, or null while it rests.</returns>
    public float[] GetJoystickPointer(bool enableAsobi) =>
        enableAsobi && joystickPointer_[2] < joystickPointerAsobi_ ? null : joystickPointer_;

    public void SetJoystickAsobi(float asobi) => joystickPointerAsobi_ = asobi;
    public void SetJoystickKeyReverse(bool reverse) => joystickKeyReverse_ = reverse;
    public int GetJoystickKeyOK() => joystickKeyReverse_ ? JOYSTICK_INDEX_B : JOYSTICK_INDEX_A;
    public int GetJoystickKeyCancel() => joystickKeyReverse_ ? JOYSTICK_INDEX_A : JOYSTICK_INDEX_B;
    /// <summary>
    /// Rebinds both triggers at once; a code of 0 leaves a trigger without a key.
    /// </summary>
    public void SetJoystickKeyCode(int zl, int zr) => (assignedKeyCodeZL_, assignedKeyCodeZR_) = (zl, zr);

    public int GetJoystick2Keycode(int index) => index switch
    {
        JOYSTICK_INDEX_ZL => assignedKeyCodeZL_,
        JOYSTICK_INDEX_ZR => assignedKeyCodeZR_,
        _ => 0,
    };

    /// <summary>
    /// Takes the values that the row and pointer methods share. Without a top form the comparisons
    /// fail and both buttons become -1.
    /// </summary>
    void ReadJoystick(FormBase top)
    {
        stickX = GetJoystickAxis(JOYSTICK_INDEX_StickLLeft);
        stickY = GetJoystickAxis(JOYSTICK_INDEX_StickLUp);
        okButton = top?.JoystickAKeycode == Key.KeypadEnter ? JOYSTICK_INDEX_A : -1;
        cancelButton = top?.JoystickBKeycode == Key.Backspace ? JOYSTICK_INDEX_B : -1;
        // Swapping the finished values moves a missing role along: if only A is bound, to Enter,
        // then A cancels and nothing confirms.
        if (joystickKeyReverse_)
            (okButton, cancelButton) = (cancelButton, okButton);
    }

    /// <summary>The game pad presses the keyboard row that reports this code.</summary>
    bool IsRowPressedByJoystick(int code)
    {
        var top = FormManagerBase.GetInstance()?.GetTopForm();
        switch (code)
        {
            case Key.Backspace:
                // Buttons act on release, so the flag is true for one frame only. The cases in
                // this switch also work while the controller moves a cursor.
                return cancelButton != -1 && joystickUp[cancelButton];
            case 'm':
                // X must be released on the form where it was pressed; otherwise a press that
                // changed the form would also open something on the next one.
                return !IsRemocon() && joystickUp[JOYSTICK_INDEX_X] && top != null && top == pressedXButtonForm_ && top.JoystickXKeycode == 'm';
            case Key.F11:
                return joystickUp[JOYSTICK_INDEX_ZL];
            case Key.F12:
                return joystickUp[JOYSTICK_INDEX_ZR];
            case Key.RightShift:
                return joystickUp[JOYSTICK_INDEX_R];
            case Key.LeftShift:
                return joystickUp[JOYSTICK_INDEX_L];
        }
        // Enter and the arrows come from the pad only in joystick mode. Arrows follow the held
        // state of stick or cross, so they last as long as the deflection, while Enter needs a
        // release.
        return IsJoystick() && code switch
        {
            Key.KeypadEnter => okButton != -1 && joystickUp[okButton]
                || joystickUp[JOYSTICK_INDEX_Y] && top != null && top == pressedYButtonForm_ && top.JoystickYKeycode == Key.KeypadEnter,
            Key.Up => stickY < -AxisPressed || joystickPress[JOYSTICK_INDEX_Up] > 0,
            Key.Down => stickY > AxisPressed || joystickPress[JOYSTICK_INDEX_Down] > 0,
            Key.Right => stickX > AxisPressed || joystickPress[JOYSTICK_INDEX_Right] > 0,
            Key.Left => stickX < -AxisPressed || joystickPress[JOYSTICK_INDEX_Left] > 0,
            _ => false,
        };
    }

    void UpdateJoystickPointer()
    {
        if (!Config.JOYSTICK_ENABLE)
            return;
        if (Config.NEXA_EDITOR && Machine.Input.WentUp(Key.F6))
            ChangeJoystickButtonType();
        // The third value is the length: a stick at (0.6, 0.8) gives 1. In cursor mode the vector
        // keeps the zeros that SelectController wrote.
        if (IsJoystick())
            (joystickPointer_[0], joystickPointer_[1], joystickPointer_[2]) = (stickX, stickY, MathF.Sqrt(stickX * stickX + stickY * stickY));
        if (joystickUp[JOYSTICK_INDEX_Minus])
            ToggleDebug();
    }

    void ToggleDebug()
    {
        // Switching is possible only if the program started in debug mode. The frame rate display
        // follows the new setting.
        if (BOOT_FIRST_DEBUG)
        {
            Config.DEBUG = !Config.DEBUG;
            Config.SHOW_FPS = Config.DEBUG;
        }
        // Tested after the switch, so faded hints come back when debugging is turned on and not
        // when it is turned off.
        if (Config.DEBUG)
            RaiseJoystickButtonDraw();
    }

    /// <summary>Presses the physical keys that the triggers are bound to.</summary>
    void PressJoystickKeys()
    {
        // While this is set, the key methods mark their input as physical. It has to be cleared at
        // the end, or keys pressed by code later would carry the same mark.
        beginPhysicalInput_ = true;
        for (var i = 0; i < JOYSTICK_INDEX_MAX; i++)
        {
            var code = GetJoystick2Keycode(i);
            // The down flag also repeats, so a held trigger sends further key-down events after
            // the repeat interval.
            if (code != 0 && joystickDown[i])
                OnKeyDown(code, new KeyEvent(KeyEvent.ACTION_DOWN, code), DecideKeyState_keypads);
            if (!joystickUp[i])
                continue;
            if (code != 0)
                OnKeyUp(code, new KeyEvent(KeyEvent.ACTION_UP, code), DecideKeyState_keypads);
            // Done for every released button, with or without a bound key, so that each use wears
            // out its hint.
            FadeJoystickButton(i);
        }
        beginPhysicalInput_ = false;
    }
}
