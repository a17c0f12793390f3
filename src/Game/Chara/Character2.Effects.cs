namespace game;

// What rises over a guest's head: money, balloons, signs. A record begins with its kind and its age in ticks, which is negative
// while it waits. Some kinds act when they begin: the money is booked when it shows.
partial class Character2
{
    public const int EFF_GETMONEY = 0;
    public const int EFF_CHARAFUKIDASHI = 1;
    public const int EFF_CHARA_EFTUSE = 2;
    public const int EFF_GOLFRESULT = 3;
    public const int EFF_LVUP = 4;
    public const int EFF_GOLF_RESEARCHP_GET = 5;
    public const int EFF_GOLF_RECORD = 6;
    public const int EFF_GOLF_NICESHOT = 7;
    public const int EFF_GOLF_ICON_VSTOP = 8;
    public const int EFF_GOLF_PARAM_UP = 9;
    public const int EFF_GOLF_EXCLAMATION = 10;
    public const int EFF_MAX = 11;

    // Columns of EFFECT_DATA. Pixels that an effect rises, ticks for which it does, and its whole time.
    public const int ED_TYPE = 0;
    public const int ED_DIS = 1;
    public const int ED_TIME = 2;
    public const int ED_END = 3;

    const int EFTYPE_NO = 0;

    /// <summary>Rises and comes to a stop.</summary>
    const int EFTYPE_VSTOP = 1;
    const int EFTYPE_ANIME = 2;

    const int MoneyRise = 10, MoneyRiseTime = 6;
    const int PointRise = 12, PointRiseTime = 6;

    /// <summary>By kind. An end of 0 is told by the record itself.</summary>
    public static readonly int[][] EFFECT_DATA =
    [
        [EFTYPE_NO, 0, 0, 20],
        [EFTYPE_NO, 0, 0, 0],
        [EFTYPE_NO, 0, 0, 40],
        [EFTYPE_NO, 0, 0, 35],
        [EFTYPE_NO, 0, 0, 48],
        [EFTYPE_NO, 0, 0, 28],
        [EFTYPE_NO, 0, 0, 0],
        [EFTYPE_NO, 0, 0, 22],
        [EFTYPE_VSTOP, 15, 10, 28],
        [EFTYPE_VSTOP, 15, 10, 28],
        [EFTYPE_ANIME, 0, 20, 20],
    ];

    /// <summary>By kind: start speed and its change, in hundredths of a pixel.</summary>
    static readonly int[] effectV0 = new int[EFF_MAX], effectA = new int[EFF_MAX];

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting()
    {
        for (var kind = 0; kind < EFF_MAX; kind++)
        {
            var row = EFFECT_DATA[kind];
            if (row[ED_TYPE] != EFTYPE_VSTOP)
                continue;
            effectV0[kind] = (int)GameUtil.SetVStop(row[ED_DIS] * 100, row[ED_TIME]);
            effectA[kind] = (int)GameUtil.SetAStop(row[ED_DIS] * 100, row[ED_TIME]);
        }
    }

    // Balloons come before everything else, so that signs are drawn over them.

    /// <param name="recordId">See the RECORD_ID_ constants of the player's state.</param>
    public void Add_effectMoneyUp(int ax, int ay, int value, int wait, int recordId) => effect_.AddRecord(
    [
        EFF_GETMONEY, -wait, ax, ay, value,
        (int)GameUtil.SetVStop(-MoneyRise * 1000, MoneyRiseTime), (int)GameUtil.SetAStop(-MoneyRise * 1000, MoneyRiseTime), recordId,
    ]);

    public void AddEffectCharaFukidashi(int wait, int fukidashiTime, int charaFukidashiId, int charaFukidashiIndex) =>
        effect_.InsertRecord(0, [EFF_CHARAFUKIDASHI, -wait, fukidashiTime, charaFukidashiId, charaFukidashiIndex]);

    public void AddEffectCharaEfTenantUse(int wait, int efTenantUseType, int efTenantUseValue) =>
        effect_.InsertRecord(0, [EFF_CHARA_EFTUSE, -wait, efTenantUseType, efTenantUseValue]);

    public void AddEffectGolfResult(int wait, int shotNum, int perValue) => effect_.InsertRecord(0, [EFF_GOLFRESULT, -wait, shotNum, perValue]);

    public void Add_effectLvUp(int wait)
    {
        if (!IsEffectQueued(EFF_LVUP))
            effect_.AddRecord([EFF_LVUP, -wait]);
    }

