/*
 * Runs the main menu and the menus beside it. The Init methods fill menus_ from what is open,
 * FrameMenu reads the keys, and the chosen entry goes to OpenMenuEntry in the main menu or to
 * ChooseMenuItem in the others. Sub-menus are pushed on top of the main menu; screens mostly go
 * through OpenFromMenu, which also clears the unseen mark and removes the menus. IsMenuNew gathers
 * the marks of a sub-menu's entries into the mark of the picture that leads there, so a new entry
 * has to be named in both places to be noticed.
 */
namespace form;

// The menu of the game: pictures at the left edge, and beside each a list of entries. The screen that an entry opens takes the
// place of all menus, so that leaving it leads back to the map.
partial class SubForm
{
    public const int TYPE_MAIN_MENU = 2;
    public const int TYPE_COURSE_MENU = 3;
    public const int TYPE_ACTION_MENU = 4;
    public const int TYPE_INFO_MENU = 5;
    public const int TYPE_SYSTEM_MENU = 6;

    public const int MAINMENU_ICON_H = MenuItemHeight;

    void Init_type_mainMenu()
    {
        udat_.SetIsExistBuildNew();
        // AddMenu appends, so the old list has to go first; a second Init would otherwise show the
        // entries twice.
        menus_ = [];
        AddMenu(MENU_BUILD, 1);
        AddMenu(MENU_COURSE, 1);
        // The same four flags as in Init_type_actionMenu. Were none of them set, that menu would
        // be empty and FrameMenu would divide by its count of zero on up or down, so the picture
        // is left out.
        if (IsOpened(UserData.MENUOPENID_13_GUESTREQUEST) || IsOpened(UserData.MENUOPENID_10_ADVERTISE)
            || IsOpened(UserData.MENUOPENID_02_RANKUP) || IsOpened(UserData.MENUOPENID_03_SHOP))
            AddMenu(MENU_ACTION, 1);
        AddMenu(MENU_INFO, 1);
        AddMenu(MENU_SYSTEM, 1);
        // The menu stays for the next game, which may have fewer entries.
        select_ = Math.Min(select_, menus_.Length - 1);
    }

    void Init_type_courseMenu()
    {
        menus_ = [];
        AddOpened(MENU_COURSE_CREATE, UserData.MENUOPENID_08_CREATEGOLFCOURSE);
        AddMenu(MENU_COURSE_LIST, 1);
        AddOpened(MENU_COURSE_COMPE, UserData.MENUOPENID_09_COMPE);
    }

    /// <summary>
    /// No entry is unconditional here. A further one needs its flag in the test of
    /// Init_type_mainMenu too, or it could not be reached while the others are closed.
    /// </summary>
    void Init_type_actionMenu()
    {
        menus_ = [];
        AddOpened(MENU_GUEST_REQUEST, UserData.MENUOPENID_13_GUESTREQUEST);
        AddOpened(MENU_ADVERTISE, UserData.MENUOPENID_10_ADVERTISE);
        AddOpened(MENU_RANKUP_TOWN, UserData.MENUOPENID_02_RANKUP);
        AddOpened(MENU_SHOP, UserData.MENUOPENID_03_SHOP);
    }

    void Init_type_infoMenu()
    {
        menus_ = [];
        AddMenu(MENU_INFO_TOWN, 1);
        AddMenu(MENU_INFO_COURSE_LIST, 1);
        AddMenu(MENU_INFO_MEMBERLIST, 1);
        AddMenu(MENU_INFO_TENANT_LIST, 1);
        if (Array.Exists(apdat_.courseCombiData_, row => row.state_ == CourseCombiData.STATE_FINDED))
            AddMenu(MENU_INFO_COURSECOMBI_LIST, 1);
    }

    void Init_type_systemMenu()
    {
        menus_ = [];
        AddMenu(MENU_SAVE, 1);
        AddMenu(MENU_CONFIG, 1);
        AddMenu(MENU_TUTORIAL, 1);
        AddMenu(MENU_RANKING, 1);
        if (MyConfig.DEBUG_CMD && !MyConfig.PTW)
        {
            AddMenu(MENU_TITLE, 1);
            AddMenu(MENU_DEBUG, 1);
        }
        else
            AddMenu(MENU_EXIT, 1);
    }

