namespace vanto.nexa.form;

/// <summary>Asks the player for a review.</summary>
public partial class ReviewForm : FormBase
{
    /// <summary>Frames since it began to appear; -1 = it is there at once.</summary>
    public int fadeFrame_ = -1;

    public ReviewForm(int viewW, int viewH, int touchDlgCmd) : base(FORMID_REVIEW) { }
}
