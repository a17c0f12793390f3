/*
 * Runs the shop as two stacked screens. The top one offers two shelves and pushes the goods screen
 * with the chosen index in value1_, which decides whether clubhouse buildings or the others are
 * listed. Init_type_shop_tenant fills ary1_ with what is for sale, and the update and draw methods
 * both read that list through select_. BuyGoods takes the payment, pushes the handover scene and
 * sets page_ to 1, so that the next update fills the list again. Draw_type_build_element draws one
 * building as a row and can serve other screens too, as it gets the screen type passed in.
 */
namespace form;

// Marrow's shop: buildings that the player can't build yet, for hearts and nature points. What it has depends on the resort's stars.
partial class SubForm
{
    public const int TYPE_SHOPPING_TOP = 33;
    public const int TYPE_SHOPPING_TENANT = 34;

    /// <summary>
    /// ShopClubHouse is the index of the second button on the top screen, so the order of the
    /// buttons must stay in step with it. Rows are drawn 39 high in steps of GoodsHeight, which
    /// leaves a gap of one pixel.
    /// </summary>
    const int ShopClubHouse = 1, GoodsInSight = 4, GoodsHeight = 40, GoodsNameRoom = 64;

    static readonly int shopEdgeColor = Graphics.GetColorOfRGB(224, 182, 107);

    /// <summary>
    /// Needs a filled list: callers check ary1_ for being empty before they read it.
    /// </summary>
    TenantData ChosenGoods => (TenantData)ary1_.Get(select_);

    bool IsClubHouseShelf => value1_ == ShopClubHouse;

    /// <summary>Bought something: the shelf is filled anew.</summary>
    bool IsShelfOld => page_ == 1;

    void Update_type_shop_top()
    {
        MoveInList(2, 2);
        // The button index, 0 or 1, travels on as value1_ and is read there by IsClubHouseShelf.
        if (IsConfirmed())
            Push(new SubForm(TYPE_SHOPPING_TENANT) { value1_ = select_ });
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_type_shop_top(Graphics g)
    {
        var pictures = apdat_.resEvent_.img;
        apdat_.Draw_window(g, 184, 156, 0, LT("ﾏﾛｳ商会"), AppData.DRAWWINDOWFLAG_TITLEBAR_NOTDRAW);
        g.FillRect(33, 46, 174, 123, shopEdgeColor);
        g.DrawImage(pictures[AppData.RESEVENT_IMG_SHOP_BACK], 34, 47);
        g.DrawImage(pictures[AppData.RESEVENT_IMG_SHOP_SHELF_L], 34, 47);
        g.DrawImage(pictures[AppData.RESEVENT_IMG_SHOP_SHELF_R], 162, 47);
        DrawShopSign(g, 28);

        var banner = pictures[AppData.RESEVENT_IMG_SHOP_LEVEL];
        g.DrawImage(banner, 120 - banner.width_ / 2, 60);
        DrawString_colorAndFontSizeLimit(g, LT("ｼｮｯﾌﾟ"), 120, 62, AppData.COLOR_WHITE, 10, Graphics.ANCHOR_CENTER, 44);
        Draw_strLv(g, 106, 78, false);
        // Ranks count from 0 but are shown from 1, so rank 2 reads as level 3.
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, udat_.townRank_ + 1, 124, 79);
        for (var page = 0; page < 2; page++)
            systemButton_.Draw(g, 52, 97 + 30 * page, GetTouchCommand_select(GameView.VALUE_SELECT + page, 0, 0, 0, 0, -1), MakeShopButton(page, frame2_, page == select_));

        apdat_.Draw_box(g, 33, 168, 207, 192, 0);
        // The clip cuts the figure off at the edges of a 40 by 24 field. It has to be popped
        // before the greeting, which lies to the right of that field.
        g.ClipRect(24, 166, 40, 24, true);
        Draw_windowCharaFrame(g, WINDOWCHARAID_MARROW, WINDOWCHARA_SEB_SPECIAL, 1, 1, 48, 193, 0);
        g.PopClip();
        DrawString_colorAndFontSizeLimit(g, LT("いらっしゃいませ!"), 130, 174, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 132);
    }

