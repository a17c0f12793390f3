namespace vanto.nexa.system;

// Counts of what happens, told to the service with the next request.
partial class VantoBase
{
    readonly Lock counterLock_ = new();

    public void AccessCounter(int type, string name) => AccessCounter(type, name, 1);
    public void AccessCounter(int type, string name, int up) => AccessCounter(type, name, up, true);

    /// <param name="type">ACCESSCOUNT_COMMON or ACCESSCOUNT_USER.</param>
    public void AccessCounter(int type, string name, int up, bool save)
    {
        lock (counterLock_)
        {
            var counters = type == ACCESSCOUNT_USER ? userCounter_ : accessCounter_;
            var counter = counters.Find(counter => counter.name_ == name);
            if (counter == null)
                counters.Add(counter = new() { name_ = name });
            counter.value_ += up;
        }
        if (!save)
            return;
        try
        {
            Save();
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info("Counters", e);
        }
    }

    void SetCounters(List<AccessCount> common, List<AccessCount> user)
    {
        lock (counterLock_)
            (accessCounter_, userCounter_) = (common, user);
    }

    public virtual void ConnectAccessCounter()
    {
        if (!login_ || offlineMode_)
            return;
        SendCounters(accessCounter_, "counter.php", MakeQuery("pkg", VantoPlugin.GetPackageName()));
        SendCounters(userCounter_, "user_counter.php", "");
    }

    /// <summary>Only what has arrived is taken off: counts made meanwhile stay, and after a failure all do.</summary>
    void SendCounters(List<AccessCount> counters, string script, string fields)
    {
        List<AccessCount> sent;
        lock (counterLock_)
            sent = counters.ConvertAll(counter => new AccessCount { name_ = counter.name_, value_ = counter.value_ });
        if (sent.Count == 0)
            return;
        HttpConnect(MakeUrl(script + MakeQuery("values", string.Join(',', sent)) + fields), null, true);
        lock (counterLock_)
        {
            foreach (var told in sent)
                counters.Find(counter => counter.name_ == told.name_).value_ -= told.value_;
            counters.RemoveAll(counter => counter.value_ == 0);
        }
        Save();
    }
}