    /// <summary>The story has brought this entry.</summary>
    static bool IsOpened(int menu) => udat_.Is_menuOpenFlag(menu, false);
    /// <summary>
    /// The same flag number in its second meaning: opened, but not yet visited. OpenFromMenu turns
    /// it off when given that number.
    /// </summary>
    static bool IsUnseen(int menu) => udat_.Is_menuOpenFlag(menu, true);

    void AddOpened(int item, int menu)
    {
        if (IsOpened(menu))
            AddMenu(item, 1);
    }

    /// <summary>By how much the pictures move up in a low view.</summary>
    int Get_mainMenuIconAy() => view_.GetGameHeight() - 2 * y_ is var room && room > 154 ? 0 : room - 153;

    /// <summary>
    /// y_ is fetched before the keys, since OpenMenuEntry places the sub-menu by it. The entry
    /// returned by FrameMenu is just a sign here; OpenMenuEntry finds it again through select_.
    /// </summary>
    void Update_type_mainMenu()
    {
        y_ = GameForm.Get_menuFormOffsetY();
        if (FrameMenu() != null)
            OpenMenuEntry();
    }

    /// <summary>What the main menu has selected.</summary>
    internal void OpenMenuEntry()
    {
        var item = menus_[select_][0];
        // Building has no sub-menu and goes straight to its screen, so the menus go with it. The
        // other entries leave the main menu open beneath.
        if (item == MENU_BUILD)
        {
            OpenFromMenu(new SubForm(TYPE_BUILD_YOKO));
            return;
        }
        var type = item switch
        {
            MENU_COURSE => TYPE_COURSE_MENU,
            MENU_ACTION => TYPE_ACTION_MENU,
            MENU_INFO => TYPE_INFO_MENU,
            _ => TYPE_SYSTEM_MENU,
        };
        // The sub-menu starts level with the chosen picture: with y_ 20, no shift and select_ 2,
        // at 0 + 20 + 31 * 2 = 82. In a low view the shift is negative, such as 140 - 153 = -13
        // for a room of 140.
        Push(new SubForm(type, x_ + 87, Get_mainMenuIconAy() + y_ + MAINMENU_ICON_H * select_));
    }

    void Update_type_subMenu()
    {
        // The answer to the question of MENU_EXIT arrives here in a later update. Result 0, the
        // first button, ends the game. dialog_ is cleared so that one answer counts once, and the
        // keys wait for the next update. A second question asked from these menus would have to be
        // told apart from this one.
        if (dialog_ != null)
        {
            var isOver = dialog_.result_ == 0;
            dialog_ = null;
            if (isOver)
                formMan_.EndGame();
            return;
        }
        if (FrameMenu() is [var item, ..])
            ChooseMenuItem(item);
    }

    /// <summary>Refusals leave the menus open.</summary>
    void ChooseMenuItem(int item)
    {
        switch (item)
        {
            case MENU_COURSE_LIST:
                apdat_.ExecOnce(AppData.EVENT_INIT_COURSEDEVEL);
                OpenFromMenu(TYPE_COURSE_DEVEL_LIST);
                break;
            case MENU_COURSE_CREATE:
                BeginNewHole();
                break;
            case MENU_COURSE_COMPE:
                OpenCompetitions();
                break;
            case MENU_RANKUP_TOWN:
                OpenFromMenu(new SubForm(TYPE_AS_RANKUP_TOWN, 1), UserData.MENUOPENID_02_RANKUP);
                break;
            case MENU_SHOP:
                OpenFromMenu(TYPE_SHOPPING_TOP, UserData.MENUOPENID_03_SHOP);
                break;
            case MENU_ADVERTISE:
                BeginCampaign();
                break;
            case MENU_GUEST_REQUEST:
                OpenFromMenu(TYPE_GUEST_REQUEST_LIST, UserData.MENUOPENID_13_GUESTREQUEST);
                break;
            case MENU_INFO_GROUPLIST:
                OpenFromMenu(TYPE_GROUP_LIST, UserData.MENUOPENID_12_GROUPLIST);
                break;
            case MENU_RANKING:
                OpenFromMenu(new RankForm());
                break;
            case MENU_EXIT:
                Push(LT("ゲームを終了します"), LT(BUTTONSTR_HAI_IIE), 1);
                break;
            case MENU_TITLE:
                formMan_.ChangeCurrentForm(apdat_.frmTitle_, true);
                break;
            case MENU_DEBUG:
                Debug_command();
                apdat_.RemoveAllMenuForms();
                break;
            // MENU_TUTORIAL has no line of its own: it reaches the manual through the last case,
            // as would a number forgotten here.
            default:
                OpenFromMenu(item switch
                {
                    MENU_INFO_TOWN => TYPE_INFO_TOWN,
                    MENU_INFO_MEMBERLIST => TYPE_GUEST_LIST,
                    MENU_INFO_TENANT_LIST => TYPE_INFO_TENANT,
                    MENU_INFO_GENERAION_LIST => TYPE_GENERATION_LIST,
                    MENU_INFO_COURSE_LIST => TYPE_COURSE_LIST,
                    MENU_INFO_COURSECOMBI_LIST => TYPE_COURSECOMBI_LIST,
                    MENU_SAVE => TYPE_SAVE,
                    MENU_CONFIG => TYPE_CONFIG,
                    _ => TYPE_MANUAL,
                });
                break;
        }
    }

