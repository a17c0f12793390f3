namespace game;

// What goes wrong between aim and shot. Marks of guests and holes run up to 1000; each chance is in percent.
partial class Character2
{
    const float w_ballMove_control = 0.5f, w_ballMove_courseTactics = 0.5f;
    const float w_missShot_shot = 0.5f, w_missShot_courseTactics = 0.5f;

    /// <summary>A guest gets more careful with every ball that he loses.</summary>
    const int CareForLostBall = 150;

    // For the weakest guest and for the best.
    static readonly int[] SHOT_PAT_MISSRATEDATA = [80, 60], MISSSHOT_RATE = [15, 3], MISSSHOT_RATE_PAT = [7, 2];

    /// <summary>Least and most power of a shot in percent: of the weakest guest, of the best.</summary>
    static readonly int[][] NORMALSHOT_SHOT_POWER = [[70, 105], [90, 105]];

    /// <summary>By how many degrees a shot leaves its line.</summary>
    static readonly int[][] NORMALSHOT_SHOT_ROTATELEN = [[17, 8], [7, 3]];

    static readonly int[] MISSSHOT_SHOT_POWER = [40, 80], MISSSHOT_PAT_SHOT_POWER = [60, 180];

    /// <summary>Where the side of a miss changes, where that side begins, and how wide both are together, in degrees.</summary>
    static readonly int[] MISSSHOT_ROTATE_LEN = [20, 40, 60], MISSSHOT_PAT_ROTATE_LEN = [16, 20, 36];

    /// <summary>Where the ball really goes to.</summary>
    static readonly Vector3D shotAim = new();
    static readonly Vector3D work_errorPos = new(), work_errorVec = new();

    public bool Is_missshot() => Check_gameFlag(GAMEFLAG_MISSSHOT);

    /// <summary>Whether the next shot is a bad one.</summary>
    public void Proc_setMissshot()
    {
        Off_gameFlag(GAMEFLAG_MISSSHOT);
        var isPutt = paramI_[PARAMI_GOLF_SHOTPATTERN] == Ball.SHOTPATTERN_PAT;
        var skill = isPutt ? GetSkill(CharacterData.GOLFPARAM_PAT) : GetSkill(CharacterData.GOLFPARAM_CONTROL) + CareForLostBall * obAddressList_.Size();
        var chances = isPutt ? MISSSHOT_RATE_PAT : MISSSHOT_RATE;
        var chance = GameUtil.RateConvert((int)(w_missShot_courseTactics * GetTactics() + w_missShot_shot * skill), 0, 1000, chances[0], chances[1], true);
        if (GameUtil.Random(100) >= GetMissChance(chance, GetControlRate()))
            return;
        On_gameFlag(GAMEFLAG_MISSSHOT);
        Add_effectAnime(EFF_GOLF_EXCLAMATION, 0, 0, 0, 0, 0, 0);
    }

    /// <param name="controlRate">Of the ground under the ball, in percent; 0 is as good as 100.</param>
    public static int GetMissChance(int chance, int controlRate) =>
        controlRate == 0 ? chance : (int)(Math.Max(100 / controlRate * 0.9f, 1) * chance);

    int GetSkill(int golfParam) => Get_characterData().Get_golfParamEva(golfParam);

    /// <summary>0 outside the map.</summary>
    int GetControlRate() => apdat_.map_.Get_mapchip(ball_.address_[0], ball_.address_[1])?.Get_mapchipData(-1).controlRate_ ?? 0;

    /// <summary>Speed and line of a putt.</summary>
    /// <returns>The speed that it gets.</returns>
    float MakePuttErrors(Vector3D fallPos, float speed)
    {
        var skill = (int)(0.5f * GetSkill(CharacterData.GOLFPARAM_PAT) + 0.5f * GetTactics());
        var chance = GetPuttErrorChance(skill);
        var distance = GameUtil.Get_posDis_xz(ball_.pos_, fallPos);
        if (distance > 0.01f && GameUtil.Random(100) < chance)
        {
            // Most putts are too hard.
            var luck = Graph.Easing(0, 1000, 100, GameUtil.Random(100), GameUtil.RateConvert(skill, 0, 1000, 0, 100, true));
            speed = GameUtil.RateConvert(luck, 0, 1000, GameUtil.Random(100) < 25 ? 60 : 210, 100, true) * speed / 100;
        }
        MakeLineError(fallPos, chance, GameUtil.RateConvert(distance, 0, 200, 10, 50, true));
        MakeMiss(Ball.SHOTPATTERN_PAT);
        return speed;
    }

    static int GetPuttErrorChance(int skill) => GameUtil.RateConvert(skill, 0, 1000, SHOT_PAT_MISSRATEDATA[0], SHOT_PAT_MISSRATEDATA[1], true);

    /// <summary>The aim moves on, to one side or the other.</summary>
    void MakeLineError(Vector3D fallPos, int chance, float most)
    {
        if (GameUtil.Random(100) >= chance)
            return;
        var length = GameUtil.RateConvert(GameUtil.Random(100), 0, 99, 0, most, true);
        GameUtil.Sub(ball_.pos_, fallPos, work_errorVec);
        var side = GameUtil.RateConvert(GameUtil.Random(100), 0, 99, 0, 80, true);
        var angle = (side + (GameUtil.Get_degreeFromV(work_errorVec) + 180) % 360 - 40) % 360;
        shotAim.Add(GameUtil.Cos(angle) * length, 0, GameUtil.Sin(angle) * length);
    }

