namespace system.billing.ui;

partial class StoreBase
{
    /// <summary>As the publisher's staff reads it, in every language.</summary>
    public static string GetRealTimeStr(long timeMillis)
    {
        var time = JCalendar.GetInstance();
        time.SetTimeInMillis(timeMillis);
        return time.GetString("[YYYY]年[M]月[DD]日[HH]時[mm]分[ss]秒");
    }
}
