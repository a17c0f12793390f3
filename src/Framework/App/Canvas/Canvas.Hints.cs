/*
 * Keeps the list of controller button pictures and the state of a cursor that is moved by
 * controller. ResetJoystickButtonDraw hides the whole list, SetJoystickButtonDraw shows or adds
 * entries again, and DrawJoystickButtons paints those that are shown and still have life.
 * FadeJoystickButton uses up that life and RaiseJoystickButtonDraw refills it. The selected
 * controller type decides whether the cursor is drawn and handed out. DrawScreenCursor also
 * advances the counter that makes the hints pulse, so the hints depend on it even while no cursor
 * is visible.
 */
using R.Library;

namespace vanto.nexa.ui;

// Pictures of controller buttons beside the things they press, and the cursor that a controller moves over the screen.
partial class Canvas
{
    public const int JOYSTICK_BUTTON_OFF = 0;
    public const int JOYSTICK_BUTTON_SWITCH = 1;
    public const int JOYSTICK_BUTTON_PS4 = 2;
    public const int JOYSTICK_BUTTON_XBOX = 3;
    public const int JOYSTICK_BUTTON_MAX = 4;

    // A hint is an array of these.
    public const int JOYSTICK_BUTTONDRAW_BUTTON = 0;
    /// <summary>
    /// Identifies a hint together with the button, so one button can have several pictures at once
    /// under different numbers.
    /// </summary>
    public const int JOYSTICK_BUTTONDRAW_REGISTER = 1;
    public const int JOYSTICK_BUTTONDRAW_DISP = 2;
    public const int JOYSTICK_BUTTONDRAW_X = 3;
    public const int JOYSTICK_BUTTONDRAW_Y = 4;
    public const int JOYSTICK_BUTTONDRAW_LIFE = 5;
    public const int JOYSTICK_BUTTONDRAW_SCALE = 6;

    /// <summary>After so many presses of its button a hint has faded away.</summary>
    public const int JOYSTICK_BUTTON_DRAWLIFE_MAX = 4;

    public const int CONTROLLER_TYPE_JOYSTICK = 0;
    public const int CONTROLLER_TYPE_REMOTECONTROLLER = 1;
    public const int CONTROLLER_TYPE_SCREENCURSOR = 2;
    public const int CONTROLLER_TYPE_MAX = 3;
    /// <summary>
    /// Types that can be selected, in the order in which ChangeControllerType steps through them.
    /// controllerIndex_ is a position in this table and not a type: the screen cursor is type 2 but
    /// position 1.
    /// </summary>
    static readonly int[] CONTROLLER_TABLE = [CONTROLLER_TYPE_JOYSTICK, CONTROLLER_TYPE_SCREENCURSOR];

    public const int SCREENCURSOR_SPEED = 16;
    public const int SCREENCURSOR_HIDE_COUNT = 100;
    public const int SCREENCURSOR_RESUME_MAX = 12;
    const int SIDE_LIMIT = 8;
    /// <summary>
    /// The counter runs from 0 to 191 and the pulse covers 168 to 191, which is 24 of 192 draws.
    /// </summary>
    const int CursorFrames = 192, CursorPulseFrame = 168;

    /// <summary>
    /// Taken once when the class is initialised, so ToggleDebug can still switch debugging back on
    /// after it has set Config.DEBUG to false.
    /// </summary>
    static readonly bool BOOT_FIRST_DEBUG = Config.DEBUG;

    public int joystickButtonType_ = JOYSTICK_BUTTON_SWITCH;

    /// <summary>Null where no controller is expected.</summary>
    List<int[]> joystickButtonDraw_;

    /// <summary>Moves hints from the window into the game's part of it.</summary>
    bool steamOffsetEnable_ = true;

    int controllerIndex_;
    /// <summary>
    /// The pointer keeps the position as it was given, the cursor keeps it clamped to the canvas.
    /// InitScreenCursor creates both arrays and has to run before the setters write to them.
    /// </summary>
    float[] screenPointer_, screenCursor_;
    int screenCursorResumptionFrame_, screenCursorDrawFrame_;

    public void ChangeControllerType() => SelectController((controllerIndex_ + 1) % CONTROLLER_TABLE.Length);

    /// <summary>
    /// A type that is missing from the table keeps the current controller, but the stick vector is
    /// cleared all the same.
    /// </summary>
    public void SetControllerType(int type)
    {
        var index = Array.IndexOf(CONTROLLER_TABLE, type);
        SelectController(index == -1 ? controllerIndex_ : index);
    }

    /// <summary>
    /// The stick vector is cleared because UpdateJoystickPointer refreshes it only in joystick
    /// mode; otherwise the last deflection would stay readable after a switch.
    /// </summary>
    void SelectController(int index)
    {
        controllerIndex_ = index;
        Array.Clear(joystickPointer_);
    }

