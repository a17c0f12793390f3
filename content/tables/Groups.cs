/*
 * Sorts the guests into twelve circles and gives out what is known about them in two ways. Build
 * writes names, members, experience and suiting features to groupData.txt, one row for each circle
 * in the order of the list. WishOf goes the other way, from a guest to the circle's Wish, which
 * Build doesn't write. Both read the same rows, so moving a guest to another circle changes the
 * table and the guest's wish together.
 */
namespace Larkmoor.Tables;

/// <summary>Circles of friends that ask for competitions. Every guest belongs to exactly one.</summary>
static class Groups
{
    const int Association = 2;

    /// <param name="Wish">What its members would love to find on a hole, in their first and third request. It must be for sale when the first of them comes.</param>
    sealed record Row(Text Name, Guest[] Members, int Experience, Feature[] Suits, Feature Wish);

    /// <summary>
    /// The Golf Association must stay first, because Build marks it by position. Wish needn't be
    /// among Suits: the Dewdrop Club wishes for Blossom but is suited by Rivalry, Friendly and
    /// Leafy.
    /// </summary>
    static readonly Row[] rows =
    [
        new(("ゴルフ場協会", "Golf Association"), [Guest.Gale, Guest.Mist, Guest.DocDivot, Guest.Comet, Guest.GrannyIron, Guest.KingClover], 200,
            [Feature.Rivalry, Feature.Legendary, Feature.Posh], Feature.Rivalry),
        new(("あさつゆ会", "Dewdrop Club"), [Guest.Jack, Guest.Anna, Guest.George, Guest.Harry, Guest.Edith], 90, [Feature.Rivalry, Feature.Friendly, Feature.Leafy], Feature.Blossom),
        new(("放課後クラブ", "After-School Club"), [Guest.Tom, Guest.Mia, Guest.Leo, Guest.Emma, Guest.Kai], 100, [Feature.Critters, Feature.Silly, Feature.Cute], Feature.Critters),
        new(("縁側ゴルフ会", "Porch Golfers"), [Guest.Rose, Guest.Alf, Guest.Ume, Guest.Bert, Guest.Martha], 110, [Feature.Quiet, Feature.Blossom, Feature.Japanese], Feature.Quiet),
        new(("港の昼休み", "Harbour Break"), [Guest.Ben, Guest.Oscar, Guest.Walt, Guest.Sara, Guest.June], 120, [Feature.Waterside, Feature.Wide, Feature.Gourmet], Feature.Waterside),
        new(("お菓子同盟", "Sweet Alliance"), [Guest.Luna, Guest.Hana, Guest.Nico, Guest.Clara, Guest.Doris], 130, [Feature.Sweet, Feature.Flowery, Feature.Cosy], Feature.Flowery),
        new(("牧場なかま", "Ranch Hands"), [Guest.Louis, Guest.Nora, Guest.Frank, Guest.Robin, Guest.May], 140, [Feature.Ranch, Feature.Fluffy, Feature.Healthy], Feature.Ranch),
        new(("写生の会", "Sketch Society"), [Guest.Lisa, Guest.Poppy, Guest.Tetsu, Guest.Greta, Guest.Ken], 150, [Feature.Scenic, Feature.Artsy, Feature.Snowy], Feature.Scenic),
        new(("筋肉委員会", "Muscle Board"), [Guest.Marco, Guest.Maya, Guest.Teo, Guest.Dan, Guest.Vanto], 160, [Feature.Mighty, Feature.Training, Feature.Desert], Feature.Mighty),
        new(("夜ふかし隊", "Night Owls"), [Guest.Max, Guest.Zoe, Guest.Ivy, Guest.Hugo, Guest.Moonie], 170, [Feature.Spooky, Feature.Adventure, Feature.Steamy], Feature.Spooky),
        new(("ビロードの間", "Velvet Parlour"), [Guest.Elle, Guest.Morris, Guest.Nellie, Guest.Agatha, Guest.Trotter], 180, [Feature.Posh, Feature.Stylish, Feature.OldTime], Feature.Posh),
        new(("ふしぎ友の会", "Odd Fellows"), [Guest.Otto, Guest.Belle, Guest.Mowbot, Guest.Flora, Guest.Nami], 190, [Feature.Space, Feature.Odd, Feature.Tropical], Feature.Tropical),
    ];

    /// <summary>
    /// Single throws if a guest stands in no circle or in two, so a new guest needs a place in
    /// exactly one Members list. The result belongs to the circle and can differ from the guest's
    /// own feature: Tom's row in GuestList has Friendly, but this returns Critters for him.
    /// </summary>
    public static Feature WishOf(Guest guest) => rows.Single(row => row.Members.Contains(guest)).Wish;

    public static Table Build()
    {
        var table = new Table("groupData.txt", 13);
        foreach (var row in rows)
        {
            // The member list fills two cells with the same guests. Suits becomes numbers inside
            // an outer array, so the cell holds one set of three. The count is read before the row
            // is added, so it is 0 for the first circle only, and that one gets the Association
            // bit.
            table.Add("", row.Name, 0, 0, 0, row.Experience, 2, row.Members, row.Members, new[] { 2, 3, 3, 4, 4, 5 },
                new[] { row.Suits.Select(f => (int)f).ToArray() }, table.Count == 0 ? Association : 0);
        }
        return table;
    }
}
