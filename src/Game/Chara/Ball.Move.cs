namespace game;

// A tick of a ball: it flies, bounces, rolls, and ends in a hole, in water, outside, or where it comes to rest.
partial class Ball
{
    const int TileSize = 100;

    /// <summary>After so many steps a ball lies still, whatever it does.</summary>
    const int MaxSteps = 401;

    /// <summary>A hole takes balls within the first distance and pulls at those within the second.</summary>
    const float HoleRadius = 6, PullRadius = 12;

    /// <summary>Faster balls may jump out of the hole.</summary>
    const float HoleSpeed = 6;

    // Grounds, as tiles name them.
    public const int BOUNDTYPE_FAIRWAY = 0;
    public const int BOUNDTYPE_FAIRWAYOUT = 1;
    public const int BOUNDTYPE_GREEN = 2;
    public const int BOUNDTYPE_BUNKER = 3;
    public const int BOUNDTYPE_ROUGH = 4;
    public const int BOUNDTYPE_LAKE = 5;

    /// <summary>By ground: what a bounce leaves of the speed along the ground, of the upward speed and of gravity, then the highest
    /// bounce in percent of the one before. Nothing uses the fourth and the last number.</summary>
    static readonly float[][] BOUND_DATA =
    [
        [0.6f, -0.5f, 0.8f, 40, 100, 0.8f],
        [0.45f, -0.45f, 0.85f, 35, 100, 0.7f],
        [0.45f, -0.45f, 0.85f, 35, 100, 0.95f],
        [0.15f, -0.25f, 0.9f, 20, 100, 0.1f],
        [0.3f, -0.4f, 0.9f, 30, 100, 0.1f],
        [0, -0f, 0, 20, 100, 0],
    ];

    /// <summary>By ground: what a rolling ball keeps of its speed in each step.</summary>
    static readonly float[] FRICTION_DATA = [0.8f, 0.7f, 0.95f, 0.1f, 0.1f, 0];

    static readonly int[] work_obAreaAddress = new int[2];
    static readonly Vector3D work_clubHouseGoalPos = new(), save_pos = new(), save_v = new(), save_a = new();

    /// <summary>A tick of the world.</summary>
    public void Update()
    {
        if (paramI_[PARAMI_CARRY_DRAWCNT] > 0)
            paramI_[PARAMI_CARRY_DRAWCNT]--;
        Move();
        Camera.ConvertGlobalToScreen(pos_, screen_pos_);
        RefreshAddress();
    }

    void RefreshAddress() => Camera.ConvertGlobalToAddress(pos_, address_);

    /// <summary>Ground under the ball at the end of the last step, or -1 outside the map.</summary>
    int GetGround() => apdat_.map_.Get_mapchip(address_[0], address_[1])?.Get_mapchipData(-1).boundType_ ?? -1;

    /// <summary>One step. Trial shots run it hundreds of times in a tick: it must stay cheap.</summary>
    public void Move()
    {
        oldPos_.Set(pos_);
        paramI_[PARAMI_MOVE_CNT]++;
        v_.Add(a_);
        pos_.Add(v_);
        if (Is_shotPattern(SHOTPATTERN_PAT))
            Roll();
        else if (pos_.y_ < 0)
            Proc_bound();

        RefreshAddress();
        if (Is_onOBArea() && pos_.y_ <= 0)
        {
            Stop();
            pos_.y_ = 0;
            On_gameFlag(GAMEFLAG_NOTDRAW);
        }
        if (pos_.y_ < 1 && !Check_gameFlag(GAMEFLAG_SIMULATE) && chara_?.Get_course() is { } course && course.Is_pinAddress(address_[0], address_[1]))
        {
            var pin = course.Get_pinPos();
            MeetHole(pin.x_, pin.z_);
        }
        if (!Check_gameFlag(GAMEFLAG_IN_CLUBHOUSE))
            return;
        if (pos_.y_ < 1)
            MeetHole(paramF_[PARAMF_CLUBHOUSE_GOALPOS_X], paramF_[PARAMF_CLUBHOUSE_GOALPOS_Z]);
        Proc_checkClubHouseMoveLen();
    }

    void Stop()
    {
        v_.Set(0, 0, 0);
        a_.Set(0, 0, 0);
    }

