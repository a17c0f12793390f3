namespace vanto.nexa.util;

// A log that outlives the program: one entry a line, among the player's preferences.
partial class Log
{
    const string PREF_LOG = "@PREF_LOG";

    public static void Write(string text)
    {
        UiThread.Run(() =>
        {
            PlayerPrefs.SetString(PREF_LOG, PlayerPrefs.GetString(PREF_LOG, "") + text + (text?.EndsWith('\n') == true ? "" : "\n"));
            PlayerPrefs.Save();
        });
        Info(text, null);
    }

    public static string Read() => (string)UiThread.Run(() => PlayerPrefs.GetString(PREF_LOG, ""));

    public static void Delete() => UiThread.Run(() =>
    {
        PlayerPrefs.DeleteKey(PREF_LOG);
        PlayerPrefs.Save();
    });
}
