namespace system.service;

/// <summary>A bonus that the companion application or the account server has granted.</summary>
public class BonusItem
{
    public int gid_;
    public int bonusValue_;
    public long receivedTimeMillis_;

    /// <summary>One of the states of <see cref="InstallManager"/>.</summary>
    public int state_;

    /// <summary>The application for whose installation it was granted.</summary>
    public int installDataGid_;
    public List<GameAppliState> gameAppliStateList_ = [];

    public static BonusItem Read(InputStream stream) => new()
    {
        gid_ = StreamUtil.ReadInt(stream),
        bonusValue_ = StreamUtil.ReadInt(stream),
        receivedTimeMillis_ = ReadTime(stream),
        state_ = StreamUtil.ReadInt(stream),
        installDataGid_ = StreamUtil.ReadInt(stream),
        gameAppliStateList_ = GameAppliState.ReadList(stream),
    };

    static long ReadTime(InputStream stream) =>
        StreamUtil.ReadLong(stream) is >= 0 and <= ClockTime.LastTime and var time ? time : throw new IOException("The time of the bonus makes no sense.");
}

/// <summary>What the companion application knows of one of the maker's games.</summary>
public readonly record struct GameAppliState(int gid_, int flag_)
{
    const int Size = 2 * sizeof(int);

    public static List<GameAppliState> ReadList(InputStream stream)
    {
        var count = StreamUtil.ReadInt(stream);
        if (count < 0 || count > stream.Available() / Size)
            throw new IOException($"{count} applications");
        var list = new List<GameAppliState>(count);
        while (list.Count < count)
            list.Add(new(StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream)));
        return list;
    }

    public static void WriteList(OutputStream os, List<GameAppliState> list)
    {
        StreamUtil.WriteInt(os, list.Count);
        foreach (var (gid, flag) in list)
        {
            StreamUtil.WriteInt(os, gid);
            StreamUtil.WriteInt(os, flag);
        }
    }
}
