namespace data;

/// <summary>A kind of campaign for a hole or for the club house.</summary>
public partial class AdvertiseData : BaseData
{
    /// <summary>Known from the start.</summary>
    public const int FLAG_INIT = 1;

    public const int STATE_UNFINDED = 0;
    public const int STATE_FINDED = 1;

    public const int SPPROCTYPE_POPULAR_CHILD = 1;
    public const int SPPROCTYPE_POPULAR_MAN = 2;
    public const int SPPROCTYPE_POPULAR_WOMAN = 4;
    public const int SPPROCTYPE_POPULAR_AGE = 8;

    public const int PARAMI_MAX = 0;

    public string tag_, name_, explain_;
    public int spProcType_;

    /// <summary>Offered from this town rank on.</summary>
    public int appearRank_;

    /// <summary>In research points of contented guests.</summary>
    public int cost_;

    /// <summary>How many more guests come while it runs.</summary>
    public int advertiseEff_;

    /// <summary>From 1 to 6.</summary>
    public int advertiseRank_;

    /// <summary>How much more each age group cares for what is advertised.</summary>
    public int[] generationPopularBonus_;

    public int[] paramI_;

    public AdvertiseData() => Init();
    public AdvertiseData(string line) : this() => Load(line);

    public void Load(string src)
    {
        var cells = new TableLine(src, 11);
        id_ = cells.Int();
        tag_ = cells.Text();
        name_ = cells.Text();
        spProcType_ = cells.Int();
        appearRank_ = cells.Int();
        cost_ = cells.Int();
        advertiseEff_ = cells.Int();
        advertiseRank_ = cells.Int();
        generationPopularBonus_ = cells.Ints();
        explain_ = cells.Text();
        flag_ = cells.Int();
    }

    public static void Setting() { }
    public void Init() => (state_, new_, paramI_) = (STATE_UNFINDED, false, new int[PARAMI_MAX]);

    public void NewGame()
    {
        Init();
        if (Check(FLAG_INIT))
            (state_, stateCnt_) = (STATE_FINDED, 0);
    }

    public void ChangeState(int state)
    {
        if (state_ == STATE_UNFINDED)
            new_ = true;
        (state_, stateCnt_) = (state, 0);
    }

    // Saves hold nothing but the number of these rows, so the two below must not take the place of those of the base row.
    public new void Serialize(OutputStream os) => SerializeState(os, paramI_);
    public new void Deserialize(InputStream stream) => paramI_ = DeserializeState(stream, PARAMI_MAX);

    public bool IsSpProc(int bit) => BitUtil.Check(spProcType_, bit);
    public static bool Is_existNew() => Array.Exists(apdat_.advertiseData_, row => row.state_ == STATE_FINDED && row.new_);

    public static void Remove_new()
    {
        foreach (var row in apdat_.advertiseData_)
            row.new_ = false;
    }

    /// <summary>Whom it is for.</summary>
    public string Get_popularBonusStr() =>
        IsSpProc(SPPROCTYPE_POPULAR_CHILD) ? Language.LT("子供向け")
        : IsSpProc(SPPROCTYPE_POPULAR_MAN) ? Language.LT("男性向け")
        : IsSpProc(SPPROCTYPE_POPULAR_WOMAN) ? Language.LT("女性向け")
        : IsSpProc(SPPROCTYPE_POPULAR_AGE) ? Language.LT("年配向け")
        : "";

    public int Get_generationPopularBonusValue() => GameUtil.RateConvert(advertiseRank_, 1, 6, 0, 30, true);
}
