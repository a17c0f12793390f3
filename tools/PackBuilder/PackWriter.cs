using System.Buffers.Binary;
using System.Text;
using vanto.nexa.util;

namespace Larkmoor.PackBuilder;

/// <summary>
/// Writes resource packs as <see cref="JarInflater"/> reads them. A pack is a table (names, offsets, sizes, flags) and one
/// block with all contents, each behind its length. All numbers are big-endian int32.
/// </summary>
public static class PackWriter
{
    /// <summary>Entries keep their order. Names use "/" and are stored in lower case, as lookups ask for them.</summary>
    public static byte[] Write(IEnumerable<(string Name, byte[] Data)> entries)
    {
        var files = entries.Select(e => (Name: e.Name.ToLowerInvariant(), e.Data)).ToList();
        if (files.GroupBy(f => f.Name).FirstOrDefault(g => g.Count() > 1) is { } twice)
            throw new InvalidDataException($"The pack would hold \"{twice.Key}\" twice.");

        var pack = new MemoryStream();
        WriteInt(0);
        WriteInt(files.Sum(f => sizeof(int) + f.Data.Length));
        WriteInt(files.Count);
        foreach (var (name, _) in files)
            WriteBlock(Encoding.UTF8.GetBytes(name));
        var offset = 0;
        foreach (var (_, data) in files)
        {
            WriteInt(offset);
            offset += sizeof(int) + data.Length;
        }
        foreach (var (_, data) in files)
            WriteInt(data.Length);
        // One flag byte each: nothing is compressed.
        pack.Write(new byte[files.Count]);
        foreach (var (_, data) in files)
            WriteBlock(data);
        return pack.ToArray();

        void WriteInt(int value)
        {
            Span<byte> bytes = stackalloc byte[sizeof(int)];
            BinaryPrimitives.WriteInt32BigEndian(bytes, value);
            pack.Write(bytes);
        }

        void WriteBlock(byte[] data)
        {
            WriteInt(data.Length);
            pack.Write(data);
        }
    }

    /// <summary>All files below a folder, by name, so that the same files always give the same pack.</summary>
    public static byte[] WriteFolder(string folder) => Write(
        Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Select(path => (Path.GetRelativePath(folder, path).Replace('\\', '/'), File.ReadAllBytes(path)))
            .OrderBy(file => file.Item1, StringComparer.OrdinalIgnoreCase));
}
