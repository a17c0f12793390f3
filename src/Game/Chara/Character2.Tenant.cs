namespace game;

// Visits to facilities: the queue at the door, the seat inside, the guest's purse. What happens there is the facility's part.
partial class Character2
{
    /// <summary>Guests in a queue that make one of them lose patience.</summary>
    const int LongQueue = 5;
    const int SpeedInside = 400;
    const int PracticeRange = 400;

    /// <summary>How far members on a sofa come to the front, by rotation and party size. Where nothing is said, they stay.</summary>
    static readonly int[][][] SofaDepths =
    [
        [[2], [2, 0], [4, 0, 0], [4, 3, 0, 0]],
        [[], [], [2, 0, 0], []],
        [[], [], [2, 0, 0], []],
        [[2], [2, 0], [4, 0, 0], [3, 2, 0, 0]],
    ];

    /// <summary>Seats of the table where a party sits down.</summary>
    static readonly Vector3D[] seatPos_ = [new(), new(), new(), new()];

    /// <summary>Seats with their distance from the guest, the nearest first.</summary>
    static readonly Vector<(int Distance, int Seat)> seatOrder_ = new(4);
    static readonly Vector3D work_practiceGoal = new();

    public void AddScript_tenant_order() => Add_command([SCR_TENANT_ORDER, 0]);
    public void AddScript_tenant_in() => Add_command([SCR_TENANT_IN, 0]);
    public void AddScript_tenant_use() => Add_command([SCR_TENANT_USE]);

    /// <summary>Waits at the door. One party at a time goes in.</summary>
    /// <param name="script">Counts the ticks.</param>
    public bool ProcScript_tenant_order(int[] script)
    {
        if (Tile?.tenant_ is not { } tenant)
        {
            GoHome("no facility behind the door");
            return false;
        }
        var queue = tenant.orderPlayerList_;
        if (tenant.Is_stock0() || queue.Size() >= LongQueue)
        {
            if (GameUtil.Random(100) < 30)
                GoHome("sold out, or too many wait at the door");
            else
                tenant.Set_tenantOut(this);
            return false;
        }
        script[1]++;
        if (!queue.Contains(this))
            queue.Add(this);
        var user = tenant.tenantUserList_.FirstElement();
        if (user == this)
        {
            GoHome("inside and in the queue at once");
            return false;
        }
        var isNext = queue.FirstElement() == this;
        if (isNext && user == null)
        {
            queue.RemoveElement(this);
            tenant.Set_tenantIn(this);
            return true;
        }
        if (isNext && script[1] % 20 == 0 && tenant.tenantUserList_.Contains(this))
        {
            Log.Print("■Player.cs ProcScript_tenant_order() ★★★ error ★★★  orderIndex==0で、利用者に自分がいる場合は帰らせます");
            tenant.Set_tenantOut(this);
        }
        Off_gameFlag(GAMEFLAG_ANIME);
        return false;
    }

    /// <summary>Goes to where the party uses the facility.</summary>
    public bool ProcScript_tenant_in(int[] script)
    {
        if (Get_goalTenant() is not { } tenant)
        {
            GoHome("the facility is gone");
            return false;
        }
        var kind = tenant.Get_tenantData();
        // All others stay at the door or vanish inside.
        if (kind.useType_ != TenantData.USETYPE_MOVE)
            return true;
        On_gameFlag(GAMEFLAG_ANIME);
        var party = group_ ?? Group.Generate_group(this);
        var (entry, isFixed) = (Get_routeMoveInDirect(), kind.Check(TenantData.FLAG_ROTATE));
        var direct = isFixed ? tenant.Get_rotate() : entry;
        tenant.Get_usePosList(0, direct, out var place, entry, 0);
        goalPos_.Set(place);
        var isSofa = kind.IsSpProc(TenantData.SPPROCTYPE_SOFA);
        if (kind.role_ == TenantData.ROLE_TABLEEAT)
            SitAtTable(party, tenant, direct, entry);
        else if (kind.use_animeType_ is TenantData.USE_ANIMEYTPE_SWING_PAT or TenantData.USE_ANIMEYTPE_SWING_SHOT)
            PreparePractice(tenant, ref direct);
        else if (isSofa && !GoToSofa(party, tenant, direct, ref entry))
            return false;
        if (!Proc_move(goalPos_, SpeedInside, false))
            return false;

        foreach (var member in party.memberList_)
        {
            // At a table they face each other.
            var isOpposite = kind.role_ == TenantData.ROLE_TABLEEAT && !isSofa && member.workValue2_ % 2 == 1;
            member.Change_direct(!isFixed || kind.IsSpProc(TenantData.SPPROCTYPE_NO_USEDIRECT) ? entry
                : (kind.use_humanDirect_[direct] + (isOpposite ? 2 : 0)) % 4);
            member.v_.Set(0, 0, 0);
            member.On_gameFlag(GAMEFLAG_NOTCHANGE_DIRECT);
        }
        return true;
    }

