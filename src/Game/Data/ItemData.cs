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

    /// <summary>It only changes into money.</summary>
    public const int SPPROCTYPE_EXCHANGE_MONEY = 32;

    public Vector<int[]> elementList_ = new();

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }

    /// <summary>Set and frame of the icon.</summary>
    public int[] iconParam_;

    /// <summary>Frame of the plate behind it.</summary>
    public int iconBackId_;

    public bool IsSpProc(int bit) => false;
}