    public bool IsJoystick() => CONTROLLER_TABLE[controllerIndex_] == CONTROLLER_TYPE_JOYSTICK;
    public bool IsRemocon() => CONTROLLER_TABLE[controllerIndex_] == CONTROLLER_TYPE_REMOTECONTROLLER;
    public bool IsScreenCursor() => CONTROLLER_TABLE[controllerIndex_] == CONTROLLER_TYPE_SCREENCURSOR;
    public bool IsPointingMode() => !IsJoystick();
    public bool IsJcMouse() => false;

    public void InitScreenCursor()
    {
        (screenPointer_, screenCursor_) = (new float[2], new float[2]);
        screenCursorResumptionFrame_ = screenCursorDrawFrame_ = 0;
        SetScreenPointer(VantoPlugin.GetWidth() / 2, VantoPlugin.GetHeight() / 2);
    }

    public void SetScreenPointer(float x, float y)
    {
        (screenPointer_[0], screenPointer_[1]) = (x, y);
        SetScreenCursor(x, y);
    }

    /// <summary>
    /// Keeps the cursor 8 units inside each edge: on a canvas 240 wide, x = 300 becomes 232 and x =
    /// -5 becomes 8. The lower limit is applied last and wins if the canvas is narrower than 16.
    /// </summary>
    public void SetScreenCursor(float x, float y)
    {
        screenCursor_[0] = Math.Max(Math.Min(x, GetWidth() - SIDE_LIMIT), SIDE_LIMIT);
        screenCursor_[1] = Math.Max(Math.Min(y, GetHeight() - SIDE_LIMIT), SIDE_LIMIT);
    }

    /// <summary>Moves the cursor and makes the player look at it.</summary>
    public void JumpScreenCursor(float x, float y)
    {
        SetScreenCursor(x, y);
        screenCursorResumptionFrame_ = SCREENCURSOR_RESUME_MAX;
    }

    /// <summary>
    /// Hands out the live array, so a caller that writes to it moves the cursor past the clamping.
    /// In joystick mode there is no cursor and the result is null.
    /// </summary>
    public float[] GetScreenCursor() => IsJoystick() ? null : screenCursor_;

    public void ChangeJoystickButtonType() => joystickButtonType_ = (joystickButtonType_ + 1) % JOYSTICK_BUTTON_MAX;
    public int GetJoystickButtonType() => joystickButtonType_;
    public void SetSteamOffsetEnable(bool enable) => steamOffsetEnable_ = enable;
    public bool IsSteamOffsetEnable() => steamOffsetEnable_;

    /// <summary>Asks for a hint in this frame's picture.</summary>
    public void SetJoystickButtonDraw(int button, int x, int y, int registerID, int scale)
    {
        if (joystickButtonDraw_ == null)
            return;
        if (Config.IsDesktop)
        {
            // Without a controller on the desktop, hints for X and Y still pass, and the one for R
            // only while the right soft key has one of these labels.
            if (!SteamInputManager.HasController() && button is not (JOYSTICK_INDEX_X or JOYSTICK_INDEX_Y)
                && !(button == JOYSTICK_INDEX_R && GetSoftLabelR() is "戻る" or "メニュー" or "ﾒﾆｭｰ"))
                return;
            if (steamOffsetEnable_)
            {
                var app = IApplication.GetCurrentApp();
                // Adds the margin of a centred game area: a window 960 wide around an app 240 wide
                // shifts x by 360.
                x += (VantoPlugin.GetWidth() - app.GetWidth()) / 2;
                y += (VantoPlugin.GetHeight() - app.GetHeight()) / 2;
            }
        }
        foreach (var hint in joystickButtonDraw_)
        {
            if (hint[JOYSTICK_BUTTONDRAW_BUTTON] != button || hint[JOYSTICK_BUTTONDRAW_REGISTER] != registerID)
                continue;
            // A known hint is only shown again and moved. Its remaining life and its first scale
            // stay, so asking in every frame does not undo the fading.
            hint[JOYSTICK_BUTTONDRAW_DISP] = 1;
            (hint[JOYSTICK_BUTTONDRAW_X], hint[JOYSTICK_BUTTONDRAW_Y]) = (x, y);
            return;
        }
        // The values must stand in the order of the JOYSTICK_BUTTONDRAW constants.
        joystickButtonDraw_.Add([button, registerID, 1, x, y, JOYSTICK_BUTTON_DRAWLIFE_MAX, scale]);
        // Reached only for a new hint, so the top form is not told again on later requests for the
        // same one.
        FormManagerBase.GetInstance()?.GetTopForm()?.SetAutoCancelJoystick(button);
    }