    /// <param name="menu">Entry that has been seen now, or -1.</param>
    void OpenFromMenu(FormBase screen, int menu = -1)
    {
        // The mark goes when the screen opens, not when the entry is selected. Refusals return
        // without coming here, so their entry stays marked.
        if (menu != -1)
            udat_.Off_menuOpenFlag(menu, true);
        Push(screen);
        apdat_.RemoveAllMenuForms();
    }

    void OpenFromMenu(int type, int menu = -1) => OpenFromMenu(new SubForm(type), menu);

    /// <summary>Opens all that the story would open.</summary>
    static void Debug_command() => udat_.Proc_openGameElement(0);

    /// <summary>
    /// Course gives two numbers, and a new hole is refused when the first has reached the second: 6
    /// of 6 refuses, 5 of 6 opens the screen. The event of the refusal differs at rank 5 and gets
    /// the rank as text. DEBUG_CHECK_CREATECOURSE lifts the limit.
    /// </summary>
    void BeginNewHole()
    {
        const int HighestRank = 5;
        apdat_.ExecOnce(AppData.EVENT_INIT_COURSECREATE_WINDOW);
        Course.Set_courseCreateInfo(out var usable, out var limit);
        var rank = udat_.Get_townRank();
        if (usable >= limit && !MyConfig.DEBUG_CHECK_CREATECOURSE)
            apdat_.ExecEvent(rank == HighestRank ? AppData.EVENT_NOTCREATECOURSE_RANK5 : AppData.EVENT_NOTCREATECOURSE_RANK4LESS, JInteger.ToString(rank), null);
        else
            OpenFromMenu(TYPE_COURSE_CREATE, UserData.MENUOPENID_08_CREATEGOLFCOURSE);
    }

    /// <summary>
    /// With no competition running the list opens and the menus go. While one runs, an event names
    /// it and its record is pushed directly, so the menus and the unseen mark stay. Without data
    /// for the running one nothing opens.
    /// </summary>
    void OpenCompetitions()
    {
        var competition = udat_.Get_compeData();
        if (!udat_.Is_compeNow())
            OpenFromMenu(TYPE_COMPE_LIST, UserData.MENUOPENID_09_COMPE);
        else if (competition != null)
        {
            apdat_.ExecEvent(AppData.EVENT_NOT_COMPE_MULTI, competition.Get_name(), null);
            Push(new SubForm(TYPE_COMPE_RECORD_LIST_GAME) { compeData_ = competition });
        }
    }

