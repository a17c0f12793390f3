namespace game;

// Where a guest goes next.
partial class Character2
{
    const int Unvisited = 100;

    /// <summary>More for each further visit to the same kind of facility. No decision looks at it.</summary>
    static readonly int[] WORK_GOTENANT_ADDPOINT = [10, 10, 30, 50];

    /// <summary>By kind of place, then by how often the guest has been there.</summary>
    static readonly int[][] USE_PLACEPOINT = [[40], [40, 0], [3, 5, 10, 20, 30, 50]];

    // Of the decision in progress: facilities that the guest may choose, how many there are by role, and what speaks for each role.
    static readonly Vector<Tenant> nextTenantList = new();
    static readonly int[] movablePlaceNum = new int[TenantData.ROLE_MAX];
    static readonly int[] goPlaceInfoList = new int[TenantData.ROLE_MAX];
    static readonly Vector<Mapchip> work_mapchipList = new();

    /// <summary>Queues a walk. Golfers who are there already go on at once.</summary>
    /// <param name="goType">See the GOTYPE_ constants.</param>
    public void Add_commandGoTenant(int goType)
    {
        if (goType == GOTYPE_GOLF_STARTPOS && Get_course() == null)
            return;
        var isThere = goType switch
        {
            GOTYPE_GOLF_BALLPOS => ball_ != null && GetAddressDis(address_, ball_.address_) == 0,
            GOTYPE_GOLF_STARTPOS => Get_course().StartAddress == (address_[0], address_[1]),
            _ => false,
        };
        if (isThere)
            Ask_golfProc(Arrived);
        else
            Add_command([SCR_GOTENANT, goType]);
    }

    /// <returns>False: no way was found, and the guest still thinks about it.</returns>
    bool Proc_commandGoTenant(int goType)
    {
        On_gameFlag(GAMEFLAG_ANIME);
        if (FindWay(goType))
        {
            if (Is_objTypeGuest())
                SpeakOfDeparture();
            Change_state(STATE_GOTENANT);
            paramI_[PARAMI_GOTYPE] = goType;
            // The command before this one may have led the guest there.
            if (routeData_.IsEmpty())
                EndWay();
            return true;
        }
        if (goType == GOTYPE_GOLF_BALLPOS)
        {
            Proc_modifyPos_mapOut();
            return true;
        }
        if (Is_playingGolf())
        {
            Ask_golfProc(NoWay);
            return false;
        }
        if (Check_gameFlag2(GAMEFLAG2_CHECK_GOTENANT))
            return GiveUpWay();
        On_gameFlag2(GAMEFLAG2_CHECK_GOTENANT);
        Proc_modifyPos(false);
        return false;
    }

    bool FindWay(int goType)
    {
        if (Is_objTypeVehicle())
            return FindLane(goType);
        return goType switch
        {
            GOTYPE_GOLF_BALLPOS => ball_ != null && Set_goBallPos(Get_course(), goType, apdat_.map_.Get_mapchip(ball_.address_[0], ball_.address_[1])),
            GOTYPE_GOLF_STARTPOS => Get_course() is { StartAddress: var tee } course && Set_goBallPos(course, goType, apdat_.map_.Get_mapchip(tee.X, tee.Y)),
            GOTYPE_GOLF_TO_AUTODOOR => Set_goMapchipAry(apdat_.map_.Get_mapchipAutoDoorAry()),
            _ => Set_goTenant(goType),
        };
    }

    /// <summary>Guests tell that they are off to the holes, or back from them.</summary>
    void SpeakOfDeparture()
    {
        var isGolfHere = Map.Is_inGolfCourse(address_[0], address_[1]);
        if (isGolfHere == Map.Is_inGolfCourse(useTenant_[USET_AX], useTenant_[USET_AY]))
            return;
        if (isGolfHere)
            Regist_charaFukidashi(CF_ID_TOWN_RETURN, 0);
        else if (usePlaceNum_[USE_TENANT] > 0)
            Regist_charaFukidashi(CF_ID_TOWN_GOOUT, 0);
    }

    /// <summary>Buses drive straight along their road. Its end is all that they need to know.</summary>
    bool FindLane(int goType)
    {
        Clear_routeData();
        routeData_.Add(apdat_.map_.busAddress_[goType == GOTYPE_VEHICLEPLACE ? 1 : 2]);
        return true;
    }

