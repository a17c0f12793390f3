/*
 * Runs the resort's information window: Init_type_info_town takes a snapshot,
 * Update_type_info_town turns the pages and closes the window, and Draw_type_info_town picks the
 * drawing method from page_. The six counts lie in workI_, the age groups in ary1_ with their
 * numbers in AREALIST_ANIMEVALUE, and the club house's features in ary2_, so Init has to run
 * before the first update or draw. The rank, the best hole and the two money pages are read from
 * the player's data at drawing time instead.
 */
namespace form;

// The whole resort on five pages: what it has, the money of the month and of the year, the age groups, the club house. The pages keep
// what they showed when they were opened.
partial class SubForm
{
    public const int TYPE_INFO_TOWN = 17;

    /// <summary>
    /// Name, icon and count share one index: entry i here goes with INFOTOWN_ELEMENT_ICONSEBF[i]
    /// and with workI_[i], which Init fills in this order. A new element needs the same place in
    /// the three lists.
    /// </summary>
    static readonly string[] INFOTOWN_ELEMENT_NAME = ["お客数", "ｸﾞﾙｰﾌﾟ数", "ｺﾝﾍﾟ数", "施設数", "ｺｰｽ数", "宣伝実行"];
    static readonly int[] INFOTOWN_ELEMENT_ICONSEBF = [5, 6, 4, 2, 1, 3];

    const int INFOTOWN_PAGE_TOWN = 0;
    const int INFOTOWN_PAGE_INCOME_MONTH = 1;
    const int INFOTOWN_PAGE_INCOME_YEAR = 2;
    const int INFOTOWN_PAGE_GENERATION = 3;
    const int INFOTOWN_PAGE_ATTRIBUTE_LIST = 4;
    const int INFOTOWN_PAGE_MAX = 5;

    const int WORKI_INFOTOWN_PARAM00 = 0;
    /// <summary>
    /// Lies right behind the six counts in 0 to 5. A seventh count would be copied over it, and an
    /// eighth would not fit into workI_ and make CopyTo throw.
    /// </summary>
    const int WORKI_INFOTOWN_PAGE_OLD = 6;
    const int WORKI_INFOTOWN_PARAMMAX = 7;

    void Init_type_info_town()
    {
        workI_ = new int[WORKI_INFOTOWN_PARAMMAX];
        int[] counts =
        [
            apdat_.characterData_.Count(row => row.state_ == CharacterData.STATE_FINDED),
            apdat_.groupData_.Count(row => row.state_ == GroupData.STATE_FINDED),
            udat_.paramI_[UserData.PARAMI_COMPENUM],
            CountTenants(tenant => tenant.Get_tenantData().Is_paramAble(0)),
            FindHoles(hole => !hole.Is_creatingCourse()).Size(),
            udat_.paramI_[UserData.PARAMI_ADVERTISENUM],
        ];
        counts.CopyTo(workI_, WORKI_INFOTOWN_PARAM00);

        (ary1_, ary2_) = (new Vector(), new Vector());
        AREALIST_ANIMEVALUE = new int[apdat_.generationData_.Length][];
        foreach (var generation in apdat_.generationData_)
        {
            // The size of ary1_ before the Add is the index of the group about to be added, so row
            // i belongs to entry i of ary1_. The page draws level and experience from this row,
            // not from the group.
            AREALIST_ANIMEVALUE[ary1_.Size()] = [generation.Get_exp(), generation.Get_lv(), 0, 0, 0, 0];
            ary1_.Add(generation);
        }
        // Create_clubHouseAttributeList fills a typed list, while ary2_ holds plain objects, hence
        // the copy. The order is kept, and the last page relies on it.
        var features = new Vector<AttributeData>();
        udat_.Create_clubHouseAttributeList(ref features);
        foreach (var feature in features)
            ary2_.Add(feature);
    }

    static int CountTenants(Func<Tenant, bool> isMeant)
    {
        var count = 0;
        foreach (var tenant in udat_.tenantList_)
            count += isMeant(tenant) ? 1 : 0;
        return count;
    }

