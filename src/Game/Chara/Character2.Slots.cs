namespace game;

// The words of guests and vehicles: slots, flags, states. All of them are saved: never renumber.
partial class Character2
{
    // Whole numbers in paramI_.
    public const int PARAMI_GAMEFLAG = 0;

    /// <summary>Where the running walk leads; see the GOTYPE_ constants.</summary>
    public const int PARAMI_GOTYPE = 1;
    public const int PARAMI_DEPTH = 2;

    /// <summary>Brings a seated guest in front of his seat.</summary>
    public const int PARAMI_ADDDEPTH_SOFA = 3;

    /// <summary>How often no way home was found.</summary>
    public const int PARAMI_NOWAYHOME_CNT = 4;
    public const int PARAMI_IS_USERTEAM = 5;
    public const int PARAMI_SHIP_ENTRANCE_DIRECT = 10;
    public const int PARAMI_BUYWEAPON_EFFAY = 28;

    /// <summary>Points in the choice of a facility.</summary>
    public const int PARAMI_GOTENANT_PONIT = 30;
    public const int PARAMI_OBJID = 34;

    /// <summary>Guests: row of the character table. Vehicles: their kind.</summary>
    public const int PARAMI_DATAID = 35;
    public const int PARAMI_DIRECT = 36;
    public const int PARAMI_STATE = 37;
    public const int PARAMI_STATECNT = 38;
    public const int PARAMI_STEP = 39;
    public const int PARAMI_STEPCNT = 40;
    public const int PARAMI_SEB = 41;

    /// <summary>Ticks since the pose was set, and since it really changed.</summary>
    public const int PARAMI_SEBCNT = 42;
    public const int PARAMI_SEBCNT2 = 43;
    public const int PARAMI_SEBCNT_FACE = 44;
    public const int PARAMI_ANIMEINDEX = 45;
    public const int PARAMI_GOLFSTATE = 46;
    public const int PARAMI_GOLFSTATECNT = 47;
    public const int PARAMI_GOLFSTEP = 48;
    public const int PARAMI_GOLFSTEPCNT = 49;

    /// <summary>Strokes on this hole.</summary>
    public const int PARAMI_GOLF_SHOTNUM = 50;
    public const int PARAMI_GOLF_SHOTNUM_SAVE = 51;

    /// <summary>Tile that the shot aims at; nobody else may.</summary>
    public const int PARAMI_GOLF_SHOT_ADDRESSX = 52;
    public const int PARAMI_GOLF_SHOT_ADDRESSY = 53;
    public const int PARAMI_GOLF_SHOTPATTERN = 54;
    public const int PARAMI_GOLF_BALLPOSX = 55;
    public const int PARAMI_GOLF_BALLPOSY = 56;
    public const int PARAMI_GOLF_BALLPOSZ = 57;
    public const int PARAMI_GOLF_SHOT_DIRECT = 58;

    // Of the last hole.
    public const int PARAMI_GOLF_COURSE_RESULTID = 59;
    public const int PARAMI_GOLF_COURSE_PERNUM = 60;
    public const int PARAMI_GOLF_COURSE_SCORE = 61;
    public const int PARAMI_GOLF_TOTAL_SCORE = 62;
    public const int PARAMI_USETENANT_CNT = 63;
    public const int PARAMI_HAVEMONEY = 64;

    /// <summary>What the guest expects of a hole.</summary>
    public const int PARAMI_COURSESTANDARD_EVA = 65;

    // The guest's marker in the bar at the bottom of a competition.
    public const int PARAMI_COMPE_DRAWBTM_PX = 66;
    public const int PARAMI_COMPE_DRAWBTM_STARTX = 67;
    public const int PARAMI_COMPE_DRAWBTM_GOALX = 68;
    public const int PARAMI_COMPE_DRAWBTM_MOVECNT = 69;
    public const int PARAMI_COMPE_DRAWBTM_WAIT = 70;
    public const int PARAMI_COMPE_DRAWBTM_COURSEINDEX = 71;
    public const int PARAMI_COMPE_SCORE = 72;
    public const int PARAMI_COMPE_PROGRESSCOURSENUM = 73;
    public const int PARAMI_HAVE_ITEMDATAID = 74;
    public const int PARAMI_HAVEBAG = 75;
    public const int PARAMI_BADPOINT_CNT = 76;
    public const int PARAMI_RECORDEFF_VALUEMAX = 77;
    public const int PARAMI_VEHICLE_IMGID = 78;
    public const int PARAMI_GREENPAT_NUM = 79;

