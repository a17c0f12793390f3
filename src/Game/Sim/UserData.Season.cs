namespace game;

// The season report.
partial class UserData
{
    public Vector<int[]> endMonthIncomeRecordList_ = new(), endMonthCustomerNumRecordList_ = new();

    /// <summary>Guests by month.</summary>
    public int[] customerNumRecord_;

    /// <summary>The holes that guests liked best.</summary>
    public Vector<Course> endMonthCourseList_ = new();

    public void Proc_checkStartEndMonth() { }
    public void Update_endMonth() { }
}
