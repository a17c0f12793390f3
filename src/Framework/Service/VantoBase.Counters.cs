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
            Count(type == ACCESSCOUNT_USER ? userCounter_ : accessCounter_, name, up);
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

    static void Count(List<AccessCount> counters, string name, long up)
    {
        var counter = counters.Find(counter => counter.name_ == name);
        if (counter == null)
            counters.Add(counter = new() { name_ = name });
        counter.value_ += up;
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

    /// <summary>Takes the counts out first: another thread may be sending as well. What doesn't arrive comes back.</summary>
    void SendCounters(List<AccessCount> counters, string script, string fields)
    {
        List<AccessCount> sent;
        lock (counterLock_)
        {
            sent = [.. counters];
            counters.Clear();
        }
        if (sent.Count == 0)
            return;
        try
        {
            HttpConnect(MakeUrl(script + MakeQuery("values", string.Join(',', sent)) + fields), null, true);
        }
        catch
        {
            lock (counterLock_)
            {
                foreach (var counter in sent)
                    Count(counters, counter.name_, counter.value_);
            }
            throw;
        }
        Save();
    }
}
