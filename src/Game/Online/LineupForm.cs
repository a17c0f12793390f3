namespace system.form;

/// <summary>Recommends another game.</summary>
public partial class LineupForm(int type) : MyFormBase(FORMID_LINEUP)
{
    public const int FORMID_LINEUP = 903;
    public const int TYPE_MAIN = 0;

    public int type_ = type;

    public override bool Update()
    {
        Pop();
        return true;
    }
}
