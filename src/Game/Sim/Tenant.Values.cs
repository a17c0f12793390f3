namespace game;

// Level, stock, earnings, and what the facility is worth to guests.
partial class Tenant
{
    /// <summary>Quality and stock up to this become marks up to 1000.</summary>
    const int FullValue = 200;

    public int Get_lv() => paramI_[PARAMI_LV];
    public void Set_lv(int lv) => paramI_[PARAMI_LV] = lv;
    public void Add_lv() => Set_lv(Math.Min(Get_lv() + 1, Get_tenantData().xlsMaxLv_));
    public bool Is_lvUpOk() => Check_gameFlag(GAMEFLAG_IS_LVUP);
    public int Get_lvUpBonusValue() => Get_tenantData().lvUpBonus_;

    /// <summary>Guests to serve from this level to the next.</summary>
    public int GetNextLvUpNum()
    {
        var kind = Get_tenantData();
        return GameUtil.RateConvert(Get_lv(), TENANTLV_MIN, kind.xlsMaxLv_, kind.lvUpNum_[0], kind.lvUpNum_[1], true);
    }

    /// <summary>Guests were served.</summary>
    public void AddTenantUserNum(int num)
    {
        var kind = Get_tenantData();
        if (!kind.Is_lvUpAble())
            return;
        paramI_[PARAMI_TENANTUSERNUM] += num;
        if (kind.lvUpNum_[1] >= 1 && Get_lv() < kind.xlsMaxLv_ && paramI_[PARAMI_TENANTUSERNUM] >= GetNextLvUpNum())
            On_gameFlag(GAMEFLAG_IS_LVUP);
    }

    public int Get_stock() => paramI_[PARAMI_STOCK];
    public void Set_stock(int num) => paramI_[PARAMI_STOCK] = num;
    public int Get_stockMax() => Get_param(TENANTPARAM_STOCK, true);

    /// <summary>It sells goods, and has none left.</summary>
    public bool Is_stock0() => Get_tenantData().Check(TenantData.FLAG_TENANT_GOODS) && Get_stock() == 0;

    public void Add_stock(int add)
    {
        Set_stock(GameUtil.Clamp(Get_stock() + add, 0, Get_stockMax()));
        if (Is_stock0())
            apdat_.ExecOnce(AppData.EVENT_INIT_TENANT_STOCK0, Get_tenantData().Get_name(false));
    }

    public int Get_record() => paramI_[PARAMI_RECORD];
    public void Add_record(int value) => paramI_[PARAMI_RECORD] += value;
    public void Reset_record() => paramI_[PARAMI_RECORD] = 0;

    /// <param name="includeBonus">With what the player and the neighbours have added.</param>
    public int Get_param(int tenantParamId, bool includeBonus)
    {
        var value = Get_tenantData().Get_param(tenantParamId, Get_lv());
        return includeBonus ? value + bonusI_[BONUSI_INDEX_LVUP][tenantParamId] + bonusValue_[tenantParamId] : value;
    }

    /// <summary>Quality and stock as marks up to 1000; money as it is.</summary>
    public int Get_evaParam(int tenantParamId)
    {
        var value = Get_param(tenantParamId, true);
        return tenantParamId is TENANTPARAM_QUALITY or TENANTPARAM_STOCK ? GameUtil.RateConvert(value, 0, FullValue, 0, 1000, true) : value;
    }
}
