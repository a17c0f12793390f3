using vanto.nexa.io;

namespace vanto.nexa.ui;

/// <summary>
/// What a desktop with game controllers would need beyond the canvas. No controller is attached here, so players see no
/// buttons for its set-up: they would lead nowhere. For developers they are the door to the achievements.
/// </summary>
public static partial class SteamInputManager
{
    /// <summary>How a screen registers the touch area of such a button.</summary>
    public delegate TouchComponent AddTouchDelegate(Graphics g, int id, int x, int y, int w, int h, int value, TouchOption opt);

    const int ControllerValue = 20211130, KeyboardValue = 20220329, ReviewValue = 20220418;

    /// <summary>Milliseconds that a developer holds a button until the achievements open.</summary>
    const int LongPress = 3001;

    /// <summary>The pack's picture is that much larger than the button.</summary>
    const float ReviewScale = 0.15f;
    const int ReviewHintScale = 67;

    const string PREF_STEAM_REVIEW = "@STEAM_THANKS";

    /// <summary>1: the player has been to the store page. -1: not read yet.</summary>
    static int steamThanksState_ = -1;
    static long downButtonTime_;

    public static void Update() { }
    public static void ShowBindingPanel() { }
    public static bool HasController() => false;
    public static bool IsSteamDeck() => false;
    public static void Vibrator(long ms) { }
    public static void StartVibration() { }
    public static void StopVibration() { }
    public static void Dipose() { }

    public static Image GetDPadImage() => null;

    /// <summary>Shows the right button, whichever is asked for.</summary>
    public static Image GetMouseButtonImage(int button) =>
        R.Library.Dazorovu.RightClick is { } mouse ? mouse.GetImage(mouse.GetSprite(0, 0)[Seb.SP_TEX_ID]) : null;

    public static void DrawButton(Graphics g, int x, int y, int id, AddTouchDelegate method) =>
        DrawSetupButton(g, R.Library.Dazorovu.ButtonGamePad, x, y, id, ControllerValue, method);

    public static void DrawKeyboardButton(Graphics g, int x, int y, int id, AddTouchDelegate method) =>
        DrawSetupButton(g, R.Library.Dazorovu.ButtonKeyboard, x, y, id, KeyboardValue, method);

    static void DrawSetupButton(Graphics g, Seb picture, int x, int y, int id, int value, AddTouchDelegate method)
    {
        if (!Config.DEBUG || !Config.IsDesktop || picture == null)
            return;
        g.PushOrigin(0, 0, false);
        R.Library.Dazorovu.DrawButton(g, picture, x, y, 0.5f, id, value);
        var box = R.Library.Dazorovu.ButtonGamePad.GetBRect(0, 0);
        var option = TouchOption.Create().Margin(15, 15, 15, 15);
        option.onTouchEvent = OnSetupTouch;
        method(g, id, x + (int)(box.X / 2), y + (int)(box.Y / 2), (int)(box.Width / 2), (int)(box.Height / 2), value, option);
        g.PopOrigin();
    }

    static void OnSetupTouch(TouchEvent e)
    {
        var now = JSystem.CurrentTimeMillis();
        var isHeld = e.type == TouchEvent.TYPE_ON && now - downButtonTime_ >= LongPress;
        if (isHeld)
            FormManagerBase.GetInstance().Push(new TrophyManagementForm());
        if (isHeld || e.type == TouchEvent.TYPE_ENTER)
            downButtonTime_ = now;
    }

    public static void DrawReviewButton(Graphics g, int x, int y, int anchor, int id, AddTouchDelegate method) =>
        DrawReviewButton(g, x, y, 1, anchor, id, method, Joystick.Buttons.None);

    public static void DrawReviewButton(Graphics g, int x, int y, int anchor, int id, AddTouchDelegate method, Joystick.Buttons button) =>
        DrawReviewButton(g, x, y, 1, anchor, id, method, button);

    public static void DrawReviewButton(Graphics g, int x, int y, float scale, int anchor, int id, AddTouchDelegate method) =>
        DrawReviewButton(g, x, y, scale, anchor, id, method, Joystick.Buttons.None);

    /// <summary>Thanks the player and asks for a review, until he has been to the store page once. Without such a page it draws nothing.</summary>
    /// <param name="button">Clicks it as well.</param>
    public static void DrawReviewButton(Graphics g, int x, int y, float scale, int anchor, int id, AddTouchDelegate method, Joystick.Buttons button)
    {
        if (!Config.IsDesktop || Config.IsXbox() || !Config.HasStorePage || R.Library.Dazorovu.ButtonReview is not { } picture)
            return;
        if (steamThanksState_ == -1)
            steamThanksState_ = PreferenceStore.GetInt(PREF_STEAM_REVIEW, 0);
        if (steamThanksState_ == 1)
            return;

        var s = scale * ReviewScale;
        var box = picture.GetBRect(0, 0);
        var (halfWidth, halfHeight) = ((int)(s * (int)(box.Width / 2)), (int)(s * (int)(box.Height / 2)));
        x += (anchor & Graphics.ANCHOR_LEFT) != 0 ? halfWidth : (anchor & Graphics.ANCHOR_RIGHT) != 0 ? -halfWidth : 0;
        y += (anchor & Graphics.ANCHOR_TOP) != 0 ? halfHeight : (anchor & Graphics.ANCHOR_BOTTOM) != 0 ? -halfHeight : 0;

        g.PushOrigin(0, 0, false);
        R.Library.Dazorovu.DrawButton(g, picture, x, y, s, id, ReviewValue);
        var option = TouchOption.Create(TouchOption.FLAG_MAX_PRIORITY).Margin(5, 5, 5, 5).Button(button, 0, 0, 0, ReviewHintScale);
        option.onTouchEvent = OnReviewTouch;
        method(g, id, x + (int)(box.X * s), y + (int)(box.Y * s), (int)(box.Width * s), (int)(box.Height * s), ReviewValue, option);
        if (!Config.FRAMEWORK)
            Joystick.ShowButton(g, button, x + s * (box.Width + box.X), y + (int)(s * box.Y), ReviewHintScale);
        g.PopOrigin();
    }

    /// <summary>The player is asked again.</summary>
    public static void ForgetReview()
    {
        PreferenceStore.DeleteKey(PREF_STEAM_REVIEW);
        PreferenceStore.Save();
        steamThanksState_ = -1;
    }

    static void OnReviewTouch(TouchEvent e)
    {
        if (e.type != TouchEvent.TYPE_CLICK)
            return;
        steamThanksState_ = 1;
        PreferenceStore.SetInt(PREF_STEAM_REVIEW, 1);
        PreferenceStore.Save();
        Canvas.JumpReview();
    }
}
