/*
 * Keeps the table of land that can be added to the resort and finds the piece on offer at a tile.
 * Load fills the fixed columns of a row, while state_ and paramI_ hold what changes during a game
 * and is saved. Get_extendData picks a row through Covers and Is_extendAble, and Set_actInfo takes
 * that row off offer. Covers and Get_extendAddressList both measure from Anchor and must keep
 * describing the same rectangle.
 */
namespace data;

/// <summary>A rectangle of land that the player can buy.</summary>
public partial class ExtendData : BaseData
{
    public const int FLAG_INIT = 1;
    public const int FLAG_EXTEND_SCHOOLGATE = 2;
    public const int FLAG_NEXT_HAMPERCOURT = 4;

    public const int STATE_UNFINDED = 0;
    public const int STATE_FINDED = 1;

    public const int TYPE_EXTEND_GOLFCOURSE = 0;
    public const int TYPE_EXTEND_CLUBHOUSE = 1;

    /// <summary>1: bought.</summary>
    public const int PARAMI_ACT = 0;
    public const int PARAMI_MAX = 1;

    public const string EXTEND_PERMIT_NAME = "敷地拡張";

    /// <summary>
    /// One list serves all rows, so asking one row for its tiles overwrites the result of another.
    /// </summary>
    static readonly Vector<int[]> extend_addressList = new();

    public string name_;
    public int order_, type_;

    /// <summary>The corner of the map from which it is measured.</summary>
    public int addressOffset_;

    /// <summary>From there to its corner with the highest x and the lowest y.</summary>
    public int[] addressOffset2_;
    public int extendW_, extendH_, cost_;

    /// <summary>Offered when either holds.</summary>
    public int[][] termsScript_, termsScript2_;
    public int extend_schoolGate_addressOy_;

    public int[] paramI_ = new int[PARAMI_MAX];

    public ExtendData() { }
    public ExtendData(string src) => Load(src);

    public void Load(string src)
    {
        // Cells are read in sequence, so the calls below must keep the order of the 13 columns.
        var cells = new TableLine(src, 13);
        id_ = cells.Int();
        name_ = cells.Text();
        order_ = cells.Int();
        type_ = cells.Int();
        addressOffset_ = cells.Int();
        addressOffset2_ = cells.Ints();
        extendW_ = cells.Int();
        extendH_ = cells.Int();
        cost_ = cells.Int();
        termsScript_ = cells.Script();
        termsScript2_ = cells.Script();
        extend_schoolGate_addressOy_ = cells.Int();
        flag_ = cells.Int();
    }

    public static void Setting() { }
    /// <summary>
    /// The fresh array clears the bought mark; stateCnt_ stays as it is.
    /// </summary>
    public void Init() => (state_, new_, paramI_) = (STATE_UNFINDED, false, new int[PARAMI_MAX]);
    public void NewGame() => Init();
    public void ChangeState(int nextState) => (state_, stateCnt_) = (nextState, 0);
    public override void Serialize(OutputStream os) => SerializeState(os, paramI_);
    public override void Deserialize(InputStream stream) => paramI_ = DeserializeState(stream, PARAMI_MAX);

    public bool Is_finsh() => paramI_[PARAMI_ACT] == 1;
    public void Set_actInfo() => paramI_[PARAMI_ACT] = 1;
    public bool Is_extendAble() => !Is_finsh() && (apdat_.CheckTermScript(termsScript_) || apdat_.CheckTermScript(termsScript2_));

    (int X, int Y) Anchor
    {
        get
        {
            var corner = Map.extendBaseAddressList_.Get(addressOffset_);
            return (corner[0] + addressOffset2_[0], corner[1] + addressOffset2_[1]);
        }
    }

    public bool Covers(int x, int y)
    {
        var (right, bottom) = Anchor;
        // The anchor's own column and row belong to the land. With an anchor of (20, 5), a width
        // of 4 and a height of 3, it covers x 17 to 20 and y 5 to 7.
        return x > right - extendW_ && x <= right && y >= bottom && y < bottom + extendH_;
    }

    /// <summary>The land on offer at a tile, or null.</summary>
    public static ExtendData Get_extendData(int[] address)
    {
        // The empty list has to be caught first, because Covers looks up a corner in it.
        if (Map.extendBaseAddressList_.IsEmpty() || MyConfig.DEBUG_NOTUSE_EXTEND || !udat_.Check_eventFlg(UserData.EVENTFLG_EXTEND))
            return null;
        if (MyConfig.DEBUG_CHECK_EXTEND && Map.Is_inGolfCourse(address[0], address[1]))
            return null;
        // Where rectangles overlap, the first row in table order that is still on offer wins.
        foreach (var row in apdat_.extendData_)
        {
            if (row.Covers(address[0], address[1]) && row.Is_extendAble())
                return row;
        }
        return null;
    }

    /// <summary>Its tiles as far as the map has them. The next call reuses the list.</summary>
    public Vector<int[]> Get_extendAddressList()
    {
        extend_addressList.RemoveAllElements();
        var (right, bottom) = Anchor;
        for (var y = bottom; y < bottom + extendH_; y++)
        {
            for (var x = right - extendW_ + 1; x <= right; x++)
            {
                // Positions without a map tile are skipped, so the list can be shorter than
                // extendW_ * extendH_.
                if (apdat_.map_.Get_mapchip(x, y) is { } tile)
                    extend_addressList.Add(tile.address_);
            }
        }
        return extend_addressList;
    }
}
