/*
 * Fills the character table with one row for each member of Guest, at the row number the enum
 * gives. Build sends the guests of GuestList.Rows through Add, then writes the rivals from a short
 * list of their own, and the owner last. Add turns a Row into conditions, gifts, wishes and
 * picture numbers, and asks Groups for the wished feature. These steps must keep their order, as
 * rivals and owner get their place from table.Count alone.
 */
namespace Larkmoor.Tables;

/// <summary>
/// The order counts: the number picks the line in lastWishes and a block of three bodies, so Men =
/// 2 has bodies 6 to 8.
/// </summary>
public enum Age
{
    Boys, Girls, Men, Women, Gents, Ladies,
}

/// <summary>Guests, rivals and the owner. The order is the row number.</summary>
public enum Guest
{
    Tom, Leo, Kai, Nico, Robin, Teo, Max, Otto,
    Mia, Emma, Luna, Hana, Poppy, Zoe, Ivy, Belle,
    Jack, Harry, Ben, Oscar, Louis, Ken, Marco, Dan,
    Anna, Clara, Sara, June, Nora, Lisa, Maya, Elle,
    George, Alf, Bert, Walt, Frank, Tetsu, Hugo, Morris,
    Rose, Edith, Ume, Martha, Doris, Greta, Nellie, Agatha,
    Vanto, May, Mowbot, Flora, Nami, Trotter, Moonie,
    Gale, Mist, DocDivot, Comet, GrannyIron, KingClover,
    Owner,
}

static class Guests
{
    const int IsOwner = 1, FairyHead = 2, PigHead = 4, Rival = 8;
    const int KnownFromStart = 1;

    /// <summary>
    /// Faces don't follow the row order: rivals have 48 to 53, the owner 54 and special guests 55
    /// to 61, though special guests have their rows before the rivals.
    /// </summary>
    const int FirstRivalFace = 48, OwnerFace = 54, FirstSpecialFace = 55, OutfitsPerAge = 3, FirstRivalBody = 18, OwnerBody = 24;

    /// <param name="JoinLevel">Comes when his age group reaches this level; 1 = there from the start, 0 = only through a campaign.</param>
    /// <param name="Draw">The campaign feature that can bring him earlier.</param>
    /// <param name="AsksPlace">Names the facility he wishes for: &lt;0&gt;.</param>
    /// <param name="AsksFeature">Names what he would love to find on a hole: &lt;0&gt;.</param>
    internal sealed record Row(Guest Id, Text Name, Age Age, (int Power, int Control, int Putting) Start, Place Favourite, int JoinLevel, Feature Draw, Text AsksPlace, Text AsksFeature, int Special = 0);

    public static Table Build()
    {
        var table = new Table("character.txt", 25);
        foreach (var row in GuestList.Rows)
            Add(table, row);
        foreach (var (name, gender, strength) in rivals)
        {
            // 0 for Gale, which needs every guest up to Moonie in the table already. The rivals
            // array must keep the enum's order. Comet, in row 58, gets 3 and with it 800 + 90 =
            // 890, face 51 and body 21.
            int rival = table.Count - (int)Guest.Gale;
            table.Add("", name, 800 + 30 * rival, Rival, gender, gender == 0 ? Age.Men : Age.Women, FirstRivalFace + rival, FirstRivalBody + rival, "", 0,
                new[] { strength.Item1, strength.Item2, strength.Item3 }, "", -1, "##", "##", "", "", "", new[] { 0, 0, 0 }, 0, 0, 0, GetFaceOffset(Age.Men), 0);
        }
        table.Add("", (Text)("オーナー", "Owner"), 0, IsOwner, 0, Age.Men, OwnerFace, OwnerBody, "", 0,
            new[] { 10, 10, 10 }, "", -1, "##", "##", "", "", "", new[] { 0, 0, 0 }, 0, 0, 0, GetFaceOffset(Age.Men), 0);
        return table;
    }

    /// <summary>Brings a face without a body into the middle of its plate.</summary>
    static int[] GetFaceOffset(Age age) => [0, age is Age.Boys or Age.Girls ? 1 : 3];

    static readonly (Text Name, int Gender, (int, int, int) Strength)[] rivals =
    [
        (("ゲイル", "Gale"), 1, (300, 120, 110)),
        (("ミスト", "Mist"), 0, (130, 190, 280)),
        (("ドク・ディボット", "Doc Divot"), 0, (180, 300, 200)),
        (("コメット", "Comet"), 0, (280, 230, 230)),
        (("アイアンおばば", "Granny Iron"), 1, (230, 320, 300)),
        (("クローバー王", "King Clover"), 0, (320, 320, 330)),
    ];

    /// <summary>By age. They name the feature once more: &lt;0&gt;.</summary>
    static readonly Text[] lastWishes =
    [
        ("世界一の<br><0>コースを、作って！", "The best <0> hole in the whole world, please!"),
        ("おねがい！もっとすてきな<br><0>コースがいいな", "One more <0> hole? Pretty, pretty please?"),
        ("次は最高傑作の<br><0>コースを、ぜひ！", "Now for your masterpiece: a grand <0> hole."),
        ("もっとすごい<0>コースなら、<br>毎日でも通います", "A finer <0> hole still? I'd never go home."),
        ("ひざが元気なうちに、<br>極上の<0>コースを頼むよ", "A truly great <0> hole, while my knees still bend."),
        ("一番上等の<br><0>コースを、お願いね", "Do spoil me, dear: your finest <0> hole."),
    ];

    static void Add(Table table, Row row)
    {
        // table.Count is the number the next row will get, so a missing, doubled or swapped guest
        // stops the build here instead of shifting those after him.
        if ((int)row.Id != table.Count)
            throw new InvalidDataException($"guest {row.Id} stands in the wrong place");
        int id = (int)row.Id;
        bool special = row.Id >= Guest.Vanto;
        // Goes into the third value as 60 + 4 times the sum, with a ceiling of 1000: 10, 10, 10
        // gives 180, and the ceiling is reached at a sum of 235.
        int strength = row.Start.Power + row.Start.Control + row.Start.Putting;
        // Used twice, with 40 and then with 100, around the wish for a facility. The three texts
        // keep that order: feature, place, feature.
        var wish = Groups.WishOf(row.Id);
        string thirdGift = row.Id == Guest.Rose ? $"36,0,1,{(int)Place.ElderStump}" : "36,0,8,15";
        // JoinLevel makes three cases: above 1 sets a level condition, 1 sets none but marks him
        // as known from the start, and 0 does neither.
        table.Add(
            "", row.Name, Math.Min(1000, 60 + 4 * strength), row.Special, row.Age is Age.Girls or Age.Women or Age.Ladies, row.Age,
            special ? FirstSpecialFace + id - (int)Guest.Vanto : id, (int)row.Age * OutfitsPerAge + id % OutfitsPerAge, "", 0,
            new[] { row.Start.Power, row.Start.Control, row.Start.Putting },
            row.JoinLevel > 1 ? HasLevel(row.Age, row.JoinLevel) : "", row.Draw,
            $"36,0,8,4#36,0,9,12#{thirdGift}",
            // First what most resorts don't have yet.
            $"{HoleHas(wish, 40)}#{Offers(row.Favourite)}#{HoleHas(wish, 100)}",
            row.AsksFeature, row.AsksPlace, lastWishes[(int)row.Age],
            new[] { 0, 1, 2 }, 0, 0, 10, GetFaceOffset(row.Age), row.JoinLevel == 1 ? KnownFromStart : 0);
    }
}
