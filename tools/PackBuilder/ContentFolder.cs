using vanto.nexa.io;
using vanto.nexa.util;

namespace Larkmoor.PackBuilder;

/// <summary>The folder that ships with the game. Files beside its folders are stored under the record key.</summary>
public static class ContentFolder
{
    /// <param name="name">Relative, with "/".</param>
    /// <param name="data">Stays as it is. A file that holds this already is not touched.</param>
    public static void Write(string folder, string name, byte[] data)
    {
        if (AssetReader.IsScrambled(WithoutVariant(name)))
        {
            data = [.. data];
            Encrypter.Encode(data, RecordKey.Make());
        }
        var path = Path.Combine(folder, name);
        if (File.Exists(path) && File.ReadAllBytes(path).AsSpan().SequenceEqual(data))
            return;
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, data);
    }

    /// <summary>The name under which the game asks for a file that lies in the folder of a language or a density.</summary>
    static string WithoutVariant(string name) =>
        string.Join('/', name.Split('/').Where(part => !part.EndsWith(".lproj") && !part.StartsWith("drawable-")));

    /// <summary>
    /// Writes the index "filelist". The game believes it: a file that it does not name does not exist. So this comes last.
    /// Beside it, "sizes" lets the program find out at its start whether all of them are there, and whole.
    /// </summary>
    public static void WriteFileList(string folder)
    {
        var names = Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(folder, path).Replace('\\', '/'))
            .Where(name => name is not ("filelist" or "sizes"))
            .Order(StringComparer.Ordinal)
            .ToArray();
        File.WriteAllLines(Path.Combine(folder, "sizes"), names.Select(name => $"{new FileInfo(Path.Combine(folder, name)).Length} {name}"));
        File.WriteAllText(Path.Combine(folder, "filelist"), string.Join('\n', names));
    }
}
