/*
 * Keeps a rolling monthly log as one text in testLog_, and formats parties, guests and weather for
 * other logs. During the month, Count_testLogParam and Set_testLogParam fill testLogParam_. At its
 * end Update_testLogMonth has GetLogCell make one cell for each column, from those counters or
 * from the live state, then drops the oldest months and clears the counters. It must therefore run
 * once a month, after the calendar has moved on, since income and expense come from the records of
 * the last month.
 */
using System.Text;

namespace game;

// A line for each month, for those who balance the game: what the resort had, and what the player did. Tabs part the columns.
partial class UserData
{
    /// <summary>
    /// These numbers index TESTLOG_NAME, testLogParam_ and the cells of a line alike, so a new
    /// column needs its name at the same place and a larger TESTLOG_MAX.
    /// </summary>
    public const int TESTLOG_00_DAY = 0;
    public const int TESTLOG_01_MONEY = 1;
    public const int TESTLOG_02_RP_HEARTPOINT = 2;
    public const int TESTLOG_10_TOWN_RANK = 3;
    public const int TESTLOG_20_MONTH_INCOME = 4;
    public const int TESTLOG_21_MONTH_UPKEEP = 5;
    public const int TESTLOG_22_MONTH_SUM = 6;
    public const int TESTLOG_29_COURSE_NUM = 7;
    public const int TESTLOG_30_GUEST_NUM = 8;
    public const int TESTLOG_31_COMPE_ABLENUM = 9;
    public const int TESTLOG_32_ADVERTISE_ABLENUM = 10;
    public const int TESTLOG_33_TENANTNUM = 11;
    public const int TESTLOG_34_EXTEND_NUM = 12;
    public const int TESTLOG_35_YEARRANKING_ORDER = 13;

    // Counted during the month.
    public const int TESTLOG_50_BUILD_NUM = 14;
    public const int TESTLOG_51_ADVERTISE_NUM = 15;
    public const int TESTLOG_52_COMPE_NUM = 16;
    public const int TESTLOG_56_SHOP_TENANT_NUM = 17;
    public const int TESTLOG_57_COURSE_STREN_NUM = 18;
    public const int TESTLOG_58_LESSON_NUM = 19;
    public const int TESTLOG_100_SKIPRATE = 20;
    public const int TESTLOG_MAX = 21;

    public static readonly string[] TESTLOG_NAME =
    [
        "日付", "money", "満足P", "ﾗﾝｸ", "月_収入", "月_支出", "月_収支", "ｺｰｽ数", "お客数", "ｺﾝﾍﾟ可能数", "宣伝可能数", "施設数", "拡張回数", "年間順位",
        "建設", "宣伝", "ｺﾝﾍﾟ", "ｼｮｯﾌﾟ_施設", "ｺｰｽ強化", "ﾚｯｽﾝ", "ｽｷｯﾌﾟ率",
    ];

    /// <summary>Months that this log and that of the weather go back. Both lie in every save.</summary>
    const int LogMonths = 24;

    public string testLog_;
    public int[] testLogParam_;
    public Vector<int[]> testLog_attribute_ = new();

    public void Count_testLogParam(int testLogId, int add) => testLogParam_[testLogId] += add;
    public void Set_testLogParam(int testLogId, int value) => testLogParam_[testLogId] = value;

    /// <summary>A month is over; the calendar shows the new one already.</summary>
    public void Update_testLogMonth()
    {
        // A null testLog_ gives an empty builder, so a new log starts with the column names.
        var log = new StringBuilder(testLog_);
        if (log.Length == 0)
            AddLine(log, TESTLOG_NAME.Select((name, i) => i == TESTLOG_01_MONEY ? name : Language.LT(name)));
        AddLine(log, Enumerable.Range(0, TESTLOG_MAX).Select(GetLogCell));
        // The names of the columns, the months, and the end of the last line.
        var lines = log.ToString().Split('\n');
        // The text ends in a line break, so Split leaves an empty last piece, and the 1 added to
        // LogMonths keeps it. After 25 months there are 26 pieces behind the names; the last 25
        // are months 2 to 25 and the empty one, so the next line starts cleanly.
        testLog_ = string.Join('\n', [lines[0], .. lines[1..].TakeLast(LogMonths + 1)]);
        // The counters may be cleared only now, as the new line has just been made from them and
        // from the frame counts below.
        Array.Clear(testLogParam_);
        paramI_[PARAMI_MONTHUPDATE_CNT] = paramI_[PARAMI_MONTHUPDATE_SKIPCNT] = 0;
    }

    // Nothing is logged of these.
    public void Add_testLogAttribute() { }
    public void Check_procTime(string tag, bool init) { }

    static void AddLine(StringBuilder log, IEnumerable<string> cells)
    {
        foreach (var cell in cells)
            log.Append(cell).Append('\t');
        log.Append('\n');
    }

