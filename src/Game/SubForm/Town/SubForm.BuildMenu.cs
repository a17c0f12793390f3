namespace form;

// What can be built, on three pages with tabs: the ground, things for holes, and the club house. Choosing a line goes to the map.
partial class SubForm
{
    static readonly string[] buildTabs = ["地面", "コースに", "クラブハウスに"];

    void Init_type_buildYoko()
    {
        buildList_ = new Vector<int>[BUILD_YOKO_CATEGORY_MAX];
        for (var tab = 0; tab < buildList_.Length; tab++)
        {
            buildList_[tab] = new Vector<int>();
            foreach (var row in apdat_.tenantData_)
            {
                if (row.category_ == tab && row.state_ == TenantData.STATE_HAVE && row.Check(TenantData.FLAG_BUILDABLE) && !IsUsedUp(row))
                    buildList_[tab].Add(row.id_);
            }
            if (udat_.Check_eventFlg(UserData.EVENTFLG_TENANTMOVE))
                buildList_[tab].Add(TenantData.TENANTMOVE_TENANTID);
            buildList_[tab].Add(TenantData.DESTRUCT_TENANTID);
        }
        page_ = Math.Clamp(page_, 0, BUILD_YOKO_CATEGORY_MAX - 1);
        UpdateSoftKeyBuildWIndow(ChosenBuilding);
    }

    static bool IsUsedUp(TenantData row) => row.IsSpProc(TenantData.SPPROCTYPE_NUMTENANT) && row.Get_haveNum() == 0;

    int ChosenBuilding => buildList_[page_].Get(Math.Clamp(select_, 0, buildList_[page_].Size() - 1));

    void Update_type_buildYoko()
    {
        if (canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT))
            OpenTab(page_ + 1);
        else if (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT))
            OpenTab(page_ - 1);
        var isChosen = BrowseLines(buildList_[page_].Size());
        UpdateSoftKeyBuildWIndow(ChosenBuilding);
        if (isChosen)
            BeginBuilding(ChosenBuilding);
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_INFO))
            Push(new SubForm(TYPE_TENANT_INFO) { tenantData_ = apdat_.tenantData_[ChosenBuilding] });
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    /// <summary>Goes to the map with a facility or a tool in hand.</summary>
    void BeginBuilding(int id)
    {
        TenantData.Set_buildTenantDataId(id);
        TenantData.tenantBuildRotate = 0;
        TenantData.ChangeTBMode(id switch
        {
            TenantData.DESTRUCT_TENANTID => TenantData.TBMODE_D_TENANT,
            TenantData.TENANTMOVE_TENANTID => TenantData.TBMODE_M_TENANT1,
            TenantData.PIN_TENANTID => TenantData.TBMODE_B_PIN1,
            _ => apdat_.tenantData_[id].type_ == TenantData.TYPE_ROAD ? TenantData.TBMODE_B_ROAD1 : TenantData.TBMODE_B_TENANT,
        });
        Pop(ResultToMap);
        apdat_.frmGame_.ChangeState(GameForm.STATE_BUILD);
    }

    void Draw_type_buildYoko(Graphics g)
    {
        DrawPage(g, LT("つくる"));
        DrawBuildTabs(g);
        var rows = buildList_[page_];
        for (var i = 0; i < rows.Size(); i++)
        {
            var (name, cost, _) = DescribeBuilding(rows.Get(i));
            DrawLine(g, i, name, YEN("G", cost));
        }
        DrawMoreLines(g, rows.Size());
        DrawNote(g, DescribeBuilding(ChosenBuilding).Note);
    }

    static (string Name, int Cost, string Note) DescribeBuilding(int id) => id switch
    {
        TenantData.DESTRUCT_TENANTID => (LT("片づける"), TenantData.DESTRUCT_COST, LT("跡地には、たいてい草が生えます。")),
        TenantData.TENANTMOVE_TENANTID => (LT("引っ越し"), TenantData.TENANTMOVE_COST, LT("ブランブル兄弟が、手押し車で運びます。")),
        _ => (apdat_.tenantData_[id].Get_name(false), apdat_.tenantData_[id].Get_buildCost(), apdat_.tenantData_[id].explain_),
    };

    /// <summary>Index tabs at the upper edge, beside the ribbon.</summary>
    void DrawBuildTabs(Graphics g)
    {
        const int Width = 66;
        var x = PageLeft + PageWidth - 8 - Width * BUILD_YOKO_CATEGORY_MAX;
        for (var tab = 0; tab < BUILD_YOKO_CATEGORY_MAX; tab++, x += Width)
        {
            var isOpen = tab == page_;
            g.FillRect(x, PageTop + 5, Width - 3, 18, isOpen ? clothColor : paperShadeColor);
            DrawString_colorAndFontSizeLimit(g, LT(buildTabs[tab]), x + Width / 2 - 1, PageTop + 8, isOpen ? AppData.COLOR_WHITE : inkColor, 11,
                Graphics.ANCHOR_CENTER, Width - 9);
            GameView.AddTouch(g, GameView.ID_RECT_NOTSELECT, x, PageTop + 1, Width - 3, 25, GameView.VALUE_BUILDCATEGORY + tab);
        }
    }
}
