using vanto.nexa.panel;
using vanto.nexa.system;
using vanto.nexa.system.notification.ui;

namespace vanto.nexa.form;

// One frame is several passes. The first one updates the top form; the next one starts and finishes the forms that the
// update pushed and popped, updates a new top form, and so on, until a pass finds nothing more to do and ends the frame.
partial class FormManagerBase
{
    /// <summary>Slow motion updates in one of so many frames.</summary>
    const int SlowFrames = 20;

    /// <summary>A longer break is not made up for.</summary>
    const int LongestSkip = 999;
    const int SaveAttempts = 3;

    public int tagFps_;

    /// <summary>Frames of the last measured second.</summary>
    public int fps_;
    public bool pause_;
    bool firstPass_;
    bool resume_;
    bool frameAdvance_;
    bool slow_;
    int slowCount_;

    /// <summary>Frames without updates, and the form that asked for them.</summary>
    int wait_;
    FormBase waitForm_;
    bool serviceUpdate_;
    bool surfaceInitialized_;

    /// <summary>The soft keys show the labels that the forms asked for at the end of the frame.</summary>
    bool softlabel_ = true;
    bool saveLocked_;

    long updateStartTime_;
    long endUpdateTime_;

    /// <summary>The top form at the end of the last frame; null: no updates make up for lost time.</summary>
    FormBase endUpdateForm_;

    /// <summary>Milliseconds that a form with a rate of its own is ahead or behind.</summary>
    int frameRateBuf_;
    bool frameSkipped_;
    long oldTime_, fpsTime_, profilerTime_;
    int frameCount_;
    int vibeTime_, vibeFlag_;

    /// <summary>Runs one frame of the forms.</summary>
    public bool Execute()
    {
        firstPass_ = true;
        while (!_execute())
            firstPass_ = false;
        endUpdateTime_ = JSystem.CurrentTimeMillis();
        var isHeldBack = Config.DEBUG_SLOW && Canvas.GetInstance().CheckKeyState(Canvas.KEY_ASTERISK);
        endUpdateForm_ = IsReady(GetTopForm()) && !isHeldBack ? GetTopForm() : null;
        return true;
    }

    bool _execute()
    {
        var service = VantoBase.GetInstance();
        try
        {
            return RunPass(service);
        }
        catch
        {
            if (service != null)
                service.reserveSaveEnable = true;
            throw;
        }
        finally
        {
            RunReservedSave(service);
        }
    }

    /// <returns>True: the frame is finished.</returns>
    bool RunPass(VantoBase service)
    {
        thread_ = JThread.CurrentThread();
        if (GetFormsNum() == 0 && !(Config.GUI_DIALOG && Dialog.Current != null) || StopWhenTerminating())
            return true;
        // Not every desktop gives the focus to a window that asks for it, but whoever closes one waits for the question, and then the end.
        if (!showTerminationDialog_ && !termination_ && !CheckVisible())
            return true;

        var canvas = Canvas.GetInstance();
        if (canvas.surfaceManager_ != null && !surfaceInitialized_)
        {
            canvas.surfaceManager_.DoAdjustSurfaceLayout();
            surfaceInitialized_ = true;
        }
        NotifyManager.GetInstance()?.UpdateValues();
        WaitForUpdateLock();
        var now = JSystem.CurrentTimeMillis();
        updateStartTime_ = now == updateStartTime_ ? now + 1 : now;
        SaveRecorderBase.objectInstance?.Lock();
        saveLocked_ = true;

        ResumeTopForm();
        ExecuteInitAndFinish();
        if (StopWhenTerminating() || firstPass_ && AskForTermination())
            return true;
        ExecuteInitAndFinish();

        if (slow_ && ++slowCount_ % SlowFrames != 0)
        {
            canvas.DecideKeyState();
            DispatchTouches();
        }
        else if (pause_ || IsFormChanging())
        {
            PreUpdate();
            DispatchTouches();
        }
        else
        {
            if (!UpdateService(service) || CanUpdate() && !UpdateForms())
                return false;
            if (frameAdvance_)
            {
                SetPause(true);
                frameAdvance_ = false;
            }
        }
        EndFrame();
        return true;
    }

    bool StopWhenTerminating()
    {
        if (IApplication.GetCurrentApp() is not { termination_: true })
            return false;
        ClearStack();
        UnlockSaves();
        return true;
    }

    /// <summary>The game stands still while its window has no focus.</summary>
    bool CheckVisible()
    {
        if (IApplication.GetCurrentApp() is not { visible_: false })
        {
            SoundPlayer.GetInstance().Resume();
            return true;
        }
        endUpdateForm_ = null;
        // Nothing updates now, which is what saves wait for.
        UnlockSaves();
        waitLateUpdate_ = false;
        SoundPlayer.GetInstance().Suspend();
        IApplication.Sleep(100);
        return false;
    }

