namespace game;

// What the club house is known for, and what it is called.
partial class UserData
{
    /// <summary>Price and quality of all facilities from which on the strongest adjective holds.</summary>
    const int GreatClubHouse = 500;

    /// <summary>What its facilities give to which feature; see the ELEMENTINDEX_ constants.</summary>
    public Vector<int[]> clubHouseAttributeList_ = new();

    /// <summary>The features of the club house, the strongest first. Their elements tell what gives them.</summary>
    /// <param name="list">An empty one.</param>
    public void Create_clubHouseAttributeList(ref Vector<AttributeData> list)
    {
        clubHouseAttributeList_.RemoveAllElements();
        foreach (var tenant in tenantList_)
        {
            if (!IsInClubHouse(tenant))
                continue;
            var kind = tenant.Get_tenantData();
            foreach (var line in kind.attributeParam_)
                Add_clubHouseAttributeList(line[0], AttributeData.ELEMENTTYPE_TENANT, kind.id_, GetAttributePoint(tenant, kind, line));
        }
        ListAttributes(clubHouseAttributeList_, list);
    }

    public void Add_clubHouseAttributeList(int attributeDataId, int type, int typeDataId, int point)
    {
        foreach (var element in clubHouseAttributeList_)
        {
            if (element[AttributeData.ELEMENTINDEX_00_DATAID] != attributeDataId || element[AttributeData.ELEMENTINDEX_01_TYPE] != type
                || element[AttributeData.ELEMENTINDEX_02_TYPEDATAID] != typeDataId)
                continue;
            element[AttributeData.ELEMENTINDEX_03_NUM]++;
            element[AttributeData.ELEMENTINDEX_04_POINT] += point;
            return;
        }
        clubHouseAttributeList_.Add([attributeDataId, type, typeDataId, 1, point]);
    }

    /// <summary>The features of a hole, the strongest first. Their elements tell what gives them.</summary>
    public static void Create_courseAttributeList(Course course, ref Vector<AttributeData> list)
    {
        list.RemoveAllElements();
        ListAttributes(course.attributeList_, list);
    }

    static void ListAttributes(Vector<int[]> elements, Vector<AttributeData> list)
    {
        ClearElements();
        foreach (var element in elements)
            apdat_.attributeData_[element[AttributeData.ELEMENTINDEX_00_DATAID]].elementList_.Add(element);
        AddCountedAttributes(list);
    }

    /// <summary>Null when the club house is known for nothing.</summary>
    public AttributeData Get_clubHouse_attributeData() =>
        paramI_[PARAMI_ATTRIBUTEDATAID] == -1 ? null : apdat_.attributeData_[paramI_[PARAMI_ATTRIBUTEDATAID]];

    public void Set_clubHouse_attributeDataId(int dataId) => paramI_[PARAMI_ATTRIBUTEDATAID] = dataId;
    public int Get_clubHouse_attributeId_month() => paramI_[PARAMI_ATTRIBUTE_DATAID_MONTH];
    public void Set_clubHouse_attributeId_month(int attributeDataId) => paramI_[PARAMI_ATTRIBUTE_DATAID_MONTH] = attributeDataId;
    public string Get_clubHouse_attributeName() => paramS_[PARAMS_ATTRIBUTE_NAME];
    public void Set_clubHouse_attributeName(string str) => paramS_[PARAMS_ATTRIBUTE_NAME] = str;

    /// <summary>Names the club house after its best feature, and after its prices or its quality.</summary>
    public string Create_clubHouse_attributeName()
    {
        paramS_[PARAMS_ATTRIBUTE_NAME_OLD] = Get_clubHouse_attributeName();
        var attributes = new Vector<AttributeData>();
        Create_clubHouseAttributeList(ref attributes);
        var best = attributes.FirstElement();
        Set_clubHouse_attributeName(best == null
            ? Language.LT("さびれたｸﾗﾌﾞ")
            : Language.LT("<0><1>ｸﾗﾌﾞ", $"{GetClubHouseAdjective()}\t{best.Get_coursePartsName(0)}"));
        Set_clubHouse_attributeDataId(best?.id_ ?? -1);
        return Get_clubHouse_attributeName();
    }

    string GetClubHouseAdjective()
    {
        var (priced, price, quality) = (0, Get_clubHouseAllParam(TenantData.TENANTPARAM_PRICE), Get_clubHouseAllParam(TenantData.TENANTPARAM_QUALITY));
        foreach (var tenant in tenantList_)
            priced += tenant.Get_tenantData().Is_paramAble(TenantData.TENANTPARAM_PRICE) ? 1 : 0;
        var (words, value) = priced > tenantList_.Size() - priced
            ? (CourseNameData.data_clubHouse_price, price * 20 / 100)
            : (CourseNameData.data_clubHouse_quality, quality);
        Log.Print($"■UserData Create_clubHouse_attributeName() ch, value1 = {price}, value2 = {quality}");
        return Language.LT(words.comment_[GameUtil.RateConvert(value, 0, GreatClubHouse, 0, words.comment_.Length - 1, true)]);
    }

    /// <summary>A value of all facilities together, wherever they stand.</summary>
    public int Get_clubHouseAllParam(int tenantParamId)
    {
        var sum = 0;
        foreach (var tenant in tenantList_)
        {
            if (tenant.Get_tenantData().Is_paramAble(tenantParamId))
                sum += tenant.Get_param(tenantParamId, true);
        }
        return sum;
    }
}
