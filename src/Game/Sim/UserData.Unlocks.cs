/*
 * Keeps track of which menus are open and what is still new to the player. Events and menus are
 * bits in two entries of paramI_, set and read through BitUtil. Open_menu is the way to open a
 * single menu with its mark and message, while Open_allMenu opens them silently. For facilities,
 * SetIsExistBuildNew works out isBuildNew from the kinds and from what stands on the map, and
 * IsExistBuildNew reads that result. The shop and "new" questions go through the data afresh each
 * time.
 */
namespace game;

// What the player may use, and what he has not looked at yet.
partial class UserData
{
    // Bits of PARAMI_EVENTACTFLAG.
    public const int EVENTFLG_TENANTMOVE = 1;
    public const int EVENTFLG_INITBUILD_ROAD = 2;

    /// <summary>The player knows how to place a facility.</summary>
    public const int EVENTFLG_INITBUILD_TENANT = 4;

    /// <summary>Land can be bought.</summary>
    public const int EVENTFLG_EXTEND = 16;

    /// <summary>
    /// These numbers pick the bits in PARAMI_MENUOPENFLAG, so changing one changes which flags
    /// belong to the menu.
    /// </summary>
    public const int MENUOPENID_02_RANKUP = 2;
    public const int MENUOPENID_03_SHOP = 3;
    public const int MENUOPENID_08_CREATEGOLFCOURSE = 8;
    public const int MENUOPENID_09_COMPE = 9;
    public const int MENUOPENID_10_ADVERTISE = 10;
    public const int MENUOPENID_11_RIVAL = 11;
    public const int MENUOPENID_12_GROUPLIST = 12;
    public const int MENUOPENID_13_GUESTREQUEST = 13;

    const int PopupOfOpenMenu = 11;

    /// <summary>Something new can be built, by category of the building menu.</summary>
    public static readonly bool[] isBuildNew = new bool[6];

    /// <summary>
    /// The id is the bit's value and not its position: EVENTFLG_EXTEND is passed as 16, not as 4. A
    /// new flag therefore needs a power of two that is still free.
    /// </summary>
    public void On_eventFlg(int id) => paramI_[PARAMI_EVENTACTFLAG] = BitUtil.On(paramI_[PARAMI_EVENTACTFLAG], id);
    public void Off_eventFlg(int id) => paramI_[PARAMI_EVENTACTFLAG] = BitUtil.Off(paramI_[PARAMI_EVENTACTFLAG], id);
    public bool Check_eventFlg(int id) => BitUtil.Check(paramI_[PARAMI_EVENTACTFLAG], id);

    /// <summary>Each menu has two bits: open, and not yet looked at.</summary>
    static int GetMenuBit(int menuOpenId, bool isNew) => 1 << 2 * menuOpenId + (isNew ? 1 : 0);

    /// <summary>
    /// The sum is worked out before the shift, so menu 8 has bit 16 for open and bit 17 for new,
    /// and menu 13 has 26 and 27. An int has room for the numbers 0 to 15; 16 would wrap round to
    /// the bits of menu 0.
    /// </summary>
    public void On_menuOpenFlag(int menuOpenId, bool isNew) =>
        paramI_[PARAMI_MENUOPENFLAG] = BitUtil.On(paramI_[PARAMI_MENUOPENFLAG], GetMenuBit(menuOpenId, isNew));

    public void Off_menuOpenFlag(int menuOpenId, bool isNew) =>
        paramI_[PARAMI_MENUOPENFLAG] = BitUtil.Off(paramI_[PARAMI_MENUOPENFLAG], GetMenuBit(menuOpenId, isNew));

    public bool Is_menuOpenFlag(int menuOpenId, bool isNew) => BitUtil.Check(paramI_[PARAMI_MENUOPENFLAG], GetMenuBit(menuOpenId, isNew));

    /// <summary>A menu that is open already stays as it is.</summary>
    public void Open_menu(int menuOpenId, bool drawNew, bool drawPopUp)
    {
        // Because of this the mark, the message and Init_advertiseOk come only with the first
        // opening, and callers may ask again freely.
        if (Is_menuOpenFlag(menuOpenId, false))
            return;
        On_menuOpenFlag(menuOpenId, false);
        if (drawNew)
            On_menuOpenFlag(menuOpenId, true);
        // Menus without a name in GetMenuName, such as 11 and 12, open without a message even when
        // one is asked for.
        if (drawPopUp && GetMenuName(menuOpenId) is { } name)
            apdat_.AddPopupMessage(PopupOfOpenMenu, $"{MyFormBase.LT(name)}\t{MyFormBase.LT(GetMenuAbove(menuOpenId))}");
        if (menuOpenId == MENUOPENID_10_ADVERTISE)
            Init_advertiseOk();
    }

    static string GetMenuName(int menuOpenId) => menuOpenId switch
    {
        MENUOPENID_02_RANKUP => "ランクアップ",
        MENUOPENID_03_SHOP => "ショップ",
        MENUOPENID_08_CREATEGOLFCOURSE => "コース作成",
        MENUOPENID_09_COMPE => "ゴルフコンペ",
        MENUOPENID_10_ADVERTISE => "宣伝をする",
        MENUOPENID_13_GUESTREQUEST => "お客の要望",
        _ => null,
    };

    static string GetMenuAbove(int menuOpenId) => menuOpenId is MENUOPENID_08_CREATEGOLFCOURSE or MENUOPENID_09_COMPE ? "コース" : "役場";

