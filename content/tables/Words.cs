namespace Larkmoor.Tables;

/// <summary>
/// The text tables: what the code says in Japanese, in English. Names and stories are in the other tables, in both
/// languages.
/// </summary>
static class Words
{
    public static IEnumerable<(string File, string Content)> Files() =>
    [
        ("softkey.txt", Read("softkey.tsv")),
        ("text.txt", Read("text.tsv")),
    ];

    static string Read(string source)
    {
        using var reader = new StreamReader(typeof(Words).Assembly.GetManifestResourceStream(source)!);
        string[] lines = reader.ReadToEnd().TrimEnd('\n').Split('\n');
        var known = new HashSet<string>();
        for (int i = 0; i < lines.Length; i++)
        {
            if (lines[i].Split('\t') is not [{ Length: > 0 } key, _])
                throw new InvalidDataException($"{source}, line {i + 1}: a text, a tab and its translation are expected: {lines[i]}");
            if (!known.Add(key))
                throw new InvalidDataException($"{source}, line {i + 1}: \"{key}\" is there twice");
        }
        return string.Join('\n', lines);
    }
}
