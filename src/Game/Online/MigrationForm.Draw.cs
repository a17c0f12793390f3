namespace system.form;

// A panel that explains how a game moves, with the two rows below.
partial class MigrationForm
{
    const int PanelWidth = 223, PanelHeight = 238;

    static readonly int textColor = Graphics.GetColorOfRGB(30, 30, 30), loadingColor = Graphics.GetColorOfRGB(32, 32, 32);
    static readonly int selectColor = Graphics.GetColorOfRGB(255, 153, 0);
    static readonly int[] panelColors = [Graphics.GetColorOfRGB(205, 205, 205), Graphics.GetColorOfRGB(133, 133, 133), AppData.COLOR_WHITE];
    static readonly int[] titleColors = [Graphics.GetColorOfRGB(255, 235, 190)];

    static readonly string[] labels = ["ゲームデータを送る", "ゲームデータを受け取る"];

    const string HowTo =
        "① 現在プレイしている端末で\n「ゲームデータを送る」を選び、\n表示されるデータコードをメモします。\n\n② 移行先の端末でアプリを起動し\n「ゲームデータを受け取る」を選び、\nパスワードを入力してダウンロードします。\n\n<co=255,64,0>データコードの有効期限は1週間です\n移行元の端末ではプレイ出来なくなります\n<0>から<1>へのデータ移行は出来ません</co>";

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        if (!Active())
            return;
        if (thState_ == THSTATE_RUN)
            DrawLoading(g);
        else if (thState_ == THSTATE_NONE && thExeOrderMode_ == -1)
        {
            g.PushOrigin((view_.GetGameWidth() - PanelWidth) / 2, (view_.GetGameHeight() - PanelHeight) / 2, false);
            DrawPanel(g);
            g.PopOrigin();
        }
    }

    void DrawLoading(Graphics g)
    {
        PushFontSize(g, 10);
        g.SetColor(loadingColor);
        g.DrawString(VantoText.LT("読込中") + new string('.', draw_ / 20 % 4), view_.GetGameWidth() - 48, view_.GetGameHeight() - 8, Graphics.ANCHOR_BOTTOM);
        BackFontSize(g);
    }

    void DrawPanel(Graphics g)
    {
        FillBox(g, 0, 0, PanelWidth, PanelHeight, panelColors);
        FillBox(g, 2, 2, 219, 17, titleColors);
        TextLayout.Draw(g, VantoText.LT("<co=60,100,200>◆ ゲームデータの移行方法 ◆</co>"), 111, 5, textColor, Graphics.ANCHOR_CENTER, false);
        PushFontSize(g, 8);
        TextLayout.Draw(g, VantoText.LT(HowTo,
            Config.APPLI_TYPE == Config.APPLITYPE_IPHONE ? "iOS\t" + VantoText.LT("異なるプラットフォーム") : "Android\tiOS"),
            5, 25, 213, 167, textColor, 4, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        BackFontSize(g);
        DrawRow(g, Send, 202);
        DrawRow(g, Receive, 223);
    }

    void DrawRow(Graphics g, int row, int y)
    {
        if (row == migrationSelect_)
        {
            g.SetColor(selectColor);
            g.FillRect(14, y - 6, 194, 18);
        }
        R.Library.Dazorovu.DataTransfer?.Draw(g, 15, y - 5, row, -1);
        SubForm.DrawString_colorAndFontSizeLimit(g, VantoText.LT(labels[row]), 57, y - 3, textColor, 12, 0, 148);
        GameView.AddTouch(g, GameView.ID_DLGSEL, 0, y - 7, PanelWidth, 20, KEY_VALUE_MIGRATION_SELECT | row);
        if (row == migrationSelect_)
            apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_R].Draw(g, 12, y + 3, frame_ / 10, -1);
    }

    /// <summary>Outlines from the outside to the inside, and the last colour within.</summary>
    public static void FillBox(Graphics g, int x, int y, int w, int h, int[] colors)
    {
        for (var i = 0; i < colors.Length - 1; i++)
            BillingForm.DrawRect(g, x + i, y + i, w - 2 * i - 1, h - 2 * i - 1, colors[i]);
        var inset = colors.Length - 1;
        BillingForm.FillRect(g, x + inset, y + inset, w - 2 * inset, h - 2 * inset, colors[^1]);
    }

    public static void FillArcRect(Graphics g, int x, int y, int w, int h, int r) => g.FillRoundRect(x, y, w, h, r);
}
