namespace data;

// Levels of single guests. Nothing in the game gives them experience, so they stay at the first.
partial class CharacterData
{
    const int LvMax = 99;

    /// <summary>Ticks in which stocked experience is paid out.</summary>
    public const int STOCKEXP_CNTANIME = 20;

    const int RECORDEFF_VALUE_MIN = 200;

    /// <summary>Screens show no level.</summary>
    public int Get_lv() => 0;
    public bool Is_lvMax() => false;
    public void SetLv(int lv) { }
    public void UpdateBattleParam() { }
    public bool Is_existAreaCharaData() => false;
    public int[][] Get_charaGolParamRankUpEvent(int nowRank) => null;

    public bool LvUp()
    {
        lv_[0] = Math.Min(lv_[0] + 1, LvMax);
        return true;
    }

    /// <param name="addLvUpPopUp">Not used.</param>
    public bool AddExp(int exp, bool addLvUpPopUp)
    {
        paramI_[PARAMI_EXP] += exp;
        var isUp = false;
        while (paramI_[PARAMI_EXP] >= Get_nextLvUpExp(lv_[0]))
        {
            paramI_[PARAMI_EXP] -= Get_nextLvUpExp(lv_[0]);
            isUp = LvUp();
        }
        return isUp;
    }

    /// <summary>Age groups rise by the same curve.</summary>
    public static int Get_nextLvUpExp(int nowLv) => nowLv switch
    {
        < 1 => 0,
        < 15 => nowLv * (3 * nowLv + 4) + 5,
        _ => 10 * nowLv + 590,
    };

    /// <summary>What of the stock is paid out by this count.</summary>
    int GetReleased(int count) => GameUtil.RateConvert(count, 0, STOCKEXP_CNTANIME, 0, paramI_[PARAMI_STOCKEXP], true);

    /// <param name="wait">Ticks until it begins to pay out.</param>
    public void Stock_exp(int wait, int exp)
    {
        if (paramI_[PARAMI_STOCKEXP] > 0 && paramI_[PARAMI_STOCKEXPCNT] is >= 0 and < STOCKEXP_CNTANIME)
            paramI_[PARAMI_STOCKEXP] = Math.Max(paramI_[PARAMI_STOCKEXP] - GetReleased(paramI_[PARAMI_STOCKEXPCNT]), 0);
        paramI_[PARAMI_STOCKEXP] += exp;
        paramI_[PARAMI_STOCKEXPCNT] = -wait;
    }

    public void Update_stockExp(Character2 chara)
    {
        if (paramI_[PARAMI_STOCKEXP] == 0)
            return;
        var count = ++paramI_[PARAMI_STOCKEXPCNT];
        if (count < 0)
            return;
        var isUp = AddExp(GetReleased(count) - GetReleased(count - 1), true);
        if (isUp)
            chara.Add_effectLvUp(0);
        if (isUp || count == STOCKEXP_CNTANIME)
            paramI_[PARAMI_STOCKEXP] = paramI_[PARAMI_STOCKEXPCNT] = 0;
    }

    public void AddTUseValue(int addType, int addValue) => tenantAddParam_[addType] += addValue;

    // How strong a guest's delight can grow. Each delighted visit raises the ceiling for the next.

    public int Get_recordEff_valueMax() => paramI_[PARAMI_RECORDEFF_VALUEMAX];
    public void Init_recordEff_valueMax() => paramI_[PARAMI_RECORDEFF_VALUEMAX] = RECORDEFF_VALUE_MIN;
    public void Add_recordEff_valueMax(int add) =>
        paramI_[PARAMI_RECORDEFF_VALUEMAX] = Math.Max(paramI_[PARAMI_RECORDEFF_VALUEMAX] + add, RECORDEFF_VALUE_MIN);
    public int Get_recordEff_guestValueMax() => GameUtil.Clamp(paramI_[PARAMI_RECORDEFF_VALUEMAX] / 100, 2, 9);

    /// <summary>A guest leaves.</summary>
    /// <param name="guestFavorMax">Each full hundred above the ceiling halves the gain.</param>
    public void Proc_recordEff_valueMax(int guestFavorMax, bool isAura)
    {
        var add = isAura ? 70 : -5;
        for (var above = guestFavorMax - Get_recordEff_valueMax(); isAura && above >= 100 && add > 0; above -= 100)
            add /= 2;
        Add_recordEff_valueMax(add);
    }
}
