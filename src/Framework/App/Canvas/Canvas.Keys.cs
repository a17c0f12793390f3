using vanto.nexa.component;

namespace vanto.nexa.ui;

// Every screen asks for logical keys: arrows, select, digits, the four soft keys. Keyboard, touch buttons and game pad
// all end up as these bits.
partial class Canvas
{
    public const int KEYID_0 = 0;
    public const int KEYID_1 = 1;
    public const int KEYID_2 = 2;
    public const int KEYID_3 = 3;
    public const int KEYID_4 = 4;
    public const int KEYID_5 = 5;
    public const int KEYID_6 = 6;
    public const int KEYID_7 = 7;
    public const int KEYID_8 = 8;
    public const int KEYID_9 = 9;
    public const int KEYID_ASTERISK = 10;
    public const int KEYID_POUND = 11;
    public const int KEYID_GAMEPAD1 = 12;
    public const int KEYID_GAMEPAD2 = 13;
    public const int KEYID_LEFT = 16;
    public const int KEYID_UP = 17;
    public const int KEYID_RIGHT = 18;
    public const int KEYID_DOWN = 19;
    public const int KEYID_SELECT = 20;
    public const int KEYID_SOFT1 = 21;
    public const int KEYID_SOFT2 = 22;
    public const int KEYID_SOFT3 = 23;
    public const int KEYID_SOFT4 = 24;
    public const int KEYID_USER1 = 25;
    public const int KEYID_USER2 = 26;
    public const int KEYID_USER3 = 27;
    public const int KEYID_USER4 = 28;
    public const int KEYID_USER5 = 29;
    public const int KEYID_USER6 = 30;
    public const int KEYID_B_BACK = 31;

    public const int KEY_0 = 1 << KEYID_0;
    public const int KEY_1 = 1 << KEYID_1;
    public const int KEY_2 = 1 << KEYID_2;
    public const int KEY_3 = 1 << KEYID_3;
    public const int KEY_4 = 1 << KEYID_4;
    public const int KEY_5 = 1 << KEYID_5;
    public const int KEY_6 = 1 << KEYID_6;
    public const int KEY_7 = 1 << KEYID_7;
    public const int KEY_8 = 1 << KEYID_8;
    public const int KEY_9 = 1 << KEYID_9;
    public const int KEY_ASTERISK = 1 << KEYID_ASTERISK;
    public const int KEY_POUND = 1 << KEYID_POUND;
    public const int KEY_GAMEPAD1 = 1 << KEYID_GAMEPAD1;
    public const int KEY_GAMEPAD2 = 1 << KEYID_GAMEPAD2;
    public const int KEY_LEFT = 1 << KEYID_LEFT;
    public const int KEY_UP = 1 << KEYID_UP;
    public const int KEY_RIGHT = 1 << KEYID_RIGHT;
    public const int KEY_DOWN = 1 << KEYID_DOWN;
    public const int KEY_SELECT = 1 << KEYID_SELECT;
    public const int KEY_SOFT1 = 1 << KEYID_SOFT1;
    public const int KEY_SOFT2 = 1 << KEYID_SOFT2;
    public const int KEY_SOFT3 = 1 << KEYID_SOFT3;
    public const int KEY_SOFT4 = 1 << KEYID_SOFT4;
    public const int KEY_USER1 = 1 << KEYID_USER1;
    public const int KEY_USER2 = 1 << KEYID_USER2;
    public const int KEY_USER3 = 1 << KEYID_USER3;
    public const int KEY_USER4 = 1 << KEYID_USER4;
    public const int KEY_USER5 = 1 << KEYID_USER5;
    public const int KEY_USER6 = 1 << KEYID_USER6;
    public const int KEY_B_BACK = 1 << KEYID_B_BACK;

    /// <summary>Escape or Backspace. No bit of the mask: only the pulse queries know it.</summary>
    public const int KEY_BACK = 32769;

