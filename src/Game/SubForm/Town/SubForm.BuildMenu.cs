/*
 * Fills the build menu and turns keys into a choice. Init_type_build_yoko sorts buildable rows
 * into one list per tab, adds the tools and pads the lists; Update_type_build_yoko then moves the
 * selection, refreshes the soft keys and acts on at most one of choose, back and info. Touches
 * change page_ and select_ outside the update, so workI_ keeps the last cell to compare with. A
 * choice goes through CanAfford to TakeInHand, which gives frmGame_ a mode and an id and then
 * switches to that form.
 */
namespace form;

// What can be built: three tabs of cells with pictures. Choosing one goes to the map with it in hand; the money is taken there.
partial class SubForm
{
    public const int TYPE_BUILD_YOKO = 16;

    /// <summary>
    /// These equal category_ of the facility rows and serve as indexes into buildList_ and the tab
    /// texts, so they have to stay gapless from 0.
    /// </summary>
    const int BUILD_YOKO_CATEGORY_GOLF_BASE = 0;
    const int BUILD_YOKO_CATEGORY_GOLF_COURSE = 1;
    const int BUILD_YOKO_CATEGORY_CLUBHOUSE = 2;

    // The cell that was chosen at the end of the last update.
    const int WORKI_BUILD_OLD_SELECT = 0;
    const int WORKI_BUILD_OLD_PAGE = 1;
    const int WORKI_BUILD_MAX = 2;

    /// <summary>
    /// Padding, key steps and scrolling follow these, but the pixel steps in Draw_type_build_yoko
    /// are fixed for three columns: the last one ends at 220, just before the scroll bar at 224.
    /// </summary>
    const int BuildColumns = 3, BuildRowsInSight = 2;

    /// <summary>A cell without anything in it.</summary>
    const int EmptyCell = -1;

    void Init_type_build_yoko()
    {
        buildList_ = new Vector<int>[BUILD_YOKO_CATEGORY_MAX];
        for (var tab = 0; tab < buildList_.Length; tab++)
            buildList_[tab] = new Vector<int>();
        foreach (var row in apdat_.tenantData_)
        {
            // The public road is left out here because it gets a fixed place below. Rows with a
            // category beyond the three tabs are skipped, which also keeps the index in range.
            if (!row.Is_data_singBoard() && (row.state_ != TenantData.STATE_UNFINDED || MyConfig.DEBUG_CHECK_BUILD_POS) && row.Check(TenantData.FLAG_BUILDABLE)
                && row.category_ < buildList_.Length && !row.Is_publicRoad())
                buildList_[row.category_].Add(row.id_);
        }
        // Has to come before tools and blanks are added: the comparison looks up both ids in
        // tenantData_, and theirs are negative.
        foreach (var tab in buildList_)
            GameUtil.ExchangeSort(tab, (a, b) => apdat_.tenantData_[a].drawOrder_ < apdat_.tenantData_[b].drawOrder_);
        var ground = buildList_[BUILD_YOKO_CATEGORY_GOLF_BASE];
        ground.Add(0, TenantData.data_publicRoad.id_);
        ground.Add(1, TenantData.DESTRUCT_TENANTID);
        ground.Add(2, TenantData.TENANTMOVE_TENANTID);
        foreach (var tab in buildList_)
        {
            // At least six cells and only full rows: 2 entries become 6, 7 become 9. Steps to the
            // left and right rely on this, since they don't check the end of the list.
            while (tab.Size() < BuildColumns * BuildRowsInSight || tab.Size() % BuildColumns != 0)
                tab.Add(EmptyCell);
        }
        // Needs the finished lists, as it may read the first entry of the clubhouse tab. After
        // padding there is one in any case; if it is a blank, nothing gets a mark.
        nextBuilding_ = FindNextBuilding();
        workI_ = new int[WORKI_BUILD_MAX];
        (workI_[WORKI_BUILD_OLD_SELECT], workI_[WORKI_BUILD_OLD_PAGE]) = (select_, page_);
        UpdateSoftKeyBuildWIndow(GetBuilding(page_, select_));
    }

    /// <summary>What the resort needs next. It has a mark, and so has its tab.</summary>
    int nextBuilding_;

