/*
 * Carries the application through a frame: FrameUpdate advances input and game, FrameLateUpdate
 * runs posted work, PreRender notes when drawing begins, and OnGUI passes on input and draws on a
 * repaint. A stored bootError_ replaces all of this with an error text. While splash_ is set, the
 * game's own steps are left out but the frame still runs. TerminateCheck is asked at several
 * stages, because work in any of them may close the last form.
 */
using vanto.nexa.util;

namespace vanto.nexa.ui;

public delegate void UpdatedHandler(object sender, EventArgs args);

partial class IApplication
{
    /// <summary>How long the text of a boot error stays before the program ends.</summary>
    const int BootErrorMillis = 3001;

    /// <summary>How long the shoulder button is held to open the support screen.</summary>
    const int SupportHoldMillis = 4001;

    /// <summary>
    /// Milliseconds for which a trigger stays down before CheckDebugShortcuts acts.
    /// </summary>
    const int DebugHoldMillis = 401;

    /// <summary>The balloon template is built in this frame, when the first pictures are through.</summary>
    const int BalloonFrame = 5;

    /// <summary>
    /// Replaced only by compare and exchange, so that listeners can come and go on several threads
    /// without losing one another.
    /// </summary>
    UpdatedHandler updated_;
    long bootErrorBeginTime_;
    /// <summary>
    /// Clock times at which a hold began, 0 while nothing is held.
    /// </summary>
    long beginJoystickTime_, debugHoldBegin_;
    long lastUpdateDisplayMetrics_;
    long renderBeginTime_, renderTime_, updateTime_;

    /// <summary>Milliseconds of the last update, and from the last drawing's begin to its end.</summary>
    public long GetUpdateTime() => updateTime_;
    public long GetRenderTime() => renderTime_;
    public bool IsRendering() => rendering_ || Offscreen.IsRendering();

    /// <summary>Calls the listener once per frame. One that is already there is not added again.</summary>
    public void AddUpdatedEvent(UpdatedHandler listener)
    {
        UpdatedHandler old;
        // If another thread changed the list since it was read, the exchange fails and everything
        // repeats, including the search for a duplicate.
        do
        {
            old = updated_;
            if (old != null && Array.IndexOf(old.GetInvocationList(), listener) >= 0)
                return;
        }
        while (Interlocked.CompareExchange(ref updated_, old + listener, old) != old);
    }

    /// <summary>
    /// Taking away a listener that isn't there leaves the list unchanged.
    /// </summary>
    public void RemoveUpdatedEvent(UpdatedHandler listener)
    {
        UpdatedHandler old;
        do
            old = updated_;
        while (Interlocked.CompareExchange(ref updated_, old - listener, old) != old);
    }

    /// <summary>Everything that happens before the picture.</summary>
    internal void FrameUpdate()
    {
        if (bootError_ != null)
        {
            // Counted from the first update that sees the error, so a slow start takes nothing off
            // the time for reading.
            if (bootErrorBeginTime_ == 0)
                bootErrorBeginTime_ = JSystem.CurrentTimeMillis();
            // Forced, because forms that were already created would otherwise keep the program
            // open.
            if (JSystem.CurrentTimeMillis() - bootErrorBeginTime_ >= BootErrorMillis)
                TerminateCheck(true);
            return;
        }
        Profiler.FrameUpdate();
        using (Profiler.BeginSample("Update"))
        {
            XboxManager.Update();
            Canvas.GetInstance().Update();
            RawInput.Update();
            Trophy.Update();
            if (splash_ == null && CheckSupportShortcut())
                return;
            if (splash_ == null && Config.DEBUG && Config.JOYSTICK_ENABLE)
                CheckDebugShortcuts();
            // Asked once per update until the answer is 0 or 1; either one ends the asking.
            if (splash_ == null && updateAdvertisingId_ && VantoPlugin.CheckAdvertisingId() is 0 or 1)
            {
                advertisingId_ = VantoPlugin.GetAdvertisingId();
                updateAdvertisingId_ = false;
            }
            // TerminateCheck sets 3 when a page was opened in this frame: two updates only count
            // down, the third quits. The game itself stands still meanwhile.
            if (delayQuitFrames_ > 0)
            {
                if (--delayQuitFrames_ == 0)
                    MainLoop.Quit();
                return;
            }
            if (!TerminateCheck(false))
                CountedUpdate();
        }
    }

