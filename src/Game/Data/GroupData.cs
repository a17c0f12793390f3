namespace data;

public partial class GroupData : BaseData
{
    public GroupData() { }
    public GroupData(string line) => Load(line);

    public void Load(string line)
    {
        var cells = StringUtil.Split(line, "\t");
        id_ = JInteger.ParseInt(cells[0]);
        flag_ = JInteger.ParseInt(cells[^1]);
    }

    public bool Is_associationData() => false;
    public CharacterData Get_drawIconChara() => null;

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }
}
