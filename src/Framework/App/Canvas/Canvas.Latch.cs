/*
 * Turns held keys, wheel notches, editor pad and game pad buttons into press and release events,
 * and those into bits of logical keys on a keypad. DecideKeyState hands over to Latch, which asks
 * IsRowPressed about each table row; UpdateRow compares the answer with onValidKeys_ and calls
 * OnKeyDown or OnKeyUp when it changed. These map the code with GetKeyID and set or clear a bit in
 * keyStateWork_, before Latch calls the keypad's own DecideKeyState. InitPhysicalKeys has to build
 * the table before the first latch.
 */
namespace vanto.nexa.ui;

// Physical keys are polled once a frame, just before the top form's update. A row of the table is one key, however many
// keys of the keyboard press it.
partial class Canvas
{
    /// <summary>Key codes of each row; the first one is the code that the row reports.</summary>
    static int[][] VALID_KEYS;
    /// <summary>
    /// Row by row, whether the key was held at the last latch; it has to stay as long as
    /// VALID_KEYS.
    /// </summary>
    static bool[] onValidKeys_;

    /// <summary>Who gets the keys of this latch.</summary>
    static readonly List<Keypad> DecideKeyState_keypads = [];

    /// <summary>Logical keys that the keyboard may not press.</summary>
    int disableKeyBits_;
    /// <summary>
    /// Grows by one per held row and latch, so only zero or not zero means anything. Rows held by
    /// the game pad alone do not add to it.
    /// </summary>
    int pressKeyboardCount_;

    /// <summary>A key that confirms was pressed: there is a real keyboard.</summary>
    bool hasKeyboard_;

    /// <summary>The wheel scrolls sideways as long as this form is on top.</summary>
    FormBase verticalWheelScrollDialog_;
    bool verticalWheelScrollLock_;

    readonly EditorPad editorPad_ = new();

    /// <summary>The digit 4 counts as held.</summary>
    public bool joystickSkip_;

    // While pictures are marked with Shift held, the Control keys press the first two soft keys.
    static bool IsControlSoftKey => !Config.JOYSTICK_ENABLE && IApplication.IsPaintModeEnable() && IApplication.IsMetaKeyEnable();
    static bool IsShiftSoftKey => Config.JOYSTICK_ENABLE || IApplication.IsMetaKeyEnable();

    /// <summary>
    /// The soft key rows are chosen once, here, while GetKeyID asks the same conditions at every
    /// key, so the table follows a change of mode only when this runs again. A new run also forgets
    /// which rows were held: a key still down is then reported as a new press.
    /// </summary>
    static void InitPhysicalKeys()
    {
        var keys = new List<int[]>();
        for (var digit = 0; digit <= 9; digit++)
            keys.Add([Key.Keypad0 + digit, '0' + digit]);
        keys.AddRange(
        [
            ['*'],
            ['#'],
            [Key.KeypadMultiply],
            [Key.KeypadDivide],
            [Key.Up, 'w'],
            [Key.Right, 'd'],
            [Key.Down, 's'],
            [Key.Left, 'a'],
            [Key.Escape],
            [Key.Home],
            [Key.Backspace],
            ['m'],
            [Key.F11, 'z'],
            [Key.F12, 'c'],
        ]);
        // With Control as soft keys IsShiftSoftKey may be true as well, and GetKeyID would accept
        // both pairs. Only the Control rows are added then, so a polled Shift presses nothing.
        if (IsControlSoftKey)
            keys.AddRange([[Key.LeftControl], [Key.RightControl]]);
        else if (IsShiftSoftKey)
            keys.AddRange([[Key.LeftShift], [Key.RightShift]]);
        else
            keys.AddRange([['z'], ['x']]);
        // KeypadEnter has to stay first: UpdateRow recognises the confirming row by that code.
        keys.Add(IsShiftSoftKey ? [Key.KeypadEnter, Key.Space, 'z', Key.Return] : [Key.KeypadEnter, Key.Space, Key.Return]);
        VALID_KEYS = [.. keys];
        onValidKeys_ = new bool[VALID_KEYS.Length];
    }

    public void SetDisableKeyBits(int bits) => disableKeyBits_ = bits;
    public bool HasKeyboard() => pressKeyboardCount_ > 0;

