namespace vanto.nexa.system;

// Requests that wait for a connection, and what follows every request.
partial class VantoBase
{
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
            countMax_ = Math.Min(count, 100), dayMax_ = Math.Min(day, 100),
        };
        lock (service.connectTaskList_)
            service.connectTaskList_.Add(task);
    }

    public void ExecuteConnectTask() { }

    public static void ExecuteAsyncConnects() => GetInstance().ExecuteConnectTask();

    public int GetAsyncConnectNum()
    {
        lock (connectTaskList_)
            return connectTaskList_.Count;
    }

    /// <summary>A connection of its own for the calling thread, until it is disposed.</summary>
    public ConnectObject ReadyConnection() => new(this);

    /// <summary>Follows every request: delivers what waits.</summary>
    protected virtual void Connected(string cgi, byte[] send, bool split) { }

    public void ConnectNotificationRegist(string gcmId) { }

    /// <summary>Once in every frame.</summary>
    public virtual void Update() { }
}
