namespace game;

// Lessons on the hole, and what it costs to strengthen its things.
partial class Course
{
    /// <summary>Chance in percent that a guest asks, by months since the last one did.</summary>
    static readonly int[] GUESTREQUEST_ADDRATE_ALL = [30, 50, 70, 90, 100];

    static readonly int[] WORK_LEASSON_ADDPARAM = new int[3], WORK_LEASSON_RATEPARAM1 = new int[3];

    /// <summary>Guests who want a lesson here.</summary>
    public Vector<CharacterData> guestRequestLessonList_;

    /// <summary>What guests think of the hole, from 0 (best) to 4. Not saved.</summary>
    public int lesson_iconId_;
    public string lesson_comment_;

    public int Get_lesson_iconId() => lesson_iconId_;
    public string Get_lesson_comment() => lesson_comment_;

    public int Get_courseDevelCost(int tenantDataId)
    {
        var tenant = apdat_.tenantData_[tenantDataId];
        var cost = tenant.courseDevelCost_;
        return GameUtil.RateConvert(tenantDataLv_[tenantDataId], 1, tenant.xlsMaxLv_, cost[0], cost[1], true) / 10 * 10;
    }

    /// <summary>In heart points. There is no upper end.</summary>
    public int Get_lessonCost()
    {
        var difficulty = Get_courseParam(COURSEPARAM_DIFFICULT);
        return Math.Max(difficulty < 1000
            ? GameUtil.RateConvert(difficulty, 0, 1000, 6, 24, false)
            : GameUtil.RateConvert(difficulty, 1000, 2000, 24, 34, false), 6);
    }

    /// <summary>What distance, control and putting gain. The next call reuses the array.</summary>
    public int[] Get_lessonAddParam()
    {
        var greens = 0;
        foreach (var tile in mapchipList_)
            greens += tile.Is_green() ? 1 : 0;
        var difficulty = Get_courseParam(COURSEPARAM_DIFFICULT);
        var rates = WORK_LEASSON_RATEPARAM1;
        rates[0] = GameUtil.RateConvert(paramI_[PARAMI_YARDVALUE], 100, 1000, 1, 10, true);
        rates[1] = GameUtil.RateConvert(difficulty, 0, 1000, 1, 10, true);
        rates[2] = GameUtil.RateConvert(greens, 6, 50, 1, 10, true);
        var gain = GameUtil.RateConvert(difficulty, 0, 1000, 10, 25, true);
        var spread = Math.Max(gain / 4, 2);
        gain += GameUtil.Random(spread + 1) - spread / 2;
        for (var i = 0; i < rates.Length; i++)
            WORK_LEASSON_ADDPARAM[i] = Math.Max(gain * rates[i] / (rates[0] + rates[1] + rates[2]), 1);
        return WORK_LEASSON_ADDPARAM;
    }

    /// <summary>The guest may ask for a lesson: rarely twice in a month, and not while many wait.</summary>
    public void Regist_guestRequest(CharacterData charaData)
    {
        if (charaData.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_LESSON) || charaData.Is_rivalData()
            || charaData.state_ == CharacterData.STATE_UNFINDED || guestRequestLessonList_.Contains(charaData))
            return;
        ref var months = ref udat_.paramI_[UserData.PARAMI_GUESTREQUEST_ADD_MONTH_ALL];
        if (GameUtil.Random(100) >= GUESTREQUEST_ADDRATE_ALL[GameUtil.Clamp(months, 0, GUESTREQUEST_ADDRATE_ALL.Length - 1)])
            return;
        var waiting = 0;
        foreach (var course in apdat_.courseList_)
            waiting += course.Is_creatingCourse() ? 0 : course.guestRequestLessonList_.Size();
        if (GameUtil.Random(100) >= GameUtil.RateConvert(waiting, 2, 6, 100, 10, true))
            return;
        guestRequestLessonList_.Add(charaData);
        charaData.On_gameFlag(CharacterData.GAMEFLAG_REQUEST_LESSON);
        udat_.Add_lessonAnounceNum();
        paramI_[PARAMI_GUESTREQUEST_ADD_MONTH] = months = 0;
    }

    /// <summary>The guest had its lesson, or the hole is gone. It may ask again.</summary>
    /// <returns>It had asked for one here.</returns>
    public bool Remove_guestRequest(CharacterData charaData)
    {
        if (!guestRequestLessonList_.RemoveElement(charaData))
            return false;
        charaData.Off_gameFlag(CharacterData.GAMEFLAG_REQUEST_LESSON);
        return true;
    }

    public void Reflesh_guestRequestList() { }
}
