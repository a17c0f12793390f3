/*
 * Rewrites a language pack in a shorter form. OptimizeLanguagePack parses the pack into records,
 * joins them to the template by number, changes them in place and prints them as lines again.
 * ReferToRepeatedNames has to run before TakeOver, which leaves alone whatever already refers to
 * another record. TakeOver runs once for each archive folder with a pack in the fitting language;
 * header and file footer pass through by reference, so a later folder can overwrite what an
 * earlier one set.
 */
using System.Text.RegularExpressions;

namespace vanto.nexa.util;

// Makes packs shorter for translators: repeated names refer to the first one, and what an older pack has translated is
// taken over.
partial class Language
{
    /// <summary>A name without the number at its end: "Pond Ⅱ" and "Pond Ⅲ" share their translation.</summary>
    public partial class NameElement
    {
        [GeneratedRegex("[+\\-0-9Ⅰ-Ⅹ]")]
        private static partial Regex FooterLetter { get; }

        public readonly string Id, Text, Footer;

        /// <summary>
        /// Cuts behind the last character that belongs to the name: "Potion+12" becomes "Potion"
        /// and "+12", while "2024" leaves Text empty.
        /// </summary>
        public NameElement(string id, string src)
        {
            var end = src.Length;
            while (end > 0 && !IsLocalize(src[end - 1]))
                end--;
            (Id, Text, Footer) = (id, src[..end], src[end..]);
        }

        public static bool IsLocalize(char c) => !FooterLetter.IsMatch(c.ToString());
        public override string ToString() => Text + Footer;
    }

    [GeneratedRegex("_([a-zA-Z]+)\\.csv$")]
    private static partial Regex PackFooter { get; }

    /// <param name="fileFooter">How the older pack's file name ended, null without one.</param>
    /// <param name="copyText">With <paramref name="separate"/>, what the older pack had; else empty.</param>
    public static void OptimizeLanguagePack(string data, string templateSource, out string fileFooter, out string originalText, out string copyText, bool separate)
    {
        fileFooter = null;
        // The header ends before the line feed in front of the first record line; without such a
        // line it is empty.
        var header = data[..Math.Max(data.IndexOf("\n\"#", StringComparison.Ordinal), 0)];
        var records = ReadLangPackRecords(data);
        ReadTemplate(templateSource, out var template);
        foreach (var record in records)
            if (record != null && template.ElementAtOrDefault(record.Id) is { } source)
                (record.File, record.Positions, record.From) = (source.File, source.Positions, source.From);

        var before = CountLetters(records);
        ReferToRepeatedNames(records);
        if (OpenLanguageArchive() is { } archive)
            using (archive)
                foreach (var folder in archive.GetFiles().Where(name => name.Contains('/')).GroupBy(name => name[..name.IndexOf('/')]))
                    if (FindPackFor(archive, folder, JLocale.GetDefault()) is { } pack)
                        TakeOver(records, archive, folder.Key, pack, ref header, ref fileFooter);
        Log.Print($"言語パックの最適化:{before} => {CountLetters(records)} 文字 (-{(before == 0 ? 0 : (before - CountLetters(records)) * 100 / before)}%)");

        var (original, copy) = (new List<string> { header }, new List<string>());
        foreach (var record in records)
        {
            if (record == null || record.To.Count == 0)
                continue;
            // A record that refers to another goes where that one goes, so that its formula
            // doesn't point into the other output.
            var target = separate && (record.RefRecord ?? record).RefOther ? copy : original;
            target.Add(RecordLine(record.Id, record.To[0]));
            target.AddRange(record.To.Skip(1).Select(text => $",\"{text}\""));
        }
        originalText = string.Join('\n', original);
        copyText = copy.Count == 0 ? "" : header + "\n" + string.Join('\n', copy);
    }

    static int CountLetters(LangPackRecord[] records) => records.Sum(record => record?.To.Sum(text => text.Length) ?? 0);

