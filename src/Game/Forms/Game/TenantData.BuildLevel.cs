namespace data;

partial class TenantData
{
    /// <summary>Price, quality and stock for the screens that show a better facility: before, after, and what they gain.</summary>
    public static readonly int[][] work_tenantItemParam = [new int[3], new int[3], new int[3]];

    /// <summary>Raises the level of a facility. Guests above the needed number count for the next one.</summary>
    public static void Set_tenantLvUpParam(Tenant tenant)
    {
        var (before, after, gain) = (work_tenantItemParam[0], work_tenantItemParam[1], work_tenantItemParam[2]);
        for (var i = 0; i < before.Length; i++)
            before[i] = tenant.Get_param(i, true);
        tenant.paramI_[Tenant.PARAMI_TENANTUSERNUM] -= tenant.GetNextLvUpNum();
        tenant.Add_lv();
        for (var i = 0; i < after.Length; i++)
        {
            after[i] = tenant.Get_param(i, true);
            gain[i] = after[i] - before[i];
        }
    }

    /// <summary>Reckons what items would add to a facility. It stays as it is.</summary>
    public void Set_tenantItemParam(Tenant tenant, ItemData itemData, int itemNum)
    {
        var (before, after, gain) = (work_tenantItemParam[0], work_tenantItemParam[1], work_tenantItemParam[2]);
        for (var i = 0; i < before.Length; i++)
        {
            before[i] = tenant.Get_param(i, true);
            gain[i] = Is_paramAble(i) ? itemData.tenantItemUp_[i] * itemNum : 0;
            after[i] = before[i] + gain[i];
        }
    }
}
