/*
 * Builds the rows for what is laid and placed on the holes: Grounds for turf, sand, water and
 * paths, Objects for trees, animals and monuments. Grounds carry their own numbers, which Ground
 * and Lake put in place, and Sold moves a row from the starting stock to the merchant. Objects get
 * nearly everything from their rank: Small reads the numbers from Economy.Objects, and Tree, Big
 * and Prize change a copy of its result. As in the club house, a later "with" replaces what an
 * earlier step has set.
 */
namespace Larkmoor.Tables;

// What lies and stands on the holes.
static partial class Facilities
{
    /// <summary>
    /// Bridge, sign and paths are written out in full, because they have no values for the hole and
    /// no levels that Ground would have to fill in. Plain ground is there from the start; wrapped
    /// in Sold, it loses that flag and gets a price in points. The numbers after the cost are
    /// price, view, difficulty and upkeep.
    /// </summary>
    static Row[] Grounds() =>
    [
        Ground(Place.Green, ("グリーン", "Green"), ("ピンのまわりの、市松模様の芝", "Chequered turf around the pin of a hole."),
            Icon.Green, 90, (4, 9), (2, 6), (1, 3), (3, 4), IsGreen),
        Ground(Place.Fairway, ("フェアウェイ", "Fairway"), ("2色に刈った芝。ボールがよく飛びます", "Mown in two greens. Balls fly far from here."),
            Icon.Fairway, 40, (2, 4), (2, 6), (1, 2), (1, 1), IsFairway),
        Ground(Place.Bunker, ("バンカー", "Bunker"), ("白い砂と、だれかが忘れたスコップ", "Pale sand and somebody's toy spade."),
            Icon.Bunker, 60, (0, 1), (1, 3), (6, 16), (2, 2), IsBunker),
        Ground(Place.Rough, ("ラフ", "Rough"), ("ひざまでの草。ボールがかくれんぼします", "Knee-high tufts. Balls play hide-and-seek."),
            Icon.Rough, 20, (0, 1), (1, 3), (4, 10), (0, 0), 0, Feature.Leafy),
        Lake(Place.Pond, ("池", "Pond"), ("ゆっくり輪が広がる青い水", "Blue water with slow rings."), 120, (0, 1), (4, 9), (7, 16), (2, 2), 0, 0, Feature.Waterside),
        new(Place.Bridge, ("橋", "Bridge"), ("水をわたる板の橋。手すりはロープです", "Planks over the water, with a rope to hold."))
        {
            Kind = Kind.Bridge, Icon = Icon.Bridge, Page = Page.Base, Special = Crossing, Cost = 60, SoldFrom = 0, PointCost = 4,
            Features = FeaturePoints((8, 18), [Feature.Adventure]), Flags = Flags.Buildable | Flags.Turns,
        },
        new(Place.GuideSign, ("コースガイド", "Guide Sign"), ("コース番号の看板。1コースに1つ必要です", "The hole's number on a board. One for each."))
        {
            Kind = Kind.Object, Icon = Icon.Object, Page = Page.Base, Special = Sign, Cost = 0, Flags = Flags.Start | Flags.Buildable | Flags.Turns,
        },
        new(Place.CartPath, ("カート道", "Cart Path"), ("カート用の砂利道。コースを囲めます", "Gravel with two tracks. It can edge a hole."))
        {
            Kind = Kind.Ground, Icon = Icon.Equipment, Page = Page.Base, Special = JoinsNeighbours, Cost = 15, Flags = Flags.Start | Flags.Buildable,
        },
        new(Place.Footpath, ("歩道", "Footpath"), ("お客さまを案内する敷石の道", "Warm flagstones that lead the guests."))
        {
            Kind = Kind.Ground, Icon = Icon.Equipment, Page = Page.Base, Special = JoinsNeighbours | Path, Cost = 15, Flags = Flags.Start | Flags.Buildable,
        },
        Sold(1, Ground(Place.VelvetGreen, ("絹のグリーン", "Velvet Green"), ("昔の9番コースに残っていた、絹のような芝", "Silky turf, found on the old ninth."),
            Icon.Green, 260, (7, 14), (6, 16), (2, 5), (6, 8), IsGreen | SpecialGreen, Feature.Flowery)),
        Sold(2, Ground(Place.WhiteBunker, ("白砂バンカー", "White Bunker"), ("波の形にならした真っ白な砂", "White sand, raked into waves."),
            Icon.Bunker, 240, (2, 5), (4, 10), (10, 26), (4, 4), IsBunker, Feature.Posh)),
        Sold(4, Lake(Place.GlowingPond, ("光る池", "Glowing Pond"), ("夜になると、星がとけこむ池", "At night some of the stars are in it."), 900, (4, 9), (14, 32), (9, 22), (8, 8), Shining, 4, Feature.Space, Feature.Waterside)),
        Sold(1, Ground(Place.HeatherRough, ("ヒースのラフ", "Heath Rough"), ("むらさきのヒース。8月が見ごろです", "Purple heather. At its best in August."),
            Icon.Rough, 110, (1, 2), (6, 14), (6, 14), (2, 2), 0, Feature.Flowery, Feature.Leafy)),
    ];

