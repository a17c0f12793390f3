/*
 * Keeps a list of short-lived effects, each a plain int array whose layout depends on its id. The
 * Add methods append a record with a negative counter as its wait; Update_effect counts it up,
 * moves it, credits research points and removes it at its end, and DrawEffect only reads it.
 * SetEffectData has to run before AddEffectVStop, which copies the speeds into the record. As
 * saves hold no effects, packing a game calls BookEffects first to credit what is still
 * outstanding.
 */
namespace main;

// Short pictures over the map: money that rises, smoke, icons that drop. Positions are map pixels; waits and times count
// updates of the main screen.
partial class AppData
{
    public const int EFF_GETMONEY = 0;
    public const int EFF_SATSMOKE_DEST = 1;
    public const int EFF_DROPITEM = 2;
    public const int EFF_GET_ICON = 3;
    public const int EFF_EFFECT_SPLASH = 4;
    public const int EFF_MAX = 5;

    public const int EFTYPE_NO = 0;

    /// <summary>A motion that slows down to a stop.</summary>
    public const int EFTYPE_VSTOP = 1;
    public const int EFTYPE_ANIME = 2;

    public const int ED_TYPE = 0;
    public const int ED_DIS = 1;
    public const int ED_TIME = 2;
    public const int ED_END = 3;

    /// <summary>Of each effect: kind of motion, distance, time of the motion, time until it ends.</summary>
    public static readonly int[][] EFFECT_DATA = [[0, 0, 0, 0], [0, 0, 0, 0], [0, 0, 0, 0], [1, -15, 10, 28], [2, 0, 6, 6]];

    /// <summary>Heights between which the money rises, and how long it rises and stays.</summary>
    public static readonly int[] EFF_GETMONEY_DIS_Y = [-16, -26], EFF_GETMONEY_TIME = [6, 20];

    // When each picture ends; the last ends the effect.
    public static readonly int[] EFF_SATSMOKEDEST_TIME = [2, 4, 6, 8, 10];
    public static readonly int[] EFF_DROPITEM_TIME = [4, 8, 12];

    // What an effect holds. It waits while its counter is below 0.
    const int EFF_ID = 0;
    const int EFF_CNT = 1;
    const int EFF_X = 2;

    /// <summary>In hundredths for <see cref="EFTYPE_VSTOP"/>.</summary>
    const int EFF_Y = 3;

    /// <summary>Amount, picture; the speed of what moves.</summary>
    const int EFF_VALUE = 4;
    const int EFF_A = 5;
    const int EFF_ICONTYPE = 6;
    const int EFF_ICONID = 7;

    /// <summary>
    /// By effect id. Entries of effects that don't slow down stay 0.
    /// </summary>
    static readonly int[] effectV0_ = new int[EFF_MAX], effectA_ = new int[EFF_MAX];
    /// <summary>
    /// Scratch room for one converted position. DrawEffect overwrites it for each effect, so the
    /// values are copied out at once.
    /// </summary>
    readonly int[] ef_cpos = new int[2];

    public Vector<int[]> effect_ = new();

    /// <summary>Start speed and change of speed of all that slows down, in hundredths.</summary>
    public void SetEffectData()
    {
        for (var id = 0; id < EFF_MAX; id++)
        {
            var data = EFFECT_DATA[id];
            if (data[ED_TYPE] != EFTYPE_VSTOP)
                continue;
            // In hundredths so that whole numbers can hold the small speeds: the icon's -15 pixels
            // become -1500 over 10 updates.
            effectV0_[id] = (int)GameUtil.SetVStop(data[ED_DIS] * 100, data[ED_TIME]);
            effectA_[id] = (int)GameUtil.SetAStop(data[ED_DIS] * 100, data[ED_TIME]);
        }
    }

    public int GetEffectV0(int effectId) => effectV0_[effectId];
    public int GetEffectA(int effectId) => effectA_[effectId];

