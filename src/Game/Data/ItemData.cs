/*
 * Holds one kind of item: fixed values from a table line, and the progress of the running game in
 * `paramI_`, `state_`, `new_` and `elementList_`. `Load` fills the fixed values, and `Setting` can
 * look up the default farm row only after the whole table is loaded. `NewGame` then resets the
 * progress and opens the items known from the start, while `Deserialize` puts back saved progress.
 * During play `AddItem` raises the owned count and, through `ChangeState`, makes the item known.
 */
namespace data;

/// <summary>A kind of thing that the merchant sells, facilities hand out, and winners receive.</summary>
public partial class ItemData : BaseData
{
    /// <summary>Known from the start.</summary>
    public const int FLAG_INIT = 1;

    public const int STATE_UNFINDED = 0;
    public const int STATE_FINDED = 1;

    /// <summary>
    /// Bits of `spProcType_`, so one item can carry several: 5 is `SPPROCTYPE_FARM_OBJ` with
    /// `SPPROCTYPE_COSTTYPE_DIAMONDPOINT`.
    /// </summary>
    public const int SPPROCTYPE_FARM_OBJ = 1;
    public const int SPPROCTYPE_FARM_INIT = 2;

    /// <summary>Bought with nature points.</summary>
    public const int SPPROCTYPE_COSTTYPE_DIAMONDPOINT = 4;
    public const int SPPROCTYPE_PRESENT = 8;
    public const int SPPROCTYPE_FARM_DEFAULT = 16;

    /// <summary>Buying it pays out its price in money.</summary>
    public const int SPPROCTYPE_EXCHANGE_MONEY = 32;

    /// <summary>
    /// Places in `paramI_`. `Init` lists its start values by position and saves keep the array in
    /// this order, so renumbering breaks both.
    /// </summary>
    public const int PARAMI_GAMEFLAG = 0;
    public const int PARAMI_HAVE_NUM = 1;

    /// <summary>How many the merchant has.</summary>
    public const int PARAMI_REST_NUM = 2;
    public const int PARAMI_MAX = 3;

    /// <summary>
    /// Bits kept together in `paramI_[PARAMI_GAMEFLAG]`, apart from the table's own `flag_`.
    /// </summary>
    public const int GAMEFLAG_QUESTNEW = 1;

    /// <summary>The player has seen it in the shop.</summary>
    public const int GAMEFLAG_SHOP_SEE = 2;
    public const int GAMEFLAG_FARM_FIND = 4;

    const int HaveMax = 999;

    /// <summary>Gains of price, quality and stock from which one, two and three plus signs show.</summary>
    public static readonly int[][] TENANTITEMUP_PLUSNUM = [[0, 50, 100], [0, 3, 6], [0, 3, 6]];

    /// <summary>
    /// Null until `Setting` has run, and afterwards too if no row has the bit.
    /// </summary>
    public static ItemData data_farmObjDefault;

    public string tag_, name_, explain_;
    public int xlsEva_, xls_appearImageValue_, magicIndex_, rank_shop_, rank_quest_, stockMax_, older_;
    public int spProcType_;

    /// <summary>What kind of present it is: facilities take to them differently.</summary>
    public int type_present_;

    /// <summary>What it is good for.</summary>
    public int type_paramUp_;

    /// <summary>Sprite set of the golf pack, and frame.</summary>
    public int[] iconParam_;
    public int iconBackId_;

    /// <summary>What a facility gains from it: price, quality and stock.</summary>
    public int[] tenantItemUp_ = new int[3];
    public int[] xls_tenantItemRate_, xls_mpotValueRate_, mpotValue_ = new int[4];
    public int presentValue_, init_haveNum_, init_restNum_, price_, priceDiamondPoint_, recoverValue_;

    /// <summary>Features that it strengthens: feature, points, 0.</summary>
    public int[][] attributeParam_;

    public int[] paramI_ = new int[PARAMI_MAX];
    public Vector<int[]> checkDataList = new();

    public ItemData() { }
    public ItemData(string line) => Load(line);

    public void Load(string line)
    {
        // Cells are taken strictly from left to right, so the order of the reads below is the
        // column order. A new column needs its read at the same place and a higher count here.
        var cells = new TableLine(line, 33);
        id_ = cells.Int();
        tag_ = cells.Text();
        name_ = cells.Text();
        xlsEva_ = cells.Int();
        xls_appearImageValue_ = cells.Int();
        spProcType_ = cells.Int();
        type_present_ = cells.Int();
        type_paramUp_ = cells.Int();
        iconParam_ = cells.Ints();
        iconBackId_ = cells.Int();
        magicIndex_ = cells.Int();
        rank_shop_ = cells.Int();
        rank_quest_ = cells.Int();
        xls_tenantItemRate_ = cells.Ints();
        // Elements are evaluated in order, so this takes three separate cells, unlike the single
        // "&" list read before it.
        tenantItemUp_ = [cells.Int(), cells.Int(), cells.Int()];
        xls_mpotValueRate_ = cells.Ints();
        mpotValue_ = [cells.Int(), cells.Int(), cells.Int(), cells.Int()];
        presentValue_ = cells.Int();
        init_haveNum_ = cells.Int();
        init_restNum_ = cells.Int();
        price_ = cells.Int();
        priceDiamondPoint_ = cells.Int();
        stockMax_ = cells.Int();
        recoverValue_ = cells.Int();
        older_ = cells.Int();
        explain_ = cells.Text();
        // Each row is widened to three numbers, so a cell item "4,10" becomes 4, 10, 0.
        attributeParam_ = cells.IntRows(3);
        flag_ = cells.Int();
    }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() => data_farmObjDefault = Array.Find(apdat_.itemData_, row => row.IsSpProc(SPPROCTYPE_FARM_DEFAULT));

