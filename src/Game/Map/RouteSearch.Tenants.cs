/*
 * Judges which facilities and holes can be reached from the entrance, and whether building on some
 * tiles would cut any off. Each question first runs a search from the entrance, which leaves a
 * cost in every tile it reaches; IsCutOff then looks for tiles still at COST_NONE. Another search
 * overwrites those costs, so they must be read before it. Set_tenantRoute stores its verdicts as
 * flags, and IsRoomFor relies on them later.
 */
namespace game;

partial class RouteSearch
{
    /// <summary>Finds the facilities and holes that guests can't reach from where they come in, and tells the player of the first.</summary>
    public void Set_tenantRoute()
    {
        SearchFromEntrance();
        var isAnyCutOff = udat_.tenantList_.IsEmpty();
        foreach (var tenant in udat_.tenantList_)
        {
            // The operator |= calls CheckWay even when the result is already true, so the flag of
            // each such facility is renewed.
            if (tenant.Get_tenantData().type_ == TenantData.TYPE_TENANT)
                isAnyCutOff |= CheckWay(tenant);
        }
        // While a map loads, flags are still set but the player is told nothing.
        if (isAnyCutOff && !Map.IsLoading)
            apdat_.ExecOnce(AppData.EVENT_FIRST_NOTGOTHROUGH);

        foreach (var course in apdat_.courseList_)
        {
            CheckWay(course, Course.GAMEFLAG_ROUTENG_OUT_START, Course.PARAMI_START_ADDRESS_X, Course.PARAMI_START_ADDRESS_Y);
            CheckWay(course, Course.GAMEFLAG_ROUTENG_START_PIN, Course.PARAMI_PIN_ADDRESS_X, Course.PARAMI_PIN_ADDRESS_Y);
        }
        // A map without holes counts as open, so no warning appears before the first one.
        // IsAnyCourseOpen reads the flags that the loop above has just set.
        var isAnyOpen = apdat_.courseList_.IsEmpty() || IsAnyCourseOpen();
        udat_.paramI_[UserData.PARAMI_EXIST_COURSEROUTE] = isAnyOpen ? 1 : 0;
        if (isAnyOpen || Map.IsLoading)
            return;
        apdat_.ExecOnce(AppData.EVENT_INIT_GOLFCOURSE_NOTROUTE);
        apdat_.AddPopupMessage(PopupNoCourse, null);
    }

    const int PopupNoCourse = 23;

    void SearchFromEntrance()
    {
        var entrance = apdat_.map_.appearPoint_[0];
        // Without a start no area is excluded, so the search may cross both the course and the
        // club house. The limit COST_NONE lets it run until no tile is left.
        ClearNodeData(Character2.GOTYPE_FREE, null);
        Search_main(apdat_.map_.Get_mapchip(entrance[0], entrance[1]), COST_NONE);
    }

    /// <summary>Whether guests would find a way to something new on these tiles, and still to all that they reach now.</summary>
    public bool IsRoomFor(Mapchip[] tiles)
    {
        // Whatever was already cut off at the last Set_tenantRoute is passed over, or it would
        // forbid all building.
        SearchAround(tiles);
        return !IsCutOff(tiles)
            && !udat_.tenantList_.Any(static tenant => !BitUtil.Check(tenant.flag_, Tenant.FLG_NOT_GOTHROUGH) && IsCutOff(tenant.mapchips_))
            && !apdat_.courseList_.Any(static hole => !hole.Check_gameFlag(Course.GAMEFLAG_ROUTENG_OUT_START) && IsCutOff(hole.StartAddress));
    }

    /// <summary>Whether the running competition could go on without these tiles.</summary>
    public bool IsCompetitionOpen(Mapchip[] tiles)
    {
        SearchAround(tiles);
        return !udat_.compeCourseList_.Any(static hole => hole.Is_compeAvailable() && (IsCutOff(hole.StartAddress) || IsCutOff(hole.PinAddress)));
    }

    /// <summary>From the entrance, as if these tiles were closed.</summary>
    void SearchAround(Mapchip[] tiles)
    {
        var states = Array.ConvertAll(tiles, static tile => tile.routeState_);
        // NOTPASS can still be entered from a road or plain but not crossed. So a closed tile
        // beside a reached road gets a cost, which IsRoomFor needs; NOTIN would leave it at
        // COST_NONE.
        foreach (var tile in tiles)
            tile.Change_routeState(Mapchip.ROUTESTATE_NOTPASS);
        SearchFromEntrance();
        // The states go back, but the costs stay as the search left them, for the caller to read.
        for (var i = 0; i < tiles.Length; i++)
            tiles[i].Change_routeState(states[i]);
    }

    /// <summary>
    /// One reached tile is enough. TrueForAll is true for an empty array, hence the test of the
    /// length.
    /// </summary>
    static bool IsCutOff(Mapchip[] tiles) => tiles.Length > 0 && Array.TrueForAll(tiles, static tile => tile.cost_ == COST_NONE);
    static bool IsCutOff((int X, int Y) place) => apdat_.map_.Get_mapchip(place.X, place.Y)?.cost_ == COST_NONE;

    /// <returns>No tile of it can be reached.</returns>
    static bool CheckWay(Tenant tenant)
    {
        var isCutOff = IsCutOff(tenant.mapchips_);
        // The flag is also cleared, so a facility that can be reached again loses it.
        tenant.flag_ = isCutOff ? tenant.flag_ | Tenant.FLG_NOT_GOTHROUGH : tenant.flag_ & ~Tenant.FLG_NOT_GOTHROUGH;
        if (isCutOff && MyConfig.DEBUG_WORK)
            Log.Println("■RouteSearch Set_tenantRoute() 通れない判定, tenant = " + tenant.Get_tenantData().Get_name(false));
        return isCutOff;
    }

    static void CheckWay(Course course, int flag, int x, int y)
    {
        // Here x and y are indexes into paramI_, not coordinates.
        if (IsCutOff((course.paramI_[x], course.paramI_[y])))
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
