/*
 * Leads from the list of items through the choice of a number to an animation, and applies the
 * effect at its end. Each screen passes facility, item and number on to the next through fields of
 * the new SubForm. The animation has two pages, each with its own table of step times: items fly
 * on page 0, and the outcome is shown on page 1. Init has the gains worked out, but the facility's
 * bonus and stock change only in EndItemUse, which reads them from the static table
 * work_tenantItemParam.
 */
namespace form;

// The player improves a facility with items that he owns: which one, how many, and then the owner throws them over. The last tap makes
// the facility better and strengthens the items' features. Nothing opens these screens.
partial class SubForm
{
    public const int TYPE_TENANT_ITEMSELECT = 28;
    public const int TYPE_TENANT_ITEMSELECT2 = 29;
    public const int TYPE_TENANT_ANIME_NEW = 30;

    /// <summary>-1: until nothing flies any more.</summary>
    static readonly int[] TENANTITEM_ANIME_P1 = [20, 30, 20, -1];
    /// <summary>
    /// The second page of the level-up screen runs on these times too, so a change here affects
    /// both.
    /// </summary>
    static readonly int[] TENANTITEM_ANIME_P2 = [10, 6, 10, 34, 10, 20, 10];

    const int WORKI_TENANTITEMANIME_SKIPOK = 0;
    /// <summary>
    /// The length of workI_, so it must stay above each WORKI_TENANTITEMANIME index.
    /// </summary>
    const int WORKI_TENANTITEMANIME_MAX = 1;

    void Update_type_tenant_itemSelect()
    {
        // Null means that nothing has been chosen in this update.
        if (ChooseItem() is { } item)
            Push(new SubForm(TYPE_TENANT_ITEMSELECT2) { tenant_ = tenant_, tenantData_ = tenant_.Get_tenantData(), itemData_ = item });
    }

    void Draw_type_tenant_itemSelect(Graphics g)
    {
        const int RowHeight = 20;
        apdat_.Draw_window(g, 208, 198, 0, LT("施設強化"), 0);
        apdat_.Draw_box(g, 21, 55, 219, 213, 0);
        DrawString_colorAndFontSizeLimit(g, LT("相性"), 140, 40, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 40);
        DrawString_colorAndFontSizeLimit(g, LT("所持数"), 188, 40, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 48);
        var size = GetListFontSize<ItemData>(g, ary1_, static item => (item.Get_name(false), 78));
        foreach (var (i, item, y) in Rows<ItemData>(65, RowHeight))
        {
            DrawListRow(g, i, 23, y, 183, RowHeight - 1, 19);
            DrawOwnedItem(g, item, y + 1, size);
            DrawMatch(g, 139, y + 3, item);
        }
        Draw_scrollBar(g, 208, 57, 132, ary1_.Size() - 1, BASE_LISTNUM);
        g.FillRect(23, 189, 194, 1, cellMarkColor);
        // The type test also skips an empty selection, so no gains are drawn then.
        if (ary1_.Get(select_) is ItemData chosen)
            DrawItemGains(g, chosen);
    }

    /// <summary>How well the item suits the facility, once the player has tried it.</summary>
    void DrawMatch(Graphics g, int x, int y, ItemData item)
    {
        var kind = tenant_.Get_tenantData();
        // EndItemUse marks the pair as known; until then a question mark is shown. The facility's
        // value for the item's type picks the mark: 2 gives picture 0, 0 gives picture 1, and the
        // rest give picture 3.
        if (kind.Check_combiInfo(item))
            DrawGolfSeb(g, x - 6, y, AppData.RESGOLFCOM_SEB_ICON_MARK01, kind.presentItemType_[item.type_present_] switch { 2 => 0, 0 => 1, _ => 3 });
        else
            DrawString_colorAndFontSize(g, LT("？"), x, y, stateColor, 12, Graphics.ANCHOR_CENTER);
    }

    static void DrawItemGains(Graphics g, ItemData item)
    {
        for (var id = 0; id < item.tenantItemUp_.Length; id++)
        {
            // The middle name has 10 pixels more room than the other two. The plus signs start
            // right behind that room, for stat 0 at 25 + 18 + 27 = 70.
            var (x, nameW) = id switch { 0 => (25, 27), 1 => (85, 37), _ => (157, 27) };
            Draw_icon(g, x, 193, ICON_TENANTPARAM, id);
            DrawString_colorAndFontSizeLimit(g, LT(Tenant.TENANTPARAM_NAME[id]), x + 17, 195, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, nameW);
            apdat_.Draw_plus(g, x + 18 + nameW, 198, item.Get_tenantItemUpPlusNum(id), AppData.RESCOMNUMBER_SEB_NUMBER15, 0, Graphics.ANCHOR_LEFT, AppData.NUMF_SMALL_PLUS);
        }
    }

    void Update_type_tenant_itemSelect2()
    {
        if (!ChooseItemCount())
            return;
        // The number goes along in value1_, which the animation reads as UsedItems. This screen
        // then closes, so the animation does not return to it.
        Push(new SubForm(TYPE_TENANT_ANIME_NEW) { tenant_ = tenant_, tenantData_ = tenantData_, itemData_ = itemData_, value1_ = ChosenItems });
        Pop();
    }

