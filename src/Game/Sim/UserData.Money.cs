namespace game;

// The resort's books, and the one gate through which every price goes.
partial class UserData
{
    // Kinds of income and expense.
    public const int RECORD_ID_TENANT = 0;
    public const int RECORD_ID_GOLF = 1;
    public const int RECORD_ID_CHARA = 2;
    public const int RECORD_ID_SHOP = 3;
    public const int RECORD_ID_ELSE = 4;
    public const int RECORD_ID_TENANT_BUILD = 5;
    public const int RECORD_ID_MAX = 6;

    public const int COSTTYPE_RP_SATISFY = 0;
    public const int COSTTYPE_RP_NATURE = 1;
    public const int COSTTYPE_MONEY = 2;

    const int ThisYear = 0;
    const int LastYear = 1;
    const int Income = 0;
    const int Expense = 1;
    const int Months = 12;

    /// <summary>Building costs have no name: they only count in the total.</summary>
    public static readonly string[] RECORD_NAME = ["施設", "ｺﾞﾙﾌ", "お客", "ｼｮｯﾌﾟ", "その他"];

    /// <summary>Whose income counts as sales.</summary>
    public static readonly int[] RECORD_INCOMELIST = [RECORD_ID_TENANT, RECORD_ID_GOLF, RECORD_ID_CHARA];

    /// <summary>This year and last year, by month and kind: income, expense.</summary>
    public int[][][][] records_;

    static int[][][][] MakeRecords()
    {
        var records = new int[2][][][];
        for (var year = 0; year < records.Length; year++)
        {
            records[year] = new int[Months][][];
            for (var month = 0; month < Months; month++)
            {
                records[year][month] = new int[RECORD_ID_MAX][];
                for (var kind = 0; kind < RECORD_ID_MAX; kind++)
                    records[year][month][kind] = new int[2];
            }
        }
        return records;
    }

    int[][] GetRecordsOfMonth() => GetRecordsOfMonth(0);
    int[][] GetRecordsOfLastMonth() => GetRecordsOfMonth(1);

    /// <param name="ago">Months back, up to 12.</param>
    int[][] GetRecordsOfMonth(int ago)
    {
        var month = apdat_.save_.ints[AppData.SAVEI_MONTH] - ago;
        return month >= 0 ? records_[ThisYear][month] : records_[LastYear][month + Months];
    }

    public void RecordAddMoney(int recordId, long value) => Book(recordId, Income, value);
    public void RecordSubMoney(int recordId, int value) => Book(recordId, Expense, value);

    void Book(int recordId, int cell, long value)
    {
        var record = GetRecordsOfMonth()[recordId];
        record[cell] = (int)Math.Clamp(record[cell] + value, -int.MaxValue, int.MaxValue);
    }

    /// <summary>A new year begins.</summary>
    public void RecordReset()
    {
        for (var month = 0; month < Months; month++)
        {
            for (var kind = 0; kind < RECORD_ID_MAX; kind++)
            {
                var record = records_[ThisYear][month][kind];
                record.CopyTo(records_[LastYear][month][kind], 0);
                Array.Clear(record);
            }
        }
    }

    /// <param name="isUpdateMonth">Asked while a month ends. In the first month the books of this year are empty by then.</param>
    public long Get_yearSales(bool isUpdateMonth)
    {
        var year = isUpdateMonth && apdat_.save_.ints[AppData.SAVEI_MONTH] == 0 ? LastYear : ThisYear;
        var sum = 0L;
        foreach (var month in records_[year])
            sum += SumSales(month, Income);
        return sum;
    }

    public long Get_monthSales() => SumSales(GetRecordsOfMonth(), Income);
    public long Get_lastMonthSales() => SumSales(GetRecordsOfLastMonth(), Income);

    static long SumSales(int[][] month, int cell)
    {
        var sum = 0L;
        foreach (var kind in RECORD_INCOMELIST)
            sum += month[kind][cell];
        return sum;
    }

    /// <returns>1: affordable, and paid when asked for.</returns>
    /// <param name="actEvent">Tells the player what is missing.</param>
    /// <param name="recordId">Kind of expense; only for money.</param>
    public int CheckPay_costType_value(int costType, int value, bool actEvent, bool pay, int recordId)
    {
        switch (costType)
        {
            case COSTTYPE_RP_SATISFY or COSTTYPE_RP_NATURE:
                if (Check_payResearchPoint(costType, value))
                {
                    if (pay)
                        Sub_researchPoint(costType, value);
                    return 1;
                }
                return Refuse(actEvent, costType == COSTTYPE_RP_SATISFY ? AppData.EVENT_NONE_TOWNPOINT : AppData.EVENT_NONE_NATUREPOINT);
            case COSTTYPE_MONEY:
                if (value == 0)
                    return 1;
                if (apdat_.ChPayMoney(value))
                {
                    if (pay)
                        apdat_.Sub_money(value, recordId);
                    return 1;
                }
                return Refuse(actEvent, AppData.EVENT_NONE_MONEY);
            default:
                return 0;
        }
    }

    static int Refuse(bool actEvent, int eventId)
    {
        if (actEvent)
            apdat_.ExecEvent(eventId, null, null);
        return 0;
    }
}
