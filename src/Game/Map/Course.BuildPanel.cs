/*
 * Draws the building panel from three sources: the hole's stored name, par and yards, the values
 * that BuildCounter shows, and the gain expected from the facility about to be built.
 * Draw_buildEff leads through all of it in each picture. The expected gains pass through one
 * static array, which all holes share, so it is filled again for this hole before the rows are
 * drawn.
 */
namespace game;

partial class Course
{
    const int PanelTop = 23;

    static readonly float[] WORK_BUILDEFF_ADD = new float[ShownParams];

    /// <summary>The panel that shows the hole while the player builds.</summary>
    public void Draw_buildEff(Graphics g)
    {
        var left = GameView.GetInstance().GetBezellessSafeArea().Left;
        var panel = apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_BUILD_PANEL_COURSE];
        g.DrawImage(panel, left, PanelTop);
        DrawPanelName(g, left + panel.width_ / 2, panel.width_ - 12);
        DrawPanelLength(g, left - 3, 77);
        // Must come before the rows, as DrawPanelValue reads the gains that this leaves in
        // WORK_BUILDEFF_ADD.
        UpdatePreview();
        foreach (var i in COURSEPARAM_ARY)
            DrawPanelValue(g, left + 6, 43 + 13 * i, i);
    }

    /// <summary>A new name hops and sparkles.</summary>
    void DrawPanelName(Graphics g, int x, int width)
    {
        // The rest counts down in Update_buildEff, so time runs upwards from the change of name.
        // At 0 the name lies still at 29.
        var (y, rest) = (29, paramI_[PARAMI_BUILD_EFFCNT]);
        var time = SubForm.EFF_CHANGE_TIME - rest;
        if (rest > 0)
            y -= (int)GameUtil.GetParabolaValue(4, 6, time, true);
        var name = Is_creatingCourse() ? Language.LT("No.<0> 作成中コース", Get_courseNumber()) : Get_courseNumberName();
        SubForm.DrawString_colorAndFontSizeLimit(g, name, x, y, AppData.COLOR_BLUE, 9, Graphics.ANCHOR_CENTER, width);
        if (rest > 0)
            apdat_.resEffect_.DrawSeb(g, x, 32, AppData.RESEFFECT_SEB_EFFECT_CHANGE, time % SubForm.EFF_CHANGE_TIME / 3);
    }

    void DrawPanelLength(Graphics g, int x, int y)
    {
        SubForm.Draw_strPer(g, x, y, Graphics.ANCHOR_LEFT);
        var labelWidth = SubForm.Get_textPar_leftSpace() + apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_TEXT_PAR].width_ + SubForm.Get_textPar_rightSpace();
        if (!IsMeasured)
        {
            SubForm.DrawString_colorAndFontSize(g, "--", x + labelWidth, y, AppData.COLOR_BLACK, 9, Graphics.ANCHOR_LEFT);
            return;
        }
        SubForm.Draw_scaleNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER15_2, paramI_[PARAMI_PERVALUE], x + labelWidth, y + 2, Graphics.ANCHOR_LEFT);
        Ball.Draw_yardNum(g, x + 103, y + 1, paramI_[PARAMI_YARDVALUE], Graphics.ANCHOR_RIGHT, AppData.RESCOMNUMBER_SEB_NUMBER17, 0);
    }

    void DrawPanelValue(Graphics g, int x, int y, int courseParamId)
    {
        var pack = apdat_.resGolfCom_;
        apdat_.DrawSeb_halfSize(g, x, y, pack.seb[AppData.RESGOLFCOM_SEB_ICON_COURSEPARAM], pack.img[AppData.RESGOLFCOM_IMG_ICON_COURSEPARAM], courseParamId);
        SubForm.DrawString_colorAndFontSizeLimit(g, Language.LT(COURSEPARAM_NAME[courseParamId]), x + 11, y - 2, AppData.COLOR_BLACK, 10, Graphics.ANCHOR_LEFT, 31);
        SubForm.Draw_scaleNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER17, BuildCounter.Shown(courseParamId), x + 64, y, Graphics.ANCHOR_RIGHT);
        BuildCounter.DrawLabel(g, x + 68, y, courseParamId, (int)WORK_BUILDEFF_ADD[courseParamId]);
    }

    void UpdatePreview()
    {
        // Without this, the gains of an earlier picture or another hole would stay when nothing is
        // chosen or the mode has no preview.
        Array.Clear(WORK_BUILDEFF_ADD);
        if (TenantData.Get_buildTenantData() is not { } tenant)
            return;
        var cursor = Camera.camera_address;
        switch (TenantData.tenantBuildMode)
        {
            // The first corner is already set, so the gain covers the rectangle from there to the
            // cursor.
            case TenantData.TBMODE_B_TENANT2 or TenantData.TBMODE_B_ROAD2:
                Get_buildAddParamAry(tenant, TenantData.firstSelectAddress, cursor).CopyTo(WORK_BUILDEFF_ADD, 0);
                break;
            case TenantData.TBMODE_B_TENANT or TenantData.TBMODE_B_ROAD1:
                // Only the cursor's tile is asked about, and its gain stands for all four of a 2
                // by 2 facility: 3 becomes 12.
                var tiles = tenant.mapchipPattern_ == TenantData.MAPCHIPPATTERN_2_2 ? 4 : 1;
                var gain = Get_buildAddParamAry(tenant, cursor, cursor);
                // The product goes into the panel's own array. The returned one is the hole's
                // cache, and multiplying there would let the gain grow with each picture.
                for (var i = 0; i < gain.Length; i++)
                    WORK_BUILDEFF_ADD[i] = gain[i] * tiles;
                break;
        }
    }
}
