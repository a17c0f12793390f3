namespace game;

/// <summary>A facility on the map.</summary>
public partial class Tenant
{
    /// <summary>No way leads here from where guests come in.</summary>
    public const int FLG_NOT_GOTHROUGH = 1;

    public const int PARAMI_GAMEFLAG = 0;
    public const int PARAMI_ROTATE = 27;
    public const int PARAMI_STOCK = 28;
    public const int PARAMI_LV = 30;
    public const int PARAMI_OBJID = 36;

    /// <summary>Sign boards: the hole that they stand for.</summary>
    public const int PARAMI_COURSEGUIDE_OBJID = 37;
    public const int PARAMI_MAX = 38;

    /// <summary>Sign boards: the hole lies partly on another one.</summary>
    public const int GAMEFLAG_OVERLAP = 1;

    const int LowestLevel = 1;

    static AppData apdat_ => AppData.GetInstance();
    static UserData udat_ => UserData.GetInstance();

    /// <summary>Number among the facilities of its kind.</summary>
    public int tenantUId_;
    public int stateCnt_, build_townPopular, flag_, buildTime_;
    public int[] baseAddress_ = new int[2];

    /// <summary>What its neighbours add to price, quality, stock and upkeep.</summary>
    public int[] bonusValue_ = new int[4];
    public int[] paramI_ = new int[PARAMI_MAX];

    /// <summary>Its tiles, in the order of its pattern.</summary>
    public Mapchip[] mapchips_ = [];

    public Tenant() => paramI_[PARAMI_LV] = LowestLevel;

    public void Init_param(int tenantDataId, int[] baseAddress)
    {
        (tenantDataId_, state_) = (tenantDataId, STATE_NORMAL);
        baseAddress.CopyTo(baseAddress_, 0);
        paramI_[PARAMI_OBJID] = Get_tenantObjId();
        tenantUId_ = Get_tenantData_commonUniqueId(tenantDataId);
    }

    public int Get_objId() => paramI_[PARAMI_OBJID];
    public int Get_rotate() => paramI_[PARAMI_ROTATE];
    public void Set_rotate(int rotate) => paramI_[PARAMI_ROTATE] = rotate;
    public bool Check_gameFlag(int flag) => BitUtil.Check(paramI_[PARAMI_GAMEFLAG], flag);
    public void On_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] |= flag;
    public void Off_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] &= ~flag;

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
        if (objId < 0)
            return null;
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
        for (var number = 0; ; number++)
        {
            if (!IsNumberUsed(tenantDataId, number))
                return number;
        }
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

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }
}
