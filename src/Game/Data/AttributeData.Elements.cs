/*
 * Gathers what gives a feature its points and turns the sum into a score, a rank and a value for
 * that rank. Add_elementParam merges points into elementList_, whose rows are laid out by the
 * ELEMENTINDEX_ constants. Get_rankingScore weights their sum by eva_rare_, Get_rankingScoreRank
 * finds the rank, and Get_rankingUpPopular reads the value for it. The list has to be filled
 * before a score is asked for, since an empty one gives 0.
 */
namespace data;

// What gives a hole, the club house or the resort its features. Each of them fills the lists anew when it is counted, so
// they describe whatever was counted last.
partial class AttributeData
{
    public const int ELEMENTTYPE_TENANT = 0;
    public const int ELEMENTTYPE_TENANT_SERVICE = 1;
    public const int ELEMENTTYPE_ITEM = 2;
    public const int ELEMENTTYPE_ROAD = 3;
    public const int ELEMENTTYPE_COURSE = 4;

    // What of a hole itself counts.
    public const int ELEMENTTYPE_COURSE_DATAID_DIFFICULT = 0;
    public const int ELEMENTTYPE_COURSE_DATAID_COURSELENGTH = 1;
    public const int ELEMENTTYPE_COURSE_DATAID_COURSELENGTHSHORT = 2;

    /// <summary>The feature.</summary>
    public const int ELEMENTINDEX_00_DATAID = 0;
    public const int ELEMENTINDEX_01_TYPE = 1;

    /// <summary>Row or number of what gives it.</summary>
    public const int ELEMENTINDEX_02_TYPEDATAID = 2;
    public const int ELEMENTINDEX_03_NUM = 3;
    public const int ELEMENTINDEX_04_POINT = 4;
    public const int ELEMENTINDEX_MAX = 5;

    /// <summary>
    /// Indexed by the ELEMENTTYPE_ numbers, so the order must stay the same.
    /// </summary>
    public static readonly string[] ELEMENTTYPE_NAME = ["施設", "施設ｻｰﾋﾞｽ", "アイテム", "道", "コース"];

    /// <summary>
    /// Rising limits, each exclusive. A rank indexes both tables, so they need equal lengths.
    /// </summary>
    public static readonly int[] RANK_DATA = [50, 200, 450, 800, 1200, 1600, 2000];
    public static readonly int[] RANKING_UPPOPULAR_DATA = [5, 5, 10, 10, 15, 20, 30];

    public Vector<int[]> elementList_ = new();

    /// <summary>
    /// Type and source together are the key: (2, 7, 30) and then (2, 7, 20) leave one row with 50
    /// points.
    /// </summary>
    public void Add_elementParam(int elementId, int dataId, int point)
    {
        foreach (var element in elementList_)
        {
            if (element[ELEMENTINDEX_01_TYPE] != elementId || element[ELEMENTINDEX_02_TYPEDATAID] != dataId)
                continue;
            element[ELEMENTINDEX_04_POINT] += point;
            return;
        }
        elementList_.Add([0, elementId, dataId, 0, point]);
    }

    public int Get_elementPointSum()
    {
        var sum = 0;
        foreach (var element in elementList_)
            sum += element[ELEMENTINDEX_04_POINT];
        return sum;
    }

    /// <summary>
    /// The type decides which table dataId points into; for a course it is one of the COURSE_DATAID
    /// numbers. Unknown pairs give an empty text.
    /// </summary>
    public static string Get_elementName(int elementId, int dataId) => (elementId, dataId) switch
    {
        (ELEMENTTYPE_TENANT or ELEMENTTYPE_ROAD, _) => Language.LT("<0>を建設", apdat_.tenantData_[dataId].Get_name(false)),
        (ELEMENTTYPE_TENANT_SERVICE, _) => Language.LT("<0>のｻｰﾋﾞｽ", apdat_.tenantData_[dataId].Get_name(false)),
        (ELEMENTTYPE_ITEM, _) => Language.LT("<0>を使う", apdat_.itemData_[dataId].Get_name(true)),
        (ELEMENTTYPE_COURSE, ELEMENTTYPE_COURSE_DATAID_DIFFICULT) => Language.LT("コースの悪い評価"),
        (ELEMENTTYPE_COURSE, ELEMENTTYPE_COURSE_DATAID_COURSELENGTH) => Language.LT("コースの広さ"),
        (ELEMENTTYPE_COURSE, ELEMENTTYPE_COURSE_DATAID_COURSELENGTHSHORT) => Language.LT("コースの狭さ"),
        _ => "",
    };

    /// <summary>Rare features count more.</summary>
    public int Get_rankingScore()
    {
        // Both halves meet at 1 for a rarity of 500, so the score doesn't jump there. At 1000, 200
        // points count as 300.
        var factor = eva_rare_ < 500
            ? GameUtil.RateConvert(eva_rare_, 0, 500, 0.3f, 1f, true)
            : GameUtil.RateConvert(eva_rare_, 500, 1000, 1f, 1.5f, true);
        return (int)(factor * Get_elementPointSum());
    }

    public static int Get_rankingScoreRank(int score)
    {
        // A score of 49 has rank 0 and 50 has rank 1. From 2000 on no limit is found, and the last
        // rank, 6, is used.
        var rank = Array.FindIndex(RANK_DATA, limit => score < limit);
        return rank < 0 ? RANK_DATA.Length - 1 : rank;
    }

    public static int Get_rankingUpPopular(int rank) => RANKING_UPPOPULAR_DATA[rank];
}
