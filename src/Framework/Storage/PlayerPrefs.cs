/*
 * Keeps settings as text in one dictionary in memory, with integers passing through the string
 * methods.
 */
namespace vanto.nexa.io;

/// <summary>Small settings that are not part of a save.</summary>
public static partial class PlayerPrefs
{
    static readonly Dictionary<string, string> values = [];

    public static string GetString(string key, string defaultValue) => values.GetValueOrDefault(key, defaultValue);
    public static void SetString(string key, string value) => values[key] = value;
    /// <summary>
    /// A missing key and text that is no int both end in the default: "abc" with default 5 gives 5.
    /// </summary>
    public static int GetInt(string key, int defaultValue) => int.TryParse(GetString(key, ""), out var value) ? value : defaultValue;
    public static void SetInt(string key, int value) => SetString(key, value.ToString());
    public static void DeleteKey(string key) => values.Remove(key);
    public static void Save() { }
}
