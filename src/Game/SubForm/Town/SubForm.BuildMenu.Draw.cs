/*
 * Draws the build menu: three tabs, six cells in sight, a scroll bar and the details of the chosen
 * cell. Draw_type_build_yoko leads and sends each visible id of buildList_ through DrawBuildCell
 * to Draw_type_build_element_newVer_yoko, which lays price or stock over the picture from
 * DrawBuildPicture. Ids from 0 up are rows of tenantData_, EmptyCell is a blank, and the other
 * negative ids are the tools for clearing and moving, so code must tell them apart before it looks
 * up a row. page_, select_, scrollValue_ and nextBuilding_ are only read here. Drawing also
 * registers the touch areas of tabs and cells.
 */
namespace form;

// The build menu and its cells.
partial class SubForm
{
    /// <summary>
    /// Indexed by tab, like buildSubtitles and buildList_, so the order must stay that of the
    /// BUILD_YOKO_CATEGORY constants.
    /// </summary>
    static readonly string[] BUILD_YOKO_CATEGORY_NAME = ["ｺﾞﾙﾌ基礎", "ｺｰｽｵﾌﾞｼﾞｪ", "ｸﾗﾌﾞﾊｳｽ"];

    static readonly string[] buildSubtitles = ["ゴルフコースの土台を作ります", "ゴルフコースを華やかにします", "クラブハウスの施設を建設します"];

    static readonly int openTabColor = Graphics.GetColorOfRGB(194, 174, 136);
    static readonly int tabColor = Graphics.GetColorOfRGB(138, 165, 170);
    static readonly int costBarColor = Graphics.GetColorOfRGB(255, 255, 255, 128);
    static readonly int nameStripColor = Graphics.GetColorOfRGB(255, 255, 255, 204), soldOutColor = Graphics.GetColorOfRGB(0, 0, 0, 77);

    void Draw_type_build_yoko(Graphics g)
    {
        apdat_.Draw_window(g, 240, 236, 0, null, AppData.DRAWWINDOWFLAG_TITLEBAR_NOTDRAW);
        apdat_.Draw_box(g, 5, 34, 235, 232, 0);
        // Tabs come after the box because the open one has to cover its upper edge: it reaches
        // from 11 to 36, while the box starts at 34. Closed tabs end at 34.
        for (var tab = 0; tab < BUILD_YOKO_CATEGORY_MAX; tab++)
            DrawBuildTab(g, tab, 10 + 74 * tab, 11);
        DrawString_colorAndFontSizeLimit(g, LT(buildSubtitles[page_]), 120, 40, nameColor, 10, Graphics.ANCHOR_CENTER, 190);

        var cells = buildList_[page_];
        for (var i = 0; i < BuildColumns * BuildRowsInSight; i++)
        {
            // scrollValue_ counts rows, not cells. With scrollValue_ 1 and i 4 this is cell 7,
            // drawn in the second column and second row at 84, 123.
            var index = scrollValue_ * BuildColumns + i;
            if (index < cells.Size())
                DrawBuildCell(g, index, cells.Get(index), 14 + 70 * (i % BuildColumns), 54 + 69 * (i / BuildColumns));
        }
        // row counts from the first row in sight, so there is no finger while the chosen cell is
        // scrolled away.
        if (select_ / BuildColumns - scrollValue_ is >= 0 and < BuildRowsInSight and var row)
            DrawMovingFinger(g, 10 + 70 * (select_ % BuildColumns), 54 + 69 * row + 33);
        g.FillRect(224, 36, 9, 156, tableLineColor);
        // The division leaves no rest, because Init_type_build_yoko pads each list to full rows: 9
        // cells are 3 rows, of which 2 are in sight.
        apdat_.DrawVerticalScroll_3line(g, 227, 38, 4, 151, scrollValue_, cells.Size() / BuildColumns, BuildRowsInSight, GameView.VALUE_SELECT);
        DrawChosenBuilding(g, GetBuilding(page_, select_));
    }

