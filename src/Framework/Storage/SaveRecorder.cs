using vanto.nexa.system;

namespace vanto.nexa.ui;

/// <summary>
/// Decides when a game saves, and on which thread. A frame's update holds the recorder's lock, so that no save sees half
/// a step of the game.
/// </summary>
public abstract partial class SaveRecorder : SaveRecorderBase
{
    /// <summary>Milliseconds.</summary>
    const int LockPoll = 10;

    /// <summary>Given by the game; changes nothing here.</summary>
    protected readonly bool existAutoSave_;

    readonly object lockGate_ = new();
    Thread lockThread_;
    int lockThreadCount_;
    long lockNumber_;

    /// <summary>One save at a time.</summary>
    readonly Lock SaveGame_lock = new();

    /// <summary>Saves that wait for the end of the frame's update: a manual one, an auto-save.</summary>
    readonly bool[] saveReserve_ = new bool[2];

    protected SaveRecorder(bool existAutoSave) => existAutoSave_ = existAutoSave;

    public abstract void OnSaveGame(bool auto);
    public abstract void OnSaveSystem();
    public virtual void PreSaveGame() { }
    public virtual void PostSaveGame() { }

    /// <summary>Waits while another thread holds the lock. The same thread may take it again.</summary>
    public override void Lock() => Lock(false);

    /// <param name="untilBreak">Gives up when the auto-save is to stop: who holds the lock may be waiting for its end.</param>
    bool Lock(bool untilBreak)
    {
        lock (lockGate_)
        {
            while (lockThreadCount_ > 0 && lockThread_ != Thread.CurrentThread)
            {
                if (untilBreak && IsBreak())
                    return false;
                Monitor.Wait(lockGate_, LockPoll);
            }
            if (lockThreadCount_++ == 0)
                lockNumber_++;
            lockThread_ = Thread.CurrentThread;
            return true;
        }
    }

    /// <summary>
    /// How often the lock has been taken; -1 while somebody holds it. Between two equal answers no update of the game ran.
    /// </summary>
    long GetQuietNumber()
    {
        lock (lockGate_)
            return lockThreadCount_ > 0 ? -1 : lockNumber_;
    }

    public void Unlock() => Unlock(false);

    public override void Unlock(bool forced)
    {
        lock (lockGate_)
        {
            if (--lockThreadCount_ < 1 || forced)
            {
                lockThreadCount_ = 0;
                lockThread_ = null;
                Monitor.PulseAll(lockGate_);
            }
        }
        if (forced)
            RunReservedSaves();
    }

    void RunReservedSaves()
    {
        for (var i = 0; i < saveReserve_.Length; i++)
        {
            if (!saveReserve_[i])
                continue;
            saveReserve_[i] = false;
            try
            {
                SaveGame(i == 1, true);
            }
            catch (Exception e) when (e is not ThreadEnd)
            {
                Log.Error(e);
            }
        }
    }

    /// <summary>Saves the game on the UI thread and waits for it. What goes wrong there is thrown here.</summary>
    /// <param name="immediate">False: at the end of this frame's update, and nobody hears of a failure.</param>
    public void SaveGame(bool auto, bool immediate)
    {
        UiThread.Run(() => SaveGameNow(auto, immediate));
        if (immediate)
            IApplication.GetCurrentApp()?.StartAsyncConnectThread();
    }

    void SaveGameNow(bool auto, bool immediate)
    {
        lock (SaveGame_lock)
        {
            if (!immediate)
            {
                saveReserve_[auto ? 1 : 0] = true;
                return;
            }
            Lock();
            try
            {
                // The player's own save counts more than an older state that is still being packed.
                if (!auto)
                    CancelAutoSave();
                VantoBase.GetInstance().OnSaveGameBegin();
                PreSaveGame();
                OnSaveGame(auto);
                PostSaveGame();
                VantoBase.GetInstance().OnSaveGameEnd();
            }
            finally
            {
                Unlock(false);
            }
        }
    }

    /// <summary>The game broke in the middle of a step: nothing of it may reach the disk any more.</summary>
    public virtual void AbandonSaves()
    {
        CancelAutoSave();
        Array.Clear(saveReserve_);
    }

    public void SaveSystem() => UiThread.Run(() =>
    {
        lock (SaveGame_lock)
            OnSaveSystem();
    });
}
