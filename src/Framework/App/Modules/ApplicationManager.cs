namespace vanto.nexa.ui;

/// <summary>
/// Lets one program hold several games, one of which runs. The first one is the root; it starts the others by name, each
/// with records and static values of its own.
/// </summary>
public static partial class ApplicationManager
{
    static readonly Dictionary<string, GameModule> modules = [];

    static GameModule current;
    static Func<IApplication> createRoot;
    static int bootArg_;
    static BootFlags bootFlag_ = BootFlags.Default;

    /// <summary>No game runs inside this one.</summary>
    public static bool IsRootApplication => current == null;

    /// <summary>The hosted game that runs, null while it is the root.</summary>
    public static GameModule Current => current;
    public static string currentAssemblyName => current?.Name ?? RootName;
    public static int BootArg => bootArg_;
    public static BootFlags BootFlag => bootFlag_;

    static string RootName => IApplication.GetEntryAssembly()?.GetName().Name ?? "";

    public static void ResetBootFlag() => bootFlag_ = BootFlags.Default;

    /// <summary>Makes a game known. The root is named by how it is created again.</summary>
    public static void Register(GameModule module) => modules.Add(module.Name, module);
    public static void RegisterRoot(Func<IApplication> create) => createRoot = create;

    static GameModule Find(string name) => name != null && modules.TryGetValue(name, out var module) ? module : null;

    public static void Boot(string assemblyName, BootFlags bootFlags) => Boot(assemblyName, 0, bootFlags);

    /// <summary>Ends the running game and starts another one; the root without a name.</summary>
    public static void Boot(string assemblyName, int arg, BootFlags bootFlags) => UiThread.Run(() =>
    {
        if (IApplication.GetCurrentApp() == null)
            throw new InvalidOperationException("There is no scene object named main or Main.");
        var isBack = string.IsNullOrEmpty(assemblyName);
        (bootArg_, bootFlag_) = (arg, isBack ? bootFlags | BootFlags.BackToRoot : bootFlags);
        foreach (var offscreen in Offscreen.offscreenList_.ToArray())
            offscreen.Dispose();

        if (isBack && current == null)
            return;
        var module = isBack ? null : Find(assemblyName) ?? throw new InvalidOperationException("「" + assemblyName + "」のDLLが見つかりません。");
        var create = isBack ? createRoot : module.CreateApplication;
        if (create == null)
            throw new InvalidOperationException("「" + (isBack ? RootName : assemblyName) + "」の Main クラスが見つかりません。");

        IApplication.GetCurrentApp().OnDestroy();
        ReleaseAllResource();
        current = module;
        Config.ROOT_FOLDER = isBack ? "" : assemblyName + "/";
        MainLoop.Replace(create);
        if (!isBack)
            Config.ADMOB_ENABLE = bootFlags.HasFlag(BootFlags.AdMob);
        AssetReader.Refresh();
    });

    public static void ReleaseAllResource()
    {
        SoundPlayer.GetInstance().StopAll();
        var packs = ResourceManager.All;
        for (var i = packs.Length - 1; i >= 0; i--)
            packs[i].Dispose();
        var images = Image.All;
        for (var i = images.Length - 1; i >= 0; i--)
            images[i].Dispose();
    }
}
