namespace data;

/// <summary>Something that makes a hole special: things that belong together, a large bunker, an island green.</summary>
public partial class CourseCombiData : BaseData
{
    /// <summary>Known from the start.</summary>
    public const int FLAG_INIT = 1;

    /// <summary>Never new.</summary>
    public const int FLAG_NOTUSE = 2;

    public const int STATE_UNFINDED = 0;
    public const int STATE_FINDED = 1;

    public const int TYPE_INCOURSE_OBJECT = 0;
    public const int TYPE_STRAIGHT_FAIRWAY = 1;
    public const int TYPE_CENTER_FAIRWAY = 2;
    public const int TYPE_BIG_BUNKER = 3;
    public const int TYPE_BIG_ROUGH = 4;
    public const int TYPE_ISLAND_GREEN = 5;
    public const int TYPE_ATTRIBUTE = 6;
    public const int TYPE_BIG_SEA = 7;

    public const int PARAMI_GAMEFLAG = 0;
    public const int PARAMI_MAX = 1;

    /// <summary>The points for its discovery are paid.</summary>
    public const int GAMEFLAG_BONUS = 1;

    /// <summary>Older saves know nothing of the paid points.</summary>
    const int FirstVersionWithFlags = 108;

    public string name_, explain_;
    public int type_;

    /// <summary>Facilities that belong together. The first is the picture of the combination.</summary>
    public int[] tenantDataIds_;
    public int[] attributeDataIds_;

    /// <summary>Sides of a rectangle, or tiles in <see cref="value1_"/>.</summary>
    public int value1_, value2_;

    /// <summary>What each value of the hole gains.</summary>
    public float[] upCourseParam_;

    public int[] paramI_ = new int[PARAMI_MAX];

    public CourseCombiData() { }
    public CourseCombiData(string src) => Load(src);

    public void Load(string src)
    {
        var cells = new TableLine(src, 10);
        id_ = cells.Int();
        name_ = cells.Text();
        type_ = cells.Int();
        tenantDataIds_ = cells.Ints();
        attributeDataIds_ = cells.Ints();
        value1_ = cells.Int();
        value2_ = cells.Int();
        upCourseParam_ = cells.Floats();
        explain_ = cells.Text();
        flag_ = cells.Int();
    }

    public void Init() => (state_, new_, paramI_) = (STATE_UNFINDED, false, new int[PARAMI_MAX]);

    public void NewGame()
    {
        Init();
        if (Check(FLAG_INIT))
            state_ = STATE_FINDED;
    }

    public void ChangeState(int state)
    {
        if (state_ == STATE_UNFINDED && state == STATE_FINDED)
            new_ = true;
        state_ = state;
    }

    public override void Serialize(OutputStream os) => SerializeState(os, paramI_);

    public override void Deserialize(InputStream stream)
    {
        if (apdat_.Get_saveDataVersion() >= FirstVersionWithFlags)
        {
            paramI_ = DeserializeState(stream, PARAMI_MAX);
            return;
        }
        state_ = StreamUtil.ReadShort(stream);
        new_ = StreamUtil.ReadBoolean(stream);
    }

    public bool Check_gameFlag(int flag) => BitUtil.Check(paramI_[PARAMI_GAMEFLAG], flag);
    public void On_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.On(paramI_[PARAMI_GAMEFLAG], flag);
    public void Off_gameFlag(int flag) => paramI_[PARAMI_GAMEFLAG] = BitUtil.Off(paramI_[PARAMI_GAMEFLAG], flag);

    public bool Is_new() => new_;
    public static bool Is_existNew() =>
        Array.Exists(apdat_.courseCombiData_, row => row.state_ != STATE_UNFINDED && row.new_ && !row.Check(FLAG_NOTUSE));

    public static void Remove_newAll()
    {
        foreach (var row in apdat_.courseCombiData_)
            row.new_ = false;
    }
}
