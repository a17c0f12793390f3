namespace form;

// Good news on a page of its own: a present, or a club that has formed. What it brings is the player's as soon as
// the page shows, and only once.
partial class SubForm
{
    // Places in the work array of a prize. The first one tells how it is handed over.
    const int PrizeKind = 1, PrizeValue = 2, PrizeCount = 3;

    void Update_type_getObj()
    {
        str_ ??= TakePrize(workI_[PrizeKind], workI_[PrizeValue], Math.Max(workI_[PrizeCount], 1));
        Update_type_letter();
    }

    /// <returns>What the page calls it.</returns>
    static string TakePrize(int kind, int value, int count)
    {
        switch (kind)
        {
            case ANIME_GETOBJEVENT_PRIZETYPE_ITEM or ANIME_GETOBJEVENT_PRIZETYPE_ITEM_MULTI:
                apdat_.itemData_[value].AddItem(count);
                return $"{apdat_.itemData_[value].name_} × {count}";
            case ANIME_GETOBJEVENT_PRIZETYPE_TENANT or ANIME_GETOBJEVENT_PRIZETYPE_TENANTBUY:
                apdat_.tenantData_[value].Add_haveNum(count);
                return apdat_.tenantData_[value].Get_name(false);
            case ANIME_GETOBJEVENT_PRIZETYPE_EXTEND:
                udat_.On_eventFlg(UserData.EVENTFLG_EXTEND);
                return LT("となりの土地を買う権利");
            case ANIME_GETOBJEVENT_PRIZETYPE_TENANTMOVE:
                udat_.On_eventFlg(UserData.EVENTFLG_TENANTMOVE);
                return LT("ブランブル兄弟の手押し車");
            case ANIME_GETOBJEVENT_PRIZETYPE_MONEY:
                apdat_.Add_money(value, UserData.RECORD_ID_ELSE);
                return YEN("G", value);
            case ANIME_GETOBJEVENT_PRIZETYPE_RP_SATISFYPOINT:
                udat_.Add_researchPoint(UserData.RESEARCHP_SATISFY, value);
                return LT("ハート <0>", value);
            case ANIME_GETOBJEVENT_PRIZETYPE_RP_NATUREPOINT:
                udat_.Add_researchPoint(UserData.RESEARCHP_NATURE, value);
                return LT("自然 <0>", value);
            default:
                throw new InvalidOperationException($"Nobody gives prizes of kind {kind}.");
        }
    }

    void Draw_type_getObj(Graphics g)
    {
        DrawPage(g, LT("いいもの"));
        DrawFact(g, 1, str_, "");
        DrawNote(g, LT("レンがバケツに入れておきました。"));
        AddConfirmTouch();
    }

    void Draw_type_report(Graphics g)
    {
        DrawPage(g, LT("お知らせ"));
        DrawFact(g, 1, groupData_?.name_ ?? "", "");
        DrawNote(g, LT(reportId_ == REPORTID_OPENTOURNAMENT_LVUP ? "次の大会は、もっと遠くから見に来ます。" : "大会をひらきたいそうです。"));
        AddConfirmTouch();
    }
}