    void DrawBuildTab(Graphics g, int tab, int x, int y)
    {
        var isOpen = tab == page_;
        g.FillRect(x, y, 72, isOpen ? 25 : 23, isOpen ? openTabColor : tabColor);
        g.FillRect(x + 2, y + 2, 68, isOpen ? 23 : 21, isOpen ? AppData.COLOR_WHITE : panelColor);
        DrawString_colorAndFontSizeLimit(g, LT(BUILD_YOKO_CATEGORY_NAME[tab]), x + 36, y + 7, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 58);
        if (isOpen)
        {
            DrawGolfSeb(g, x + 2, y + 13, AppData.RESGOLFCOM_SEB_TAB_ARROW, 0);
            DrawGolfSeb(g, x + 69, y + 13, AppData.RESGOLFCOM_SEB_TAB_ARROW, 1);
        }
        // Only a closed tab needs the hint, since in the open one the cell has its own mark. The
        // test for EmptyCell matters: padded lists contain that value too, so Contains would find
        // it in tabs that have nothing to recommend.
        if (!isOpen && nextBuilding_ != EmptyCell && buildList_[tab].Contains(nextBuilding_))
            DrawNextMark(g, x + 66, y + 8);
        foreach (var id in buildList_[tab])
        {
            // Tools and blanks have negative ids and no row in tenantData_. One new facility is
            // enough for the tab, so the search ends at the first.
            if (id < 0 || !apdat_.tenantData_[id].Is_new())
                continue;
            Draw_newMark(g, x + 24, y - 4, frame2_);
            break;
        }
        // TurnTab reads the tab back from the low 16 bits of this value.
        GameView.AddTouch(g, GameView.ID_RECT_NOTSELECT, x, y, 72, 25, GameView.VALUE_BUILDCATEGORY + tab, TouchOption.Create().Margin(20, 20, 30, 0));
    }

    void DrawBuildCell(Graphics g, int index, int id, int x, int y)
    {
        const int W = 66, H = 65;
        var isChosen = index == select_;
        // Two pixels larger on each side and drawn first, so that the cell covers all but a
        // border.
        if (isChosen)
            g.FillRect(x - 2, y - 2, W + 4, H + 4, AppData.COLOR_SELECTRECT);
        // A constant count of 0 keeps the other pictures still; only the chosen one moves.
        Draw_type_build_element_newVer_yoko(g, x, y, W, H, id, isChosen ? frame2_ : 0);
        if (id == nextBuilding_ && id != EmptyCell)
            DrawNextMark(g, x + W - 6, y + 16);
        // The value holds the index in the whole list, not the place in sight, so it stays right
        // after scrolling. Blanks can be touched as well, but without the marker flag.
        GameView.AddTouch(g, GameView.ID_SLIST_3LINE, x, y, W, H, GameView.VALUE_SELECT + index,
            TouchOption.Create(id == EmptyCell ? 0 : TouchOption.FLAG_MARKER).Margin(30, 30, 0, 0));
    }

    /// <summary>
    /// Hops by one pixel: frame2_ % 16 / 8 is 0 for eight frames, then 1 for the next eight.
    /// </summary>
    void DrawNextMark(Graphics g, int x, int y) => DrawGolfSeb(g, x, y - frame2_ % 16 / 8, AppData.RESGOLFCOM_SEB_ICON_EXCLAMATION, 0);

