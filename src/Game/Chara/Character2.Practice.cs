/*
 * Plays a stroke from the ball's place to a goal that the ball itself supplies.
 * Shot_golfBall_clubHouse shows the ball, has its movement worked out, then counts the shot and
 * plays its sound. Proc_ballMoveSimulate_clubHouse resets the ball and sets shotAim to the goal
 * before it handles errors; a putt is registered there, while another shot goes on to Practise,
 * which reads shotAim again.
 */
namespace game;

// A stroke at one of the practice places of the club house. It is no trial and has no hole: only a goal before its net.
partial class Character2
{
    /// <param name="tenantRotate">Not used: the ball knows its way.</param>
    public void Shot_golfBall_clubHouse(bool isPat, float pat_speed, int tenantRotate)
    {
        ball_.Off_gameFlag(Ball.GAMEFLAG_NOTDRAW);
        var goal = ball_.Get_clubHouseGoalPos();
        Proc_ballMoveSimulate_clubHouse(goal, isPat ? Ball.SHOTPATTERN_PAT : Ball.SHOTPATTERN_NORMAL, pat_speed);
        paramI_[PARAMI_GOLF_SHOTNUM]++;
        PlayShotSound(isPat, false, 0, 0);
        if (!Is_missshot() && GameUtil.Random(100) < 25)
            Regist_charaFukidashi(CF_ID_GOLF_SHOT, 0);
    }

    public void Proc_ballMoveSimulate_clubHouse(Vector3D goalPos, int shotPattern, float pat_speed)
    {
        var ball = ball_;
        ball.v_.Set(0, 0, 0);
        ball.Off_gameFlag(Ball.GAMEFLAG_IN_CUP);
        ball.paramI_[Ball.PARAMI_MOVE_CNT] = 0;
        ball.Set_shotPattern(shotPattern);
        Camera.ConvertGlobalToAddress(ball.pos_, ball.address_);
        shotAim.Set(goalPos);
        if (shotPattern == Ball.SHOTPATTERN_PAT)
        {
            var distance = GameUtil.Get_posDis_xz(ball.pos_, goalPos);
            var chance = GetPuttErrorChance((int)(0.5f * GetSkill(CharacterData.GOLFPARAM_PAT)));
            MakeLineError(goalPos, chance, GameUtil.RateConvert(distance, 0, 200, 100, 500, true));
            MakeMiss(shotPattern);
            ball.Regist_shot_pat(shotAim, pat_speed);
            return;
        }
        // Seven tenths of the skill, raised by the lost balls on record, on top of a base of 300:
        // a sum of 200 gives 140 + 300 = 440.
        var control = (GetSkill(CharacterData.GOLFPARAM_CONTROL) + CareForLostBall * obAddressList_.Size()) * 700 / 1000 + 300;
        MakeShotErrors((int)(w_ballMove_control * control), goalPos);
        Practise(goalPos);
    }

    /// <summary>A short and low flight: the net is near.</summary>
    void Practise(Vector3D goalPos)
    {
        var ball = ball_;
        var speedLeft = Is_processExistObject(ball.pos_, goalPos) ? 0.4f : 0.8f;
        var length = GameUtil.Get_posDis_xz(shotAim, ball.pos_);
        // The cast comes before the halving, so both steps cut off fractions: 15.8 becomes 15,
        // then 750 / 100 = 7.
        var time = (int)GameUtil.RateConvert(length, 50, 300, 12, 20, false) * 50 / 100;
        var height = (float)GetFlightHeight(length) * GameUtil.RateConvert(GameUtil.Random(100), 0, 99, 10, 40, true) / 100;
        // A topped ball keeps 80 percent of its time and 20 percent of its height, but at least 10
        // of each: a height of 100 drops to 20, one of 30 to 10 instead of 6.
        if (IsTopped())
            (time, height) = (Math.Max(time * 80 / 100, 10), Math.Max(height * 20 / 100, 10));
        ball.Regist_shot(shotAim, speedLeft, time, height);
    }
}
