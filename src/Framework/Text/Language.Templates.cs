/*
 * Writes a language pack for translators and reads packs back into records. MakeLangPackTemplate
 * puts the header lines first, lets AddTemplateTexts append the numbered texts, stores this long
 * form in the data folder, and then hands it to OptimizeLanguagePack, which parses it with
 * ReadLangPackRecords. What the writer prints must therefore stay readable for that parser: one
 * text per line, a comma behind the key, and an empty key for further lines of the same text. The
 * loaded pack (langPackRecords_, langPackTitle_, langPackCode_) is only read here.
 */
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace vanto.nexa.util;

// Tools for translators: they write a pack to be filled in, with all texts of the game.
partial class Language
{
    [GeneratedRegex("[^a-zA-Z0-9_]")]
    private static partial Regex NoFileLetter { get; }

    /// <summary>What translators see as the title of a pack that is yet to be made.</summary>
    static readonly Dictionary<string, string> templateTitles = new(StringComparer.OrdinalIgnoreCase)
    {
        ["zh-CN"] = "简体字",
        ["zh-TW"] = "繁體字",
        ["ko-KR"] = "한국어",
        ["th-TH"] = "ไทย",
        ["fr-FR"] = "フランス語",
        ["de-DE"] = "ドイツ語",
        ["it-IT"] = "イタリア語",
        ["es-ES"] = "スペイン語",
        ["pt-BR"] = "ポルトガル語",
        ["ru-RU"] = "ロシア語",
        ["tr-TR"] = "トルコ語",
        ["hi-IN"] = "ヒンディ語",
        ["id-ID"] = "インドネシア語",
    };

    public static void MakeLangPackTemplate(bool japanese, int version, out string file, out string data) =>
        MakeLangPackTemplate(japanese, version, out file, out data, out _, false);

    /// <param name="japanese">The texts are Japanese, else English.</param>
    /// <param name="version">138 is 1.38.</param>
    /// <param name="file">A name for it.</param>
    /// <param name="orgData">The pack.</param>
    /// <param name="copyData">With <paramref name="separate"/>, the texts that an older pack has already; else null.</param>
    public static void MakeLangPackTemplate(bool japanese, int version, out string file, out string orgData, out string copyData, bool separate)
    {
        var hasPack = langPackRecords_ != null;
        var isFromPack = Config.DEBUG && hasPack;
        var emulated = Config.IsEditor && ReadEditorSetting("LANGUAGE_EMULATION") is { Length: > 0 } code ? code : null;
        // An emulated language comes first. Otherwise only an English template without texts from
        // the loaded pack gets built-in translations, in the language of GetLanguageCode; the rest
        // start with an empty table.
        var builtIn = emulated != null ? GetBuiltInLanguagePack(emulated, japanese)
            : !isFromPack && !japanese ? GetBuiltInLanguagePack(GetLanguageCode(), false)
            : [];
        var template = StringUtil.GetString(ReadAsset(japanese ? TEMPLATE_JA : TEMPLATE_EN)).Replace("\r\n", "\n");

        var (title, language) = isFromPack ? (langPackTitle_, langPackCode_) : japanese ? ("日本語", "ja-JP") : ("English", "en-US");
        if (emulated != null)
            (title, language) = (templateTitles.GetValueOrDefault(emulated, title), emulated);
        // These lines must stay ahead of the numbered ones, as OptimizeLanguagePack takes
        // everything before the first number as header. The minor version has two digits, so 205
        // gives 2.05.
        var lines = new List<string>
        {
            PackLine("@title", title),
            PackLine("@language", language),
            PackLine("@scale", "auto"),
            PackLine("@appli", Config.PID + " - Do not change"),
            PackLine("@version", $"{version / 100}.{version % 100:00} - Do not change"),
            PackLine("@author", "vantoware"),
        };
        var isTranslated = AddTemplateTexts(lines, template, builtIn, isFromPack);
        orgData = string.Join('\n', lines);
        // This copy is the long form, written before names are shortened or older translations
        // taken over.
        Storage.Write(Storage.MEDIA_DATAFOLDER, true, "text.txt", Encoding.UTF8.GetBytes(orgData));

        copyData = null;
        string footer = null;
        try
        {
            // The results go to locals first, so a failure leaves orgData as the long pack and
            // copyData null. Texts are split off only for a Japanese template with no pack loaded.
            OptimizeLanguagePack(orgData, template, out footer, out var original, out var copy, separate && japanese && !hasPack);
            (orgData, copyData) = (original, copy == "" ? null : copy);
        }
        catch (Exception e) when (!Config.DEBUG && e is not ThreadEnd)
        {
            // A longer pack serves as well.
            Log.Info("OptimizeLanguagePack", e);
        }
        file = GetPackName(footer, emulated, japanese, isTranslated ? langPackCode_ : null);
        Log.Print($"OUTPUT_NAME    file[{file}]");
    }

    /// <summary>
    /// Adds the outer quotes only; quotes inside the value must be doubled by then.
    /// </summary>
    static string PackLine(string key, string value) => $"\"{key}\",\"{value}\"";
    /// <summary>
    /// Number 7 is written as #00007.
    /// </summary>
    static string RecordLine(int id, string text) => PackLine($"#{id:00000}", text);

