using System.Runtime.CompilerServices;
using vanto.nexa.system;

namespace vanto.nexa.form;

public enum CallMethodType
{
    Init,
    Update,
    Draw,
    Resume,
    Suspend,
    Finish,
}

/// <summary>
/// Holds the open forms as a stack, the lowest one first, and leads each of them from <see cref="MODE_INIT"/> to
/// <see cref="MODE_FINISH"/>. The stack changes on the UI thread only, or on the worker of an asynchronous change.
/// </summary>
public partial class FormManagerBase
{
    /// <summary>Pushed; <see cref="FormBase.Init"/> has not succeeded yet.</summary>
    public const int MODE_INIT = 0;

    /// <summary>Waits for the next update: keys and touches are latched before it.</summary>
    public const int MODE_PREUPDATE = 1;
    public const int MODE_UPDATE = 2;

    /// <summary>Updated in this frame; waits for the next paint.</summary>
    public const int MODE_DRAW = 3;

    /// <summary>Popped; <see cref="FormBase.Finish"/> has not succeeded yet.</summary>
    public const int MODE_FINISH = 4;

    public static FormManagerBase instance_;

    /// <summary>A change makes a new array, so other threads may read it while it changes.</summary>
    volatile FormBase[] formStack_ = [];
    readonly Lock stackLock_ = new();

    /// <summary>The form that is being called right now, else null.</summary>
    public FormBase currentForm_;

    /// <summary>The game ends: nothing is pushed any more.</summary>
    public bool termination_;

    /// <summary>The developer was told once that a form answers false.</summary>
    bool warning_;

    bool asyncChange_;
    volatile JThread asyncThread_;
    volatile Exception asyncException_;

    /// <summary>Whether a game was being played when each form first became the current one. Keeps no form alive.</summary>
    readonly ConditionalWeakTable<FormBase, object> formIsGame_ = [];

    public FormManagerBase() => instance_ = this;

    public static FormManagerBase GetInstance() => instance_;

    public FormBase this[int index] => GetForm(index);
    public int Count => GetFormsNum();
    public FormBase Top => GetTopForm();
    public FormBase Front => GetTopForm();
    public FormBase Down => GetDownForm();
    public FormBase Back => GetDownForm();
    public FormBase Current => GetCurrentForm();

    /// <param name="index">0 = the lowest form.</param>
    public FormBase GetForm(int index) => formStack_[index];
    public int GetFormsNum() => formStack_.Length;
    public int GetFormIndex(FormBase form) => Array.IndexOf(formStack_, form);
    public FormBase GetTopForm() => formStack_ is [.., var top] ? top : null;
    public FormBase GetDownForm() => formStack_ is [var down, ..] ? down : null;
    public FormBase GetCurrentForm() => currentForm_ ?? GetTopForm();
    public bool CheckUsable(FormBase form) => form.formProcMode_ != MODE_FINISH;
    public bool IsFormChanging() => asyncThread_ is not null || asyncChange_;

    /// <summary>Neither waiting for its Init nor for its Finish.</summary>
    static bool IsReady(FormBase form) => form != null && form.formProcMode_ is not (MODE_INIT or MODE_FINISH);

    void Insert(int index, FormBase form)
    {
        lock (stackLock_)
            formStack_ = [.. formStack_.AsSpan(0, index), form, .. formStack_.AsSpan(index)];
    }

    bool Remove(FormBase form)
    {
        lock (stackLock_)
        {
            var index = GetFormIndex(form);
            if (index != -1)
                formStack_ = [.. formStack_.AsSpan(0, index), .. formStack_.AsSpan(index + 1)];
            return index != -1;
        }
    }

    void ClearStack()
    {
        StopAsyncThread();
        lock (stackLock_)
            formStack_ = [];
    }

    public bool Push(FormBase form) => Push(null, form, false);
    public bool Push(FormBase position, FormBase form) => Push(position, form, false);

    /// <summary>Opens a form above or below another one, or moves it there when it is open already.</summary>
    /// <param name="position">Null, or a form that is not ready: above (below) all others.</param>
    public bool Push(FormBase position, FormBase form, bool before)
    {
        if (!termination_)
            UiThread.Run(() => PushNow(position, form, before));
        return true;
    }

    void PushNow(FormBase position, FormBase form, bool before)
    {
        if (!Remove(form))
            form.SetProcessMode(MODE_INIT);
        var index = IsReady(position) ? GetFormIndex(position) : -1;
        if (before)
            Insert(Math.Max(index, 0), form);
        else
            Insert(index == -1 ? GetFormsNum() : index + 1, form);
        drawall_ = true;
        GetTopForm().ShowSoftLabel();
        form.formManager_ = this;
    }

    public bool Pop() => Pop(null);

    /// <param name="form">Null: the top form.</param>
    public bool Pop(FormBase form)
    {
        if (GetFormsNum() > 0)
            UiThread.Run(() => PopNow(form ?? GetTopForm()));
        return true;
    }

    void PopNow(FormBase form)
    {
        form.SetProcessMode(MODE_FINISH);
        drawall_ = true;
        var stack = formStack_;
        if (stack.Length == 1)
            return;
        for (var i = stack.Length - 1; i >= 0; i--)
        {
            var below = stack[i];
            if (below.formProcMode_ == MODE_FINISH)
                continue;
            below.ShowSoftLabel();
            // It is latched and updated again before the next paint.
            if (below.formProcMode_ == MODE_DRAW)
                below.SetProcessMode(MODE_PREUPDATE);
            return;
        }
    }

    /// <summary>Closes all forms for this one. A form that lay below comes up as it was; one that calls this for itself restarts.</summary>
    /// <param name="async">The forms finish and start on a worker while a loading screen shows.</param>
    public bool ChangeCurrentForm(FormBase form, bool async)
    {
        if (!termination_)
            UiThread.Run(() => ChangeNow(form, async));
        return true;
    }

