/*
 * Draws two buttons that open web pages, a button that reacts to being held, and pictures of
 * controller buttons. The page buttons work out their corner from the anchor, draw the frame for
 * held or not, and then register a touch area whose events reach OpenOnUp. A touchId and a value
 * together name an area, so the check for held and the registration must use the same pair. The
 * controller pictures register no area, but may report the drawn button to the top form.
 */
namespace R.Library;

// Buttons that lead to a page of the publisher, and pictures of controller buttons.
partial class Dazorovu
{
    /// <summary>
    /// Both page buttons use touchId 3 by default, so these values are what tells their areas
    /// apart.
    /// </summary>
    const int PrivacyValue = 310, CurrencyValue = 561;

    /// <summary>
    /// Made once, so that drawing creates no new delegate. The address is put together at each
    /// touch event, from Config as it is then.
    /// </summary>
    static readonly Action<TouchEvent> openPrivacyPage = e => OpenOnUp(e, PrivacyPage);
    static readonly Action<TouchEvent> openCurrencyPage = e => OpenOnUp(e, $"{Config.PORTAL_ROOT}/iphone/settlement/app_gm{Config.PID}_settlement.html");

    /// <summary>A form that closes by itself on the buttons it shows learns of each one.</summary>
    public static bool AutoCancelJoystick { get; set; } = true;

    static string PrivacyPage => string.IsNullOrEmpty(Config.PUBLISHER_ROOT) ? null : $"{Config.PUBLISHER_ROOT}/priv.html?pid={Config.PID}";

    static void OpenOnUp(TouchEvent e, string address)
    {
        if (e.type == TouchEvent.TYPE_UP)
            Canvas.OpenBrowser(address);
    }

    public static void DrawPrivacyPolicy(Graphics g, int x, int y, int anchor) => DrawPrivacyPolicy(g, x, y, 3, anchor);

    /// <summary>Not shown while nobody has said where that page is.</summary>
    public static void DrawPrivacyPolicy(Graphics g, int x, int y, int touchId, int anchor)
    {
        if (PrivacyPolicy is not { } button || PrivacyPage == null)
            return;
        var box = button.GetBRect();
        var place = Graphics.GetAnchorPosition(x, y, box.Width, box.Height, anchor);
        var (left, top) = (place[0], place[1]);
        button.Draw(g, left, top, IsHeld(touchId, PrivacyValue) ? 1 : 0, -1);
        AddButton(g, touchId, PrivacyValue, left, top, box, openPrivacyPage);
    }

    public static void DrawCurrencyPolicy(Graphics g, int x, int y, int style, int anchor) => DrawCurrencyPolicy(g, x, y, style, 3, anchor);

