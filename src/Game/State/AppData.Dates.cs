namespace main;

// Conversions of game dates and of the clock that a week runs through.
partial class AppData
{
    const int SecondsOfDay = 24 * 60 * 60;
    const int UpdatesPerSecond = 20;

    /// <summary>Seconds since the start of the game, a month being four weeks.</summary>
    public int DateToTime(int year, int month, int day, int time) => DateToDays(year, month, day) * SecondsOfDay + time;
    public int DateToDays(int year, int month, int week) => ((year * 12 + month) * 4 + week) * 7;

    /// <summary>Second of the day. Each week begins at noon, six hours later than the one before.</summary>
    /// <param name="time">Game time units within the week.</param>
    public int GetTime(int week, int time) => (week % 4 * (SecondsOfDay / 4) + time / 4 + SecondsOfDay / 2) % SecondsOfDay;
    public bool CheckNightTime(int t) => t < 6 * 3600 || t >= 20 * 3600;
    public bool CheckSleepingTime(int t) => t < 5 * 3600 || t >= 22 * 3600;

    /// <summary>The span may run over midnight.</summary>
    public static bool CheckTimeZone(int time, int start, int end) =>
        end < start ? time >= start || time < end : time >= start && time < end;

    public int FrameToMilliSecond(int frame) => frame * 1000 / UpdatesPerSecond;

    /// <param name="month">From 0. Spring is 0, winter 3.</param>
    public int GetSeason(int month) => month is >= 2 and <= 10 ? (month - 2) / 3 : 3;
    public int Get_season(int month) => GetSeason(month);
    public int Get_season() => GetSeason(save_.ints[SAVEI_MONTH]);
    public string Get_seasonStr(int season) => SEASON_NAME[season];
    public string Get_seasonStr() => Get_seasonStr(Get_season());
}