    void Draw_type_tenant_itemSelect2(Graphics g)
    {
        apdat_.Draw_window(g, 208, 182, 0, LT("アイテムを使う"), 0);
        Draw_tenantItemTop(g, 30, 49, type_, frame2_, itemData_, tenantData_, 0, null);
        DrawItemCount(g);
    }

    int UsedItems => value1_;
    /// <summary>
    /// A reference into workI_, so an assignment changes the array. Init must have created the
    /// array first.
    /// </summary>
    ref int IsItemUseHurried => ref workI_[WORKI_TENANTITEMANIME_SKIPOK];
    int[] ItemUseSteps => page_ == 0 ? TENANTITEM_ANIME_P1 : TENANTITEM_ANIME_P2;

    void Init_type_tenant_animeNew()
    {
        // EndItemUse takes the gains from the static work_tenantItemParam much later, so nothing
        // else may refill that table while this screen is open.
        tenantData_.Set_tenantItemParam(tenant_, itemData_, UsedItems);
        (anime_, workI_) = (new int[ANIME_MAX], new int[WORKI_TENANTITEMANIME_MAX]);
    }

    void Update_type_tenant_animeNew()
    {
        // Once the player hurries, two extra rounds run in each update. Counter and effects
        // advance together, so the flight stays in step with the animation.
        for (var i = 0; i < 2 && page_ == 0 && IsItemUseHurried != 0; i++)
        {
            anime_[ANIME_STATECNT]++;
            Update_effect();
        }
        var steps = ItemUseSteps;
        var (step, isOver) = RunStageStep(steps);
        // The last step of page 0 has no fixed time and is over when the effects are gone.
        // Returning here keeps a tap in the same update from acting on the new page.
        if (page_ == 0 && isOver && step == steps.Length - 1)
        {
            BeginStagePage(1);
            return;
        }
        // The test for count 1 makes the throw happen once and not in each update of the step.
        if (page_ == 0 && step == TENANTITEM_ANIMEINDEX_P1_02_THROUGH2 && anime_[ANIME_STATECNT] == 1)
            ThrowItems();
        SkipStageBounce();
        if (!IsConfirmed())
            return;

        // A tap skips to the next step until the throw on page 0, or until the last step on page
        // 1. From the throw on it can only speed things up while something still flies. On page 1
        // the finished last step ends the screen.
        if (step < (page_ == 0 ? TENANTITEM_ANIMEINDEX_P1_02_THROUGH2 : steps.Length - 1))
            BeginStageStep(step + 1);
        else if (page_ == 1 && isOver)
            EndItemUse();
        else if (page_ == 0 && !effect_.IsEmpty())
            IsItemUseHurried = 1;
    }

    /// <summary>One after the other. The more there are, the faster they follow.</summary>
    void ThrowItems()
    {
        const int FlightTime = 20;
        // Two items start 10 updates apart and ten items 3 apart. With two, the starts are at 0
        // and 10, and the sparkles at 20 and 30.
        var pause = GameUtil.RateConvert(UsedItems, 2, 10, 10, 3, true);
        for (var i = 0; i < UsedItems; i++)
        {
            AddEffectAnime_iconMoveParabola(EFID_ICON_MOVE_PARABOLA, i * pause, FlightTime, 179, 95, 120, 86, 35, ICON_ITEM_AND_BACK, itemData_.id_);
            // The sparkle waits for the flight time and appears where the item lands, at 120, 86.
            AddEffectAnime(EFID_WIN_KIRAN_EFF_SE, 120, 86, i * pause + FlightTime, 0);
        }
    }

    void EndItemUse()
    {
        var gain = TenantData.work_tenantItemParam[2];
        for (var id = 0; id < gain.Length; id++)
            tenant_.bonusI_[Tenant.BONUSI_INDEX_LVUP][id] += gain[id];
        // The gain in stock is added to the goods on hand as well as to the bonus.
        tenant_.Add_stock(gain[Tenant.TENANTPARAM_STOCK]);
        itemData_.Add_attributeParam(UsedItems, false);
        // From now on DrawMatch shows how well this item suits this kind of facility.
        tenantData_.On_combiInfo(itemData_);
        Pop();
    }

    void Draw_type_tenant_animeNew(Graphics g)
    {
        var (step, time) = (anime_[ANIME_STATE], anime_[ANIME_STATECNT]);
        apdat_.Draw_window(g, 208, 182, 0, LT("アイテムを使う"), 0);
        apdat_.Draw_box(g, 21, 133, 219, 205, 0);
        Draw_tenantItemTop(g, 30, 49, type_, frame2_, itemData_, tenantData_, 0, [page_, step, time]);
        Draw_tenantItemBtm(g, 46, 144, type_, 0, itemData_, tenantData_, 0, [page_, step, time]);
        // The cursor appears only when a tap will end the screen.
        if (page_ == 1 && IsStageOver(ItemUseSteps))
            Draw_btmCursor(g, 205, 193, frame_);
        AddConfirmTouch();
    }
}
