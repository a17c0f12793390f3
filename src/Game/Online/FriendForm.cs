namespace system.form;

/// <summary>The player's friends.</summary>
public partial class FriendForm(int type) : MyFormBase(FORMID_FRIEND)
{
    public const int FORMID_FRIEND = 901;
    public const int TYPE_INPUT_NAME = 0;

    /// <summary>Which page it is.</summary>
    public int type_ = type;

    public override bool Update()
    {
        Pop();
        return true;
    }
}