    static void DrawShopSign(Graphics g, int y)
    {
        var sign = apdat_.resEvent_.img[AppData.RESEVENT_IMG_SHOP_SIGN];
        g.DrawImage(sign, 121 - sign.width_ / 2, y);
        DrawString_colorAndFontSizeLimit(g, LT("ﾏﾛｳ商会"), 121, y + 11, AppData.COLOR_WHITE, 12, Graphics.ANCHOR_CENTER, 90);
    }

    void Init_type_shop_tenant()
    {
        ary1_ = new Vector();
        foreach (var row in apdat_.tenantData_)
        {
            // The comparison binds before the equality: a row belongs here if "is of the clubhouse
            // categories" has the same answer as "this is the clubhouse shelf".
            var isHere = row.category_ >= BUILD_YOKO_CATEGORY_CLUBHOUSE == IsClubHouseShelf;
            // A sellTownRank_ of -1 means not for sale and needs its own test, since -1 would pass
            // the rank check below it. With townRank_ 2, rows of rank 0, 1 and 2 are listed,
            // unless the player has them already.
            if (isHere && row.state_ != TenantData.STATE_HAVE && row.sellTownRank_ != -1 && row.sellTownRank_ <= udat_.townRank_)
                ary1_.Add(row);
        }
        (select_, scrollValue_, page_) = (0, 0, 0);
        GameUtil.ExchangeSort(ary1_, (a, b) => ((TenantData)a).drawOrder_ < ((TenantData)b).drawOrder_);
        if (!ary1_.IsEmpty())
            return;
        // With nothing to sell an event is run and the screen closes itself. ary1_ stays empty,
        // which is why update and draw still guard against that.
        apdat_.ExecEvent(AppData.EVENT_SHOP_NONE, null, null);
        Pop();
    }