    /// <summary>Not for the first time there is no way. Home, then; and if there is none either, that takes patience.</summary>
    bool GiveUpWay()
    {
        Proc_modifyPos_clubHouseCorner();
        if (BitUtil.Check(flag_, FLG_GOHOME_NOTRETURN))
        {
            Regist_charaFukidashi(CF_ID_NOTRETURN, 0);
            if (!Map.Is_inClubHouse(address_[0], address_[1]) && !Is_moveable4Direct())
            {
                Proc_modifyPos(false);
                Add_commandGoHome();
                return true;
            }
        }
        if (BitUtil.Check(flag_, FLG_GOHOME))
        {
            flag_ = flag_ & ~FLG_MOVESTOP | FLG_GOHOME_NOTRETURN;
            Off_gameFlag(GAMEFLAG_ANIME);
        }
        GoHome("no way to where he wants to go");
        return false;
    }

    /// <summary>Plans a walk to a facility of the guest's choice, or to an exit.</summary>
    public bool Set_goTenant(int goType)
    {
        if (Tile is not { } start)
        {
            Set_moveToInMap();
            return false;
        }
        var search = RouteSearch.GetInstance();
        var begin = MyConfig.DEBUG_CHECK_ROUTESEACH_LOG ? JSystem.CurrentTimeMillis() : 0;
        var tiles = search.RouteSearchMain(this, start, goType, RouteSearch.COST_NONE);
        if (MyConfig.DEBUG_CHECK_ROUTESEACH_LOG)
            LogSearchTime(goType, JSystem.CurrentTimeMillis() - begin);
        // The way home leads past closed shops too.
        if (tiles.IsEmpty() && goType == GOTYPE_FREE || Decide_nextMapchip(tiles, goType) is not { } goal)
            return false;
        if (!search.Set_routeData(this, start, goal))
        {
            Clear_routeData();
            LogOut_charaInfo();
            return false;
        }
        Set_charaUseTenant(goal);
        if (routeData_.FirstElement() is { } first)
            TurnTo(first);
        return true;
    }

    void TurnTo(int[] tile)
    {
        var (dx, dy) = (tile[0] - address_[0], tile[1] - address_[1]);
        if (dx != 0)
            Change_direct(dx > 0 ? 1 : 3);
        else if (dy != 0)
            Change_direct(dy > 0 ? 0 : 2);
    }

    /// <summary>Plans a walk to the nearer of the two tiles of a door.</summary>
    public bool Set_goMapchipAry(Mapchip[] goals)
    {
        if (goals is not [{ } left, { } right, ..] || Tile is not { } start)
            return false;
        var goal = IsWayKnown(left) ? left : IsWayKnown(right) ? right : null;
        var search = RouteSearch.GetInstance();
        if (goal != null)
        {
            Clear_routeData();
            apdat_.map_.Reflect_guestRouteCache(address_[0], address_[1], goal.address_[0], goal.address_[1]);
        }
        else
        {
            search.RouteSearchMain_goalAry(this, start, goals);
            goal = left.cost_ < right.cost_ ? left : right;
            apdat_.map_.Create_guestRouteCache(address_[0], address_[1], goal.address_[0], goal.address_[1]);
        }
        if (!search.Set_routeData(this, start, goal))
        {
            Clear_routeData();
            return false;
        }
        Set_charaUseTenant(goal);
        return true;
    }

    bool IsWayKnown(Mapchip goal) => apdat_.map_.Is_guestRouteCache(address_[0], address_[1], goal.address_[0], goal.address_[1]);

    /// <param name="nextMapchipList">Tiles that the guest can reach, the nearest first.</param>
    /// <returns>Null: nothing suits it.</returns>
    public Mapchip Decide_nextMapchip(Vector<Mapchip> nextMapchipList, int goType)
    {
        CollectTenants(nextMapchipList);
        return goType switch
        {
            GOTYPE_FREE => Get_groupMemberNum() == 1 && FindTalkPartner() is { } place ? place : Get_goMapchip_free(nextMapchipList),
            GOTYPE_GOHOME => ChooseExit(),
            _ => null,
        };
    }

