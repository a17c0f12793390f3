namespace data;

public partial class CharacterData : BaseData
{
    public CharacterData() { }
    public CharacterData(string line) => Load(line);

    public void Load(string line)
    {
        var cells = StringUtil.Split(line, "\t");
        id_ = JInteger.ParseInt(cells[0]);
        flag_ = JInteger.ParseInt(cells[^1]);
    }

    public bool Check_gameFlag(int bit) => BitUtil.Check(gameFlag_, bit);
    public void On_gameFlag(int bit) => gameFlag_ = BitUtil.On(gameFlag_, bit);
    public void Off_gameFlag(int bit) => gameFlag_ = BitUtil.Off(gameFlag_, bit);
    public static void Proc_checkRequestAddAll() { }

    /// <summary>Pictures of body, hand, hat, head and club.</summary>
    public int[] Get_imgInfo() => [];

    /// <summary>Place of the face when it is drawn alone.</summary>
    public int[] drawFaceOnly_faceOffset_ = new int[2];

    int gameFlag_;

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }
}