    // Game-pad buttons and sticks: a flag and one bit.
    public const int KEY_GAMEPAD = KEY_GAMEPAD1 | KEY_GAMEPAD2;
    public const int KEY_A = KEY_GAMEPAD1 | 1;
    public const int KEY_B = KEY_GAMEPAD1 | 2;
    public const int KEY_X = KEY_GAMEPAD1 | 4;
    public const int KEY_Y = KEY_GAMEPAD1 | 8;
    public const int KEY_L = KEY_GAMEPAD1 | 16;
    public const int KEY_R = KEY_GAMEPAD1 | 32;
    public const int KEY_ZL = KEY_GAMEPAD1 | 64;
    public const int KEY_ZR = KEY_GAMEPAD1 | 128;
    public const int KEY_PLUS = KEY_GAMEPAD1 | 256;
    public const int KEY_MINUS = KEY_GAMEPAD1 | 512;
    public const int KEY_LSTICK_LEFT = KEY_GAMEPAD2 | 1;
    public const int KEY_LSTICK_RIGHT = KEY_GAMEPAD2 | 2;
    public const int KEY_LSTICK_UP = KEY_GAMEPAD2 | 4;
    public const int KEY_LSTICK_DOWN = KEY_GAMEPAD2 | 8;
    public const int KEY_RSTICK_LEFT = KEY_GAMEPAD2 | 16;
    public const int KEY_RSTICK_RIGHT = KEY_GAMEPAD2 | 32;
    public const int KEY_RSTICK_UP = KEY_GAMEPAD2 | 64;
    public const int KEY_RSTICK_DOWN = KEY_GAMEPAD2 | 128;

    /// <summary>Further in the future a guard is a clock that was set back.</summary>
    const int LongestGuard = 10_000;

    public Keypad keypad_ = new();

    /// <summary>Keypad that the queries read while a component updates, else null.</summary>
    public Keypad currentKeypad_;
    public Keypad CurrentKeypad
    {
        get => currentKeypad_ ?? keypad_;
        set => currentKeypad_ = value;
    }

    /// <summary>In frames.</summary>
    public int defaultKeyRepeatInterval_ = 10, defaultKeyDoubleInterval_ = 4;

    /// <summary>Questions for the up and down keys since the last latch: they tell which way the wheel scrolls.</summary>
    int checkUpDownKeyCount_;
    bool beginPhysicalInput_;

    /// <summary>The select key also answers to the game pad's OK button.</summary>
    bool keyStateSelectToAButton_;

    long inputGuardTime_;
    bool inputGuardAnyKey_;
    bool inputGuardJoystick_;
    public int inputGuardJoystickAppFrame_;
    readonly List<FormBase> inputGuardForms_ = [];

    public int GetKeyState() => CurrentKeypad.GetKeyState();
    public int GetKeypadState() => CurrentKeypad.GetKeypadState();
    public bool CheckPhysicalKey() => CurrentKeypad.physicalInput_;

    /// <summary>The key is held.</summary>
    public bool CheckKeyState(int key)
    {
        if (CheckInputGuard())
            return false;
        if (IsTrigger(key, out var softKey))
            return CurrentKeypad.CheckKeyState(softKey) || GetJoystickPress(GetJoystickIndex(key));
        if (GetJoystickIndex(key) is var index and not -1)
            return GetJoystickPress(index);
        if (key == KEY_SELECT && keyStateSelectToAButton_ && GetJoystickPress(GetJoystickKeyOK()))
            return true;
        return CurrentKeypad.CheckKeyState(key);
    }

    /// <summary>The key went down. Takes the pulse: a second question in the same frame gets false.</summary>
    public bool CheckKeyPulse(int key)
    {
        CountUpDown(key);
        if (CheckInputGuard())
            return false;
        if (IsTrigger(key, out var softKey))
            return CurrentKeypad.CheckKeyPulse(softKey) || GetJoystickUp(GetJoystickIndex(key));
        if (GetJoystickIndex(key) is var index and not -1)
            return GetJoystickUp(index);
        return CurrentKeypad.CheckKeyPulse(key);
    }

