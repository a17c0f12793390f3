namespace form;

// What the build state shows around the map: gains of the hole or the club house, the buttons, and the tool's question.
partial class GameForm
{
    static readonly object[] buildButton = [SYSTEMBUTTON_BUILD_BUTTON, 0];
    static readonly object rotateButton = 0, decideButton = 1;

    void DrawBuildState(Graphics g)
    {
        DrawBuildPanel(g);
        var (x, y) = (view_.GetGameWidth() / 2, view_.GetGameHeight() / 2 + 40);
        if (CanRotate())
        {
            DrawBuildButton(g, x - 49, y, rotateButton, GameView.KEYID_SOFT1);
            DrawBuildButton(g, x + 12, y, decideButton, GameView.KEYID_SELECT);
        }
        else
            DrawBuildButton(g, x - 18, y, decideButton, GameView.KEYID_SELECT);
        apdat_.Draw_helpMessage(g, -1, TenantData.tbmode_helpMsg, VIEW_H + VIEW_Y - BOTTOM_INFO_BAR, null);
    }

    void DrawBuildPanel(Graphics g)
    {
        var (isClub, category) = (IsInClubHouse(Camera.camera_address), TenantData.Get_buildTenantData()?.category_);
        if (Course.Get_selectCourse() is { } hole && !isClub && category != 2)
            hole.Draw_buildEff(g);
        else if (isClub && category is null or 2)
            udat_.Draw_buildEff(g);
    }

    /// <summary>A tee has a front. So have many facilities, but not the pin, which only carries the row of the sign board.</summary>
    bool CanRotate()
    {
        var mode = TenantData.tenantBuildMode;
        if (mode == TenantData.TBMODE_B_PIN1 || Is_tenantMove_startPos())
            return true;
        return TenantData.Get_buildTenantData()?.Check(TenantData.FLAG_ROTATE) == true && !Is_tenantMove_pin()
            && mode is not (TenantData.TBMODE_D_TENANT or TenantData.TBMODE_D_ROAD1 or TenantData.TBMODE_M_TENANT1 or TenantData.TBMODE_B_PIN2);
    }

    void DrawBuildButton(Graphics g, int x, int y, object kind, int key)
    {
        buildButton[1] = kind;
        systemButton_.Draw(g, x, y, GetTouchCommand_click(key, 0, 1, 1, 0, -1), buildButton);
    }
}