    // What a bus comes for, and whom it brings.
    public const int PARAMI_BUS_EVENTTYPE = 81;
    public const int PARAMI_BUS_OBJ_DATAID = 82;
    public const int PARAMI_BUS_GROUP_DATAID = 83;
    public const int PARAMI_OBJTYPE = 84;
    public const int PARAMI_GOLF_SHOTPATTERN_OLD = 85;

    /// <summary>Face that shows for a while, and the ticks that it still does.</summary>
    public const int PARAMI_FACEFLAG_ID = 86;
    public const int PARAMI_FACEFLAG_CNT = 87;
    public const int PARAMI_COMPE_COURSECORE1 = 88;
    public const int PARAMI_COMPE_COURSECORE2 = 89;
    public const int PARAMI_COMPE_COURSECORE3 = 90;
    public const int PARAMI_COMPE_COURSECORE4 = 91;
    public const int PARAMI_COMPE_COURSECORE5 = 92;
    public const int PARAMI_GOLF_SCORE = 93;
    public const int PARAMI_COMPE_COURSEINDEX = 94;

    /// <summary>Ticks on one tile during a competition.</summary>
    public const int PARAMI_COMPE_NOTACTION_CNT = 95;
    public const int PARAMI_OLD_ADDRESS_X = 96;
    public const int PARAMI_OLD_ADDRESS_Y = 97;
    public const int PARAMI_GAMEFLAG2 = 98;
    public const int PARAMI_CART_STATE = 99;
    public const int PARAMI_CART_STATECNT = 100;
    public const int PARAMI_CART_STEP = 101;
    public const int PARAMI_CART_STEPCNT = 102;
    public const int PARAMI_MAX = 103;

    // Numbers in paramF_.
    public const int PARAMF_RIDEAY = 0;
    public const int PARAMF_BATTLE_ITEMUSERATE = 1;

    /// <summary>How high the guest hops.</summary>
    public const int PARAMF_EFF_JUMPY = 2;
    public const int PARAMF_MAX = 3;

    // Bits of PARAMI_GAMEFLAG. The first ones choose the face and are set only while a figure is drawn.
    public const int GAMEFLAG_FACE_NORMAL = 1;
    public const int GAMEFLAG_FACE_TALK = 2;
    public const int GAMEFLAG_FACE_SMILE = 4;
    public const int GAMEFLAG_FACE_SLEEP = 8;
    public const int GAMEFLAG_FACE_SLEEPMOUTH = 16;
    public const int GAMEFLAG_FACE_SURPRISE = 32;
    public const int GAMEFLAG_FACE_ONLY = 64;

    /// <summary>The world removes the guest after its update.</summary>
    public const int GAMEFLAG_OBJ_DELETE = 256;
    public const int GAMEFLAG_NOTDRAW_CLUB = 1024;

    /// <summary>The facing does not follow the way.</summary>
    public const int GAMEFLAG_NOTCHANGE_DIRECT = 2048;
    public const int GAMEFLAG_NOTDISP = 65536;
    public const int GAMEFLAG_ANIME = 131072;
    public const int GAMEFLAG_GOLF_HOLEOUT = 262144;

    /// <summary>This hole is paid.</summary>
    public const int GAMEFLAG_GOLF_INCOME = 524288;
    public const int GAMEFLAG_COMPE_JOIN = 2097152;
    public const int GAMEFLAG_COMPE_JOIN_START = 4194304;

    /// <summary>The marker in the bar at the bottom shows.</summary>
    public const int GAMEFLAG_COMPE_ISDRAW = 8388608;

    /// <summary>In high spirits: pays twice.</summary>
    public const int GAMEFLAG_AURA = 16777216;
    public const int GAMEFLAG_AURA_ONCE = 33554432;
    public const int GAMEFLAG_BADFUKIDASHI = 67108864;
    public const int GAMEFLAG_MISSSHOT = 134217728;

    /// <summary>The bus still has to tell whom it brings.</summary>
    public const int GAMEFLAG_BUS_EVENTFLAG = 268435456;
    public const int GAMEFLAG_FOLLOW_ADJUSTDIS = 536870912;
    public const int GAMEFLAG_BUS_COMPE_NOTROUTE = 1073741824;

    // Bits of PARAMI_GAMEFLAG2.
    public const int GAMEFLAG2_CHECK_GOTENANT = 1;
    public const int GAMEFLAG2_CART = 2;

    // Bits of flag_.
    public const int FLG_MOVESTOP = 64;

