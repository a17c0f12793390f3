namespace vanto.nexa.ui;

/// <summary>Decides when a game saves, and keeps saves out of the frame updates.</summary>
public abstract partial class SaveRecorder : SaveRecorderBase
{
    readonly bool existAutoSave_;

    protected SaveRecorder(bool existAutoSave) => existAutoSave_ = existAutoSave;

    public override void Lock() { }
    public void Unlock() => Unlock(false);
    public override void Unlock(bool forced) { }

    public abstract void OnSaveGame(bool auto);
    public abstract void OnSaveSystem();
    public virtual void PreSaveGame() { }
    public virtual void PostSaveGame() { }

    /// <param name="immediate">False: at the end of this frame's update.</param>
    public void SaveGame(bool auto, bool immediate) => UiThread.Run(() => OnSaveGame(auto));
    public void SaveSystem() => UiThread.Run(OnSaveSystem);
}
