/*
 * Lays translated texts over the English tables. The constructor joins pack and template by text
 * number into places grouped by file; Read splits the English table, overwrites those cells and
 * joins it with the same separators. Texts without a translation stay English.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace Larkmoor.ContentCheck;

/// <summary>The tables in the words of a language pack, which lie over those of English.</summary>
sealed partial class LanguagePack
{
    /// <summary>Number of a text, its file, and its places there as line and segment.</summary>
    [GeneratedRegex(@"^(\d+),([^,]*),([\d\-&]*),")]
    private static partial Regex TemplateLine { get; }

    [GeneratedRegex("^\"#(\\d+)\",\"(.*)\"\\r?$", RegexOptions.Multiline)]
    private static partial Regex PackLine { get; }

    readonly Func<string, string> english;
    readonly ILookup<string, (int Line, int Segment, string Words)> words;

    public LanguagePack(byte[] template, byte[] pack, Func<string, string> english)
    {
        this.english = english;
        // In the pack a doubled quote stands for one. A number that occurs twice throws.
        var translations = PackLine.Matches(Encoding.UTF8.GetString(pack)).ToDictionary(line => int.Parse(line.Groups[1].Value), line => line.Groups[2].Value.Replace("\"\"", "\""));
        words = (from line in Encoding.UTF8.GetString(template).Split('\n')
                 let match = TemplateLine.Match(line)
                 where match.Success && translations.ContainsKey(int.Parse(match.Groups[1].Value))
                 from place in match.Groups[3].Value.Split('&')
                 let numbers = Array.ConvertAll(place.Split('-'), int.Parse)
                 select (File: match.Groups[2].Value, Place: (numbers[0], numbers[1], translations[int.Parse(match.Groups[1].Value)])))
            .ToLookup(place => place.File, place => place.Place);
    }

    public string Read(string file)
    {
        // The template must name its files like this, bare and in lower case; for other names the
        // lookup is empty and the table stays English.
        string name = Path.GetFileNameWithoutExtension(file).ToLowerInvariant();
        var (line, segment) = name is "talk" or "news" ? ('|', '\t') : name == "evtmsgs" ? ('|', '&') : ('\n', '\t');
        string[][] cells = [.. english(file).Split(line).Select(text => text.Split(segment))];
        foreach (var (row, cell, text) in words[name])
            cells[row][cell] = text;
        return string.Join(line, cells.Select(row => string.Join(segment, row)));
    }
}
