namespace vanto.nexa.system;

// Counts of what happens, told to the service with the next request.
partial class VantoBase
{
    public void AccessCounter(int type, string name) => AccessCounter(type, name, 1);
    public void AccessCounter(int type, string name, int up) => AccessCounter(type, name, up, true);

    /// <param name="type">ACCESSCOUNT_COMMON or ACCESSCOUNT_USER.</param>
    public void AccessCounter(int type, string name, int up, bool save) { }

    public virtual void ConnectAccessCounter() { }
}
