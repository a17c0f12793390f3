namespace form;

// The main state: the world runs, and the player opens what he touches.
partial class GameForm
{
    /// <summary>What the player can press here.</summary>
    const int MainKeys = Canvas.KEY_SELECT | Canvas.KEY_SOFT1 | Canvas.KEY_SOFT2 | Canvas.KEY_2 | Canvas.KEY_3;

    /// <summary>Updates for which a press is one too many for the talk that has just ended: it opens and builds nothing.</summary>
    int restOfTalk_;

    /// <summary>The same after any screen, for land: whoever confirms his way through an award wants to buy none.</summary>
    int restOfScreen_;

    const int LastPresses = 14;

    /// <summary>The last update has opened something that the player had not asked for.</summary>
    internal bool IsInterrupted { get; private set; }

    internal void EndTalk() => restOfTalk_ = LastPresses;
    internal void EndScreen() => restOfScreen_ = LastPresses;

    bool IsConfirmed() => restOfTalk_ == 0 && canvas_.CheckKeyPulse(Canvas.KEY_SELECT);

    /// <summary>The menu keeps its selection while the view keeps its height.</summary>
    SubForm menu_;
    static int old_viewH;

    public void Update_state_main()
    {
        if (stateCnt_ == 1)
            update_staticRender(RedrawGround);
        // A story ends the step. It can wait for the next one, a press can't.
        if (!canvas_.GetKeyPulse(MainKeys) && apdat_.Update_event())
            return;
        using (Profiler.BeginSample("World"))
            udat_.Update();
        UpdateDebugKeys();
        if (IsConfirmed())
            OpenSelected();
        else if (canvas_.CheckKeyPulse(Canvas.KEY_3) && udat_.Is_compeState(UserData.COMPESTATE_02_MAIN))
            Push(new SubForm(SubForm.TYPE_COMPE_RECORD_LIST_GAME) { compeData_ = udat_.Get_compeData() });
    }

    bool OpenMenuOrSave()
    {
        if (apdat_.IsPushSoftLabel(AppData.SOFT_MENU))
            Push_menuForm();
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_SAVE))
            Push(new SubForm(SubForm.TYPE_SAVE));
        else
            return false;
        return true;
    }

    /// <summary>The player confirms what the cursor points at.</summary>
    void OpenSelected()
    {
        GameCursor.Reset();
        var camera = apdat_.camera;
        if (camera.cursorChara_ != null)
            OpenGuest(camera);
        else if (camera.cursorTenant_ != null)
            OpenTenant(camera, camera.cursorTenant_);
        else if (ExtendData.Get_extendData(Camera.camera_address) != null)
        {
            if (restOfScreen_ == 0)
                Select_extend();
        }
        else if (IsMoorForLater(Camera.camera_address))
            ShowLandOnOffer();
    }

    /// <summary>The first time the view follows the guest, the second time it tells about him.</summary>
    void OpenGuest(Camera camera)
    {
        if (!camera.cursorChara_.Is_objTypeGuest())
            return;
        if (camera.state_ != Camera.STATE_NORMAL)
            Open_charaWindow(camera.cursorChara_);
        else
        {
            ChangeState(STATE_CHASE_CHARA);
            camera.ChangeState(Camera.STATE_CHASE);
        }
    }

    void OpenTenant(Camera camera, Tenant tenant)
    {
        var kind = tenant.Get_tenantData();
        if (tenant.Is_lvUpOk())
            Push(new SubForm(SubForm.TYPE_TENANT_LVUP_ANIME_NEW) { tenant_ = tenant, tenantData_ = kind });
        else if (tenant.paramI_[Tenant.PARAMI_TENANTUSE_GETBONUS_HAVENUM] > 0)
            camera.cursorCnt_ = Camera.CURSOR_MAX;
        else if (tenant.state_ != Tenant.STATE_BUILD && (camera.subTenant_touchOk_ || kind.Is_data_singBoard() || IsUnderCursor(tenant)))
        {
            if (kind.Is_data_singBoard())
                OpenHole(tenant);
            else
                Push(new SubForm(SubForm.TYPE_TENANT_INFO) { tenant_ = tenant, tenantData_ = kind });
        }
    }

    static bool IsUnderCursor(Tenant tenant) =>
        apdat_.map_.Get_mapchip(Camera.camera_address[0], Camera.camera_address[1])?.tenant_ is { } here && here.Get_objId() == tenant.Get_objId();

    /// <summary>Opens what the sign board stands for.</summary>
    void OpenHole(Tenant signBoard)
    {
        var holes = Course.Get_courseList_fromAddress(signBoard.baseAddress_[0], signBoard.baseAddress_[1]);
        if (holes.IsEmpty())
            holes = Course.Get_courseList_fromAddress(Camera.camera_address[0], Camera.camera_address[1]);
        if (holes.IsEmpty())
            return;
        foreach (var hole in holes)
            hole.LogOut_courseInfo();
        var info = new SubForm(SubForm.TYPE_COURSE_INFO);
        info.Set_courseInfo(holes.Get(0), true, false, 0);
        Push(info);
    }

    /// <summary>Tells about a guest. Those who only come for a competition keep to themselves.</summary>
    public void Open_charaWindow(Character2 chara)
    {
        var row = chara.Get_characterData();
        if (row.Is_rivalData())
            return;
        var guests = new Vector();
        foreach (var guest in apdat_.guestList_)
            guests.Add(guest.Get_characterData());
        Push(new SubForm(SubForm.TYPE_GUEST_INFO) { chara_ = chara, charaData_ = row, charaInfoChase = 1, ary1_ = guests });
    }

    public static int Get_menuFormOffsetY() => GameView.GetInstance().GetGameHeight() / 2 - 81;

    public void Push_menuForm()
    {
        var height = view_.GetGameHeight();
        if (menu_ == null || height != old_viewH)
            (menu_, old_viewH) = (new SubForm(SubForm.TYPE_MAIN_MENU, 0, Get_menuFormOffsetY()), height);
        Push(menu_);
    }

    /// <summary>A developer walks a guest over the map.</summary>
    void Update_state_user()
    {
        udat_.Update();
        GolfTest.GetInstance().Update_userMode();
        if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU) || canvas_.CheckKeyRepeat(Canvas.KEY_1))
            ChangeState(STATE_MAIN);
    }

    void Update_state_back()
    {
        if (stateCnt_ > 9 && canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
            ChangeState(STATE_MAIN);
    }
}
