using System.Runtime.ExceptionServices;

namespace ext.util;

/// <summary>Work beside the frame loop, on as many threads at once as the loader allows.</summary>
/// <remarks>A given name. Where it is in scope, .NET's own pool is <see cref="System.Threading.ThreadPool"/>.</remarks>
public static class ThreadPool
{
    sealed record WorkItem(WaitCallback Callback, object State);

    /// <summary>How long a waiter sleeps before it looks whether the program has ended.</summary>
    const int WaitMillis = 20;

    static readonly object queueLock_ = new();
    static readonly Queue<WorkItem> waiting_ = [];

    /// <summary>What has failed since somebody last waited.</summary>
    static readonly List<Exception> exception_ = [];

    /// <summary>Items that wait or run, threads that work, and how many of them there may be.</summary>
    static int workCount_, running_, threadCount_ = 1;

    public static void SetThreadMin() => SetThreadCount(1);
    public static void SetThreadMax() => SetThreadCount(Environment.ProcessorCount);

    public static void SetThreadCount(int count)
    {
        lock (queueLock_)
        {
            threadCount_ = count;
            StartThreads();
        }
    }

    public static bool QueueThread(WaitCallback callback, object state)
    {
        lock (queueLock_)
        {
            waiting_.Enqueue(new WorkItem(callback, state));
            workCount_++;
            StartThreads();
        }
        return true;
    }

    static void StartThreads()
    {
        for (var needed = waiting_.Count; needed > 0 && running_ < threadCount_; needed--)
        {
            running_++;
            new JThread(Work).Start();
        }
    }

    static void Work()
    {
        while (Take() is { } item)
            Run(item);
    }

    /// <returns>Null: this thread is not needed any more.</returns>
    static WorkItem Take()
    {
        lock (queueLock_)
        {
            if (running_ <= threadCount_ && waiting_.TryDequeue(out var item))
                return item;
            running_--;
            return null;
        }
    }

    static void Run(WorkItem item)
    {
        Exception failure = null;
        try
        {
            item.Callback(item.State);
        }
        catch (Exception e)
        {
            Log.Error(e);
            failure = e;
        }
        lock (queueLock_)
        {
            if (failure != null)
                exception_.Add(failure);
            workCount_--;
            Monitor.PulseAll(queueLock_);
        }
    }

    /// <summary>Items that are not finished yet.</summary>
    public static int GetWorkCount()
    {
        lock (queueLock_)
            return workCount_;
    }

    /// <summary>False when all is done. What failed first is thrown then, once.</summary>
    public static bool IsWork()
    {
        lock (queueLock_)
        {
            if (workCount_ > 0)
                return true;
            if (exception_.Count == 0)
                return false;
            var first = ExceptionDispatchInfo.Capture(exception_[0]);
            exception_.Clear();
            first.Throw();
            return false;
        }
    }

    /// <summary>Waits until an item has finished, or for a moment.</summary>
    /// <param name="workCount">As the caller last saw it.</param>
    public static void WaitForChange(int workCount)
    {
        JThread.CheckEnd();
        lock (queueLock_)
        {
            if (workCount_ == workCount && workCount > 0)
                Monitor.Wait(queueLock_, WaitMillis);
        }
    }
}
