/*
 * Answers questions about the facilities, guests and items in play, and sends the player's view
 * after a guest. Most answers come from a fresh walk through the lists of the hub. Two things
 * outlast a call: the shuffled guest list, kept until Reset_randomCharacterDataList empties it,
 * and the counter that GetTenantRootNum leaves on each kind of facility.
 */
namespace game;

// Who and what is on the map.
partial class UserData
{
    /// <summary>The guests of the resort in an order that lasts for a month.</summary>
    Vector<CharacterData> randomCharaDataList = new();

    /// <summary>
    /// Null both where there is no tile and where the tile holds no facility.
    /// </summary>
    public Tenant Get_tenantFromAddress(int ax, int ay) => apdat_.map_.Get_mapchip(ax, ay)?.tenant_;
    public Tenant Get_tenantFromObjId(int objId) => Tenant.Get_tenant_fromObjId(objId);

    /// <summary>Kinds of facilities that stand somewhere.</summary>
    public int GetTenantRootNum()
    {
        // The counters live on the shared table rows, so those of the last call must go first.
        foreach (var kind in apdat_.tenantData_)
            kind.work_tenantNum_ = 0;
        var kinds = 0;
        foreach (var tenant in tenantList_)
        {
            var kind = tenant.Get_tenantData();
            // The counter rises for dungeons too, but they don't add to the result. Three
            // facilities of one kind, one of another and a dungeon give 2.
            if (kind.work_tenantNum_++ == 0 && kind.type_ != TenantData.TYPE_DUNGEON)
                kinds++;
        }
        return kinds;
    }

    /// <summary>Null when nobody of the kind is here.</summary>
    public Character2 Get_charaInTown(CharacterData charaData)
    {
        foreach (var guest in apdat_.guestList_)
        {
            if (guest.Is_objTypeGuest() && guest.Get_characterData() == charaData)
                return guest;
        }
        return null;
    }

    public bool IsHaveRecoverItem()
    {
        foreach (var item in apdat_.itemData_)
        {
            if (item.Get_haveNum() > 0 && item.recoverValue_ > 0)
                return true;
        }
        return false;
    }

    public MapchipData Get_plainMapchipData() => MapchipData.data_basePlainData;
    public int Get_townExtendIndex() => townExtendIndex_;
    public void Set_townExtendIndex(int townExtendIndex) => townExtendIndex_ = townExtendIndex;
    /// <summary>
    /// Weeks since the start, with year and month counted from 0: year 1, month 2, week 3 is
    /// (Months + 2) * ONE_DAY_WEEK + 3.
    /// </summary>
    public int GetGameStartWeekNum()
    {
        var calendar = apdat_.save_.ints;
        return (calendar[AppData.SAVEI_YEAR] * Months + calendar[AppData.SAVEI_MONTH]) * AppData.ONE_DAY_WEEK + calendar[AppData.SAVEI_WEEK];
    }

    /// <summary>
    /// Callers get the kept list itself, so a change they make stays for the next caller. A guest
    /// found after it was filled is missing until the reset.
    /// </summary>
    public Vector<CharacterData> Get_randomCharacterDataList()
    {
        var list = randomCharaDataList;
        if (!list.IsEmpty())
            return list;
        foreach (var guest in apdat_.characterData_)
        {
            if (guest.state_ != CharacterData.STATE_UNFINDED)
                list.Add(guest);
        }
        for (var i = 0; i < list.Size(); i++)
        {
            // The draw covers the whole list and may hit i itself, which changes nothing. Set
            // takes the value first, then the place.
            var other = GameUtil.Random(list.Size());
            var guest = list.Get(i);
            list.Set(list.Get(other), i);
            list.Set(guest, other);
        }
        return list;
    }

    public void Reset_randomCharacterDataList() => randomCharaDataList.RemoveAllElements();

    /// <summary>Back to the map, behind a guest of this kind.</summary>
    /// <returns>False: nobody of the kind is here, which the player was told.</returns>
    public bool ProcChaseCommandFromInfoWindow(CharacterData charaData)
    {
        if (Get_charaInTown(charaData) is { } guest)
            return Chase(guest);
        apdat_.ExecEvent(AppData.EVENT_CHARA_NOT_INTOWN, charaData.xls_name_, null);
        return false;
    }

    /// <returns>False: the guest has left.</returns>
    public bool ProcChaseCommandFromInfoWindow_chara(Character2 chara) =>
        chara != null && Character2.Get_charaObj(Character2.OBJTYPE_GUEST, chara.Get_objId()) is { } guest && Chase(guest);

    /// <summary>
    /// Its result is always true, so that both callers can pass it on as their own.
    /// </summary>
    static bool Chase(Character2 guest)
    {
        FormManager.GetInstance().ChangeCurrentForm(apdat_.frmGame_, false);
        apdat_.frmGame_.ChangeState(GameForm.STATE_CHASE_CHARA);
        apdat_.camera.ChangeState(Camera.STATE_CHASE);
        apdat_.camera.Set_cursorChara(guest);
        return true;
    }
}
