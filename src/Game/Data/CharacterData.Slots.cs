/*
 * Holds what play changes about a guest and moves it to and from the save. Init builds fresh
 * arrays from the table's values, and NewGame runs it before it sets the state, gender, pictures
 * and rank that depend on them. Most single values share the one array paramI_, addressed by the
 * PARAMI_ indexes, with yes-or-no facts packed as bits into its first slot. Serialize and
 * Deserialize must go through the same fields in the same order and widths.
 */
namespace data;

// What the running game changes about a guest, and how it is saved.
partial class CharacterData
{
    /// <summary>
    /// These indexes are also positions in the saved array, so renumbering one would make older
    /// saves load values into the wrong slots.
    /// </summary>
    public const int PARAMI_GAMEFLAG = 0;
    public const int PARAMI_EXP = 1;
    public const int PARAMI_STOCKEXP = 2;
    /// <summary>
    /// Runs upward from -wait: below 0 nothing is paid, and at STOCKEXP_CNTANIME the stock and this
    /// count return to 0.
    /// </summary>
    public const int PARAMI_STOCKEXPCNT = 3;
    public const int PARAMI_GENDER = 4;
    public const int PARAMI_RECORDEFF_VALUEMAX = 5;
    public const int PARAMI_VIEW_SATISFY = 6;
    public const int PARAMI_MENTAL_VALUE = 7;
    public const int PARAMI_ADDCOURSEPRICE_RANK = 8;
    public const int PARAMI_SATISFY = 9;
    /// <summary>
    /// Floor under satisfaction, 60% of the highest value reached: a guest who got to 50 can't fall
    /// below 30.
    /// </summary>
    public const int PARAMI_SATISFY_FIX = 10;
    public const int PARAMI_MEMBERCARD_ID = 11;
    public const int PARAMI_MAX = 12;

    public const int GAMEFLAG_PARAM_GETBONUS = 1;

    // The card was offered.
    public const int GAMEFLAG_REGIST_MEMBER_BRONZE = 2;
    public const int GAMEFLAG_REGIST_MEMBER_SILVER = 4;
    public const int GAMEFLAG_REGIST_MEMBER_GOLD = 8;

    // A request is open, fulfilled, reported.
    public const int GAMEFLAG_REQUEST_ADD = 16;
    /// <summary>
    /// A request counts as open only while GAMEFLAG_REQUEST_ADD is set and this is not.
    /// </summary>
    public const int GAMEFLAG_REQUEST_CLEAR = 32;
    public const int GAMEFLAG_REQUEST_FINISH = 64;

    // The guest has given its present for each request.
    public const int GAMEFLAG_REQUEST_BONUSGET1 = 128;
    public const int GAMEFLAG_REQUEST_BONUSGET2 = 256;
    public const int GAMEFLAG_REQUEST_BONUSGET3 = 512;
    public const int GAMEFLAG_REQUEST_LESSON = 1024;

    /// <summary>Saved as null: guests keep the name of the table.</summary>
    public string name_;
    public int[] golfParam_, lv_, paramI_;

    /// <summary>What facilities have given; nothing asks for it.</summary>
    public int[] tenantAddParam_;

    // Always zeros. The save has a place for them.
    public int[] jobAddParam_, equipDataIdMonth_, year_record_, jobChangeNum_;

    /// <summary>How well the guest knows each hole; see <see cref="TACTICS_IDX_MAX"/>.</summary>
    public Vector<int[]> tacticsList_;
    public Vector<int[]> checkDataList = new();

    /// <summary>Sort key of the list at work.</summary>
    public int workValue_;

    public void Init()
    {
        // The range makes a new array, so later gains in skill don't write into the table's
        // starting values.
        golfParam_ = init_baseParam_[..GOLFPARAM_MAX];
        jobAddParam_ = new int[GOLFPARAM_MAX];
        tenantAddParam_ = new int[GOLFPARAM_MAX];
        equipDataIdMonth_ = new int[GOLFPARAM_MAX];
        year_record_ = new int[GOLFPARAM_MAX];
        lv_ = [1];
        jobChangeNum_ = [0];
        paramI_ = new int[PARAMI_MAX];
        paramI_[PARAMI_GENDER] = xls_gender_;
        Init_recordEff_valueMax();
        tacticsList_ = new Vector<int[]>();
    }

