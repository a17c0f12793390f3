namespace form;

// The build state: time stands still, and the player places, moves and removes things at the build cursor. Many tools take
// two taps: the first stage remembers a place, the second one acts. Beside this file: .BuildChecks (what is allowed),
// .BuildActions (what happens), .Preview (what the player sees before).
partial class GameForm
{
    const int SoundDecide = AppData.RESSOUND_SND_06DECIDE, SoundRemoved = AppData.RESSOUND_SND_SE_07, SoundNewName = AppData.RESSOUND_SND_SE_KIRAN2;

    /// <summary>Steps after a rotation for which the preview does not blink.</summary>
    const int BLINK_NONE_TIME = 40;
    int blinkCnt_;

    /// <summary>Steps for which the player still reads what he has done.</summary>
    const int ResultTime = 20;
    int resultCnt_;

    /// <summary>Where he has done it: the cursor rests there until he goes on, and asks whether that could be done again.</summary>
    readonly int[] resultAddress_ = [-1, -1];

    /// <summary>The tile that he has been told can't be built on, or -1.</summary>
    readonly int[] refusedAddress_ = [-1, -1];

    /// <summary>The player goes on with something in his hand.</summary>
    /// <param name="id">Row of a facility, or number of a tool; -1 = a tee.</param>
    public void TakeInHand(int tenantBuildMode, int id, int rotate = 0)
    {
        (TenantData.tenantBuildId, TenantData.tenantBuildRotate) = (id, rotate);
        TenantData.ChangeTBMode(tenantBuildMode);
        ChangeState(STATE_BUILD);
    }

    void BeginBuild()
    {
        TenantData.SetHelpMsgInit();
        closedHoles_ = FindClosedHoles();
        // The bar about whoever was under the cursor would lie under what the tool asks.
        apdat_.camera.Set_cursorChara(null);
        apdat_.camera.Set_subTenant_(null);
        udat_.Set_btmBarDrawInfo(false);
        var (tool, row) = (TenantData.tenantBuildId, TenantData.Get_buildTenantData());
        if (tool == TenantData.DESTRUCT_TENANTID)
            SetLeftSoftLabel(AppData.SOFT_NONE);
        else if (tool != TenantData.TENANTMOVE_TENANTID)
            ShowRotateLabel(row);
        ShowGroundFor(row);
        UpdateBuildableData();
        foreach (var hole in apdat_.courseList_)
            hole.Init_buildEff();
        UserData.GetInstance().Init_buildEff();
        Mapchip.Clear_cacheBuildOk();
        update_staticRender(RedrawGround);
    }

    void ShowRotateLabel(TenantData row)
    {
        if (row?.Check(TenantData.FLAG_ROTATE) == true || TenantData.tenantBuildMode == TenantData.TBMODE_B_PIN1)
            SetLeftSoftLabel(AppData.SOFT_ROTATE);
    }