    /// <summary>
    /// Entries are hidden and not removed, because their life has to survive until they are asked
    /// for again.
    /// </summary>
    public void ResetJoystickButtonDraw()
    {
        if (joystickButtonDraw_ == null)
            return;
        foreach (var hint in joystickButtonDraw_)
            hint[JOYSTICK_BUTTONDRAW_DISP] = 0;
    }

    public void RaiseJoystickButtonDraw()
    {
        if (joystickButtonDraw_ == null)
            return;
        foreach (var hint in joystickButtonDraw_)
            hint[JOYSTICK_BUTTONDRAW_LIFE] = JOYSTICK_BUTTON_DRAWLIFE_MAX;
    }

    /// <summary>
    /// Hidden hints lose no life, so a button used on a screen without its picture does not wear
    /// that picture out.
    /// </summary>
    void FadeJoystickButton(int button)
    {
        if (joystickButtonDraw_ == null)
            return;
        foreach (var hint in joystickButtonDraw_)
        {
            if (hint[JOYSTICK_BUTTONDRAW_BUTTON] == button && hint[JOYSTICK_BUTTONDRAW_DISP] == 1 && hint[JOYSTICK_BUTTONDRAW_LIFE] > 0)
                hint[JOYSTICK_BUTTONDRAW_LIFE]--;
        }
    }

    public void DrawJoystickButtons(Graphics g)
    {
        if (joystickButtonDraw_ is not { Count: > 0 })
            return;
        // On the desktop the ratio is a percentage brought from 1080 to 240 units: a ratio of 450
        // gives 4.5 * 240 / 1080 = 1.
        var scale = Config.IsDesktop ? IApplication.GetCurrentApp().GetScaleRatio(false) / 100 * 240 / 1080 : 1;
        if (screenCursorDrawFrame_ >= CursorPulseFrame)
            scale *= 1.1f;
        g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
        foreach (var hint in joystickButtonDraw_)
        {
            if (hint[JOYSTICK_BUTTONDRAW_DISP] == 1 && hint[JOYSTICK_BUTTONDRAW_LIFE] > 0)
                DrawJoystickButton(g, hint);
        }
        g.PopMatrix();
    }

    static void DrawJoystickButton(Graphics g, int[] hint)
    {
        var scale = hint[JOYSTICK_BUTTONDRAW_SCALE] / 100f;
        // The remaining life is the position in a fade between 0 and 255, so each lost life makes
        // the picture fainter.
        var alpha = Graph.Easing(0, 255, JOYSTICK_BUTTON_DRAWLIFE_MAX, hint[JOYSTICK_BUTTONDRAW_LIFE], 0);
        g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
        g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
        Dazorovu.DrawButtons(g, hint[JOYSTICK_BUTTONDRAW_X], hint[JOYSTICK_BUTTONDRAW_Y], hint[JOYSTICK_BUTTONDRAW_BUTTON], 0, true);
        g.PopRenderMode();
        g.PopMatrix();
    }

    public void DrawScreenCursor(Graphics g)
    {
        // Counted before the early return, so that the hints also pulse in joystick mode, where no
        // cursor is drawn.
        screenCursorDrawFrame_ = (screenCursorDrawFrame_ + 1) % CursorFrames;
        if (!Config.JOYSTICK_ENABLE || IsJoystick())
            return;
        var (x, y) = (screenCursor_[0], screenCursor_[1]);
        if (Config.IsDesktop)
        {
            // Only the local copies are shifted into the window; the stored cursor stays in canvas
            // coordinates.
            x += (VantoPlugin.GetWidth() - GetWidth()) / 2;
            y += (VantoPlugin.GetHeight() - GetHeight()) / 2;
        }
        // The pressed picture shows for the OK button, and for Y only if the top form uses Y as
        // Enter.
        var isPressed = GetJoystickPress(GetJoystickKeyOK())
            || GetJoystickPress(JOYSTICK_INDEX_Y) && FormManagerBase.GetInstance()?.GetTopForm()?.JoystickYKeycode == Key.KeypadEnter;
        Dazorovu.ScreenCursor.Draw(g, x, y, isPressed ? 1 : 0, -1);
        if (screenCursorResumptionFrame_ <= 0)
            return;

        // A second cursor shrinks onto the first one and so shows where it is.
        var frame = screenCursorResumptionFrame_--;
        // The count runs from 12 down to 1 over twelve draws and drives size and opacity together.
        var scale = Graph.Easing(1f, 12f, SCREENCURSOR_RESUME_MAX, frame, -80);
        var alpha = Graph.Easing(0, 160, SCREENCURSOR_RESUME_MAX, frame, -80);
        g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
        g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
        Dazorovu.ScreenCursor.Draw(g, x, y, isPressed ? 1 : 0, -1);
        g.PopRenderMode();
        g.PopMatrix();
    }
}
