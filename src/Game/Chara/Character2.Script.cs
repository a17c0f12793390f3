/*
 * Queues and runs a character's commands, int arrays with the code in front and the arguments
 * behind. The Add_ methods put them into script_; Script takes the first and hands it to
 * RunCommand, which passes the quick ones on to RunShortCommand. A true result removes the command
 * and lets the next one run in the same tick, a false one ends the work for this tick.
 * insertScriptIndex_ decides where new commands go, and runningCommand keeps ClearScript from
 * giving away the array that is still in use.
 */
namespace game;

// What a guest or a vehicle still has to do: commands with their arguments, done one after the other. While one is left, the
// state waits. A save holds them: never renumber.
partial class Character2
{
    public const int SCR_MOVE_GOALPOS = 0;
    public const int SCR_MOVE_ADDRESS = 1;
    public const int SCR_WAIT = 2;
    public const int SCR_WAIT_SEBSTOP = 3;
    public const int SCR_CHANGE_STATE = 4;
    public const int SCR_CHANGE_STATE2 = 5;
    public const int SCR_CHANGE_SEB = 6;
    public const int SCR_CHANGE_DIRECT = 7;
    public const int SCR_FLAG = 8;
    public const int SCR_FLAG_ON = 9;
    public const int SCR_FLAG_OFF = 10;
    public const int SCR_GAMEFLAG_ON = 11;
    public const int SCR_GAMEFLAG_OFF = 12;
    public const int SCR_GOTENANT = 13;
    public const int SCR_GOOUTTOWN = 14;
    public const int SCR_FOLLOW = 15;
    public const int SCR_CAHRAFUKIDASHI = 16;
    public const int SCR_CAHRA_EFTUSE = 17;
    public const int SCR_GETRANKUPPOINT = 18;
    public const int SCR_QUILLON2_TENANTORDER = 19;
    public const int SCR_QUILLON2_TENANTUSE = 20;
    public const int SCR_SETPOSY = 21;
    public const int SCR_FINISHTENANTUSE = 22;
    public const int SCR_RETURN_TOWN = 23;
    public const int SCR_GETNICOVALUE = 24;
    public const int SCR_JUMPGLADVY = 25;
    public const int SCR_WAITPLACE_TALKPREPARE_OK = 26;
    public const int SCR_WAITPLACE_TALKPREPARE_WAIT = 27;
    public const int SCR_MODIFYPOS = 28;
    public const int SCR_GOHOME = 29;
    public const int SCR_CHANGE_GOLFSTEP = 30;
    public const int SCR_GO_GROUPWAITPOS = 31;
    public const int SCR_SHOT = 32;
    public const int SCR_TENANT_ORDER = 33;
    /// <summary>
    /// The highest code, and the upper bound in RunCommand. A code added behind it has to move that
    /// bound, or its command would hold up the queue.
    /// </summary>
    public const int SCR_TENANT_IN = 34;
    public const int SCR_TENANT_USE = 35;

    /// <summary>
    /// The place in the array is the code: entry 29 is SCR_GOHOME. Codes 19 and 20 lack their
    /// QUILLON2 part here, so SCR_TENANTORDER (19) and SCR_TENANT_ORDER (33) differ by one
    /// underscore only.
    /// </summary>
    public static readonly string[] SCR_NAME =
    [
        "SCR_MOVE_GOALPOS", "SCR_MOVE_ADDRESS", "SCR_WAIT", "SCR_WAIT_SEBSTOP", "SCR_CHANGE_STATE", "SCR_CHANGE_STATE2", "SCR_CHANGE_SEB",
        "SCR_CHANGE_DIRECT", "SCR_FLAG", "SCR_FLAG_ON", "SCR_FLAG_OFF", "SCR_GAMEFLAG_ON", "SCR_GAMEFLAG_OFF", "SCR_GOTENANT", "SCR_GOOUTTOWN",
        "SCR_FOLLOW", "SCR_CAHRAFUKIDASHI", "SCR_CAHRA_EFTUSE", "SCR_GETRANKUPPOINT", "SCR_TENANTORDER", "SCR_TENANTUSE", "SCR_SETPOSY",
        "SCR_FINISHTENANTUSE", "SCR_RETURN_TOWN", "SCR_GETNICOVALUE", "SCR_JUMPGLADVY", "SCR_WAITPLACE_TALKPREPARE_OK",
        "SCR_WAITPLACE_TALKPREPARE_WAIT", "SCR_MODIFYPOS", "SCR_GOHOME", "SCR_CHANGE_GOLFSTEP", "SCR_GO_GROUPWAITPOS", "SCR_SHOT",
        "SCR_TENANT_ORDER", "SCR_TENANT_IN", "SCR_TENANT_USE", "SCR_TESTTEST", "SCR_TESTTEST",
    ];

