namespace game;

/// <summary>
/// The player's state: all that no tile, facility, guest or hole holds. There is one, as long as the process. Beside this
/// file: .Slots (the words for its numbers), .Save, .Tick (a step of the world), and one file for each thing it looks after.
/// </summary>
public partial class UserData
{

    static UserData instance;

    /// <summary>The pad's select key is held. The screens that hurry then clear this on every update.</summary>
    public static bool PAD_KEY_SELECT_ON;

    // How popular the resort is, and what is held back until the season report.
    public int storePopuarPoint_, storePopuarPointStock_;
    public int storePopuarMaxRecord_, storePopuarMaxRecord_old_;

    /// <summary>Every facility, in the order of building.</summary>
    public Vector<Tenant> tenantList_ = new();

    /// <summary>The resort's rank, 0 to 5.</summary>
    public int townRank_;

    /// <summary>Which pair of corners on the map the next piece of land is measured from.</summary>
    public int townExtendIndex_;

    public int[] paramI_;
    public string[] paramS_;

    // Nothing uses these four; the save has places for them.
    public int[][][] tpClear_;
    public Vector<int[]> timeEventList_ = new();
    public Vector<int> compeAdvertiseList_ = new(), compeTargetList_ = new();

    /// <summary>The bar of the town's popularity does not move.</summary>
    public bool townPopularBarLock_;

    static AppData apdat_ => AppData.GetInstance();

    UserData() => Init();

    /// <remarks>The hub asks for it while it is set up itself.</remarks>
    public static UserData GetInstance() => instance ??= new UserData();

    public void Init()
    {
        Init_common();
        researchPoint_ = [20, 10];
        paramI_ = new int[PARAMI_MAX];
        paramI_[PARAMI_COMPE_PRIZE_DATAID] = -1;
        paramI_[PARAMI_SIDELINE_COURSEOBJID] = -1;
        Init_createCourse();
        Init_weather();
        paramS_ = new string[PARAMS_MAX];
        testLog_ = "";
        testLogParam_ = new int[TESTLOG_MAX];
        testLog_attribute_ = new();
    }

    public void Init_common()
    {
        storePopuarPoint_ = 50;
        storePopuarPointStock_ = storePopuarMaxRecord_ = storePopuarMaxRecord_old_ = townRank_ = townExtendIndex_ = 0;
        tenantList_ = new();
        records_ = MakeRecords();
        addTPPList_ = new();
        tpClear_ = [MakePairs(), MakePairs()];
        (townAttributeList_, townAttributeTrendList_, timeEventList_, bonusReportList_) = (new(), new(), new(), new());
        isDrawAbleBtmBar = false;
        drawAbleBtmBarCnt = 0;
        (effBtmBarList_, slideMsgList_) = (new(), new());
        (compeCharaDataList_, compeCourseList_, compeCharaList_, compeHoleOutInfoList_) = (new(), new(), new(), new());
        (compeAdvertiseList_, compeTargetList_) = (new(), new());
        (endMonthIncomeRecordList_, endMonthCustomerNumRecordList_, endMonthCourseList_) = (new(), new(), new());
        customerNumRecord_ = new int[Months];
        (clubHouseAttributeList_, timeBarList_, userStoreSaleInfoList_) = (new(), new(), new());
        courseParam_old_ = new float[4];
        (buildEffList_, weatherLogList_) = (new(), new());
    }

    static int[][] MakePairs() => [.. Enumerable.Range(0, 7).Select(_ => new int[2])];

    /// <param name="isGameStart">Not used.</param>
    public void NewGame(bool isGameStart)
    {
        Init();
        var hub = apdat_;
        paramI_[PARAMI_YEARAWARS_RECORD_ORDER] = hub.yearRankingData_ is [var first, ..] ? first.order_ : 0;
        paramI_[PARAMI_YEARAWARS_COURSEOBJID] = -1;
        Reset_randomCharacterDataList();
        ResetTables(hub);
        TenantData.UpdateTownPopular();
        (hub.guestList_, hub.ballList_, hub.courseList_) = (new(), new(), new());
        (hub.vehicleList_, hub.groupList_, hub.advertiseList_) = (new(), new(), new());
    }

    /// <summary>Later tables look at those before them.</summary>
    static void ResetTables(AppData hub)
    {
        Array.ForEach(hub.characterData_ ?? [], row => row.NewGame());
        Array.ForEach(hub.itemData_ ?? [], row => row.NewGame());
        Array.ForEach(hub.rankUpTermData_ ?? [], row => row.NewGame());
        Array.ForEach(hub.tenantData_ ?? [], row => row.NewGame());
        Array.ForEach(hub.attributeData_ ?? [], row => row.NewGame());
        Array.ForEach(hub.tutorialData_ ?? [], row => row.NewGame());
        Array.ForEach(hub.courseCombiData_ ?? [], row => row.NewGame());
        Array.ForEach(hub.extendData_ ?? [], row => row.NewGame());
        Array.ForEach(hub.guestCommentData_ ?? [], row => row.NewGame());
        Array.ForEach(hub.generationData_ ?? [], row => row.NewGame());
        Array.ForEach(hub.compeData_ ?? [], row => row.NewGame());
        Array.ForEach(hub.advertiseData_ ?? [], row => row.NewGame());
        Array.ForEach(hub.groupData_ ?? [], row => row.NewGame());
    }

    /// <summary>Runs once, when all tables are there.</summary>
    public void Setting()
    {
        Set_collisionPos();
        MakeDisplayGuest();
        TenantData.UpdateTownPopular();
    }
}
