namespace data;

/// <summary>
/// A row of a data table: the columns of its line, and what the running game changes about it. Rows live as long as the
/// process; a new game or a loaded one changes them in place.
/// </summary>
public class BaseData
{
    /// <summary>The row's place in its table. Other tables and saves refer to it.</summary>
    public int id_;
    public int flag_;
    public int state_;

    /// <summary>Starts again with each change of the state.</summary>
    public int stateCnt_;

    /// <summary>Lists and menus mark the row until the player has seen it.</summary>
    public bool new_;

    protected static AppData apdat_ => AppData.GetInstance();
    protected static UserData udat_ => UserData.GetInstance();

    public bool Check(int bit) => (flag_ & bit) != 0;

    /// <summary>Writes what the running game changed. A row that writes nothing keeps its state of a new game.</summary>
    public virtual void Serialize(OutputStream os) { }
    public virtual void Deserialize(InputStream stream) { }

    /// <summary>The record that most tables save: whether the row is found, its new mark, and numbers of the table's own.</summary>
    protected void SerializeState(OutputStream os, int[] values)
    {
        StreamUtil.WriteShort(os, (short)state_);
        StreamUtil.WriteBoolean(os, new_);
        SaveStream.WriteInts16(os, values);
    }

    /// <param name="slots">How many numbers the table keeps now. Older saves may hold fewer.</param>
    protected int[] DeserializeState(InputStream stream, int slots)
    {
        state_ = StreamUtil.ReadShort(stream);
        new_ = StreamUtil.ReadBoolean(stream);
        return SaveStream.ReadInts16(stream, slots);
    }
}
