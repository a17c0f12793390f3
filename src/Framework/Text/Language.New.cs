using R.Library;

namespace vanto.nexa.util;

// The "NEW" badge on the language button, up from the first start and after an update with more languages, until the
// player has looked. And two switches of the editor that pretend another input device.
partial class Language
{
    public const int LANGUAGENEW_STATE_INIT = 0;
    public const int LANGUAGENEW_STATE_NONE = 1;
    public const int LANGUAGENEW_STATE_DISP = 2;

    const int BadgeFrames = 16;

    static int newState_;
    static int newFrame_;

    /// <summary>What the editor was told to pretend.</summary>
    public static string JOYSTICK_EMULATION;

    public static void SetNewLanguageState(int state) => newState_ = state;

    /// <summary>Once at the start.</summary>
    public static void CheckNewLanguage()
    {
        if (newState_ != LANGUAGENEW_STATE_INIT)
            return;
        newState_ = LANGUAGENEW_STATE_NONE;
        if (!PreferenceStore.HasKey(PREF_LANG_NEW))
        {
            Log.Print("PlayerPrefs[PREF_LANG_NEW]    Not");
            newState_ = LANGUAGENEW_STATE_DISP;
            return;
        }
        var seen = PreferenceStore.GetInt(PREF_LANG_NEW);
        var count = systemLangPackFiles_?.Length ?? 0;
        if (seen != count)
            Log.Print($"[CheckNewLanguage]    langs.Length({count})    prev({seen})");
        if (seen < count)
            newState_ = LANGUAGENEW_STATE_DISP;
    }

    /// <summary>The player has opened the list of languages.</summary>
    public static void SaveNewLanguage()
    {
        newState_ = LANGUAGENEW_STATE_NONE;
        var count = systemLangPackFiles_?.Length ?? 0;
        PreferenceStore.SetInt(PREF_LANG_NEW, count);
        PreferenceStore.Save();
        Log.Print($"SaveNewLanguage({PREF_LANG_NEW}, {count})");
    }

    public static void DeleteNewLanguage()
    {
        PreferenceStore.DeleteKey(PREF_LANG_NEW);
        PreferenceStore.Save();
    }

    /// <param name="yFrame">Frame of the bobbing, -1: it runs by itself.</param>
    /// <param name="sebFrame">Frame of the picture, -1: the same.</param>
    public static void DrawNewLanguage(Graphics g, int x, int y, int yFrame, int sebFrame)
    {
        if (newState_ != LANGUAGENEW_STATE_DISP)
            return;
        newFrame_ = (newFrame_ + 1) % BadgeFrames;
        var bob = yFrame == -1 ? newFrame_ : yFrame;
        Dazorovu.DrawNewText(g, x - 0.5f, y + 16 - bob / 8, sebFrame == -1 ? newFrame_ : sebFrame, 0.75f);
    }

    public static bool IsJoystickEmulation() => IsEmulation("joystick");
    public static bool IsKeyboardEmulation() => IsEmulation("keyboard");

    static bool IsEmulation(string device)
    {
        if (!Config.IsEditor)
            return false;
        JOYSTICK_EMULATION ??= ReadEditorSetting("JOYSTICK_EMULATION");
        return device.Equals(JOYSTICK_EMULATION, StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>The editor's settings have no prefix: they hold for every game.</summary>
    static string ReadEditorSetting(string key) => (string)UiThread.Run(() => PlayerPrefs.GetString(key));
}
