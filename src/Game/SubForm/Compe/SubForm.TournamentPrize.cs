namespace form;

// The prize of a tournament: something that the player owns, and how many of it.
partial class SubForm
{
    const int PrizeCountRow = 0, PrizeButton = 1;

    static readonly int prizeLineColor = Graphics.GetColorOfRGB(138, 232, 255);

    ref int ChosenPrizes => ref workI_[0];

    void Init_tournament_prizeSelect()
    {
        ary1_ = new Vector();
        foreach (var item in apdat_.itemData_)
        {
            if (item.Get_haveNum() > 0)
                ary1_.Add(item);
        }
        if (!ary1_.IsEmpty())
            return;
        apdat_.ExecEvent(AppData.EVENT_ITEM_NONE, null, null);
        Pop();
    }

    void Update_tournament_prizeSelect()
    {
        if (IsDoneBelow())
            return;
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        if (IsConfirmed())
        {
            if (ary1_.Get(select_) is ItemData item && item.Get_haveNum() > 0)
                Push(subForm_ = new SubForm(TYPE_TOURNAMENT_PRIZESELECT2) { itemData_ = item });
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_tournament_prizeSelect(Graphics g)
    {
        const int RowHeight = 25;
        apdat_.Draw_window(g, 208, 198, 0, LT("大会賞品"), 0);
        apdat_.Draw_box(g, 21, 55, 219, 213, 0);
        DrawString_colorAndFontSizeLimit(g, LT("所持数"), 188, 40, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 56);
        for (var i = scrollValue_; i < Math.Min(scrollValue_ + BASE_LISTNUM, ary1_.Size()); i++)
        {
            var (item, y) = ((ItemData)ary1_.Get(i), 59 + (i - scrollValue_) * RowHeight);
            DrawListRow(g, i, 23, y, 183, RowHeight - 1, 19);
            g.FillRect(23, y + RowHeight - 1, 183, 1, prizeLineColor);
            Draw_icon(g, 27, y + 4, ICON_ITEM_AND_BACK, item.id_);
            DrawString_colorAndFontSizeLimit(g, item.Get_name(false), 47, y + 6, item.Get_haveNum() > 0 ? AppData.COLOR_BLACK : nameColor, 12, Graphics.ANCHOR_LEFT, 120);
            apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, item.Get_haveNum(), 202, y + 8, 0, Graphics.ANCHOR_RIGHT);
        }
        Draw_scrollBar(g, 208, 57, 154, ary1_.Size() - 1, BASE_LISTNUM);
    }

    void Init_tournament_prizeSelect2()
    {
        workI_ = [1];
        select_ = itemData_.Get_haveNum() == 1 ? PrizeButton : PrizeCountRow;
    }

    void Update_tournament_prizeSelect2()
    {
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP) || canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = 1 - select_;
        if (select_ == PrizeCountRow && GetPageStep() is not 0 and var step)
        {
            ChosenPrizes = Math.Clamp(ChosenPrizes + step, 1, Math.Max(itemData_.Get_haveNum(), 1));
            apdat_.PlaySe(AppData.RESSOUND_SND_06DECIDE);
        }
        if (IsConfirmed())
        {
            if (select_ == PrizeCountRow)
                select_ = PrizeButton;
            else
                UseAsPrize();
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void UseAsPrize()
    {
        for (var i = 0; i < ChosenPrizes; i++)
            itemData_.SubItem();
        (TournamentPrize, TournamentPrizeCount) = (itemData_.id_, ChosenPrizes);
        Pop(0);
    }

    void Draw_tournament_prizeSelect2(Graphics g)
    {
        const int FieldX = 143, FieldW = 58;
        apdat_.Draw_window(g, 208, 182, 0, LT("アイテムを使う"), 0);
        DrawPrizeOnPodium(g);
        apdat_.Draw_box(g, 21, 148, 219, 172, 0);
        DrawString_colorAndFontSizeLimit(g, LT("使用する個数を選択してください"), 120, 133, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 190);
        Draw_icon(g, 29, 151, ICON_ITEM_AND_BACK, itemData_.id_);
        DrawString_colorAndFontSizeLimit(g, itemData_.Get_name(false), 49, 154, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 77);
        g.FillRect(FieldX, 152, FieldW, 16, prizeLineColor);
        apdat_.Draw_divValue_new(g, FieldX + FieldW / 2, 156, ChosenPrizes, itemData_.Get_haveNum(), AppData.RESCOMNUMBER_SEB_NUMBER02, AppData.RESCOMNUMBER_SEB_NUMBER03,
            0, Graphics.ANCHOR_CENTER, AppData.NUMF_DIV);
        if (select_ == PrizeCountRow)
        {
            apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_R].Draw(g, 19, 160);
            DrawValueArrows(g, FieldX - 13, FieldX + FieldW + 2, 154);
        }
        else
            GameView.AddTouch(g, GameView.ID_SLIST, 21, 148, 198, 24, GameView.VALUE_SELECT + PrizeCountRow);
        Draw_systemButton1_select(g, 118, 177, LT("決定"), 82, PrizeButton, select_ == PrizeButton);
    }

    /// <summary>Where the winner will get it.</summary>
    void DrawPrizeOnPodium(Graphics g)
    {
        const int PodiumY = 101;
        var podium = apdat_.resEvent_.img[AppData.RESEVENT_IMG_COMPE_PODIUM];
        g.DrawImage(apdat_.resEvent_.img[AppData.RESEVENT_IMG_COMPE_STAGE], 30, 47);
        g.DrawImage(podium, 120 - podium.width_ / 2, PodiumY);
        Draw_icon(g, 112, PodiumY - 14, ICON_ITEM_AND_BACK, itemData_.id_);
    }
}
