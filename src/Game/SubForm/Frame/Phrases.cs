using System.Text.RegularExpressions;

namespace form;

/// <summary>Japanese breaks anywhere. It reads better when its lines end with a phrase.</summary>
public static partial class Phrases
{
    /// <summary>
    /// A phrase ends with a sign, or with hiragana before other letters. A tag belongs to what follows it, an honorific too.
    /// </summary>
    [GeneratedRegex(@"(?<=[、。！？])(?![、。！？」）])|(?<=[\u3041-\u3096])(?<![おご])(?=[\u30A1-\u30FA\u4E00-\u9FFF\uFF66-\uFF9F「（<0-9A-Z])(?!</)")]
    private static partial Regex PhraseEnd { get; }

    [GeneratedRegex("(?<=[。！？])(?=[^。！？」）])")]
    private static partial Regex SentenceEnd { get; }

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag { get; }

    sealed record Memory(string Text, float Columns, string Folded);

    /// <summary>Screens draw the same text again and again. Workers make texts too, so it is replaced as a whole.</summary>
    static Memory last = new("", 0, "");

    /// <param name="columns">Wide letters that fit into a line.</param>
    /// <returns>The text with line breaks, unless it needs more lines with them.</returns>
    public static string Fold(string text, float columns)
    {
        var known = last;
        if (known.Text != text || known.Columns != columns)
            last = known = new(text, columns, FoldLines(text, columns));
        return known.Folded;
    }

    static string FoldLines(string text, float columns) => string.Join("<br>", text.Split("<br>").Select(line => FoldLine(line, columns)));

    /// <summary>Each sentence begins a line where there is room for that.</summary>
    static string FoldLine(string line, float columns)
    {
        var width = Measure(line);
        if (width <= columns)
            return line;
        var most = (int)Math.Ceiling(width / columns);
        string[][] ways = [[.. SentenceEnd.Split(line).SelectMany(sentence => Fill(sentence, columns))], [.. Fill(line, columns)]];
        return Array.Find(ways, lines => lines.Length <= most && Array.TrueForAll(lines, l => Measure(l) <= columns)) is { } best
            ? string.Join("<br>", best) : line;
    }

    static List<string> Fill(string text, float columns)
    {
        var lines = new List<string> { "" };
        foreach (var phrase in PhraseEnd.Split(text))
        {
            if (lines[^1] != "" && Measure(lines[^1] + phrase) > columns)
                lines.Add("");
            lines[^1] += phrase;
        }
        return lines;
    }

    /// <summary>A picture is as wide as a letter. A comma or full stop may hang over the edge.</summary>
    static float Measure(string line) => Tag.Replace(line, tag => tag.Value.StartsWith("<pic", StringComparison.Ordinal) ? "□" : "")
        .TrimEnd('、', '。').Sum(letter => letter is < '\u0100' or >= '\uFF61' and <= '\uFF9F' ? 0.5f : 1);
}
