namespace java.lang;

/// <summary>
/// A thread that ends by itself once the program terminates: at its next <see cref="Sleep"/>, unless it is inside
/// <see cref="BeginSaving"/>.
/// </summary>
public sealed partial class JThread
{
    public const int NORM_PRIORITY = 0;
    public const int MAX_PRIORITY = 1;
    public const int MIN_PRIORITY = 2;

    static readonly List<JThread> threadBuffer_ = [];

    /// <summary>Set once, when the program terminates.</summary>
    public static volatile bool abort_;

    /// <summary>The thread that draws and may not be ended by a sleep. Null until the application is created.</summary>
    static Thread uiThread;

    static int saving;
    [ThreadStatic] static int savingHere;

    readonly Thread thread_;
    int priority_;

    public JThread() { }
    public JThread(JRunnable target) : this(target.Run) { }

    public JThread(ThreadStart start) =>
        thread_ = new Thread(() => Run(start)) { IsBackground = true };

    JThread(Thread thread) => thread_ = thread;

    static void Run(ThreadStart start)
    {
        try
        {
            start();
        }
        catch (Exception e) when (e is ThreadEnd or ThreadInterruptedException)
        {
            // Somebody asked this thread to end.
        }
        catch (Exception e)
        {
            // Only this worker ends. A failed download must not take the unsaved game with it.
            Log.Error(e);
        }
    }

    public void Start() => thread_?.Start();
    public void Interrupt() => thread_?.Interrupt();
    public int GetPriority() => priority_;

    public void SetPriority(int newPriority)
    {
        priority_ = newPriority;
        if (thread_ == null)
            return;
        switch (newPriority)
        {
            case NORM_PRIORITY: thread_.Priority = ThreadPriority.Normal; break;
            case MAX_PRIORITY: thread_.Priority = ThreadPriority.Highest; break;
            case MIN_PRIORITY: thread_.Priority = ThreadPriority.Lowest; break;
        }
    }

    /// <summary>Sleeps. After the program has terminated, a worker does not come back from here.</summary>
    public static void Sleep(long millis)
    {
        Machine.Clock.Sleep((int)millis);
        CheckEnd();
    }

    /// <summary>Ends the calling worker if the program has terminated.</summary>
    public static void CheckEnd()
    {
        if (abort_ && savingHere == 0 && Thread.CurrentThread != uiThread)
            throw new ThreadEnd();
    }

    public static void Yield() => Thread.Sleep(0);

    /// <summary>
    /// Until the result is disposed, this thread writes something that must be complete: no sleep ends it, and the
    /// program waits for it before it leaves.
    /// </summary>
    public static SavingScope BeginSaving()
    {
        savingHere++;
        Interlocked.Increment(ref saving);
        return default;
    }

    public readonly ref struct SavingScope
    {
        public void Dispose()
        {
            savingHere--;
            Interlocked.Decrement(ref saving);
        }
    }

    /// <summary>Some thread writes something that must be complete.</summary>
    public static bool IsSaving => Volatile.Read(ref saving) > 0;

    /// <summary>Names the calling thread as the one that draws.</summary>
    public static JThread EnterUiThread()
    {
        uiThread = Thread.CurrentThread;
        return CurrentThread();
    }

    public static JThread CurrentThread()
    {
        var current = Thread.CurrentThread;
        lock (threadBuffer_)
        {
            foreach (var t in threadBuffer_)
                if (t.thread_ == current)
                    return t;
            if (threadBuffer_.Count > 6)
                threadBuffer_.RemoveAll(t => t.thread_.ThreadState is not (ThreadState.Running or ThreadState.Background));
            var made = new JThread(current);
            threadBuffer_.Add(made);
            return made;
        }
    }

    public static bool IsCurrentThread(JThread thread) => thread is not null && thread.thread_ == Thread.CurrentThread;

    public override bool Equals(object obj) => obj switch
    {
        JThread other => other.thread_ == thread_,
        Thread thread => thread == thread_,
        _ => false,
    };

    public override int GetHashCode() => thread_?.GetHashCode() ?? 0;
    public static bool operator ==(JThread a, JThread b) => a is null ? b is null : a.Equals(b);
    public static bool operator !=(JThread a, JThread b) => !(a == b);
}

/// <summary>Unwinds a worker after the program has terminated. Only the root of a thread catches it.</summary>
public sealed class ThreadEnd : Exception;
