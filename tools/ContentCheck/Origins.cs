using System.Text.RegularExpressions;

namespace Larkmoor.ContentCheck;

/// <summary>Tables are made from the code in content/tables and from language packs. Whoever mends a fault needs the line there.</summary>
public sealed partial class Origins(string sources, Content content)
{
    [GeneratedRegex(@"\w+\.(txt|gamemap)")]
    private static partial Regex TableName { get; }

    [GeneratedRegex("^\"(.+)\" (is|needs) ")]
    private static partial Regex BadText { get; }

    readonly (string File, string[] Lines)[] files =
    [
        .. Directory.GetFiles(Path.Combine(sources, "tables"), "*.cs", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            .Concat(Directory.GetFiles(Path.Combine(sources, "language"), "*.csv")).Select(file => (file, File.ReadAllLines(file))),
    ];

    public Fault Trace(Fault fault)
    {
        string table = Path.GetFileName(fault.File);
        if (!TableName.IsMatch(table))
            return fault;
        // The longest text of a row is the least likely to stand in another one too.
        var texts = content.ReadRow(table, fault.Line).OrderByDescending(cell => cell.Length).Prepend(BadText.Match(fault.What).Groups[1].Value).Append(table);
        var (file, line) = texts.Where(text => text.Any(char.IsLetter)).Select(Find).FirstOrDefault(place => place.File != null);
        return new Fault(file ?? fault.File, line, TableName.Replace(fault.What, name => Path.GetFileName(Find(name.Value).File) ?? name.Value));
    }

    (string? File, int Line) Find(string text)
    {
        string[] forms = [$"\"{text}\"", $"\"{text.ReplaceLineEndings("/").Replace("<br>", "/")}\""];
        return (from source in files
                from line in source.Lines.Index()
                where forms.Any(line.Item.Contains)
                select (source.File, line.Index + 1)).FirstOrDefault();
    }
}
