namespace data;

/// <summary>A page of the manual in the game.</summary>
public partial class ManualData : BaseData
{
    public string title_, text_;

    public ManualData() { }
    public ManualData(string src) => Load(src);

    public void Load(string src)
    {
        var cells = new TableLine(src, 3);
        id_ = cells.Int();
        title_ = cells.Text();
        text_ = cells.Text();
    }

    public void Init() { }
}