    /// <summary>Latches the keys of this frame. A form that opens does it once more, so that no old press reaches it.</summary>
    public void DecideKeyState()
    {
        if (Config.JOYSTICK_ENABLE)
        {
            updateJoystickStateEnded();
            updateJoystickStateBegin();
        }
        // What a latch writes into the work field becomes visible here at the next call, so the
        // device stays the same between two latches.
        lastInputDevice_ = lastInputDeviceWork_;
        var app = IApplication.GetCurrentApp();
        if (app == null || app.CheckUiThread())
            Latch();
        else
            app.RunOnUiThread(Latch, true);
        // IsPressedByWheel reads this count during the latch, so it may be cleared only
        // afterwards.
        checkUpDownKeyCount_ = 0;
    }

    void Latch()
    {
        var app = IApplication.GetCurrentApp();
        var top = FormManagerBase.GetInstance()?.GetTopForm();
        Keypad.InvalidKeyRepeat = false;
        isReplayInput_ = false;
        // Done before the rows are read, so a wheel notch in this same frame already finds the
        // lock gone.
        if (verticalWheelScrollLock_ && (verticalWheelScrollDialog_ != top || RawInput.anyJoystick || RawInput.anyKey))
            (verticalWheelScrollLock_, verticalWheelScrollDialog_) = (false, null);
        if (!IsPointerDown())
            invalidTouch_ = false;
        if (Config.JOYSTICK_ENABLE)
            ReadJoystick(top);
        DecideKeyState_keypads.Clear();
        DecideKeyState_keypads.Add(GetFocusKeypad());

        // Asked once and shared by rows, zoom keys and mouse, so one notch is either an arrow key
        // or a zoom, not both.
        var wheelMode = GetMouseWheelMode();
        // Escape first ends what an input method has not decided yet.
        if (IsGuiOpen && RawInput.GetKeyDown(Key.Escape) && !IApplication.ImeComposition)
        {
            app.CancelGUI_Dialog();
            inputGuardAnyKey_ = true;
        }
        for (var row = 0; row < VALID_KEYS.Length; row++)
            UpdateRow(row, IsRowPressed(VALID_KEYS[row], wheelMode));

        UpdateJoystickPointer();
        ZoomByKeys(wheelMode);
        if (Config.JOYSTICK_ENABLE)
            PressJoystickKeys();
        UpdateMouse(wheelMode);

        // Has to follow the rows and the mouse, since both may still change keyStateWork_ through
        // PressKeypad.
        CurrentKeypad.DecideKeyState();
        if (RawInput.anyKeyboard || RawInput.anyJoystick || Machine.Input.Touches.Length > 0)
            IApplication.SetMouseCursor(Point.Null);
    }

    /// <summary>The text panel or the drawn dialog has the keyboard.</summary>
    static bool IsGuiOpen => IApplication.GetCurrentApp() is { guiMode_: not 0 };

    bool IsRowPressed(int[] codes, int wheelMode)
    {
        foreach (var code in codes)
        {
            if (!IsCodePressed(code, wheelMode))
                continue;
            pressKeyboardCount_++;
            return true;
        }
        // The editor pad and the game pad are asked for the row's first code only, and the filters
        // of IsCodePressed do not apply to them.
        if (Config.NEXA_EDITOR && editorPad_.IsHeld(codes[0]))
        {
            pressKeyboardCount_++;
            return true;
        }
        return Config.JOYSTICK_ENABLE && IsRowPressedByJoystick(codes[0]);
    }

    bool IsCodePressed(int code, int wheelMode)
    {
        // The other keys belong to the text being typed. W, A, S and D are blocked too, though
        // they share rows with the arrows.
        if (IsGuiOpen && code is not (Key.Up or Key.Down or Key.Left or Key.Right or Key.Return))
            return false;
        if (IsScreenCursor() && code is Key.KeypadEnter or Key.Return or Key.Up or Key.Down or Key.Left or Key.Right or 'a' or 'd' or 's' or 'w')
            return false;
        if (RawInput.GetKey(code))
        {
            RawInput.anyKeyboard = true;
            lastInputDeviceWork_ = InputDevices.Keyboard;
            // Shift together with Control on the same side turns the wheel sideways, so that Shift
            // must not press its soft key as well. Left Shift with right Control still does.
            var partner = code == Key.LeftShift ? Key.LeftControl : code == Key.RightShift ? Key.RightControl : 0;
            if (partner == 0 || !RawInput.GetKey(partner))
                return true;
        }
        else if (joystickSkip_ && code == '4')
            return true;
        return wheelMode == 1 && IsPressedByWheel(code);
    }

