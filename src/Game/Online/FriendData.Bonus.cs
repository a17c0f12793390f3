namespace system.service;

// Time that friends spend in the game, and each new friend, earn the player a bonus.
partial class FriendData
{
    public const int PLAY_BONUS_INTERVAL_MINUTE = 40;
    public const int PLAY_BONUS_MAX = 20;
    public const int PLAY_NEW_FRIEND_BONUS = 7;

    /// <summary>The bonus has been offered in this game.</summary>
    public bool alreadyCheckPlayTimeBonus_, alreadyCheckNewFriendBonus_;

    /// <summary>Own minutes that the service knows; -1 before it was told.</summary>
    public int previousUpdateMinute_ = -1;

    long playTimeBegin_ = -1, playTimeSec_;

    /// <summary>Another game: its bonuses have not been offered.</summary>
    public void ForgetBonusChecks() => alreadyCheckPlayTimeBonus_ = alreadyCheckNewFriendBonus_ = false;

    /// <summary>Asks how long friends have played, and saves what that earned.</summary>
    public void RefreshFriendList()
    {
        if (!CheckRegistFriend())
            return;
        friendDataUpdated_ = false;
        try
        {
            CgiGetFriendList();
            var gained = friendList_.Sum(UpdateHistory);
            foreach (var player in applyList_)
            {
                if (FindHistory(player) is { } entry)
                    entry.state_ = player.state_;
                else
                    friendDataUpdated_ = true;
            }
            AddMinutes(FRISAVEI_MINUTE_DIFF, gained);
            AddMinutes(FRISAVEI_MINUTE_TOTAL, gained);
            foreach (var entry in friendHistory_)
            {
                if (entry.state_ == Friend.STATE_FRIEND && !friendList_.Exists(friend => friend.friendId_ == entry.friendId_))
                    entry.state_ = FriendPlayTimeData.STATE_GONE;
            }
            VantoBase.GetInstance().Save();
        }
        catch (Exception e)
        {
            Log.Info(e);
            friendDataUpdated_ = false;
            throw;
        }
    }

    FriendPlayTimeData FindHistory(Friend player) => friendHistory_.Find(entry => entry.friendId_ == player.friendId_);

    /// <returns>Minutes that he has played since the last time.</returns>
    long UpdateHistory(Friend friend)
    {
        if (FindHistory(friend) is { } entry)
        {
            var gained = Math.Max((long)friend.minute_ - entry.minute_, 0);
            (entry.minute_, entry.state_) = (friend.minute_, friend.state_);
            return gained;
        }
        friendHistory_.Add(new() { friendId_ = friend.friendId_, minute_ = friend.minute_, state_ = friend.state_ });
        newFriendList_.Add(friend);
        friendDataUpdated_ = true;
        return friend.minute_;
    }

    void AddMinutes(int index, long minutes) =>
        friSave_.ints[index] = (int)Math.Min(friSave_.ints[index] + minutes, int.MaxValue);

    public int GetPlayBonus() => Math.Min(PLAY_BONUS_MAX, friSave_.ints[FRISAVEI_MINUTE_DIFF] / PLAY_BONUS_INTERVAL_MINUTE);

    /// <summary>Gives the player his bonus.</summary>
    public abstract void PlayBonus(int value);

    /// <summary>The minutes of friends become a bonus, which the player gets when he has seen it.</summary>
    public int TakePlayBonus()
    {
        var value = GetPlayBonus();
        friSave_.ints[FRISAVEI_MINUTE_DIFF] = 0;
        SaveAll();
        return value;
    }

    public void GrantPlayBonus(int value)
    {
        PlayBonus(value);
        SaveAll();
    }

    /// <summary>Once for each new friend.</summary>
    public void GrantNewFriendBonus(Friend friend)
    {
        if (!newFriendList_.Remove(friend))
            return;
        PlayBonus(PLAY_NEW_FRIEND_BONUS);
        SaveAll();
    }

    /// <summary>What can't be written now is written with the next save. An error here would have the player take his bonus again.</summary>
    static void SaveAll()
    {
        try
        {
            VantoBase.GetInstance().SaveAll();
        }
        catch (Exception e)
        {
            Log.Info(e);
        }
    }

    /// <summary>Counts the player's own time, and offers him what he has earned. Once for each frame of a game.</summary>
    public void UpdatePlayTime()
    {
        var now = JSystem.CurrentTimeMillis();
        if (playTimeBegin_ == -1)
            (playTimeBegin_, playTimeSec_) = (now, 0);
        if (now - playTimeBegin_ > 1000)
        {
            playTimeBegin_ = now;
            playTimeSec_++;
        }
        if (playTimeSec_ > 59)
        {
            friSave_.ints[FRISAVEI_MINUTE_MY]++;
            playTimeSec_ = 0;
        }
        if (!alreadyCheckNewFriendBonus_ && newFriendList_.Count > 0)
            FormManager.GetInstance().Push(new FriendForm(FriendForm.TYPE_NEW_FRIEND_BONUS1));
        else if (!alreadyCheckPlayTimeBonus_ && friSave_.ints[FRISAVEI_MINUTE_DIFF] >= PLAY_BONUS_INTERVAL_MINUTE)
            FormManager.GetInstance().Push(new FriendForm(FriendForm.TYPE_PLAY_BONUS1));
    }
}
