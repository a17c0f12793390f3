/*
 * Shows which features have points, where the points of one come from, and what a facility or an
 * item adds to them. Each screen fills ary1_ in its Init method, and its Update and Draw methods
 * then work on that list, so Init has to run first. Confirming a row of the first screen pushes
 * the second with the chosen feature in attributeData_. The third stands alone: it reads
 * tenantData_ or, when that is null, itemData_, and scales the points by the level in value1_.
 */
namespace form;

// What the club house and its facilities are known for: the list of features, what gives the points of one, and what a kind of
// facility adds.
partial class SubForm
{
    public const int TYPE_ATTRIBUTE_CLUBHOUSE_ALL = 39;
    public const int TYPE_ATTRIBUTE_TEST_INFO = 40;
    public const int TYPE_ATTRIBUTE_INFO = 41;

    /// <param name="updateSoftLabel">Not used.</param>
    void Init_type_attribute_test_all(ref Vector ary1, bool updateSoftLabel)
    {
        ary1 = new Vector();
        // Has to come before the loop, because the filter and the sort below both read the point
        // sums.
        udat_.Cal_townAttributeAll();
        foreach (var feature in apdat_.attributeData_)
        {
            if (feature.Get_elementPointSum() != 0)
                ary1.Add(feature);
        }
        GameUtil.ExchangeSort(ary1, (a, b) => ((AttributeData)a).Get_elementPointSum() > ((AttributeData)b).Get_elementPointSum());
        if (!ary1.IsEmpty())
            return;
        // Without a feature that has points the player gets an event instead, and the screen
        // closes itself. The list is then empty but not null.
        apdat_.ExecEvent(AppData.EVENT_ITEM_NONE, null, null);
        Pop();
    }

    void Update_type_attribute_test_all()
    {
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        // Adding 2 keeps the sum from going below zero, as % in C# keeps the sign: from page 0 a
        // step of -1 gives (0 + 2 - 1) % 2 = 1, the other page.
        page_ = (page_ + 2 + GetPageStep()) % 2;
        // The feature is set in the initializer, before Push gets the screen, since the breakdown
        // reads its elementList_ without a check.
        if (IsConfirmed())
            Push(subForm_ = new SubForm(TYPE_ATTRIBUTE_TEST_INFO) { attributeData_ = (AttributeData)ary1_.Get(select_) });
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            LeaveFeatures();
    }

    /// <summary>
    /// The way out of both the list and the breakdown, so the refresh runs when either of them
    /// closes.
    /// </summary>
    void LeaveFeatures()
    {
        udat_.RefreshNewItem();
        Pop();
    }

