namespace game;

// How a guest strikes the ball. He tries the shot out first, with his own ball in the true world, until he knows how hard it
// must be; then he makes his mistakes. The trials draw random numbers too.
partial class Character2
{
    /// <summary>Parts of the way to the target, in percent, that are tried until two balls have stayed in bounds.</summary>
    static readonly int[] SIMULATE_CHECKRATEVALUE = [100, 50, 75, 125, 150, 90, 110, 200, 250, 300, 400];

    /// <summary>A ball that was tried: part of the way in percent, how far it got, and whether it stayed in bounds.</summary>
    record struct Trial(int Rate, int Distance, bool IsOk);

    static readonly Trial[] simulateDataList = new Trial[SIMULATE_CHECKRATEVALUE.Length];

    /// <summary>Middle of the target tile, landing point of a trial, where its ball came to rest, and landing point of the true shot.</summary>
    static readonly Vector3D shotGoal = new(), trialGoal = new(), trialStop = new(), shotStop = new();

    public Ball Get_ball() => ball_;

    /// <param name="ball">Null takes the ball away; it does not change.</param>
    public void Set_ball(Ball ball)
    {
        ball_ = ball;
        ball?.Set_chara(this);
    }

    /// <summary>What the guest pays for a hole, without the share of a member's card.</summary>
    public int Get_playCoursePrice(Course course)
    {
        var generation = Get_characterData().Get_generationData();
        return course.Get_courseParam(Course.COURSEPARAM_INCOME) + generation.lvUpBonus_price_ * (generation.Get_lv() - 1);
    }

    /// <summary>The club meets the ball.</summary>
    public void Shot_golfBall()
    {
        PlaceBall();
        if (Get_course() is not { } course)
            return;
        Proc_setMissshot();
        var isTeeShot = ball_.Check_gameFlag(Ball.GAMEFLAG_TEESHOT);
        Map.GetGlobalPosFromAddress(paramI_[PARAMI_GOLF_SHOT_ADDRESSX], paramI_[PARAMI_GOLF_SHOT_ADDRESSY], shotGoal);
        var distance = GameUtil.Get_posDis_xz(pos_, shotGoal);
        var isPutt = paramI_[PARAMI_GOLF_SHOTPATTERN] == Ball.SHOTPATTERN_PAT;
        if (!isPutt)
        {
            Swing(distance);
        }
        else if (!Putt(distance))
        {
            paramI_[PARAMI_GOLF_SHOTPATTERN] = Ball.SHOTPATTERN_NORMAL;
            Shot_golfBall();
            return;
        }

        paramI_[PARAMI_GOLF_SHOTNUM]++;
        PlayShotSound(isPutt, isTeeShot, distance, GameUtil.Get_posDis_xz(pos_, shotStop));
        if (Is_missshot())
            return;
        var isFirstOfHole = paramI_[PARAMI_GOLF_SHOTNUM] == 1 && course.paramI_[Course.PARAMI_GUEST_SHOTNUM] == 1;
        if (isFirstOfHole || GameUtil.Random(100) < 25)
            Regist_charaFukidashi(CF_ID_GOLF_SHOT, 0);
    }

    void PlaceBall()
    {
        ball_.pos_.Set(paramI_[PARAMI_GOLF_BALLPOSX], paramI_[PARAMI_GOLF_BALLPOSY], paramI_[PARAMI_GOLF_BALLPOSZ]);
        ball_.Off_gameFlag(Ball.GAMEFLAG_NOTDRAW);
    }

    void Swing(float distance)
    {
        var (count, good) = (0, 0);
        foreach (var rate in SIMULATE_CHECKRATEVALUE)
        {
            SetOnWay(trialGoal, rate);
            Proc_ballMoveSimulate(trialGoal, trialStop, Ball.SHOTPATTERN_NORMAL, 0, true);
            var trial = new Trial(rate, (int)GameUtil.Get_posDis_xz(pos_, trialStop), !Ball.Is_onOBArea(trialStop));
            simulateDataList[count++] = trial;
            good += trial.IsOk ? 1 : 0;
            if (good == 2)
                break;
        }
        var (first, second) = ChooseTrials(count);
        SetOnWay(trialGoal, (int)GameUtil.RateConvert(distance, first.Distance, second.Distance, first.Rate, (float)second.Rate, false));
        Proc_ballMoveSimulate(trialGoal, shotStop, Ball.SHOTPATTERN_NORMAL, 0, false);
    }

    /// <summary>A part of the way from the guest to the target.</summary>
    void SetOnWay(Vector3D place, int rate) => place.Set(
        pos_.x_ + (shotGoal.x_ - pos_.x_) * rate / 100, 0, pos_.z_ + (shotGoal.z_ - pos_.z_) * rate / 100);

    /// <summary>The two that stayed in bounds, or whatever comes first.</summary>
    static (Trial First, Trial Second) ChooseTrials(int count)
    {
        var trials = simulateDataList;
        for (var i = 0; i < count; i++)
        {
            if (!trials[i].IsOk)
                continue;
            for (var j = i + 1; j < count; j++)
            {
                if (trials[j].IsOk)
                    return (trials[i], trials[j]);
            }
            return (trials[i], trials[1]);
        }
        return (trials[0], trials[1]);
    }

