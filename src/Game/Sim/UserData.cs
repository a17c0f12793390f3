namespace game;

/// <summary>The player's state: all that no tile, facility, guest or hole holds.</summary>
public partial class UserData
{
    public const int PARAMI_ACTBUILD_NUM = 3;
    public const int PARAMI_PRESIDENT_GENDER = 6;
    public const int PARAMI_FIRSTMINUSEVENT_MONTHNUM = 12;
    public const int PARAMI_MAX = 97;

    /// <summary>The pad's select key is held. The screens that hurry then clear this on every update.</summary>
    public static bool PAD_KEY_SELECT_ON;

    static UserData instance;

    public int storePopuarPoint_, storePopuarPointStock_, townRank_;
    public int[] paramI_ = new int[PARAMI_MAX];
    public Vector<Tenant> tenantList_ = new();

    public static UserData GetInstance() => instance ??= new UserData();

    public void NewGame(bool isGameStart)
    {
        Array.Clear(paramI_);
        paramI_[PARAMI_SIDELINE_COURSEOBJID] = -1;
        slideMsgList_.RemoveAllElements();
        ResetTables();
        TenantData.UpdateTownPopular();
        var hub = AppData.GetInstance();
        (hub.guestList_, hub.ballList_, hub.courseList_) = (new(), new(), new());
        (hub.vehicleList_, hub.groupList_, hub.advertiseList_) = (new(), new(), new());
    }

    public void Reflect_continueGameData(bool isGameStart) { }
    public void Serialize(OutputStream os) { }
    public void Deserialize(InputStream stream) { }
    public void Deserialize_final() { }

    public void Cal_townAttributeAll() { }
    public void Proc_townAttributeTrend(bool init) { }
    public void Create_clubHouse_attributeName() { }
    public void Remove_notUseAdvertise() { }
    public void Proc_checkExtendAble() { }
    public void Proc_comeback_numTenantNum() { }

    public void RecordAddMoney(int recordId, long add) { }
    public void RecordSubMoney(int recordId, int sub) { }
    public void Add_popular_regist(int value, bool effect, int recordId) { }
    public void Add_researchPoint(int kind, int add) { }
    public void Open_menu(int id, bool mark, bool popup) { }
    public void Stock_shopItem() { }
    public bool Is_compeState(int state) => state == 0;

    /// <summary>Runs once, when all tables are there.</summary>
    public void Setting() => MakeDisplayGuest();

    /// <summary>Places where a campaign can start now.</summary>
    public int Get_advertiseOkNum() => 0;

    /// <summary>The shop has facilities of this kind that the player has not seen yet.</summary>
    public bool IsExist_shopSeeTenant(int category) => false;
    public void Draw_openTournamentInfo(Graphics g, int ox, int oy, int imgId) { }
}
