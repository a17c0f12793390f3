namespace vanto.nexa.io;

// What the game sets once, before it opens the first store.
partial class RecordStore
{
    static Storage rootStorage_;
    static bool usePreference_;

    /// <summary>Packaged file for each record of store 1.</summary>
    static string[] resourceFiles_;

    static RecordStoreListener listener_;

    /// <summary>Phones keep records in their preferences when asked to. Everywhere else they are files.</summary>
    public static void SetPreferenceMode(bool use) => usePreference_ = use && Config.IsAndroidApp;

    /// <summary>Again after each change of <see cref="Config.ROOT_FOLDER"/>: stores opened later use the new folder.</summary>
    public static bool Setup()
    {
        rootStorage_ = OpenStorage(null);
        return true;
    }

    public static bool CreateRecordStore() => Setup();

    static Storage OpenStorage(string assemblyName) =>
        usePreference_ ? new PluginStorage() : Storage.Open(Storage.MEDIA_RECORDSTORE, true, assemblyName);

    /// <summary>Kept, never called.</summary>
    public static void SetListener(RecordStoreListener listener) => listener_ = listener;

    public static void SetResourceFiles(string[] files) => resourceFiles_ = files;
    public static string GetResourceFile(int id) => id < (resourceFiles_?.Length ?? 0) ? resourceFiles_[id] : null;

    public static void RegistResource(int id, string file)
    {
        if (id >= (resourceFiles_?.Length ?? 0))
            Array.Resize(ref resourceFiles_, id + 1);
        resourceFiles_[id] = file;
    }

    /// <summary>Returns the new record's number.</summary>
    public static int CreateResource(string file)
    {
        var id = resourceFiles_?.Length ?? 0;
        RegistResource(id, file);
        return id;
    }

    /// <summary>Store 0 record 5 is "0005".</summary>
    static string GetFileName(int rsId, int rcId)
    {
        if (rsId != RESOURCE_STORE || resourceFiles_ == null)
            return $"{rsId}{rcId:000}";
        var file = resourceFiles_[rcId];
        return file.EndsWith(".dat") ? file : file + ".dat";
    }
}
