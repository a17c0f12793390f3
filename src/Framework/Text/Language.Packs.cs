using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace vanto.nexa.util;

// A language pack is a text file: some lines about itself ("@language","de-DE"), then translations by number
// ("#00012","Hallo"). The template that ships with the game tells which text has which number, and where it stands.
partial class Language
{
    const string MAKER = "Vantoware";
    const string TEMPLATE_JA = "language_pack_template_ja.txt", TEMPLATE_EN = "language_pack_template_en.txt";

    /// <summary>Where a text stands in its file, both counted from 0.</summary>
    public readonly record struct Position(int Line, int Segment);

    /// <summary>One text that packs translate.</summary>
    public class LangPackRecord(int id, string file, string text)
    {
        public readonly int Id = id;

        /// <summary>Name of the file without extension, in lower case.</summary>
        public string File = file;
        public List<Position> Positions = [];

        /// <summary>The untranslated text, one entry for each segment of the file that it fills.</summary>
        public List<string> From = text == null ? [] : [text];

        /// <summary>The translation. Records may share one list.</summary>
        public List<string> To = [];

        /// <summary>Tools for translators: the translation comes from an older pack.</summary>
        public bool RefOther;

        /// <summary>Tools for translators: the record that this one repeats.</summary>
        public LangPackRecord RefRecord;

        public void AddPosition(int line, int segment) => Positions.Add(new Position(line, segment));
    }

    public class LanguagePackInfo
    {
        public string Author, Code, Title, Appli, Version, Scale;
    }

    /// <summary>By number; null where the template has none. Null as a whole: no pack is loaded.</summary>
    static LangPackRecord[] langPackRecords_;
    static string langPackAuthor_, langPackCode_, langPackTitle_;

    /// <summary>Size of texts in percent, -1 without a pack.</summary>
    static int langPackScale_ = -1;

    /// <summary>Folders with files for the loaded pack's language, the closest first.</summary>
    static string[] langPackFolders_;

    /// <summary>How a language calls itself, null for those that only packs know.</summary>
    public static string GetTitle(string code)
    {
        code = code.ToLowerInvariant();
        bool Is(string start) => code.StartsWith(start, StringComparison.Ordinal);
        return Is("ja") ? "日本語"
            : code is "en" or "en-us" ? "English"
            : Is("zh-cn") || Is("zh-sg") ? "中文(简体)"
            : Is("zh-hk") ? "中文(香港繁體)"
            : Is("zh") ? "中文(繁體)"
            : Is("ko") ? "한국어"
            : null;
    }

    [GeneratedRegex("[^A-Za-z-]")]
    private static partial Regex NoCodeLetter { get; }

    [GeneratedRegex("[0-9.]+")]
    private static partial Regex VersionNumber { get; }

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Digits { get; }

    /// <summary>What a pack says about itself in its first lines.</summary>
    public static LanguagePackInfo GetLanguagePackInfo(byte[] data)
    {
        var info = new LanguagePackInfo();
        if (data == null)
            return info;
        foreach (var line in JString.New(data).Split('\n'))
        {
            var comma = line.IndexOf(',');
            if (comma < 0)
                break;
            var key = Unquote(line[..comma].Trim()).Trim().ToLowerInvariant();
            var value = Unquote(line[(comma + 1)..].Trim());
            if (!key.StartsWith('@'))
                break;
            switch (key)
            {
                case "@title": info.Title = value; break;
                case "@language": info.Code = NoCodeLetter.Replace(value, ""); break;
                case "@scale": info.Scale = value; break;
                case "@appli": info.Appli = value; break;
                case "@version": info.Version = VersionNumber.Match(value) is { Success: true } number ? number.Value : info.Version; break;
            }
        }
        if (info.Code == null)
            throw new IllegalFileException("The language pack does not name its language.");
        info.Title = GetTitle(info.Code) ?? info.Title;
        info.Author = MAKER;
        return info;
    }

    static string Unquote(string text) => text.Length >= 2 && text[0] == '"' && text[^1] == '"' ? text[1..^1] : text;

    /// <summary>Everything that belongs to the language in force. The result brings it back.</summary>
    static Action RememberState()
    {
        var state = (priorityLanguage_, langPackFile_, langPackRecords_, langPackAuthor_, langPackCode_, langPackTitle_, langPackScale_,
            langPackFolders_, langPackLines_, langPackDefines_, textTable_, softlabelTable_, builtInTextTable_, builtInSoftLabels_,
            Font.requestFontScale_, Font.requestFontOffset_);
        return () => (priorityLanguage_, langPackFile_, langPackRecords_, langPackAuthor_, langPackCode_, langPackTitle_, langPackScale_,
            langPackFolders_, langPackLines_, langPackDefines_, textTable_, softlabelTable_, builtInTextTable_, builtInSoftLabels_,
            Font.requestFontScale_, Font.requestFontOffset_) = state;
    }