    void BeginCampaign()
    {
        // Compared with >, so 4 running campaigns still let the player in and 5 are refused.
        const int MostCampaigns = 4;
        var choices = udat_.Get_advertiseOkNum();
        // The first visit gets its own event and goes on to the plans without looking at the
        // counts. Later visits are refused with too many campaigns or no choice left, and both
        // refusals return before the screen is opened.
        if (!apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_ADVERTISE_TOP))
            apdat_.ExecEvent(AppData.EVENT_INIT_ADVERTISE_TOP, apdat_.save_.strs[AppData.SAVES_NAME], null);
        else if (udat_.Get_actingAdvertiseNum() > MostCampaigns)
        {
            apdat_.ExecEvent(AppData.EVENT_ADVERTISE_MAX5, null, null);
            return;
        }
        else if (choices == 0)
        {
            apdat_.ExecEvent(AppData.EVENT_ADVERTISE_NUM0, null, null);
            return;
        }
        else
            apdat_.ExecEvent(AppData.EVENT_ADVERTISE_TOP_SECOND, JInteger.ToString(choices), null);
        OpenFromMenu(TYPE_ADVERTISE_LIST_PLAN, UserData.MENUOPENID_10_ADVERTISE);
    }

    /// <summary>Something behind the entry waits to be discovered.</summary>
    static bool IsMenuNew(int item) => item switch
    {
        MENU_BUILD => TenantData.Is_existNew(),
        MENU_COURSE => IsMenuNew(MENU_COURSE_CREATE) || IsMenuNew(MENU_COURSE_COMPE),
        MENU_COURSE_CREATE => IsUnseen(UserData.MENUOPENID_08_CREATEGOLFCOURSE),
        MENU_COURSE_COMPE => IsOpened(UserData.MENUOPENID_09_COMPE) && (IsUnseen(UserData.MENUOPENID_09_COMPE) || CompeData.Is_existNew()),
        MENU_ACTION => IsMenuNew(MENU_RANKUP_TOWN) || IsOpened(UserData.MENUOPENID_03_SHOP) && IsMenuNew(MENU_SHOP)
            || IsMenuNew(MENU_ADVERTISE) || IsMenuNew(MENU_GUEST_REQUEST),
        MENU_RANKUP_TOWN => IsUnseen(UserData.MENUOPENID_02_RANKUP),
        MENU_SHOP => IsUnseen(UserData.MENUOPENID_03_SHOP) || udat_.IsExist_shopSeeItem(-1) || udat_.IsExist_shopSeeTenant(-1),
        MENU_ADVERTISE => IsUnseen(UserData.MENUOPENID_10_ADVERTISE),
        MENU_GUEST_REQUEST => IsUnseen(UserData.MENUOPENID_13_GUESTREQUEST),
        MENU_INFO => IsMenuNew(MENU_INFO_MEMBERLIST) || IsMenuNew(MENU_INFO_COURSECOMBI_LIST),
        MENU_INFO_MEMBERLIST => udat_.IsExistCharaNew(),
        MENU_INFO_COURSECOMBI_LIST => CourseCombiData.Is_existNew(),
        _ => false,
    };

    void Draw_type_mainMenu(Graphics g)
    {
        var (left, top) = (view_.GetBezellessSafeArea().Left - 15, Get_mainMenuIconAy());
        var pictures = apdat_.resGolfCom_;
        for (var i = 0; i < menus_.Length; i++)
        {
            var (item, y) = (menus_[i][0], top + MAINMENU_ICON_H * i);
            // Frames come in pairs, the selected look first: MENU_ACTION shows 4 when selected and
            // 5 otherwise.
            var frame = item switch { MENU_BUILD => 0, MENU_COURSE => 2, MENU_ACTION => 4, MENU_INFO => 6, _ => 8 };
            apdat_.DrawSeb_halfSize(g, left, y, pictures.seb[AppData.RESGOLFCOM_SEB_MAINMENU_BUTTON01], pictures.img[AppData.RESGOLFCOM_IMG_MAINMENU_BUTTON01],
                i == select_ ? frame : frame + 1);
            DrawStringBold_colorAndFontSize(g, LT(MENU_STR[item]), left + (i == select_ ? 48 : 42), y + 18, AppData.COLOR_WHITE, AppData.COLOR_BLACK, 9, Graphics.ANCHOR_CENTER);
            if (IsMenuNew(item))
                Draw_newMark(g, left + 63, y + 1, frame2_);
            // The value carries the place in menus_, as select_ does, not the number of the entry.
            GameView.AddTouch(g, GameView.ID_MAINMENU, left, y, 80, 40, GameView.VALUE_SELECT + i);
            if (i == select_ && Is_topSubForm(TYPE_MAIN_MENU))
                apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_L].Draw(g, left + 88, y + 17);
        }
        // Lowest priority, so that a tap on a picture is taken before this one, which has no area
        // of its own.
        GameView.AddTouch(GameView.ID_KEYCLICK, GameView.KEYID_SOFT2, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
    }
}