    public void AddEffectMoneyUp(int sx, int sy, int value, int wait)
    {
        // In thousandths of a pixel: from -16 to -26 makes -10000, spread over 6 updates.
        // DrawEffectMoney divides by 1000 again.
        var distance = (EFF_GETMONEY_DIS_Y[1] - EFF_GETMONEY_DIS_Y[0]) * 1000;
        // Start speed and its change land at indexes 5 and 6. Index 6 is the icon's kind in other
        // records, so the id has to be tested before that field is read.
        effect_.AddRecord([EFF_GETMONEY, -wait, sx, sy, value,
            (int)GameUtil.SetVStop(distance, EFF_GETMONEY_TIME[0]), (int)GameUtil.SetAStop(distance, EFF_GETMONEY_TIME[0])]);
    }

    /// <summary>
    /// Takes the wait first, whereas AddEffectMoneyUp takes it last; all are ints, so the compiler
    /// won't notice a mix-up.
    /// </summary>
    public void AddEffectSatSmokeDestruct(int wait, int sx, int sy) => effect_.AddRecord([EFF_SATSMOKE_DEST, -wait, sx, sy]);
    public void Add_effectDropItem(int wait, int sx, int sy) => effect_.AddRecord([EFF_DROPITEM, -wait, sx, sy]);

    /// <param name="ary">Kind and number of the icon that moves.</param>
    public void AddEffectVStop(int id, int sx, int sy, int wait, ReadOnlySpan<int> ary) =>
        effect_.AddRecord([id, -wait, sx, sy * 100, effectV0_[id], effectA_[id]], ary);

    /// <param name="value">1: the second picture.</param>
    public void Add_effectAnime(int effId, int wait, int sx, int sy, int value) => effect_.AddRecord([effId, -wait, sx, sy, value]);

    public void Update_effect()
    {
        // What follows an ended effect rests for one update.
        for (var i = 0; i < effect_.Size(); i++)
        {
            var effect = effect_.Get(i);
            // With a wait of 3 the counter runs -3, -2, -1, 0, and the effect shows from the third
            // update on.
            var (id, cnt) = (effect[EFF_ID], ++effect[EFF_CNT]);
            // The length check keeps records without speed fields from being read beyond their
            // end.
            if (EFFECT_DATA[id][ED_TYPE] == EFTYPE_VSTOP && cnt >= 0 && cnt < EFFECT_DATA[id][ED_TIME] && effect.Length > EFF_A)
            {
                // The speed changes before it is applied, so the first step already uses the start
                // speed plus one change.
                effect[EFF_VALUE] += effect[EFF_A];
                effect[EFF_Y] -= effect[EFF_VALUE];
            }
            // The counter passes 1 only once, so each icon pays its point once.
            if (id == EFF_GET_ICON && cnt == 1 && effect[EFF_ICONTYPE] == SubForm.ICON_RESEARCHP)
                udat_.Add_researchPoint(effect[EFF_ICONID], 1);
            if (cnt >= GetEffectEnd(id))
                effect_.RemoveRecord(effect);
        }
    }

    /// <summary>Counts money and points that have not risen yet: no save holds effects.</summary>
    void BookEffects()
    {
        foreach (var guest in guestList_)
            guest.BookEffects();
        foreach (var effect in effect_)
        {
            if (!IsUnbooked(effect))
                continue;
            // Marks the point as paid: the next update counts to 2 and skips the payment. Packing
            // a second time adds nothing either. An icon that still waited appears at once.
            effect[EFF_CNT] = 1;
            udat_.Add_researchPoint(effect[EFF_ICONID], 1);
        }
    }

    /// <summary>
    /// The id comes first, since shorter records have no icon fields. Below 1 means that
    /// Update_effect hasn't paid yet.
    /// </summary>
    static bool IsUnbooked(int[] effect) =>
        effect[EFF_ID] == EFF_GET_ICON && effect[EFF_CNT] < 1 && effect[EFF_ICONTYPE] == SubForm.ICON_RESEARCHP;

    /// <summary>
    /// Asks the same question as BookEffects, guests included, but changes nothing.
    /// </summary>
    bool HasUnbookedEffects()
    {
        foreach (var guest in guestList_)
        {
            if (guest.HasUnbookedEffects())
                return true;
        }
        foreach (var effect in effect_)
        {
            if (IsUnbooked(effect))
                return true;
        }
        return false;
    }