    /// <returns>False: the ball does not get there by rolling.</returns>
    bool Putt(float distance)
    {
        var speed = distance * 10 / 100;
        var (half, full) = (0.5f * speed, GetPuttLength(100, speed));
        var halfLength = GetPuttLength(50, half);
        if (full < halfLength)
            return false;
        Proc_ballMoveSimulate(shotGoal, shotStop, Ball.SHOTPATTERN_PAT, GameUtil.RateConvert(distance, full, halfLength, speed, half, false), false);
        return true;
    }

    float GetPuttLength(int rate, float speed)
    {
        SetOnWay(trialGoal, rate);
        Proc_ballMoveSimulate(trialGoal, trialStop, Ball.SHOTPATTERN_PAT, speed, true);
        return GameUtil.Get_posDis_xz(pos_, trialStop);
    }

    /// <summary>Strikes the ball: for a trial until it lies still, else just so.</summary>
    /// <param name="stopPos">Receives where a trial ends, or where the true shot is meant to land.</param>
    public void Proc_ballMoveSimulate(Vector3D fallPos, Vector3D stopPos, int shotPattern, float pat_speed, bool isSimulate)
    {
        var ball = ball_;
        ball.pos_.Set(paramI_[PARAMI_GOLF_BALLPOSX], 0, paramI_[PARAMI_GOLF_BALLPOSZ]);
        Camera.ConvertGlobalToAddress(ball.pos_, ball.address_);
        ball.v_.Set(0, 0, 0);
        ball.Off_gameFlag(Ball.GAMEFLAG_NOTDRAW | Ball.GAMEFLAG_IN_CUP | Ball.GAMEFLAG_SIMULATE);
        ball.paramI_[Ball.PARAMI_MOVE_CNT] = 0;
        ball.Set_shotPattern(shotPattern);
        shotAim.Set(fallPos);
        if (isSimulate)
            ball.On_gameFlag(Ball.GAMEFLAG_SIMULATE);
        else if (shotPattern == Ball.SHOTPATTERN_PAT)
            pat_speed = MakePuttErrors(fallPos, pat_speed);
        else
            MakeShotErrors(fallPos);

        if (shotPattern == Ball.SHOTPATTERN_PAT)
            ball.Regist_shot_pat(shotAim, pat_speed);
        else
            Fly(fallPos);
        if (!isSimulate)
        {
            stopPos.Set(shotAim);
            return;
        }
        while (!ball.Is_stop())
            ball.Move();
        stopPos.Set(ball.pos_);
    }

    /// <summary>Long shots fly higher. Where something stands in the way they lose their speed.</summary>
    void Fly(Vector3D fallPos)
    {
        var ball = ball_;
        var speedLeft = Is_processExistObject(ball.pos_, fallPos) ? 0.4f : 0.8f;
        var length = GameUtil.Get_posDis_xz(shotAim, ball.pos_);
        var time = GetFlightTime(length);
        float height = GetFlightHeight(length);
        if (length < 300)
            height = height * (GameUtil.Random(40) + 40) / 100;
        if (IsTopped())
            (time, height) = (Math.Max(time * 80 / 100, 10), Math.Max(height * 20 / 100, 10));
        ball.Regist_shot(shotAim, speedLeft, time, height);
    }

    /// <summary>Some bad shots hardly leave the ground.</summary>
    bool IsTopped() => Is_missshot() && GameUtil.Random(100) < 40;

    static int GetFlightTime(float length) => Math.Max((int)GameUtil.RateConvert(length, 50, 300, 12, 20, false), 10);
    static int GetFlightHeight(float length) => (int)GameUtil.RateConvert(length, 50, 300, 60, 80, false);

    /// <summary>Trees, sand or rough lie on the way.</summary>
    public static bool Is_processExistObject(Vector3D fromPos, Vector3D toPos)
    {
        for (var percent = 50; percent <= 90; percent += 20)
        {
            var x = fromPos.x_ + (toPos.x_ - fromPos.x_) * percent / 100;
            var z = fromPos.z_ + (toPos.z_ - fromPos.z_) * percent / 100;
            if (apdat_.map_.Get_mapchip((int)(x / TileSize), (int)(z / TileSize)) is not { } tile || !tile.Is_fairWay() && !tile.Is_green())
                return true;
        }
        return false;
    }

    /// <summary>Not by chance: what the camera sees must not change the game.</summary>
    void PlayShotSound(bool isPutt, bool isDrive, float distance, float flight)
    {
        const int longShot = 180;
        if (!Is_inDisp())
            return;
        apdat_.PlaySe(isPutt ? AppData.RESSOUND_SND_SE_SHOT_PAT
            : isDrive && (int)UserData.Convert_gameDisToGolfCarry(distance) >= longShot
                ? flight > distance + 50 ? AppData.RESSOUND_SND_SE_SHOT_DRIVER01 : AppData.RESSOUND_SND_SE_SHOT_DRIVER00
            : (Get_objId() + paramI_[PARAMI_GOLF_SHOTNUM]) % 5 < 3 ? AppData.RESSOUND_SND_SE_SHOT_IRON00 : AppData.RESSOUND_SND_SE_SHOT_IRON01);
    }
}