    void CountedUpdate()
    {
        UpdateResolution();
        // Updates that FrameUpdate leaves early are not counted. TerminateCheck compares this
        // number with the frame in which a page was last opened.
        totalFrames_++;
        commonFramesUpdate_ = true;
        var begin = JSystem.CurrentTimeMillis();
        update_ = true;
        if (begin - lastUpdateDisplayMetrics_ > 1000)
        {
            DisplayMetrics.Update();
            lastUpdateDisplayMetrics_ = begin;
        }
        // An exception skips the steps after it for this frame, listeners included. It is caught
        // here, so update_ is still cleared below.
        try
        {
            if (splash_ == null)
            {
                if (totalFrames_ >= BalloonFrame && !Balloon.HasTemplate())
                    Balloon.MakeTemplate();
                SoundPlayer.GetInstance().UpdateJingle();
                ExecuteUIMethods();
                ExecuteUpdateMethods();
                OnUpdate();
                StepRoutines();
            }
            // Unlike the game's steps above, listeners are called during the splash too.
            updated_?.Invoke(this, EventArgs.Empty);
        }
        catch (Exception e)
        {
            Error(e);
        }
        update_ = false;
        updateTime_ = JSystem.CurrentTimeMillis() - begin;
    }

    /// <summary>
    /// Holding the left shoulder button on the title screen opens the support screen, for players who can't get further.
    /// </summary>
    /// <returns>True: it opened.</returns>
    bool CheckSupportShortcut()
    {
        if (!Config.JOYSTICK_ENABLE || !Config.HasSupport)
            return false;
        var canvas = Canvas.GetInstance();
        var isHeld = GetFormManager()?.GetTopForm() is { } top && top.GetTypeName().Contains("Title")
            && canvas.GetSoftLabelL() == "ｻｲﾄ"
            && (canvas.GetJoystickButton(Canvas.JOYSTICK_INDEX_L, false) || canvas.GetJoystickButton(Canvas.JOYSTICK_INDEX_ZL, false));
        if (!isHeld)
        {
            // The hold must be unbroken: letting go, or a change of form or label, starts the time
            // again from zero.
            beginJoystickTime_ = 0;
            return false;
        }
        if (beginJoystickTime_ == 0)
            beginJoystickTime_ = JSystem.CurrentTimeMillis();
        // The form is looked up by name in the entry assembly. A game without that class never
        // gets past this point.
        if (JSystem.CurrentTimeMillis() - beginJoystickTime_ < SupportHoldMillis
            || GetEntryAssembly().GetType("form.SpForm") is not { } support)
            return false;
        beginJoystickTime_ = 0;
        GetFormManager().Push((FormBase)Activator.CreateInstance(support));
        return true;
    }

    /// <summary>
    /// A developer's pad: the left trigger held for a while presses key 0, the right one runs the game faster.
    /// </summary>
    void CheckDebugShortcuts()
    {
        if (GetFormManager()?.GetTopForm() is not { } top)
            return;
        var canvas = Canvas.GetInstance();
        // A trigger that the game has assigned to a key has a code other than 0 and is left to the
        // game.
        var isSkip = canvas.assignedKeyCodeZR_ == 0 && canvas.GetJoystickButton(Canvas.JOYSTICK_INDEX_ZR, false);
        // Key 0 is pressed only with exactly one form open, and not on the title.
        var isKey = canvas.assignedKeyCodeZL_ == 0 && canvas.GetJoystickButton(Canvas.JOYSTICK_INDEX_ZL, false)
            && GetFormManager().GetFormsNum() == 1 && !top.GetTypeName().Contains("Title");
        // Letting go ends the fast run at once, without a hold time, and notes the frame for the
        // pad's input guard.
        if (!isSkip && canvas.joystickSkip_)
        {
            canvas.joystickSkip_ = false;
            canvas.inputGuardJoystickAppFrame_ = totalFrames_;
        }
        // Once the fast run is on, there is nothing left to time while the trigger stays down.
        if (!isSkip && !isKey || canvas.joystickSkip_)
        {
            debugHoldBegin_ = 0;
            return;
        }
        if (debugHoldBegin_ == 0)
            debugHoldBegin_ = JSystem.CurrentTimeMillis();
        if (JSystem.CurrentTimeMillis() - debugHoldBegin_ < DebugHoldMillis)
            return;
        debugHoldBegin_ = 0;
        // With both triggers held, the fast run wins.
        if (isSkip)
            canvas.joystickSkip_ = true;
        else
        {
            canvas.KeyClick(Canvas.KEY_0);
            canvas.SetInputGuardJoystick();
        }
    }

