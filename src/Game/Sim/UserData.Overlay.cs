namespace game;

// What slides over the map: messages, reports, the bar at the bottom.
partial class UserData
{
    public const int BONUSREPORTTYPE_GUEST_RANKUP = 1;
    public const int BONUSREPORTTYPE_GUEST_MEMBERCARD = 2;
    public const int BONUSREPORTTYPE_GUEST_CLEARREQUEST = 3;
    public const int BONUSREPORT_MAX = 9;

    public const int SLIDEMSG_ID_COURSEBOMBI = 0;

    /// <summary>World ticks of the bar at the bottom of the main screen. Each new small screen sets it to 6.</summary>
    public static int drawAbleBtmBarCnt;

    public bool isDrawAbleBtmBar;
    public Vector<int[]> bonusReportList_ = new();
    public Vector<int[]> effBtmBarList_ = new();

    /// <summary>Messages that slide in: kind, counter, colour of the box, then their own numbers.</summary>
    public Vector<int[]> slideMsgList_ = new();

    public void Regist_bonusReport(int type, int dataId, int[] paramsAry) => bonusReportList_.Add([type, 0, dataId, .. paramsAry, 0]);

    public void Regist_slideMsg(int slideMsgId, int[] objs, int boxColorF)
    {
        if (slideMsgId == SLIDEMSG_ID_COURSEBOMBI)
            apdat_.courseCombiData_[objs[1]].ChangeState(CourseCombiData.STATE_FINDED);
        slideMsgList_.Add([slideMsgId, 0, boxColorF, .. objs]);
    }

    public int Get_btmBarAy(int type) => 0;

    public void Update_btmBarMsg() { }
    public void Update_bonusReport() { }
    public void Update_slideMsg() { }
}
