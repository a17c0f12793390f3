/*
 * Rewrites texts by regex patterns read from a resource file, once StartForceTranslation has
 * switched this on. Unless the language is Japanese, that call also adds names from the data
 * tables to textTable_, paired cell by cell. ForceTranslation then runs a text through the
 * patterns in file order, each seeing what the earlier ones made of it. Before the start it
 * returns texts unchanged.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace vanto.nexa.util;

// A development aid: texts that no table knows are translated by patterns, so that testers who read no Japanese find their
// way through a build in the making.
partial class Language
{
    const string FORCED_FILE = "force_translation.txt";

    static bool forceTranslateEnable_;

    /// <summary>{pattern, replacement}, in the order of the file.</summary>
    static (Regex Pattern, string Replacement)[] forceTranslateTable_ = [];

    public static void StartForceTranslation()
    {
        if (!Japanese())
            AddTableNames();
        if (Storage.Read(Storage.MEDIA_RESOURCE, false, FORCED_FILE) is { } file)
            forceTranslateTable_ = [.. ReadForcedTexts(JString.New(file))];
        forceTranslateEnable_ = true;
    }

    static IEnumerable<(Regex, string)> ReadForcedTexts(string text)
    {
        foreach (var line in text.Split('\n'))
        {
            // The first and last columns count and those between are ignored: "a, tab, note, tab,
            // b" turns a into b. A line without a tab is skipped.
            if (line.StartsWith("//", StringComparison.Ordinal) || line.Split('\t', StringSplitOptions.TrimEntries) is not [var pattern, .., var replacement])
                continue;
            // In Japanese, patterns with a character above U+00FF are dropped, so they cannot
            // rewrite Japanese wording.
            if (pattern != "" && !(Japanese() && pattern.Any(IsEastAsian)))
                yield return (new Regex(pattern), replacement);
        }
    }

    static bool IsEastAsian(char c) => c > '\u00FF';

    static string ForceTranslation(string text)
    {
        if (!forceTranslateEnable_)
            return text;
        foreach (var (pattern, replacement) in forceTranslateTable_)
        {
            if (!pattern.IsMatch(text))
                continue;
            // Off while the replacement is itself translated, so a nested call returns at once
            // instead of recursing.
            forceTranslateEnable_ = false;
            try
            {
                text = pattern.Replace(text, _translateText2(replacement));
            }
            finally
            {
                forceTranslateEnable_ = true;
            }
        }
        return text;
    }

    /// <summary>Names from the data tables, which exist in both languages, join the text table.</summary>
    static void AddTableNames()
    {
        if (Storage.Read(Storage.MEDIA_RESOURCE, false, TEXT_PACK) is not { } data)
            return;
        using var pack = new JarInflater(data);
        var names = new Dictionary<string, string>();
        foreach (var file in pack.GetFiles().Where(path => path.Contains('/')).Select(path => Path.GetFileName(path)).Distinct())
        {
            pack.UseLanguagePack = false;
            var japanese = ReadCells(pack, "japanese.lproj/" + file);
            pack.UseLanguagePack = true;
            var other = ReadCells(pack, "english.lproj/" + file);
            // Cells pair by position, and surplus ones are ignored. A file missing in either
            // language yields no pairs.
            for (var i = 0; i < Math.Min(japanese.Length, other.Length); i++)
                if (japanese[i] != other[i] && japanese[i].Length < 128 && !japanese[i].Contains('\n') && japanese[i].Any(IsEastAsian))
                    names[japanese[i]] = other[i];
        }
        var table = textTable_ ?? [];
        // Rows are grouped by source length, so a longest name of 12 characters needs 13 slots.
        // Without names, the maximum is 0.
        Array.Resize(ref table, Math.Max(table.Length, names.Keys.Select(name => name.Length).DefaultIfEmpty().Max() + 1));
        foreach (var (source, translation) in names)
            table[source.Length] = [.. table[source.Length] ?? [], [source, translation]];
        textTable_ = table;
    }

    static string[] ReadCells(JarInflater pack, string name) =>
        pack.Exist(name) && pack.GetData(name) is { } data ? Encoding.UTF8.GetString(data).Split('\t') : [];
}
