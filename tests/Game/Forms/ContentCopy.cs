/*
 * Mirrors the content folder in a temporary one made of symbolic links, which costs little and
 * leaves the real files alone. The damaging methods delete a link before they write under its
 * name, and the removing ones also renew the file lists. Dispose deletes the folder with its
 * links, not their targets.
 */
using Larkmoor.PackBuilder;

namespace Larkmoor.Tests.Game.Forms;

/// <summary>The game's content in a folder of its own, for a test that damages it.</summary>
sealed class ContentCopy : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("larkmoor-content-").FullName;

    public ContentCopy()
    {
        foreach (var file in Directory.EnumerateFiles(Machine.ContentFolder, "*", SearchOption.AllDirectories))
        {
            var copy = System.IO.Path.Combine(Path, System.IO.Path.GetRelativePath(Machine.ContentFolder, file));
            Directory.CreateDirectory(System.IO.Path.GetDirectoryName(copy)!);
            // Writing to this path would go through to the real content, so the link must be
            // deleted first.
            File.CreateSymbolicLink(copy, file);
        }
    }

    public void Remove(string name)
    {
        File.Delete(System.IO.Path.Combine(Path, name));
        File.Delete(System.IO.Path.Combine(Path, "filelist"));
        File.Delete(System.IO.Path.Combine(Path, "sizes"));
        ContentFolder.WriteFileList(Path);
    }

    /// <summary>As a copy that was broken off leaves it.</summary>
    public void Cut(string name)
    {
        var data = File.ReadAllBytes(System.IO.Path.Combine(Path, name));
        File.Delete(System.IO.Path.Combine(Path, name));
        // Keeps the first tenth: 1000 bytes become 100, fewer than 10 leave an empty file. The
        // file lists stay as they were.
        File.WriteAllBytes(System.IO.Path.Combine(Path, name), data[..(data.Length / 10)]);
    }

    /// <summary>In every language.</summary>
    public void RemoveFromTables(string table)
    {
        var data = File.ReadAllBytes(System.IO.Path.Combine(Path, "xls.dat"));
        Encrypter.Decode(data, RecordKey.Make());
        using var pack = new JarInflater(data) { UseLanguagePack = false };
        var rest = pack.GetFiles().Where(name => !name.EndsWith(table)).Select(name => (name, pack.GetData(name))).ToArray();
        Remove("xls.dat");
        ContentFolder.Write(Path, "xls.dat", PackWriter.Write(rest));
        // Remove listed the folder without xls.dat, so it is listed again with the new pack.
        ContentFolder.WriteFileList(Path);
    }

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
