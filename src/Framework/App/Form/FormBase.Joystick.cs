namespace vanto.nexa.form;

// Each face button of the game pad stands for a key, which a form may choose.
partial class FormBase
{
    public const int JOYIDX_A = 0;
    public const int JOYIDX_B = 1;
    public const int JOYIDX_X = 2;
    public const int JOYIDX_Y = 3;
    public const int JOYIDX_END = 4;

    /// <summary>Frames for which a button does nothing after its hint appeared.</summary>
    const int CancelFrames = 5;

    static readonly int[] joystickKeycodeBase_ = [Key.KeypadEnter, Key.Backspace, 'm', Key.KeypadEnter];

    readonly int[] joystickKeycode_ = [.. joystickKeycodeBase_];
    readonly int[] joystickCancelFrame_ = new int[JOYIDX_END];

    /// <summary>The form chose this button's key itself.</summary>
    readonly bool[] joystickAssigned_ = new bool[JOYIDX_END];

    public int JoystickAKeycode { get => GetJoystickKeycode(JOYIDX_A); set => SetJoystickKeycode(JOYIDX_A, value); }
    public int JoystickBKeycode { get => GetJoystickKeycode(JOYIDX_B); set => SetJoystickKeycode(JOYIDX_B, value); }
    public int JoystickXKeycode { get => GetJoystickKeycode(JOYIDX_X); set => SetJoystickKeycode(JOYIDX_X, value); }
    public int JoystickYKeycode { get => GetJoystickKeycode(JOYIDX_Y); set => SetJoystickKeycode(JOYIDX_Y, value); }

    /// <returns>0 = no key.</returns>
    public int GetJoystickKeycode(int index) =>
        Joystick.AutoDisplayAssign && !joystickAssigned_[index] && IApplication.TotalFrames - joystickCancelFrame_[index] < CancelFrames
            ? 0
            : joystickKeycode_[index];

    void SetJoystickKeycode(int index, int keycode)
    {
        joystickKeycode_[index] = keycode;
        joystickAssigned_[index] = true;
    }

    /// <summary>The hint of this button has just appeared.</summary>
    public void SetAutoCancelJoystick(int button)
    {
        if (Joystick.AutoDisplayAssign && button is >= 0 and < JOYIDX_END && !joystickAssigned_[button])
            joystickCancelFrame_[button] = IApplication.TotalFrames;
    }
}
