namespace game;

// Which hole is where.
partial class Course
{
    static readonly Vector<Course> work_courseList = new();

    /// <summary>The holes that a tile belongs to. The next call reuses the list.</summary>
    public static Vector<Course> Get_courseList_fromAddress(int addressX, int addressY)
    {
        work_courseList.RemoveAllElements();
        foreach (var course in apdat_.courseList_)
        {
            if (course.Is_inCourseAdress(addressX, addressY))
                work_courseList.Add(course);
        }
        return work_courseList;
    }

    public bool Is_inCourseAdress(int addressX, int addressY) =>
        apdat_.map_.Get_mapchip(addressX, addressY) is { } tile && mapchipList_.Contains(tile);

    /// <summary>The finished hole with its tee, or its pin, there; or null.</summary>
    public static Course FindByEnd((int, int) address, bool isTee)
    {
        foreach (var course in apdat_.courseList_)
        {
            if (!course.Is_creatingCourse() && (isTee ? course.StartAddress : course.PinAddress) == address)
                return course;
        }
        return null;
    }

    /// <summary>Tee, pin or sign board of the hole.</summary>
    public bool Check_destructCourseAddress(int addressX, int addressY) =>
        StartAddress == (addressX, addressY) || PinAddress == (addressX, addressY) || SignBoardAddress == (addressX, addressY);

    public static bool Check_destructCourseAddressAll(int addressX, int addressY)
    {
        foreach (var course in apdat_.courseList_)
        {
            if (course.Check_destructCourseAddress(addressX, addressY))
                return true;
        }
        return false;
    }

    /// <summary>Takes the hole off the map.</summary>
    public void Delete_course()
    {
        const int SoundRemoved = AppData.RESSOUND_SND_SE_07;
        GoHome_guest();
        if (apdat_.map_.Get_mapchip(StartAddress.X, StartAddress.Y) is { } tee)
        {
            TenantData.DestructRoadFirstSelect(tee.address_, MapchipData.data_golf_startPos.layerId_);
            TenantData.Destruct_road(tee.address_, true);
        }
        if (Is_creatingCourse())
            udat_.Init_createCourse();
        if (apdat_.map_.Get_mapchip(SignBoardAddress.X, SignBoardAddress.Y) is { } board)
            TenantData.Destruct_tenant(board.address_, true);
        foreach (var guest in apdat_.characterData_)
        {
            Remove_guestRequest(guest);
            if (guest.state_ != CharacterData.STATE_UNFINDED)
                guest.Delete_courseTacticsValue(this);
        }
        apdat_.courseList_.RemoveElement(this);
        // The hole that is being laid out may have lain on this one.
        apdat_.map_.Proc_updateMapchip(true);
        TenantData.SetHelpMsg("撤去しました");
        apdat_.PlaySe(SoundRemoved);
        RouteSearch.GetInstance().Set_tenantRoute();
    }
}
