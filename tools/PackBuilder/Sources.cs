using System.Reflection;
using System.Reflection.Metadata;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Larkmoor.PackBuilder;

/// <summary>
/// Tells when a drawing may have changed: when its file did, or any file that declares something it mentions, however far
/// away. Names are compared as words, so a picture is now and then drawn again for nothing, but never shown out of date.
/// </summary>
sealed partial class Sources
{
    sealed record Source(string File, byte[] Hash, HashSet<string> Words);

    readonly Dictionary<string, Source> files = [];
    readonly Dictionary<string, List<Source>> declarations = [];

    public Sources(params ReadOnlySpan<string> folders)
    {
        foreach (string folder in folders)
            foreach (string path in Directory.EnumerateFiles(folder, "*.cs", SearchOption.AllDirectories))
                Add(path);
    }

    void Add(string path)
    {
        string text = File.ReadAllText(path);
        var source = new Source(Path.GetFileName(path), SHA256.HashData(Encoding.UTF8.GetBytes(text)), []);
        foreach (var word in Word().EnumerateMatches(text))
            source.Words.Add(text.Substring(word.Index, word.Length));
        files.Add(source.File, source);
        foreach (Match declaration in Declaration().Matches(text))
        {
            string name = declaration.Groups[1].Value + declaration.Groups[2].Value;
            if (!declarations.TryGetValue(name, out var declaring))
                declarations.Add(name, declaring = []);
            declaring.Add(source);
        }
    }

    /// <summary>Changes with everything that the file depends on.</summary>
    public string Hash(string file)
    {
        var reached = new SortedDictionary<string, Source>(StringComparer.Ordinal);
        var waiting = new Stack<Source>([files[file]]);
        while (waiting.TryPop(out var source))
            if (reached.TryAdd(source.File, source))
                foreach (string word in source.Words)
                    foreach (var declaring in declarations.GetValueOrDefault(word) ?? [])
                        waiting.Push(declaring);
        return Convert.ToHexString(SHA256.HashData([.. reached.Values.SelectMany(source => source.Hash)]));
    }

    /// <summary>Whether these programs were compiled from the files as they are now. Somebody may have gone on working since.</summary>
    public bool AreCompiledIn(params IEnumerable<Assembly> programs)
    {
        var compiled = new HashSet<string>();
        foreach (var program in programs)
        {
            using var symbols = MetadataReaderProvider.FromPortablePdbStream(File.OpenRead(Path.ChangeExtension(program.Location, ".pdb")));
            var reader = symbols.GetMetadataReader();
            compiled.UnionWith(reader.Documents.Select(file => Convert.ToHexString(reader.GetBlobBytes(reader.GetDocument(file).Hash))));
        }
        return files.Values.All(source => compiled.Contains(Convert.ToHexString(source.Hash)));
    }

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();

    /// <summary>Types, and extension methods: those are called without the name of their class.</summary>
    [GeneratedRegex(@"\b(?:class|struct|record|enum|interface|delegate \S+) (?!class|struct)(\w+)|(\w+)(?:<\w+>)?\(this ")]
    private static partial Regex Declaration();
}
