/*
 * Maps button names to the canvas's key codes for input checks, and draws button hints directly,
 * through the canvas, or until seen. The last kind live in a list that is read from
 * PreferenceStore on first use and written back when a hint is added or retired. ShowOnceButton
 * notes the form and the frame of each drawing, and UpdateOnceButtons compares them with the
 * current state to hide a hint until ResetOnceButtons. Nothing is drawn unless a controller was
 * the last input device.
 */
using vanto.nexa.io;

namespace vanto.nexa.ui;

/// <summary>Game-pad buttons as the screens name them, and the hints that show which button does what.</summary>
public static class Joystick
{
    /// <summary>
    /// The numbers are saved with the hints and passed to the drawing code, so renumbering would
    /// make stored hints point to other buttons.
    /// </summary>
    public enum Buttons
    {
        None = -1,
        A = 0,
        B = 1,
        X = 2,
        Y = 3,
        L = 6,
        R = 7,
        ZL = 8,
        ZR = 9,
    }

    /// <summary>A hint that is shown until the player has seen it once, also after a restart.</summary>
    public class OnceButton
    {
        public Buttons button_;

        /// <summary>Class name of the form, "_" and the caller's key. No comma.</summary>
        public string key_;
        public bool visible_;
        public FormBase form_;
        public int lastDrawFrame_;

        public string Pack() => $"{(int)button_},{key_},{(visible_ ? 1 : 0)}";

        /// <returns>False: damaged text, nothing is changed.</returns>
        public bool Unpack(string src)
        {
            // Needs exactly three parts: "0,Menu_ok,1" is button A, still visible. A comma inside
            // the key would make four, and the hint would be lost on loading.
            if (src.Split(',') is not [var button, var key, var visible] || !int.TryParse(button, out var number))
                return false;
            (button_, key_, visible_) = ((Buttons)number, key, visible == "1");
            return true;
        }
    }

    const string ONCEBUTTON_PREF_KEY = "@ONCE_BUTTONS2";
    const int GlyphScale = 34;

    /// <summary>
    /// Has no entry for None, so the checks below test for it before the lookup, which would throw.
    /// </summary>
    static readonly Dictionary<Buttons, int> keyCode_ = new()
    {
        [Buttons.A] = Canvas.KEY_A,
        [Buttons.B] = Canvas.KEY_B,
        [Buttons.X] = Canvas.KEY_X,
        [Buttons.Y] = Canvas.KEY_Y,
        [Buttons.L] = Canvas.KEY_L,
        [Buttons.R] = Canvas.KEY_R,
        [Buttons.ZL] = Canvas.KEY_ZL,
        [Buttons.ZR] = Canvas.KEY_ZR,
    };

    static List<OnceButton> onceButtons_;

    /// <summary>A button whose hint has just appeared does nothing for a moment.</summary>
    public static bool AutoDisplayAssign { get; set; }

    public static bool CheckKeyPulse(Buttons b) => b != Buttons.None && Canvas.GetInstance().CheckKeyPulse(keyCode_[b]);
    public static bool CheckKeyState(Buttons b) => b != Buttons.None && Canvas.GetInstance().CheckKeyState(keyCode_[b]);
    public static bool CheckKeyRepeat(Buttons b) => b != Buttons.None && Canvas.GetInstance().CheckKeyRepeat(keyCode_[b]);

    /// <summary>Hints are for players who hold a controller, not for those who could.</summary>
    public static bool IsShown() => Config.JOYSTICK_ENABLE && Canvas.GetInstance().lastInputDevice_ == Canvas.InputDevices.Joystick;

    public static void ShowButton(Graphics g, Buttons b, float x, float y, int scaleRatio)
    {
        if (b == Buttons.None || !IsShown())
            return;
        // Integer percent: a ratio of 100 gives 34, drawn through a 0.34 matrix. Only ratios 295
        // to 297 give 100 and need no matrix.
        var scale = scaleRatio * GlyphScale / 100;
        if (scale != 100)
            g.PushMatrix(Matrix.ScaleTemporary(scale / 100f, scale / 100f, 0, 0));
        R.Library.Dazorovu.DrawButtons(g, (int)x, (int)y, (int)b, 0, true);
        if (scale != 100)
            g.PopMatrix();
    }