    void CollectTenants(Vector<Mapchip> tiles)
    {
        nextTenantList.RemoveAllElements();
        Array.Clear(movablePlaceNum);
        var wantsTable = Is_haveItem() && udat_.Check_gameFlag(UserData.GAMEFLAG_EXIST_TABLE);
        foreach (var tile in tiles)
        {
            if (tile.tenant_ is not { } tenant || !Suits(tile, tenant, wantsTable))
                continue;
            nextTenantList.Add(tenant);
            movablePlaceNum[tenant.Get_tenantData().role_]++;
        }
    }

    bool Suits(Mapchip tile, Tenant tenant, bool wantsTable)
    {
        var kind = tenant.Get_tenantData();
        if (tenant.state_ != Tenant.STATE_NORMAL || kind.IsSpProc(TenantData.SPPROCTYPE_NOTUSE) || GetAddressDis(tile.address_, address_) == 0)
            return false;
        // Its tiles follow each other in no set order.
        if (kind.mapchipPattern_ != TenantData.MAPCHIPPATTERN_1_1 && nextTenantList.Contains(tenant))
            return false;
        if (MyConfig.DEBUG_CHECK_TALKAREA && !kind.Is_data_waitingPlace())
            return false;
        if (wantsTable)
            return kind.role_ == TenantData.ROLE_TABLEEAT && Get_groupMemberNum() <= (kind.mapchipPattern_ == TenantData.MAPCHIPPATTERN_1_2 ? 2 : 4);
        if (kind.role_ == TenantData.ROLE_TABLEEAT || tenant.Is_stock0())
            return false;
        return !kind.Is_data_waitingPlace()
            || Get_groupMemberNum() == 1 && tenant.Get_waitPlace_selectType() != Tenant.WAITINGPLACE_SELECTTYPE_NOTSELECT;
    }

    /// <summary>A lone guest joins another who waits for company.</summary>
    static Mapchip FindTalkPartner()
    {
        foreach (var tenant in nextTenantList)
        {
            if (!tenant.Get_tenantData().Is_data_waitingPlace() || tenant.Get_waitPlace_selectType() != Tenant.WAITINGPLACE_SELECTTYPE_FORCE)
                continue;
            work_mapchipList.RemoveAllElements();
            foreach (var tile in tenant.mapchips_)
            {
                if (tile.cost_ != RouteSearch.COST_NONE)
                    work_mapchipList.Add(tile);
            }
            if (!work_mapchipList.IsEmpty())
                return work_mapchipList.Get(GameUtil.Random(work_mapchipList.Size()));
        }
        return null;
    }

    /// <summary>Chooses a kind of place, then one of its kind.</summary>
    public Mapchip Get_goMapchip_free(Vector<Mapchip> nextMapchipList)
    {
        var points = goPlaceInfoList;
        Array.Clear(points);
        var kinds = 0;
        for (var role = TenantData.ROLE_TENANT; role <= TenantData.ROLE_TABLEEAT; role++)
        {
            if (movablePlaceNum[role] == 0)
                continue;
            points[role] = Get_goRatePoint(USE_TENANT);
            kinds++;
        }
        if (usePlaceNum_[USE_TENANT] > 0 || usePlaceNum_[USE_GOLF] > 0)
            points[TenantData.ROLE_RETURN] = USE_PLACEPOINT[USE_RETURN][kinds] + 30 * Get_useTenantCommonNum();
        if (udat_.Check_gameFlag(UserData.GAMEFLAG_NOT_GATEROUTE))
            return points[TenantData.ROLE_RETURN] > 0 ? ChooseExit() : null;
        // 0 means that there is nothing to choose from: no facility has this role.
        return GameUtil.GetAryRateIndex2(points) is not 0 and var choice ? Get_goMapchip(choice, nextMapchipList) : null;
    }

    /// <param name="role">Of the facility; an exit has one too.</param>
    public Mapchip Get_goMapchip(int role, Vector<Mapchip> mapchipList)
    {
        if (role == TenantData.ROLE_RETURN)
            return ChooseExit();
        var tenant = movablePlaceNum[role] == 0 ? null : FindRequested() ?? ChooseTenant(role);
        if (tenant == null)
            return null;
        foreach (var tile in mapchipList)
        {
            if (tile.tenant_ == tenant)
                return tile;
        }
        return null;
    }

