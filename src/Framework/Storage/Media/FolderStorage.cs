/*
 * Turns relative names into files below one folder. The operations that take a name go through
 * Access, which converts the extension, has GetPath build and check the full path, runs the work
 * and reports a refusal by the system as NotPermitException. Write replaces files by way of
 * AtomicFile, whose drafts GetFiles leaves out. The one field, folder_, is dropped by Close, so
 * Close comes last.
 */
namespace vanto.nexa.io;

/// <summary>
/// Files in a folder of the player's. Names may come from outside (a server, a bundle), so none reaches beyond it.
/// </summary>
sealed class FolderStorage(string folder) : Storage
{
    /// <summary>
    /// GetPath needs the separator at the end: against "/d/a/" the name "../ab/x", which becomes
    /// "/d/ab/x", is refused, but against "/d/a" it would pass.
    /// </summary>
    string folder_ = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + Path.DirectorySeparatorChar;

    public override byte[] Read(string name) => Access("Read", name, path => IsFile(path) ? File.ReadAllBytes(path) : null);

    public override void Write(string name, byte[] data)
    {
        // Recorded input is played again: it must not touch the player's files.
        if (ActionReplay.Mode != ActionReplay.Modes.None)
            return;
        Access("Write", name, path =>
        {
            if (data == null && name.EndsWith('/'))
                Directory.CreateDirectory(path);
            else
                AtomicFile.Write(path, data ?? []);
            return true;
        });
    }

    public override bool Exists(string name) =>
        Access("Exists", name, path => name.EndsWith('/') ? IsFolder(path) : IsFile(path));

    public override void Delete(string name) => Access("Delete", name, path =>
    {
        if (!name.EndsWith('/'))
        {
            // File.Delete throws when a parent folder is missing; with this test, deleting what
            // isn't there does nothing.
            if (IsFile(path))
                File.Delete(path);
        }
        else if (IsFolder(path))
            Directory.Delete(path, recursive: true);
        return true;
    });

    public override int GetSize(string name) =>
        Access("GetSize", name, path => IsFile(path) ? (int)new FileInfo(path).Length : -1);

    public override DateTime GetTime(string name) => Access("GetTime", name, File.GetLastWriteTimeUtc);

    public override void Move(string name, string newName)
    {
        if (ActionReplay.Mode == ActionReplay.Modes.None)
            Access("Move", name, path =>
            {
                // The new name gets the same conversion and check as the old one. Its folder must
                // exist, since File.Move makes none.
                var newPath = GetPath(Config.ConvertExtension(newName));
                File.Move(path, newPath, overwrite: true);
                Disk.FlushFolder(Path.GetDirectoryName(newPath));
                return true;
            });
    }

    public override string[] GetFiles()
    {
        try
        {
            if (!IsFolder(folder_))
                return [];
            var files = from path in Directory.EnumerateFiles(folder_, "*", SearchOption.AllDirectories)
                        where !AtomicFile.IsDraft(path)
                        select Path.GetRelativePath(folder_, path).Replace('\\', '/');
            // The query runs only here, still inside the try, so a sub-folder that is refused
            // halfway is reported too.
            return [.. files.Order(StringComparer.Ordinal)];
        }
        catch (UnauthorizedAccessException e)
        {
            throw new NotPermitException(NotPermitException.PermissionType.Storage, e.Message + "/GetFiles", e);
        }
    }

    public override void Close() => folder_ = null;

    // File.Exists says no where the disk fails, and the player's records would count as gone. These throw.
    static bool IsFile(string path) => Exists(path, isFolder: false);
    static bool IsFolder(string path) => Exists(path, isFolder: true);

    /// <summary>
    /// A missing path has the attributes -1, in which all bits are set, the one for folders too.
    /// Without the test for -1 it would count as a folder.
    /// </summary>
    static bool Exists(string path, bool isFolder) =>
        new FileInfo(path).Attributes is var kind && (int)kind != -1 && kind.HasFlag(FileAttributes.Directory) == isFolder;

    /// <summary>
    /// Only a refused access is rewrapped; an IOException, also the one from GetPath, reaches the
    /// caller as it is.
    /// </summary>
    T Access<T>(string operation, string name, Func<string, T> work)
    {
        var path = GetPath(Config.ConvertExtension(name));
        try
        {
            return work(path);
        }
        catch (UnauthorizedAccessException e)
        {
            throw new NotPermitException(NotPermitException.PermissionType.Storage, e.Message + "/" + operation + ":" + name, e);
        }
    }

    string GetPath(string name)
    {
        // Resolves ".." before the test: below "/d/rs/", "a/../b" gives "/d/rs/b" and passes,
        // "../b" gives "/d/b" and fails. An empty name gives the folder itself, which the length
        // test refuses.
        var path = Path.GetFullPath(folder_ + name);
        // A colon names a drive or a hidden stream on some systems.
        if (Path.IsPathRooted(name) || name.Contains(':') || path.Length <= folder_.Length || !path.StartsWith(folder_, StringComparison.Ordinal))
            throw new IOException($"\"{name}\" is no name for a file below {folder_}");
        return path;
    }
}