    public void NewGame()
    {
        Init();
        state_ = STATE_UNFINDED;
        if (Check(FLAG_INIT))
            (state_, new_) = (STATE_FINDED, false);
        // Goes before Init_imgInfo, because the face of data_hero is chosen by Get_gender().
        Set_gender(xls_gender_);
        Init_imgInfo();
        // Records the starting rank silently; otherwise the first gain in skill would report a
        // rank the guest already had.
        Set_golfParamRank(false);
    }

    public void ChangeState(int state)
    {
        // Only the step from unfound to found marks a guest as new; any other change leaves the
        // mark alone.
        if (state_ == STATE_UNFINDED && state == STATE_FINDED)
            new_ = true;
        state_ = state;
    }

    public override void Serialize(OutputStream os)
    {
        StreamUtil.WriteString(os, name_);
        StreamUtil.WriteShort(os, (short)xls_gender_);
        StreamUtil.WriteInt(os, flag_);
        StreamUtil.WriteShort(os, (short)state_);
        StreamUtil.WriteInt(os, stateCnt_);
        StreamUtil.WriteBoolean(os, new_);
        SaveStream.WriteInts16(os, golfParam_);
        SaveStream.WriteInts16(os, jobAddParam_);
        SaveStream.WriteInts16(os, tenantAddParam_);
        SaveStream.WriteShorts16(os, equipDataIdMonth_);
        SaveStream.WriteInts16(os, year_record_);
        SaveStream.WriteShorts16(os, lv_);
        SaveStream.WriteShorts16(os, jobChangeNum_);
        SaveStream.WriteInts16(os, paramI_);
        // The getter builds the pictures if they are still null, so there is an array to write.
        SaveStream.WriteInts16(os, Get_imgInfo());
        SaveStream.WriteIntLists16(os, tacticsList_);
    }

    public override void Deserialize(InputStream stream)
    {
        name_ = StreamUtil.ReadString(stream);
        // Gender and flags belong to the table, which may have changed since.
        StreamUtil.ReadShort(stream);
        // Read and dropped, to bring the stream to the state that follows.
        StreamUtil.ReadInt(stream);
        state_ = StreamUtil.ReadShort(stream);
        stateCnt_ = StreamUtil.ReadInt(stream);
        new_ = StreamUtil.ReadBoolean(stream);
        golfParam_ = SaveStream.ReadInts16(stream, GOLFPARAM_MAX);
        jobAddParam_ = SaveStream.ReadInts16(stream);
        tenantAddParam_ = SaveStream.ReadInts16(stream, GOLFPARAM_MAX);
        equipDataIdMonth_ = SaveStream.ReadShorts16(stream);
        year_record_ = SaveStream.ReadInts16(stream);
        lv_ = SaveStream.ReadShorts16(stream);
        jobChangeNum_ = SaveStream.ReadShorts16(stream);
        paramI_ = SaveStream.ReadInts16(stream, PARAMI_MAX);
        imgInfo_ = SaveStream.ReadInts16(stream, IMGINFO_MAX);
        tacticsList_ = SaveStream.ReadIntLists16(stream, TACTICS_IDX_MAX);
        // The card is an index into four-entry tables such as SatisfyMax, where a 4 would throw.
        SaveStream.Limit(ref paramI_[PARAMI_MEMBERCARD_ID], MEMBERCARDID_NONE, MEMBERCARDID_GOLD);
    }

    public bool Check_gameFlag(int flag) => BitUtil.Check(paramI_[PARAMI_GAMEFLAG], flag);
    public void On_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.On(paramI_[PARAMI_GAMEFLAG], flag);
    /// <summary>
    /// Takes several flags joined with | as well, as Proc_checkRequestAdd does to clear two at
    /// once.
    /// </summary>
    public void Off_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.Off(paramI_[PARAMI_GAMEFLAG], flag);

    /// <summary>
    /// Puts the type in front of a copy of the values: 3 with [7, 8] gives [3, 7, 8], and 3 with
    /// null gives [3].
    /// </summary>
    public void Add_checkDataList(int type, int[] ary) => checkDataList.Add([type, .. ary ?? []]);
    public void Reset_checkDataList() => checkDataList.RemoveAllElements();
}
