namespace form;

// Fixed numbers and texts of the small screens. All in one file: some are made from others, and C# fills the fields of several
// files in no set order. Times are updates, and each counts from the start unless it says otherwise. Screens read them only;
// fields that begin with "work" are theirs to fill.
partial class SubForm
{
    // Entries of the menus.
    public const int MENU_COURSE = 0;
    public const int MENU_BUILD = 1;
    public const int MENU_ACTION = 2;
    public const int MENU_INFO = 3;
    public const int MENU_SYSTEM = 4;
    public const int MENU_COURSE_COMPE = 5;
    public const int MENU_COURSE_CREATE = 6;
    public const int MENU_COURSE_LIST = 7;
    public const int MENU_RANKUP_TOWN = 8;
    public const int MENU_SHOP = 9;
    public const int MENU_ADVERTISE = 10;
    public const int MENU_GUEST_REQUEST = 11;
    public const int MENU_INFO_TOWN = 12;
    public const int MENU_INFO_MEMBERLIST = 13;
    public const int MENU_INFO_GROUPLIST = 14;
    public const int MENU_INFO_TENANT_LIST = 15;
    public const int MENU_INFO_GENERAION_LIST = 16;
    public const int MENU_INFO_COURSE_LIST = 17;
    public const int MENU_INFO_COURSECOMBI_LIST = 18;
    public const int MENU_SAVE = 19;
    public const int MENU_CONFIG = 20;
    public const int MENU_TUTORIAL = 21;
    public const int MENU_RANKING = 22;
    public const int MENU_EXIT = 23;
    public const int MENU_CONTINUE = 24;
    public const int MENU_NEWGAME = 25;
    public const int MENU_DELETE = 26;
    public const int MENU_TITLE = 27;
    public const int MENU_DEBUG = 28;

    public static readonly string[] MENU_STR =
    [
        "コース", "建設", "役場", "情報", "ｼｽﾃﾑ", "ゴルフコンペ", "コース作成", "コース強化", "ランクアップ", "ショップ",
        "宣伝をする", "お客の要望", "全体情報", "お客一覧", "グループ一覧", "施設一覧", "世代人気", "コース一覧", "ｺｰｽ組み合わせ", "セーブ",
        "設定変更", "遊び方", "ハイスコア", "ゲーム終了", "続きから", "最初から", "削除する", "タイトルへ", "ﾃﾞﾊﾞｯｸｺﾏﾝﾄﾞ",
    ];

    /// <summary>Left and right soft key of each screen, as numbers of the hub's soft labels.</summary>
    static readonly int[][] softLabels_ = MakeSoftLabels();

    static int[][] MakeSoftLabels()
    {
        var labels = new int[108][];
        for (var type = 0; type < labels.Length; type++)
            labels[type] = [0, 2];
        foreach (var type in (int[])[0, 7, 13, 22, 23, 24, 25, 30, 31, 32, 36, 37, 38, 45, 46, 47, 48, 49, 50, 61, 76, 77, 78, 87, 90, 91, 92, 96, 97, 99, 100, 103])
            labels[type][1] = 0;
        (labels[TYPE_MAIN_MENU][0], labels[TYPE_SYSTEM_MENU][0]) = (5, 5);
        (labels[TYPE_BUILD_YOKO][0], labels[TYPE_SHOPPING_TENANT][0]) = (6, 6);
        foreach (var type in (int[])[19, 26, 27, 57, 58, 59])
            labels[type][0] = 11;
        labels[TYPE_COURSE_DEVEL_RESULT_COURSE] = [11, 0];
        (labels[TYPE_COURSE_LIST][0], labels[TYPE_COURSE_INFO][0]) = (12, 12);
        (labels[TYPE_GUEST_LIST][0], labels[TYPE_GUEST_INFO][0]) = (13, 13);
        labels[TYPE_COMPE_COURSE_ADD][0] = 10;
        return labels;
    }

