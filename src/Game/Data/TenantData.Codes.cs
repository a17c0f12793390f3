namespace data;

// Numbers that the facility table and saves hold.
partial class TenantData
{
    public const int FLAG_INIT = 1;
    public const int FLAG_INIT_NEW = 2;
    public const int FLAG_BUILDABLE = 4;
    public const int FLAG_ROTATE = 8;
    public const int FLAG_ROTATE_INVERSE = 16;

    /// <summary>Takes its time to be built.</summary>
    public const int FLAG_BUILDANIME = 32;
    public const int FLAG_NOT_INCOME = 64;

    /// <summary>Sells from a stock.</summary>
    public const int FLAG_TENANT_GOODS = 128;
    public const int FLAG_TENANT_HAVEFOOD = 256;
    public const int FLAG_TENANT_HAVEBAG = 512;

    /// <summary>Earns money and rises in level with its guests.</summary>
    public const int FLAG_TENANT_INCOME = 1024;

    /// <summary>Never shown as new.</summary>
    public const int FLAG_DEBUGMODE_NOTOPEN = 2048;
    public const int FLAG_CHARA_GOLFPARAMBONUS_USE = 4096;

    public const int TYPE_ELSE = 0;
    public const int TYPE_DUNGEON = 1;
    public const int TYPE_MAPOBJ = 2;
    public const int TYPE_TENANT = 3;

    /// <summary>Roads and all other ground that is laid by rectangles.</summary>
    public const int TYPE_ROAD = 6;
    public const int TYPE_PLAIN = 7;
    public const int TYPE_SEA = 10;
    public const int TYPE_MYHOME = 12;
    public const int TYPE_RESIDENT = 13;
    public const int TYPE_RIVER = 14;
    public const int TYPE_BRIDGE = 15;
    public const int TYPE_PORT = 16;

    public const int ROLE_TENANT = 1;
    public const int ROLE_TABLEEAT = 2;
    public const int ROLE_RETURN = 3;
    public const int ROLE_MAX = 4;

    public const int SPPROCTYPE_WAITINGPLACE = 2;
    public const int SPPROCTYPE_NOTUSE = 4;

    /// <summary>Owned in pieces: placing one takes it from the owned ones and costs no money.</summary>
    public const int SPPROCTYPE_NUMTENANT = 8;
    public const int SPPROCTYPE_DATA_TENANT_ICE = 16;
    public const int SPPROCTYPE_DATA_TENANT_BREAD = 32;
    public const int SPPROCTYPE_DATA_TENANT_MOUNTAIN = 64;
    public const int SPPROCTYPE_SIZE2_SPROUTE = 128;
    public const int SPPROCTYPE_VEHICLEPLACE_HORSE = 256;
    public const int SPPROCTYPE_VEHICLEPLACE_BALLOON = 512;
    public const int SPPROCTYPE_VEHICLEPLACE_AIRSHIP = 1024;
    public const int SPPROCTYPE_TENANT_GUEST_PARAMPUP = 2048;
    public const int SPPROCTYPE_DATA_TENANT_SPGREEN = 4096;
    public const int SPPROCTYPE_DATA_TENANT_MADAKO = 8192;
    public const int SPPROCTYPE_DATA_TENANT_SPA = 16384;
    public const int SPPROCTYPE_DATA_TENANT_TABLE4 = 32768;

    /// <summary>Part of the scenery: an object on its tile, not a facility.</summary>
    public const int SPPROCTYPE_DATA_TENANT_KUNUGITREE = 65536;
    public const int SPPROCTYPE_VEHICLEPLACE_PORT = 131072;

    /// <summary>The footpath.</summary>
    public const int SPPROCTYPE_TENANT_ROAD = 262144;
    public const int SPPROCTYPE_TENANT_RIVER = 524288;
    public const int SPPROCTYPE_TENANT_BRIDGE = 1048576;

    /// <summary>Its pieces join: the frame follows the neighbours.</summary>
    public const int SPPROCTYPE_EDGE_ROAD = 2097152;
    public const int SPPROCTYPE_FAIRWAY = 4194304;
    public const int SPPROCTYPE_BUNKER = 8388608;
    public const int SPPROCTYPE_SIGNBOARD = 16777216;
    public const int SPPROCTYPE_MULTI_BUILDDESTRUCT = 33554432;
    public const int SPPROCTYPE_GREEN = 67108864;
    public const int SPPROCTYPE_SOFA = 134217728;
    public const int SPPROCTYPE_NO_USEDIRECT = 268435456;
    public const int SPPROCTYPE_EQUIP_TREE = 536870912;
    public const int SPPROCTYPE_BUILDARROW_ADJUST = 1073741824;
    public const int SPPROCTYPE_LIGHT_LAKE = int.MinValue;