    /// <summary>Has the canvas draw the hint above everything else; it fades with each press of the button.</summary>
    public static void ShowFadeButton(Graphics g, Buttons b, float x, float y, int registerID, int scaleRatio)
    {
        if (b == Buttons.None || !IsShown())
            return;
        var canvas = Canvas.GetInstance();
        canvas.SetSteamOffsetEnable(false);
        // The canvas gets absolute positions, so origin and scale are worked in here: scale 200,
        // origin 10 and x 5 give 30.
        canvas.SetJoystickButtonDraw((int)b, (int)(g.GetScale() * (g.GetOriginFX() + x) / 100), (int)(g.GetScale() * (g.GetOriginFY() + y) / 100), registerID, scaleRatio);
        canvas.SetSteamOffsetEnable(true);
    }

    public static void ShowOnceButton(Graphics g, Buttons b, float x, float y, string key, int scaleRatio)
    {
        if (b == Buttons.None || !IsShown())
            return;
        var form = FormManagerBase.GetInstance()?.GetCurrentForm();
        var fullKey = $"{form?.GetTypeName()}_{key}";
        var hint = GetOnceButtons().Find(h => h.button_ == b && h.key_ == fullKey);
        // Retired hints stay in the list with visible_ false; removing them would make them new,
        // and shown, again.
        if (hint == null)
        {
            hint = new OnceButton { button_ = b, key_ = fullKey, visible_ = true };
            GetOnceButtons().Add(hint);
            SaveOnceButtons();
        }
        // The form is not saved, so a loaded hint has none until it is asked for here; until then
        // UpdateOnceButtons passes over it.
        hint.form_ ??= form;
        if (!hint.visible_)
            return;
        ShowButton(g, b, x, y, scaleRatio);
        hint.lastDrawFrame_ = IApplication.TotalFrames;
    }

    /// <summary>The two triggers on both sides of something this wide.</summary>
    public static void ShowOnceButtonZLZR(Graphics g, float x, float y, float width, string key, int scaleRatio)
    {
        ShowOnceButton(g, Buttons.ZL, x - 12, y, key, scaleRatio);
        ShowOnceButton(g, Buttons.ZR, x + width + 12, y, key, scaleRatio);
    }

    public static List<OnceButton> GetOnceButtons()
    {
        if (onceButtons_ != null)
            return onceButtons_;
        onceButtons_ = [];
        // With nothing stored, Split still yields one empty line, which Unpack rejects, leaving
        // the list empty.
        foreach (var line in PreferenceStore.GetString(ONCEBUTTON_PREF_KEY, "").Split('\n'))
        {
            var hint = new OnceButton();
            if (hint.Unpack(line))
                onceButtons_.Add(hint);
        }
        return onceButtons_;
    }

    public static void SaveOnceButtons()
    {
        if (onceButtons_ == null)
            return;
        PreferenceStore.SetString(ONCEBUTTON_PREF_KEY, string.Join('\n', onceButtons_.ConvertAll(h => h.Pack())));
        PreferenceStore.Save();
    }

    /// <summary>Retires the hints that the player has seen.</summary>
    public static void UpdateOnceButtons()
    {
        if (onceButtons_ == null)
            return;
        var isChanged = false;
        var manager = FormManagerBase.GetInstance();
        foreach (var hint in onceButtons_)
        {
            if (!hint.visible_ || hint.form_ is not { } form)
                continue;
            // Seen means the form is in front, nothing is waiting and the hint was not drawn in
            // this frame: last drawn in frame 500, it can retire from 501.
            var isSeen = form.CheckMainWindow() && manager.GetTopForm() == form && !manager.IsWait()
                && IApplication.TotalFrames > hint.lastDrawFrame_;
            // A form that is gone retires its hint even if the test above failed.
            if (form.IsAlive() && !isSeen)
                continue;
            hint.visible_ = false;
            isChanged = true;
        }
        if (isChanged)
            SaveOnceButtons();
    }

    public static void ResetOnceButtons()
    {
        PreferenceStore.DeleteKey(ONCEBUTTON_PREF_KEY);
        PreferenceStore.Save();
        // Emptied, not set to null; the next ShowOnceButton adds its hint anew as visible.
        onceButtons_?.Clear();
    }
}
