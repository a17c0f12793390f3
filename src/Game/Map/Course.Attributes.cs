namespace game;

// The features of a hole, and how strong each is. The strongest gives the hole its name.
partial class Course
{
    const int LongHoleTiles = 100;
    const int AttributeLevelStep = 200;

    /// <summary>A hole of so many tiles begins to count as short, and one of so many does so fully.</summary>
    static readonly int[] COURSELENGTHSHORT_MAPCHIPNUM = [40, 10];

    // Features with the points of all their elements.
    static readonly Vector<int[]> mainAttributeDataList = new();

    static Vector<AttributeData> work_nickNameDataList = new();

    /// <summary>Entries as <see cref="AttributeData.elementList_"/> holds them, the strongest first.</summary>
    public Vector<int[]> attributeList_;

    public void Cal_attributeList()
    {
        attributeList_.RemoveAllElements();
        foreach (var tile in mapchipList_)
        {
            for (var layer = 0; layer < Mapchip.DATALAYER_MAX; layer++)
            {
                if (tile.Get_mapchipData(layer)?.Get_tenantData() is { } tenant)
                    AddFeatures(tenant);
            }
        }
        AddFeaturesOfTheHole();
        GameUtil.ExchangeSort(attributeList_, static (a, b) => a[AttributeData.ELEMENTINDEX_04_POINT] > b[AttributeData.ELEMENTINDEX_04_POINT]);
    }

    void AddFeatures(TenantData tenant)
    {
        foreach (var feature in tenant.attributeParam_)
        {
            var point = GameUtil.RateConvert(tenantDataLv_[tenant.id_], 1, tenant.xlsMaxLv_, feature[1], feature[2], true);
            Add_attributeList(feature[0], AttributeData.ELEMENTTYPE_TENANT, tenant.id_, point);
        }
    }

    void AddFeaturesOfTheHole()
    {
        var (size, limits) = (mapchipList_.Size(), COURSELENGTHSHORT_MAPCHIPNUM);
        if (size >= LongHoleTiles)
        {
            Add_attributeList(AttributeData.data_courseLength.id_, AttributeData.ELEMENTTYPE_COURSE,
                AttributeData.ELEMENTTYPE_COURSE_DATAID_COURSELENGTH, size);
        }
        if (size <= limits[0])
        {
            Add_attributeList(AttributeData.data_courseLengthShort.id_, AttributeData.ELEMENTTYPE_COURSE,
                AttributeData.ELEMENTTYPE_COURSE_DATAID_COURSELENGTHSHORT, GameUtil.RateConvert(size, limits[0], limits[1], 1, 100, true));
        }
        // Also without any point.
        Add_attributeList(AttributeData.data_difficult.id_, AttributeData.ELEMENTTYPE_COURSE,
            AttributeData.ELEMENTTYPE_COURSE_DATAID_DIFFICULT, Get_pointBad() * 3);
    }

    public void Add_attributeList(int attributeDataId, int type, int typeDataId, int point)
    {
        foreach (var entry in attributeList_)
        {
            if (entry[AttributeData.ELEMENTINDEX_02_TYPEDATAID] != typeDataId || entry[AttributeData.ELEMENTINDEX_00_DATAID] != attributeDataId
                || entry[AttributeData.ELEMENTINDEX_01_TYPE] != type)
                continue;
            entry[AttributeData.ELEMENTINDEX_03_NUM]++;
            entry[AttributeData.ELEMENTINDEX_04_POINT] += point;
            return;
        }
        attributeList_.Add([attributeDataId, type, typeDataId, 1, point]);
    }

    /// <summary>Points of one feature.</summary>
    public int Get_attributeScore(int checkAttributeDataId)
    {
        var sum = 0;
        foreach (var entry in attributeList_)
            sum += entry[AttributeData.ELEMENTINDEX_00_DATAID] == checkAttributeDataId ? entry[AttributeData.ELEMENTINDEX_04_POINT] : 0;
        return sum;
    }

    /// <summary>Features and their points, the strongest first. The next call reuses the list.</summary>
    public static Vector<int[]> RankAttributes(Vector<int[]> entries)
    {
        mainAttributeDataList.RemoveAllElements();
        foreach (var entry in entries)
        {
            var (id, point) = (entry[AttributeData.ELEMENTINDEX_00_DATAID], entry[AttributeData.ELEMENTINDEX_04_POINT]);
            if (FindPair(mainAttributeDataList, id) is { } known)
                known[1] += point;
            else
                mainAttributeDataList.Add([id, point]);
        }
        GameUtil.ExchangeSort(mainAttributeDataList, IsStronger);
        return mainAttributeDataList;
    }

    static readonly Func<int[], int[], bool> IsStronger = static (a, b) => a[1] > b[1];

    static int[] FindPair(Vector<int[]> pairs, int id)
    {
        foreach (var pair in pairs)
        {
            if (pair[0] == id)
                return pair;
        }
        return null;
    }

    public int Get_attributeScoreTop() => attributeList_.IsEmpty() ? 0 : RankAttributes(attributeList_).Get(0)[1];

    /// <summary>The feature that the hole is known for, or null.</summary>
    public AttributeData Get_mainAttributeData() => attributeList_.IsEmpty() ? null : apdat_.attributeData_[RankAttributes(attributeList_).Get(0)[0]];

    public int Get_attributeLv() => paramI_[PARAMI_ATTRIBUTE_SCORE] / AttributeLevelStep + 1;

    public void Set_attributeId_month(int attributeDataId) => paramI_[PARAMI_ATTRIBUTE_DATAID_MONTH] = attributeDataId;

    /// <summary>What the hole was known for at the last month's end, or null.</summary>
    public AttributeData Get_attributeData_month() =>
        paramI_[PARAMI_ATTRIBUTE_DATAID_MONTH] == -1 ? null : apdat_.attributeData_[paramI_[PARAMI_ATTRIBUTE_DATAID_MONTH]];

    /// <summary>Names the hole by its features and remembers the strongest.</summary>
    public void Set_attributeInfo()
    {
        Set_courseName(Create_attributeCourseName());
        UserData.Create_courseAttributeList(this, ref work_nickNameDataList);
        var top = work_nickNameDataList.FirstElement();
        paramI_[PARAMI_ATTRIBUTE_DATAID] = top?.id_ ?? 0;
        paramI_[PARAMI_ATTRIBUTE_SCORE] = top?.Get_elementPointSum() ?? 0;
    }

    public void Proc_setAttributeInfo() => Set_attributeInfo();
}