    /// <summary>
    /// One vector shared by all characters, filled anew for each move command. Its content holds
    /// only until the next such command runs.
    /// </summary>
    static readonly Vector3D work_commandGoal = new();

    /// <summary>What runs now. It may empty the queue, and is still needed then.</summary>
    int[] runningCommand;

    // The queue.

    /// <summary>Behind all others, or where <see cref="insertScriptIndex_"/> points.</summary>
    public void Add_command(ReadOnlySpan<int> command) =>
        script_.InsertRecord(insertScriptIndex_ == -1 ? script_.Size() : insertScriptIndex_++, command);

    /// <summary>
    /// Gives the arrays back to the pool, so nobody may hold on to a queued command after this
    /// call. The running one is left out, because its handler may still read its arguments or
    /// change its counter.
    /// </summary>
    public void ClearScript()
    {
        foreach (var command in script_)
        {
            // Compares the arrays by reference, so another command with the same numbers is still
            // returned.
            if (command != runningCommand)
                Pools.intArrayPool.Return(command);
        }
        script_.RemoveAllElements();
    }

    /// <summary>The running command; null when there is none.</summary>
    public int[] GetFirstScript() => script_.FirstElement();
    /// <summary>
    /// False for an empty queue. Only the command in front counts; Is_existScript looks through all
    /// of them.
    /// </summary>
    public bool Is_nowScript(int scriptId) => GetFirstScript() is { } command && command[0] == scriptId;
    public bool Is_existScriptFirst(int scriptId) => Is_nowScript(scriptId);

    public bool Is_existScript(int scriptId)
    {
        foreach (var command in script_)
        {
            if (command[0] == scriptId)
                return true;
        }
        return false;
    }

    /// <summary>Runs commands until one of them needs more time.</summary>
    /// <returns>Always 0.</returns>
    public int Script()
    {
        try
        {
            // Several commands can end in one tick. With flag off, wait 3, flag on, the first tick
            // takes the flag off and counts to 2, the second counts to 1, and the third reaches 0
            // and puts the flag on as well.
            while (GetFirstScript() is { } command)
            {
                // New commands go to the back unless a handler sets this index. Set to 0, it rises
                // with each addition, so three commands land at 0, 1 and 2 and run in the order in
                // which they were added.
                insertScriptIndex_ = -1;
                runningCommand = command;
                if (!RunCommand(command))
                    break;
                // By reference: the command may have put others in front of itself, or have emptied the queue.
                script_.RemoveRecord(command);
            }
        }
        finally
        {
            // Runs even when a command throws. Otherwise later additions could land in the middle
            // of the queue, and ClearScript would go on sparing an array that no longer runs.
            insertScriptIndex_ = -1;
            runningCommand = null;
        }
        return 0;
    }