    /// <summary>On the way home.</summary>
    public const int FLG_GOHOME = 512;
    public const int FLG_GOHOME_NOTRETURN = 1024;

    public const int OBJTYPE_GUEST = 0;
    public const int OBJTYPE_VEHICLE = 1;

    public const int STATE_GOTENANT = 0;
    public const int STATE_QUILLON2_TENANT_ORDER = 1;
    public const int STATE_QUILLON2_TENANT_USE = 2;
    public const int STATE_TENANT_USE = 3;
    public const int STATE_HUMAN_WIN = 4;
    public const int STATE_GOHOME = 5;
    public const int STATE_GOLF = 6;

    public const int GOTYPE_FREE = 0;
    public const int GOTYPE_GOHOME = 1;
    public const int GOTYPE_VEHICLEPLACE = 7;
    public const int GOTYPE_VEHICLE_GOAL = 8;

    /// <summary>To the tee.</summary>
    public const int GOTYPE_GOLF_STARTPOS = 10;
    public const int GOTYPE_GOLF_BALLPOS = 11;
    public const int GOTYPE_GOLF_TO_AUTODOOR = 12;

    public static readonly string[] GOTYPE_NAME =
    [
        "GOTYPE_FREE", "GOTYPE_GOHOME", "GOTYPE_GOHOME_AIR", "GOTYPE_FREE_OUT", "GOTYPE_FREE_INTOWN", "GOTYPE_SEA", "GOTYPE_SEA_GOHOME",
        "GOTYPE_VEHICLEPLACE", "GOTYPE_VEHICLE_GOAL", "GOTYPE_VEHICLEPLACE_AIR", "GOTYPE_GOLF_STARTPOS", "GOTYPE_GOLF_BALLPOS", "GOTYPE_GOLF_TO_AUTODOOR",
    ];

    // Poses: rows of the table of figures.
    public const int SEB_H_WALK = 0;
    public const int SEB_H_STAND = 1;
    public const int SEB_H_CHEER = 2;
    public const int SEB_H_HAVE1 = 3;
    public const int SEB_H_HAVE2 = 4;
    public const int SEB_H_SWING = 5;
    public const int SEB_H_PAT = 6;
    public const int SEB_H_SIT = 7;
    public const int SEB_H_SITEAT = 8;
    public const int SEB_H_APPLUSE = 9;
    public const int SEB_H_HAVEWALK1 = 10;
    public const int SEB_H_HAVEWALK2 = 11;

    public const int GOLFSTATE_NONE = 0;
    public const int GOLFSTATE_GOLF = 1;

    public const int VEHICLEID_SHIP = 0;
    public const int VEHICLEID_BUS = 1;
    public const int VEHICLEID_BALLOON = 2;
    public const int VEHICLEID_AIRSHIP = 3;

    public const int BUS_EVENTTYPE_COMPE = 0;
    public const int BUS_EVENTTYPE_GENERATION_LVUP = 1;
    public const int BUS_EVENTTYPE_GROUP_LVUP = 2;
    public const int BUS_EVENTTYPE_ADVERTISE_BONUS = 3;

    // Of usePlaceNum_.
    public const int USE_TENANT = 0;
    public const int USE_GOLF = 1;
    public const int USE_RETURN = 2;

    // Of useTenant_.
    public const int USET_AX = 0;
    public const int USET_AY = 1;
    public const int USET_TDATAID = 2;
    public const int USET_TUID = 3;

    // Of charaImgInfo_.
    public const int CHARA_IMGINFO_BODY = 0;
    public const int CHARA_IMGINFO_HAND = 1;
    public const int CHARA_IMGINFO_HAT = 2;
    public const int CHARA_IMGINFO_HEAD = 3;
    public const int CHARA_IMGINFO_WEAPONDATAID = 4;
    public const int CHARA_IMGINFO_MAX = 5;

    // Where golfers wait: before the tee, behind the last hole of a competition, before the tee as a party.
    public const int WAITPOS_START = 0;
    public const int WAITPOS_END = 1;
    public const int WAITPOS_START_GROUP = 2;

    public int Get_objId() => paramI_[PARAMI_OBJID];
    public void Set_objId(int objId) => paramI_[PARAMI_OBJID] = objId;
    public int Get_objType() => paramI_[PARAMI_OBJTYPE];
    public void Set_objType(int objType) => paramI_[PARAMI_OBJTYPE] = objType;
    public bool Is_objTypeGuest() => Get_objType() == OBJTYPE_GUEST;
    public bool Is_objTypeVehicle() => Get_objType() == OBJTYPE_VEHICLE;
    public bool Is_equalObj(Character2 chara) => chara != null && chara.Get_objId() == Get_objId();

