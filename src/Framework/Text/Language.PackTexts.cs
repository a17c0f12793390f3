using System.Globalization;

namespace vanto.nexa.util;

// The texts of the game's own files: a loaded pack's translations take their place while a file is read.
partial class Language
{
    /// <summary>Names of files in templates: the text table, and the framework's own texts, which are in no file.</summary>
    const string TEXT_TABLE = "text", FRAMEWORK_TEXTS = "lib.language";

    /// <summary>Characters that part the lines of a file, and the segments of a line.</summary>
    public class LangPackFormat
    {
        public string File;
        public char LineCode = '\n', SegCode = '\t';
    }

    readonly record struct RecordPosition(int Line, int Segment, LangPackRecord Record);

    /// <summary>By file name without extension, in lower case.</summary>
    static Dictionary<string, LangPackFormat> langPackFormats_;

    /// <summary>By file name, then by line: what is translated there, in the order of the segments.</summary>
    static Dictionary<string, List<RecordPosition>[]> langPackLines_;

    /// <summary>Texts that the loaded pack itself translates. The framework's own translations stand back.</summary>
    static Dictionary<string, bool> langPackDefines_ = [];

    static Dictionary<string, List<RecordPosition>[]> MakeLineIndex(Dictionary<string, List<LangPackRecord>> files)
    {
        var index = new Dictionary<string, List<RecordPosition>[]>();
        foreach (var (file, records) in files)
        {
            var positions = records.SelectMany(record => record.Positions, (record, p) => new RecordPosition(p.Line, p.Segment, record)).ToList();
            var lines = index[file] = new List<RecordPosition>[positions.Count == 0 ? 1 : positions.Max(p => p.Line) + 1];
            foreach (var position in positions.OrderBy(p => p.Segment))
                (lines[position.Line] ??= []).Add(position);
        }
        return index;
    }

    /// <summary>A text file of a pack with the loaded language pack's texts in it. Files without any come back as they are.</summary>
    public static byte[] ConvertLanguagePack(string file, byte[] data)
    {
        file = file.Replace("\r", "");
        if (langPackRecords_ == null || !file.EndsWith(".txt", StringComparison.Ordinal))
            return data;
        var name = Path.GetFileNameWithoutExtension(file).ToLowerInvariant();
        if (langPackLines_?.GetValueOrDefault(name) is not { } index || langPackFormats_?.GetValueOrDefault(name) is not { } format || data == null)
            return data;
        var lines = StringUtil.GetString(data).Split(format.LineCode);
        for (var i = 0; i < Math.Min(lines.Length, index.Length); i++)
            if (index[i] is { } positions)
                lines[i] = ConvertLine(lines[i], positions, format);
        return System.Text.Encoding.UTF8.GetBytes(string.Join(format.LineCode, lines));
    }

    static string ConvertLine(string line, List<RecordPosition> positions, LangPackFormat format)
    {
        var segments = CutSegments(line, format.SegCode);
        // From the last one: a translation may have more segments than the text it replaces.
        for (var i = positions.Count - 1; i >= 0; i--)
        {
            var (start, record) = (positions[i].Segment, positions[i].Record);
            if (record.To.Count == 0 || start + record.From.Count > segments.Count)
                continue;
            segments.RemoveRange(start, record.From.Count);
            // A separator in a translation would shift everything behind it.
            segments.InsertRange(start, record.To.Select(text => text.Replace(format.LineCode, ' ').Replace(format.SegCode, ' ')));
        }
        return string.Join(format.SegCode, segments);
    }

    /// <summary>A backslash in front of a separator makes it part of the text.</summary>
    static List<string> CutSegments(string line, char separator)
    {
        if (!line.Contains("\\" + separator))
            return [.. line.Split(separator)];
        var segments = new List<string>();
        var start = 0;
        for (var i = 0; i < line.Length; i++)
        {
            if (line[i] != separator || i > 0 && line[i - 1] == '\\')
                continue;
            segments.Add(line[start..i]);
            start = i + 1;
        }
        if (start < line.Length)
            segments.Add(line[start..]);
        return segments;
    }

    public static Dictionary<string, List<LangPackRecord>> ReadTemplate(byte[] bin, out LangPackRecord[] records) =>
        ReadTemplate(StringUtil.GetString(bin).Replace("\r", ""), out records);

