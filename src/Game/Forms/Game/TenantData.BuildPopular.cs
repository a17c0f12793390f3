namespace data;

// New facilities make the town popular: each further one of a kind only half as much as the last, until the month is over.
partial class TenantData
{
    const int PopularOfMapObject = 15;
    const int PopularOfFacility = 20;

    // Whence popularity comes and goes.
    const int PopularFromBuild = 1;
    const int PopularFromDestruct = 2;

    /// <summary>Every kind is worth its full popularity again.</summary>
    public static void UpdateTownPopular()
    {
        foreach (var row in apdat_.tenantData_)
            row.paramI_[PARAMI_BUILD_TOWNPOPULAR] = row.type_ == TYPE_MAPOBJ ? PopularOfMapObject : PopularOfFacility;
    }

    /// <summary>A facility opens. It brings popularity only once.</summary>
    public static void Set_buildTownPopular(Tenant tenant, TenantData tenantData)
    {
        if (tenant.build_townPopular != 0)
            return;
        tenant.build_townPopular = tenantData.paramI_[PARAMI_BUILD_TOWNPOPULAR];
        udat_.Add_popular_regist(tenant.build_townPopular, true, PopularFromBuild);
        tenantData.paramI_[PARAMI_BUILD_TOWNPOPULAR] = Math.Max(tenant.build_townPopular / 2, 1);
    }

    /// <summary>To be called before a facility is removed. Null does nothing.</summary>
    public static void Set_destructTownPopular(Tenant tenant)
    {
        if (tenant != null && tenant.Get_tenantData().type_ != TYPE_RESIDENT)
            udat_.Add_popular_regist(-tenant.build_townPopular, true, PopularFromDestruct);
    }
}
