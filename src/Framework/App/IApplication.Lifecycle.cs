using vanto.nexa.analytics;
using vanto.nexa.system;
using vanto.nexa.system.notification.ui;

namespace vanto.nexa.ui;

// Focus, minimising, and the ways in which the program ends.
partial class IApplication
{
    /// <summary>Frames until a delayed end of the program, 0 = none.</summary>
    int delayQuitFrames_;

    internal void FocusChanged(bool isFocused)
    {
        if (bootError_ != null)
            return;
        isFocus_ = isFocused;
        if (isFocused)
        {
            OnRestart();
            visible_ = true;
            return;
        }
        visible_ = false;
        GetFormManager()?.Deactivate();
        OnStop();
    }

    internal void PauseChanged(bool isPaused)
    {
        if (bootError_ != null)
            return;
        isPause_ = isPaused;
        if (isPaused)
            Pause();
        else
            ComeBack();
    }

    void Pause()
    {
        NotifyManager.GetInstance()?.DoNotify();
        VantoPlugin.SetNotificationBackground(true);
        FormManagerBase.ProcessEvent(AppEventType.Hidden, null);
        TellForms(CallMethodType.Suspend);
        GetFormManager()?.Deactivate();
        OnSuspend();
    }

    void ComeBack()
    {
        NotifyManager.GetInstance()?.DoCancel();
        VantoPlugin.SetNotificationBackground(false);
        FormManagerBase.ProcessEvent(AppEventType.Resume, null);
        AnalyticsTracker.DispatchPageView();
        TellForms(CallMethodType.Resume);
        if (VantoAccount.IsOpendLoginPage)
            VantoAccount.Resume();
        OnResume();
        StartAsyncConnectThread();
        ClockTime.UpdateServerTime();
    }

    /// <summary>From the top down. A form that fails doesn't keep the others from hearing it.</summary>
    void TellForms(CallMethodType method)
    {
        if (GetFormManager() is not { } manager)
            return;
        for (var i = manager.GetFormsNum() - 1; i >= 0; i--)
        {
            try
            {
                manager.DoMethod(manager.GetForm(i), method, null);
            }
            catch (Exception e)
            {
                Log.Info(method.ToString(), e);
            }
        }
    }

    internal void SizeChanged()
    {
        DisplayMetrics.Update();
        AdjustSurfaces();
    }

    static void AdjustSurfaces()
    {
        try
        {
            Canvas.GetInstance(false)?.surfaceManager_?.DoAdjustSurfaceLayout();
        }
        catch (Exception e)
        {
            // Whoever waits must go on waiting; the next frame lays the surfaces out again.
            Log.Info("DoAdjustSurfaceLayout", e);
        }
    }

    /// <summary>The player closes the window: asks first. Without forms there is nothing to lose.</summary>
    internal void CloseRequested()
    {
        if (bootError_ == null && GetFormManager() is { } manager && manager.GetFormsNum() > 0)
            manager.ShowTerminationDialog();
        else
            TerminateCheck(true);
    }

    /// <summary>Ends the game. Only the first call acts.</summary>
    public void Terminate()
    {
        if (termination_)
            return;
        termination_ = true;
        JThread.abort_ = true;
        if (GetFormManager() is { } manager && manager.GetFormsNum() > 0)
            manager.RemoveAllForms();
        FormManagerBase.ProcessEvent(AppEventType.Exit, null);
        VantoBase.GetInstance()?.Finish();
        ClockTime.Destroy();
    }

    /// <summary>Ends the program once its last form is gone, or at once with <paramref name="force"/>.</summary>
    /// <returns>True when it ended.</returns>
    public bool TerminateCheck(bool force)
    {
        if (!force && splash_ != null && Config.IsXbox() || !TerminateCheckEnable)
            return false;
        if (!force && (GetFormManager() is { } manager && manager.GetFormsNum() > 0 || delayQuitFrames_ >= 1))
            return false;
        Terminate();
        // A page that was opened on the way out needs a moment.
        if (totalFrames_ == Canvas.lastOpenBrowserFrame_)
            delayQuitFrames_ = 3;
        else
            MainLoop.Quit();
        return true;
    }

    /// <summary>A stop that nothing can mend. Consoles may not end a program and ask the player to do it.</summary>
    public void Gameover()
    {
        var isConsole = Config.Platform is Platforms.NSwitch or Platforms.PS4 || Config.IsXboxConsole();
        if (isConsole && GetFormManager() is { } manager)
            manager.Push(new GameoverForm());
        else
            Terminate();
    }

    /// <summary>Time stood still for the player: no updates make up for it.</summary>
    public void Deactivate() => GetFormManager()?.Deactivate();

    /// <summary>The last thing before the process ends.</summary>
    internal void Quitting()
    {
        NotifyManager.GetInstance()?.DoNotify();
        VantoPlugin.SetNotificationBackground(true);
        FormManagerBase.ProcessEvent(AppEventType.Exit, null);
        XboxManager.Finish();
        OnDestroy();
        VantoPlugin.Finish();
        ActionReplay.Restore();
    }
}
