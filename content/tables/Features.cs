/*
 * Turns the list of features into the table attributeData.txt. The enum supplies the row numbers,
 * the rows supply names, weights and rarity, and Build works out the remaining cells from a
 * feature's place in the enum. Three stretches of that order matter: the three before Japanese,
 * the seven worlds from Japanese to Space, and the rest. Moving a name therefore changes its bits,
 * its picture and whether it is known from the start, as well as its number.
 */
namespace Larkmoor.Tables;

/// <summary>What a hole or the club house can be known for. The order is the row number.</summary>
public enum Feature
{
    /// <summary>
    /// Grumbles, Wide and Cosy must stay ahead of Japanese, because Build leaves KnownFromStart off
    /// whatever is smaller. The seven names from Japanese to Space must stay together, because they
    /// are tested as one range.
    /// </summary>
    Grumbles, Wide, Cosy, Japanese, Waterside, Ranch, Desert, Tropical, Snowy, Space,
    Leafy, Flowery, Blossom, Fluffy, Critters, Cute, Adventure, Mighty, Crafty, Quiet,
    Scenic, Artsy, OldTime, Legendary, Odd, Spooky, Silly, Sweet, Gourmet, TeaTime,
    Stylish, Bargain, Healthy, Soothing, Steamy, Training, Rivalry, Family, Friendly, Posh,
}

static class Features
{
    // What code looks features up by.
    const int BadReputation = 1, LongHole = 2, ShortHole = 4;
    /// <summary>
    /// One bit for each world, in enum order, found by the distance from FirstWorld. Desert is 6
    /// and Japanese 3, so Desert takes entry 3, which is 256. A longer world range needs another
    /// entry here, or the lookup runs past the end.
    /// </summary>
    static readonly int[] worldBits = [32, 64, 128, 256, 512, 1024, 2048];

    /// <summary>
    /// Bits of the last cell, joined with |. Grumbles, Wide and Cosy get 2 alone; the others get 1
    /// | 2 = 3.
    /// </summary>
    const int KnownFromStart = 1, GolfPick = 2;
    // No feature asks for a single weather yet.
    const int Weathers = 6;

    /// <summary>Code joins the part and "Course" without a blank, and an ordinary one would be trimmed from the cell.</summary>
    const char NoBreakSpace = '\u00A0';
    /// <summary>
    /// Both ends belong to the range. Build and Icon subtract FirstWorld to number the worlds from
    /// 0 (Japanese) to 6 (Space).
    /// </summary>
    const Feature FirstWorld = Feature.Japanese, LastWorld = Feature.Space;

    /// <summary>Weights: how much boys, girls, men, women, gents and ladies care.</summary>
    sealed record Row(Feature Id, Text Name, Text InCourseName, string Weights, int Rarity = 200);