    /// <summary>The wheel stands in for the arrow keys: up and down on a screen that asks for them, else left and right.</summary>
    bool IsPressedByWheel(int code)
    {
        var wheel = RawInput.GetMouseWheel();
        if (wheel == 0 || code is not (Key.Up or Key.Down or Key.Left or Key.Right))
            return false;
        var isTurned = RawInput.GetKey(Key.LeftShift) && RawInput.GetKey(Key.LeftControl)
            || RawInput.GetKey(Key.RightShift) && RawInput.GetKey(Key.RightControl);
        var orientation = surfaceManager_ is { surfaceList_: [var first, ..] } ? first.GetMouseWheelOrientation() : 0;
        // Orientation 0 leaves the choice to what the screen asked for since the last latch, 1
        // forces up and down, and other values force sideways.
        var isVertical = orientation == 0
            ? checkUpDownKeyCount_ > 0 && !isTurned && !verticalWheelScrollLock_
            : orientation == 1;
        // A wheel of -1 presses Down when vertical, else Right; +1 presses Up or Left. The other
        // three arrows get false.
        if (code != (isVertical ? wheel < 0 ? Key.Down : Key.Up : wheel < 0 ? Key.Right : Key.Left))
            return false;
        Keypad.InvalidKeyRepeat = true;
        // Keeps later notches sideways even if the screen starts asking for up and down. A turn
        // forced by Shift and Control sets no lock.
        if (!isVertical && !isTurned)
            (verticalWheelScrollLock_, verticalWheelScrollDialog_) = (true, FormManagerBase.GetInstance()?.GetTopForm());
        return true;
    }

    void UpdateRow(int row, bool isPressed)
    {
        // Only changes go on. With '4' held, pressing and releasing keypad 4 sends nothing,
        // because the row stays pressed throughout.
        if (isPressed == onValidKeys_[row])
            return;
        // Stored before the event goes out: if a handler latches again from within, the row must
        // not count as changed a second time.
        onValidKeys_[row] = isPressed;
        var code = VALID_KEYS[row][0];
        beginPhysicalInput_ = true;
        if (isPressed)
        {
            // Space and Return share this row and set the flag too. From then on IsUnsureKey no
            // longer holds back any key.
            hasKeyboard_ |= code == Key.KeypadEnter;
            OnKeyDown(code, new KeyEvent(KeyEvent.ACTION_DOWN, code), DecideKeyState_keypads);
        }
        else
            OnKeyUp(code, new KeyEvent(KeyEvent.ACTION_UP, code), DecideKeyState_keypads);
        beginPhysicalInput_ = false;
    }

    /// <summary>The logical key of a physical one, -1 = none.</summary>
    public int GetKeyID(int keyCode) => keyCode switch
    {
        >= Key.Keypad0 and <= Key.Keypad0 + 9 => keyCode - Key.Keypad0,
        Key.Backspace => Config.USE_FORMEDITOR ? -1 : KEYID_B_BACK,
        Key.Return or Key.Space or Key.KeypadEnter => KEYID_SELECT,
        '#' or Key.KeypadDivide => KEYID_POUND,
        '*' or Key.KeypadMultiply => KEYID_ASTERISK,
        'c' or Key.F12 => KEYID_SOFT4,
        'z' or Key.F11 => KEYID_SOFT3,
        Key.Up => KEYID_UP,
        Key.Down => KEYID_DOWN,
        Key.Right => KEYID_RIGHT,
        Key.Left => KEYID_LEFT,
        Key.LeftShift when IsShiftSoftKey => KEYID_SOFT1,
        Key.RightShift when IsShiftSoftKey => KEYID_SOFT2,
        Key.LeftControl when IsControlSoftKey => KEYID_SOFT1,
        Key.RightControl when IsControlSoftKey => KEYID_SOFT2,
        _ => -1,
    };