    /// <summary>Runs what the update posted, before the picture is drawn.</summary>
    internal void FrameLateUpdate()
    {
        if (bootError_ != null || TerminateCheck(false))
            return;
        UpdateResolution();
        if (splash_ == null)
            ExecuteUIMethods();
        // The posted work may have closed the last form.
        TerminateCheck(false);
    }

    /// <summary>
    /// Has to come before the repaint it belongs to, since Repaint takes the difference for
    /// renderTime_.
    /// </summary>
    internal void PreRender() => renderBeginTime_ = JSystem.CurrentTimeMillis();

    /// <summary>The pointer did something, or it is time to draw.</summary>
    internal void OnGUI(bool isRepaint)
    {
        if (bootError_ != null)
        {
            if (isRepaint)
                DrawBootError();
            return;
        }
        if (TerminateCheck(false))
            return;
        UpdateResolution();
        // Counts calls, not frames: with 2, the next two calls neither read input nor draw,
        // whether they are repaints or not.
        if (resolutionChangedWait_ > 0)
        {
            resolutionChangedWait_--;
            return;
        }
        rendering_ = true;
        try
        {
            if (splash_ == null)
                ExecuteUIMethods();
            // An open panel keeps input from the canvas until UpdateGUI reports that it has
            // closed.
            if (guiMode_ == 0 || UpdateGUI())
            {
                var canvas = Canvas.GetInstance();
                if (Machine.Input.Touches.Length == 0)
                    canvas.touchCancel_ = false;
                if (!isRepaint)
                    canvas.OnInputUpdate();
            }
            // Posted work or input handled just above may have ended the game, whose forms are
            // then gone.
            if (isRepaint && !termination_)
                Repaint();
        }
        finally
        {
            // Also after an exception, or IsRendering would stay true between frames.
            rendering_ = false;
        }
    }

    void Repaint()
    {
        using (Profiler.BeginSample("OnDraw"))
        {
            if (commonFramesUpdate_)
                Seb.ThisFrameRenderAnimation();
            Seb.ResetThisFrameRender();
            Exception error = null;
            Graphics.InitGUIGroup();
            // An exception from a running game is held until the group is closed. Once
            // termination_ is set, the filter lets it pass to the caller, though the finally block
            // still closes the group.
            try
            {
                if (splash_ != null)
                    DrawSplash();
                else
                    OnDraw();
            }
            catch (Exception e) when (!termination_)
            {
                error = e;
            }
            finally
            {
                Graphics.EndGUIGroup();
            }
            // Only now: the message is a picture of its own.
            if (error != null)
            {
                Error(error);
                GetFormManager()?.RemoveAllForms();
            }
        }
        // Panel and notice follow the game's picture so that they lie over it, the notice on top.
        if (Config.GUI_INPUTPANEL)
            DrawGUI();
        DrawNotice();
        renderTime_ = JSystem.CurrentTimeMillis() - renderBeginTime_;
        WriteDrawLogs();
    }

    static void DrawSplash()
    {
        // Finished or failed, the splash is dropped, and the next update runs the game. A failure
        // is only logged and never stops the start.
        try
        {
            splash_.Draw();
            if (splash_.IsDisposed)
                splash_ = null;
        }
        catch (Exception e)
        {
            Log.Info("Splash", e);
            splash_ = null;
        }
    }

    void DrawBootError()
    {
        Graphics.InitGUIGroup();
        var g = Canvas.GetInstance().BeginPaint();
        g.SetColor(Graphics.BLACK);
        g.FillRect(0, 0, VantoPlugin.GetWidth(), VantoPlugin.GetHeight());
        // The size follows the screen: a ratio of 200 gives 200 * 9 / 100 = 18.
        g.PushFont((int)(GetScaleRatio(false) * 9 / 100));
        g.SetColor(Graphics.WHITE);
        // A failed sign-in shows just its message, other errors their full text with the stack
        // trace.
        g.DrawString(bootError_ is SignInException ? bootError_.Message : bootError_.ToString(), 5, 80, 17);
        g.PopFont();
        Canvas.GetInstance().EndPaint();
        Graphics.EndGUIGroup();
    }
}
