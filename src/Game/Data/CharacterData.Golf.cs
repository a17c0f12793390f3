namespace data;

// How well a guest plays.
partial class CharacterData
{
    public const int GOLFPARAM_POWER = 0;
    public const int GOLFPARAM_CONTROL = 1;
    public const int GOLFPARAM_PAT = 2;
    public const int GOLFPARAM_MAX = 3;

    internal const int SkillMax = 9999;
    const int RankMax = 6;

    public static readonly string[] GOLFPARAM_NAME = ["飛距離", "ｺﾝﾄﾛｰﾙ", "ﾊﾟｯﾄ"];

    /// <summary>Corners of the curve from power to its mark.</summary>
    public static readonly int[][] GOLFPARAMDATA_POWER = [[300, 700], [600, 900], [1000, 1000]];

    /// <summary>Sums of all skills at which the next rank begins.</summary>
    public static readonly int[] GOLFPARAM_RANK_DATA = [30, 65, 130, 220, 350, 540, 1000];

    static readonly Vector<CharacterData> work_orderParamList = new();

    public int Get_golfParam(int id) => golfParam_[id];
    public void Set_golfParam(int id, int value) => golfParam_[id] = value;

    public void Add_golfParam(int id, int add)
    {
        golfParam_[id] = GameUtil.Clamp(golfParam_[id] + add, 0, SkillMax);
        Set_golfParamRank(true);
    }

    int SkillSum => golfParam_[GOLFPARAM_POWER] + golfParam_[GOLFPARAM_CONTROL] + golfParam_[GOLFPARAM_PAT];

    public int Get_golfParamRank() => Get_golfParamRank(SkillSum);

    /// <param name="value">Sum of all skills.</param>
    public static int Get_golfParamRank(int value)
    {
        for (var rank = 0; rank < RankMax; rank++)
        {
            if (value < GOLFPARAM_RANK_DATA[rank])
                return rank;
        }
        return RankMax;
    }

    /// <summary>Ranks only rise.</summary>
    /// <param name="slideMsg">Tells the player.</param>
    public void Set_golfParamRank(bool slideMsg)
    {
        var rank = Get_golfParamRank();
        if (Is_rivalData() || rank <= paramI_[PARAMI_ADDCOURSEPRICE_RANK])
            return;
        paramI_[PARAMI_ADDCOURSEPRICE_RANK] = rank;
        if (slideMsg)
            udat_.Regist_bonusReport(UserData.BONUSREPORTTYPE_GUEST_RANKUP, id_, [id_, rank, 100, 0, 0]);
    }

    public int Get_golfParamEva(int id) => Get_golfParamEva(id, golfParam_[id]);

    /// <summary>The skill as a mark up to 1000. The first steps in power count most.</summary>
    public static int Get_golfParamEva(int id, int value)
    {
        if (id != GOLFPARAM_POWER)
            return value;
        var (power, mark) = (0, 0);
        foreach (var corner in GOLFPARAMDATA_POWER)
        {
            if (value < corner[0])
                return GameUtil.RateConvert(value, power, corner[0], mark, corner[1], true);
            (power, mark) = (corner[0], corner[1]);
        }
        return mark;
    }

    /// <summary>The guests of the resort, best players first. The next call reuses the list.</summary>
    public static Vector<CharacterData> Get_orderParamList()
    {
        work_orderParamList.RemoveAllElements();
        foreach (var row in apdat_.characterData_)
        {
            if (row.state_ == STATE_UNFINDED || row.Is_rivalData())
                continue;
            row.workValue_ = row.SkillSum;
            work_orderParamList.Add(row);
        }
        GameUtil.ExchangeSort(work_orderParamList, (a, b) => a.workValue_ > b.workValue_);
        return work_orderParamList;
    }
}
