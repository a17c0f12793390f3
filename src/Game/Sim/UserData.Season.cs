namespace game;

// At the end of a season a board opens over the map: income, the holes that guests like best, and the weather to come.
// The world goes on behind it.
partial class UserData
{
    public const int ENDMONTHSTATE_NONE = 0;
    public const int ENDMONTHSTATE_FADEIN = 1;
    public const int ENDMONTHSTATE_INCOME = 2;
    public const int ENDMONTHSTATE_POPULAR5 = 3;
    public const int ENDMONTHSTATE_SEASON = 4;

    /// <summary>Ticks at which something changes on each page; the last is its end.</summary>
    static readonly int[][] ENMONTH_ANIME = [[], [5], [8, 20, 100], [16, 96], [16, 96]];

    const int KnownSeasons = 6;

    /// <summary>Taps are not meant for a page that has only just opened.</summary>
    const int TapsFrom = 10;

    /// <summary>The first tap on the income shows the finished bars.</summary>
    const int IncomeShown = 70;

    /// <summary>Income and expense of the last seasons, the oldest first.</summary>
    public Vector<int[]> endMonthIncomeRecordList_ = new();

    // Nothing shows these two.
    public Vector<int[]> endMonthCustomerNumRecordList_ = new();
    public int[] customerNumRecord_;

    /// <summary>The holes that guests like, the best first.</summary>
    public Vector<Course> endMonthCourseList_ = new();

    /// <summary>The board stands over the map.</summary>
    public bool IsEndMonth => paramI_[PARAMI_ENDMONTH_STATE] != ENDMONTHSTATE_NONE;

    public void ChangeEndMonthState(int endMonthState) =>
        (paramI_[PARAMI_ENDMONTH_STATE], paramI_[PARAMI_ENDMONTH_STATECNT]) = (endMonthState, 0);

    public void Finish_endMonth() => ChangeEndMonthState(ENDMONTHSTATE_NONE);

    /// <summary>Opens the report so that the last page begins with the new season.</summary>
    public void Proc_checkStartEndMonth()
    {
        if (IsEndMonth || apdat_.save_.ints[AppData.SAVEI_MONTH] % 3 != 1)
            return;
        var time = ENMONTH_ANIME[ENDMONTHSTATE_FADEIN][^1] + ENMONTH_ANIME[ENDMONTHSTATE_INCOME][^1] + ENMONTH_ANIME[ENDMONTHSTATE_POPULAR5][^1];
        if (paramI_[PARAMI_MONTHFRAME] + 1 != AppData.MONTH_FRAME - time)
            return;
        Proc_weather_manage();
        Start_endMonth(ENDMONTHSTATE_FADEIN);
    }

    public void Start_endMonth(int start_endMonthState)
    {
        paramI_[PARAMI_ENDMONTH_SEASON] = apdat_.Get_season();
        paramI_[PARAMI_ENDMONTH_START_YEAR] = apdat_.save_.ints[AppData.SAVEI_YEAR];
        paramI_[PARAMI_ENDMONTH_START_MONTH] = apdat_.save_.ints[AppData.SAVEI_MONTH];
        Add_incomeRecord();
        paramI_[PARAMI_ENDMONTH_SET_TOPVALUE] = GetTopValue();
        RankHoles();
        ChangeEndMonthState(start_endMonthState);
    }

    public void Add_incomeRecord()
    {
        var (income, expense) = (0L, 0L);
        for (var ago = 0; ago < 3; ago++)
        {
            income += SumSales(GetRecordsOfMonth(ago), Income);
            expense += SumSales(GetRecordsOfMonth(ago), Expense);
        }
        int[] record = [(int)Math.Min(income, int.MaxValue), (int)Math.Min(expense, int.MaxValue)];
        endMonthIncomeRecordList_.Add(record);
        if (endMonthIncomeRecordList_.Size() > KnownSeasons)
            endMonthIncomeRecordList_.RemoveElementAt(0);
        paramI_[PARAMI_1DAYSALE_LAST] = record[Income];
        paramI_[PARAMI_1DAYSALE_TOP] = Math.Max(paramI_[PARAMI_1DAYSALE_TOP], record[Income]);
    }

    /// <summary>The next round number above all bars: 1000, 2000 and so on, then 10000, 20000.</summary>
    int GetTopValue()
    {
        var highest = 0;
        foreach (var record in endMonthIncomeRecordList_)
            highest = Math.Max(highest, Math.Max(record[Income], record[Expense]));
        var unit = 1000L;
        while (highest >= 9 * unit)
            unit *= 10;
        return (int)Math.Min((highest / unit + 1) * unit, int.MaxValue);
    }

    void RankHoles()
    {
        endMonthCourseList_.RemoveAllElements();
        foreach (var hole in apdat_.courseList_)
        {
            if (hole.Is_compeAvailable())
                endMonthCourseList_.Add(hole);
        }
        GameUtil.ExchangeSort(endMonthCourseList_, static (a, b) => a.Get_pointGood() > b.Get_pointGood());
    }

    /// <summary>A tick of the report. It takes all taps, or they would reach the map behind it.</summary>
    public void Update_endMonth()
    {
        var state = paramI_[PARAMI_ENDMONTH_STATE];
        if (state == ENDMONTHSTATE_NONE)
            return;
        var (isClosed, isTapped) = (AppData.canvas_.CheckKeyPulse(Canvas.KEY_2), AppData.canvas_.CheckKeyPulse(Canvas.KEY_SELECT));
        ref var time = ref paramI_[PARAMI_ENDMONTH_STATECNT];
        var end = ENMONTH_ANIME[state][^1];
        time++;
        if (state != ENDMONTHSTATE_FADEIN)
        {
            if (isClosed)
            {
                Finish_endMonth();
                return;
            }
            if (isTapped && time >= TapsFrom)
                time = state == ENDMONTHSTATE_INCOME && time < IncomeShown ? IncomeShown : end - 1;
        }
        if (time >= end)
            ChangeEndMonthState(state == ENDMONTHSTATE_SEASON ? ENDMONTHSTATE_NONE : state + 1);
        // Guests go on giving points while the board stands.
        if (paramI_[PARAMI_ENDMONTH_STATE] == ENDMONTHSTATE_POPULAR5)
            RankHoles();
    }

    public void Add_customerNumRecord()
    {
        endMonthCustomerNumRecordList_.Add([0, 0]);
        if (endMonthCustomerNumRecordList_.Size() > KnownSeasons)
            endMonthCustomerNumRecordList_.RemoveElementAt(0);
        paramI_[PARAMI_1DAYCUSTOMERNUM_TOP] = Math.Max(paramI_[PARAMI_1DAYCUSTOMERNUM_TOP], 0);
    }
}