    /// <summary>The notice that Japanese law asks for where a shop sells the game's own money.</summary>
    public static void DrawCurrencyPolicy(Graphics g, int x, int y, int style, int touchId, int anchor)
    {
        // One of three is enough to go on: NEXA_EDITOR, DEBUG, or the iPhone type together with
        // Japanese. The picture must exist in each case.
        if (!Config.NEXA_EDITOR && !Config.DEBUG && !(Config.APPLI_TYPE == Config.APPLITYPE_IPHONE && Language.Japanese()) || CurrencyPolicy is not { } button)
            return;
        var box = button.GetBRect(style * 2);
        var place = Graphics.GetAnchorPosition(x, y, box.Width, box.Height, anchor);
        var (left, top) = (place[0], place[1]);
        // Each style has two frames, the second for held: style 0 uses 0 and 1, style 1 uses 2 and
        // 3.
        button.Draw(g, left, top, style * 2 + (IsHeld(touchId, CurrencyValue) ? 1 : 0), -1);

        var middle = top + box.Height / 2;
        g.SetColor(0, 0, 0);
        g.PushFont(style == 0 ? 8 : 5);
        if (style == 0)
            g.DrawString("資金決済法に基づく表示", left + box.Width / 2, middle + 1, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
        else
        {
            // The narrower styles split the text into two lines, 3 above and 5 below the middle,
            // so 8 apart.
            g.DrawString("資金決済法に", left + 4, middle - 3, Graphics.ANCHOR_MIDDLE);
            g.DrawString("基づく表示", left + 4, middle + 5, Graphics.ANCHOR_MIDDLE);
        }
        g.PopFont();
        AddButton(g, touchId, CurrencyValue, left, top, box, openCurrencyPage);
    }

    /// <summary>A button that grows and pales while its touch area is held.</summary>
    public static void DrawButton(Graphics g, Seb button, int x, int y, float scale, int touchId, int value)
    {
        // Adds no touch area: the caller registers one with the same touchId and value. The answer
        // is kept, so that the pushes before drawing and the pops after it match.
        var isHeld = IsHeld(touchId, value);
        if (isHeld)
        {
            g.PushBlendMode(Graphics.BLEND_COLOR, 255, 255, 255, 128);
            g.PushMatrix(Matrix.ScaleTemporary(1.1f, 1.1f, 0, 0));
        }
        g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
        button.Draw(g, x, y);
        g.PopMatrix();
        if (isHeld)
        {
            g.PopMatrix();
            g.PopBlendMode();
        }
    }

    static bool IsHeld(int touchId, int value) => SurfaceManagerBase.CurrentSurface.CheckTouch(touchId, value);

    static void AddButton(Graphics g, int touchId, int value, int left, int top, Rect box, Action<TouchEvent> onTouch)
    {
        var option = TouchOption.Create();
        option.flag |= TouchOption.FLAG_SAME_ID;
        option.onTouchEvent = onTouch;
        // Drawing is relative to the origin of g, so the origin is added for the area. It reaches
        // 10 further on each side: a box of 50 by 20 drawn at left 100 gets an area from 90 on, 70
        // by 40.
        SurfaceManagerBase.CurrentSurface.AddTouchComponent(
            touchId, left + g.GetOriginX() - 10, top + g.GetOriginY() - 10, box.Width + 20, box.Height + 20, value, option);
    }

    public static void DrawButtons(Graphics g, int x, int y, int buttonFrame, int layer, bool autoKeyReverse) =>
        DrawButtons(g, x, y, buttonFrame, layer, autoKeyReverse, false);

    /// <param name="buttonFrame">A button of the canvas.</param>
    /// <param name="layer">1: the stick moves only along this axis.</param>
    /// <param name="autoKeyReverse">A and B stand for OK and cancel, whichever way round the controller has them.</param>
    /// <param name="force">Also while no controller is in use.</param>
    public static void DrawButtons(Graphics g, int x, int y, int buttonFrame, int layer, bool autoKeyReverse, bool force) =>
        _drawButtons(g, x, y, buttonFrame, layer, autoKeyReverse, force);

    static void _drawButtons(Graphics g, int x, int y, int buttonFrame, int layer, bool autoKeyReverse, bool force)
    {
        // On a desktop without a controller only JOYSTICK_INDEX_R or force gets past this. The
        // return also keeps the button from the form.
        if (Config.IsDesktop && !SteamInputManager.HasController() && buttonFrame != Canvas.JOYSTICK_INDEX_R && !force)
            return;
        var canvas = Canvas.GetInstance();
        if (autoKeyReverse)
            buttonFrame = buttonFrame switch
            {
                Canvas.JOYSTICK_INDEX_A => canvas.GetJoystickKeyOK(),
                Canvas.JOYSTICK_INDEX_B => canvas.GetJoystickKeyCancel(),
                _ => buttonFrame,
            };
        // The pictures for one axis lie 16 frames after the plain ones of the left stick. The form
        // below is given the raised number too.
        if (layer == 1 && buttonFrame is >= Canvas.JOYSTICK_INDEX_StickLLeft and <= Canvas.JOYSTICK_INDEX_StickLDown)
            buttonFrame += 16;
        var pictures = canvas.joystickButtonType_ switch
        {
            Canvas.JOYSTICK_BUTTON_SWITCH => ButtonsSwitch,
            Canvas.JOYSTICK_BUTTON_XBOX => ButtonsXbox,
            Canvas.JOYSTICK_BUTTON_PS4 => ButtonsPs4,
            _ => null,
        };
        // Another controller type has no pictures and draws nothing, yet the form still learns of
        // the button.
        pictures?.Draw(g, x, y, buttonFrame, 0);
        if (AutoCancelJoystick)
            FormManagerBase.GetInstance()?.GetTopForm()?.SetAutoCancelJoystick(buttonFrame);
    }
}
