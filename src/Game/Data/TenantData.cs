namespace data;

/// <summary>A kind of thing that the player can place: a shop, a course object, ground, a road, a tree.</summary>
public partial class TenantData : BaseData
{
    // Rows that code looks for. Where several have the role, the last counts.
    public static TenantData tenantData_sea, tenantData_road, data_road, data_signBoard, data_publicRoad, data_waitingPlace;
    public static Vector<TenantData> data_greenList = new();

    public string name_, explain_;
    public int xlsEva_, xls_appearImage_value_, xls_appearImage_world_, xls_appearImage_shopRank_, xls_setBuildCost_;
    public int spProcType_, icon_, type_, role_;

    /// <summary>Page of the build menu: 0 and 1 for holes, 2 for the club house.</summary>
    public int category_;

    /// <summary>What it hands out, or -1.</summary>
    public int itemDataId_;

    /// <summary>A tile for each cell that it covers.</summary>
    public int[] mapchipDataId_;
    public int mapchipPattern_;

    /// <summary>Research points that make it known, and money that each one costs.</summary>
    public int buyCost_, buildCost_;

    /// <summary>In ticks.</summary>
    public int buildTime_;

    /// <summary>Price, quality, stock and upkeep, each at the first level and at the last.</summary>
    public int[][] xls_tenantParam_ = new int[TENANTPARAM_MAX][];

    /// <summary>Guests until the next level, at the first level and at the last. A last one below 1: levels don't rise by use.</summary>
    public int[] lvUpNum_ = new int[2];
    public int lvUpBonus_;

    /// <summary>What shops around it gain: parameters, and how much of each.</summary>
    public int[] effectAroundTenantType_, effectAroundTenantValue_;

    /// <summary>The merchant has it from this town rank on; -1 = never.</summary>
    public int sellTownRank_;

    /// <summary>How it takes to each kind of present.</summary>
    public int[] presentItemType_;

    /// <summary>Feature, and its points at the first level and at the last.</summary>
    public int[][] attributeParam_;

    /// <summary>Where it stands in windows, and how it is turned there (-1 = as usual).</summary>
    public int[] eventWindow_offPos_;
    public int eventWindow_direct_;

    /// <summary>What its picture covers there. Null until a window shows it.</summary>
    public Rectangle windowBounds_;

    /// <summary>Place on its page of the build menu.</summary>
    public int drawOrder_;

    public int useType_, use_animeType_;

    /// <summary>For each seat: its offset on the screen by the facility's rotation.</summary>
    public int[][][] use_offPos_ = new int[4][][];
    public int[] use_humanDirect_;
    public float xls_courseParam_baseMulti_;
    public float[] xls_courseParam_baseValue_;

    /// <summary>What a hole gains: for each of its values, at the first level and at the last.</summary>
    public int[][] xls_courseParam_;

    /// <summary>What it costs to strengthen it on a hole, at the first level and at the last.</summary>
    public int[] courseDevelCost_;
    public int xlsMaxLv_;
    public int getResearchPointId_;

    /// <summary>Chance in percent that a tile under it gains a nature point in a month.</summary>
    public int growNaturePointRate_;

    public TenantData() => Init();

    public TenantData(string src) : this() => Load(src);

