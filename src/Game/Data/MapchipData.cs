namespace data;

/// <summary>A picture that can lie on a tile: its layer and drawing, and what it is to balls, walkers and builders.</summary>
public partial class MapchipData : BaseData
{
    /// <summary>Drawn as ground, at the depth of its layer.</summary>
    public const int FLAG_GROUND = 1;

    /// <summary>Ground that is drawn at the depth of roads.</summary>
    public const int FLAG_DEPTH_ROAD = 2;

    /// <summary>On top of a tile it keeps everybody out.</summary>
    public const int FLAG_NOTROUTE_TENANT = 4;

    public const int SPPROCTYPE_PLAIN_SMALLOBJ = 1;
    public const int SPPROCTYPE_BRIDGE = 2;
    public const int SPPROCTYPE_RIVER_EFF = 4;
    public const int SPPROCTYPE_SEA = 8;
    public const int SPPROCTYPE_PIER = 16;
    public const int SPPROCTYPE_BASE_PLAIN = 32;
    public const int SPPROCTYPE_STANDPLAIN = 64;
    public const int SPPROCTYPE_USE_ATTRIBUTE = 128;

    /// <summary>A wild tree. It holds nature points from the start.</summary>
    public const int SPPROCTYPE_EXTENDAREA_TREE = 256;
    public const int SPPROCTYPE_ROAD_MAPCHIP = 512;
    public const int SPPROCTYPE_GOLF_FAIRWAY = 1024;
    public const int SPPROCTYPE_GOLF_GREEN = 2048;

    /// <summary>The cart path.</summary>
    public const int SPPROCTYPE_GOLF_PUBLICROAD = 4096;

    /// <summary>The tee.</summary>
    public const int SPPROCTYPE_GOLF_START = 8192;
    public const int SPPROCTYPE_GOLF_BUNKER = 16384;
    public const int SPPROCTYPE_GOLF_LAKE = 32768;
    public const int SPPROCTYPE_GOLF_ROUGH = 65536;
    public const int SPPROCTYPE_GOLF_COURSE_SIGNBOARD = 131072;
    public const int SPPROCTYPE_ENTRANCEOBJ = 262144;
    public const int SPPROCTYPE_CLUBHOUSE_PLAIN = 524288;
    public const int SPPROCTYPE_BUILD_AUTODOOR = 1048576;

    /// <summary>Ground of land that is not bought yet.</summary>
    public const int SPPROCTYPE_EXTEND_GROUND = 2097152;
    public const int SPPROCTYPE_FENCE = 4194304;

    /// <summary>The first guest of a game is met here.</summary>
    public const int SPPROCTYPE_FIRST_GUESTEVENT = 8388608;
    public const int SPPROCTYPE_LAKE_ANIME = 16777216;

    /// <summary>Too large for the shared pages of pictures.</summary>
    public const int SPPROCTYPE_NOT_IMAGEATLAS = 33554432;

    public const int MAPCHIPDRAW_TYPE_MYHOME = 0;
    public const int MAPCHIPDRAW_TYPE_STANDPLAIN = 1;

    // Rows that code builds and draws by itself.
    public static MapchipData data_basePlainData, data_pierData, data_golf_startPos, data_entranceObj, data_clubHousePlain;
    public static MapchipData data_extend_plain, data_fence, data_publicRoad;

    /// <summary>Its layer is the layer of all water.</summary>
    public static MapchipData data_golf_lake_base;
    public static Vector<MapchipData> data_golf_greenList = new();

    public int spProcType_, img_, seb_, depth_;

    /// <summary>The facility that this is a piece of, or -1.</summary>
    public int tenantDataId_;
    public int dataState_;

    /// <summary>How much higher a character stands here.</summary>
    public int groundAy_;

    // Further pictures: none, or picture and sprite set of the pack for everything else on the map.
    public int[] mapchipGroundImgId_, mapchipOverWriteImgId_groundUp_, mapchipOverWriteImgId_;

    /// <summary>Covers the joint where four pieces of road meet, or -1.</summary>
    public int mapchipRoadBlockImgId_;
    public int criffImgId_;

