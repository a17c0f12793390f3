namespace data;

// A facility moves by being built anew at its goal. What it was goes along; who was inside does not.
partial class TenantData
{
    static readonly Tenant copyMoveTenant = new();

    public static void MoveTenantFirstSelect(int[] address) => address.CopyTo(firstSelectAddress, 0);

    /// <summary>To be called before the old facility is removed.</summary>
    public static void ProcMoveTenant1(Tenant src_tenant) => CopyForMove(src_tenant, copyMoveTenant);

    public static void ProcMoveTenant2(Tenant dst_tenant)
    {
        CopyForMove(copyMoveTenant, dst_tenant);
        dst_tenant.ForgetGuests();
    }

    static void CopyForMove(Tenant from, Tenant to)
    {
        (to.tenantUId_, to.tenantDataId_) = (from.tenantUId_, from.tenantDataId_);
        (to.state_, to.stateCnt_, to.build_townPopular) = (from.state_, from.stateCnt_, from.build_townPopular);
        for (var i = 0; i < from.records_.Length; i++)
            from.records_[i].CopyTo(to.records_[i], 0);
        from.strenBonusData.CopyTo(to.strenBonusData, 0);
        from.paramI_.CopyTo(to.paramI_, 0);
        for (var i = 0; i < from.bonusI_.Length; i++)
            from.bonusI_[i].CopyTo(to.bonusI_[i], 0);
    }
}
