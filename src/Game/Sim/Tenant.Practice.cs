/*
 * Plays the putting and driving steps of a visit, with one call of Practise a tick. On the first
 * tick of step 3 Strike sends the ball off, and that step is held until the ball stops; the others
 * last as long as Update_tenantUse times them. ShowSwing sets the picture from the same step and
 * tick, so club and ball keep together. The guest must have a ball, which Update_tenantUse checks
 * first.
 */
namespace game;

// Putting green and driving range.
partial class Tenant
{
    const int TENANTUSE_ANIME_PAT_02_SWING = 2;
    const int TENANTUSE_ANIME_PAT_03_WAIT = 3;
    const int TENANTUSE_ANIME_PAT_06_POINT = 5;

    /// <summary>Ticks of the swing until the club moves, and until it meets the ball.</summary>
    static readonly int[] TENANTUSE_ANIME_SHOT_ANIMETIME = [20, 26, 27];

    /// <returns>The step may end. Nobody goes before the ball lies still.</returns>
    bool Practise(Character2 guest, bool isPutt, int step, int ticks)
    {
        var ball = guest.Get_ball();
        var isStroke = step == TENANTUSE_ANIME_PAT_03_WAIT && ticks == 0;
        if (isStroke)
            Strike(guest, ball, isPutt);
        var hasStopped = step > TENANTUSE_ANIME_PAT_02_SWING && !isStroke && ball.Is_stop();
        if (hasStopped)
            Show(guest, Character2.SEB_H_WALK);
        else
            ShowSwing(guest, isPutt, step, ticks);
        if (step == TENANTUSE_ANIME_PAT_06_POINT && ticks == 0)
        {
            var gains = GameUtil.GetAryRateIndex2(work_patParamUpNum);
            // Gains of 0 and 1 bring 1 and 2 points, or 2 and 3 with the ball in the cup, where 2
            // * 1 + 2 is cut to 3.
            Improve(guest, ball.Check_gameFlag(Ball.GAMEFLAG_IN_CUP) ? Math.Min(2 * gains + 2, 3) : gains + 1);
        }
        return step != TENANTUSE_ANIME_PAT_03_WAIT || hasStopped;
    }

    void Strike(Character2 guest, Ball ball, bool isPutt)
    {
        var distance = GameUtil.Get_posDis_xz(ball.pos_, ball.Get_clubHouseGoalPos());
        // A distance of 200 gives a speed from 16 to 34.
        var speed = GameUtil.RateConvert(GameUtil.Random(100), 0, 99, distance * 8 / 100, distance * 17 / 100, true);
        guest.Shot_golfBall_clubHouse(isPutt, speed, Get_rotate());
        ball.paramI_[Ball.PARAMI_SHOT_CLUBHOUSE_DIRECT] = Get_rotate();
    }

    static void ShowSwing(Character2 guest, bool isPutt, int step, int ticks)
    {
        var (pose, times) = (isPutt ? Character2.SEB_H_PAT : Character2.SEB_H_SWING, TENANTUSE_ANIME_SHOT_ANIMETIME);
        Show(guest, pose);
        // In step 2 a drive shows picture 2 only on tick 26, its last; a putt stays at picture 1
        // from tick 20 on.
        var picture = step < TENANTUSE_ANIME_PAT_02_SWING || step == TENANTUSE_ANIME_PAT_02_SWING && ticks < times[0] ? 0
            : step == TENANTUSE_ANIME_PAT_02_SWING ? isPutt || ticks < times[1] ? 1 : 2
            : isPutt || step == TENANTUSE_ANIME_PAT_03_WAIT && ticks == 0 ? 2
            : step == TENANTUSE_ANIME_PAT_03_WAIT && ticks < 3 ? 3 : 4;
        // One less, because the guest's own tick follows.
        guest.paramI_[Character2.PARAMI_SEBCNT] = picture == 0 ? 0 : apdat_.charaSebSetData_[pose].animeFrame_[picture - 1] - 1;
    }
}
