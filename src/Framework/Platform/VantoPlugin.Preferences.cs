namespace vanto.nexa.native;

// The phone's own store of byte arrays by key, which holds the records there. Nothing is stored elsewhere.
partial class VantoPlugin
{
    public static void PutPreference(string key, byte[] data) => Tell("putPreference", Config.ROOT_FOLDER + key, data);
    public static void RemovePreference(string key) => Tell("removePreference", Config.ROOT_FOLDER + key);

    public static byte[] GetPreference(string key) =>
        Ask("existPreference", false, Config.ROOT_FOLDER + key) ? Ask<byte[]>("getPreference", null, Config.ROOT_FOLDER + key) : null;

    /// <summary>The keys of this game, with its folder in front. A game without a folder owns those without a slash.</summary>
    public static string[] GetPreferenceKeys() =>
        [.. (util.StringUtil.GetStrArray(Ask<string>("getPreferenceKeys", null)) ?? [])
            .Where(key => key != null && (Config.ROOT_FOLDER == "" ? !key.Contains('/') : key.StartsWith(Config.ROOT_FOLDER)))];
}
