namespace system.service;

/// <summary>Other players whose time in the game earns a bonus.</summary>
public partial class FriendData
{
    public const int FRIEND_MAX = 5;

    protected static FriendData instance_;

    /// <summary>The bonus has been offered in this game.</summary>
    public bool alreadyCheckPlayTimeBonus_, alreadyCheckNewFriendBonus_;

    public static FriendData GetInstance() => instance_;

    public void Init() { }
    public virtual void Load(byte[] data) { }
    public virtual byte[] Write() => [];
    public byte[] WriteGame() => [];

    /// <summary>The player has given himself a name.</summary>
    public bool CheckRegistFriend() => false;
    public int GetFriendNum() => 0;
    public void RefreshFriendList() { }
    public bool UpdateRandomFriend() => false;

    /// <summary>Another game: its bonuses have not been offered.</summary>
    public void ForgetBonusChecks() => alreadyCheckPlayTimeBonus_ = alreadyCheckNewFriendBonus_ = false;
}
