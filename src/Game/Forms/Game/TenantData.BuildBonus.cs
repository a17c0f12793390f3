/*
 * Counts what shops gain from the facilities near them, from zero each time and not on top of the
 * last result. Update_tenantAroundBonus first keeps the old values and clears the new ones for the
 * whole list, then lets each giver add its share through GiveBonus. Only then can ShowRisenBonus
 * compare new with old.
 */
namespace data;

// Facilities of the club house help the shops around them.
partial class TenantData
{
    public bool Is_distribute_aroundBonus() => effectAroundTenantType_.Length > 0;

    /// <summary>Counts anew what every shop gains from its neighbours.</summary>
    /// <param name="effect">Shows what has risen.</param>
    public static void Update_tenantAroundBonus(bool effect)
    {
        var tenants = udat_.tenantList_;
        foreach (var tenant in tenants)
        {
            tenant.bonusValue_.CopyTo(tenant.old_bonusValue_, 0);
            Array.Clear(tenant.bonusValue_);
            tenant.tenantBonusList_.RemoveAllElements();
        }
        foreach (var giver in tenants)
        {
            if (giver.Get_tenantData().Is_distribute_aroundBonus())
                GiveBonus(giver);
        }
        // The old values have been replaced even without the effect, so a later call compares only
        // with the count just before it.
        if (!effect)
            return;
        foreach (var tenant in tenants)
            ShowRisenBonus(tenant);
    }

    /// <summary>Once to each shop, however many of its tiles lie near.</summary>
    static void GiveBonus(Tenant giver)
    {
        // Cleared for each giver, so that a shop can gain from several givers, but once from each.
        foreach (var tenant in udat_.tenantList_)
            tenant.flg_bonus_ = false;
        var kind = giver.Get_tenantData();
        foreach (var address in apdat_.frmGame_.Get_buildAroundBonusRect(giver.baseAddress_, kind, false, giver.Get_rotate()))
        {
            if (apdat_.map_.Get_mapchip(address[0], address[1])?.tenant_ is not { flg_bonus_: false } shop || shop == giver || !IsShop(shop.Get_tenantData()))
                continue;
            shop.flg_bonus_ = true;
            // Types and values share an index: TENANTPARAM_PRICE beside a value of 3 adds 3 to the
            // price bonus.
            for (var i = 0; i < kind.effectAroundTenantType_.Length; i++)
            {
                var param = kind.effectAroundTenantType_[i];
                if (param is TENANTPARAM_PRICE or TENANTPARAM_QUALITY or TENANTPARAM_STOCK)
                    shop.bonusValue_[param] += kind.effectAroundTenantValue_[i];
            }
            shop.tenantBonusList_.Add([kind.id_, giver.tenantUId_]);
        }
    }

    static bool IsShop(TenantData kind) => kind.type_ == TYPE_TENANT && kind.role_ == ROLE_TENANT && !kind.Is_data_waitingPlace();

    static void ShowRisenBonus(Tenant tenant)
    {
        for (var param = TENANTPARAM_PRICE; param <= TENANTPARAM_STOCK; param++)
        {
            // A bonus that stayed equal or fell shows nothing. The message types must follow the
            // order of the parameters, because param is added to the first.
            if (tenant.bonusValue_[param] > tenant.old_bonusValue_[param] && tenant.Get_tenantData().Is_paramAble(param))
                tenant.Regist_fukidashi(Tenant.TF_TYPE_UP_PRICE + param);
        }
    }
}
