/*
 * Keeps, for the club house and for each hole, a flag that a campaign may start and a counter of
 * months to wait. Set_advertiseOkFlag writes both; the month update takes one month off the
 * counters and opens places again through it. Whether a campaign runs is not stored here but read
 * from timeBarList_, so an open place with a running campaign still doesn't count as free. In the
 * calls that take a Course, null stands for the club house.
 */
namespace game;

// Where campaigns can start. A place that had one has to wait, unless it becomes known for something else.
partial class UserData
{
    const int PUPID_ADVERTISE_FIND = 19;
    const int ClubHouseReUseMonths = 12;
    const string ClubHousePicture = "<pic=cou3_5>";

    bool IsClubHouseAdvertiseOk => Check_gameFlag(GAMEFLAG_ADVERTISE_OK);
    bool IsAdvertiseMenuOpen => Is_menuOpenFlag(MENUOPENID_10_ADVERTISE, false);

    /// <summary>The place can be advertised, or has to wait from now on.</summary>
    /// <param name="course">Null for the club house.</param>
    /// <param name="popup">Tells the player.</param>
    public void Set_advertiseOkFlag(Course course, bool on, bool popup)
    {
        // Closing a place is silent, and so is opening one while the advertising menu is still
        // locked.
        popup &= on && IsAdvertiseMenuOpen;
        if (course == null)
        {
            SetGameFlag(GAMEFLAG_ADVERTISE_OK, on);
            if (popup && Get_clubHouse_attributeData() != null)
                apdat_.AddPopupMessage(PUPID_ADVERTISE_FIND, ClubHousePicture + Get_clubHouse_attributeName());
            // The counter restarts on opening as well as on closing. After a closing, the twelfth
            // month update brings it from 12 to 0 and the club house can open again.
            paramI_[PARAMI_ATTRIBUTEDATAID_MONTHCNT] = ClubHouseReUseMonths;
            return;
        }
        if (on)
            course.On_gameFlag(Course.GAMEFLAG_ADVERTISE_OK);
        else
            course.Off_gameFlag(Course.GAMEFLAG_ADVERTISE_OK);
        if (popup)
            apdat_.AddPopupMessage(PUPID_ADVERTISE_FIND, "<pic=cou3_1>" + course.Get_courseName());
        course.paramI_[Course.PARAMI_ATTRIBUTE_MONTHCNT] = Course.Get_advertiseReUseMonthNum();
    }

    /// <summary>The club house and every hole can be advertised.</summary>
    public void Init_advertiseOk()
    {
        Set_advertiseOkFlag(null, true, false);
        Set_clubHouse_attributeDataId(-1);
        foreach (var course in apdat_.courseList_)
            Set_advertiseOkFlag(course, true, false);
    }

    /// <summary>A month is over: some places have waited long enough.</summary>
    public void Update_month_advertiseOk()
    {
        UpdateClubHouseMonth();
        foreach (var course in apdat_.courseList_)
        {
            // The counters of a hole under construction stand still.
            if (!course.Is_creatingCourse())
                UpdateHoleMonth(course);
        }
    }

    void UpdateClubHouseMonth()
    {
        var attributes = new Vector<AttributeData>();
        Create_clubHouseAttributeList(ref attributes);
        var attribute = Get_clubHouse_attributeData();
        var rest = CountDown(paramI_, PARAMI_ATTRIBUTEDATAID_MONTHCNT);
        if (!IsClubHouseAdvertiseOk && !IsExist_actingAdvertise(null))
        {
            // Stays closed while months remain and the attribute is missing or the same as last
            // month. With 5 months left, a change from attribute 3 to 7 opens it at once.
            // Returning here skips no needed update of the stored attribute, as it is equal or
            // there is none.
            if (rest > 0 && (attribute == null || attribute.id_ == Get_clubHouse_attributeId_month()))
                return;
            // This sets the counter back to 12; rest keeps the months that were really left, which
            // the explanation needs.
            Set_advertiseOkFlag(null, true, true);
            ExplainEarlyReUse(rest, ClubHousePicture + Get_clubHouse_attributeName());
        }
        if (attribute != null)
            Set_clubHouse_attributeId_month(attribute.id_);
    }

