using vanto.nexa.system.notification.ui;

namespace vanto.nexa.system;

// Requests that wait for a connection, and what follows every request.
partial class VantoBase
{
    const int LimitMax = 100;

    public static void ConnectAsync(string cgi, byte[] send) => ConnectAsync(cgi, send, 2, 1);

    /// <summary>Queues a request.</summary>
    /// <param name="count">Tries, -1 without limit.</param>
    /// <param name="day">Days, -1 without limit.</param>
    public static void ConnectAsync(string cgi, byte[] send, int count, int day)
    {
        var service = GetInstance();
        var task = new ConnectTask
        {
            url_ = service.MakeUrl(cgi, send), send_ = (byte[])send?.Clone(), time_ = ClockTime.GetTime(),
            countMax_ = Math.Min(count, LimitMax), dayMax_ = Math.Min(day, LimitMax),
        };
        lock (service.connectTaskList_)
            service.connectTaskList_.Add(task);
    }

    public int GetAsyncConnectNum()
    {
        lock (connectTaskList_)
            return connectTaskList_.Count;
    }

    /// <summary>A delivery of which nobody hears when it fails.</summary>
    public static void ExecuteAsyncConnects() => Try("Queued requests", GetInstance().ExecuteConnectTask);

    /// <summary>Sends what waits, up to the first request that fails. That one goes to the end of the queue while it has tries and days left.</summary>
    public void ExecuteConnectTask()
    {
        if (!login_)
            return;
        lock (ExecuteConnectTask_Lock)
        {
            while (GetNextTask() is { } task && Deliver(task))
            {
            }
        }
    }

    ConnectTask GetNextTask()
    {
        lock (connectTaskList_)
            return connectTaskList_.FirstOrDefault();
    }

    /// <summary>The task stays in the queue until its outcome is known: a save in the meantime keeps it.</summary>
    bool Deliver(ConnectTask task)
    {
        task.count_++;
        var isDone = false;
        try
        {
            var url = task.url_.Contains("&userid=") ? task.url_ : task.url_ + MakeQuery("userid", userId_);
            HttpConnect(url, task.send_, true);
            isDone = true;
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info("A queued request failed.", e);
            if (GetConnectErrorCode() == ErrorCode.ERROR_MAINTENANCE)
            {
                task.count_--;
                return false;
            }
        }
        lock (connectTaskList_)
        {
            connectTaskList_.Remove(task);
            if (!isDone && task.MayTryAgain())
                connectTaskList_.Add(task);
        }
        return isDone;
    }

    /// <summary>A connection of its own for the calling thread, until it is disposed.</summary>
    public ConnectObject ReadyConnection() => new(this);

    ConnectObject GetOwnConnection()
    {
        lock (connectsLock_)
            return connects_.Find(connect => connect.thread_ == JThread.CurrentThread());
    }

    /// <summary>Why this thread's last request failed, wherever it went through.</summary>
    protected int GetConnectErrorCode() => GetOwnConnection()?.GetErrorCode() ?? Http.GetErrorCode();

    /// <summary>Follows every request: delivers what waits. The request itself went well, so nothing here fails.</summary>
    protected virtual void Connected(string cgi, byte[] send, bool split)
    {
        Try("Push messages", RegistPush);
        Try("Counters", ConnectAccessCounter);
        Try("Queued requests", ExecuteConnectTask);
    }

    static void Try(string what, ThreadStart work)
    {
        try
        {
            work();
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info(what, e);
        }
    }

    void RegistPush()
    {
        if (NotifyManager.GetInstance()?.IsPushEnable() != true
            || VantoPlugin.GetGCMRegistrationId() is not { Length: > 0 } id || id == gcmId_)
            return;
        ConnectNotificationRegist(id);
        gcmId_ = id;
    }

    /// <summary>Tells the service where push messages for this player go.</summary>
    public void ConnectNotificationRegist(string gcmId)
    {
        if (!offlineMode_)
            HttpConnect(MakeUrl("notification.php" + MakeQuery("friendid", friendId_) + MakeQuery("mode", "regist") + MakeQuery("gcmid", gcmId)),
                null, true);
    }

    /// <summary>Once in every frame.</summary>
    public virtual void Update() => UpdateBackupReserve();
}
