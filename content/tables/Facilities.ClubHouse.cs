/*
 * Builds the rows for everything that can stand in the club house, and works out where guests sit
 * or stand in each. ClubHouse lists the things; small builders named after their sort turn a rank
 * and a footprint into prices. They are stacked: Inside sets what all have in common, Selling,
 * Visit and Furniture adjust it, and Food, Goods, Pleasure and Practice refine those. Each layer
 * copies the row and replaces values, so the outermost one wins. The seats at the end are pixel
 * positions, one for each of the four ways a thing can be turned.
 */
namespace Larkmoor.Tables;

// What stands in the club house: food, goods, seats, practice and small pleasures.
static partial class Facilities
{
    /// <summary>
    /// A "with" after a builder replaces a value whole and adds nothing to it. That is why the
    /// Drink Stand repeats FoodShop next to Start, and why the benches and tables list all their
    /// flags again.
    /// </summary>
    static Row[] ClubHouse() =>
    [
        Furniture(Place.MeetingBench, NotSold, Footprint.One, ("待合ベンチ", "Meeting Bench"), ("一人で来たお客さまどうしが出会う場所", "A bench under a clock. Lone guests meet here."), Feature.Friendly)
            with { Special = Waiting, Role = Role.Shop, Use = Use.Stop, Seats = Middle(Footprint.One), Flags = Flags.Start | Flags.Buildable | Flags.Turns | Flags.TakesTime },
        Furniture(Place.TableForTwo, NotSold, Footprint.OneByTwo, ("二人席", "Table for 2"), ("買った食べものは、ここで食べます", "Gingham cloth. Food is eaten here."), Feature.Family)
            with { Role = Role.Table, Use = Use.Seat, Pose = Pose.Sit, Seats = TwoSeats, ResearchPoint = 0, Flags = Flags.Start | Flags.Buildable | Flags.Turns | Flags.TakesTime },
        Furniture(Place.TableForFour, 1, Footprint.TwoByTwo, ("四人席", "Table for 4"), ("まるいテーブル。4人で食事ができます", "A round table and four stools."), Feature.Family)
            with { Role = Role.Table, Use = Use.Seat, Pose = Pose.Sit, Seats = FourSeatPlaces, Special = FourSeats, ResearchPoint = 0 },
        Furniture(Place.Sofa, 1, Footprint.One, ("ソファ", "Sofa"), ("緑のビロードばり。クッションは1つ", "Green velvet, one cushion."), Feature.Soothing)
            with { Role = Role.Table, Use = Use.Seat, Pose = Pose.Sit, Special = IsSofa, Seats = SofaSeats, ResearchPoint = 0 },

        Food(Place.DrinkStand, NotSold, Footprint.One, ("ドリンク台", "Drink Stand"), ("しましま屋根のレモン水。最初の一歩です", "Striped roof, cold lemonade. It starts here."), Feature.Healthy)
            with { Flags = Flags.Start | FoodShop },
        Food(Place.RiceBallBar, 0, Footprint.One, ("おにぎり屋", "Rice Ball Bar"), ("看板のおにぎりは食べられません", "The giant one on the counter is a sign."), Feature.Family),
        Food(Place.IceCreamBar, 1, Footprint.One, ("アイス屋", "Ice Cream Bar"), ("パステル色の屋台に、コーンが3つ", "A pastel cart with three cones."), Feature.Sweet),
        Food(Place.HotDogStand, 1, Footprint.One, ("ホットドッグ", "Hot Dog Bar"), ("看板の文字は、マスタードです", "The sign is written in mustard."), Feature.Friendly),
        Food(Place.Cafe, 1, Footprint.OneByTwo, ("カフェ", "Cafe"), ("コーヒーの香りと、元気な鉢植え", "Good coffee, happy plants."), Feature.TeaTime),
        Food(Place.Bakery, 2, Footprint.OneByTwo, ("パン屋", "Bakery"), ("れんがのかまどと大きなかご", "A brick oven and big baskets."), Feature.Family),
        Food(Place.RamenBar, 2, Footprint.OneByTwo, ("ラーメン屋", "Ramen Bar"), ("赤いのれんの向こうは、湯気でまっ白", "Behind the red curtain: steam."), Feature.Gourmet),
        Food(Place.CurryKitchen, 3, Footprint.TwoByTwo, ("カレー食堂", "Curry Kitchen"), ("銅のなべが並び、お客さまも並びます", "Copper pots, and a rope for the queue."), Feature.Gourmet),
        Food(Place.SushiCounter, 4, Footprint.OneByTwo, ("すし屋", "Sushi Counter"), ("ひのきのカウンターと、魚のちょうちん", "A cedar counter and a fish lamp."), Feature.Japanese),
        Food(Place.GrandDiner, 5, Footprint.TwoByTwo, ("大食堂", "Grand Diner"), ("シャンデリアと銀のふた", "A chandelier and silver domes."), Feature.Posh),

        Goods(Place.Kiosk, 0, Footprint.One, ("売店", "Kiosk"), ("絵はがき、ガム、きのうの天気", "Postcards, gum, yesterday's weather."), Feature.Bargain),
        Goods(Place.HatShop, 0, Footprint.One, ("帽子屋", "Hat Shop"), ("帽子は、みんなティーにのっています", "Every hat sits on a tee."), Feature.Stylish),
        Goods(Place.Florist, 1, Footprint.One, ("花屋", "Florist"), ("花がいっぱいのバケツが、ずらり", "Buckets full of flowers."), Feature.Flowery),
        Goods(Place.GolfShop, 1, Footprint.OneByTwo, ("ゴルフ用品店", "Golf Shop"), ("たるにささったクラブは、まるで林", "A small forest of clubs in a barrel."), Feature.Training),
        Goods(Place.SouvenirShop, 2, Footprint.OneByTwo, ("おみやげ屋", "Gift Shop"), ("たなの上は、ひつじだらけ", "Woolly sheep on every shelf."), Feature.Fluffy),
        Goods(Place.Bookshop, 2, Footprint.OneByTwo, ("本屋", "Bookshop"), ("本の山の上で、猫が眠っています", "A ladder, and a cat on a pile."), Feature.Quiet),
        Goods(Place.Boutique, 3, Footprint.TwoByTwo, ("洋服店", "Boutique"), ("大きな鏡と、ニッカーボッカー", "Mirrors and plus-fours."), Feature.Stylish),
        Goods(Place.Jeweller, 4, Footprint.OneByTwo, ("宝石店", "Jeweller"), ("ビロードの箱に、とても小さなカギ", "Velvet boxes, one tiny lock."), Feature.Posh),
        Goods(Place.ClubMaker, 5, Footprint.TwoByTwo, ("クラブ工房", "Club Maker"), ("炉の火と、口数の少ない職人", "A glowing forge and a man of few words."), Feature.Crafty),

        Practice(Place.PuttingMat, NotSold, ("パット練習台", "Putting Mat"), ("緑のマットとブリキのカップ", "A green mat and a tin cup."), Pose.Putt, Feature.Training),
        Practice(Place.DrivingBay, 1, ("打ちっぱなし", "Driving Bay"), ("よくしゃべるボール出し機つき", "A net and a talkative ball machine."), Pose.Swing, Feature.Rivalry),
        Visit(Place.CheerStand, 1, Footprint.One, 0.8, ("応援台", "Cheer Stand"), ("旗とメガホンは、ご自由にどうぞ", "Flags and a megaphone. Help yourself."), Feature.Rivalry)
            with { Use = Use.Seat, Pose = Pose.Cheer, Icon = Icon.Golf },
        Furniture(Place.PottedFern, 0, Footprint.One, ("観葉植物", "Potted Fern"), ("まわりのお店の品質が上がるシダ。目玉つき", "A fern with eyes. Neighbours try harder."), Feature.Leafy)
            with { Kind = Kind.Object, Role = Role.None, Icon = Icon.Nature, Special = Background, NeighbourKind = [1], NeighbourValue = [1] },
        Pleasure(Place.GoldfishBowl, 0, ("金魚ばち", "Goldfish Bowl"), ("お城に住む金魚がほめてくれます", "The goldfish has a castle and good manners."), Feature.Cute),
        Pleasure(Place.Lookout, 2, ("展望台", "Lookout"), ("しんちゅうの望遠鏡で、海まで見えます", "A brass telescope on steps."), Feature.Scenic),
        Visit(Place.MassageNook, 2, Footprint.One, 1, ("もみほぐし", "Massage Nook"), ("カーテンの向こうは、お静かに", "A curtain and folded towels. Hush."), Feature.Soothing),
        Visit(Place.HotSpring, 3, Footprint.TwoByTwo, 1, ("温泉", "Hot Spring"), ("おけにアヒル。99まで数えてから出ましょう", "A wooden tub and a duck. Count to ninety-nine."), Feature.Steamy)
            with { Special = Spa },
        Visit(Place.Barber, 1, Footprint.One, 1, ("理髪店", "Barber"), ("くるくる回る棒と大きなはさみ", "A striped pole and very big scissors."), Feature.Friendly),
        Visit(Place.TinyTheatre, 4, Footprint.TwoByTwo, 1, ("ミニ劇場", "Tiny Theatre"), ("赤い幕と、たった1つのスポットライト", "A red curtain and a single spotlight."), Feature.Artsy),
    ];