    /// <returns>The command is done. Else it runs again in the next tick, unless it has replaced the queue.</returns>
    bool RunCommand(int[] command)
    {
        switch (command[0])
        {
            case SCR_MOVE_GOALPOS:
                return Proc_commandMoveGoalPos(command);
            case SCR_WAIT:
                return Proc_commandWait(command);
            case SCR_WAIT_SEBSTOP:
                return Proc_commandWaitSebStop(command);
            case SCR_GOTENANT:
                return Proc_commandGoTenant(command[1]);
            case SCR_FOLLOW:
                return Proc_commandFollow(command);
            case SCR_QUILLON2_TENANTORDER:
                return Proc_commandTenantOrder();
            case SCR_WAITPLACE_TALKPREPARE_WAIT:
                return Proc_commandWaitPlaceTalkPrepareWait(command);
            case SCR_TENANT_ORDER:
                return ProcScript_tenant_order(command);
            case SCR_TENANT_IN:
                return ProcScript_tenant_in(command);
            case SCR_TENANT_USE:
                return ProcScript_tenant_use(command);
            case SCR_FINISHTENANTUSE:
                return Proc_finishTenantUse();
            // False here ends the tick even though the handler has done its work. The next tick
            // starts with whatever then stands in front, which is this same command if the handler
            // has left it there.
            case SCR_GOHOME:
                GoHome("as he was told");
                return false;
            case SCR_GO_GROUPWAITPOS:
                Proc_goGroupWaitPos();
                return false;
            case SCR_CHANGE_STATE:
                Change_state(command[1]);
                return false;
            // These do nothing and are not removed: the queue stands still at them until something
            // else clears it.
            case SCR_MOVE_ADDRESS:
            case < 0 or > SCR_TENANT_USE:
                return false;
            // Codes within the range but without a case in either switch end up here too.
            // SCR_GOOUTTOWN, for example, has no effect and is removed at once.
            default:
                RunShortCommand(command);
                return true;
        }
    }

    /// <summary>Those that are done at once. What is missing here does nothing.</summary>
    void RunShortCommand(int[] command)
    {
        switch (command[0])
        {
            // Sets the state and its counter directly and lets the queue go on in the same tick,
            // whereas SCR_CHANGE_STATE calls Change_state and ends the tick.
            case SCR_CHANGE_STATE2:
                (paramI_[PARAMI_STATE], paramI_[PARAMI_STATECNT]) = (command[1], 0);
                break;
            case SCR_CHANGE_SEB:
                Change_seb(command[1]);
                paramI_[PARAMI_ANIMEINDEX] = 0;
                break;
            case SCR_CHANGE_DIRECT:
                Change_direct(command[1]);
                On_gameFlag(GAMEFLAG_NOTCHANGE_DIRECT);
                break;
            // Replaces all bits, so a value without 512 also takes FLG_GOHOME away. The next two
            // change only the bits they are given: 513 with 512 taken off leaves 1.
            case SCR_FLAG:
                flag_ = command[1];
                break;
            case SCR_FLAG_ON:
                flag_ |= command[1];
                break;
            case SCR_FLAG_OFF:
                flag_ &= ~command[1];
                break;
            case SCR_GAMEFLAG_ON:
                On_gameFlag(command[1]);
                break;
            case SCR_GAMEFLAG_OFF:
                Off_gameFlag(command[1]);
                break;
            case SCR_CAHRAFUKIDASHI:
                Regist_charaFukidashi(command[1], command[2]);
                break;
            case SCR_CAHRA_EFTUSE:
                AddEffectCharaEfTenantUse(command[1], command[2], command[3]);
                Get_characterData().AddTUseValue(command[2], command[3]);
                break;
            // The facility is looked up only now. If its tile has none any more, nothing is
            // registered and the command still counts as done.
            case SCR_QUILLON2_TENANTUSE:
                Get_goalTenant()?.Add_tenantUseChara(this);
                break;
            case SCR_SETPOSY:
                (pos_.y_, nonGravityCnt_) = (command[1], command[2]);
                break;
            case SCR_RETURN_TOWN:
                Proc_commandReturnTown();
                break;
            case SCR_JUMPGLADVY:
                Proc_commandSetJUMPGLADVY(command[1]);
                break;
            case SCR_WAITPLACE_TALKPREPARE_OK:
                Get_goalTenant()?.Regist_waitPlace_talkPrepareOk(this);
                break;
            // Acts only when the guest stands badly. A walk to a near tile joins the back of the
            // queue, but the way in from outside the map is put in front of this command, one
            // reason why Script removes by reference and not by position.
            case SCR_MODIFYPOS:
                Proc_modifyPos(true);
                break;
            case SCR_CHANGE_GOLFSTEP:
                Change_golfStep(command[1]);
                break;
            case SCR_SHOT:
                Shot_golfBall();
                break;
        }
    }

