/*
 * Lists what can be strengthened on one hole and leads on to the form that does it. Init gathers
 * the objects of course_ into ary1_, select_ picks one of them, and confirming pushes the detail
 * form with that row once level and price allow it. The helpers for level, price and leaving serve
 * the detail form as well, so a change to them shows on both screens.
 */
namespace form;

// The things on a hole that nature points can make stronger: each kind with its level there and the price of the next one.
partial class SubForm
{
    public const int TYPE_COURSE_DEVEL_OBJLIST = 58;

    TenantData ChosenObject => (TenantData)ary1_.Get(select_);

    void Init_type_courseDevelObjList()
    {
        // The list must be built first, since update and drawing both index it. With nothing to
        // strengthen the player gets an event instead and the form pops itself.
        ary1_ = ListObjects(course_);
        if (!ary1_.IsEmpty())
            return;
        apdat_.ExecEvent(AppData.EVENT_TENANT_NONE, null, null);
        Pop();
    }

    /// <summary>
    /// A row is listed once however many tiles or layers hold it, because its level is kept per
    /// hole and not per tile: the same object on 12 tiles gives one entry. Layers without data or
    /// without a row are passed over. The detail form takes its pages from here too.
    /// </summary>
    static Vector ListObjects(Course course)
    {
        var objects = new Vector();
        foreach (var tile in course.mapchipList_)
        {
            for (var layer = 0; layer < Mapchip.DATALAYER_MAX; layer++)
            {
                if (tile.Get_mapchipData(layer)?.Get_tenantData() is { } row && IsStrengthened(row) && !objects.Contains(row))
                    objects.Add(row);
            }
        }
        GameUtil.ExchangeSort(objects, (a, b) => ((TenantData)a).drawOrder_ < ((TenantData)b).drawOrder_);
        return objects;
    }

    static bool IsStrengthened(TenantData row) =>
        !row.Is_data_singBoard() && !row.IsSpProc(TenantData.SPPROCTYPE_EQUIP_TREE) && row.category_ != BUILD_YOKO_CATEGORY_CLUBHOUSE;

    void Update_type_courseDevelObjList()
    {
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        if (IsConfirmed())
        {
            // Nothing is bought at this point, hence isPaid is false; the detail form asks again
            // with true just before it raises the level.
            if (CanStrengthen(ChosenObject, isPaid: false))
                Push(new SubForm(TYPE_COURSE_DEVEL_INFO2) { course_ = course_, tenantData_ = ChosenObject });
        }
        else
            LeaveStrengthening(ChosenObject);
    }

    int GetObjectLevel(TenantData row) => course_.tenantDataLv_[row.id_];
    bool IsAtTopLevel(TenantData row) => GetObjectLevel(row) >= row.xlsMaxLv_;

    /// <summary>Tells the player what is in the way.</summary>
    bool CanStrengthen(TenantData row, bool isPaid)
    {
        // The top level is tested before the price, so a finished object leads to the message and
        // not to a payment.
        if (!IsAtTopLevel(row))
            return PayStrengthening(row, isAsked: true, isPaid);
        apdat_.ExecEvent(AppData.EVENT_COURSETENANTLVUP_MAX, row.Get_name(true), null);
        return false;
    }

    /// <summary>
    /// Just the answer 1 counts as payable. Drawing passes false for both flags, as it needs the
    /// answer merely to pick the digits.
    /// </summary>
    bool PayStrengthening(TenantData row, bool isAsked, bool isPaid) =>
        udat_.CheckPay_costType_value(UserData.COSTTYPE_RP_NATURE, course_.Get_courseDevelCost(row.id_), isAsked, isPaid, -1) == 1;

    void LeaveStrengthening(TenantData row)
    {
        // Back is tested first, so with both keys down the form pops and no attribute window
        // opens.
        if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_ATTRIBUTE))
            Push(new SubForm(TYPE_ATTRIBUTE_INFO, GetObjectLevel(row)) { tenantData_ = row });
    }

    void Draw_type_courseDevelObjList(Graphics g)
    {
        if (ary1_.IsEmpty())
            return;
        apdat_.Draw_window(g, 224, 185, 0, LT("コース強化"), 0);
        apdat_.Draw_box(g, 13, 58, 227, 185, 0);
        Draw_strLv(g, 143, 44, false);
        DrawString_colorAndFontSizeLimit(g, LT("費用"), 190, 43, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 50);
        // One size is worked out for the whole list and handed to each row, so that names do not
        // differ in size.
        var size = GetListFontSize<TenantData>(g, ary1_, static row => (row.Get_name(false), 95));
        foreach (var (i, row, y) in Rows<TenantData>(HoleListTop, HoleRowHeight))
            DrawObjectRow(g, i, y, size, row);
        // The bar takes the number of the last item, not the count: ten objects give 9.
        Draw_scrollBar(g, 216, 60, 122, ary1_.Size() - 1, BASE_LISTNUM);
        DrawString_colorAndFontSizeLimit(g, LT("ｺｰｽｵﾌﾞｼﾞｪを選択してください"), 120, 189, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 190);
    }

    void DrawObjectRow(Graphics g, int index, int y, int size, TenantData row)
    {
        DrawListRow(g, index, 15, y, 200, HoleRowHeight, 13);
        Draw_icon(g, 19, y + 1, ICON_TENANTINFO, row.icon_);
        DrawListText(g, row.Get_name(false), 39, y + 3, AppData.COLOR_BLACK, size);
        // A finished object has no next level to price, so the row ends here.
        if (IsAtTopLevel(row))
        {
            Draw_strMax(g, 139, y + 5);
            return;
        }
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, GetObjectLevel(row), 149, y + 4, 0, Graphics.ANCHOR_CENTER);
        DrawStrengtheningCost(g, 208, y + 4, row);
    }

    void DrawStrengtheningCost(Graphics g, int right, int y, TenantData row) =>
        apdat_.Draw_researchPoint(g, right, y, UserData.RESEARCHP_NATURE, course_.Get_courseDevelCost(row.id_),
            PayStrengthening(row, isAsked: false, isPaid: false) ? AppData.RESCOMNUMBER_SEB_NUMBER02 : AppData.RESCOMNUMBER_SEB_NUMBER06, Graphics.ANCHOR_RIGHT, 0);
}
