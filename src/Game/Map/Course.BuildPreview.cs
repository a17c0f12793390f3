namespace game;

// What a facility would change, before the player builds it.
partial class Course
{
    // Sums over the tiles at work: now, afterwards, and their difference.
    static readonly float[] WORK_BUILDEFF_ADD_1 = new float[ShownParams], WORK_BUILDEFF_ADD_2 = new float[ShownParams];

    static readonly Vector<Course> work_courseList2 = new();

    /// <summary>The panel asks in every picture, so the last answer is kept until the map changes.</summary>
    readonly float[] WORK_CACHE_BUILDEFF_ADD = new float[ShownParams];
    readonly int[] WORK_CACHE_ADDRESS_START = new int[2], WORK_CACHE_ADDRESS_END = new int[2];
    TenantData cacheTenant_;
    int cacheRotate_;

    /// <summary>Price, scenery and difficulty that the hole would gain. The next call reuses the array.</summary>
    /// <param name="address_start">Two corners of the rectangle that the facility would fill.</param>
    public float[] Get_buildAddParamAry(TenantData tenantData, int[] address_start, int[] address_end)
    {
        var gain = WORK_CACHE_BUILDEFF_ADD;
        var isSame = cacheTenant_ == tenantData && cacheRotate_ == TenantData.tenantBuildRotate
            && IsSame(WORK_CACHE_ADDRESS_START, address_start) && IsSame(WORK_CACHE_ADDRESS_END, address_end);
        if (isSame && tenantData != null)
            return gain;
        (cacheTenant_, cacheRotate_) = (tenantData, TenantData.tenantBuildRotate);
        address_start.CopyTo(WORK_CACHE_ADDRESS_START, 0);
        address_end.CopyTo(WORK_CACHE_ADDRESS_END, 0);
        Array.Clear(gain);
        if (tenantData != null)
            SumGain(gain, tenantData, address_start, address_end);
        return gain;
    }

    static bool IsSame(int[] a, int[] b) => a[0] == b[0] && a[1] == b[1];

    void SumGain(float[] gain, TenantData tenantData, int[] start, int[] end)
    {
        var courses = work_courseList2;
        courses.RemoveAllElements();
        TenantData.Set_courseList_fromAddress(ref courses, start[0], start[1]);
        var (now, then) = (WORK_BUILDEFF_ADD_1, WORK_BUILDEFF_ADD_2);
        Array.Clear(now);
        Array.Clear(then);
        for (var y = Math.Min(start[1], end[1]); y <= Math.Max(start[1], end[1]); y++)
        {
            for (var x = Math.Min(start[0], end[0]); x <= Math.Max(start[0], end[0]); x++)
            {
                if (apdat_.map_.Get_mapchip(x, y) is not { } tile || !mapchipList_.Contains(tile)
                    || !tile.Is_buildTenantAble(tenantData.id_, TenantData.tenantBuildRotate, start, end, courses))
                    continue;
                Add(now, tile.Get_courseParam_pri(this));
                Add(then, tile.Get_courseParam_next(this, tenantData));
            }
        }
        for (var i = 0; i < gain.Length; i++)
            gain[i] = then[i] - now[i];

        static void Add(float[] sum, float[] values)
        {
            for (var i = 0; i < sum.Length; i++)
                sum[i] += values[i];
        }
    }

    public static void Clear_cacheBuildEff()
    {
        foreach (var course in apdat_.courseList_)
            course.cacheTenant_ = null;
    }
}
