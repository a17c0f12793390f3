namespace Larkmoor.Tables;

/// <summary>The yearly award: which place a hole of this worth takes among all golf courses, and the prize.</summary>
static class Awards
{
    public static Table Build()
    {
        var table = new Table("yearRankingData.txt", 8);
        foreach (var (place, worth, prize, townRank) in new[]
        {
            (9999, 0, 0, 0), (4000, 120, 2_000, 0), (1000, 280, 4_000, 0), (500, 400, 7_000, 1), (200, 520, 12_000, 2),
            (100, 620, 18_000, 2), (30, 700, 28_000, 3), (10, 790, 45_000, 3), (3, 870, 70_000, 4), (1, 950, 100_000, 5),
        })
            table.Add("", "", place, worth, prize, townRank, 0);
        return table;
    }
}
