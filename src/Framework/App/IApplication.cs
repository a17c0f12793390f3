using System.Reflection;

namespace vanto.nexa.ui;

/// <summary>
/// The one object through which the frame loop drives the program. A game derives one class from it, whose constructor
/// calls <see cref="Init"/>. Its callbacks run on the UI thread, in the order of the files beside this one:
/// .Boot (once), .Frame (every frame), .Lifecycle (focus, pause, quit); .Tasks brings work from other threads here.
/// </summary>
public abstract partial class IApplication
{
    static IApplication instance_;

    /// <summary>The module in which types are looked up by name.</summary>
    static Assembly entryAssembly_;

    /// <summary>What stopped the boot, null when nothing did.</summary>
    static Exception bootError_;

    /// <summary>A counted frame ran since the last repaint: animations may go on.</summary>
    public static bool commonFramesUpdate_;

    /// <summary>
    /// An input method holds text that is not yet decided, or did so a frame ago: the Return that decides it, and the Escape
    /// that drops it, are not for the game.
    /// </summary>
    public static bool ImeComposition;

    /// <summary>Off: the program runs on with an empty form stack.</summary>
    public static bool TerminateCheckEnable = true;

    public bool termination_;
    public bool visible_;
    public bool isFocus_;
    public bool isPause_;

    public int totalFrames_;
    public int viewportWidth_ = 240;
    public int viewportHeight_ = 240;

    readonly Handler handler_ = new();
    CommonControl commonControl_ = new();
    string dataPath_;
    bool created_;

    /// <summary>A repaint or a pointer event is being handled.</summary>
    public bool rendering_;

    /// <summary>The update tasks and <see cref="OnUpdate"/> are running.</summary>
    public bool update_;

    public static void Init(IApplication app) => instance_ = app;
    public static IApplication GetCurrentApp() => instance_;
    public static Assembly GetEntryAssembly() => entryAssembly_;

    public virtual FormManagerBase GetFormManager() => FormManagerBase.GetInstance();
    /// <summary>The framework's own pictures.</summary>
    public ResourceManager GetResource() => R.Library.Dazorovu.resource;
    public string GetSourceURL() => Config.URL_PACKAGE;
    public Handler GetHandler() => handler_;
    public CommonControl GetCommonControl() => commonControl_;
    public void SetCommonControl(CommonControl control) => commonControl_ = control;

    /// <summary>Folder of this player's records.</summary>
    public string GetDataPath() => dataPath_ ??= Machine.DataFolder;

    /// <summary>At creation, once the data folder is known.</summary>
    public virtual void OnAwake() { }
    /// <summary>At creation, before the framework's own pictures load: the game makes its objects and its first form.</summary>
    public virtual void OnCreate() { }
    public virtual void OnStart() { }
    /// <summary>Whenever the window gains the focus, also once at the start.</summary>
    public virtual void OnRestart() { }
    public virtual void OnStop() { }
    public virtual void OnResume() { }
    public virtual void OnSuspend() { }
    public abstract void OnUpdate();
    public abstract void OnDraw();
    /// <summary>The player switched between window and full screen, and expects to find it so next time.</summary>
    public virtual void OnFullScreen(bool isFullScreen) { }
    public virtual void OnRender() { }
    public virtual void OnDestroy() { }
}
