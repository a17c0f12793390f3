/*
 * Tracks the points that items add to features and lets them fade. Add_attributeParam turns the
 * pairs in attributeParam_ into entries of elementList_, one for each feature, and then has the
 * town's totals recalculated. Update_attributeParamMonth counts down an entry's months before it
 * shrinks the temporary part; the lasting part is left alone.
 */
namespace data;

// Features that items have strengthened. They fade month by month.
partial class ItemData
{
    public const int ELEMENTINDEX_00_ATTRIBUTEID = 0;
    public const int ELEMENTINDEX_01_FIXVALUE = 1;
    public const int ELEMENTINDEX_02_TEMPVALUE = 2;

    /// <summary>Months until the points begin to fade.</summary>
    public const int ELEMENTINDEX_03_UPMONTHNUM = 3;
    public const int ELEMENTINDEX_MAX = 4;

    public const int ATTRIBUTE_UPMONTHNUM = 8;
    public const int ATTRIBUTE_UPMONTHNUM2 = 4;
    public const float ATTRIBUTE_TEMPVALUE_MONTHRATE = 0.85f;

    /// <summary>Chance in percent that a point stays for good.</summary>
    public const int ATTRIBUTE_FIXRATE = 0;

    public Vector<int[]> elementList_ = new();

    public void Add_attributeParam(int addNum, bool isMultiBonus)
    {
        for (; addNum > 0; addNum--)
        {
            foreach (var feature in attributeParam_)
            {
                var lasting = Get_addAttributeFixParam(feature[1]);
                // The lasting share is taken out of the total, not added to it. A feature worth 5
                // gives 10 with the bonus, and with a lasting share of 0 all 10 can fade.
                AddElement(feature[0], lasting, (isMultiBonus ? feature[1] * 20 / 10 : feature[1]) - lasting);
            }
        }
        udat_.Cal_townAttributeAll();
    }

    void AddElement(int attributeId, int lasting, int fading)
    {
        foreach (var element in elementList_)
        {
            if (element[ELEMENTINDEX_00_ATTRIBUTEID] != attributeId)
                continue;
            element[ELEMENTINDEX_01_FIXVALUE] += lasting;
            element[ELEMENTINDEX_02_TEMPVALUE] += fading;
            // Months do not add up: 0 starts again at 8, 1 to 3 are raised to 4, and 4 or more
            // stay.
            element[ELEMENTINDEX_03_UPMONTHNUM] = element[ELEMENTINDEX_03_UPMONTHNUM] switch
            {
                0 => ATTRIBUTE_UPMONTHNUM,
                < ATTRIBUTE_UPMONTHNUM2 => ATTRIBUTE_UPMONTHNUM2,
                var months => months,
            };
            return;
        }
        elementList_.Add([attributeId, lasting, fading, ATTRIBUTE_UPMONTHNUM]);
    }

    /// <param name="baseAddValue">Not used.</param>
    public int Get_addAttributeFixParam(int baseAddValue) => ATTRIBUTE_FIXRATE > 0 && GameUtil.Random(100) < ATTRIBUTE_FIXRATE ? 1 : 0;

    public void Update_attributeParamMonth()
    {
        foreach (var element in elementList_)
        {
            // Eight calls use up 8 months and the ninth is the first to fade. The cast drops
            // fractions, so 10 points become 8, 6, 5, 4, 3, 2 and then 1, where the lower limit
            // holds them.
            if (element[ELEMENTINDEX_03_UPMONTHNUM] > 0)
                element[ELEMENTINDEX_03_UPMONTHNUM]--;
            else if (element[ELEMENTINDEX_02_TEMPVALUE] != 0)
                element[ELEMENTINDEX_02_TEMPVALUE] = Math.Max((int)(element[ELEMENTINDEX_02_TEMPVALUE] * ATTRIBUTE_TEMPVALUE_MONTHRATE), 1);
        }
    }
}
