/*
 * Builds rankUpTerm.txt, in which five rows hold four terms each, the ones to be met before the
 * next star.
 */
namespace Larkmoor.Tables;

/// <summary>What the association wants to see before it gives the next star.</summary>
static class Ranks
{
    const int Sales = 0, Holes = 1, Shops = 2, Facility = 3, Campaigns = 4, Competitions = 5, LarkOpenWon = 6;

    public static Table Build()
    {
        var table = new Table("rankUpTerm.txt", 8);
        // Parts the pairs into two lists in the same order: row 0 gets kinds 0, 1, 2, 5 and
        // targets 13000, 3, 6, 1.
        void Add(params (int Kind, int Target)[] terms) =>
            table.Add("", 0, table.Count, terms.Select(t => t.Kind).ToArray(), terms.Select(t => t.Target).ToArray(), "", 0);

        Add((Sales, 13_000), (Holes, 3), (Shops, 6), (Competitions, 1));
        Add((Sales, 45_000), (Holes, 5), (Shops, 12), (Campaigns, 3));
        // For Facility the target is the number of a place, not an amount.
        Add((Sales, 150_000), (Holes, 8), (Facility, (int)Place.Lookout), (Competitions, 8));
        Add((Sales, 350_000), (Holes, 10), (Shops, 24), (Campaigns, 14));
        Add((Sales, 540_000), (Holes, 13), (Competitions, 23), (LarkOpenWon, 0));
        return table;
    }
}
