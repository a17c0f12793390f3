namespace game;

partial class RouteSearch
{
    /// <summary>Finds the facilities and holes that guests can't reach from where they come in, and tells the player of the first.</summary>
    public void Set_tenantRoute()
    {
        var entrance = apdat_.map_.appearPoint_[0];
        var start = apdat_.map_.Get_mapchip(entrance[0], entrance[1]);
        ClearNodeData(Character2.GOTYPE_FREE, null);
        Search_main(start, COST_NONE);

        var isAnyCutOff = udat_.tenantList_.IsEmpty();
        foreach (var tenant in udat_.tenantList_)
        {
            if (tenant.Get_tenantData().type_ == TenantData.TYPE_TENANT)
                isAnyCutOff |= CheckWay(tenant);
        }
        if (isAnyCutOff && !Map.IsLoading && !apdat_.CheckAlreadyEvent(AppData.EVENT_FIRST_NOTGOTHROUGH))
            apdat_.ExecEvent(AppData.EVENT_FIRST_NOTGOTHROUGH, null, null);

        foreach (var course in apdat_.courseList_)
        {
            CheckWay(course, Course.GAMEFLAG_ROUTENG_OUT_START, Course.PARAMI_START_ADDRESS_X, Course.PARAMI_START_ADDRESS_Y);
            CheckWay(course, Course.GAMEFLAG_ROUTENG_START_PIN, Course.PARAMI_PIN_ADDRESS_X, Course.PARAMI_PIN_ADDRESS_Y);
        }
        var isAnyOpen = apdat_.courseList_.IsEmpty() || IsAnyCourseOpen();
        udat_.paramI_[UserData.PARAMI_EXIST_COURSEROUTE] = isAnyOpen ? 1 : 0;
        if (isAnyOpen || Map.IsLoading)
            return;
        if (!apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_GOLFCOURSE_NOTROUTE))
            apdat_.ExecEvent(AppData.EVENT_INIT_GOLFCOURSE_NOTROUTE, null, null);
        apdat_.AddPopupMessage(PopupNoCourse, null);
    }

    const int PopupNoCourse = 23;

    /// <returns>No tile of it can be reached.</returns>
    static bool CheckWay(Tenant tenant)
    {
        var isCutOff = tenant.mapchips_.Length > 0 && Array.TrueForAll(tenant.mapchips_, static tile => tile.cost_ == COST_NONE);
        tenant.flag_ = isCutOff ? tenant.flag_ | Tenant.FLG_NOT_GOTHROUGH : tenant.flag_ & ~Tenant.FLG_NOT_GOTHROUGH;
        if (isCutOff && MyConfig.DEBUG_WORK)
            Log.Println("■RouteSearch Set_tenantRoute() 通れない判定, tenant = " + tenant.Get_tenantData().Get_name(false));
        return isCutOff;
    }

    static void CheckWay(Course course, int flag, int x, int y)
    {
        if (apdat_.map_.Get_mapchip(course.paramI_[x], course.paramI_[y])?.cost_ == COST_NONE)
            course.On_gameFlag(flag);
        else
            course.Off_gameFlag(flag);
    }

    static bool IsAnyCourseOpen()
    {
        foreach (var course in apdat_.courseList_)
        {
            if (!course.Is_creatingCourse() && !course.Check_gameFlag(Course.GAMEFLAG_ROUTENG_OUT_START))
                return true;
        }
        return false;
    }
}
