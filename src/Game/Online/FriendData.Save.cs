namespace system.service;

// What the player's part of the save holds.
partial class FriendData
{
    public const int FRISAVEI_FLAG = 0;
    public const int FRISAVEI_MINUTE_MY = 1;
    public const int FRISAVEI_MINUTE_PREVIOUS = 2;

    /// <summary>Minutes of friends that have not become a bonus yet.</summary>
    public const int FRISAVEI_MINUTE_DIFF = 3;
    public const int FRISAVEI_MINUTE_TOTAL = 4;
    public const int FRISAVEI_SAVE_VERSION = 5;
    const int FRISAVEI_END = 6;

    /// <summary>The player has been told what friends are.</summary>
    public const int FRISAVE_FLAG_ABOUT_FRIEND = 1;

    public const int FRISAVES_FRIEND_NAME = 0;

    const int FRISAVEB_FRIEND_HISTORY = 0;
    const int FRISAVEB_NEW_FRIEND = 1;

    public Property friSave_ = MakeSave();

    /// <summary>Friends for whom the player has not had his bonus.</summary>
    public List<Friend> newFriendList_ = [];
    protected List<FriendPlayTimeData> friendHistory_ = [];

    static Property MakeSave() => new(null, new int[FRISAVEI_END], null, [""], [[], []]);

    public virtual void Load(byte[] data)
    {
        var save = MakeSave();
        // Players from before there were friends have an empty block.
        if (data is { Length: > 0 })
            save.Load(data);
        friSave_ = save;
        if (save.bins[FRISAVEB_FRIEND_HISTORY] is { Length: > 0 } history)
        {
            friendHistory_ = Unpack(history, FriendPlayTimeData.Read);
            newFriendList_ = Unpack(save.bins[FRISAVEB_NEW_FRIEND], Friend.Read);
        }
        save.ints[FRISAVEI_MINUTE_PREVIOUS] = save.ints[FRISAVEI_MINUTE_TOTAL];
    }

    public virtual byte[] Write()
    {
        friSave_.bins[FRISAVEB_FRIEND_HISTORY] = Pack(friendHistory_, (entry, os) => entry.Write(os));
        friSave_.bins[FRISAVEB_NEW_FRIEND] = Pack(newFriendList_, (friend, os) => friend.Write(os));
        return friSave_.ToByteArray();
    }

    /// <summary>Nothing of this belongs to a single game.</summary>
    public byte[] WriteGame() => [];

    static List<T> Unpack<T>(byte[] data, Func<InputStream, T> read)
    {
        var list = new List<T>();
        if (data is not { Length: > 0 })
            return list;
        using var stream = new ByteArrayInputStream(data);
        for (var rest = StreamUtil.ReadInt(stream); rest > 0; rest--)
            list.Add(read(stream));
        return list;
    }

    static byte[] Pack<T>(List<T> list, Action<T, OutputStream> write)
    {
        using var stream = new ByteArrayOutputStream();
        StreamUtil.WriteInt(stream, list.Count);
        foreach (var entry in list)
            write(entry, stream);
        return stream.ToByteArray();
    }
}