    public const int ICONTYPE_GREEN = 0;
    public const int ICONTYPE_FAIRWAY = 1;
    public const int ICONTYPE_BANKER = 2;
    public const int ICONTYPE_RUFF = 3;
    public const int ICONTYPE_POND = 4;
    public const int ICONTYPE_BRIDGE = 5;
    public const int ICONTYPE_GOLFOBJECT = 6;
    public const int ICONTYPE_COOK = 7;
    public const int ICONTYPE_SHOP = 8;
    public const int ICONTYPE_GOLF = 9;
    public const int ICONTYPE_NATURE = 10;
    public const int ICONTYPE_EQUIPMENT = 11;

    public const int TENANTPARAM_PRICE = 0;
    public const int TENANTPARAM_QUALITY = 1;
    public const int TENANTPARAM_STOCK = 2;
    public const int TENANTPARAM_UPKEEP = 3;
    public const int TENANTPARAM_MAX = 4;

    public const int USETYPE_NONE = 0;

    /// <summary>The guest is out of sight.</summary>
    public const int USETYPE_TENANTIN = 1;
    public const int USETYPE_STOP = 2;
    public const int USETYPE_MOVE = 5;

    public const int USE_ANIMEYTPE_TATI = 0;
    public const int USE_ANIMEYTPE_SIT = 1;
    public const int USE_ANIMEYTPE_CHEER = 2;
    public const int USE_ANIMEYTPE_SWING_PAT = 3;
    public const int USE_ANIMEYTPE_SWING_SHOT = 4;

    public const int MAPCHIPPATTERN_1_1 = 0;
    public const int MAPCHIPPATTERN_1_2 = 1;
    public const int MAPCHIPPATTERN_2_2 = 2;
    public const int MAPCHIPPATTERN_2_3 = 3;

    /// <summary>Tiles that a facility of each pattern covers.</summary>
    public static readonly int[] SETMAPCHIP_SIZE = [1, 2, 4, 6];

    /// <summary>By pattern and rotation: the offset (x, y) of each tile from where the facility is placed.</summary>
    public static readonly int[][][][] SETMAPCHIP_ADDRESS =
    [
        [[[0, 0]], [[0, 0]], [[0, 0]], [[0, 0]]],
        [[[0, 0], [0, 1]], [[0, 0], [1, 0]], [[0, 0], [0, -1]], [[0, 0], [-1, 0]]],
        [
            [[-1, 1], [-1, 0], [0, 1], [0, 0]], [[-1, 1], [-1, 0], [0, 1], [0, 0]],
            [[-1, 1], [-1, 0], [0, 1], [0, 0]], [[-1, 1], [-1, 0], [0, 1], [0, 0]],
        ],
        [
            [[-1, 2], [-1, 1], [-1, 0], [0, 2], [0, 1], [0, 0]], [[0, 1], [1, 1], [2, 1], [0, 0], [1, 0], [2, 0]],
            [[-1, 0], [-1, -1], [-1, -2], [0, 0], [0, -1], [0, -2]], [[-2, 1], [-1, 1], [0, 1], [-2, 0], [-1, 0], [0, 0]],
        ],
    ];

    // Entries of the build menu that are tools.
    public const int DESTRUCT_TENANTID = -10;
    public const int DESTRUCT_COST = 50;
    public const string DESTRUCT_NAME = "撤去";
    public const int TENANTMOVE_TENANTID = -11;
    public const int TENANTMOVE_COST = 200;
    public const string TENANTMOVE_NAME = "配置替え";
    public const int PIN_TENANTID = -12;
    public const int PIN_COST = 100;
    public const string PIN_NAME = "ピンの位置";

    // What the next tap on the map does.
    public const int TBMODE_B_TENANT = 0;
    public const int TBMODE_B_TENANT2 = 1;
    public const int TBMODE_B_ROAD1 = 2;
    public const int TBMODE_B_ROAD2 = 3;
    public const int TBMODE_D_TENANT = 4;
    public const int TBMODE_D_ROAD1 = 5;
    public const int TBMODE_D_ROAD2 = 6;
    public const int TBMODE_M_TENANT1 = 7;
    public const int TBMODE_M_TENANT2 = 8;
    public const int TBMODE_B_PIN1 = 9;
    public const int TBMODE_B_PIN2 = 10;

    /// <summary>What the player is asked in each mode.</summary>
    public static readonly string[] TBMODE_HELPMSGS =
    [
        "どこに建てますか", "どこまで建てますか", "どこから設置しますか", "どこまで設置しますか", "どこを撤去しますか", "どこから撤去しますか",
        "どこまで撤去しますか", "どれを移動しますか", "どこに移動しますか", "ｽﾀｰﾄ位置を選択してください", "ﾋﾟﾝの位置を選択してください",
    ];
    public const string TBMODE_HELPMSG_D_ROAD2_2 = "<0><0>をどこまで撤去しますか";
}
