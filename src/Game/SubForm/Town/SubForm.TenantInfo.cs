/*
 * Shows one facility on a first page and the bonuses from its neighbours on the pages after it,
 * with scrollValue_ as the page. tenantData_ is the kind of facility and must be set; tenant_ is
 * the one on the map, and is null when only the kind is shown, in which case values come from the
 * data row. Init_type_tenant_info collects the bonuses in ary2_ and the facilities to turn to in
 * ary3_, and runs again after each turn. A second, smaller screen shows what a course object adds
 * to a hole, and both share LeaveFacility and Draw_arroundBonus.
 */
namespace form;

// One facility: as it stands on the map, or as it would be when new. On the map left and right turn to the others of its area,
// and further pages tell what its neighbours do for it.
partial class SubForm
{
    public const int TYPE_TENANT_INFO = 26;
    public const int TYPE_TENANT_INFO_GOLFOBJ = 27;

    /// <summary>Neighbours on a page.</summary>
    const int TENANTINFO_LISTNUM = 8;

    /// <summary>
    /// Top line, body and bottom line of the strip under the picture, in this order.
    /// </summary>
    static readonly int[] facilityStripColors = [Graphics.GetColorOfRGB(240, 254, 235), Graphics.GetColorOfRGB(217, 251, 203), Graphics.GetColorOfRGB(165, 245, 255)];

    /// <summary>
    /// The shop passes 1 in value1_ when it opens this screen. It makes the select key close the
    /// screen and adds the lines on building cost and on the gain for a hole.
    /// </summary>
    bool IsSeenInShop => value1_ == 1;

    /// <summary>
    /// The first page plus the bonuses in eights, rounded up: 8 bonuses give 2 pages, 9 give 3.
    /// With none there are still 2, since the second page then says that there is no bonus.
    /// </summary>
    int Get_tenantInfo_scrollNum() => 1 + Math.Max((ary2_.Size() + TENANTINFO_LISTNUM - 1) / TENANTINFO_LISTNUM, 1);

    void Init_type_tenant_info()
    {
        (ary2_, ary3_) = (new Vector(), new Vector());
        // Without a tenant_ both lists stay empty. The count of 0 then switches off turning, the
        // arrows and the number in the title.
        if (tenant_ != null)
        {
            foreach (var bonus in tenant_.tenantBonusList_)
                ary2_.Add(bonus);
            var isInside = IsInClubHouse(tenant_);
            foreach (var other in udat_.tenantList_)
            {
                // Only facilities on the same side of the clubhouse wall can be turned to, and
                // dungeons and sign boards are left out.
                if (other.Get_tenantData().type_ != TenantData.TYPE_DUNGEON && !other.Get_tenantData().Is_data_singBoard() && IsInClubHouse(other) == isInside)
                    ary3_.Add(other);
            }
        }
        // Update steps on from this position, and the title shows it plus 1.
        page_ = ary3_.IndexOf(tenant_);
        select_ = scrollValue_ = 0;
    }

    static bool IsInClubHouse(Tenant tenant) => Map.Is_inClubHouse(tenant.baseAddress_[0], tenant.baseAddress_[1]);

