namespace game;

// The running competition: from the bus that brings the entrants to the last one who holes out.
partial class UserData
{
    public const int COMPESTATE_00_NONE = 0;

    /// <summary>The bus is on its way, or the entrants walk to the first tee.</summary>
    public const int COMPESTATE_01_PRIPARE = 1;
    public const int COMPESTATE_02_MAIN = 2;

    /// <summary>The strip slides away.</summary>
    public const int COMPESTATE_03_CLOSE = 3;

    const int CompeHoles = 5;

    /// <summary>Step of a bus that leaves.</summary>
    const int BusLeaves = 4;

    /// <summary>Its holes, in playing order.</summary>
    public Vector<Course> compeCourseList_ = new();

    /// <summary>Who takes part: one row for each entrant.</summary>
    public Vector<CharacterData> compeCharaDataList_ = new();

    /// <summary>The entrants, in the order they left the bus.</summary>
    public Vector<Character2> compeCharaList_ = new();

    public int Get_compeState() => paramI_[PARAMI_COMPE_STATE];
    public bool Is_compeState(int state) => Get_compeState() == state;
    public bool Is_compeNow() => !Is_compeState(COMPESTATE_00_NONE);
    public void Change_compeState(int state) => (paramI_[PARAMI_COMPE_STATE], paramI_[PARAMI_COMPE_STATECNT]) = (state, 0);
    public void Set_compeData(int id) => paramI_[PARAMI_COMPE_DATAID] = id;

    /// <summary>Null when there is none.</summary>
    public CompeData Get_compeData() => paramI_[PARAMI_COMPE_DATAID] == -1 ? null : apdat_.compeData_[paramI_[PARAMI_COMPE_DATAID]];

    /// <summary>The player has decided: the bus sets off. He may have chosen the holes before.</summary>
    public void Start_compePripare(CompeData compeData)
    {
        Set_compeData(compeData.id_);
        Change_compeState(COMPESTATE_01_PRIPARE);
        paramI_[PARAMI_COMPE_COURSEWAITNUM] = paramI_[PARAMI_COMPE_HOLEOUTNUM] = paramI_[PARAMI_OPENTOURNAMENT_WININFO] = 0;
        Array.Clear(paramI_, PARAMI_OPENTOURNAMENT_LT_DATAID1, PARAMI_OPENTOURNAMENT_LT_OBJID2 - PARAMI_OPENTOURNAMENT_LT_DATAID1 + 1);
        if (compeCourseList_.IsEmpty())
            ChooseHoles();
        compeCharaList_.RemoveAllElements();
        Create_vehicleObj(Character2.VEHICLEID_BUS, AppData.RESGOLFCOM_IMG_VEHICLE_BUS, 0).Set_busParam(Character2.BUS_EVENTTYPE_COMPE, compeData.id_, 0);
        compeData.Off_gameFlag(CompeData.GAMEFLAG_BUS_ARRIVE);
        Course.Set_selectSideLine_compe();
    }

    void ChooseHoles()
    {
        var holes = apdat_.courseList_;
        for (var i = 0; i < Math.Min(holes.Size(), CompeHoles); i++)
        {
            if (holes.Get(i).Is_compeAvailable())
                compeCourseList_.Add(holes.Get(i));
        }
    }

    /// <summary>Begins without those who got lost, and ends when nobody is left.</summary>
    public void Update_compeStart()
    {
        if (!Is_compeState(COMPESTATE_01_PRIPARE))
            return;
        var (walking, joined, waiting) = (0, 0, paramI_[PARAMI_COMPE_COURSEWAITNUM]);
        foreach (var party in apdat_.groupList_)
        {
            if (!party.Check_gameFlag(Group.GAMEFLAG_JOINCOMPE))
                continue;
            joined++;
            if (party.Get_step() == Group.STEP_GOLF_00_MOVE)
                walking += party.Get_memberNum();
        }
        if (waiting > 0 && walking + waiting < compeCharaDataList_.Size())
            Start_tournamentMain();
        else if (walking == 0 && joined == 0 && waiting == 0 && !IsBusComing())
            CloseWithoutFinishers();
    }

