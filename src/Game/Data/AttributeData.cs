namespace data;

/// <summary>A feature that a hole, the club house or the whole resort can be known for.</summary>
public partial class AttributeData : BaseData
{
    /// <summary>Known from the start.</summary>
    public const int FLAG_INIT = 1;
    public const int FLAG_GOLF = 2;

    public const int STATE_UNFINDED = 0;
    public const int STATE_FINDED = 1;

    /// <summary>Bad reputation.</summary>
    public const int SPPROCTYPE_DIFFICULT = 1;
    public const int SPPROCTYPE_COURSELENGTH = 2;
    public const int SPPROCTYPE_COURSELENGTHSHORT = 4;
    public const int SPPROCTYPE_VIEWWORLD = 8;
    public const int SPPROCTYPE_BUILDORDER = 16;
    public const int SPPROCTYPE_WORLD_JAPAN = 32;
    public const int SPPROCTYPE_WORLD_WATER = 64;
    public const int SPPROCTYPE_WORLD_RANCH = 128;
    public const int SPPROCTYPE_WORLD_DESERT = 256;
    public const int SPPROCTYPE_WORLD_SOUTH = 512;
    public const int SPPROCTYPE_WORLD_SNOW = 1024;
    public const int SPPROCTYPE_WORLD_UNIVERSE = 2048;
    public const int SPPROCTYPE_WORLD_NORMAL = 8192;

    /// <summary>Points of the whole resort at the last count, and at the one before.</summary>
    public const int PARAMI_ATTRIBUTEVALUE_MONTH_NOW = 0;
    public const int PARAMI_ATTRIBUTEVALUE_MONTH_PRI = 1;
    public const int PARAMI_BONUS_INDEX = 2;

    /// <summary>Campaigns that were run for it.</summary>
    public const int PARAMI_ADVERTISE_ACTNUM = 3;
    public const int PARAMI_MAX = 4;

    // Rows that code looks for. Where several have the role, the last counts.
    public static AttributeData data_difficult, data_courseLength, data_courseLengthShort;
    public static AttributeData data_world_japan, data_world_water, data_world_ranch, data_world_desert, data_world_south, data_world_snow, data_world_universe;

    public string tag_, name_;
    public int spProcType_;

    /// <summary>Up to 10.</summary>
    public int difficultImage_;

    /// <summary>How well it serves a campaign, in percent.</summary>
    public int multiAdvertiseEff_;

    /// <summary>What it adds to the names of holes. "&lt;0&gt;" stands for its own name.</summary>
    public string[] courseName_parts_;
    public int itemDataId_;

    /// <summary>Picture, sprite set and frame in the golf pack.</summary>
    public int[] iconParams_;

    /// <summary>Up to 1000.</summary>
    public int eva_rare_;

    /// <summary>The theme that it belongs to, or -1.</summary>
    public int viewWorld_;

    /// <summary>How much each age group cares.</summary>
    public int[] generationPopular_;

    /// <summary>How it turns the weather.</summary>
    public int[] weatherRateBase_, weatherRateDetail_;
    public int[] xls_tenantAttributeAry_;
    public int fileId_, rareId_, popularUpType_;
    public int[][] execsScript_;

    public int[] paramI_ = new int[PARAMI_MAX];

    public AttributeData() { }
    public AttributeData(string line) => Load(line);

    public void Load(string src)
    {
        var cells = new TableLine(src, 20);
        id_ = cells.Int();
        tag_ = cells.Text();
        name_ = cells.Text();
        spProcType_ = cells.Int();
        difficultImage_ = cells.Int();
        multiAdvertiseEff_ = cells.Int();
        xls_tenantAttributeAry_ = cells.Ints();
        courseName_parts_ = cells.Texts();
        itemDataId_ = cells.Int();
        fileId_ = cells.Int();
        iconParams_ = cells.Ints();
        eva_rare_ = cells.Int();
        rareId_ = cells.Int();
        execsScript_ = cells.Script();
        popularUpType_ = cells.Int();
        viewWorld_ = cells.Int();
        generationPopular_ = cells.Ints();
        weatherRateBase_ = cells.Ints();
        weatherRateDetail_ = cells.Ints();
        flag_ = cells.Int();
    }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting()
    {
        data_difficult = FindLast(SPPROCTYPE_DIFFICULT);
        data_courseLength = FindLast(SPPROCTYPE_COURSELENGTH);
        data_courseLengthShort = FindLast(SPPROCTYPE_COURSELENGTHSHORT);
        data_world_japan = FindLast(SPPROCTYPE_WORLD_JAPAN);
        data_world_water = FindLast(SPPROCTYPE_WORLD_WATER);
        data_world_ranch = FindLast(SPPROCTYPE_WORLD_RANCH);
        data_world_desert = FindLast(SPPROCTYPE_WORLD_DESERT);
        data_world_south = FindLast(SPPROCTYPE_WORLD_SOUTH);
        data_world_snow = FindLast(SPPROCTYPE_WORLD_SNOW);
        data_world_universe = FindLast(SPPROCTYPE_WORLD_UNIVERSE);
    }

    static AttributeData FindLast(int bit) => Array.FindLast(apdat_.attributeData_, row => row.IsSpProc(bit));

    public void Init()
    {
        (state_, new_, paramI_) = (STATE_UNFINDED, false, new int[PARAMI_MAX]);
        elementList_ = new Vector<int[]>();
    }

    public void NewGame()
    {
        Init();
        if (Check(FLAG_INIT))
            state_ = STATE_FINDED;
    }

    public void ChangeState(int state) => state_ = state;
    public override void Serialize(OutputStream os) => SerializeState(os, paramI_);
    public override void Deserialize(InputStream stream) => paramI_ = DeserializeState(stream, PARAMI_MAX);

    /// <summary>Of a save.</summary>
    public static void CheckElements(Vector<int[]> elements)
    {
        foreach (var element in elements)
            SaveStream.Limit(ref element[ELEMENTINDEX_00_DATAID], 0, apdat_.attributeData_.Length - 1);
    }

    public bool IsSpProc(int bit) => BitUtil.Check(spProcType_, bit);
    public ItemData Get_itemData() => itemDataId_ == -1 ? null : apdat_.itemData_[itemDataId_];
    public void Add_advertiseActNum() => paramI_[PARAMI_ADVERTISE_ACTNUM]++;
    public int Get_advertiseActNum() => paramI_[PARAMI_ADVERTISE_ACTNUM];
    public string Get_coursePartsName(int index) => StringUtil.Replace(MyFormBase.LT(courseName_parts_[index]), name_);

    public void Draw_icon(Graphics g, int ox, int oy)
    {
        var pack = apdat_.resGolfCom_;
        apdat_.DrawSeb(g, ox, oy, pack.seb[iconParams_[1]], pack.img[iconParams_[0]], iconParams_[2]);
    }

    /// <summary>The icon as a tag for texts.</summary>
    public string Get_drawIconPic()
    {
        var prefix = iconParams_[0] switch { 133 => "fea", 151 => "fea2_", 100 => "fea3_", _ => "" };
        var firstSet = iconParams_[1] switch { >= 133 and <= 138 => 133, >= 151 and <= 156 => 151, >= 100 and <= 105 => 100, _ => -1 };
        return $"<pic={prefix}{(firstSet < 0 ? 0 : iconParams_[2] + 20 * (iconParams_[1] - firstSet))}>";
    }

    public static void Draw_elementIcon(Graphics g, int ox, int oy, int elementId) =>
        apdat_.resQuillonCom_.DrawSeb(g, ox, oy, AppData.RESQUILLONCOM_SEB_ICON_ELEMENT, elementId);
}
