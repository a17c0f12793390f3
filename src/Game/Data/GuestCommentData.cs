/*
 * Picks something for a guest to say, by weight and by what holds in the game.
 * Get_guestCommentData collects the candidates of each type through Get_guestCommenetData_type,
 * draws a type and then a row within it. Victory rows also need a nonzero value in paramI_, which
 * Set_actInfo writes and which is saved with the state. Drawing a row can reset that value, and so
 * can Proc_update_semester.
 */
namespace data;

/// <summary>Something that a guest could say about the resort. No screen asks for it.</summary>
public partial class GuestCommentData : BaseData
{
    /// <summary>Can be said again each season.</summary>
    public const int FLAG_TERM_SEMESTER = 1;

    /// <summary>Said once.</summary>
    public const int FLAG_TERM_SEMESTER_ONEACT = 2;

    public const int GUESTCOMMENT_TYPE_CHAT = 0;
    public const int GUESTCOMMENT_TYPE_CHAT_SEASON = 1;
    public const int GUESTCOMMENT_TYPE_TENANT_EXIST = 2;
    public const int GUESTCOMMENT_TYPE_TENANT_LETSBUILD = 3;
    public const int GUESTCOMMENT_TYPE_TOURNAMENT_VICTORY = 4;
    public const int GUESTCOMMENT_TYPE_QUESTION = 5;
    public const int GUESTCOMMENT_TYPE_ASSOCIATION_SHOPLIST = 6;
    public const int GUESTCOMMENT_TYPE_PLAYER = 7;
    public const int GUESTCOMMENT_TYPE_SCHOOL_POINT = 8;

    /// <summary>0: a victory has nothing to be told of.</summary>
    public const int PARAMI_ACTINFO = 0;
    public const int PARAMI_MAX = 1;

    /// <summary>
    /// A type must be listed here to take part in the weighted draw.
    /// </summary>
    public static readonly int[] CH_GUESTCOMMENT_TYPE = [0, 1, 2, 3, 4, 5, 6, 7, 8];

    public string name_, msg_;
    public int type_, typeIndex_, selectRate_, spProcType_;
    public int[][] termsScript_;

    public int[] paramI_ = new int[PARAMI_MAX];

    public GuestCommentData() { }
    public GuestCommentData(string line) => Load(line);

    public void Load(string line)
    {
        var cells = new TableLine(line, 9);
        id_ = cells.Int();
        name_ = cells.Text();
        type_ = cells.Int();
        typeIndex_ = cells.Int();
        selectRate_ = cells.Int();
        termsScript_ = cells.Script();
        msg_ = cells.Text();
        spProcType_ = cells.Int();
        flag_ = cells.Int();
    }

    public static void Setting() { }
    public void Init() => (state_, new_, paramI_) = (0, false, new int[PARAMI_MAX]);
    public void NewGame() => Init();
    public void ChangeState(int nextState) => (state_, stateCnt_) = (nextState, 0);
    public override void Serialize(OutputStream os) => SerializeState(os, paramI_);
    public override void Deserialize(InputStream stream) => paramI_ = DeserializeState(stream, PARAMI_MAX);

    public bool IsSpProc(int spProcType) => BitUtil.Check(spProcType_, spProcType);
    public int Get_actInfo() => paramI_[PARAMI_ACTINFO];
    public void Set_actInfo(int actInfo) => paramI_[PARAMI_ACTINFO] = actInfo;
    bool IsVictory => type_ == GUESTCOMMENT_TYPE_TOURNAMENT_VICTORY;
    /// <summary>
    /// Victory rows give null even when msg_ has text, so callers must be ready for it.
    /// </summary>
    public string Get_msg() => IsVictory ? null : msg_;

    /// <summary>What could be said now.</summary>
    public static Vector<GuestCommentData> Get_guestCommenetData_type(int type)
    {
        // A new list for each call, since Get_guestCommentData holds the lists of all types at
        // once.
        var rows = new Vector<GuestCommentData>();
        foreach (var row in apdat_.guestCommentData_)
        {
            // A value of 0 blocks victory rows only; other types ignore it. The script comes last,
            // so it is checked only for rows that pass the rest.
            if (row.type_ == type && row.msg_ != "" && !(row.IsVictory && row.Get_actInfo() == 0) && apdat_.CheckTermScript(row.termsScript_))
                rows.Add(row);
        }
        return rows;
    }

    /// <summary>First a kind of comment, by its likeliest one, then one of that kind. Null when there is nothing to say.</summary>
    public static GuestCommentData Get_guestCommentData()
    {
        // -1 turns this override off; any other value is a table index that bypasses conditions
        // and weights.
        if (MyConfig.DEBUG_CHMODE_GUEST_COMMENT != -1)
            return apdat_.guestCommentData_[MyConfig.DEBUG_CHMODE_GUEST_COMMENT];
        var types = Array.ConvertAll(CH_GUESTCOMMENT_TYPE, Get_guestCommenetData_type);
        // A type weighs as much as its highest rate, not the sum: rows with 10 and 30 give 30, and
        // a type without candidates gives 0. Adding rows with lower rates therefore does not make
        // a type more frequent.
        var rows = types[GameUtil.GetAryRateIndex2(Array.ConvertAll(types, type => type.Select(row => row.selectRate_).DefaultIfEmpty().Max()))];
        // When no row qualifies, all weights are 0 and whichever list is taken is empty.
        if (rows.IsEmpty())
            return null;
        var picked = rows.Get(GameUtil.GetAryRateIndex2([.. rows.Select(row => row.selectRate_)]));
        // This uses up a victory row: later calls filter it out until its value is set again.
        if (picked.Check(FLAG_TERM_SEMESTER_ONEACT))
            picked.Set_actInfo(0);
        return picked;
    }

    public static void Proc_update_semester()
    {
        foreach (var row in apdat_.guestCommentData_)
        {
            // A flagged victory comment that was not told by now lapses; rows without the flag
            // keep their value.
            if (row.Check(FLAG_TERM_SEMESTER))
                row.Set_actInfo(0);
        }
    }
}
