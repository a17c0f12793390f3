/*
 * Gives table rows and other code their way to the player's state. Event flags and menu flags are
 * each packed into one word of paramI_, which the helpers read, change through BitUtil and write
 * back. Bonus reports are queued as rows of numbers in bonusReportList_. ResetTables instead goes
 * to the tables in AppData and has their rows restore themselves.
 */
namespace game;

// What the rows of the data tables ask of the player's state.
partial class UserData
{
    public const int RESEARCHP_SATISFY = 0;
    public const int RESEARCHP_NATURE = 1;

    public const int COSTTYPE_RP_SATISFY = 0;
    public const int COSTTYPE_RP_NATURE = 1;
    public const int COSTTYPE_MONEY = 2;

    public const int BONUSREPORTTYPE_GUEST_RANKUP = 1;
    public const int BONUSREPORTTYPE_GUEST_MEMBERCARD = 2;
    public const int BONUSREPORTTYPE_GUEST_CLEARREQUEST = 3;

    public const int MENUOPENID_09_COMPE = 9;
    public const int EVENTFLG_EXTEND = 16;

    public const int PARAMI_EVENTACTFLAG = 1;
    public const int PARAMI_MENUOPENFLAG = 2;
    public const int PARAMI_APPEAR_EVA = 11;
    public const int PARAMI_ADVERTISENUM = 54;
    public const int PARAMI_COMPENUM = 60;

    public Vector<int[]> bonusReportList_ = new();
    public Vector<Course> compeCourseList_ = new();

    /// <summary>Brings every table back to the state of a new game. Later tables look at those before them.</summary>
    static void ResetTables()
    {
        var hub = AppData.GetInstance();
        // A table that is null counts as empty and is passed over; a null row inside a table would
        // throw.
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

    /// <summary>
    /// The id is the bit's value, not its place: EVENTFLG_EXTEND is 16, which is bit 4. Menu ids
    /// are places.
    /// </summary>
    public bool Check_eventFlg(int id) => BitUtil.Check(paramI_[PARAMI_EVENTACTFLAG], id);
    public void On_eventFlg(int id) => paramI_[PARAMI_EVENTACTFLAG] = BitUtil.On(paramI_[PARAMI_EVENTACTFLAG], id);

    /// <summary>Each menu has two bits: open, and not yet looked at.</summary>
    static int GetMenuBit(int menuOpenId, bool isNew) => 1 << 2 * menuOpenId + (isNew ? 1 : 0);
    /// <summary>
    /// Menu 9 has bits 18 (open) and 19 (new). Ids must stay within 0 to 15: id 16 would shift an
    /// int by 32, which C# takes as 0, and so hit the bits of menu 0.
    /// </summary>
    public bool Is_menuOpenFlag(int menuOpenId, bool isNew) => BitUtil.Check(paramI_[PARAMI_MENUOPENFLAG], GetMenuBit(menuOpenId, isNew));
    public void On_menuOpenFlag(int menuOpenId, bool isNew) =>
        paramI_[PARAMI_MENUOPENFLAG] = BitUtil.On(paramI_[PARAMI_MENUOPENFLAG], GetMenuBit(menuOpenId, isNew));

    /// <summary>
    /// The row is type, 0, data id, the type's own numbers and a closing 0, so two such numbers
    /// make a row of six.
    /// </summary>
    public void Regist_bonusReport(int type, int dataId, int[] paramsAry) => bonusReportList_.Add([type, 0, dataId, .. paramsAry, 0]);

    public bool Is_compeNow() => !Is_compeState(0);
    public CompeData Get_compeData() => null;
    public long Get_yearSales(bool isUpdateMonth) => 0;
    public int Get_btmBarAy(int type) => 0;

    /// <returns>Null when no vehicle of this kind can come.</returns>
    public Character2 Create_vehicleObj(int vehicleId, int vehicleImgId, int appearWait) => new();
}
