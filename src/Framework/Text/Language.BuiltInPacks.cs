using System.Globalization;

namespace vanto.nexa.util;

partial class Language
{
    /// <summary>
    /// What the framework itself says in a language, by the Japanese or the English wording. The folder BuiltInPacks has a
    /// file for each language; lines with the same number say the same.
    /// </summary>
    public static Dictionary<string, string> GetBuiltInLanguagePack(string code, bool jp)
    {
        code = code.ToLowerInvariant();
        var texts = new Dictionary<string, string>();
        var target = ReadBuiltInPack(code == "zh" ? "zh-tw" : code) ?? ReadBuiltInPack(code.Split('-')[0]);
        if (target == null)
            return texts;
        foreach (var (id, source) in ReadBuiltInPack(jp ? "ja" : "en"))
            if (target.TryGetValue(id, out var translation))
                texts[source] = translation;
        return texts;
    }

    /// <summary>Null when there is none for the language.</summary>
    static Dictionary<int, string> ReadBuiltInPack(string language)
    {
        using var stream = typeof(Language).Assembly.GetManifestResourceStream($"langpack/{language}.csv");
        if (stream == null)
            return null;
        var texts = new Dictionary<int, string>();
        using var reader = new StreamReader(stream);
        while (reader.ReadLine() is { } line)
        {
            var comma = line.IndexOf(',');
            texts[int.Parse(Unquote(line[..comma]), CultureInfo.InvariantCulture)] = Unquote(line[(comma + 1)..]);
        }
        return texts;
    }
}
