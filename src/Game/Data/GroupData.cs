namespace data;

/// <summary>A circle of regular guests. It hosts competitions. (The parties that walk over the map are <see cref="Group"/>.)</summary>
public partial class GroupData : BaseData
{
    /// <summary>Known from the start.</summary>
    public const int FLAG_INIT = 1;

    /// <summary>The association, whose members defend the open tournament.</summary>
    public const int FLAG_ASSOCIATION = 2;

    public const int STATE_UNFINDED = 0;
    public const int STATE_FINDED = 1;

    public const int PARAMI_EXP = 0;
    public const int PARAMI_LV = 1;
    public const int PARAMI_GAMEFLAG = 2;
    public const int PARAMI_MAX = 3;

    /// <summary>Nobody gets there.</summary>
    const int HighestLevel = 999;

    /// <summary>The player has seen that all members are known.</summary>
    public const int GAMEFLAG_GET_ALLMEMBERBONUS = 1;

    public static GroupData data_association;

    public string tag_, name_;
    public int xlsEva_, xlsEva2_, xlsEva3_;

    /// <summary>Experience from level 10 to 11, which the whole curve follows.</summary>
    public int needLv10Exp_;

    /// <summary>Known members that it takes until the circle introduces itself.</summary>
    public int needFindNum_;

    /// <summary>Who can stand for the circle; the first of them that the player knows does.</summary>
    public int[] memberIconIds_;
    public int[] memberDataIds_;

    /// <summary>How many members competitions may make known, by level.</summary>
    public int[] memberOkAry_;

    /// <summary>Features that suit the circle.</summary>
    public int[][] attributeDataIdAry_;

    public int[] paramI_ = [0, 1, 0];

    public GroupData() { }
    public GroupData(string line) => Load(line);

    public void Load(string line)
    {
        var cells = new TableLine(line, 13);
        id_ = cells.Int();
        tag_ = cells.Text();
        name_ = cells.Text();
        xlsEva_ = cells.Int();
        xlsEva2_ = cells.Int();
        xlsEva3_ = cells.Int();
        needLv10Exp_ = cells.Int();
        needFindNum_ = cells.Int();
        memberIconIds_ = cells.Ints();
        memberDataIds_ = cells.Ints();
        memberOkAry_ = cells.Ints();
        attributeDataIdAry_ = cells.IntLists();
        flag_ = cells.Int();
    }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() => data_association = Array.FindLast(apdat_.groupData_, row => row.Check(FLAG_ASSOCIATION));

    public void Init()
    {
        (state_, new_, paramI_) = (STATE_UNFINDED, false, [0, 1, 0]);
        delayEventList_ = new Vector<int[]>();
    }

    public void NewGame()
    {
        Init();
        if (Check(FLAG_INIT))
            ChangeState(STATE_FINDED);
    }

    public void ChangeState(int nextState) => (state_, stateCnt_) = (nextState, 0);

    public override void Serialize(OutputStream os)
    {
        SerializeState(os, paramI_);
        SaveStream.WriteIntLists16(os, delayEventList_);
    }

    public override void Deserialize(InputStream stream)
    {
        paramI_ = DeserializeState(stream, PARAMI_MAX);
        delayEventList_ = SaveStream.ReadIntLists16(stream, DELAYEVENT_ARY_MAX);
        SaveStream.Limit(ref paramI_[PARAMI_LV], 1, HighestLevel);
        SaveStream.Limit(ref paramI_[PARAMI_EXP], 0, Get_nextLvUpExp(Get_lv()));
    }

    public bool Is_associationData() => id_ == data_association.id_;
    public bool Check_gameFlag(int flag) => BitUtil.Check(paramI_[PARAMI_GAMEFLAG], flag);
    public void On_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.On(paramI_[PARAMI_GAMEFLAG], flag);
    public void Off_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.Off(paramI_[PARAMI_GAMEFLAG], flag);

    public bool Is_new() => new_;
    public static bool Is_existNew() => Array.Exists(apdat_.groupData_, row => row.state_ == STATE_FINDED && row.new_);

    public static void Remove_newAll()
    {
        foreach (var row in apdat_.groupData_)
            row.new_ = false;
    }

    public int Get_lv() => paramI_[PARAMI_LV];
    public int Get_exp() => paramI_[PARAMI_EXP];
    public bool Is_lvMax() => false;

    public bool LvUp()
    {
        paramI_[PARAMI_LV]++;
        return true;
    }

    /// <summary>Slow at first; from level 10 on each level takes 10 more than the one before.</summary>
    public int Get_nextLvUpExp(int nowLv)
    {
        if (nowLv < 1)
            return 0;
        var need = Graph.Easing(12, needLv10Exp_, 10, Math.Min(nowLv, 10), -50);
        return nowLv < 10 ? need : need + 10 * nowLv - 100;
    }

    /// <returns>The circle has reached a new level.</returns>
    public bool Add_exp(int exp)
    {
        paramI_[PARAMI_EXP] += exp;
        var isUp = false;
        while (paramI_[PARAMI_EXP] >= Get_nextLvUpExp(Get_lv()))
        {
            paramI_[PARAMI_EXP] -= Get_nextLvUpExp(Get_lv());
            isUp = LvUp();
        }
        return isUp;
    }
}
