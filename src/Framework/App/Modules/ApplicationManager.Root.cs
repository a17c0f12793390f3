/*
 * Runs calls into other games while the record folder and the encryption key are switched to the
 * game that is asked. CallModule brackets a call with BeginContainerPlugin and EndAssemblyCall
 * through UiThread.Run; InvokeRootPlugin does the like for the root. The key table, filled by
 * RegisterEncryptionKey, takes precedence over the key a plug-in gives.
 */
using vanto.nexa.plugin;

namespace vanto.nexa.ui;

// What games ask of each other. Records and keys are those of the game that is asked, for as long as it answers.
partial class ApplicationManager
{
    static readonly Dictionary<string, byte[]> encryptionKeyTable_ = [];
    static IRootPlugin rootPlugin_;
    /// <summary>
    /// Holds a single folder. A second BeginContainerPlugin before EndAssemblyCall would overwrite
    /// it, so such pairs must not nest.
    /// </summary>
    static string rootFolderBackup_ = "";

    /// <summary>The one class of the first game that offers itself, null when there is none.</summary>
    public static IRootPlugin GetRootPlugin()
    {
        // Only a found plug-in is remembered; after a miss the next call searches the types again.
        if (rootPlugin_ != null)
            return rootPlugin_;
        var type = IApplication.GetEntryAssembly().GetTypes().FirstOrDefault(t => !t.IsAbstract && typeof(IRootPlugin).IsAssignableFrom(t));
        if (type == null)
        {
            Log.Info($"[ApplicationManager.GetRootPlugin] {RootName} に IRootPlugin を実装したクラスが見つかりません。", null);
            return null;
        }
        return rootPlugin_ = (IRootPlugin)Activator.CreateInstance(type);
    }

    /// <summary>Asks the first game something, with its own records open.</summary>
    public static T InvokeRootPlugin<T>(Func<IRootPlugin, T> func) => (T)UiThread.Run(() =>
    {
        ArgumentNullException.ThrowIfNull(func);
        // Kept in a local, unlike rootFolderBackup_, so a call inside another one gets its own
        // folder back.
        var folder = Config.ROOT_FOLDER;
        Encrypter.BackupKey();
        EnterFolder("");
        try
        {
            // The function receives null when the root has no plug-in and has to cope with that.
            return func(GetRootPlugin());
        }
        finally
        {
            EnterFolder(folder);
            Encrypter.RestoreKey();
        }
    });

    static void EnterFolder(string folder)
    {
        Config.ROOT_FOLDER = folder;
        RecordStore.Setup();
    }

    public static IContainerPlugin GetContainerPlugin(string assemblyName)
    {
        if (Find(assemblyName) is not { } module)
            Log.Error($"[ApplicationManager.GetContainerPlugin] アセンブリ {assemblyName} の読み込みに失敗しました。", null);
        else if (module.CreatePlugin == null)
            Log.Info($"[ApplicationManager.GetContainerPlugin] {assemblyName} に IContainerPlugin を実装したクラスが見つかりません。", null);
        else
            return module.CreatePlugin();
        return null;
    }

    /// <summary>Opens the records of a game until <see cref="EndAssemblyCall"/>. Null, and nothing changes, when it has no plug-in.</summary>
    public static IContainerPlugin BeginContainerPlugin(string assemblyName)
    {
        if (GetContainerPlugin(assemblyName) is not { } plugin)
            return null;
        rootFolderBackup_ = Config.ROOT_FOLDER;
        // A game "abc" gets the folder "abc/"; a blank name or the root's own gets the empty
        // folder.
        EnterFolder(string.IsNullOrWhiteSpace(assemblyName) || assemblyName == RootName ? "" : assemblyName + "/");
        Encrypter.BackupKey();
        // The plug-in is asked for its key only when none is registered, and by then its folder is
        // already entered.
        Encrypter.SetEncryptionKey(GetEncryptionKey(assemblyName) ?? plugin.GetEncryptionKey());
        return plugin;
    }

    /// <summary>
    /// Call it only after BeginContainerPlugin returned a plug-in. After null nothing was saved,
    /// and this would bring back the folder of an earlier call.
    /// </summary>
    public static void EndAssemblyCall()
    {
        EnterFolder(rootFolderBackup_);
        Encrypter.RestoreKey();
    }

    public static Dictionary<string, object> GetGamePlayData(string assemblyName, string[] args) =>
        (Dictionary<string, object>)CallModule(assemblyName, plugin => plugin.GetGamePlayData(args));

    /// <summary>Null for a game without a plug-in.</summary>
    static object CallModule(string assemblyName, Func<IContainerPlugin, object> call) => UiThread.Run(() =>
    {
        if (BeginContainerPlugin(assemblyName) is not { } plugin)
            return null;
        try
        {
            return call(plugin);
        }
        finally
        {
            EndAssemblyCall();
        }
    });

    public static void RegisterEncryptionKey(string assemblyName)
    {
        if (string.IsNullOrWhiteSpace(assemblyName) || encryptionKeyTable_.ContainsKey(assemblyName))
            return;
        // Asking for the key runs the game's own code; the current key is put back whatever that
        // code does, even if it throws.
        Encrypter.BackupKey();
        try
        {
            RegisterEncryptionKey(assemblyName, GetContainerPlugin(assemblyName)?.GetEncryptionKey());
        }
        finally
        {
            Encrypter.RestoreKey();
        }
    }

    /// <summary>The first key of a game stays.</summary>
    public static void RegisterEncryptionKey(string assemblyName, byte[] key)
    {
        if (!string.IsNullOrWhiteSpace(assemblyName) && key != null)
            encryptionKeyTable_.TryAdd(assemblyName, key);
    }

    /// <summary>
    /// A null name is looked up as "", which registration refuses, so the result is null as for an
    /// unknown game.
    /// </summary>
    public static byte[] GetEncryptionKey(string assemblyName) => encryptionKeyTable_.GetValueOrDefault(assemblyName ?? "");

    /// <summary>
    /// Compares the bytes, not the reference, and gives null when no entry matches.
    /// </summary>
    public static string SearchKeyAssembly(byte[] key) =>
        encryptionKeyTable_.FirstOrDefault(entry => entry.Value.AsSpan().SequenceEqual(key)).Key;
}