    /// <summary>As <see cref="CheckKeyPulse(int)"/>, but others may still ask.</summary>
    public bool GetKeyPulse(int key)
    {
        CountUpDown(key);
        return !CheckInputGuard() && CurrentKeypad.GetKeyPulse(key);
    }

    /// <summary>True in the first frame of a press and, after the interval, in every frame while the key is held.</summary>
    public bool CheckKeyRepeat(int key) => CheckKeyRepeat(key, defaultKeyRepeatInterval_);

    public bool CheckKeyRepeat(int key, int interval)
    {
        CountUpDown(key);
        if (CheckInputGuard())
            return false;
        if (IsTrigger(key, out var softKey))
            return CurrentKeypad.CheckKeyRepeat(softKey, interval) || GetJoystickDown(GetJoystickIndex(key));
        if (GetJoystickIndex(key) is var index and not -1)
            return GetJoystickDown(index);
        return CurrentKeypad.CheckKeyRepeat(key, interval);
    }

    public bool CheckKeyDouble(int key) => CheckKeyDouble(key, defaultKeyDoubleInterval_);

    public bool CheckKeyDouble(int key, int interval)
    {
        CountUpDown(key);
        return !CheckInputGuard() && CurrentKeypad.CheckKeyDouble(key, interval);
    }

    public bool CheckKeyState(Keys key) => CheckKeyState((int)key);
    public bool CheckKeyPulse(Keys key) => CheckKeyPulse((int)key);
    public bool GetKeyPulse(Keys key) => GetKeyPulse((int)key);
    public bool CheckKeyRepeat(Keys key) => CheckKeyRepeat((int)key);
    public bool CheckKeyRepeat(Keys key, int interval) => CheckKeyRepeat((int)key, interval);
    public bool CheckKeyDouble(Keys key) => CheckKeyDouble((int)key);
    public bool CheckKeyDouble(Keys key, int interval) => CheckKeyDouble((int)key, interval);

    void CountUpDown(int key)
    {
        if (key is KEY_UP or KEY_DOWN)
            checkUpDownKeyCount_++;
    }

    // The triggers share a bit with the digits 6 and 7, so the mask must never be asked for their codes.
    static bool IsTrigger(int key, out int softKey)
    {
        softKey = key == KEY_ZR ? KEY_SOFT4 : KEY_SOFT3;
        return key is KEY_ZR or KEY_ZL;
    }

    /// <summary>Presses a key as if the player did.</summary>
    /// <param name="pulse">False: the next latch holds the key, but no pulse is seen.</param>
    public void KeyDown(int key, bool pulse)
    {
        if (key == -1)
            return;
        var keypad = GetFocusKeypad();
        keypad.keyStateWork_ |= key;
        keypad.keyEventState_ |= key;
        if (pulse)
            keypad.keyPulseInvalid_ &= ~key;
        else
            keypad.keyPulseInvalid_ |= key;
        keypad.physicalInputWork_ = beginPhysicalInput_;
        surfaceManager_?.OnKeyDown(key);
    }

    public void KeyUp(int key)
    {
        if (key == -1)
            return;
        var keypad = GetFocusKeypad();
        keypad.keyStateWork_ &= ~key;
        keypad.physicalInputWork_ = beginPhysicalInput_;
        surfaceManager_?.OnKeyUp(key);
    }

    /// <summary>Holds a key for the next latch only.</summary>
    public void KeyClick(int key)
    {
        if (key == -1)
            return;
        var keypad = GetFocusKeypad();
        keypad.keyEventState_ |= key;
        keypad.physicalInputWork_ = beginPhysicalInput_;
        surfaceManager_?.OnKeyDown(key);
        surfaceManager_?.OnKeyUp(key);
    }

    /// <summary>Gives a pulse that is seen at once, and only until the next latch.</summary>
    public void KeyClickImmediate(int key)
    {
        if (key == -1)
            return;
        var keypad = GetFocusKeypad();
        keypad.keyPulse_ |= key;
        keypad.physicalInput_ = beginPhysicalInput_;
        surfaceManager_?.OnKeyDown(key);
        surfaceManager_?.OnKeyUp(key);
    }