    /// <summary>
    /// Shared by everything that takes money and gains levels. Furniture leaves EarnsAndLevels out.
    /// </summary>
    const Flags Paying = Flags.Buildable | Flags.Turns | Flags.TakesTime | Flags.EarnsAndLevels;
    /// <summary>
    /// Differs from a goods shop only in what the guest carries away: food in the hand here, a bag
    /// there.
    /// </summary>
    const Flags FoodShop = Paying | Flags.SellsGoods | Flags.HandsFood;
    const Flags GoodsShop = Paying | Flags.SellsGoods | Flags.HandsBag;

    /// <summary>On the merchant's cart one star before the others of their price, so that there is always something to save hearts for.</summary>
    static readonly Place[] early =
    [
        Place.IceCreamBar, Place.Florist, Place.Cafe, Place.Barber, Place.Bakery, Place.SouvenirShop, Place.Boutique, Place.HotSpring, Place.SushiCounter, Place.Jeweller, Place.GrandDiner,
    ];

    /// <summary>What every row of the club house has in common; the factor weighs cost and upkeep.</summary>
    static Row Inside(Place id, int rank, Footprint footprint, double costFactor, double upkeepFactor, Text name, Text explain, Feature[] features)
    {
        // Prices need a valid row of Economy.Shops, so a rank below 0 counts as 0 here. SoldFrom
        // further down still gets the rank as it was given.
        int level = Math.Max(rank, 0);
        var shop = Economy.Shops[level];
        var size = Economy.Size(footprint);
        // Rounded once and then used for both ends of the pair, so the upkeep is the same at the
        // first level and the last. The Cafe: 70 × 1.6 = 112, which becomes 110.
        int upkeep = Economy.Round(shop.Upkeep * size.Cost * upkeepFactor);
        // The Cafe, rank 1 on two tiles, costs 2,400 × 1.6 = 3,840, rounded to 3,800, takes 45 ×
        // 1.2 = 54 points and 100 ticks to build. Its feature points run from 14 to 28. It is in
        // the early list, so it is sold from rank 0 although its Rank stays 1. An early thing
        // needs a rank of at least 1, or SoldFrom would drop below 0.
        return new(id, name, explain)
        {
            Kind = Kind.Shop, Page = Page.ClubHouse, Role = Role.Shop, Footprint = footprint, Rank = level, SoldFrom = early.Contains(id) ? rank - 1 : rank,
            PointCost = Economy.Round(shop.Points * size.Points), Cost = Economy.Round(shop.Cost * size.Cost * costFactor),
            Ticks = Economy.BuildingTicks(level), Upkeep = (upkeep, upkeep), Quality = shop.Quality,
            GuestsToLevelUp = shop.Guests, LevelUpBonus = Economy.LevelUpBonus, MaxLevel = Economy.ShopLevels,
            Features = FeaturePoints((10 + 4 * level, 20 + 8 * level), features),
            Use = Use.Inside, Seats = Middle(footprint),
        };
    }

