namespace form;

// The balls of a lesson: a drive out of sight, an approach to a mark on the grass, a putt. Where they come to rest decides how good
// the shot was.
partial class SubForm
{
    static readonly int[] LANEVER_ANIME_SWINGTIME = [12, 20, 22, 24, 49];
    static readonly int[] LANEVER_ANIME_PATTIME = [12, 20, 60];

    const int Drive = 0, Approach = 1, Putt = 2, LessonShots = 3;

    /// <summary>Length of the lane for one shot. The ball lies at its beginning.</summary>
    const int LaneLength = 180;

    /// <summary>From where the ball lies to the end of what is in sight.</summary>
    const int LaneView = 124;

    // The middles of the marks, from their left ends, and how far they are from the line of the balls.
    const float ApproachX = 25, ApproachZ = 14.7f, CupX = 34, CupZ = -0.3000002f;

    static int[] GetSwing(int shot) => shot == Putt ? LANEVER_ANIME_PATTIME : LANEVER_ANIME_SWINGTIME;

    void MoveBall(int shot)
    {
        var ball = GetBall(shot);
        ball.Move();
        if (shot == Putt)
        {
            (ball.SpeedX, ball.SpeedZ) = (ball.SpeedX * 0.95f, ball.SpeedZ * 0.95f);
            if (IsHoled == 0 && ball.Y < 1)
                PassCup(ball);
        }
        if (ball.Y < 0)
        {
            ball.Y = 0;
            if (shot == Putt)
                ball.SpeedY *= 0.5f;
            else
                (ball.SpeedX, ball.SpeedY) = (ball.SpeedX * 0.3f, ball.SpeedY * -0.5f);
        }
        if (ball.X >= LaneLength * shot + LaneView)
            workI_[WORKI_LANEWVER_BALL_DRAW1 + shot] = 0;
        if (SwingTime == GetSwing(shot)[1])
            StrikeBall(shot, ball);
    }

    void PassCup(LessonBall ball)
    {
        const float Reach = 1.5f, TooFast = 3.7f;
        if (ball.GetDistance(workI_[WORKI_LANEWVER_PIN_POSX2] + CupX, CupZ) >= Reach)
            return;
        if (MathF.Sqrt(ball.SpeedX * ball.SpeedX + ball.SpeedZ * ball.SpeedZ) >= TooFast)
        {
            // It jumps over the rim.
            ball.Hop(4, 3);
            (ball.SpeedX, ball.SpeedZ) = (ball.SpeedX * 0.4f, ball.SpeedZ * 0.4f);
            return;
        }
        IsHoled = 1;
        GetShot(Putt).Grade = 2;
        apdat_.PlaySe(AppData.RESSOUND_SND_SE_SHOT_CUP);
    }

    void StrikeBall(int shot, LessonBall ball)
    {
        var (power, target, grade) = (GetShot(shot).Power, GetShot(shot).Target, GetShot(shot).Grade);
        switch (shot)
        {
            case Drive when power < 50:
                Launch(ball, Scale(power, 0, 50, 40, 260), Scale(power, 0, 50, 10, 55), Scale(power, 0, 50, 8, 16), 0);
                break;
            case Drive:
                Launch(ball, 260, Scale(power, 50, 100, 55, 45), Scale(power, 50, 100, 16, 8), 0);
                break;
            case Approach when power < target:
                Launch(ball, Scale(power, 0, target, 30, 68), Scale(power, 0, target, 20, 55), Scale(power, 0, target, 10, 16), 105);
                break;
            case Approach:
                Launch(ball, Scale(power, target, 100, 68, 120), Scale(power, target, 100, 55, 65), 16, 105);
                break;
            case Putt:
                ball.SpeedX = power < target
                    ? GameUtil.RateConvert((float)power, 0, target, 1, 4, true)
                    : GameUtil.RateConvert((float)power, target, 100, 4, 6, true);
                var spread = Scale(Math.Abs(target - power), 50, 0, 440, 10);
                ball.SpeedZ = ball.SpeedX * (GameUtil.Random(spread) - spread / 2) / 1000;
                break;
        }
        apdat_.PlaySe(shot switch
        {
            Drive when power >= 95 => AppData.RESSOUND_SND_SE_SHOT_DRIVER01,
            Drive when grade > 0 => AppData.RESSOUND_SND_SE_SHOT_DRIVER00,
            Approach when grade == 2 => AppData.RESSOUND_SND_SE_SHOT_IRON01,
            Putt => AppData.RESSOUND_SND_SE_SHOT_PAT,
            _ => AppData.RESSOUND_SND_SE_SHOT_IRON00,
        });

        static int Scale(int x, int from, int to, int low, int high) => GameUtil.RateConvert(x, from, to, low, high, true);
    }

    /// <param name="distance">That it flies.</param>
    /// <param name="time">Updates in the air.</param>
    /// <param name="side">Thousandths of the distance that it goes to the side.</param>
    static void Launch(LessonBall ball, int distance, int height, int time, int side)
    {
        ball.SpeedX = (float)distance / time;
        ball.SpeedZ = ball.SpeedX * side / 1000;
        ball.Hop(height, time / 2);
    }

    /// <summary>The ball lies still. Only now it is sure how good the shot was.</summary>
    void Set_lessonAnimeFukidashi(int shot)
    {
        var ball = GetBall(shot);
        ref var grade = ref GetShot(shot).Grade;
        if (shot == Approach)
        {
            var mark = workI_[WORKI_LANEWVER_PIN_POSX1] + ApproachX;
            var distance = ball.GetDistance(mark, ApproachZ);
            if (ball.X > mark && distance >= 46)
                grade = 0;
            else if (grade > 0)
                grade = distance <= 20 ? 2 : 1;
        }
        else if (shot == Putt)
        {
            var cup = workI_[WORKI_LANEWVER_PIN_POSX2] + CupX;
            var distance = ball.GetDistance(cup, CupZ);
            grade = IsHoled == 1 ? 2 : ball.X > cup && distance >= 35 ? 0 : distance < 15 ? 1 : 0;
        }
    }
}