    void Roll()
    {
        if (GetGround() is >= 0 and var ground)
            (v_.x_, v_.z_) = (v_.x_ * FRICTION_DATA[ground], v_.z_ * FRICTION_DATA[ground]);
        if (pos_.y_ < 0)
            pos_.y_ = v_.y_ = 0;
        FallIfOverWater();
    }

    void FallIfOverWater()
    {
        RefreshAddress();
        if (GetGround() == BOUNDTYPE_LAKE)
            Fall_lake(Check_gameFlag(GAMEFLAG_SIMULATE));
    }

    /// <summary>The ball touches the ground.</summary>
    public void Proc_bound()
    {
        if (GetGround() is not (>= 0 and var ground))
            return;
        var row = BOUND_DATA[ground];
        pos_.y_ = 0;
        (v_.x_, v_.z_) = (v_.x_ * row[0], v_.z_ * row[0]);
        a_.x_ = a_.z_ = 0;
        if (v_.y_ < 0)
        {
            (v_.y_, a_.y_) = (row[1] * v_.y_, row[2] * a_.y_);
            LimitBounce(row[4] * paramF_[PARAMF_SHOT_MOVEHEIGHT] / 100);
        }
        else
        {
            v_.y_ = a_.y_ = 0;
        }
        FallIfOverWater();
    }

    /// <summary>Strengthens gravity until the bounce stays below the last one.</summary>
    void LimitBounce(float limit)
    {
        for (var tries = 10; tries > 0 && a_.y_ != 0; tries--)
        {
            var rise = -(int)(v_.y_ / a_.y_);
            if (rise < 1)
                return;
            var height = v_.y_ * rise - a_.y_ * rise * (rise + 1);
            if (height <= 0)
                return;
            if (height < limit)
            {
                paramF_[PARAMF_SHOT_MOVEHEIGHT] = height;
                return;
            }
            a_.y_ -= 0.3f;
        }
    }

    public void Fall_lake(bool isSimulate)
    {
        if (Check_gameFlag(GAMEFLAG_NOTDRAW))
            return;
        Stop();
        On_gameFlag(GAMEFLAG_NOTDRAW);
        if (isSimulate)
            return;
        Camera.ConvertGlobalToScreen(pos_, screen_pos_);
        var isLit = apdat_.map_.Get_mapchip(address_[0], address_[1])?.Get_tenantData(-1)?.IsSpProc(TenantData.SPPROCTYPE_LIGHT_LAKE) == true;
        apdat_.Add_effectAnime(AppData.EFF_EFFECT_SPLASH, 0, screen_pos_[0], screen_pos_[1] - 3, isLit ? 1 : 0);
    }

    /// <summary>A ball close to the ground passes a hole.</summary>
    void MeetHole(float x, float z)
    {
        var (dx, dz) = (x - pos_.x_, z - pos_.z_);
        var (distance, speed) = (GetLength(dx, dz), GetLength(v_.x_, v_.z_));
        if (distance < HoleRadius)
        {
            if (speed >= HoleSpeed && GameUtil.Random(100) < 70)
                JumpOut();
            else
                FallIn();
        }
        else if (distance < PullRadius && GameUtil.Random(100) < 60)
        {
            v_.x_ += 0.3f * speed * dx / distance;
            v_.z_ += 0.3f * speed * dz / distance;
        }
    }

    void JumpOut()
    {
        const int height = 4, time = 3;
        (v_.y_, a_.y_) = (GameUtil.SetVStop(height, time), GameUtil.SetAStop(height, time));
        (v_.x_, v_.z_) = (v_.x_ * 0.4f, v_.z_ * 0.4f);
    }

    void FallIn()
    {
        v_.Set(0, 0, 0);
        On_gameFlag(GAMEFLAG_NOTDRAW);
        if (!Check_gameFlag(GAMEFLAG_IN_CUP))
            PlaySe_inDisp(AppData.RESSOUND_SND_SE_SHOT_CUP);
        On_gameFlag(GAMEFLAG_IN_CUP);
    }

    /// <summary>On the ground, where the hole of the range is. The next call reuses the vector.</summary>
    public Vector3D Get_clubHouseGoalPos()
    {
        work_clubHouseGoalPos.Set(paramF_[PARAMF_CLUBHOUSE_GOALPOS_X], 0, paramF_[PARAMF_CLUBHOUSE_GOALPOS_Z]);
        return work_clubHouseGoalPos;
    }