    public void Init()
    {
        (state_, new_, paramI_) = (STATE_UNFINDED, false, [0, init_haveNum_, init_restNum_]);
        elementList_ = new Vector<int[]>();
    }

    public void NewGame()
    {
        Init();
        if (Check(FLAG_INIT))
        {
            ChangeState(STATE_FINDED);
            // `ChangeState` has just set the mark; clearing it must come afterwards, or starting
            // items would show as new.
            new_ = false;
            On_gameFlag(GAMEFLAG_SHOP_SEE);
        }
        // Independent of `FLAG_INIT`: such an item counts as found on the farm even while `state_`
        // is still `STATE_UNFINDED`.
        if (IsSpProc(SPPROCTYPE_FARM_OBJ) && IsSpProc(SPPROCTYPE_FARM_INIT))
            On_gameFlag(GAMEFLAG_FARM_FIND);
    }

    public void ChangeState(int state)
    {
        // Only the first discovery sets the mark and the farm flag; other changes just store the
        // state and restart `stateCnt_`.
        if (state_ == STATE_UNFINDED && state == STATE_FINDED)
        {
            new_ = true;
            if (IsSpProc(SPPROCTYPE_FARM_OBJ))
                On_gameFlag(GAMEFLAG_FARM_FIND);
        }
        (state_, stateCnt_) = (state, 0);
    }

    public override void Serialize(OutputStream os)
    {
        SerializeState(os, paramI_);
        SaveStream.WriteIntLists16(os, elementList_);
    }

    public override void Deserialize(InputStream stream)
    {
        // Must read in the order in which `Serialize` writes: state and `paramI_` first, then
        // `elementList_`.
        paramI_ = DeserializeState(stream, PARAMI_MAX);
        elementList_ = SaveStream.ReadIntLists16(stream, ELEMENTINDEX_MAX);
    }

    public bool IsSpProc(int spProcType) => BitUtil.Check(spProcType_, spProcType);
    public bool Check_gameFlag(int flag) => BitUtil.Check(paramI_[PARAMI_GAMEFLAG], flag);
    public void On_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.On(paramI_[PARAMI_GAMEFLAG], flag);
    public void Off_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.Off(paramI_[PARAMI_GAMEFLAG], flag);

    public int Get_haveNum() => paramI_[PARAMI_HAVE_NUM];
    public void Set_haveNum(int value) => paramI_[PARAMI_HAVE_NUM] = value;
    /// <summary>
    /// Keeps the count within 0 to 999: 995 plus 10 gives 999, and taking one from 0 leaves 0.
    /// `Set_haveNum` itself has no such limits.
    /// </summary>
    public void Add_haveNum(int add) => Set_haveNum(GameUtil.Clamp(Get_haveNum() + add, 0, HaveMax));
    public void AddItem() => AddItem(1);

    /// <summary>
    /// The item becomes known whatever `num` is, even 0.
    /// </summary>
    public void AddItem(int num)
    {
        Add_haveNum(num);
        if (state_ == STATE_UNFINDED)
            ChangeState(STATE_FINDED);
    }

    public void SubItem() => Add_haveNum(-1);

    public int Get_restNum() => paramI_[PARAMI_REST_NUM];
    public void Set_restNum(int value) => paramI_[PARAMI_REST_NUM] = value;
    /// <summary>
    /// Stops at 0 but has no upper limit; `stockMax_` plays no part here.
    /// </summary>
    public void Add_restNum(int add) => Set_restNum(Math.Max(Get_restNum() + add, 0));

    /// <summary>
    /// Passed to `Get_price` as `costType` when buying, it selects the price that belongs to the
    /// same currency.
    /// </summary>
    public int Get_buyCostType() => IsSpProc(SPPROCTYPE_COSTTYPE_DIAMONDPOINT) ? UserData.COSTTYPE_RP_NATURE : UserData.COSTTYPE_MONEY;

    /// <summary>The merchant buys for half the money.</summary>
    public int Get_price(bool isBuy, int costType) => !isBuy ? price_ / 2 : costType == UserData.COSTTYPE_MONEY ? price_ : priceDiamondPoint_;

    /// <param name="pic">Not used.</param>
    public string Get_name(bool pic) => name_;
    public string Get_iconPicStr() => "";

    /// <summary>Plus signs for what a facility gains.</summary>
    public int Get_tenantItemUpPlusNum(int tenantParamId)
    {
        var gain = tenantItemUp_[tenantParamId];
        // Needed because the first step is 0: the search below looks for a step above the gain and
        // would give 0 one plus sign.
        if (gain == 0)
            return 0;
        var steps = TENANTITEMUP_PLUSNUM[tenantParamId];
        // The index of the first step above the gain equals the number of steps reached. For
        // price, 49 gives 1 and 50 gives 2; 100 finds none and gets all 3. A negative gain stops
        // at index 0 and shows no sign.
        var above = Array.FindIndex(steps, step => step > gain);
        return above < 0 ? steps.Length : above;
    }

    /// <summary>
    /// Stores the type in front of the values, so they start at index 1; a null `ary` leaves an
    /// entry with the type alone.
    /// </summary>
    public void Add_checkDataList(int type, int[] ary) => checkDataList.Add([type, .. ary ?? []]);
    public void Reset_checkDataList() => checkDataList.RemoveAllElements();
}
