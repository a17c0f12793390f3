namespace data;

// How contented a guest is, and the member card that it earns with that.
partial class CharacterData
{
    public const int MEMBERCARDID_NONE = 0;
    public const int MEMBERCARDID_BRONZE = 1;
    public const int MEMBERCARDID_SILVER = 2;
    public const int MEMBERCARDID_GOLD = 3;

    // By member card.
    public static readonly string[] MEMBERCARD_NAME = ["一般客", "ﾌﾞﾛﾝｽﾞ会員", "ｼﾙﾊﾞｰ会員", "ｺﾞｰﾙﾄﾞ会員"];
    public static readonly string[] MEMBERCARD_NAME2 = ["一般客", "ブロンズ会員", "シルバー会員", "ゴールド会員"];

    /// <summary>Satisfaction at which the card is offered.</summary>
    public static readonly int[] MEMBERCARD_NEEDSATISFY = [0, 30, 60, 100];

    /// <summary>What a holder pays for each hole on top of its price.</summary>
    public static readonly int[] MEMBERCARD_ADDMONEY = [0, 10, 30, 60];
    internal static readonly int[] SatisfyMax = [40, 70, 100, 100];
    static readonly int[] OfferFlag = [0, GAMEFLAG_REGIST_MEMBER_BRONZE, GAMEFLAG_REGIST_MEMBER_SILVER, GAMEFLAG_REGIST_MEMBER_GOLD];

    public int Get_satisfy() => paramI_[PARAMI_SATISFY];
    public int Get_memberCardId() => paramI_[PARAMI_MEMBERCARD_ID];
    public void Set_memberCardId(int memberCardId) => paramI_[PARAMI_MEMBERCARD_ID] = memberCardId;
    public int Get_nextMemberCardId() => Math.Min(Get_memberCardId() + 1, MEMBERCARDID_GOLD);
    public int Get_satisfyIconIndex() => Get_memberCardId();

    /// <param name="checkAppearRate">In a famous resort guests come full of hopes, and are harder to please.</param>
    public void Add_satisfy(int add, bool checkAppearRate)
    {
        if (state_ == STATE_UNFINDED)
            return;
        if (checkAppearRate && add > 0)
        {
            var rate = GameUtil.RateConvert(udat_.paramI_[UserData.PARAMI_APPEAR_EVA], 200, 300, 0, 100, true);
            if (GameUtil.Random(100) < rate)
                add = GameUtil.Random(add + 1);
        }
        var satisfy = GameUtil.Clamp(Get_satisfy() + add, paramI_[PARAMI_SATISFY_FIX], SatisfyMax[Get_memberCardId()]);
        paramI_[PARAMI_SATISFY] = satisfy;
        // A guest never forgets more than two fifths of its best days here.
        paramI_[PARAMI_SATISFY_FIX] = Math.Max(paramI_[PARAMI_SATISFY_FIX], satisfy * 60 / 100);
        CloseReportedRequest();
        OfferCard();
    }

    void OfferCard()
    {
        var next = Get_nextMemberCardId();
        // With the card comes a request. Nobody asks for what the player cannot have yet.
        if (Get_memberCardId() == MEMBERCARDID_GOLD || Check_gameFlag(OfferFlag[next]) || Get_satisfy() < MEMBERCARD_NEEDSATISFY[next] || !IsWishInReach())
            return;
        udat_.Regist_bonusReport(UserData.BONUSREPORTTYPE_GUEST_MEMBERCARD, id_, [id_, next, 0, 0, 0]);
        On_gameFlag(OfferFlag[next]);
    }

    /// <summary>How beautiful a guest expects a hole to be.</summary>
    public int Get_viewSatisfy() => paramI_[PARAMI_VIEW_SATISFY];
    public void Proc_updateViewSatisfy(bool isAdd) => paramI_[PARAMI_VIEW_SATISFY] += isAdd ? 30 : -5;
}
