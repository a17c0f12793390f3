namespace vanto.nexa.system;

// What is kept of the service: its own state, and a small block in every saved game.
partial class VantoBase
{
    const byte StateVersion = 1;
    const int GameBits = unchecked((int)0xFFFF0000);

    /// <summary>The state to keep, nothing before <see cref="Init"/>.</summary>
    public byte[] Write()
    {
        if (!init_)
            return [];
        var os = new ByteArrayOutputStream();
        StreamUtil.WriteByte(os, StateVersion);
        StreamUtil.WriteString(os, userId_);
        StreamUtil.WriteString(os, friendId_);
        StreamUtil.WriteByte(os, (sbyte)accountType_);
        StreamUtil.WriteInt(os, startCount_);
        StreamUtil.WriteLong(os, reserved_);
        StreamUtil.WriteInt(os, flag_ & ~GameBits);
        StreamUtil.WriteLong(os, lastCoinTime_);
        WriteCounters(os, accessCounter_);
        WriteCounters(os, userCounter_);
        lock (connectTaskList_)
        {
            StreamUtil.WriteInt(os, connectTaskList_.Count);
            foreach (var task in connectTaskList_)
                task.Write(os);
        }
        OnWrite(os);
        return os.ToByteArray();
    }

    /// <summary>Takes a state back. A damaged one is an error and changes nothing here.</summary>
    public void Load(byte[] data)
    {
        if (data is null or [])
            return;
        var stream = new ByteArrayInputStream(data);
        var version = StreamUtil.ReadUnsignedByte(stream);
        var (user, friend) = (StreamUtil.ReadString(stream), StreamUtil.ReadString(stream));
        var (account, starts) = (StreamUtil.ReadByte(stream), StreamUtil.ReadInt(stream));
        var (reserved, flag) = (StreamUtil.ReadLong(stream), StreamUtil.ReadInt(stream));
        var coinTime = version > 0 ? StreamUtil.ReadLong(stream) : lastCoinTime_;
        var (common, own) = (ReadCounters(stream), ReadCounters(stream));
        var tasks = new List<ConnectTask>();
        for (var left = StreamUtil.ReadInt(stream); left > 0; left--)
            tasks.Add(ConnectTask.Read(stream));

        (userId_, friendId_, accountType_, startCount_) = (user, friend, account, starts);
        (reserved_, flag_, lastCoinTime_) = (reserved, flag, coinTime);
        (accessCounter_, userCounter_) = (common, own);
        lock (connectTaskList_)
        {
            connectTaskList_.Clear();
            connectTaskList_.AddRange(tasks);
        }
        OnLoad(stream);
    }

    /// <summary>One byte counts them: what is beyond it would make the rest unreadable.</summary>
    void WriteCounters(OutputStream os, List<AccessCount> counters)
    {
        lock (counterLock_)
        {
            var count = Math.Min(counters.Count, sbyte.MaxValue);
            StreamUtil.WriteByte(os, (byte)count);
            foreach (var counter in counters.Take(count))
            {
                StreamUtil.WriteString(os, counter.name_);
                StreamUtil.WriteLong(os, counter.value_);
            }
        }
    }

    static List<AccessCount> ReadCounters(InputStream stream)
    {
        var counters = new List<AccessCount>();
        for (var left = StreamUtil.ReadByte(stream); left > 0; left--)
            counters.Add(new() { name_ = StreamUtil.ReadString(stream), value_ = StreamUtil.ReadLong(stream) });
        return counters;
    }

    /// <param name="take">The new game takes something over from the last one.</param>
    public void NewGame(bool take)
    {
        GetTapjoy()?.CallBalance();
        Off(GameBits);
        OnNewGame(take);
        GetInstance().SetGameState(true);
    }

    /// <summary>The block for a saved game.</summary>
    public byte[] WriteGame()
    {
        var os = new ByteArrayOutputStream();
        StreamUtil.WriteInt(os, flag_ & GameBits);
        OnWriteGame(os);
        return os.ToByteArray();
    }

    public void LoadGame(byte[] data)
    {
        GetTapjoy()?.CallBalance();
        if (data is { Length: > 0 })
        {
            var stream = new ByteArrayInputStream(data);
            var bits = StreamUtil.ReadInt(stream);
            Off(GameBits);
            On(bits & GameBits);
            OnLoadGame(stream);
        }
        GetInstance().SetGameState(true);
    }

    /// <summary>Any of the bits is set.</summary>
    public bool Check(int bits) => (Volatile.Read(ref flag_) & bits) != 0;
    public void On(int bits) => Interlocked.Or(ref flag_, bits);
    public void Off(int bits) => Interlocked.And(ref flag_, ~bits);

    /// <summary>Saves at the end of this frame.</summary>
    /// <param name="all">The running game too.</param>
    public void SetReserveSave(bool all) => reserveSave = Math.Max(reserveSave, all ? 2 : 1);

    /// <summary>Off: a save that was asked for waits until this is on again, or a frame fails.</summary>
    public void SetReserveSaveEnable(bool enable) => reserveSaveEnable = enable;
}
