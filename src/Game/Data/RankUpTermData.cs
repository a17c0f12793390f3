namespace data;

/// <summary>What the resort must show to rise from a rank to the next.</summary>
public partial class RankUpTermData : BaseData
{
    public const int FLAG_INIT = 1;

    public const int STATE_UNFINDED = 0;
    public const int STATE_FINDED = 1;

    public const int RANK_MIN = 0;
    public const int RANK_MAX = 5;

    public const int TERMTYPE_SEASONSELL = 0;
    public const int TERMTYPE_COURSENUM = 1;
    public const int TERMTYPE_TENANTNUM = 2;

    /// <summary>A certain facility stands on the map.</summary>
    public const int TERMTYPE_TENANT = 3;
    public const int TERMTYPE_ADVERTISENUM = 4;
    public const int TERMTYPE_COMPENUM = 5;
    public const int TERMTYPE_OPENTOURNAMENT_VICTORY = 6;
    public const int TERMTYPE_MAX = 7;

    public const int PARAMI_MAX = 0;

    /// <summary>Terms of each rank.</summary>
    public const int TermCount = 4;

    // By kind of term: its caption and unit, the frame of its icon, and how wide the caption may be.
    public static readonly string[][] TERM_NAME =
    [
        ["年間の売上", ""], ["コース数", ""], ["お店の数", ""], ["<0>を建設", ""], ["宣伝実行数", "回"], ["コンペ実行数", "回"], ["ｵｰﾌﾟﾝ大会<0>優勝", ""],
    ];
    public static readonly int[] TERMTYPE_ICON_INDEX = [0, 1, 2, 2, 3, 4, 4];
    public static readonly int[] TERMTYPE_STR_LIMIT = [59, 91, 91, 114, 91, 91, 114];

    // What the last check found for each term: how far the resort is, and whether that is enough.
    public static readonly int[] rankUpTerm_value = new int[TermCount];
    public static readonly bool[] rankUpTerm_ch = new bool[TermCount];

    public string name_;
    public int worldMapDataId_;

    /// <summary>The rank that the resort has.</summary>
    public int worldMapIndex_;

    /// <summary>Kinds, and what each needs.</summary>
    public int[] terms_, termValues_;
    public int[][] execsScript_;

    public int[] paramI_ = new int[PARAMI_MAX];

    public RankUpTermData() { }
    public RankUpTermData(string src) => Load(src);

    public void Load(string src)
    {
        var cells = new TableLine(src, 8);
        id_ = cells.Int();
        name_ = cells.Text();
        worldMapDataId_ = cells.Int();
        worldMapIndex_ = cells.Int();
        terms_ = cells.Ints();
        termValues_ = cells.Ints();
        execsScript_ = cells.Script();
        flag_ = cells.Int();
    }

    public void Init() => (state_, paramI_) = (STATE_UNFINDED, new int[PARAMI_MAX]);

    public void NewGame()
    {
        Init();
        if (Check(FLAG_INIT))
            (new_, state_) = (true, STATE_FINDED);
    }

    public void ChangeState(int state)
    {
        if (state_ == STATE_UNFINDED && state == STATE_FINDED)
            new_ = true;
        state_ = state;
    }

    public override void Serialize(OutputStream os) => SerializeState(os, paramI_);
    public override void Deserialize(InputStream stream) => paramI_ = DeserializeState(stream, PARAMI_MAX);

    public static RankUpTermData Get_rankUpTerm() => Get_rankUpTerm(udat_.townRank_);

    public static RankUpTermData Get_rankUpTerm(int townRank)
    {
        var row = Array.Find(apdat_.rankUpTermData_, row => row.worldMapIndex_ == townRank);
        if (row == null)
            Log.Info($"No terms for rank {townRank}.", null);
        return row;
    }

    /// <param name="isUpdateMonth">At the turn of a month: the new one has no sales yet.</param>
    /// <returns>All terms are met.</returns>
    public static bool ChRankUpTerm(int nowRank, bool isUpdateMonth)
    {
        if (nowRank >= RANK_MAX)
            return false;
        var row = Get_rankUpTerm(nowRank);
        var isAllMet = true;
        for (var i = 0; i < TermCount; i++)
        {
            (rankUpTerm_value[i], rankUpTerm_ch[i]) = CheckTerm(row.terms_[i], row.termValues_[i], isUpdateMonth);
            rankUpTerm_ch[i] |= MyConfig.DEBUG_RANKUP_OK;
            isAllMet &= rankUpTerm_ch[i];
        }
        return isAllMet;
    }

    /// <summary>The last check found too little for the next star. In January sales begin anew.</summary>
    internal static bool LacksSales => udat_.townRank_ < RANK_MAX
        && Array.IndexOf(Get_rankUpTerm().terms_, TERMTYPE_SEASONSELL) is >= 0 and var term && !rankUpTerm_ch[term];

    static (int Value, bool IsMet) CheckTerm(int kind, int target, bool isUpdateMonth)
    {
        if (kind == TERMTYPE_TENANT)
            return (0, IsBuilt(target));
        if (kind >= TERMTYPE_MAX)
            return (0, false);
        var value = kind switch
        {
            TERMTYPE_SEASONSELL => (int)Math.Min(udat_.Get_yearSales(isUpdateMonth), int.MaxValue),
            TERMTYPE_COURSENUM => CountHoles(),
            TERMTYPE_TENANTNUM => CountShops(),
            TERMTYPE_ADVERTISENUM => udat_.paramI_[UserData.PARAMI_ADVERTISENUM],
            TERMTYPE_COMPENUM => udat_.paramI_[UserData.PARAMI_COMPENUM],
            _ => CompeData.data_openTournament.Get_openTournamentRank(),
        };
        // A victory raises the tournament's rank above the one that was won.
        return (value, kind == TERMTYPE_OPENTOURNAMENT_VICTORY ? value > target : value >= target);
    }

    static bool IsBuilt(int tenantDataId)
    {
        foreach (var tenant in udat_.tenantList_)
        {
            if (tenant.tenantDataId_ == tenantDataId)
                return true;
        }
        return false;
    }

    static int CountHoles()
    {
        var count = 0;
        foreach (var course in apdat_.courseList_)
            count += course.Is_creatingCourse() ? 0 : 1;
        return count;
    }

    static int CountShops()
    {
        var count = 0;
        foreach (var tenant in udat_.tenantList_)
        {
            var kind = tenant.Get_tenantData();
            if (kind.type_ == TenantData.TYPE_TENANT && kind.role_ == TenantData.ROLE_TENANT
                && !kind.Is_data_waitingPlace() && !kind.IsSpProc(TenantData.SPPROCTYPE_SOFA))
                count++;
        }
        return count;
    }
}