    void Draw_type_attribute_test_all(Graphics g)
    {
        DrawTurningWindow(g, 208, 189, LT("ｸﾗﾌﾞﾊｳｽ 特徴 <0>/2", page_ + 1));
        apdat_.Draw_box(g, 21, 60, 219, 187, 0);
        if (page_ == 0)
        {
            DrawString_colorAndFontSizeLimit(g, LT("要素数"), 134, 45, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 56);
            DrawString_colorAndFontSizeLimit(g, LT("ﾎﾟｲﾝﾄ"), 191, 45, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 50);
        }
        else
            DrawString_colorAndFontSizeLimit(g, LT("宣伝回数"), 180, 45, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 72);
        // One letter size serves the whole list, worked out from the names and the width of 74
        // they may take, so rows do not differ in size.
        var size = GetListFontSize<AttributeData>(g, ary1_, static feature => (feature.name_, 74));
        foreach (var (i, feature, y) in Rows<AttributeData>(SmallListTop))
        {
            DrawListRow(g, i, 23, y, 183, 18, 21);
            feature.Draw_icon(g, 27, y + 1);
            DrawListText(g, feature.name_, 48, y + 3, AppData.COLOR_BLACK, size);
            if (page_ == 0)
            {
                apdat_.Draw_count(g, 147, y + 4, feature.elementList_.Size(), AppData.RESCOMNUMBER_SEB_NUMBER02);
                apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER02, feature.Get_elementPointSum(), 200, y + 4, 0, 0, Graphics.ANCHOR_RIGHT);
            }
            else
                apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER03, feature.Get_advertiseActNum(), 192, y + 4, 0, Graphics.ANCHOR_RIGHT);
        }
        Draw_scrollBar(g, 208, 62, 123, ary1_.Size() - 1, BASE_LISTNUM);
        DrawString_colorAndFontSizeLimit(g, LT("選択で内訳を確認できます"), 120, 192, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 180);
    }

    // What gives the points of a feature. Entries are {feature, kind, facility or item, count, points}.

    void Init_type_attribute_test_info()
    {
        // The rows are copied into ary1_ because the shared list helpers work on that field. It
        // may stay empty, which the Draw method answers with a line of text.
        ary1_ = new Vector();
        foreach (var element in attributeData_.elementList_)
            ary1_.Add(element);
    }

    void Update_type_attribute_test_info()
    {
        MoveInList(ary1_.Size(), BASE_LISTNUM);
        // The rows lead nowhere further, so confirming does the same as going back.
        if (IsConfirmed() || apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            LeaveFeatures();
    }

    void Draw_type_attribute_test_info(Graphics g)
    {
        apdat_.Draw_window(g, 208, 189, 0, LT("特徴内訳"), 0);
        apdat_.Draw_box(g, 21, 60, 219, 187, 0);
        attributeData_.Draw_icon(g, 24, 41);
        DrawString_colorAndFontSizeLimit(g, attributeData_.name_, 47, 45, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 110);
        DrawString_colorAndFontSizeLimit(g, LT("ﾎﾟｲﾝﾄ"), 191, 45, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 50);
        if (ary1_.IsEmpty())
            DrawString_colorAndFontSizeLimit(g, LT("上昇行動がまだありません"), 115, 69, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 180);
        // A row is named by its kind and its facility or item together, entries 1 and 2; the
        // points shown are entry 4. An empty list simply draws no rows.
        var size = GetListFontSize<int[]>(g, ary1_, static element => (AttributeData.Get_elementName(element[1], element[2]), 124));
        foreach (var (i, element, y) in Rows<int[]>(SmallListTop))
        {
            DrawListRow(g, i, 23, y, 183, 18, 21);
            DrawListText(g, AttributeData.Get_elementName(element[1], element[2]), 30, y + 3, AppData.COLOR_BLACK, size);
            apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER02, element[4], 203, y + 4, 0, 0, Graphics.ANCHOR_RIGHT);
        }
        Draw_scrollBar(g, 208, 62, 123, ary1_.Size() - 1, BASE_LISTNUM);
        DrawString_colorAndFontSizeLimit(g, LT("建設したもので特徴ﾎﾟｲﾝﾄがｱｯﾌﾟ"), 120, 192, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 180);
    }

    // What a facility or an item adds to features. The window is as high as its list.

    int ShownLevel => value1_;

    void Init_type_attribute_info()
    {
        // A level of 0 or less, as when none was given, counts as level 1, where the scale below
        // begins.
        var level = Math.Max(ShownLevel, 1);
        // A facility scales up to its highest level. For an item the shown level itself serves as
        // the end of the scale.
        var (features, most) = tenantData_ != null ? (tenantData_.attributeParam_, tenantData_.xlsMaxLv_) : (itemData_.attributeParam_, level);
        ary1_ = new Vector();
        // An entry with three numbers holds the feature, the points at level 1 and those at the
        // highest level: {4, 10, 30} gives 10 at level 1 and 30 at the top. One with two numbers
        // has fixed points. The rows kept for drawing are {feature, points}.
        foreach (var entry in features)
            ary1_.Add(new[] { entry[0], entry.Length > 2 ? GameUtil.RateConvert(level, 1, most, entry[1], entry[2], true) : entry[1] });
    }

    void Update_type_attribute_info()
    {
        if (IsConfirmed() || apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_type_attribute_info(Graphics g)
    {
        // At least one row, so that the text for an empty list has room.
        var list = ListRowHeight * Math.Max(ary1_.Size(), 1);
        // Half the window's height above its middle, and everything below is placed from here. A
        // list 60 high makes the window 136 high and top -68, so the box runs from 69 to 142 and
        // the button sits at 147.
        var top = -(list + 76) / 2;
        // For an item tenantData_ is null, and the title goes without a name.
        apdat_.Draw_window(g, 208, list + 76, 0, LT("<0>の特徴", tenantData_?.Get_name(false) ?? ""), 0);
        apdat_.Draw_box(g, 21, top + 137, 219, list + top + 150, 0);
        var size = GetListFontSize<int[]>(g, ary1_, static entry => (apdat_.attributeData_[entry[0]].name_, 120));
        for (var i = 0; i < ary1_.Size(); i++)
        {
            var (entry, y) = ((int[])ary1_.Get(i), top + 144 + ListRowHeight * i);
            var feature = apdat_.attributeData_[entry[0]];
            feature.Draw_icon(g, 27, y);
            DrawListText(g, feature.name_, 49, y + 3, AppData.COLOR_BLUE, size);
            apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER02, entry[1], 214, y + 4, 0, 0, Graphics.ANCHOR_RIGHT);
        }
        if (ary1_.IsEmpty())
            DrawString_colorAndFontSizeLimit(g, LT("特徴はありません"), 120, top + 147, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 180);
        Draw_systemButton_one(g, 120, list + top + 155, LT("了解"), 82, AppData.RESGOLFCOM_IMG_BUTTON01, select_ == 0);
        AddConfirmTouch();
    }
}
