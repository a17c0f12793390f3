namespace game;

// What guests can do though nothing in this resort asks them to: commands that nothing queues, states that nobody enters, and
// questions about places.
partial class Character2
{
    /// <summary>Upward speed of a jump for joy, and of a small one.</summary>
    public const float JUMPGLAD_VY = 6, JUMPGLAD_VY_SHORT = 3;

    const int WinPoseTime = 43;

    /// <summary>What the last look at the ground around a guest has found: see <see cref="CH_LINE_STR"/>.</summary>
    public static int CH_LINE;

    /// <summary>Percent, by how many facilities the guest has used.</summary>
    static readonly int[][] USETENANT_RATE = [[60, 30, 10], [80, 40, 20, 10]];

    static readonly Vector3D work_probePos = new();
    static readonly int[] work_probeAddress = new int[2];

    // Commands.

    public void Add_commandMoveAddress(int addressX, int addressY, int speedEva) => Add_command([SCR_MOVE_ADDRESS, addressX, addressY, speedEva]);
    public void Add_commandChangeState(int state) => Add_command([SCR_CHANGE_STATE, state]);
    public void Add_commandChangeState2(int state) => Add_command([SCR_CHANGE_STATE2, state]);
    public void Add_commandFlag(int value) => Add_command([SCR_FLAG, value]);
    public void Add_commandFlagOn(int bits) => Add_command([SCR_FLAG_ON, bits]);
    public void Add_commandFlagOff(int bits) => Add_command([SCR_FLAG_OFF, bits]);
    public void Add_commandGoOutTown() => Add_command([SCR_GOOUTTOWN]);
    public void Add_commandEfTenantUse(int wait, int type, int value) => Add_command([SCR_CAHRA_EFTUSE, wait, type, value]);
    public void Add_commandGetRankUpPoint(int rankUpActId) => Add_command([SCR_GETRANKUPPOINT, rankUpActId]);
    public void Add_commandTenantOrder() => Add_command([SCR_QUILLON2_TENANTORDER]);
    public void Add_commandSetPosY(int y, int cnt) => Add_command([SCR_SETPOSY, y, cnt]);
    public void Add_commandGetNicoValue(int frame) => Add_command([SCR_GETNICOVALUE, frame]);
    public void Add_commandModyfyPos() => Add_command([SCR_MODIFYPOS, 0]);

    /// <param name="pattern">0: high, 1: low.</param>
    public void Add_commandSetJUMPGLADVY(int pattern) => Add_command([SCR_JUMPGLADVY, pattern]);

    void Proc_commandSetJUMPGLADVY(int pattern) => v_.y_ = pattern switch { 0 => JUMPGLAD_VY, 1 => JUMPGLAD_VY_SHORT, _ => v_.y_ };

    // States.

    public void Init_state_goTenant() => Change_seb(SEB_H_WALK);
    public void Init_state_tenantUse() { }
    public void Init_state_golf() { }

    public void Init_state_humanWin()
    {
        ClearScript();
        Off_gameFlag(GAMEFLAG_AURA);
        Add_commandWait(5, 1);
        Add_commandSetJUMPGLADVY(0);
    }

    /// <summary>Strikes a pose, and goes on with what was before.</summary>
    public void Update_state_humanWin()
    {
        if (paramI_[PARAMI_STATECNT] > WinPoseTime)
            Change_beforeMoveState(STATE_HUMAN_WIN);
    }

    /// <param name="from">Not used.</param>
    public void Change_beforeMoveState(int from)
    {
        Change_state(beforeMoveState_);
        Change_seb(SEB_H_WALK);
    }

    public void Update_state_quillon2_tenantOrder()
    {
        if (Get_usingTenant() == null)
            GoHome("the facility is gone");
    }

    public void Update_state_quillon2_tenantUse() => Update_state_quillon2_tenantOrder();

    // Ways and places.

    /// <summary>Leaves only the corners of a way.</summary>
    /// <param name="speed_id">Not used.</param>
    public void SetRouteEndCompact(int speed_id)
    {
        for (var axis = 0; axis < 2; axis++)
        {
            for (var i = routeData_.Size() - 2; i > 0; i--)
            {
                var line = routeData_.Get(i)[axis];
                if (routeData_.Get(i - 1)[axis] == line && routeData_.Get(i + 1)[axis] == line)
                    routeData_.RemoveElementAt(i);
            }
        }
    }

    /// <summary>All ground within a step can be walked on.</summary>
    /// <param name="check">Looks also when no doubt has come up.</param>
    public bool Ch_inMoveArea(bool check)
    {
        if (!check && !chInMoveAreaFlag_)
            return true;
        CH_LINE = 0;
        foreach (var step in GameUtil.DIRECT)
        {
            work_probePos.Set(pos_.x_ + step[0], 0, pos_.z_ + step[1]);
            Camera.ConvertGlobalToAddress2(work_probePos, work_probeAddress);
            var tile = apdat_.map_.Get_mapchip(work_probeAddress[0] / 2, work_probeAddress[1] / 2);
            CH_LINE = tile == null ? 1 : tile.routeState_ == Mapchip.ROUTESTATE_NOTIN ? 2 : 0;
            if (CH_LINE != 0)
                return false;
        }
        return true;
    }

    public bool Is_inTown() => Map.Is_inMap(address_[0], address_[1]);
    public float GetDis(Character2 c1, Character2 c2) => GameUtil.Get_posDis_xz(c1.pos_, c2.pos_);

    /// <summary>The facing from one place on the screen to another.</summary>
    public int GetDirect(int[] spos1, int[] spos2)
    {
        var isRight = spos2[0] > spos1[0];
        return spos2[1] > spos1[1] ? isRight ? 0 : 3 : isRight ? 1 : 2;
    }

    public int GetDirect(Character2 from, Character2 to) => GetDirect(from.screen_pos_, to.screen_pos_);

    // Guests neither fight nor carry weapons.
    public int Get_hpMax() => 100;
    public static int GetWeaponAnimeIndex(int seb) => 0;

    // Visits.

    public int GetUseTenantRate() => USETENANT_RATE[1][Math.Min(cntUseTenant_, 3)];

    public void Init_goTenantList()
    {
        goTenantList_.RemoveAllElements();
        paramI_[PARAMI_GOTENANT_PONIT] = 0;
    }

    /// <summary>A hole that beats what the guest expects makes it start anew; else it expects less from now on.</summary>
    public void Proc_checkGetSatisfy(Course course, int courseResultId)
    {
        var result = Course.COURSERESULT_PARAM[courseResultId];
        var gap = course.Get_courseParam(Course.COURSEPARAM_VIEW) - Get_courseStandardEva();
        var chance = gap < 1 ? 0 : GameUtil.RateConvert(gap, 0, 100, 10, 50, true);
        if (GameUtil.Random(100) < chance + result[Course.COURSERESULT_INDEX_ADD_HEARTRATE])
            Set_courseStandardEva(UsualStandard);
        else
            Add_courseStandardEva(-result[Course.COURSERESULT_INDEX_DECRE_BASEEVA]);
    }

    /// <summary>What a whole party pays: more than each for itself.</summary>
    public int Proc_useTenantPriceBonus(int tenantPrice)
    {
        const float More = 2.2f;
        if (Get_groupMemberNum() < 2)
            return tenantPrice;
        float price = tenantPrice;
        for (var others = group_.memberList_.Count(member => member.Is_objTypeGuest()) - 1; others > 0; others--)
            price *= More;
        return (int)price / 10 * 10;
    }

    /// <summary>No guest has a price of its own.</summary>
    public void Proc_useTenantPrice_charaData(int tenantPrice) { }
}
