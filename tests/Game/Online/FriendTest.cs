using Larkmoor.Service;
using Larkmoor.Service.Scripts;
using Larkmoor.Tests.Framework.Service;
using system.service;

namespace Larkmoor.Tests.Game.Online;

public sealed class FriendTest : IDisposable
{
    const int AnnaId = 5_000_001, BenId = 5_000_002;

    readonly ServiceStage stage = new();
    readonly TestService annasGame, bensGame;
    readonly CountingFriends anna = new(), ben = new();

    public FriendTest()
    {
        annasGame = stage.Service;
        annasGame.Start();
        bensGame = stage.Restart(null);
        bensGame.Start();
    }

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// Reading this property switches the current service, so it belongs in front of calls that
    /// reach the server. The plain field serves for reading local values such as Tickets without a
    /// switch.
    /// </summary>
    FriendData Anna => At(annasGame, anna);
    FriendData Ben => At(bensGame, ben);

    static FriendData At(TestService game, FriendData player)
    {
        game.Use();
        return player;
    }

    /// <summary>Who is a friend and who asks, after a look at the server.</summary>
    static string Look(FriendData player)
    {
        player.RefreshFriendList();
        // Friends stand before the slash and applicants after it: "/" means both lists are empty,
        // "/Anna\b" means that Anna is asking.
        return string.Join(' ', player.friendList_.Select(friend => friend.name_)) + "/" + string.Join(' ', player.applyList_.Select(friend => friend.name_));
    }

    static void Register(FriendData player, string name)
    {
        player.CgiRegistFriend(name, 0);
        player.SetFriendName(name);
    }

    void BecomeFriends()
    {
        Register(Anna, "Anna\b");
        Register(Ben, "<co=1,2,3>Ben|,");
        Anna.CgiApplyFriend($"{BenId}");
        Ben.CgiApproveFriend($"{AnnaId}");
    }

    /// <summary>
    /// Sets the server's total for Ben and doesn't add to it, so a later call can also lower the
    /// total.
    /// </summary>
    void Play(int minutes) => stage.Server.Get<FriendScripts>().Minutes[BenId] = minutes;

    [Fact]
    public void Two_players_find_each_other_and_part()
    {
        Assert.Throws<InvalidOperationException>(() => Anna.CgiSearchFriend("5,000,002"));
        Register(Anna, "Anna\b");
        // Anna may search now that she is registered, but Ben isn't yet, so nobody is found.
        Assert.Null(Anna.CgiSearchFriend("5,000,002"));
        Register(Ben, "<co=1,2,3>Ben|,");

        var found = Anna.CgiSearchFriend(" 5,000,002 ");
        // The id comes back without the blanks and commas that were typed. The name has lost its
        // angle brackets and ends in \b, which Ben didn't register.
        Assert.Equal(($"{BenId}", "co=1,2,3Ben|,\b"), (found.friendId_, found.name_));
        Anna.CgiApplyFriend(found.friendId_);
        Assert.Equal("/", Look(Anna));
        Assert.Equal("/Anna\b", Look(Ben));
        Ben.CgiApproveFriend(Ben.applyList_[0].friendId_);
        Assert.Equal("Anna\b/", Look(Ben));
        Assert.Equal("co=1,2,3Ben|,\b/", Look(Anna));

        Ben.CgiRefuseFriend($"{AnnaId}");
        Assert.Equal("/", Look(Anna));
        Assert.Equal("/", Look(Ben));
    }

    /// <summary>
    /// 40 minutes bring the first ticket and 20 tickets are the most. The 100 minutes used further
    /// down bring 2, which fits one ticket for 40 full minutes.
    /// </summary>
    [Theory]
    [InlineData(39, 0)]
    [InlineData(40, 1)]
    [InlineData(10_000, 20)]
    [InlineData(int.MaxValue, 20)]
    public void Minutes_of_friends_become_tickets(int minutes, int tickets)
    {
        BecomeFriends();
        Play(minutes);
        Anna.RefreshFriendList();
        Assert.Equal(tickets, Anna.GetPlayBonus());

        // Only time that is new counts, also for somebody who went and came back.
        Ben.CgiRefuseFriend($"{AnnaId}");
        Anna.RefreshFriendList();
        Anna.CgiApplyFriend($"{BenId}");
        Ben.CgiApproveFriend($"{AnnaId}");
        // The total is now one below what was already counted. In the row with 40 minutes the
        // server says 39, and the 1 ticket must neither vanish nor double.
        Play(minutes - 1);
        Anna.RefreshFriendList();
        Assert.Equal(tickets, Anna.GetPlayBonus());
        Assert.Single(Anna.newFriendList_);
    }

    [Fact]
    public void Each_bonus_is_granted_once_though_the_disk_is_full()
    {
        BecomeFriends();
        Play(100);
        Anna.RefreshFriendList();

        annasGame.SavesToFail = 2;
        Anna.GrantPlayBonus(Anna.TakePlayBonus());
        Assert.Equal(2, anna.Tickets);
        // Taking empties the bonus, so a second take gives 0 even though saves were set to fail.
        Assert.Equal(0, Anna.TakePlayBonus());

        annasGame.SavesToFail = 1;
        var friend = Anna.newFriendList_.Single();
        Anna.GrantNewFriendBonus(friend);
        Anna.GrantNewFriendBonus(friend);
        Assert.Equal(2 + FriendData.PLAY_NEW_FRIEND_BONUS, anna.Tickets);
    }

    [Fact]
    public void A_save_keeps_name_minutes_and_friends()
    {
        BecomeFriends();
        Play(100);
        Anna.RefreshFriendList();

        var next = new CountingFriends();
        next.Load(anna.Write());
        Assert.Equal(("Anna\b", 2, 1), (next.GetFriendName(), next.GetPlayBonus(), next.newFriendList_.Count));
        // The service last put in use is Anna's, so this refresh asks in her name. The server
        // still says 100 minutes, and the loaded player must know that they're counted.
        next.RefreshFriendList();
        Assert.Equal((2, 1), (next.GetPlayBonus(), next.newFriendList_.Count));

        // Saves from before there were friends.
        next.Load([]);
        // The object had just held Anna's record, so an empty one must leave no registration
        // behind.
        Assert.False(next.CheckRegistFriend());
    }

    /// <summary>
    /// Overrides the hook through which bonuses are paid out and adds them up, so a bonus granted
    /// twice would show in the sum.
    /// </summary>
    sealed class CountingFriends : MyFriend
    {
        public int Tickets { get; private set; }
        public override void PlayBonus(int value) => Tickets += value;
    }
}