    public void Update_state_build()
    {
        TenantData.UpdateHelpMsg();
        resultCnt_ = Math.Max(resultCnt_ - 1, 0);
        foreach (var tenant in udat_.tenantList_)
            tenant.Update_fukidashi();
        foreach (var hole in apdat_.courseList_)
            hole.Update_buildEff();
        udat_.Update_buildEff();
        // Blinking starts with the visible half.
        if (blinkCnt_ > 0 && --blinkCnt_ == 0)
            stateCnt_ = 0;
        ShowPlaceForPin();
        var cursor = Camera.camera_address;
        if (!cursor.AsSpan().SequenceEqual(resultAddress_))
            resultAddress_[0] = -1;
        if (refusedAddress_[0] != -1 && !cursor.AsSpan().SequenceEqual(refusedAddress_))
        {
            // What was in the way there is not in the way here.
            refusedAddress_[0] = -1;
            TenantData.SetHelpMsgInit();
        }
        if (cursor[0] != udat_.paramI_[UserData.PARAMI_SIDELINE_ADDRESSX] || cursor[1] != udat_.paramI_[UserData.PARAMI_SIDELINE_ADDRESSY])
            Course.Check_selectSideLine(cursor[0], cursor[1]);

        if (IsConfirmed())
            TryBuild(cursor);
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            GoBack();
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_ROTATE))
            Rotate();
    }

    /// <summary>Something has just been done under the cursor.</summary>
    public bool IsResultUnderCursor => resultAddress_[0] != -1;

    void TellResult(string text)
    {
        TenantData.SetHelpMsg(text);
        (resultCnt_, refusedAddress_[0]) = (ResultTime, -1);
        Camera.camera_address.CopyTo(resultAddress_, 0);
    }

    void TryBuild(int[] address)
    {
        (resultCnt_, resultAddress_[0]) = (0, -1);
        if (!Ch_buildAll(address[0], address[1], TenantData.tenantBuildMode, TenantData.Get_buildTenantData(), true))
            return;
        if (udat_.Is_compeNow() && FindClosedTiles(address) is { Length: > 0 } closed && !RouteSearch.GetInstance().IsCompetitionOpen(closed))
            TellOfCompetition(TenantData.tenantBuildMode, true);
        else if (IsAffordable())
            Proc_build(address, TenantData.tenantBuildRotate);
        else
            apdat_.ExecEvent(AppData.EVENT_NONE_MONEY, null, null);
    }

    /// <summary>To remove a facility or to set tee and pin, the player may run into debt.</summary>
    bool IsAffordable()
    {
        switch (TenantData.tenantBuildMode)
        {
            case TenantData.TBMODE_B_TENANT or TenantData.TBMODE_B_ROAD1:
                return CanPay(TenantData.Get_buildTenantData()?.Get_buildCost() ?? 0);
            case TenantData.TBMODE_B_TENANT2 or TenantData.TBMODE_B_ROAD2:
                return CanPay(GetDragCost());
            case TenantData.TBMODE_D_ROAD2:
                // Only trees have to wait for money, and only while there is some.
                return apdat_.save_.lngs[AppData.SAVEL_MONEY] < 1 || !IsTreeSelected() || CanPay(GetDragCost());
            case TenantData.TBMODE_M_TENANT1 or TenantData.TBMODE_M_TENANT2:
                return CanPay(TenantData.TENANTMOVE_COST);
            default:
                return true;
        }
    }

    bool CanPay(int cost) => udat_.CheckPay_costType_value(UserData.COSTTYPE_MONEY, cost, false, false, 0) == 1;

    static bool IsTreeSelected() =>
        apdat_.map_.Get_mapchip(TenantData.firstSelectAddress[0], TenantData.firstSelectAddress[1])
            .Get_mapchipData(TenantData.firstSelectLayer)?.Get_tenantData()?.IsSpProc(TenantData.SPPROCTYPE_EQUIP_TREE) == true;

    /// <summary>Back to the first stage of the tool, or out of it.</summary>
    void GoBack()
    {
        var first = TenantData.tenantBuildMode switch
        {
            TenantData.TBMODE_B_TENANT2 => TenantData.TBMODE_B_TENANT,
            TenantData.TBMODE_B_ROAD2 => TenantData.TBMODE_B_ROAD1,
            TenantData.TBMODE_D_ROAD2 => TenantData.TBMODE_D_TENANT,
            TenantData.TBMODE_M_TENANT2 => TenantData.TBMODE_M_TENANT1,
            TenantData.TBMODE_B_PIN2 => TenantData.TBMODE_B_PIN1,
            _ => -1,
        };
        if (first == -1)
        {
            LeaveBuilding();
            return;
        }
        TenantData.ChangeTBMode(first);
        if (first == TenantData.TBMODE_M_TENANT1)
            TenantData.tenantBuildId = -1;
        else if (first == TenantData.TBMODE_B_PIN1)
            udat_.Cancel_createCourse_start();
        ShowSoftLabels(STATE_BUILD);
        ShowRotateLabel(TenantData.Get_buildTenantData());
    }

    void LeaveBuilding()
    {
        ChangeState(STATE_MAIN);
        ClearBuildableData();
        ReturnToCourseCreation();
    }

    void ReturnToCourseCreation()
    {
        if (udat_.Is_fromCreateCourse())
            Push(new SubForm(SubForm.TYPE_COURSE_CREATE));
    }

    void Rotate()
    {
        var row = TenantData.Get_buildTenantData();
        TenantData.tenantBuildRotate = (TenantData.tenantBuildRotate + (row?.Check(TenantData.FLAG_ROTATE_INVERSE) == true ? 3 : 1)) % 4;
        if (row?.type_ == TenantData.TYPE_PORT)
            UpdateBuildableData();
        apdat_.PlaySe(SoundDecide);
        blinkCnt_ = BLINK_NONE_TIME;
    }

    /// <summary>Marks where a port could stand.</summary>
    public void UpdateBuildableData()
    {
        ClearBuildableData();
        if (TenantData.Get_buildTenantData() is not { type_: TenantData.TYPE_PORT } row)
            return;
        foreach (var line in apdat_.mapchip_)
        {
            foreach (var tile in line)
            {
                if (Ch_buildAll(tile.address_[0], tile.address_[1], TenantData.tenantBuildMode, row, false))
                    tile.On_gameFlag(Mapchip.GAMEFLAG_BUILDABLE);
            }
        }
    }

    static void ClearBuildableData()
    {
        foreach (var line in apdat_.mapchip_)
        {
            foreach (var tile in line)
                tile.Off_gameFlag(Mapchip.GAMEFLAG_BUILDABLE);
        }
    }
}
