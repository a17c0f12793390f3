namespace game;

// How strong a campaign is.
partial class Advertise
{
    const int LevelStep = 200;

    /// <summary>A value below each of these has its place as rank.</summary>
    static readonly int[] ADVERTISEVALUE_RANKDATA = [150, 350, 550, 750, 1000, 1500, 10000];

    /// <summary>Remembers name and score of the place as they are now.</summary>
    /// <param name="course">Null for the club house.</param>
    public void Set_attributeInfo(Course course) => (paramS_[PARAMS_ATTRIBUTE_NAME], paramI_[PARAMI_ATTRIBUTE_SCORE]) = course == null
        ? (udat_.Get_clubHouse_attributeName(), Get_attributeScoreTop())
        : (course.Get_courseName(), course.paramI_[Course.PARAMI_ATTRIBUTE_SCORE]);

    public int Get_attributeScoreTop() => attributeList_.IsEmpty() ? 0 : Course.RankAttributes(attributeList_).Get(0)[1];

    /// <summary>What it stands for. Null when the place was known for nothing.</summary>
    public AttributeData Get_mainAttributeData() =>
        attributeList_.IsEmpty() ? null : apdat_.attributeData_[Course.RankAttributes(attributeList_).Get(0)[0]];

    public int Get_nickNameDataScore() => paramI_[PARAMI_ATTRIBUTE_SCORE];
    public int Get_nickNameDataLv() => Get_nickNameDataScore() / LevelStep + 1;

    /// <summary>Some features draw more people than others.</summary>
    public int Get_attributeValue() => Get_nickNameDataScore() * (Get_mainAttributeData()?.multiAdvertiseEff_ ?? 0) / 100;

    /// <summary>How much fonder the resort's guests grow of a feature with so many points, over all age groups.</summary>
    public static int Convert_attributeValueToGenerationPopular(int attributeValue) =>
        attributeValue == 0 ? 0 : Math.Max(GameUtil.RateConvert(attributeValue, 0, 1000, 5, 50, false), 5);

    public int Get_attributeValueToGenerationPopularSum() => Convert_attributeValueToGenerationPopular(Get_attributeValue());

    public static int Get_advertiseValueRank(int advertiseValue)
    {
        var rank = 0;
        while (rank < ADVERTISEVALUE_RANKDATA.Length - 1 && advertiseValue >= ADVERTISEVALUE_RANKDATA[rank])
            rank++;
        return rank;
    }
}
