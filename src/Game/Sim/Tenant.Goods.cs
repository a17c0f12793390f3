namespace game;

// How much a party buys.
partial class Tenant
{
    /// <summary>The better the goods, the more each member takes; but never more than there is.</summary>
    public int Get_buyGoodsNum(Character2 chara)
    {
        if (chara?.Get_group() is not { } party)
            return 1;
        if (!Get_tenantData().Check(TenantData.FLAG_TENANT_GOODS))
            return party.Get_memberNum();
        var (quality, sum) = (GameUtil.RateConvert(Get_param(TENANTPARAM_QUALITY, true), 0, 50, 0, 1000, true), 0);
        foreach (var member in party.memberList_)
        {
            var most = Get_eva_buyGoodsNum(quality, member.Is_aura());
            var least = Get_eva_buyGoodsNum(quality / 2, member.Is_aura());
            // One who takes a single thing takes it for all.
            if (most == 1 && least == 1)
                return 1;
            if (most == least)
                least = Math.Max(most - 3, 1);
            sum += Math.Min(most, least) + GameUtil.Random(Math.Abs(most - least) + 1);
        }
        return Math.Min(sum, Get_stock());
    }

    /// <param name="eva">Up to 1000.</param>
    static int Get_eva_buyGoodsNum(int eva, bool isAura)
    {
        var count = Math.Max(Graph.Easing(1, 7, 1000, eva, 50) + GameUtil.Random(3) - 1, 1);
        return isAura ? (int)(count * GameUtil.RateConvert(count, 1f, 7, 3, 2, true)) : count;
    }
}
