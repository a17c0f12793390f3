using System.Text;
using Larkmoor.Tables;
using Words = vanto.nexa.util.Language;

namespace Larkmoor.PackBuilder;

/// <summary>
/// The files that language packs need. The template gives every text a number, by which packs translate it, and tells
/// where in the game's files it stands. Numbers live in <c>numbers.tsv</c> and are never given to another text, so that
/// packs of players keep working.
/// </summary>
public static class LanguageFiles
{
    internal const string Numbers = "numbers.tsv";

    public const string NumberCommand = "dotnet run --project tools/PackBuilder -- numbers content";

    public const string HowToNumber = $"New texts get their numbers from: {NumberCommand}. "
        + "A text that you only reworded keeps its number, and with it all translations: write the new Japanese over the old in content/language, in "
        + Numbers + " too.";

    const string EnglishFolder = "english.lproj", Framework = "lib.language";

    /// <summary>The second table of the framework's texts follows at this line.</summary>
    const int SoftLabels = 1000;

    /// <summary>One place in a file, its Japanese text and its English one.</summary>
    readonly record struct Place(string File, int Line, int Segment, string Japanese, string English);

    readonly record struct Text(int Number, IReadOnlyList<Place> Places);

    /// <summary>Characters that part lines and segments. Tables use line feeds and tabs; stories may have those in their texts.</summary>
    static (char Line, char Segment) GetFormat(string file) => file switch
    {
        "talk" or "news" => ('|', '\t'),
        "evtmsgs" => ('|', '&'),
        _ => ('\n', '\t'),
    };