    /// <summary>The first member takes the nearest seat. They are there at once.</summary>
    void SitAtTable(Group party, Tenant table, int direct, int entry)
    {
        party.Set_tableEatPriPos(pos_);
        table.Off_gameFlag(Tenant.GAMEFLAG_TABLE_DRAW_ITEM0 | Tenant.GAMEFLAG_TABLE_DRAW_ITEM1 | Tenant.GAMEFLAG_TABLE_DRAW_ITEM2 | Tenant.GAMEFLAG_TABLE_DRAW_ITEM3);
        var seats = table.Get_tenantData().IsSpProc(TenantData.SPPROCTYPE_DATA_TENANT_TABLE4) ? 4 : 2;
        seatOrder_.Clear();
        for (var i = 0; i < seats; i++)
        {
            table.Get_usePosList(i, direct, out var seat, entry, 0);
            seatPos_[i].Set(seat);
            seatOrder_.Add(((int)GameUtil.Get_posDis_xz(pos_, seat), i));
        }
        GameUtil.ExchangeSort(seatOrder_, static (a, b) => a.Distance < b.Distance);
        for (var i = 0; i < Math.Min(seats, party.Get_memberNum()); i++)
        {
            var (member, seat) = (party.memberList_.Get(i), seatOrder_.Get(i).Seat);
            member.pos_.Set(seatPos_[seat]);
            member.goalPos_.Set(seatPos_[seat]);
            member.workValue2_ = seat;
            table.On_gameFlag(Tenant.GAMEFLAG_TABLE_DRAW_ITEM0 << seat);
            if (member != this)
                member.ClearScript();
        }
    }

    /// <summary>A ball lies ready, with a goal before it.</summary>
    /// <param name="direct">Where the facility looks; receives where the guest does.</param>
    void PreparePractice(Tenant range, ref int direct)
    {
        if (ball_ == null)
            Set_ball(Ball.Generate_ball());
        var (ball, goal) = (ball_, work_practiceGoal);
        ball.pos_.Set(goalPos_);
        ball.On_gameFlag(Ball.GAMEFLAG_IN_CLUBHOUSE);
        if (range.Get_tenantData().use_animeType_ == TenantData.USE_ANIMEYTPE_SWING_PAT)
        {
            range.Get_usePosList(1, direct, out var hole, 0, 0);
            goal.Set(hole);
        }
        else
        {
            var step = GameUtil.DIRECT[direct];
            goal.Set(ball.pos_.x_ + step[0] * PracticeRange, 0, ball.pos_.z_ + step[1] * PracticeRange);
        }
        goalPos_.Set(Get_shotPos(ball.pos_, goal, ref direct, false));
        (ball.paramF_[Ball.PARAMF_CLUBHOUSE_GOALPOS_X], ball.paramF_[Ball.PARAMF_CLUBHOUSE_GOALPOS_Z]) = (goal.x_, goal.z_);
        ball.paramI_[Ball.PARAMI_CLUBHOUSE_SHOTDIRECT] = direct;
        ball.paramI_[Ball.PARAMI_CLUBHOUSE_SHOTADDRESS_X] = range.baseAddress_[0] + GameUtil.DIRECT[direct][0];
        ball.paramI_[Ball.PARAMI_CLUBHOUSE_SHOTADDRESS_Y] = range.baseAddress_[1] + GameUtil.DIRECT[direct][1];
    }