    /// <returns>False: this key does nothing yet.</returns>
    public bool OnKeyDown(int keyCode, KeyEvent evt, List<Keypad> keypads)
    {
        if (IsKeptByFormEditor(keyCode))
            return true;
        if (IsUnsureKey(keyCode))
            return false;
        // Surfaces get the raw code first, even for keys without a logical key or with one that
        // disableKeyBits_ blocks.
        surfaceManager_?.OnKeyDown(keyCode, evt);
        PressKeypads(GetKeyID(keyCode), keypads, true);
        // Acts on the press only, and disableKeyBits_ does not stop it. Backspace can thus press
        // its logical key and go back as well.
        if (keyCode is Key.Backspace or Key.Escape or 'm')
            PressBackOrMenu(keyCode);
        return true;
    }

    public bool OnKeyUp(int keyCode, KeyEvent evt, List<Keypad> keypads)
    {
        if (IsKeptByFormEditor(keyCode))
            return true;
        if (IsUnsureKey(keyCode))
            return false;
        PressKeypads(GetKeyID(keyCode), keypads, false);
        return true;
    }

    void PressKeypads(int id, List<Keypad> keypads, bool isDown)
    {
        // -1 has to be caught before the shift, since C# takes 1 << -1 as 1 << 31. Id 4 gives 16,
        // which is compared with the disabled bits for presses and releases alike.
        if (id == -1 || (1 << id & disableKeyBits_) != 0)
            return;
        // Null means the canvas's own keypad; the right mouse button comes in this way.
        if (keypads == null)
            PressKeypad(keypad_, 1 << id, isDown);
        else
        {
            foreach (var keypad in keypads)
                PressKeypad(keypad, 1 << id, isDown);
        }
        // Told once however many keypads there are, and with the key's bit instead of its code.
        if (isDown)
            surfaceManager_?.OnKeyDown(1 << id);
        else
            surfaceManager_?.OnKeyUp(1 << id);
    }

    void PressKeypad(Keypad keypad, int key, bool isDown)
    {
        if (!isDown)
        {
            keypad.keyStateWork_ &= ~key;
            return;
        }
        keypad.keyStateWork_ |= key;
        // Describes the latest press only: a release leaves it alone, and a later press by code
        // overwrites it.
        keypad.physicalInputWork_ = beginPhysicalInput_;
    }

    /// <summary>
    /// Digits, '#' and '*' go to the sub form on top: OnKeyDown and OnKeyUp then report them as
    /// handled without touching keypad or surfaces.
    /// </summary>
    static bool IsKeptByFormEditor(int keyCode) =>
        Config.USE_FORMEDITOR && !Config.NEXA_EDITOR
        && keyCode is '#' or '*' or (>= '0' and <= '9') or (>= Key.Keypad0 and <= Key.Keypad0 + 9) or Key.KeypadDivide or Key.KeypadMultiply
        && FormManagerBase.GetInstance()?.GetTopForm() is { } top && top.IsSubFormEx();

    // A telephone's own buttons may report these codes. They count once a keyboard or a game pad was seen.
    bool IsUnsureKey(int keyCode) =>
        keyCode is 'e' or 'q' or Key.F11 or Key.F12 && !hasKeyboard_ && !hasJoystick_
        && Config.APPLI_TYPE == Config.APPLITYPE_ANDROID && !Config.NEXA_EDITOR;

    void PressBackOrMenu(int keyCode)
    {
        var app = IApplication.GetCurrentApp();
        if (app is { termination_: true })
            return;
        var isBack = keyCode != 'm';
        if (isBack)
            GetFocusKeypad().keyBackWork_ = true;
        // A soft key found by its label takes precedence. Without one, back goes to the form
        // manager unless input is guarded, with true for Escape and false for Backspace, while 'm'
        // does nothing.
        var softKey = FindSoftKey(isBack ? backSoftLabels_ : menuSoftLabels_, 4);
        if (softKey != -1)
            KeyDown(softKey, true);
        else if (isBack && !CheckInputGuard())
            app?.GetFormManager()?.ProcessBackKey(keyCode == Key.Escape);
    }
}
