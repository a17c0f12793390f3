namespace data;

/// <summary>An age group of guests. It grows fonder of the resort with holes, campaigns and competitions to its taste.</summary>
public partial class GenerationData : BaseData
{
    public const int PARAMI_LV = 0;
    public const int PARAMI_EXP = 1;
    public const int PARAMI_MAX = 2;

    /// <summary>Popularity that a won competition brings to the winner's age group, or a won open tournament to all.</summary>
    const int VictoryBonus = 10;

    /// <summary>The bus that brings guests for a new level, and ticks until it comes.</summary>
    const int BusImage = 69, BusWait = 100;

    public string name_;
    public int spProcType_;

    /// <summary>What a guest pays for a hole more with each level.</summary>
    public int lvUpBonus_price_;

    /// <summary>Nature points that a new level brings.</summary>
    public int lvUpBonus_natureP_;

    public int[] paramI_ = [1, 0];

    public GenerationData() { }
    public GenerationData(string line) => Load(line);

    public void Load(string line)
    {
        var cells = new TableLine(line, 6);
        id_ = cells.Int();
        name_ = cells.Text();
        spProcType_ = cells.Int();
        lvUpBonus_price_ = cells.Int();
        lvUpBonus_natureP_ = cells.Int();
        flag_ = cells.Int();
    }

    public static void Setting() { }
    public void NewGame() => Init();
    public void Init() => (state_, new_, paramI_) = (0, false, [1, 0]);
    public void ChangeState(int nextState) => (state_, stateCnt_) = (nextState, 0);
    public override void Serialize(OutputStream os) => SerializeState(os, paramI_);
    public override void Deserialize(InputStream stream)
    {
        paramI_ = DeserializeState(stream, PARAMI_MAX);
        SaveStream.Limit(ref paramI_[PARAMI_LV], 1, short.MaxValue);
        SaveStream.Limit(ref paramI_[PARAMI_EXP], 0, Get_nextLvUpExp(Get_lv()));
    }

    public bool IsSpProc(int spProcType) => BitUtil.Check(spProcType_, spProcType);
    public int Get_lv() => paramI_[PARAMI_LV];
    public void Add_lv() => paramI_[PARAMI_LV]++;
    public int Get_exp() => paramI_[PARAMI_EXP];
    public static int Get_nextLvUpExp(int nowLv) => CharacterData.Get_nextLvUpExp(nowLv);

    /// <returns>The group has reached a new level.</returns>
    public bool Add_exp(int exp)
    {
        paramI_[PARAMI_EXP] += exp;
        var isUp = false;
        while (paramI_[PARAMI_EXP] >= Get_nextLvUpExp(Get_lv()))
        {
            paramI_[PARAMI_EXP] -= Get_nextLvUpExp(Get_lv());
            Add_lv();
            if (!isUp)
                BringGuests();
            isUp = true;
        }
        return isUp;
    }

    /// <summary>Guests who waited for this level, or else a bus full of one of the group's circles.</summary>
    void BringGuests()
    {
        if (CharacterData.Proc_checkFriendTerm(EventData.TERM_GENERATION_LV, id_)
            || !udat_.Is_menuOpenFlag(UserData.MENUOPENID_09_COMPE, false)
            || GroupData.Get_bonusGroupData_newVer(this) is not { } group)
            return;
        var bus = udat_.Create_vehicleObj(Character2.VEHICLEID_BUS, BusImage, BusWait);
        bus.Set_busParam(Character2.BUS_EVENTTYPE_GENERATION_LVUP, id_, group.id_);
        bus.On_gameFlag(Character2.GAMEFLAG_BUS_EVENTFLAG);
    }

    /// <summary>Shows how much fonder each group grows of a feature.</summary>
    /// <param name="advertiseData">The campaign for it, or null.</param>
    public static void Push_generationPopularUp(AttributeData attributeData, int attributeScore, AdvertiseData advertiseData) =>
        Push_generationPopularUp(attributeData.Get_generationAddAry(attributeScore, advertiseData), null, false, false);

    /// <param name="popularAry">Gains by age group. The bonus for a victory is added to it.</param>
    /// <param name="victoryCharaData">Who won a competition, or null.</param>
    public static void Push_generationPopularUp(int[] popularAry, CharacterData victoryCharaData, bool isOpenTournament, bool isOpenTournamentVictory)
    {
        if (victoryCharaData != null && !isOpenTournament)
            popularAry[victoryCharaData.xls_generationDataId_] += VictoryBonus;
        for (var i = 0; isOpenTournament && isOpenTournamentVictory && i < popularAry.Length; i++)
            popularAry[i] += VictoryBonus;
        var list = new SubForm(SubForm.TYPE_GENERATION_LIST)
        {
            charaData_ = victoryCharaData, value1_ = isOpenTournament ? 1 : 0, value2_ = isOpenTournamentVictory ? 1 : 0,
        };
        list.Regist_areaListAddValue(popularAry);
        apdat_.Push(list);
    }
}