    void Update_type_tenant_info()
    {
        var count = ary3_.Size();
        // GetPageStep is asked only if there is another facility, and step is set only if it isn't
        // 0.
        if (count > 1 && GetPageStep() is not 0 and var step)
        {
            // Kept because Init sets scrollValue_ to 0, while the player should stay on the same
            // page when turning.
            var shown = scrollValue_;
            // Adding count keeps the index from going negative. With 5 facilities, step -1 from 0
            // gives 4, and step 1 from 4 gives 0.
            tenant_ = (Tenant)ary3_.Get((page_ + count + step) % count);
            // Has to follow tenant_, as the drawing takes the name and picture from one and the
            // level and stock from the other.
            tenantData_ = tenant_.Get_tenantData();
            Init_type_tenant_info();
            // The next facility may have fewer pages: coming from page 2 to one with 2 pages in
            // all, the last valid page is 1.
            scrollValue_ = Math.Min(shown, Get_tenantInfo_scrollNum() - 1);
            return;
        }
        TurnInfoPage(Get_tenantInfo_scrollNum());
        // On the map a tap that has opened the screen must not close it again.
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            if (IsSeenInShop)
                Pop();
        }
        else
            LeaveFacility();
    }

    void Update_type_tenant_info_golfObj()
    {
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            Pop();
        else
            LeaveFacility();
    }

    void LeaveFacility()
    {
        // Going back wins if both keys come in one frame. The attribute screen gets only the kind,
        // so this works without a tenant_ too.
        if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_ATTRIBUTE))
            Push(new SubForm(TYPE_ATTRIBUTE_INFO, 1) { tenantData_ = tenantData_ });
    }

    void Draw_type_tenant_info(Graphics g)
    {
        var hasOthers = ary3_.Size() > 1;
        // The placeholder takes something like " 2/5", or nothing if there is no other facility.
        // Replace removes a "<0>" that is still left in the text.
        var title = LT("施設情報<0>", hasOthers ? $" {page_ + 1}/{ary3_.Size()}" : "").Replace("<0>", "");
        apdat_.Draw_window(g, 208, 198, 0, title, 0);
        apdat_.Draw_box(g, 21, 55, 219, 213, 0);
        if (hasOthers)
            Draw_titleBarArrow(g, 208, 198, title);
        // The bar moves by whole pages here, so one entry is in view at a time.
        Draw_scrollBar(g, 208, 57, 154, Get_tenantInfo_scrollNum() - 1, 1);
        if (scrollValue_ > 0)
        {
            DrawNeighbours(g);
            return;
        }
        Draw_icon(g, 24, 38, ICON_TENANTINFO, tenantData_.icon_);
        DrawString_colorAndFontSizeLimit(g, tenantData_.Get_name(false), 42, 40, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_LEFT, 80);
        DrawString_colorAndFontSizeLimit(g, LT("維持費"), 175, 40, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_RIGHT, 50);
        apdat_.Draw_money(g, 216, 41, tenantData_.Get_param(TenantData.TENANTPARAM_UPKEEP, 1), AppData.RESCOMNUMBER_SEB_NUMBER06, Graphics.ANCHOR_RIGHT, 0);
        DrawFacilityPicture(g, 25, 59);
        // The ids double as row numbers, 16 pixels apart. New parameters between these two would
        // show up here and push into the box below.
        for (var id = TenantData.TENANTPARAM_PRICE; id <= TenantData.TENANTPARAM_STOCK; id++)
            DrawFacilityValue(g, id, 66 + 16 * id);
        DrawYield(g);
        DrawFacilityFoot(g);
        // Clubhouse facilities don't stand on a hole, so they get no such line.
        if (IsSeenInShop && tenantData_.category_ != BUILD_YOKO_CATEGORY_CLUBHOUSE)
            DrawGainOfHole(g, 179);
        // The shop asks for hearts. Whoever builds it pays again.
        if (IsSeenInShop && tenantData_.Get_buildCost() is > 0 and var cost)
            DrawString_colorAndFontSizeLimit(g, LT("(建設費 <0>)", $"{cost:N0}G"), 115, 196, nameColor, 10, Graphics.ANCHOR_CENTER, 170);
    }

    /// <summary>What stands on a hole has no price of its own: it makes the hole better.</summary>
    void DrawGainOfHole(Graphics g, int y)
    {
        // The id also sets the column: ids 0, 1 and 2 are centred at 53, 115 and 177.
        foreach (var id in Course.COURSEPARAM_ARY)
            Draw_arroundBonus(g, 53 + 62 * id, y, AppData.RESCOMNUMBER_SEB_NUMBER02, id, Course.Get_xlsCourseParam(id, tenantData_.id_, 1, true), Graphics.ANCHOR_CENTER, false, true);
    }

    /// <summary>The facility in its surroundings, and its level.</summary>
    void DrawFacilityPicture(Graphics g, int x, int y)
    {
        const int W = 75, H = 84;
        Draw_charaback01_scale(g, x, y, W, H);
        MapchipData.Draw_mapchip_window(g, x, y, W, H, x + tenantData_.eventWindow_offPos_[0] + 7, y + tenantData_.eventWindow_offPos_[1] + 57, tenantData_.id_, frame2_);
        g.FillRect(x, y + H, W, 13, facilityStripColors[0]);
        g.FillRect(x, y + H + 1, W, 11, facilityStripColors[1]);
        g.FillRect(x, y + H + 12, W, 1, facilityStripColors[2]);
        // What can't rise in level keeps the strip, but with nothing written on it.
        if (!tenantData_.Is_lvUpAble())
            return;
        // A facility that doesn't stand yet counts as level 1.
        var level = tenant_?.Get_lv() ?? 1;
        // Half the width of mark and number together: 8 for each digit and 19 for the mark with
        // its gap. Level 5 gives 13 and level 12 gives 17, so the pair stays centred on x + 38.
        // The sign for the highest level is added outside that width.
        var half = (8 * AppData.GetFig(level) + 19) / 2;
        Draw_strLv(g, x + 38 - half, y + 85, false);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER03, level, x + 38 + half, y + 86, 0, Graphics.ANCHOR_RIGHT);
        if (level == tenantData_.xlsMaxLv_)
            Draw_strMax(g, x + 38 + half + 2, y + 87);
    }

    void DrawFacilityValue(Graphics g, int id, int y)
    {
        const int X = 102, Right = 205;
        Draw_icon(g, X, y, ICON_TENANTPARAM, id);
        // The size is fitted to the whole table of names, so the rows look alike whichever one is
        // drawn.
        DrawListText(g, LT(Tenant.TENANTPARAM_NAME[id]), X + 18, y + 2, AppData.COLOR_BLACK, GetListFontSize(g, 44, Tenant.TENANTPARAM_NAME));
        if (!tenantData_.Is_paramAble(id))
        {
            DrawString_colorAndFontSize(g, "---", Right, y + 2, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_RIGHT);
            return;
        }
        // One on the map gives its own current value; otherwise the data row supplies it.
        var value = tenant_?.Get_param(id, true) ?? tenantData_.Get_param(id, 1);
        // Whatever is neither price nor quality is drawn as stock, what is left over the full
        // amount: 7/20 on the map, but 20/20 for one that doesn't stand yet.
        if (id == TenantData.TENANTPARAM_PRICE)
            apdat_.Draw_money(g, Right, y + 3, value, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_RIGHT, 0);
        else if (id == TenantData.TENANTPARAM_QUALITY)
            apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER03, value, Right, y + 3, 0, Graphics.ANCHOR_RIGHT);
        else
            apdat_.Draw_divValue_new(g, Right, y + 3, tenant_?.Get_stock() ?? value, value, AppData.RESCOMNUMBER_SEB_NUMBER03, AppData.RESCOMNUMBER_SEB_NUMBER03,
                0, Graphics.ANCHOR_RIGHT, AppData.NUMF_DIV);
    }

    /// <summary>What guests who use it leave behind.</summary>
    void DrawYield(Graphics g)
    {
        g.FillRect(102, 120, 104, 37, captionColor);
        g.FillRect(103, 136, 102, 20, trackColor);
        DrawString_colorAndFontSizeLimit(g, LT("入手可能"), 154, 122, AppData.COLOR_WHITE, 12, Graphics.ANCHOR_CENTER, 96);
        // -1 means no research points, and has to be ruled out before kind is used as an index. A
        // facility that gives points and also raises skills shows only the points.
        if (tenantData_.getResearchPointId_ is not -1 and var kind)
        {
            Draw_icon(g, 105, 138, ICON_RESEARCHP, kind);
            DrawString_colorAndFontSizeLimit(g, LT(UserData.RESEARCHP_NAME_BIG[kind]), 122, 140, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 81);
        }
        else if (tenantData_.IsSpProc(TenantData.SPPROCTYPE_TENANT_GUEST_PARAMPUP))
        {
            // Icons take 16 pixels each from 105 and the text starts at 155, so there is room for
            // three.
            for (var skill = 0; skill < CharacterData.GOLFPARAM_MAX; skill++)
                Draw_icon(g, 105 + 16 * skill, 138, ICON_CHARA_GOLF_PARAM, skill);
            DrawString_colorAndFontSizeLimit(g, LT("お客能力"), 155, 140, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 48);
        }
        else
            DrawString_colorAndFontSize(g, "---", 155, 139, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER);
    }

    void DrawFacilityFoot(Graphics g)
    {
        // Only one of three things fits here: progress to the next level comes first, then the
        // bonus for the surroundings, and the explanation if there is neither.
        if (tenantData_.Is_lvUpAble())
            DrawUsesToNextLevel(g);
        else if (tenantData_.effectAroundTenantType_.Length > 0)
        {
            DrawString_colorAndFontSizeLimit(g, LT("周囲へのボーナス"), 28, 163, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_LEFT, 120);
            // Each bonus starts 23 pixels after the end of the last, by the width that
            // Draw_arroundBonus returns: a first one of 40 puts the second at 92. The two arrays
            // are read side by side and must be of equal length.
            for (var (i, x) = (0, 29); i < tenantData_.effectAroundTenantType_.Length; i++)
                x += 23 + Draw_arroundBonus(g, x, 180, AppData.RESCOMNUMBER_SEB_NUMBER02, tenantData_.effectAroundTenantType_[i],
                    tenantData_.effectAroundTenantValue_[i], Graphics.ANCHOR_LEFT, true, false);
        }
        else
            DrawExplanation(g, tenantData_.explain_, 115, 163, AppData.COLOR_BLUE, 170);
    }

    void DrawUsesToNextLevel(Graphics g)
    {
        var (text, unit) = (LT("次のレベルまであと"), LT("利用"));
        var size = Get_strFitLen_fontSize(g, text, 11, 105, 7);
        var y = 163 + (11 - size) / 2;
        DrawString_colorAndFontSize(g, text, 27, y, AppData.COLOR_BLUE, size, Graphics.ANCHOR_LEFT);
        DrawString_colorAndFontSize(g, unit, 205, y, AppData.COLOR_BLUE, size, Graphics.ANCHOR_RIGHT);
        // The number ends 12 pixels before the unit, whose width depends on the language and the
        // fitted size.
        var x = 193 - Get_strLen(g, unit, size);
        // The null test must come first, as the level is read from tenant_. Without one, or at the
        // highest level, there is no next level to count towards.
        if (tenant_ == null || tenant_.Get_lv() >= tenantData_.xlsMaxLv_)
        {
            DrawString_colorAndFontSize(g, "---", x + 8, y, AppData.COLOR_BLACK, size, Graphics.ANCHOR_RIGHT);
            return;
        }
        // Guests still come while the new level waits for the player.
        var missing = Math.Max(tenant_.GetNextLvUpNum() - tenant_.paramI_[Tenant.PARAMI_TENANTUSERNUM], 0);
        // With 30 uses needed and 12 made this shows 18. With 33 made it shows 0, not -3.
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER03, missing, x, 164, 0, Graphics.ANCHOR_RIGHT);
        apdat_.DrawSeb(g, x, 164, apdat_.resComNumber_, AppData.RESCOMNUMBER_SEB_NUMBER03, 18);
    }

    void DrawNeighbours(Graphics g)
    {
        DrawString_colorAndFontSizeLimit(g, LT("周辺施設ボーナス"), 120, 40, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 173);
        if (ary2_.IsEmpty())
            DrawString_colorAndFontSizeLimit(g, LT("ボーナスはありません"), 115, 62, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 173);
        // Page 0 is the facility itself, so page 1 starts at bonus 0 and page 2 at bonus 8. With
        // 10 bonuses, page 2 ends after two lines.
        var first = (scrollValue_ - 1) * TENANTINFO_LISTNUM;
        for (var i = first; i < Math.Min(first + TENANTINFO_LISTNUM, ary2_.Size()); i++)
        {
            // A bonus is a pair: the id of the giver's data row, and its number counted from 0,
            // which is shown plus 1 to tell apart givers of a kind.
            var (bonus, y) = ((int[])ary2_.Get(i), 60 + 19 * (i - first));
            var giver = apdat_.tenantData_[bonus[0]];
            Draw_icon(g, 27, y, ICON_TENANTINFO, giver.icon_);
            DrawString_colorAndFontSizeLimit(g, $"{giver.Get_name(false)}{(Language.Japanese() ? "" : " ")}{bonus[1] + 1}", 47, y + 2, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 100);
            // Only the giver's first effect is shown, so a giver needs at least one.
            Draw_arroundBonus(g, 204, y + 1, AppData.RESCOMNUMBER_SEB_NUMBER02, giver.effectAroundTenantType_[0], giver.effectAroundTenantValue_[0], Graphics.ANCHOR_RIGHT, false, false);
        }
    }

    void Draw_type_tenant_info_golfObj(Graphics g)
    {
        apdat_.Draw_window(g, 208, 144, 0, LT("ｺｰｽｵﾌﾞｼﾞｪ情報"), 0);
        apdat_.Draw_box(g, 21, 81, 219, 147, 0);
        var name = tenantData_.Get_name(false);
        // Centres icon and name as one block, with 19 pixels for the icon: a name 61 wide gives a
        // block of 80, which starts at 80.
        var left = 120 - (Get_strLen(g, name, 12) + 19) / 2;
        Draw_icon(g, left, 63, ICON_TENANTINFO, tenantData_.icon_);
        DrawString_colorAndFontSize(g, name, left + 19, 65, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT);
        foreach (var id in Course.COURSEPARAM_ARY)
        {
            // The id is the row number as well, 19 pixels apart.
            var y = 88 + 19 * id;
            DrawGolfSeb(g, 27, y, AppData.RESGOLFCOM_SEB_ICON_COURSEPARAM, id);
            DrawString_colorAndFontSizeLimit(g, LT(Course.COURSEPARAM_NAME[id]), 44, y + 2, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 80);
            var value = Course.Get_xlsCourseParam(id, tenantData_.id_, 1, true);
            if (id == Course.COURSEPARAM_INCOME)
                apdat_.Draw_money(g, 214, y + 3, value, AppData.RESCOMNUMBER_SEB_NUMBER03, Graphics.ANCHOR_RIGHT, 0);
            else
                apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER03, value, 206, y + 3, 0, Graphics.ANCHOR_RIGHT);
        }
        Draw_systemButton_one(g, 120, 151, LT("了解"), 82, AppData.RESGOLFCOM_IMG_BUTTON01, select_ == 0);
    }

    /// <summary>A bonus in one line: icon, perhaps its name, and the amount.</summary>
    /// <returns>How wide it is.</returns>
    public static int Draw_arroundBonus(Graphics g, int ox, int oy, int seb, int paramId, int add, int anchor, bool drawName, bool isCourseInfo)
    {
        // The same paramId means different things in the two tables, so isCourseInfo must match
        // where the id comes from.
        var name = LT(isCourseInfo ? Course.COURSEPARAM_NAME[paramId] : Tenant.TENANTPARAM_NAME[paramId]);
        var nameWidth = drawName ? Get_strLen(g, name, 12) + 5 : 0;
        // Must agree with what is drawn below, since both the anchor and the caller's next
        // position rest on it. A facility's parameter 1 with amount 12 and no name is 16 + 26 = 42
        // wide. Parameter 0 is money and takes 8 more, and a course icon takes 2 less.
        var width = nameWidth + (paramId == 0 ? 8 : 0) - (isCourseInfo ? 2 : 0) + 8 * AppData.GetFig(add) + 26;
        // Turns the anchor into a left edge, so that everything below can draw from left to right.
        ox -= BitUtil.Check(anchor, Graphics.ANCHOR_CENTER) ? width / 2 : BitUtil.Check(anchor, Graphics.ANCHOR_RIGHT) ? width : 0;
        if (isCourseInfo)
            DrawGolfSeb(g, ox, oy, AppData.RESGOLFCOM_SEB_ICON_COURSEPARAM, paramId);
        else
            Draw_icon(g, ox, oy - 1, ICON_TENANTPARAM, paramId);
        // The difference of 2 between the icons is the same 2 that the width takes off for a
        // course.
        ox += isCourseInfo ? 16 : 18;
        if (drawName)
            DrawString_colorAndFontSize(g, name, ox + 2, oy + 1, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT);
        ox += nameWidth;
        if (paramId == 0)
            apdat_.Draw_plusMoney(g, ox, oy + 2, add, seb, Graphics.ANCHOR_LEFT, 0);
        else
            apdat_.Draw_plusValue(g, ox, oy + 2, add, seb, Graphics.ANCHOR_LEFT, 0, AppData.NUMF_PLUS);
        return width;
    }
}