    /// <param name="tenantDataId">Facility or tool; -1: only the frame.</param>
    /// <param name="updateCnt">Moves the picture.</param>
    public void Draw_type_build_element_newVer_yoko(Graphics g, int ox, int oy, int baseW, int baseH, int tenantDataId, int updateCnt)
    {
        DrawBuildPicture(g, ox, oy, baseW, baseH, tenantDataId, updateCnt);
        if (tenantDataId == EmptyCell)
            return;
        var row = tenantDataId >= 0 ? apdat_.tenantData_[tenantDataId] : null;
        g.FillRect(ox + 1, oy + baseH - 12, baseW - 2, 11, costBarColor);
        if (row != null)
        {
            if (row.mapchipPattern_ != TenantData.MAPCHIPPATTERN_1_1)
                row.Draw_size(g, ox + 42, oy + baseH - 63);
            row.Draw_attributeViewWorldIndex(g, ox - 2, oy + baseH - 67);
            if (row.Is_new())
                Draw_newMark(g, ox + 24, oy + baseH - 24, frame2_);
        }
        // Facilities of the kind SPPROCTYPE_NUMTENANT are limited by the number the player holds,
        // so that number takes the place of the price. Tools have no row and show their cost.
        var middle = ox + 1 + baseW / 2;
        if (row?.IsSpProc(TenantData.SPPROCTYPE_NUMTENANT) == true)
            apdat_.Draw_multiValue(g, middle, oy + baseH - 12, row.Get_haveNum(), AppData.RESCOMNUMBER_SEB_NUMBER02, AppData.NUMF_MULTI, 0, Graphics.ANCHOR_CENTER);
        else
            apdat_.Draw_money(g, middle, oy + baseH - 12, GetToolCost(tenantDataId), GetPriceDigits(IsAffordable(tenantDataId)), Graphics.ANCHOR_CENTER, 0);
    }

    /// <summary>
    /// Paints frame, ground and picture, and is shared by both cell layouts. A blank returns before
    /// ClipRect, so each clip that is set is also taken back by PopClip.
    /// </summary>
    static void DrawBuildPicture(Graphics g, int ox, int oy, int baseW, int baseH, int tenantDataId, int updateCnt)
    {
        g.FillRect(ox, oy, baseW, baseH, cellLineColor);
        g.FillRect(ox + 1, oy + 1, baseW - 2, baseH - 2, cellColor);
        if (tenantDataId == EmptyCell)
            return;
        var row = tenantDataId >= 0 ? apdat_.tenantData_[tenantDataId] : null;
        var x = ox + baseW / 2 - 30;
        g.ClipRect(ox + 1, oy + 1, baseW - 2, baseH - 2, true);
        // The height less 13 ends the picture where the cost bar begins: in a cell of 65 both meet
        // at oy + 53. eventWindow_offPos_ shifts each facility's picture into place, and
        // MovePicture changes the same values.
        if (row != null)
            MapchipData.Draw_mapchip_window(g, ox + 1, oy + 1, baseW - 2, baseH - 13, x + row.eventWindow_offPos_[0], oy + row.eventWindow_offPos_[1] + 26, row.id_, updateCnt);
        else if (tenantDataId == TenantData.TENANTMOVE_TENANTID)
            DrawQuillonSeb(g, x, oy + 20, AppData.RESQUILLONCOM_SEB_MOVE, 0);
        else
            g.DrawImage(apdat_.resQuillonCom_.img[AppData.RESQUILLONCOM_IMG_DESTRUCT00], x, oy + 20);
        g.PopClip();
    }

