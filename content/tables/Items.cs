namespace Larkmoor.Tables;

/// <summary>Food and goods of the shops, in the order of the shops that hand them out, then keepsakes.</summary>
static class Items
{
    public enum Present { Food, Goods, Keepsake }

    const int FirstGood = 10, FirstKeepsake = 19;

    public static Present KindOf(int item) => item < FirstGood ? Present.Food : item < FirstKeepsake ? Present.Goods : Present.Keepsake;

    /// <summary>Gains of price, quality and stock when the item is given to a facility.</summary>
    sealed record Row(Text Name, int Price, (int Price, int Quality, int Stock) Gain, Feature Feature);

    static readonly Row[] rows =
    [
        new(("レモン水", "Lemonade"), 60, (2, 0, 1), Feature.Healthy),
        new(("おにぎり", "Rice Ball"), 80, (2, 1, 0), Feature.Family),
        new(("ソフトクリーム", "Ice Cream"), 120, (3, 1, 0), Feature.Sweet),
        new(("ホットドッグ", "Hot Dog"), 120, (3, 0, 1), Feature.Friendly),
        new(("コーヒー", "Coffee"), 160, (4, 1, 0), Feature.TeaTime),
        new(("あんパン", "Bean Bun"), 200, (5, 1, 0), Feature.Family),
        new(("ラーメン", "Ramen"), 240, (6, 1, 0), Feature.Gourmet),
        new(("カレー", "Curry"), 360, (8, 1, 1), Feature.Gourmet),
        new(("すし", "Sushi"), 520, (12, 2, 0), Feature.Japanese),
        new(("銀のお皿", "Silver Platter"), 800, (18, 2, 1), Feature.Posh),
        new(("絵はがき", "Postcard"), 90, (2, 1, 0), Feature.Bargain),
        new(("ぼうし", "Cap"), 140, (3, 1, 0), Feature.Stylish),
        new(("花束", "Bouquet"), 200, (4, 2, 0), Feature.Flowery),
        new(("ボール", "Balls"), 240, (5, 1, 1), Feature.Training),
        new(("ひつじ人形", "Toy Sheep"), 320, (6, 2, 0), Feature.Fluffy),
        new(("推理小説", "Mystery Novel"), 360, (6, 2, 0), Feature.Quiet),
        new(("ベスト", "Vest"), 560, (10, 2, 0), Feature.Stylish),
        new(("真珠のティー", "Pearl Tee"), 900, (16, 3, 0), Feature.Posh),
        new(("名工のクラブ", "Master Club"), 1_500, (24, 3, 0), Feature.Crafty),
        new(("四つ葉", "Lucky Clover"), 400, (0, 3, 0), Feature.Leafy),
        new(("迷子のボール", "Lost Ball"), 300, (0, 0, 4), Feature.Odd),
        new(("ひばりの羽根", "Lark Feather"), 600, (10, 2, 2), Feature.Scenic),
        new(("古い鍵", "Old Key"), 700, (0, 4, 0), Feature.OldTime),
        new(("金のティー", "Golden Tee"), 1_800, (20, 4, 4), Feature.Legendary),
    ];

    const int IconSheet = 215, KnownFromStart = 1;

    public static Table Build()
    {
        var table = new Table("item.txt", 33);
        for (int id = 0; id < rows.Length; id++)
        {
            var row = rows[id];
            table.Add(
                "", row.Name, 0, 0, 0, KindOf(id), id % 10, new[] { IconSheet, id }, 0, 0, 0, 0, "",
                row.Gain.Price, row.Gain.Quality, row.Gain.Stock, "", 0, 0, 0, 0, 0,
                0, 0, row.Price, row.Price / 20, 0, 0, 0, "",
                new[] { new[] { (int)row.Feature, 4 + row.Price / 100, 0 } }, id == 0 ? KnownFromStart : 0);
        }
        return table;
    }
}
