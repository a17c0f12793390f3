namespace data;

// Whom a feature pleases.
partial class AttributeData
{
    const int Ages = 6;

    // Results, by age group.
    static readonly int[] work_generationPopularAry = new int[Ages];
    static readonly int[] work_generationAddAry = new int[Ages];
    static readonly int[] work_generationAddAry2 = new int[Ages];

    static readonly Vector<AttributeData> work_attributeDataList = new();

    /// <summary>Weight in the draw at work.</summary>
    public int value1_;

    /// <summary>How much fonder each age group grows. The next call reuses the array.</summary>
    /// <param name="attributeValue">Points of the feature.</param>
    /// <param name="advertiseData">The campaign for it, or null.</param>
    public int[] Get_generationAddAry(int attributeValue, AdvertiseData advertiseData)
    {
        var (weights, gains) = (work_generationPopularAry, work_generationAddAry);
        var total = Advertise.Convert_attributeValueToGenerationPopular(attributeValue) + (advertiseData?.Get_generationPopularBonusValue() ?? 0);
        var weightSum = 0;
        for (var age = 0; age < Ages; age++)
            weightSum += weights[age] = generationPopular_[age] + (advertiseData?.generationPopularBonus_[age] ?? 0);
        var gainSum = 0;
        for (var age = 0; age < Ages; age++)
            gainSum += gains[age] = weightSum == 0 ? 0 : total * weights[age] / weightSum;
        for (var age = 0; gainSum == 0 && age < Ages; age++)
        {
            if (weights[age] > 0)
                gains[age]++;
        }
        return gains;
    }

    /// <summary>The same as up to three plus signs for each age group.</summary>
    public int[] Get_generationAddAry_plusNum(int value, AdvertiseData advertiseData)
    {
        var gains = Get_generationAddAry(value, advertiseData);
        var signs = work_generationAddAry2;
        Array.Clear(signs);
        for (var rest = GameUtil.RateConvert(value, 1, 70, 1, 18, true); rest > 0; rest--)
        {
            var top = ArrayUtil.GetHighIndex(gains);
            if (gains[top] <= 0)
                break;
            signs[top] = Math.Min(signs[top] + 1, 3);
            gains[top] /= 2;
        }
        return signs;
    }

    /// <summary>A feature about as hard to come by as the mark says, of those that suit a circle of guests.</summary>
    public static AttributeData Get_randomData_fromEva(int eva, GroupData groupData)
    {
        work_attributeDataList.RemoveAllElements();
        FillForDraw(row => Array.Exists(groupData.attributeDataIdAry_, ids => Array.IndexOf(ids, row.id_) >= 0));
        if (work_attributeDataList.IsEmpty())
            FillForDraw(_ => true);
        var weights = new int[work_attributeDataList.Size()];
        for (var i = 0; i < weights.Length; i++)
        {
            var row = work_attributeDataList.Get(i);
            row.value1_ = GameUtil.RateConvert(Math.Abs(eva / 100 - row.difficultImage_), 5, 0, 1, 10, false);
            weights[i] = row.value1_;
        }
        return work_attributeDataList.Get(GameUtil.GetAryRateIndex2(weights));
    }

    static void FillForDraw(Func<AttributeData, bool> isWanted)
    {
        foreach (var row in apdat_.attributeData_)
        {
            if (row.Check(FLAG_GOLF) && isWanted(row))
                work_attributeDataList.Add(row);
        }
    }
}
