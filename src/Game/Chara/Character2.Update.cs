namespace game;

// A tick of a guest: what waits in its queue comes first; only with an empty one does its state decide.
partial class Character2
{
    /// <summary>Ticks of an empty queue between two looks at a guest in a facility, and from when on each tick is one.</summary>
    const int TenantWatchInterval = 1000, TenantWatchAlways = 10000;
    const int MoveStopLimit = 200;

    /// <summary>A tick of the world.</summary>
    public void Update()
    {
        CountUp(PARAMI_SEBCNT);
        CountUp(PARAMI_SEBCNT2);
        CountUp(PARAMI_SEBCNT_FACE);
        CountUp(PARAMI_STATECNT);
        Update_effect();
        Check_golfIncome();
        Get_characterData().Update_stockExp(this);
        Update_faceFlag();
        Control();
        Script();
        UpdatePlace();
        Update_direct_fromGPos();
        if (!BitUtil.Check(flag_, FLG_MOVESTOP))
            moveStopCnt_ = 0;
        else if (++moveStopCnt_ >= MoveStopLimit)
            GoHome("stands still for too long");
    }

    void CountUp(int slot) => paramI_[slot] = (paramI_[slot] + 1) % int.MaxValue;

    void UpdatePlace()
    {
        var (x, y) = (address_[0], address_[1]);
        (paramI_[PARAMI_OLD_ADDRESS_X], paramI_[PARAMI_OLD_ADDRESS_Y]) = (x, y);
        Camera.ConvertGlobalToAddress(pos_, address_);
        if (x != address_[0] || y != address_[1])
            Reset_compeNotActionCnt();
        UpdateScreenPlace();
    }

    void UpdateScreenPlace()
    {
        (old_screenShadow_pos_[0], old_screenShadow_pos_[1]) = (screenShadow_pos_[0], screenShadow_pos_[1]);
        shadowPos_.Set(pos_.x_, 0, pos_.z_);
        Camera.ConvertGlobalToScreen(pos_, screenShadow_pos_);
        (screen_pos_[0], screen_pos_[1]) = (screenShadow_pos_[0], screenShadow_pos_[1]);
    }

    public void Reset_compeNotActionCnt() => paramI_[PARAMI_COMPE_NOTACTION_CNT] = 0;

    /// <summary>The guest steps onto the hole that it plays, and pays for it.</summary>
    public void Check_golfIncome()
    {
        if (!Is_playingGolf() || Check_gameFlag(GAMEFLAG_GOLF_INCOME) || Get_course() is not { } course || !IsOnOwnHole(Tile))
            return;
        On_gameFlag(GAMEFLAG_GOLF_INCOME);
        if (Check_gameFlag(GAMEFLAG_COMPE_JOIN))
        {
            if (course.Is_CompeFirstCourse())
                Add_effect_getResearchPoint(UserData.RESEARCHP_SATISFY, 10);
            return;
        }
        var fee = CharacterData.MEMBERCARD_ADDMONEY[Get_characterData().Get_memberCardId()] + Get_playCoursePrice(course) / 10 * 10;
        if (fee <= 0)
            return;
        for (var i = 0; i < (Is_aura() ? 2 : 1); i++)
        {
            Add_effectMoneyUp(0, -12 * i, fee, 10 + 6 * i, UserData.RECORD_ID_GOLF);
            course.Add_record(fee);
        }
    }

    /// <summary>A face for the next moment.</summary>
    public void Regist_faceFlag(int gameFlag_faceId) => (paramI_[PARAMI_FACEFLAG_ID], paramI_[PARAMI_FACEFLAG_CNT]) = (gameFlag_faceId, 60);
    public void Reset_faceFlag() => paramI_[PARAMI_FACEFLAG_ID] = paramI_[PARAMI_FACEFLAG_CNT] = 0;

    public void Update_faceFlag()
    {
        if (paramI_[PARAMI_FACEFLAG_CNT] > 0 && --paramI_[PARAMI_FACEFLAG_CNT] == 0)
            paramI_[PARAMI_FACEFLAG_ID] = 0;
    }

    public void Control()
    {
        if (!script_.IsEmpty())
            return;
        paramI_[PARAMI_STEPCNT]++;
        switch (Get_state())
        {
            case STATE_GOTENANT:
                Update_state_goTenant();
                MeetFirstGuest();
                break;
            case STATE_QUILLON2_TENANT_ORDER:
                Update_state_quillon2_tenantOrder();
                break;
            case STATE_QUILLON2_TENANT_USE:
                Update_state_quillon2_tenantUse();
                break;
            case STATE_TENANT_USE:
                WatchTenantUse();
                break;
            case STATE_HUMAN_WIN:
                Update_state_humanWin();
                break;
            case STATE_GOLF:
                Update_golf();
                break;
        }
    }

    public void Update_state_goTenant()
    {
        Update_cart();
        if (!Is_stopMoveRoute() && Proc_moveRoute())
            Set_deleteFlag();
    }

    /// <summary>The first guest of a game is greeted on the way in.</summary>
    void MeetFirstGuest()
    {
        if (apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_FIRSTGUEST)
            || Tile?.Get_mapchipData(-1).IsSpProc(MapchipData.SPPROCTYPE_FIRST_GUESTEVENT) != true)
            return;
        ExecEventWithFace(AppData.EVENT_INIT_FIRSTGUEST, null);
        apdat_.ExecEvent(AppData.EVENT_INIT_FIRSTGUEST2, null, null);
    }

    /// <summary>The guest speaks in the talk that the event opens.</summary>
    /// <param name="args">Null: the name of the resort.</param>
    void ExecEventWithFace(int eventId, string args) => Get_characterData().Speak(eventId, args);

    /// <summary>A party in a facility that doesn't know of it would stay there for ever.</summary>
    void WatchTenantUse()
    {
        var ticks = paramI_[PARAMI_STEPCNT];
        if (ticks < TenantWatchInterval || ticks < TenantWatchAlways && ticks % TenantWatchInterval != 0)
            return;
        // The leader stands for all. In a large facility he is not always on the tile that he came to.
        var leader = Get_leader() ?? this;
        if (leader.Get_goalTenant() is not { } tenant || !tenant.tenantUserList_.Contains(leader) && !tenant.orderPlayerList_.Contains(leader))
            GoHome("the facility doesn't know of him");
    }
}
