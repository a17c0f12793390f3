namespace vanto.nexa.system;

/// <summary>
/// While it lives, all requests of the thread that made it go through it, and their errors stay with it. Nobody is asked to try again.
/// </summary>
public class ConnectObject : HttpObject, IDisposable
{
    internal readonly JThread thread_ = JThread.CurrentThread();
    readonly VantoBase base_;

    public ConnectObject(VantoBase service) : base(false)
    {
        base_ = service;
        lock (base_.connectsLock_)
            base_.connects_.Add(this);
    }

    public virtual void Dispose()
    {
        lock (base_.connectsLock_)
            base_.connects_.Remove(this);
        GC.SuppressFinalize(this);
    }
}
