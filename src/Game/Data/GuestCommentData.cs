namespace data;

public partial class GuestCommentData : BaseData
{
    public GuestCommentData() { }
    public GuestCommentData(string line) => Load(line);

    public void Load(string line)
    {
        var cells = StringUtil.Split(line, "\t");
        id_ = JInteger.ParseInt(cells[0]);
        flag_ = JInteger.ParseInt(cells[^1]);
    }
}
