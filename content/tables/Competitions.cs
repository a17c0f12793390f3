/*
 * Fills the table of competitions from a fixed list. Each entry names its group, cost, invitation
 * and the terms for entering, which Holes and Known write as triples of kind, subject and target.
 * Build walks the list in order, flattens the terms into number arrays and derives two more
 * values: a mark from the position in the list and a number from the group.
 */
namespace Larkmoor.Tables;

static class Competitions
{
    const int OpenTournament = 1, FirstToBeFound = 2;
    /// <summary>
    /// The kind of a term, which says whether its second number is one of the three parameters
    /// below or a Feature.
    /// </summary>
    const int HoleParameter = 17, HoleFeature = 18;
    /// <summary>
    /// The same order as the first three entries of Hole in Facilities.
    /// </summary>
    const int Price = 0, View = 1, Difficulty = 2;

    /// <summary>
    /// Terms come last so that an entry can list as many as it wants; the Dewdrop Cup has one, the
    /// Lark Open three.
    /// </summary>
    sealed record Row(Text Name, int Group, int Cost, Text Request, params (int Kind, int Data, int Target)[] Terms);

    /// <summary>
    /// Holes(View, 120) becomes (17, 1, 120).
    /// </summary>
    static (int, int, int) Holes(int parameter, int target) => (HoleParameter, parameter, target);
    static (int, int, int) Known(Feature feature, int target) => (HoleFeature, (int)feature, target);

    /// <summary>
    /// The Lark Open has to stay first and the Dewdrop Cup second, or their marks go to others.
    /// Groups 1 to 4 appear twice, and their second cup costs more: 800 and 1,800 for group 1.
    /// </summary>
    static readonly Row[] rows =
    [
        new(("ひばりオープン", "Lark Open"), 0, 3_000, ("最強の6人が待っています", "Six champions are waiting."), Known(Feature.Japanese, 100), Holes(Price, 200), Holes(View, 200)),
        new(("あさつゆ杯", "Dewdrop Cup"), 1, 800, ("まずは朝の一打から！", "It starts with one shot in the morning!"), Holes(View, 120)),
        new(("放課後カップ", "After-School Cup"), 2, 900, ("宿題は…あとで！", "Homework? Later!"), Known(Feature.Critters, 60), Holes(View, 120)),
        new(("縁側まったり杯", "Porch Trophy"), 3, 1_100, ("お茶がさめるまでに、一回り", "One round before the tea gets cold."), Known(Feature.Quiet, 60), Holes(View, 160)),
        new(("港の大漁杯", "Big Catch"), 4, 1_200, ("今日は、波より芝だ！", "Today the turf beats the surf!"), Known(Feature.Waterside, 80), Holes(Price, 110)),
        new(("おやつ選手権", "Snack Masters"), 5, 1_400, ("3時集合！遅刻は、おやつ抜き", "Three o'clock sharp. Bring a spoon."), Known(Feature.Sweet, 60), Holes(View, 180)),
        new(("ひつじ追い杯", "Sheep Chase"), 6, 1_500, ("先頭は、ひつじです", "The sheep are in the lead."), Known(Feature.Ranch, 100), Holes(Difficulty, 140)),
        new(("名画の一打", "Still Life Cup"), 7, 1_700, ("動かないで！いま打ちます", "Hold still! I'm putting."), Known(Feature.Scenic, 100), Holes(View, 260)),
        new(("筋肉感謝祭", "Muscle Gala"), 8, 1_900, ("腕まくりの準備はいいか！", "Roll up your sleeves!"), Known(Feature.Mighty, 100), Holes(Difficulty, 240)),
        new(("真夜中の9番", "Midnight Nine"), 9, 2_100, ("足音は、たぶん気のせい", "Those footsteps? Probably nothing."), Known(Feature.Spooky, 100), Holes(Difficulty, 260)),
        new(("夜会ゴルフ", "Velvet Evening"), 10, 2_300, ("白手ぶくろでお願いします", "White gloves, if you please."), Known(Feature.Posh, 140), Holes(Price, 180), Holes(View, 300)),
        new(("未知との一打", "Strange Tee"), 11, 2_600, ("着陸の場所を空けてください", "Kindly keep the landing area free."), Known(Feature.Space, 160), Holes(View, 320), Holes(Difficulty, 300)),
        new(("あさつゆ王座", "Dewdrop Crown"), 1, 1_800, ("早起きの王さまを決めます", "Who is king of the early birds?"), Known(Feature.Leafy, 120), Holes(Difficulty, 200)),
        new(("卒業コンペ", "Graduation Cup"), 2, 1_900, ("笑いすぎは、1打罰です", "One stroke penalty for giggling."), Known(Feature.Silly, 120), Holes(View, 240)),
        new(("お茶会杯", "Teatime Cup"), 3, 2_000, ("昔話は、最後のコースまで", "Old stories until the last hole."), Known(Feature.OldTime, 120), Holes(View, 280)),
        new(("港まつり杯", "Harbour Fair"), 4, 2_200, ("大漁旗をふって、いざ！", "Flags up, and off we go!"), Known(Feature.Wide, 110), Holes(Difficulty, 220)),
    ];

    public static Table Build()
    {
        var table = new Table("compeData.txt", 9);
        foreach (var row in rows)
        {
            // Count is read before the row is in, so it is 0 for the first entry and 1 for the
            // second. The group gives 70 points a step: 0 for the Lark Open, 770 for group 11, and
            // the limit of 1000 would first hold at group 15. Both cups of one group get the same
            // number. Each term grows a leading 0, so the Dewdrop Cup stores one array, 0, 17, 1,
            // 120.
            table.Add(row.Name, table.Count switch { 0 => OpenTournament, 1 => FirstToBeFound, _ => 0 }, row.Group, Math.Min(1000, 70 * row.Group),
                row.Request, row.Terms.Select(t => new[] { 0, t.Kind, t.Data, t.Target }).ToArray(), row.Cost, 0);
        }
        return table;
    }
}
