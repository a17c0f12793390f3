namespace vanto.nexa.io;

/// <summary>Files by relative name, on one of several media. Cheap: open one for each use, or keep it.</summary>
public abstract partial class Storage
{
    public const int MEDIA_MEMORY = 0;
    public const int MEDIA_DATAFOLDER = 1;
    public const int MEDIA_HEAP = 2;
    public const int MEDIA_RESOURCE = 3;
    public const int MEDIA_RECORDSTORE = 4;

    public const int ACCESS_UIM = 1;
    public const int ACCESS_PLATFORM = 2;
    public const int ACCESS_SERIES = 4;
    public const int SHARE_APPLICATION = 8;
    public const int SHARE_CONTENTS_PROVIDER = 16;

    public const int FILENAME_MAX = 8;
    public const int FILEEXT_MAX = 3;

    static int access_, share_;
    static string root_;

    /// <summary>Notes how other programs may reach the files. Nothing here depends on it.</summary>
    public static void Setup(int access, int share, string root) =>
        (access_, share_, root_) = (access, share, root.EndsWith('/') ? root : root + "/");

    /// <summary>The folder of all games for this medium; null for a medium without one.</summary>
    public static string GetFolder(int media) => media switch
    {
        MEDIA_RECORDSTORE => Path.Combine(DataBase, "rs"),
        MEDIA_DATAFOLDER => Path.Combine(DataBase, "files"),
        _ => null,
    };

    static string DataBase => Config.IsAndroidEngine ? GetAndroidBase(Machine.DataFolder) : Machine.DataFolder;

    /// <param name="security">Not used.</param>
    /// <param name="assemblyName">A hosted game, which has its own folder; null for the running one.</param>
    public static Storage Open(int media, bool security, string? assemblyName = null)
    {
        switch (media)
        {
            case MEDIA_DATAFOLDER:
                return new FolderStorage(GetGameFolder(media, assemblyName));
            case MEDIA_RECORDSTORE:
                var folder = GetGameFolder(media, assemblyName);
                return new FolderStorage(Config.IsAndroidEngine ? GetWritableAndroidFolder(folder) : folder);
            case MEDIA_HEAP:
                return Config.USE_HEAP_STORAGE ? new HeapStorage() : throw new IOException("media not found");
            case MEDIA_RESOURCE:
                return new PackagedStorage();
            default:
                return null;
        }
    }

    static string GetGameFolder(int media, string? assemblyName) =>
        GetFolder(media) + "/" + (string.IsNullOrEmpty(assemblyName) ? Config.ROOT_FOLDER : assemblyName).Replace("/", "");

    public static byte[] Read(int media, bool security, string filename) => Open(media, security).Read(filename);
    public static void Write(int media, bool security, string filename, byte[] data) => Open(media, security).Write(filename, data);
    public static bool Exists(int media, string filename) => Open(media, false).Exists(filename);
    public static void Delete(int media, string filename) => Open(media, false).Delete(filename);

    /// <summary>Null when there is no such file.</summary>
    public abstract byte[] Read(string name);

    /// <summary>Replaces the file as a whole or throws. No data makes an empty file, or the folder when the name ends in "/".</summary>
    public abstract void Write(string name, byte[] data);

    /// <summary>A name that ends in "/" asks for a folder.</summary>
    public abstract bool Exists(string name);

    /// <summary>A name that ends in "/" takes the folder with all that is in it.</summary>
    public abstract void Delete(string name);

    /// <summary>-1 when there is no such file.</summary>
    public abstract int GetSize(string name);

    /// <summary>When the file was written; the same for all where the medium cannot tell.</summary>
    public virtual DateTime GetTime(string name) => default;

    /// <summary>Also for a file that can't be read. It takes the place of one that has the new name.</summary>
    public virtual void Move(string name, string newName)
    {
        Write(newName, Read(name));
        Delete(name);
    }

    /// <summary>Names of all files, those in sub-folders too; null when the medium cannot tell.</summary>
    public abstract string[] GetFiles();

    public virtual void Close() { }

    /// <summary>Whether a phone's short file names can hold it.</summary>
    public static bool _filenameCheck(string name)
    {
        var dot = name.LastIndexOf('.');
        var length = dot < 0 ? name.Length : dot;
        return length is >= 1 and <= FILENAME_MAX && (dot < 0 || name.Length - dot - 1 <= FILEEXT_MAX);
    }
}
