/*
 * Draws the high score screen from the system save and leaves it on the first select or back key.
 * Init sets up the button, the counter and the single state; after that each Update advances
 * frame_, which times both the sparkles on the trophy and the four figures, and Draw reads it.
 * Drawing happens in a 240 by 240 square put in the middle of the view. Nothing here writes to the
 * save.
 */
namespace form;

/// <summary>The best final score, who reached it, and the trophy for it. Closes on OK and back.</summary>
public partial class RankForm() : MyFormBase(AppData.FORMID_RANK)
{
    /// <summary>From this trophy on the staff applauds.</summary>
    const int GoldTrophy = 3;

    /// <summary>The only state.</summary>
    public const int STATE_TOP = 0;

    /// <summary>
    /// Length of one sparkle cycle in updates. The last sparkle begins at 60 and is over after 68,
    /// so each one ends before the count starts again.
    /// </summary>
    const int APPEARGUEST_ONEEFFECT_TIME = 80;

    /// <summary>Sparkles on the trophy: x, y, and the update of each cycle in which they begin.</summary>
    static readonly int[][] APPEARGUEST_EFFECT_DATA = [[-11, -6, 10], [8, -21, 15], [-10, -11, 50], [9, -5, 60]];

    static readonly int captionColor = Graphics.GetColorOfRGB(143, 122, 81), barColor = Graphics.GetColorOfRGB(135, 230, 255);

    int frame_, state_;

    public override bool Init()
    {
        base.Init();
        Init_rankForm();
        return true;
    }

    void Init_rankForm()
    {
        Init_systemButton();
        frame_ = 0;
        ChangeState(STATE_TOP);
    }

    public void ChangeState(int state)
    {
        state_ = state;
        // The update asks for this same label, so the two have to change together.
        SetSoftLabel("", AppData.softLabels_[AppData.SOFT_MODORU], null, null);
    }

    public override bool Update()
    {
        base.Update();
        Update_rankForm();
        return true;
    }

    void Update_rankForm()
    {
        frame_++;
        // Pops without a result, so nothing here moves result_ from the -1 that Init gave it.
        if (canvas_.CheckKeyRepeat(Canvas.KEY_SELECT) || apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        g.PushOrigin((view_.GetGameWidth() - 240) / 2, (view_.GetGameHeight() - 240) / 2 + 13, false);
        try
        {
            Draw_rankForm(g);
        }
        finally
        {
            // Also runs when the drawing throws, so that the shifted origin is not left behind for
            // whatever is drawn next.
            g.PopOrigin();
        }
        GameView.AddTouch(GameView.ID_DLGCMD, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
    }

    void Draw_rankForm(Graphics g)
    {
        var save = apdat_.sysSave_;
        var trophy = save.ints[AppData.SYSSAVEI_TROPHY];
        apdat_.Draw_window(g, 208, 181, 0, LT("ハイスコア"), 0);
        apdat_.Draw_box(g, 21, 149, 219, 205, 0);
        g.DrawImage(apdat_.resEvent_.img[AppData.RESEVENT_IMG_EVENT_PRESENT], 30, 49);
        // Trophies count from 1 in the save and from 0 in the pictures: 3 shows picture 2. With 0
        // there is no trophy.
        if (trophy > 0)
            DrawTrophy(g, trophy);

        var pose = trophy >= GoldTrophy ? SubForm.WINDOWCHARA_SEB_APPLAUSE : SubForm.WINDOWCHARA_SEB_TATI;
        DrawStaff(g, SubForm.WINDOWCHARAID_SECRETARY, pose, 1, 45);
        DrawStaff(g, SubForm.WINDOWCHARAID_PRESIDENT, pose, 1, 63);
        DrawStaff(g, SubForm.WINDOWCHARAID_ASSOCIATION, pose, 2, 178);
        DrawStaff(g, SubForm.WINDOWCHARAID_ADVERTISER, pose, 2, 196);

        SubForm.DrawString_colorAndFontSizeLimit(g, LT("最高クリアポイント"), 120, 133, captionColor, 12, Graphics.ANCHOR_CENTER, 182);
        g.FillRect(23, 151, 194, 16, barColor);
        SubForm.DrawString_colorAndFontSizeLimit(g, save.strs[AppData.SYSSAVES_HIGHSCORE_NAME], 120, 153, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 182);

        var (score, unit) = (save.lngs[AppData.SYSSAVEL_HIGHSCORE], LT("点"));
        // Half the width of number and unit together, rounded up, which centres the pair on 120.
        // If GetFig gives 5 and the unit is 12 wide, half is 63 / 2 = 31: the number starts at 89
        // and the unit ends at 151.
        var half = (AppData.GetFig(score) * 10 + SubForm.Get_strLen(g, unit, 12) + 1) / 2;
        apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_QUILLON1_NUMBER03_2, score, 120 - half, 179, 2, 0, Graphics.ANCHOR_LEFT);
        SubForm.DrawString_colorAndFontSize(g, unit, 120 + half, 180, captionColor, 12, Graphics.ANCHOR_RIGHT);
    }

    void DrawTrophy(Graphics g, int trophy)
    {
        apdat_.DrawSeb(g, 120, 101, apdat_.resGolfCom_, AppData.RESGOLFCOM_SEB_TROPHY, trophy - 1);
        foreach (var sparkle in APPEARGUEST_EFFECT_DATA)
        {
            // Shows three pictures for three updates each. For the sparkle that begins at 10,
            // frame 95 gives 95 % 80 - 10 = 5, and 5 / 3 is picture 1.
            if (frame_ % APPEARGUEST_ONEEFFECT_TIME - sparkle[2] is var count and >= 0 and <= 8)
                apdat_.DrawSeb(g, 122 + sparkle[0] + sparkle[0] / 5, 101 + sparkle[1] + sparkle[1] / 5, apdat_.resEffect_, AppData.RESEFFECT_SEB_EFFECT_TROPHY, count / 3);
        }
    }

    void DrawStaff(Graphics g, int who, int pose, int direct, int x)
    {
        // The shadow comes first so that the figure stands on top of it.
        Character2.Draw_charaShadow_insert(g, x, 122, false, 0);
        SubForm.Draw_windowChara(g, who, pose, direct, frame_, x, 122);
    }

    public override bool CheckMainWindow() => false;
    public override int GetTouchValue(int type, int index) => 0;
    public override void SetTouchValue(int type, int value) { }
    public override string ToString() => "RankForm:" + state_;
}
