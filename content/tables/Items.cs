/*
 * Fills the item table, one row for each entry of the rows array, and tells other code which item
 * a shop sells. Build and SoldBy work on the same array, so the number SoldBy returns is the row
 * that Build writes. Keepsakes have no shop, so SoldBy never finds them, and it throws for a shop
 * without an entry.
 */
namespace Larkmoor.Tables;

/// <summary>What shops sell, and keepsakes. Saves hold the row numbers: new rows go to the end.</summary>
static class Items
{
    /// <summary>
    /// Build picks Keepsake for entries without a shop; for the others Facilities.Sells decides.
    /// </summary>
    public enum Present { Food, Goods, Keepsake }

    /// <summary>What a shop sells, by its number.</summary>
    public static int SoldBy(Place shop) => Array.FindIndex(rows, row => row.Shop == shop) is >= 0 and var item ? item
        : throw new InvalidDataException($"{shop} has nothing to sell: a row in content/tables/Items.cs is missing");

    /// <param name="Shop">Null for a keepsake.</param>
    /// <param name="Gain">Of price, quality and stock when the item is given to a facility.</param>
    sealed record Row(Place? Shop, Text Name, int Price, (int Price, int Quality, int Stock) Gain, Feature Feature);

    /// <summary>
    /// One entry a shop: SoldBy stops at the first match, so a second entry for the same shop would
    /// stay out of its reach.
    /// </summary>
    static readonly Row[] rows =
    [
        new(Place.DrinkStand, ("レモン水", "Lemonade"), 60, (2, 0, 1), Feature.Healthy),
        new(Place.RiceBallBar, ("おにぎり", "Rice Ball"), 80, (2, 1, 0), Feature.Family),
        new(Place.IceCreamBar, ("ソフトクリーム", "Ice Cream"), 120, (3, 1, 0), Feature.Sweet),
        new(Place.HotDogStand, ("ホットドッグ", "Hot Dog"), 120, (3, 0, 1), Feature.Friendly),
        new(Place.Cafe, ("コーヒー", "Coffee"), 160, (4, 1, 0), Feature.TeaTime),
        new(Place.Bakery, ("あんパン", "Bean Bun"), 200, (5, 1, 0), Feature.Family),
        new(Place.RamenBar, ("ラーメン", "Ramen"), 240, (6, 1, 0), Feature.Gourmet),
        new(Place.CurryKitchen, ("カレー", "Curry"), 360, (8, 1, 1), Feature.Gourmet),
        new(Place.SushiCounter, ("すし", "Sushi"), 520, (12, 2, 0), Feature.Japanese),
        new(Place.GrandDiner, ("銀のお皿", "Silver Platter"), 800, (18, 2, 1), Feature.Posh),
        new(Place.Kiosk, ("絵はがき", "Postcard"), 90, (2, 1, 0), Feature.Bargain),
        new(Place.HatShop, ("ぼうし", "Cap"), 140, (3, 1, 0), Feature.Stylish),
        new(Place.Florist, ("花束", "Bouquet"), 200, (4, 2, 0), Feature.Flowery),
        new(Place.GolfShop, ("ボール", "Balls"), 240, (5, 1, 1), Feature.Training),
        new(Place.SouvenirShop, ("ひつじ人形", "Toy Sheep"), 320, (6, 2, 0), Feature.Fluffy),
        new(Place.Bookshop, ("推理小説", "Mystery Novel"), 360, (6, 2, 0), Feature.Quiet),
        new(Place.Boutique, ("ベスト", "Vest"), 560, (10, 2, 0), Feature.Stylish),
        new(Place.Jeweller, ("真珠のティー", "Pearl Tee"), 900, (16, 3, 0), Feature.Posh),
        new(Place.ClubMaker, ("名工のクラブ", "Master Club"), 1_500, (24, 3, 0), Feature.Crafty),
        new(null, ("四つ葉", "Lucky Clover"), 400, (0, 3, 0), Feature.Leafy),
        new(null, ("迷子のボール", "Lost Ball"), 300, (0, 0, 4), Feature.Odd),
        new(null, ("ひばりの羽根", "Lark Feather"), 600, (10, 2, 2), Feature.Scenic),
        new(null, ("古い鍵", "Old Key"), 700, (0, 4, 0), Feature.OldTime),
        new(null, ("金のティー", "Golden Tee"), 1_800, (20, 4, 4), Feature.Legendary),
    ];

    /// <summary>
    /// The icons share one sheet, and the row number goes with it as the second value, so moving an
    /// entry would change its icon number too.
    /// </summary>
    const int IconSheet = 215, KnownFromStart = 1;

    public static Table Build()
    {
        var table = new Table("item.txt", 33);
        for (int id = 0; id < rows.Length; id++)
        {
            var row = rows[id];
            // Two values come from the price by whole-number division. The Postcard at 90 gives 90
            // / 20 = 4 and, beside its feature, 4 + 90 / 100 = 4; the Golden Tee at 1,800 gives 90
            // and 22. id % 10 starts again at 0 with the Postcard in row 10. Only row 0, the
            // Lemonade, is marked as known, so it has to stay first.
            table.Add(
                "", row.Name, 0, 0, 0, row.Shop is { } shop ? Facilities.Sells(shop) : Present.Keepsake, id % 10, new[] { IconSheet, id }, 0, 0, 0, 0, "",
                row.Gain.Price, row.Gain.Quality, row.Gain.Stock, "", 0, 0, 0, 0, 0,
                0, 0, row.Price, row.Price / 20, 0, 0, 0, "",
                new[] { new[] { (int)row.Feature, 4 + row.Price / 100, 0 } }, id == 0 ? KnownFromStart : 0);
        }
        return table;
    }
}
