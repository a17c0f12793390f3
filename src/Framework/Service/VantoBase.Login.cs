namespace vanto.nexa.system;

// Who plays, as the service knows it.
partial class VantoBase
{
    /// <param name="enforce">A failure is always an error; else that depends on how much the start insists on a network.</param>
    /// <param name="retry">Asks the player to try again.</param>
    public virtual bool ConnectLogin(bool enforce, bool retry) => false;

    public string GetUserId() => userId_;
    public string GetFriendId() => friendId_;
    public bool CheckUserId() => userId_ != "";
    public bool CheckFriendId() => friendId_ != "";
    // An empty id is no number: ask CheckUserId and CheckFriendId first.
    public int GetUserIdInt() => userId_ == null ? -1 : int.Parse(userId_);
    public int GetFriendIdInt() => friendId_ == null ? -1 : int.Parse(friendId_);

    public string GetNetUserId() => netUserId_;
    public bool CheckNetUserId() => !string.IsNullOrEmpty(netUserId_);
    public int GetNetUserIdInt() => CheckNetUserId() ? int.Parse(netUserId_) : -1;
    public void SetNetUserId(string id) => netUserId_ = id;

    public int GetPackageId() => pkgId_;
    public int GetAppliVersion() => appliVersion_;
    public int GetLatestVersion() => latestVersion_ == 0 ? appliVersion_ : latestVersion_;
    public int GetStartCount() => startCount_;

    // What the service tells the game at login.
    public int GetArgumentsNum() => arguments_.Length;
    public string GetArgument(int i) => i >= 0 && i < arguments_.Length ? arguments_[i] : "";
    public int GetArgumentInt(int i) => i >= 0 && i < argumentsInt_.Length ? argumentsInt_[i] : 0;
}
