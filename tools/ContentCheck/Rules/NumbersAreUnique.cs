namespace Larkmoor.ContentCheck.Rules;

/// <summary>Of two lines with one number the game takes the later and forgets the other.</summary>
sealed class NumbersAreUnique : IRule
{
    public IEnumerable<Fault> Check(Content content) =>
        from rows in content.Rows.GroupBy(row => (row.Pack, row.Kind, row.Number))
        from row in rows.Skip(1)
        select content.Fault(row, $"{row.Kind} {row.Number} of {row.Pack} belongs to {rows.First().Constant} already");
}