    // Commands, each with what it does. Waits change their own counters.

    /// <param name="eva_speed">500 is an ordinary walk, 1000 the fastest.</param>
    /// <param name="isStopGoal">Ends exactly there; else the last step may go a little too far.</param>
    public void Add_commandMoveGoalPos(int goalPos_x, int goalPos_z, int eva_speed, bool isStopGoal) =>
        Add_command([SCR_MOVE_GOALPOS, goalPos_x, goalPos_z, eva_speed, isStopGoal ? 1 : 0]);

    bool Proc_commandMoveGoalPos(int[] command)
    {
        // Switched on in each tick of the walk, since an earlier command may have taken the flag
        // off.
        On_gameFlag(GAMEFLAG_ANIME);
        work_commandGoal.Set(command[1], 0, command[2]);
        // Only a fifth number of 1 asks for an exact stop; a command with fewer numbers is taken
        // as one without it.
        return Proc_move(work_commandGoal, command[3], command is [_, _, _, _, 1, ..]);
    }

    /// <param name="flg_disp">0 hides the guest, until something else shows it again.</param>
    public void Add_commandWait(int wait, int flg_disp) => Add_command([SCR_WAIT, wait, flg_disp == 0 ? 1 : 0]);

    /// <summary>
    /// The remaining ticks are counted in the command itself, so a save in the middle of a wait
    /// keeps them. A wait of 1 or less is over in its first tick, but hides the guest first if it
    /// was told to.
    /// </summary>
    bool Proc_commandWait(int[] command)
    {
        if (command[2] == 1)
            On_gameFlag(GAMEFLAG_NOTDISP);
        return --command[1] < 1;
    }

    /// <summary>Stands still in one picture of a pose.</summary>
    public void Add_commandWaitSebStop(int wait, int seb, int animeIndex) => Add_command([SCR_WAIT_SEBSTOP, wait, seb, animeIndex]);

    bool Proc_commandWaitSebStop(int[] command)
    {
        Change_seb(command[2]);
        // Set anew in each tick, so the animation cannot run on. The pose and the picture have to
        // be valid indexes, which IsSound checks for loaded commands.
        paramI_[PARAMI_SEBCNT] = apdat_.charaSebSetData_[command[2]].animeFrame_[command[3]] - 1;
        return --command[1] < 1;
    }

    /// <summary>Stands still in the middle of a step.</summary>
    public void Add_commandWaitStop(int wait)
    {
        // The flag changes have to be commands as well: set directly, both would take effect while
        // queueing, before the wait has even begun.
        Add_commandGameFlagOff(GAMEFLAG_ANIME);
        Add_commandWait(wait, 1);
        Add_commandGameFlagOn(GAMEFLAG_ANIME);
    }