    /// <summary>
    /// Adds price and stock to the common row; Food and Goods then add what is sold and how it is
    /// carried.
    /// </summary>
    static Row Selling(Place id, int rank, Footprint footprint, Text name, Text explain, Feature feature)
    {
        var row = Inside(id, rank, footprint, 1, 1, name, explain, [feature]);
        // Takes the rank from the finished row, where it is already raised to 0 or more, and not
        // from the parameter.
        var shop = Economy.Shops[row.Rank];
        var size = Economy.Size(footprint);
        // Price and stock grow by different factors. At the Cafe 24 and 36 become 29 and 43, while
        // the stock of 20 and 44 becomes 30 and 66.
        return row with
        {
            Price = (Economy.Round(shop.Price.Item1 * size.Price), Economy.Round(shop.Price.Item2 * size.Price)),
            Stock = (Economy.Round(shop.Stock.Item1 * size.Stock), Economy.Round(shop.Stock.Item2 * size.Stock)),
        };
    }

    /// <summary>
    /// The goods come from Items by the same id, so a new shop needs an entry there as well.
    /// </summary>
    static Row Food(Place id, int rank, Footprint footprint, Text name, Text explain, Feature feature) =>
        Selling(id, rank, footprint, name, explain, feature) with { Icon = Icon.Food, Item = Items.SoldBy(id), Flags = FoodShop };

