namespace vanto.nexa.native;

partial class VantoPlugin
{
    public static bool FileExists(string path) => Config.IsAndroidApp ? Ask("fileExists", false, path) : File.Exists(path);

    /// <summary>Null where there is no such file.</summary>
    public static byte[] ReadFile(string path) =>
        !FileExists(path) ? null : Config.IsAndroidApp ? Ask<byte[]>("readFile", null, path) : File.ReadAllBytes(path);

    public static bool ExistsSaveDirectory(string dirName) => Directory.Exists(Path.Combine(Machine.DataFolder, dirName));
    public static int CopySaveDirectory(string src, string dst) => 0;

    /// <summary>
    /// Makes <paramref name="dst"/> a copy of the folder. What it held before is only given up once the copy is complete.
    /// </summary>
    public static void CopyDirectory(string src, string dst)
    {
        if (!Directory.Exists(src))
            return;
        var (fresh, old) = (dst + ".new", dst + ".old");
        // A copy that was cut off between the two moves below.
        if (!Directory.Exists(dst) && Directory.Exists(old))
            Directory.Move(old, dst);
        DeleteFolder(fresh);
        DeleteFolder(old);
        CopyContents(src, fresh);
        if (Directory.Exists(dst))
            Directory.Move(dst, old);
        Directory.Move(fresh, dst);
        DeleteFolder(old);
    }

    static void DeleteFolder(string folder)
    {
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
    }

    static void CopyContents(string src, string dst)
    {
        Directory.CreateDirectory(dst);
        foreach (var file in Directory.GetFiles(src))
            File.Copy(file, Path.Combine(dst, Path.GetFileName(file)));
        foreach (var folder in Directory.GetDirectories(src))
            CopyContents(folder, Path.Combine(dst, Path.GetFileName(folder)));
    }
}
