namespace game;

// How a ball is set going.
partial class Ball
{
    /// <summary>Flights shorter than this are straight.</summary>
    const int MinCurveTime = 4;

    /// <summary>
    /// The ball flies. Draws one random number, also when it is only tried out: the trial shot and the real one must do the same
    /// steps in single precision.
    /// </summary>
    /// <param name="fallPos">Where it comes down. The height does not count.</param>
    /// <param name="fallVRate">Part of its speed that is left then.</param>
    /// <param name="moveTime">Ticks until then.</param>
    /// <param name="moveHeight">How high it rises.</param>
    public void Regist_shot(Vector3D fallPos, float fallVRate, int moveTime, float moveHeight)
    {
        var (dx, dz) = (fallPos.x_ - pos_.x_, fallPos.z_ - pos_.z_);
        var half = moveTime / 2;
        v_.Set(GameUtil.SetVdecreV(fallVRate, dx, moveTime), GameUtil.SetVStop(moveHeight, half), GameUtil.SetVdecreV(fallVRate, dz, moveTime));
        a_.Set(GameUtil.SetAdecreV(fallVRate, dx, moveTime), GameUtil.SetAStop(moveHeight, half), GameUtil.SetAdecreV(fallVRate, dz, moveTime));
        Curve(GetCurve(moveHeight), moveTime, Math.Abs(dx) > Math.Abs(dz));

        paramI_[PARAMI_SHOT_MOVETIME] = moveTime;
        (paramF_[PARAMF_SHOT_FALLVRATE], paramF_[PARAMF_SHOT_MOVEHEIGHT]) = (fallVRate, moveHeight);
        (paramF_[PARAMF_SHOT_VY], paramF_[PARAMF_SHOT_AY]) = (v_.y_, a_.y_);
        Off_gameFlag(GAMEFLAG_TEESHOT);
    }

    /// <summary>World units from the line at the top of the flight.</summary>
    static int GetCurve(float moveHeight)
    {
        var most = (int)(moveHeight * 50 / 100);
        var drift = GameUtil.RateConvert(GameUtil.Random(100), 0, 99, 0, 2 * most, true);
        return (int)(UserData.WEATHER_CURVE_RATE[udat_.Get_weatherId()] * (drift - most / 2));
    }

    /// <summary>Out to the side and back again until the ball lands.</summary>
    void Curve(int width, int moveTime, bool isAlongX)
    {
        if (moveTime < MinCurveTime || width == 0)
            return;
        // Whole numbers: small curves vanish.
        var half = moveTime / 2;
        float v = 2 * width / (half - 1), a = -2 * width / (half * (half - 1));
        if (isAlongX)
            (v_.z_, a_.z_) = (v_.z_ + v, a_.z_ + a);
        else
            (v_.x_, a_.x_) = (v_.x_ + v, a_.x_ + a);
    }

    /// <summary>The ball rolls.</summary>
    /// <param name="fallPos">The way it takes; how far it gets depends on the speed.</param>
    public void Regist_shot_pat(Vector3D fallPos, float speed)
    {
        var (dx, dz) = (fallPos.x_ - pos_.x_, fallPos.z_ - pos_.z_);
        var distance = Math.Max(GetLength(dx, dz), 0.1f);
        v_.Set(dx * speed / distance, 0, dz * speed / distance);
        a_.Set(0, -0.1f, 0);
        paramF_[PARAMF_SHOTPAT_SPEED] = speed;
    }

    /// <summary>For developers: a shot straight up the map.</summary>
    public void Regist_shot_test() => Regist_shot(new Vector3D(pos_.x_, 0, pos_.z_ + 500), 0.95f, 40, 80);

    static float GetLength(float x, float z) => MathF.Sqrt(x * x + z * z);

    /// <summary>Yards from where the guest has struck it.</summary>
    public float Get_carryValue()
    {
        if (chara_ == null)
            return 0;
        var (x, z) = (chara_.paramI_[Character2.PARAMI_GOLF_BALLPOSX], chara_.paramI_[Character2.PARAMI_GOLF_BALLPOSZ]);
        return UserData.Convert_gameDisToGolfCarry(GetLength(pos_.x_ - x, pos_.z_ - z));
    }

    public void Start_drawCarryValue() =>
        (paramI_[PARAMI_CARRY_DRAWCNT], paramI_[PARAMI_CARRY_VALUE]) = (DRAWCARRYVALUE_TIME, (int)Get_carryValue());
}
