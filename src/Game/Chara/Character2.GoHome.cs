namespace game;

// A party leaves the resort.
partial class Character2
{
    /// <summary>Ticks before another try, when no way home was found.</summary>
    const int WaitForWayHome = 120;

    /// <summary>Tries after which it takes any way.</summary>
    const int TriesOfWayHome = 8;

    /// <param name="reason">For developers who wonder why guests leave.</param>
    public void GoHome(string reason)
    {
        if (MyConfig.DEBUG_WORK)
            Log.Println($"■Character2 {Get_characterData()?.Get_name()}, objId = {Get_objId()}, goes home: {reason}");
        GoHome();
    }

    /// <summary>The whole party goes home, whatever it is doing. Where guests come in, this one is gone at once.</summary>
    public void GoHome()
    {
        if (Arrive_entrance(address_))
        {
            On_gameFlag(GAMEFLAG_OBJ_DELETE);
            return;
        }
        LeaveTenant();
        pos_.y_ = 0;
        flag_ = flag_ & ~FLG_MOVESTOP | FLG_GOHOME;
        Show();
        LeaveCompe();
        paramI_[PARAMI_BUYWEAPON_EFFAY] = 0;

        // Without a party, as in a damaged save, nobody would lead it home.
        var party = group_ ?? Group.Generate_group(this);
        party.Change_state(Group.STATE_TENANT);
        party.Change_step(Group.STEP_GOLF_00_MOVE);
        party.Off_gameFlag(Group.GAMEFLAG_JOINCOMPE | Group.GAMEFLAG_COMPE_HOLEOUT);
        foreach (var member in party.memberList_)
            member.ClearShotTarget();
        var hasFailed = BitUtil.Check(flag_, FLG_GOHOME_NOTRETURN);
        foreach (var member in party.memberList_)
        {
            member.Change_state(STATE_GOHOME);
            member.Change_seb(SEB_H_WALK);
            member.Show();
            member.LeaveCart();
            member.Delete_registProc();
            member.ClearScript();
            if (member == party.Get_leader())
                member.LeadHome(hasFailed);
            else
                member.Add_commandFollow(false);
        }
    }

    void Show()
    {
        On_gameFlag(GAMEFLAG_ANIME);
        Off_gameFlag(GAMEFLAG_NOTDISP);
    }

    void LeadHome(bool hasFailed)
    {
        if (hasFailed)
        {
            Add_commandWait(WaitForWayHome, 1);
            Clear_routeData();
            Proc_modifyPos(true);
            // Shops may have been built all around the party. In the end it walks through them, as golfers do who are on their way home.
            if (++paramI_[PARAMI_NOWAYHOME_CNT] >= TriesOfWayHome)
                paramI_[PARAMI_GOTYPE] = GOTYPE_GOLF_BALLPOS;
        }
        Add_commandGoTenant(GOTYPE_GOHOME);
    }

    /// <summary>An entrant who goes early counts as finished.</summary>
    void LeaveCompe()
    {
        if (!Check_gameFlag(GAMEFLAG_COMPE_JOIN))
            return;
        Off_gameFlag(GAMEFLAG_COMPE_JOIN | GAMEFLAG_COMPE_JOIN_START);
        foreach (var finisher in udat_.compeHoleOutInfoList_)
        {
            if (finisher[UserData.COMPE_HOLEOUTINFO_OBJID] == Get_objId())
                return;
        }
        udat_.paramI_[UserData.PARAMI_COMPE_HOLEOUTNUM]++;
    }

    /// <summary>Others may aim at the tile again.</summary>
    void ClearShotTarget() =>
        apdat_.map_.Get_mapchip(paramI_[PARAMI_GOLF_SHOT_ADDRESSX], paramI_[PARAMI_GOLF_SHOT_ADDRESSY])?.Off_gameFlag(Mapchip.GAMEFLAG_GOLF_TARGET);

    /// <summary>The seat of a facility may lie on another tile than its entrance: the guest leaves both.</summary>
    void LeaveTenant()
    {
        Leave(Get_goalTenant());
        Leave(Tile?.tenant_);

        void Leave(Tenant tenant)
        {
            tenant?.Remove_tenantUseChara(this);
            tenant?.orderPlayerList_.RemoveElement(this);
        }
    }

    /// <summary>Gives back place, hole and ball before the guest leaves the world.</summary>
    public void Delete_registProc()
    {
        LeaveTenant();
        if (group_ != null)
            group_.course_?.Remove_course(group_);
        ball_?.Delete_ball(this);
    }

    /// <summary>The world removes the guest after its update; a leader takes the party along.</summary>
    public void Set_deleteFlag()
    {
        if (group_ == null || !Is_leader())
        {
            On_gameFlag(GAMEFLAG_OBJ_DELETE);
            return;
        }
        foreach (var member in group_.memberList_)
        {
            member.On_gameFlag(GAMEFLAG_OBJ_DELETE);
            member.LeaveTenant();
        }
        group_.course_?.Remove_course(group_);
    }

    public bool Check_gameFlag2(int flag2) => BitUtil.Check(paramI_[PARAMI_GAMEFLAG2], flag2);
    public void On_gameFlag2(int flag2) => paramI_[PARAMI_GAMEFLAG2] = BitUtil.On(paramI_[PARAMI_GAMEFLAG2], flag2);
}
