namespace form;

// Short animations over the small screens. One list serves them all: whichever screen runs moves it on, and whichever draws
// shows it, from its own corner. A record begins with the kind (a row of EFFECT_DATA) and its age in updates, which is
// negative while the effect waits.
partial class SubForm
{
    /// <summary>Of each effect over the small screens: kind of motion, distance, time of the motion, time until it ends.</summary>
    static readonly int[][] EFFECT_DATA = [[0, 0, 12, 12], [1, 50, 20, 20], [0, 0, 12, 12], [0, 0, 10, 10], [2, 15, 10, 28], [0, 0, 10, 10]];

    static readonly Vector<int[]> effect_ = new();

    /// <summary>How long what was built or moved shines.</summary>
    public static readonly int EFF_CHANGE_TIME = 15;

    public const int EFID_WIN_KIRAN_EFF_SE = 0;
    public const int EFID_FIREWORK_RISE = 1;
    public const int EFID_FIREWORK_EXPLOSION = 2;
    public const int EFID_ICON_MOVE_PARABOLA = 3;
    public const int EFF_GOLF_PARAM_UP_SE = 4;
    public const int EFID_CHANGE_SE = 5;

    // Columns of EFFECT_DATA, and the kind of motion that slows down.
    const int ED_TYPE = 0;
    const int ED_DIS = 1;
    const int ED_TIME = 2;
    const int ED_END = 3;
    const int EFTYPE_VSTOP = 2;

    /// <summary>The effects of this picture are drawn.</summary>
    bool isDrawEffect_;

    public static void AddEffectAnime(int id, int sx, int sy, int wait, int value) => effect_.Add([id, -wait, sx, sy, value]);

    /// <summary>An icon flies from one place to another.</summary>
    /// <param name="h">Height of the hop.</param>
    public static void AddEffectAnime_iconMoveParabola(int id, int wait, int time, int x1, int y1, int x2, int y2, int h, int iconType, int iconIndex) =>
        effect_.Add([id, -wait, time, x1, y1, x2, y2, h, iconType, iconIndex]);

    /// <summary>Something rises and comes to a stop. Its height counts in hundredths of a pixel.</summary>
    /// <param name="ary">What the kind needs; for a raised golf parameter its icon.</param>
    public static void AddEffectVStop(int id, int sx, int sy, int wait, int[] ary)
    {
        var (distance, time) = (EFFECT_DATA[id][ED_DIS] * 100, EFFECT_DATA[id][ED_TIME]);
        effect_.Add([id, -wait, sx, sy * 100, (int)GameUtil.SetVStop(distance, time), (int)GameUtil.SetAStop(distance, time), .. ary]);
    }

    public static void Remove_effect() => effect_.RemoveAllElements();

    public static void Update_effect()
    {
        for (var i = 0; i < effect_.Size(); i++)
        {
            var effect = effect_.Get(i);
            var row = EFFECT_DATA[effect[0]];
            if (row[ED_TYPE] == EFTYPE_VSTOP && effect[1] >= 0 && effect[1] < row[ED_TIME] && effect.Length > 5)
            {
                effect[4] += effect[5];
                effect[3] -= effect[4];
            }
            if (effect[1] == 1)
                PlayEffectSound(effect[0]);
            if (++effect[1] >= (effect[0] == EFID_ICON_MOVE_PARABOLA ? effect[2] : row[ED_END]))
                effect_.Remove(i--);
        }
    }

    static void PlayEffectSound(int id)
    {
        if (id is EFID_WIN_KIRAN_EFF_SE or EFID_CHANGE_SE)
            AppData.GetInstance().PlaySe(AppData.RESSOUND_SND_SE_KIRAN1);
        else if (id == EFF_GOLF_PARAM_UP_SE)
            AppData.GetInstance().PlaySe(AppData.RESSOUND_SND_SE_ITEMGOLD);
    }

    void Draw_effect(Graphics g)
    {
        if (isDrawEffect_)
            return;
        foreach (var effect in effect_)
        {
            if (effect[1] >= 0)
                DrawEffect(g, effect, effect[1]);
        }
        isDrawEffect_ = true;
    }

    static void DrawEffect(Graphics g, int[] effect, int age)
    {
        var hub = AppData.GetInstance();
        switch (effect[0])
        {
            case EFID_WIN_KIRAN_EFF_SE:
                hub.DrawSeb(g, effect[2], effect[3], hub.resEffect_, AppData.RESEFFECT_SEB_DROPITEM, age % 12 / 4);
                break;
            case EFID_FIREWORK_RISE:
                var rise = GameUtil.RateConvert(age, 0, EFFECT_DATA[1][ED_TIME], 0, EFFECT_DATA[1][ED_DIS], true);
                hub.DrawSeb(g, effect[2], effect[3] - rise, hub.resRankUp_, AppData.RESRANKUP_SEB_FIREWORKS_RISING, age / 4 % 2);
                break;
            case EFID_FIREWORK_EXPLOSION:
                hub.DrawSeb(g, effect[2], effect[3], hub.resRankUp_, AppData.RESRANKUP_SEB_FIREWORKS, age / 2 % 8);
                break;
            case EFID_ICON_MOVE_PARABOLA:
                var x = GameUtil.RateConvert(age, 0, effect[2], effect[3], effect[5], true);
                var y = GameUtil.RateConvert(age, 0, effect[2], 0, effect[6] - effect[4], true);
                var lift = (int)GameUtil.GetParabolaValue(effect[7], effect[2], age, true);
                Draw_icon(g, x - 9, effect[4] + y - lift - 9, effect[8], effect[9]);
                break;
            case EFF_GOLF_PARAM_UP_SE:
                DrawParamUp(g, effect);
                break;
            case EFID_CHANGE_SE:
                hub.DrawSeb(g, effect[2], effect[3], hub.resEffect_, AppData.RESEFFECT_SEB_EFFECT_CHANGE, age % 10 / 2);
                break;
        }
    }

    /// <summary>An icon with an arrow at its right, both around the effect's place.</summary>
    static void DrawParamUp(Graphics g, int[] effect)
    {
        var hub = AppData.GetInstance();
        var (x, y, size) = (effect[2], effect[3] / 100 - effect[8] / 2, effect[8]);
        var arrow = AppData.GetSebWidth(hub.resQuillonCom_.seb[AppData.RESQUILLONCOM_SEB_PARAMETER_UP01], 2);
        var half = (size + arrow - 1) / 2;
        Draw_icon(g, x - half + 2, y, effect[6], effect[7]);
        DrawQuillonSeb(g, x + half - arrow + 2, y + 1, AppData.RESQUILLONCOM_SEB_PARAMETER_UP01, 2);
    }
}
