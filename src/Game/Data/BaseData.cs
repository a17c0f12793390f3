namespace data;

/// <summary>A row of a data table: the columns of its line, and what the running game changes about it.</summary>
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

    public bool Check(int bit) => (flag_ & bit) != 0;

    /// <summary>Writes what the running game changed. A row that writes nothing keeps its state of a new game.</summary>
    public virtual void Serialize(OutputStream os) { }
    public virtual void Deserialize(InputStream stream) { }
}