    void Update_type_shop_tenant()
    {
        // Init sets page_ back to 0, so one purchase leads to one refill. The return keeps this
        // frame's keys away from the new list.
        if (IsShelfOld)
        {
            Init_type_shop_tenant();
            return;
        }
        if (ary1_.IsEmpty())
            return;
        MoveInList(ary1_.Size(), GoodsInSight);
        if (IsConfirmed())
            BuyGoods(ChosenGoods);
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            // Goods count as seen on leaving or buying, not on arrival, so their new marks stay up
            // while the player browses.
            MarkGoodsSeen();
            Pop();
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_INFO))
            Push(new SubForm(TYPE_TENANT_INFO) { value1_ = 1, tenantData_ = ChosenGoods });
    }

    /// <summary>Paid at once, handed over in a scene of its own.</summary>
    void BuyGoods(TenantData row)
    {
        // This call also takes the payment, as no other line here does. On 0 the method ends with
        // no scene, no count and the shelf unchanged.
        if (udat_.CheckPay_costType_value(row.Get_buyCostType(), row.buyCost_, true, true, 0) == 0)
            return;
        // The scene learns from row.id_ which building to hand over. Pushing it doesn't stop this
        // method, so the lines below run in the same call.
        apdat_.Push(Make_getObj_event(ANIME_GETOBJEVENT_TYPE_PRESENT_NOTCHARA, [ANIME_GETOBJEVENT_PRIZETYPE_TENANTBUY, row.id_, 0, 0, 0, 0]));
        udat_.Count_testLogParam(UserData.TESTLOG_56_SHOP_TENANT_NUM, 1);
        MarkGoodsSeen();
        page_ = 1;
    }

    void MarkGoodsSeen()
    {
        // Takes in the whole shelf, including rows that were never scrolled into view.
        foreach (TenantData row in ary1_)
            row.On_gameFlag(TenantData.GAMEFLAG_IS_SHOPSEE);
    }

    void Draw_type_shop_tenant(Graphics g)
    {
        apdat_.Draw_window(g, 224, 218, 0, LT("商品を購入"), AppData.DRAWWINDOWFLAG_TITLEBAR_NOTDRAW);
        apdat_.Draw_box(g, 13, 30, 227, 223, 0);
        g.DrawImage(apdat_.resEvent_.img[AppData.RESEVENT_IMG_SHOP_AWNING], 14, 16);
        DrawShopSign(g, -3);
        // One size for all names, small enough for the longest to fit GoodsNameRoom, the same
        // width that the row uses to draw them.
        var size = GetListFontSize<TenantData>(g, ary1_, static row => (row.Get_name(false), GoodsNameRoom));
        foreach (var (i, row, y) in Rows<TenantData>(34, GoodsHeight, GoodsInSight))
        {
            DrawListRow(g, i, 17, y, 197, 39, 15);
            Draw_type_build_element(g, 19, y + 2, 193, 35, row.id_, type_, size);
        }
        Draw_scrollBar(g, 216, 32, 165, ary1_.Size() - 1, GoodsInSight);
        g.FillRect(15, 195, 210, 2, cellMarkColor);
        if (!ary1_.IsEmpty())
            DrawExplanation(g, ChosenGoods.explain_, 122, 203, AppData.COLOR_BLACK, 200);
    }

    /// <summary>A facility as a row: picture, kind, name and price.</summary>
    /// <param name="subFormType">The shop shows what it asks for; other screens show no price.</param>
    public void Draw_type_build_element(Graphics g, int ox, int oy, int rectW, int rectH, int tenantDataId, int subFormType, int nameSize = 12)
    {
        const int Text = 83, Bar = 15;
        var (row, isShop, pictureW) = (apdat_.tenantData_[tenantDataId], subFormType == TYPE_SHOPPING_TENANT, rectW - Text - 2);
        // The text column ends one pixel inside the right edge, and the picture ends where the
        // column starts. With rectW 193 the picture is 108 wide and the column 83, which leaves a
        // border of one pixel on both sides.
        var (textX, barY) = (ox + rectW - Text - 1, oy + rectH - Bar - 1);
        g.FillRect(ox, oy, rectW, rectH, cellLineColor);
        g.FillRect(ox + 1, oy + 1, pictureW, rectH - 2, cellColor);
        g.FillRect(textX, oy + 1, Text, rectH - Bar - 2, paperColor);
        g.FillRect(textX, barY, 38, Bar, captionColor);
        g.FillRect(textX + 38, barY, Text - 38, Bar, valueColor);

        var drop = row.icon_ is >= 1 and <= 4 ? 3 : 12; // roofs say more than floors
        MapchipData.Draw_mapchip_window(g, ox + 1, oy + 1, pictureW, rectH - 2, ox + pictureW / 2 - 30 + row.eventWindow_offPos_[0], oy + row.eventWindow_offPos_[1] + drop, row.id_, frame2_);
        if (row.IsSpProc(TenantData.SPPROCTYPE_NUMTENANT))
            apdat_.Draw_multiValue(g, ox + rectW - 90, oy + 19, row.Get_haveNum(), GetPriceDigits(row.Get_haveNum() > 0), AppData.NUMF_MULTI, 0, Graphics.ANCHOR_RIGHT);
        // Outside the shop only Is_new() counts. In the shop a row that hasn't been marked as seen
        // gets the mark as well.
        if (row.Is_new() || isShop && !row.Check_gameFlag(TenantData.GAMEFLAG_IS_SHOPSEE))
            Draw_newMark(g, ox + pictureW / 2 - 10, oy - 4, frame2_);
        row.Draw_attributeViewWorldIndex(g, ox - 3, oy - 3);

        Draw_icon(g, textX + 1, oy + 2, ICON_TENANTINFO, row.icon_);
        // Smaller text is moved down by half of what it lacks to 12, so size 8 sits 2 pixels lower
        // and stays centred in its line.
        DrawString_colorAndFontSizeLimit(g, row.Get_name(false), ox + rectW - 34, oy + 4 + (12 - nameSize) / 2, AppData.COLOR_BLACK, nameSize, Graphics.ANCHOR_CENTER, GoodsNameRoom);
        if (row.mapchipPattern_ != TenantData.MAPCHIPPATTERN_1_1)
            row.Draw_size(g, ox + rectW - 108, oy + rectH - 13);
        DrawString_colorAndFontSizeLimit(g, LT("価格"), textX + 19, barY + 2, AppData.COLOR_WHITE, 12, Graphics.ANCHOR_CENTER, 34);
        if (!isShop)
            return;
        // Asked with false where BuyGoods passes true: here the answer only picks the digits for
        // the price, and this runs on each draw.
        var canPay = udat_.CheckPay_costType_value(row.Get_buyCostType(), row.buyCost_, false, false, 0) == 1;
        apdat_.Draw_researchPoint(g, ox + rectW - 4, barY + 3, row.Get_buyCostType(), row.buyCost_, GetPriceDigits(canPay), Graphics.ANCHOR_RIGHT, 0);
    }
}