    /// <summary>Of each effect over the small screens: kind of motion, distance, time of the motion, time until it ends.</summary>
    static readonly int[][] EFFECT_DATA = [[0, 0, 12, 12], [1, 50, 20, 20], [0, 0, 12, 12], [0, 0, 10, 10], [2, 15, 10, 28], [0, 0, 10, 10]];

    static readonly Vector<int[]> effect_ = new();

    /// <summary>How long what was built or moved shines.</summary>
    public static readonly int EFF_CHANGE_TIME = 15;

    // Talks, messages, newsletter.
    static readonly int[] EVENTMSG_ANIME = [5, 45, 55];

    /// <summary>Width, height, space between lines, size of the letters.</summary>
    static readonly int[] TALKFORM_TEXTLAYOUT_DATA = [171, 64, 5, 12];
    static readonly int[] EVENT_GLAD_ANIME = [10, 24, 25];
    static readonly int[] EVENT_BACKMINI_CLIPDATA = [4, 4, 60, 60];

    // Settings: quality, speed, window, owner, music, sounds.
    static readonly string[] CONFIG_NAMES = ["画質", "スピード", "画面", "運営者", "BGM", "効果音"];
    static readonly string[][] CONFIG_VALUE_NAMES = [["高", "低"], ["高速", "普通"], ["ウィンドウ", "全画面"], ["男", "女"], [], []];
    static readonly int[] CONFIG_VALUES =
    [
        GameView.VALUE_QUALITY, GameView.VALUE_GAMESPEED, GameView.VALUE_ORIENTATION,
        GameView.VALUE_USERGENDER, GameView.VALUE_BGM_VOLUME, GameView.VALUE_SE_VOLUME,
    ];

    /// <summary>The highest value comes first.</summary>
    static readonly bool[] CONFIG_VALUE_REVERSE = [true, true, false, false, false, false];
    static readonly int[] CONFIG_VALUE_MAX = [2, 2, 2, 2, 6, 6];
    static readonly string[] CONFIG_EXPLAIN =
    [
        "低くすると一部の演出や表示がカットされ速度が改善します",
        "ゲームの動作速度を変更します<br><co=FF1800>ｹﾞｰﾑをｸﾘｱすると変更できます</co>",
        "ウィンドウ表示と全画面表示を切り替えます",
        "運営者の性別を変更します",
        "ゲーム中のボリュームを設定します",
        "ゲーム中のボリュームを設定します",
    ];
    static readonly int[] MANUAL_ANIME_SWINTTIME = [12, 20, 22, 24, 49];

    // Final score. -1: as long as it takes.
    static readonly int[] CLEARPOINT_ANIME = [15, -1, 15];
    static readonly string[] CP_NAME = ["所持金", "世代人気Lv", "ｺｰｽ満足度", "うでまえ", "ｸﾞﾙｰﾌﾟLv"];
    static readonly int[] CLEARPOINT_TROPHY_DATA = [0, 150000, 300000, 500000];
    public static readonly string[] TROPHY_NAME = ["", "銅の", "銀の", "金の", "金のｳﾞｧﾝﾄ"];

    // New game.
    static readonly int[] NEWGAME_CHEER_ANIME = [6, 12, 18, 24];
    static readonly int[] NEWGAME_PAGE1_ANIME = [40];

    // Prizes: lengths of the steps, with somebody who hands the prize over and without.
    static readonly int[] ANIME_GETOBJEVENT_CHARAJUMP_ANIME = [4, 6, 10, 12];
    static readonly int ANIME_GETOBJEVENT_CHARAJUMP_DIS = 3;
    static readonly int[] ANIME_GETOBJEVENT_TIME = [8, ANIME_GETOBJEVENT_CHARAJUMP_ANIME[^1], 8, 15, 5, 9, 8, 29, 10];
    static readonly int[] ANIME_GETOBJEVENT2_TIME = [8, 9, 4, 47, 8];

    /// <summary>By how much a line at the bottom of a window can be touched around it.</summary>
    static readonly int[][] DLGSEL_TRECT = [[-20, -20, 40, 40], [-20, -20, 40, 40], [-20, -20, 40, 40], [-20, -20, 40, 40], [-20, -20, 40, 40], [-20, -20, 40, 40]];