    /// <summary>All texts that packs translate, by the file in which they stand.</summary>
    /// <param name="records">The same by their numbers, with gaps.</param>
    public static Dictionary<string, List<LangPackRecord>> ReadTemplate(string templateSource, out LangPackRecord[] records)
    {
        const int Step = 512;
        records = [];
        var files = new Dictionary<string, List<LangPackRecord>>();
        LangPackRecord last = null;
        foreach (var (id, file, positions, text) in ReadTemplateLines(templateSource))
        {
            if (id == "")
            {
                last?.From.Add(text);
                continue;
            }
            last = new LangPackRecord(int.Parse(id, CultureInfo.InvariantCulture), file, text);
            foreach (var pair in positions.Split('&'))
            {
                var dash = pair.IndexOf('-');
                last.AddPosition(int.Parse(pair.AsSpan(0, dash), CultureInfo.InvariantCulture), int.Parse(pair.AsSpan(dash + 1), CultureInfo.InvariantCulture));
            }
            if (last.Id >= records.Length)
                Array.Resize(ref records, (last.Id / Step + 1) * Step);
            records[last.Id] = last;
            if (!files.TryGetValue(file, out var list))
                files.Add(file, list = []);
            list.Add(last);
        }
        return files;
    }

    /// <summary>Lines of four fields; the last one may hold commas. Without a number, the text belongs to the line above.</summary>
    static IEnumerable<(string Id, string File, string Positions, string Text)> ReadTemplateLines(string template)
    {
        foreach (var line in template.Split('\n'))
        {
            if (line.Split(',', 4) is not [var id, var file, var positions, var text])
                throw new IllegalFileException("A line of the language template has no four fields: " + line);
            yield return (id.Trim(), file.ToLowerInvariant(), positions.Trim(), text);
        }
    }

    /// <summary>Puts a pack's translations of the framework's own texts behind the built-in ones.</summary>
    static void TranslateFrameworkTexts(Dictionary<string, List<LangPackRecord>> files)
    {
        if (!files.TryGetValue(FRAMEWORK_TEXTS, out var all))
            return;
        var numbers = new Dictionary<string, List<int>>();
        foreach (var (id, file, _, text) in ReadTemplateLines(StringUtil.GetString(ReadAsset(TEMPLATE_JA)).Replace("\r", "")))
        {
            if (file != FRAMEWORK_TEXTS || id == "")
                continue;
            if (!numbers.TryGetValue(text, out var list))
                numbers.Add(text, list = []);
            list.Add(int.Parse(id, CultureInfo.InvariantCulture));
        }

        // A text that stands in the tables several times may have a number for each place. Each place uses one up.
        var free = all.ToDictionary(record => record.Id, record => record.Positions.Count);
        builtInTextTable_ = MakeTextTable(AddTranslations(BUILTIN_TRANSLATE_TABLE));
        builtInSoftLabels_ = AddTranslations(BUILTIN_SOFTLABEL_TABLE);

        string[][] AddTranslations(string[][] table) => Array.ConvertAll(CopyRows(table), row =>
        {
            if (Find(row) is not { } record)
                return row;
            free[record.Id]--;
            return record.To.Count == 0 ? row : [row[0], row[1], record.To[0]];
        });

        LangPackRecord Find(string[] row) => numbers.TryGetValue(row[0], out var ids)
            ? ids.Select(id => langPackRecords_.ElementAtOrDefault(id)).FirstOrDefault(record => record != null && free.GetValueOrDefault(record.Id) > 0)
            : all.FindLast(record => free[record.Id] > 0 && record.From[0] == row[1] && record.To.Count > 0);
    }

    /// <summary>Loads the text tables in the language in force, and notes which texts its pack translates.</summary>
    static void LoadTextTables()
    {
        langPackDefines_ = [];
        // Japanese has none: it is what the code says.
        ClearTextTable();
        ClearSoftLabelTable();
        try
        {
            using var pack = new JarInflater(ReadAsset(TEXT_PACK));
            if (LoadRows(pack, SOFTKEY_FILE, CutRows) is { } labels)
                SetSoftLabelTable(labels);
            if (LoadRows(pack, TEXT_FILE, CutTextRows) is { } texts)
                SetTextTable(texts);
        }
        catch (Exception e) when (!initialized_ && e is not ThreadEnd)
        {
            // The game's data lies in the same pack. Its first screen says what is wrong, in words that are built in.
            Log.Info(TEXT_PACK, e);
        }
    }

    static string[][] LoadRows(JarInflater pack, string file, Func<string[], string[][]> cut)
    {
        if (StringUtil.LoadStringArray(pack, file) is not { } lines)
            return null;
        var rows = cut(lines);
        if (langPackRecords_ == null)
            return rows;
        pack.UseLanguagePack = false;
        var originals = cut(StringUtil.LoadStringArray(pack, file));
        pack.UseLanguagePack = true;
        for (var i = 0; i < rows.Length; i++)
            if (rows[i].Length > 1 && rows[i][1] != originals.ElementAtOrDefault(i)?.ElementAtOrDefault(1))
                langPackDefines_[rows[i][0]] = true;
        return rows;
    }
}
