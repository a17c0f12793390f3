using System.Text;

namespace system.service;

// Requests to the service. All wait for the answer, so they belong on a thread of their own.
partial class FriendData
{
    /// <param name="name">Null: the one that the service knows.</param>
    /// <param name="minute">Own time in the game; -1 to leave it as it is.</param>
    public void CgiRegistFriend(string name, int minute) =>
        Ask("regist_friend", VantoBase.MakeQuery("name", name) + (minute == -1 ? "" : VantoBase.MakeQuery("m", minute)));

    /// <summary>Friends, and who asks to become one. Nobody when it fails.</summary>
    public virtual List<Friend> CgiGetFriendList()
    {
        (friendList_, applyList_) = ([], []);
        var all = Ask("friend_get", "").Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(record => new Friend(record)).ToList();
        applyList_ = all.FindAll(friend => friend.state_ == Friend.STATE_APPLY);
        return friendList_ = all.FindAll(friend => friend.state_ == Friend.STATE_FRIEND);
    }

    /// <param name="friendId">As a player types it, perhaps with the commas that he sees in it.</param>
    /// <returns>Null: nobody has this id.</returns>
    public Friend CgiSearchFriend(string friendId) => ToFriend(AskAbout("friend_search", friendId.Replace(",", "").Trim()));

    public void CgiApplyFriend(string friendId) => AskAbout("friend_apply", friendId, VantoBase.MakeQuery("max", FRIEND_MAX));
    public void CgiApproveFriend(string friendId) => AskAbout("friend_approve", friendId, VantoBase.MakeQuery("max", FRIEND_MAX));

    /// <summary>Turns somebody down who asks, or parts from a friend.</summary>
    public void CgiRefuseFriend(string friendId) => AskAbout("friend_refuse", friendId);

    /// <returns>Null for nobody.</returns>
    public Friend CgiRandomFriend() => CheckRegistFriend() ? ToFriend(Ask("friend_random", "")) : null;

    static Friend ToFriend(string answer) => answer == "" ? null : new Friend(answer);

    string AskAbout(string script, string friendId, string more = "") => CheckRegistFriend()
        ? Ask(script, VantoBase.MakeQuery("friendid", friendId) + more)
        : throw new InvalidOperationException("The player has no name yet.");

    static string Ask(string script, string query)
    {
        var answer = VantoBase.Connect($"friend/{script}.php{query}") ?? throw new IOException("The service did not answer.");
        return Encoding.UTF8.GetString(answer).Trim();
    }
}