    void Update_type_info_town()
    {
        // Adding the page count first keeps a step back from giving a negative page: from page 0
        // with step -1 it is (0 + 5 - 1) % 5 = 4, and from page 4 with step 1 it is 10 % 5 = 0.
        page_ = (page_ + INFOTOWN_PAGE_MAX + GetPageStep()) % INFOTOWN_PAGE_MAX;
        // Choice and scroll position belong to the page that was left. The slot still holds the
        // page of the last update here, so it is written after the compare.
        if (page_ != workI_[WORKI_INFOTOWN_PAGE_OLD])
            (select_, scrollValue_) = (0, 0);
        workI_[WORKI_INFOTOWN_PAGE_OLD] = page_;
        if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
        else if (IsConfirmed())
        {
            if (page_ == INFOTOWN_PAGE_ATTRIBUTE_LIST)
                apdat_.Push(new SubForm(TYPE_ATTRIBUTE_CLUBHOUSE_ALL));
            else
                Pop();
        }
    }

    void Draw_type_info_town(Graphics g)
    {
        // The 5 is part of the text and does not follow INFOTOWN_PAGE_MAX.
        apdat_.Draw_window(g, 240, 201, 0, LT("全体情報 <0>/5", page_ + 1), 0);
        Draw_titleBarArrow_valuePage(g, 240, 201, INFOTOWN_PAGE_MAX);
        switch (page_)
        {
            case INFOTOWN_PAGE_TOWN:
                Draw_townInfo_p1_top(g);
                break;
            case INFOTOWN_PAGE_INCOME_MONTH or INFOTOWN_PAGE_INCOME_YEAR:
                Draw_townInfo_p2_incomeMonth(g, page_ == INFOTOWN_PAGE_INCOME_MONTH);
                break;
            case INFOTOWN_PAGE_GENERATION:
                Draw_townInfo_p4_generation(g);
                break;
            default:
                Draw_townInfo_p5_clubHouseAttributeList(g);
                break;
        }
    }

    /// <summary>Name and rank of the resort on their banner.</summary>
    /// <param name="y">Middle of the banner.</param>
    static void DrawRankBanner(Graphics g, int y)
    {
        var banner = apdat_.resEvent_.img[AppData.RESEVENT_IMG_RANK_BANNER];
        g.DrawImage(banner, 120 - banner.width_ / 2, y - banner.height_ / 2);
        DrawString_colorAndFontSize(g, apdat_.save_.strs[AppData.SAVES_NAME], 120, y - 17, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER);
        apdat_.Draw_star(g, 120, y - 1, udat_.townRank_, UserData.TOWNRANK_MAX, Graphics.ANCHOR_CENTER, false);
    }