    static Row Goods(Place id, int rank, Footprint footprint, Text name, Text explain, Feature feature) =>
        Selling(id, rank, footprint, name, explain, feature) with { Icon = Icon.Shopping, Item = Items.SoldBy(id), Flags = GoodsShop };

    /// <summary>
    /// For places where guests pay for a visit and take nothing home. The fee goes into Price, and
    /// no stock or item is set.
    /// </summary>
    static Row Visit(Place id, int rank, Footprint footprint, double feeFactor, Text name, Text explain, Feature feature)
    {
        // Costs a tenth more to build than a shop of the same rank and size.
        var row = Inside(id, rank, footprint, 1.1, 1, name, explain, [feature]);
        var fee = Economy.Shops[row.Rank].Fee;
        // The fee grows with the price factor of the footprint, not with the number of tiles. The
        // Cheer Stand, at 0.8 on one tile, turns 90 and 145 into 72 and 120.
        double factor = feeFactor * Economy.Size(footprint).Price;
        return row with { Icon = Icon.Equipment, Price = (Economy.Round(fee.Item1 * factor), Economy.Round(fee.Item2 * factor)), Flags = Paying };
    }

    /// <summary>
    /// Cheap to build and to keep: the Sofa costs 2,400 × 0.4 = 960 and 21 in upkeep. It stays at
    /// level 1, so the guests needed for a level are cleared along with the flag for earning.
    /// </summary>
    static Row Furniture(Place id, int rank, Footprint footprint, Text name, Text explain, Feature feature) =>
        Inside(id, rank, footprint, 0.4, 0.3, name, explain, [feature]) with { Icon = Icon.Equipment, MaxLevel = 1, GuestsToLevelUp = (0, 0), Flags = Flags.Buildable | Flags.Turns | Flags.TakesTime };

    /// <summary>Costs the guest nothing and leaves him happy: heart points for the resort.</summary>
    static Row Pleasure(Place id, int rank, Text name, Text explain, Feature feature) =>
        Furniture(id, rank, Footprint.One, name, explain, feature) with { Use = Use.Stop, ResearchPoint = 0, Flags = Flags.Buildable | Flags.Turns | Flags.TakesTime | Flags.NoIncome };

