/*
 * Carries one key action and its key code, unchanged from constructor to getters; the repeat count
 * is 0 for every event, held keys included.
 */
namespace vanto.nexa.ui;

/// <summary>A physical key went down or up.</summary>
public class KeyEvent(int action, int keyCode)
{
    public const int ACTION_DOWN = 0;
    public const int ACTION_UP = 1;

    public const int KEYCODE_BACK = 27;
    public const int KEYCODE_HOME = 278;
    public const int KEYCODE_FOCUS = 311;

    public int action_ = action;
    public int keyCode_ = keyCode;

    public int GetAction() => action_;
    public int GetKeyCode() => keyCode_;
    public int GetRepeatCount() => 0;
}