    public void Add_commandChangeSeb(int seb) => Add_command([SCR_CHANGE_SEB, seb]);
    public void Add_commandChangeDirect(int direct) => Add_command([SCR_CHANGE_DIRECT, direct]);
    public void Add_commandGameFlagOn(int bits) => Add_command([SCR_GAMEFLAG_ON, bits]);
    public void Add_commandGameFlagOff(int bits) => Add_command([SCR_GAMEFLAG_OFF, bits]);
    public void Add_commandCharaFukidashi(int charaFukidashiId, int wait) => Add_command([SCR_CAHRAFUKIDASHI, charaFukidashiId, wait]);
    public void Add_commandTenantUse() => Add_command([SCR_QUILLON2_TENANTUSE]);
    public void Add_commandFinishTenantUse() => Add_command([SCR_FINISHTENANTUSE]);
    public void Add_commandReturnTown() => Add_command([SCR_RETURN_TOWN]);
    public void Add_commandWaitPlaceTalkPrepareOk() => Add_command([SCR_WAITPLACE_TALKPREPARE_OK]);
    /// <summary>
    /// The 0 is the tick counter that the handler raises; a save keeps it along with the command.
    /// </summary>
    public void Add_commandWaitPlaceTalkPrepareWait() => Add_command([SCR_WAITPLACE_TALKPREPARE_WAIT, 0]);
    /// <summary>
    /// The 0 is not read when the command runs, nor is the one in SCR_GO_GROUPWAITPOS and SCR_SHOT.
    /// </summary>
    public void Add_commandGoHome() => Add_command([SCR_GOHOME, 0]);
    public void Add_commandChangeGolfStep(int golfStep) => Add_command([SCR_CHANGE_GOLFSTEP, golfStep]);
    public void Add_commandGoGroupWaitPos() => Add_command([SCR_GO_GROUPWAITPOS, 0]);
    public void Add_commandShot() => Add_command([SCR_SHOT, 0]);

    /// <summary>Walks behind the one before it in the party, until something else empties the queue.</summary>
    /// <param name="isFollowDis0">On the very same spot: in a cart.</param>
    public void Add_commandFollow(bool isFollowDis0) => Add_command([SCR_FOLLOW, isFollowDis0 ? 1 : 0]);

    bool Proc_commandFollow(int[] command)
    {
        // While this gives false, the command stays in front and is tried again in the next tick;
        // true ends it.
        if (!Follow_frontGuest(command is [_, 1, ..]))
            return false;
        On_gameFlag(GAMEFLAG_ANIME);
        return true;
    }

    /// <summary>Leaves the resort.</summary>
    void Proc_commandReturnTown()
    {
        // For anything but a guest the command is done without effect. The message below needs the
        // guest's data index.
        if (!Is_objTypeGuest())
            return;
        udat_.Regist_btmBarMsg(UserData.BTMBARMSG_MODE_DEPART, paramI_[PARAMI_DATAID]);
        Set_deleteFlag();
    }

    /// <summary>Waits for a place in a full facility. Nothing queues it.</summary>
    bool Proc_commandTenantOrder()
    {
        const int places = 99, queueLimit = 4;
        if (Get_goalTenant() is { } tenant)
        {
            // Fewer than 99 users end the command, and the queue goes on in the same tick.
            if (tenant.tenantUserList_.Size() < places)
                return true;
            var waiting = 0;
            // Counts the guests whose front command is this one, the asking guest among them. With
            // 4 in line it keeps waiting; with 5 it goes home.
            foreach (var guest in apdat_.guestList_)
                waiting += guest.Is_nowScript(SCR_QUILLON2_TENANTORDER) ? 1 : 0;
            if (waiting <= queueLimit)
                return false;
        }
        GoHome("the facility is gone, or too many wait for it");
        return false;
    }

    /// <summary>Waits for somebody to talk to. The waiting place ends it.</summary>
    bool Proc_commandWaitPlaceTalkPrepareWait(int[] command)
    {
        const int patience = 400;
        var ticks = ++command[1];
        // Looked up in each tick, so that a place removed in the meantime sends the guest home
        // instead of leaving it waiting.
        if (Get_goalTenant() is not { } place)
        {
            GoHome("the waiting place is gone");
            return false;
        }
        Regist_charaFukidashi(CF_ID_WAITPLACE_NONE, 0);
        // From tick 400 on the guest gives up, but only while the second reservation is -1. If
        // somebody has reserved, it waits on, however long that takes.
        if (ticks >= patience && place.paramI_[Tenant.PARAMI_WAITPLACE_RESERVE_CHARAID2] == -1)
        {
            place.Init_waitPlace();
            GoHome("nobody came to talk to");
        }
        return false;
    }

    /// <summary>The facility on the tile that the guest has chosen.</summary>
    Tenant Get_goalTenant() => apdat_.map_.Get_mapchip(useTenant_[USET_AX], useTenant_[USET_AY])?.tenant_;
}