    void ResumeTopForm()
    {
        if (!resume_ || GetTopForm() is not { } top)
            return;
        currentForm_ = top;
        try
        {
            if (IsReady(top) && DoMethod(top, CallMethodType.Resume, null))
                resume_ = false;
            else
                WarnOfFalse(top, CallMethodType.Resume);
        }
        finally
        {
            currentForm_ = null;
        }
    }

    /// <returns>False: the service opened another form, begin a new pass.</returns>
    bool UpdateService(VantoBase service)
    {
        if (serviceUpdate_)
            return true;
        serviceUpdate_ = true;
        var top = GetTopForm();
        service?.Update();
        return top == GetTopForm();
    }

    /// <summary>False while the text panel is open or somebody asked to wait.</summary>
    bool CanUpdate()
    {
        if (FepPanel.Current is { } panel)
        {
            if (panel.Update())
                ExecuteInitAndFinish();
            if (Config.GUI_INPUTPANEL)
            {
                PreUpdate();
                return false;
            }
        }
        if (GetFormsNum() == 0)
            return false;
        ProcWait();
        return !IsWait();
    }

    /// <returns>True: nothing more to update, the frame can end.</returns>
    bool UpdateForms()
    {
        while (GetTopForm() is { } form)
        {
            if (form.formProcMode_ == MODE_PREUPDATE)
            {
                if (DispatchTouches() && IsWait())
                    return true;
                if (GetTopForm() != form)
                    continue;
                PreUpdate();
                // The back key may have closed the form just now.
                if (form.formProcMode_ != MODE_PREUPDATE)
                    continue;
                form.SetProcessMode(MODE_UPDATE);
            }
            else if (form.formProcMode_ != MODE_UPDATE)
                return true;

            var count = GetUpdateCount(form);
            if (count < 1 || !RunUpdates(form, count))
                return false;
            // The form closed itself: the one below gets its turn in this pass.
            ExecuteInitAndFinish();
            if (IsWait())
                return true;
        }
        return true;
    }

    int GetUpdateCount(FormBase form)
    {
        var targetFps = GetTargetFps();
        var rate = form.updateFrameRate_;
        if (form != endUpdateForm_)
            frameRateBuf_ = 0;
        var count = 1;
        if (rate != -1)
        {
            var period = Period(rate);
            var balance = frameRateBuf_ + Period(targetFps) - period;
            var more = period == 0 ? 0 : balance / period;
            frameRateBuf_ = balance - more * period;
            count += more;
        }
        if (form.frameSkip_ && form == endUpdateForm_)
        {
            var elapsed = JSystem.CurrentTimeMillis() - endUpdateTime_;
            if (elapsed <= LongestSkip && targetFps > 0)
            {
                elapsed = Math.Min(elapsed, 2000 / targetFps);
                count = Math.Max(count, (int)(elapsed / (1000.0 / (rate == -1 ? targetFps : rate)) + 0.1));
            }
        }
        return count;
    }

    static int Period(int rate) => rate == 0 ? 0 : 1000 / rate;

    /// <returns>True: the form closed itself.</returns>
    bool RunUpdates(FormBase form, int count)
    {
        var isFinished = false;
        currentForm_ = form;
        try
        {
            for (var i = 0; i < count; i++)
            {
                frameSkipped_ = i > 0;
                var isComplete = FepPanel.Current != null || DoMethod(form, CallMethodType.Update, null);
                if (isComplete && form.formProcMode_ == MODE_UPDATE)
                    form.SetProcessMode(MODE_DRAW);
                isFinished |= form.formProcMode_ == MODE_FINISH;
                if (GetTopForm() != form)
                    break;
                if (i + 1 < count && form.formProcMode_ == MODE_DRAW)
                    form.SetProcessMode(MODE_UPDATE);
            }
        }
        finally
        {
            frameSkipped_ = false;
            currentForm_ = null;
        }
        return isFinished;
    }

    void EndFrame()
    {
        UnlockSaves();
        waitLateUpdate_ = false;
        OnUpdated();
        serviceUpdate_ = false;
        AnswerSynchronize();
        StopWhenTerminating();
    }

    /// <summary>Runs the saves that were asked for during the frame.</summary>
    void UnlockSaves()
    {
        if (!saveLocked_)
            return;
        saveLocked_ = false;
        SaveRecorderBase.objectInstance?.Unlock(true);
    }