    /// <summary>
    /// Always two tiles long, because BallAndGoal puts the player's ball on the base tile and the
    /// goal on the next one.
    /// </summary>
    static Row Practice(Place id, int rank, Text name, Text explain, Pose pose, Feature feature) =>
        Furniture(id, rank, Footprint.OneByTwo, name, explain, feature) with { Icon = Icon.Golf, Use = Use.Seat, Pose = pose, Seats = BallAndGoal };

    #region Seats

    /// <summary>The middle of a tile beside the base tile, from the base tile's left corner, y up.</summary>
    static (int, int) Tile(double dx, double dy) => ((int)(30 + 30 * (dx + dy)), (int)(15 * (dy - dx)));

    /// <summary>
    /// Expects four places, one for each turn in order; the index in the result is the turn.
    /// </summary>
    static (int, int)[] Turned(params (double X, double Y)[] tiles) => [.. tiles.Select(t => Tile(t.X, t.Y))];

    /// <summary>
    /// One seat in the middle of the whole footprint. Two tiles swing around the base tile, so
    /// their middle moves with each turn: (45, 7), (45, -7), (15, -7), (15, 7), with 7.5 cut
    /// towards zero. A square covers the same four tiles in each turn, and its middle stays at (30,
    /// 15).
    /// </summary>
    static (int, int)[][] Middle(Footprint footprint) => footprint switch
    {
        Footprint.One => [Turned((0, 0), (0, 0), (0, 0), (0, 0))],
        Footprint.OneByTwo => [Turned((0, 0.5), (0.5, 0), (0, -0.5), (-0.5, 0))],
        _ => [Turned((-0.5, 0.5), (-0.5, 0.5), (-0.5, 0.5), (-0.5, 0.5))],
    };

    /// <summary>How much farther out than the middle of their tiles the stools of a table stand. Who sits behind it would else be drawn over it.</summary>
    const double StoolsOut = 0.075;

    /// <summary>Face to face over the table.</summary>
    static (int, int)[][] TwoSeats => [Along(-StoolsOut), Along(1 + StoolsOut)];

    /// <summary>On a practice mat the ball and its goal.</summary>
    static (int, int)[][] BallAndGoal => [Along(0), Along(1)];

    /// <summary>
    /// Walks from the base tile in the direction the thing is turned, where 0 is the base tile and
    /// 1 its neighbour. Along(1) gives (60, 15), (60, -15), (0, -15), (0, 15). Values below 0 or
    /// above 1 lie outside the two middles, which TwoSeats uses to move the stools away from the
    /// table.
    /// </summary>
    static (int, int)[] Along(double way) => Turned((0, way), (way, 0), (0, -way), (-way, 0));

    /// <summary>Seats 0 and 2 look the way the table is turned, 1 and 3 look back at them.</summary>
    static (int, int)[][] FourSeatPlaces
    {
        get
        {
            // The table covers the tiles from -1 to 0 across and from 0 to 1 deep. Outwards is
            // therefore plus for right and far, minus for left and near.
            const double right = StoolsOut, left = -1 - StoolsOut, near = -StoolsOut, far = 1 + StoolsOut;
            // Read it by columns: within a turn the four seats take the four corners, once each.
            // Turn 1, for example, has left near, right near, left far, right far. A corner used
            // twice in a column would put two guests on one stool. Seats 0 and 1 are a pair across
            // the table, and so are 2 and 3.
            return
            [
                Turned((right, near), (left, near), (right, far), (right, near)),
                Turned((right, far), (right, near), (right, near), (left, near)),
                Turned((left, near), (left, far), (left, far), (right, far)),
                Turned((left, far), (right, far), (left, near), (left, far)),
            ];
        }
    }

    /// <summary>Two guests side by side on one tile; larger parties squeeze in between.</summary>
    static (int, int)[][] SofaSeats =>
    [
        Turned((-0.2, 0), (0, -0.2), (-0.2, 0), (0, -0.2)),
        Turned((0.2, 0), (0, 0.2), (0.2, 0), (0, 0.2)),
    ];

    #endregion
}
