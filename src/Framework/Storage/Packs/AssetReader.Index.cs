namespace vanto.nexa.io;

partial class AssetReader
{
    static readonly Lock indexLock = new();
    static Index index;

    /// <summary>The packaged files of the running game. A hosted game has a folder of its own.</summary>
    static Index Assets
    {
        get
        {
            var folder = Path.Combine(Machine.ContentFolder, Config.ROOT_FOLDER);
            lock (indexLock)
                return index?.Folder == folder ? index : index = new Index(folder);
        }
    }

    /// <summary>Forgets which files there are. For tools that build content while they show it.</summary>
    public static void Refresh()
    {
        lock (indexLock)
            index = null;
    }

    /// <summary>
    /// All names below a folder, without regard to case. One read tries ten names and more; only the file that is there
    /// is asked of the disk.
    /// </summary>
    sealed class Index
    {
        public readonly string Folder;
        readonly Dictionary<string, string> paths = new(StringComparer.OrdinalIgnoreCase);

        /// <summary>Names without extension that the content build gives out. Empty: all files count.</summary>
        readonly HashSet<string> filelist_ = new(StringComparer.OrdinalIgnoreCase);

        public Index(string folder)
        {
            Folder = folder;
            if (!Directory.Exists(folder))
                return;
            foreach (var path in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
                paths[Path.GetRelativePath(folder, path).Replace('\\', '/')] = path;
            if (paths.TryGetValue("filelist", out var filelist))
                foreach (var line in File.ReadLines(filelist))
                    if (line.Trim() is { Length: > 0 } name)
                        filelist_.Add(WithoutExtension(name));
        }

        public bool Exist(string name) => filelist_.Count == 0
            ? Find(name) != null
            : filelist_.Contains(name) || filelist_.Contains(WithoutExtension(name));

        public byte[] Read(string name) => Find(name) is { } path ? File.ReadAllBytes(path) : null;

        string Find(string name) => paths.GetValueOrDefault(name) ?? paths.GetValueOrDefault(WithoutExtension(name));

        static string WithoutExtension(string name) => name.LastIndexOf('.') is >= 0 and var dot ? name[..dot] : name;
    }
}
