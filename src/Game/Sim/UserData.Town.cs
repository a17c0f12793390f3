namespace game;

// What the resort as a whole is known for.
partial class UserData
{
    // Places of an increase.
    public const int TOWNATTRIBUTETREND_INDEX_DATAID = 0;
    public const int TOWNATTRIBUTETREND_INDEX_ADD = 1;
    public const int TOWNATTRIBUTETREND_INDEX_MONTHCNT = 2;

    /// <summary>Increases by feature over all months. Every question fills it anew.</summary>
    public static Vector<int[]> work_townAttributeTrendList = new();

    /// <summary>The strongest first.</summary>
    public Vector<AttributeData> townAttributeList_ = new();

    /// <summary>What grew in which step: feature, by how much, 0.</summary>
    public Vector<int[]> townAttributeTrendList_ = new();

    /// <summary>Counts what the facilities in the club house give to each feature.</summary>
    public void Cal_townAttributeAll()
    {
        ClearElements();
        foreach (var tenant in tenantList_)
        {
            if (!IsInClubHouse(tenant))
                continue;
            var kind = tenant.Get_tenantData();
            foreach (var line in kind.attributeParam_)
                apdat_.attributeData_[line[0]].Add_elementParam(AttributeData.ELEMENTTYPE_TENANT, kind.id_, GetAttributePoint(tenant, kind, line));
        }
        townAttributeList_.RemoveAllElements();
        AddCountedAttributes(townAttributeList_);
    }

    static bool IsInClubHouse(Tenant tenant) => Map.Is_inClubHouse(tenant.baseAddress_[0], tenant.baseAddress_[1]);

    /// <param name="line">Feature, points at the first level, points at the last.</param>
    static int GetAttributePoint(Tenant tenant, TenantData kind, int[] line) =>
        GameUtil.RateConvert(tenant.Get_lv(), 1, kind.xlsMaxLv_, line[1], line[2], true);

    static void ClearElements()
    {
        foreach (var attribute in apdat_.attributeData_)
            attribute.elementList_.RemoveAllElements();
    }

    /// <summary>Adds the features that have something to count, the strongest first.</summary>
    static void AddCountedAttributes(Vector<AttributeData> list)
    {
        foreach (var attribute in apdat_.attributeData_)
        {
            if (!attribute.elementList_.IsEmpty())
                list.Add(attribute);
        }
        GameUtil.ExchangeSort(list, static (a, b) => a.Get_elementPointSum() > b.Get_elementPointSum());
    }

    public void Set_townAttributeValue()
    {
        Cal_townAttributeAll();
        foreach (var attribute in apdat_.attributeData_)
            attribute.paramI_[AttributeData.PARAMI_ATTRIBUTEVALUE_MONTH_NOW] = attribute.Get_elementPointSum();
    }

    public void Copy_townAttributeValue()
    {
        foreach (var attribute in apdat_.attributeData_)
            attribute.paramI_[AttributeData.PARAMI_ATTRIBUTEVALUE_MONTH_PRI] = attribute.paramI_[AttributeData.PARAMI_ATTRIBUTEVALUE_MONTH_NOW];
    }

    /// <param name="isGameStart">There is nothing yet to compare with.</param>
    public void Proc_townAttributeTrend(bool isGameStart)
    {
        Set_townAttributeValue();
        if (!isGameStart)
            Create_townAttributeTrendList();
        Copy_townAttributeValue();
    }

    /// <summary>The trends change only with <see cref="Proc_townAttributeTrend"/>.</summary>
    public void Update_townAttributeTrend() { }

    public void Create_townAttributeTrendList()
    {
        foreach (var attribute in apdat_.attributeData_)
        {
            var values = attribute.paramI_;
            var increase = values[AttributeData.PARAMI_ATTRIBUTEVALUE_MONTH_NOW] - values[AttributeData.PARAMI_ATTRIBUTEVALUE_MONTH_PRI];
            if (increase > 0)
                townAttributeTrendList_.Add([attribute.id_, increase, 0]);
        }
    }

    /// <summary>All increases together, the greatest first.</summary>
    public Vector<int[]> Get_townAttributeTrendList()
    {
        var list = work_townAttributeTrendList;
        list.RemoveAllElements();
        foreach (var trend in townAttributeTrendList_)
            AddTrend(list, trend[TOWNATTRIBUTETREND_INDEX_DATAID], trend[TOWNATTRIBUTETREND_INDEX_ADD]);
        GameUtil.ExchangeSort(list, static (a, b) => a[TOWNATTRIBUTETREND_INDEX_ADD] > b[TOWNATTRIBUTETREND_INDEX_ADD]);
        return list;
    }

    static void AddTrend(Vector<int[]> list, int attributeId, int increase)
    {
        foreach (var trend in list)
        {
            if (trend[TOWNATTRIBUTETREND_INDEX_DATAID] != attributeId)
                continue;
            trend[TOWNATTRIBUTETREND_INDEX_ADD] += increase;
            return;
        }
        list.Add([attributeId, increase, 0]);
    }

    /// <summary>What grew most, else what is strongest. Null when there is neither.</summary>
    public AttributeData Get_topTownAttributeTrend() => Get_attributeDataTrendOrder(0) ?? Get_attributeDataOrder(0);
    public AttributeData Get_attributeDataOrder(int order) => order < townAttributeList_.Size() ? townAttributeList_.Get(order) : null;

    public AttributeData Get_attributeDataTrendOrder(int order)
    {
        var list = Get_townAttributeTrendList();
        return order < list.Size() ? apdat_.attributeData_[list.Get(order)[TOWNATTRIBUTETREND_INDEX_DATAID]] : null;
    }

    public string Get_attributeTownName() =>
        Language.LT("<0><1>タウン", $"{Get_attributeDataOrder(0)?.name_}\t{Get_attributeDataOrder(1)?.name_}");
}
