using System.Globalization;

namespace Larkmoor.Tables;

/// <summary>
/// One table file of the game: a row a line, cells between tabs, no heading. Saved games refer to rows by their place,
/// so once the first version is out rows are only added at the end.
/// </summary>
public sealed class Table(string file, int columns)
{
    readonly List<object[]> rows = [];

    public string File => file;
    public int Count => rows.Count;

    /// <param name="cells">
    /// Numbers, texts, and lists: a list of numbers is joined by "&amp;", a list of lists by "," and "&amp;".
    /// The first cell is the row's own number and added here.
    /// </param>
    public void Add(params object[] cells)
    {
        if (cells.Length != columns - 1)
            throw new InvalidDataException($"{file}, row {rows.Count}: {cells.Length + 1} cells in place of {columns}");
        rows.Add([rows.Count, .. cells]);
    }

    /// <summary>No line feed at the end: the game would read an empty last row.</summary>
    public string Write(Language language) =>
        string.Join('\n', rows.Select((row, number) => string.Join('\t', row.Select(cell => Cell(cell, language, number)))));

    string Cell(object cell, Language language, int row)
    {
        string text = cell switch
        {
            null => "",
            int or long or double => Convert.ToString(cell, CultureInfo.InvariantCulture)!,
            bool yes => yes ? "1" : "0",
            Enum name => Convert.ToInt32(name, CultureInfo.InvariantCulture).ToString(CultureInfo.InvariantCulture),
            Text both => both.In(language),
            string plain => plain,
            int[][] lists => string.Join('&', lists.Select(list => string.Join(',', list))),
            (int, int)[] pairs => string.Join('&', pairs.Select(p => $"{p.Item1},{p.Item2}")),
            Text[] texts => string.Join('&', texts.Select(t => t.In(language))),
            Array list => string.Join('&', list.Cast<object>().Select(item => Cell(item, language, row))),
            _ => throw new InvalidDataException($"{file}, row {row}: a cell of type {cell.GetType().Name}"),
        };
        if (text.AsSpan().IndexOfAny('\t', '\n', '\r') >= 0)
            throw new InvalidDataException($"{file}, row {row}: a cell with a tab or a line feed: {text}");
        return text;
    }
}
