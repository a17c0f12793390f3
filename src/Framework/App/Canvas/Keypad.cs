using vanto.nexa.component;

namespace vanto.nexa.ui;

/// <summary>
/// The keys of one receiver: the canvas, or a component that takes the keyboard for itself. Presses gather during a
/// frame and are latched once, before the update that asks for them.
/// </summary>
public class Keypad
{
    /// <summary>Latches that repeats and double presses can look back.</summary>
    public const int KEYBUFFER_SIZE = 60;

    /// <summary>A repeat then counts in every frame: the mouse wheel stands in for an arrow key.</summary>
    public static bool InvalidKeyRepeat;

    public FormBase form_;
    public UIComponent component_;
    int keyBufIndex_;
    readonly int[] keyBuffer_ = new int[KEYBUFFER_SIZE];

    /// <summary>Held keys since the last latch, and at the last latch.</summary>
    public int keyStateWork_, keyState_;

    /// <summary>Keys that went down at the last latch.</summary>
    public int keyPulse_;

    /// <summary>Keys that the next latch holds without a pulse.</summary>
    public int keyPulseInvalid_;

    /// <summary>Clicked keys: held for exactly the next latch.</summary>
    public int keyEventState_;
    public bool keyBack_, keyBackWork_;

    /// <summary>The keys came from a device, not from a button on screen.</summary>
    public bool physicalInputWork_, physicalInput_;

    public Keypad()
    {
    }

    public Keypad(FormBase form) => form_ = form;
    public Keypad(UIComponent component) => component_ = component;

    public void DecideKeyState()
    {
        (keyBack_, keyBackWork_) = (keyBackWork_, false);
        var state = keyStateWork_ | keyEventState_;
        keyPulse_ = state & ~keyState_ & ~keyPulseInvalid_;
        keyState_ = state;
        // Soft keys 1 and 2 are held for one latch only, however long their cause stays.
        keyStateWork_ &= ~(Canvas.KEY_SOFT1 | Canvas.KEY_SOFT2);
        keyPulseInvalid_ = keyEventState_ = 0;
        keyBuffer_[keyBufIndex_] = state;
        keyBufIndex_ = (keyBufIndex_ + 1) % KEYBUFFER_SIZE;
        (physicalInput_, physicalInputWork_) = (physicalInputWork_, false);
    }

    /// <param name="frame">1 = the last latch.</param>
    int GetHistory(int frame) => keyBuffer_[(keyBufIndex_ + KEYBUFFER_SIZE - frame % KEYBUFFER_SIZE) % KEYBUFFER_SIZE];

    public int GetKeyState() => keyState_;
    public int GetKeypadState() => keyStateWork_;
    public bool CheckKeyState(int key) => (keyState_ & key) != 0;

    /// <summary>Takes the pulse: a second question in the same frame gets false.</summary>
    public bool CheckKeyPulse(int key)
    {
        var result = GetKeyPulse(key);
        if (key != Canvas.KEY_BACK)
            keyPulse_ &= ~key;
        return result;
    }

    /// <summary>Leaves the pulse for others; only that of the back key is taken.</summary>
    public bool GetKeyPulse(int key)
    {
        if (key != Canvas.KEY_BACK)
            return (keyPulse_ & key) != 0;
        var result = keyBack_;
        keyBack_ = false;
        return result;
    }

    /// <summary>True in the first frame of a press and, unless another key joins in, in every frame after the interval.</summary>
    public bool CheckKeyRepeat(int key, int interval)
    {
        if (InvalidKeyRepeat)
            return CheckKeyState(key);
        if ((GetHistory(1) & key) == 0)
            return false;
        if ((GetHistory(2) & key) == 0 || interval <= 1)
            return true;
        for (var frame = 3; frame <= interval + 1; frame++)
        {
            var state = GetHistory(frame);
            if ((state & key) == 0 || (state & ~key) != 0)
                return false;
        }
        return true;
    }

    /// <summary>True in the first frame of a press that follows another one at most this many frames later.</summary>
    public bool CheckKeyDouble(int key, int interval)
    {
        if ((GetHistory(1) & key) == 0 || (GetHistory(2) & key) != 0)
            return false;
        for (var frame = 3; frame <= interval + 2; frame++)
        {
            var state = GetHistory(frame);
            if (state != 0)
                return (state & ~key) == 0;
        }
        return false;
    }

    public void ClearKeyBuffer()
    {
        Array.Clear(keyBuffer_);
        keyBufIndex_ = keyPulse_ = keyEventState_ = keyStateWork_ = keyState_ = 0;
    }

    public bool GetJoystickPress(int index) => Canvas.GetInstance().GetJoystickPress(index);
    public bool GetJoystickDown(int index) => Canvas.GetInstance().GetJoystickDown(index);

    public override string ToString() => $"[{form_?.ToString() ?? component_?.ToString() ?? "default"}] {keyPulse_}";
}
