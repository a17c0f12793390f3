namespace data;

public partial class ExtendData : BaseData
{
    public ExtendData() { }
    public ExtendData(string line) => Load(line);

    public void Load(string line)
    {
        var cells = StringUtil.Split(line, "\t");
        id_ = JInteger.ParseInt(cells[0]);
        flag_ = JInteger.ParseInt(cells[^1]);
    }

    public bool Is_finsh() => false;
}