    /// <param name="researchPointId">See the RESEARCHP_ constants of the player's state.</param>
    public void Add_effect_getResearchPoint(int researchPointId, int wait) => effect_.AddRecord(
    [
        EFF_GOLF_RESEARCHP_GET, -wait, researchPointId,
        (int)GameUtil.SetVStop(PointRise * 1000, PointRiseTime), (int)GameUtil.SetAStop(PointRise * 1000, PointRiseTime),
    ]);

    public void Add_effectGetRecord(int wait) => effect_.AddRecord([EFF_GOLF_RECORD, -wait, 0, 0, 0]);

    public void Add_effectAnime(int effectId, int wait, int sx, int sy, int value1, int value2, int value3) =>
        effect_.AddRecord([effectId, -wait, sx, sy, value1, value2, value3]);

    public void Add_effectAnime(int effId, int wait, int value) => effect_.AddRecord([effId, -wait, value]);
    public void AddEffectSatSmoke(int effId, int wait, int sx, int sy) => effect_.AddRecord([effId, -wait, sx, sy]);

    /// <param name="ary">Kind, number and size of the icon.</param>
    public void AddEffectVStop(int id, int sx, int sy, int wait, ReadOnlySpan<int> ary) =>
        effect_.AddRecord([id, -wait, sx, sy * 100, effectV0[id], effectA[id]], ary);

    public void RemoveAllEffect() => effect_.RemoveAllElements();

    public void RemoveEffect(int effId)
    {
        for (var i = effect_.Size() - 1; i >= 0; i--)
        {
            if (effect_.Get(i)[0] == effId)
                effect_.RemoveElementAt(i);
        }
    }

    bool IsEffectQueued(int kind)
    {
        foreach (var effect in effect_)
        {
            if (effect[0] == kind)
                return true;
        }
        return false;
    }

    /// <summary>A tick of all of them.</summary>
    public void Update_effect()
    {
        for (var i = 0; i < effect_.Size(); i++)
        {
            var effect = effect_.Get(i);
            if (!UpdateEffect(effect))
                continue;
            var kind = effect[0];
            effect_.RemoveRecord(effect);
            i--;
            if (kind == EFF_GOLF_RECORD)
            {
                // The balloon goes to the front; it begins in the next tick.
                var comment = Course.Get_guestFukidashiId_fromCourseResult(recordEffAry_[RECORDEFF_RECORD_ID]);
                if (Regist_charaFukidashi(comment, 10))
                    i++;
            }
        }
    }

    /// <summary>
    /// Books what has not risen yet. No save holds effects, and a guest takes his along when he is gone: the player would
    /// never see that money.
    /// </summary>
    public void BookEffects()
    {
        foreach (var effect in effect_)
        {
            if (!IsUnbooked(effect))
                continue;
            effect[1] = 0;
            UpdateEffect(effect);
        }
    }

    static bool IsUnbooked(int[] effect) => effect[0] is EFF_GETMONEY or EFF_GOLF_RESEARCHP_GET or EFF_GOLF_PARAM_UP && effect[1] < 1;

    public bool HasUnbookedEffects()
    {
        foreach (var effect in effect_)
        {
            if (IsUnbooked(effect))
                return true;
        }
        return false;
    }

    /// <returns>It is over.</returns>
    bool UpdateEffect(int[] effect)
    {
        var (row, age) = (EFFECT_DATA[effect[0]], ++effect[1]);
        if (row[ED_TYPE] == EFTYPE_VSTOP && age >= 0 && age < row[ED_TIME])
        {
            effect[4] += effect[5];
            effect[3] -= effect[4];
        }
        switch (effect[0])
        {
            case EFF_GETMONEY when age == 1:
                apdat_.Add_money(effect[4], effect[7]);
                break;
            case EFF_CHARAFUKIDASHI:
                return age >= effect[2];
            case EFF_GOLF_RESEARCHP_GET when age == 1:
                udat_.Add_researchPoint(effect[2], 1);
                break;
            case EFF_GOLF_RECORD:
                return Update_recordEff();
            case EFF_GOLF_PARAM_UP when age == 1 && effect[6] == SubForm.ICON_CHARA_GOLF_PARAM:
                Get_characterData().Add_golfParam(effect[7], 1);
                break;
        }
        return age >= row[ED_END];
    }
}