    /// <summary>All members walk to their places.</summary>
    /// <param name="entry">Receives where the last one came from.</param>
    /// <returns>They sit.</returns>
    static bool GoToSofa(Group party, Tenant sofa, int direct, ref int entry)
    {
        var (count, areThere) = (party.Get_memberNum(), true);
        var depths = count <= 4 ? SofaDepths[sofa.Get_rotate()][count - 1] : [];
        for (var i = 0; i < count; i++)
        {
            var member = party.memberList_.Get(i);
            if (i > 0)
                member.ClearScript();
            entry = member.Get_routeMoveInDirect();
            sofa.Get_usePosList(i, direct, out var place, entry, count);
            member.goalPos_.Set(place);
            if (i < depths.Length)
                member.paramI_[PARAMI_ADDDEPTH_SOFA] = depths[i];
            if (Is_moveGoal(member.pos_, member.goalPos_, false))
                continue;
            member.Move(member.goalPos_, SpeedInside, false);
            areThere &= Is_moveGoal(member.pos_, member.goalPos_, false);
        }
        return areThere;
    }

    /// <summary>The facility does the rest.</summary>
    public bool ProcScript_tenant_use(int[] script) => true;

    /// <summary>Leaves a waiting place, and thinks of something new.</summary>
    public bool Proc_finishTenantUse()
    {
        if (Get_usingTenant() is not { } tenant)
        {
            GoHome("nothing to leave");
            return false;
        }
        if (tenant.Get_tenantData().mapchipPattern_ is TenantData.MAPCHIPPATTERN_1_2 or TenantData.MAPCHIPPATTERN_2_2
            && FindWayOut(Tile) == null)
            StepOut(tenant);
        tenant.AddTenantUserNum(1);
        Off_gameFlag(GAMEFLAG_NOTDISP);
        tenant.Remove_tenantUseChara(this);
        (group_ ?? Group.Generate_group(this)).Decide_nextAction(0);
        return false;
    }

    /// <summary>The tile has no way out: the guest leaves by another one.</summary>
    void StepOut(Tenant tenant)
    {
        foreach (var tile in tenant.mapchips_)
        {
            if (FindWayOut(tile) is not { } exit)
                continue;
            (address_[0], address_[1]) = (exit.address_[0], exit.address_[1]);
            pos_.Set(Middle(exit.address_[0]), 0, Middle(exit.address_[1]));
            return;
        }
    }

    static Mapchip FindWayOut(Mapchip tile)
    {
        foreach (var next in tile.around_)
        {
            if (next?.state_ is Mapchip.STATE_PLAIN or Mapchip.STATE_ROAD)
                return next;
        }
        return null;
    }

    /// <summary>Back to where the last way has ended.</summary>
    public void Add_commandMoveToGoalTile() => WalkToTile(useTenant_[USET_AX], useTenant_[USET_AY]);

    /// <summary>The facing of the last step of the way.</summary>
    public int Get_routeMoveInDirect()
    {
        if (routeData_.Size() < 3)
            return Get_direct();
        var (from, to) = (routeData_.Get(routeData_.Size() - 2), routeData_.LastElement());
        return from[0] == to[0] ? to[1] > from[1] ? 0 : 2 : to[0] > from[0] ? 1 : 3;
    }

    // The purse. Nothing fills it, so it never limits anybody.
    public int Get_haveMoney() => paramI_[PARAMI_HAVEMONEY];
    public void Set_haveMoney(int money) => paramI_[PARAMI_HAVEMONEY] = money;
    public void Add_haveMoney(int add) => paramI_[PARAMI_HAVEMONEY] += add;
    public void Sub_haveMoney(int sub) => paramI_[PARAMI_HAVEMONEY] = Math.Max(paramI_[PARAMI_HAVEMONEY] - sub, 0);
    public bool IsPay_money(int money) => Get_haveMoney() >= money;

    public int Get_courseStandardEva() => paramI_[PARAMI_COURSESTANDARD_EVA];
    public void Set_courseStandardEva(int value) => paramI_[PARAMI_COURSESTANDARD_EVA] = value;
    public void Add_courseStandardEva(int value) => paramI_[PARAMI_COURSESTANDARD_EVA] = Math.Max(paramI_[PARAMI_COURSESTANDARD_EVA] + value, 0);

    public void Set_haveBag(bool ok) => paramI_[PARAMI_HAVEBAG] = ok ? 1 : 0;
    public int Get_tournamentProgressCourseNum() => paramI_[PARAMI_COMPE_PROGRESSCOURSENUM];

    /// <summary>No competition has a guest of honour.</summary>
    public bool Is_compeMainTarget() => false;
}
