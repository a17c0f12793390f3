namespace Larkmoor.ContentCheck;

/// <summary>A rule for the numbers in the tables. They are the same in every language.</summary>
public abstract class TableRule : IRule
{
    public IEnumerable<Fault> Check(Content content) => content.Japanese is { Unreadable: [] } tables ? Check(tables) : [];

    protected abstract IEnumerable<Fault> Check(Tables tables);
}
