/*
 * Reports the lines that could not be read in the Japanese and the English tables, and rows whose
 * id differs from their place. Each language is checked by itself, so a bad line in one doesn't
 * hide wrong numbers in the other.
 */
using data;

namespace Larkmoor.ContentCheck.Rules;

/// <summary>The game stops at a line that it can't read. Rows are found by their place, and saves hold that too.</summary>
sealed class TablesCanBeRead : IRule
{
    public IEnumerable<Fault> Check(Content content) => Check(content.Japanese).Concat(Check(content.English));

    /// <summary>
    /// A line left out moves the rows behind it up by one, and each of them would then seem
    /// misnumbered. So the numbers are compared after all lines can be read.
    /// </summary>
    static IEnumerable<Fault> Check(Tables tables) => tables.Unreadable.Count > 0 ? tables.Unreadable :
    [
        .. Numbers(tables.Tiles), .. Numbers(tables.Facilities), .. Numbers(tables.Guests), .. Numbers(tables.Items), .. Numbers(tables.Ranks),
        .. Numbers(tables.FigureParts), .. Numbers(tables.Figures), .. Numbers(tables.Features), .. Numbers(tables.Balloons), .. Numbers(tables.Hints),
        .. Numbers(tables.Popups), .. Numbers(tables.Manual), .. Numbers(tables.Combinations), .. Numbers(tables.Land), .. Numbers(tables.Comments),
        .. Numbers(tables.Ages), .. Numbers(tables.Competitions), .. Numbers(tables.Campaigns), .. Numbers(tables.Circles), .. Numbers(tables.Awards),
        .. Numbers(tables.CourseNames),
    ];

    /// <summary>
    /// Ids count from 0: the third row must say 2.
    /// </summary>
    static IEnumerable<Fault> Numbers<T>(Table<T> table) where T : BaseData =>
        from row in table.Rows.Index()
        where row.Item.id_ != row.Index
        select table.Fault(row.Item, $"is row {row.Index}, but says {row.Item.id_}");
}
