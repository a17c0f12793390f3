namespace game;

// Walking: a step towards a place, the way tile by tile, and what happens at its end.
partial class Character2
{
    const int TileSize = 100;

    /// <summary>Usual speed of a walk, and the greatest.</summary>
    const int SpeedWalk = 500, SpeedFast = 1000;

    /// <summary>So many guests at a tee make everybody hurry.</summary>
    const int CrowdAtTee = 5;

    static readonly Vector3D work_moveGoal = new();

    /// <summary>One step towards a place on the ground.</summary>
    /// <param name="isStopGoal">Ends exactly there.</param>
    /// <returns>It is there.</returns>
    public bool Proc_move(Vector3D goalPos, int speedEva, bool isStopGoal)
    {
        old_pos.Set(pos_);
        goalPos2_.Set(goalPos);
        var isCartUse = Is_useCartDraw();
        if (Is_moveGoal(pos_, goalPos2_, isCartUse))
            return true;
        Move(goalPos2_, speedEva, isStopGoal);
        return Is_moveGoal(pos_, goalPos2_, isCartUse);
    }

    public void Move(Vector3D go_pos, int speed_eva, bool isGoalStop)
    {
        var (dx, dz) = (go_pos.x_ - pos_.x_, go_pos.z_ - pos_.z_);
        var distance = MathF.Sqrt(dx * dx + dz * dz);
        if (distance == 0 || BitUtil.Check(flag_, FLG_MOVESTOP))
            return;
        var step = MOVE_SPEED * (speed_eva <= SpeedWalk
            ? GameUtil.RateConvert(speed_eva, 0f, SpeedWalk, 0.5f, 1, true)
            : GameUtil.RateConvert(speed_eva, (float)SpeedWalk, SpeedFast, 1, 2.5f, true));
        if (isGoalStop && distance <= step)
        {
            (pos_.x_, pos_.z_) = (go_pos.x_, go_pos.z_);
            return;
        }
        (v_.x_, v_.z_) = (step * dx / distance, step * dz / distance);
        pos_.Add(v_.x_, 0, v_.z_);
    }

    /// <summary>Carts need not come as close.</summary>
    public static bool Is_moveGoal(Vector3D pos, Vector3D goalPos, bool isCartUse)
    {
        var self = UserData.COLLISION_DATA[UserData.COLLISIONID_PLAYER];
        var goal = UserData.COLLISION_DATA[isCartUse ? UserData.COLLISIONID_MOVEPOINT_CART : UserData.COLLISIONID_MOVEPOINT];
        return GameUtil.ChRectHitRect(pos.x_ + self[0], pos.z_ + self[1], self[2], self[3],
            goalPos.x_ + goal[0], goalPos.z_ + goal[1], goal[2], goal[3], true);
    }

    /// <summary>One step towards the middle of a tile. Through a door everybody keeps to one of its halves.</summary>
    public bool Proc_move(int address_x, int address_y, int speedEva, bool isStopGoal)
    {
        Map.GetGlobalPosFromAddress(address_x, address_y, goalPos_);
        if (IsDoor(address_x, address_y))
            goalPos_.x_ += IsDoor(address_x + 1, address_y) ? 10 : -10;
        else if (IsDoor(address_x, address_y - 1))
            goalPos_.x_ += IsDoor(address_x + 1, address_y - 1) ? 10 : -10;
        return Proc_move(goalPos_, speedEva, isStopGoal);
    }

    static bool IsDoor(int x, int y) => apdat_.map_.Get_mapchip(x, y)?.Check_gameFlag(Mapchip.GAMEFLAG_AUTODOOR) == true;

    public void Clear_routeData()
    {
        routeData_.RemoveAllElements();
        routeIndex_ = 0;
    }

    /// <summary>A tick on the way, or at its end.</summary>
    /// <returns>True only for a vehicle that has arrived.</returns>
    public bool Proc_moveRoute()
    {
        if (Tile is not { } tile)
            return false;
        if (!routeData_.IsEmpty())
        {
            On_gameFlag(GAMEFLAG_ANIME);
            if (!Arrive_goalAddress())
            {
                FollowRoute(tile);
                return false;
            }
            if (!Is_purposeTenant(address_[0], address_[1]))
            {
                GoHome("arrived where he didn't want to go");
                return false;
            }
            Clear_routeData();
            if (Is_objTypeVehicle())
                return true;
            if (HasNothingToUse(tile.tenant_))
            {
                if (EndWay())
                    return false;
            }
            else
            {
                Proc_arrive(tile.tenant_);
                Proc_arriveAfter(tile.tenant_);
            }
        }
        // Whoever doesn't know what to do goes home.
        if (script_.IsEmpty() && !IsPartyBoarding())
            GoHome("has nothing to do");
        return false;
    }