    /// <summary>Quotes are doubled, unless they are already.</summary>
    static string WithDoubledQuotes(string text) => text.Replace("\"\"", "\"").Replace("\"", "\"\"");

    /// <returns>True: texts of the loaded pack are among them.</returns>
    static bool AddTemplateTexts(List<string> lines, string template, Dictionary<string, string> builtIn, bool isFromPack)
    {
        // Break tags are put in so that these rows compare equal to the template's texts.
        var frameworkOnly = BUILTIN_MULTI_LANG_TABLE.Select(row => WithBreakTags(row[0])).ToHashSet();
        var (isTranslated, isFromLast) = (false, false);
        foreach (var (id, file, _, original) in ReadTemplateLines(template))
        {
            var text = original;
            if (id == "")
            {
                // A further line of the text above. When that text came from the loaded pack, all
                // its lines are written already, and the template's would be added on top.
                if (!isFromLast && WithoutPosition(text) is { Length: > 0 } more)
                    lines.Add($",\"{WithDoubledQuotes(more)}\"");
                continue;
            }
            if (frameworkOnly.Contains(text))
                continue;
            var number = int.Parse(id, CultureInfo.InvariantCulture);
            // The record may be null or beyond the end of the pack, and then the template's text
            // is used.
            isFromLast = isFromPack && langPackRecords_.ElementAtOrDefault(number) is { To.Count: > 0 };
            if (isFromLast)
            {
                var to = langPackRecords_[number].To;
                lines.Add(RecordLine(number, WithDoubledQuotes(to[0])));
                lines.AddRange(to.Skip(1).Select(line => $",\"{WithDoubledQuotes(line)}\""));
                isTranslated = true;
                continue;
            }
            // Remove uses up the translation, so a second equal text keeps the template's wording.
            if (file == FRAMEWORK_TEXTS && builtIn.Remove(text, out var translation))
                text = translation;
            // A text of nothing but position tags gets no line, which leaves a gap in the numbers.
            if (WithoutPosition(text) is { Length: > 0 } rest)
                lines.Add(RecordLine(number, WithDoubledQuotes(rest)));
        }
        return isTranslated;
    }

    /// <summary>Loading a pack puts the tags back.</summary>
    static string WithoutPosition(string text)
    {
        // Takes tags off until none is found, then the closing ones at the end: "Start</po></po>"
        // becomes "Start".
        while (TakePositionTag(ref text) != "") { }
        while (text.EndsWith("</po>", StringComparison.Ordinal))
            text = text[..^"</po>".Length];
        return text;
    }

    /// <summary>
    /// The older pack's footer wins, then the emulated language, then the loaded pack's code.
    /// "zh-TW" gives "tc" and "ko-KR" gives "ko" when emulated, while a loaded "fr-FR" gives
    /// "fr_FR".
    /// </summary>
    static string GetPackName(string footer, string emulated, bool japanese, string packCode)
    {
        footer ??= emulated == null ? japanese ? "_ja" : null
            : emulated.Equals("zh-CN", StringComparison.OrdinalIgnoreCase) ? "sc"
            : emulated.Equals("zh-TW", StringComparison.OrdinalIgnoreCase) ? "tc"
            : emulated.Split('-')[0].ToLowerInvariant();
        if (footer == null && packCode != null && !packCode.Equals("en-US", StringComparison.OrdinalIgnoreCase))
            footer = packCode.Replace('-', '_');
        // An underscore is added only where the footer has none in front, as "_ja" does. The
        // extension comes after the filter, which would remove its dot.
        var name = string.IsNullOrEmpty(footer) ? Config.OUTPUT_CSV_NAME : Config.OUTPUT_CSV_NAME + (footer[0] == '_' ? "" : "_") + footer;
        return NoFileLetter.Replace(name, "") + ".csv";
    }

    /// <summary>The translations of a pack by their numbers, null where it has none.</summary>
    public static LangPackRecord[] ReadLangPackRecords(string langSource)
    {
        var records = new List<LangPackRecord>();
        LangPackRecord current = null;
        // The lines "#00002","a" and ,"b" give three entries: null, null, and a record with the
        // texts a and b.
        foreach (var line in langSource.Split('\n'))
        {
            if (line == "")
                continue;
            var comma = line.IndexOf(',');
            if (comma < 0)
                throw new IllegalFileException("A line of the language pack has no comma: " + line);
            var (key, value) = (Unquote(line[..comma]), Unquote(line[(comma + 1)..].TrimEnd('\r')));
            // The upper limit also bounds the padding below, so one huge number can't blow up the
            // list.
            if (key.StartsWith('#') && int.TryParse(key.AsSpan(1), CultureInfo.InvariantCulture, out var id) && id is >= 0 and < 100_000)
            {
                // Fills gaps with null so that the index equals the number. A number that comes
                // again adds to its first record.
                while (records.Count <= id)
                    records.Add(null);
                current = records[id] ??= new LangPackRecord(id, null, null);
            }
            else if (key != "")
                continue;
            // Further lines before the first number have no record to go to and are dropped.
            current?.To.Add(value);
        }
        return [.. records];
    }
}