    /// <summary>
    /// The four pairs have the same type, so two of them swapped would still compile: keep price,
    /// view, difficulty, upkeep, the order in which Hole stores them. JoinsNeighbours is added to
    /// whatever special is passed, and a caller with nothing special passes 0. Features may be left
    /// out, as for the Green; the points of those that are named run from 8 to 18.
    /// </summary>
    static Row Ground(Place id, Text name, Text explain, Icon icon, int cost, (int, int) price, (int, int) view, (int, int) difficulty, (int, int) upkeep, int special, params Feature[] features) =>
        new(id, name, explain)
        {
            Kind = Kind.Ground, Icon = icon, Page = Page.Base, Special = special | JoinsNeighbours, Cost = cost,
            Hole = [price, view, difficulty, upkeep], Strengthen = [10, 30], MaxLevel = Economy.ObjectLevels,
            Features = FeaturePoints((8, 18), features), Flags = Flags.Start | Flags.Buildable,
        };

    /// <summary>
    /// Water is added before Ground adds its own mark, so a lake has both, plus Shining for the
    /// Glowing Pond. The kind has to be set last, since Ground makes it plain ground. A lake always
    /// goes through Sold, even the Pond with rank 0, which costs 6 points. The Glowing Pond is
    /// wrapped in Sold once more; the outer rank would win, and both are 4.
    /// </summary>
    static Row Lake(Place id, Text name, Text explain, int cost, (int, int) price, (int, int) view, (int, int) difficulty, (int, int) upkeep, int special, int rank, params Feature[] features) =>
        Sold(rank, Ground(id, name, explain, Icon.Pond, cost, price, view, difficulty, upkeep, special | Water, features)) with { Kind = Kind.Lake };

    /// <summary>Bought from the merchant from a town rank on.</summary>
    static Row Sold(int rank, Row row) => row with
    {
        Rank = rank, SoldFrom = rank, PointCost = Economy.Objects[rank].Points,
        Flags = row.Flags & ~Flags.Start,
    };

