namespace data;

// Which kinds the player knows and owns.
partial class TenantData
{
    public const int STATE_UNFINDED = 0;
    public const int STATE_NOTHAVE = 1;
    public const int STATE_HAVE = 2;

    public const int PARAMI_GAMEFLAG = 0;
    public const int PARAMI_HAVENUM = 1;

    /// <summary>Town popularity that the next one brings.</summary>
    public const int PARAMI_BUILD_TOWNPOPULAR = 2;
    public const int PARAMI_MAX = 3;

    public const int GAMEFLAG_IS_RESIDENT = 1;

    /// <summary>The player has seen it in the shop.</summary>
    public const int GAMEFLAG_IS_SHOPSEE = 2;

    /// <summary>One stands on the map.</summary>
    public const int GAMEFLAG_IS_BUILDNOW = 4;

    const int HaveMax = 99;

    /// <summary>Items that can be remembered: a bit each.</summary>
    const int CombinationWords = 10;

    public int[] paramI_, itemCombiFlagAry_;

    // Always zeros. The save has a place for them.
    public int[] tenantParam_, tenantParamTUseUp_;

    /// <summary>A finished one stands on the map. Renewed with every tick of the world.</summary>
    public bool work_isExist_;

    /// <summary>A number that the screen at work keeps here.</summary>
    public int work_tenantNum_;
    public Vector<int[]> checkDataList = new();

    public void Init()
    {
        paramI_ = new int[PARAMI_MAX];
        tenantParam_ = new int[TENANTPARAM_MAX];
        tenantParamTUseUp_ = new int[TENANTPARAM_MAX];
        itemCombiFlagAry_ = new int[CombinationWords];
    }

    public void NewGame()
    {
        Init();
        state_ = STATE_UNFINDED;
        if (Check(FLAG_INIT))
        {
            Add_haveNum(1);
            new_ = false;
            On_gameFlag(GAMEFLAG_IS_SHOPSEE);
        }
        if (Check(FLAG_INIT_NEW))
            new_ = true;
    }

    public override void Serialize(OutputStream os)
    {
        StreamUtil.WriteShort(os, (short)state_);
        StreamUtil.WriteInt(os, stateCnt_);
        StreamUtil.WriteBoolean(os, new_);
        SaveStream.WriteInts16(os, paramI_);
        SaveStream.WriteInts16(os, tenantParam_);
        SaveStream.WriteShorts16(os, tenantParamTUseUp_);
        SaveStream.WriteInts16(os, itemCombiFlagAry_);
    }

    public override void Deserialize(InputStream stream)
    {
        state_ = StreamUtil.ReadShort(stream);
        stateCnt_ = StreamUtil.ReadInt(stream);
        new_ = StreamUtil.ReadBoolean(stream);
        paramI_ = SaveStream.ReadInts16(stream, PARAMI_MAX);
        tenantParam_ = SaveStream.ReadInts16(stream);
        tenantParamTUseUp_ = SaveStream.ReadShorts16(stream);
        itemCombiFlagAry_ = SaveStream.ReadInts16(stream);
    }

    public void ChangeState(int state)
    {
        if (state_ == STATE_UNFINDED)
            new_ = true;
        (state_, stateCnt_) = (state, 0);
    }

    public int Get_haveNum() => paramI_[PARAMI_HAVENUM];
    public void Set_haveNum(int value) => paramI_[PARAMI_HAVENUM] = value;

    /// <summary>The first one makes the kind known.</summary>
    public void Add_haveNum(int add)
    {
        if (add > 0 && state_ == STATE_UNFINDED)
            ChangeState(STATE_HAVE);
        Set_haveNum(GameUtil.Clamp(Get_haveNum() + add, 0, HaveMax));
    }

    /// <summary>How many go along into the next game: those that are owned, and numbered pieces that stand on the map.</summary>
    public int Get_continueData_haveNum()
    {
        var count = Get_haveNum();
        if (!IsSpProc(SPPROCTYPE_NUMTENANT))
            return count;
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
            {
                if (tile.Get_mapchipData(-1) is { } piece && piece.tenantDataId_ == id_ && piece.id_ == mapchipDataId_[0])
                    count++;
            }
        }
        return count;
    }

    public bool Check_gameFlag(int flag) => BitUtil.Check(paramI_[PARAMI_GAMEFLAG], flag);
    public void On_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.On(paramI_[PARAMI_GAMEFLAG], flag);
    public void Off_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.Off(paramI_[PARAMI_GAMEFLAG], flag);

    /// <summary>Remembers that the item was put into a facility of this kind.</summary>
    public void On_combiInfo(ItemData itemData) => itemCombiFlagAry_[itemData.id_ / 32] |= 1 << itemData.id_ % 32;
    public bool Check_combiInfo(ItemData itemData) => BitUtil.Check(itemCombiFlagAry_[itemData.id_ / 32], 1 << itemData.id_ % 32);

    public bool IsNew() => new_;

    /// <summary>The mark as it shows. Numbered pieces lose it with the last one.</summary>
    public bool Is_new() => new_ && !Check(FLAG_DEBUGMODE_NOTOPEN) && !(IsSpProc(SPPROCTYPE_NUMTENANT) && Get_haveNum() == 0);

    public static bool Is_existNew() => Array.Exists(apdat_.tenantData_, row => row.state_ != STATE_UNFINDED && row.Is_new());

    public static void Remove_newMark()
    {
        foreach (var row in apdat_.tenantData_)
            row.new_ = false;
    }

    public static void Proc_updateExistInfo()
    {
        foreach (var row in apdat_.tenantData_)
            row.work_isExist_ = false;
        foreach (var tenant in udat_.tenantList_)
        {
            if (tenant.state_ != Tenant.STATE_BUILD)
                tenant.Get_tenantData().work_isExist_ = true;
        }
    }

    public static int Get_myHomeHaveNumAll() => apdat_.tenantData_.Where(row => row.Is_myHomeData()).Sum(row => row.Get_haveNum());

    /// <param name="exclude_tenantData">A kind that does not count, or null.</param>
    public static int Get_myHomeHaveRootNum(TenantData exclude_tenantData) =>
        apdat_.tenantData_.Count(row => row.Is_myHomeData() && row.Get_haveNum() != 0 && row.id_ != exclude_tenantData?.id_);

    public void Add_checkDataList(int type, int[] ary) => checkDataList.Add([type, .. ary ?? []]);
    public void Reset_checkDataList() => checkDataList.RemoveAllElements();
}