    /// <summary>A new hole wants its green, then fairway. Before all else guests want a drink stand.</summary>
    int FindNextBuilding()
    {
        // While a course is being made, IsStepDone decides: green until the build step is done,
        // fairway afterwards.
        if (udat_.Is_fromCreateCourse())
            return (IsStepDone(COURSECREATE_ID_BUILD) ? TenantData.Get_iconFirstData(TenantData.ICONTYPE_FAIRWAY) : TenantData.Get_baseGreenData()).id_;
        return apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_BUILD_EATTENANT) ? EmptyCell : buildList_[BUILD_YOKO_CATEGORY_CLUBHOUSE].FirstElement();
    }

    /// <summary>
    /// A cell past the end counts as blank, so callers need no check of their own. Negative cells
    /// are not caught.
    /// </summary>
    int GetBuilding(int tab, int cell) => cell < buildList_[tab].Size() ? buildList_[tab].Get(cell) : EmptyCell;

    void Update_type_build_yoko()
    {
        const int Opened = 3;
        if (frame_ == 1)
            apdat_.ExecOnce(AppData.EVENT_INIT_BUILD_CLUBHOUSETAB);
        // No input is taken in the first updates.
        if (frame_ < Opened)
            return;
        // Read from workI_ and not from the current selection, because a touch may have changed
        // that since the last update.
        var old = GetBuilding(workI_[WORKI_BUILD_OLD_PAGE], workI_[WORKI_BUILD_OLD_SELECT]);
        MoveInBuildMenu();
        var id = GetBuilding(page_, select_);
        if (id != old)
            UpdateSoftKeyBuildWIndow(id);
        (workI_[WORKI_BUILD_OLD_SELECT], workI_[WORKI_BUILD_OLD_PAGE]) = (select_, page_);

        if (MyConfig.DEBUG_CHECK_BUILD_POS && id >= 0)
            MovePicture(apdat_.tenantData_[id]);
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            if (id != EmptyCell && CanAfford(id))
                TakeInHand(id);
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            // Leaving the menu by this key clears the new marks; choosing a facility clears only
            // its own, in TakeInHand.
            TenantData.Remove_newMark();
            Pop();
        }
        else if (id >= 0 && apdat_.IsPushSoftLabel(AppData.SOFT_INFO))
        {
            var row = apdat_.tenantData_[id];
            var type = row.category_ == BUILD_YOKO_CATEGORY_CLUBHOUSE ? TYPE_TENANT_INFO : TYPE_TENANT_INFO_GOLFOBJ;
            Push(new SubForm(type, 1) { tenantData_ = row });
        }
    }

    /// <summary>For developers: finds the place of a facility's picture in its cell. OK tells those of all.</summary>
    void MovePicture(TenantData row)
    {
        // Shifts the picture by one pixel down or up; both keys together cancel out.
        // DrawBuildPicture reads the same array, so the change shows at the next drawing.
        row.eventWindow_offPos_[1] += (canvas_.CheckKeyRepeat(Canvas.KEY_2) ? 1 : 0) - (canvas_.CheckKeyRepeat(Canvas.KEY_1) ? 1 : 0);
        if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            return;
        foreach (var other in apdat_.tenantData_)
            Log.Print($"{other.id_}\t{other.name_}\t{string.Join(',', other.eventWindow_offPos_)}");
    }

    /// <summary>Left and right turn the tab at the edge of the grid; up and down stay in their column.</summary>
    void MoveInBuildMenu()
    {
        var (size, turn) = (buildList_[page_].Size(), 0);
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            select_ = StepInList(select_, -BuildColumns, size);
        else if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = StepInList(select_, BuildColumns, size);
        else if (GetPageStep() is not 0 and var step)
        {
            if (select_ % BuildColumns == (step < 0 ? 0 : BuildColumns - 1))
                turn = step;
            else
                select_ += step;
        }
        // Also true when a touch has turned the tab since the last update; turn is then 0 and the
        // selection starts at the first cell.
        if (turn != 0 || page_ != workI_[WORKI_BUILD_OLD_PAGE])
        {
            // OpenTab wraps around, so left from tab 0 gives (-1 + 3) % 3 = 2. It also resets
            // select_, which is why the column is set afterwards: turning left enters at the right
            // edge.
            OpenTab(page_ + turn);
            select_ = turn < 0 ? BuildColumns - 1 : 0;
        }
        var row = select_ / BuildColumns;
        // Scrolls no further than needed to keep the chosen row in sight. From scroll 0, row 2
        // gives the range 1 to 2 and so 1; from scroll 3, row 1 gives 1.
        scrollValue_ = Math.Clamp(scrollValue_, Math.Max(row - BuildRowsInSight + 1, 0), row);
    }

    /// <summary>
    /// Covers facilities as well as tools. EmptyCell is not allowed, since it would be used as an
    /// index.
    /// </summary>
    static int GetToolCost(int id) => id switch
    {
        TenantData.DESTRUCT_TENANTID => TenantData.DESTRUCT_COST,
        TenantData.TENANTMOVE_TENANTID => TenantData.TENANTMOVE_COST,
        _ => apdat_.tenantData_[id].Get_buildCost(),
    };

    /// <summary>Whoever is in debt may still clear his land.</summary>
    static bool IsAffordable(int id) => id == TenantData.DESTRUCT_TENANTID
        || udat_.CheckPay_costType_value(UserData.COSTTYPE_MONEY, GetToolCost(id), false, false, 0) == 1;

    /// <summary>
    /// Unlike IsAffordable this raises an event on a no, so drawing must use the other one.
    /// </summary>
    static bool CanAfford(int id)
    {
        if (IsAffordable(id))
            return true;
        apdat_.ExecEvent(AppData.EVENT_NONE_MONEY, null, null);
        return false;
    }

    void TakeInHand(int id)
    {
        TenantData.Set_buildTenantDataId(-1);
        if (id < 0)
        {
            apdat_.frmGame_.TakeInHand(id == TenantData.DESTRUCT_TENANTID ? TenantData.TBMODE_D_TENANT : TenantData.TBMODE_M_TENANT1, id);
            FormManagerBase.GetInstance().ChangeCurrentForm(apdat_.frmGame_, false);
        }
        else if (apdat_.tenantData_[id] is var row && row.IsSpProc(TenantData.SPPROCTYPE_NUMTENANT) && row.Get_haveNum() == 0)
        {
            // With none left nothing is taken in hand: the player is told, and the new mark stays.
            apdat_.ExecEvent(AppData.EVENT_NUMTENANT_NONE, row.Get_name(true), null);
            return;
        }
        else
        {
            row.new_ = false;
            // Goes before TakeInHand, so that a talk is pushed ahead of the change to the map.
            ExplainBuilding(row);
            TakeInHand(row, row.type_ is TenantData.TYPE_ROAD or TenantData.TYPE_RIVER ? TenantData.TBMODE_B_ROAD1 : TenantData.TBMODE_B_TENANT);
            udat_.SetIsExistBuildNew();
        }
    }

    /// <summary>
    /// Gives one explanation at most per choice. Roads go first and leave the general flag alone;
    /// the first other facility brings the general talk. If that one is a lake, its own hint waits
    /// for a later choice.
    /// </summary>
    void ExplainBuilding(TenantData row)
    {
        const string HowToPlace = "画面をスクロールしながら建てる場所を選びます。建物をタッチしながら動かせば細かい調整もできます。";
        if (row.type_ == TenantData.TYPE_ROAD)
            apdat_.ExecOnce(row.Is_publicRoad() ? AppData.EVENT_INIT_PUBLICROAD : AppData.EVENT_INIT_AREAROAD, row.Get_name(false));
        else if (!udat_.Check_eventFlg(UserData.EVENTFLG_INITBUILD_TENANT))
        {
            udat_.On_eventFlg(UserData.EVENTFLG_INITBUILD_TENANT);
            Push(MakeTalkForm2(LT(HowToPlace), null, TALKTYPE_SPCHARA, -1, 0));
        }
        else if (row.IsSpProc(TenantData.SPPROCTYPE_TENANT_RIVER))
            apdat_.ExecOnce(AppData.EVENT_INIT_BUILD_LAKE, row.Get_name(false));
    }

    /// <summary>Goes to the map with a facility. What is still being said comes first.</summary>
    static void TakeInHand(TenantData row, int mode)
    {
        // Without a row the id is -1 and the direction 0.
        apdat_.frmGame_.TakeInHand(mode, row?.id_ ?? -1, row?.Get_defaultDispDirect() ?? 0);
        apdat_.Push(new SubForm(TYPE_CHANGE_FORM, AppData.FORMID_GAME));
    }
}