    /// <summary>
    /// The first three have 0 as their end in EFFECT_DATA and would vanish as soon as their wait is
    /// over, so their own time tables decide.
    /// </summary>
    static int GetEffectEnd(int id) => id switch
    {
        EFF_GETMONEY => EFF_GETMONEY_TIME[1],
        EFF_SATSMOKE_DEST => EFF_SATSMOKEDEST_TIME[^1],
        EFF_DROPITEM => EFF_DROPITEM_TIME[^1],
        _ => EFFECT_DATA[id][ED_END],
    };

    /// <summary>
    /// Points not yet credited go with their icons.
    /// </summary>
    public void RemoveeEffect() => effect_.RemoveAllElements();

    public void DrawEffect(Graphics g)
    {
        for (var i = 0; i < effect_.Size(); i++)
        {
            var effect = effect_.Get(i);
            var (id, cnt) = (effect[EFF_ID], effect[EFF_CNT]);
            if (cnt < 0)
                continue;
            // Only the icon's height is kept in hundredths; the other records hold whole pixels.
            Camera.ConvertScreenToCamera(effect[EFF_X], id == EFF_GET_ICON ? effect[EFF_Y] / 100 : effect[EFF_Y], ef_cpos);
            var (x, y) = (ef_cpos[0], ef_cpos[1]);
            switch (id)
            {
                case EFF_GETMONEY:
                    DrawEffectMoney(g, x, y, effect);
                    break;
                // When the picture lies outside the view the guard fails, no other case matches
                // and nothing is drawn.
                case EFF_SATSMOKE_DEST when IsInGameView(x - 25, y - 18, 50, 36):
                    DrawSeb(g, x, y, resEffect_, RESEFFECT_SEB_SATSMOKE00, GetEffectFrame(cnt, EFF_SATSMOKEDEST_TIME));
                    break;
                case EFF_DROPITEM when IsInGameView(x - 11, y - 28, 22, 28):
                    DrawSeb(g, x, y, resEffect_, RESEFFECT_SEB_DROPITEM, GetEffectFrame(cnt, EFF_DROPITEM_TIME));
                    break;
                case EFF_GET_ICON:
                    SubForm.Draw_icon(g, x - 8, y - 8, effect[EFF_ICONTYPE], effect[EFF_ICONID]);
                    break;
                case EFF_EFFECT_SPLASH when IsInGameView(x - 10, y - 10, 20, 20):
                    // The end of 6 is halved: counters 0 to 2 show picture 0, and 3 to 5 show
                    // picture 1.
                    DrawSeb(g, x, y, resEffect_, effect[EFF_VALUE] == 1 ? RESEFFECT_SEB_EFFECT_SPLASH02 : RESEFFECT_SEB_EFFECT_SPLASH,
                        Math.Min(cnt / (EFFECT_DATA[id][ED_END] / 2), 1));
                    break;
            }
        }
    }

    void DrawEffectMoney(Graphics g, int x, int y, int[] effect)
    {
        var (value, cnt) = (effect[EFF_VALUE], effect[EFF_CNT]);
        // Adds up the steps so far without changing the record: after n updates n * speed + n * (n
        // + 1) / 2 * change. From counter 6 on the money rests at -26 until it is removed at 20.
        y += cnt < EFF_GETMONEY_TIME[0]
            ? EFF_GETMONEY_DIS_Y[0] + (cnt * effect[5] + cnt * (cnt + 1) * effect[6] / 2) / 1000
            : EFF_GETMONEY_DIS_Y[1];
        // Centres by the width of the number: a GetFig of 3 gives (24 + 9) / 2 = 16, so drawing
        // starts at x + 12.
        Draw_money(g, x - (8 * GetFig(value) + 9) / 2 + 28, y - 10, value, RESCOMNUMBER_SEB_NUMBER02, 1, 0);
    }

    public static bool IsInGameView(int x, int y, int w, int h) =>
        GameUtil.ChRectHitRect(x, y, w, h, GameForm.VIEW_X, GameForm.VIEW_Y, GameForm.GAME_VIEW_W, GameForm.GAME_VIEW_H, false);

    static int GetEffectFrame(int cnt, int[] ends)
    {
        // With ends 2, 4, 6, 8, 10 a counter of 5 has passed two of them and gives picture 2.
        // Later counters stay at the last picture.
        var frame = 0;
        while (frame < ends.Length - 1 && cnt >= ends[frame])
            frame++;
        return frame;
    }
}
