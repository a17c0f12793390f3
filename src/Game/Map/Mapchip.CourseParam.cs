namespace game;

// What the tile gives its hole: the facility on top, and the first one below it. The next call reuses each result.
partial class Mapchip
{
    static readonly float[] COURSEPARAM_PRI = new float[Course.COURSEPARAM_ARY.Length];
    static readonly float[] COURSEPARAM_NEXT = new float[Course.COURSEPARAM_ARY.Length];

    /// <summary>Price, scenery and difficulty that the tile gives now.</summary>
    public float[] Get_courseParam_pri(Course course) => SumCourseParam(COURSEPARAM_PRI, course, null);

    /// <summary>The same with one more facility on it.</summary>
    public float[] Get_courseParam_next(Course course, TenantData tenantData) => SumCourseParam(COURSEPARAM_NEXT, course, tenantData);

    float[] SumCourseParam(float[] sum, Course course, TenantData added)
    {
        Array.Clear(sum);
        var addedLayer = added?.Get_buildBaseMapchipData().layerId_ ?? -1;
        for (var layer = 0; layer < DATALAYER_MAX; layer++)
        {
            var tenant = Get_mapchipData(layer)?.Get_tenantData();
            if (layer == addedLayer && (layer != DATALAYER_TOP || tenant == null))
                tenant = added;
            if (tenant == null)
                continue;
            for (var i = 0; i < sum.Length; i++)
                sum[i] += course.Get_xlsCourseParam(Course.COURSEPARAM_ARY[i], tenant.id_);
            if (layer != DATALAYER_TOP)
                break;
        }
        return sum;
    }
}
