/*
 * Holds all settings as strings in one dictionary, which Values loads from the file at the first
 * use. Setters and deletions change only this dictionary, and nothing reaches the disk until Save
 * writes it out as a whole. Numbers are turned to text and back with the invariant culture, so the
 * file reads the same under any system language.
 */
using System.Globalization;
using System.Text;

namespace vanto.nexa.io;

/// <summary>
/// The file behind <see cref="PreferenceStore"/>, which is what games use: a text beside the records, with a key and a value
/// on each line. Used on the UI thread only.
/// </summary>
public static class PlayerPrefs
{
    const string FILE = "preferences.txt";

    static Dictionary<string, string> values = [];
    static string loadedFrom;

    static Dictionary<string, string> Values
    {
        get
        {
            // True at the first use, and again when the data folder has changed: the other
            // folder's file is then loaded, and changes that were not saved are lost.
            if (loadedFrom != Machine.DataFolder)
            {
                loadedFrom = Machine.DataFolder;
                values = Load();
            }
            return values;
        }
    }

    static string FilePath => Path.Combine(Machine.DataFolder, FILE);

    public static bool HasKey(string key) => Values.ContainsKey(key);
    public static void DeleteKey(string key) => Values.Remove(key);
    public static void DeleteAll() => Values.Clear();

    public static string GetString(string key, string defaultValue = "") => Values.GetValueOrDefault(key, defaultValue);
    public static void SetString(string key, string value) => Values[key] = value;

    /// <summary>
    /// A missing key reads as "", which doesn't parse, so it gives the default just as a text that
    /// is no number does.
    /// </summary>
    public static int GetInt(string key, int defaultValue = 0) =>
        int.TryParse(GetString(key), CultureInfo.InvariantCulture, out var value) ? value : defaultValue;
    public static void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public static float GetFloat(string key, float defaultValue = 0) =>
        float.TryParse(GetString(key), CultureInfo.InvariantCulture, out var value) ? value : defaultValue;
    public static void SetFloat(string key, float value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>A disk that refuses them is logged: no setting is worth the running game.</summary>
    public static void Save()
    {
        if (Machine.IsDataFolderTaken)
            return;
        // Escaping leaves one real tab in each line, the one between key and value, which is what
        // Load goes by.
        var lines = Values.Select(pair => Escape(pair.Key) + "\t" + Escape(pair.Value));
        try
        {
            AtomicFile.Write(FilePath, Encoding.UTF8.GetBytes(string.Join('\n', lines)));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Info("The preferences cannot be written.", e);
        }
    }

    /// <summary>
    /// No file gives no settings. When a key occurs twice, the later line wins.
    /// </summary>
    static Dictionary<string, string> Load()
    {
        var loaded = new Dictionary<string, string>();
        try
        {
            if (File.Exists(FilePath))
                foreach (var line in File.ReadAllText(FilePath).Split('\n'))
                    // A damaged line counts as none.
                    if (line.Split('\t') is [var key, var value])
                        loaded[StringUtil.Escape(key)] = StringUtil.Escape(value);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Info("The preferences cannot be read.", e);
        }
        return loaded;
    }

    /// <summary>
    /// The backslash goes first; otherwise those that the tab and the line break bring in would be
    /// doubled. A tab becomes a backslash and "t".
    /// </summary>
    static string Escape(string text) => text.Replace("\\", "\\\\").Replace("\t", "\\t").Replace("\n", "\\n");
}
