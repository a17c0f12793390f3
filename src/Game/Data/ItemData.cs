namespace data;

public partial class ItemData : BaseData
{
    public ItemData() { }
    public ItemData(string line) => Load(line);

    public void Load(string line)
    {
        var cells = StringUtil.Split(line, "\t");
        id_ = JInteger.ParseInt(cells[0]);
        flag_ = JInteger.ParseInt(cells[^1]);
    }

    public Vector<int[]> elementList_ = new();

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }
}
