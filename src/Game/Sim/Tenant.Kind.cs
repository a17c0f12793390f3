/*
 * Looks up the facility's kind in the shared table by tenantDataId_.
 */
namespace game;

partial class Tenant
{
    public const int STATE_BUILD = 0;
    public const int STATE_NORMAL = 1;

    public int tenantDataId_, state_;

    public TenantData Get_tenantData() => AppData.GetInstance().tenantData_[tenantDataId_];
}
