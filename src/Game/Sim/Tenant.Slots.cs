namespace game;

// Numbers that saves hold.
partial class Tenant
{
    /// <summary>Being built.</summary>
    public const int STATE_BUILD = 0;
    public const int STATE_NORMAL = 1;

    /// <summary>No way leads here from where guests come in.</summary>
    public const int FLG_NOT_GOTHROUGH = 1;

    public const int PARAMI_GAMEFLAG = 0;
    public const int PARAMI_WAITPLACE_STATE = 1;
    public const int PARAMI_WAITPLACE_STATECNT = 2;

    // Object numbers of the two guests who meet at a waiting place, -1 for none.
    public const int PARAMI_WAITPLACE_RESERVE_CHARAID1 = 3;
    public const int PARAMI_WAITPLACE_RESERVE_CHARAID2 = 4;

    /// <summary>A bit for each of them: has arrived.</summary>
    public const int PARAMI_WAITPLACE_TALKPREPARE_OK = 5;

    /// <summary>Step of the present visit; 0 = nobody is served.</summary>
    public const int PARAMI_TENANTUSE_STATE = 6;
    public const int PARAMI_TENANTUSE_STATECNT = 7;

    // Nothing uses these five.
    public const int PARAMI_TENANTUSE_RESULT = 8;
    public const int PARAMI_TENANTUSE_METER_VALUE = 9;
    public const int PARAMI_TENANTUSE_METER_VALUE_INIT = 10;
    public const int PARAMI_TENANTUSE_METER_ADD = 11;
    public const int PARAMI_TENANTUSE_METER_ADD_REST = 12;

    /// <summary>Presents that wait to be picked up. Nothing gives any.</summary>
    public const int PARAMI_TENANTUSE_GETBONUS_HAVENUM = 13;
    public const int PARAMI_TENANTUSE_GETBONUS_GETNUM = 14;
    public const int PARAMI_TENANTUSE_GETBONUS_CNT = 15;
    public const int PARAMI_TENANTUSE_GETPOINT_CNT = 16;

    // Nothing uses these eight.
    public const int PARAMI_TENANTUSE_GETPOINT_ADD = 17;
    public const int PARAMI_GETBONUS_EFF_STATE = 18;
    public const int PARAMI_GETBONUS_EFF_STATECNT = 19;
    public const int PARAMI_GETBONUS_EFF_START_HAVENUM = 20;
    public const int PARAMI_MAPCHIP_ROAD_DATAID = 21;
    public const int PARAMI_MAPCHIP_ROAD_FRAME = 22;
    public const int PARAMI_MAPCHIP_GROUND_DATAID = 23;
    public const int PARAMI_MAPCHIP_GROUND_FRAME = 24;

    /// <summary>What the present guest buys, and pays.</summary>
    public const int PARAMI_TENANTUSE_BUYGOODSNUM = 25;
    public const int PARAMI_TENANTUSE_INCOME = 26;

    public const int PARAMI_ROTATE = 27;
    public const int PARAMI_STOCK = 28;

    /// <summary>Earnings of the year, less the upkeep.</summary>
    public const int PARAMI_RECORD = 29;
    public const int PARAMI_LV = 30;

    /// <summary>Points for the player to spend on this facility.</summary>
    public const int PARAMI_LVUP_BONUS = 31;

    /// <summary>Guests served on the way to the next level.</summary>
    public const int PARAMI_TENANTUSERNUM = 32;

    /// <summary>What lies on the table (-1 for nothing), and how many sit around it.</summary>
    public const int PARAMI_TABLE_ITEMDATAID = 33;
    public const int PARAMI_TABLE_CHARANUM = 34;

    /// <summary>Sign boards: place of the hole in the running competition, from 1; 0 = it is none of its holes.</summary>
    public const int PARAMI_COMPE_COURSENO = 35;
    public const int PARAMI_OBJID = 36;

    /// <summary>Sign boards: the hole that they stand for.</summary>
    public const int PARAMI_COURSEGUIDE_OBJID = 37;
    public const int PARAMI_MAX = 38;

    /// <summary>Sign boards: the hole lies partly on another one.</summary>
    public const int GAMEFLAG_OVERLAP = 1;

    /// <summary>Enough guests were served: the player can raise the level.</summary>
    public const int GAMEFLAG_IS_LVUP = 2;

    // Somebody eats at this place of the table.
    public const int GAMEFLAG_TABLE_DRAW_ITEM0 = 4;
    public const int GAMEFLAG_TABLE_DRAW_ITEM1 = 8;
    public const int GAMEFLAG_TABLE_DRAW_ITEM2 = 16;
    public const int GAMEFLAG_TABLE_DRAW_ITEM3 = 32;

    public const int TENANTLV_MIN = 1;

    public const int TENANTPARAM_USEINCOME = 0;
    public const int TENANTPARAM_QUALITY = 1;
    public const int TENANTPARAM_STOCK = 2;
    public const int TENANTPARAM_UPKEEP = 3;
    public const int TENANTPARAM_MAX = 4;

    public static readonly string[] TENANTPARAM_NAME = ["価格", "品質", "在庫", "維持費"];

    // Rows of bonusI_. Only the first is used.
    public const int BONUSI_INDEX_LVUP = 0;
    public const int BONUSI_INDEX_AROUND = 1;
    public const int BONUSI_INDEX_MAX = 2;

    // Places of strenBonusData.
    public const int TSTRENBONUS_ITEM = 0;

    /// <summary>Months since it was built.</summary>
    public const int TSTRENBONUS_MONTH = 1;
    public const int TSTRENBONUS_MAX = 2;

    const int Months = 12;

    public int Get_objId() => paramI_[PARAMI_OBJID];
    public void Set_objId(int objId) => paramI_[PARAMI_OBJID] = objId;
    public int Get_rotate() => paramI_[PARAMI_ROTATE];
    public void Set_rotate(int rotate) => paramI_[PARAMI_ROTATE] = rotate;
    public bool Check_gameFlag(int flag) => BitUtil.Check(paramI_[PARAMI_GAMEFLAG], flag);
    public void On_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.On(paramI_[PARAMI_GAMEFLAG], flag);
    public void Off_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.Off(paramI_[PARAMI_GAMEFLAG], flag);
}