    /// <param name="tables">Folder with the text files of the pack xls.</param>
    /// <param name="source"><c>content/language</c></param>
    public static IEnumerable<(string Name, byte[] Data)> Make(string tables, string source)
    {
        var places = FindPlaces(tables);
        var texts = Number(places, ReadNumbers(source), out var unknown);
        if (unknown.Count > 0)
            throw new InvalidDataException($"Without a number, language packs can't translate {string.Join(", ", unknown.Select(place => $"\"{place.Japanese}\" ({place.File})"))}. {HowToNumber}");
        yield return ("language_pack_format.txt", Encode(places.Select(p => p.File).Distinct().Where(file => file != Framework)
            .Select(file => $"{file},{(int)GetFormat(file).Line},{(int)GetFormat(file).Segment}")));
        yield return ("language_pack_template_ja.txt", Encode(texts.Select(text => Line(text, text.Places[0].Japanese))));
        yield return ("language_pack_template_en.txt", Encode(texts.Select(text => Line(text, text.Places[0].English))));
        yield return ("language.dat", PackWriter.Write(Directory.EnumerateFiles(source).Order(StringComparer.Ordinal)
            .Where(file => Path.GetExtension(file) is ".csv" or ".inf")
            .Select(file => (Path.GetFileName(file), File.ReadAllBytes(file)))));
    }

    /// <summary>Gives numbers to new texts. Without one, a text stays English in all packs.</summary>
    /// <returns>How many were new.</returns>
    public static int NumberNewTexts(string source)
    {
        var known = ReadNumbers(source);
        var tables = Directory.CreateTempSubdirectory("larkmoor-tables");
        TableFiles.Write(tables.FullName);
        Number(FindPlaces(Path.Combine(tables.FullName, "xls")), known, out var unknown);
        tables.Delete(recursive: true);
        int next = known.Select(line => line.Number).DefaultIfEmpty().Max();
        File.WriteAllLines(Path.Combine(source, Numbers), known.Select(line => $"{line.Number}\t{line.File}\t{line.Japanese}")
            .Concat(unknown.Select(place => $"{++next}\t{place.File}\t{place.Japanese}")));
        return unknown.Count;
    }

    /// <summary>No line feed at the end: it would be an empty line.</summary>
    static byte[] Encode(IEnumerable<string> lines) => Encoding.UTF8.GetBytes(string.Join('\n', lines));

    static string Line(Text text, string words) =>
        $"{text.Number},{text.Places[0].File},{string.Join('&', text.Places.Select(p => $"{p.Line}-{p.Segment}"))},{words}";

    static List<(int Number, string File, string Japanese)> ReadNumbers(string source)
    {
        string path = Path.Combine(source, Numbers);
        return File.Exists(path)
            ? [.. File.ReadAllLines(path).Select(line => line.Split('\t')).Select(cells => (int.Parse(cells[0]), cells[1], cells[2]))]
            : [];
    }

    /// <summary>
    /// Places with the same words are one text. The same Japanese with another English wording is another one; their
    /// numbers go by the order in which they come, so that English can be reworded.
    /// </summary>
    static List<Text> Number(List<Place> places, List<(int Number, string File, string Japanese)> known, out List<Place> unknown)
    {
        var numbers = known.ToLookup(line => (line.File, line.Japanese), line => line.Number);
        var used = new Dictionary<(string, string), int>();
        var texts = new List<Text>();
        unknown = [];
        foreach (var group in places.GroupBy(p => (p.File, p.Japanese, p.English)))
        {
            var key = (group.Key.File, group.Key.Japanese);
            int before = used.GetValueOrDefault(key);
            used[key] = before + 1;
            if (numbers[key].Skip(before).Take(1).ToArray() is [var number])
                texts.Add(new Text(number, [.. group]));
            else
                unknown.Add(group.First());
        }
        return texts;
    }

    static List<Place> FindPlaces(string tables)
    {
        var places = FindFrameworkPlaces().ToList();
        foreach (string path in Directory.EnumerateFiles(Path.Combine(tables, EnglishFolder)).Order(StringComparer.Ordinal))
        {
            string japanese = Path.Combine(tables, Path.GetFileName(path));
            string file = Path.GetFileNameWithoutExtension(path).ToLowerInvariant();
            places.AddRange(File.Exists(japanese)
                ? FindTablePlaces(file, File.ReadAllText(japanese), File.ReadAllText(path))
                : FindWordPlaces(file, File.ReadAllText(path)));
        }
        return places;
    }

    /// <summary>What is another text in each language is for the players to read.</summary>
    static IEnumerable<Place> FindTablePlaces(string file, string japanese, string english)
    {
        var (lineCode, segCode) = GetFormat(file);
        string[] own = japanese.Split(lineCode), other = english.Split(lineCode);
        for (int line = 0; line < own.Length; line++)
        {
            string[] from = own[line].Split(segCode), to = other[line].Split(segCode);
            if (from.Length != to.Length)
                throw new InvalidDataException($"{file}, line {line + 1}: not the same number of cells in both languages");
            for (int segment = 0; segment < from.Length; segment++)
                if (from[segment] != to[segment])
                    yield return new Place(file, line, segment, InOneLine(from[segment]), InOneLine(to[segment]));
        }
    }

    /// <summary>Text tables have both languages in one line.</summary>
    static IEnumerable<Place> FindWordPlaces(string file, string table) => table.Split('\n')
        .Select((line, i) => (Cells: line.Split('\t'), Line: i))
        .Select(row => new Place(file, row.Line, 1, row.Cells[0], row.Cells[1]));

    static IEnumerable<Place> FindFrameworkPlaces()
    {
        var builtIn = Words.BUILTIN_MULTI_LANG_TABLE.Select(row => row[0]).ToHashSet();
        return Words.BUILTIN_TRANSLATE_TABLE.Select((row, i) => (Row: row, Line: i))
            .Concat(Words.BUILTIN_SOFTLABEL_TABLE.Select((row, i) => (Row: row, Line: SoftLabels + i)))
            .Where(text => !builtIn.Contains(text.Row[0]) && text.Row[1] != "")
            .Select(text => new Place(Framework, text.Line, 1, InOneLine(text.Row[0]), InOneLine(text.Row[1])));
    }

    static string InOneLine(string text) => text.Replace("\r\n", "<br>").Replace("\n", "<br>");
}