    static bool IsBusComing()
    {
        foreach (var vehicle in apdat_.vehicleList_)
        {
            var p = vehicle.paramI_;
            if (p[Character2.PARAMI_BUS_EVENTTYPE] == Character2.BUS_EVENTTYPE_COMPE && p[Character2.PARAMI_STEP] < BusLeaves)
                return true;
        }
        return false;
    }

    void CloseWithoutFinishers()
    {
        compeHoleOutInfoList_.RemoveAllElements();
        End_compe();
    }

    /// <summary>Everybody waits at the first tee.</summary>
    public void Start_tournamentMain()
    {
        Change_compeState(COMPESTATE_02_MAIN);
        apdat_.PlayBgmMain();
        var compe = Get_compeData();
        apdat_.ExecEvent(AppData.EVENT_COMPE_START_EVENTMSG, compe.Get_name(), null);
        apdat_.ExecOnce(AppData.EVENT_INIT_COMPE_START);
        if (compe.Is_openTournament())
            apdat_.ExecOnce(AppData.EVENT_INIT_OPENTOURNAMENT_START);
        compeHoleOutInfoList_.RemoveAllElements();
        foreach (var hole in compeCourseList_)
        {
            hole.Set_compeScore(compe.Get_compeScore(hole));
            hole.Change_compeScoreState(0);
        }
        Tenant.Proc_setCompeCourseFukidadashi();
    }

    /// <summary>Ends the competition when nobody plays any more.</summary>
    public void Update_compeFinish()
    {
        if (!Is_compeState(COMPESTATE_02_MAIN))
            return;
        foreach (var guest in compeCharaList_)
        {
            if (guest.Check_gameFlag(Character2.GAMEFLAG_COMPE_JOIN))
                guest.paramI_[Character2.PARAMI_COMPE_NOTACTION_CNT]++;
        }
        foreach (var guest in compeCharaList_)
        {
            if (!guest.Check_gameFlag(Character2.GAMEFLAG_COMPE_JOIN))
                continue;
            var party = guest.Get_group();
            if (!Map.Is_inGolfCourse(guest.address_[0], guest.address_[1]))
            {
                guest.Off_gameFlag(Character2.GAMEFLAG_COMPE_JOIN);
                party?.On_gameFlag(Group.GAMEFLAG_COMPE_HOLEOUT);
            }
            // Whoever has not moved for a month is stuck.
            else if (guest.paramI_[Character2.PARAMI_COMPE_NOTACTION_CNT] < AppData.MONTH_FRAME && IsInCompe(party))
                return;
        }
        End_compe();
    }

    static bool IsInCompe(Group party) => party?.Check_gameFlag(Group.GAMEFLAG_JOINCOMPE | Group.GAMEFLAG_COMPE_HOLEOUT) == true;

    public void End_compe() => Change_compeState(COMPESTATE_03_CLOSE);

    /// <summary>Results, and everybody is an ordinary guest again. The lists stay for the screens.</summary>
    public void End_compe_closeFinish()
    {
        var compe = Get_compeData();
        if (compeHoleOutInfoList_.IsEmpty())
        {
            apdat_.ExecEvent(AppData.EVENT_COMPE_HOLEOUT0, compe.Get_name(), null);
        }
        else
        {
            apdat_.ExecEvent(AppData.EVENT_COMPE_FINISH, compe.Get_name(), null);
            apdat_.Push(new SubForm(SubForm.TYPE_COMPE_CLOSE) { compeData_ = compe });
        }
        compe.On_gameFlag(CompeData.GAMEFLAG_ACT_COMPE);
        foreach (var guest in compeCharaList_)
        {
            if (guest.Get_group() is { } party && party.Get_leader() == guest)
            {
                party.Off_gameFlag(Group.GAMEFLAG_JOINCOMPE | Group.GAMEFLAG_COMPE_HOLEOUT);
                party.On_gameFlag(Group.GAMEFLAG_JOINCOMPE_AFTER);
            }
            guest.Off_gameFlag(Character2.GAMEFLAG_COMPE_JOIN | Character2.GAMEFLAG_COMPE_JOIN_START);
        }
        Tenant.Proc_setCompeCourseFukidadashi();
    }
}