    void Draw_townInfo_p1_top(Graphics g)
    {
        const int Rows = 3, RowHeight = 22, ColumnWidth = 114;
        apdat_.Draw_box(g, 5, 74, 235, 163, 0);
        DrawRankBanner(g, 55);
        // The clip ends at y = 46 + 28 = 74, the top edge of the box, so the two figures seem to
        // stand behind it. Without PopClip the rows below would be cut away.
        g.ClipRect(165, 46, 100, 28, true);
        Draw_windowChara(g, WINDOWCHARAID_PRESIDENT, WINDOWCHARA_SEB_TATI, 2, frame_, 205, 76);
        Draw_windowChara(g, WINDOWCHARAID_SECRETARY, WINDOWCHARA_SEB_TATI, 2, frame_, 222, 76);
        g.PopClip();

        g.FillRect(120, 76, 1, 85, cellLineColor);
        var size = GetListFontSize(g, 61, INFOTOWN_ELEMENT_NAME);
        for (var i = 0; i < INFOTOWN_ELEMENT_NAME.Length; i++)
        {
            // Fills the left column first, three to a column: i = 4 gives column 1 and row 1, so x
            // = 114 and y = 88 + 22 = 110.
            var (x, y) = (i / Rows * ColumnWidth, 88 + i % Rows * RowHeight);
            DrawGolfSeb(g, 9 + x, y, AppData.RESGOLFCOM_SEB_ICON_RANKUP01, INFOTOWN_ELEMENT_ICONSEBF[i]);
            DrawListText(g, LT(INFOTOWN_ELEMENT_NAME[i]), 27 + x, y + 2, AppData.COLOR_BLUE, size);
            apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER02, workI_[WORKI_INFOTOWN_PARAM00 + i], 115 + x, y + 3, 0, 0, Graphics.ANCHOR_RIGHT);
        }
        DrawBestHole(g);
    }

    /// <summary>The hole that took the best place in the country's ranking so far.</summary>
    static void DrawBestHole(Graphics g)
    {
        g.FillRect(8, 167, 224, 45, headingColor);
        g.FillRect(9, 187, 222, 24, paperColor);
        DrawString_colorAndFontSizeLimit(g, LT("人気ｺﾞﾙﾌｺｰｽ ﾗﾝｷﾝｸﾞ"), 120, 172, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 200);
        // Without a hole for the stored id, dashes take the place of its name and rank. GiveAward
        // writes the id and the rank together.
        if (Course.Get_course_fromObjId(udat_.paramI_[UserData.PARAMI_YEARAWARS_COURSEOBJID]) is not { } hole)
        {
            DrawString_colorAndFontSize(g, "--------", 118, 193, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER);
            return;
        }
        hole.Draw_courseIcon(g, 11, 191, true, false);
        DrawString_colorAndFontSizeLimit(g, hole.Get_courseName(), 34, 193, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 130);
        // English has only a dot for it, which belongs to lists.
        var unit = En() ? "" : LT("位");
        // Worked out from the right: the unit ends at 225 and the number 2 before the unit,
        // whatever its width in the current language.
        var unitX = 225 - Get_strLen(g, unit, 12);
        DrawString_colorAndFontSize(g, unit, unitX, 193, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT);
        apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER02, udat_.paramI_[UserData.PARAMI_YEARAWARS_RECORD_ORDER], unitX - 2, 194, 0, 0, Graphics.ANCHOR_RIGHT);
    }

    void Draw_townInfo_p4_generation(Graphics g)
    {
        const int RowHeight = 20;
        apdat_.Draw_box(g, 5, 71, 235, 215, 0);
        DrawRankBanner(g, 55);
        g.FillRect(7, 73, 226, 20, headingColor);
        DrawString_colorAndFontSizeLimit(g, LT("世代人気"), 120, 77, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 200);
        var size = GetListFontSize<GenerationData>(g, ary1_, static generation => (LT(generation.name_), 103));
        foreach (var (i, generation, y) in Rows<GenerationData>(94, RowHeight))
        {
            if (i % 2 == 0)
                g.FillRect(7, y - 1, 226, RowHeight, generationStripeColor);
            DrawGolfSeb(g, 10, y + 1, AppData.RESGOLFCOM_SEB_ICON_GENERATION, generation.id_);
            DrawListText(g, LT(generation.name_), 31, y + 3, AppData.COLOR_BLACK, size);
            DrawGenerationLevel(g, 140, y + 4, AREALIST_ANIMEVALUE[i]);
        }
    }

    static void DrawGenerationLevel(Graphics g, int x, int y, int[] gauge)
    {
        var level = gauge[AREALIST_ANIMEINDEX_01_LV];
        Draw_strLv(g, x, y, false);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER03, level, x + 18, y + 1);
        // Experience on the scale from 0 to what the next level needs, as percent. gaugePercent is
        // shared between the rows, so slot 0 must be set right before Draw_meter gets it.
        gaugePercent[0] = GameUtil.RateConvert(gauge[AREALIST_ANIMEINDEX_00_VALUE], 0, GenerationData.Get_nextLvUpExp(level), 0, 100, true);
        UserData.Draw_meter(g, x + 37, y + 2, UserData.METERID_GENERATION_EXP, gaugePercent);
    }

    void Draw_townInfo_p5_clubHouseAttributeList(Graphics g)
    {
        const int Most = 5;
        apdat_.Draw_box(g, 5, 55, 235, 177, 0);
        DrawString_colorAndFontSizeLimit(g, LT("『<0>』", udat_.Get_clubHouse_attributeName()), 120, 38, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 212);
        g.FillRect(7, 57, 226, 20, headingColor);
        DrawString_colorAndFontSizeLimit(g, LT("ｸﾗﾌﾞﾊｳｽ特徴 TOP5"), 120, 61, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 200);
        var size = GetListFontSize<AttributeData>(g, ary2_, static feature => (feature.name_, 150));
        // Nothing is sorted here: the five shown are the first five as
        // Create_clubHouseAttributeList gave them. With fewer features the loop stops at the end
        // of the list.
        for (var i = 0; i < Math.Min(ary2_.Size(), Most); i++)
        {
            var (feature, y) = ((AttributeData)ary2_.Get(i), 82 + ListRowHeight * i);
            feature.Draw_icon(g, 11, y - 3);
            DrawListText(g, feature.name_, 33, y, AppData.COLOR_BLUE, size);
            apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, feature.Get_elementPointSum(), En() ? 227 : 229, y + 1, 0, Graphics.ANCHOR_RIGHT);
        }
        Draw_systemButton_one(g, 120, 181, LT("詳細を見る"), 87, AppData.RESGOLFCOM_IMG_BUTTON01, true);
    }
}
