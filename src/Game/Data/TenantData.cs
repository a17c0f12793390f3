namespace data;

public partial class TenantData : BaseData
{
    public TenantData() { }
    public TenantData(string line) => Load(line);

    public void Load(string line)
    {
        var cells = StringUtil.Split(line, "\t");
        id_ = JInteger.ParseInt(cells[0]);
        flag_ = JInteger.ParseInt(cells[^1]);
    }

    public bool work_isExist_;

    public void Add_haveNum(int add) { }
    public string Get_name(bool icon) => "";
    public bool IsSpProc(int bit) => false;

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }

    public ItemData Get_itemData() => null;
}
