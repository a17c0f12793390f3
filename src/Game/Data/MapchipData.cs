namespace data;

public partial class MapchipData : BaseData
{
    public MapchipData() { }
    public MapchipData(string line) => Load(line);

    public void Load(string line)
    {
        var cells = StringUtil.Split(line, "\t");
        id_ = JInteger.ParseInt(cells[0]);
        flag_ = JInteger.ParseInt(cells[^1]);
    }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }
}
