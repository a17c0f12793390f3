namespace Larkmoor.ContentCheck.Rules;

/// <summary>Shared pages find a picture by its bare name: with two of one name, a pack would show the other's.</summary>
sealed class FileNamesAreUnique : IRule
{
    public IEnumerable<Fault> Check(Content content) =>
        from rows in content.Rows.GroupBy(row => row.File)
        from row in rows.Skip(1)
        select content.Fault(row, $"the file name {row.File} belongs to {rows.First().Constant} already");
}
