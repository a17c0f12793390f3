namespace data;

partial class TutorialData
{
    const int FontMax = 12, FontMin = 7;

    /// <summary>So much of the bar's top a window may cover: all letters are still seen.</summary>
    const int AboveText = 8;

    /// <summary>What a picture in the text takes.</summary>
    const int PictureWidth = 18;

    static readonly int TextColor = Graphics.GetColorOfRGB(81, 40, 18), UnderWayColor = Graphics.GetColorOfRGB(178, 160, 142);

    /// <summary>The text as it is measured: without tags.</summary>
    string plainText_;
    int pictures_;

    public static void Draw_tutorialAll(Graphics g)
    {
        var windowBottom = apdat_.TakeWindowBottom();
        if (AreHidden)
            return;
        Update_tutorial_posInfo();
        // Half a line that looks out from behind a window says nothing.
        if (FindActive() is { } hint && windowBottom <= g.GetOriginY() + hint.paramI_[PARAMI_PY] + AboveText)
            hint.Draw_tutorial(g);
    }

    public void Draw_tutorial(Graphics g)
    {
        var count = paramI_[PARAMI_STATECNT];
        if (count < 0 || FormManager.GetInstance().IsPause())
            return;
        var (x, y) = (paramI_[PARAMI_PX], paramI_[PARAMI_PY]);
        var width = GameView.GetInstance().GetGameWidth() - 2 * GameView.GetInstance().GetSideSoftWidth();
        var pack = apdat_.resQuillonCom_;
        apdat_.Draw_extendImg_yoko(g, pack.img[AppData.RESQUILLONCOM_IMG_POPUPBER02], x, y, width, TUTORIAL_POPUP_HEIGHT,
            0, 0, 5, 24, 5, 0, 50, 24, 55, 0, 5, 24);
        g.DrawImage(pack.img[AppData.RESQUILLONCOM_IMG_ICON_TUTORIAL], x + 3, y + 4);
        DrawText(g, x, y, width);
        if (paramI_[PARAMI_STATE] == STATE_DISAPPEAR && count <= 8)
            apdat_.resEffect_.DrawSeb(g, x + 12, y + 10, AppData.RESEFFECT_SEB_DROPITEM, count / 3);
    }

    /// <summary>What it asks for is being built. Nobody needs to do more.</summary>
    bool IsUnderWay()
    {
        foreach (var tenant in udat_.tenantList_)
        {
            if (tenant.state_ == Tenant.STATE_BUILD && WaitsFor(tenant.tenantDataId_))
                return true;
        }
        return false;
    }

    bool WaitsFor(int tenantDataId)
    {
        foreach (var term in termsScript_finish_)
        {
            if (term[1] == EventData.TERM_TENANT_EXIST && term[2] == tenantDataId)
                return true;
        }
        return false;
    }

    void DrawText(Graphics g, int x, int y, int width)
    {
        if (plainText_ == null)
            (plainText_, pictures_) = (AppData.Get_removeTagStr(explain_), AppData.Get_picTagNum(explain_));
        var size = SubForm.Get_strFitLen_fontSize(g, plainText_, FontMax, width - PictureWidth * pictures_ - 46, FontMin);
        size = Math.Max(size, FontMin);
        y += (10 - size) / 2;
        g.ClipRect(x + 20, y + 5, width, size + 14, true);
        // From its middle in every language: hung from its top, a text would stand on the bar's edge.
        SubForm.DrawString2_colorAndFontSize(g, explain_, x + 22, y + 13, IsUnderWay() ? UnderWayColor : TextColor, size, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE);
        g.PopClip();
    }
}