    /// <summary>On bridges: the sprite set of the bridge's end, or -1.</summary>
    public int workValue_;

    /// <summary>By frame, or by the rotation of a facility.</summary>
    public int[] addDepth_;
    public int layerId_;

    /// <summary>How balls bounce and roll here.</summary>
    public int boundType_;

    /// <summary>What a step onto the tile costs a walker more.</summary>
    public int addCost_;

    /// <summary>How good a place for a ball this is, and how well one can aim from it in percent.</summary>
    public int posEva_, controlRate_;

    /// <summary>Frame on the small map of a hole, or -1.</summary>
    public int miniMapSebF_;

    /// <summary>The row that moving water shows in its other phase.</summary>
    public int lakeAnimeDataId_;

    public MapchipData() { }
    public MapchipData(string line) => Load(line);

    public void Load(string line)
    {
        var cells = new TableLine(line, 23);
        id_ = cells.Int();
        spProcType_ = cells.Int();
        img_ = cells.Int();
        seb_ = cells.Int();
        depth_ = cells.Int();
        tenantDataId_ = cells.Int();
        dataState_ = cells.Int();
        groundAy_ = cells.Int();
        mapchipGroundImgId_ = cells.Ints();
        mapchipOverWriteImgId_groundUp_ = cells.Ints();
        mapchipOverWriteImgId_ = cells.Ints();
        mapchipRoadBlockImgId_ = cells.Int();
        criffImgId_ = cells.Int();
        workValue_ = cells.Int();
        addDepth_ = cells.Ints();
        layerId_ = cells.Int();
        boundType_ = cells.Int();
        addCost_ = cells.Int();
        posEva_ = cells.Int();
        controlRate_ = cells.Int();
        miniMapSebF_ = cells.Int();
        lakeAnimeDataId_ = cells.Int();
        flag_ = cells.Int();
    }

    /// <summary>Runs once, when all tables are there. Of several rows with the same role the last counts, unless the first is remembered.</summary>
    public static void Setting()
    {
        data_golf_greenList = new Vector<MapchipData>();
        data_golf_lake_base = data_clubHousePlain = null;
        foreach (var row in apdat_.mapchipData_)
        {
            if (row.dataState_ == Mapchip.STATE_PLAIN && row.IsSpProc(SPPROCTYPE_BASE_PLAIN))
                data_basePlainData = row;
            else if (row.IsSpProc(SPPROCTYPE_PIER) && !row.IsSpProc(SPPROCTYPE_PLAIN_SMALLOBJ | SPPROCTYPE_RIVER_EFF | SPPROCTYPE_SEA))
                data_pierData = row;
            if (row.IsSpProc(SPPROCTYPE_GOLF_START))
                data_golf_startPos = row;
            if (row.IsSpProc(SPPROCTYPE_GOLF_GREEN))
                data_golf_greenList.Add(row);
            if (row.IsSpProc(SPPROCTYPE_GOLF_LAKE))
                data_golf_lake_base ??= row;
            if (row.IsSpProc(SPPROCTYPE_ENTRANCEOBJ))
                data_entranceObj = row;
            if (row.IsSpProc(SPPROCTYPE_CLUBHOUSE_PLAIN))
                data_clubHousePlain ??= row;
            if (row.IsSpProc(SPPROCTYPE_EXTEND_GROUND))
                data_extend_plain = row;
            if (row.IsSpProc(SPPROCTYPE_FENCE))
                data_fence = row;
            if (row.IsSpProc(SPPROCTYPE_GOLF_PUBLICROAD))
                data_publicRoad = row;
        }
    }

    public bool IsSpProc(int bit) => BitUtil.Check(spProcType_, bit);

    /// <summary>Null for what belongs to no facility.</summary>
    public TenantData Get_tenantData() => tenantDataId_ == -1 ? null : apdat_.tenantData_[tenantDataId_];

    public static MapchipData Get_baseGreenData() => data_golf_greenList.Get(0);

    /// <summary>For the log.</summary>
    public string Get_name() => $"id={id_}";
}