    /// <summary>
    /// Sets only the open bits, so no menu gets a mark or a message. A later Open_menu for one of
    /// these returns at once. As it goes round Open_menu, it has to call Init_advertiseOk itself.
    /// </summary>
    public void Open_allMenu()
    {
        ReadOnlySpan<int> menus =
        [
            MENUOPENID_08_CREATEGOLFCOURSE, MENUOPENID_09_COMPE, MENUOPENID_10_ADVERTISE, MENUOPENID_02_RANKUP,
            MENUOPENID_03_SHOP, MENUOPENID_11_RIVAL, MENUOPENID_12_GROUPLIST, MENUOPENID_13_GUESTREQUEST,
        ];
        foreach (var menu in menus)
            On_menuOpenFlag(menu, false);
        Init_advertiseOk();
    }

    public void RefreshNewItem()
    {
        foreach (var item in apdat_.itemData_)
            item.new_ = false;
    }

    public void RefreshNewTenantData()
    {
        foreach (var kind in apdat_.tenantData_)
            kind.new_ = false;
        SetIsExistBuildNew();
    }

    /// <summary>
    /// A category counts as new while it holds a kind that can be built and of which none stands
    /// yet; new_ plays no part. The answer is stored, so call this again after facilities are
    /// placed or removed or a kind becomes available, or the menu shows an old state.
    /// </summary>
    public void SetIsExistBuildNew()
    {
        Array.Clear(isBuildNew);
        var kinds = apdat_.tenantData_;
        // All marks go off before the standing facilities set theirs. Otherwise a kind whose last
        // facility was removed would still count as built.
        foreach (var kind in kinds)
            kind.Off_gameFlag(TenantData.GAMEFLAG_IS_BUILDNOW);
        foreach (var tenant in tenantList_)
            tenant.Get_tenantData().On_gameFlag(TenantData.GAMEFLAG_IS_BUILDNOW);
        foreach (var kind in kinds)
        {
            // The category is used as an index, so it must lie between 0 and 5.
            if (CanBuild(kind) && !kind.Check_gameFlag(TenantData.GAMEFLAG_IS_BUILDNOW))
                isBuildNew[kind.category_] = true;
        }
    }

    /// <summary>
    /// The kind must be found, buildable and of one of the two types. Kinds with
    /// SPPROCTYPE_NUMTENANT are limited by stock, so they also need at least one in hand.
    /// </summary>
    static bool CanBuild(TenantData kind) =>
        kind.state_ != TenantData.STATE_UNFINDED && kind.Check(TenantData.FLAG_BUILDABLE)
        && kind.type_ is TenantData.TYPE_MAPOBJ or TenantData.TYPE_TENANT
        && (!kind.IsSpProc(TenantData.SPPROCTYPE_NUMTENANT) || kind.Get_haveNum() > 0);

    /// <summary>
    /// Only the first three categories count here, though isBuildNew is filled for all six.
    /// </summary>
    public bool IsExistBuildNew() => isBuildNew[0] || isBuildNew[1] || isBuildNew[2];

    /// <summary>The shop has items that the player has not seen yet.</summary>
    /// <param name="costType">What they are paid with; -1 = any.</param>
    public bool IsExist_shopSeeItem(int costType)
    {
        foreach (var item in apdat_.itemData_)
        {
            // Sold out items don't count, even if the player never saw them.
            if (item.Get_restNum() > 0 && (costType == -1 || item.Get_buyCostType() == costType) && !item.Check_gameFlag(ItemData.GAMEFLAG_SHOP_SEE))
                return true;
        }
        return false;
    }

    /// <summary>The shop has facilities that the player has not seen yet.</summary>
    /// <param name="categoryId">Page of the shop; others than 0 and 1 = all.</param>
    public bool IsExist_shopSeeTenant(int categoryId)
    {
        foreach (var kind in apdat_.tenantData_)
        {
            if (IsOnPage(kind, categoryId) && IsSold(kind) && !kind.Check_gameFlag(TenantData.GAMEFLAG_IS_SHOPSEE))
                return true;
        }
        return false;
    }

    /// <summary>
    /// Categories 0 and 1 belong to page 0, category 2 to page 1, and 3 and above to both.
    /// </summary>
    static bool IsOnPage(TenantData kind, int page) => page switch
    {
        0 => kind.category_ != 2,
        1 => kind.category_ >= 2,
        _ => true,
    };

    /// <summary>
    /// A rank of -1 means never for sale. Otherwise the kind is sold from that rank on: with
    /// sellTownRank_ 3 it appears at town rank 3 and stays for higher ones, until the player has
    /// it.
    /// </summary>
    internal bool IsSold(TenantData kind) =>
        !kind.Check(TenantData.FLAG_DEBUGMODE_NOTOPEN) && kind.state_ != TenantData.STATE_HAVE
        && kind.sellTownRank_ != -1 && kind.sellTownRank_ <= townRank_;

    public bool IsExistCharaNew()
    {
        foreach (var guest in apdat_.characterData_)
        {
            // new_ alone is not enough: a guest still in state 0 is passed over, whatever the mark
            // says.
            if (guest.state_ != 0 && guest.new_)
                return true;
        }
        return false;
    }

    public bool Is_existItemNew()
    {
        foreach (var item in apdat_.itemData_)
        {
            if (item.state_ != 0 && item.new_)
                return true;
        }
        return false;
    }

    /// <summary>
    /// The setting is static, so it belongs to the program as a whole and not to one UserData.
    /// </summary>
    public static void Set_padKeySelectOn(bool on) => PAD_KEY_SELECT_ON = on;
    public static bool Is_padKeySelectOn() => PAD_KEY_SELECT_ON;
}