    /// <summary>An upright cell with the name on top. No screen draws it.</summary>
    /// <param name="subFormType">Not used.</param>
    public void Draw_type_build_element_newVer(Graphics g, int ox, int oy, int baseW, int baseH, int tenantDataId, int subFormType)
    {
        DrawBuildPicture(g, ox, oy, baseW, baseH, tenantDataId, frame2_);
        if (tenantDataId == EmptyCell)
            return;
        var row = tenantDataId >= 0 ? apdat_.tenantData_[tenantDataId] : null;
        g.FillRect(ox + 1, oy + 1, baseW - 2, 15, nameStripColor);
        DrawString_colorAndFontSizeLimit(g, GetBuildingText(tenantDataId).Name, ox + baseW / 2, oy + 4, AppData.COLOR_BLUE, 10, Graphics.ANCHOR_CENTER, Math.Min(94, baseW - 4));
        apdat_.Draw_money(g, ox + baseW - 3, oy + baseH - 12, GetToolCost(tenantDataId), GetPriceDigits(IsAffordable(tenantDataId)), Graphics.ANCHOR_RIGHT, 0);
        // Price and name apply to tools too; all that follows needs a row.
        if (row == null)
            return;
        if (row.Is_new())
            Draw_newMark(g, ox + 2, oy + 12, frame2_);
        if (row.mapchipPattern_ != TenantData.MAPCHIPPATTERN_1_1)
            row.Draw_size(g, ox + 3, oy + baseH - 13);
        if (!row.IsSpProc(TenantData.SPPROCTYPE_NUMTENANT))
            return;
        apdat_.Draw_multiValue(g, ox + baseW - 3, oy + 18, row.Get_haveNum(), AppData.RESCOMNUMBER_SEB_NUMBER02, AppData.NUMF_MULTI, 0, Graphics.ANCHOR_RIGHT);
        // Comes last so that it darkens the whole finished cell, picture and texts included.
        if (row.Get_haveNum() == 0)
            g.FillRect(ox, oy, baseW, baseH, soldOutColor);
    }

    /// <summary>Prices that the player can't pay are red.</summary>
    static int GetPriceDigits(bool isAffordable) => isAffordable ? AppData.RESCOMNUMBER_SEB_NUMBER02 : AppData.RESCOMNUMBER_SEB_NUMBER06;

    /// <summary>
    /// Must not be called with EmptyCell, which would reach the last arm and index tenantData_ with
    /// -1. Callers return before that.
    /// </summary>
    static (string Name, string Explanation) GetBuildingText(int id) => id switch
    {
        TenantData.DESTRUCT_TENANTID => (LT("撤去"), LT("施設やｺﾞﾙﾌｺｰｽｵﾌﾞｼﾞｪｸﾄを撤去します")),
        TenantData.TENANTMOVE_TENANTID => (LT("配置替え"), LT("施設やｺﾞﾙﾌｺｰｽｵﾌﾞｼﾞｪｸﾄを移動します")),
        _ => (apdat_.tenantData_[id].Get_name(false), apdat_.tenantData_[id].explain_),
    };

    /// <summary>Name, kind and explanation under the cells.</summary>
    static void DrawChosenBuilding(Graphics g, int id)
    {
        // Both lines are drawn before the test for a blank, so the panel keeps its shape when
        // there is nothing to describe.
        g.FillRect(7, 192, 226, 2, AppData.COLOR_SELECTRECT);
        g.FillRect(7, 212, 226, 1, valueColor);
        if (id == EmptyCell)
            return;
        var (name, explanation) = GetBuildingText(id);
        DrawString_colorAndFontSizeLimit(g, name, 13, 197, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_LEFT, 110);
        if (id >= 0)
        {
            g.FillRect(124, 194, 36, 18, captionColor);
            DrawString_colorAndFontSizeLimit(g, LT("ﾀｲﾌﾟ"), 142, 197, AppData.COLOR_WHITE, 12, Graphics.ANCHOR_CENTER, 34);
            g.FillRect(160, 194, 73, 18, valueColor);
            var kind = TenantData.Get_iconTypeName(apdat_.tenantData_[id].icon_, true);
            // A long kind gets smaller letters, and half of the difference to 12 moves it down to
            // stay centred: size 8 is drawn 2 pixels lower.
            var size = Get_strFitLen_fontSize_pic(g, kind, 12, 69, 7);
            DrawString2_colorAndFontSize(g, kind, 196, 197 + (12 - size) / 2, AppData.COLOR_BLACK, size, Graphics.ANCHOR_CENTER);
        }
        DrawString_colorAndFontSizeLimit(g, explanation, 120, 216, nameColor, 12, Graphics.ANCHOR_CENTER, 218);
    }
}
