/*
 * Puts the running game's prefix before each key and passes the call on to PlayerPrefs, so setters
 * need a Save here as well before the disk has them.
 */
namespace vanto.nexa.io;

/// <summary>The preferences of the running game. Where several games share them, each has a prefix of its own.</summary>
public static class PreferenceStore
{
    /// <summary>
    /// The root folder comes first, and nothing is added between it and the key: "games/a" and
    /// "volume" give "games_avolume". Without a root folder, "root_" marks the key only where
    /// packages share the file.
    /// </summary>
    public static string GetKey(string key) =>
        Config.ROOT_FOLDER != "" ? Config.ROOT_FOLDER.Replace('/', '_') + key
        : Config.MULTIPLE_PACKAGE ? "root_" + key
        : key;

    public static bool HasKey(string key) => PlayerPrefs.HasKey(GetKey(key));
    public static void DeleteKey(string key) => PlayerPrefs.DeleteKey(GetKey(key));

    public static int GetInt(string key, int defaultValue = 0) => PlayerPrefs.GetInt(GetKey(key), defaultValue);
    public static float GetFloat(string key, float defaultValue = 0) => PlayerPrefs.GetFloat(GetKey(key), defaultValue);
    public static string GetString(string key, string defaultValue = "") => PlayerPrefs.GetString(GetKey(key), defaultValue);

    public static void SetInt(string key, int value) => PlayerPrefs.SetInt(GetKey(key), value);
    public static void SetFloat(string key, float value) => PlayerPrefs.SetFloat(GetKey(key), value);
    public static void SetString(string key, string value) => PlayerPrefs.SetString(GetKey(key), value);

    public static void Save() => PlayerPrefs.Save();

    public static void DeleteAll()
    {
        // It would take the other games' settings along.
        if (Config.MULTIPLE_PACKAGE)
            throw new Exception("DeleteAll は使えません。");
        // Clears the keys in memory; the file follows at the next Save.
        PlayerPrefs.DeleteAll();
    }

    public static bool IsFileSystem() => false;
}