    static void RunReservedSave(VantoBase service)
    {
        if (service is not { reserveSaveEnable: true, reserveSave: not 0 })
            return;
        var saveAll = service.reserveSave == 2;
        service.reserveSave = 0;
        for (var attempt = 1; attempt <= SaveAttempts; attempt++)
        {
            try
            {
                if (saveAll)
                    service.SaveAll();
                else
                    service.Save();
                return;
            }
            catch (Exception e)
            {
                Log.Error("Save of the service failed", e);
                if (attempt == SaveAttempts)
                {
                    VantoPlugin.ShowToast(Language.LT("セーブに失敗しました【<0>】", e.Message), 1);
                    return;
                }
                GC.Collect();
                JThread.Sleep(500);
            }
        }
    }

    /// <summary>Hands out the touches of this frame, unless the top form is busy with the last ones.</summary>
    public void DoTouchEvents()
    {
        if (GetTopForm() is null or { formProcMode_: MODE_PREUPDATE })
            DispatchTouches();
        else if (Canvas.GetInstance().surfaceManager_ != null && CheckInitOrFinish())
            ExecuteInitAndFinish();
    }

    /// <returns>True: a handler opened or closed a form.</returns>
    bool DispatchTouches()
    {
        if (Canvas.GetInstance().surfaceManager_ is not { } surfaces)
            return false;
        surfaces.DoEvents();
        if (!CheckInitOrFinish())
            return false;
        ExecuteInitAndFinish();
        return true;
    }

    /// <summary>Latches the keys before an update.</summary>
    public virtual void PreUpdate() => Canvas.GetInstance().DecideKeyState();

    /// <summary>Called at the end of every frame.</summary>
    public virtual void Updated() { }

    public void OnUpdated()
    {
        var canvas = Canvas.GetInstance();
        if (softlabel_)
            canvas.UpdateSoftLabel();
        softlabel_ = true;
        Canvas.BackLight(true);
        var now = JSystem.CurrentTimeMillis();
        if (now - profilerTime_ >= 1000)
        {
            Profiler.SecondUpdate();
            profilerTime_ = now;
        }
        if (tagFps_ > 0)
            CountFrame(canvas);
        Updated();
    }

    void CountFrame(Canvas canvas)
    {
        // Newer hosts pace the frames themselves.
        while (VantoPlugin.GetNexaVarsion() < 540 && JSystem.CurrentTimeMillis() - oldTime_ < 1000 / tagFps_)
        {
            JThread.Yield();
            canvas.surfaceManager_?.CheckScreenRotation();
        }
        oldTime_ = JSystem.CurrentTimeMillis();
        if (oldTime_ - fpsTime_ > 999)
        {
            fps_ = Math.Max(frameCount_, 1);
            frameCount_ = 0;
            fpsTime_ = oldTime_;
        }
        else
            frameCount_++;
        if (vibeFlag_ == 1)
        {
            Canvas.Vibrator(50);
            vibeFlag_ = 2;
        }
    }

    public int GetTargetFps() => IsFormChanging() ? 120 : GetTopForm() is { frameRate_: not -1 } top ? top.frameRate_ : tagFps_;
    public void SetTargetFps(int fps) => tagFps_ = fps;
    public int GetFps() => fps_;

    /// <summary>This update only makes up for lost time: nobody will see its picture.</summary>
    public bool IsFrameSkipped() => frameSkipped_;

    /// <summary>Start of the current pass in milliseconds. No two passes have the same.</summary>
    public long GetUpdateStartTime() => updateStartTime_;

    public void SetPause(bool b)
    {
        pause_ = b;
        if (b)
            endUpdateForm_ = null;
    }

    public bool IsPause() => pause_;

    /// <summary>Runs one frame of a game that is paused.</summary>
    public void FrameAdvance()
    {
        if (!pause_)
            return;
        frameAdvance_ = true;
        pause_ = false;
    }

    public void SetSlow(bool b)
    {
        if (b && !Config.DEBUG)
            return;
        slow_ = b;
        slowCount_ = 0;
    }

    public bool IsSlow() => slow_;

    /// <summary>Updates no form for some frames. The rest of this frame counts as the first one.</summary>
    public virtual void SetWait(int frame)
    {
        wait_ = frame;
        waitForm_ = GetCurrentForm();
    }

    public bool IsWait() => wait_ > 0;
    public FormBase GetWaitForm() => IsWait() ? waitForm_ : null;

    public void ProcWait()
    {
        if (wait_ < 1 || --wait_ > 0)
            return;
        OnWaitFinished();
        ExecuteInitAndFinish();
    }

    public virtual void OnWaitFinished() { }

    public void StartVibrator(int ms) => (vibeTime_, vibeFlag_) = (ms, 1);
    public void StopVibrator() => vibeFlag_ = 0;
}
