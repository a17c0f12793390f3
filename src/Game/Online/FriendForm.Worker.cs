namespace system.form;

// What waits for the service runs on a thread. Meanwhile the page takes no keys and shows the turning wheel.
partial class FriendForm
{
    volatile JThread th_;

    /// <param name="work">Asks the service, and then opens or closes pages.</param>
    /// <param name="fail">Tells the player what went wrong.</param>
    void Run(Action work, Action fail)
    {
        th_ = new JThread(() =>
        {
            try
            {
                work();
            }
            catch (Exception e) when (e is not ThreadEnd)
            {
                Log.Info(e);
                fail();
            }
            finally
            {
                th_ = null;
            }
        });
        th_.Start();
    }

    void TellFailure() => Push(MakeErrorDialog());

    /// <summary>In the words of the service.</summary>
    void TellReason() => Push(MakeErrorDialog(Http.PopErrorText(), friend_?.name_));

    static VantoBase Service => VantoBase.GetInstance();

    void UpdateList() => Run(() =>
    {
        Service.Save();
        var minutes = friendData_.friSave_.ints[FriendData.FRISAVEI_MINUTE_MY];
        if (minutes != friendData_.previousUpdateMinute_)
        {
            friendData_.CgiRegistFriend(null, minutes);
            friendData_.previousUpdateMinute_ = minutes;
        }
        friendData_.RefreshFriendList();
    }, () =>
    {
        TellFailure();
        Pop();
    });

    void Register() => Run(() =>
    {
        friendData_.CgiRegistFriend(text_, type_ == TYPE_RENAME ? -1 : friendData_.friSave_.ints[FriendData.FRISAVEI_MINUTE_MY]);
        friendData_.SetFriendName(text_);
        Service.Save();
        // While the game starts, the player wants to play.
        if (type_ == TYPE_INPUT_NAME && !Is_existForm(AppData.FORMID_BOOT))
            Push(new FriendForm(TYPE_FRIEND_LIST));
        Pop();
    }, TellFailure);

    void Search() => Run(() =>
    {
        if (friendData_.CgiSearchFriend(text_) is { } found)
            Push(new FriendForm(TYPE_APPLY) { friend_ = found });
        else
            Push(VantoText.LT("このIDのプレイヤーは<br>見つかりませんでした。"));
    }, TellReason);

    void Apply() => Run(() =>
    {
        friendData_.CgiApplyFriend(friend_.friendId_);
        Push(new FriendForm(TYPE_APPLY_CONFIRM) { friend_ = friend_ });
        Pop();
    }, TellReason);

    void Approve() => Run(() =>
    {
        friendData_.CgiApproveFriend(friend_.friendId_);
        next_ = new FriendForm(TYPE_APPROVE2) { friend_ = friend_ };
        Push(next_);
    }, TellReason);

    void RefreshApplicants() => Run(() =>
    {
        friendData_.RefreshFriendList();
        AskAboutNext();
    }, TellReason);

    void Refuse() => Run(() =>
    {
        friendData_.CgiRefuseFriend(friend_.friendId_);
        friendData_.RefreshFriendList();
        Pop();
    }, TellReason);
}