    void UpdateHoleMonth(Course course)
    {
        var rest = CountDown(course.paramI_, Course.PARAMI_ATTRIBUTE_MONTHCNT);
        var pause = CountDown(course.paramI_, Course.PARAMI_ATTRIBUTE_NOTADD_MONTHNUM);
        var attributeId = course.paramI_[Course.PARAMI_ATTRIBUTE_DATAID];
        var isChanged = course.Get_attributeData_month() is { } old && old.id_ != attributeId;
        // A pause above 0 keeps the hole closed even when its wait is over or its attribute has
        // changed. Without a stored attribute from last month, only the end of the wait can open
        // it.
        if (!course.Check_gameFlag(Course.GAMEFLAG_ADVERTISE_OK) && !IsExist_actingAdvertise(course) && pause == 0 && (rest == 0 || isChanged))
        {
            Set_advertiseOkFlag(course, true, true);
            ExplainEarlyReUse(rest, $"<pic=counum{course.Get_courseNumber() - 1}>{course.Get_courseName()}");
        }
        // Stored even if the hole stays closed, so a change counts only in the update that first
        // sees it.
        course.Set_attributeId_month(attributeId);
    }

    /// <summary>
    /// Returns the value after the step: 1 gives 0, and 0 stays 0.
    /// </summary>
    static int CountDown(int[] slots, int slot) => slots[slot] > 0 ? --slots[slot] : slots[slot];

    void ExplainEarlyReUse(int restMonths, string name)
    {
        if (IsAdvertiseMenuOpen && restMonths > 0)
            apdat_.ExecOnce(AppData.EVENT_INIT_ADVERTISE_REUSE, name);
    }

    /// <summary>Places where a campaign can start now.</summary>
    public int Get_advertiseOkNum()
    {
        var count = IsClubHouseAdvertiseOk && !IsExist_actingAdvertise(null) ? 1 : 0;
        foreach (var course in apdat_.courseList_)
        {
            if (!course.Is_creatingCourse() && course.Check_gameFlag(Course.GAMEFLAG_ADVERTISE_OK) && !IsExist_actingAdvertise(course))
                count++;
        }
        return count;
    }

    // A campaign runs as long as it has a time bar.

    static Advertise GetCampaign(int[] bar) =>
        bar[TIMEBAR_IDX_DATATYPE] == TIMEBAR_TYPE_ADVERTISE ? Advertise.Get_advertiseObj_fromObjId(bar[TIMEBAR_IDX_DATAID]) : null;

    /// <param name="course">Null for the club house.</param>
    public bool IsExist_actingAdvertise(Course course)
    {
        foreach (var bar in timeBarList_)
        {
            // Two missing ids are equal, so a null course matches just the campaigns that have no
            // course.
            if (GetCampaign(bar) is { } campaign && campaign.course_?.Get_objId() == course?.Get_objId())
                return true;
        }
        return false;
    }

    /// <summary>The campaign runs, or one of this kind does. Both may be null.</summary>
    public bool IsExist_actingAdvertise(Advertise check_advertiseObj, AdvertiseData check_advertiseData)
    {
        foreach (var bar in timeBarList_)
        {
            // A null argument yields a null id, which equals no number; with both null the answer
            // is false.
            if (GetCampaign(bar) is { } campaign
                && (campaign.Get_objId() == check_advertiseObj?.Get_objId() || campaign.Get_advertiseData().id_ == check_advertiseData?.id_))
                return true;
        }
        return false;
    }

    public bool IsExist_advertise(Advertise advertise) => IsExist_actingAdvertise(advertise, null);

    public int Get_actingAdvertiseNum()
    {
        var count = 0;
        foreach (var bar in timeBarList_)
            count += bar[TIMEBAR_IDX_DATATYPE] == TIMEBAR_TYPE_ADVERTISE ? 1 : 0;
        return count;
    }

    /// <summary>Drops campaigns that were offered but never begun.</summary>
    public void Remove_notUseAdvertise()
    {
        var campaigns = apdat_.advertiseList_;
        // Runs backwards because a removal shifts the later elements down.
        for (var i = campaigns.Size() - 1; i >= 0; i--)
        {
            if (!IsExist_advertise(campaigns.ElementAt(i)))
                campaigns.RemoveElementAt(i);
        }
    }
}