    /// <summary>Makes a pack the language in force. When it throws, the one before stays.</summary>
    /// <param name="data">Null: the built-in language.</param>
    /// <param name="partialData">A second pack for what the first leaves out.</param>
    public static void LoadLanguagePack(byte[] data, byte[] partialData)
    {
        var restore = RememberState();
        try
        {
            langPackAuthor_ = MAKER;
            (langPackCode_, langPackTitle_) = Japanese() ? ("ja-JP", "日本語") : ("en-US", "English");
            langPackScale_ = -1;
            langPackRecords_ = null;
            langPackFolders_ = null;
            langPackLines_ = null;
            builtInTextTable_ = null;
            builtInSoftLabels_ = null;

            Dictionary<string, List<LangPackRecord>> files = null;
            if (data != null)
            {
                files = ReadTemplate(ReadAsset(TEMPLATE_EN), out langPackRecords_);
                if (partialData != null)
                    ReadPack(JString.New(partialData));
                ReadPack(JString.New(data));
                ResolveFormulas();
                NameLanguage();
                langPackLines_ = MakeLineIndex(files);
                TranslateFrameworkTexts(files);
            }
            LoadTextTables();
            ChooseFontScale(files);
        }
        catch (Exception)
        {
            restore();
            throw;
        }
    }

    static byte[] ReadAsset(string name) =>
        Storage.Read(Storage.MEDIA_RESOURCE, false, name) ?? throw new FileNotFoundException("The game's files are incomplete.", name);

    /// <summary>Keys end at the first comma, values at the end of the line.</summary>
    static void ReadPack(string text)
    {
        text = text.Replace("\r", "");
        LangPackRecord current = null;
        for (var start = 0; start < text.Length;)
        {
            var comma = text.IndexOf(',', start);
            if (comma < 0)
                throw new IllegalFileException("The language pack ends in a line without a comma.");
            var end = text.IndexOf('\n', comma) is >= 0 and var feed ? feed : text.Length;
            var key = Unquote(text[start..comma]);
            var value = Unquote(text[(comma + 1)..end]);
            start = end + 1;

            if (key.StartsWith('@'))
                ReadDirective(key, value);
            else if (key.StartsWith('#') && int.TryParse(key.AsSpan(1), CultureInfo.InvariantCulture, out var id))
            {
                if (id < 0 || id >= langPackRecords_.Length)
                    throw new IllegalFileException($"The language pack translates text {id}, which this game does not have.");
                current = langPackRecords_[id];
                if (current != null)
                    current.To = [WithPositionTag(current, value)];
            }
            else if (key == "")
                current?.To.Add(WithPositionTag(current, value));
        }
    }

    static void ReadDirective(string key, string value)
    {
        switch (key)
        {
            case "@title":
                langPackTitle_ = value;
                break;
            case "@language":
                langPackCode_ = NoCodeLetter.Replace(value, "");
                break;
            case "@author":
                langPackAuthor_ = value;
                break;
            case "@scale":
                value = value.EndsWith('%') ? value[..^1] : value;
                langPackScale_ = value.Equals("auto", StringComparison.OrdinalIgnoreCase) ? -1
                    : int.TryParse(value, CultureInfo.InvariantCulture, out var percent) ? percent
                    : 100;
                break;
            case "@appli":
                // The number of the game. It must be one, even though packs of other games are not refused.
                _ = int.Parse(Digits.Match(value).Value, CultureInfo.InvariantCulture);
                break;
        }
    }

    /// <summary>Translators need not care for position tags: the original's are added where they are missing.</summary>
    static string WithPositionTag(LangPackRecord record, string value)
    {
        var original = record.From[0];
        var prefix = TakePositionTag(ref original);
        if (prefix != "")
        {
            while (value.StartsWith(prefix, StringComparison.Ordinal))
                value = value[prefix.Length..];
            value = prefix + value;
        }
        if (original.EndsWith("</po>", StringComparison.Ordinal) && !value.EndsWith("</po>", StringComparison.Ordinal))
            value += "</po>";
        return value.Replace("\"\"", "\"");
    }

    /// <summary>Writes the code as "fr-FR", and finds out which folders hold files for it.</summary>
    static void NameLanguage()
    {
        if (langPackCode_.Split('-') is [var language, var country])
            langPackCode_ = language.ToLowerInvariant() + "-" + country.ToUpperInvariant();
        if (string.IsNullOrEmpty(langPackTitle_))
            langPackTitle_ = langPackCode_;

        var folders = new List<string> { langPackCode_ };
        if (langPackCode_ == "zh-SG")
            folders.Add("zh-CN");
        if (langPackCode_ is "zh-HK" or "zh-MO")
            folders.Add("zh-TW");
        if (langPackCode_.Contains('-'))
            folders.Add(langPackCode_.Split('-')[0]);
        langPackFolders_ = [.. folders];
    }
}
