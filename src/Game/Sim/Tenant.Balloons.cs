/*
 * Queues the balloons of a facility and numbers the sign boards of competition holes. Each entry
 * in tenantFukidashi is a pair of kind and ticks shown; only the first one ages, and
 * Update_fukidashi drops it when its time in TF_END_TIME is up, which lets the next begin.
 */
namespace game;

// What a facility has to tell, in balloons that follow each other.
partial class Tenant
{
    /// <summary>
    /// The kinds index TF_END_TIME, and drawing subtracts them to find an icon, so rises and falls
    /// must keep the same order of price, quality and charm.
    /// </summary>
    public const int TF_TYPE_OPEN = 0;
    public const int TF_TYPE_UP_PRICE = 1;
    public const int TF_TYPE_UP_QUALITY = 2;
    public const int TF_TYPE_UP_CHARM = 3;
    public const int TF_TYPE_DOWN_PRICE = 4;
    public const int TF_TYPE_DOWN_QUALITY = 5;
    public const int TF_TYPE_DOWN_CHARM = 6;
    public const int TF_TYPE_EQUIP_STOCK = 7;

    // Ticks at which each picture ends.
    public static readonly int[] EFF_TENANT_OPEN_TIME = [4, 8, 12, 16, 44];
    public static readonly int[] EFF_TENANT_TEFF_UP_TIME = [2, 4, 6, 9, 12, 15, 43];
    public static readonly int[] EFF_TENANT_TEFF_DOWN_TIME = [2, 4, 6, 9, 12, 15, 43];

    /// <summary>Ticks that each kind of balloon shows.</summary>
    public static readonly int[] TF_END_TIME =
    [
        EFF_TENANT_OPEN_TIME[^1], EFF_TENANT_TEFF_UP_TIME[^1], EFF_TENANT_TEFF_UP_TIME[^1], EFF_TENANT_TEFF_UP_TIME[^1],
        EFF_TENANT_TEFF_DOWN_TIME[^1], EFF_TENANT_TEFF_DOWN_TIME[^1], EFF_TENANT_TEFF_DOWN_TIME[^1], 60,
    ];

    /// <summary>Shows it after those that wait. A kind waits only once.</summary>
    public void Regist_fukidashi(int type) => Regist_fukidashi(type, tenantFukidashi.Size());

    /// <summary>
    /// Inserting at 0 puts the new balloon in front; the one that was showing keeps its ticks and
    /// goes on later.
    /// </summary>
    public void Regist_fukidashi(int type, int index)
    {
        foreach (var balloon in tenantFukidashi)
        {
            if (balloon[0] == type)
                return;
        }
        tenantFukidashi.InsertElementAt([type, 0], index);
    }

    public void Update_fukidashi()
    {
        if (tenantFukidashi.IsEmpty())
            return;
        var balloon = tenantFukidashi.FirstElement();
        // An opening balloon goes at its 44th update, so drawing sees ticks 0 to 43.
        if (++balloon[1] >= TF_END_TIME[balloon[0]])
            tenantFukidashi.RemoveElementAt(0);
    }

    /// <summary>Numbers the sign boards of the holes that the competition is played on.</summary>
    public static void Proc_setCompeCourseFukidadashi()
    {
        // All boards are cleared first, so holes of an earlier competition lose their numbers, and
        // outside the main stage none has one.
        foreach (var tenant in udat_.tenantList_)
        {
            if (tenant.Get_tenantData().IsSpProc(TenantData.SPPROCTYPE_SIGNBOARD))
                tenant.paramI_[PARAMI_COMPE_COURSENO] = 0;
        }
        if (!udat_.Is_compeState(UserData.COMPESTATE_02_MAIN))
            return;
        for (var i = 0; i < udat_.compeCourseList_.Size(); i++)
        {
            var course = udat_.compeCourseList_.ElementAt(i);
            foreach (var tile in course.mapchipList_)
            {
                // A tile without a facility compares null with the number and fails, so the next
                // line has a tenant_ to write to.
                if (tile.Get_mapchipData(-1).IsSpProc(MapchipData.SPPROCTYPE_GOLF_COURSE_SIGNBOARD)
                    && tile.tenant_?.paramI_[PARAMI_COURSEGUIDE_OBJID] == course.Get_objId())
                    tile.tenant_.paramI_[PARAMI_COMPE_COURSENO] = i + 1;
            }
        }
    }
}