    public void Set_characterDataId(int id) => paramI_[PARAMI_DATAID] = id;
    public CharacterData Get_characterData() => apdat_.characterData_[paramI_[PARAMI_DATAID]];
    public int Get_direct() => paramI_[PARAMI_DIRECT];
    public void Change_direct(int direct) => paramI_[PARAMI_DIRECT] = direct;
    public int Get_animeIndex() => paramI_[PARAMI_ANIMEINDEX];
    public void Set_animeIndex(int index) => paramI_[PARAMI_ANIMEINDEX] = index;
    public int Get_seb() => paramI_[PARAMI_SEB];
    public bool Is_seb(int seb) => Get_seb() == seb;

    /// <summary>Begins a pose, also when the guest holds it already.</summary>
    public void Change_seb(int seb)
    {
        if (paramI_[PARAMI_SEB] != seb)
            paramI_[PARAMI_SEBCNT2] = 0;
        (paramI_[PARAMI_SEB], paramI_[PARAMI_SEBCNT]) = (seb, 0);
    }

    /// <summary>The one way to enter a state.</summary>
    public void Change_state(int next_state)
    {
        if (next_state == STATE_GOTENANT)
            beforeMoveState_ = 0;
        (paramI_[PARAMI_STATE], paramI_[PARAMI_STATECNT], stateValue_, paramI_[PARAMI_ANIMEINDEX]) = (next_state, 0, 0, 0);
        if (next_state == STATE_GOTENANT)
            Change_seb(SEB_H_WALK);
    }

    public int Get_state() => paramI_[PARAMI_STATE];

    public bool Check_gameFlag(int flag) => BitUtil.Check(paramI_[PARAMI_GAMEFLAG], flag);
    public void On_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.On(paramI_[PARAMI_GAMEFLAG], flag);
    public void Off_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.Off(paramI_[PARAMI_GAMEFLAG], flag);
    public void Off_gameFlag2(int flag2) => paramI_[PARAMI_GAMEFLAG2] = BitUtil.Off(paramI_[PARAMI_GAMEFLAG2], flag2);

    public void Set_userTeam(int team) => paramI_[PARAMI_IS_USERTEAM] = team;
    public int Get_userTeamId() => paramI_[PARAMI_IS_USERTEAM];
    public bool Is_userTeam() => Get_userTeamId() == 1;

    public int Get_haveItemDataId() => paramI_[PARAMI_HAVE_ITEMDATAID];
    public void Set_haveItemDataId(int id) => paramI_[PARAMI_HAVE_ITEMDATAID] = id;
    public bool Is_haveItem() => Get_haveItemDataId() != -1;
    public bool Is_haveBag() => paramI_[PARAMI_HAVEBAG] != 0;

    public int Get_golfState() => paramI_[PARAMI_GOLFSTATE];
    public int Get_golfStep() => paramI_[PARAMI_GOLFSTEP];
    public int Get_tournamentScore() => paramI_[PARAMI_COMPE_SCORE];

    public Group Get_group() => group_;
    public void Set_group(Group group) => group_ = group;
    public Character2 Get_leader() => group_?.Get_leader();
    public Course Get_course() => group_?.course_;

    /// <param name="objDataId">Whose level rose, or which competition begins.</param>
    /// <param name="busGroupDataId">The circle that comes.</param>
    public void Set_busParam(int busEventType, int objDataId, int busGroupDataId) =>
        (paramI_[PARAMI_BUS_EVENTTYPE], paramI_[PARAMI_BUS_OBJ_DATAID], paramI_[PARAMI_BUS_GROUP_DATAID]) = (busEventType, objDataId, busGroupDataId);

    public static Character2 Get_charaObj(int objType, int objId)
    {
        foreach (var chara in objType == OBJTYPE_VEHICLE ? apdat_.vehicleList_ : apdat_.guestList_)
        {
            if (chara.Get_objId() == objId)
                return chara;
        }
        return null;
    }

    public static int Get_guestObjId() => GetNextObjId(apdat_.guestList_);
    public static int Get_vehicleObjId() => GetNextObjId(apdat_.vehicleList_);

    static int GetNextObjId(Vector<Character2> list)
    {
        var last = -1;
        foreach (var chara in list)
            last = Math.Max(last, chara.Get_objId());
        return last + 1;
    }
}
