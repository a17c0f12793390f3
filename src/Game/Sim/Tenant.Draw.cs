/*
 * Draws captions, the level-up mark and the first waiting balloon above a facility. Draw_fukidashi
 * finds the place on screen, and DrawBalloon picks the picture from the kind of balloon and its
 * ticks. Balloons of parameters go through balloon_eff_ with a renderer prepared for each kind and
 * step, which calls DrawParameter when the balloon is drawn. Nothing here advances time: the ticks
 * are counted in Update_fukidashi.
 */
namespace game;

// What floats above a facility when all of the map is drawn.
partial class Tenant
{

    // Columns of the table below.
    const int TENANTFUKIDASHI_INDEX_TIME = 0;
    const int TENANTFUKIDASHI_INDEX_BACK_SEBF = 1;
    const int TENANTFUKIDASHI_INDEX_BACK_AY = 2;
    const int TENANTFUKIDASHI_INDEX_UP_SEBF = 3;
    /// <summary>
    /// Only compared with -1; any other value shows icon, name and arrow. That is why the first
    /// step can have -1 as its arrow frame.
    /// </summary>
    const int TENANTFUKIDASHI_INDEX_DRAWINFO = 4;
    const int TENANTFUKIDASHI_INDEX_SHINEPATTERN = 5;

    /// <summary>How the balloon of a parameter opens: ticks, frame and height of its plate, frame of the arrow, contents, sparkles; -1 for none.</summary>
    static readonly int[][] TENANTFUKIDASHI_EFFDATA =
        [[2, 0, 0, -1, -1, -1], [2, 1, 0, 0, 0, -1], [2, 1, -1, 1, 0, -1], [2, 1, -2, 2, 0, 0], [2, 1, -2, 2, 0, 1], [8, 1, -2, 2, 0, -1]];

    /// <summary>x, y and frame of each sparkle.</summary>
    static readonly int[][][] TENANTFUKIDASHI_SHINEPATTERN = [[[-36, -29, 1], [26, -31, 0]], [[-35, -29, 0], [-36, -29, 1], [25, -31, 1]]];

    // The glow around a facility. Nobody shows it.
    static readonly int[] TENANTAURA_ANIME = [4, 8, 12, 16, 20, 24, 28, 32, 36], TENANTAURA_SEBF = [0, 0, 0, 0, 0, 1, 2, 3, 0];

    const int IconOfParameters = 7;

    /// <summary>
    /// Shared by all facilities and overwritten at each drawing, so the values are copied out at
    /// once.
    /// </summary>
    static readonly int[] draw_cpos = new int[2];

    /// <summary>By kind of balloon and step. They are drawn after the map's picture is done, so each keeps what it shows.</summary>
    static readonly BalloonRender[][] parameterBalloons =
        [.. Enumerable.Range(0, TF_TYPE_DOWN_CHARM + 1).Select(type => TENANTFUKIDASHI_EFFDATA.Select(step => MakeParameterBalloon(type, step)).ToArray())];

    static Balloon effectBalloon_;

    /// <summary>For what changes in a facility.</summary>
    public static Balloon balloon_eff_ => effectBalloon_ ??= new Balloon("", AppData.COLOR_FUKIDASHI1) { FontSize = 10, Seb = null };

    /// <summary>For captions. Holes speak through the same.</summary>
    public static Balloon balloon_ => Course.balloon_;

    public static void Draw_fukidasi_cpos(Graphics g, int dx, int dy, string str, bool colorRed) => Course.Draw_fukidasi_cpos(g, dx, dy, str, colorRed);

    public void Draw_dynamicRender_afterZSort(Graphics g) => Draw_fukidashi(g);

    public void Draw_fukidashi(Graphics g)
    {
        Camera.ConvertScreenToCamera(GetCenterSpos(), draw_cpos);
        var (x, y) = (draw_cpos[0], draw_cpos[1]);
        // The captions and the level-up mark exclude each other, while a balloon may come on top
        // of either. The mark swaps its two frames every 10 ticks: 0 to 9 give 0, 10 to 19 give 1.
        if (!Is_lvUpOk())
            DrawCaption(g, x, y);
        else if (state_ == STATE_NORMAL)
            apdat_.DrawSeb(g, x, y - 31, apdat_.resQuillonCom_, AppData.RESQUILLONCOM_SEB_LVUP_TENANT, udat_.frame_ % 20 / 10);
        if (!tenantFukidashi.IsEmpty())
            DrawBalloon(g, x, y, tenantFukidashi.FirstElement());
    }

    void DrawCaption(Graphics g, int x, int y)
    {
        // Only one caption shows: a missing path hides an overlap, and an overlap hides the
        // competition number.
        if (BitUtil.Check(flag_, FLG_NOT_GOTHROUGH))
            Draw_fukidasi_cpos(g, x, y - 46, Language.LT("通路がない…"), true);
        else if (Check_gameFlag(GAMEFLAG_OVERLAP))
            Draw_fukidasi_cpos(g, x, y - 54, Language.LT("コース重複中"), true);
        else if (paramI_[PARAMI_COMPE_COURSENO] > 0)
            Draw_fukidasi_cpos(g, x, y - 54, Language.LT("コンペコース<0>", paramI_[PARAMI_COMPE_COURSENO]), false);
    }

