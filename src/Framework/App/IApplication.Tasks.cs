namespace vanto.nexa.ui;

/// <summary>Work that returns a value.</summary>
public delegate object UIMethod();

/// <summary>True ends the wait.</summary>
public delegate bool WaitMethod();

public abstract partial class IApplication
{
    public sealed class MethodTask
    {
        public UIMethod method1;
        public ThreadStart method2;
        public Exception error;
        /// <summary>Written last, under the lock of the queue.</summary>
        public bool finished;
        public object result;

        public void Run()
        {
            if (method1 != null)
                result = method1();
            else
                method2();
        }

        public override string ToString() => ((Delegate)method1 ?? method2)?.Method.ToString();
    }

    JThread uiThread_;
    readonly object lockUITask_ = new();
    readonly List<MethodTask> uiMethodTasks_ = [];
    readonly List<MethodTask> updateMethodTasks_ = [];
    bool isWaiting_;

    /// <summary>True when the caller runs on the thread that draws.</summary>
    public bool CheckUiThread()
    {
        if (!created_)
            Log.Info("アプリケーションの初期化が完了していません。MyConfigでstatic変数の初期値に関数を指定してませんか？", null);
        return uiThread_ is null || JThread.IsCurrentThread(uiThread_);
    }

    /// <summary>
    /// Runs the work on the UI thread: at once when called there, else at the next of its breaks.
    /// With <paramref name="wait"/> the caller gets the value, or the exception that the work threw.
    /// </summary>
    public object RunOnUiThread(UIMethod start, bool wait)
    {
        if (!CheckUiThread())
            return Post(new MethodTask { method1 = start }, wait);
        try
        {
            return start();
        }
        catch (Exception e)
        {
            Log.Info("RunOnUiThread:" + start.Method + ":" + e, null);
            if (wait)
                throw;
            return null;
        }
    }

    public void RunOnUiThread(ThreadStart start, bool wait)
    {
        if (!CheckUiThread())
        {
            Post(new MethodTask { method2 = start }, wait);
            return;
        }
        try
        {
            start();
        }
        catch (Exception e) when (!wait)
        {
            Log.Info("RunOnUiThread:" + start.Method + ":" + e, null);
        }
    }

    object Post(MethodTask task, bool wait)
    {
        lock (lockUITask_)
        {
            uiMethodTasks_.Add(task);
            // Everybody who waits here wakes up: the UI thread for the task, the others to look for their result.
            Monitor.PulseAll(lockUITask_);
            if (!wait)
                return null;
            while (!task.finished)
            {
                JThread.CheckEnd();
                Monitor.Wait(lockUITask_, 20);
            }
        }
        if (task.error != null)
            System.Runtime.ExceptionServices.ExceptionDispatchInfo.Throw(task.error);
        return task.result;
    }

    /// <summary>Runs what waits for the UI thread, also what is posted meanwhile. Returns how many succeeded.</summary>
    public int ExecuteUIMethods()
    {
        var succeeded = 0;
        while (true)
        {
            MethodTask task;
            lock (lockUITask_)
            {
                if (uiMethodTasks_.Count == 0)
                    return succeeded;
                task = uiMethodTasks_[0];
                uiMethodTasks_.RemoveAt(0);
            }
            try
            {
                task.Run();
                succeeded++;
            }
            catch (Exception e)
            {
                Log.Info("ExecuteUIMethods:" + task + ":" + e, null);
                task.error = e;
            }
            lock (lockUITask_)
            {
                task.finished = true;
                Monitor.PulseAll(lockUITask_);
            }
        }
    }

    /// <summary>Waits for the given clock ticks, or until a task came, and runs what there is.</summary>
    internal void WaitForTasks(long ticks)
    {
        lock (lockUITask_)
        {
            if (uiMethodTasks_.Count == 0)
                Machine.Clock.Wait(lockUITask_, ticks);
        }
        ExecuteUIMethods();
    }

    /// <summary>Runs the work now while an update is running (true), else before the next one (false).</summary>
    public bool RunOnUpdate(ThreadStart start)
    {
        if (!update_)
        {
            updateMethodTasks_.Add(new MethodTask { method2 = start });
            return false;
        }
        start();
        return true;
    }

    /// <summary>An exception leaves the tasks behind it for the next frame.</summary>
    public int ExecuteUpdateMethods()
    {
        var succeeded = 0;
        while (updateMethodTasks_.Count > 0)
        {
            var task = updateMethodTasks_[0];
            updateMethodTasks_.RemoveAt(0);
            if (task == null)
                continue;
            try
            {
                task.Run();
                succeeded++;
            }
            catch (Exception e)
            {
                Log.Info("ExecuteUpdateMethods:" + task + ":" + e, null);
                task.error = e;
                throw;
            }
            finally
            {
                task.finished = true;
            }
        }
        return succeeded;
    }

    public bool IsWaiting() => isWaiting_;

    /// <summary>Sleeps, and keeps the surfaces in step with the window meanwhile.</summary>
    public static void Sleep(int ms)
    {
        var begin = JSystem.CurrentTimeMillis();
        while (JSystem.CurrentTimeMillis() - begin is >= 0 and var passed && passed < ms)
        {
            AdjustSurfaces();
            Machine.Clock.Sleep((int)Math.Min(50, ms - passed));
        }
    }

    /// <summary>
    /// Asks <paramref name="wait"/> again and again until it says true, or until <paramref name="timeout"/> ms have
    /// passed (0 = never). On the UI thread, work that others post goes on: they may be what is waited for.
    /// </summary>
    public bool Wait(WaitMethod wait, long interval, long timeout)
    {
        var begin = JSystem.CurrentTimeMillis();
        var isUiThread = CheckUiThread();
        try
        {
            while (true)
            {
                if (wait())
                    return true;
                if (timeout >= 1 && JSystem.CurrentTimeMillis() - begin > timeout)
                    return false;
                if (isUiThread)
                {
                    isWaiting_ = true;
                    ExecuteUIMethods();
                    AdjustSurfaces();
                }
                if (interval >= 1)
                    JThread.Sleep(interval);
            }
        }
        finally
        {
            if (isUiThread)
                isWaiting_ = false;
        }
    }
}
