/*
 * Scans C# files line by line for string literals with Japanese letters, and yields those that
 * neither Language's built-in tables nor the first columns of the language folder's .tsv files
 * hold. FindWithoutEnglish collects the known texts at once, but reads the code only while the
 * caller enumerates the result.
 */
using System.Text.RegularExpressions;
using Words = vanto.nexa.util.Language;

namespace Larkmoor.PackBuilder;

/// <summary>Finds what the code says in Japanese and nobody has put into English yet. Such a text has no number either.</summary>
public static partial class TextsInCode
{
    /// <summary>
    /// An escaped quote stays inside the text, so "a\"b" is one literal.
    /// </summary>
    [GeneratedRegex("\"((?:[^\"\\\\]|\\\\.)*)\"")]
    private static partial Regex Literal { get; }

    /// <summary>
    /// Hiragana, katakana, kanji and half-width katakana; punctuation such as "。" doesn't count.
    /// </summary>
    [GeneratedRegex("[\u3041-\u3096\u30A1-\u30FA\u4E00-\u9FFF\uFF66-\uFF9D]")]
    private static partial Regex JapaneseLetter { get; }

    /// <summary>What only developers read.</summary>
    [GeneratedRegex(@"^\s*//|Log\.|throw |GeneratedRegex")]
    private static partial Regex NotForPlayers { get; }

    /// <summary>Files whose texts only developers read.</summary>
    static readonly string[] developersFiles = [".Debug.cs", ".TestLog.cs"];

    /// <param name="language"><c>content/language</c></param>
    public static IEnumerable<(string File, int Line, string Text)> FindWithoutEnglish(string code, string language)
    {
        // Line feeds become "<br>" here and in IsKnown, so that a text matches in either spelling.
        var known = Words.BUILTIN_TRANSLATE_TABLE.Concat(Words.BUILTIN_SOFTLABEL_TABLE).Concat(Words.BUILTIN_MULTI_LANG_TABLE).Select(row => row[0])
            .Concat(Directory.EnumerateFiles(language, "*.tsv").Where(file => !file.EndsWith(LanguageFiles.Numbers))
                .SelectMany(File.ReadLines).Select(line => Unescape(line.Split('\t')[0])))
            .Select(text => text.Replace("\n", "<br>")).ToHashSet();
        // A text with tabs also passes when each part between them is known by itself.
        return
            from file in Directory.EnumerateFiles(code, "*.cs", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            where !Path.GetFileName(file).StartsWith("Language.") && !developersFiles.Any(file.EndsWith)
            from line in File.ReadLines(file).Select((text, i) => (Text: text, Number: i + 1))
            where !NotForPlayers.IsMatch(line.Text)
            from literal in Literal.Matches(line.Text)
            let text = Unescape(literal.Groups[1].Value)
            where !IsKnown(text) && !text.Split('\t').All(IsKnown)
            select (file, line.Number, text);

        // Text without a Japanese letter counts as known and needs no row.
        bool IsKnown(string text) => !JapaneseLetter.IsMatch(text) || known.Contains(text.Replace("\n", "<br>"));
    }

    static string Unescape(string literal) => literal.Replace(@"\n", "\n").Replace(@"\t", "\t").Replace("\\\"", "\"").Replace(@"\\", @"\");
}
