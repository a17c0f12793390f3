namespace system.service;

/// <summary>
/// Other players whose time in the game earns a bonus. Beside this file: .Scripts (requests), .Bonus, .Save, .Mail.
/// </summary>
public abstract partial class FriendData
{
    public const int FRIEND_MAX = 5;

    protected static FriendData instance_;

    /// <summary>As of the last answer of the service.</summary>
    public List<Friend> friendList_ = [], applyList_ = [];

    /// <summary>Somebody whom the service suggests; null for nobody.</summary>
    protected Friend randomFriend_;

    /// <summary>The last refresh found somebody new.</summary>
    protected bool friendDataUpdated_;

    public static FriendData GetInstance() => instance_;

    public void Init() { }

    /// <summary>The player has given himself a name.</summary>
    public bool CheckRegistFriend() => GetFriendName() != "";
    public string GetFriendName() => friSave_.strs[FRISAVES_FRIEND_NAME] ?? "";
    public void SetFriendName(string name) => friSave_.strs[FRISAVES_FRIEND_NAME] = name;

    public string GetFriendID() => VantoBase.GetInstance()?.GetFriendId() ?? "";

    /// <param name="max">Most characters; -1 for any number.</param>
    public static bool IsEffectiveRegistName(string name, int max = -1)
    {
        if (string.IsNullOrWhiteSpace(name) || max != -1 && name.Length > max)
            return false;
        // Half a character can't be sent.
        for (var i = 0; i < name.Length; i++)
        {
            if (char.IsSurrogatePair(name, i))
                i++;
            else if (char.IsSurrogate(name[i]))
                return false;
        }
        return true;
    }

    public int GetFriendNum() => friendList_.Count;
    public bool IsFriendDataUpdated() => friendDataUpdated_;

    public bool ExistRandomFriend() => randomFriend_ != null;
    public Friend GetRandomFriend() => randomFriend_;

    /// <summary>Asks for a suggestion. Without an answer there is none.</summary>
    public bool UpdateRandomFriend()
    {
        try
        {
            randomFriend_ = CgiRandomFriend();
        }
        catch (Exception e)
        {
            Log.Info(e);
            randomFriend_ = null;
        }
        return ExistRandomFriend();
    }

    /// <summary>The page that the player needs next: his friends, or first a name for himself.</summary>
    /// <param name="friend">Somebody whom he may want to ask.</param>
    public FriendForm GetCurrentForm(Friend friend = null)
    {
        var type = !CheckRegistFriend() ? FriendForm.TYPE_INPUT_NAME : friend == null ? FriendForm.TYPE_FRIEND_LIST : FriendForm.TYPE_APPLY;
        return new FriendForm(type) { friend_ = friend };
    }
}
