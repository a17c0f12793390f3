namespace data;

public partial class CompeData : BaseData
{
    public CompeData() { }
    public CompeData(string line) => Load(line);

    public void Load(string line)
    {
        var cells = StringUtil.Split(line, "\t");
        id_ = JInteger.ParseInt(cells[0]);
        flag_ = JInteger.ParseInt(cells[^1]);
    }

    public void Find_compe() { }

    /// <summary>It can be held now.</summary>
    public bool Is_compeAble() => false;
    public GroupData Get_groupData() => null;

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }
}
