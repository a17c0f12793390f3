namespace system.form;

/// <summary>The player's friends.</summary>
public partial class FriendForm(int type) : MyFormBase(FORMID_FRIEND)
{
    public const int FORMID_FRIEND = 901;
    public const int TYPE_INPUT_NAME = 0;
    public const int TYPE_FRIEND_LIST = 2;
    public const int TYPE_APPLY = 4;
    public const int TYPE_PLAY_BONUS1 = 12;
    public const int TYPE_NEW_FRIEND_BONUS1 = 14;

    /// <summary>Which page it is.</summary>
    public int type_ = type;

    /// <summary>Whom it is about.</summary>
    public Friend friend_;

    public override bool Update()
    {
        Pop();
        return true;
    }
}
