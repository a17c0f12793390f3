namespace vanto.nexa.io;

// Phones: the data path belongs to the package on the shared card, the records to the device's own memory.
partial class Storage
{
    const string PREF_STORAGE_PATH = "_storage_path";

    // -1 until the record folder was tried; then 1 when it can be written, else 0.
    static int _storage_path_value = -1;

    /// <summary>".../data/PACKAGE/files" gives "data/data/PACKAGE", or the folder of a second user of the phone.</summary>
    internal static string GetAndroidBase(string dataPath)
    {
        var start = dataPath.LastIndexOf("data/", StringComparison.Ordinal) + "data/".Length;
        var package = dataPath[start..dataPath.LastIndexOf("/files", StringComparison.Ordinal)];
        return Config.MULTI_USER_ENABLE && !VantoPlugin.IsOwner()
            ? "data/user/" + VantoPlugin.GetSerialNumberForUser() + "/" + package
            : "data/data/" + package;
    }

    static string GetWritableAndroidFolder(string folder)
    {
        if (_storage_path_value == -1)
        {
            if (!PreferenceStore.HasKey(PREF_STORAGE_PATH))
            {
                PreferenceStore.SetInt(PREF_STORAGE_PATH, CanWrite(folder) ? 1 : 0);
                PreferenceStore.Save();
            }
            _storage_path_value = PreferenceStore.GetInt(PREF_STORAGE_PATH);
        }
        return _storage_path_value == 1 ? folder : Machine.DataFolder.TrimEnd('/') + folder[folder.IndexOf("/rs", StringComparison.Ordinal)..];
    }

    static bool CanWrite(string folder)
    {
        var file = folder + "/storage_test.bin";
        try
        {
            Directory.CreateDirectory(folder);
            File.WriteAllBytes(file, []);
            File.Delete(file);
            return true;
        }
        catch (UnauthorizedAccessException)
        {
            return false;
        }
    }
}