    /// <summary>Power and direction of a shot.</summary>
    void MakeShotErrors(Vector3D fallPos)
    {
        var isNear = (int)GameUtil.RateConvert(GameUtil.Get_posDis_xz(pos_, fallPos), 300, 100, 0, 300, true);
        var control = (GetSkill(CharacterData.GOLFPARAM_CONTROL) + CareForLostBall * obAddressList_.Size() + isNear) * 700 / 1000 + 300;
        MakeShotErrors((int)(w_ballMove_courseTactics * GetTactics() + w_ballMove_control * control), Get_course().Get_pinPos());
    }

    void MakeShotErrors(int control, Vector3D pin)
    {
        var ball = ball_.pos_;
        if (apdat_.map_.Get_mapchip(ball_.address_[0], ball_.address_[1]) != null)
            control = control * GetControlRate() / 100;
        shotAim.Set(Proc_setNormalShotPos(shotAim, ball, control));
        Scatter(ball, pin);
        MakeMiss(Ball.SHOTPATTERN_NORMAL);
    }

    /// <summary>A little to any side, but never backwards.</summary>
    static void Scatter(Vector3D ball, Vector3D pin)
    {
        for (var i = 0; i < 10; i++)
        {
            var most = GameUtil.RateConvert(i, 0f, 9, 100, 30, true);
            var length = GameUtil.RateConvert(GameUtil.Random(100), 0, 99, 0, most, true);
            var angle = GameUtil.RateConvert(GameUtil.Random(100), 0, 99, 0, 360, true);
            var (x, z) = (shotAim.x_ + GameUtil.Cos(angle) * length, shotAim.z_ + GameUtil.Sin(angle) * length);
            if ((pin.x_ - ball.x_) * (x - ball.x_) + (pin.z_ - ball.z_) * (z - ball.z_) < 0)
                continue;
            shotAim.Set(x, 0, z);
            return;
        }
    }

    void MakeMiss(int shotPattern)
    {
        if (Is_missshot())
            shotAim.Set(Proc_setMissShotPos(shotAim, ball_.pos_, shotPattern));
    }

    /// <summary>Where a shot lands that nothing has spoilt. The next call reuses the vector.</summary>
    /// <param name="eva_control">Up to 1000. Even then no shot is straight.</param>
    public Vector3D Proc_setNormalShotPos(Vector3D pos_go, Vector3D pos_now, int eva_control)
    {
        GameUtil.Sub(pos_go, pos_now, work_errorVec);
        var length = MathF.Sqrt(work_errorVec.x_ * work_errorVec.x_ + work_errorVec.z_ * work_errorVec.z_);
        var (low, high) = GetPowerRange(UserData.Convert_gameDisToGolfCarry(length), Get_shotMaxDis_yard(), eva_control);
        var power = GameUtil.RateConvert(GameUtil.Random(100), 0, 99, low, high, true);

        var (weak, best) = (NORMALSHOT_SHOT_ROTATELEN[0], NORMALSHOT_SHOT_ROTATELEN[1]);
        var angle = GameUtil.RateConvert(GameUtil.Random(100), 0, 99,
            GameUtil.RateConvert(eva_control, 0, 1000, weak[0], best[0], true), GameUtil.RateConvert(eva_control, 0, 1000, weak[1], best[1], true), true);
        if (GameUtil.Random(100) >= 50)
            angle = -angle;
        return Turn(pos_now, power, angle);
    }

    /// <summary>Least and most power in percent. Half of the short shots are rather too long.</summary>
    static (int Low, int High) GetPowerRange(float yards, int reach, int control)
    {
        var (weak, best) = (NORMALSHOT_SHOT_POWER[0], NORMALSHOT_SHOT_POWER[1]);
        var part = reach < 1 ? 0 : (int)(100 * yards / reach);
        var isShort = part <= 79 && GameUtil.Random(100) < 50 || MyConfig.DEBUG_CHECK_CHARA_SHOT;
        if (!isShort)
            return (GameUtil.RateConvert(control, 0, 1000, weak[0], best[0], true), GameUtil.RateConvert(control, 0, 1000, weak[1], best[1], true));
        var excess = GameUtil.RateConvert(part, 30f, 100, 1, 0.1f, true);
        var low = GameUtil.RateConvert(control, 0, 1000, (int)(excess * (100 - weak[0])) + 100, 200 - weak[1], true);
        var high = GameUtil.RateConvert(control, 0, 1000, (int)(excess * (100 - best[0])) + 100, 200 - best[1], true);
        return (reach < yards * low / 100 ? (int)(100 * reach / yards) : low, high);
    }

    /// <summary>Where a spoilt shot lands. The next call reuses the vector.</summary>
    public static Vector3D Proc_setMissShotPos(Vector3D pos_go, Vector3D pos_now, int shotPattern)
    {
        GameUtil.Sub(pos_go, pos_now, work_errorVec);
        var (powers, sides) = shotPattern == Ball.SHOTPATTERN_PAT
            ? (MISSSHOT_PAT_SHOT_POWER, MISSSHOT_PAT_ROTATE_LEN) : (MISSSHOT_SHOT_POWER, MISSSHOT_ROTATE_LEN);
        var power = GameUtil.RateConvert(GameUtil.Random(100), 0, 99, powers[0], powers[1], true);
        var gap = sides[1] - sides[0];
        var side = GameUtil.Random(sides[2] - gap);
        return Turn(pos_now, power, side < sides[0] ? -gap / 2 - side : side + gap / 2);
    }

    /// <summary>The way that is in work_errorVec, with this power and to this side.</summary>
    static Vector3D Turn(Vector3D from, int power, int angle)
    {
        var way = GameUtil.GetRotateVec(work_errorVec.x_ * power / 100, work_errorVec.z_ * power / 100, angle);
        work_errorPos.Set(from.x_ + way.x_, 0, from.z_ + way.z_);
        return work_errorPos;
    }
}
