namespace game;

// What the resort has besides money: popularity, rank, heart points and nature points.
partial class UserData
{
    public const int RESEARCHP_SATISFY = 0;
    public const int RESEARCHP_NATURE = 1;

    public const int TOWNRANK_MIN = 0;
    public const int TOWNRANK_MAX = 5;

    // Whence popularity comes and goes.
    public const int TPPID_CHARA = 0;
    public const int TPPID_TENANT_BUILD = 1;
    public const int TPPID_TENANT_DESTRUCT = 2;
    public const int TPPID_BOSSQUEST = 3;
    public const int TPPID_ASE_NICONICO = 4;
    public const int TPPID_ASE_POPULAR = 5;
    public const int TPPID_TSTREN_BONUS = 6;
    public const int TPPID_CHARA_DOWN = 7;
    public const int TPPID_EVENT_STOCK = 8;
    public const int TPPID_EVENT = 9;
    public const int TPPID_CONTEST = 10;
    public const int TPPID_ATTRIBUTE_BONUS = 11;

    // Places of a change of popularity that waits. Nothing reads the last.
    const int TPP_CNT = 0;
    const int TPP_ADD = 1;
    const int TPP_EFF = 2;

    const int LeastPopular = -50;
    const int MostPoints = 9999;

    /// <summary>Ticks until each kind of change counts.</summary>
    public static readonly int[] TPP_WAIT = [10, 25, 10, 85, 10, 10, 10, 10, 10, 20, 20, 20];

    public static readonly string[] RESEARCHP_NAME = ["ﾊｰﾄﾎﾟｲﾝﾄ", "自然ﾎﾟｲﾝﾄ"];
    public static readonly string[] RESEARCHP_NAME_BIG = ["ハートポイント", "自然ポイント"];

    /// <summary>Heart points, nature points.</summary>
    public int[] researchPoint_;

    /// <summary>Changes of popularity that wait, the newest first.</summary>
    public Vector<int[]> addTPPList_ = new();

    public int Get_researchPoint(int researchId) => researchPoint_[researchId];
    public void Set_researchPoint(int researchId, int value) => researchPoint_[researchId] = value;
    public void Add_researchPoint(int researchId, int add) =>
        researchPoint_[researchId] = (int)Math.Clamp((long)researchPoint_[researchId] + add, 0, MostPoints);
    public void Sub_researchPoint(int researchId, int sub) => Add_researchPoint(researchId, -sub);
    public bool Check_payResearchPoint(int researchId, int cost) => researchPoint_[researchId] >= cost;

    public void Draw_researchPointIcon(Graphics g, int ox, int oy, int researchId) => SubForm.Draw_icon(g, ox, oy, SubForm.ICON_RESEARCHP, researchId);

    public int Get_townRank() => townRank_;
    public void Set_townRank(int value) => townRank_ = value;
    public void Add_townRank(int add) => townRank_ = Math.Clamp(townRank_ + add, TOWNRANK_MIN, TOWNRANK_MAX);

    public int Get_storePopular() => storePopuarPoint_;
    public int Get_drawTownPopularPoint() => storePopuarPoint_;
    public void Set_storePopular(int value) => storePopuarPoint_ = value;
    public void Add_storePopular(int add) => storePopuarPoint_ = Math.Max(storePopuarPoint_ + add, LeastPopular);

    /// <summary>Held back until an event gives it.</summary>
    public void StockTownPopularPoint(int add) => storePopuarPointStock_ += add;

    /// <summary>Popularity changes in a moment.</summary>
    /// <param name="fromId">Whence; it decides how long that takes.</param>
    public void Add_popular_regist(int add, bool effect, int fromId) => addTPPList_.Add(0, [TPP_WAIT[fromId], add, effect ? 1 : 0]);

    /// <summary>From the end: changes that count in the same tick do so in the order they were made.</summary>
    public void Update_addTPP()
    {
        for (var i = addTPPList_.Size() - 1; i >= 0; i--)
        {
            var change = addTPPList_.ElementAt(i);
            if (--change[TPP_CNT] > 0)
                continue;
            Add_storePopular(change[TPP_ADD]);
            addTPPList_.RemoveElementAt(i);
        }
    }
}