    // Shop.
    public static readonly string[] SHOPMODE_HELPMSGS = ["何を買いますか", "何を売りますか"];
    public static string shopMode_helpMsg = "";
    public static int shopMode_helpMsgCnt, shopMode_helpMsgMoney, shopMode_helpMsgDataId;

    /// <summary>Size from before <see cref="SetFontSize"/>.</summary>
    static int fontSize = 12;

    static readonly Vector work_guestRequestList = new();

    // Steps of a tournament's set-up and of a new hole, and the order in which they are shown.
    public static readonly string[] TOURNAMENTTOP_NAME = ["コースを決める", "賞品を決める", "宣伝を実行する", "企画を決める", "大会スタート"];
    static readonly int[] TOURNAMENTTOP_DIRECTARY = [3, 1, 0, 2, 4];
    public static readonly string[] COURSECREATE_NAME = ["ｺｰｽの開拓", "ｽﾀｰﾄ･ﾋﾟﾝ", "ｺｰｽｶﾞｲﾄﾞ", "ｸﾞﾘｰﾝ", "次へ", "名前の変更", "ﾊﾟﾗﾒｰﾀ確認", "ｺｰｽの特徴", "完成！", "完成！"];
    static readonly int[][] COURSECREATE_DIRECTARY = [[1, 3, 2, 4], [8], [5, 9]];
    static readonly string[] TOURNAMENT_COURSENUM_NAME = ["３コース", "４コース", "５コース", "６コース", "７コース", "８コース", "９コース"];
    static readonly int[] TOURNAMENT_COURSENUM_DATA = [3, 4, 5, 6, 7, 8, 9];

    // Town and facilities.
    static readonly string[] BUILD_YOKO_CATEGORY_NAME = ["ｺﾞﾙﾌ基礎", "ｺｰｽｵﾌﾞｼﾞｪ", "ｸﾗﾌﾞﾊｳｽ"];
    static readonly int[] TENANTLVUP_ANIME_P1 = [5, 45, 20];

    /// <summary>-1: until nothing flies any more.</summary>
    static readonly int[] TENANTITEM_ANIME_P1 = [20, 30, 20, -1];
    static readonly int[] TENANTITEM_ANIME_P2 = [10, 6, 10, 34, 10, 20, 10];
    static readonly string[] INFOTOWN_ELEMENT_NAME = ["お客数", "ｸﾞﾙｰﾌﾟ数", "ｺﾝﾍﾟ数", "施設数", "ｺｰｽ数", "宣伝実行"];
    static readonly int[] INFOTOWN_ELEMENT_ICONSEBF = [5, 6, 4, 2, 1, 3];
    static readonly int[] TOWNRANKUP_NEW_ANIME1 = [30, 60, 75, 95, 105, 125, 165, 225];
    static readonly int[] TOWNRANKUPANIMENEW_JUMP_ANIME = [20, 30];
    static readonly int[][] RANKUPANIMENEW_BACKCHARA_POS = [[48, 58], [33, 63], [18, 68], [136, 58], [151, 63], [166, 68]];
    static readonly int[][] WORK_RANKUPANIMENEW_CHARAPOSDATA = [[89, 115], [120, 115]];
    static readonly int[] YEARAWARS_COUNTANIME = [20, 40, 60, 80, 100];
    static readonly int[] YEARAWARS_ANIME_DATA = [60, YEARAWARS_COUNTANIME[^1] + 60, YEARAWARS_COUNTANIME[^1] + 72, YEARAWARS_COUNTANIME[^1] + 92];