    public void KeyUp(Keys key) => KeyUp((int)key);
    public void KeyClick(Keys key) => KeyClick((int)key);
    public void KeyClickImmediate(Keys key) => KeyClickImmediate((int)key);

    public void SetKeyRepeatInterval(int frames) => defaultKeyRepeatInterval_ = frames;
    public int GetKeyRepeatInterval() => defaultKeyRepeatInterval_;
    public void SetKeyDoubleInterval(int frames) => defaultKeyDoubleInterval_ = frames;
    public int GetKeyDoubleInterval() => defaultKeyDoubleInterval_;

    /// <summary>Answers every query with false for this many milliseconds.</summary>
    public void SetInputGuard(long ms) => inputGuardTime_ = JSystem.CurrentTimeMillis() + ms;

    /// <summary>The same until all keys are up.</summary>
    public void SetInputGuardKey() => inputGuardAnyKey_ = true;
    public void SetInputGuardJoystick() => inputGuardJoystick_ = true;

    /// <summary>The same while this form is on top.</summary>
    public void SetInputGuard(FormBase form, bool guard)
    {
        inputGuardForms_.Remove(form);
        if (guard)
            inputGuardForms_.Add(form);
    }

    public bool CheckInputGuard()
    {
        if (inputGuardAnyKey_)
        {
            if (RawInput.anyKey)
                return true;
            inputGuardAnyKey_ = false;
        }
        if (inputGuardTime_ != 0)
        {
            var now = JSystem.CurrentTimeMillis();
            if (now < inputGuardTime_ && now >= inputGuardTime_ - LongestGuard)
                return true;
            inputGuardTime_ = 0;
        }
        for (var i = inputGuardForms_.Count - 1; i >= 0; i--)
        {
            if (inputGuardForms_[i].GetProcessMode() == FormManagerBase.MODE_FINISH)
                inputGuardForms_.RemoveAt(i);
        }
        return inputGuardForms_.Count > 0 && inputGuardForms_.Contains(FormManagerBase.GetInstance()?.GetTopForm());
    }

    public bool CheckJoystickGuard()
    {
        if (inputGuardJoystick_)
        {
            if (RawInput.anyJoystick)
                return true;
            inputGuardJoystick_ = false;
            inputGuardJoystickAppFrame_ = IApplication.TotalFrames;
        }
        return IApplication.TotalFrames - inputGuardJoystickAppFrame_ < 2;
    }

    /// <summary>Forgets all keys and touches: a screen changed, or a dialog took them.</summary>
    public void ClearKeyBuffer()
    {
        var app = IApplication.GetCurrentApp();
        if (app == null || app.CheckUiThread())
            ClearInput();
        else
            app.RunOnUiThread(ClearInput, true);
    }

    void ClearInput()
    {
        CurrentKeypad.ClearKeyBuffer();
        if (surfaceManager_ != null)
        {
            foreach (var surface in surfaceManager_.surfaceList_)
            {
                surface.ClearTouchEvent();
                surface.touch_ = false;
            }
        }
        invalidTouch_ = true;
        CancelTouches();
    }

    /// <summary>The canvas's own keypad, or that of the component that takes the keys for itself.</summary>
    public Keypad GetFocusKeypad()
    {
        var result = keypad_;
        var best = int.MinValue;
        if (FormManagerBase.GetInstance() is not { } manager)
            return result;
        var top = manager.GetTopForm();
        for (var i = 0; i < manager.GetFormsNum(); i++)
        {
            var form = manager.GetForm(i);
            foreach (var component in form.Components)
            {
                var isFloat = component.DisplayMode == UIComponent.DisplayModes.Float;
                if (!component.Visible || !component.Enable || component.KeyInputMode != UIComponent.KeyInputModes.Modal
                    || form != top && !isFloat)
                    continue;
                var rank = component.Layer + (isFloat ? 1000 : 0);
                if (rank >= best)
                    (result, best) = (component.Keypad, rank);
            }
        }
        return result;
    }
}
