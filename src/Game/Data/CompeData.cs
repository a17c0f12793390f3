namespace data;

/// <summary>A competition that a circle of guests hosts, or the open tournament of the association.</summary>
public partial class CompeData : BaseData
{
    /// <summary>Known from the start.</summary>
    public const int FLAG_INIT = 1;
    public const int FLAG_NOTUSE = 2;

    public const int STATE_UNFINDED = 0;
    public const int STATE_FINDED = 1;

    public const int SPPROCTYPE_OPENTOURNAMENT = 1;

    /// <summary>The one that the player hears of first.</summary>
    public const int SPPROCTYPE_FIRST_FINDCOMPE = 2;

    public const int PARAMI_GAMEFLAG = 0;

    /// <summary>Weeks that it stays open when it is not held; 0 = for ever.</summary>
    public const int PARAMI_PUBLISHWEEKNUM = 1;
    public const int PARAMI_OPENTOURNAMENT_RANK = 2;
    public const int PARAMI_MAX = 3;

    /// <summary>It was held, or its time is over.</summary>
    public const int GAMEFLAG_ACT_COMPE = 1;
    public const int GAMEFLAG_BUS_ARRIVE = 2;

    public const int PUBLISH_WEEKNUM = 20;
    const int FoundPopup = 17;

    public static CompeData data_openTournament, data_firstFindCompe;

    public string name_, requestMsg_;
    public int spProcType_, groupDataId_;

    /// <summary>How demanding the host is, up to 1000.</summary>
    public int xlsGroupEva_;

    /// <summary>What makes a hole good for it: [0, kind, parameter or feature, value for full marks].</summary>
    public int[][] termsScript_;
    public int xlsInitCost_;

    public int[] paramI_ = new int[PARAMI_MAX];

    public CompeData() { }
    public CompeData(string line) => Load(line);

    public void Load(string line)
    {
        var cells = new TableLine(line, 9);
        id_ = cells.Int();
        name_ = cells.Text();
        spProcType_ = cells.Int();
        groupDataId_ = cells.Int();
        xlsGroupEva_ = cells.Int();
        requestMsg_ = cells.Text();
        termsScript_ = cells.Script();
        xlsInitCost_ = cells.Int();
        flag_ = cells.Int();
    }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting()
    {
        data_openTournament = Array.FindLast(apdat_.compeData_, row => row.IsSpProc(SPPROCTYPE_OPENTOURNAMENT));
        data_firstFindCompe = Array.FindLast(apdat_.compeData_, row => row.IsSpProc(SPPROCTYPE_FIRST_FINDCOMPE));
    }

    public void Init() => (state_, new_, paramI_) = (STATE_UNFINDED, false, new int[PARAMI_MAX]);

    public void NewGame()
    {
        Init();
        if (Check(FLAG_INIT))
            (state_, stateCnt_) = (STATE_FINDED, 0);
    }

    public void ChangeState(int nextState)
    {
        if (state_ == STATE_UNFINDED && nextState == STATE_FINDED)
            new_ = true;
        (state_, stateCnt_) = (nextState, 0);
    }

    public override void Serialize(OutputStream os) => SerializeState(os, paramI_);
    public override void Deserialize(InputStream stream)
    {
        paramI_ = DeserializeState(stream, PARAMI_MAX);
        SaveStream.Limit(ref paramI_[PARAMI_OPENTOURNAMENT_RANK], OPENTOURNAMENT_RANK_MIN, OPENTOURNAMENT_RANK_MAX);
    }

    public bool IsSpProc(int spProcType) => BitUtil.Check(spProcType_, spProcType);
    public bool Check_gameFlag(int flag) => BitUtil.Check(paramI_[PARAMI_GAMEFLAG], flag);
    public void On_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.On(paramI_[PARAMI_GAMEFLAG], flag);
    public void Off_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.Off(paramI_[PARAMI_GAMEFLAG], flag);

    /// <summary>The player can hold it.</summary>
    public bool Is_compeAble() => state_ == STATE_FINDED && !Check_gameFlag(GAMEFLAG_ACT_COMPE);
    public bool Is_new() => new_;
    public static bool Is_existNew() => Array.Exists(apdat_.compeData_, row => row.Is_compeAble() && row.new_);

    public static void Remove_newMark()
    {
        foreach (var row in apdat_.compeData_)
            row.new_ = false;
    }

    public bool Is_openTournament() => id_ == data_openTournament.id_;
    public GroupData Get_groupData() => apdat_.groupData_[groupDataId_];

    /// <summary>Who asks for it; null for the open tournament.</summary>
    public CharacterData Get_requestCharaData() => Is_openTournament() ? null : Get_groupData().Get_drawIconChara();
    public CharacterData Get_charaData() => Get_requestCharaData();
    public string Get_name() => Is_openTournament() ? $"{name_}<pic=ran{Get_openTournamentRank()}>" : name_;

    /// <summary>Opens the competition, again if need be, and makes its host known.</summary>
    public void Find_compe()
    {
        ChangeState(STATE_FINDED);
        Off_gameFlag(GAMEFLAG_ACT_COMPE | GAMEFLAG_BUS_ARRIVE);
        Set_publishWeekNum();
        apdat_.AddPopupMessage(FoundPopup, Get_name());
        apdat_.Push(new SubForm(SubForm.TYPE_REPORT) { reportId_ = SubForm.REPORTID_GROUP_CREATE, groupData_ = Get_groupData() });
        Get_groupData().ChangeState(GroupData.STATE_FINDED);
    }

    public void Set_publishWeekNum() => paramI_[PARAMI_PUBLISHWEEKNUM] = PUBLISH_WEEKNUM;

    /// <summary>A week has passed.</summary>
    public static void Update_publishWeekAll()
    {
        var running = udat_.Is_compeNow() ? udat_.Get_compeData() : null;
        foreach (var row in apdat_.compeData_)
        {
            if (row != running && row.Is_compeAble() && row.paramI_[PARAMI_PUBLISHWEEKNUM] > 0 && --row.paramI_[PARAMI_PUBLISHWEEKNUM] == 0)
                row.On_gameFlag(GAMEFLAG_ACT_COMPE);
        }
    }

    public int Get_compeCostType() => UserData.COSTTYPE_MONEY;

    /// <summary>In full hundreds, but for the open tournament.</summary>
    public int Get_cost() => Is_openTournament()
        ? xlsInitCost_ + Get_openTournamentRank() * 2000
        : (xlsInitCost_ + GameUtil.RateConvert(Get_xlsEva(), 0, 1000, 750, 2250, true) * (Get_groupData().Get_lv() - 1)) / 100 * 100;

    /// <summary>Half of it is the place in the table.</summary>
    public int Get_xlsEva() => (int)(GameUtil.RateConvert(id_, 0, apdat_.compeData_.Length - 1, 0, 1000, true) * 0.5f + xlsGroupEva_ * 0.5f);
}
