/*
 * Fills the table of combinations that a hole can show: two things side by side, a large enough
 * patch of one ground, a green in water, or enough points of certain features. Build writes each
 * through a local Add, and the type says how the other values of the row are to be read. The gain
 * is stored as one array in the order price, view, difficulty.
 */
namespace Larkmoor.Tables;

/// <summary>What belongs together on a hole. Each first discovery is a small feast.</summary>
static class Combinations
{
    /// <summary>
    /// The type gives first and second their meaning: width and length of a rectangle, a number of
    /// tiles, or feature points. Things and Island need no measure and leave both at 0.
    /// </summary>
    const int Things = 0, FairwayRectangle = 1, Sand = 3, LongGrass = 4, Island = 5, FeaturePoints = 6, WideWater = 7;

    public static Table Build()
    {
        var table = new Table("courseCombiData.txt", 10);
        // Named parts of the gain keep the three numbers apart in the rows; the array that is
        // stored has only their order.
        void Add(Text name, int type, Place[] places, Feature[] features, int first, int second, (int Price, int View, int Difficulty) gain, Text explain) =>
            table.Add(name, type, places, features, first, second, new[] { gain.Price, gain.View, gain.Difficulty }, explain, 0);

        // The only row with two measures, 3 by 6. The explanation repeats them in both languages,
        // so a change belongs in three places; the same goes for the tile counts below.
        Add(("まっすぐ自慢", "Straight & Proud"), FairwayRectangle, [Place.Fairway], [], 3, 6, (10, 10, 0), ("3×6マスのフェアウェイ", "A fairway of three by six."));
        Add(("砂の海", "Sea of Sand"), Sand, [Place.Bunker], [], 10, 0, (0, 10, 60), ("つながったバンカー10マス", "Ten tiles of bunker in one piece."));
        Add(("もじゃもじゃ", "Shaggy"), LongGrass, [Place.Rough], [], 14, 0, (0, 15, 40), ("つながったラフ14マス", "Fourteen tiles of rough in one piece."));
        Add(("鏡の水面", "Looking Glass"), WideWater, [Place.Pond], [], 12, 0, (5, 40, 30), ("つながった池12マス", "Twelve tiles of water in one piece."));
        Add(("浮島グリーン", "Island Green"), Island, [Place.Green], [], 0, 0, (20, 50, 60), ("水にかこまれたグリーン", "A green with water all round."));
        // From here six rows name two places each and carry no measure.
        Add(("お花見", "Blossom Picnic"), Things, [Place.Cherry, Place.StoneLantern], [], 0, 0, (10, 30, 0), ("さくらと石どうろう", "A cherry tree and a stone lamp."));
        Add(("ひつじ日和", "Sheep Weather"), Things, [Place.Sheep, Place.Windmill], [], 0, 0, (10, 40, 0), ("ひつじと風車", "A sheep and a windmill."));
        Add(("砂漠の旅", "Caravan"), Things, [Place.Camel, Place.Pyramid], [], 0, 0, (20, 40, 20), ("ラクダとピラミッド", "A camel and a pyramid."));
        Add(("冬じたく", "Winter Coats"), Things, [Place.Fir, Place.Snowman], [], 0, 0, (10, 40, 10), ("もみの木と雪だるま", "A fir and a snowman."));
        Add(("星の通り道", "Starry Lane"), Things, [Place.MoonRock, Place.StarLamp], [], 0, 0, (25, 60, 20), ("月の石と星くず灯", "A moon rock and a star lamp."));
        Add(("たこの散歩", "Octopus Stroll"), Things, [Place.GreatOctopus, Place.GiantShell], [], 0, 0, (20, 50, 30), ("マダコさまと大きな貝", "The Great Octopus and a giant shell."));
        // The only row that fills the features. Its 150 is meant for each of the two, not for
        // their sum.
        Add(("王さまの庭", "King's Garden"), FeaturePoints, [Place.FlowerBed], [Feature.Flowery, Feature.Scenic], 150, 0, (30, 60, 0), ("花と絶景の特徴が、各150", "Flowery and Scenic, 150 points each."));
        return table;
    }
}
