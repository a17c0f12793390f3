namespace Larkmoor.Tables;

/// <summary>
/// Land for sale. Golf land is counted from the first open field, the club house grows to the right. Each piece needs
/// the one before it, so that the fence always moves outward.
/// </summary>
static class Land
{
    const int Golf = 0, ClubHouse = 1;

    /// <summary>From which popularity on the neighbours sell.</summary>
    public const int NeededPopularity = 150;

    static readonly (int Kind, (int X, int Y) Anchor, (int Width, int Height) Size, int Cost)[] pieces =
    [
        (Golf, (24, 1), (25, 10), 9_000),
        (Golf, (24, 11), (25, 10), 24_000),
        (Golf, (33, -15), (9, 36), 60_000),
        (Golf, (-1, -15), (7, 36), 105_000),
        (Golf, (33, 21), (22, 8), 190_000),
        (Golf, (11, 21), (19, 8), 1_000_000),
        (ClubHouse, (5, 0), (5, 8), 15_000),
        (ClubHouse, (10, 0), (5, 8), 55_000),
        (ClubHouse, (15, 0), (5, 8), 220_000),
    ];

    /// <summary>Beaches belong to everybody.</summary>
    static readonly ((int X, int Y) Anchor, (int Width, int Height) Size)[] coast = [((-8, -15), (3, 44)), ((33, 29), (44, 3))];

    /// <summary>What the player needs for his first piece.</summary>
    public static int LeastCost => pieces[0].Cost;

    public static Table Build()
    {
        var table = new Table("extendData.txt", 13);
        foreach (var (kind, anchor, size, cost) in pieces)
        {
            bool first = table.Count == 0 || pieces[table.Count - 1].Kind != kind;
            table.Add("", 0, kind, kind, new[] { anchor.X, anchor.Y }, size.Width, size.Height, cost,
                first ? Popular(NeededPopularity) : HasLand(table.Count - 1), Never, 0, 0);
        }
        // Land for the club house gets no fence, which is all that this kind means here.
        foreach (var ((x, y), (width, height)) in coast)
            table.Add("", 0, ClubHouse, Golf, new[] { x, y }, width, height, 0, Never, Never, 0, 0);
        return table;
    }
}
