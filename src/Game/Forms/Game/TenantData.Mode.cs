namespace data;

// What the build tool does next, and what it tells the player meanwhile.
partial class TenantData
{
    public const string TBMODE_HELPMSG_OUTMAP = "マップ内を選択してください";
    public const string TBMODE_HELPMSG_EXISTTENANT = "建設物があります";
    public const string TBMODE_HELPMSG_NOTSELECT = "そこは建設できません";
    public const string TBMODE_HELPMSG_NOTSELECT_MOVE = "そこは移動できません";
    public const string TBMODE_HELPMSG_DESTRUCT = "撤去しました";
    public const string TBMODE_HELPMSG_BUILD = "建設しました";
    public const string TBMODE_HELPMSG_BUILD_ROAD = "<0>を設置しました";
    public const string TBMODE_HELPMSG_ANOTHERCOURSE = "他のコース上です";
    public const string TBMODE_HELPMSG_OUTCOURSE = "コース外です";
    public const string TBMODE_HELPMSG_SELECT_GOLFCOUSE = "ゴルフエリアを選択しましょう";
    public const string TBMODE_HELPMSG_SELECT_CLUBHOUSE = "クラブハウス内を選択しましょう";
    public const string TBMODE_HELPMSG_NOTSELECT_CLUBHOUSE = "<0>はクラブハウス内に建設することができません";
    public const string TBMODE_HELPMSG_NOTSELECT_ELSEAREA = "そのエリアは撤去できません";
    public const string TBMODE_HELPMSG_NOTDESTRUCT = "それは撤去できません";
    public const string TBMODE_HELPMSG_FROMCOURSE = "コースの中から始めてください";

    /// <summary>Ticks for which a message shows in place of the question.</summary>
    const int MessageTime = 20;

    /// <summary>In the player's language.</summary>
    public static string tbmode_helpMsg = "";

    /// <summary>Ticks that a message still shows; 0: the question of the mode.</summary>
    static int tbmode_helpMsgCnt;

    public static void ChangeTBMode(int nextMode)
    {
        tenantBuildMode = nextMode;
        SetHelpMsgInit();
    }

    /// <summary>Asks what the mode wants to know.</summary>
    public static void SetHelpMsgInit()
    {
        tbmode_helpMsgCnt = 0;
        // What is laid in rows wants a second tile, too.
        var isFirstOfTwo = tenantBuildMode == TBMODE_B_TENANT && Get_buildTenantData() is { IsLaidInRows: true };
        tbmode_helpMsg = Language.LT(TBMODE_HELPMSGS[isFirstOfTwo ? TBMODE_B_ROAD1 : tenantBuildMode]);
        if (tenantBuildMode != TBMODE_D_ROAD2 || FindKindToRemove() is not { } kind)
            return;
        const string Place = "<0>";
        var text = Language.LT(TBMODE_HELPMSG_D_ROAD2_2);
        tbmode_helpMsg = StringUtil.Replace(text.Remove(text.IndexOf(Place, StringComparison.Ordinal), Place.Length),
            $"{AppData.COLOR_TAG_BLUE}{Language.LT(kind.Get_name(false))}</co>");
    }

    static TenantData FindKindToRemove()
    {
        var piece = apdat_.map_.Get_mapchip(firstSelectAddress[0], firstSelectAddress[1])?.Get_mapchipDataId(firstSelectLayer);
        return Array.Find(apdat_.tenantData_, row => row.mapchipDataId_.Length > 0 && row.Get_buildBaseMapchipData().id_ == piece);
    }

    /// <summary>Tells something for a moment.</summary>
    public static void SetHelpMsg(string helpMsg) => (tbmode_helpMsg, tbmode_helpMsgCnt) = (Language.LT(helpMsg), MessageTime);

    /// <summary>Once in every tick of building.</summary>
    public static void UpdateHelpMsg()
    {
        if (tbmode_helpMsgCnt > 0 && --tbmode_helpMsgCnt == 0)
            SetHelpMsgInit();
    }
}