    /// <summary>
    /// Must stand in enum order, which Build checks. Weights needs one digit for each of the six
    /// groups, since it is split character by character: "041415" for Flowery gives boys 0, girls
    /// 4, men 1, women 4, gents 1 and ladies 5. A group can't get more than 9 this way. Rows
    /// without a last number have rarity 200.
    /// </summary>
    static readonly Row[] rows =
    [
        new(Feature.Grumbles, ("おしゃべり", "Grumbles"), ("おしゃべり", "Gossip"), "001121"),
        new(Feature.Wide, ("ひろびろ", "Wide"), ("ひろびろ", "Great"), "213121"),
        new(Feature.Cosy, ("ミニ", "Cosy"), ("ミニ", "Little"), "232223"),
        new(Feature.Japanese, ("和風", "Japanese"), ("和風", "Zen"), "112244", 300),
        new(Feature.Waterside, ("水辺", "Waterside"), ("水辺", "Lakeside"), "223232", 250),
        new(Feature.Ranch, ("牧場", "Ranch"), ("牧場", "Meadow"), "432222", 350),
        new(Feature.Desert, ("砂漠", "Desert"), ("砂漠", "Desert"), "314131", 500),
        new(Feature.Tropical, ("南国", "Tropical"), ("南国", "Tropic"), "333311", 450),
        new(Feature.Snowy, ("雪国", "Snowy"), ("雪国", "Snowy"), "442211", 600),
        new(Feature.Space, ("宇宙", "Space"), ("宇宙", "Cosmic"), "523110", 900),
        new(Feature.Leafy, ("森", "Leafy"), ("森", "Leafy"), "112244", 100),
        new(Feature.Flowery, ("花", "Flowery"), ("花", "Flower"), "041415", 150),
        new(Feature.Blossom, ("桜", "Blossom"), ("桜", "Blossom"), "021325", 300),
        new(Feature.Fluffy, ("もふもふ", "Fluffy"), ("もふもふ", "Woolly"), "353302", 350),
        new(Feature.Critters, ("動物", "Critters"), ("動物", "Critter"), "542211", 250),
        new(Feature.Cute, ("キュート", "Cute"), ("キュート", "Cute"), "151401", 200),
        new(Feature.Adventure, ("冒険", "Adventure"), ("冒険", "Pirate"), "523110", 400),
        new(Feature.Mighty, ("豪快", "Mighty"), ("豪快", "Mighty"), "305120", 300),
        new(Feature.Crafty, ("名人", "Crafty"), ("名人", "Crafty"), "113243", 450),
        new(Feature.Quiet, ("静寂", "Quiet"), ("静寂", "Quiet"), "001254", 200),
        new(Feature.Scenic, ("絶景", "Scenic"), ("絶景", "Scenic"), "112344", 300),
        new(Feature.Artsy, ("芸術", "Artsy"), ("芸術", "Artful"), "012423", 600),
        new(Feature.OldTime, ("歴史", "Old-Time"), ("歴史", "Old-Time"), "102153", 450),
        new(Feature.Legendary, ("伝説", "Legendary"), ("伝説", "Fabled"), "423131", 950),
        new(Feature.Odd, ("ふしぎ", "Odd"), ("ふしぎ", "Odd"), "432211", 600),
        new(Feature.Spooky, ("おばけ", "Spooky"), ("おばけ", "Spooky"), "532110", 500),
        new(Feature.Silly, ("お笑い", "Silly"), ("お笑い", "Silly"), "543211", 300),
        new(Feature.Sweet, ("おやつ", "Sweet"), ("おやつ", "Sugar"), "342403", 250),
        new(Feature.Gourmet, ("グルメ", "Gourmet"), ("グルメ", "Gourmet"), "215332", 400),
        new(Feature.TeaTime, ("お茶", "Tea Time"), ("お茶", "Teatime"), "011335", 250),
        new(Feature.Stylish, ("おしゃれ", "Stylish"), ("おしゃれ", "Stylish"), "022512", 400),
        new(Feature.Bargain, ("お得", "Bargain"), ("お得", "Bargain"), "021524", 150),
        new(Feature.Healthy, ("健康", "Healthy"), ("健康", "Hearty"), "114332", 200),
        new(Feature.Soothing, ("癒やし", "Soothing"), ("癒やし", "Gentle"), "002434", 350),
        new(Feature.Steamy, ("湯けむり", "Steamy"), ("湯けむり", "Steamy"), "003344", 600),
        new(Feature.Training, ("特訓", "Training"), ("特訓", "Training"), "314230", 250),
        new(Feature.Rivalry, ("勝負", "Rivalry"), ("勝負", "Derby"), "415120", 350),
        new(Feature.Family, ("家族", "Family"), ("家族", "Family"), "332323", 100),
        new(Feature.Friendly, ("仲良し", "Friendly"), ("仲良し", "Friendly"), "442322", 100),
        new(Feature.Posh, ("セレブ", "Posh"), ("セレブ", "Royal"), "001445", 800),
    ];

    public static Table Build()
    {
        var table = new Table("attributeData.txt", 20);
        foreach (var row in rows)
        {
            // The count before adding is the number this row will get, so it must equal the enum
            // value. If Wide were left out, Cosy (2) would meet a count of 1 and the build would
            // stop here, before other tables could point at the wrong feature.
            if ((int)row.Id != table.Count)
                throw new InvalidDataException($"feature {row.Id} stands in the wrong place");
            bool world = row.Id is >= FirstWorld and <= LastWorld;
            // The first three have a bit of their own, worlds take theirs from worldBits, and the
            // rest get 0, so code can't look them up this way.
            int bits = row.Id switch
            {
                Feature.Grumbles => BadReputation,
                Feature.Wide => LongHole,
                Feature.Cosy => ShortHole,
                _ => world ? worldBits[row.Id - FirstWorld] : 0,
            };
            // The points of all holes are added up and multiplied by these: more than one step would tip the weather.
            int[] weather = row.Id switch
            {
                Feature.Desert or Feature.Tropical => [1, 0, 0],
                Feature.Snowy or Feature.Spooky => [0, 0, 1],
                _ => [0, 0, 0],
            };
            // Rarity goes in twice: whole, and in hundreds cut down and capped at 10, so 250 gives
            // 2 and 950 gives 9. The world cell holds 0 to 6, or -1 for a feature that is no
            // world. Icon counts twenty frames to a sprite set, so Posh (39) lands in set 134,
            // frame 19.
            table.Add(
                row.Id.ToString(), row.Name, bits,
                Math.Min(10, row.Rarity / 100), 100, "",
                new[] { new Text(row.InCourseName.Ja, row.InCourseName.En + NoBreakSpace) }, -1, 0, Icon(row.Id), row.Rarity, 0, "", 0,
                world ? row.Id - FirstWorld : -1,
                row.Weights.Select(digit => digit - '0').ToArray(),
                weather, new int[Weathers],
                (row.Id < Feature.Japanese ? 0 : KnownFromStart) | GolfPick);
        }
        return table;
    }

    /// <summary>Picture, sprite set and frame. Worlds have pictures of their own.</summary>
    static int[] Icon(Feature id) => id is >= FirstWorld and <= LastWorld
        ? [100, 100, id - FirstWorld]
        : [133, 133 + (int)id / 20, (int)id % 20];
}
