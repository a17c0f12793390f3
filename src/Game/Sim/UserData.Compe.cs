namespace game;

// The running competition.
partial class UserData
{
    public const int COMPESTATE_00_NONE = 0;

    /// <summary>The bus is on its way, or the entrants walk to the first tee.</summary>
    public const int COMPESTATE_01_PRIPARE = 1;
    public const int COMPESTATE_02_MAIN = 2;

    /// <summary>The strip slides away.</summary>
    public const int COMPESTATE_03_CLOSE = 3;

    // What is kept of each finisher.
    public const int COMPE_HOLEOUTINFO_DATAID = 0;
    public const int COMPE_HOLEOUTINFO_SCORE = 1;
    public const int COMPE_HOLEOUTINFO_ISMAINTARGET = 2;
    public const int COMPE_HOLEOUTINFO_OBJID = 3;

    /// <summary>The lowest comes first. At equal scores guests come before rivals.</summary>
    public const int COMPE_HOLEOUTINFO_SCORE_ORDER = 4;
    public const int COMPE_HOLEOUTINFO_COURSEINDEX = 5;
    public const int COMPE_HOLEOUTINFO_MAX = 6;

    /// <summary>Who takes part: one row for each entrant.</summary>
    public Vector<CharacterData> compeCharaDataList_ = new();

    /// <summary>Its holes, in playing order.</summary>
    public Vector<Course> compeCourseList_ = new();

    /// <summary>The entrants, in the order they left the bus.</summary>
    public Vector<Character2> compeCharaList_ = new();

    /// <summary>The finishers, the first one first.</summary>
    public Vector<int[]> compeHoleOutInfoList_ = new();

    public int Get_compeState() => paramI_[PARAMI_COMPE_STATE];
    public bool Is_compeState(int state) => Get_compeState() == state;
    public bool Is_compeNow() => !Is_compeState(COMPESTATE_00_NONE);
    public void Change_compeState(int state) => (paramI_[PARAMI_COMPE_STATE], paramI_[PARAMI_COMPE_STATECNT]) = (state, 0);
    public void Set_compeData(int id) => paramI_[PARAMI_COMPE_DATAID] = id;

    /// <summary>Null when there is none.</summary>
    public CompeData Get_compeData() => paramI_[PARAMI_COMPE_DATAID] == -1 ? null : apdat_.compeData_[paramI_[PARAMI_COMPE_DATAID]];

    public void Draw_openTournamentInfo(Graphics g, int ox, int oy, int imgId) { }

    public void Update_tournamentRecordOrder() { }
    public void Update_compeFinish() { }
    public void Update_compeStart() { }
}
