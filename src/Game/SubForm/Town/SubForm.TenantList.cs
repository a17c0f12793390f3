/*
 * Lists the shops on the map with their profit, and the player's items with their number.
 * Init_type_info_tenant numbers and sorts the shops into ary1_ and puts their names into textAry_
 * in the same order, so that one index serves both. Confirming a shop leaves the menu for the map,
 * with the camera on that shop. The item list works on an ary1_ of ItemData and shares the frame
 * from DrawSmallList.
 */
namespace form;

// The shops with what they earn, and the items in store.
partial class SubForm
{
    public const int TYPE_INFO_ITEM = 19;
    public const int TYPE_INFO_TENANT = 20;

    void Init_type_info_tenant()
    {
        // The counters live in the shared data rows and would go on from the last opening if they
        // weren't cleared.
        foreach (var row in apdat_.tenantData_)
            row.work_tenantNum_ = 0;
        ary1_ = new Vector();
        foreach (var tenant in udat_.tenantList_)
        {
            // Lets only shops through; a facility without a data row fails the pattern as well.
            if (tenant.Get_tenantData() is not { type_: TenantData.TYPE_TENANT } row)
                continue;
            // Shops of a kind stand together.
            const int MostOfAKind = 10000;
            tenant.tenantNum_ = ++row.work_tenantNum_;
            // Sorts by kind first and by number within it: the second shop of row 3 gets 30002.
            // Kinds stay apart as long as none has 10000 shops.
            tenant.value1_ = row.id_ * MostOfAKind + tenant.tenantNum_;
            ary1_.Add(tenant);
        }
        GameUtil.ExchangeSort(ary1_, (a, b) => ((Tenant)a).value1_ < ((Tenant)b).value1_);
        // Built only after sorting, since textAry_ is read with the index of ary1_. Keeping the
        // names saves putting them together on each draw.
        textAry_ = new string[ary1_.Size()];
        for (var i = 0; i < textAry_.Length; i++)
            textAry_[i] = GetShopName((Tenant)ary1_.Get(i));
        // An empty list runs an event and closes the screen; until it is gone, the update returns
        // early.
        if (!ary1_.IsEmpty())
            return;
        apdat_.ExecEvent(AppData.EVENT_TENANT_NONE, null, null);
        Pop();
    }

    static string GetShopName(Tenant shop)
    {
        // The number comes from tenantUId_, not from the count made for sorting. Id 0 shows the
        // bare name, id 1 gives "name2" in Japanese and "name (2)" elsewhere.
        var (name, number) = (shop.Get_tenantData().name_, shop.tenantUId_ + 1);
        return number < 2 ? name : Jp() ? $"{name}{number}" : $"{name} ({number})";
    }

    void Update_type_info_tenant()
    {
        if (ary1_.IsEmpty())
            return;
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
        else if (IsConfirmed())
        {
            // The game form takes over and goes into its chasing state, then the camera gets the
            // shop to follow. ary1_ is still needed for that after the change of form.
            formMan_.ChangeCurrentForm(apdat_.frmGame_, false);
            apdat_.frmGame_.ChangeState(GameForm.STATE_CHASE_TENANT);
            apdat_.camera.Set_subTenant_((Tenant)ary1_.Get(select_));
            apdat_.camera.ChangeState(Camera.STATE_NORMAL);
        }
    }

    void Draw_type_info_tenant(Graphics g)
    {
        DrawSmallList(g, LT("施設一覧"), LT("利益"));
        var size = GetListFontSize(g, 100, textAry_);
        foreach (var (i, tenant, y) in Rows<Tenant>(SmallListTop))
        {
            DrawListRow(g, i, 23, y, 183, 18, 21);
            Draw_icon(g, 27, y + 1, ICON_TENANTINFO, tenant.Get_tenantData().icon_);
            DrawListText(g, textAry_[i], 48, y + 3, AppData.COLOR_BLACK, size);
            // A loss fails the pattern and is drawn by the other branch with its sign turned: -250
            // is passed on as 250, and Draw_minusMoney stands for the minus.
            if (tenant.Get_record() is >= 0 and var profit)
                apdat_.Draw_money(g, 203, y + 4, profit, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_RIGHT, 0);
            else
                apdat_.Draw_minusMoney(g, 203, y + 4, -tenant.Get_record(), AppData.RESCOMNUMBER_SEB_NUMBER06, Graphics.ANCHOR_RIGHT);
        }
        DrawString_colorAndFontSizeLimit(g, LT("タッチでお店に移動します"), 120, 192, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 180);
    }

    /// <summary>
    /// Both narrow lists start here, to fit the box that DrawSmallList draws.
    /// </summary>
    const int SmallListTop = 68;

    /// <summary>Window, heading and scroll bar of a narrow list.</summary>
    void DrawSmallList(Graphics g, string title, string column)
    {
        apdat_.Draw_window(g, 208, 189, 0, title, 0);
        apdat_.Draw_box(g, 21, 60, 219, 187, 0);
        DrawString_colorAndFontSizeLimit(g, column, 180, 45, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 48);
        // Reads ary1_, so the list has to be filled before this is called.
        Draw_scrollBar(g, 208, 62, 123, ary1_.Size() - 1, BASE_LISTNUM);
    }

    // Items. No screen opens their list.

    void Update_type_info_itemList()
    {
        if (ary1_.IsEmpty())
            return;
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            // Runs on going back only, so new marks outlast a look at the attribute screen.
            udat_.RefreshNewItem();
            Pop();
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_ATTRIBUTE))
            Push(new SubForm(TYPE_ATTRIBUTE_INFO) { itemData_ = (ItemData)ary1_.Get(select_) });
    }

    void Draw_type_info_itemList(Graphics g)
    {
        // Guards the explanation at the end, which reads the chosen item.
        if (ary1_.IsEmpty())
            return;
        DrawSmallList(g, LT("アイテム一覧"), LT("所持"));
        var size = GetListFontSize<ItemData>(g, ary1_, static item => (item.Get_name(false), 120));
        foreach (var (i, item, y) in Rows<ItemData>(SmallListTop))
        {
            DrawListRow(g, i, 23, y, 183, 18, 21);
            Draw_icon(g, 27, y, ICON_ITEM_AND_BACK, item.id_);
            if (item.new_)
                Draw_newMark(g, 23, y - 2, frame_);
            DrawListText(g, item.Get_name(false), 48, y + 3, AppData.COLOR_BLACK, size);
            apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, item.Get_haveNum(), 203, y + 4, 0, Graphics.ANCHOR_RIGHT);
        }
        ItemData.Draw_itemExplain(g, (ItemData)ary1_.Get(select_), 120, 191);
    }
}
