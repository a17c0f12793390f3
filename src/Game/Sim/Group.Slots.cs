namespace game;

// Numbers that saves hold.
partial class Group
{
    public const int PARAMI_OBJID = 0;
    public const int PARAMI_STATE = 1;
    public const int PARAMI_STATECNT = 2;
    public const int PARAMI_STEP = 3;
    public const int PARAMI_STEPCNT = 4;
    public const int PARAMI_GAMEFLAG = 5;

    /// <summary>The hole, or -1.</summary>
    public const int PARAMI_COURSE_OBJID = 6;

    /// <summary>How often the party has turned from golf to the club house.</summary>
    public const int PARAMI_USE_CLUBHOUSENUM = 7;

    /// <summary>Ticks until the leader leaves the last hole of a competition.</summary>
    public const int PARAMI_COMPEHOLEOUT_WAIT = 8;
    public const int PARAMI_MAX = 9;

    /// <summary>On the way to facilities, or home.</summary>
    public const int STATE_TENANT = 0;
    public const int STATE_GOLF = 1;

    public const int STEP_GOLF_00_MOVE = 0;

    /// <summary>Waits for its turn.</summary>
    public const int STEP_GOLF_005_ORDER = 1;
    public const int STEP_GOLF_01_START = 2;
    public const int STEP_GOLF_02_MAIN = 3;
    public const int STEP_GOLF_03_FINISH = 4;

    public const int GAMEFLAG_JOINCOMPE = 1;

    /// <summary>Its competition is over: no more golf.</summary>
    public const int GAMEFLAG_JOINCOMPE_AFTER = 2;
    public const int GAMEFLAG_COMPE_HOLEOUT = 4;

    /// <summary>The first party of a game: it chooses golf.</summary>
    public const int GAMEFLAG_GO_GOLFCOURSE_FIRSTCHARA = 8;

    public int Get_objId() => paramI_[PARAMI_OBJID];
    public void Set_objId(int objId) => paramI_[PARAMI_OBJID] = objId;
    public int Get_state() => paramI_[PARAMI_STATE];
    public void Change_state(int state) => (paramI_[PARAMI_STATE], paramI_[PARAMI_STATECNT]) = (state, 0);
    public int Get_step() => paramI_[PARAMI_STEP];
    public void Change_step(int step) => (paramI_[PARAMI_STEP], paramI_[PARAMI_STEPCNT]) = (step, 0);
    public bool Check_gameFlag(int flag) => BitUtil.Check(paramI_[PARAMI_GAMEFLAG], flag);
    public void On_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.On(paramI_[PARAMI_GAMEFLAG], flag);
    public void Off_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.Off(paramI_[PARAMI_GAMEFLAG], flag);
}
