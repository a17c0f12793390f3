namespace game;

/// <summary>A facility on the map: a shop, a table, a sign board, everything that is more than a picture on its tile.</summary>
public partial class Tenant
{
    static AppData apdat_ => AppData.GetInstance();
    static UserData udat_ => UserData.GetInstance();

    /// <summary>Number among the facilities of its kind, from 0.</summary>
    public int tenantUId_;

    /// <summary>Row of its kind.</summary>
    public int tenantDataId_;
    public int state_, stateCnt_;

    /// <summary>Town popularity that it brought; 0 until it opens.</summary>
    public int build_townPopular;
    public int flag_;

    /// <summary>Guests inside. The first is served, and its party with it.</summary>
    public Vector<Character2> tenantUserList_ = new();

    /// <summary>Guests before the door.</summary>
    public Vector<Character2> orderPlayerList_ = new();

    /// <summary>Balloons that wait, each with its kind and its counter. The first one shows.</summary>
    public Vector<int[]> tenantFukidashi = new();

    /// <summary>Where it was placed. Not always its first tile.</summary>
    public int[] baseAddress_;

    /// <summary>What its neighbours add to price, quality, stock and upkeep, and what they added before the last change.</summary>
    public int[] bonusValue_, old_bonusValue_;

    /// <summary>Two numbers for each month. Nothing fills them; the save has a place for them.</summary>
    public int[][] records_;

    /// <summary>Who adds to it: kind, and number among its kind.</summary>
    public Vector<int[]> tenantBonusList_ = new();

    /// <summary>Ticks until it opens.</summary>
    public int buildTime_;
    public int[] strenBonusData;
    public int[] paramI_;

    /// <summary>Its tiles, in the order of its pattern.</summary>
    public Mapchip[] mapchips_;

    /// <summary>By row and parameter.</summary>
    public int[][] bonusI_;

    /// <summary>A number that the list of facilities sorts by, and one that it shows.</summary>
    public int value1_, tenantNum_;

    /// <summary>Counted already for the neighbour at work.</summary>
    public bool flg_bonus_;

    /// <summary>How much a guest likes it, while it decides where to go.</summary>
    public int work_value_;

    public Tenant() => Init();

    public void Init()
    {
        stateCnt_ = build_townPopular = tenantDataId_ = state_ = flag_ = buildTime_ = 0;
        tenantUserList_.RemoveAllElements();
        orderPlayerList_.RemoveAllElements();
        tenantFukidashi.RemoveAllElements();
        tenantBonusList_.RemoveAllElements();
        baseAddress_ = new int[2];
        bonusValue_ = new int[TENANTPARAM_MAX];
        old_bonusValue_ = new int[TENANTPARAM_MAX];
        records_ = [.. Enumerable.Range(0, Months).Select(_ => new int[2])];
        strenBonusData = new int[TSTRENBONUS_MAX];
        paramI_ = new int[PARAMI_MAX];
        mapchips_ = [];
        bonusI_ = [new int[TENANTPARAM_MAX], new int[TENANTPARAM_MAX]];
        Set_lv(TENANTLV_MIN);
    }

    public void Init_param(int tenantDataId, int[] baseAddress)
    {
        tenantDataId_ = tenantDataId;
        baseAddress.CopyTo(baseAddress_, 0);
        Set_objId(Get_tenantObjId());
        tenantUId_ = Get_tenantData_commonUniqueId(tenantDataId);
        ChangeState(STATE_NORMAL);
        tenantUserList_.RemoveAllElements();
        tenantFukidashi.RemoveAllElements();
        Init_waitPlace();
    }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }

    public TenantData Get_tenantData() => apdat_.tenantData_[tenantDataId_];
    public bool Is_dungeon() => Get_tenantData().type_ == TenantData.TYPE_DUNGEON;
    public string GetDungeonName() => Get_tenantData().name_;

    /// <summary>One above the highest in use.</summary>
    public static int Get_tenantObjId()
    {
        var highest = -1;
        foreach (var tenant in udat_.tenantList_)
            highest = Math.Max(highest, tenant.Get_objId());
        return highest + 1;
    }

    /// <summary>Null when no facility has the number.</summary>
    public static Tenant Get_tenant_fromObjId(int objId)
    {
        foreach (var tenant in udat_.tenantList_)
        {
            if (tenant.Get_objId() == objId)
                return tenant;
        }
        return null;
    }

    /// <summary>The lowest number that no facility of the kind has.</summary>
    public static int Get_tenantData_commonUniqueId(int tenantDataId)
    {
        var number = 0;
        while (IsNumberUsed(tenantDataId, number))
            number++;
        return number;
    }

    static bool IsNumberUsed(int tenantDataId, int number)
    {
        foreach (var tenant in udat_.tenantList_)
        {
            if (tenant.tenantDataId_ == tenantDataId && tenant.tenantUId_ == number)
                return true;
        }
        return false;
    }

    public void ChangeState(int nextState)
    {
        (state_, stateCnt_) = (nextState, 0);
        if (nextState == STATE_BUILD)
            buildTime_ = Get_tenantData().buildTime_;
    }

    /// <summary>A tick of the world.</summary>
    public void Update()
    {
        stateCnt_++;
        Update_fukidashi();
        if (state_ == STATE_BUILD)
            Update_build();
        else if (Get_tenantData().Is_data_waitingPlace())
            Update_waitPlace();
        else
            Update_state_normal();
    }

    public void Update_build()
    {
        if (stateCnt_ >= buildTime_)
            Open();
    }

    void Open()
    {
        var kind = Get_tenantData();
        if (kind.type_ != TenantData.TYPE_RESIDENT)
            Regist_fukidashi(TF_TYPE_OPEN, 0);
        ChangeState(STATE_NORMAL);
        TenantData.Set_buildTownPopular(this, kind);
        if (kind.type_ != TenantData.TYPE_MAPOBJ)
            udat_.paramI_[UserData.PARAMI_ACTBUILD_NUM]++;
        udat_.Cal_townAttributeAll();
        if (kind.Check(TenantData.FLAG_TENANT_HAVEFOOD))
            apdat_.ExecOnce(AppData.EVENT_INIT_BUILD_EATTENANT, kind.Get_name(true));
        apdat_.frmGame_.Set_allDraw(2);
    }
}