    void DrawBalloon(Graphics g, int x, int y, int[] balloon)
    {
        var (type, time) = (balloon[0], balloon[1]);
        switch (type)
        {
            case TF_TYPE_OPEN:
                apdat_.DrawSeb(g, x, y - 37, apdat_.resCom_, AppData.RESCOM_SEB_EFF_OPEN00, GetPicture(EFF_TENANT_OPEN_TIME, time));
                break;
            case TF_TYPE_EQUIP_STOCK:
                // Bobs by two pixels, six ticks low and six ticks high.
                Draw_fukidasi_cpos(g, x, y - (time % 12 < 6 ? 49 : 51), Language.LT("商品入荷"), false);
                break;
            default:
                Draw_tenantFukidashiEffect(g, x, y - 24, type, time);
                break;
        }
    }

    static int GetPicture(int[] ends, int time)
    {
        var picture = 0;
        // Each entry is the tick at which its picture is already over: with ends 4, 8, 12, 16, 44,
        // tick 3 gives 0 and tick 4 gives 1. Stopping one short of the length keeps the last
        // picture for any later tick.
        while (picture < ends.Length - 1 && time >= ends[picture])
            picture++;
        return picture;
    }

    /// <summary>A parameter has gone up or down.</summary>
    /// <param name="fukidashiId">One of the TF_TYPE_ of parameters.</param>
    public void Draw_tenantFukidashiEffect(Graphics g, int ox, int oy, int fukidashiId, int updateCnt)
    {
        // Keeps out the kinds that have no arrow or icon; the stock balloon would also lie beyond
        // the end of parameterBalloons.
        if (fukidashiId is < TF_TYPE_UP_PRICE or > TF_TYPE_DOWN_CHARM)
            return;
        var step = 0;
        // This table holds durations, not end ticks, so each finished step is subtracted. Tick 9
        // becomes 7, 5, 3, 1 and stops at step 4. From tick 10 on the last step stays, whatever
        // its own ticks say, until the balloon is removed.
        for (; step < TENANTFUKIDASHI_EFFDATA.Length - 1; step++)
        {
            var ticks = TENANTFUKIDASHI_EFFDATA[step][TENANTFUKIDASHI_INDEX_TIME];
            if (updateCnt < ticks)
                break;
            updateCnt -= ticks;
        }
        // One object serves all facilities, so text, colour and contents are set anew before each
        // drawing.
        var balloon = balloon_eff_;
        balloon.Text = "";
        balloon.TextColor = AppData.COLOR_FUKIDASHI1;
        balloon.SetSpace(0, 0, 0, 0, parameterBalloons[fukidashiId][step]);
        balloon.Draw(g, ox, oy);
    }

    /// <summary>
    /// Binds kind and step now; the place arrives only when the balloon is drawn.
    /// </summary>
    static BalloonRender MakeParameterBalloon(int type, int[] step) => (g, _, left, _) => DrawParameter(g, (int)left.left, (int)left.top, type, step);

    static void DrawParameter(Graphics g, int x, int y, int type, int[] step)
    {
        var (hub, pack, isUp) = (apdat_, apdat_.resQuillonCom_, type < TF_TYPE_DOWN_PRICE);
        // Rises and falls share icons and names: TF_TYPE_UP_CHARM gives 3 - 1 = 2 and
        // TF_TYPE_DOWN_CHARM 6 - 4 = 2.
        var icon = type - (isUp ? TF_TYPE_UP_PRICE : TF_TYPE_DOWN_PRICE);
        // Moves plate, icon, name, arrow and sparkles together; -2 lifts them by two pixels.
        y += step[TENANTFUKIDASHI_INDEX_BACK_AY];
        hub.DrawSeb(g, x, y + 10, pack, isUp ? AppData.RESQUILLONCOM_SEB_PARAMETERBACK_UP : AppData.RESQUILLONCOM_SEB_PARAMETERBACK_DOWN,
            step[TENANTFUKIDASHI_INDEX_BACK_SEBF]);
        if (step[TENANTFUKIDASHI_INDEX_DRAWINFO] == -1)
            return;
        SubForm.Draw_icon(g, x - 26, y - 10, IconOfParameters, icon);
        SubForm.DrawString_colorAndFontSizeLimit(g, Language.LT(TENANTPARAM_NAME[icon]), x + (MyFormBase.En() ? 1 : 0), y - 7, AppData.COLOR_BLACK, 10, Graphics.ANCHOR_CENTER, 21);
        hub.DrawSeb(g, x + 10, y - 10, pack, isUp ? AppData.RESQUILLONCOM_SEB_PARAMETER_UP01 : AppData.RESQUILLONCOM_SEB_PARAMETER_DOWN01,
            step[TENANTFUKIDASHI_INDEX_UP_SEBF]);
        // Sparkles belong to rises only, though falls run through the same steps.
        if (!isUp || step[TENANTFUKIDASHI_INDEX_SHINEPATTERN] == -1)
            return;
        foreach (var sparkle in TENANTFUKIDASHI_SHINEPATTERN[step[TENANTFUKIDASHI_INDEX_SHINEPATTERN]])
            hub.DrawSeb(g, x + sparkle[0], y + 12 + sparkle[1], pack, AppData.RESQUILLONCOM_SEB_EFFECT_SPARKLE01, sparkle[2]);
    }

    public void Set_tenantAuraInfo(out int sebF, out int balloonAy)
    {
        // Loops every 36 ticks. The height goes from 0 up to -4 at picture 4 and back to 0 at
        // picture 8. For example, stateCnt_ 50 leaves 14, which is picture 3: frame 0, height 1 -
        // 4 = -3.
        var picture = GetPicture(TENANTAURA_ANIME, stateCnt_ % TENANTAURA_ANIME[^1]);
        (sebF, balloonAy) = (TENANTAURA_SEBF[picture], Math.Abs(4 - picture) - 4);
    }
}