    /// <summary>The net of the range takes nearly all speed from a ball.</summary>
    public void Proc_checkClubHouseMoveLen()
    {
        var direct = paramI_[PARAMI_CLUBHOUSE_SHOTDIRECT];
        var (x, y) = (paramI_[PARAMI_CLUBHOUSE_SHOTADDRESS_X], paramI_[PARAMI_CLUBHOUSE_SHOTADDRESS_Y]);
        var isOver = direct switch
        {
            0 => pos_.z_ > (y + 1) * TileSize,
            1 => pos_.x_ > (x + 1) * TileSize,
            2 => pos_.z_ < y * TileSize,
            _ => pos_.x_ < x * TileSize,
        };
        if (!isOver)
            return;
        const float aside = 0.5f, back = -0.05f;
        pos_.Set(oldPos_);
        v_.Set(v_.x_ * 0.9f, v_.y_ > 0 ? v_.y_ * 0.8f : v_.y_, v_.z_ * 0.9f);
        if (direct is 0 or 2)
            (v_.x_, v_.z_, a_.z_) = (v_.x_ * aside, v_.z_ * back, a_.z_ * 0.5f);
        else
            (v_.x_, v_.z_, a_.x_) = (v_.x_ * back, v_.z_ * aside, a_.x_ * 0.5f);
    }

    public bool Is_stop()
    {
        if (v_.Dot(v_) < 0.01f)
            return true;
        if (paramI_[PARAMI_MOVE_CNT] < MaxSteps)
            return false;
        if (!Check_gameFlag(GAMEFLAG_SIMULATE))
            Log.Print($"■Ball Is_stop() ★★★止まらない不具合, moveCnt = {paramI_[PARAMI_MOVE_CNT]}, {Describe(pos_)}, {Describe(v_)}");
        return true;
    }

    static string Describe(Vector3D v) => $"{v.x_}, {v.y_}, {v.z_}";

    /// <summary>Nobody plays on from here: beyond the map, land that is not bought, closed ground, water.</summary>
    public bool Is_onOBArea() => IsBeyondMap(pos_) || Is_onOBArea(address_[0], address_[1]);

    /// <inheritdoc cref="Is_onOBArea()"/>
    public static bool Is_onOBArea(Vector3D pos)
    {
        Camera.ConvertGlobalToAddress(pos, work_obAreaAddress);
        return IsBeyondMap(pos) || Is_onOBArea(work_obAreaAddress[0], work_obAreaAddress[1]);
    }

    /// <inheritdoc cref="Is_onOBArea()"/>
    public static bool Is_onOBArea(int addressX, int addressY) => apdat_.map_.Get_mapchip(addressX, addressY) is not { } tile
        || tile.Get_mapchipData(-1).IsSpProc(MapchipData.SPPROCTYPE_GOLF_LAKE)
        || tile.Check_gameFlag(Mapchip.GAMEFLAG_EXTENDMAPCHIP)
        || tile.Is_routeState(Mapchip.ROUTESTATE_NOTIN);

    /// <summary>Just outside, the tile address is still 0.</summary>
    static bool IsBeyondMap(Vector3D pos) =>
        pos.x_ < 0 || pos.x_ > Map.MAPCHIP_WNUM * TileSize || pos.z_ < 0 || pos.z_ > Map.MAPCHIP_HNUM * TileSize;

    // Place and motion can be put aside, one at a time.

    public void Push_moveParam()
    {
        save_pos.Set(pos_);
        save_v.Set(v_);
        save_a.Set(a_);
    }

    public void Back_moveParam()
    {
        pos_.Set(save_pos);
        v_.Set(save_v);
        a_.Set(save_a);
    }

    /// <summary>For developers: tells where a free flight from here would end. The ball stays as it is.</summary>
    public void Simulate_move(string checkName)
    {
        const int LongestFlight = 2000;
        Push_moveParam();
        var steps = 0;
        while (steps < LongestFlight && pos_.y_ >= 0)
        {
            steps++;
            v_.Add(a_);
            pos_.Add(v_);
        }
        Log.Print($"■Ball Simulate_move() {(steps == LongestFlight ? "★moveCnt>=2000, " : "")}{checkName}, pos = {Describe(pos_)}");
        Back_moveParam();
    }
}
