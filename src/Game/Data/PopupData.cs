namespace data;

public partial class PopupData : BaseData
{
    public PopupData() { }
    public PopupData(string line) => Load(line);

    public void Load(string line)
    {
        var cells = StringUtil.Split(line, "\t");
        id_ = JInteger.ParseInt(cells[0]);
        flag_ = JInteger.ParseInt(cells[^1]);
    }

    public string str_;
    public int dispTime_, wait_, windowCharaId_, windowCharaSeb_, backColor_;
}
