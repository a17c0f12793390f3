using System.Text;

namespace vanto.nexa.system;

/// <summary>
/// One player's row in a table of the service. It holds the columns to write with their values, and the columns to read,
/// which the service fills in. A column may be there in both ways.
/// </summary>
public class GameDataRecord : ISerializable
{
    public class Data
    {
        public string name_;
        public byte[] value_;
        /// <summary>To be written; else to be read.</summary>
        public bool toset_;
        /// <summary>The service has answered.</summary>
        public bool acquired_;

        public Data Clone() => (Data)MemberwiseClone();
    }

    int userId_ = -1, friendId_, number_;
    readonly List<Data> dataSet_ = [];
    /// <summary>The service has this row. True until it was asked.</summary>
    public bool exist_ = true;
    /// <summary>Written columns make a new row; else they change the one that is there.</summary>
    public bool isInsert_;

    public GameDataRecord() : this(-1, 0, true) { }
    public GameDataRecord(int friendId, int number, bool insert) => (friendId_, number_, isInsert_) = (friendId, number, insert);

    /// <summary>A row of this player, who must have logged in once.</summary>
    public GameDataRecord(int number, bool insert) : this(int.Parse(VantoBase.GetInstance().GetFriendId()), number, insert) { }
    public GameDataRecord(int number, string list, bool insert) : this(number, insert) => AddList(list);
    public GameDataRecord(int friendId, int number, string list, bool insert) : this(friendId, number, insert) => AddList(list);

    public int GetUserId() => userId_;
    public int GetFriendId() => friendId_;
    public int GetNumber() => number_;
    public bool Exist() => exist_;
    public string[] GetNames() => [.. dataSet_.Select(data => data.name_).Distinct()];

    internal bool IsOf(int userId, int friendId, int number) => number == number_ && (userId == userId_ || friendId == friendId_);

    /// <param name="list">"a, b=5": reads a, writes 5 to b.</param>
    public void AddList(string list)
    {
        foreach (var item in StringUtil.Split(list, ","))
        {
            if (item.IndexOf('=') is >= 0 and var end)
                Add(item[..end].Trim(), item[(end + 1)..]);
            else
                Add(item);
        }
    }

    /// <summary>Reads the column.</summary>
    public void Add(string name)
    {
        if (Find(name, false) == null)
            dataSet_.Add(new Data { name_ = name });
    }

    public void Add(string name, string value) => Add(name, value == null ? null : Encoding.UTF8.GetBytes(value));
    public void Add(string name, long value) => Add(name, JLong.ToString(value));

    /// <summary>Writes the column.</summary>
    public void Add(string name, byte[] data)
    {
        if (Find(name, true) is { } old)
            old.value_ = data;
        else
            dataSet_.Add(new Data { name_ = name, value_ = data, toset_ = true });
    }

    /// <summary>The service's answer for a column that was to be read.</summary>
    public void Acquire(string name, byte[] data)
    {
        if (Find(name, false) is { } column)
            (column.value_, column.acquired_) = (data, true);
    }

    Data Find(string name, bool toSet) => dataSet_.Find(data => data.toset_ == toSet && data.name_ == name);

    /// <summary>What was read comes before what is to be written.</summary>
    Data FindValue(string name) => Find(name, false) is { acquired_: true } read ? read : Find(name, true);

    public bool Contains(string name) => FindValue(name) != null;

    public bool TryGetData(string name, out byte[] value, byte[] def) => TryGet(name, out value, def, data => data);
    public bool TryGetInteger(string name, out int value, int def) => TryGet(name, out value, def, data => int.Parse(ToText(data)));
    public bool TryGetValue(string name, out long value, long def) => TryGet(name, out value, def, data => long.Parse(ToText(data)));
    public bool TryGetString(string name, out string value, string def) => TryGet(name, out value, def, ToText);

    bool TryGet<T>(string name, out T value, T def, Converter<byte[], T> convert)
    {
        var column = FindValue(name);
        value = column == null ? def : convert(column.value_);
        return column != null;
    }

    static string ToText(byte[] data) => data == null ? null : JString.New(data);

    public byte[] GetData(string name) => FindValue(name)?.value_;
    public int GetInteger(string name) => TryGetInteger(name, out var value, int.MinValue) ? value : int.MinValue;
    public long GetValue(string name) => TryGetValue(name, out var value, long.MinValue) ? value : long.MinValue;
    public string GetString(string name) => ToText(GetData(name));

    /// <summary>
    /// A row with only the columns to write, or only those to read. Names with a point belong to other tables: they can be
    /// read, but not written.
    /// </summary>
    public GameDataRecord Copy(bool toSet)
    {
        var copy = new GameDataRecord(friendId_, number_, isInsert_);
        copy.dataSet_.AddRange(dataSet_.Where(data => data.toset_ == toSet && !(toSet && data.name_.Contains('.'))).Select(data => data.Clone()));
        return copy;
    }

    public GameDataRecord Copy()
    {
        var copy = new GameDataRecord(friendId_, number_, isInsert_) { userId_ = userId_ };
        copy.dataSet_.AddRange(dataSet_.Select(data => data.Clone()));
        return copy;
    }

    public GameDataRecord Clone() => Copy();
    internal bool IsEmpty => dataSet_.Count == 0;

    /// <summary>As the service reads it.</summary>
    public void Pack(OutputStream os)
    {
        WriteHead(os);
        StreamUtil.WriteInt(os, dataSet_.Count);
        foreach (var data in dataSet_)
        {
            WriteName(os, data);
            StreamUtil.Write(os, VantoBase.ToDBValue(VantoBase.GAMEDATA_TABLE, data.name_, data.value_), true);
        }
    }

    void WriteHead(OutputStream os)
    {
        StreamUtil.WriteInt(os, userId_);
        StreamUtil.WriteInt(os, friendId_);
        StreamUtil.WriteInt(os, number_);
    }

    /// <summary>As bytes: a name must not be translated on its way.</summary>
    static void WriteName(OutputStream os, Data data) =>
        StreamUtil.Write(os, data.name_ == null ? null : Encoding.UTF8.GetBytes(data.name_), true);

    public void Serialize(OutputStream os)
    {
        WriteHead(os);
        StreamUtil.WriteBoolean(os, exist_);
        StreamUtil.WriteInt(os, dataSet_.Count);
        foreach (var data in dataSet_)
        {
            WriteName(os, data);
            StreamUtil.Write(os, data.value_, true);
            StreamUtil.WriteBoolean(os, data.toset_);
            StreamUtil.WriteBoolean(os, data.acquired_);
        }
    }

    public void Deserialize(InputStream stream)
    {
        (userId_, friendId_, number_) = (StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream));
        exist_ = StreamUtil.ReadBoolean(stream);
        dataSet_.Clear();
        for (var count = StreamUtil.ReadInt(stream); count > 0; count--)
            dataSet_.Add(new Data
            {
                name_ = ToText(StreamUtil.Read(stream, true)),
                value_ = StreamUtil.Read(stream, true),
                toset_ = StreamUtil.ReadBoolean(stream),
                acquired_ = StreamUtil.ReadBoolean(stream),
            });
    }

    public override string ToString() => $"userId [{userId_}] friendId [{friendId_}] number [{number_}]"
        + string.Concat(dataSet_.Select(data => $"\n{(data.toset_ ? "set" : "get")}:{data.name_}:{ToText(data.value_) ?? "null"}"));
}