    public bool Arrive_goalAddress() => address_[0] == useTenant_[USET_AX] && address_[1] == useTenant_[USET_AY];

    void FollowRoute(Mapchip tile)
    {
        var (next, hurries) = (routeData_.Get(routeIndex_), IsHurryingToTee());
        if (Proc_move(next[0], next[1], hurries || Is_useCartDraw() ? SpeedFast : SpeedWalk, hurries) && routeIndex_ + 1 < routeData_.Size())
            routeIndex_++;
        if (paramI_[PARAMI_GOTYPE] is GOTYPE_GOLF_STARTPOS or GOTYPE_GOLF_BALLPOS && effect_.IsEmpty() && !tile.Is_green())
            Regist_charaFukidashi(ChooseSmallTalk(), 0);
    }

    /// <summary>Others queue behind this party, and nothing keeps it from the tee.</summary>
    bool IsHurryingToTee()
    {
        if (Get_golfStep() != GOLFSTEP_01_MOVE_STARTPOS || paramI_[PARAMI_GOTYPE] != GOTYPE_GOLF_STARTPOS
            || Get_course() is not { } course || course.Get_orderMemberNum() < CrowdAtTee)
            return false;
        var before = course.groupList_.IndexOf(group_) - 1;
        return before < 0 || course.groupList_.Get(before).Get_step() == Group.STEP_GOLF_02_MAIN;
    }

    bool HasNothingToUse(Tenant tenant) => tenant == null || useTenant_[USET_TDATAID] == -1
        || tenant.Get_tenantData().Is_data_singBoard() || tenant.Get_tenantData().IsSpProc(TenantData.SPPROCTYPE_DATA_TENANT_KUNUGITREE);

    /// <summary>The guest has come to a tee, its ball, a door or the way out.</summary>
    /// <returns>False: to none of them.</returns>
    bool EndWay()
    {
        if (Is_playingGolf())
            Ask_golfProc(Arrived);
        else if (Arrive_entrance(address_))
        {
            Map.GetGlobalPosFromAddress(address_, work_moveGoal);
            Add_commandMoveGoalPos((int)work_moveGoal.x_, (int)work_moveGoal.z_ - TileSize / 2, SpeedWalk, false);
            Add_commandReturnTown();
        }
        else if (paramI_[PARAMI_GOTYPE] == GOTYPE_GOLF_TO_AUTODOOR)
            Add_commandGoTenant(GOTYPE_FREE);
        else
            return false;
        return true;
    }

    /// <summary>One of the tiles where guests come in and go out.</summary>
    public bool Arrive_entrance(int[] address)
    {
        foreach (var entrance in apdat_.map_.appearPoint_)
        {
            if (entrance[0] == address[0] && entrance[1] == address[1])
                return true;
        }
        return false;
    }

    bool IsPartyBoarding() => !Is_leader() && Get_leader() is { } leader
        && leader.paramI_[PARAMI_CART_STATE] == CARTSTATE_NONE && leader.paramI_[PARAMI_CART_STEP] != CARTSTEP_00_NONE;

    /// <summary>Remembers the visit.</summary>
    public void Proc_arrive(Tenant tenant)
    {
        lastUseTenantUID_ = tenant.Get_objId();
        if (tenant.Get_tenantData().role_ is TenantData.ROLE_TENANT or TenantData.ROLE_TABLEEAT)
        {
            cntUseTenant_++;
            usePlaceNum_[USE_TENANT]++;
        }
        if (!BitUtil.Check(flag_, FLG_GOHOME))
            Add_goTenantList(tenant);
    }

    /// <summary>What the guest does at a facility.</summary>
    public void Proc_arriveAfter(Tenant tenant)
    {
        ClearScript();
        var kind = tenant.Get_tenantData();
        if (kind.role_ is not (TenantData.ROLE_TENANT or TenantData.ROLE_TABLEEAT))
            return;
        if (!kind.Is_data_waitingPlace())
        {
            AddScript_tenant_order();
            AddScript_tenant_in();
            AddScript_tenant_use();
            return;
        }
        Change_state(STATE_TENANT_USE);
        Add_commandTenantUse();
        var place = tenant.Get_waitPlace_standPos(this);
        Add_commandMoveGoalPos((int)place.x_, (int)place.z_, SpeedWalk, false);
        Add_commandChangeDirect(tenant.Get_waitPlace_direct(this));
        Add_commandGameFlagOff(GAMEFLAG_ANIME);
        Add_commandWaitPlaceTalkPrepareOk();
        Add_commandWaitPlaceTalkPrepareWait();
    }
}
