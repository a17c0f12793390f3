namespace data;

// What a kind is worth at each level, and how it is named and priced.
partial class TenantData
{
    /// <summary>Quality and stock up to this become marks up to 1000.</summary>
    const int FullValue = 50;
    const int ViewWorlds = 30;

    public static readonly string[] ICONTYPE_NAME =
        ["ｸﾞﾘｰﾝ", "ﾌｪｱｳｪｲ", "ﾊﾞﾝｶｰ", "ﾗﾌ", "池", "橋", "ｺﾞﾙﾌｵﾌﾞｼﾞｪ", "食事", "買い物", "ゴルフ", "自然", "設備"];

    static readonly int[] work_attributeViewWorldAry = new int[ViewWorlds];

    public int Get_maxLv() => xlsMaxLv_;
    public bool Is_lvUpAble() => Check(FLAG_TENANT_INCOME);

    public int Get_param(int paramId, int lv) => paramId is < 0 or >= TENANTPARAM_MAX
        ? 0
        : GameUtil.RateConvert(lv, 1, xlsMaxLv_, xls_tenantParam_[paramId][0], xls_tenantParam_[paramId][1], true);

    /// <summary>Quality and stock as marks up to 1000; money as it is.</summary>
    public int Get_evaParam(int tenantParamId, int lv)
    {
        var value = Get_param(tenantParamId, lv);
        return tenantParamId is TENANTPARAM_PRICE or TENANTPARAM_UPKEEP ? value : GameUtil.RateConvert(value, 0, FullValue, 0, 1000, true);
    }

    /// <summary>Whether the parameter means anything for this kind.</summary>
    public bool Is_paramAble(int paramId) => paramId switch
    {
        TENANTPARAM_PRICE or TENANTPARAM_QUALITY => Check(FLAG_TENANT_INCOME),
        TENANTPARAM_STOCK => Check(FLAG_TENANT_GOODS),
        _ => true,
    };

    /// <summary>The value that a hole gains most of: price, scenery or difficulty.</summary>
    public int Get_topCourseParamId()
    {
        var (top, best) = (0, 0);
        for (var i = 0; i < Math.Min(xls_courseParam_.Length, 3); i++)
        {
            if (xls_courseParam_[i][0] > best)
                (top, best) = (i, xls_courseParam_[i][0]);
        }
        return top;
    }

    /// <summary>The theme that most of its features belong to, or -1.</summary>
    public int Get_attributeViewWorldIndex()
    {
        Array.Clear(work_attributeViewWorldAry);
        foreach (var feature in attributeParam_)
        {
            var world = apdat_.attributeData_[feature[0]].viewWorld_;
            if (world != -1)
                work_attributeViewWorldAry[world]++;
        }
        var (top, most) = (-1, 0);
        for (var world = 0; world < ViewWorlds; world++)
        {
            if (work_attributeViewWorldAry[world] > most)
                (top, most) = (world, work_attributeViewWorldAry[world]);
        }
        return top;
    }

    public bool HasAttribute(int attributeId)
    {
        foreach (var feature in attributeParam_)
        {
            if (feature[0] == attributeId)
                return true;
        }
        return false;
    }

    /// <summary>Research points that make it known: for holes the nature kind, for the club house those of contented guests.</summary>
    public int Get_buyCostType() => category_ != 2 ? UserData.COSTTYPE_RP_NATURE : UserData.COSTTYPE_RP_SATISFY;

    /// <summary>Numbered pieces are paid already.</summary>
    public int Get_buildCost() => IsSpProc(SPPROCTYPE_NUMTENANT) ? 0 : buildCost_;

    /// <param name="pic">With the icon of its kind before it.</param>
    public string Get_name(bool pic) => pic ? $"<pic=typ{icon_}>{name_}" : name_;

    public static string Get_iconTypeName(int iconId, bool pic) => (pic ? $"<pic=typ{iconId}>" : "") + Language.LT(ICONTYPE_NAME[iconId]);

    /// <summary>An entry of the build menu: a kind, a tool, or -1 for an empty place, which changes nothing.</summary>
    public static void Proc_setBuildInfo(int tenantDataId, ref string name, ref int cost, ref bool notCheck_buildCost, ref string explain)
    {
        switch (tenantDataId)
        {
            case PIN_TENANTID:
                (name, cost) = (PIN_NAME, PIN_COST);
                break;
            case TENANTMOVE_TENANTID:
                (name, cost) = (TENANTMOVE_NAME, TENANTMOVE_COST);
                explain = Language.LT("施設やｺﾞﾙﾌｺｰｽｵﾌﾞｼﾞｪｸﾄを移動します");
                break;
            case DESTRUCT_TENANTID:
                (name, cost, notCheck_buildCost) = (DESTRUCT_NAME, DESTRUCT_COST, true);
                explain = Language.LT("施設やｺﾞﾙﾌｺｰｽｵﾌﾞｼﾞｪｸﾄを撤去します");
                break;
            case -1:
                break;
            default:
                var row = apdat_.tenantData_[tenantDataId];
                (name, cost, explain) = (row.Get_name(false), row.Get_buildCost(), row.explain_);
                break;
        }
    }
}
