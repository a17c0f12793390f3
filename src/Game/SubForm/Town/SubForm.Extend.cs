namespace form;

// Land that is for sale: its size and price, and whether to move the fence.
partial class SubForm
{
    static readonly string[] landChoices = ["柵を動かす", "今日はやめる"];

    void Update_type_extendConfirm()
    {
        if (BrowseLines(landChoices.Length))
        {
            if (select_ != 0)
                Pop();
            // Without the money an event says so, and the page stays open.
            else if (udat_.CheckPay_costType_value(UserData.COSTTYPE_MONEY, extendData_.cost_, true, true, UserData.RECORD_ID_ELSE) == 1)
            {
                Pop(ResultToMap);
                udat_.Proc_extend(extendData_);
            }
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_type_extendConfirm(Graphics g)
    {
        DrawPage(g, LT("となりの土地"));
        for (var i = 0; i < landChoices.Length; i++)
            DrawLine(g, i, LT(landChoices[i]), "");
        DrawFact(g, 3, LT("広さ"), $"{extendData_.extendW_} × {extendData_.extendH_}");
        DrawFact(g, 4, LT("値段"), YEN("G", extendData_.cost_));
        DrawFact(g, 5, LT("手持ち"), YEN("G", apdat_.save_.lngs[AppData.SAVEL_MONEY]));
        DrawNote(g, LT("ひつじは、もう向こう側にいます。"));
    }
}
