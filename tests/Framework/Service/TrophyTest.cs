/*
 * Checks how trophies, achievements and boards are unlocked and looked up. Their data is static,
 * so each test calls SetData first.
 */
using vanto.nexa.system.social;

namespace Larkmoor.Tests.Framework.Service;

public class TrophyTest
{
    [Fact]
    public void A_trophy_is_won_once()
    {
        Trophy.SetData(19);
        Trophy.Unlock(3, false);
        var date = Trophy.GetData()[3].getDate_;
        Trophy.Unlock(3, false);
        // With 19 trophies set, number 50 is ignored without an error.
        Trophy.Unlock(50, true);
        Assert.True(date > 0);
        Assert.Equal((date, true, false, false, true, 3),
            (Trophy.GetData()[3].getDate_, Trophy.IsUnlock(3), Trophy.IsUnlock(4), Trophy.IsUnlock(50), Trophy.IsUnlock(128), Trophy.GetUnlockPoint()));
    }

    [Fact]
    public void Achievements_and_boards_are_known_by_keys()
    {
        Achievement.SetData(["0\tfirst", "1"]);
        // 99 is below the goal and entry 1 has no key, so both dates stay -1. Later 150 counts as
        // reached.
        Achievement.Unlock(0, 99, true);
        Achievement.Unlock(1, 100, true);
        Assert.All(Achievement.GetData(), achievement => Assert.Equal(-1, achievement.getDate_));
        Achievement.Unlock(0, 150, true);
        Assert.NotEqual(-1, Achievement.GetData()[0].getDate_);

        // A board marked Off has an empty key but keeps its place in the joined list.
        Leaderboard.SetData(["0\ta\t0\tOff", "1\tb", "2\tc"]);
        Assert.Equal(("", "b", "|b|c"), (Leaderboard.GetKey(0), Leaderboard.GetKey(1), Leaderboard.GetAllKey()));
    }
}