    string GetLogCell(int column)
    {
        var (save, lastMonth) = (apdat_.save_, GetRecordsOfLastMonth());
        // The outer arms make their own text; the inner switch gives plain numbers. Only columns
        // 14 to 19 fall through to testLogParam_, so a value counted for another column would not
        // show in the log.
        return column switch
        {
            TESTLOG_00_DAY => Language.LT("<0>年<1>_<2>",
                $"{save.ints[AppData.SAVEI_YEAR] + 1}\t{save.ints[AppData.SAVEI_MONTH] + 1}\t{apdat_.Get_seasonStr()}"),
            TESTLOG_01_MONEY => AppData.CommaSeparate(save.lngs[AppData.SAVEL_MONEY]) + "G",
            TESTLOG_02_RP_HEARTPOINT => AppData.CommaSeparate(researchPoint_[RESEARCHP_SATISFY]),
            TESTLOG_30_GUEST_NUM => Language.LT("<0>人", apdat_.characterData_.Count(guest => guest.state_ == CharacterData.STATE_FINDED)),
            TESTLOG_100_SKIPRATE => GetSkipRate(paramI_[PARAMI_MONTHUPDATE_SKIPCNT], paramI_[PARAMI_MONTHUPDATE_CNT]),
            _ => (column switch
            {
                TESTLOG_10_TOWN_RANK => townRank_,
                TESTLOG_20_MONTH_INCOME => SumSales(lastMonth, Income),
                TESTLOG_21_MONTH_UPKEEP => SumSales(lastMonth, Expense),
                TESTLOG_22_MONTH_SUM => SumSales(lastMonth, Income) - SumSales(lastMonth, Expense),
                TESTLOG_29_COURSE_NUM => apdat_.courseList_.Count(course => !course.Is_creatingCourse()),
                TESTLOG_31_COMPE_ABLENUM => apdat_.compeData_.Count(compe => compe.Is_compeAble()),
                TESTLOG_32_ADVERTISE_ABLENUM => Get_advertiseOkNum(),
                TESTLOG_33_TENANTNUM => tenantList_.Count(tenant => tenant.Get_tenantData().type_ is TenantData.TYPE_MAPOBJ or TenantData.TYPE_TENANT),
                TESTLOG_34_EXTEND_NUM => paramI_[PARAMI_TOWNEXTEND_NUM],
                TESTLOG_35_YEARRANKING_ORDER => paramI_[PARAMI_YEARAWARS_RECORD_ORDER],
                _ => testLogParam_[column],
            }).ToString(),
        };
    }

    /// <summary>
    /// The division rounds down: 50 skipped of 120 frames give 41% (50/120). A month without frames
    /// gives 0% instead of dividing by zero.
    /// </summary>
    static string GetSkipRate(int skipped, int frames) => $"{(frames == 0 ? 0 : skipped * 100 / frames)}% ({skipped}/{frames})";

    // How the logs of other checks name parties and guests.

    public string LogOut_test_group(Group group, string groupName) => $"{groupName}:{GetMemberLog(group)}";

    /// <summary>
    /// For a null group the member list falls back to an empty one, leaving just the "==null" line.
    /// </summary>
    public string LogOut_test_groupAndMember(Group group, string groupName) =>
        LogOut_test_group(group, groupName) + "\n" + string.Concat(group?.memberList_.Select(member => LogOut_test_chara(member) + "\n") ?? []);

    public string LogOut_test_chara(Character2 chara) =>
        chara == null ? "・chara==null" : $"・{(chara.Is_objTypeGuest() ? chara.Get_characterData().xls_name_ : "")}, {GetMemberLog(chara.Get_group())}";

    static string GetMemberLog(Group group) => group == null ? "==null" : $"!=null, {group.Get_memberNum()}";

    /// <summary>For those who balance the game.</summary>
    public void Logout_weatherLog()
    {
        Log.Info("■UserData Logout_weatherLog() 天気ログの出力-------------", null);
        // Rows go out in blocks of up to 200 for each call: 450 rows make calls of 200, 200 and
        // 50.
        foreach (var lines in weatherLogList_.Select(GetWeatherLine).Chunk(200))
            Log.Info(string.Join('\n', lines), null);
    }

    /// <summary>
    /// A row holds year, month and the weather's index in WEATHER_NAME, then three numbers that are
    /// not printed, three for the first brackets, and the rest for the second. It needs at least
    /// nine entries; with exactly nine the second brackets stay empty.
    /// </summary>
    static string GetWeatherLine(int[] log) => Language.LT("<0>年 <1>月, ", $"{log[0]}\t{log[1]}")
        + $"天気={Language.LT(WEATHER_NAME[log[2]])} ({string.Join(", ", log[6..9])}) ({string.Join(", ", log[9..])})";
}
