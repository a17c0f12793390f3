namespace vanto.nexa.form;

// How other threads stop the frames for a moment: the auto-save takes the update lock between two frames, and whoever
// reads several forms at once asks the frame thread to stand still.
partial class FormManagerBase
{
    /// <summary>Milliseconds.</summary>
    const int SuspiciousWait = 3000;

    /// <summary>The thread that runs the frames.</summary>
    JThread thread_;
    volatile bool requestSynchronize_, synchronizing_;
    volatile bool waitLateUpdate_;

    readonly Lock lockUpdateLock_ = new();
    volatile bool lockUpdate_;
    int lockUpdateCount_;

    /// <summary>When the frames first found the lock held; 0 = not yet.</summary>
    long lockUpdateTime_;

    /// <summary>Waits until the frame thread stands still between two frames. Not for the frame thread itself.</summary>
    public void BeginSynchronize()
    {
        while (requestSynchronize_ || synchronizing_)
            JThread.Sleep(1);
        synchronizing_ = false;
        requestSynchronize_ = true;
        while (!synchronizing_)
            JThread.Sleep(1);
    }

    public void EndSynchronize() => requestSynchronize_ = false;

    void AnswerSynchronize()
    {
        while (requestSynchronize_)
        {
            synchronizing_ = true;
            while (requestSynchronize_ && !JThread.abort_)
                JThread.Sleep(1);
            synchronizing_ = false;
            if (JThread.abort_)
                return;
            // A second thread that waits gets its turn in the same break.
            JThread.Yield();
            JThread.Sleep(10);
        }
    }

    /// <summary>Keeps the next frame from starting.</summary>
    public void LockUpdate()
    {
        lock (lockUpdateLock_)
        {
            if (!lockUpdate_)
                lockUpdateTime_ = 0;
            lockUpdate_ = true;
            lockUpdateCount_++;
        }
    }

    /// <returns>Milliseconds for which the frames stood still.</returns>
    public long UnlockUpdate()
    {
        lock (lockUpdateLock_)
        {
            if (--lockUpdateCount_ > 0)
                return 0;
            lockUpdateCount_ = 0;
            lockUpdate_ = false;
            return lockUpdateTime_ == 0 ? 0 : JSystem.CurrentTimeMillis() - lockUpdateTime_;
        }
    }

    void WaitForUpdateLock()
    {
        if (!lockUpdate_)
            return;
        lock (lockUpdateLock_)
        {
            if (lockUpdateTime_ == 0)
                lockUpdateTime_ = JSystem.CurrentTimeMillis();
        }
        while (lockUpdate_)
            JThread.Sleep(1);
        var waited = JSystem.CurrentTimeMillis() - lockUpdateTime_;
        if (waited > SuspiciousWait)
            Log.Info($"The frames stood still for {waited} ms: somebody held the update lock", null);
    }

    /// <summary>Waits for the end of the current frame's update.</summary>
    /// <returns>False: the application itself waits for this thread, go on without.</returns>
    public bool WaitLateUpdate()
    {
        var app = IApplication.GetCurrentApp();
        if (app.CheckUiThread())
            return true;
        waitLateUpdate_ = true;
        while (waitLateUpdate_)
        {
            if (app.IsWaiting())
            {
                waitLateUpdate_ = false;
                return false;
            }
            JThread.Sleep(1);
        }
        return true;
    }
}
