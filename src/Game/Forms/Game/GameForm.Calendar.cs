namespace form;

// The game's calendar: 400 steps are a week, 4 weeks a month. Months and years count from 0, and a game begins in April.
partial class GameForm
{
    const int Months = 12;

    /// <summary>Between two auto-saves.</summary>
    const int MonthsOfQuarter = 3;
    const int December = 11;

    // How much of the last week of the year is over when the prize for the best hole is given, in percent.
    const int AwardFrom = 40, AwardAt = 70;

    static long pri_calTIme, calTime;

    /// <summary>Lets time pass. What a new year brings comes before the new month, and that before the new week.</summary>
    /// <param name="frameCount">Not used.</param>
    public void ProgressTime(int add, int frameCount)
    {
        var calendar = apdat_.save_.ints;
        var (year, month, week) = (calendar[AppData.SAVEI_YEAR], calendar[AppData.SAVEI_MONTH], calendar[AppData.SAVEI_WEEK]);
        calendar[AppData.SAVEI_TIME_OLD] = calendar[AppData.SAVEI_TIME];
        calendar[AppData.SAVEI_TIME] += add;
        udat_.paramI_[UserData.PARAMI_MONTHFRAME]++;
        while (calendar[AppData.SAVEI_TIME] >= AppData.WEEK_VALUE)
            EndWeek(calendar);

        if (calendar[AppData.SAVEI_YEAR] != year)
            Update_year();
        if (calendar[AppData.SAVEI_MONTH] != month)
            Update_month();
        if (calendar[AppData.SAVEI_WEEK] != week)
            Update_week();
        Update_time();
        udat_.Update_timeBar(1);
    }

    static void EndWeek(int[] calendar)
    {
        calendar[AppData.SAVEI_TIME] -= AppData.WEEK_VALUE;
        calendar[AppData.SAVEI_WEEK] = (calendar[AppData.SAVEI_WEEK] + 1) % AppData.ONE_DAY_WEEK;
        if (calendar[AppData.SAVEI_WEEK] != 0)
            return;
        calendar[AppData.SAVEI_MONTH] = (calendar[AppData.SAVEI_MONTH] + 1) % Months;
        if (calendar[AppData.SAVEI_MONTH] == 0)
            calendar[AppData.SAVEI_YEAR]++;
    }

    /// <summary>The auto-save holds the month as it is before its last step. Who loads it takes the step again.</summary>
    static void SaveBeforeLastStep()
    {
        var calendar = apdat_.save_.ints;
        if (calendar[AppData.SAVEI_MONTH] % MonthsOfQuarter != 0 || calendar[AppData.SAVEI_WEEK] != AppData.ONE_DAY_WEEK - 1
            || calendar[AppData.SAVEI_TIME] + AppData.FRAME_TIME < AppData.WEEK_VALUE)
            return;
        try
        {
            apdat_.SaveGame(true, true);
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            // Nothing that fails here is worth the running game: a full disk, or one object that can't be written. The old record is
            // still there, and the player can save by himself.
            Log.Error(e);
            VantoPlugin.ShowToast(LT("自動セーブに失敗しました。手動でセーブしてください。"), 1);
        }
    }

    public void Update_year()
    {
        foreach (var tenant in udat_.tenantList_)
            tenant.Reset_record();
        foreach (var hole in apdat_.courseList_)
            hole.Reset_record();
        udat_.RecordReset();
        foreach (var hole in apdat_.courseList_)
            hole.Adjust_goodBadPoint();
    }

    public void Update_week()
    {
        udat_.paramI_[UserData.PARAMI_CREATECOURSE_WEEKNUM]++;
        CompeData.Update_publishWeekAll();
    }

    /// <summary>Near the end of the year, the best hole takes part in the country's ranking.</summary>
    public void Update_time()
    {
        var calendar = apdat_.save_.ints;
        var before = calendar[AppData.SAVEI_TIME_OLD] * 100 / AppData.WEEK_VALUE;
        var now = calendar[AppData.SAVEI_TIME] * 100 / AppData.WEEK_VALUE;
        if (before is < AwardFrom or >= AwardAt || now < AwardAt
            || calendar[AppData.SAVEI_MONTH] != December || calendar[AppData.SAVEI_WEEK] != AppData.ONE_DAY_WEEK - 1
            || YearRankingData.Get_yearAwarsCourse() is not { } hole)
            return;
        var (resort, name) = (apdat_.save_.strs[AppData.SAVES_NAME], hole.Get_courseNumberName());
        if (apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_YEAR_RIVALRANKING_START))
            apdat_.ExecEvent(AppData.EVENT_YEAR_RIVALRANKING_START, $"{resort}\t<pic=goo0>{Comma(hole.Get_pointGood())}\t{name}", null);
        else
            apdat_.ExecEvent(AppData.EVENT_INIT_YEAR_RIVALRANKING_START, $"{resort}\t{name}", null);
        apdat_.Push(new SubForm(SubForm.TYPE_YEAR_AWARS));
    }

    public int GetSeason(int month) => apdat_.GetSeason(month);

    public static void Start_chProcTime() => pri_calTIme = JSystem.CurrentTimeMillis();
    public static void End_chProcTime() => calTime = JSystem.CurrentTimeMillis() - pri_calTIme;
}