    Tenant FindRequested()
    {
        if (Get_characterData().Get_guestRequestTenantData() is not { } wanted)
            return null;
        foreach (var tenant in nextTenantList)
        {
            if (tenant.tenantDataId_ == wanted.id_)
                return tenant;
        }
        return null;
    }

    Tenant ChooseTenant(int role)
    {
        var sum = 0;
        foreach (var tenant in nextTenantList)
        {
            tenant.work_value_ = tenant.Get_tenantData().role_ == role ? Get_selectTenantValue(tenant) : 0;
            sum += tenant.work_value_;
        }
        if (sum == 0)
            return null;
        var rest = GameUtil.Random(sum);
        foreach (var tenant in nextTenantList)
        {
            if (rest < tenant.work_value_)
                return tenant;
            rest -= tenant.work_value_;
        }
        return null;
    }

    /// <summary>Guests try something new.</summary>
    public int Get_selectTenantValue(Tenant tenant) => goTenantList_.Contains(tenant) ? 0 : Unvisited;

    /// <summary>Whoever stands at one of the two ends of the road leaves by the other.</summary>
    Mapchip ChooseExit()
    {
        var exits = apdat_.map_.appearPoint_;
        var exit = exits.Length < 2 ? exits[GameUtil.Random(exits.Length)]
            : GetAddressDis(exits[0], address_) == 0 ? exits[1]
            : GetAddressDis(exits[1], address_) == 0 ? exits[0]
            : exits[GameUtil.Random(exits.Length)];
        return apdat_.map_.Get_mapchip(exit[0], exit[1]);
    }

    public int Get_goRatePoint(int useId) => USE_PLACEPOINT[useId][Math.Min(usePlaceNum_[useId], USE_PLACEPOINT[useId].Length - 1)];

    /// <summary>Visits to places where the guest had been before.</summary>
    public int Get_useTenantCommonNum()
    {
        foreach (var tenant in goTenantList_)
            tenant.work_value_ = 0;
        var repeats = 0;
        foreach (var tenant in goTenantList_)
        {
            repeats += tenant.work_value_;
            tenant.work_value_ = 1;
        }
        return repeats;
    }

    public void Add_goTenantList(Tenant tenant)
    {
        goTenantList_.Add(tenant);
        var visits = 0;
        foreach (var other in goTenantList_)
            visits += other.tenantDataId_ == tenant.tenantDataId_ ? 1 : 0;
        paramI_[PARAMI_GOTENANT_PONIT] += WORK_GOTENANT_ADDPOINT[Math.Min(visits, WORK_GOTENANT_ADDPOINT.Length - 1)];
    }

    /// <summary>The goal of the walk. At a waiting place the guest takes a seat from now on.</summary>
    public void Set_charaUseTenant(Mapchip goal)
    {
        var tenant = goal.tenant_;
        (useTenant_[USET_AX], useTenant_[USET_AY]) = (goal.address_[0], goal.address_[1]);
        (useTenant_[USET_TDATAID], useTenant_[USET_TUID]) = (tenant?.tenantDataId_ ?? -1, tenant?.Get_objId() ?? -1);
        if (tenant?.Get_tenantData().Is_data_waitingPlace() == true)
            tenant.Regist_waitPlace(this);
    }

    /// <summary>The facility that the guest had in mind still stands there, or it had none in mind.</summary>
    public bool Is_purposeTenant(int x, int y) => useTenant_[USET_TDATAID] == -1
        || useTenant_[USET_AX] == x && useTenant_[USET_AY] == y && apdat_.map_.Get_mapchip(x, y)?.tenant_ is { } tenant
            && tenant.tenantDataId_ == useTenant_[USET_TDATAID] && tenant.Get_objId() == useTenant_[USET_TUID];

    /// <summary>The chosen facility, once the guest stands on it.</summary>
    public Tenant Get_usingTenant() => Is_purposeTenant(address_[0], address_[1]) ? Tile?.tenant_ : null;

    public ItemData Get_haveItemData() => Is_haveItem() ? apdat_.itemData_[Get_haveItemDataId()] : null;
    public int Get_groupMemberNum() => group_?.Get_memberNum() ?? 1;
}
