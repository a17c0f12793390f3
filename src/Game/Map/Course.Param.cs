namespace game;

// Price, scenery, difficulty and upkeep: the sum of what the things on the hole give.
partial class Course
{
    public float[] courseParam_;

    /// <summary>What one tile of a facility gives at a level.</summary>
    /// <param name="multi10">Not used.</param>
    public static int Get_xlsCourseParam(int courseParamId, int tenantDataId, int lv, bool multi10)
    {
        var tenant = apdat_.tenantData_[tenantDataId];
        var gain = tenant.xls_courseParam_[courseParamId];
        return GameUtil.RateConvert(lv, 1, tenant.xlsMaxLv_, gain[0], gain[1], true);
    }

    /// <summary>The same at its level on this hole.</summary>
    public int Get_xlsCourseParam(int courseParamId, int tenantDataId) =>
        Get_xlsCourseParam(courseParamId, tenantDataId, tenantDataLv_[tenantDataId], false);

    public int Get_courseParam(int courseParamId) => (int)courseParam_[courseParamId];

    /// <summary>Each tile gives what stands on top, and the first thing below it.</summary>
    public void Update_courseParam()
    {
        Array.Clear(courseParam_);
        foreach (var tile in mapchipList_)
        {
            for (var layer = 0; layer < Mapchip.DATALAYER_MAX; layer++)
            {
                if (tile.Get_mapchipData(layer)?.Get_tenantData() is not { } tenant)
                    continue;
                for (var i = 0; i < tenant.xls_courseParam_.Length; i++)
                    courseParam_[i] += Get_xlsCourseParam(i, tenant.id_);
                if (layer != Mapchip.DATALAYER_TOP)
                    break;
            }
        }
        foreach (var found in courseCombiInfoList_)
        {
            var gains = apdat_.courseCombiData_[found[COURSECOMBIINFO_DATAID]].upCourseParam_;
            for (var i = 0; i < gains.Length; i++)
                courseParam_[i] += gains[i];
        }
    }

    /// <summary>What all layers of all tiles give, without combinations.</summary>
    public float Get_courseParamReflesh(int courseParamId)
    {
        var sum = 0f;
        foreach (var tile in mapchipList_)
        {
            for (var layer = 0; layer < Mapchip.DATALAYER_MAX; layer++)
            {
                if (tile.Get_mapchipData(layer)?.Get_tenantData() is { } tenant)
                    sum += Get_xlsCourseParam(courseParamId, tenant.id_);
            }
        }
        return sum;
    }
}