    static void ReferToRepeatedNames(LangPackRecord[] records)
    {
        // The first record of a name keeps its text, so the references made here lead straight to
        // it and never form chains.
        var first = new Dictionary<string, (LangPackRecord Record, string Footer)>();
        foreach (var record in records)
        {
            if (record is not { From.Count: 1, To.Count: 1 })
                continue;
            var name = new NameElement(null, record.From[0]);
            if (name.Text == "" || first.TryAdd(name.Text, (record, name.Footer)))
                continue;
            var (source, footer) = first[name.Text];
            record.RefRecord = source;
            var length = footer == "" ? "" : $",-{footer.Length}";
            // With "Potion+1" as number 12, a later "Potion+2" becomes =MID(#00012,1,-2)&'+2', the
            // 2 in -2 being the length of the first footer. Equal footers give just =#00012.
            record.To = [footer == name.Footer ? $"=#{source.Id:00000}" : $"=MID(#{source.Id:00000},1{length})&'{name.Footer}'"];
        }
    }

    /// <summary>The pack of a folder that is in the machine's language, null when there is none.</summary>
    static string FindPackFor(JarInflater archive, IEnumerable<string> files, JLocale locale)
    {
        // The full code beats the bare language, and zero rules the file out.
        int GetScore(string file)
        {
            var code = GetDirective(JString.New(archive.GetData(file)), "@language").ToLowerInvariant();
            return code == locale.ToString().ToLowerInvariant() ? 2 : code == locale.GetLanguage().ToLowerInvariant() ? 1 : 0;
        }
        // The sort is stable, so the first of equally good files wins. Without any, the default
        // tuple has a null File.
        return files.Where(file => file.EndsWith(".csv", StringComparison.OrdinalIgnoreCase))
            .Select(file => (File: file, Score: GetScore(file))).Where(pack => pack.Score > 0)
            .OrderByDescending(pack => pack.Score).FirstOrDefault().File;
    }

    /// <summary>
    /// Group 1 runs up to the value's opening quote and group 2 is the value, so TakeOver can swap
    /// the value and keep the quoting.
    /// </summary>
    static Regex DirectiveLine(string key) => new($"^(\"?{key}\"?,\"?)([^\"\\r\\n]*)", RegexOptions.Multiline);
    static string GetDirective(string pack, string key) => DirectiveLine(key).Match(pack).Groups[2].Value;

    static void TakeOver(LangPackRecord[] records, JarInflater archive, string folder, string file, ref string header, ref string fileFooter)
    {
        var pack = JString.New(archive.GetData(file)).Replace("\r", "");
        // A missing or empty value leaves the header as it is. The replacement is a function, so a
        // dollar sign in a title isn't read as a group reference.
        foreach (var key in new[] { "@title", "@language", "@author" })
            if (GetDirective(pack, key) is { Length: > 0 } value)
                header = DirectiveLine(key).Replace(header, line => line.Groups[1].Value + value, 1);
        if (PackFooter.Match(file) is { Success: true } name)
            fileFooter = name.Groups[1].Value;

        var files = ReadTemplate(archive.GetData(folder + "/" + TEMPLATE_JA), out var old);
        // Texts with a formula are left out, because its numbers are those of the older pack and
        // may stand for other texts in the new one.
        foreach (var translated in ReadLangPackRecords(pack))
            if (translated != null && old.ElementAtOrDefault(translated.Id) is { } source && !translated.To.Exists(text => text.StartsWith('=')))
                source.To = translated.To;
        foreach (var record in records)
        {
            if (record is not { File: not null, RefRecord: null } || !files.TryGetValue(record.File, out var candidates))
                continue;
            // Compares the source lines within the same file, not the numbers, so a translation
            // survives when texts are renumbered.
            if (candidates.Find(other => other.To.Count > 0 && other.From.SequenceEqual(record.From)) is not { } same)
                continue;
            (record.To, record.RefOther) = (same.To, true);
        }
    }
}