    public void Load(string src)
    {
        var cells = new TableLine(src, 53);
        id_ = cells.Int();
        name_ = cells.Text();
        xlsEva_ = cells.Int();
        xls_appearImage_value_ = cells.Int();
        xls_appearImage_world_ = cells.Int();
        xls_appearImage_shopRank_ = cells.Int();
        spProcType_ = cells.Int();
        icon_ = cells.Int();
        itemDataId_ = cells.Int();
        type_ = cells.Int();
        role_ = cells.Int();
        category_ = cells.Int();
        mapchipDataId_ = cells.Ints();
        mapchipPattern_ = cells.Int();
        buyCost_ = cells.Int();
        buildCost_ = cells.Int();
        xls_setBuildCost_ = cells.Int();
        buildTime_ = cells.Int();
        for (var i = 0; i < xls_tenantParam_.Length; i++)
            xls_tenantParam_[i] = [cells.Int(), cells.Int()];
        lvUpNum_ = [cells.Int(), cells.Int()];
        lvUpBonus_ = cells.Int();
        effectAroundTenantType_ = cells.Ints();
        effectAroundTenantValue_ = cells.Ints();
        explain_ = cells.Text();
        sellTownRank_ = cells.Int();
        presentItemType_ = cells.Ints();
        attributeParam_ = cells.IntRows(3);
        foreach (var feature in attributeParam_)
            feature[2] = Math.Max(feature[1], feature[2]);
        eventWindow_offPos_ = cells.Ints();
        eventWindow_direct_ = cells.Int();
        drawOrder_ = cells.Int();
        useType_ = cells.Int();
        for (var i = 0; i < use_offPos_.Length; i++)
            use_offPos_[i] = cells.IntLists();
        use_humanDirect_ = cells.Ints();
        use_animeType_ = cells.Int();
        xls_courseParam_baseMulti_ = cells.Float();
        xls_courseParam_baseValue_ = cells.Floats();
        xls_courseParam_ = cells.IntRows(2);
        courseDevelCost_ = cells.Ints();
        xlsMaxLv_ = cells.Int();
        getResearchPointId_ = cells.Int();
        growNaturePointRate_ = cells.Int();
        flag_ = cells.Int();
    }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting()
    {
        data_greenList = new Vector<TenantData>();
        foreach (var row in apdat_.tenantData_)
        {
            if (row.type_ == TYPE_SEA)
                tenantData_sea = row;
            else if (row.type_ == TYPE_ROAD)
                tenantData_road = row;
            if (row.IsSpProc(SPPROCTYPE_TENANT_ROAD))
                data_road = row;
            if (row.IsSpProc(SPPROCTYPE_SIGNBOARD))
                data_signBoard = row;
            if (row.IsSpProc(SPPROCTYPE_GREEN))
                data_greenList.Add(row);
            if (row.Get_buildBaseMapchipData()?.IsSpProc(MapchipData.SPPROCTYPE_GOLF_PUBLICROAD) == true)
                data_publicRoad = row;
            if (row.IsSpProc(SPPROCTYPE_WAITINGPLACE))
                data_waitingPlace = row;
        }
    }

    public bool IsSpProc(int spProcType) => BitUtil.Check(spProcType_, spProcType);
    public bool Is_icon(int iconId) => icon_ == iconId;
    public bool Is_myHomeData() => type_ == TYPE_MYHOME;
    public int Get_type() => type_;
    public bool Is_publicRoad() => id_ == data_publicRoad.id_;
    public bool Is_data_waitingPlace() => id_ == data_waitingPlace.id_;
    public bool Is_data_singBoard() => id_ == data_signBoard.id_;
    public static TenantData Get_baseGreenData() => data_greenList.Get(0);
    public static TenantData Get_iconFirstData(int iconId) => Array.Find(apdat_.tenantData_, row => row.icon_ == iconId);

    /// <summary>The piece on the tile where the facility is placed.</summary>
    public MapchipData Get_buildBaseMapchipData() =>
        apdat_.mapchipData_[mapchipDataId_[mapchipPattern_ == MAPCHIPPATTERN_2_2 ? 3 : 0]];

    /// <summary>Null when it hands out nothing.</summary>
    public ItemData Get_itemData() => itemDataId_ == -1 ? null : apdat_.itemData_[itemDataId_];
    public int Get_itemIconId() => Get_itemData()?.iconParam_[1] ?? -1;

    /// <summary>The holes of a list lie here; for an empty list: no hole at all does.</summary>
    public static bool Is_equalCourseFromAddress(Vector<Course> courseList, int addressX, int addressY)
    {
        var here = Course.Get_courseList_fromAddress(addressX, addressY);
        if (courseList.IsEmpty())
            return here.IsEmpty();
        foreach (var course in courseList)
        {
            if (here.Contains(course))
                return true;
        }
        return false;
    }
}
