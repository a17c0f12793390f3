using System.Buffers.Binary;
using System.Reflection;

namespace vanto.nexa.util;

/// <summary>
/// Reads a resource pack, or a folder of loose files together with the pack of its name. Names are found without regard
/// to case, in the variant that suits display and language. Several threads may read until it is closed.
/// </summary>
public class JarInflater : IDisposable
{
    public record FileInfo(string Name, int Offset, int Size, byte Flag);

    const int FLAG_DEFLATE = 1;

    // Null when there is no pack, and after closing.
    Dictionary<string, FileInfo> files_;
    byte[] data_;

    /// <summary>Set for a folder of loose files; ends in "/".</summary>
    string directory_;

    /// <summary>Loose files below it take the place of entries.</summary>
    string customFolder_;

    /// <summary>Whether texts come out with the loaded language pack's lines in them.</summary>
    public bool UseLanguagePack { get; set; } = true;

    public JarInflater(byte[] data) => _load(new ByteArrayInputStream(data ?? throw new ArgumentNullException(nameof(data))));
    public JarInflater(InputStream stream) => _load(stream ?? throw new ArgumentNullException(nameof(stream)));

    /// <summary>A pack embedded in a module, or the packaged file of that name.</summary>
    public JarInflater(Assembly assembly, string name)
    {
        foreach (var resource in assembly.GetManifestResourceNames())
        {
            if (!resource.EndsWith("." + name) && !resource.EndsWith("." + name + ".bytes"))
                continue;
            customFolder_ = "lib\\" + Path.ChangeExtension(name, null);
            using InputStream stream = assembly.GetManifestResourceStream(resource);
            _load(stream);
            return;
        }
        var data = AssetReader.GetData(name) ?? throw new Exception($"No resource assmbly. \"{name}\"");
        _load(new ByteArrayInputStream(data));
    }

    /// <summary>The loose files of a folder first, then the pack beside it or in it.</summary>
    public JarInflater(string directory)
    {
        directory_ = directory.EndsWith('/') ? directory : directory + "/";
        var pack = directory_[..^1] + ".dat";
        using var stream = GetResourceAsStream(pack) ?? GetResourceAsStream(directory_ + pack);
        if (stream != null)
            _load(stream);
    }

    void _load(InputStream stream)
    {
        StreamUtil.ReadInt(stream);
        var dataSize = ReadSize(stream);
        var count = ReadSize(stream);

        // A list, because a damaged count must not claim memory. Once all names are there, the count is sound.
        var names = new List<string>();
        while (names.Count < count)
            names.Add(JString.New(StreamUtil.Read(stream, ReadSize(stream))));
        var offsets = new int[count];
        for (var i = 0; i < count; i++)
            offsets[i] = StreamUtil.ReadInt(stream);
        var sizes = new int[count];
        for (var i = 0; i < count; i++)
            sizes[i] = StreamUtil.ReadInt(stream);
        var flags = StreamUtil.Read(stream, count);
        data_ = StreamUtil.Read(stream, dataSize);

        files_ = new Dictionary<string, FileInfo>(count, StringComparer.OrdinalIgnoreCase);
        for (var i = 0; i < count; i++)
            files_[names[i].ToLowerInvariant()] = new FileInfo(names[i], offsets[i], sizes[i], flags[i]);
    }

    static int ReadSize(InputStream stream) =>
        StreamUtil.ReadInt(stream) is >= 0 and var size ? size : throw new Exception("Jarファイルが破損しています");

    public bool Exist(string name)
    {
        name = ConvertExtension(name);
        return directory_ != null ? CheckResourceAsStream(directory_ + name) : _search(name) != null;
    }

    /// <summary>Null when there is no such entry, or when it cannot be read.</summary>
    public InputStream GetInputStream(string name)
    {
        name = ConvertExtension(name);
        if (directory_ != null && GetResourceAsStream(directory_ + name) is { } loose)
            return loose;
        return _search(name) is { } entry && ReadEntry(name, entry) is { } data ? new ByteArrayInputStream(data) : null;
    }

    /// <inheritdoc cref="GetInputStream"/>
    public byte[] GetData(string name)
    {
        name = ConvertExtension(name);
        if (directory_ != null && AssetReader.GetData(directory_ + name) is { } loose)
            return loose;
        if (_search(name) is { } entry)
            return ReadEntry(name, entry);
        if (Config.PRINT)
            Log.Info("JarInflater.getData: [" + name + "]が見つかりません", null);
        return null;
    }

    /// <summary>-1 when there is no such entry.</summary>
    public long GetSize(string name)
    {
        name = ConvertExtension(name);
        if (directory_ != null && AssetReader.GetData(directory_ + name) is { } loose)
            return loose.Length;
        return _search(name) is { } entry ? GetCustomResource(entry)?.Length ?? entry.Size : -1;
    }

    /// <summary>The names in lower case.</summary>
    public string[] GetFiles() => files_?.Keys.ToArray();

    public string GetDirectory() => directory_;

    byte[] GetCustomResource(FileInfo entry) =>
        customFolder_ == null ? null : AssetReader.GetCustomResource(customFolder_, entry.Name);

    byte[] ReadEntry(string name, FileInfo entry)
    {
        if (GetCustomResource(entry) is { } custom)
            return custom;
        // Compressed entries are not supported.
        if ((entry.Flag & FLAG_DEFLATE) != 0 && entry.Size > 0)
            return null;
        try
        {
            var data = data_.AsSpan(entry.Offset);
            var content = data.Slice(sizeof(int), BinaryPrimitives.ReadInt32BigEndian(data)).ToArray();
            return UseLanguagePack ? Language.ConvertLanguagePack(name, content) : content;
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            // An entry that cannot be read counts as missing: the game goes on without its picture.
            return null;
        }
    }

    FileInfo _search(string name)
    {
        if (name == null || files_ == null)
            return null;
        foreach (var candidate in AssetReader.GetAccessFilesList(name.Trim()))
            if (files_.TryGetValue(candidate, out var entry))
                return entry;
        return null;
    }

    public InputStream GetResourceAsStream(string file)
    {
        file = ConvertExtension(file);
        return AssetReader.GetInputStream(file) ?? AssetReader.GetInputStream(file + ".bytes");
    }

    public bool CheckResourceAsStream(string file)
    {
        file = ConvertExtension(file);
        return AssetReader.Exist(file) || AssetReader.Exist(file + ".bytes");
    }

    /// <summary>Loose list files are named .txt.</summary>
    public string ConvertExtension(string file)
    {
        if (file == null)
            return null;
        file = Config.ConvertExtension(file);
        return directory_ != null && Path.GetExtension(file).ToLowerInvariant() is ".inf" or ".ini" ? Path.ChangeExtension(file, ".txt") : file;
    }

    public void Close()
    {
        files_ = null;
        data_ = null;
        directory_ = null;
    }

    public void Dispose() => Close();
}
