/*
 * Follows the totals of the club house while the player builds, and previews what the chosen
 * facility would change. Init_buildEff has to run first, as it stores the totals that
 * Regist_buildEffAll later compares with. The differences go to BuildCounter, which
 * Update_buildEff moves on in each tick and Draw_buildEff asks for the numbers to show. The
 * preview is worked out anew for each picture and changes no total.
 */
namespace game;

// While the player builds at the club house, a panel shows price, quality and stock of all facilities.
partial class UserData
{
    /// <summary>
    /// One place for each value, shared by all calls of Get_buildAddParamAry, so a result must be
    /// used up before the next call.
    /// </summary>
    static readonly float[] WORK_BUILDEFF_ADD = new float[4];

    /// <summary>Values when the last changes were counted.</summary>
    public float[] courseParam_old_;

    /// <summary>One for each value at most; see the BUILDEFF_INDEX_ constants of <see cref="Course"/>.</summary>
    public Vector<int[]> buildEffList_ = new();

    /// <summary>
    /// Made anew at each use from paramI_ and buildEffList_. What has to last from tick to tick
    /// belongs in those two.
    /// </summary>
    BuildCounter BuildCounter => new(paramI_, PARAMI_BUILDEFF_ADD1, PARAMI_BUILDEFF_REST_ADD1 - PARAMI_BUILDEFF_ADD1, buildEffList_);

    /// <summary>The player begins to build.</summary>
    public void Init_buildEff()
    {
        foreach (var i in Course.COURSEPARAM_ARY)
        {
            var now = Get_clubHouseAllParam(i);
            courseParam_old_[i] = now;
            BuildCounter.Reset(i, now);
        }
        // Drops changes still waiting from an earlier round of building, as the totals have just
        // been taken afresh.
        buildEffList_.RemoveAllElements();
    }

    /// <summary>Something was built. Shows what that has changed.</summary>
    public void Regist_buildEffAll()
    {
        // With 120 stored and 150 now, 30 is registered and 150 stored, so the same change is not
        // counted twice. A loss gives a negative number, and unchanged values register nothing.
        foreach (var i in Course.COURSEPARAM_ARY)
        {
            var now = Get_clubHouseAllParam(i);
            if (now == (int)courseParam_old_[i])
                continue;
            Regist_buildEff(i, 0, now - (int)courseParam_old_[i]);
            courseParam_old_[i] = now;
        }
    }

    public void Regist_buildEff(int courseParamIndex, int wait, int add) => BuildCounter.Add(courseParamIndex, wait, add);

    /// <summary>Once in every tick of building.</summary>
    public void Update_buildEff()
    {
        // Moves the changes of the totals on; the next line runs down the time that DrawPanelName
        // uses for its hop.
        BuildCounter.Update();
        CountDown(paramI_, PARAMI_BUILD_EFFCNT);
    }

    /// <summary>What a facility would change on a tile. The next call reuses the array.</summary>
    public float[] Get_buildAddParamAry(TenantData tenantData, int[] address_start)
    {
        // Cleared before the tests, so that each early return gives zeros: for no facility, for a
        // tile off the map and for one where it can't be built.
        var gain = WORK_BUILDEFF_ADD;
        Array.Clear(gain);
        if (tenantData == null || apdat_.map_.Get_mapchip(address_start[0], address_start[1]) is not { } tile
            || !tile.Is_buildTenantAble(tenantData.id_, address_start[0], address_start[1], null))
            return gain;
        // It takes the place of the one that stands here.
        var old = tile.tenant_ is { } tenant && tenant.baseAddress_.AsSpan().SequenceEqual(tile.address_) ? tenant : null;
        // The new facility counts with its values at level 1, the replaced one with what it gives
        // now. New 30 for old 50 makes -20. A replaced facility counts only on its base tile, and
        // without one the second test is null and not true.
        for (var i = 0; i < gain.Length; i++)
        {
            if (tenantData.Is_paramAble(i))
                gain[i] += tenantData.Get_param(i, 1);
            if (old?.Get_tenantData().Is_paramAble(i) == true)
                gain[i] -= old.Get_param(i, true);
        }
        return gain;
    }