    /// <summary>
    /// The number after the id is the town rank, and it sets cost, effect, points and building time
    /// together. To make a thing dearer or stronger, move it to another rank or change
    /// Economy.Objects for all of that rank. Oak and Flower Bed repeat the flags of their builder,
    /// because Start alone would replace them. Bamboo sets Background only and so gives up the mark
    /// of a planted tree, but keeps the nature points.
    /// </summary>
    static Row[] Objects() =>
    [
        Tree(Place.Oak, NotSold, ("オーク", "Oak"), ("まるい木。ひばりが1羽住んでいます", "A round crown with one lark in it."), Feature.Leafy) with { Flags = Flags.Start | Flags.Buildable | Flags.TakesTime },
        Tree(Place.Cherry, 0, ("さくら", "Cherry Tree"), ("枝いっぱいの、もも色の雲", "A pink cloud on a stem."), Feature.Blossom, Feature.Japanese),
        Tree(Place.Palm, 1, ("ヤシの木", "Palm"), ("少しかたむいて、実が2つ", "Leaning a little. Two coconuts."), Feature.Tropical),
        Tree(Place.Fir, 2, ("もみの木", "Fir"), ("雪をかぶった、3段のスカート", "Three skirts, dusted with snow."), Feature.Snowy),
        Tree(Place.Bamboo, 1, ("竹やぶ", "Bamboo"), ("6本の竹と、すずめが1羽", "Six stalks and a sparrow."), Feature.Japanese, Feature.Quiet) with { Special = Background },
        Small(Place.FlowerBed, NotSold, ("花だん", "Flower Bed"), ("手押し車いっぱいのチューリップ", "Tulips in a wheelbarrow."), Feature.Flowery) with { Flags = Flags.Start | Flags.Buildable | Flags.Turns | Flags.TakesTime, Icon = Icon.Nature },
        Small(Place.Boulder, 0, ("大きな岩", "Boulder"), ("ねむそうな顔の岩。起こさないでください", "A rock with a sleepy face. Do not wake it."), Feature.Mighty),
        Small(Place.StoneLantern, 0, ("石どうろう", "Stone Lamp"), ("こけむした石と、あたたかな灯り", "Old moss, warm light."), Feature.Japanese),
        Small(Place.Sheep, NotSold, ("ひつじ", "Sheep"), ("もぐもぐ。芝刈りの終わる日は未定です", "Chewing. Will finish mowing some day."), Feature.Ranch, Feature.Fluffy),
        Small(Place.Cow, 1, ("牛", "Cow"), ("首の鈴で、パットのリズムをとります", "Putts by the sound of its bell."), Feature.Ranch, Feature.Critters),
        Small(Place.Cactus, 2, ("サボテン", "Cactus"), ("両手を上げて、花を1輪", "Both arms up, and one flower."), Feature.Desert, Feature.Adventure),
        Small(Place.Camel, 3, ("ラクダ", "Camel"), ("すわったまま、何があっても動じません", "Kneeling, and impressed by nothing."), Feature.Desert, Feature.Critters),
        Small(Place.GiantShell, 2, ("大きな貝", "Giant Shell"), ("耳をすますと、鼻歌が聞こえます", "Listen closely: it hums."), Feature.Tropical, Feature.Waterside),
        Small(Place.DuckFamily, 1, ("カモの親子", "Duck Family"), ("大きいのが1羽、小さいのが3羽", "One large, three small."), Feature.Waterside, Feature.Cute),
        Small(Place.Snowman, 3, ("雪だるま", "Snowman"), ("ゴルフ帽のおかげで、とけません", "Never melts. He says it is the cap."), Feature.Snowy, Feature.Silly),
        Small(Place.Penguin, 3, ("ペンギン", "Penguin"), ("キャディのつもりで立っています", "Stands like a caddie."), Feature.Snowy, Feature.Cute),
        Small(Place.MoonRock, 4, ("月の石", "Moon Rock"), ("クレーターつき。少し浮いています", "Cratered. Floats a little."), Feature.Space),
        Small(Place.StarLamp, 4, ("星くず灯", "Star Lamp"), ("びんに集めた、小さな星の灯り", "A jar of small stars on a pole."), Feature.Space, Feature.Scenic),
        Small(Place.Scarecrow, 1, ("かかし", "Scarecrow"), ("道を聞くと、右と左の両方を指します", "Ask him the way. He points both ways."), Feature.Silly, Feature.Spooky),
        Small(Place.OldStatue, 2, ("古い石像", "Old Statue"), ("名もなきゴルファー。鼻もありません", "An unknown golfer. The nose is unknown too."), Feature.OldTime),
        Small(Place.Pumpkin, 2, ("笑うカボチャ", "Pumpkin"), ("中のろうそくが、じまんです", "A grin with a candle in it."), Feature.Spooky, Feature.Sweet),
        Small(Place.Weathercock, 0, ("風見どり", "Weathercock"), ("銅のひばり。風の話をよく聞きます", "A copper lark that listens to the wind."), Feature.Scenic, Feature.OldTime),
        Big(Place.Fountain, 2, ("噴水", "Fountain"), ("3段の噴水。底には、お願いごとのコイン", "Three bowls, and wishes at the bottom."), Feature.Waterside, Feature.Stylish),
        Big(Place.Windmill, 2, ("風車", "Windmill"), ("のんびり回って、パン屋の粉をひきます", "Slow sails. The flour goes to the baker."), Feature.Ranch, Feature.Scenic),
        Big(Place.RedGate, 3, ("赤い門", "Red Gate"), ("くぐると背すじがのびる朱色の門", "Walk through it and stand up straighter."), Feature.Japanese, Feature.Legendary),
        Big(Place.Pyramid, 4, ("ピラミッド", "Pyramid"), ("小ぶりです。猫用の入り口つき", "On the small side. Has a cat door."), Feature.Desert, Feature.OldTime),
        Big(Place.IceCastle, 5, ("氷のお城", "Ice Castle"), ("青い塔と旗。中は、思ったより暖かい", "Blue towers, one flag. Warmer than it looks."), Feature.Snowy, Feature.Posh),
        Big(Place.PocketPeak, 3, ("ポケット山", "Pocket Peak"), ("ふもとに町がある、ひざ丈の山", "A whole mountain with a knee-high town."), Feature.Scenic) with { Special = Mountain },
        Big(Place.GreatOctopus, 2, ("マダコさま", "Octopus"), ("8本のうでで、クラブを運ぶ名キャディ", "Caddies for eight players at once."), Feature.Odd, Feature.Waterside) with { Special = Octopus },
        Big(Place.Saucer, 5, ("空飛ぶ円盤", "Saucer"), ("駐車がななめ。はしごは出しっぱなし", "Badly parked. Left the ladder out."), Feature.Space, Feature.Odd),
        Prize(Place.GoldenLark, ("金のひばり", "Golden Lark"), ("ティーにとまる金の鳥。上位入賞のあかし", "A gilded bird on a tee. You earned it."), 3, Feature.Posh),
        Prize(Place.VictoryStone, ("優勝の石碑", "Victory Stone"), ("優勝カップをきざんだ石", "A stone with a cup carved into it."), 4, Feature.Rivalry),
        Prize(Place.ElderStump, ("ぬしの切り株", "Elder Stump"), ("いつでもお茶の用意ができている切り株", "A huge stump. Tea is served on top."), 3, Feature.Legendary),
        Small(Place.Rocket, 5, ("ロケット", "Rocket"), ("つぎはぎだらけで、いつも秒読み中", "Patched all over, always counting down."), Feature.Space),
    ];

