/*
 * Stores friendship as wishes in one direction: two players are friends when each has asked the
 * other. GetState works this out anew each time, so no state has to be kept in step. Register puts
 * a player into names, where the other scripts look for him. Apply and Approve check the state and
 * leave the wish to Connect, and Part takes wishes back.
 */
namespace Larkmoor.Service.Scripts;

/// <summary>Players who have become friends, or would like to.</summary>
public sealed class FriendScripts : ScriptGroup
{
    /// <summary>
    /// As the player sees it: the other one asks him, he waits for the other one, or both have
    /// asked. Describe sends these numbers to the game.
    /// </summary>
    const int Asks = 1, Waits = 2, Friends = 3;

    /// <summary>
    /// Ids from here have to stay below PlayerScripts.FirstFriend, or Register won't let these
    /// players ask.
    /// </summary>
    const int FirstOld = 4_000_001;

    readonly Dictionary<int, string> names = [];

    /// <summary>Who asked whom.</summary>
    readonly HashSet<(int From, int To)> wishes = [];

    /// <summary>Time of each player in the game, by his friend id.</summary>
    public Dictionary<int, int> Minutes { get; } = [];

    /// <summary>Players who were here before anybody else. They ask whoever comes, so that one player alone finds friends.</summary>
    public void Populate(params string[] players)
    {
        // Three players get the ids 4000001 to 4000003 and 185, 370 and 555 minutes.
        for (int i = 0; i < players.Length; i++)
            (names[FirstOld + i], Minutes[FirstOld + i]) = (players[i], 185 * (i + 1));
    }

    [Script("friend/regist_friend.php")]
    byte[] Register(Request request)
    {
        int player = PlayerScripts.GetFriendId(request);
        if (request["name"] is not "" and var name)
        {
            // Has to come before the name is stored: only a player's first registration brings the
            // wishes, so changing his name doesn't bring back those he refused.
            if (!names.ContainsKey(player))
                wishes.UnionWith(names.Keys.Where(other => other < PlayerScripts.FirstFriend).Select(other => (other, player)));
            names[player] = name;
        }
        if (request["m"] != "")
            Minutes[player] = request.Number("m");
        return Ok();
    }

    [Script("friend/friend_get.php")]
    byte[] List(Request request)
    {
        int player = PlayerScripts.GetFriendId(request);
        return Ok(string.Join(',', names.Keys.Where(other => GetState(player, other) != 0).Select(other => Describe(player, other))));
    }

    [Script("friend/friend_search.php")]
    byte[] Search(Request request)
    {
        int other = request.Number("friendid");
        return Ok(names.ContainsKey(other) ? Describe(PlayerScripts.GetFriendId(request), other) : "");
    }

    [Script("friend/friend_random.php")]
    byte[] Suggest(Request request)
    {
        // With nobody left FirstOrDefault gives 0, which therefore can't be a player's id.
        int player = PlayerScripts.GetFriendId(request), other = names.Keys.FirstOrDefault(other => other != player && GetState(player, other) == 0);
        return Ok(other == 0 ? "" : Describe(player, other));
    }

    [Script("friend/friend_apply.php")]
    byte[] Apply(Request request)
    {
        int player = PlayerScripts.GetFriendId(request), other = request.Number("friendid");
        if (player == other)
            return Refuse(301, "This is your own ID.");
        // Asks is let through: applying to somebody who has already asked makes both friends at
        // once.
        if (!names.ContainsKey(other) || GetState(player, other) is Waits or Friends)
            return Refuse(302, "<0> can't be asked.");
        return Connect(player, other, request.Number("max"));
    }

    [Script("friend/friend_approve.php")]
    byte[] Approve(Request request)
    {
        int player = PlayerScripts.GetFriendId(request), other = request.Number("friendid");
        return GetState(player, other) == Asks ? Connect(player, other, request.Number("max")) : Refuse(303, "<0> has not asked you.");
    }

    byte[] Connect(int player, int other, int max)
    {
        // Only mutual friends count, not open wishes. A request without max gives 0 and is
        // refused.
        if (names.Keys.Count(friend => GetState(player, friend) == Friends) >= max)
            return Refuse(304, "You have enough friends.");
        wishes.Add((player, other));
        return Ok();
    }

    [Script("friend/friend_refuse.php")]
    byte[] Part(Request request)
    {
        int player = PlayerScripts.GetFriendId(request), other = request.Number("friendid");
        // Taking back both directions serves for refusing a wish, withdrawing one's own and ending
        // a friendship.
        wishes.Remove((player, other));
        wishes.Remove((other, player));
        return Ok();
    }

    /// <summary>0: they don't know each other.</summary>
    int GetState(int player, int other) => (wishes.Contains((other, player)), wishes.Contains((player, other))) switch
    {
        (true, true) => Friends,
        (true, false) => Asks,
        (false, true) => Waits,
        _ => 0,
    };

    /// <summary>
    /// The name is escaped, as a "|" or a comma in it would break the fields or the list.
    /// </summary>
    string Describe(int player, int other) =>
        $"{other}|{Uri.EscapeDataString(names[other])}|{GetState(player, other)}|{Minutes.GetValueOrDefault(other)}|0";
}
