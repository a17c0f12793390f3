namespace game;

/// <summary>
/// A guest or a vehicle on the map. Beside this file: .Slots (the words for its numbers), .Save, .Draw, and what it does.
/// Facing: 0 right-up, 1 right-down, 2 left-down, 3 left-up.
/// </summary>
public partial class Character2
{
    /// <summary>World units that a guest walks in a tick.</summary>
    public const float MOVE_SPEED = 6.7f;

    /// <summary>A guest as new arrivals judge holes.</summary>
    const int UsualStandard = 130;

    /// <summary>Commands that wait; the first one runs.</summary>
    public Vector<int[]> script_;

    /// <summary>Where new commands go; -1 = behind all others.</summary>
    public int insertScriptIndex_ = -1;

    /// <summary>In the world: 100 units a tile, y up.</summary>
    public Vector3D pos_;

    /// <summary>Goal of the way, goal of the running step, and the last step's speed.</summary>
    public Vector3D goalPos_, goalPos2_, v_;
    public Vector3D old_pos = new();

    /// <summary>Tile on which it stands.</summary>
    public int[] address_;
    internal Mapchip Tile => apdat_.map_.Get_mapchip(address_[0], address_[1]);

    /// <summary>On the map picture: now, at the end of this tick and of the last one. The facing follows from the last two.</summary>
    public int[] screen_pos_, screenShadow_pos_, old_screenShadow_pos_;

    public Group group_;

    /// <summary>While it plays a hole.</summary>
    public Ball ball_;

    public int flag_, stateValue_, beforeMoveState_, nonGravityCnt_, moveStopCnt_;

    /// <summary>Tiles that it still walks to, and which of them is next.</summary>
    public Vector<int[]> routeData_;
    public int routeIndex_;

    /// <summary>Visits by kind of place, and where it goes now.</summary>
    public int[] usePlaceNum_, useTenant_;

    /// <summary>Number of the facility that it used last, and how many it has used.</summary>
    public int lastUseTenantUID_, cntUseTenant_;

    /// <summary>Facilities that it has been to, again and again in the order of its visits.</summary>
    public Vector<Tenant> goTenantList_;

    public int[] paramI_;
    public float[] paramF_;

    /// <summary>Numbers of the pictures it is put together from.</summary>
    public int[] charaImgInfo_;

    /// <summary>Balls that went out of bounds on this hole.</summary>
    public Vector<int[]> obAddressList_;

    /// <summary>The gauge that fills after a hole.</summary>
    public int[] recordEffAry_;

    /// <summary>Balloons, money and signs over its head: kind, age in ticks, then what the kind needs.</summary>
    public Vector<int[]> effect_ = new();

    // Work that no save holds.
    public int workValue2_, work_value1_, work_vehicleGoalCnt;
    public float temp_dis;

    /// <summary>No tile nearby can be walked on.</summary>
    public bool chInMoveAreaFlag_;

    static AppData apdat_ => AppData.GetInstance();
    static UserData udat_ => UserData.GetInstance();

    public Character2() => Init();

    public void Init()
    {
        script_ = new Vector<int[]>();
        (pos_, shadowPos_, goalPos_, goalPos2_, v_) = (new(), new(), new(), new(), new());
        (address_, screen_pos_, screenShadow_pos_, old_screenShadow_pos_) = (new int[2], new int[2], new int[2], new int[2]);
        (group_, ball_) = (null, null);
        flag_ = stateValue_ = beforeMoveState_ = nonGravityCnt_ = moveStopCnt_ = routeIndex_ = lastUseTenantUID_ = cntUseTenant_ = 0;
        (routeData_, goTenantList_, obAddressList_) = (new(), new(), new());
        (usePlaceNum_, useTenant_) = (new int[3], new int[4]);
        (paramI_, paramF_) = (new int[PARAMI_MAX], new float[PARAMF_MAX]);
        (charaImgInfo_, recordEffAry_) = (new int[CHARA_IMGINFO_MAX], new int[8]);
        paramI_[PARAMI_COURSESTANDARD_EVA] = UsualStandard;
        paramI_[PARAMI_HAVE_ITEMDATAID] = -1;
    }

    /// <param name="charaDataId">Row of the character table, or the kind of vehicle.</param>
    public void Init_param(int objType, int objId, int charaDataId)
    {
        Set_objType(objType);
        Set_objId(objId);
        Set_characterDataId(charaDataId);
        Change_direct(0);
        flag_ = cntUseTenant_ = 0;
        Change_state(STATE_GOTENANT);
        On_gameFlag(GAMEFLAG_ANIME);
        if (objType != OBJTYPE_GUEST)
            return;
        Set_userTeam(1);
        var row = Get_characterData();
        if (row.Get_imgInfo() is [var body, var hand, var hat, var head, var weapon, ..])
            Set_imgInfoAll(body, hand, hat, head, weapon);
        paramI_[PARAMI_RECORDEFF_VALUEMAX] = row.Get_recordEff_guestValueMax();
    }

    /// <summary>A guest comes to the resort.</summary>
    public static Character2 Generate_guest(int dataId)
    {
        var guest = new Character2();
        guest.Init_param(OBJTYPE_GUEST, Get_guestObjId(), dataId);
        apdat_.guestList_.Add(guest);
        return guest;
    }

    /// <summary>On the way between the holes, in a cart.</summary>
    public bool Is_useCartDraw() => BitUtil.Check(paramI_[PARAMI_GAMEFLAG2], GAMEFLAG2_CART) && Is_seb(SEB_H_WALK)
        && paramI_[PARAMI_GOTYPE] is GOTYPE_GOLF_TO_AUTODOOR or GOTYPE_GOLF_STARTPOS && !BitUtil.Check(flag_, FLG_GOHOME);
}
