namespace data;

/// <summary>A short notice that slides in over the map: its text, who brings it, and how long it stays.</summary>
public partial class PopupData : BaseData
{
    /// <summary>In ticks. The wait holds unless the caller has one of its own.</summary>
    public int dispTime_, wait_;

    /// <summary>"&lt;0&gt;" stands for what the caller tells.</summary>
    public string str_;

    /// <summary>The character at its left, and its pose.</summary>
    public int windowCharaId_, windowCharaSeb_;

    /// <summary>1: the bar in its second colour.</summary>
    public int backColor_;

    public PopupData() { }
    public PopupData(string src) => Load(src);

    public void Load(string src)
    {
        var cells = new TableLine(src, 8);
        id_ = cells.Int();
        dispTime_ = cells.Int();
        wait_ = cells.Int();
        str_ = cells.Text();
        windowCharaId_ = cells.Int();
        windowCharaSeb_ = cells.Int();
        backColor_ = cells.Int();
        flag_ = cells.Int();
    }

    public static void Setting() { }
    public void ChangeState(int nextState) => (state_, stateCnt_) = (nextState, 0);
}
