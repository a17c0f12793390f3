namespace form;

// A facility has served enough guests for its next level. It has the level as soon as the screen opens; the player reads about it,
// sees price, quality and stock count up, and then shares out the bonus points of a shop.
partial class SubForm
{
    public const int TYPE_TENANT_LVUP_ANIME_NEW = 31;

    static readonly int[] TENANTLVUP_ANIME_P1 = [5, 45, 20];

    /// <summary>Updates for which OK has been held.</summary>
    int heldFor_;

    void Init_type_tenant_LvUpAnime()
    {
        TenantData.Set_tenantLvUpParam(tenant_);
        tenant_.Off_gameFlag(Tenant.GAMEFLAG_IS_LVUP);
        // While it waited for the player, it may have served enough guests for one more.
        tenant_.AddTenantUserNum(0);
        anime_ = new int[ANIME_MAX];
    }

    int[] LevelUpSteps => page_ == 0 ? TENANTLVUP_ANIME_P1 : TENANTITEM_ANIME_P2;

    void Update_type_tenant_LvUpAnime()
    {
        var steps = LevelUpSteps;
        var (step, isOver) = RunStageStep(steps);
        if (page_ == 1 && anime_[ANIME_STATE] is TENANTITEM_ANIMEINDEX_P2_001_COMBI or TENANTITEM_ANIMEINDEX_P2_002_WAIT)
            BeginStageStep(TENANTITEM_ANIMEINDEX_P2_01_EFF);
        SkipStageBounce();
        if (page_ == 0 && frame_ == 2)
            apdat_.PlayJingle(AppData.RESSOUND_SND_SE_LVUP);
        var isConfirmed = IsConfirmed();
        if (!isConfirmed && !IsHurrying())
            return;

        if (page_ == 0 && !isOver)
            anime_[ANIME_STATECNT] = steps[step];
        else if (step < steps.Length - 1)
            BeginStageStep(step + 1);
        else if (page_ == 0)
            BeginStagePage(1);
        else if (isOver && isConfirmed)
            EndLevelUp();
    }

    /// <summary>Shops grow often. Whoever holds OK sees the steps run on by themselves, up to the values.</summary>
    bool IsHurrying()
    {
        const int Held = 8, StepTime = 3;
        heldFor_ = canvas_.CheckKeyState(Canvas.KEY_SELECT) || Canvas.IsPointerDown() ? heldFor_ + 1 : 0;
        return heldFor_ > Held && heldFor_ % StepTime == 0;
    }

    void EndLevelUp()
    {
        if (tenantData_.Is_paramAble(TenantData.TENANTPARAM_STOCK))
        {
            Push(new SubForm(TYPE_TENANT_LVUP_BONUS) { tenant_ = tenant_ });
            tenant_.Add_stock(TenantData.work_tenantItemParam[2][TenantData.TENANTPARAM_STOCK]);
        }
        Pop();
    }

    void Draw_type_tenant_LvUpAnime(Graphics g)
    {
        apdat_.Draw_window(g, 208, 182, 0, LT("レベルアップ"), 0);
        apdat_.Draw_box(g, 21, 133, 219, 205, 0);
        Draw_tenantItemTop(g, 30, 49, type_, frame2_, null, tenantData_, 0, null);
        if (page_ == 0)
            DrawLevelUpText(g);
        else
            Draw_tenantItemBtm(g, 46, 144, type_, 0, null, tenantData_, 0, [page_, anime_[ANIME_STATE], anime_[ANIME_STATECNT]]);
        if (IsStageOver(LevelUpSteps))
            Draw_btmCursor(g, 205, 193, frame_);
        AddConfirmTouch();
    }

    void DrawLevelUpText(Graphics g)
    {
        const int Height = 54;
        var shown = anime_[ANIME_STATE] switch
        {
            0 => 0,
            1 => GameUtil.RateConvert(anime_[ANIME_STATECNT], 0, TENANTLVUP_ANIME_P1[1], 0, Height, true),
            _ => Height,
        };
        g.ClipRect(0, 142, 240, shown, true);
        DrawEventLine(g, LT("<0>が", tenantData_.Get_name(true)), 145);
        if (Zh() || Zh_CN())
        {
            DrawEventLine(g, LT("に"), 163);
            DrawReachedLevel(g, LT("アップしました!"), 126, 181);
        }
        else
        {
            DrawReachedLevel(g, LT("に"), 120, 163);
            DrawEventLine(g, LT("アップしました!"), 181);
        }
        EndReveal(g);
    }

    /// <summary>The level in large digits, with words on both sides.</summary>
    void DrawReachedLevel(Graphics g, string after, int x, int y)
    {
        var before = LT("レベル");
        var size = Get_strFitLen_fontSize(g, before + after, 12, 160, 7);
        var (level, width) = (tenant_.Get_lv(), Get_strLen(g, before, size));
        var half = (width + Get_strLen(g, after, size) + 10 * AppData.GetFig(level) + (after.Length > 0 ? 12 : 6)) / 2;
        DrawString_colorAndFontSize(g, before, x - half, y, AppData.COLOR_BLACK, size, Graphics.ANCHOR_LEFT);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_QUILLON1_NUMBER09, level, x - half + width + 6, y);
        DrawString_colorAndFontSize(g, after, x + half, y, AppData.COLOR_BLACK, size, Graphics.ANCHOR_RIGHT);
    }
}
