namespace form;

partial class BootForm
{
    /// <summary>Updates for a dot behind the text.</summary>
    const int WAIT = 4;

    /// <summary>Above so many steps the loader counts pictures: that is its second part.</summary>
    const int TableStepsMax = 99;

    static readonly int backColor = Graphics.GetColorOfRGB(53, 33, 30);

    int frame_wait, frame_main;
    int loadNumber_;

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        if (state_ != STATE_LOAD)
            return;
        var (w, h) = (view_.GetGameWidth(), view_.GetGameHeight());
        g.FillRect(0, 0, w, h, backColor);
        var tile = resLoad_.img[AppData.RESLOAD_IMG_LOAD_BACK];
        for (var y = 0; y < h; y += tile.GetHeight())
        {
            for (var x = 0; x < w; x += tile.GetWidth())
                g.DrawImage(tile, x, y);
        }
        var dots = bowWait_ > 0 ? 0 : (frame_wait - 1) / WAIT;
        LoadBox(g, LT(IS_CREATE_IMAGEATLAS ? "初回起動中" : "ｱﾌﾟﾘ起動中") + new string('.', dots), loadCnt_, loadMax_);
    }

    /// <summary>A cart on its way, and below it how far the game is.</summary>
    void LoadBox(Graphics g, string text, int cnt, int num)
    {
        Update_loadNumber();
        var (x, y) = (view_.GetGameWidth() / 2 + 20, view_.GetGameHeight() - 58);
        g.DrawImage(resLoad_.img[AppData.RESLOAD_IMG_LOAD_GROUND], x, y);
        apdat_.DrawSeb(g, x + 23, y - 28, resLoad_, AppData.RESLOAD_SEB_LOAD_CART, frame_main % 8 / 4);

        var gauge = resLoad_.img[AppData.RESLOAD_IMG_LOAD_GAGE];
        apdat_.Draw_extendImg_yoko(g, gauge, x + 6, y + 21, 55, 6, 0, 0, 1, 6, 1, 0, 71, 6, 72, 0, 1, 6);
        var percent = num == 0 ? 0 : Math.Clamp(cnt * 100 / num, 0, 100);
        g.DrawScaledImage(gauge, x + 7, y + 22, percent * 53 / 100, 4, 1, 7, 71, 4);
        if (Get_loadNumberStr() is { Length: > 0 } part)
            SubForm.DrawString_shadow(g, part, x + 66, y + 18, AppData.COLOR_WHITE, Graphics.BLACK, 12, Graphics.ANCHOR_LEFT);

        // Placed by the text alone, so that the dots don't move it.
        var width = SubForm.Get_strLen(g, LT("ｱﾌﾟﾘ起動中"), 12);
        SubForm.DrawString_colorAndFontSize(g, text, x + 44 - width / 2, y + 37, AppData.COLOR_WHITE, 12, Graphics.ANCHOR_LEFT);
        apdat_.DrawSeb(g, x - 136, y + 44, resLoad_, AppData.RESLOAD_SEB_VANTOWARE, 0);
    }

    /// <summary>Puts the origin where a square lies in the middle of the view.</summary>
    public void SmartBeginPaint(Graphics g) => g.SetOrigin((view_.GetGameWidth() - 240) / 2, (view_.GetGameHeight() - 240) / 2);

    void Init_loadNumber() => loadNumber_ = 0;

    void Update_loadNumber()
    {
        if (loadNumber_ == 0 && loadMax_ > TableStepsMax)
            loadNumber_ = 1;
    }

    string Get_loadNumberStr() => MyConfig.CREATE_ATLAS ? $"{loadNumber_ + 1}/2" : "";
}