    void ChangeNow(FormBase form, bool async)
    {
        if (!form.GetTypeName().Contains("Boot", StringComparison.Ordinal))
            ActionReplay.Start(form);
        asyncChange_ = async;
        var wasOpen = Remove(form);
        var reference = currentForm_ ?? GetTopForm();
        foreach (var other in formStack_)
            other.SetProcessMode(MODE_FINISH);
        if (!wasOpen || form == reference)
            PushNow(null, form, false);
        else
        {
            Insert(GetFormsNum(), form);
            form.RefreshSoftLabel();
            form.ShowSoftLabel();
        }

        var service = VantoBase.GetInstance();
        if (formIsGame_.TryGetValue(form, out var isGame))
            service?.SetGameState((bool)isGame);
        else
            formIsGame_.Add(form, service is { isPlaying_: true });
    }

    /// <summary>Closes everything but dialogs.</summary>
    public bool RemoveAllForms()
    {
        foreach (var form in formStack_)
        {
            if (form is not DialogForm)
                form.SetProcessMode(MODE_FINISH);
        }
        return true;
    }

    /// <summary>Closes what lies over the topmost full screen.</summary>
    public bool RemoveAllDialogs()
    {
        var stack = formStack_;
        for (var i = stack.Length - 1; i >= 1 && !stack[i].CheckMainWindow(); i--)
            stack[i].Pop();
        return true;
    }

    public bool MoveToTop(FormBase form) => Move(form, true);
    public bool MoveToDown(FormBase form) => Move(form, false);

    bool Move(FormBase form, bool toTop)
    {
        Remove(form);
        Insert(toTop ? GetFormsNum() : 0, form);
        GetTopForm().ShowSoftLabel();
        drawall_ = true;
        softlabel_ = false;
        return true;
    }

    /// <summary>Some form waits for its Init or its Finish.</summary>
    public bool CheckInitOrFinish()
    {
        foreach (var form in formStack_)
        {
            if (!IsReady(form))
                return true;
        }
        return false;
    }

    public void ExecuteInitAndFinish()
    {
        if (asyncThread_ is not null)
            return;
        if (asyncException_ is { } error)
        {
            asyncException_ = null;
            System.Runtime.ExceptionServices.ExceptionDispatchInfo.Throw(error);
        }
        if (!asyncChange_)
        {
            _executeInitAndFinish();
            return;
        }
        asyncChange_ = false;
        asyncBeginTime_ = 0;
        var thread = new JThread(RunAsync);
        asyncThread_ = thread;
        thread.Start();
    }

    void RunAsync()
    {
        try
        {
            _executeInitAndFinish();
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            asyncException_ = e;
        }
        finally
        {
            asyncThread_ = null;
        }
    }

    public void StopAsyncThread()
    {
        if (asyncThread_ is not { } thread)
            return;
        asyncThread_ = null;
        try
        {
            thread.Interrupt();
        }
        catch (Exception e)
        {
            asyncException_ = e;
        }
    }

    void _executeInitAndFinish()
    {
        for (var i = GetFormsNum() - 1; i >= 0; i--)
        {
            var stack = formStack_;
            if (i >= stack.Length || stack[i] is not { formProcMode_: MODE_FINISH } form)
                continue;
            if (Call(form, CallMethodType.Finish) && form.formProcMode_ == MODE_FINISH)
                Remove(form);
        }
        for (var i = 0; i < GetFormsNum(); i++)
        {
            var stack = formStack_;
            if (i >= stack.Length || stack[i] is not { formProcMode_: MODE_INIT } form)
                continue;
            if (Call(form, CallMethodType.Init) && form.formProcMode_ == MODE_INIT)
                form.SetProcessMode(MODE_PREUPDATE);
        }
    }

    bool Call(FormBase form, CallMethodType method)
    {
        currentForm_ = form;
        try
        {
            if (!DoMethod(form, method, null))
            {
                WarnOfFalse(form, method);
                return false;
            }
            return true;
        }
        finally
        {
            currentForm_ = null;
            UiThread.Run(ForgetInput);
        }
    }

    /// <summary>A touch or key that was meant for the old screen must not reach the new one.</summary>
    static void ForgetInput()
    {
        var canvas = Canvas.GetInstance();
        if (canvas.surfaceManager_ != null)
        {
            foreach (var surface in canvas.surfaceManager_.surfaceList_)
            {
                if (surface.IsGameSurface())
                    surface.ClearTouchComponent();
            }
        }
        canvas.ClearKeyBuffer();
    }

    void WarnOfFalse(FormBase form, CallMethodType method)
    {
        if (warning_)
            return;
        warning_ = true;
        VantoPlugin.ShowToast($"{form} の {method}() で false が返されました。", 0);
    }

    /// <summary>The one way in which the manager calls a form.</summary>
    public virtual bool DoMethod(FormBase form, CallMethodType method, Graphics g)
    {
        switch (method)
        {
            case CallMethodType.Init:
                return form.Init();
            case CallMethodType.Update:
                using (Profiler.Enabled ? Profiler.BeginSample(form.GetTypeName() + ".Update") : default)
                    return form.Update();
            case CallMethodType.Draw:
                using (Profiler.Enabled ? Profiler.BeginSample(form.GetTypeName() + ".Draw") : default)
                    form.Draw(g);
                return true;
            case CallMethodType.Resume:
                return form.Resume();
            case CallMethodType.Suspend:
                form.Suspend();
                return true;
            case CallMethodType.Finish:
                return form.Finish();
            default:
                return true;
        }
    }
}
