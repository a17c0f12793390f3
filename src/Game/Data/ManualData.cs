namespace data;

public partial class ManualData : BaseData
{
    public ManualData() { }
    public ManualData(string line) => Load(line);

    public void Load(string line)
    {
        var cells = StringUtil.Split(line, "\t");
        id_ = JInteger.ParseInt(cells[0]);
    }
}
