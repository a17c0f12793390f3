namespace Larkmoor.ContentCheck.Rules;

/// <summary>Texts name sprite sets by number for their small pictures. Where a pack ends before one, the game can't start.</summary>
sealed class PacksReachTheirNumbers : IRule
{
    static readonly (string Pack, int Last)[] lastSets = [("golf_com", 169), ("quillon_com", 143), ("common", 95), ("common_number", 102), ("dazorovu", 30)];

    public IEnumerable<Fault> Check(Content content) =>
        from pack in lastSets
        let last = content.Of("seb").Where(row => row.Pack == pack.Pack).MaxBy(row => row.Number)
        where last.Number < pack.Last
        select content.Fault(last, $"is the last set of {pack.Pack}, but the game asks for {pack.Last}");
}