    // Guests, lessons, competitions.
    static readonly string[] SORTID_NAME = ["基本の並び", "満足度順", "がんばり順", "獲得勲章順", "Lv順", "HP順", "攻撃力順", "防御力順", "魔法力順"];
    static readonly int[] MANYHUMAN_ANIME = [60, 70];
    static readonly int[] GUESTLIST_REQUESTARY = new int[4];
    static readonly int[] LESSON_RESULT_P2 = [10, 41, 10, 30, 10];
    static readonly int[] LESSON_ANIME_SWINTTIME = [12, 20, 22, 24, 34];
    static readonly int[] LESSON_ANIME_ONE = [10, 30, 68];
    static readonly int[] LESSON_ANIME = [10, 3 * LESSON_ANIME_ONE[^1] + 10, 3 * LESSON_ANIME_ONE[^1] + 24, 3 * LESSON_ANIME_ONE[^1] + 44];
    static readonly string[][] LESSON_ANIME_FUKIDASI = [["がんばってこー!"], ["そこだ!", "なるほど", "いいね!", "サイコー", "うまい!", "ナイス!", "いいぞ!"]];

    /// <summary>-1: as long as the steps of the shot take.</summary>
    static readonly int[] LESSONANIME_NEWVER_ANIME = [10, -1, 20, -1, 20, -1, 10];
    static readonly int[] LESSONANIME_STEP_ANIME = [10, -1, -1, 30, 10, 40, 10];
    static readonly int[] LANEVER_ANIME_SWINGTIME = [12, 20, 22, 24, 49];
    static readonly int[] LANEVER_ANIME_PATTIME = [12, 20, 60];
    static readonly int[][] LANEWVER_TARGET_DATA = [[100, 100], [30, 90], [20, 80]];
    static readonly string[][] LANEWVER_FUKIDASHI = [["うーむ", "なかなか", "ﾅｲｽｼｮｯﾄ!"], ["うーむ", "なかなか", "ﾅｲｽｼｮｯﾄ!"], ["うーむ", "おしい!", "ﾅｲｽﾊﾟｯﾄ!"]];

    /// <summary>Kind of prize and amount.</summary>
    static readonly int[][] LESSON_TRESURE_DATA = [[5, 1000], [9, 10], [9, 20], [9, 30]];
    static readonly int[][] LESSONANIME_DRAWID_ARY = [[0, 1, 2, 3, 4, 5], [0, 1, 2, 5, 3, 4]];
    static readonly int[] COMPECLOSE_ANIME1 = [30, 60, 75, 95, 135];
    static readonly int[] COMPETARGETEXP_ANIME_DATA = [2, 14, 24, 79, 85], AREALIST_ANIME_DATA = [2, 14, 24, 79, 85];
    static readonly int[] EVENTMEMBER_ANIME = [45, 45];
    static readonly int[] EVENTCLEARREQUEST_ANIME = [45];

    /// <summary>From the first to the second over ten updates.</summary>
    static readonly int[] EFFECT_ALPHA = [50, 0];
    static readonly float[] EFFECT_SCALE = [1, 2, 0];

    // Places in the screens' work arrays.
    const int WORKI_QUESTFINISH_JINGLE = 0;
    const int WORKI_QUESTFINISH_MAX = 1;
    const int WORKI_YEARAWARS_ORDER = 0;
    const int WORKI_YEARAWARS_ORDER_PRI = 1;
    const int WORKI_YEARAWARS_BONUSVALUE = 2;
    const int WORKI_YEARAWARS_MAX = 3;
    const int WORKI_YAR_JINGLE = 0;
    const int WORKI_YAR_MAX = 1;
    const int WORKI_EVENTMEMBER_JINGLE = 0;
    const int WORKI_EVENTMEMBER_MAX = 1;
    const int WORKI_EVENTCLEARREQUEST_JINGLE = 0;
    const int WORKI_EVENTCLEARREQUEST_MAX = 1;
    const int WORKI_EVENT_GLM_JINGLE = 0;
    const int WORKI_EVENT_GLM_MAX = 1;

    static int[] work_infoFriendDirectElementList;
    static int[][] COURSEDEVEL_RESULTARY, WORK_LESSON_VALUE, COMPETARGETEXP_ANIMEVALUE;
    static Course[] work_courseAry_;
    static readonly int[] work_generationList_effPos = new int[2], work_rankUpAnimeNew_charaPos = new int[2];
}
