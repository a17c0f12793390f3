/*
 * Draws the map cursor, and a frame or a hole's plate for the selected facility. The methods rely
 * on state set beforehand: Update_pos sets camera_address and counts cursorCnt_, and Collision
 * chooses cursorTenant_. Draw_cursor scales its place itself, while Draw_cameraPos passes on
 * unscaled places in the view.
 */
namespace game;

partial class Camera
{
    static readonly int[] camera_cpos = new int[2];

    /// <summary>The map's cursor, with a mark where the tool in hand can do nothing. The player reads why.</summary>
    public void Draw_cursor(Graphics g)
    {
        var screen = apdat_.frmGame_;
        if (!IsCursorShown(screen.state_))
            return;
        // The middle of the view is added before scaling: at scale 200, a cursor 30 right of a
        // middle at 120 is drawn at (30 + 120) * 200 / 100 = 300. For y the sum is taken from the
        // bottom edge, because map pixels go up.
        var x = ((int)(cursor_pos.x_ - pos.x_) + DRAW_CENTER_X) * screen.scale_ / 100;
        var y = (DRAW_VIEW_Y + DRAW_VIEW_H - ((int)(cursor_pos.y_ - pos.y_) + DRAW_CENTER_Y)) * screen.scale_ / 100;
        if (screen.state_ == GameForm.STATE_BUILD && !screen.IsResultUnderCursor
            && !screen.Ch_buildAll(camera_address[0], camera_address[1], TenantData.tenantBuildMode, TenantData.Get_buildTenantData(), true))
            g.DrawImage(apdat_.resCom_.img[AppData.RESCOM_IMG_NOT_BUILD], x - 11, y - 11);
        g.DrawImage(apdat_.resCom_.img[AppData.RESCOM_IMG_MAP_CURSOR], x, y);
    }

    bool IsCursorShown(int screenState)
    {
        var isMouse = Canvas.GetInstance().lastInputDevice_ == Canvas.InputDevices.Mouse;
        if (isMouse && screenState == GameForm.STATE_BUILD)
            return true;
        // A mouse in build mode has returned already, so STATE_BUILD here means another device.
        // Its cursor goes away when cursorCnt_ reaches CURSOR_MAX; a held key sets that count back
        // to 0.
        return flg_disp && cursorCnt_ < CURSOR_MAX && state_ == STATE_NORMAL && GameForm.IsTopFormMain()
            && (screenState == GameForm.STATE_BUILD || screenState == GameForm.STATE_MAIN && !isMouse);
    }

    /// <summary>A frame around the selected facility; for a sign board the plate of its hole.</summary>
    public void Draw_cameraPos(Graphics g)
    {
        if (cursorTenant_ is not { } tenant || !flg_disp || cursorCnt_ >= CURSOR_MAX && !GameCursor.IsMouseCursor()
            || FormManager.GetInstance().GetTopForm()?.id_ != AppData.FORMID_GAME)
            return;
        var (kind, address) = (tenant.Get_tenantData(), tenant.baseAddress_);
        var under = apdat_.map_.Get_mapchip(camera_address[0], camera_address[1])?.tenant_;
        // The tile under the pointer must belong to the selected facility, so one that was chosen
        // by its balloon gets no frame while the pointer is over other ground.
        if ((IsSelectable(kind) || kind.Is_myHomeData()) && under?.Get_objId() == tenant.Get_objId())
        {
            ConvertScreenToCamera(Map.MAPCHIP_SPOS[address[1]][address[0]], camera_cpos);
            apdat_.DrawSeb(g, camera_cpos[0], camera_cpos[1], apdat_.resQuillonCom_, GetFrame(kind.mapchipPattern_), tenant.Get_rotate());
        }
        if (!kind.Is_data_singBoard())
            return;
        var holes = Course.Get_courseList_fromAddress(address[0], address[1]);
        if (holes.IsEmpty())
            return;
        var hole = holes.FirstElement();
        Course.Draw_courseInfo(g, address[0], address[1], hole.paramI_[Course.PARAMI_PERVALUE], hole.paramI_[Course.PARAMI_YARDVALUE],
            tenant.paramI_[Tenant.PARAMI_COMPE_COURSENO] >= 1 ? 16 : 0);
    }

    static int GetFrame(int pattern) => pattern switch
    {
        TenantData.MAPCHIPPATTERN_1_2 => AppData.RESQUILLONCOM_SEB_SELECT_1_2,
        TenantData.MAPCHIPPATTERN_2_2 => AppData.RESQUILLONCOM_SEB_SELECT_2_2,
        TenantData.MAPCHIPPATTERN_2_3 => AppData.RESQUILLONCOM_SEB_SELECT_2_3,
        _ => AppData.RESQUILLONCOM_SEB_SELECT_1_1,
    };
}