    public void Draw_buildEff(Graphics g)
    {
        const int Top = 23;
        var left = GameView.GetInstance().GetBezellessSafeArea().Left;
        var panel = apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_BUILD_PANEL_CLUBHOUSE];
        g.DrawImage(panel, left, Top);
        DrawPanelName(g, left + panel.width_ / 2, Top + 5, panel.width_ - 12);
        // What only moves is in the sum already.
        var added = TenantData.tenantBuildMode == TenantData.TBMODE_M_TENANT2 ? null : TenantData.Get_buildTenantData();
        // While a facility is only moved, null goes in and zeros come back.
        var preview = Get_buildAddParamAry(added, Camera.camera_address);
        // The param is both the row, 15 apart, and the place in the preview, so COURSEPARAM_ARY
        // may hold only numbers below 4. The cast drops fractions.
        foreach (var i in Course.COURSEPARAM_ARY)
            DrawPanelValue(g, left + 6, Top + 24 + 15 * i, i, (int)preview[i]);
    }

    /// <summary>A new name hops and sparkles.</summary>
    void DrawPanelName(Graphics g, int x, int y, int width)
    {
        // The rest runs down to 0 while the time for hop and sparkle runs up. The sparkle changes
        // its picture every 3 ticks.
        var rest = paramI_[PARAMI_BUILD_EFFCNT];
        var time = SubForm.EFF_CHANGE_TIME - rest;
        var lift = rest > 0 ? (int)GameUtil.GetParabolaValue(4, 6, time, true) : 0;
        SubForm.DrawString_colorAndFontSizeLimit(g, Get_clubHouse_attributeName(), x, y - lift, AppData.COLOR_BLUE, 10, Graphics.ANCHOR_CENTER, width);
        if (rest > 0)
            apdat_.resEffect_.DrawSeb(g, x, y + 3, AppData.RESEFFECT_SEB_EFFECT_CHANGE, time % SubForm.EFF_CHANGE_TIME / 3);
    }

    void DrawPanelValue(Graphics g, int x, int y, int param, int preview)
    {
        var pack = apdat_.resGolfCom_;
        apdat_.DrawSeb_halfSize(g, x, y, pack.seb[AppData.RESGOLFCOM_SEB_ICON_CHSTATUS_L], pack.img[AppData.RESGOLFCOM_IMG_ICON_CHSTATUS_L], param);
        SubForm.DrawString_colorAndFontSizeLimit(g, Language.LT("<0>合計", Language.LT(Tenant.TENANTPARAM_NAME[param])), x + 11, y - 1,
            AppData.COLOR_BLACK, 10, Graphics.ANCHOR_LEFT, 43);
        // Asked of the counter and not of Get_clubHouseAllParam, so the number follows the changes
        // that are being shown.
        var sum = BuildCounter.Shown(param);
        // Stock is drawn as what is there out of the total; with nothing there, the first number
        // gets its own set of digits.
        if (param == TenantData.TENANTPARAM_STOCK)
        {
            var stock = GetStockOfAll();
            apdat_.Draw_divValue_new(g, x + 96, y, stock, sum, stock == 0 ? AppData.RESCOMNUMBER_SEB_NUMBER16_2 : AppData.RESCOMNUMBER_SEB_NUMBER17,
                AppData.RESCOMNUMBER_SEB_NUMBER17, 1, Graphics.ANCHOR_RIGHT, AppData.NUMF_SMALL_DIV);
        }
        else
        {
            SubForm.Draw_scaleNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER17, sum, x + 96, y, Graphics.ANCHOR_RIGHT);
        }
        BuildCounter.DrawLabel(g, x + 100, y, param, preview);
    }

    /// <summary>
    /// Leaves out facilities still being built and those without a stock value.
    /// </summary>
    int GetStockOfAll()
    {
        var sum = 0;
        foreach (var tenant in tenantList_)
        {
            if (tenant.state_ != Tenant.STATE_BUILD && tenant.Get_tenantData().Is_paramAble(TenantData.TENANTPARAM_STOCK))
                sum += tenant.Get_stock();
        }
        return sum;
    }
}