    /// <summary>
    /// The base of everything in Objects, and used directly for things on one tile. Prize calls it
    /// with a real rank, so a trophy has the effect of that rank although it costs nothing and is
    /// not for sale.
    /// </summary>
    static Row Small(Place id, int rank, Text name, Text explain, params Feature[] features)
    {
        // Unsold things are given a rank below those for sale; for cost and effect they count as
        // rank 0, while SoldFrom keeps the rank as given.
        int level = Math.Max(rank, 0);
        // The numbers hold for one tile, which matters to Big: it changes the cost and leaves the
        // effect as it is.
        var scenery = Economy.Objects[level];
        // Feature points start at 8 and gain 3 for each rank; the upper end is nine quarters of
        // that. The product comes first and the division drops the rest: 8 and 18 at rank 0, 11
        // and 24 at rank 1, 23 and 51 at rank 5. With 9 / 4 in brackets the factor would be 2.
        // Upkeep is stored as a pair of equal numbers, so it does not grow. Rank 2 takes 140 ticks
        // to build.
        return new(id, name, explain)
        {
            Kind = Kind.Object, Icon = Icon.Object, Page = Page.Object, Special = Background, Rank = level, SoldFrom = rank,
            PointCost = scenery.Points, Cost = scenery.Cost, Ticks = Economy.BuildingTicks(level), MaxLevel = Economy.ObjectLevels,
            Hole = [scenery.Price, scenery.View, scenery.Difficulty, (scenery.Upkeep, scenery.Upkeep)], Strengthen = scenery.Strengthen,
            Features = FeaturePoints((8 + 3 * level, (8 + 3 * level) * 9 / 4), features), Flags = Flags.Buildable | Flags.Turns | Flags.TakesTime,
        };
    }

    /// <summary>
    /// Sets the flags anew without Turns, so a tree cannot be turned as other objects can. Both
    /// marks are named in Special, because the assignment drops the Background that Small had set.
    /// The 20 nature points are the same for each tree, whatever its rank.
    /// </summary>
    static Row Tree(Place id, int rank, Text name, Text explain, params Feature[] features) => Small(id, rank, name, explain, features) with
    {
        Icon = Icon.Nature, Special = Background | PlantedTree, NaturePoints = 20, Flags = Flags.Buildable | Flags.TakesTime,
    };

    /// <summary>
    /// For things on two by two tiles. Only footprint, cost and Special differ from a small thing
    /// of the same rank; points, building time and feature points stay the same.
    /// </summary>
    static Row Big(Place id, int rank, Text name, Text explain, params Feature[] features)
    {
        // Built first as a small thing, because the new cost is worked out from the cost that
        // Small has found.
        var small = Small(id, rank, name, explain, features);
        // At rank 2 the cost is 1,000 × 3.5 = 3,500; at rank 4 it is 12,600, rounded to 13,000.
        // Special goes to 0, which takes Background away. Pocket Peak and the Octopus set their
        // own mark afterwards, in the list, and it has to happen there: set any earlier, it would
        // be wiped here.
        return small with { Special = 0, Footprint = Footprint.TwoByTwo, Cost = Economy.Round(small.Cost * Economy.BigObjectCost) };
    }

    /// <summary>Given by events and counted: placing one costs nothing.</summary>
    static Row Prize(Place id, Text name, Text explain, int rank, Feature feature) => Small(id, rank, name, explain, feature) with
    {
        Special = PrizePiece | Background, SoldFrom = NotSold, Cost = 0,
    };
}
